using System.Globalization;

namespace Engine;

/// <summary>One character with the looks that the tags around it give; no colour where it has the text's own.</summary>
record struct StyledCharacter(int Code, float Size, FontWeight Weight, Color? Color);

/// <summary>
/// Reads a text with its tags, nested as they come: <c>color=#rrggbb</c> (or a name), <c>size=28</c> and <c>b</c> in
/// angle brackets. Games cut texts anywhere to type them out: what is not whole yet draws nothing, and a tag that
/// nobody closes holds to the end.
/// </summary>
sealed class TextTags
{
    static readonly string[] Openers = ["<color=", "<size=", "<b>", "</color>", "</size>", "</b>"];

    readonly Stack<Color?> colors = new();
    readonly Stack<float> sizes = new();
    readonly Stack<FontWeight> weights = new();

    public void Read(string text, in TextStyle style, List<StyledCharacter> characters)
    {
        characters.Clear();
        Begin(colors, null);
        Begin(sizes, style.Size);
        Begin(weights, style.Weight);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '<' && style.HasTags && TryReadTag(text, i, out var end))
            {
                i = end;
                continue;
            }
            int code = text[i];
            if (char.IsSurrogate(text[i]))
            {
                if (i + 1 >= text.Length || !char.IsSurrogatePair(text[i], text[i + 1]))
                    continue;
                code = char.ConvertToUtf32(text[i], text[++i]);
            }
            if (code != '\r')
                characters.Add(new StyledCharacter(code, sizes.Peek(), weights.Peek(), colors.Peek()));
        }
    }

    static void Begin<T>(Stack<T> stack, T value)
    {
        stack.Clear();
        stack.Push(value);
    }

    /// <summary>Whether a tag starts here, whole or cut off by the text's end; gives its last character.</summary>
    bool TryReadTag(string text, int start, out int end)
    {
        var rest = text.AsSpan(start);
        end = text.Length - 1;
        foreach (var opener in Openers)
        {
            if (rest.Length < opener.Length && opener.AsSpan().StartsWith(rest, StringComparison.OrdinalIgnoreCase))
                return true;
            if (!rest.StartsWith(opener, StringComparison.OrdinalIgnoreCase))
                continue;
            var length = rest.IndexOf('>');
            if (length < 0)
                return true;
            end = start + length;
            return Apply(opener, length > opener.Length ? rest[opener.Length..length].Trim("\" ") : default);
        }
        return false;
    }

    /// <summary>False when the value can't be read: then the tag is ordinary text.</summary>
    bool Apply(string opener, ReadOnlySpan<char> value)
    {
        switch (opener)
        {
            case "<color=" when Color.TryParse(value, out var color):
                colors.Push(color);
                return true;
            case "<size=" when float.TryParse(value, CultureInfo.InvariantCulture, out var size) && size > 0:
                sizes.Push(size);
                return true;
            case "<b>":
                weights.Push(weights.Peek() == FontWeight.Medium ? FontWeight.Bold : FontWeight.Black);
                return true;
            case "</color>":
                return End(colors);
            case "</size>":
                return End(sizes);
            case "</b>":
                return End(weights);
            default:
                return false;
        }
    }

    static bool End<T>(Stack<T> stack)
    {
        if (stack.Count > 1)
            stack.Pop();
        return true;
    }
}
