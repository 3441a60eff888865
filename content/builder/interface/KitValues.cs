/*
 * Draws small signs of amounts and states: gauges, steps, badges, tags, plates for currency and
 * rows of stars. Each method is given its value and paints it at once, without keeping anything.
 * NewMark is a tilted Tag, and StarsWidth uses the same spacing as Stars, so the two must change
 * together.
 */
namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>Health turns from green over gold to coral.</summary>
    public static SKColor HealthColour(float part) => part > 0.5f ? SKColor.Parse("#5fcf80") : part > 0.25f ? Palette.Gold : Palette.Coral;

    /// <summary>
    /// The part is meant to run from 0 to 1 and isn't clamped here; what goes beyond the groove is
    /// cut off by its shape.
    /// </summary>
    public static void Gauge(SKCanvas canvas, SKRect box, float part, SKColor colour)
    {
        var radius = box.Height / 2;
        using var groove = Shapes.Round(box, radius);
        // Thin gauges get a thinner outline, 2.7 at a height of 6; from about 9 on it stays at 4.
        Brush.Line(canvas, groove, Palette.Ink, MathF.Min(4, box.Height * 0.45f));
        Brush.Fill(canvas, groove, Tones.NightDeep);
        Brush.Inside(canvas, groove, () =>
        {
            var width = box.Width * part;
            // The end of the filling slants: in a box of 100 by 20 at one half it reaches 50 at
            // the top and 42 at the bottom. At 0 only a sliver to the left of the box is left,
            // which the groove cuts away.
            using var fill = Shapes.Polygon(new(box.Left, box.Top), new(box.Left + width, box.Top), new(box.Left + width - radius * 0.8f, box.Bottom), new(box.Left, box.Bottom));
            Brush.FillCel(canvas, fill, Colours.Lighter(colour, 0.22f), Colours.Mix(colour, Palette.Ink, 0.16f), 0.5f);
            // Below a height of 7 there is no gleam. Its width stops at 0, as a short filling
            // minus both round ends would be negative.
            if (box.Height >= 7)
                canvas.DrawRect(Shapes.Box(box.Left + radius, box.Top + box.Height * 0.16f, MathF.Max(0, width - radius * 2), box.Height * 0.14f), new SKPaint { Color = SKColors.White.WithAlpha(170) });
        });
    }

    /// <summary>One step of a value that is set in steps, as a volume is.</summary>
    public static void Step(SKCanvas canvas, SKRect box, bool lit)
    {
        using var shape = Shapes.Round(box, 4);
        Brush.Line(canvas, shape, lit ? Palette.Ink : Tones.PaperLine, 3);
        if (lit)
            Brush.FillCel(canvas, shape, Tones.TealFace, 0.5f);
        else
            Brush.Fill(canvas, shape, SKColor.Parse("#e6d6b4"));
    }

    public static void BadgeFace(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, box.Height / 2);
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.Line(canvas, shape, SKColors.White, 1.5f);
        Brush.FillCel(canvas, shape, Tones.CoralFace, 0.55f);
    }

    public static void NewMark(SKCanvas canvas, SKPoint middle)
    {
        // The tilt turns around the mark's own middle, and restoring keeps it from what is drawn
        // next.
        canvas.Save();
        canvas.RotateDegrees(-8, middle.X, middle.Y);
        Tag(canvas, middle, "NEW");
        canvas.Restore();
    }

    /// <summary>A short coral word on the edge of a card or a button: recommended, limited, new.</summary>
    public static void Tag(SKCanvas canvas, SKPoint middle, string word)
    {
        // The tag grows with its word, with 10 to spare on each side for the pointed ends.
        var width = Letters.Width(word, 13, Letters.Black) + 20;
        using var shape = Shapes.Pointed(Shapes.Box(middle.X - width / 2, middle.Y - 10, width, 20), 6);
        Brush.Line(canvas, shape, Palette.Ink, 4);
        Brush.FillCel(canvas, shape, Tones.CoralFace, 0.5f);
        Letters.Draw(canvas, word, middle.X, middle.Y, 13, SKColors.White, SKTextAlign.Center, Letters.Black, Tones.CoralShade, 2);
    }

    /// <summary>
    /// The radius has to be more than 4, since the sign keeps that distance from the rim.
    /// </summary>
    public static void Plus(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var face = Shapes.Circle(middle, radius);
        Brush.FillCel(canvas, face, Tones.GoldFace);
        Sign(canvas, "own-plus", Around(middle, radius - 4), Tones.GoldDeep);
    }

    public static void CurrencyPlate(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Round(box, box.Height / 2);
        Brush.Line(canvas, shape, Palette.Ink, 3.5f);
        Brush.Fade(canvas, shape, Tones.NightDeep.WithAlpha(235), Palette.Night.WithAlpha(235));
        Brush.Line(canvas, shape, Tones.NightLine, 1);
    }

    /// <summary>One to six stars, from the left. Six are rose instead of gold.</summary>
    public static void Stars(SKCanvas canvas, SKPoint left, int count, float radius, int places = 0)
    {
        // Places above the count are drawn as dull stars: a count of 3 with 5 places gives three
        // gold and two dull ones. With both at 0 nothing is drawn.
        for (var i = 0; i < Math.Max(count, places); i++)
        {
            // The centres are 1.75 radii apart, less than a full star, so each overlaps the one to
            // its left. At a radius of 10 they lie at 10, 27.5 and 45.
            using var star = Shapes.Star(new(left.X + radius + i * radius * 1.75f, left.Y), radius);
            Brush.Line(canvas, star, Palette.Ink, radius * 0.5f);
            if (i >= count)
                Brush.Fill(canvas, star, SKColor.Parse("#59628a"));
            else if (count == 6)
                Brush.FillCel(canvas, star, SKColor.Parse("#ffc2d8"), SKColor.Parse("#f0608e"), 0.55f);
            else
                Brush.FillCel(canvas, star, SKColor.Parse("#fff0a8"), SKColor.Parse("#f9b53c"), 0.55f);
        }
    }

    /// <summary>
    /// Three stars with a radius of 10 take 20 + 35 = 55. It holds from one star on; where Stars is
    /// given more places than its count, the places belong here.
    /// </summary>
    public static float StarsWidth(int count, float radius) => radius * 2 + (count - 1) * radius * 1.75f;
}
