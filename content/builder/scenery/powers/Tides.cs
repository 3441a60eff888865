/*
 * Draws water as a hanging drop, a breaking wave, a crown of splashes and flat ripples. The first
 * three share one set of blues and a dark edge, while the ripples use half-clear colours without
 * an edge. Ball and Wave paint a body, then lighter streaks clipped to it, then white on top.
 * Crown gathers its parts in one path before it paints anything.
 */
namespace Builder.Scenery;

/// <summary>Water in clear shapes with a bright rim.</summary>
static class Tides
{
    static readonly Tone Water = new("#e6fbff", "#62bcf6", "#2b74d4");
    static readonly SKColor Edge = SKColor.Parse("#143a8e");

    /// <summary>A great drop that hangs in the air.</summary>
    public static void Ball(SKCanvas canvas)
    {
        var body = Shapes.Path("M0 -88 C52 -92 92 -50 88 2 C86 54 48 92 -2 88 C-52 86 -92 46 -88 -4 C-86 -52 -48 -86 0 -88 Z");
        Brush.Cel(canvas, body, Water, 22, 7, 7, Edge);
        Brush.Inside(canvas, body, () =>
        {
            // Angles are in degrees; the second streak is turned by 170 against the first, so the
            // two face each other across the ball.
            foreach (var (radius, from, to, wide) in new[] { (66f, 20f, 150f, 13f), (42f, 190f, 320f, 10f), (26f, 30f, 170f, 7f) })
                Brush.Fill(canvas, Strokes.Sickle(radius, from, to, wide), Colours.Hex("#c8f2ff", 0.85f));
        });
        Brush.Fill(canvas, Shapes.Oval(-36, -42, 17, 11), SKColors.White);
        Brush.Fill(canvas, Shapes.Oval(-56, -18, 6, 7), SKColors.White);
    }

    /// <summary>A wave that breaks to the left; it stands at y = 96.</summary>
    public static void Wave(SKCanvas canvas)
    {
        var body = Shapes.Path("M98 96 C92 40 70 -18 22 -54 C-8 -76 -48 -74 -66 -48 C-76 -32 -72 -14 -58 -8 C-62 -26 -46 -38 -30 -30 C-8 -18 -8 12 -26 34 C-44 58 -74 76 -98 96 Z");
        Brush.Cel(canvas, body, Water, 24, 0, 7, Edge);
        // The clip is needed because the streaks start right at the foot, y = 96, and their width
        // would spill over the body's edge.
        Brush.Inside(canvas, body, () =>
        {
            foreach (var (way, wide) in new[] { ("M84 96 C74 40 50 -8 8 -34", 9f), ("M56 96 C54 52 40 18 14 -6", 7f), ("M22 96 C28 70 26 46 16 26", 5f) })
                Brush.Line(canvas, Shapes.Path(way), Colours.Hex("#d8f6ff", 0.9f), wide);
        });
        (float, float, float, float)[] foam = [(-66, -42, 17, 15), (-48, -62, 18, 16), (-22, -72, 19, 16), (6, -64, 15, 13), (-66, -18, 12, 12), (-84, -34, 9, 9)];
        // The ovals are lined together before they are filled, so the white hides the lines
        // between them and leaves one rim around the whole cluster.
        Brush.Line(canvas, Shapes.Ovals(foam), Edge, 7);
        Brush.Fill(canvas, Shapes.Ovals(foam), SKColors.White);
    }

    /// <summary>Drops that are thrown up in a crown from y = 96.</summary>
    public static void Crown(SKCanvas canvas)
    {
        using var all = new SKPathBuilder();
        foreach (var (x, high, wide) in new[] { (-74f, 66f, 17f), (-48f, 118f, 21f), (-18f, 96f, 20f), (12f, 142f, 23f), (44f, 104f, 20f), (72f, 74f, 17f) })
            all.AddPath(Strokes.Tongue(x * 0.8f, 92, wide, high, x * 0.28f));
        foreach (var (x, y, size) in new[] { (-88f, -8f, 8f), (-62f, -52f, 9f), (22f, -84f, 8f), (78f, -26f, 9f), (-14f, -40f, 6f) })
            all.AddPath(Shapes.Oval(x, y, size, size * 1.2f));
        // This flat pool reaches from y = 75 to 97 and ties together the tongues, which are rooted
        // at 92.
        all.AddPath(Shapes.Oval(0, 86, 84, 11));
        using var crown = all.Detach();
        Brush.Line(canvas, crown, Edge, 7);
        Brush.Fade(canvas, crown, Water.Light, Water.Flat, Water.Shade);
    }

    /// <summary>Ripples, seen from above.</summary>
    public static void Ripples(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Oval(0, 0, 98, 98), Colours.Hex("#5ab4f2", 0.5f));
        // Three arcs of 100 degrees start 120 apart, which leaves gaps of 20: the outer ring
        // covers 10 to 110, 130 to 230 and 250 to 350. The next ring starts 60 degrees later, so
        // its gaps fall elsewhere.
        foreach (var (radius, start, wide) in new[] { (90f, 10f, 13f), (68f, 70f, 11f), (46f, 130f, 9f), (25f, 20f, 7f) })
            for (var i = 0; i < 3; i++)
                Brush.Fill(canvas, Strokes.Sickle(radius, start + i * 120, start + i * 120 + 100, wide, 1, 0.5f), Colours.Hex(i == 0 ? "#ffffff" : "#c2ecff", 0.9f));
    }
}
