namespace Game.Chara;

/// <summary>A skeleton inside a canvas.</summary>
public sealed class ImageModel : Model
{
    SkeletonImage graphic = null!;

    public override Skeleton GetSkeleton() => graphic.Skeleton!;

    /// <summary>Whether touches hit the figure or what lies behind it.</summary>
    public void SetRaycastTarget(bool isTarget) => graphic.TakesTouches = isTarget;

    protected override MotionTracks Show(SkeletonPlan plan)
    {
        graphic = Node.AddComponent<SkeletonImage>();
        graphic.Plan = plan;
        return graphic.Tracks!;
    }
}
