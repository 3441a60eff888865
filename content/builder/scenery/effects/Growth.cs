/*
 * Paints one frame of growing wood. Each stem is drawn with its leaves before the next, so the
 * later, inner stems cover the outer ones; the flower and the flying leaves come last. The part of
 * a stem between gone and grown is what shows, and grown also drives the leaves in Unfold. Paint
 * moves and scales the canvas without saving it, so the caller has to restore it, as Effects.Paint
 * does.
 */
namespace Builder.Scenery;

/// <summary>Wood grows: stems fan out of the ground, curl at their tips, unfold broad leaves and let them go.</summary>
static class Growth
{
    /// <summary>
    /// Dark has one colour three times, so that a leaf in it is a plain silhouette to lay under
    /// another.
    /// </summary>
    static readonly Tone Leaf = new("#f0ffb0", "#74cc50", "#2f8f4c"), Young = new("#fffbd0", "#c0e45c", "#74b848"), Dark = new("#17453a", "#17453a", "#17453a");

    // From the outside in: the middle stem stands in front.
    static readonly SKPath[] Stems =
    [
        Shapes.Path("M-14 66 C-50 62 -84 44 -86 14 C-87 -8 -62 -14 -58 4 C-56 14 -66 16 -68 10"),
        Shapes.Path("M14 66 C50 62 84 44 86 14 C87 -8 62 -14 58 4 C56 14 66 16 68 10"),
        Shapes.Path("M-8 68 C-32 44 -58 4 -48 -38 C-42 -62 -14 -56 -18 -38 C-20 -28 -32 -32 -28 -38"),
        Shapes.Path("M8 68 C32 44 58 4 48 -38 C42 -62 14 -56 18 -38 C20 -28 32 -32 28 -38"),
        Shapes.Path("M0 70 C-10 40 12 10 0 -24 C-4 -44 0 -58 0 -66"),
    ];

    public static void Paint(SKCanvas canvas, float moment)
    {
        Brush.Shine(canvas, 0, 0, 104, Colours.Hex("#8fe060"), 0.6f * Time.Swell(moment, 0, 0.4f, 1));
        // Together with the scale of 0.8 this shrinks the plant towards the ground line: y = 62
        // becomes 12.4 + 49.6 = 62.
        canvas.Translate(0, Effects.Ground * 0.2f);
        canvas.Scale(0.8f);
        var gone = Time.Even(moment, 0.6f, 0.94f);
        for (var i = 0; i < Stems.Length; i++)
        {
            // The middle stem, index 4, starts at 0 and the outermost, index 0, at 0.12.
            var grown = Time.Out(moment, (4 - i) * 0.03f, (4 - i) * 0.03f + 0.38f);
            // The trim needs its start below its end; this also skips a stem that has not begun or
            // is nearly gone.
            if (grown <= gone + 0.02f)
                continue;
            // A stem vanishes from its root on.
            using var trim = SKPathEffect.CreateTrim(gone, grown);
            foreach (var (width, colour) in new[] { (16f, "#17453a"), (10f, "#4a9440"), (3.6f, "#b4e468") })
            {
                using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = width * (1 - gone * 0.5f), StrokeCap = SKStrokeCap.Round, Color = Colours.Hex(colour), PathEffect = trim };
                canvas.DrawPath(Stems[i], paint);
            }
            Unfold(canvas, Stems[i], moment, grown, i);
        }
        Flower(canvas, Time.Swell(moment, 0.24f, 0.44f, 0.86f));
        Loose(canvas, moment);
    }

    static void Unfold(SKCanvas canvas, SKPath stem, float moment, float grown, int seed)
    {
        using var measure = new SKPathMeasure(stem);
        for (var i = 1; i <= 3; i++)
        {
            var place = 0.12f + i * 0.17f;
            // Grown serves as the clock here, so a leaf opens only once the stem has grown past
            // its place. Leaves near the root wither first: the one at 0.29 from 0.606, the one at
            // 0.63 from 0.661.
            var size = (50 - i * 5) * Time.Out(grown, place, place + 0.2f) * (1 - Time.Even(moment, 0.56f + place * 0.16f, 0.74f + place * 0.2f));
            if (size < 3 || !measure.GetPositionAndTangent(measure.Length * place, out var at, out var way))
                continue;
            // Leaves change sides along a stem, and odd stems begin on the other side, so mirrored
            // stems carry mirrored leaves.
            Outlined(canvas, at.X, at.Y, size, MathF.Atan2(way.Y, way.X) * 57.3f + (i % 2 == 0 == seed % 2 > 0 ? 48 : -48), seed + i);
        }
    }

    static void Flower(SKCanvas canvas, float open)
    {
        if (open < 0.06f)
            return;
        canvas.Save();
        // This is where the path of the middle stem ends.
        canvas.Translate(0, -66);
        canvas.Scale(open);
        for (var ring = 0; ring < 2; ring++)
            for (var i = 0; i < 6; i++)
            {
                canvas.RotateDegrees(60);
                var petal = Shapes.Path(ring == 0 ? "M0 0 C-20 -12 -14 -34 0 -38 C14 -34 20 -12 0 0 Z" : "M0 0 C-11 -7 -9 -19 0 -22 C9 -19 11 -7 0 0 Z");
                if (ring == 0)
                    Brush.Line(canvas, petal, Colours.Hex("#7a2450"), 4);
                Brush.Fill(canvas, petal, Colours.Hex(ring == 0 ? "#ff9ab0" : "#ffe0e4"));
            }
        Brush.Fill(canvas, Shapes.Oval(0, 0, 8, 8), Palette.Gold);
        canvas.Restore();
    }

    static void Outlined(SKCanvas canvas, float x, float y, float size, float turn, int kind)
    {
        var (sin, cos) = MathF.SinCos(turn / 57.3f);
        Trees.Leaf(canvas, x - cos * 3, y - sin * 3, size + 7, turn, Dark, 0.36f);
        Trees.Leaf(canvas, x, y, size, turn, kind % 3 == 0 ? Young : Leaf, 0.3f);
    }

    static void Loose(SKCanvas canvas, float moment)
    {
        for (var i = 0; i < 11; i++)
        {
            // The remainder is taken before the product with 0.03, so delays are scattered from
            // 0.36 to 0.48 without a Random. Eleven steps of 0.571 make a full circle.
            var (angle, delay) = (i * 0.571f + 0.2f, 0.36f + i * 3 % 5 * 0.03f);
            var (flight, size) = (Time.Out(moment, delay, 1.05f), 30 * Time.Swell(moment, delay, delay + 0.2f, 1.02f));
            var far = 24 + (50 + i * 7 % 4 * 8) * flight;
            if (size > 3)
                Outlined(canvas, MathF.Cos(angle) * far, MathF.Sin(angle) * far - 8, size, angle * 57.3f + flight * 150, i);
        }
    }
}
