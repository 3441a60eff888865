/*
 * Paints one frame of fire: a glow, a ring on the ground, four nested layers of flame and thirteen
 * sparks. Each layer joins the tongues into one path, so the outline, drawn first and then covered
 * by the fills, shows around the whole fire and not between tongues.
 */
namespace Builder.Scenery;

/// <summary>Fire is made of tongues: they shoot up, sway, tear off the ground and burn out as drops.</summary>
static class Flame
{
    static readonly (float X, float Height, float Width, float Delay)[] Tongues =
        [(-62, 62, 17, 0.1f), (58, 70, 18, 0.08f), (-38, 108, 23, 0.04f), (36, 116, 24, 0.05f), (-12, 138, 27, 0), (12, 152, 28, 0.02f), (0, 96, 30, 0)];

    public static void Paint(SKCanvas canvas, float moment)
    {
        var heat = Time.Swell(moment, 0, 0.35f, 1);
        Brush.Shine(canvas, 0, 10, 108, Colours.Hex("#ff6a28"), 0.85f * heat);
        // A ring of heat runs out over the ground.
        var wave = Time.Out(moment, 0, 0.6f);
        Brush.Fill(canvas, Strokes.Hoop(0, Effects.Ground, 26 + 70 * wave, 18 * (1 - Time.Even(moment, 0.1f, 0.62f)), 0.34f), Colours.Hex("#ffb040"));
        foreach (var (size, colour) in new[] { (1f, "#e03a30"), (0.76f, "#ff8426"), (0.52f, "#ffcb3f"), (0.3f, "#fffbd8") })
        {
            using var all = new SKPathBuilder();
            foreach (var (x, height, width, delay) in Tongues)
            {
                // Tongues start at different times, but the span of off ends at 0.98 for each, so
                // they burn out together.
                var (up, off) = (Time.Out(moment, delay, delay + 0.3f), Time.Even(moment, 0.42f + delay, 0.98f));
                // Inner layers lose more height than width: at size 0.3 a tongue keeps 30% of its
                // height but 54.5% of its width. The root of up lets the width come before the
                // height.
                var (tall, wide) = (height * up * size * (1 - off * 0.72f), width * MathF.Sqrt(up) * (0.35f + 0.65f * size) * (1 - off));
                if (wide < 1)
                    continue;
                // Size plays no part here, so the layers of a tongue bend as one; the swing grows
                // from 6 to 21 as it burns out.
                var sway = MathF.Sin(moment * 11 + x * 0.08f) * 15 * (0.4f + off);
                all.AddPath(Strokes.Tongue(x * (0.55f + 0.5f * up) + sway * off, Effects.Ground + 4 - (1 - size) * 5 - off * height * 0.75f, wide, tall, sway));
            }
            using var layer = all.Detach();
            if (size == 1)
                Brush.Line(canvas, layer, Colours.Hex("#6a1638", 0.85f), 5);
            Brush.Fill(canvas, layer, Colours.Hex(colour));
        }
        var chance = new Random(6);
        for (var i = 0; i < 13; i++)
        {
            // Both numbers are drawn before the size test, so a skipped spark does not shift the
            // values of the next.
            var (delay, x) = (chance.NextSingle() * 0.4f, (chance.NextSingle() - 0.5f) * 130);
            var size = 6.5f * Time.Swell(moment, delay, delay + 0.25f, delay + 0.6f);
            var y = Effects.Ground - 20 - 130 * Time.Out(moment, delay, delay + 0.75f);
            if (size > 0.4f)
                Brush.Fill(canvas, Shapes.Through(x, y - size * 1.5f, x + size, y, x, y + size * 1.5f, x - size, y), Colours.Hex(i % 2 == 0 ? "#ffd860" : "#ff7a2c"));
        }
    }
}
