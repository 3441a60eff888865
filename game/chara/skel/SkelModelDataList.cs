namespace Game.Chara;

/// <summary>On a template that stands for one look: the skeleton that its models are built from.</summary>
public sealed class SkelModelDataList : Component
{
    public SkeletonPlan? Skeleton;
}
