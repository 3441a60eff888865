namespace Engine;

/// <summary>Shows a skeleton in the world and moves it.</summary>
public sealed class SkeletonRenderer : Renderer
{
    SkeletonPlan? plan;
    SkeletonMesh? mesh;

    /// <summary>Setting a plan, the same one too, makes the skeleton anew, at rest.</summary>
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

    public MotionTracks? Tracks { get; private set; }

    public Skeleton? Skeleton => Tracks?.Skeleton;

    /// <summary>How fast time runs for all its tracks; 0 keeps the pose.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Lets time pass out of turn and shows the new pose; 0 shows the present one.</summary>
    public void Advance(float seconds) => Tracks?.Advance(seconds * TimeScale);

    protected internal override void AnimationStep() => Advance(World.Clock.Delta);

    public override void Draw(DrawList list, Camera camera)
    {
        if (mesh is null || SharedMaterial is null)
            return;
        mesh.Refresh(Transform.LocalToWorld, Transform.Version);
        var key = SortKey.InWorld(SortingOrder, SharedMaterial.Queue, camera.DepthOf(Transform.Position));
        list.Add(key, SharedMaterial, plan!.Texture, mesh.Vertices, mesh.Indices);
    }
}
