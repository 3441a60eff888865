namespace Engine;

/// <summary>Shows a skeleton in the world and moves it.</summary>
public sealed class SkeletonRenderer : Renderer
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

    protected internal override void OnCreated() => Tracks?.Begin(Motion);

    protected internal override void AnimationStep() => Tracks?.Advance(Live.Clock.Delta);

    public override void Draw(DrawList list, Camera camera)
    {
        if (PlaceMesh() is { } mesh)
            list.Add(KeyFor(camera), SharedMaterial!, Plan!.Texture, mesh.Vertices, mesh.Indices);
    }

    /// <summary>The triangles of the present pose, in the world.</summary>
    internal SkeletonMesh? PlaceMesh()
    {
        Skeleton?.Mesh.Refresh(Transform.LocalToWorld, Transform.Version);
        return Skeleton?.Mesh;
    }
}
