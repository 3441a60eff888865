namespace Builder.Interface;

/// <summary>The parts of the interface, each drawn into the rectangle it is given.</summary>
public static partial class Kit
{
    /// <summary>The dark surface of pages and of everything that lies over the world.</summary>
    public static void Window(SKCanvas canvas, SKRect box) =>
        Surface(canvas, box, 12, [Tones.NightLight, Palette.Night, Tones.NightDeep], Tones.NightLine);

    /// <summary>The bright surface that holds text and choices.</summary>
    public static void Panel(SKCanvas canvas, SKRect box) =>
        Surface(canvas, box, 10, [SKColors.White, Palette.Paper, Tones.PaperShade], Tones.PaperLine);

    /// <summary>A sunken area on a panel: lists, descriptions, values.</summary>
    public static void InnerPanel(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, 8);
        Brush.Fill(canvas, shape, Colours.Mix(Tones.PaperShade, Tones.PaperLine, 0.25f));
        Brush.Inside(canvas, shape, () =>
        {
            using var shade = Shapes.Round(new(box.Left - 4, box.Top - 1.5f, box.Right + 4, box.Bottom + 20), 9);
            Brush.Line(canvas, shade, Tones.PaperLine, 4);
        });
        Brush.Line(canvas, shape, Tones.PaperLine, 1.2f);
    }

    /// <summary>One line of a list. The chosen one has a teal edge and a mark at its left.</summary>
    public static void Row(SKCanvas canvas, SKRect box, bool chosen = false)
    {
        using var shape = Shapes.Ticket(box, 7);
        Brush.Shadow(canvas, shape, 2, 2, 70);
        Brush.Line(canvas, shape, chosen ? Tones.TealShade : Tones.GoldDeep, chosen ? 5 : 3);
        Brush.Fade(canvas, shape, chosen ? SKColor.Parse("#f3fffb") : SKColors.White, chosen ? SKColor.Parse("#d3f1e8") : Tones.PaperShade);
        using var line = Shapes.Ticket(Shapes.Inset(box, 4), 7);
        Brush.Line(canvas, line, (chosen ? Palette.Teal : Tones.PaperLine).WithAlpha(150), 1);
    }

    /// <summary>The title ribbon: night cloth between gold seams, folded back at its ends.</summary>
    public static void Ribbon(SKCanvas canvas, SKRect whole)
    {
        var box = SKRect.Inflate(whole, -18, 0);
        foreach (var side in (float[])[-1, 1])
        {
            var edge = box.MidX + side * box.Width / 2;
            using var tail = Shapes.Polygon(
                new(edge - side * 16, box.Top + 8), new(edge + side * 18, box.Top + 8), new(edge + side * 8, box.MidY + 8),
                new(edge + side * 18, box.Bottom + 8), new(edge - side * 16, box.Bottom + 8));
            Brush.Line(canvas, tail, Palette.Ink, 4);
            Brush.Fill(canvas, tail, Tones.NightDeep);
            using var fold = Shapes.Polygon(new(edge, box.Bottom), new(edge - side * 16, box.Bottom), new(edge - side * 16, box.Bottom + 8));
            Brush.Fill(canvas, fold, Palette.Ink);
        }
        using var cloth = Shapes.Round(box, 4);
        Brush.Shadow(canvas, cloth, 2, 2, 90);
        Brush.Line(canvas, cloth, Palette.Ink, 4);
        Brush.FillCel(canvas, cloth, Tones.NightFace, 0.5f);
        Seam(canvas, box.Left + 4, box.Right - 4, box.Top + 4);
        Seam(canvas, box.Left + 4, box.Right - 4, box.Bottom - 4);
        foreach (var x in (float[])[box.Left + 18, box.Right - 18])
            Gem(canvas, new(x, box.MidY), 5);
    }

    /// <summary>A short notice that runs over the whole width and fades at its ends.</summary>
    public static void Notice(SKCanvas canvas, SKRect box)
    {
        using var shader = SKShader.CreateLinearGradient(new(box.Left, 0), new(box.Right, 0),
            [Tones.NightDeep.WithAlpha(0), Tones.NightDeep.WithAlpha(225), Tones.NightDeep.WithAlpha(225), Tones.NightDeep.WithAlpha(0)], [0, 0.18f, 0.82f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawRect(box, paint);
        FadingLine(canvas, box.Left, box.Right, box.Top, Palette.Gold);
        FadingLine(canvas, box.Left, box.Right, box.Bottom, Palette.Gold);
    }

    /// <summary>A thin line that fades at both ends.</summary>
    public static void FadingLine(SKCanvas canvas, float left, float right, float y, SKColor colour)
    {
        const float width = 1.5f;
        using var shader = SKShader.CreateLinearGradient(new(left, 0), new(right, 0), [colour.WithAlpha(0), colour, colour, colour.WithAlpha(0)], [0, 0.25f, 0.75f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        canvas.DrawRect(Shapes.Box(left, y - width / 2, right - left, width), paint);
    }

    /// <summary>White, to be coloured by whoever shows it.</summary>
    public static void Plain(SKCanvas canvas, SKRect box, float round)
    {
        using var shape = Shapes.Round(box, round);
        Brush.Fill(canvas, shape, SKColors.White);
    }

    /// <summary>White that fades from the top to the bottom, or the other way.</summary>
    public static void Fade(SKCanvas canvas, SKRect box, byte top, byte bottom)
    {
        using var shape = Shapes.Round(box, 0);
        Brush.Fade(canvas, shape, SKColors.White.WithAlpha(top), SKColors.White.WithAlpha(bottom));
    }

    /// <summary>The small gold stone of the corners and seams.</summary>
    public static void Gem(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var stone = Shapes.Diamond(middle, radius);
        Brush.Line(canvas, stone, Tones.GoldDeep, 2);
        Brush.Fill(canvas, stone, Palette.Gold);
        using var light = Shapes.Polygon(new(middle.X, middle.Y - radius), new(middle.X, middle.Y), new(middle.X - radius, middle.Y));
        Brush.Fill(canvas, light, Tones.GoldLight);
    }

    static void Seam(SKCanvas canvas, float left, float right, float y)
    {
        using var seam = Shapes.Round(new(left, y - 0.8f, right, y + 0.8f), 0.8f);
        Brush.Fill(canvas, seam, Palette.Gold);
    }

    /// <summary>Ink contour, gold edge, face, hairline and four stones: what windows and panels share.</summary>
    static void Surface(SKCanvas canvas, SKRect box, float hollow, SKColor[] face, SKColor hairline)
    {
        using var outer = Shapes.Ticket(box, hollow);
        Brush.Shadow(canvas, outer, 5, 5, 130);
        Brush.Line(canvas, outer, Palette.Ink, 4.5f);
        Brush.Fade(canvas, outer, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        using var inner = Shapes.Ticket(Shapes.Inset(box, 3), hollow);
        Brush.Line(canvas, inner, Tones.GoldDeep, 1.5f);
        Brush.Fade(canvas, inner, face);
        using var line = Shapes.Ticket(Shapes.Inset(box, 8), hollow);
        Brush.Line(canvas, line, hairline.WithAlpha(170), 1.2f);
        var corner = hollow * 0.5f + 5;
        foreach (var x in (float[])[box.Left + corner, box.Right - corner])
            foreach (var y in (float[])[box.Top + corner, box.Bottom - corner])
                Gem(canvas, new(x, y), 3.5f);
    }
}
