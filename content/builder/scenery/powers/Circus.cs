/*
 * Draws the pieces of a circus act, each around the origin. The painters are private and are
 * reached through All, which pairs a name with an action that needs nothing but the canvas.
 * Costume draws two animals from one body of code, so All wraps it in lambdas that settle the
 * flag. Inside each painter the order of the calls decides what lies in front. The two tones are
 * shared: Hide is the giraffe's skin and also the lion's jaws.
 */
using static Builder.Scenery.Contoured;

namespace Builder.Scenery;

/// <summary>What those bring along who live on applause.</summary>
static class Circus
{
    static readonly Tone Felt = new("#c8d4f0", "#8e9ccc", "#6470a4"), Hide = new("#fff0b4", "#f0c45c", "#c08838");

    public static readonly (string Name, Action<SKCanvas> Paint)[] All =
        [("lion", Lion), ("ropes", Ropes), ("bar", Bar), ("elephant", canvas => Costume(canvas, isElephant: true)), ("giraffe", canvas => Costume(canvas, isElephant: false))];

    /// <summary>The head of a dancing lion, which looks to the left.</summary>
    static void Lion(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Oval(10, 6, 78, 76), Ink);
        // Eleven balls of 21 form the mane on a ring of about 64. Neighbours are some 36 apart,
        // less than the 42 of two radii, so they overlap and leave no gaps.
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            Ball(canvas, 10 + cos * 64, 4 + sin * 62, 21, 21, Cream, 6, 3);
        }
        Ball(canvas, 8, -4, 66, 58, Lacquer, 12, 5);
        Cel(canvas, "M4 -60 C-4 -84 12 -98 22 -92 C12 -84 20 -74 22 -60 Z", Tone.Gold, 4, 2);
        Cel(canvas, "M-84 24 C-80 2 -30 0 20 10 C30 22 20 32 8 34 C-30 30 -60 34 -84 24 Z", Hide, 6, 3);
        Cel(canvas, "M-70 54 C-40 50 -10 48 14 38 C24 54 0 80 -34 80 C-56 78 -68 68 -70 54 Z", Hide, 6, 3);
        Brush.Fill(canvas, Shapes.Path("M-66 33 C-30 34 0 34 14 32 L12 40 C-10 48 -40 50 -66 52 Z"), SKColor.Parse("#7a1430"));
        // The teeth are a zigzag between y 33 and about 43, filled over the dark mouth, so they
        // have to follow it.
        Brush.Fill(canvas, Shapes.Through(-62, 33, -54, 44, -46, 33, -38, 43, -30, 33, -22, 42, -14, 33, -6, 41, 2, 33), SKColors.White);
        Ball(canvas, -62, 8, 13, 10, new("#c8ffd8", "#3cb878", "#1c7a54"), 4, 2);
        foreach (var (x, size) in new[] { (-32f, 17f), (20f, 19f) })
        {
            Ball(canvas, x, -20, size, size * 1.05f, Cream, 4, 0);
            Brush.Fill(canvas, Shapes.Oval(x - 5, -18, size * 0.5f, size * 0.56f), Ink);
            Brush.Fill(canvas, Shapes.Oval(x - 9, -23, 4, 4), SKColors.White);
        }
        Cel(canvas, "M-54 -40 C-44 -52 -26 -50 -14 -40 C-26 -38 -42 -38 -54 -34 Z M0 -44 C10 -56 32 -54 44 -40 C28 -42 14 -40 0 -36 Z", Cream, 3, 0, 3);
    }

    /// <summary>The two ropes of a trapeze, which the effect draws out in length.</summary>
    static void Ropes(SKCanvas canvas)
    {
        // Bar puts its gold balls at the same -40 and 40, so the two methods have to be changed
        // together.
        foreach (var x in new[] { -40f, 40 })
        {
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} -104 V104")), Ink, 10);
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{x} -104 V104")), SKColor.Parse("#e8c890"), 5);
        }
    }

    static void Bar(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Block(-62, -7, 124, 14, 6), Lacquer, 4, 2, 5, Ink);
        foreach (var x in new[] { -40f, 40 })
            Ball(canvas, x, 0, 9, 9, Tone.Gold, 3, 2);
    }

    /// <summary>One man as an animal of the parade; his boots and his face show.</summary>
    static void Costume(SKCanvas canvas, bool isElephant)
    {
        // Legs and boots come before the body, which covers the tops at y 44. A boot reaches 20 to
        // the left of x but 10 to the right, so the toes point left.
        foreach (var x in new[] { -12f, 40 })
        {
            Cel(canvas, FormattableString.Invariant($"M{x - 10} 44 H{x + 10} V78 H{x - 10} Z"), isElephant ? Felt : Hide, 4, 2);
            Cel(canvas, FormattableString.Invariant($"M{x - 20} 92 C{x - 20} 80 {x - 10} 76 {x + 10} 76 V92 Z"), Tone.Leather, 4, 2);
        }
        if (isElephant)
        {
            Brush.Line(canvas, Shapes.Path("M76 14 C90 18 90 34 84 44"), Ink, 8);
            Ball(canvas, 24, 18, 56, 42, Felt, 10, 4);
            Cel(canvas, "M-2 -22 C20 -32 40 -30 56 -18 L52 22 H4 Z", Lacquer, 6, 3);
            Brush.Line(canvas, Shapes.Path("M4 20 H52"), Tone.Gold.Flat, 6);
            // The trunk goes before the head, which hides its root, and the ear goes last.
            Cel(canvas, "M-78 -8 C-92 14 -96 40 -84 56 C-74 60 -68 52 -72 46 C-76 34 -70 16 -58 8 Z", Felt, 5, 3);
            Ball(canvas, -42, -14, 38, 36, Felt, 8, 4);
            Ball(canvas, -8, -16, 22, 30, Felt, 6, 3);
        }
        else
        {
            Ball(canvas, 24, 26, 50, 30, Hide, 8, 4);
            Cel(canvas, "M-30 34 C-34 4 -40 -30 -46 -56 H-20 C-14 -32 -4 -10 12 2 C24 12 4 38 -12 40 C-22 40 -30 38 -30 34 Z", Hide, 6, 3);
            // The horns start at y -78, and the head drawn next covers their feet.
            Brush.Line(canvas, Shapes.Path("M-38 -78 V-94 M-24 -78 V-94"), Ink, 7);
            Cel(canvas, "M-84 -50 C-84 -66 -58 -82 -34 -82 C-14 -80 -10 -56 -22 -48 C-40 -42 -80 -38 -84 -50 Z", Hide, 6, 3);
            foreach (var (x, y, size) in new[] { (4f, 22f, 10f), (30f, 14f, 9f), (50f, 32f, 9f), (22f, 40f, 8f), (-22f, -26f, 6f), (-14f, -4f, 7f) })
                Brush.Fill(canvas, Shapes.Oval(x, y, size, size * 0.8f), SKColor.Parse("#b0642c"));
        }
        var (eyeX, eyeY) = isElephant ? (-56f, -26f) : (-48f, -66f);
        Brush.Fill(canvas, Shapes.Oval(eyeX, eyeY, 5, 6), Ink);
        // The man's face comes after the animal, so that it shows on top: by the elephant's trunk,
        // or at the foot of the giraffe's neck. Eyes and smile are offsets from it; for the
        // elephant the smile runs from (-50, 7) to (-38, 7).
        var (faceX, faceY) = isElephant ? (-44f, 2f) : (-24f, 8f);
        Ball(canvas, faceX, faceY, 14, 13, Tone.Warm, 3, 0, 3);
        Brush.Fill(canvas, Shapes.Ovals([(faceX - 5, faceY - 2, 1.8f, 2.6f), (faceX + 4, faceY - 2, 1.8f, 2.6f)]), Ink);
        Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M{faceX - 6} {faceY + 5} Q{faceX} {faceY + 10} {faceX + 6} {faceY + 5}")), Ink, 2.4f);
    }
}
