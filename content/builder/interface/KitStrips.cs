/*
 * Draws the bars at the top and bottom of the screen and the large round buttons that stand on
 * them. One flag in each method switches between two looks: primary changes a button's size and
 * colours, below turns a strip's edge and shadow to the other side.
 */
namespace Builder.Interface;

public static partial class Kit
{
    /// <summary>The way out (gold) or the way home (night): larger than the rest and above the strip's edge.</summary>
    public static void GreatButton(SKCanvas canvas, SKPoint middle, string icon, bool primary)
    {
        var radius = primary ? 46f : 38f;
        if (primary)
            Brush.Glow(canvas, middle, radius * 1.5f, Palette.Gold.WithAlpha(120));
        using var ring = Shapes.Circle(middle, radius);
        Brush.Shadow(canvas, ring, 4, 4, 140);
        var (light, shade) = primary ? Tones.GoldFace : Tones.NightFace;
        Medal(canvas, middle, radius, light, shade);
        using var line = Shapes.Circle(middle, radius * 0.74f);
        Brush.Line(canvas, line, (primary ? Tones.GoldDeep : Tones.NightLine).WithAlpha(130), 1.2f);
        // Gems sit at the top, left and right, none at the bottom, and at 0.93 of the radius they
        // lie on the rim.
        foreach (var (x, y) in ((float, float)[])[(0, -1), (-1, 0), (1, 0)])
            Gem(canvas, new(middle.X + x * radius * 0.93f, middle.Y + y * radius * 0.93f), 4.5f);
        // The icon is raised by 0.26 of the radius, 12 for the gold button, which leaves the lower
        // part of the face free.
        Icon(canvas, icon, Around(new(middle.X, middle.Y - radius * 0.26f), radius * 0.43f), Palette.Paper, primary ? SKColor.Parse("#6b3413") : Tones.NightDeep, 4.5f);
    }

    /// <summary>The ground of the header (edge below) and of the footer (edge above).</summary>
    public static void Strip(SKCanvas canvas, SKRect box, bool below)
    {
        using var shape = Shapes.Path(FormattableString.Invariant($"M{box.Left} {box.Top}H{box.Right}V{box.Bottom}H{box.Left}Z"));
        Brush.Shadow(canvas, shape, below ? 3 : -3, 5, 130);
        Brush.Fade(canvas, shape, below ? [Tones.NightDeep, Palette.Night] : [Tones.NightLight, Palette.Night, Tones.NightDeep]);
        var edge = below ? box.Bottom : box.Top;
        // Ink 5 high and gold 2.4 high share the same centre, so 1.3 of ink shows on both sides of
        // the gold. The fine line then lies 6 to 7 inside the strip, whichever edge it is.
        canvas.DrawRect(Shapes.Box(box.Left, edge - 2.5f, box.Width, 5), new SKPaint { Color = Palette.Ink });
        canvas.DrawRect(Shapes.Box(box.Left, edge - 1.2f, box.Width, 2.4f), new SKPaint { Color = Palette.Gold });
        canvas.DrawRect(Shapes.Box(box.Left, below ? edge - 7 : edge + 6, box.Width, 1), new SKPaint { Color = Tones.NightLine.WithAlpha(150) });
    }
}
