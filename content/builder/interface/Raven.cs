/*
 * Paints the raven in a space of its own where the breast is 0,0, y grows downwards and 400 units
 * make the width. Draw moves and scales the canvas into that space, strokes one common rim round
 * feathers, body and beak, and then paints the parts from back to front: throat, feathers, arms,
 * beak, body, eye, lantern. The order is what hides roots and joints, since each later part covers
 * the one before. Wings builds the feathers as ready paths, and Piece gives nearly all parts the
 * same ink edge and light.
 */
namespace Builder.Interface;

/// <summary>The guild's messenger with open wings, a lantern in its beak. 400 units wide around its breast.</summary>
public static class Raven
{
    /// <summary>
    /// The far feathers are Dark with Bright light and the near ones Bright with Rim light, so each
    /// layer stands out from the one behind by a single step.
    /// </summary>
    static readonly SKColor Dark = SKColor.Parse("#2b3564"), Bright = SKColor.Parse("#4a5aa3"), Rim = SKColor.Parse("#8fa3ea");

    /// <summary>
    /// Measured from the breast: the head reaches up to -115 and the body ends flat at 56. The
    /// short steps back and forth on the left make the ragged edge of the plumage.
    /// </summary>
    const string Body = "M-22 -100Q-10 -115 10 -115Q33 -113 37 -88Q40 -62 54 -34Q72 0 64 56H-64Q-72 16 -48 -14L-35 -14L-44 -28L-30 -30L-38 -44L-24 -46L-31 -59L-18 -61L-24 -71L-12 -73L-14 -82L-36 -85L-24 -89L-42 -93L-26 -95L-40 -101Z";
    const string Crown = "M-40 -101L-22 -100Q-10 -115 10 -115Q26 -114 33 -100Q18 -108 2 -104Q-10 -101 -18 -93L-26 -95Z";
    const string UpperBeak = "M-14 -104Q-44 -107 -66 -97Q-84 -88 -90 -72Q-76 -82 -58 -83L-10 -83Z";
    const string BeakLight = "M-14 -104Q-44 -107 -66 -97Q-78 -91 -85 -81Q-62 -95 -14 -96Z";
    const string LowerBeak = "M-10 -82L-60 -82Q-70 -80 -76 -74Q-50 -68 -12 -72Z";
    /// <summary>
    /// Drawn for the right side only, with x from 20 upwards; Mirrored makes the left one from the
    /// same data.
    /// </summary>
    const string Arm = "M20 -34Q60 -46 100 -68Q114 -74 113 -62Q98 -44 70 -30Q44 -16 22 -6Z";
    const string ArmLight = "M20 -34Q60 -46 100 -68Q110 -72 112 -66Q70 -42 20 -26Z";

