/*
 * Paints one frame of a slash or a hit from the moment alone and keeps nothing between calls.
 * Slash lays two cuts, a flash and splinters over one another; Hit opens a layered burst with a
 * clip and then throws splinters. Both seed a new Random with a fixed number, so a splinter keeps
 * its course from frame to frame as long as the order of the draws stays the same.
 */
namespace Builder.Scenery;

/// <summary>Weapons: a cut is two sickles of light, a hit is a burst with shards.</summary>
static class Blow
{
    public static void Slash(SKCanvas canvas, float moment)
    {
        Cut(canvas, moment, 0, -42);
        Cut(canvas, moment, 0.16f, 222);
        var flash = Time.Swell(moment, 0.22f, 0.36f, 0.75f);
        Brush.Shine(canvas, 0, 0, 100, Colours.Hex("#8fdcff"), 0.75f * flash);
        Brush.Fill(canvas, Sky.Star(0, 0, 62 * flash, 0.12f), SKColors.White);
        var chance = new Random(5);
        for (var i = 0; i < 12; i++)
        {
            var angle = i * 0.52f + chance.NextSingle() * 0.4f;
            var far = 22 + 70 * Time.Out(moment, 0.24f, 1) * (0.6f + chance.NextSingle() * 0.5f);
            Shard(canvas, angle, far, 20 * Time.Swell(moment, 0.24f, 0.42f, 0.98f), i % 3 == 0 ? "#7cc8ff" : "#ffffff");
        }
    }

    /// <summary>A long, hardly bent cut through the middle; its tail follows its head.</summary>
    static void Cut(SKCanvas canvas, float moment, float start, float way)
    {
        const float radius = 330;
        // The head arrives 0.26 after the start, while the tail sets off at 0.2 and arrives at
        // 0.74. Before the start both are 0 and at the end both are 1, so the test below skips the
        // cut at either end.
        var (head, tail) = (Time.Out(moment, start, start + 0.26f), MathF.Pow(Time.Even(moment, start + 0.2f, start + 0.74f), 1.5f));
        if (head - tail < 0.03f)
            return;
        canvas.Save();
        canvas.RotateDegrees(way);
        // With the centre 330 below, the top of the circle, at -90 degrees, lies on the origin;
        // the sweep from -107 to -73 degrees is even about that point.
        canvas.Translate(0, radius);
        var thin = 1 - Time.Even(moment, start + 0.3f, start + 0.74f) * 0.75f;
        SKPath Layer(float width) => Strokes.Sickle(radius, -107 + 34 * tail, -107 + 34 * head, width * thin, 1, 0.6f);
        Brush.Line(canvas, Layer(36), Colours.Hex("#22348c", 0.9f), 5);
        Brush.Fill(canvas, Layer(36), Colours.Hex("#4f9cf6"));
        Brush.Fill(canvas, Layer(25), Colours.Hex("#a4e8ff"));
        Brush.Fill(canvas, Layer(15), SKColors.White);
        canvas.Restore();
    }

    public static void Hit(SKCanvas canvas, float moment)
    {
        var (grow, open) = (Time.Out(moment, 0, 0.32f), Time.Out(moment, 0.34f, 0.9f));
        Brush.Shine(canvas, 0, 0, 100, Colours.Hex("#ffb040"), 0.8f * Time.Swell(moment, 0, 0.25f, 0.8f));
        // The clip must end with the burst, or it would also cut the shards drawn after Restore.
        canvas.Save();
        // The burst opens from its middle: it ends as thin points, not as a fade.
        if (open > 0)
            canvas.ClipPath(Strokes.Burst(70 * open, 92 * open, 9, 8, 0.3f), SKClipOperation.Difference, true);
        foreach (var (size, colour) in new[] { (1f, "#d8402f"), (0.86f, "#ff9a30"), (0.66f, "#ffe070"), (0.44f, "#ffffff") })
        {
            // One seed for the four sizes gives the same spikes each time, so the smaller bursts
            // nest in the larger.
            var burst = Strokes.Burst(34 * size * grow, 94 * size * grow, 9, 3);
            if (size == 1)
                Brush.Line(canvas, burst, Colours.Hex("#5a1c38", 0.9f), 5);
            Brush.Fill(canvas, burst, Colours.Hex(colour));
        }
        canvas.Restore();
        var chance = new Random(9);
        for (var i = 0; i < 12; i++)
            Shard(canvas, i * 0.524f + chance.NextSingle() * 0.3f, 30 + 66 * Time.Out(moment, 0.12f, 0.9f) * (0.7f + chance.NextSingle() * 0.4f), 20 * Time.Swell(moment, 0.12f, 0.4f, 1), i % 2 == 0 ? "#ffd050" : "#fff8e0");
    }

    /// <summary>A thin splinter that flies outward.</summary>
    public static void Shard(SKCanvas canvas, float angle, float far, float length, string colour)
    {
        if (length < 0.5f)
            return;
        var (sin, cos) = MathF.SinCos(angle);
        // For length 20 and far 50 the tip lies at 70, the tail at 38, and the sides 3.2 off the
        // axis at 50.
        var wide = length * 0.16f;
        Brush.Fill(canvas, Shapes.Through(cos * (far + length), sin * (far + length), cos * far - sin * wide, sin * far + cos * wide, cos * (far - length * 0.6f), sin * (far - length * 0.6f), cos * far + sin * wide, sin * far - cos * wide), Colours.Hex(colour));
    }
}
