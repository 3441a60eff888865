namespace Game.Framework;

/// <summary>What the pointer does now; one record serves all who listen.</summary>
public sealed class GestureInfo
{
    /// <summary>In the camera's points, from the lower left.</summary>
    public Vector2 ScreenPosition { get; internal set; }

    public Vector2 DeltaPosition { get; internal set; }

    /// <summary>Seconds that the last stretch of the movement took, and its way.</summary>
    public float DeltaTime { get; internal set; }

    public Vector2 DragDistance { get; internal set; }

    /// <summary>The place in the world that is pinched, and how much larger it is to become.</summary>
    public Vector2 PinchCenter { get; internal set; }

    public float PinchScale { get; internal set; }

    /// <summary>What lay in the world under the pointer at the press.</summary>
    public SceneNode? downObject { get; internal set; }
}
