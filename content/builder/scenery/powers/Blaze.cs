/*
 * Draws a flame as four layers, from a large red one to a small pale one, each a single path of
 * tongues and drops. Everything that moves depends on moment through a sine of whole turns or a
 * remainder of 1, so moment 0 and moment 1 give the same picture.
 */
namespace Builder.Scenery;

/// <summary>Fire that burns on: its last moment leads to its first.</summary>
static class Blaze
{
    static readonly (float X, float Height, float Width, float Phase)[] Tongues =
        [(-56, 78, 19, 0.1f), (55, 84, 20, 0.62f), (-34, 124, 25, 0.4f), (33, 130, 25, 0.85f), (-6, 172, 31, 0.2f), (12, 148, 30, 0.7f)];

    public static void Paint(SKCanvas canvas, float moment)
    {
        foreach (var (size, colour) in new[] { (1f, "#e03a30"), (0.76f, "#ff8426"), (0.52f, "#ffcb3f"), (0.3f, "#fffbd8") })
        {
            using var all = new SKPathBuilder();
            foreach (var (x, height, width, phase) in Tongues)
            {
                var beat = (moment + phase) * MathF.Tau;
                var tall = height * size * (0.9f + 0.12f * MathF.Sin(beat));
                all.AddPath(Strokes.Tongue(x + 3 * MathF.Sin(beat), 92 - (1 - size) * 8, width * (0.4f + 0.6f * size), tall, 15 * MathF.Cos(beat)));
            }
            // A drop tears off each of the high tongues and burns out above.
            for (var i = 0; i < 4; i++)
            {
                var age = (moment + i * 0.25f) % 1;
                // The drop swells quickly and shrinks slowly: it is largest at an age of about
                // 0.31 and gone at 1. Below a size of 1 it is left out.
                var drop = 11 * size * MathF.Sin(MathF.PI * MathF.Pow(age, 0.6f));
                if (drop > 1)
                    all.AddPath(Strokes.Tongue((i - 1.5f) * 34 + 8 * MathF.Sin(age * 6), -10 + i % 2 * 22 - 68 * age, drop, drop * 3, 5));
            }
            using var layer = all.Detach();
            if (size == 1)
                Brush.Line(canvas, layer, Colours.Hex("#6a1638"), 6);
            Brush.Fill(canvas, layer, Colours.Hex(colour));
        }
    }
}
