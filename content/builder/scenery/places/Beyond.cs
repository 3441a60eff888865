namespace Builder.Scenery;

/// <summary>Places that belong to no island.</summary>
static class Beyond
{
    /// <summary>What hangs in the sky behind a great command: stars, far islands, and the mist below them. It has no colours of its own, as each command brings its sky.</summary>
    public static void Air(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Scale(box.Width / 960);
        Sky.Stars(canvas, 620, 260, 5);
        var chance = new Random(12);
        for (var row = 0; row < 5; row++)
        {
            if (row is 1 or 2)
                foreach (var (x, y, size) in row == 1 ? [(330f, 520f, 0.55f), (640f, 478f, 0.4f), (120f, 500f, 0.5f)] : new[] { (560f, 596f, 1f), (860f, 560f, 0.8f) })
                    Island(canvas, x, y, size);
            var (top, step) = (560 + row * 76, 46 + row * 16);
            var puffs = Enumerable.Range(-1, 960 / step + 3).Select(i => (X: (float)i * step + chance.Next(-10, 10), Y: top + 60f, Width: step * (0.8f + 0.3f * chance.NextSingle()), Height: 24f + chance.Next(20 + row * 12)));
            using var bank = Shapes.Ovals(puffs).Op(Shapes.Block(-40, top + 60, 1040, 960), SKPathOp.Union);
            Brush.Fade(canvas, bank, [SKColors.White.WithAlpha((byte)(34 + row * 8)), SKColors.White.WithAlpha(6)], [0, 0.55f]);
        }
        canvas.Restore();
    }

    /// <summary>An island against the light, with a tower on it.</summary>
    static void Island(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        Brush.Fill(canvas, Shapes.Path("M-92 4 C-80 -12 -58 -8 -48 -18 C-38 -26 -26 -14 -16 -14 V-58 L-20 -60 L-8 -86 L4 -60 L0 -58 V-14 C14 -12 20 -28 36 -22 C50 -16 56 -6 70 -8 C84 -8 92 0 94 6 C70 18 62 34 44 36 C36 62 18 64 8 92 C-6 70 -20 66 -28 44 C-48 44 -60 18 -92 4 Z"),
            Tones.NightDeep.WithAlpha(150));
        canvas.Restore();
    }

    /// <summary>The space between the lanterns, where whoever is called comes from: light streams toward a far point.</summary>
    public static void Paint(SKCanvas canvas, SKRect where, params string[] air)
    {
        canvas.Save();
        canvas.Scale(where.Width / 960, where.Height / 1600);
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 1600), [.. air.Select(SKColor.Parse), .. air.Reverse().Skip(1).Select(SKColor.Parse)]);
        Brush.Shine(canvas, 480, 800, 760, SKColor.Parse(air[^1]), 0.8f);
        var chance = new Random(7);
        for (var i = 0; i < 70; i++)
        {
            var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
            var (near, length) = (150 + chance.NextSingle() * 700, 60 + chance.NextSingle() * 260);
            var wide = 1.5f + chance.NextSingle() * 5;
            SKPoint At(float far, float aside) => new(480 + cos * far - sin * aside, 800 + sin * far + cos * aside);
            Brush.Fill(canvas, Shapes.Polygon(At(near, 0), At(near + length, wide), At(near + length * 1.1f, 0), At(near + length, -wide)), SKColors.White.WithAlpha((byte)(40 + chance.Next(110))));
        }
        for (var i = 0; i < 60; i++)
            Brush.Fill(canvas, Sky.Star(chance.Next(960), chance.Next(1600), 3 + chance.NextSingle() * 13, 0.16f), Palette.Paper.WithAlpha((byte)(60 + chance.Next(150))));
        canvas.Restore();
    }
}
