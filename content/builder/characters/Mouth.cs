/*
 * Draws a mouth around 0,0, where the caller has already moved the ink. Draw chooses by mood: open
 * mouths go through Open, sorrow is a single line, and the remaining moods go to Rest, where the
 * features' own mouth decides. Talking only exchanges the mood; the caller applies it before Draw.
 * Details such as lips depend on ink.Large.
 */
namespace Builder.Characters;

/// <summary>The mouth of both figures, around its middle.</summary>
static class Mouth
{
    static readonly SKColor Inner = SKColor.Parse("#8f3447");
    static readonly SKColor Tongue = SKColor.Parse("#f08a86");
    static readonly SKColor Lips = SKColor.Parse("#d9606a");

    /// <summary>The mouth that a mood's own one changes with while it talks: an open one closes, a closed one opens.</summary>
    public static Mood Talking(Mood mood) => mood switch
    {
        Mood.Happy or Mood.Amazed => Mood.Calm,
        Mood.Angry or Mood.Hurt => Mood.Sad,
        _ => Mood.Amazed,
    };

    public static void Draw(Ink ink, Mood mood, Features features, SKColor line)
    {
        switch (mood)
        {
            case Mood.Happy:
                // Teeth need the large figure here, while the tongue shows at both sizes.
                Open(ink, line, "-17,-5! ^0.06 17,-6! 11,9 -2,14 -12,8", ink.Large ? "-20,-9! 20,-9! 18,-2! 0,1 -18,-1!" : null, true);
                break;
            case Mood.Angry:
                Open(ink, line, "-16,-3! 0,-7 17,-5! 14,9 0,6 -14,10", "-18,-9! 18,-9! 16,0! -15,1!");
                break;
            case Mood.Hurt:
                Open(ink, line, "-12,4! -4,-5 6,-5 13,3! 6,7 -5,8");
                break;
            case Mood.Sad:
                ink.Line("-11,3 -2,-2 10,3", 3.2f, line, 0.4f, 0.3f);
                break;
            case Mood.Amazed:
                Open(ink, line, "0,-7 7,2 0,11 -7,2", null, ink.Large);
                break;
            default:
                Rest(ink, features, line);
                break;
        }
    }

    /// <summary>
    /// The order matters: the teeth cover the tongue, and the edge comes last to cover the rim of
    /// the clipped shapes.
    /// </summary>
    static void Open(Ink ink, SKColor line, string shape, string? teeth = null, bool tongue = false)
    {
        var mouth = Curve.Closed(shape);
        ink.Flat(mouth, Inner);
        // The tongue's oval reaches down to y 21.5, lower than the mouths that show it, so it has
        // to be clipped.
        ink.Inside(mouth, () =>
        {
            if (tongue)
                ink.Flat(Shapes.Oval(0, 14, 11, 7.5f), Tongue);
            if (teeth != null)
                ink.Flat(teeth, SKColors.White);
        });
        ink.Edge(mouth, line, ink.Large ? 1.9f : 2.4f);
    }

    static void Rest(Ink ink, Features features, SKColor line)
    {
        // A grin is an open mouth even at rest, so it returns before the lips and the closed line.
        if (features.Mouth == "grin")
        {
            Open(ink, line, "-15,-4! ^0.1 16,-7! 12,5 1,9 -10,6", "-18,-10! 18,-12! 15,0! 0,3 -14,1!", ink.Large);
            return;
        }
        if (ink.Large && !features.Male)
            ink.Flat("-9,0! -2,2 8,0! 4,8 -3,8.5", Lips.WithAlpha(72));
        // A mouth with another name gets the last line, a slight smile.
        ink.Line(features.Mouth switch
        {
            "smirk" => "-12,2 -3,3 8,0 18,-7",
            "still" => "-11,0 -2,1.6 3,0.6 12,0",
            _ => "-14,-2 -5,2.6 7,1.6 15,-4",
        }, 3.2f, line, 0.3f, 0.2f);
        if (ink.Large)
            ink.Line("-4,12 1,13.2 6,12", 1.8f, line.WithAlpha(90));
    }
}
