namespace Engine;

/// <summary>Looks at the world and draws what it sees into its target. Its points are pixels of that target.</summary>
public sealed class Camera : Component
{
    /// <summary>Cameras draw in this order.</summary>
    [Setting]
    public int Order { get; set; }

    /// <summary>How far a point lies in front of the camera, along its line of sight.</summary>
    public float DepthOf(Vector3 point) => Vector3.Dot(point - Transform.Position, Vector3.Transform(Vector3.UnitZ, Transform.Rotation));
}
