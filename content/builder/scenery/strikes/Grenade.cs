/*
 * Paints one still picture from back to front: lever and neck, then the shell, which overlaps the
 * neck, then grooves, ring and shine. The canvas stays turned afterwards, so a caller that goes on
 * drawing must save and restore it.
 */
namespace Builder.Scenery;

/// <summary>A round hand grenade with its lever, in a field of 100 x 100 around the origin.</summary>
static class Grenade
{
    static readonly Tone Shell = new("#a9c98a", "#5d8a58", "#355a48"), Steel = new("#ffffff", "#c3cbe0", "#7a84aa");

    public static void Paint(SKCanvas canvas)
    {
        canvas.RotateDegrees(-14);
        Brush.Cel(canvas, Shapes.Path("M8 -32 C30 -36 44 -22 42 2 L33 2 C33 -14 26 -22 10 -22 Z"), Steel, 4, 2, 3.4f);
        Brush.Cel(canvas, Shapes.Block(-14, -40, 26, 20, 4), Steel, 5, 2.5f, 3.4f);
        var shell = Shapes.Path("M-32 8 C-32 -16 -18 -24 0 -24 C18 -24 32 -16 32 8 C32 32 18 44 0 44 C-18 44 -32 32 -32 8 Z");
        Brush.Cel(canvas, shell, Shell, 11, 4, 3.4f);
        // The grooves run to x = -34 and 34, past the shell's 32, and the clip ends them at its
        // rim.
        Brush.Inside(canvas, shell, () => Brush.Line(canvas, Shapes.Path("M-34 2 Q0 10 34 2 M-34 22 Q0 30 34 22 M-11 -26 Q-16 10 -10 46 M11 -26 Q16 10 10 46"), Colours.Hex("#24423a"), 3.4f));
        // The wider ink line leaves 2.1 units showing on each side of the gold.
        Brush.Line(canvas, Shapes.Oval(-24, -34, 9, 9), Palette.Ink, 7.4f);
        Brush.Line(canvas, Shapes.Oval(-24, -34, 9, 9), Palette.Gold, 3.2f);
        Brush.Fill(canvas, Shapes.Oval(-17, -8, 5, 7), Colours.Hex("#e8ffd0"));
    }
}
