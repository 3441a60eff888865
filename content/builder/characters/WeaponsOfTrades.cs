/*
 * Draws the tools, instruments and toys that serve as weapons, each reached through its entry in
 * Kinds. Scales takes a blade length, while Dipper, Branch, Oar and Sundae take a shaft length
 * that moves only the lower end; the others have a fixed size. Each method paints from back to
 * front, so handles go under heads and bindings over joints. Numbers that may have fractions pass
 * through Invariant, because the paths are text in which a comma separates x from y.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>What people had in their hands anyway when they were called.</summary>
static partial class Weapons
{
    /// <summary>
    /// The pale material shared by umbrella, oar, book, fan and heart gun, so a change here shows
    /// in all of them.
    /// </summary>
    static readonly Tone Paper = Tone.Of("#fbf1dd");

    /// <summary>A blade on which two pans hang; they only come to rest between blows.</summary>
    static void Scales(Ink ink, Tone accent, float blade)
    {
        // Where the blade begins to narrow, 70 below its point: -400 for a blade of 470.
        // Everything from the beam downwards keeps its place whatever the length.
        var low = 70 - blade;
        ink.Cel(Invariant($"-15,-70! -17,{low} 0,{-blade}! 17,{low} 15,-70!"), Tone.Steel, 0, 0, 1, () => ink.Flat(Invariant($"0,{-blade}! 0,-60! 30,-60! 30,{-blade}!"), Tone.Steel.Shade.Mix(Tone.Steel.Flat, 0.35f)));
        ink.Cel(Curve.Tube("0,-70 0,50", 8, 7, 8), Tone.Leather, 4, 1);
        ink.Cel("-112,-84! -60,-72 0,-92 60,-72 112,-84! 104,-62 50,-54 0,-66 -50,-54 -104,-62", Tone.Gold, 6, 3);
        // Each pan is built around x, the point 8 inside the beam's end from which it hangs. The
        // cords end 34 to either side at y -8, within the pan's half width of 42, so the pan
        // covers their ends. The coloured weight follows and overlaps the pan's rim.
        foreach (var (x, tone) in new[] { (-104, Tone.Of("#e2574a")), (104, Tone.Of("#4f9fdc")) })
        {
            ink.Line(Invariant($"{x},-66 {x - 18},-40 {x - 34},-8"), 3, Palette.Ink, 1, 1);
            ink.Line(Invariant($"{x},-66 {x + 18},-40 {x + 34},-8"), 3, Palette.Ink, 1, 1);
            ink.Cel(Invariant($"{x - 42},-10! {x + 42},-10! {x + 26},18 {x},26 {x - 26},18"), Tone.Gold, 6, 3);
            ink.Cel(Shapes.Oval(x, -18, 17, 15), tone, 5, 3);
        }
        ink.Cel(Shapes.Oval(0, -76, 12, 13), accent, 4, 2);
        ink.Cel(Shapes.Oval(0, 54, 12, 12), Tone.Gold, 5, 2);
    }

    /// <summary>Open, as if it rained; striped like a circus.</summary>
    static void Umbrella(Ink ink, Tone accent)
    {
        // The stick runs up to the crown and is drawn first, so the canopy hides all of it above
        // the rim.
        ink.Cel(Curve.Tube("0,-430 0,60", 6, 6), Tone.Wood, 4, 2);
        ink.Cel(Curve.Tube("0,50 2,88 26,96 40,74", 8, 8, 8, 6), Tone.Gold, 4, 2);
        ink.Cel("-206,-236! -180,-350 -90,-420 0,-430 90,-420 180,-350 206,-236! ^-0.18 124,-244! ^-0.18 42,-246! ^-0.18 -42,-246! ^-0.18 -124,-244! ^-0.18", Paper, 0, 0, 1, () =>
        {
            // The rim has five panels with borders at -124, -42, 42 and 124, and the second and
            // fourth get the accent. Low and next are a stripe's borders at the rim, high and peak
            // the same borders near the crown. The stripes run on to y -200, below the rim, to
            // fill its scallops.
            foreach (var (low, high, next, peak) in new[] { (-124, -60, -42, -20), (42, 20, 124, 60) })
                ink.Flat(Invariant($"0,-436! {high},-410 {low},-200! {next},-200! {peak},-410"), accent.Flat);
            // A translucent dark layer shades paper and accent alike, which is why it has to
            // follow the stripes. The ribs come last and stay crisp.
            ink.Flat("0,-440! 130,-400 170,-230! 240,-220! 220,-440!", Palette.Ink.WithAlpha(44));
            ink.Flat("-186,-280! -150,-360 -90,-400! -140,-340 -164,-270!", SKColors.White.WithAlpha(190));
            foreach (var x in new[] { -124, -42, 42, 124 })
                ink.Line(Invariant($"0,-430 {x * 0.8f},-380 {x},-244"), 3, null, 0.4f, 0.8f);
        });
        ink.Cel("-10,-426! 10,-426! 0,-474!", Tone.Gold, 4, 2);
    }

    /// <summary>A bath-house dipper; the water in it is always hot.</summary>
    static void Dipper(Ink ink, Tone accent, float shaft)
    {
        // The handle has no metal tip and so doesn't use Shaft. Its upper end at -300 disappears
        // behind the bowl, which reaches down to -284.
        ink.Cel(Invariant($"-8,-300! -8,{shaft}! 8,{shaft}! 8,-300!"), Tone.Wood, 6, 2);
        var pale = Tone.Of("#e6bb7c");
        ink.Cel("-74,-408! 74,-408! 64,-284! -64,-284!", pale, 12, 4, 1, () =>
        {
            // The bowl narrows from 74 to 64, a factor of about 0.86, and the seams lean in by the
            // same factor: the one at 38 ends near 32.7.
            foreach (var x in new[] { -38, 0, 38 })
                ink.Line(Invariant($"{x},-400 {x * 0.92f},-340 {x * 0.86f},-286"), 2.6f, pale.Shade, 0.8f, 0.8f);
        });
        foreach (var y in new[] { -380, -306 })
            ink.Cel(Invariant($"-76,{y}! 76,{y}! 75,{y + 15}! -75,{y + 15}!"), Tone.Gold, 4, 2);
        // The water is an oval as wide as the rim and centred on its height, drawn after staves
        // and hoops so that the bowl looks open from above.
        ink.Cel(Shapes.Oval(0, -408, 74, 17), accent, 5, 2, 1, () => ink.Flat(Shapes.Oval(-20, -412, 26, 6), SKColors.White.WithAlpha(200)));
        foreach (var (x, y) in new[] { (-34, -440), (10, -456), (44, -436) })
            ink.Edge(Curve.Open(Invariant($"{x},{y} {x + 12},{y - 20} {x - 4},{y - 40} {x + 8},{y - 62}")), SKColors.White.WithAlpha(210), 8);
    }

    /// <summary>A carpet beater of woven cane.</summary>
    static void Beater(Ink ink, Tone accent)
    {
        var cane = Tone.Of("#dba45a");
        ink.Cel(Curve.Tube("0,-170 0,70", 9, 8, 10), cane, 5, 2);
        foreach (var (way, width) in new[] { ("0,-170 -96,-220 -100,-330 0,-300 100,-330 96,-220 0,-170", 17f), ("0,-200 -64,-310 -40,-420 0,-440 40,-420 64,-310 0,-200", 17f) })
        {
            ink.Edge(Curve.Open(way), Palette.Ink, width + 6);
            ink.Edge(Curve.Open(way), cane.Flat, width);
            ink.Edge(Curve.Open(way).Moved(-3, -3), cane.Light, 4);
        }
        // Three slanting bindings, 18 apart, hide the place where the loops run into the handle.
        foreach (var y in new[] { -186, -168, -150 })
            ink.Cel(Curve.Tube(Invariant($"-14,{y} 14,{y - 6}"), 8, 8), accent, 3, 1);
    }

    /// <summary>A grown stick that hasn't noticed that it was cut.</summary>
    static void Branch(Ink ink, Tone accent, float shaft)
    {
        // The last bend lies at 0.6 of the shaft, at 468 for 780. A shaft must be longer than 100,
        // or that bend would rise above the fixed point at y 60 and the stick would double back.
        ink.Cel(Curve.Tube(Invariant($"-6,-440 14,-330 -8,-200 6,-60 0,60 6,{shaft * 0.6f} 0,{shaft}"), 10, 12, 13, 11, 12, 10, 7), Tone.Wood, 7, 3);
        ink.Cel(Curve.Tube("8,-320 60,-372 70,-440", 9, 7, 4), Tone.Wood, 5, 2);
        ink.Cel(Curve.Tube("-2,-400 -50,-440 -64,-500", 9, 7, 4), Tone.Wood, 5, 2);
        // One leaf is drawn with its base near 0,0 and placed six times. The places follow the
        // twigs' ends and bends, such as 70,-446 by the twig that ends at 70,-440, so move leaves
        // and twigs together.
        foreach (var (x, y, turn) in new[] { (70, -446, 20), (52, -394, 70), (-64, -506, -20), (-42, -452, -80), (-6, -450, 0), (14, -300, 100) })
            ink.At(x, y, turn, 1, 1, () => ink.Cel("0,6! -24,-20 -16,-52 0,-74! 16,-52 24,-20", accent, 7, 3, 1, () => ink.Line("0,4 0,-30 0,-62", 2.6f, accent.Shade)));
    }

    /// <summary>
    /// The blade's root at -270 lies over the shaft's top at -300. Both painted bands reach to x 60
    /// on either side, past the blade's 50, and the centre line runs across them.
    /// </summary>
    static void Oar(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -300, shaft);
        ink.Cel("-14,-270! -46,-330 -50,-470 -30,-540 0,-552 30,-540 50,-470 46,-330 14,-270!", Tone.Of("#c98f5c"), 12, 4, 1, () =>
        {
            ink.Flat("-60,-500! 60,-520! 60,-470! -60,-450!", accent.Flat);
            ink.Flat("-60,-430! 60,-450! 60,-424! -60,-404!", Paper.Flat);
            ink.Line("0,-290 0,-400 0,-530", 3, Tone.Wood.Shade, 0.6f, 0.2f);
        });
    }

    /// <summary>It floats, open at the page that is needed.</summary>
    static void Book(Ink ink, Tone accent)
    {
        // The light lies behind the book. The shader lives until the method returns, though only
        // the next line uses it.
        using var glow = SKShader.CreateRadialGradient(new(0, -100), 150, [accent.Light.WithAlpha(190), accent.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(0, -100, 150, 150), glow);
        // The cover is up to 10 wider than the pages on each side and is drawn before them, which
        // leaves a border of the accent around the paper.
        ink.Cel("-124,-150! 0,-116! 124,-150! 130,-56! 0,-20! -130,-56!", accent, 10, 4);
        ink.Cel("0,-114! -50,-152 -116,-150! -120,-66! -60,-64 0,-36!", Paper, 0, 0, 1, () => Lines(-1));
        ink.Cel("0,-114! 50,-152 116,-150! 120,-66! 60,-64 0,-36!", Paper, 10, 0, 1, () => Lines(1));
        ink.Cel("8,-44! 22,-48! 26,26! 14,12! 4,30!", Tone.Of("#d8453c"), 4, 2);

        // Draws the writing of one page; side is -1 for the left and 1 for the right. Each line
        // starts lower near the spine, as the paper does: the first goes from 18,-112 up to
        // 56,-132 and ends at 104,-130.
        void Lines(int side)
        {
            foreach (var y in new[] { -130, -114, -98, -82 })
                ink.Line(Invariant($"{side * 18},{y + 18} {side * 56},{y - 2} {side * 104},{y}"), 3, Paper.Shade, 0.8f, 0.8f);
        }
    }

    /// <summary>A folding fan, open.</summary>
    static void Fan(Ink ink, Tone accent)
    {
        const int Ribs = 8;
        // Gives a point of the open fan, with share 0 at its left end and 1 at its right. The
        // angle runs from 205 to 335 degrees, and as y grows downwards, 270 is straight up: share
        // 0.5 at radius 196 gives 0,-186. The 10 puts the pivot just below the hand.
        SKPoint At(float share, float radius)
        {
            var angle = (205 + 130 * share) * MathF.PI / 180;
            return new(radius * MathF.Cos(angle), radius * MathF.Sin(angle) + 10);
        }
        string Point(SKPoint point) => Invariant($"{point.X:0.0},{point.Y:0.0}!");
        // Seventeen points along the outer edge, with each second one drawn in from 196 to 188,
        // make the zigzag of the folds. The inner edge is reversed so that the outline returns
        // from right to left without crossing itself.
        var edge = Enumerable.Range(0, Ribs * 2 + 1).Select(i => At(i / (Ribs * 2f), i % 2 == 0 ? 196 : 188)).ToArray();
        var low = Enumerable.Range(0, Ribs + 1).Reverse().Select(i => At(i / (float)Ribs, 84));
        var leaf = Curve.Closed(string.Join(' ', edge.Concat(low).Select(Point)));
        // Nine sticks border eight folds, hence the <=. They reach radius 110 while the leaf
        // starts at 84, so the leaf covers their ends.
        for (var rib = 0; rib <= Ribs; rib++)
            ink.Cel(Curve.Tube(Curve.Smooth([new(0, 14), At(rib / (float)Ribs, 110)], false), 6, 7), Tone.Wood, 3, 1);
        ink.Cel(leaf, accent, 0, 4, 1, () =>
        {
            // Darkens the right half of each fold, beginning at the notch in the outer edge. Radii
            // 60 and 210 overshoot the leaf on both sides.
            for (var rib = 0; rib < Ribs; rib++)
                ink.Flat(string.Join(' ', new[] { At((rib + 0.5f) / Ribs, 60), At((rib + 0.5f) / Ribs, 210), At((rib + 1f) / Ribs, 210), At((rib + 1f) / Ribs, 60) }.Select(Point)), accent.Shade.WithAlpha(150));
            ink.Edge(Curve.Smooth([At(0, 178), At(0.25f, 178), At(0.5f, 178), At(0.75f, 178), At(1, 178)], false), Tone.Gold.Flat, 8);
            ink.Flat(Shapes.Oval(0, -122, 26, 26), Paper.Flat);
        });
        ink.Cel(Shapes.Oval(0, 14, 10, 10), Tone.Gold, 4, 2);
    }

    /// <summary>Rose enamel, and a heart where the bullet comes out.</summary>
    static void HeartGun(Ink ink, Tone accent)
    {
        // Grip and trigger guard have the same points as in Gun, so the hand closes on both in the
        // same way. The default Muzzle suits it too, as its height falls within the heart.
        ink.Cel("34,-6! 22,34! -30,54 -64,72! -90,38! -78,18 -34,6 -14,-34!", Paper, 9, 3);
        ink.Edge(Curve.Open("-6,-92! -44,-88 -46,-50 -18,-28!"), Palette.Ink, 15);
        ink.Edge(Curve.Open("-6,-92! -44,-88 -46,-50 -18,-28!"), Tone.Gold.Flat, 7);
        ink.Cel("0,-20! 4,-200! 52,-200! 56,14! 30,20!", accent, 12, 5);
        foreach (var y in new[] { -60, -120 })
            ink.Cel(Invariant($"-2,{y}! 58,{y}! 58,{y + 16}! -2,{y + 16}!"), Tone.Gold, 5, 2);
        ink.Cel("28,-176! -44,-236 -40,-300 0,-306 28,-276! 56,-306 96,-300 100,-236", Tone.Of("#f2628a"), 12, 5, 1, () => ink.Flat(Shapes.Oval(-8, -272, 14, 11), SKColors.White.WithAlpha(210)));
    }

    /// <summary>For straight lines, and for pointing at who has just spoken.</summary>
    static void Ruler(Ink ink, Tone accent)
    {
        var beech = Tone.Of("#efc98a");
        ink.Cel("-17,-470! -17,110! 17,110! 17,-470!", beech, 7, 3, 1, () =>
        {
            // Marks every 20 units, from -456 to 64. Each fifth, counted from 0, runs to x 4
            // instead of -5. More than 27 would run into the hole at 92.
            for (var mark = 0; mark < 27; mark++)
                ink.Line(Invariant($"-17,{-456 + mark * 20} -8,{-456 + mark * 20} {(mark % 5 == 0 ? 4 : -5)},{-456 + mark * 20}"), 3, null, 1, 1);
        });
        ink.Cel("-20,-486! 20,-486! 20,-458! -20,-458!", accent, 5, 2);
        ink.Cel(Shapes.Oval(0, 92, 6, 6), accent, 2, 0);
    }

    /// <summary>A large one, with everything.</summary>
    static void Sundae(Ink ink, Tone accent, float shaft)
    {
        // The handle's square end at -300 is hidden by the glass foot, which spans -318 to -292.
        // The ice is drawn before the glass too, whose rim at -412 covers its lower edge at -404.
        ink.Cel(Invariant($"-8,-300! -8,{shaft}! 8,{shaft}! 8,-300!"), Tone.Steel, 6, 2);
        ink.Cel("-66,-404! ^0.3 -84,-440! ^0.3 -50,-478! ^0.3 -34,-524! ^0.3 0,-556! ^0.3 36,-522! ^0.3 52,-476! ^0.3 84,-440! ^0.3 66,-404!", Tone.Of("#eefaff"), 14, 5, 1, () =>
        {
            ink.Flat("-50,-560! 50,-560! 60,-470! 34,-440! 22,-476! 4,-430! -14,-470! -34,-446! -54,-480!", SKColor.Parse("#f06a8a"));
            foreach (var (x, y) in new[] { (-48, -420), (-10, -412), (34, -420) })
                ink.Flat(Shapes.Oval(x, y, 9, 7), SKColor.Parse("#a8445c"));
        });
        ink.Cel(Shapes.Oval(4, -566, 17, 17), Tone.Of("#d8304a"), 6, 3);
        ink.Cel("-92,-412! 92,-412! 74,-350 30,-312! -30,-312! -74,-350", accent, 14, 5, 1, () => ink.Flat("-78,-404! -50,-404! -40,-330! -58,-346!", SKColors.White.WithAlpha(190)));
        ink.Cel("-24,-318! 24,-318! 14,-292! -14,-292!", accent, 5, 2);
    }
}
