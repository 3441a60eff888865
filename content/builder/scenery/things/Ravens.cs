/*
 * Draws ravens from fixed outlines that are parsed once and shared by all calls. Flying, Far and
 * Perched each move and scale the canvas, fill the outlines and restore it, so the caller's state
 * is unchanged. Flying builds its bird from back to front: far wing, letter, body, near wing, eye.
 * Lit adds the bright rim to body and near wing, and without a rim colour the bird stays a plain
 * silhouette.
 */
namespace Builder.Scenery;

/// <summary>The guild's messengers: in flight with a letter, far away, or sitting on a post. All look left unless turned.</summary>
static class Ravens
{
    /// <summary>
    /// The outlines look left around their own origin, with the beak tip at x = -62 here. Both
    /// wings start near y = 0, the line about which Wing scales them.
    /// </summary>
    static readonly SKPath Body = Shapes.Path("M-62 3 C-54 -3 -51 -6 -47 -9 C-42 -17 -31 -18 -23 -13 C-8 -13 10 -9 26 2 C34 6 46 7 62 6 L55 12 L65 16 L52 19 L57 26 C40 27 22 23 8 17 C-8 18 -25 14 -33 5 C-41 4 -52 6 -62 3 Z");
    static readonly SKPath NearWing = Shapes.Path("M-18 -4 C-20 -30 -4 -58 28 -80 C30 -74 29 -69 27 -65 L40 -71 C40 -64 37 -59 34 -54 L47 -58 C46 -50 42 -45 38 -41 L49 -42 C46 -34 40 -29 35 -26 L43 -25 C36 -12 26 -4 14 2 Z");
    static readonly SKPath FarWing = Shapes.Path("M-16 -8 C-34 -24 -42 -46 -38 -74 C-32 -70 -29 -66 -28 -61 L-23 -72 C-18 -65 -16 -59 -16 -53 L-9 -62 C-4 -52 -4 -40 -4 -30 L2 -8 Z");
    static readonly SKPath Gliding = Shapes.Path("M-66 -18 C-46 -31 -19 -24 -6 -5 C-3 -10 3 -10 6 -5 C19 -24 46 -31 66 -18 C45 -18 27 -9 15 7 C10 13 6 15 0 25 C-6 15 -10 13 -15 7 C-27 -9 -45 -18 -66 -18 Z");
    static readonly SKPath Sitting = Shapes.Path("M-42 -60 C-33 -67 -28 -69 -23 -73 C-14 -84 4 -81 8 -68 C12 -55 25 -46 31 -29 C35 -16 39 -3 50 13 L39 11 L36 18 L26 8 C19 3 13 1 9 0 V6 H-12 L-9 -3 C-23 -10 -29 -25 -24 -42 C-23 -48 -24 -52 -26 -56 C-31 -57 -37 -58 -42 -60 Z");

    /// <summary>Beating its wings; a near one has a lit rim and may carry a letter. The beat goes from 1 (wings up) to -1.</summary>
    public static void Flying(SKCanvas canvas, float x, float y, float size, SKColor colour, SKColor? rim = null, bool right = false, bool letter = false, float beat = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Size 60 draws the outlines as they are written. A negative x scale mirrors the bird
        // about x, so it looks right without a second set of paths.
        canvas.Scale(right ? -size / 60 : size / 60, size / 60);
        // With a rim, the far wing gets a paler mix that sets it off from the body.
        Wing(canvas, beat, () => Brush.Fill(canvas, FarWing, rim is null ? colour : Colours.Mix(colour, Colours.Hex("#8a7ac0"), 0.4f)));
        if (letter)
            Letter(canvas, colour);
        // The body comes after the letter and hides the upper end of its string.
        Lit(canvas, Body, colour, rim, right);
        Wing(canvas, beat, () => Lit(canvas, NearWing, colour, rim, right));
        // The eye takes the rim's colour.
        if (rim is { } eye)
            Brush.Fill(canvas, Shapes.Oval(-39, -8, 2.2f, 2.2f), eye);
        canvas.Restore();
    }

    static void Wing(SKCanvas canvas, float beat, Action draw)
    {
        canvas.Save();
        // Squeezes the wing towards the body line: 1 leaves it raised, 0.5 halves its height, 0
        // makes it flat and -1 turns it downwards.
        canvas.Scale(1, beat);
        draw();
        canvas.Restore();
    }

    /// <summary>A small far silhouette.</summary>
    public static void Far(SKCanvas canvas, float x, float y, float size, SKColor colour, float tilt = -8)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(tilt);
        // The wings reach 66 to either side, so size 30 gives a span of 66 before the tilt.
        canvas.Scale(size / 60);
        Brush.Fill(canvas, Gliding, colour);
        canvas.Restore();
    }

    /// <summary>Sitting with its feet on the point, such as a statue on a post.</summary>
    public static void Perched(SKCanvas canvas, float x, float y, float size, Tone tone, bool right = false, float ink = 3, SKColor? inkColour = null)
    {
        // The feet lie at the origin of the outline, so they meet (x, y); the tail hangs as far as
        // 18 units below.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(right ? -size / 80 : size / 80, size / 80);
        // Multiplying by 80 / size undoes the scale, so the contour keeps its width on the canvas:
        // at size 40 an ink of 3 becomes 6 and is drawn as 3. The feather lines below have no such
        // correction and grow with the bird.
        Brush.Cel(canvas, Sitting, tone, 9, 4, ink * 80 / size, inkColour);
        Brush.Line(canvas, Shapes.Path("M-2 -46 C14 -40 22 -22 27 -2 M-6 -34 C6 -28 14 -16 18 -3"), tone.Light, 2.6f);
        Brush.Fill(canvas, Shapes.Oval(-14, -66, 3, 3), tone.Light);
        canvas.Restore();
    }

    static void Lit(SKCanvas canvas, SKPath shape, SKColor colour, SKColor? rim, bool right)
    {
        Brush.Fill(canvas, shape, colour);
        if (rim is not { } lit)
            return;
        Brush.Inside(canvas, shape, () =>
        {
            // Cutting out the moved shape leaves a thin rim on the side it moved away from. A
            // mirrored bird needs the opposite x shift, so that the light still comes from the
            // upper left on the canvas.
            canvas.ClipPath(Shapes.Moved(shape, right ? -2.6f : 2.6f, 2.6f), SKClipOperation.Difference, true);
            Brush.Fill(canvas, shape, lit);
        });
    }

    static void Letter(SKCanvas canvas, SKColor colour)
    {
        // String, paper, flap and seal lie over each other in this order; the seal sits at (9,
        // 37), where the flap's two lines meet.
        Brush.Line(canvas, Shapes.Path("M4 14 L8 26"), colour, 3);
        Brush.Fill(canvas, Shapes.Path("M-10 27 L24 22 L27 43 L-7 48 Z"), Palette.Paper);
        Brush.Line(canvas, Shapes.Path("M-10 27 L9 37 L24 22"), Colours.Hex("#b98d5f"), 2);
        Brush.Fill(canvas, Shapes.Oval(9, 37, 4.4f, 4.4f), Palette.Coral);
    }
}
