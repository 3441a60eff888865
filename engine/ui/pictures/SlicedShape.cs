namespace Engine;

/// <summary>A picture in up to nine rectangles, whose outer ones keep their size.</summary>
static class SlicedShape
{
    /// <summary>Fills the rectangle from <paramref name="min"/> to <paramref name="max"/>, but adds only what lies between from and to.</summary>
    public static void Add(UiMesh mesh, Image image, Vector2 min, Vector2 max, Vector2 from, Vector2 to)
    {
        var sprite = image.Shown;
        var (texture, uvMin, uvMax) = image.Picture;
        // Without margins the outer rectangles are empty.
        var border = sprite is null || !image.KeepsMargins ? Vector4.Zero : sprite.Border;
        var pixel = sprite is null ? Vector2.Zero : (uvMax - uvMin) / sprite.Pixels;
        var density = sprite?.Density ?? 1;
        Span<float> xs = stackalloc float[4], ys = stackalloc float[4];
        Cut(min.X, max.X, border.X / density, border.Z / density, xs);
        Cut(min.Y, max.Y, border.W / density, border.Y / density, ys);
        ReadOnlySpan<float> us = [uvMin.X, uvMin.X + border.X * pixel.X, uvMax.X - border.Z * pixel.X, uvMax.X];
        ReadOnlySpan<float> vs = [uvMin.Y, uvMin.Y + border.W * pixel.Y, uvMax.Y - border.Y * pixel.Y, uvMax.Y];
        for (var row = 2; row >= 0; row--)
            for (var column = 0; column < 3; column++)
                AddPart(mesh, texture, image.Color,
                    new Vector2(xs[column], ys[row]), new Vector2(xs[column + 1], ys[row + 1]),
                    new Vector2(us[column], vs[row]), new Vector2(us[column + 1], vs[row + 1]), from, to);
    }

    /// <summary>Where the margins end. Where there is no room for both, they shrink alike.</summary>
    static void Cut(float from, float to, float low, float high, Span<float> cuts)
    {
        var fit = Math.Min(1, (to - from) / Math.Max(low + high, 1e-6f));
        (cuts[0], cuts[1], cuts[2], cuts[3]) = (from, from + low * fit, to - high * fit, to);
    }

    static void AddPart(UiMesh mesh, Texture texture, Color color, Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, Vector2 from, Vector2 to)
    {
        var (low, high) = (Vector2.Max(min, from), Vector2.Min(max, to));
        if (low.X >= high.X || low.Y >= high.Y)
            return;
        var scale = (uvMax - uvMin) / (max - min);
        mesh.AddRectangle(texture, low, high, uvMin + (low - min) * scale, uvMin + (high - min) * scale, color);
    }
}
