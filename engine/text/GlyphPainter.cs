namespace Engine;

/// <summary>
/// Draws one glyph, white on nothing, into a page. An outlined glyph is only the edge around the letter: round like a
/// pen's line, and hollow, so that a fading text doesn't show its edge through its face.
/// </summary>
sealed class GlyphPainter
{
    [ThreadStatic] static GlyphPainter? own;

    readonly List<(Vector2 From, Vector2 To)> lines = [];
    byte[] coverage = [];
    float[] distances = [];

    public static GlyphPainter OfThread => own ??= new GlyphPainter();

    public void Paint(GlyphKey key, PixelBox box, Span<byte> page, int pageWidth)
    {
        var count = box.Width * box.Height;
        if (coverage.Length < count)
            (coverage, distances) = (new byte[count * 2], new float[count * 2]);
        Array.Clear(coverage, 0, count);
        key.Face.Fill(key.Glyph, key.Pixels, key.Shift, coverage, box);
        if (key.Edge > 0)
            TurnIntoEdge(key, box);
        for (var y = 0; y < box.Height; y++)
            for (var x = 0; x < box.Width; x++)
                page.Slice((y * pageWidth + x) * 4, 4).Fill(coverage[y * box.Width + x]);
    }

    void TurnIntoEdge(GlyphKey key, PixelBox box)
    {
        lines.Clear();
        key.Face.Trace(key.Glyph, key.Pixels, key.Shift, lines);
        Array.Fill(distances, float.MaxValue, 0, box.Width * box.Height);
        foreach (var (from, to) in lines)
            MeasureFrom(from - new Vector2(box.Left, box.Top), to - new Vector2(box.Left, box.Top), key.Edge + 1, box);
        for (var i = 0; i < box.Width * box.Height; i++)
        {
            var letter = coverage[i] / 255f;
            var edge = Math.Max(letter, Math.Clamp(key.Edge + 0.5f - MathF.Sqrt(distances[i]), 0, 1));
            // The hollow begins a little inside the letter, so that nothing shines through between face and edge.
            coverage[i] = (byte)(edge * Math.Min(1, 4 * (1 - letter)) * 255 + 0.5f);
        }
    }

    /// <summary>Notes how near a line comes to the middle of each pixel within reach, squared.</summary>
    void MeasureFrom(Vector2 from, Vector2 to, float reach, PixelBox box)
    {
        var (low, high) = (Vector2.Min(from, to) - new Vector2(reach), Vector2.Max(from, to) + new Vector2(reach));
        var (left, right) = (Math.Max(0, (int)low.X), Math.Min(box.Width - 1, (int)high.X));
        var (top, bottom) = (Math.Max(0, (int)low.Y), Math.Min(box.Height - 1, (int)high.Y));
        var way = to - from;
        var scale = way == Vector2.Zero ? 0 : 1 / way.LengthSquared();
        for (var y = top; y <= bottom; y++)
            for (var x = left; x <= right; x++)
            {
                var offset = new Vector2(x + 0.5f, y + 0.5f) - from;
                var nearest = way * Math.Clamp(Vector2.Dot(offset, way) * scale, 0, 1);
                ref var distance = ref distances[y * box.Width + x];
                distance = Math.Min(distance, (offset - nearest).LengthSquared());
            }
    }
}
