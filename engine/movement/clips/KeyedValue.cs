using System.Globalization;

namespace Engine;

/// <summary>One key: the value at a time, and the ease that leads to it.</summary>
readonly record struct ValueKey(float Time, Vector4 Value, Ease Ease);

/// <summary>
/// A value of up to four numbers over time, written as "0: 0.8, 0.3: 1 out-back". When its first key comes later than 0,
/// it sets out from the value it finds.
/// </summary>
public sealed class KeyedValue
{
    readonly ValueKey[] keys;

    KeyedValue(ValueKey[] keys) => this.keys = keys;

    /// <summary>Time of the last key.</summary>
    public float Length => keys[^1].Time;

    public bool StartsFromFound => keys[0].Time > 0;

    /// <summary>Nothing when the text is no run of keys in order. A value alone holds from the beginning; an angle alone turns about z.</summary>
    public static KeyedValue? Parse(string text, bool isAngle = false)
    {
        var keys = new List<ValueKey>();
        foreach (var part in text.Split(','))
        {
            if (ParseKey(part, isAngle) is not { } key || keys.Count > 0 && key.Time < keys[^1].Time)
                return null;
            keys.Add(key);
        }
        return new KeyedValue([.. keys]);
    }

    /// <summary>Before its beginning, where clips end that run backwards, it is as at 0.</summary>
    public Vector4 At(float time, Vector4 found = default)
    {
        time = Math.Max(time, 0);
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == keys.Length)
            return keys[^1].Value;
        var key = keys[next];
        var (startTime, start) = next > 0 ? (keys[next - 1].Time, keys[next - 1].Value) : (0, found);
        return Vector4.Lerp(start, key.Value, key.Ease.At((time - startTime) / (key.Time - startTime)));
    }

    static ValueKey? ParseKey(string text, bool isAngle)
    {
        var colon = text.IndexOf(':');
        var time = 0f;
        if (colon >= 0 && !float.TryParse(text[..colon], CultureInfo.InvariantCulture, out time))
            return null;
        var words = text[(colon + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var ease = Ease.Default;
        if (words.Length > 1 && Ease.Find(words[^1]) is { } named)
            (ease, words) = (named, words[..^1]);
        return ParseValue(words, isAngle) is { } value ? new ValueKey(time, value, ease) : null;
    }

    static Vector4? ParseValue(string[] words, bool isAngle)
    {
        if (words is ["yes" or "no"])
            return new Vector4(words[0] == "yes" ? 1 : 0);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i]))
                return words.Length == 1 && Color.TryParse(words[0], out var color) ? color : null;
        return numbers switch
        {
            [var all] => isAngle ? new Vector4(0, 0, all, 0) : new Vector4(all),
            [var x, var y] => new Vector4(x, y, 0, 0),
            [var x, var y, var z] => new Vector4(x, y, z, 0),
            [var x, var y, var z, var w] => new Vector4(x, y, z, w),
            _ => null,
        };
    }
}
