namespace Game.Chara;

/// <summary>A skeleton on its node, and what plays motions on it.</summary>
public abstract class Model : Component
{
    Controller animController = null!;

    public Controller GetAnimation() => animController;

    public abstract Skeleton GetSkeleton();

    /// <summary>Shows a skeleton of its own, at rest, in its second skin if it has several.</summary>
    public void Setup(Pack pack)
    {
        animController = new Controller(Show(pack.Skeleton));
        if (pack.Skeleton.Skins.Count > 1)
            GetSkeleton().Skin = 1;
    }

    protected abstract MotionTracks Show(SkeletonPlan plan);
}