    public static void Draw(SKCanvas canvas, SKPoint breast, float width)
    {
        canvas.Save();
        // The move must come before the scale, or the breast point would itself be multiplied by
        // width / 400.
        canvas.Translate(breast.X, breast.Y);
        canvas.Scale(width / 400);
        var feathers = Wings();
        using var body = Shapes.Path(Body);
        using var upperBeak = Shapes.Path(UpperBeak);
        using var lowerBeak = Shapes.Path(LowerBeak);
        // Three strokes of falling width leave nested rims: at 16, 10 and 6 units some 3 of ink
        // stay visible outside 2 of gold, with ink again within. Each width runs over all shapes
        // before the next begins, so the rims melt into one outline instead of crossing where
        // shapes overlap.
        foreach (var (line, colour) in ((float, SKColor)[])[(16, Palette.Ink), (10, Palette.Gold), (6, Palette.Ink)])
            foreach (var shape in (SKPath[])[.. feathers.Select(feather => feather.Shape), body, upperBeak, lowerBeak])
                Brush.Line(canvas, shape, colour, line);
        // Closes the gap between beak and breast with ink; it has to come before the beak and the
        // body, which cover its edges.
        using var throat = Shapes.Polygon(new(-10, -76), new(-40, -72), new(-44, -40), new(-40, 0));
        Brush.Fill(canvas, throat, Palette.Ink);
        // The order of the list is the order of painting, so the near row of a side lies over its
        // far row.
        foreach (var (shape, lit, near) in feathers)
            Piece(canvas, shape, near ? Bright : Dark, lit, near ? Rim : Bright);
        // The arms come after the feathers because they cover the roots, which lie along the same
        // slanting line.
        foreach (var side in (float[])[-1, 1])
            Piece(canvas, Mirrored(Arm, side), Bright, Mirrored(ArmLight, side), Rim);

        Piece(canvas, lowerBeak, SKColor.Parse("#5d6aa6"));
        Piece(canvas, upperBeak, SKColor.Parse("#4c588c"), Shapes.Path(BeakLight), SKColor.Parse("#a9b7ea"));
        // The body follows the beak so that the head covers the root of the beak.
        Piece(canvas, body, Dark, Shapes.Path(Crown), Rim);
        foreach (var (x, y) in ((float, float)[])[(-22, 0), (4, -10), (30, 0), (-10, -32), (18, -36)])
        {
            // A small hanging curve, 18 wide and 14 high; for 4, -10 it runs from -5, -16 through
            // its lowest point 4, -2 to 13, -16.
            using var down = Shapes.Path(FormattableString.Invariant($"M{x - 9} {y - 6}Q{x - 6} {y + 6} {x} {y + 8}Q{x + 6} {y + 6} {x + 9} {y - 6}"));
            Brush.Line(canvas, down, Bright, 3);
        }
        Eye(canvas, new(-3, -91));
        Lantern(canvas, new(-78, -78));
        canvas.Restore();
    }

    /// <summary>An inked shape with its lit part.</summary>
    static void Piece(SKCanvas canvas, SKPath shape, SKColor colour, SKPath? lit = null, SKColor light = default)
    {
        // The fill covers the inner half of this line, so about 1.75 units of ink remain outside.
        // The lit part gets neither ink nor a clip and must therefore be drawn to fit within the
        // shape.
        Brush.Line(canvas, shape, Palette.Ink, 3.5f);
        Brush.Fill(canvas, shape, colour);
        if (lit != null)
            Brush.Fill(canvas, lit, light);
    }

    /// <summary>
    /// Discs from large to small, each leaving a ring of the one below: 2.5 units of ink around the
    /// gold, then 2.4 of gold around the pupil. The shine sits up and to the left.
    /// </summary>
    static void Eye(SKCanvas canvas, SKPoint middle)
    {
        using var lid = Shapes.Circle(middle, 7.5f);
        Brush.Fill(canvas, lid, Palette.Ink);
        using var iris = Shapes.Circle(middle, 5);
        Brush.Fill(canvas, iris, Palette.Gold);
        using var pupil = Shapes.Circle(middle, 2.6f);
        Brush.Fill(canvas, pupil, Palette.Ink);
        using var shine = Shapes.Circle(new(middle.X - 2, middle.Y - 2), 1.5f);
        Brush.Fill(canvas, shine, SKColors.White);
    }

    /// <summary>
    /// A side of 1 keeps the data as it is, -1 flips it about the middle line of the body. The
    /// result is a new path.
    /// </summary>
    static SKPath Mirrored(string data, float side)
    {
        var path = new SKPath();
        Shapes.Path(data).Transform(SKMatrix.CreateScale(side, 1), path);
        return path;
    }

    /// <summary>
    /// Both paths already lie in the raven's space; Near chooses the pair of colours in Draw.
    /// </summary>
    sealed record Feather(SKPath Shape, SKPath Lit, bool Near);

