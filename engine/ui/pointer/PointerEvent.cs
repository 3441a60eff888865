namespace Engine;

/// <summary>What a finger or the mouse is doing. The same object serves a whole press; who wants to keep something copies it.</summary>
public sealed class PointerEvent
{
    /// <summary>0 is the mouse or the first finger.</summary>
    public int Finger { get; internal set; }

    /// <summary>In screen points, from the lower left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>Way since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Turns of the wheel; up is positive.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>The topmost node under the pointer now.</summary>
    public SceneNode? Hit { get; internal set; }

    /// <summary>The node that took the press.</summary>
    public SceneNode? Pressed { get; internal set; }

    /// <summary>The node that is being dragged.</summary>
    public SceneNode? Dragged { get; internal set; }

    /// <summary>For whoever can be dragged, at the beginning: the finger only stops it, and taps nothing.</summary>
    public bool IsCatch { get; set; }

    /// <summary>For whoever was dragged, at the end: the finger only slipped, and what it pressed is tapped after all.</summary>
    public bool IsSlip { get; set; }
}
