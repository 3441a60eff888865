/*
 * Draws a hand's poses from texts of points: Draw picks a pose, and Shape fills its outline and
 * draws the lines between the fingers over it. Outline joins the palm with the fingers that Finger
 * builds, and Outlines keeps the result for later drawings, with the palm's text as its key. Two
 * poses must therefore not share a palm text, or the second would appear with the first one's
 * fingers.
 */
using System.Collections.Concurrent;

namespace Builder.Characters;

/// <summary>
/// Hands of the tall figure. The wrist lies at 0,0 and the fingers point down, the thumb is on the left;
/// only a fist lies around the grip of what it holds. Fingers are drawn as one outline with lines between them.
/// </summary>
static class Hands
{
    /// <summary>Joining fingers takes longer than all other drawing: each hand is put together once.</summary>
    static readonly ConcurrentDictionary<string, SKPath> Outlines = [];

    public static void Draw(Ink ink, Hand hand, Tone tone)
    {
        switch (hand)
        {
            case Hand.Grip:
                Shape(ink, tone, "-24,-22! -30,0 -24,24! 22,28! 26,0 20,-26!",
                    ["-22,-23 0,-26 16,-23", "-25,-8 0,-11 21,-8", "-25,7 0,5 21,7", "-22,21 0,20 17,21"], 8.6f, 8,
                    "-28,-15 -4,-18 18,-15", "-30,0 -4,-3 22,0", "-28,14 -4,12 20,14");
                // The thumb is not part of the joined outline: drawn last, it gets its own contour
                // across the fingers. Unlike that outline, it is built anew for each drawing.
                ink.Cel(Finger("-22,-30 -2,-36 16,-26 20,-14", 9, 7), tone, 4, 2);
                break;
            case Hand.Offer:
                Shape(ink, tone, "-14,-8! -24,18 -24,44 -12,54 0,54 17,42 18,16 14,-8!",
                    ["-13,14 -33,30 -46,50 -52,60", "-11,40 -20,68 -21,92 -17,104", "-2,44 -5,78 -3,102 2,114", "7,42 11,72 16,94 22,104", "13,34 24,56 33,70 41,77"], 7.4f, 5,
                    "-6,48 -8,58", "3,48 3,60", "11,42 14,50");
                ink.Line("-10,18 -2,28 0,40", 2, Lines(tone));
                break;
            case Hand.Point:
                Shape(ink, tone, "-15,-8! -21,16 -20,46 -2,60 18,52 21,18 14,-8!", ["-11,40 -13,76 -11,112"], 8, 5.6f, "-3,40 -2,52 2,60", "6,40 8,50 10,56", "-20,44 -12,48 -4,42");
                ink.Cel(Finger("-16,14 -20,32 -4,42 8,40", 8, 6), tone, 4, 2);
                break;
            case Hand.Palm:
                Shape(ink, tone, "-15,-8! -24,14 -24,44 -12,52 0,54 19,44 20,14 14,-8!",
                    ["-14,12 -28,26 -34,46", "-12,42 -14,70 -12,94", "-3,44 -3,76 -1,102", "6,42 8,72 9,96", "14,38 17,60 18,80"], 7.6f, 5.6f,
                    "-8,46 -8,70 -7,88", "2,48 3,72 4,90", "10,44 12,62 13,78");
                break;
            // Any other value of Hand, a newly added one too, gets this hand.
            default:
                Shape(ink, tone, "-14,-8! -21,14 -22,38 -16,50 0,54 16,42 18,14 14,-8!",
                    ["-12,10 -25,30 -26,50 -20,62", "-10,40 -15,64 -13,82 -6,94", "-2,44 -4,70 0,92 6,101", "6,42 6,66 10,84 15,92", "12,36 14,54 17,68 21,75"], 7.6f, 5,
                    "-6,50 -8,70 -5,84", "2,52 2,70 6,86", "9,46 10,62 14,74");
                break;
        }
    }

    static void Shape(Ink ink, Tone tone, string palm, string[] fingers, float root, float tip, params string[] between)
    {
        // On simultaneous first use the outline may be computed more than once, but one path is
        // kept and shared, so it must not be altered afterwards.
        ink.Cel(Outlines.GetOrAdd(palm, _ => Outline(palm, fingers, root, tip)), tone, 7, 2.5f);
        // The union has no borders between the fingers, so these lines put them back.
        foreach (var line in between)
            ink.Line(line, 2.4f, Lines(tone), 0.4f, 0.2f);
    }

    static SKPath Outline(string palm, string[] fingers, float root, float tip)
    {
        var shape = Curve.Closed(palm);
        foreach (var finger in fingers)
            shape = shape.Op(Finger(finger, root, tip), SKPathOp.Union);
        return Curve.Ready(shape.Solid());
    }

    static SKPath Finger(string spine, float root, float tip)
    {
        var path = Curve.Open(spine);
        // The ovals round off both ends, with the radius tip at the last point and root at the
        // first, where the finger merges into the palm.
        return Curve.Tube(path, root, root, tip).Op(Shapes.Oval(path.LastPoint.X, path.LastPoint.Y, tip, tip), SKPathOp.Union)
            .Op(Shapes.Oval(path.GetPoint(0).X, path.GetPoint(0).Y, root, root), SKPathOp.Union);
    }

    static SKColor Lines(Tone tone) => tone.Shade.Mix(Palette.Ink, 0.6f);
}
