namespace Builder.Interface;

/// <summary>What stands over the heads and at the edges of a battle.</summary>
static partial class Kit
{
    /// <summary>A round button of the battle's header with its present state: lit or not, and in a word.</summary>
    public static void Switch(SKCanvas canvas, SKRect box, string icon, string word, SKColor? lit = null, int times = 1)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.Top + 21), 20f);
        using var ring = Shapes.Circle(middle, radius);
        Brush.Shadow(canvas, ring, 3, 3, 120);
        Medal(canvas, middle, radius, lit is { } on ? on.Lighter(0.18f) : Tones.NightFace.Light, lit is { } shade ? shade.Darker(0.18f) : Tones.NightFace.Shade);
        var width = times == 1 ? 21f : 15f;
        for (var i = 0; i < times; i++)
            Icon(canvas, icon, Around(new(middle.X + (i - (times - 1) / 2f) * 8.5f, middle.Y), width / 2), Palette.Paper, Tones.NightDeep, 2.5f);
        Letters.Draw(canvas, word, box.MidX, box.Bottom - 8, 13, lit == null ? Palette.Paper : Tones.GoldLight, SKTextAlign.Center, Letters.Black, Palette.Ink, 4, box.Width + 4);
    }

    /// <summary>The small gauge over a head: the line around it tells the side.</summary>
    public static void HeadGauge(SKCanvas canvas, SKRect box, SKColor side)
    {
        using var groove = Shapes.Round(box, box.Height / 2);
        Brush.Line(canvas, groove, Palette.Ink, 4.5f);
        Brush.Line(canvas, groove, side.Lighter(0.35f), 1.8f);
        Brush.Fill(canvas, groove, Tones.NightDeep);
    }

    public static void HeadGaugeFill(SKCanvas canvas, SKRect box, SKColor colour)
    {
        using var fill = Shapes.Round(box, box.Height / 2);
        Brush.FillCel(canvas, fill, colour.Lighter(0.28f), colour.Mix(Palette.Ink, 0.1f), 0.5f);
    }

    /// <summary>Four corners around somebody who can be aimed at, with a sign of what would happen.</summary>
    public static void Aim(SKCanvas canvas, SKRect box, SKColor colour, string? icon)
    {
        const float arm = 15;
        using var corners = Shapes.Build(path =>
        {
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (1, 1), (-1, 1) })
            {
                var (cornerX, cornerY) = (x < 0 ? box.Left : box.Right, y < 0 ? box.Top : box.Bottom);
                path.MoveTo(cornerX, cornerY - y * arm);
                path.LineTo(cornerX, cornerY);
                path.LineTo(cornerX - x * arm, cornerY);
            }
        });
        Brush.Line(canvas, corners, Palette.Ink, 8.5f);
        Brush.Line(canvas, corners, colour, 4.5f);
        Brush.Line(canvas, corners.Moved(0, -1), colour.Lighter(0.5f), 1.6f);
        if (icon == null)
            return;
        var middle = new SKPoint(box.MidX, box.Bottom);
        Medal(canvas, middle, 12, colour.Lighter(0.1f), colour.Darker(0.25f));
        Icon(canvas, icon, Around(middle, 7.5f), SKColors.White, colour.Darker(0.65f), 2.5f);
    }

    /// <summary>The great arrow over somebody whose face was tapped.</summary>
    public static void Pointer(SKCanvas canvas, SKRect box, SKColor colour)
    {
        var (x, top) = (box.MidX, box.Top);
        using var arrow = Shapes.Soft(Shapes.Polygon(
            new(x - 9, top), new(x + 9, top), new(x + 9, top + box.Height * 0.44f), new(box.Right, top + box.Height * 0.44f),
            new(x, box.Bottom), new(box.Left, top + box.Height * 0.44f), new(x - 9, top + box.Height * 0.44f)), 3);
        Brush.Shadow(canvas, arrow, 3, 3, 130);
        Brush.Line(canvas, arrow, Palette.Ink, 8);
        Brush.Line(canvas, arrow, Palette.Gold, 4);
        Brush.FillCel(canvas, arrow, colour.Lighter(0.3f), colour, 0.46f);
        Gem(canvas, new(x, top + box.Height * 0.42f), 5);
    }

    /// <summary>Hangs below a face in the order of turns and points up at it; the paler one only offers.</summary>
    public static void OrderArrow(SKCanvas canvas, SKRect box, string icon, SKColor colour, bool isAimedAt)
    {
        using var shape = Shapes.Soft(Shapes.Polygon(new(box.MidX, box.Top), new(box.Right, box.Top + 9), new(box.Right, box.Bottom), new(box.Left, box.Bottom), new(box.Left, box.Top + 9)), 3);
        var face = isAimedAt ? colour : colour.Mix(Palette.Night, 0.55f);
        Brush.Shadow(canvas, shape, 2, 2, 110);
        Brush.Line(canvas, shape, Palette.Ink, 5);
        Brush.Line(canvas, shape, isAimedAt ? SKColors.White : Tones.TextOnNightQuiet, 2);
        Brush.FillCel(canvas, shape, face.Lighter(0.16f), face.Darker(0.12f), 0.55f);
        Icon(canvas, icon, Around(new(box.MidX, box.MidY + 3), 7.5f), isAimedAt ? SKColors.White : Tones.TextOnNightQuiet, colour.Darker(0.65f), 2.5f);
    }

    /// <summary>Shines behind the first face of the order: the one whose turn it is.</summary>
    public static void TurnLight(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Pointed(box, 8);
        Brush.Glow(canvas, new(box.MidX, box.MidY), box.Height * 0.82f, Tones.GoldLight.WithAlpha(220));
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.Fade(canvas, shape, SKColors.White, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
    }

    /// <summary>The edge of a command whose picture fills a square: gold with a stone in each corner.</summary>
    public static void CommandEdge(SKCanvas canvas, SKRect box)
    {
        using var outer = Shapes.Round(box, 6);
        using var face = Shapes.Ticket(Shapes.Inset(box, 3.5f), 9);
        canvas.Save();
        canvas.ClipPath(face, SKClipOperation.Difference, true);
        Brush.Shadow(canvas, outer, 3, 3, 120);
        Brush.Line(canvas, outer, Palette.Ink, 5);
        Brush.Fade(canvas, outer, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        canvas.Restore();
        Brush.Line(canvas, face, Tones.GoldDeep, 1.4f);
        foreach (var x in (float[])[box.Left + 6.5f, box.Right - 6.5f])
            foreach (var y in (float[])[box.Top + 6.5f, box.Bottom - 6.5f])
                Brush.Fill(canvas, Shapes.Diamond(new(x, y), 2.6f), Tones.GoldDeep);
    }

    /// <summary>Lies over the chosen command: a white edge in a gold glow that leaves its picture free.</summary>
    public static void CommandRing(SKCanvas canvas, SKRect box)
    {
        using var face = Shapes.Round(box, 6);
        canvas.Save();
        canvas.ClipPath(face, SKClipOperation.Difference, true);
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6);
        using var glow = new SKPaint { Color = Tones.GoldLight, IsAntialias = true, IsStroke = true, StrokeWidth = 16, MaskFilter = filter };
        canvas.DrawPath(face, glow);
        Brush.Line(canvas, face, SKColors.White, 9);
        canvas.Restore();
    }

    /// <summary>The ground under the battle's commands, in the colours of the side that acts.</summary>
    public static void Stand(SKCanvas canvas, SKRect box, bool enemy)
    {
        if (enemy)
            Surface(canvas, box, 12, [SKColor.Parse("#7c3350"), SKColor.Parse("#4a2140"), SKColor.Parse("#2a1430")], SKColor.Parse("#b8607c"));
        else
            Window(canvas, box);
    }
}
