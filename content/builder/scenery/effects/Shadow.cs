/*
 * Paints one frame of darkness: claws turn behind a ragged black sun, then a hoop and eleven
 * feathers fly out. The value here, which grows until 0.4 and falls from 0.6 to 0.95, sizes both
 * the claws and the sun, so they come and go together. The feathers start between 0.44 and 0.54,
 * while the sun still stands.
 */
namespace Builder.Scenery;

/// <summary>Darkness draws inward: claws circle a black sun, which bursts into feathers.</summary>
static class Shadow
{
    public static void Paint(SKCanvas canvas, float moment)
    {
        var (grow, burst) = (Time.Out(moment, 0, 0.4f), Time.Out(moment, 0.52f, 1));
        var here = grow * (1 - Time.Even(moment, 0.6f, 0.95f));
        Brush.Shine(canvas, 0, 0, 106, Colours.Hex("#9a4af0"), 0.85f * Time.Swell(moment, 0, 0.4f, 1));
        Claws(canvas, moment, here);
        // The black sun has a ragged rim of violet light.
        foreach (var (size, colour) in new[] { (1f, "#2a1450"), (0.92f, "#a85af8"), (0.8f, "#4a2290"), (0.66f, "#170b30") })
            Brush.Fill(canvas, Strokes.Burst(48 * size * here + 0.1f, 66 * size * here + 0.1f, 13, 4, moment * 3), Colours.Hex(colour));
        if (here > 0.05f)
            Brush.Fill(canvas, Strokes.Sickle(27 * here, 170, 300, 9 * here, 1, 0.5f), Colours.Hex("#d8a8ff"));
        if (burst > 0 && moment < 0.98f)
            Brush.Fill(canvas, Strokes.Hoop(0, 0, 30 + 62 * burst, 16 * (1 - Time.Even(moment, 0.52f, 0.98f)), 1), Colours.Hex("#8a4ae0"));
        var chance = new Random(11);
        for (var i = 0; i < 11; i++)
        {
            // Three numbers are drawn for each feather, in the order angle, delay, distance, and
            // before the size test, so a skipped feather leaves the others unchanged.
            var (angle, delay) = (i * 0.571f + chance.NextSingle() * 0.3f, 0.44f + chance.NextSingle() * 0.1f);
            var far = 12 + 78 * Time.Out(moment, delay, 1.05f) * (0.75f + chance.NextSingle() * 0.3f);
            var size = 34 * Time.Swell(moment, delay, delay + 0.18f, 1.04f);
            if (size > 2)
                Particles.Feather(canvas, MathF.Cos(angle) * far, MathF.Sin(angle) * far, size, angle * 57.3f + moment * 90, new("#b88af0", "#3a1f70", "#1c0f3c"));
        }
    }

    static void Claws(SKCanvas canvas, float moment, float here)
    {
        if (here < 0.04f)
            return;
        // All five claws get one colour before the next, so no dark edge cuts across a neighbour
        // where they overlap.
        foreach (var (width, colour) in new[] { (31f, "#1c0f3c"), (22f, "#7a3ad8"), (9f, "#e0b8ff") })
            for (var i = 0; i < 5; i++)
            {
                var turn = i * 72 + moment * 260;
                // The radius shrinks from 96 to 70 as the claws grow and widens again as they go.
                // Claws stand 72 degrees apart and sweep up to 88, so at full size they overlap by
                // 16.
                Brush.Fill(canvas, Strokes.Sickle(96 - 26 * here + (i % 2) * 5, turn, turn + 88 * here, width * here, 1, 0.75f), Colours.Hex(colour));
            }
    }
}
