/*
 * Draws what a hero's Extras put on the face, in their order, so a later name lies over an earlier
 * one; a name without a case is passed over. Seen blends a feature's front and side positions by
 * the turn: between turn 0 and 1 the near eye moves from 42 to 28, the far one from -42 to -56 and
 * the mouth from 0 to -25. Shapes are mostly texts of x,y points with y growing downwards, and
 * computed ones are formatted invariantly, because a decimal comma would be taken for the one
 * between x and y.
 */
namespace Builder.Characters;

/// <summary>What lies on a face below the hair: beards, glasses, the years. Turn is the head's, as its bearing has it.</summary>
static class FaceDetails
{
    static readonly Tone Cloth = Tone.Of("#3a3350");

    public static void Draw(Ink ink, Hero hero, float turn)
    {
        foreach (var extra in hero.Extras)
            switch (extra)
            {
                case "glasses": Glasses(ink, turn, 27, null); break;
                case "square glasses": Glasses(ink, turn, 24, Tone.Of("#c4453c")); break;
                case "soot":
                    // Three smears on one cheek that stay put when the head turns; x is a stroke's
                    // middle and length its whole width, so 50, 64, 22 runs from 39,66 over 50,62
                    // to 61,58.
                    foreach (var (x, y, length) in new[] { (50, 64, 22), (56, 74, 26), (46, 82, 16) })
                        ink.Line(FormattableString.Invariant($"{x - length / 2},{y + 2} {x},{y - 2} {x + length / 2},{y - 6}"), 9, Palette.Ink.WithAlpha(90), 0.4f, 0.2f);
                    break;
                case "headband": ink.Cel("-90,-34! -60,-22 0,-20 60,-30 96,-46! 96,-72! 60,-58 0,-48 -60,-50 -94,-60!", Tone.Of("#c4453c"), 7, 3); break;
                case "wrinkles": Wrinkles(ink, hero, turn); break;
                case "sleepless": Sleepless(ink, hero, turn); break;
                case "beard": Beard(ink, hero.HairTone, turn); break;
                case "moustache": Moustache(ink, hero.HairTone, turn, 1); break;
                case "fangs":
                    // Both points hang from y 97 to 107 beside the mouth's middle: at turn 0 they
                    // sit at -9 and 7, at turn 1 at -34 and -18.
                    foreach (var x in new[] { -9, 7 })
                        ink.Cel(FormattableString.Invariant($"{Seen(0, -25, turn) + x - 4},97! {Seen(0, -25, turn) + x + 4},97! {Seen(0, -25, turn) + x},107!"), Tone.Of("#ffffff"), 0, 0, 0.6f);
                    break;
                case "whiskers": Whiskers(ink, hero.HairTone, turn); break;
                case "stubble": Stubble(ink, hero, turn); break;
                case "half mask": HalfMask(ink, turn); break;
                case "eyepatch": Eyepatch(ink, turn); break;
            }
    }

    /// <summary>Where a point lies that is seen from the front at one x and from aside at another.</summary>
    static float Seen(float front, float aside, float turn) => front + (aside - front) * turn;

    /// <summary>
    /// A null frame chooses round lenses edged in ink, a given one rounded squares in its colour;
    /// high is half a lens's height, so 24 reaches from y 14 to 62.
    /// </summary>
    static void Glasses(Ink ink, float turn, float high, Tone? frame)
    {
        var (near, far, half) = (42 - 13 * turn, -42 - 15 * turn, 30 - 5 * turn);
        var colour = frame?.Flat ?? Palette.Ink;
        ink.Line(FormattableString.Invariant($"{near + 30},34 76,28 92,26"), 4, colour, 0.8f, 0.6f);
        foreach (var (x, width) in new[] { (near, 31), (far, half) })
        {
            var glass = frame == null ? Shapes.Oval(x, 38, width, high) : Shapes.Round(new(x - width, 38 - high, x + width, 38 + high), 10);
            // The wider ink line goes under the coloured one and shows as a rim on both sides;
            // drawn after it, it would hide the colour.
            if (frame != null)
                ink.Edge(glass, Palette.Ink, ink.Large ? 7 : 9);
            ink.Edge(glass, colour, ink.Large ? frame == null ? 3 : 4 : frame == null ? 4 : 5);
            ink.Line(FormattableString.Invariant($"{x - width * 0.5f},26 {x - width * 0.3f},20 {x},17"), 3, SKColors.White.WithAlpha(150));
        }
        // The bridge ends at the lenses' inner edges and so follows the turn: from -12 to 11 at
        // turn 0, from -32 to -2 at turn 1.
        ink.Line(FormattableString.Invariant($"{far + half},34 {(near + far) / 2},28 {near - 31},34"), 4, colour, 0.8f, 0.8f);
    }

