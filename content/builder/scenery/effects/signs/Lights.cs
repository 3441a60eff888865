namespace Builder.Scenery;

/// <summary>Shapes of light with a white core in a red edge, which materials turn into any other hue.</summary>
static class Lights
{
    const string Edge = "#ff4a4a";

    public static void Glow(SKCanvas canvas) => Brush.Glow(canvas, new(0, 0), 50, SKColors.White);

    /// <summary>A shock wave: a hard white line with a fainter second one behind it.</summary>
    public static void Ring(SKCanvas canvas)
    {
        Brush.Line(canvas, Shapes.Oval(0, 0, 38, 38), Colours.Hex(Edge, 0.35f), 14);
        Brush.Line(canvas, Shapes.Oval(0, 0, 43, 43), Colours.Hex(Edge), 9);
        Brush.Line(canvas, Shapes.Oval(0, 0, 43, 43), SKColors.White, 4);
    }

    /// <summary>Many thin rays of different height, side by side.</summary>
    public static void Rays(SKCanvas canvas)
    {
        (float X, float Foot, float High)[] rays = [(-42, 30, 46), (-29, 46, 78), (-15, 36, 52), (-2, 48, 92), (12, 32, 60), (25, 44, 74), (40, 34, 50)];
        foreach (var (x, foot, high) in rays)
        {
            Brush.Fade(canvas, Shapes.Through(x - 4.6f, foot - 7, x, foot - high, x + 4.6f, foot - 7, x, foot), Colours.Hex(Edge, 0.3f), Colours.Hex(Edge));
            Brush.Fade(canvas, Shapes.Through(x - 2, foot - 9, x, foot - high * 0.8f, x + 2, foot - 9, x, foot - 4), Colours.Hex("#ffffff", 0.5f), SKColors.White);
        }
    }

    /// <summary>The one white moment of a blow.</summary>
    public static void Flash(SKCanvas canvas)
    {
        Brush.Fill(canvas, Strokes.Burst(16, 50, 9, 5), Colours.Hex(Edge));
        Brush.Fill(canvas, Strokes.Burst(11, 36, 9, 5), SKColors.White);
    }

    public static void Streak(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Path("M0 -50 C12 -16 12 16 0 50 C-12 16 -12 -16 0 -50 Z"), Colours.Hex(Edge));
        Brush.Fill(canvas, Shapes.Path("M0 -40 C4 -12 4 12 0 40 C-4 12 -4 -12 0 -40 Z"), SKColors.White);
    }

    /// <summary>A small ball of light.</summary>
    public static void Mote(SKCanvas canvas)
    {
        Brush.Glow(canvas, new(0, 0), 50, Colours.Hex(Edge, 0.9f));
        Brush.Fill(canvas, Shapes.Oval(0, 0, 27, 27), Colours.Hex(Edge));
        Brush.Fill(canvas, Shapes.Oval(0, 0, 18, 18), SKColors.White);
    }

    /// <summary>Rays to all sides; its colour is strong enough to be turned into any other.</summary>
    public static void Shine(SKCanvas canvas)
    {
        Brush.Glow(canvas, new(0, 0), 46, Colours.Hex("#ff9a30", 0.8f));
        for (var i = 0; i < 12; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 30);
            var far = i % 3 == 0 ? 50 : i % 3 == 1 ? 34 : 42;
            Brush.Fill(canvas, Shapes.Through(-5, 0, 0, -far, 5, 0, 0, 6), Colours.Hex("#ffb040"));
            Brush.Fill(canvas, Shapes.Through(-2.6f, 0, 0, -far * 0.8f, 2.6f, 0, 0, 4), Colours.Hex("#fff4d0"));
            canvas.Restore();
        }
        Brush.Fill(canvas, Shapes.Oval(0, 0, 11, 11), SKColors.White);
    }

    /// <summary>A sickle of light that flies with its belly first.</summary>
    public static void Moon(SKCanvas canvas)
    {
        var moon = Shapes.Oval(0, 6, 44, 44).Op(Shapes.Oval(0, 24, 44, 42), SKPathOp.Difference);
        Brush.Line(canvas, moon, Colours.Hex(Edge), 5);
        Brush.Fill(canvas, moon, Colours.Hex(Edge));
        Brush.Fill(canvas, Shapes.Oval(0, 6, 40, 40).Op(Shapes.Oval(0, 18, 42, 40), SKPathOp.Difference), SKColors.White);
    }

    /// <summary>A crack of lightning with two branches, in a dark edge.</summary>
    public static void Bolt(SKCanvas canvas, int seed)
    {
        var chance = new Random(seed);
        SKPath Crack(float fromX, float fromY, float toX, float toY, float wide, int bends)
        {
            var middle = Enumerable.Range(0, bends + 1).Select(i =>
            {
                var (part, off) = (i / (float)bends, i == 0 || i == bends ? 0 : ((i + seed) % 2 * 2 - 1) * (4 + chance.NextSingle() * 13));
                return new SKPoint(fromX + (toX - fromX) * part + off, fromY + (toY - fromY) * part);
            }).ToArray();
            float Half(int i) => wide * (1 - 0.9f * Math.Abs(i * 2f / bends - 0.7f) / 1.3f);
            return Shapes.Polygon([.. middle.Select((at, i) => new SKPoint(at.X - Half(i), at.Y)), .. middle.Reverse().Select((at, i) => new SKPoint(at.X + Half(bends - i), at.Y))]);
        }
        var side = seed % 3 - 1;
        SKPath[] cracks = [Crack(-18 * side, -46, 16 * side, 46, 6, 6), Crack(-4, -8, 40, -30 + 20 * side, 3.6f, 3), Crack(4, 12, -38, 34 - 24 * side, 3.6f, 3)];
        foreach (var crack in cracks)
            Brush.Line(canvas, crack, Colours.Hex("#8a4a08"), 5);
        foreach (var crack in cracks)
        {
            Brush.Line(canvas, crack, Colours.Hex("#ffd030"), 2);
            Brush.Fill(canvas, crack, Colours.Hex("#fffbd8"));
        }
    }
}
