namespace Builder.Interface;

/// <summary>What the party's formation is shown with.</summary>
static partial class Kit
{
    /// <summary>A place on the board that nobody stands on: stone with a rim in the colour of its line.</summary>
    public static void Place(SKCanvas canvas, SKRect box, SKColor line)
    {
        using var stone = Shapes.Ticket(box, 8);
        Brush.Line(canvas, stone, Palette.Ink.WithAlpha(150), 4);
        Brush.Fade(canvas, stone, line.Mix(Palette.Night, 0.78f), line.Mix(Tones.NightDeep, 0.9f));
        using var rim = Shapes.Ticket(Shapes.Inset(box, 1.5f), 8);
        Brush.Line(canvas, rim, line.WithAlpha(140), 1.5f);
        using var seam = Shapes.Ticket(Shapes.Inset(box, 6), 6);
        Brush.Line(canvas, seam, line.WithAlpha(50), 1);
    }

    /// <summary>Whether the next battle follows by itself: not, after a victory, or whatever happens.</summary>
    public static void RepeatButton(SKCanvas canvas, SKRect box, bool isOn, bool evenWhenLost)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        RoundFace(canvas, middle, box.Width / 2, Press.Normal);
        if (isOn)
        {
            using var face = Shapes.Circle(middle, box.Width * 0.42f);
            Brush.FillCel(canvas, face, Tones.TealFace, 0.58f);
        }
        Icon(canvas, "cycle", Around(middle, 14), isOn ? Palette.Paper : SKColor.Parse("#8d98c4"), isOn ? Tones.TealShade.Darker(0.4f) : Tones.NightDeep, 3.5f);
        if (evenWhenLost)
            Icon(canvas, "infinity", Shapes.Box(box.Right - 19, box.Top - 3, 22, 22), Tones.GoldLight, Palette.Ink, 4);
    }

    /// <summary>Where a member of the party stands on the ground.</summary>
    public static void Stand(SKCanvas canvas, SKRect box, SKColor line)
    {
        using var ring = Shapes.Oval(box.MidX, box.MidY, box.Width / 2, box.Height / 2);
        Brush.Fill(canvas, ring, line.WithAlpha(70));
        Brush.Line(canvas, ring, Palette.Ink.WithAlpha(90), 4);
        Brush.Line(canvas, ring, line.Lighter(0.25f), 2);
    }
}
