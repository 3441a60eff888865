namespace Builder.Interface;

/// <summary>What units are strengthened with: the great discs, the circle on which they stand, and the lights of their productions.</summary>
static partial class Kit
{
    /// <summary>The ground of a great round button. The gold one lies where the next deed is.</summary>
    public static void GrowthDisc(SKCanvas canvas, SKRect box, bool isMain, Press press = Press.Normal)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), box.Width / 2);
        using var ring = Shapes.Circle(middle, radius);
        Brush.Shadow(canvas, ring, 4, 4, 140);
        var (light, shade) = press switch
        {
            Press.Disabled => Tones.StillFace,
            Press.Pressed => (Tones.GoldShade, Tones.GoldShade.Darker(0.15f)),
            _ => isMain ? Tones.GoldFace : Tones.NightFace,
        };
        Medal(canvas, middle, radius, light, shade);
        using var seam = Shapes.Circle(middle, radius * 0.74f);
        Brush.Line(canvas, seam, (isMain ? Tones.GoldDeep : Tones.NightLine).WithAlpha(130), 1.2f);
        foreach (var (x, y) in ((float, float)[])[(0, -1), (-1, 0), (1, 0), (0, 1)])
            Gem(canvas, new(middle.X + x * radius * 0.93f, middle.Y + y * radius * 0.93f), 4.5f);
    }

    /// <summary>The outer ring of the circle on which a unit grows: two lines with lanterns between them. White, to be coloured.</summary>
    public static void GrowthCircle(SKCanvas canvas, SKRect box)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), box.Width / 2 - 4);
        Ring(canvas, middle, radius, 4, 255);
        Ring(canvas, middle, radius * 0.93f, 1.6f, 200);
        Ring(canvas, middle, radius * 0.76f, 2.6f, 230);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 24);
            var at = new SKPoint(middle.X + sin * radius * 0.845f, middle.Y - cos * radius * 0.845f);
            canvas.Save();
            canvas.RotateDegrees(i * 15, at.X, at.Y);
            if (i % 4 == 0)
                Sign(canvas, "lantern-flame", Around(at, radius * 0.075f), SKColors.White);
            else
            {
                using var mark = Shapes.Diamond(at, radius * (i % 2 == 0 ? 0.045f : 0.028f), 0.6f);
                Brush.Fill(canvas, mark, SKColors.White.WithAlpha(220));
            }
            canvas.Restore();
        }
    }

    /// <summary>The inner ring, which turns the other way: a star of eight points around a raven.</summary>
    public static void GrowthStar(SKCanvas canvas, SKRect box)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), box.Width / 2 - 3);
        Ring(canvas, middle, radius, 2, 220);
        for (var turn = 0; turn < 2; turn++)
        {
            using var square = Shapes.Polygon([.. Enumerable.Range(0, 4).Select(i => MathF.SinCos(MathF.Tau * (i + turn / 2f) / 4)).Select(way => new SKPoint(middle.X + way.Sin * radius, middle.Y - way.Cos * radius))]);
            Brush.Line(canvas, square, SKColors.White.WithAlpha(230), 2.4f);
        }
        Ring(canvas, middle, radius * 0.54f, 2.4f, 230);
        Sign(canvas, "raven", Around(middle, radius * 0.36f), SKColors.White.WithAlpha(235));
    }

    /// <summary>Light that runs around a button while it is held: bright at its head, fading behind. White, to be coloured.</summary>
    public static void HoldRing(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        using var shader = SKShader.CreateSweepGradient(middle, [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(0), SKColors.White], [0, 0.35f, 1]);
        foreach (var (width, blur) in ((float, float)[])[(12, 5), (5, 0.6f)])
        {
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            using var paint = new SKPaint { Shader = shader, IsStroke = true, StrokeWidth = width, IsAntialias = true, MaskFilter = filter };
            canvas.DrawCircle(middle, box.Width / 2 - 10, paint);
        }
    }

    /// <summary>Light around the edge of a disc that waits to be used. White, to be coloured.</summary>
    public static void ReadyRing(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        foreach (var (width, blur, alpha) in ((float, float, byte)[])[(16, 7, 220), (4, 1, 255)])
        {
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha(alpha), IsStroke = true, StrokeWidth = width, IsAntialias = true, MaskFilter = filter };
            canvas.DrawCircle(middle, box.Width / 2 - 16, paint);
        }
    }

    /// <summary>A column of light, brightest at its foot. White, to be coloured.</summary>
    public static void LightColumn(SKCanvas canvas, SKRect box)
    {
        canvas.SaveLayer();
        using var column = Shapes.Round(box, 0);
        Brush.Fade(canvas, column, [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(150), SKColors.White, SKColors.White, SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0)], [0, 0.2f, 0.42f, 0.58f, 0.8f, 1], across: true);
        Brush.Fade(canvas, column, [SKColors.Transparent, SKColors.Black.WithAlpha(190), SKColors.Black, SKColors.Transparent], [0, 0.5f, 0.93f, 1], SKBlendMode.DstIn);
        canvas.Restore();
    }

    /// <summary>The sign of a great step, in front of its light.</summary>
    public static void GrowthEmblem(SKCanvas canvas, SKRect box, string icon, SKColor colour)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Icon(canvas, "laurels", SKRect.Inflate(box, -2, -2), Palette.Gold, Palette.Ink, 6);
        Medal(canvas, middle, box.Width * 0.32f, colour.Lighter(0.1f), colour.Darker(0.25f));
        Icon(canvas, icon, Around(middle, box.Width * 0.21f), Palette.Paper, colour.Darker(0.7f), 5);
    }

    /// <summary>The ground of a value that rebirths raise: its edge turns from iron to gold with each step.</summary>
    public static void RaisedValue(SKCanvas canvas, SKRect box, int steps)
    {
        Value(canvas, box);
        if (steps == 0)
            return;
        using var edge = Shapes.Round(Shapes.Inset(box, 0.5f), 8);
        Brush.Line(canvas, edge, MetalOf(steps + 1)[1], 2.4f);
    }

    static void Ring(SKCanvas canvas, SKPoint middle, float radius, float width, byte alpha)
    {
        using var ring = Shapes.Circle(middle, radius);
        Brush.Line(canvas, ring, SKColors.White.WithAlpha(alpha), width);
    }
}
