namespace Engine;

/// <summary>Looks at the world and draws what it sees into its target. Its points are pixels of that target.</summary>
public sealed class Camera : Component
{
    /// <summary>Cameras draw in this order.</summary>
    [Setting]
    public int Order { get; set; }
}
