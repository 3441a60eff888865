namespace Game.Chara;

/// <summary>A skeleton in the world.</summary>
public sealed class SpriteModel : Model
{
    SkeletonRenderer skeletonAnimation = null!;

    public SkeletonRenderer GetSkeletonAnimation() => skeletonAnimation;

    public override Skeleton GetSkeleton() => skeletonAnimation.Skeleton!;

    /// <summary>Null when the skeleton has no bone of this name.</summary>
    public Bone? GetBone(string name) => GetSkeleton().FindBone(name) is >= 0 and var index ? new Bone(name, skeletonAnimation, index) : null;

    protected override MotionTracks Show(SkeletonPlan plan)
    {
        skeletonAnimation = Node.AddComponent<SkeletonRenderer>();
        skeletonAnimation.Plan = plan;
        return skeletonAnimation.Tracks!;
    }
}