    static void Wrinkles(Ink ink, Hero hero, float turn)
    {
        var line = hero.Features.Skin.Shade.Mix(SKColor.Parse("#7a2f3c"), 0.45f);
        var (near, far, mouth) = (Seen(42, 28, turn), Seen(-42, -56, turn), Seen(0, -25, turn));
        // side points away from the nose, which lets one set of offsets serve both eyes: at turn 0
        // the outer creases begin at 78 and at -78.
        foreach (var (x, side) in new[] { (near, 1), (far, -1) })
        {
            ink.Line(FormattableString.Invariant($"{x - 20},66 {x},71 {x + 20},65"), 3, line);
            ink.Line(FormattableString.Invariant($"{x + side * 36},40 {x + side * 46},36 {x + side * 52},30"), 3, line);
            ink.Line(FormattableString.Invariant($"{x + side * 36},48 {x + side * 47},50 {x + side * 54},50"), 3, line);
        }
        ink.Line(FormattableString.Invariant($"{mouth + 22},74 {mouth + 33},86 {mouth + 33},100"), 3.4f, line, 0.1f, 0);
        ink.Line(FormattableString.Invariant($"{mouth - 20},75 {mouth - 29},87 {mouth - 28},100"), 3.4f, line, 0.1f, 0);
    }

    static void Sleepless(Ink ink, Hero hero, float turn)
    {
        var shadow = SKColor.Parse("#6a4f9a").WithAlpha(90);
        foreach (var x in new[] { Seen(42, 28, turn), Seen(-42, -56, turn) })
            ink.Flat(FormattableString.Invariant($"{x - 25},54! {x},66 {x + 25},52! {x + 16},74 {x - 14},75"), shadow);
    }

    /// <summary>From ear to ear, with a place for the mouth.</summary>
    static void Beard(Ink ink, Tone tone, float turn)
    {
        (float Front, float Aside, float Y, bool Corner)[] edge =
        [
            (-95, -88, 2, true), (-94, -90, 50, false), (-86, -92, 92, false), (-64, -78, 134, false), (-40, -58, 148, true), (-26, -46, 176, true), (-2, -20, 164, true), (22, 6, 180, true),
            (42, 34, 150, true), (66, 62, 134, false), (88, 84, 90, false), (97, 97, 48, false), (98, 98, 0, true), (82, 78, 40, false), (60, 48, 70, false), (22, -6, 74, false), (0, -28, 80, true), (-22, -48, 74, false), (-58, -72, 70, false), (-80, -84, 42, false),
        ];
        // Turns the table into curve text, where the mark ! makes a corner: the third point, -86
        // in front and -92 aside, becomes -89,92 at turn 0.5.
        var outline = Curve.Closed(string.Join(' ', edge.Select(point => FormattableString.Invariant($"{Seen(point.Front, point.Aside, turn):0},{point.Y}") + (point.Corner ? "!" : ""))));
        var mouth = Seen(0, -25, turn);
        // The mouth is cut out of the outline itself, so whatever was drawn there before stays
        // visible through the hole.
        ink.Cel(outline.Op(Shapes.Oval(mouth, 99, 25, 12), SKPathOp.Difference), tone, 12, 3, 1, () =>
        {
            foreach (var (x, y) in new[] { (-66, 84), (-40, 118), (-14, 128), (14, 128), (40, 116), (66, 82) })
                ink.Line(FormattableString.Invariant($"{Seen(x, x - 12, turn)},{y} {Seen(x, x - 12, turn) * 0.9f},{y + 16} {Seen(x, x - 12, turn) * 0.75f},{y + 32}"), 4, tone.Shade.Mix(Palette.Ink, 0.3f));
        });
        Moustache(ink, tone, turn, 0.8f);
    }

