/*
 * Paints bands, plates and gauges straight onto the canvas, each from its box and colours, and
 * keeps nothing between calls. Most are stacked from back to front: a wide ink line, a fill that
 * hides the line's inner half, then smaller shapes that leave the lower ones visible as rims.
 * Changing the order of those steps therefore changes which edges can be seen. BossGauge and
 * BossGaugeFill are separate calls, and the fill belongs on top of the groove.
 */
namespace Builder.Interface;

/// <summary>Bands and plates that slide over a battlefield.</summary>
static partial class Kit
{
    /// <summary>A band across the whole screen, with a sign woven into its cloth.</summary>
    public static void Band(SKCanvas canvas, SKRect box, SKColor light, SKColor deep, SKColor seam, string icon)
    {
        using var cloth = Shapes.Round(box, 0);
        Brush.Shadow(canvas, cloth, 4, 4, 130);
        // The light colour stands at both ends of the fade and the deep one holds from 30 to 70
        // percent. Alphas of 238 and 245 let a little of the battlefield through.
        Brush.Fade(canvas, cloth, [light.WithAlpha(238), deep.WithAlpha(245), deep.WithAlpha(245), light.WithAlpha(238)], [0, 0.3f, 0.7f, 1]);
        // The rays reach 0.62 of the width from the middle, far beyond the height of a flat band,
        // so they have to be clipped to the cloth.
        Brush.Inside(canvas, cloth, () =>
        {
            Rays(canvas, new(box.MidX, box.MidY), box.Width * 0.62f, SKColors.White.WithAlpha(12), 18);
            Sign(canvas, icon, Around(new(box.MidX, box.MidY), box.Height * 0.46f), SKColors.White.WithAlpha(20));
        });
        // The second value points into the band, since y grows downwards. With edges at 100 and
        // 200 the fading lines lie at 107 and 193.
        foreach (var (y, inwards) in new[] { (box.Top, 1), (box.Bottom, -1) })
        {
            // The ink is 6 units high and the seam on it 3.2, which leaves 1.4 of ink on either
            // side. Both straddle the edge, so the band reaches 3 units out of its box.
            canvas.DrawRect(new(box.Left, y - 3, box.Right, y + 3), new SKPaint { Color = Palette.Ink });
            canvas.DrawRect(new(box.Left, y - 1.6f, box.Right, y + 1.6f), new SKPaint { Color = seam });
            FadingLine(canvas, box.Left, box.Right, y + inwards * 7, seam.WithAlpha(190));
            Gem(canvas, new(box.MidX, y), 6);
        }
    }

    /// <summary>Slanted stripes in coral and ink that repeat every 32 units.</summary>
    public static void Warning(SKCanvas canvas, SKRect box)
    {
        using var strip = Shapes.Round(box, 0);
        Brush.Fill(canvas, strip, SKColor.Parse("#2a1024"));
        Brush.Inside(canvas, strip, () =>
        {
            // Each stripe is 16 wide and leans right by the box's height, so the loop starts left
            // of the box to fill the upper left corner. A start of 64 is enough for heights up to
            // 80; in a taller box another stripe would be needed there.
            for (var x = box.Left - 64; x < box.Right + 64; x += 32)
                Brush.FillCel(canvas, Shapes.Polygon(new(x + box.Height, box.Top), new(x + box.Height + 16, box.Top), new(x + 16, box.Bottom), new(x, box.Bottom)), Tones.CoralFace, 0.5f);
        });
    }

