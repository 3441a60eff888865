/*
 * Paints one frame of water: a glow, two rings on the ground, a crown of fingers and the drops it
 * throws. The crown is drawn twice, a taller one set higher at the back and then a brighter one in
 * front, and both take their height and spread from the same rise and fall. Drops follow their own
 * arcs and depend only on the moment and their index.
 */
namespace Builder.Scenery;

/// <summary>Water is a crown: round fingers rise from a ring, bend outward, let go of drops and sink back.</summary>
static class Splash
{
    static readonly SKColor Deep = SKColor.Parse("#1c3f94");

    public static void Paint(SKCanvas canvas, float moment)
    {
        Brush.Shine(canvas, 0, 20, 104, Colours.Hex("#3f9af8"), 0.65f * Time.Swell(moment, 0, 0.3f, 1));
        foreach (var delay in new[] { 0.02f, 0.3f })
        {
            var (wave, thick) = (Time.Out(moment, delay, delay + 0.65f), 14 * (1 - Time.Even(moment, delay, delay + 0.65f)));
            if (wave > 0 && thick > 0.4f)
                Brush.Fill(canvas, Strokes.Hoop(0, Effects.Ground, 24 + 74 * wave, thick, 0.34f), Colours.Hex("#c4f2ff"));
        }
        var (up, fall) = (Time.Out(moment, 0, 0.36f), Time.Even(moment, 0.46f, 0.9f));
        // The square lets the crown sink slowly at first: halfway through the fall it still has
        // 75% of its height.
        var high = up * (1 - fall * fall);
        if (high > 0.04f)
        {
            var spread = 0.55f + 0.45f * up + 0.1f * fall;
            Crown(canvas, spread * 0.9f, high, 4, 1.3f, new("#8fd0fa", "#3f84e0", "#2a62c4"), -10);
            Crown(canvas, spread, high, 5, 0.8f, new("#ffffff", "#6cc0fa", "#3580e2"), 6);
        }
        Drops(canvas, moment);
    }

    /// <summary>The wall of the crown: fingers with round tips, joined by deep curves.</summary>
    static void Crown(SKCanvas canvas, float spread, float high, int fingers, float tall, Tone tone, float low)
    {
        var (foot, y) = (52 * spread, Effects.Ground + low);
        using var path = new SKPathBuilder();
        path.MoveTo(-foot, y);
        // Holds the end of the last curve, from which the next finger bends upward; it must stay
        // in step with the path.
        var before = new SKPoint(-foot, y);
        for (var i = 0; i < fingers; i++)
        {
            // Fingers run from -1 on the left to 1 on the right; a single one stands at 0, which
            // avoids a division by zero.
            var side = fingers == 1 ? 0 : i / (fingers - 1f) * 2 - 1;
            var length = (96 - 30 * Math.Abs(side) + (i % 2) * 16) * tall * high;
            // Tips spread over 80 but the foot over only 52, so the fingers lean outward.
            var (x, top, round) = (side * 80 * spread, y - length, 6.5f);
            path.CubicTo(before.X * 0.6f + (x - round) * 0.4f, before.Y - length * 0.04f, x * 0.84f - round * 1.5f, y - length * 0.72f, x - round, top);
            path.CubicTo(x - round * 1.3f, top - round * 1.8f, x + round * 1.3f, top - round * 1.8f, x + round, top);
            // The valley lies midway to the next finger, at half the height of this one: with five
            // fingers, the first stands at -1 and its valley at -0.75. The last finger comes down
            // to the foot instead.
            var valley = i < fingers - 1 ? new SKPoint((side + 1f / (fingers - 1)) * foot * 1.04f, y - length * 0.5f) : new SKPoint(foot, y);
            path.CubicTo(x * 0.84f + round * 1.5f, y - length * 0.72f, valley.X * 0.6f + (x + round) * 0.4f, valley.Y - length * 0.04f, valley.X, valley.Y);
            before = valley;
        }
        path.CubicTo(foot * 0.8f, y + 22 * spread, -foot * 0.8f, y + 22 * spread, -foot, y);
        path.Close();
        using var wall = path.Detach();
        Brush.Cel(canvas, wall, tone, 8, 4.5f, 2.6f, Deep);
    }

    static void Drops(SKCanvas canvas, float moment)
    {
        for (var i = 0; i < 14; i++)
        {
            // As 5 and 14 share no factor, the remainder takes each value from 0 to 13 once, so
            // the drops spread evenly from -1 to 1 but start out of order.
            var aside = (i * 5 % 14 - 6.5f) / 6.5f;
            var (high, delay) = (104 + i * 7 % 5 * 13, 0.2f + i * 3 % 7 * 0.025f);
            var flight = Time.Even(moment, delay, delay + 0.68f);
            if (flight is <= 0 or >= 1)
                continue;
            // The term 4 * flight * (1 - flight) is 0 at both ends and 1 halfway. With high 104 a
            // drop starts at y = 18, peaks near -30 and comes down to the ground at 62.
            var (x, y, size) = (aside * (58 + 32 * flight), Effects.Ground - 44 - (high - 34) * 4 * flight * (1 - flight) + 44 * flight, (5 + i * 3 % 4 * 1.8f) * (1 - flight * 0.45f));
            Brush.Fill(canvas, Shapes.Oval(x, y, size + 2.2f, size * 1.2f + 2.2f), Deep);
            Brush.Fill(canvas, Shapes.Oval(x, y, size, size * 1.2f), Colours.Hex("#6cc8fa"));
            Brush.Fill(canvas, Shapes.Oval(x - size * 0.3f, y - size * 0.4f, size * 0.38f, size * 0.44f), SKColors.White);
        }
    }
}