    /// <summary>
    /// The turn narrows the width alone, down to 0.92, so within a beard a fully turned moustache
    /// is scaled by 0.8 * 0.92 = 0.736 across and by 0.8 in height.
    /// </summary>
    static void Moustache(Ink ink, Tone tone, float turn, float size) => ink.At(Seen(0, -26, turn), 84, 0, size * Seen(1, 0.92f, turn), size, () =>
    {
        ink.Cel("0,-8! 16,-12 36,-4 58,-14! 52,10 26,14 0,4! -26,14 -50,10 -56,-14! -36,-4 -16,-12", tone, 5, 3, 1, () =>
            ink.Line("0,-8 0,0 0,6", 3, tone.Shade.Mix(Palette.Ink, 0.4f)));
    });

    /// <summary>A dragon's: two threads that move as it breathes, and a tuft on the chin.</summary>
    static void Whiskers(Ink ink, Tone tone, float turn)
    {
        var mouth = Seen(0, -25, turn);
        foreach (var side in new[] { -1, 1 })
            ink.Cel(Curve.Tube(FormattableString.Invariant($"{mouth + side * 10},84 {mouth + side * 44},90 {mouth + side * 62},130 {mouth + side * 96},150"), 5, 6, 5, 1), tone, 3, 1, 0.8f);
        ink.Cel(FormattableString.Invariant($"{mouth - 16},112! {mouth},118 {mouth + 18},110! {mouth + 14},146 {mouth - 2},178! {mouth - 14},146"), tone, 6, 3);
    }

    static void Stubble(Ink ink, Hero hero, float turn)
    {
        var colour = hero.HairTone.Shade.Mix(Palette.Ink, 0.3f);
        var mouth = Seen(0, -25, turn);
        // Offsets from the mouth's middle, so the stubble moves with it.
        foreach (var (x, y) in new[] { (-30, 108), (-16, 113), (0, 115), (16, 112), (32, 106), (46, 96), (-8, 107), (9, 107), (-40, 98) })
            ink.Line(FormattableString.Invariant($"{mouth + x},{y - 3} {mouth + x + 1},{y} {mouth + x + 2},{y + 4}"), 4, colour, 0.5f, 0.3f);
    }

    /// <summary>Covers one side of the face: the audience sees the other.</summary>
    static void HalfMask(Ink ink, float turn)
    {
        var (near, far) = (Seen(42, 28, turn), Seen(-42, -56, turn));
        // Two eye pieces and a bridge become one path, so no outline runs between them. The bridge
        // must overlap both: at turn 0 it reaches from -20 to 10, between pieces that end at -12
        // and start at 4.
        var mask = Curve.Closed(FormattableString.Invariant($"{near - 38},18! {near},-8 {near + 48},-2! {near + 52},34 {near + 36},66 {near + 4},72 {near - 28},62 {near - 38},40"))
            .Op(Curve.Closed(FormattableString.Invariant($"{far + 30},14! {far},-8 {far - 34},2! {far - 34},34 {far - 24},62 {far},66 {far + 22},58 {far + 30},36")), SKPathOp.Union)
            .Op(Curve.Closed(FormattableString.Invariant($"{far + 22},16! {near - 32},16! {near - 32},38! {far + 22},38!")), SKPathOp.Union);
        // The eye holes must come after the union: the bridge starts inside the far hole, which
        // ends at -12 at turn 0, and would cover part of it again.
        foreach (var (x, width) in new[] { (near, 31f), (far, Seen(30, 25, turn)) })
            mask = mask.Op(Shapes.Oval(x, 38, width, 25), SKPathOp.Difference);
        ink.Cel(mask, Cloth, 6, 3, 1, () => ink.Edge(mask, Tone.Gold.Flat, 7));
    }

    static void Eyepatch(Ink ink, float turn)
    {
        var x = Seen(42, 28, turn);
        // The strap's outer ends stay fixed at -92 and 98 while the patch follows the near eye;
        // its two halves meet at x + 10, which the patch, drawn last, covers.
        ink.Line(FormattableString.Invariant($"-92,-34 {x - 10},4 {x + 10},16"), 6, Cloth.Flat, 0.8f, 0.8f);
        ink.Line(FormattableString.Invariant($"{x + 10},16 {x + 40},14 98,6"), 6, Cloth.Flat, 0.8f, 0.8f);
        ink.Cel(FormattableString.Invariant($"{x - 34},12! {x},4 {x + 36},10! {x + 34},44 {x + 4},68 {x - 28},46"), Cloth, 7, 3);
    }
}
