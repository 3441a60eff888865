namespace Builder.Interface;

/// <summary>What large letters are made of: their face from top to bottom, the line around it, the side that shows below, and the rim around all.</summary>
public sealed record LetterMetal(string Top, string Middle, string Bottom, string Edge, string Side, string Rim)
{
    public static readonly LetterMetal
        Gold = new("#fffbd8", "#ffd84a", "#f5892a", "#7c2a1c", "#54181f", "#fff3c8"),
        Coral = new("#fff0c8", "#ff9a58", "#e8413c", "#6d1530", "#430d28", "#ffe6c8"),
        Steel = new("#f4f8ff", "#a9b8dc", "#6676ac", "#2a3260", "#171c3c", "#dfe8ff"),
        Night = new("#ffffff", "#f4f6ff", "#b8c6f4", "#2a2f55", "#171c38", "#ffffff");
}

/// <summary>Letters with weight, for what a battle shouts.</summary>
static partial class Kit
{
    /// <summary>Slanted letters on a thick edge with a side below; the size is their height.</summary>
    public static void Lettering(SKCanvas canvas, string word, SKPoint middle, float size, LetterMetal metal, float slant = -0.12f, bool hasRim = true)
    {
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Skew(slant, 0);
        using var shape = Letters.Outline(word, 0, 0, size, SKTextAlign.Center);
        var (edge, side) = (size * 0.145f, size * 0.075f);
        if (hasRim)
            for (var y = side; y >= 0; y -= side / 3)
                Brush.Line(canvas, shape.Moved(0, y), SKColor.Parse(metal.Rim), edge * 2);
        for (var y = side; y > 0; y -= side / 4)
            Brush.Line(canvas, shape.Moved(0, y), SKColor.Parse(metal.Side), edge * 1.36f);
        Brush.Line(canvas, shape, SKColor.Parse(metal.Edge), edge * 1.36f);
        Face(canvas, shape, size, metal);
        canvas.Restore();
    }

    /// <summary>Light from the upper left, and one hard shade across the lower part.</summary>
    static void Face(SKCanvas canvas, SKPath shape, float size, LetterMetal metal)
    {
        Brush.Fade(canvas, shape, [SKColor.Parse(metal.Top), SKColor.Parse(metal.Middle), SKColor.Parse(metal.Middle), SKColor.Parse(metal.Bottom), SKColor.Parse(metal.Bottom)], [0, 0.42f, 0.56f, 0.57f, 1]);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        canvas.ClipPath(shape.Moved(size * 0.022f, size * 0.026f), SKClipOperation.Difference, true);
        Brush.Fill(canvas, Shapes.Round(shape.Bounds, 0), SKColors.White.WithAlpha(215));
        canvas.Restore();
    }

    /// <summary>The jagged light behind a critical hit, with its word above.</summary>
    public static void CriticalBurst(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY + box.Height * 0.1f);
        using var far = Burst(middle, box.Width * 0.5f, box.Height * 0.42f, 14, 0.62f);
        Brush.Line(canvas, far, SKColor.Parse("#6d1530"), 4);
        Brush.Fill(canvas, far, SKColor.Parse("#e8413c"));
        using var near = Burst(middle, box.Width * 0.4f, box.Height * 0.32f, 14, 0.66f);
        Brush.Fill(canvas, near, SKColor.Parse("#ffb648"));
        Lettering(canvas, "CRITICAL", new(box.MidX, box.Top + box.Height * 0.15f), box.Height * 0.2f, LetterMetal.Gold, hasRim: false);
    }

    /// <summary>A star of long and short rays, wider than high.</summary>
    static SKPath Burst(SKPoint middle, float wide, float high, int rays, float hollow)
    {
        var points = new SKPoint[rays * 2];
        for (var i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (i + 0.5f) / rays);
            var reach = i % 2 == 1 ? hollow : i % 4 == 0 ? 1 : 0.84f;
            points[i] = new(middle.X + cos * wide * reach, middle.Y + sin * high * reach);
        }
        return Shapes.Polygon(points);
    }
}
