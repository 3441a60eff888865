namespace Engine;

/// <summary>Turns a text's letters into rectangles that show their pictures, edges below all faces.</summary>
sealed class LetterWriter(FontSet fonts)
{
    /// <summary>Larger letters are drawn at this size and enlarged.</summary>
    const float LargestPixels = 256;

    /// <summary>Letters narrower than this, in em, may start between two pixels: their distances would look uneven.</summary>
    const float NarrowLetter = 0.9f;

    readonly List<(Glyph Glyph, Vector2 Pen, float Scale, Color Color)> pictures = [];

    public void Write(UiMesh mesh, Text text, Vector2 min, Vector2 max, float pixelsPerUnit)
    {
        if (text.OutlineWidth > 0)
            WritePass(mesh, text, min, max, pixelsPerUnit, Math.Max(0.5f, MathF.Round(text.OutlineWidth * pixelsPerUnit * 4) / 4));
        mesh.BeginFace();
        WritePass(mesh, text, min, max, pixelsPerUnit, 0);
    }

    void WritePass(UiMesh mesh, Text text, Vector2 min, Vector2 max, float pixelsPerUnit, float edge)
    {
        var layout = text.Layout;
        var (face, outline) = text.Shown ?? (text.Color, text.Outline);
        var free = text.Align.Shares();
        var top = max.Y - (max.Y - min.Y - layout.Height) * (1 - free.Y);
        foreach (var line in layout.Lines)
        {
            var left = min.X + (max.X - min.X - line.Width) * free.X - text.Slide;
            foreach (ref readonly var letter in layout.Letters.Slice(line.First, line.Count))
            {
                if (text.Truncate && top - letter.Y < min.Y)
                    break;
                // Tags and outlines have colours of their own, but fade with the text.
                var color = edge == 0 && letter.Color is null ? face : Fade(edge > 0 ? outline : letter.Color!.Value, text.Color.A);
                Find(text.Font == null ? fonts[letter.Weight] : text.Font, letter, new Vector2(left + letter.X, top - letter.Y) * pixelsPerUnit, pixelsPerUnit, edge, color);
            }
        }
        Flush(mesh, pixelsPerUnit);
    }

    static Color Fade(Color color, float alpha) => color with { A = color.A * alpha };

    void Find(FontFace? face, in PlacedLetter letter, Vector2 pen, float pixelsPerUnit, float edge, Color color)
    {
        if (face is null)
            return;
        var wanted = letter.Size * pixelsPerUnit;
        var pixels = Math.Min(wanted, LargestPixels);
        var scale = wanted / pixels;
        var isNarrow = letter.Advance < letter.Size * NarrowLetter && scale == 1;
        var x = isNarrow ? MathF.Round(pen.X * 4) / 4 : MathF.Round(pen.X);
        var start = MathF.Floor(x);
        if (fonts.Atlas[new GlyphKey(face, letter.Glyph, pixels, x - start, edge / scale)] is { } glyph)
            pictures.Add((glyph, new Vector2(start, MathF.Round(pen.Y)), scale, color));
    }

    /// <summary>Adds the pictures page by page, so that a text takes as few draw calls as it has pages.</summary>
    void Flush(UiMesh mesh, float pixelsPerUnit)
    {
        foreach (var page in fonts.Atlas.Pages)
            foreach (var (glyph, pen, scale, color) in pictures)
                if (ReferenceEquals(glyph.Page, page.Texture))
                {
                    var upperLeft = pen + new Vector2(glyph.Box.Left, -glyph.Box.Top) * scale;
                    var size = new Vector2(glyph.Box.Width, glyph.Box.Height) * scale;
                    mesh.AddRectangle(glyph.Page,
                        (upperLeft - new Vector2(0, size.Y)) / pixelsPerUnit, (upperLeft + new Vector2(size.X, 0)) / pixelsPerUnit,
                        glyph.UvMin, glyph.UvMax, color);
                }
        pictures.Clear();
    }
}
