/*
 * Draws headwear and hair ornaments as stacks of vector shapes, each method taking the Ink to draw
 * with and an accent tone for the parts that vary by wearer. Calls run from back to front, since
 * later shapes cover earlier ones, and y grows downwards, so higher points are more negative. Ink
 * can run one drawing several times, to measure it, to lay its silhouette and to colour it; only
 * Cel shapes count in the first two, while Flat, Line and Edge add colour alone.
 */
using static System.FormattableString;

namespace Builder.Characters;

// What tells at a glance who somebody is in the stories.
static partial class Headgear
{
    /// <summary>A brim for a land without trees.</summary>
    static void WideHat(Ink ink, Tone accent)
    {
        var felt = Tone.Of("#b5743c");
        // The accent band reaches past the crown on both sides (-90 to 110 against -72 to 88),
        // because the inside action is clipped to the crown's outline.
        ink.Cel("-72,-96! -66,-166 -40,-188! 6,-170! 50,-190! 80,-164 88,-92!", felt, 16, 5, 1, () => ink.Flat("-90,-132! 10,-112 110,-130! 110,-90! 0,-70 -90,-92!", accent.Flat));
        ink.Cel("-196,-104! -150,-60 -60,-84 10,-88 90,-80 170,-54 212,-100! 190,-30 90,-48 10,-56 -70,-50 -170,-34", felt, 10, 5);
        ink.Cel("0,-134! 9,-114! 30,-112! 14,-98! 20,-78! 0,-90! -20,-78! -14,-98! -30,-112! -9,-114!", Tone.Gold, 4, 2);
    }

    /// <summary>Hearts on pins, one for each ten couples.</summary>
    static void HeartComb(Ink ink, Tone accent)
    {
        foreach (var (x, y, turn, size) in new[] { (-74, -108, -44, 0.8f), (-34, -134, -22, 0.95f), (14, -146, 0, 1.1f), (62, -136, 22, 0.95f), (100, -110, 44, 0.8f) })
        {
            // Both formulas leave x = 10 where it is, so the pins lean towards that line as they
            // go down: x = -74 passes -57.2 and ends at -40.4. Invariant keeps the decimal point
            // in every culture; a decimal comma would clash with the one between x and y.
            ink.Line(Invariant($"{x},{y} {x * 0.8f + 2},{y + 24} {x * 0.6f + 4},{y + 50}"), 6, Tone.Gold.Shade, 0.9f, 0.9f);
            ink.At(x, y, turn, size, size, () => ink.Cel("0,24! -30,-6 -26,-34 -6,-34 0,-18! 8,-34 28,-34 32,-6", accent, 7, 3, 1, () => ink.Flat(Shapes.Oval(-14, -18, 6, 5), SKColors.White.WithAlpha(210))));
        }
        ink.Cel(Curve.Tube("-84,-74 -30,-100 40,-102 106,-76", 8, 9, 8), Tone.Gold, 4, 2);
    }

    /// <summary>It keeps watch while its bearer does.</summary>
    static void Owl(Ink ink, Tone accent) => ink.At(34, -132, 6, 0.88f, 0.88f, () =>
    {
        var (brown, pale) = (Tone.Of("#8a6a54"), Tone.Of("#f0dcb8"));
        ink.Cel("-52,34 -62,-10 -50,-44! -56,-72! -30,-56 0,-60 30,-56! 56,-72! 50,-44! 62,-10 52,34 0,50", brown, 12, 4, 1, () => ink.Flat(Shapes.Oval(0, 28, 30, 26), pale.Flat));
        // The glint sits left of the pupil in both eyes, as the offsets are not mirrored.
        foreach (var x in new[] { -24, 24 })
            ink.Cel(Shapes.Oval(x, -18, 25, 25), pale, 0, 0, 1, () =>
            {
                ink.Flat(Shapes.Oval(x, -18, 16, 17), accent.Flat);
                ink.Flat(Shapes.Oval(x - 1, -18, 8, 10), Palette.Ink);
                ink.Flat(Shapes.Oval(x - 4, -23, 3, 4), SKColors.White);
            });
        // The beak comes after the eyes to cover the place where they meet.
        ink.Cel("-8,-8! 8,-8! 0,14!", Tone.Gold, 3, 1);
        foreach (var x in new[] { -20, 16 })
            ink.Cel(Shapes.Oval(x, 46, 11, 7), Tone.Gold, 3, 1);
    });

