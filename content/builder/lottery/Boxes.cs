/*
 * Paints the things that are opened, in one state at a time. Chest hands over to Kit, while Gift
 * is built here from inked plates in a space 64 units wide. LotteryPictures calls both through the
 * same signature, once closed and once open. The body of the gift is painted alike in both states,
 * so it keeps its place when one picture follows the other.
 */
using Builder.Interface;

namespace Builder.Lottery;

/// <summary>What somebody opens to see what is in it, closed and open. All kinds stand in the same places.</summary>
static class Boxes
{
    public static void Chest(SKCanvas canvas, SKRect box, bool isOpen) => Kit.Chest(canvas, box, isOpen);

    /// <summary>Wrapped by somebody who meant it.</summary>
    public static void Gift(SKCanvas canvas, SKRect box, bool isOpen)
    {
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        canvas.Scale(box.Width / 64);
        var paper = (SKColor.Parse("#7d6ae0"), SKColor.Parse("#5a48b4"));
        // The lid laid aside and the light come before the body, whose upper edge at 29 covers the
        // lower rim of the light at 31.
        if (isOpen)
        {
            Plate(canvas, Shapes.Path("M9 20 L14 6 L34 10 L30 21 Z"), paper, 5);
            Brush.Line(canvas, Shapes.Path("M6 31 L10 22 H54 L58 31 Z"), Palette.Ink, 4);
            Brush.Fade(canvas, Shapes.Path("M6 31 L10 22 H54 L58 31 Z"), SKColor.Parse("#fffbe0"), SKColor.Parse("#ffd569"));
        }
        Plate(canvas, Shapes.Block(7, 29, 50, 25, 3), paper, 5);
        // Ten units wide about the middle at 32; the ribbon of the lid has the same x and width,
        // so the two run on as one.
        Plate(canvas, Shapes.Block(27, 29, 10, 25), Tones.GoldFace, 2.4f);
        // The closed lid follows the body because it overlaps it by two units and stands out by
        // three on each side. The bow comes last, over the edge of the lid.
        if (!isOpen)
        {
            Plate(canvas, Shapes.Block(4, 18, 56, 13, 3), (SKColor.Parse("#9484f0"), SKColor.Parse("#6a58c8")), 4);
            Plate(canvas, Shapes.Block(27, 18, 10, 13), Tones.GoldFace, 2.4f);
            Plate(canvas, Shapes.Path("M32 17 C20 18 12 12 15 6 C19 0 29 6 32 17 C35 6 45 0 49 6 C52 12 44 18 32 17 Z"), Tones.GoldFace, 4);
        }
        canvas.Restore();
    }

    /// <summary>
    /// Ink first: the fill then covers the inner half of the line, so an ink of 5 shows about 2.5
    /// outside the shape.
    /// </summary>
    static void Plate(SKCanvas canvas, SKPath shape, (SKColor, SKColor) face, float ink)
    {
        Brush.Line(canvas, shape, Palette.Ink, ink);
        Brush.FillCel(canvas, shape, face, 0.55f);
    }
}
