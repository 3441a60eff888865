/*
 * Paints a walking tree as eight parts around a body pivot 166 above the ground point. Parts
 * returns actions that make their Ink when a canvas arrives. Root and Branch are drawn for the
 * left and mirrored for the near limbs, while the crown has a back layer and a front layer with
 * pivots of their own. Only Face changes with the mood, through the colour and the height of its
 * lights.
 */
namespace Builder.Characters;

/// <summary>A dead trunk that walks, with a late crown of leaves and light in its hollows.</summary>
static class Treant
{
    static readonly Tone Bark = new("#d0ad82", "#9a7355", "#694a4c");
    static readonly Tone Leaves = new("#bfe07a", "#6fae4e", "#3f7c55");
    static readonly Tone Autumn = new("#ffd27a", "#e0973c", "#ab5c3a");

    /// <summary>
    /// The back of the crown wears the leaf tone moved one step darker, Flat where the front has
    /// Light, so that it recedes behind the bright leaves.
    /// </summary>
    public static List<Part> Parts(Mood mood, float line)
    {
        Action<SKCanvas> On(Action<Ink> draw) => canvas => draw(new Ink(canvas, line));
        return
        [
            new("crown-back", "body", new(20, -250), On(ink => ink.Cel("-170,10 -190,-50 -130,-110 -70,-150 0,-170 80,-150 140,-104 180,-40 160,20 80,40 -80,40", new(Leaves.Flat, Leaves.Shade, Leaves.Shade.Mix(Palette.Ink, 0.25f)), 16, 5))),
            new("leg-far", "body", new(-46, 50), On(Root)),
            new("leg-near", "body", new(52, 50), On(ink => ink.At(0, 0, 0, -1, 1, () => Root(ink)))),
            new("arm-near", "body", new(96, -90), On(ink => ink.At(0, 0, 0, -1, 1, () => Branch(ink)))),
            new("body", null, new(0, -166), On(Body)),
            new("face", "body", new(-14, -120), On(ink => Face(ink, mood))),
            new("arm-far", "body", new(-96, -90), On(Branch)),
            new("crown", "body", new(0, -270), On(Crown)),
        ];
    }

    /// <summary>
    /// The lowest root tip, at 118, stands at -166 + 50 + 118 = 2, about level with the ground
    /// point.
    /// </summary>
    static void Root(Ink ink)
    {
        ink.Cel("-36,-20! -44,40 -66,84 -108,102! -60,112! -40,104! -30,118! 0,108! 26,118! 30,80 40,30 40,-20!", Bark, 12, 4);
        ink.Line("-10,0 -16,50 -40,90", 4);
    }

    /// <summary>
    /// The longest twig reaches -96 - 130 = -226, and mirrored 96 + 130 = 226, both within the 260
    /// that this being's Whole allows on each side.
    /// </summary>
    static void Branch(Ink ink)
    {
        ink.Cel("14,-24! -30,-20 -72,20 -96,80 -130,132! -102,120! -104,160! -82,126! -66,158! -62,120! -34,134! -56,94 -36,54 -6,30 12,24!", Bark, 12, 4);
        ink.Line("0,0 -44,26 -70,90", 4);
        ink.Cel("-60,10! -100,-6 -112,-36! -74,-40 -52,-8!", Leaves, 6, 3);
    }

    static void Body(Ink ink) =>
        ink.Cel("-72,70! -86,0 -88,-90 -104,-190 -122,-256! -80,-230! -60,-270! -20,-236! 14,-276! 44,-232! 92,-262! 104,-190 90,-90 88,0 78,70! 0,84", Bark, 30, 7, 1, () =>
        {
            // The grooves come before the moss, so that the moss grows over the lower left one.
            foreach (var strand in new[] { "-64,-220 -58,-170 -70,-60", "70,-210 58,-150 66,-20", "20,-230 10,-200 16,-180", "-50,20 -40,40 -46,66", "40,0 46,30 36,66" })
                ink.Line(strand, 6, Bark.Shade.Mix(Palette.Ink, 0.35f));
            ink.Flat("-100,10! -60,0 -20,24 10,10! 0,40 -50,54 -100,50!", SKColor.Parse("#7fae5a"));
        });

    static void Face(Ink ink, Mood mood)
    {
        // Colour and opening are chosen apart, so the moods combine them: Hurt is dull and narrow,
        // Sad dull but wide, Happy bright but narrow, and the others bright and wide.
        var glow = SKColor.Parse(mood is Mood.Hurt or Mood.Sad ? "#b9c06a" : "#ffe36a");
        ink.Flat("-66,-26! -34,-18 -14,4! -26,20 -52,16", Palette.Ink);
        ink.Flat("70,-26! 38,-18 16,4! 28,22 56,16", Palette.Ink);
        var open = mood is Mood.Happy or Mood.Hurt ? 0.35f : 1;
        // Only the height shrinks with open, 10 * 0.35 = 3.5 here and 1.4 for the highlight, so
        // the eye narrows to a slit and keeps its width.
        ink.Flat(Shapes.Oval(-36, 2, 11, 10 * open), glow);
        ink.Flat(Shapes.Oval(40, 2, 12, 11 * open), glow);
        ink.Flat(Shapes.Oval(-39, -1, 4, 4 * open), SKColors.White);
        ink.Flat(Shapes.Oval(37, -1, 4, 4 * open), SKColors.White);
        ink.Cel("-12,14! -34,34 -44,46! -20,48 4,30!", Bark, 6, 3);
        // The outline is used twice, as the dark fill and as the bound for the light within. The
        // light's oval spans 86 to 122, while the mouth ends at about 102, so only the top of the
        // oval shows, between the teeth.
        var mouth = Curve.Closed("-58,66! -40,58! -28,68! -12,58! 4,68! 18,58! 32,68! 56,60! 44,92! 30,86! 16,100! 0,90! -16,102! -30,90! -46,96!");
        ink.Flat(mouth, Palette.Ink);
        ink.Inside(mouth, () => ink.Flat(Shapes.Oval(0, 104, 50, 18), SKColor.Parse("#e8963c")));
    }

    static void Crown(Ink ink)
    {
        ink.Cel("-160,40! -190,10 -176,-40 -130,-56 -110,-104 -50,-112 -10,-146 50,-126 96,-120 124,-76 170,-60 186,-6 156,40! 130,30 110,56! 84,32 50,60! 20,30 -20,56! -50,30 -90,58! -120,34", Leaves, 24, 8, 1, () =>
        {
            ink.Flat("-130,-20 -90,-66 -30,-84 -60,-50 -100,-10", Leaves.Light);
            ink.Flat("20,-92 60,-94 96,-70 60,-72", Leaves.Light);
            foreach (var bump in new[] { "-100,10 -70,26 -40,6", "0,0 30,22 64,0", "80,-30 112,-12 136,-34", "-40,-50 -14,-34 14,-52" })
                ink.Line(bump, 5, Leaves.Shade.Mix(Palette.Ink, 0.3f));
        });
        // The autumn leaves come after the crown's Cel rather than in its callback, so that they
        // may hang over the edge: the one at -120, 34 sits right on the outline.
        foreach (var (x, y, turn) in new[] { (-120, 34, 20), (60, 40, -30), (140, 0, 40), (-30, -100, 10) })
            ink.At(x, y, turn, 1, 1, () => ink.Cel("0,-24! 18,0 0,28! -18,0", Autumn, 5, 3));
    }
}
