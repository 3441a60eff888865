namespace Builder.Scenery;

/// <summary>The space between the lanterns, where whoever is called comes from: light streams toward a far point.</summary>
static class Beyond
{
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
