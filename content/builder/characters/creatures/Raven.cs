/*
 * Paints a round raven as seven parts, with the body's pivot 116 above the ground point and the
 * rest hung on it. Parts captures mood and line width, and each action makes its Ink when it gets
 * a canvas. Leg and Wing each serve both sides, the far wing by mirroring. The letter bag belongs
 * to Body, so it goes wherever the trunk goes.
 */
namespace Builder.Characters;

/// <summary>The guild's messenger: a raven as round as a ball, with a letter bag.</summary>
static class Raven
{
    static readonly Tone Feathers = new("#8f9ad6", "#4a5085", "#343763");

    public static List<Part> Parts(Mood mood, float line)
    {
        Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, line));
        return
        [
            new("tail", "body", new(80, 24), On(ink =>
            {
                ink.Cel("-10,-22! 40,-40 96,-34! 74,-16! 106,4! 74,10! 88,38! 40,34 0,30!", Feathers, 9, 4);
                ink.Line("10,0 50,-12 74,-16", 3);
            })),
            new("leg-far", "body", new(-26, 92), On(Leg)),
            new("leg-near", "body", new(28, 92), On(Leg)),
            new("wing-far", "body", new(-86, 0), On(ink => ink.At(0, 0, 0, -1, 1, () => Wing(ink)))),
            new("body", null, new(0, -116), On(Body)),
            new("face", "body", new(-22, -14), On(ink => Face(ink, mood))),
            new("wing-near", "body", new(82, 0), On(Wing)),
        ];
    }

    static void Leg(Ink ink) => ink.Cel("-5,-6! -6,12! -28,22! -12,26! -2,20! 6,28! 12,18! 24,22! 7,10! 6,-6!", Tone.Gold, 3, 1);

    /// <summary>
    /// Drawn for the right side; a scale of -1 in Parts turns it over for wing-far, so a change to
    /// these points shows on both wings.
    /// </summary>
    static void Wing(Ink ink)
    {
        ink.Cel("-14,-26! 22,-30 52,0 58,56! 40,46! 34,74! 16,56! 2,72! -12,40 -20,6!", Feathers, 8, 4);
        ink.Line("10,6 24,26 32,52", 3);
        ink.Line("-4,12 4,32 8,52", 3);
    }

    static void Body(Ink ink)
    {
        // The crest goes first: its root at -90 then disappears behind the ball, whose top is at
        // -103.
        ink.Cel("-16,-90! -34,-128 -64,-142! -24,-148 -4,-122! 4,-156 38,-168! 28,-138 30,-90!", Feathers, 6, 3);
        ink.Cel("-100,8 -94,-48 -52,-92 0,-103 54,-91 95,-46 103,12 86,64 42,96 -6,102 -56,92 -88,58", Feathers, 20, 5, 1, () =>
        {
            ink.Flat("-110,44! -88,10! -70,30! -50,6! -28,28! -6,8! 16,30! 38,12! 56,40! 70,34! 60,80 0,120 -70,110", SKColor.Parse("#e9e6f2"));
            ink.Flat("50,110! 70,30! 60,60 20,90 -20,100!", SKColor.Parse("#b9b3d6"));
            ink.Flat("-74,-52 -50,-80 -16,-90 -40,-70", Feathers.Light);
        });
        // Strap, letter, pouch and flap must keep this order: the pouch covers the letter's lower
        // edge and the flap covers the pouch's rim, so that the letter seems to stick out.
        ink.Cel(Curve.Tube("-84,-2 -10,58 74,60", 7, 7, 7), Tone.Leather, 4, 2);
        ink.Cel("46,34! 34,6! 78,-6! 88,28!", Tone.Of("#fffaf0"), 5, 2);
        ink.Cel("26,36! 30,88 90,84! 96,26!", Tone.Leather, 9, 3);
        ink.Cel("24,32! 36,58 66,66 98,46! 96,22!", Tone.Of("#9a6a4c"), 6, 3);
        ink.Cel(Shapes.Oval(64, 60, 8, 8), Tone.Of("#ee6a56"), 3, 2);
    }

    static void Face(Ink ink, Mood mood)
    {
        // Gold is passed for the closed eye because Eye would otherwise stroke the Happy and Hurt
        // shapes in Palette.Ink, which is hard to see on dark feathers.
        Creature.Eye(ink, -36, -18, 19, SKColor.Parse("#f0b64a"), mood, -1, Tone.Gold.Light);
        Creature.Eye(ink, 38, -18, 22, SKColor.Parse("#f0b64a"), mood, 1, Tone.Gold.Light);
        ink.Flat(Shapes.Oval(-50, 10, 12, 7), Palette.Coral.WithAlpha(150));
        ink.Flat(Shapes.Oval(62, 12, 14, 7), Palette.Coral.WithAlpha(150));
        // The open mouth is painted before the beak, so only its lower part shows beneath it. Calm
        // has no mouth and Amazed has one, so the swap that Creature.Twitching makes between them
        // for Talk opens or shuts the beak.
        if (mood is Mood.Happy or Mood.Angry or Mood.Amazed)
            ink.Cel("-20,10! -14,34 4,36 14,10!", Tone.Of("#b8434a"), 0, 0);
        ink.Cel("-30,6! -14,-14 6,-14 24,6! 2,12 -10,24!", Tone.Gold, 7, 3);
    }
}
