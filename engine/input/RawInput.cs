namespace Engine;

public enum RawInputKind
{
    PointerMoved,
    PointerDown,
    PointerUp,
    Wheel,
    KeyDown,
    KeyUp,

    /// <summary>Finished letters.</summary>
    Text,

    /// <summary>Letters that an input method is still putting together; empty when it has given up or is done.</summary>
    Composition,
}

/// <summary>One thing that the player did, as the window reports it.</summary>
public readonly record struct RawInput(RawInputKind Kind)
{
    /// <summary>Place in the screen's points, from the lower left.</summary>
    public Vector2 Position { get; init; }

    /// <summary>0 is the mouse or the first finger.</summary>
    public int Finger { get; init; }

    /// <summary>Of the mouse: 0 left, 1 right, 2 middle.</summary>
    public int Button { get; init; }

    /// <summary>Steps of the wheel; up and right are positive.</summary>
    public Vector2 Wheel { get; init; }

    public Key Key { get; init; }

    /// <summary>Whether the shift key was held with it.</summary>
    public bool IsShifted { get; init; }

    /// <summary>Whether the key is held, and was reported before.</summary>
    public bool IsRepeated { get; init; }

    public string Text { get; init; } = "";

    /// <summary>Where the caret stands in the composition, in letters.</summary>
    public int Caret { get; init; }
}
