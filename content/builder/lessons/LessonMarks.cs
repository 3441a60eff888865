/*
 * Paints the signs that a lesson lays over its pictures. The methods do not depend on one another:
 * each takes the box of its sign and builds it up from wide dark strokes to narrow light ones.
 * Hand works in a space 72 units wide and restores the canvas afterwards, while the others reckon
 * straight from the box. Hole darkens what lies around its box and leaves the inside untouched.
 */
namespace Builder.Lessons;

/// <summary>What leads a finger: the guild's white glove, the ring of a tap, and a hole in the dark.</summary>
static class LessonMarks
{
    /// <summary>The tip of the finger lies at the upper left corner.</summary>
    public static void Hand(SKCanvas canvas, SKRect box)
    {
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        // Only the width counts; the height of the box is not looked at.
        canvas.Scale(box.Width / 72);
        // Turns the upright hand anticlockwise about a point near the fingertip, so the tip stays
        // at about 9, 2 while the wrist swings to the lower right.
        canvas.RotateDegrees(-24, 10, 8);
        using var cuff = Shapes.Soft(Shapes.Through(14, 66, 50, 66, 53, 84, 11, 84), 4);
        using var finger = Shapes.Block(4, 2, 15, 46, 7.5f);
        using var fist = Shapes.Soft(Shapes.Through(4, 34, 20, 26, 52, 28, 54, 48, 48, 68, 16, 68, 4, 52), 9);
        using var thumb = Shapes.Soft(Shapes.Through(6, 38, -7, 44, -5, 52, 12, 60, 18, 50), 6);
        // Joined into one shape so that the outline runs round the whole glove and no ink shows
        // where finger, fist and thumb meet.
        using var glove = finger.Op(fist, SKPathOp.Union).Op(thumb, SKPathOp.Union);
        // Serves the shadow and the ink only; cuff and glove are filled apart, each in its own
        // colours.
        using var whole = glove.Op(cuff, SKPathOp.Union);
        Brush.Shadow(canvas, whole, 4, 4, 150);
        Brush.Line(canvas, whole, Palette.Ink, 6);
        Brush.FillCel(canvas, cuff, Tones.NightFace, 0.5f);
        using var band = Shapes.Through(13, 68, 51, 68, 52, 73, 12, 73);
        Brush.Fill(canvas, band, Palette.Gold);
        // Comes after the cuff and its band because the fist reaches down over their upper edge.
        Brush.Fade(canvas, glove, SKColors.White, Palette.Paper, Tones.PaperShade);
        using var folds = Shapes.Path("M20 40V30M31 42V31M42 43V32M20 40Q21 47 26 46M31 42Q32 48 37 47M42 43Q43 48 47 47");
        Brush.Line(canvas, folds, Tones.GoldDeep.WithAlpha(190), 2);
        canvas.Restore();
    }

    public static void Ring(SKCanvas canvas, SKRect box)
    {
        var middle = new SKPoint(box.MidX, box.MidY);
        Brush.Glow(canvas, middle, box.Width * 0.62f, Tones.GoldLight.WithAlpha(120));
        // The white line of 4 on this one of 7 leaves 1.5 of gold on either side, which keeps the
        // ring visible on pale ground.
        Brush.Line(canvas, Shapes.Circle(middle, box.Width * 0.42f), Tones.GoldDeep.WithAlpha(160), 7);
        Brush.Line(canvas, Shapes.Circle(middle, box.Width * 0.42f), SKColors.White, 4);
    }

    /// <summary>Leads from what wins to what loses.</summary>
    public static void Arrow(SKCanvas canvas, SKRect box)
    {
        // A shaft 10 high and a head 16 long that takes the full height. The box must be wider
        // than 16 and higher than 10, or there is no head to see.
        using var arrow = Shapes.Soft(Shapes.Through(
            box.Left, box.MidY - 5, box.Right - 16, box.MidY - 5, box.Right - 16, box.Top, box.Right, box.MidY,
            box.Right - 16, box.Bottom, box.Right - 16, box.MidY + 5, box.Left, box.MidY + 5), 2.5f);
        Brush.Line(canvas, arrow, Palette.Ink, 5);
        Brush.FillCel(canvas, arrow, Tones.GoldLight, Palette.Gold, 0.5f);
    }

    /// <summary>The edge of the hole: dark outside, free inside, with a seam of gold between.</summary>
    public static void Hole(SKCanvas canvas, SKRect box, float room)
    {
        using var free = Shapes.Round(box, 14);
        canvas.Save();
        // Keeps the dark out of the hole. It must be lifted before the seam is drawn, since it
        // would cut away the inner half of those lines.
        canvas.ClipPath(free, SKClipOperation.Difference, true);
        // Reaches as far as room beyond each side of the box. The colour has an alpha of 184 out
        // of 255, so the picture below still shows through.
        canvas.DrawRect(SKRect.Inflate(box, room, room), new SKPaint { Color = Dark });
        canvas.Restore();
        using (var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4))
        using (var glow = new SKPaint { Color = Tones.GoldLight.WithAlpha(170), IsAntialias = true, IsStroke = true, StrokeWidth = 5, MaskFilter = filter })
            canvas.DrawPath(free, glow);
        Brush.Line(canvas, free, Palette.Gold, 2.5f);
        Brush.Line(canvas, free, Tones.GoldLight, 1);
    }

    /// <summary>As dark as what lies around it.</summary>
    static readonly SKColor Dark = SKColor.Parse("#b8161b36");
}
