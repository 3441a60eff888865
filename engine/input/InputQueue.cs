namespace Engine;

/// <summary>What the player has done since the last frame, in order, and what the game wants of the keyboard.</summary>
public sealed class InputQueue
{
    readonly List<RawInput> waiting = [];

    /// <summary>
    /// Where text is being typed, in the screen's points (lower left corner and size). While it is set, letters and
    /// input methods are on, and their windows open beside it.
    /// </summary>
    public Vector4? TextArea { get; set; }

    /// <summary>What the mouse's pointer says about the place it is at.</summary>
    public PointerLook PointerLook { get; set; }

    public void Add(RawInput input) => waiting.Add(input);

    /// <summary>Hands over everything that waits; called once a frame.</summary>
    public void Take(List<RawInput> into)
    {
        into.Clear();
        into.AddRange(waiting);
        waiting.Clear();
    }
}
