namespace Engine;

/// <summary>What makes one picture of a letter: the glyph, its size in pixels, where between two pixels it starts, and the width of its edge.</summary>
readonly record struct GlyphKey(FontFace Face, int Glyph, float Pixels, float Shift, float Edge)
{
    public bool Equals(GlyphKey other) =>
        Glyph == other.Glyph && Pixels == other.Pixels && Shift == other.Shift && Edge == other.Edge && ReferenceEquals(Face, other.Face);

    public override int GetHashCode() =>
        Glyph * 31 ^ BitConverter.SingleToInt32Bits(Pixels + Shift * 0.5f) ^ BitConverter.SingleToInt32Bits(Edge) * 7;
}

/// <summary>A letter's place in a page, and its place relative to the pen.</summary>
sealed record Glyph(Texture Page, PixelBox Box, Vector2 UvMin, Vector2 UvMax);

/// <summary>
/// The letters in use, drawn at the size at which they appear, on pages that all texts share. Asking for a letter only
/// gives it its place; those asked for in a frame are drawn together before the cameras, on all cores where they are many.
/// </summary>
sealed class GlyphAtlas
{
    const int PageSize = 1024;
    const int MostPages = 8;
    const int FewGlyphs = 8;

    readonly Dictionary<GlyphKey, Glyph?> glyphs = [];
    readonly List<GlyphPage> pages = [];
    readonly List<(GlyphKey Key, Glyph Glyph, GlyphPage Page)> waiting = [];

    public List<GlyphPage> Pages => pages;

    /// <summary>Grows when all letters were thrown away, because their sizes had become too many. Texts then ask anew.</summary>
    public int Generation { get; private set; }

    /// <summary>The picture of a letter; none for those without ink, like spaces.</summary>
    public Glyph? this[GlyphKey key]
    {
        get
        {
            if (!glyphs.TryGetValue(key, out var glyph))
                glyphs[key] = glyph = Place(key);
            return glyph;
        }
    }

    public void Paint()
    {
        if (waiting.Count == 0)
            return;
        if (waiting.Count <= FewGlyphs)
            waiting.ForEach(Paint);
        else
            Parallel.ForEach(waiting, Paint);
        waiting.Clear();
        foreach (var page in pages)
            page.Publish();
    }

    /// <summary>Begins anew when the pages are full. Runs between frames, so that no text mixes old places with new ones.</summary>
    public void MakeRoom()
    {
        if (pages.Count <= MostPages)
            return;
        foreach (var page in pages)
            page.Texture.DestroyNow();
        glyphs.Clear();
        pages.Clear();
        Generation++;
    }

    Glyph? Place(GlyphKey key)
    {
        var ink = key.Face.Measure(key.Glyph, key.Pixels, key.Shift);
        if (ink.Width <= 0 || ink.Height <= 0)
            return null;
        // One clear pixel all round, so that a letter between two pixels keeps soft edges.
        var box = ink.Grow((int)MathF.Ceiling(key.Edge) + 1);
        if (pages.Count == 0 || !pages[^1].TryPlace(box.Width, box.Height, out var x, out var y))
        {
            pages.Add(new GlyphPage(PageSize));
            pages[^1].TryPlace(box.Width, box.Height, out x, out y);
        }
        var page = pages[^1];
        var glyph = new Glyph(page.Texture, box,
            new Vector2(x, PageSize - y - box.Height) / PageSize,
            new Vector2(x + box.Width, PageSize - y) / PageSize);
        waiting.Add((key, glyph, page));
        return glyph;
    }

    static void Paint((GlyphKey Key, Glyph Glyph, GlyphPage Page) entry)
    {
        var x = (int)(entry.Glyph.UvMin.X * PageSize + 0.5f);
        var y = PageSize - (int)(entry.Glyph.UvMax.Y * PageSize + 0.5f);
        GlyphPainter.OfThread.Paint(entry.Key, entry.Glyph.Box, entry.Page.Pixels.AsSpan((y * PageSize + x) * 4), PageSize);
    }
}
