/*
 * Draws what a figure wears over the shoulders. Draw looks up the outfit's mantle by kind in a
 * table and calls one drawer with the mantle's tone, the outfit's trim and half the shoulder
 * width. The drawers write outlines as text of "x,y" points scaled by half and hand them to Ink,
 * later shapes covering earlier ones. Fur, Feathers and Leaves share Tufts for their rings of
 * repeated pieces. Numbers go into the text through Invariant, because a decimal comma would be
 * taken for the comma between x and y.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>What lies over the shoulders and hides where the arms begin. Half is half the width of the shoulders.</summary>
static class Mantles
{
    /// <summary>
    /// The keys are the values an outfit's mantle kind may have. All drawers share one signature so
    /// that they fit the table, which is why some take a trim they do not use.
    /// </summary>
    static readonly Dictionary<string, Action<Ink, Tone, Tone, float>> Kinds = new()
    {
        ["poncho"] = Poncho, ["fur"] = Fur, ["feathers"] = Feathers, ["leaves"] = Leaves, ["straw"] = Straw, ["collar"] = Collar, ["cloud"] = Cloud, ["eyes"] = Eyes,
    };

    /// <summary>Small figures wear the same at less than half the size.</summary>
    public static void Draw(Ink ink, Outfit wears, float half)
    {
        // Without a mantle nothing is drawn; a kind that is not in the table throws a
        // KeyNotFoundException.
        if (wears.Mantle is { } mantle)
            Kinds[mantle.Kind](ink, mantle.Tone, wears.Trim, half);
    }

    static void Poncho(Ink ink, Tone tone, Tone trim, float half)
    {
        // s is half the width at the hem, 46 beyond the shoulders on either side.
        var (s, teeth) = (half + 46, new List<string>());
        // Eleven points run from right to left, with a lower one midway between neighbours. The
        // sine lets the hem sag: y is 214 at both ends and 288 at tooth 5, where x is 0; the point
        // after it lies at -0.1 s, 314.
        for (var tooth = 0; tooth <= 10; tooth++)
        {
            var share = tooth / 10f;
            var (x, y) = (s - 2 * s * share, 214 + MathF.Sin(share * MathF.PI) * 74);
            teeth.Add(Invariant($"{x},{y}!"));
            if (tooth < 10)
                teeth.Add(Invariant($"{x - s * 0.1f},{y + 26}!"));
        }
        // The teeth were collected from right to left, but the outline comes down the left side,
        // so they are reversed. AsEnumerable picks the LINQ Reverse, which returns a sequence; the
        // list's own Reverse returns nothing.
        ink.Cel(Invariant($"-34,-26! {-half * 0.7f},0 {-half - 14},60 {-s},214! {string.Join(' ', teeth.AsEnumerable().Reverse())} {half + 14},60 {half * 0.7f},0 34,-26! 0,14!"), tone, 16, 5, 1, () =>
        {
            // Each band starts 26 above its y, sinks to 56 below it in the middle and runs 10 past
            // the hem's width on both sides.
            foreach (var (y, width, colour) in new[] { (90, 16f, trim), (124, 8f, Tone.Of("#fbf1dd")), (176, 22f, trim) })
                ink.Edge(Curve.Open(Invariant($"{-s - 10},{y - 26} {-s * 0.5f},{y + 30} 0,{y + 56} {s * 0.5f},{y + 30} {s + 10},{y - 26}")), colour.Flat, width);
            ink.Flat(Invariant($"{half * 0.5f},20! {half * 0.7f},140 {half * 0.8f},300! {half + 90},300! {half + 20},40"), tone.Shade.WithAlpha(130));
        });
    }

    /// <summary>A ring of tufts; every second one lies on top.</summary>
    static void Tufts(Ink ink, Tone tone, float half, float reach, string tuft, int count, float rise)
    {
        // Row 0 draws the even tufts and row 1 the odd ones over them. Count is the number of
        // gaps, so a count of 8 gives nine tufts: 0, 2, 4, 6, 8, then 1, 3, 5, 7.
        for (var row = 0; row < 2; row++)
            for (var i = row; i <= count; i += 2)
            {
                // Runs from -1 at the left shoulder to 1 at the right one.
                var side = 2f * i / count - 1;
                // A negative rise lets the ring hang: with -0.9 the middle tuft sits at y 88 and
                // the outermost at 56. The turn of up to 62 degrees fans the tufts outwards.
                ink.At(side * (half * 0.96f), 34 - 60 * (1 - MathF.Abs(side)) * rise + MathF.Abs(side) * 22, -side * 62, reach, reach, () => ink.Cel(tuft, tone, 9, 4));
            }
    }

    static void Fur(Ink ink, Tone tone, Tone trim, float half)
    {
        // The tufts come first, so that the solid piece over the chest covers where they begin.
        Tufts(ink, tone, half, 1.06f, "-44,-30! -52,30 -30,60 -36,104! -8,82 4,118! 20,80 42,96! 40,40 44,-30!", 8, -0.9f);
        ink.Cel(Invariant($"-40,-52! {-half * 0.8f},-34 {-half * 1.06f},30! {-half * 0.8f},40! {-half * 0.7f},66! {-half * 0.4f},60! -20,96! 0,74! 20,98! {half * 0.4f},60! {half * 0.7f},68! {half * 0.8f},40! {half * 1.06f},30! {half * 0.8f},-34 40,-52! 0,-6!"), tone, 12, 5);
    }

    static void Feathers(Ink ink, Tone tone, Tone trim, float half)
    {
        // The trim ring is wider and its feathers are longer, so it still shows around the smaller
        // ring laid on it.
        Tufts(ink, trim, half * 1.08f, 1.16f, "-22,-20! -30,50 -16,110 0,144! 18,108 30,50 22,-20!", 10, -0.9f);
        Tufts(ink, tone, half * 0.86f, 0.94f, "-22,-20! -30,50 -16,100 0,128! 18,98 30,50 22,-20!", 8, -0.9f);
        ink.Cel(Shapes.Oval(0, 44, 17, 17), Tone.Gold, 6, 3);
    }

    static void Leaves(Ink ink, Tone tone, Tone trim, float half)
    {
        const string leaf = "0,-20! -36,20 -34,70 0,132! 34,70 36,20";
        // Nine leaves below, eight above: the upper ring has none in the middle, so the lower
        // ring's middle leaf shows between two upper ones.
        Tufts(ink, trim, half * 1.1f, 1.1f, leaf, 8, -0.9f);
        Tufts(ink, tone, half * 0.86f, 0.96f, leaf, 7, -0.9f);
    }

    /// <summary>A rain cape of straw.</summary>
    static void Straw(Ink ink, Tone tone, Tone trim, float half)
    {
        // The long layer is drawn first and the short one covers its upper part.
        foreach (var (grow, low) in new[] { (1.4f, 226f), (1.18f, 130f) })
        {
            var edge = new List<string>();
            for (var end = 0; end <= 18; end++)
            {
                var side = 1 - end / 9f;
                // Even ends stop at the hem and odd ones hang 40 lower, while the hem climbs by 34
                // towards the sides. With low 226, end 0 lies at 192 and end 9, in the middle, at
                // 266.
                edge.Add(Invariant($"{side * half * grow},{low - MathF.Abs(side) * 34 + (end % 2 == 0 ? 0 : 40)}!"));
            }
            ink.Casting(4, 10, () => ink.Cel(Invariant($"-36,-40! {-half * 0.8f},-6 {-half * 1.08f},70 {string.Join(' ', edge.AsEnumerable().Reverse())} {half * 1.08f},70 {half * 0.8f},-6 36,-40! 0,10!"), tone, 12, 5, 1, () =>
            {
                for (var stalk = 0; stalk < 17; stalk++)
                {
                    var side = stalk / 8f - 1;
                    ink.Line(Invariant($"{side * half * 0.4f},{0} {side * half * 0.94f},{low * 0.4f} {side * half * grow},{low}"), 4, tone.Shade, 0.2f, 0.6f);
                }
            }));
        }
        ink.Cel(Curve.Tube("-40,-30 0,22 40,-30", 11, 11, 11), trim, 5, 2);
    }

    /// <summary>A pleated ring of lace around the neck.</summary>
    static void Collar(Ink ink, Tone tone, Tone trim, float half)
    {
        var edge = new List<string>();
        const int Pleats = 13;
        for (var pleat = 0; pleat <= Pleats; pleat++)
        {
            // Pleat 0 is at the top, at y -44, and the angle runs on clockwise.
            var angle = pleat / (float)Pleats * MathF.PI * 2;
            edge.Add(Invariant($"{MathF.Sin(angle) * (half * 0.92f + 10)},{6 - MathF.Cos(angle) * 50}! ^-0.3"));
        }
        // The last of the fourteen points repeats the first after a full circle, so only the first
        // thirteen go into the outline.
        ink.Cel(string.Join(' ', edge.Take(Pleats)), tone, 10, 4, 1, () =>
        {
            for (var pleat = 0; pleat < Pleats; pleat++)
            {
                // The same angles as the edge, so that each fold runs towards one of its points.
                var angle = pleat / (float)Pleats * MathF.PI * 2;
                ink.Line(Invariant($"{MathF.Sin(angle) * 34},{-14 - MathF.Cos(angle) * 14} {MathF.Sin(angle) * half * 0.7f},{-MathF.Cos(angle) * 36} {MathF.Sin(angle) * half},{6 - MathF.Cos(angle) * 50}"), 4, tone.Shade, 0.3f, 0.8f);
            }
        });
    }

    /// <summary>A quilt around the shoulders, stitched into soft squares.</summary>
    static void Cloud(Ink ink, Tone tone, Tone trim, float half)
    {
        var s = half + 44;
        ink.Cel(Invariant($"-30,-44! {-half * 0.8f},-30 {-half - 30},40 {-s},150! ^0.2 {-s * 0.72f},196! ^0.2 {-s * 0.38f},222! ^0.2 0,230! ^0.2 {s * 0.38f},222! ^0.2 {s * 0.72f},196! ^0.2 {s},150! {half + 30},40 {half * 0.8f},-30 30,-44! 0,20!"), tone, 18, 7, 1, () =>
        {
            foreach (var (y, sag) in new[] { (20, 50), (80, 60), (136, 64) })
                ink.Line(Invariant($"{-s - 20},{y} {-half * 0.5f},{y + sag * 0.7f} 0,{y + sag} {half * 0.5f},{y + sag * 0.7f} {s + 20},{y}"), 4, tone.Shade, 0.7f, 0.7f);
            // The shares are those of the hem's corners in the outline above, so every upright
            // seam runs down to a corner; change them together.
            foreach (var x in new[] { -0.72f, -0.38f, 0, 0.38f, 0.72f })
                ink.Line(Invariant($"{x * s * 0.5f},-30 {x * s * 0.86f},90 {x * s},230"), 4, tone.Shade, 0.6f, 0.6f);
        });
        ink.Band(Curve.Open("-30,-44 0,22 30,-44"), trim, 14);
    }

    /// <summary>A stiff cape from which several eyes look, each somewhere else.</summary>
    static void Eyes(Ink ink, Tone tone, Tone trim, float half)
    {
        var s = half + 56;
        ink.Cel(Invariant($"-26,-70! {-half * 0.7f},-20 {-half - 24},40 {-s},176! {-half * 0.9f},150! {-half * 0.8f},250! {-half * 0.3f},190! 0,286! {half * 0.3f},190! {half * 0.8f},250! {half * 0.9f},150! {s},176! {half + 24},40 {half * 0.7f},-20 26,-70! 0,10!"), tone, 16, 5);
        // x is a share of half, so the eyes spread with the shoulders. Look moves iris and pupil
        // sideways together, and it differs in every entry.
        foreach (var (x, y, turn, look) in new[] { (-0.86f, 96, 24, -5), (0.86f, 96, -24, 6), (-0.42f, 150, 10, 4), (0.42f, 150, -10, -6), (0f, 200, 0, 2) })
            ink.At(x * half, y, turn, 1, 1, () => ink.Cel("-34,0! 0,-24 34,0! 0,22", new Tone("#ffffff", "#f7f2ff", "#c9bfe4"), 3, 0, 1, () =>
            {
                ink.Flat(Shapes.Oval(look, 0, 13, 15), trim.Flat);
                ink.Flat(Shapes.Oval(look, 0, 5, 10), Palette.Ink);
            }));
    }
}
