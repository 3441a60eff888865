using System.Globalization;
using Engine;

namespace Builder.Skeletons;

/// <summary>
/// What one control does over a motion: "0: 5 0, 12: -8 4 in-quad, 30: 5 0". Times are frames, 60 a second. A key that names
/// an ease is reached with it; otherwise the value passes smoothly, and rests for a moment where it turns back.
/// </summary>
sealed class Control
{
    readonly Key[] keys;
    readonly bool loops;
    readonly float length;

    Control(Key[] keys, float length, bool loops) => (this.keys, this.length, this.loops) = (keys, length, loops);

    public static Control Read(string text, float length, bool loops)
    {
        var keys = text.Split(',').Select(ReadKey).ToList();
        var count = keys.Max(key => key.Values.Length);
        keys = [.. keys.Select(key => key with { Values = [.. key.Values, .. new float[count - key.Values.Length]] })];
        // A round ends where it began.
        if (loops && keys[^1].Frame < length)
            keys.Add(keys[0] with { Frame = length, Ease = null });
        return new Control([.. keys], length, loops);
    }

    public float[] At(float frame)
    {
        if (frame <= keys[0].Frame)
            return keys[0].Values;
        var next = Array.FindIndex(keys, key => key.Frame > frame);
        if (next < 0)
            return keys[^1].Values;
        var (from, to) = (keys[next - 1], keys[next]);
        var share = (frame - from.Frame) / (to.Frame - from.Frame);
        return [.. from.Values.Select((_, i) => to.Ease is { } ease
            ? from.Values[i] + (to.Values[i] - from.Values[i]) * ease.At(share)
            : Curve(next, i, share))];
    }

    float Curve(int next, int value, float t)
    {
        var (from, to) = (keys[next - 1], keys[next]);
        var length = to.Frame - from.Frame;
        var (a, b) = (SlopeAt(next - 1, value) * length, SlopeAt(next, value) * length);
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * from.Values[value] + (t3 - 2 * t2 + t) * a + (3 * t2 - 2 * t3) * to.Values[value] + (t3 - t2) * b;
    }

    /// <summary>Change a frame at a key: none at both ends, at turning points, and where an ease has brought the value to its place.</summary>
    float SlopeAt(int index, int value)
    {
        if (keys[index].Ease is not null || Neighbour(index, 1) is { Ease: not null })
            return 0;
        if (Neighbour(index, -1) is not { } before || Neighbour(index, 1) is not { } after)
            return 0;
        var at = keys[index];
        var into = (at.Values[value] - before.Values[value]) / (at.Frame - before.Frame);
        var onward = (after.Values[value] - at.Values[value]) / (after.Frame - at.Frame);
        // The harmonic mean never swings past a key.
        return into * onward <= 0 ? 0 : 2 * into * onward / (into + onward);
    }

    Key? Neighbour(int index, int way)
    {
        var other = index + way;
        if (other >= 0 && other < keys.Length)
            return keys[other];
        if (!loops || keys.Length < 3)
            return null;
        // The first and the last key are the same moment of a round.
        return way < 0 ? keys[^2] with { Frame = keys[^2].Frame - length } : keys[1] with { Frame = keys[1].Frame + length };
    }

    static Key ReadKey(string text)
    {
        var colon = text.IndexOf(':');
        var frame = colon < 0 ? 0 : float.Parse(text[..colon], CultureInfo.InvariantCulture);
        var words = text[(colon + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var ease = Ease.Find(words[^1]);
        return new Key(frame, [.. words.Take(words.Length - (ease is null ? 0 : 1)).Select(word => float.Parse(word, CultureInfo.InvariantCulture))], ease);
    }

    readonly record struct Key(float Frame, float[] Values, Ease? Ease);
}
