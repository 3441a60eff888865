namespace Engine;

/// <summary>Shows a skeleton in the world and moves it.</summary>
public sealed class SkeletonRenderer : Renderer
{
    SkeletonPlan? plan;
    SkeletonMesh? mesh;

    /// <summary>Setting a plan, the same one too, makes the skeleton anew, at rest.</summary>
    [Setting]
    public SkeletonPlan? Plan
    {
        get => plan;
        set
        {
            plan = value;
            Tracks = value == null ? null : new MotionTracks(new Skeleton(value!));
            mesh = Tracks is null ? null : new SkeletonMesh(Tracks.Skeleton);
        }
    }

    /// <summary>A motion that it goes round with from its beginning on.</summary>
    [Setting]
    public string Motion { get; set; } = "";

    public MotionTracks? Tracks { get; private set; }

    public Skeleton? Skeleton => Tracks?.Skeleton;

    protected internal override void OnCreated()
    {
        if (Motion != "")
            Tracks?.Set(0, Motion, loops: true);
    }

    protected internal override void AnimationStep() => Tracks?.Advance(World.Clock.Delta);

    /// <summary>The triangles of the present pose, in the world.</summary>
    internal SkeletonMesh? Mesh
    {
        get
        {
            mesh?.Refresh(Transform.LocalToWorld, Transform.Version);
            return mesh;
        }
    }

    public override void Draw(DrawList list, Camera camera)
    {
        if (SharedMaterial is null || Mesh is not { } mesh)
            return;
        var key = SortKey.InWorld(SortingOrder, SharedMaterial.Queue, camera.DepthOf(Transform.Position));
        list.Add(key, SharedMaterial, plan!.Texture, mesh.Vertices, mesh.Indices);
    }
}
