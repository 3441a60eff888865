/*
 * Paints one frame of light, from back to front: glow, spear, turning rays, a widening hoop, the
 * layered star and ten sparkles. The flash value sets the strength of the glow, the width of the
 * rays and the size of the star, so these swell and shrink together, while the spear and the hoop
 * have spans of their own.
 */
namespace Builder.Scenery;

/// <summary>Light is straight: a spear falls from above, a great star opens, thin rays turn around it.</summary>
static class Radiance
{
    public static void Paint(SKCanvas canvas, float moment)
    {
        var flash = Time.Swell(moment, 0.12f, 0.38f, 1);
        Brush.Shine(canvas, 0, 0, 110, Colours.Hex("#ffdf70"), flash);
        Spear(canvas, moment);
        canvas.Save();
        canvas.RotateDegrees(moment * 30);
        for (var i = 0; i < 12; i++)
        {
            canvas.RotateDegrees(30);
            // The outer end runs ahead and the inner end follows, so a ray shortens as it leaves:
            // at moment 1 an even ray spans 76 to 100 and an odd one 76 to 78.
            var (near, far) = (26 + 50 * Time.Out(moment, 0.3f, 1), 30 + (i % 2 == 0 ? 70 : 48) * Time.Out(moment, 0.15f, 0.55f));
            var wide = 5.5f * flash;
            // The widest point lies nearer the inner end: for 50 and 100 it is at 70.
            if (far > near && wide > 0.3f)
                Brush.Fill(canvas, Shapes.Through(0, -far, wide, -(near * 0.6f + far * 0.4f), 0, -near, -wide, -(near * 0.6f + far * 0.4f)), Colours.Hex(i % 2 == 0 ? "#fff4c0" : "#ffc840"));
        }
        canvas.Restore();
        var hoop = Time.Out(moment, 0.2f, 0.85f);
        // The thickness stops at 0.5 and never reaches zero, so the hoop has to be ended by the
        // moment.
        if (hoop > 0 && moment < 0.85f)
            Brush.Fill(canvas, Strokes.Hoop(0, 0, 22 + 60 * hoop, 10 * (1 - Time.Even(moment, 0.2f, 0.85f)) + 0.5f, 1), Colours.Hex("#ffe68a"));
        foreach (var (size, colour, waist) in new[] { (1f, "#c87820", 0.19f), (0.95f, "#ffc63c", 0.17f), (0.82f, "#fff0a0", 0.14f), (0.66f, "#ffffff", 0.12f) })
        {
            Brush.Fill(canvas, Sky.Star(0, 0, 98 * size * flash, waist), Colours.Hex(colour));
            canvas.Save();
            canvas.RotateDegrees(45);
            // Both stars are drawn in one colour before the next layer, so their layers merge
            // where they cross.
            Brush.Fill(canvas, Sky.Star(0, 0, 52 * size * flash, waist * 1.5f), Colours.Hex(colour));
            canvas.Restore();
        }
        var chance = new Random(3);
        for (var i = 0; i < 10; i++)
        {
            var (angle, delay) = (chance.NextSingle() * 6.28f, 0.3f + chance.NextSingle() * 0.2f);
            var far = 30 + 62 * Time.Out(moment, delay, 1);
            Brush.Fill(canvas, Sky.Star(MathF.Cos(angle) * far, MathF.Sin(angle) * far, 13 * Time.Swell(moment, delay, delay + 0.2f, 1), 0.22f), Colours.Hex("#fffbe0"));
        }
    }

    static void Spear(SKCanvas canvas, float moment)
    {
        var (fall, thin) = (Time.Out(moment, 0, 0.2f), 1 - Time.Even(moment, 0.2f, 0.7f));
        // At a fall of 0.15 the tip is at -76 and the shoulders at -98, just below the top edge at
        // -100; any earlier they could rise above it and fold the shape.
        if (thin <= 0 || fall < 0.15f)
            return;
        var tip = -100 + 160 * fall;
        foreach (var (wide, colour) in new[] { (15f, "#ffc63c"), (8f, "#fffbe0") })
            Brush.Fade(canvas, Shapes.Through(-wide * thin, -100, wide * thin, -100, wide * thin * 0.8f, tip - 22, 0, tip, -wide * thin * 0.8f, tip - 22), [Colours.Hex(colour, 0), Colours.Hex(colour), Colours.Hex(colour)], [0, 0.4f, 1]);
    }
}