    /// <summary>Open in front, with a crest of horsehair; the horse gave it with pleasure.</summary>
    static void CrestedHelmet(Ink ink, Tone accent)
    {
        ink.Cel("-60,-156! -30,-190 40,-194 110,-176 160,-116 176,-30 168,60! 140,30! 126,70! 110,0 96,-70 40,-130 -20,-140", accent, 14, 5, 1, () =>
        {
            foreach (var way in new[] { "-20,-160 60,-170 130,-90 150,30", "0,-150 60,-150 110,-70 126,30" })
                ink.Line(way, 5, accent.Shade, 0.3f, 0);
        });
        // The steel shell goes over the crest's front edge, and the gold holder drawn last hides
        // where the two join.
        ink.Cel("-106,30! -114,-50 -66,-122 6,-140 76,-124 116,-52 112,50! 94,60! 92,-10 80,-50! 6,-74 -76,-46! -86,6!", Tone.Steel, 16, 6, 1, () => ink.Flat("-70,-100! -30,-128 0,-130! -30,-104 -60,-70!", SKColors.White));
        ink.Cel(Curve.Tube("-98,-34 -40,-66 6,-74 60,-66 104,-38", 9, 10, 10, 9), Tone.Gold, 5, 2);
        ink.Cel("-46,-136! 50,-140! 40,-164! -36,-160!", Tone.Gold, 6, 3);
    }

    static void Antlers(Ink ink, Tone accent)
    {
        // A side of -1 mirrors the antler about its own root, so one set of points serves both.
        foreach (var (x, side) in new[] { (-56, -1), (64, 1) })
            ink.At(x, -94, 0, side, 1, () =>
            {
                ink.Cel(Curve.Tube("30,-50 70,-50 100,-74", 8, 7, 3), accent, 5, 2);
                ink.Cel(Curve.Tube("24,-66 10,-96 14,-124", 7, 6, 3), accent, 5, 2);
                // The main beam comes last to cover the roots of the two tines.
                ink.Cel(Curve.Tube("0,16 20,-30 34,-74 74,-106", 13, 12, 10, 3), accent, 7, 3);
            });
    }

    /// <summary>Three sticks in a knot of hair, lit.</summary>
    static void Incense(Ink ink, Tone accent)
    {
        foreach (var (x, y) in new[] { (64, -178), (100, -186), (136, -172) })
        {
            ink.Edge(Curve.Open(Invariant($"{x},{y - 8} {x - 16},{y - 24} {x + 6},{y - 36}")), accent.Light.WithAlpha(200), 8);
            // All sticks run to the same foot at 100,-84, and the gold band drawn after the loop
            // ties them together just above it.
            ink.Cel(Curve.Tube(Invariant($"{x},{y} 100,-84"), 4, 4), Tone.Of("#8a3f4c"), 2, 1);
            ink.Cel(Shapes.Oval(x, y, 7, 8), Tone.Of("#ff9a4c"), 2, 1);
        }
        ink.Cel(Curve.Tube("72,-112 100,-96 130,-104", 11, 12, 11), Tone.Gold, 5, 2);
    }

    static void FallingStar(Ink ink, Tone accent)
    {
        // The trail is made of translucent Flat shapes, so it gets no ink contour; the star covers
        // its near end.
        ink.Flat("-44,-98! 20,-150 96,-176 176,-176! 110,-150 60,-110 -20,-70!", accent.Light.WithAlpha(190));
        ink.Flat("-40,-92! 20,-132 70,-152 130,-158! 80,-134 40,-106 -20,-76!", SKColors.White.WithAlpha(210));
        ink.Cel("-40,-128! -28,-102! 0,-98! -20,-78! -14,-50! -40,-64! -66,-50! -60,-78! -80,-98! -52,-102!", Tone.Gold, 6, 3);
    }

    /// <summary>Folded, warm, and never dropped.</summary>
    static void Towel(Ink ink, Tone accent)
    {
        var cloth = Tone.Of("#fffaf0");
        ink.Cel("-76,-88! -70,-134! 10,-148 86,-132! 90,-84! 10,-104", cloth, 9, 4, 1, () =>
        {
            // The stripe overshoots the cloth so that clipping, not its round caps, ends it at the
            // edge.
            ink.Edge(Curve.Open("-90,-104 10,-122 100,-100"), accent.Flat, 8);
            ink.Line("-72,-122 10,-136 84,-120", 3, cloth.Shade, 0.8f, 0.8f);
        });
    }
}
