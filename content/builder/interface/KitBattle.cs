/*
 * Draws the battle interface: the glow and rim of a command, the cards of the turn order and
 * slanted digits. The methods keep no state and paint straight onto the given canvas from back to
 * front, so the order of the calls is the order of the layers. Where a clip or a transform is set,
 * Save and Restore enclose it, so the caller's canvas state comes back unchanged.
 */
namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>Lies under the chosen command: a white edge in a gold glow.</summary>
    public static void CommandLight(SKCanvas canvas, SKRect box)
    {
        using var outer = Shapes.Ticket(box, 9);
        Brush.Glow(canvas, new(box.MidX, box.MidY), box.Width * 0.85f, Palette.Gold.WithAlpha(170));
        Brush.Line(canvas, outer, SKColors.White, 10);
    }

    /// <summary>The edge alone, to lie over a picture that fills the command.</summary>
    public static void CommandRim(SKCanvas canvas, SKRect box)
    {
        using var outer = Shapes.Ticket(box, 9);
        using var face = Shapes.Ticket(Shapes.Inset(box, 3.5f), 8);
        canvas.Save();
        // Cuts the face out of what follows, so shadow, ink and gold leave the picture beneath
        // untouched. The thin line on the face's edge waits until after Restore, as this clip
        // would swallow its inner half.
        canvas.ClipPath(face, SKClipOperation.Difference, true);
        Brush.Shadow(canvas, outer, 3, 3, 120);
        Brush.Line(canvas, outer, Palette.Ink, 5);
        Brush.Fade(canvas, outer, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        canvas.Restore();
        Brush.Line(canvas, face, Tones.GoldDeep, 1);
    }

    /// <summary>One place in the order of turns: teal for the own side, coral for the other, gold for who acts.</summary>
    public static void TurnCard(SKCanvas canvas, SKRect box, bool enemy, bool acting = false) => TurnCard(canvas, box, enemy ? Palette.Coral : Palette.Teal, acting);

    /// <summary>
    /// Acting changes only the glow and the outer edge; the face is still mixed from the side's
    /// colour, so both facts show at once.
    /// </summary>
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

    /// <param name="isGreat">In gold, with a second edge.</param>
    public static void Digits(SKCanvas canvas, string digits, SKPoint middle, float size, bool isGreat = false)
    {
        var (light, shade, edge) = isGreat ? ("#fff3a0", "#ff8a3c", "#a3243a") : ("#ffffff", "#ffe2b0", "#2a2f55");
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        // Comes after Translate so that the slant turns about the middle: a point 10 above it
        // moves 1.4 to the right, one 10 below moves 1.4 to the left.
        canvas.Skew(-0.14f, 0);
        using var shape = Letters.Outline(digits, 0, 0, size, SKTextAlign.Center);
        // The widest stroke goes first. At size 50 it is 17 wide and the next 12, which leaves 2.5
        // of the pale edge visible outside.
        if (isGreat)
            Brush.Line(canvas, shape, SKColor.Parse("#fff6dc"), size * 0.34f);
        Brush.Line(canvas, shape, SKColor.Parse(edge), size * 0.24f);
        Brush.FillCel(canvas, shape, SKColor.Parse(light), SKColor.Parse(shade), 0.52f);
        canvas.Restore();
    }
}