    /// <summary>Two rows of feathers a side: long ones from the wrist outwards, short ones over them.</summary>
    static List<Feather> Wings()
    {
        var feathers = new List<Feather>();
        foreach (var side in (float[])[-1, 1])
        {
            // Counts down so that the steep, short feathers by the body come first and the long
            // outer ones lie on top. At i = 8 the root is 34, -14, the length 78 and the angle 70
            // degrees; at i = 0 they are 94, -54, 150 and -34, which points above the horizon.
            for (var i = 8; i >= 0; i--)
                feathers.Add(Blade(side, 34 + 7.5f * (8 - i), -14 - 5 * (8 - i), 150 - 9 * i, -34 + 13f * i, 15, false));
            // The same fan with shorter blades, from 50 long at 66 degrees to 74 long at -30.
            for (var i = 6; i >= 0; i--)
                feathers.Add(Blade(side, 26 + 9 * (6 - i), -16 - 5.5f * (6 - i), 74 - 4 * i, -30 + 16f * i, 13, true));
        }
        return feathers;
    }

    /// <summary>A feather from a root, at an angle below the horizon, away from the body.</summary>
    static Feather Blade(float side, float x, float y, float length, float degrees, float half, bool near)
    {
        // Turn, then move to the root, then mirror. The mirror has to be last so that it flips the
        // root as well: 94, -54 becomes -94, -54 on the left side.
        var matrix = SKMatrix.CreateRotationDegrees(degrees).PostConcat(SKMatrix.CreateTranslation(x, y)).PostConcat(SKMatrix.CreateScale(side, 1));
        // Both outlines share the root corner, the upper edge and the tip; the lit one returns
        // higher up, which leaves the lower part of the blade in shade.
        return new(
            Moved($"M0 {-half * 0.5f}Q{length * 0.6f} {-half * 1.3f} {length} {half * 0.1f}Q{length * 0.7f} {half * 1.1f} 0 {half * 0.7f}Z"),
            Moved($"M0 {-half * 0.5f}Q{length * 0.6f} {-half * 1.3f} {length} {half * 0.1f}Q{length * 0.6f} {-half * 0.55f} 0 {-half * 0.05f}Z"),
            near);

        SKPath Moved(FormattableString data)
        {
            // Invariant formatting keeps the decimal point. With a decimal comma, -7.5 would be
            // read as two numbers and the path would go wrong.
            var path = new SKPath();
            Shapes.Path(FormattableString.Invariant(data)).Transform(matrix, path);
            return path;
        }
    }

    /// <summary>
    /// Everything hangs from the hook: the ring spans -1 to 13 below it, the body 14 to 50. The
    /// glow comes first so that it stays behind the metal.
    /// </summary>
    static void Lantern(SKCanvas canvas, SKPoint hook)
    {
        Brush.Glow(canvas, new(hook.X, hook.Y + 34), 56, SKColor.Parse("#ffd98a").WithAlpha(190));
        using var ring = Shapes.Circle(new(hook.X, hook.Y + 6), 7);
        Brush.Line(canvas, ring, Palette.Ink, 6);
        Brush.Line(canvas, ring, Palette.Gold, 2.5f);
        using var body = Shapes.Path(FormattableString.Invariant($"M{hook.X - 9} {hook.Y + 14}H{hook.X + 9}L{hook.X + 15} {hook.Y + 24}L{hook.X + 11} {hook.Y + 50}H{hook.X - 11}L{hook.X - 15} {hook.Y + 24}Z"));
        Brush.Line(canvas, body, Palette.Ink, 6);
        Brush.Fade(canvas, body, SKColor.Parse("#fff6cf"), SKColor.Parse("#ffc65c"));
        // Two closed pieces in one path: the roof at 13 to 24 and the foot at 48 to 53 below the
        // hook.
        using var cap = Shapes.Path(FormattableString.Invariant($"M{hook.X - 9} {hook.Y + 13}H{hook.X + 9}L{hook.X + 16} {hook.Y + 24}H{hook.X - 16}ZM{hook.X - 12} {hook.Y + 48}H{hook.X + 12}V{hook.Y + 53}H{hook.X - 12}Z"));
        Brush.Fill(canvas, cap, Tones.GoldShade);
    }
}