    /// <summary>Carries a command's name while it is carried out; its ends have the colour of the side.</summary>
    public static void CommandPlate(SKCanvas canvas, SKRect box, SKColor side)
    {
        using var ends = Shapes.Pointed(box, 14);
        Brush.Shadow(canvas, ends, 4, 4, 130);
        Brush.Line(canvas, ends, Palette.Ink, 5);
        Brush.FillCel(canvas, ends, side.Lighter(0.25f), side.Darker(0.1f), 0.5f);
        // Narrower by 14 at each side but just as high, so that the side's colour stays visible at
        // the two ends alone.
        var inner = new SKRect(box.Left + 14, box.Top, box.Right - 14, box.Bottom);
        using var face = Shapes.Pointed(inner, 12);
        Brush.Line(canvas, face, Palette.Ink, 3.5f);
        Brush.Fade(canvas, face, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        // Lies 2.5 units inside the gold face, which is thereby left as a thin rim.
        using var cloth = Shapes.Pointed(Shapes.Inset(inner, 2.5f), 11);
        Brush.Fade(canvas, cloth, Tones.NightLight, Palette.Night, Tones.NightDeep);
        using var line = Shapes.Pointed(Shapes.Inset(inner, 6), 10);
        Brush.Line(canvas, line, side.WithAlpha(150), 1.2f);
    }

    /// <summary>Comes in from an edge of the screen and fades towards its middle.</summary>
    public static void SidePlate(SKCanvas canvas, SKRect box, SKColor side, bool fromRight, SKColor? cloth = null)
    {
        // The gradient runs from the clear end to the solid one. For a box from 0 to 300 that
        // comes from the right, it is clear at 0, full at 102 (34 percent) and stays full up to
        // 300.
        var (solid, clear) = fromRight ? (box.Right, box.Left) : (box.Left, box.Right);
        // The clear end keeps the colour and drops just its alpha, so the fade doesn't turn grey
        // on its way.
        SKShader Across(SKColor colour) => SKShader.CreateLinearGradient(new(clear, 0), new(solid, 0), [colour.WithAlpha(0), colour, colour], [0, 0.34f, 1], SKShaderTileMode.Clamp);
        void Strip(float top, float bottom, SKColor colour)
        {
            using var paint = new SKPaint { IsDither = true, Shader = Across(colour) };
            canvas.DrawRect(new(box.Left, top, box.Right, bottom), paint);
        }
        Strip(box.Top, box.Bottom, Palette.Ink.WithAlpha(235));
        // Two units of ink stay free above and below. Without a cloth of its own the plate takes
        // the side's colour, darkened with night.
        Strip(box.Top + 2, box.Bottom - 2, cloth ?? side.Mix(Tones.NightDeep, 0.62f));
        Strip(box.Top + 2, box.Top + 4, side.Lighter(0.3f));
        Strip(box.Bottom - 4, box.Bottom - 2, side.Lighter(0.3f));
    }

    /// <summary>The groove of a boss's health, between gold points.</summary>
    public static void BossGauge(SKCanvas canvas, SKRect box)
    {
        using var frame = Shapes.Pointed(box, 9);
        Brush.Shadow(canvas, frame, 3, 3, 130);
        Brush.Line(canvas, frame, Palette.Ink, 5);
        Brush.Fade(canvas, frame, Tones.GoldLight, Palette.Gold, Tones.GoldShade);
        using var groove = Shapes.Pointed(Shapes.Inset(box, 3), 7);
        Brush.Line(canvas, groove, Palette.Ink, 1.5f);
        Brush.Fill(canvas, groove, SKColor.Parse("#2a1024"));
    }

    /// <summary>
    /// Fills the whole box and knows nothing of health: how much is left must be settled by the
    /// caller, through the box or a clip.
    /// </summary>
    public static void BossGaugeFill(SKCanvas canvas, SKRect box, SKColor colour)
    {
        using var fill = Shapes.Pointed(box, 6);
        Brush.FillCel(canvas, fill, colour.Lighter(0.2f), colour.Darker(0.12f), 0.5f);
        // The clip cuts the light off at the pointed ends, where a plain rectangle would stick
        // out.
        Brush.Inside(canvas, fill, () => canvas.DrawRect(new(box.Left, box.Top + 1.6f, box.Right, box.Top + 3), new SKPaint { Color = SKColors.White.WithAlpha(150) }));
    }

    /// <summary>Says that somebody is a boss: a dragon's head on a spiked medal.</summary>
    public static void BossMark(SKCanvas canvas, SKRect box)
    {
        var (middle, radius) = (new SKPoint(box.MidX, box.MidY), box.Width / 2);
        using var spikes = Burst(middle, radius, radius, 8, 0.74f);
        Brush.Line(canvas, spikes, Palette.Ink, radius * 0.2f);
        Brush.FillCel(canvas, spikes, Tones.GoldFace, 0.5f);
        Medal(canvas, middle, radius * 0.76f, Tones.CoralFace.Light, Tones.CoralShade);
        // The contour grows with the medal but stays at least 1.5 wide: a radius of 10 would give
        // 1.3 and gets 1.5, one of 20 gets 2.6.
        Icon(canvas, "dragon-head", Around(middle, radius * 0.5f), Palette.Paper, SKColor.Parse("#54181f"), MathF.Max(1.5f, radius * 0.13f));
    }

    /// <summary>The tip below a window that explains something.</summary>
    public static void WindowTip(SKCanvas canvas, SKRect box)
    {
        using var tip = Shapes.Polygon(new(box.Left, box.Top), new(box.Right, box.Top), new(box.MidX, box.Bottom));
        Brush.Line(canvas, tip, Palette.Ink, 4);
        Brush.Fill(canvas, tip, Palette.Gold);
        // Begins 3 units above the box to cover the gold and the ink along the upper edge, so that
        // the tip opens into the window above it.
        using var face = Shapes.Polygon(new(box.Left + 4, box.Top - 3), new(box.Right - 4, box.Top - 3), new(box.MidX, box.Bottom - 5));
        Brush.Fill(canvas, face, Tones.NightDeep);
    }
}
