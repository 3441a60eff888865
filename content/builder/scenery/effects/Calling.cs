/*
 * Paints one frame of a summoning, from back to front: a glow and a rune ring laid flat on the
 * ground, the pillar of light with its star, then nine feathers. The ring opens and fades through
 * one shared factor, while the pillar and the feathers keep their own spans of the moment. Random
 * starts from a fixed seed in each frame, so a feather keeps its place and delay.
 */
namespace Builder.Scenery;

/// <summary>Someone is called: the guild's ring opens on the ground, light rises from it, feathers fall.</summary>
static class Calling
{
    public static void Paint(SKCanvas canvas, float moment)
    {
        var (open, shut) = (Time.Out(moment, 0, 0.4f), Time.Even(moment, 0.72f, 1));
        var clear = open * (1 - shut);
        Brush.Shine(canvas, 0, Effects.Ground, 110, Colours.Hex("#3fd0d8"), 0.8f * clear, 0.5f);
        Runes.Flat(canvas, 0, Effects.Ground, 0.36f, () =>
        {
            Brush.Fill(canvas, Shapes.Oval(0, 0, 92 * open, 92 * open), Time.Alpha("#1f5f8a", 0.5f * clear));
            if (open > 0.05f)
                Runes.Ring(canvas, 94 * open, Colours.Hex("#3fd0d8"), clear, 10, moment * 120);
        });
        Pillar(canvas, moment);
        var chance = new Random(8);
        for (var i = 0; i < 9; i++)
        {
            var (x, delay) = ((chance.NextSingle() - 0.5f) * 150, 0.3f + chance.NextSingle() * 0.25f);
            // The span ends at 1.1, past the last moment, so no feather comes to rest: one with
            // delay 0.3 has fallen 0.875 of its way at moment 1, to y = 27.75.
            var fall = Time.Even(moment, delay, 1.1f);
            var size = 30 * Time.Swell(moment, delay, delay + 0.15f, 1.08f);
            if (size > 2)
                Particles.Feather(canvas, x + MathF.Sin(fall * 7 + i) * 12, -86 + 130 * fall, size, 60 + MathF.Sin(fall * 7 + i) * 40, new("#ffffff", "#dff6ff", "#7ab8e0"));
        }
    }

    static void Pillar(SKCanvas canvas, float moment)
    {
        // The pillar goes by growing narrow, not by fading. Its span, 0.18 to 0.95, encloses that
        // of the star, 0.34 to 0.9, so the early return never cuts the star short.
        var (rise, thin) = (Time.Out(moment, 0.18f, 0.5f), 1 - Time.Even(moment, 0.55f, 0.95f));
        if (rise <= 0 || thin <= 0)
            return;
        foreach (var (wide, colour, alpha) in new[] { (56f, "#3fd0d8", 0.4f), (38f, "#a8f4f0", 0.6f), (18f, "#ffffff", 0.95f) })
        {
            var (half, top) = (wide * thin, Effects.Ground - 162 * rise);
            Brush.Fade(canvas, Shapes.Path($"M{-half} {Effects.Ground} V{top} H{half} V{Effects.Ground} Q{half} {Effects.Ground + half * 0.36f} 0 {Effects.Ground + half * 0.36f} Q{-half} {Effects.Ground + half * 0.36f} {-half} {Effects.Ground} Z"), [Colours.Hex(colour, 0), Colours.Hex(colour, alpha), Colours.Hex(colour, alpha)], [0, 0.45f, 1]);
        }
        var star = Time.Swell(moment, 0.34f, 0.54f, 0.9f);
        // The added 1 keeps the radius of the glow above zero while the star is closed.
        Brush.Shine(canvas, 0, -10, 80 * star + 1, Palette.Gold, 0.8f * star);
        Brush.Fill(canvas, Sky.Star(0, -10, 74 * star, 0.16f), Palette.Gold);
        Brush.Fill(canvas, Sky.Star(0, -10, 62 * star, 0.13f), SKColors.White);
    }
}
