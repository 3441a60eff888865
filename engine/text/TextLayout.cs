using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A letter in its place: x from the line's start, y of the base line below the text's upper edge.</summary>
record struct PlacedLetter(int Glyph, float X, float Y, float Advance, float Size, FontWeight Weight, Color? Color);

/// <summary>A line's letters and its width without the spaces at its end.</summary>
record struct TextLine(int First, int Count, float Width);

/// <summary>A text with every letter in its place, in canvas units. It keeps its memory from one text to the next.</summary>
sealed class TextLayout
{
    readonly List<PlacedLetter> letters = [];
    readonly List<TextLine> lines = [];

    public Span<PlacedLetter> Letters => CollectionsMarshal.AsSpan(letters);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>A word was longer than a line and had to be cut.</summary>
    public bool CutsWords { get; set; }

    public void Clear()
    {
        letters.Clear();
        lines.Clear();
        (Width, Height, CutsWords) = (0, 0, false);
    }

    public void Add(in PlacedLetter letter) => letters.Add(letter);

    public void EndLine(int first, float width, float height)
    {
        lines.Add(new TextLine(first, letters.Count - first, width));
        Width = Math.Max(Width, width);
        Height = height;
    }
}
