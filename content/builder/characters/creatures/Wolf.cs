/*
 * Paints a wolf from the side, facing left, as seven parts around a body pivot 142 above the
 * ground point. Parts captures mood and line width, and each action makes its Ink when a canvas
 * arrives. Leg and Hind take a tone, so one drawing gives a dark far limb and a lighter near one.
 * Head alone reads the mood, for its single eye.
 */
namespace Builder.Characters;

/// <summary>A grey wolf of the ruins, with teal marks that glimmer.</summary>
static class Wolf
{
    static readonly Tone Fur = new("#c3cde4", "#7d88a8", "#545c84");
    /// <summary>
    /// The first colour repeats the middle one of Fur and the others are darker too, so that the
    /// far legs and the far ear recede.
    /// </summary>
    static readonly Tone Far = new("#7d88a8", "#5d6588", "#434a6c");
    static readonly SKColor Pale = SKColor.Parse("#ece8ee");

    /// <summary>
    /// The far legs stand before the body in the list and the near ones after it. The pivots are
    /// matched to the lengths of the legs, so that the feet meet the ground: the near front sole
    /// lies at -142 + 30 + 114 = 2, the far one at -2, and the hind ones at -142 + 16 + 126 = 0.
    /// </summary>
    public static List<Part> Parts(Mood mood, float line)
    {
        Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, line));
        return
        [
            new("tail", "body", new(112, -26), On(ink => ink.Cel("-10,-20! 40,-40 70,-90 130,-112! 122,-84! 146,-70! 122,-50! 128,-26! 84,-4 40,24 0,26!", Fur, 14, 5, 1,
                () => ink.Flat("90,-120! 96,-84! 108,-80! 102,-60! 116,-52! 112,-20! 160,-20! 160,-120!", Pale)))),
            new("leg-front-far", "body", new(-76, 26), On(ink => Leg(ink, Far))),
            new("leg-back-far", "body", new(66, 16), On(ink => Hind(ink, Far))),
            new("body", null, new(0, -142), On(Body)),
            new("leg-back-near", "body", new(92, 16), On(ink => Hind(ink, Fur))),
            new("leg-front-near", "body", new(-46, 30), On(ink => Leg(ink, Fur))),
            new("head", "body", new(-86, -44), On(ink => Head(ink, mood))),
        ];
    }

    /// <summary>
    /// The pale sock is a plain block wider than the paw, from -50 to 20, and counts on Joined to
    /// keep it within the leg.
    /// </summary>
    static void Leg(Ink ink, Tone tone) =>
        ink.Joined("-26,10! -17,60 -20,88 -40,100! -36,114 0,114 12,104! 10,60 24,4!", tone, 25, 8, 0, () => ink.Flat("-50,86! 20,92! 20,120! -50,120!", Pale));

    static void Hind(Ink ink, Tone tone) =>
        ink.Joined("-30,16! -14,44 4,66 -4,92 -22,112! -16,126 18,126 28,116! 26,66 14,44 36,-4!", tone, 32, 10, 0, () => ink.Flat("-50,100! 40,104! 40,130! -50,130!", Pale));

    static void Body(Ink ink) =>
        ink.Cel("-124,-20! -96,-70! -74,-64! -58,-84! -36,-66! -14,-78! 4,-60 60,-56 112,-44 130,-8 112,32 60,34 0,40! -20,62! -34,50! -56,78! -70,56! -98,70! -102,40! -126,40!", Fur, 20, 5, 1, () =>
        {
            ink.Flat("-140,20! -100,20! -84,40! -60,30! -30,44! 40,24! 60,60! -140,90!", Pale);
            // One template gives three marks, 34 apart. Keep x whole: a fraction would be written
            // with the culture's decimal mark, and a comma there would split the number in two.
            foreach (var x in new[] { -6, 28, 62 })
                ink.Flat($"{x},-70! {x + 24},-30 {x + 8},12! {x + 10},-30 {x - 12},-66!", Palette.Teal);
        });

    static void Head(Ink ink, Mood mood)
    {
        // The far ear goes first, so that the skull covers its root.
        ink.Cel("-4,-62! 6,-128! 44,-58!", Far, 6, 3);
        ink.Cel("48,30! 56,-20! 68,-40! 46,-62 50,-136! 10,-92! -26,-84 -56,-56 -98,-42 -128,-32! -130,-12 -104,4 -62,16! -50,44! -32,30! -18,60! -2,38! 18,58!", Fur, 14, 5, 1, () =>
        {
            ink.Flat("-140,-16! -90,-22 -44,-8 -10,-14! 4,8! 20,0! 30,30! 20,70! -60,70! -140,20!", Pale);
            ink.Flat("44,-118! 20,-86! 40,-66!", SKColor.Parse("#e8a7a2"));
            ink.Flat("0,-44! 20,-36 30,-14! 12,-24 -4,-32!", Palette.Teal);
        });
        ink.Cel("-132,-34 -116,-40 -108,-30 -122,-18 -134,-22", new(SKColor.Parse("#7d88a8"), Palette.Ink, Palette.Ink), 0, 2);
        ink.Line("-120,-6 -90,-2 -54,6", 4, null, 0.5f, 0.3f);
        ink.Flat("-104,-4! -97,16! -90,-2!", SKColors.White);
        // The stroke is an open curve over the points of the white fill: it follows the two sides
        // of the fang and leaves the edge along the lip without a line.
        ink.Edge(Curve.Open("-104,-4! -97,16! -90,-2!"), Palette.Ink, 2.5f);
        // Calm takes the angry lid here too, while the Hurt of a blink passes through and shuts
        // the eye.
        Creature.Eye(ink, -42, -38, 14, SKColor.Parse("#f5b53c"), mood == Mood.Calm ? Mood.Angry : mood, -1);
    }
}
