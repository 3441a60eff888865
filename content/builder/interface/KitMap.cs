namespace Builder.Interface;

/// <summary>What an episode's place on the map looks like.</summary>
public enum MapStation
{
    Open,
    Locked,
    Last,
}

/// <summary>The stations of a map and the trail between two of them, inked like the map itself.</summary>
static partial class Kit
{
    static readonly SKColor MapPen = SKColor.Parse("#6a4638");

    /// <summary>A round stand seen from above, large enough for a small figure.</summary>
    public static void Station(SKCanvas canvas, SKRect box, MapStation kind)
    {
        var (x, y, wide, high) = (box.MidX, box.MidY - 2, box.Width / 2, box.Height / 2 - 3);
        var metal = kind switch
        {
            MapStation.Locked => new Tone("#e8dcc8", "#b8a690", "#84705f"),
            MapStation.Last => new Tone("#ffd9c8", "#ee6a56", "#a83a50"),
            _ => new Tone("#fff2c0", "#f0b64a", "#b0703a"),
        };
        Brush.Fill(canvas, Shapes.Oval(x + 2, y + 6, wide + 1, high), SKColor.Parse("#5a3a38").WithAlpha(100));
        Brush.Cel(canvas, Shapes.Oval(x, y + 4, wide, high), new(metal.Shade, metal.Shade, metal.Shade), 0, 0, 2.5f, MapPen);
        Brush.Cel(canvas, Shapes.Oval(x, y, wide, high), metal, 3, 2, 0, MapPen);
        using var rim = Shapes.Oval(x, y, wide, high);
        Brush.Line(canvas, rim, MapPen, 1.2f);
        var face = kind == MapStation.Locked ? new Tone("#b8a690", "#d8cab4", "#b8a690") : new Tone("#d8b888", "#fff6e0", "#e8d0a8");
        Brush.Cel(canvas, Shapes.Oval(x, y, wide * 0.74f, high * 0.7f), face, 0, 2, 1.2f, MapPen);
        if (kind == MapStation.Locked)
            Icon(canvas, "padlock", Shapes.Box(x - 12, y - 15, 24, 24), SKColor.Parse("#fff6e0"), MapPen, 4);
    }

    /// <summary>The trail from a station at the upper left to the next one at the lower right.</summary>
    public static void Route(SKCanvas canvas, SKRect box)
    {
        using var trail = Shapes.Path(FormattableString.Invariant($"M{box.Left} {box.Top} C{box.Left + box.Width * 0.6f} {box.Top} {box.Right} {box.Top + box.Height * 0.25f} {box.Right} {box.Bottom}"));
        Brush.Line(canvas, trail, SKColor.Parse("#fff6dc").WithAlpha(225), 13);
        using var dashes = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5.5f, StrokeCap = SKStrokeCap.Round, Color = Palette.Coral, PathEffect = SKPathEffect.CreateDash([9, 11], 0) };
        canvas.DrawPath(trail, dashes);
    }

    /// <summary>The paper of a postcard around its picture, with a stamp at the upper right.</summary>
    public static void Postcard(SKCanvas canvas, SKRect box)
    {
        using var card = Shapes.Round(box, 4);
        using var window = Shapes.Round(Shapes.Inset(box, 9), 2);
        using var frame = card.Op(window, SKPathOp.Difference);
        Brush.Shadow(canvas, frame, 3, 3, 110);
        Brush.Line(canvas, frame, Palette.Ink, 3);
        Brush.Fade(canvas, frame, SKColors.White, Palette.Paper);
        canvas.Save();
        canvas.Translate(box.Right - 24, box.Top + 28);
        canvas.RotateDegrees(7);
        using var stamp = Shapes.Round(Shapes.Box(-17, -20, 34, 40), 2);
        Brush.Shadow(canvas, stamp, 1, 2, 90);
        Brush.Line(canvas, stamp, Palette.Ink, 2.5f);
        Brush.Fill(canvas, stamp, SKColors.White);
        using var face = Shapes.Round(Shapes.Box(-14, -17, 28, 34), 1);
        Brush.FillCel(canvas, face, Tones.CoralFace, 0.6f);
        Icon(canvas, "raven", Shapes.Box(-12, -12, 24, 24), Palette.Paper, Tones.CoralShade, 2);
        canvas.Restore();
    }

    /// <summary>One square of a range picture.</summary>
    public static void Square(SKCanvas canvas, SKRect box, SKColor colour)
    {
        using var shape = Shapes.Round(Shapes.Inset(box, 0.5f), 2);
        Brush.FillCel(canvas, shape, colour.Lighter(0.12f), colour, 0.5f);
    }
}
