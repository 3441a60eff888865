namespace Builder.Scenery;

/// <summary>Wind is drawn by what it cuts: pale sickles with a cool edge.</summary>
static class Winds
{
    static readonly (float Wide, string Colour)[] Layers = [(1.28f, "#1f6f7c"), (1f, "#7fdccb"), (0.62f, "#e2fff2")];

    /// <summary>Sickles around a free middle.</summary>
    public static void Gale(SKCanvas canvas)
    {
        foreach (var (wide, colour) in Layers)
            for (var i = 0; i < 7; i++)
            {
                var (turn, radius) = i < 4 ? (i * 90f, 84f) : (i * 120f + 35, 52f);
                Brush.Fill(canvas, Strokes.Sickle(radius, turn, turn + 112, (i < 4 ? 27 : 20) * wide, 1, 0.8f), SKColor.Parse(colour));
            }
    }

    /// <summary>A ball of air that spins; its last moment leads to its first.</summary>
    public static void Ball(SKCanvas canvas, float moment)
    {
        Brush.Fill(canvas, Shapes.Oval(0, 0, 90, 90), Colours.Hex("#d8fff4", 0.34f));
        Brush.Line(canvas, Shapes.Oval(0, 0, 90, 90), Colours.Hex("#1f6f7c", 0.55f), 4);
        canvas.RotateDegrees(-24);
        foreach (var (y, turn) in new[] { (-74f, 20f), (-46f, 130f), (-15f, 65f), (17f, 170f), (47f, 100f), (74f, 40f) })
            Band(canvas, 0, y, MathF.Sqrt(86 * 86 - y * y), 33 - MathF.Abs(y) * 0.12f, moment * 180 + turn);
    }

    /// <summary>A whirlwind that stands on its point; its last moment leads to its first.</summary>
    public static void Twister(SKCanvas canvas, float moment)
    {
        const int bands = 9;
        for (var i = 0; i < bands; i++)
        {
            var high = (i + 0.5f) / bands;
            Band(canvas, 7 * MathF.Sin((moment + high) * MathF.Tau), 94 - 182 * high, 12 + 78 * MathF.Pow(high, 1.25f), 10 + 14 * high, moment * 180 + i * 67);
        }
    }

    /// <summary>Two sickles that run around an upright axis; the part behind it is fainter.</summary>
    static void Band(SKCanvas canvas, float x, float y, float radius, float thick, float turn)
    {
        canvas.Save();
        canvas.Translate(x, y);
        foreach (var (wide, colour) in Layers)
            foreach (var start in new[] { turn, turn + 180 })
            {
                var isBehind = MathF.Sin((start + 75) * MathF.PI / 180) < 0;
                Brush.Fill(canvas, Strokes.Sickle(radius, start, start + 150, thick * wide, 0.3f, 0.75f), Colours.Hex(colour, isBehind ? 0.5f : 1));
            }
        canvas.Restore();
    }
}
