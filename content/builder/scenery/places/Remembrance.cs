using Builder.Films;

namespace Builder.Scenery;

/// <summary>A night that somebody remembers: the sky is too large, the islands hang where one left them, and the mist comes up to the ledge.</summary>
static class Remembrance
{
    /// <summary>What lies behind whoever is remembered.</summary>
    public static void Paint(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(-20, -20, 1000, 1640), [.. new[] { "#0c1034", "#1d2266", "#45409a", "#a062a8", "#f0a08c" }.Select(SKColor.Parse)], [0, 0.16f, 0.34f, 0.5f, 0.62f]);
        Sky.Stars(canvas, 760, 210, 17);
        Summoning.Ribbons(canvas);
        Brush.Shine(canvas, 480, 470, 640, Colours.Hex("#ffb47a"), 0.62f);
        // Rings in the air, as a stone leaves them in water.
        for (var ring = 0; ring < 4; ring++)
            Brush.Line(canvas, Shapes.Oval(480, 400, 230 + ring * 118, 230 + ring * 118), Colours.Hex("#ffe6c8").WithAlpha((byte)(64 - ring * 13)), 3.5f - ring * 0.5f);
        foreach (var (x, y, size) in new[] { (128f, 250f, 0.62f), (842f, 330f, 0.8f), (60f, 560f, 0.9f), (900f, 130f, 0.4f) })
            Islet(canvas, x, y, size);
        Brush.Shine(canvas, 480, 760, 700, Colours.Hex("#ff9a7a"), 0.5f, 0.5f);
        canvas.Save();
        canvas.Translate(-160, 600);
        canvas.Scale(0.8f);
        Mist.Bank(canvas, 0, 1640);
        canvas.Restore();
        Brush.Fade(canvas, Shapes.Block(-20, 620, 1000, 1000), [Colours.Hex("#5a4aa0", 0), Colours.Hex("#4a3f94", 0.7f), Colours.Hex("#2a2a6c"), Colours.Hex("#171a44")], [0, 0.28f, 0.52f, 1]);
    }

    /// <summary>A piece of land with a tower that still burns, far away.</summary>
    static void Islet(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        Stone.Underside(canvas, -78, 78, 0, 92, new("#b890c8", "#7a5cac", "#4a3a84"), (int)x, 5);
        Brush.Fill(canvas, Shapes.Oval(0, -1, 80, 12), Colours.Hex("#8fb0a8"));
        Stone.Tower(canvas, 14, -104, 0, 34, new("#f0c8d0", "#a87ab4", "#6a4c94"), 3, whole: true);
        Stone.Roof(canvas, 14, -102, 52, 44, new("#8ac8d8", "#4a78a8", "#324e84"));
        Brush.Shine(canvas, 14, -84, 84, Colours.Hex("#ffc060"), 0.95f);
        Brush.Fill(canvas, Shapes.Oval(14, -84, 6, 8), Colours.Hex("#fff4c8"));
        canvas.Restore();
    }
}
