namespace Engine;

/// <summary>A named movement of values below one node, with methods that it calls on its way.</summary>
public sealed class Clip
{
    internal Clip(string name, float length, bool loops, ClipTrack[] tracks, ClipCall[] calls) =>
        (Name, Length, Loops, Tracks, Calls) = (name, length, loops, tracks, calls);

    public string Name { get; }

    public float Length { get; }

    public bool Loops { get; }

    internal ClipTrack[] Tracks { get; }

    internal ClipCall[] Calls { get; }

    /// <summary>A clip that moves nothing, for names that no file knows: whoever waits for its end goes on.</summary>
    internal static Clip Empty(string name, float length) => new(name, length, false, [], []);
}

/// <summary>The way of one value of a node or of a component on it.</summary>
sealed record ClipTrack(string Node, string Value, KeyedValue Way);
