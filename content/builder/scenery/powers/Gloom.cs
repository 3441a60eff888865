/*
 * Paints darkness as a round core, a whirl around it and a bundle of streaks. Core and Streak
 * stack layers from wide to narrow, so what is left of a lower layer becomes the rim; Pull hands
 * its violet tone to LightShapes.Whirl.
 */
namespace Builder.Scenery;

/// <summary>Darkness swallows: what it covers is gone, and its rim glows.</summary>
static class Gloom
{
    public static void Core(SKCanvas canvas)
    {
        Brush.Glow(canvas, new(0, 0), 99, SKColor.Parse("#7a2ee0"));
        // Six sickles stand 60 degrees apart but span 88, so neighbours overlap by 28. One colour
        // goes all the way round before the next.
        foreach (var (wide, colour) in new[] { (29f, "#1c0f3c"), (22f, "#8a44e8"), (9f, "#e4c4ff") })
            for (var i = 0; i < 6; i++)
                Brush.Fill(canvas, Strokes.Sickle(76, i * 60, i * 60 + 88, wide, 1, 0.25f), SKColor.Parse(colour));
        Brush.Fill(canvas, Shapes.Oval(0, 0, 67, 67), SKColor.Parse("#b070ff"));
        Brush.Fill(canvas, Shapes.Oval(0, 0, 63, 63), SKColor.Parse("#3a1670"));
        // The shift by (2, 3) makes the violet rim uneven, 7 wide at the left and 3 at the right.
        Brush.Fill(canvas, Shapes.Oval(2, 3, 58, 58), SKColor.Parse("#0d0618"));
    }

    /// <summary>What the core draws in.</summary>
    public static void Pull(SKCanvas canvas) => LightShapes.Whirl(canvas, new("#c486ff", "#4a1c90", "#1c0f3c"));

    /// <summary>A bundle of dark streaks from the lower edge to the upper one.</summary>
    public static void Streak(SKCanvas canvas)
    {
        foreach (var (wide, colour) in new[] { (1f, "#7a34d8"), (0.8f, "#2a1250"), (0.58f, "#0d0618") })
        {
            using var all = new SKPathBuilder();
            foreach (var (x, top, foot, half) in new[] { (0f, -98f, 98f, 46f), (-44f, -58f, 84f, 26f), (45f, -72f, 66f, 25f), (-70f, -12f, 56f, 16f), (72f, -30f, 34f, 15f) })
            {
                // Just the width shrinks, so the three layers meet in the same tips. A quadratic
                // curve goes half way to its control point: half = 46 bulges by 34.5.
                var (middle, part) = ((top + foot) / 2, half * wide);
                all.MoveTo(x, top);
                all.QuadTo(x + part * 1.5f, middle, x, foot);
                all.QuadTo(x - part * 1.5f, middle, x, top);
                all.Close();
            }
            using var shape = all.Detach();
            Brush.Fill(canvas, shape, SKColor.Parse(colour));
        }
    }
}
