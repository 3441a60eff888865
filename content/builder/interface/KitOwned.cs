namespace Builder.Interface;

/// <summary>What tells apart the things that one owns: their rows, ranks and places.</summary>
static partial class Kit
{
    /// <summary>A sunken area for numbers that change: white, green and red can be read on it.</summary>
    public static void Value(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, 8);
        Brush.Fade(canvas, shape, Tones.NightDeep, Palette.Night);
        Brush.Inside(canvas, shape, () =>
        {
            using var shade = Shapes.Round(new(box.Left - 4, box.Top - 1.5f, box.Right + 4, box.Bottom + 20), 9);
            Brush.Line(canvas, shade, Palette.Ink, 4);
        });
        Brush.Line(canvas, shape, Tones.NightLine.WithAlpha(190), 1.2f);
    }

    /// <summary>A place for something that isn't there yet.</summary>
    public static void EmptyCard(SKCanvas canvas, SKRect box)
    {
        using var outer = Shapes.Ticket(box, 8);
        Brush.Line(canvas, outer, Palette.Ink.WithAlpha(190), 4);
        Brush.Fade(canvas, outer, Tones.NightLine, Tones.NightLight);
        using var face = Shapes.Ticket(Shapes.Inset(box, 3), 7);
        Brush.Fade(canvas, face, Tones.NightDeep, SKColor.Parse("#2a3360"));
        Brush.Line(canvas, face, Palette.Ink, 1.4f);
    }

    /// <summary>The ground of somebody without an element.</summary>
    public static void BlankUnitCard(SKCanvas canvas, SKRect box)
    {
        var colour = SKColor.Parse("#8d97b4");
        using var outer = Shapes.Ticket(box, 8);
        Brush.Shadow(canvas, outer, 3, 3, 110);
        Brush.Line(canvas, outer, Palette.Ink, 4);
        Brush.Fade(canvas, outer, colour.Lighter(0.45f), colour, colour.Darker(0.25f));
        using var face = Shapes.Ticket(Shapes.Inset(box, 4), 7);
        Brush.Fade(canvas, face, SKColor.Parse("#59648c"), Palette.Night);
        Brush.Line(canvas, face, Palette.Ink, 1.6f);
    }

    /// <summary>The edge of a chosen card: teal between white lines, with a light around it.</summary>
    public static void ChosenEdge(SKCanvas canvas, SKRect box)
    {
        using var edge = Shapes.Ticket(SKRect.Inflate(box, 1, 1), 8);
        Brush.Line(canvas, edge, SKColor.Parse("#8ff5e4").WithAlpha(60), 13);
        Brush.Line(canvas, edge, SKColor.Parse("#8ff5e4").WithAlpha(90), 10);
        Brush.Line(canvas, edge, Palette.Ink, 8);
        Brush.Line(canvas, edge, SKColors.White, 5.5f);
        Brush.Line(canvas, edge, Palette.Teal, 2.6f);
    }

    /// <summary>A check in a teal medal, at a corner of what is chosen.</summary>
    public static void Check(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        using var face = Shapes.Circle(middle, box.Width / 2);
        Brush.Line(canvas, face, Palette.Ink, 4);
        Brush.Line(canvas, face, SKColors.White, 1.8f);
        Brush.FillCel(canvas, face, Tones.TealFace, 0.55f);
        Sign(canvas, "own-check", Around(middle, box.Width * 0.32f), SKColors.White);
    }

    /// <summary>A star and how many there are, where stars side by side would be too small.</summary>
    public static void StarCount(SKCanvas canvas, SKRect box, int count)
    {
        var (light, shade) = count switch { < 3 => ("#f2f5fb", "#a9b3c8"), < 6 => ("#fff0a8", "#f9b53c"), _ => ("#ffc2d8", "#f0608e") };
        Star(canvas, Shapes.Box(box.Left, box.MidY - 9, 18, 18), light, shade);
        Letters.Draw(canvas, count.ToString(), box.Left + 19, box.MidY, 17, SKColors.White, SKTextAlign.Left, Letters.Black, Palette.Ink, 4);
    }

    /// <summary>The rank of a piece of equipment, in the colour that its name has too.</summary>
    public static void RankStone(SKCanvas canvas, SKRect box, SKColor colour)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        var radius = box.Width / 2;
        using var stone = Shapes.Diamond(middle, radius);
        Brush.Line(canvas, stone, Palette.Ink, 4.5f);
        Brush.Line(canvas, stone, SKColors.White, 1.6f);
        Brush.Fill(canvas, stone, colour.Darker(0.18f));
        using var upper = Shapes.Polygon(new(middle.X, middle.Y - radius), new(middle.X + radius, middle.Y), new(middle.X - radius, middle.Y));
        Brush.Fill(canvas, upper, colour);
        using var light = Shapes.Polygon(new(middle.X, middle.Y - radius), middle, new(middle.X - radius, middle.Y));
        Brush.Fill(canvas, light, colour.Lighter(0.6f));
    }

    /// <summary>The ground of a piece of equipment in a list: night in the colour of its category, with a bright tab for the category's name.</summary>
    public static void EquipmentRow(SKCanvas canvas, SKRect box, SKColor? category)
    {
        using var shape = Shapes.Ticket(box, 7);
        Brush.Shadow(canvas, shape, 2, 2, 90);
        Brush.Line(canvas, shape, Palette.Ink, 4);
        if (category is not { } colour)
        {
            Brush.Fade(canvas, shape, SKColor.Parse("#2a3360"), Palette.Night);
            Brush.Line(canvas, shape, Tones.NightLine.WithAlpha(130), 1.4f);
            return;
        }
        Brush.Fade(canvas, shape, colour.Mix(Palette.Night, 0.3f), colour.Mix(Tones.NightDeep, 0.62f));
        Brush.Inside(canvas, shape, () =>
        {
            using var end = Shapes.Polygon(new(box.Left, box.Top), new(box.Left + 80, box.Top), new(box.Left + 58, box.Bottom), new(box.Left, box.Bottom));
            Brush.Fade(canvas, end, colour.Lighter(0.32f), colour);
        });
        using var rim = Shapes.Ticket(Shapes.Inset(box, 1.2f), 7);
        Brush.Line(canvas, rim, colour.Lighter(0.55f), 1.6f);
        using var tab = Shapes.Pointed(Shapes.Box(box.Left + 86, box.Top + 8, 112, 20), 6);
        Brush.Fill(canvas, tab, colour.Mix(SKColors.White, 0.9f));
    }

    /// <summary>The circle over which a piece of equipment is worked on. White, to be coloured.</summary>
    public static void ForgeCircle(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        Scenery.Runes.Ring(canvas, box.Width / 2 - 6, SKColors.White, signs: 24);
        canvas.Restore();
    }

    /// <summary>Seen from the side, its horn on the left; what is worked on lies on its face.</summary>
    public static void Anvil(SKCanvas canvas, SKRect box)
    {
        var ink = new Characters.Ink(canvas, 3);
        ink.At(box.MidX, box.MidY, 0, box.Width / 188, box.Height / 90, () => ink.Contoured(1.5f, () =>
        {
            ink.Cel("-36,-12! 40,-12! 26,4 34,26! -34,26! -26,4", Tone.Of("#5c6482"), 8, 2);
            ink.Cel("-38,18! 38,18! 44,28 62,30! 62,42! -62,42! -62,30! -44,28", Tone.Of("#6a7390"), 8, 3);
            ink.Cel("-90,-36 -60,-40! 74,-40! 74,-18! 44,-10! -34,-10! -66,-18", Tone.Of("#8d97b6"), 9, 4);
            ink.Flat("-56,-36! 68,-36! 68,-32! -50,-32!", SKColors.White.WithAlpha(190));
        }));
    }

    /// <summary>White in the shape of a card, to be coloured: a veil over one.</summary>
    public static void PlainCard(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Ticket(Shapes.Inset(box, 1), 7);
        Brush.Fill(canvas, shape, SKColors.White);
    }

    /// <summary>The glass that calls a unit, small enough to stand beside a number.</summary>
    public static void CallingGlass(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        var radius = box.Width / 2;
        using var glass = Shapes.Circle(middle, radius);
        Brush.Line(canvas, glass, Palette.Ink, 5);
        Brush.Line(canvas, glass, Palette.Gold, 2.5f);
        Brush.Fade(canvas, glass, SKColor.Parse("#e4fbff"), SKColor.Parse("#57b7d8"), SKColor.Parse("#5a55b8"));
        Icon(canvas, "own-sun", Around(middle, radius * 0.55f), SKColors.White, SKColors.Transparent, 0);
    }
}
