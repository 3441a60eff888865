/*
 * Draws a hovering bat as four separate parts, each in coordinates around its own pivot. Parts
 * only builds the list; the shapes are painted later, when a part's action receives a canvas. The
 * wings and the face hang on the body, whose pivot lies 250 above the ground point, and the mood
 * reaches the face alone.
 */
namespace Builder.Characters;

/// <summary>A night bat that hovers; its wings beat by turning.</summary>
static class Bat
{
    static readonly Tone Fur = new("#b99ae0", "#7a5aa8", "#533c82");
    static readonly Tone Skin = new("#f2a0b4", "#d0668c", "#96436f");

    public static List<Part> Parts(Mood mood, float line)
    {
        // Each run makes a fresh Ink on the given canvas, while mood and line stay as they were
        // when Parts was called.
        Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, line));
        return
        [
            new("wing-far", "body", new(-50, -6), On(ink => ink.At(0, 0, 0, -0.88f, 1, () => Wing(ink)))),
            new("wing-near", "body", new(52, -6), On(Wing)),
            new("body", null, new(0, -250), On(Body)),
            new("face", "body", new(-12, -6), On(ink => Face(ink, mood))),
        ];
    }

    /// <summary>
    /// One drawing serves both sides. The far wing is mirrored and narrowed to 0.88, so its tip at
    /// 176 lands at about -50 - 155 = -205 from the body, the near one at 52 + 176 = 228.
    /// </summary>
    static void Wing(Ink ink)
    {
        ink.Cel("-6,-14! 40,-70 96,-116! 104,-92 158,-76 176,6! 150,-16 128,-8 116,34! 96,8 76,14 62,50! 44,26 20,24 -6,34!", Skin, 14, 0);
        ink.Cel(Curve.Tube("0,0 50,-56 98,-104", 11, 8, 4), Fur, 4, 2);
        ink.Line("98,-100 146,-56 172,0", 6, Fur.Shade, 0.9f, 0.3f);
        ink.Line("96,-98 112,-30 116,28", 6, Fur.Shade, 0.9f, 0.3f);
        ink.Line("92,-92 76,-20 63,44", 6, Fur.Shade, 0.9f, 0.3f);
    }

    static void Body(Ink ink)
    {
        // Feet and ears come before the trunk, which then covers their roots.
        ink.Cel("-14,58! -22,84! -10,78! -6,90! 4,76! 10,56!", Skin, 3, 1);
        ink.Cel("22,56! 18,84! 28,76! 36,88! 42,72! 44,50!", Skin, 3, 1);
        // A side of -1 flips the ear, so both tips lean outwards: to -34 - 26 = -60 on the left
        // and to 36 + 26 = 62 on the right.
        foreach (var (x, side) in new[] { (-34, -1), (36, 1) })
            ink.At(x, -44, 0, side, 1, () => ink.Cel("-26,6! -16,-60 26,-106! 44,-56 26,18!", Fur, 8, 4, 1, () => ink.Flat("-12,4! -4,-46 22,-80! 30,-46 14,14!", Skin.Flat)));
        ink.Cel("-70,0! -80,-22! -62,-38 -30,-62! -16,-56! 0,-72! 14,-56! 30,-64! 62,-36 82,-20! 70,2! 78,24! 58,38 30,62! 14,56! 0,74! -14,58! -32,64! -58,38 -76,24!", Fur, 15, 5, 1,
            () => ink.Flat("-40,70! -44,36! -28,40! -16,26! 0,38! 14,26! 26,40! 40,32! 40,80!", SKColor.Parse("#e9dcf2")));
    }

    static void Face(Ink ink, Mood mood)
    {
        // A calm bat gets the angry lid. The swap touches Calm only, so the Hurt that
        // Creature.Twitching gives for a blink still shuts the eyes.
        Creature.Eye(ink, -28, -6, 16, SKColor.Parse("#f5d04a"), mood == Mood.Calm ? Mood.Angry : mood, -1);
        Creature.Eye(ink, 28, -6, 18, SKColor.Parse("#f5d04a"), mood == Mood.Calm ? Mood.Angry : mood, 1);
        ink.Flat("-6,10! 0,5 6,10! 0,15!", Palette.Ink);
        ink.Cel("-22,18! 0,24 24,17! 14,36 -12,36", Tone.Of("#8f2f55"), 0, 0);
        ink.Flat("-16,20! -10,33! -5,22!", SKColors.White);
        ink.Flat("8,22! 13,33! 19,19!", SKColors.White);
    }
}
