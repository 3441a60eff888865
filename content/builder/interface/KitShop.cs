/*
 * Draws a market awning in two passes, so that the cloth can be tinted apart from the rest.
 * AwningCloth paints the even stripes in white and grey; AwningFrame paints the odd ones, then the
 * contours of all stripes and the rod. Both take their shapes from Stripe, so they need the same
 * box to fit, with the frame on top.
 */
namespace Builder.Interface;

/// <summary>What stands over a shop's place in the market.</summary>
static partial class Kit
{
    const int AwningStripes = 8;

    /// <summary>The cloth of an awning, to be coloured.</summary>
    public static void AwningCloth(SKCanvas canvas, SKRect box)
    {
        for (var i = 0; i < AwningStripes; i += 2)
            Flap(canvas, box, i, SKColors.White, SKColor.Parse("#c3bfd2"));
    }

    /// <summary>Its bright stripes, its contour and the rod that holds it.</summary>
    public static void AwningFrame(SKCanvas canvas, SKRect box)
    {
        for (var i = 1; i < AwningStripes; i += 2)
            Flap(canvas, box, i, SKColor.Parse("#fffaf0"), SKColor.Parse("#e0c9b8"));
        for (var i = 0; i < AwningStripes; i++)
        {
            using var edge = Stripe(box, i);
            Brush.Line(canvas, edge, Palette.Ink, 1.5f);
        }
        using var rod = Shapes.Round(Shapes.Box(box.Left - 3, box.Top - 2, box.Width + 6, 6), 3);
        Brush.Shadow(canvas, rod, 1, 1, 70);
        Brush.Line(canvas, rod, Palette.Ink, 2.5f);
        Brush.FillCel(canvas, rod, Tones.GoldFace, 0.5f);
    }

    static void Flap(SKCanvas canvas, SKRect box, int number, SKColor light, SKColor shade)
    {
        using var flap = Stripe(box, number);
        Brush.Fill(canvas, flap, light);
        // The shade fills the lowest 36% of the height, cut to the flap: at a height of 50 it
        // begins at 32.
        Brush.Inside(canvas, flap, () => Brush.Fill(canvas, Shapes.Block(box.Left - 8, box.Bottom - box.Height * 0.36f, box.Width + 16, box.Height), shade));
    }

    static SKPath Stripe(SKRect box, int number)
    {
        // In a box of 160 by 50 each stripe is 20 wide, its sides run straight down to 35, and two
        // curves round off the last 15.
        var (wide, lip) = (box.Width / AwningStripes, box.Height * 0.3f);
        var left = box.Left + wide * number;
        return Shapes.Path(FormattableString.Invariant($"M{left} {box.Top} H{left + wide} V{box.Bottom - lip} Q{left + wide} {box.Bottom} {left + wide / 2} {box.Bottom} Q{left} {box.Bottom} {left} {box.Bottom - lip} Z"));
    }
}
