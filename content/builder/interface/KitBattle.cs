namespace Builder.Interface;

public enum Number { Normal, Critical, Heal }

public static partial class Kit
{
    public static SKColor CommandColour(Element element) => element == Element.None ? SKColor.Parse("#50609f") : Palette.Of(element);

    public static void CommandFrame(SKCanvas canvas, SKRect box, SKColor colour)
    {
        using var outer = Shapes.Ticket(box, 9);
        Brush.Shadow(canvas, outer, 3, 3, 120);
        Brush.Line(canvas, outer, Palette.Ink, 5);
        Brush.Fade(canvas, outer, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        using var face = Shapes.Ticket(Shapes.Inset(box, 3.5f), 8);
        Brush.Line(canvas, face, Tones.GoldDeep, 1);
        Brush.FillCel(canvas, face, Colours.Mix(colour, SKColors.White, 0.08f), Colours.Mix(colour, Palette.Ink, 0.22f), 0.6f);
        Brush.Inside(canvas, face, () => Rays(canvas, new(box.MidX, box.Top + box.Height * 0.4f), box.Height, SKColors.White.WithAlpha(26)));
    }

    /// <summary>Lies under the chosen command: a white edge in a gold glow.</summary>
    public static void CommandLight(SKCanvas canvas, SKRect box)
    {
        using var outer = Shapes.Ticket(box, 9);
        Brush.Glow(canvas, new(box.MidX, box.MidY), box.Width * 0.85f, Palette.Gold.WithAlpha(170));
        Brush.Line(canvas, outer, SKColors.White, 10);
    }

    public static void CommandVeil(SKCanvas canvas, SKRect box)
    {
        using var face = Shapes.Ticket(Shapes.Inset(box, 3.5f), 8);
        Brush.Fill(canvas, face, Tones.NightDeep.WithAlpha(165));
    }

    /// <summary>The edge alone, to lie over a picture that fills the command.</summary>
    public static void CommandRim(SKCanvas canvas, SKRect box)
    {
        using var outer = Shapes.Ticket(box, 9);
        using var face = Shapes.Ticket(Shapes.Inset(box, 3.5f), 8);
        canvas.Save();
        canvas.ClipPath(face, SKClipOperation.Difference, true);
        Brush.Shadow(canvas, outer, 3, 3, 120);
        Brush.Line(canvas, outer, Palette.Ink, 5);
        Brush.Fade(canvas, outer, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        canvas.Restore();
        Brush.Line(canvas, face, Tones.GoldDeep, 1);
    }

    /// <summary>The dark ground of a short name on a picture.</summary>
    public static void NameGround(SKCanvas canvas, SKRect box)
    {
        using var plate = Shapes.Round(box, 4);
        Brush.Fill(canvas, plate, Tones.NightDeep.WithAlpha(205));
    }

    public static void CoolDownFace(SKCanvas canvas, SKPoint middle)
    {
        using var disc = Shapes.Circle(middle, 11);
        Brush.Line(canvas, disc, Palette.Ink, 3.5f);
        Brush.Fill(canvas, disc, Palette.Night);
        Brush.Line(canvas, disc, Palette.Gold, 1.2f);
    }

    /// <summary>One place in the order of turns: teal for the own side, coral for the other, gold for who acts.</summary>
    public static void TurnCard(SKCanvas canvas, SKRect box, bool enemy, bool acting = false) => TurnCard(canvas, box, enemy ? Palette.Coral : Palette.Teal, acting);

    public static void TurnCard(SKCanvas canvas, SKRect box, SKColor side, bool acting = false)
    {
        using var outer = Shapes.Pointed(box, 7);
        if (acting)
            Brush.Glow(canvas, new(box.MidX, box.MidY), box.Height * 0.85f, Tones.GoldLight.WithAlpha(190));
        Brush.Shadow(canvas, outer, 2, 2);
        Brush.Line(canvas, outer, Palette.Ink, 4.5f);
        Brush.Fade(canvas, outer, acting ? [Tones.GoldLight, Palette.Gold] : [Colours.Lighter(side, 0.3f), side]);
        using var face = Shapes.Pointed(Shapes.Inset(box, 3), 6);
        Brush.Fade(canvas, face, Colours.Mix(side, SKColors.White, 0.55f), Colours.Mix(side, Palette.Night, 0.35f));
        Brush.Line(canvas, face, Palette.Ink, 1.3f);
    }

    public static void Digits(SKCanvas canvas, string digits, SKPoint middle, float size, Number kind)
    {
        var (light, shade, edge) = kind switch
        {
            Number.Critical => ("#fff3a0", "#ff8a3c", "#a3243a"),
            Number.Heal => ("#f0ffd8", "#7be08a", "#1c6650"),
            _ => ("#ffffff", "#ffe2b0", "#2a2f55"),
        };
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Skew(-0.14f, 0);
        using var shape = Letters.Outline(digits, 0, 0, size, SKTextAlign.Center);
        if (kind != Number.Normal)
            Brush.Line(canvas, shape, SKColor.Parse("#fff6dc"), size * 0.34f);
        Brush.Line(canvas, shape, SKColor.Parse(edge), size * 0.24f);
        Brush.FillCel(canvas, shape, SKColor.Parse(light), SKColor.Parse(shade), 0.52f);
        canvas.Restore();
    }
}
