/*
 * Paints one frame of a rise or a fall in values. Up and Down differ only in their colours and in
 * the sign they hand to Paint, -1 for up and 1 for down, as y grows downward. Paint lays a glow
 * and two flat rings first, then seven arrows in columns, each with its own delay.
 */
namespace Builder.Scenery;

/// <summary>A unit's values change: light climbs around it with arrows that point up, or sinks with arrows that point down.</summary>
static class Change
{
    /// <summary>
    /// The tip is at y = -22, so the shape points up until a negative y scale turns it over.
    /// </summary>
    static readonly SKPath Arrow = Shapes.Path("M0 -22 L20 0 L9 0 L9 18 L-9 18 L-9 0 L-20 0 Z");

    /// <summary>From the left to the right, so that neighbours never go together.</summary>
    static readonly float[] Delays = [0.2f, 0.05f, 0.3f, 0, 0.24f, 0.1f, 0.34f];

    public static void Up(SKCanvas canvas, float moment) => Paint(canvas, moment, -1, "#ffb030", "#fff3b0", "#a8501c");

    public static void Down(SKCanvas canvas, float moment) => Paint(canvas, moment, 1, "#8a5bf0", "#e0ccff", "#34206c");

    static void Paint(SKCanvas canvas, float moment, int way, string colour, string light, string edge)
    {
        var here = Time.Swell(moment, 0, 0.35f, 1);
        Brush.Shine(canvas, 0, 20, 96, Colours.Hex(colour), 0.7f * here);
        Runes.Flat(canvas, 0, Effects.Ground, 0.34f, () =>
        {
            foreach (var (start, wide) in new[] { (0f, 12f), (0.2f, 7f) })
            {
                var open = Time.Out(moment, start, start + 0.6f);
                Brush.Line(canvas, Shapes.Oval(0, 0, 30 + 62 * open, 30 + 62 * open), Time.Alpha(light, 1 - Time.Even(moment, start + 0.2f, start + 0.7f)), wide);
            }
        });
        for (var i = 0; i < Delays.Length; i++)
        {
            // Column 3 is the middle, so seven delays spread x from -78 to 78; another count would
            // need another centre. The latest delay, 0.34, ends its arrow at 0.96, within the
            // effect.
            var (x, delay) = ((i - 3) * 26, Delays[i]);
            var path = Time.Out(moment, delay, delay + 0.6f);
            var size = 1.15f * Time.Swell(moment, delay, delay + 0.18f, delay + 0.62f);
            if (size < 0.05f)
                continue;
            canvas.Save();
            // Rising arrows go from y = 52 to -68, sinking ones from -70 to 50.
            canvas.Translate(x, way < 0 ? Effects.Ground - 10 - 120 * path : -70 + 120 * path);
            canvas.Scale(size * (i % 2 == 0 ? 1 : 0.7f), -way * size * (i % 2 == 0 ? 1 : 0.7f));
            Brush.Line(canvas, Arrow, Colours.Hex(edge), 7);
            Brush.Fade(canvas, Arrow, Colours.Hex(light), Colours.Hex(colour));
            canvas.Restore();
        }
    }
}
