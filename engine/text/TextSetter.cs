namespace Engine;

/// <summary>
/// Sets texts: breaks them into lines and gives every letter its place. It knows nothing of pixels, so that a text
/// breaks alike in every window.
/// </summary>
sealed class TextSetter(FontSet fonts)
{
    /// <summary>Height of a line without extra space, in em.</summary>
    public const float LineHeight = 1.45f;

    /// <summary>How far the base line lies below the middle of its line, so that letters stand level with icons.</summary>
    const float BaseBelowMiddle = 0.37f;

    const float Tolerance = 0.01f;

    readonly TextTags tags = new();
    readonly List<StyledCharacter> characters = [];
    readonly List<FontFace.Letter> measures = [];
    readonly TextLayout trial = new();

    public void Set(string text, in TextStyle style, float lineWidth, TextLayout layout)
    {
        layout.Clear();
        tags.Read(text, style, characters);
        measures.Clear();
        foreach (var character in characters)
            measures.Add(style.Font == null ? fonts.Measure(character.Code, character.Weight) : style.Font[character.Code]);
        if (characters.Count == 0)
            return;
        for (var start = 0; start >= 0;)
        {
            var end = FindEnd(start, lineWidth, layout);
            AddLine(start, end, style, layout);
            start = NextStart(end);
        }
    }

    /// <summary>Width and height of a text whose lines only it itself breaks.</summary>
    public Vector2 Measure(string text, in TextStyle style)
    {
        Set(text, style, float.MaxValue, trial);
        return new Vector2(trial.Width, trial.Height);
    }

    /// <summary>The largest whole size at which a text fits into the room without cutting a word; the least one if none does.</summary>
    public float FindSize(string text, TextStyle style, float least, float most, Vector2 room, bool wrap)
    {
        bool Fits(float size)
        {
            Set(text, style with { Size = size }, wrap ? room.X : float.MaxValue, trial);
            return trial.Height <= room.Y + Tolerance && trial.Width <= room.X + Tolerance && !trial.CutsWords;
        }
        if (Fits(most))
            return most;
        var (low, high) = ((int)least, (int)MathF.Ceiling(most));
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            (low, high) = Fits(middle) ? (middle, high) : (low, middle);
        }
        return low;
    }

    /// <summary>One past the last character that fits on the line.</summary>
    int FindEnd(int start, float lineWidth, TextLayout layout)
    {
        var width = 0f;
        var lastBreak = start;
        for (var i = start; i < characters.Count; i++)
        {
            var code = characters[i].Code;
            if (code == '\n')
                return i;
            if (i > start && LineBreaks.MayBreak(characters[i - 1].Code, code))
                lastBreak = i;
            width += measures[i].Advance * characters[i].Size;
            if (width <= lineWidth + Tolerance || i == start || IsSpace(code))
                continue;
            if (lastBreak > start)
                return lastBreak;
            layout.CutsWords = true;
            return i;
        }
        return characters.Count;
    }

    void AddLine(int start, int end, in TextStyle style, TextLayout layout)
    {
        var size = start == end ? style.Size : 0;
        for (var i = start; i < end; i++)
            size = Math.Max(size, characters[i].Size);
        var height = size * LineHeight;
        var top = layout.Lines.Length == 0 ? 0 : layout.Height + height * (style.LineSpacing - 1);
        var baseLine = top + height / 2 + size * BaseBelowMiddle;

        var first = layout.Letters.Length;
        var (x, width) = (0f, 0f);
        for (var i = start; i < end; i++)
        {
            var (character, advance) = (characters[i], measures[i].Advance * characters[i].Size);
            layout.Add(new PlacedLetter(measures[i].Glyph, x, baseLine, advance, character.Size, character.Weight, character.Color));
            x += advance;
            if (!IsSpace(character.Code))
                width = x;
        }
        layout.EndLine(first, width, top + height);
    }

    /// <summary>The next line's first character, or -1 after the last line.</summary>
    int NextStart(int end) =>
        end >= characters.Count ? -1 : characters[end].Code == '\n' ? end + 1 : end;

    static bool IsSpace(int code) => code is ' ' or '\u3000';
}
