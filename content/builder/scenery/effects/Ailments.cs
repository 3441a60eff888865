/*
 * Draws single moments of three effects around the canvas origin, with y growing downward and
 * Effects.Ground as the floor. The caller passes a moment from 0 to 1 and nothing is remembered
 * between calls. Random numbers come from fixed seeds made anew in each call, so a bolt or bubble
 * keeps its shape from one frame to the next. Thunder builds its bolts with Bolt, while Sleep uses
 * no chance at all and repeats.
 */
namespace Builder.Scenery;

/// <summary>What befalls a unit: lightning that lames, poison that boils, sleep that hums.</summary>
static class Ailments
{
    public static void Thunder(SKCanvas canvas, float moment)
    {
        var flash = Time.Swell(moment, 0.02f, 0.16f, 0.7f);
        Brush.Shine(canvas, 0, 10, 108, Colours.Hex("#ffe040"), flash);
        for (var i = 0; i < 3; i++)
        {
            // The bolts begin at 0, 0.17 and 0.34 and last 0.36 each, so they overlap; between
            // 0.34 and 0.36 all three are there.
            var start = i * 0.17f;
            if (moment < start || moment > start + 0.36f)
                continue;
            var (wide, fall) = (1 - Time.Even(moment, start + 0.1f, start + 0.36f), Time.Out(moment, start, start + 0.08f));
            Bolt(canvas, (i - 1) * 34, fall, wide, 40 + i);
        }
        var chance = new Random(8);
        for (var i = 0; i < 10; i++)
            Blow.Shard(canvas, i * 0.63f + chance.NextSingle() * 0.3f, 22 + 64 * Time.Out(moment, 0.1f, 0.9f) * (0.6f + chance.NextSingle() * 0.5f), 20 * Time.Swell(moment, 0.1f, 0.34f, 0.95f), i % 2 == 0 ? "#ffe860" : "#ffffff");
    }

    static void Bolt(SKCanvas canvas, float x, float fall, float wide, int seed)
    {
        var chance = new Random(seed);
        // Seven points run from -100 down to the ground as fall goes from 0 to 1. The last has no
        // sideways shift, so the bolt strikes exactly at x.
        var bends = Enumerable.Range(0, 7).Select(i => new SKPoint(x + (i == 6 ? 0 : (chance.NextSingle() - 0.5f) * 46), -100 + i / 6f * (Effects.Ground + 100) * fall)).ToArray();
        // Goes down the left side and back up the right. The second index counts from the bottom,
        // so both sides reach 1.1 times half at the top and 0.1 at the tip.
        SKPath Layer(float half) => Shapes.Polygon([.. bends.Select((at, i) => new SKPoint(at.X - half * wide * (1.1f - i / 6f), at.Y)), .. bends.Reverse().Select((at, i) => new SKPoint(at.X + half * wide * (0.1f + i / 6f), at.Y))]);
        Brush.Line(canvas, Layer(9), Colours.Hex("#7a4a10"), 6 * wide);
        Brush.Fill(canvas, Layer(12), Colours.Hex("#ffb820"));
        Brush.Fill(canvas, Layer(8), Colours.Hex("#fff07a"));
        Brush.Fill(canvas, Layer(4), SKColors.White);
    }

    public static void Poison(SKCanvas canvas, float moment)
    {
        Brush.Shine(canvas, 0, 20, 96, Colours.Hex("#9a4ae0"), 0.7f * Time.Swell(moment, 0, 0.3f, 1));
        var chance = new Random(16);
        for (var i = 0; i < 15; i++)
        {
            var (x, delay, high) = ((i - 7) * 11f, chance.NextSingle() * 0.45f, 60 + chance.NextSingle() * 66);
            var size = (9 + chance.NextSingle() * 12) * Time.Swell(moment, delay, delay + 0.3f, delay + 0.5f);
            // The rim below adds 2.4 to the size and would leave a dark dot where the bubble has
            // gone. The three random draws come before this skip, so the later bubbles keep their
            // values.
            if (size < 1.5f)
                continue;
            var y = Effects.Ground - 6 - high * Time.Out(moment, delay, delay + 0.6f);
            Brush.Fill(canvas, Shapes.Oval(x, y, size + 2.4f, size + 2.4f), Colours.Hex("#3a1a5c"));
            Brush.Fade(canvas, Shapes.Oval(x, y, size, size), Colours.Hex(i % 3 == 0 ? "#c8f06a" : "#d49aff"), Colours.Hex(i % 3 == 0 ? "#5fa03a" : "#7a34c0"));
            Brush.Fill(canvas, Shapes.Oval(x - size * 0.35f, y - size * 0.4f, size * 0.26f, size * 0.22f), SKColors.White);
        }
    }

    /// <summary>Begins as it ends, so that it can go on for ever.</summary>
    public static void Sleep(SKCanvas canvas, float moment)
    {
        for (var i = 0; i < 3; i++)
        {
            // Three letters a third of a cycle apart: at moment 0.5 their ages are 0.5, 0.83 and
            // 0.17.
            var age = (moment + i / 3f) % 1;
            var size = 0.7f + 0.9f * age;
            canvas.Save();
            canvas.Translate(-16 + 62 * age + 7 * MathF.Sin(age * MathF.Tau), 10 - 84 * age);
            // The last factor is 0 at both ends of an age, growing over the first eighth and
            // shrinking over the last sixth. It hides the leap from the end of the path back to
            // its start.
            canvas.Scale(size * MathF.Min(1, MathF.Min(age * 8, (1 - age) * 6)));
            var letter = Shapes.Path("M-16 -18 H16 V-8 L-3 9 H16 V19 H-17 V9 L2 -8 H-16 Z");
            Brush.Line(canvas, letter, Colours.Hex("#2a3478"), 8);
            Brush.Fade(canvas, letter, SKColors.White, Colours.Hex("#a9c0ff"));
            canvas.Restore();
        }
    }
}
