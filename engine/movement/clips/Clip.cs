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

/// <summary>One key of a track: the value at a time, and the ease that leads to it.</summary>
readonly record struct ClipKey(float Time, Vector4 Value, Ease Ease);

/// <summary>The way of one value. When its first key comes later than 0, it sets out from the value it finds.</summary>
sealed record ClipTrack(string Node, string Value, ClipKey[] Keys)
{
    public bool StartsFromFound => Keys[0].Time > 0;

    public Vector4 At(float time, Vector4 found)
    {
        var next = 0;
        while (next < Keys.Length && Keys[next].Time <= time)
            next++;
        if (next == Keys.Length)
            return Keys[^1].Value;
        var key = Keys[next];
        var (startTime, start) = next > 0 ? (Keys[next - 1].Time, Keys[next - 1].Value) : (0, found);
        return Vector4.Lerp(start, key.Value, key.Ease.At((time - startTime) / (key.Time - startTime)));
    }
}
