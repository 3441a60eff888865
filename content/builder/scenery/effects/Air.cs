/*
 * Draws single moments of three light effects around the canvas origin, from a moment between 0
 * and 1. Smoke and Glitter scatter their pieces with a fixed seed per call, so a piece keeps its
 * place and delay in all frames. Aura uses no chance; its terms return at 1 to their values at 0.
 */
namespace Builder.Scenery;

/// <summary>What has no weight: dust from a landing, glitter from a find, the glow of somebody who gathers strength.</summary>
static class Air
{
    static readonly Tone Dust = new("#fffaf0", "#e2d6cc", "#b3a2aa");

    public static void Smoke(SKCanvas canvas, float moment)
    {
        var chance = new Random(12);
        for (var i = 0; i < 11; i++)
        {
            // The three draws stand before the skip below, so that a puff too small to paint
            // doesn't shift the numbers of those after it.
            var (delay, reach, wide) = (chance.NextSingle() * 0.12f, 0.45f + chance.NextSingle() * 0.55f, 16 + chance.NextSingle() * 14);
            var (way, size) = (Time.Out(moment, delay, delay + 0.8f), wide * Time.Swell(moment, delay, delay + 0.25f, delay + 0.86f));
            if (size < 1.5f)
                continue;
            // The angles cover the upper half circle from about 8 to 172 degrees. The sine stays
            // positive, so dust moves up from the ground and never below it.
            var (sin, cos) = MathF.SinCos((i + 0.5f) / 11 * MathF.PI);
            var (x, y) = (cos * reach * (20 + 68 * way), Effects.Ground - 4 - sin * reach * 46 * way);
            Puffs.Crown(canvas, [(x - size * 0.35f, y + 2, size * 0.62f, size * 0.56f), (x + size * 0.4f, y + 3, size * 0.56f, size * 0.5f), (x, y - size * 0.3f, size * 0.64f, size * 0.56f)], Dust, 7, i, 1.6f, Colours.Hex("#7a6a78"));
        }
    }

    public static void Glitter(SKCanvas canvas, float moment)
    {
        Brush.Shine(canvas, 0, 0, 90, Colours.Hex("#ffd860"), 0.6f * Time.Swell(moment, 0, 0.3f, 1));
        var chance = new Random(21);
        for (var i = 0; i < 18; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, spread the stars around without lining
            // them up in spokes. The delay stays below 0.5, so the last time given to Swell, delay
            // + 0.46, comes before the end.
            var (angle, far, delay) = (i * 2.4f, 12 + chance.NextSingle() * 72, chance.NextSingle() * 0.5f);
            var (sin, cos) = MathF.SinCos(angle);
            var size = (12 + chance.NextSingle() * 18) * Time.Swell(moment, delay, delay + 0.16f, delay + 0.46f);
            if (size < 1)
                continue;
            var (x, y) = (cos * far, sin * far - 24 * Time.Even(moment, delay, 1));
            Brush.Fill(canvas, Sky.Star(x, y, size, 0.2f), Colours.Hex(i % 3 == 0 ? "#8ff0ff" : "#ffc63c"));
            Brush.Fill(canvas, Sky.Star(x, y, size * 0.66f, 0.18f), SKColors.White);
        }
    }

    /// <summary>Begins as it ends, so that it can go on for ever.</summary>
    public static void Aura(SKCanvas canvas, float moment)
    {
        Brush.Shine(canvas, 0, Effects.Ground - 10, 100, Colours.Hex("#ffb84a"), 0.55f + 0.1f * MathF.Sin(moment * MathF.Tau));
        Runes.Flat(canvas, 0, Effects.Ground, 0.34f, () =>
        {
            Brush.Line(canvas, Shapes.Oval(0, 0, 78, 78), Colours.Hex("#ffe9a0", 0.9f), 6);
            Brush.Line(canvas, Shapes.Oval(0, 0, 64, 64), Colours.Hex("#ff9a3c", 0.8f), 10);
        });
        for (var i = 0; i < 16; i++)
        {
            // Seven and 16 share no factor, so the 16 flames get 16 different starts, and
            // neighbours are far apart: 0, 7/16, 14/16, 5/16 and so on.
            var age = (moment + i * 7 % 16 / 16f) % 1;
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            var (x, foot) = (cos * 74, Effects.Ground + sin * 24);
            // The length is 0 at age 0 and 1, so a flame is invisible when its age wraps and its
            // foot drops back by 50.
            var length = 92 * MathF.Sin(age * MathF.PI);
            var wide = 10 * (1 - age);
            if (length > 4)
                Brush.Fade(canvas, Shapes.Polygon(new(x - wide, foot - 50 * age), new(x, foot - 50 * age - length), new(x + wide, foot - 50 * age)), Colours.Hex("#fff6c8", 0.9f), Colours.Hex("#ff9a3c", 0.15f));
        }
    }
}
