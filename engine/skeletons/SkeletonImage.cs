namespace Engine;

/// <summary>Shows a skeleton inside a canvas, an authored pixel as large as a canvas unit, and moves it. Its feet stand on the node's pivot.</summary>
public sealed class SkeletonImage : Graphic
{
    /// <summary>Setting a plan, the same one too, makes the skeleton anew, at rest.</summary>
    [Setting]
    public SkeletonPlan? Plan
    {
        get => Skeleton?.Plan;
        set => Tracks = MotionTracks.Of(value);
    }

    /// <summary>A motion that it goes round with from its beginning on.</summary>
    [Setting]
    public string Motion { get; set; } = "";

    public MotionTracks? Tracks { get; private set; }

    public Skeleton? Skeleton => Tracks?.Skeleton;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Tracks?.Begin(Motion);
    }

    protected internal override void AnimationStep()
    {
        Tracks?.Advance(Live.Clock.Delta);
        MarkStale();
    }

    protected override void Build(UiMesh target, Vector2 min, Vector2 max) => Skeleton?.Mesh.AddTo(target, Color, 1 / Plan!.UnitsPerPixel);
}
