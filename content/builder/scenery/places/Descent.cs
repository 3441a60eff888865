/*
 * Paints an underground corridor as a strip that can be laid end to end, and apart from it a tall,
 * darker backdrop of the same masonry. Paint works from back to front: wall, two archways, floor,
 * then pillars, torches, chains and a shadow from the top. Opening draws an archway and calls the
 * method it is handed, Depths or Stairs, to fill the hole. What crosses the seam has to agree at x
 * 0 and x 960, which ties the pillars and the floor slabs to Width.
 */
namespace Builder.Scenery;

/// <summary>The long way down below the tower, as a strip that goes on at its other end: 960 wide, with the floor from 430 on.</summary>
static class Descent
{
    public const int Width = 960, Height = 580;
    const int Floor = 430;

    static readonly SKColor Line = SKColor.Parse("#181a3c");
    static readonly Tone Wall = new("#6a6fb4", "#444a88", "#2c3068");
    static readonly Tone Rock = new("#8d93cc", "#5a60a0", "#383d78");
    static readonly Tone Path = new("#9aa0d4", "#666cab", "#41467f");

    public static void Paint(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 0, Width, Height), [Colours.Hex("#232758"), Colours.Hex("#4a5094"), Colours.Hex("#343a78")], [0, 0.6f, 1]);
        // The bricks stop 30 short of both ends, so no joint has to match across the seam; the
        // pillar stands there instead.
        Stone.Bricks(canvas, new(30, 20, 930, Floor - 20), 76, Wall, 5, 0.3f);
        Opening(canvas, 250, Depths);
        Opening(canvas, 722, Stairs);
        Ground(canvas);
        // The pillar on the seam is drawn at both ends.
        foreach (var x in new[] { 0f, 486f, Width })
            Pillar(canvas, x);
        foreach (var x in new[] { 91f, 567f })
            Torch(canvas, x, 190);
        foreach (var x in new[] { 402f, 874f })
            Chain(canvas, x);
        // This comes last so that the tops of pillars and chains sink into the dark together with
        // the wall. It has faded out at y 150.
        Brush.Fade(canvas, Shapes.Block(0, 0, Width, 150), [Colours.Hex("#10123a", 0.85f), Colours.Hex("#10123a", 0)]);
    }

    /// <summary>What lies behind lists and buttons: masonry that loses itself in the dark.</summary>
    public static void PaintDepth(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 1600), [Colours.Hex("#343a78"), Colours.Hex("#272b62"), Colours.Hex("#15173e")]);
        Stone.Bricks(canvas, new(-40, 0, 1000, 1600), 118, Wall.Toward("#272b62", 0.62f), 9, 0.34f);
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 1600), [Colours.Hex("#10123a", 0.25f), Colours.Hex("#10123a", 0.6f)]);
    }

    /// <summary>
    /// At x 0 the canvas keeps the right half of pillar and shadow, at 960 the left half, and the
    /// two halves meet when the strip repeats. The foot lies 26 below Floor, which sets the pillar
    /// in front of the wall.
    /// </summary>
    static void Pillar(SKCanvas canvas, float x)
    {
        Brush.Fill(canvas, Shapes.Oval(x + 12, Floor + 26, 66, 14), Line.WithAlpha(110));
        Stone.Pillar(canvas, x, 40, Floor + 26, 64, Rock, 3, Line, true);
    }

    static void Opening(SKCanvas canvas, float x, Action<SKCanvas, float> inside)
    {
        Brush.Cel(canvas, Stone.Arch(x, Floor, 236, 330), Rock, 12, 7, 3.5f, Line);
        var hole = Stone.Arch(x, Floor, 186, 296);
        Brush.Inside(canvas, hole, () => inside(canvas, x));
        // The outline follows the view so that it covers the edge where the view is cut off.
        Brush.Line(canvas, hole, Line, 4);
        foreach (var turn in new[] { -58f, -29f, 0f, 29f, 58f })
        {
            canvas.Save();
            // The joints of the arch stones are one short upright line turned about a point 212
            // above the floor. That is the outer height of 330 less half the width of 236, so the
            // lines point at the centre of the curve.
            canvas.RotateDegrees(turn, x, Floor - 212);
            Brush.Line(canvas, Shapes.Path($"M{x} {Floor - 330} V{Floor - 300}"), Line.WithAlpha(150), 4);
            canvas.Restore();
        }
    }

    /// <summary>Far below, lights of others who went down.</summary>
    static void Depths(SKCanvas canvas, float x)
    {
        Brush.Fade(canvas, Shapes.Block(x - 110, 100, 220, 340), [Colours.Hex("#0f1238"), Colours.Hex("#2a3a88"), Colours.Hex("#3f9ab0")]);
        Stone.Peaks(canvas, Floor, [(x - 50, 300, 70), (x + 56, 270, 80)], new("#3a58a0", "#263a80", "#182660"), 4);
        foreach (var (dx, y, size) in new[] { (-42f, 372f, 4f), (10f, 392f, 5f), (50f, 356f, 3.5f), (-12f, 340f, 3f), (70f, 398f, 4f) })
        {
            Brush.Shine(canvas, x + dx, y, size * 7, Colours.Hex("#ffd070"), 0.8f);
            Brush.Fill(canvas, Shapes.Oval(x + dx, y, size, size), Colours.Hex("#fff0b0"));
        }
    }

    static void Stairs(SKCanvas canvas, float x)
    {
        Brush.Fade(canvas, Shapes.Block(x - 110, 100, 220, 340), [Colours.Hex("#0f1238"), Colours.Hex("#242a66"), Colours.Hex("#5a4a8a")]);
        // Later steps cover earlier ones and leave a strip 23 high of each. The share of dark
        // falls from 0.62 on the first to 0.13 on the eighth, so the stairs grow lighter as they
        // go down to the right.
        for (var i = 0; i < 8; i++)
            Brush.Cel(canvas, Shapes.Block(x - 100 + i * 22, Floor - 168 + i * 23, 200, 200, 2), Rock.Toward("#14163c", 0.62f - i * 0.07f), 0, 5, 2.5f, Line);
        Brush.Shine(canvas, x - 66, 250, 100, Colours.Hex("#ffa860"), 0.55f);
    }

    static void Ground(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, Floor, Width, Height - Floor), [Path.Flat, Path.Shade]);
        Brush.Cel(canvas, Shapes.Block(-20, Floor - 10, Width + 40, 14), Rock, 0, 4, 3, Line);
        // The steps 120, 160 and 192 go into 960 exactly 8, 6 and 5 times, so a slab cut off at
        // the right edge goes on at the left. With shift 20 and step 192, a joint falls at 20 and
        // again at 980. A new step must divide Width as well.
        foreach (var (y, high, step, shift) in new[] { (Floor + 6f, 34f, 120f, 0f), (Floor + 42f, 46f, 160f, 70f), (Floor + 90f, 62f, 192f, 20f) })
            for (var x = shift - step; x < Width + step; x += step)
            {
                Brush.Cel(canvas, Shapes.Block(x + 4, y + 3, step - 8, high - 6, 9), Path.Toward("#2c3068", (y - Floor) / 400), 0, 3, 0);
                Brush.Line(canvas, Shapes.Block(x + 4, y + 3, step - 8, high - 6, 9), Line.WithAlpha(120), 2.5f);
            }
    }

    static void Torch(SKCanvas canvas, float x, float y)
    {
        Brush.Line(canvas, Shapes.Path($"M{x} {y - 66} V{y - 40}"), Line, 5);
        Sky.Lantern(canvas, x, y, 42, 1.5f);
        Brush.Shine(canvas, x, y + 20, 230, Colours.Hex("#ff9a50"), 0.5f);
        Brush.Shine(canvas, x, Floor + 40, 170, Colours.Hex("#ffb070"), 0.4f, 0.3f);
    }

    static void Chain(SKCanvas canvas, float x)
    {
        // Seven links of 17, set 20 apart, end at 137; the hook starts at 130 and so hangs in the
        // last one.
        for (var y = 0; y < 130; y += 20)
            Brush.Line(canvas, Shapes.Block(x - 4, y, 8, 17, 4), Line.WithAlpha(190), 3.5f);
        Brush.Line(canvas, Shapes.Path($"M{x} 130 q0 14 10 14 q10 0 8 -12"), Line.WithAlpha(190), 4.5f);
    }
}
