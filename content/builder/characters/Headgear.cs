/*
 * Draws what a hero wears on the head by looking up each name in Extras among Pieces and calling
 * the method found with the hero's accent colour. The pieces are drawn in the order of the list,
 * and names without an entry are passed over, as the same list also names face details. Within a
 * piece later calls cover earlier ones, so straps, crowns, brims and badges must keep their order.
 * Shapes are mostly texts of x,y points, y growing downwards, with ! after a corner. Rise reads
 * the same names to tell how much more room a picture needs above.
 */
namespace Builder.Characters;

/// <summary>What sits on top of the hair, in the head's units. Nothing may rise above 200 units over the skull's middle.</summary>
static partial class Headgear
{
    static readonly Tone Straw = Tone.Of("#e8c27a");
    static readonly Tone Navy = Tone.Of("#34407a");
    static readonly Tone Brass = Tone.Of("#d9a24a");

    /// <summary>
    /// Keys must match the names in Extras exactly, case included. A new piece needs its entry here
    /// and, if it stands up high, one in High as well; nothing links the two tables, and High also
    /// holds ears and horns, which have no entry here.
    /// </summary>
    static readonly Dictionary<string, Action<Ink, Tone>> Pieces = new()
    {
        ["circlet"] = Circlet, ["ribbons"] = Ribbons, ["goggles"] = Goggles, ["beret"] = Beret, ["helmet"] = Helmet, ["hat"] = Hat,
        ["temple wings"] = TempleWings, ["fur hat"] = FurHat, ["ice crown"] = IceCrown, ["cone hat"] = ConeHat, ["small hat"] = SmallHat, ["sleep mask"] = SleepMask,
        ["post cap"] = PostCap, ["sun hat"] = SunHat, ["bandana"] = Bandana, ["head mirror"] = HeadMirror, ["captain's cap"] = CaptainsCap, ["nightcap"] = Nightcap,
        ["diving helmet"] = DivingHelmet, ["bicorne"] = Bicorne, ["pencil"] = Pencil, ["shark hood"] = SharkHood, ["sweatband"] = Sweatband, ["snail"] = Snail, ["reading lamp"] = ReadingLamp,
        ["pheasant"] = Pheasant, ["butterfly"] = Butterfly, ["salamander"] = SalamanderHood, ["sprouts"] = Sprouts, ["lion"] = LionHead, ["miner"] = MinersHelmet,
        ["wide hat"] = WideHat, ["heart comb"] = HeartComb, ["owl"] = Owl, ["crested helmet"] = CrestedHelmet, ["antlers"] = Antlers, ["incense"] = Incense, ["falling star"] = FallingStar, ["towel"] = Towel,
    };

    /// <summary>What stands up so high that a picture of the head needs more room above it.</summary>
    static readonly HashSet<string> High =
        ["hat", "beret", "fur hat", "ice crown", "cone hat", "small hat", "sun hat", "captain's cap", "bicorne", "shark hood", "reading lamp", "snail", "post cap", "pheasant", "lion", "ears", "horns",
            "wide hat", "heart comb", "owl", "crested helmet", "antlers", "incense"];

    /// <summary>
    /// One high name is enough and several add nothing: the result is 36 or 0.
    /// </summary>
    public static float Rise(Hero hero) => hero.Extras.Any(High.Contains) ? 36 : 0;

    public static void Draw(Ink ink, Hero hero)
    {
        foreach (var extra in hero.Extras)
            if (Pieces.TryGetValue(extra, out var draw))
                draw(ink, hero.Accent);
    }

    static void Circlet(Ink ink, Tone accent)
    {
        // The same line twice, ink 6 wide and gold 3 wide above it, leaves a dark rim of 1.5 on
        // either side; a change to one text has to be made in the other.
        ink.Line("-84,-44 -40,-56 -12,-46 30,-58 92,-52", 6, Palette.Ink, 0.9f, 0.9f);
        ink.Line("-84,-44 -40,-56 -12,-46 30,-58 92,-52", 3, Tone.Gold.Flat, 0.9f, 0.9f);
        ink.Cel("-14,-66! 0,-46! -14,-20! -28,-46!", accent, 5, 3);
    }

    static void Ribbons(Ink ink, Tone accent)
    {
        // The bows are moved, not mirrored; the knot comes last and hides the point 0,0 where both
        // loops start.
        foreach (var x in new[] { -92, 102 })
            ink.At(x, -66, 0, 1, 1, () =>
            {
                ink.Cel("0,0! -30,-30 -40,-6 -30,18!", accent, 6, 3);
                ink.Cel("0,0! 30,-30 42,-6 30,18!", accent, 6, 3);
                ink.Cel(Shapes.Oval(0, -2, 10, 11), accent, 4, 2);
            });
    }

    static void Goggles(Ink ink, Tone accent)
    {
        // The strap goes first so that the lenses cover it. The blue glass, 21 by 16 in a frame of
        // 30 by 24, leaves a gold ring 9 wide at the sides and 8 above and below.
        ink.Cel(Curve.Tube("-92,-66 -20,-92 40,-94 102,-70", 9, 9, 9), Tone.Leather, 5, 2);
        foreach (var (x, y) in new[] { (-32, -94), (34, -98) })
            ink.Cel(Shapes.Oval(x, y, 30, 24), Tone.Gold, 6, 3, 1, () =>
            {
                ink.Flat(Shapes.Oval(x, y, 21, 16), SKColor.Parse("#3f6f9a"));
                ink.Flat($"{x - 14},{y + 6}! {x - 2},{y - 14}! {x + 6},{y - 14}! {x - 6},{y + 10}!", SKColors.White.WithAlpha(170));
            });
    }

    static void Beret(Ink ink, Tone accent)
    {
        ink.Cel("-88,-72! -110,-112 -60,-158 20,-164 92,-140 116,-96 98,-66! 40,-92 -30,-94", Tone.Of("#3f7f4a"), 14, 4);
        // Laid over the lower edge of the cloth, which it hides.
        ink.Cel(Curve.Tube("-90,-72 -30,-98 40,-96 100,-68", 8, 8, 8), Tone.Of("#7a5a3e"), 4, 2);
        ink.Cel("70,-112! 92,-170 150,-206 176,-196! 160,-150 116,-110!", Tone.Of("#fbf1dd"), 8, 3);
        ink.Line("76,-114 112,-152 160,-192", 2.6f);
    }

    static void Hat(Ink ink, Tone accent)
    {
        var felt = Tone.Of("#4f3a48");
        // The band is given wider than the crown, from -80 to 100 against -66 to 84, so that it
        // reaches both edges.
        ink.Cel("-66,-104! -60,-182! -10,-196 50,-190 84,-174! 80,-98!", felt, 14, 4, 1, () => ink.Flat("-80,-146! 10,-126 100,-140! 100,-96! 0,-80 -80,-100!", accent.Flat));
        // The brim comes after the crown, whose foot between y -104 and -98 it covers.
        ink.Cel("-134,-78! -70,-122 20,-126 90,-116 148,-74! 80,-92 0,-98 -70,-92", felt, 8, 4);
    }

    /// <summary>A closed helmet; behind the slit something still looks out.</summary>
    static void Helmet(Ink ink, Tone glow)
    {
        var steel = Tone.Of("#8c96b2");
        ink.Cel("-96,-20 -92,-70 -50,-112 6,-126 64,-112 102,-66 108,0 98,70 60,112 -10,136! -60,108 -88,60", steel, 24, 6, 1, () =>
        {
            // The slit must precede the two eyes, which would vanish under its ink. Their colour
            // is the hero's accent, handed in as glow.
            ink.Flat("-110,16! -20,34! 110,10! 110,52! -18,68! -110,50!", Palette.Ink);
            ink.Flat("-72,32! -36,40! -36,52! -68,46!", glow.Light);
            ink.Flat("46,34! 2,42! 2,54! 42,48!", glow.Light);
            ink.Line("-18,72 -16,100 -10,130", 5);
            foreach (var x in new[] { -52, 14, 42 })
                ink.Line($"{x},82 {x + 1},94 {x + 2},104", 6, null, 0.8f, 0.8f);
        });
        ink.Cel("-34,-122! -30,34! -18,44! -4,34! 4,-126!", Tone.Of("#b08a58"), 7, 3);
        ink.Cel(Shapes.Oval(96, 8, 15, 17), Tone.Of("#b08a58"), 5, 3);
    }

    /// <summary>A messenger's band with a small wing at each side.</summary>
    static void TempleWings(Ink ink, Tone accent)
    {
        ink.Cel(Curve.Tube("-96,-34 -50,-62 10,-70 62,-66 106,-40", 8, 8, 8), accent, 4, 2);
        // A negative side mirrors the wing, and 0.8 also narrows it: the tip at 92 lands at 194 on
        // the right, but at -167.6 on the left.
        foreach (var (x, side) in new[] { (-94, -0.8f), (102, 1) })
            ink.At(x, -40, 0, side, 1, () =>
            {
                ink.Cel("-14,14! 4,-40 40,-86 92,-112! 88,-84 80,-74! 96,-66 88,-46! 76,-40! 84,-28 70,-12! 54,-10! 50,6 16,22!", Tone.Of("#fffaf0"), 10, 4, 1, () =>
                {
                    ink.Line("14,0 46,-44 82,-78", 3);
                    ink.Line("20,6 52,-20 78,-42", 3);
                });
                ink.Cel(Shapes.Oval(4, 6, 13, 13), Tone.Gold, 5, 3);
            });
    }

    /// <summary>Shaggy fleece that keeps a shepherd's ears warm.</summary>
    static void FurHat(Ink ink, Tone accent)
    {
        var fleece = Tone.Of("#efe3cc");
        ink.Cel("-112,-30! ^0.4 -126,-66! ^0.4 -122,-104! ^0.4 -94,-140! ^0.4 -54,-160! ^0.36 -8,-170! ^0.36 40,-168! ^0.4 84,-150! ^0.4 116,-120! ^0.4 130,-80! ^0.4 122,-40! ^0.4 92,-30! ^0.34 56,-38! ^0.34 18,-42! ^0.34 -20,-42! ^0.34 -56,-36! ^0.34 -88,-28! ^0.3", fleece, 16, 4, 1, () =>
        {
            // Curls 26 units wide around x: the first runs from -97 to -71.
            foreach (var (x, y) in new[] { (-84, -90), (-48, -120), (-2, -130), (44, -122), (84, -92), (-60, -70), (-14, -84), (34, -80), (76, -60) })
                ink.Line($"{x - 13},{y} {x - 5},{y + 11} {x + 9},{y + 8} {x + 13},{y - 4}", 4, fleece.Shade.Mix(Palette.Ink, 0.25f), 0.5f, 0.4f);
        });
    }

    static void IceCrown(Ink ink, Tone accent)
    {
        var ice = Tone.Of("#bfe9f8");
        // Outer shards come first, so the tallest, in the middle, overlaps its neighbours: at size
        // 1.4 its point reaches -112 - 54 * 1.4 = -187.6. The smaller a shard, the further it
        // leans outward.
        foreach (var (x, y, lean, size) in new[] { (-52, -98, -20, 0.8f), (52, -104, 18, 0.8f), (-26, -110, -9, 1.05f), (28, -112, 8, 1.05f), (0, -112, 0, 1.4f) })
            ink.At(x, y, lean, size, size, () => ink.Cel("-13,8! -15,-26! 0,-54! 15,-26! 13,8!", ice, 0, 0, 1, () =>
            {
                // Shade for the right half; it reaches out to 20 where the shard ends at 15, so no
                // gap shows at the edge.
                ink.Flat("0,-54! 0,10! 20,10! 20,-30!", ice.Shade);
                ink.Flat("-9,0! -10,-24! -4,-34! -4,0!", SKColors.White);
            }));
        // Last, because the band hides the feet of the shards.
        ink.Cel(Curve.Tube("-78,-84 -30,-104 30,-106 82,-88", 8, 9, 8), accent, 4, 2);
    }

    /// <summary>A wide cone of bamboo against sun and rain.</summary>
    static void ConeHat(Ink ink, Tone accent)
    {
        var brim = Curve.Closed("-170,-34! -60,-140 10,-196! 84,-136 182,-40! 120,-18 10,-10 -100,-14");
        ink.Cel(brim, Straw, 18, 4, 1, () =>
        {
            foreach (var x in new[] { -118, -62, 0, 66, 126 })
                ink.Line($"10,-196 {x * 0.6f + 6},-100 {x},-8", 3, Straw.Shade.Mix(Palette.Ink, 0.3f), 0.3f, 0.6f);
            // A ring's ends follow the hat's slopes: share 1 would reach the corners -170,-34 and
            // 182,-40, and 0.36 gives -54.8,-137.7 on the left. The middle sinks faster than the
            // ends, which bends the ring downwards.
            foreach (var share in new[] { 0.36f, 0.66f })
                ink.Edge(Curve.Open(FormattableString.Invariant($"{10 - 180 * share},{-196 + 162 * share} 10,{-196 + 190 * share} {10 + 172 * share},{-196 + 156 * share}")), Straw.Shade, 4);
        });
        ink.Flat("-150,-36! -60,-26 10,-24 90,-28 164,-40! 120,-18 10,-10 -100,-14", Straw.Shade.Mix(Palette.Ink, 0.25f).WithAlpha(150));
        ink.Line("-88,-14 -92,30 -62,96", 6, accent.Shade, 0.7f, 0.7f);
        ink.Line("96,-14 98,40 62,98", 6, accent.Shade, 0.7f, 0.7f);
    }

    /// <summary>A conjurer's hat, too small to hold what comes out of it.</summary>
    static void SmallHat(Ink ink, Tone accent) => ink.At(46, -112, 17, 1, 1, () =>
    {
        var silk = Tone.Of("#3b3560");
        ink.Cel("-38,0! -44,-70! 0,-80 44,-70! 38,0!", silk, 12, 4, 1, () => ink.Flat("-60,-26! 0,-14 60,-26! 60,4! -60,4!", accent.Flat));
        ink.Cel("-74,2! -38,-16 0,-10 38,-16 74,2! 34,18 -34,18", silk, 7, 4);
        // The card is placed within the tilted hat, so its own 20 degrees come on top of the hat's
        // 17.
        ink.At(30, -34, 20, 1, 1, () => ink.Cel("-15,-22! -15,22! 15,22! 15,-22!", Tone.Of("#fffaf0"), 4, 0, 1, () => ink.Flat("0,-13! 10,2 4,10 0,6! -4,10 -10,2", SKColor.Parse("#3b3560"))));
    });

    static void SleepMask(Ink ink, Tone accent)
    {
        // The strap comes first and disappears behind the mask, which rests on the forehead, well
        // above the eyes near y 38.
        ink.Cel(Curve.Tube("-100,-50 -40,-84 40,-88 108,-54", 6, 6, 6), accent, 3, 2);
        ink.Cel("-80,-70! -58,-106 -10,-104 8,-98 30,-108 74,-106 86,-74! 78,-44 34,-42 6,-66 -22,-40 -66,-42", accent, 9, 4, 1, () =>
        {
            ink.Line("-58,-72 -42,-62 -24,-70", 5, Tone.Gold.Flat, 0.5f, 0.5f);
            ink.Line("26,-74 44,-64 62,-74", 5, Tone.Gold.Flat, 0.5f, 0.5f);
        });
    }

    /// <summary>Flat on top, so that letters can be laid down there.</summary>
    static void PostCap(Ink ink, Tone accent)
    {
        var cloth = Tone.Of("#3f6a54");
        ink.Cel("-100,-60! -104,-128! -40,-146 50,-148 114,-126! 108,-56! 50,-82 -40,-84", cloth, 14, 4, 1, () => ink.Flat("-120,-86! 0,-108 130,-84! 130,-40! 0,-70 -120,-40!", Tone.Gold.Flat));
        ink.Cel("-116,-122! -60,-164 60,-168 128,-120! 50,-138 -40,-138", cloth, 7, 4);
        // The peak reaches from about -120 to 30, shifted to the side toward which the face turns.
        ink.Cel("-100,-62! -120,-40 -110,-24 -60,-36 0,-42 30,-48! 30,-78! -40,-84", Tone.Of("#2f2a3c"), 6, 4);
        // The flap's fold ends at 0,2 beneath the seal, so the seal is drawn after it. Points
        // inside are relative to the letter's own place and tilt.
        ink.At(4, -152, -7, 1, 1, () => ink.Cel("-34,-24! 34,-24! 34,14! -34,14!", Tone.Of("#fffaf0"), 5, 2, 1, () =>
        {
            ink.Line("-34,-24 0,2 34,-24", 3.4f);
            ink.Flat(Shapes.Oval(0, 0, 8, 8), accent.Flat);
        }));
    }

    /// <summary>A brim as wide as a forecast is vague.</summary>
    static void SunHat(Ink ink, Tone accent)
    {
        ink.Cel("-74,-90! -74,-150 -20,-176 40,-174 88,-144 88,-86!", Straw, 14, 4, 1, () =>
        {
            ink.Flat("-90,-124! 0,-98 110,-122! 110,-70! 0,-60 -90,-80!", accent.Flat);
            ink.Line("-60,-150 0,-132 70,-148", 3, Straw.Shade, 0.5f, 0.5f);
        });
        // The brim covers the crown's lower edge, and the flower then sits across both.
        ink.Cel("-186,-60! -150,-96 -60,-106 10,-98 90,-106 170,-92 200,-52! 130,-40 60,-60 10,-62 -50,-60 -120,-36", Straw, 12, 4, 1, () =>
            ink.Line("-160,-68 -60,-86 10,-80 90,-86 176,-66", 3, Straw.Shade, 0.5f, 0.5f));
        // Eight petals at 45 degrees close the circle. Their inner corners lie about 11.3 units
        // out, so the disc of radius 14, drawn last, hides them.
        foreach (var petal in Enumerable.Range(0, 8))
            ink.At(84, -100, petal * 45, 1, 1, () => ink.Cel("-8,-8! -12,-34 0,-42 12,-34 8,-8!", Tone.Of("#ffd24a"), 4, 2));
        ink.Cel(Shapes.Oval(84, -100, 14, 14), Tone.Of("#8a5a3c"), 5, 2);
    }

    static void Bandana(Ink ink, Tone accent)
    {
        // The knot's ends go first, because the cloth has to cover the place where they start at
        // 92,-64.
        ink.Cel("92,-64! 130,-70 166,-40! 142,-34! 150,-4! 116,-24 94,-40!", accent, 7, 3);
        ink.Cel("-102,-38! -98,-80 -60,-118 0,-134 60,-124 100,-86 110,-42! 60,-66 0,-72 -60,-62", accent, 12, 4, 1, () =>
        {
            foreach (var (x, y) in new[] { (-66, -82), (-30, -106), (-22, -80), (14, -112), (24, -84), (58, -100), (70, -70) })
                ink.Flat(Shapes.Oval(x, y, 7, 6), accent.Light);
        });
    }

    /// <summary>The round mirror with which a doctor looks into throats.</summary>
    static void HeadMirror(Ink ink, Tone accent)
    {
        ink.Cel(Curve.Tube("-94,-46 -40,-72 40,-76 104,-46", 8, 8, 8), Tone.Leather, 4, 2);
        ink.Cel(Shapes.Oval(-26, -84, 38, 38), Tone.Steel, 8, 4, 1, () =>
        {
            // The glint crosses the middle, so the dark hole is drawn after it to stay whole.
            ink.Flat("-60,-70! -20,-124! 2,-124! -44,-52!", SKColors.White.WithAlpha(220));
            ink.Flat(Shapes.Oval(-26, -84, 8, 8), Palette.Ink);
        });
    }

    static void CaptainsCap(Ink ink, Tone accent)
    {
        ink.Cel("-100,-66! -124,-118 -70,-158 0,-164 84,-154 132,-112 108,-62! 50,-90 -40,-92", Tone.Of("#f7f4f2"), 14, 4);
        // The band hides the lower edge of the white top, the peak then lies over the band, and
        // the badge comes last across the seam between top and band.
        ink.Cel("-102,-68! -40,-98 50,-96 108,-64! 108,-36! 50,-66 -40,-70 -100,-40!", Navy, 7, 3);
        ink.Cel("-100,-42! -116,-18 -60,-24 0,-34 24,-44! 24,-68! -40,-70", Tone.Of("#2a2c48"), 6, 4);
        ink.Cel("-26,-112! -14,-112! -14,-86! 0,-94! -4,-76! -20,-66! -36,-76! -40,-94! -26,-86!", Tone.Gold, 4, 2);
    }

    /// <summary>For those who only lack the sleep.</summary>
    static void Nightcap(Ink ink, Tone accent)
    {
        ink.Cel("-92,-60! -96,-130 -40,-176 40,-178 110,-150 156,-90 168,0! 136,-40 100,-68 96,-56!", accent, 14, 4, 1, () =>
        {
            // A star's four points reach 11 units from its middle, and the notches between them
            // lie 4 out along both axes.
            foreach (var (x, y) in new[] { (-50, -120), (4, -148), (30, -106), (72, -130), (104, -96), (138, -62) })
                ink.Flat($"{x},{y - 11}! {x + 4},{y - 4}! {x + 11},{y}! {x + 4},{y + 4}! {x},{y + 11}! {x - 4},{y + 4}! {x - 11},{y}! {x - 4},{y - 4}!", SKColor.Parse("#ffe9a8"));
        });
        // The rim covers the cloth's lower edge, and the bobble at 166,12 then hides the cap's tip
        // at 168,0.
        ink.Cel(Curve.Tube("-100,-54 -40,-84 40,-86 106,-52", 15, 16, 15), Tone.Of("#fffaf0"), 7, 3);
        ink.Cel(Shapes.Oval(166, 12, 22, 22), Tone.Of("#fffaf0"), 7, 3);
    }

    /// <summary>Brass with a window, through which a face can be seen if one insists.</summary>
    static void DivingHelmet(Ink ink, Tone accent)
    {
        var bowl = Curve.Closed("-136,10 -124,-74 -70,-134 6,-152 86,-134 136,-72 146,12 128,92 84,142! 0,158 -76,142! -122,90");
        var window = Shapes.Oval(-14, 34, 92, 86);
        // The window is cut out of the bowl, so what was drawn before remains visible through it;
        // a bowl filled whole would hide the face.
        ink.Cel(bowl.Op(window, SKPathOp.Difference), Brass, 22, 6, 1, () =>
        {
            ink.Line("-96,-60 -50,-112 20,-128", 12, Brass.Light, 0.2f, 0.1f);
            ink.Line("-110,120 0,140 116,118", 5, Brass.Shade.Mix(Palette.Ink, 0.4f), 0.8f, 0.8f);
        });
        using var ring = new SKPathBuilder(Shapes.Oval(-14, 34, 106, 100));
        ink.Cel(ring.Detach().Op(window, SKPathOp.Difference), Tone.Gold, 6, 3);
        for (var bolt = 0; bolt < 8; bolt++)
        {
            // SinCos returns the sine first, hence y before x. The half step puts the first bolt
            // at 22.5 degrees and the others 45 apart; 99 and 93 lie midway between the gold
            // ring's inner radii, 92 and 86, and its outer ones, 106 and 100.
            var (y, x) = MathF.SinCos(MathF.PI * (bolt + 0.5f) / 4);
            ink.Cel(Shapes.Oval(-14 + 99 * x, 34 + 93 * y, 6, 6), Brass, 2, 1);
        }
        ink.Inside(window, () =>
        {
            // The tint has alpha 54 of 255, about a fifth, so the face shows through; the two
            // glints go over it.
            ink.Flat(window, SKColor.Parse("#5fb8d8").WithAlpha(54));
            ink.Flat("-100,40! -50,-56! -16,-56! -72,70!", SKColors.White.WithAlpha(84));
            ink.Flat("-66,84! 10,-56! 20,-56! -52,98!", SKColors.White.WithAlpha(60));
        });
        ink.Cel(Shapes.Oval(118, 20, 20, 26), Tone.Gold, 7, 3);
    }

    /// <summary>An admiral's hat, worn across, a size too large.</summary>
    static void Bicorne(Ink ink, Tone accent)
    {
        // Repeats the hat's upper edge as an open line, so that the braid follows the top and not
        // the underside; move a point in both texts.
        var rim = Curve.Open("-178,-44! -110,-150 0,-186 110,-154 190,-48!");
        ink.Cel("-178,-44! -110,-150 0,-186 110,-154 190,-48! 110,-70 0,-80 -110,-68", Navy, 14, 4, 1, () => ink.Band(rim, Tone.Gold, 18));
        ink.Cel(Shapes.Oval(-2, -118, 24, 24), accent, 7, 3, 1, () => ink.Flat(Shapes.Oval(-2, -118, 12, 12), SKColor.Parse("#fffaf0")));
        ink.Cel("6,-134! 20,-176 60,-200 86,-196! 70,-158 30,-124!", Tone.Of("#fffaf0"), 7, 3);
    }

    static void Pencil(Ink ink, Tone accent)
    {
        ink.At(104, 10, -52, 1, 1, () =>
        {
            ink.Cel("-74,-8! 58,-8! 58,8! -74,8!", Tone.Of("#f0b64a"), 5, 2);
            // The wood starts where the shaft ends, at -74; of the tip's 22 units the last 8 are
            // lead.
            ink.Cel("-74,-8! -96,0! -74,8!", Tone.Of("#ffe8da"), 2, 0, 1, () => ink.Flat("-88,-10! -100,0! -88,10!", Palette.Ink));
            ink.Cel("58,-8! 76,-8! 76,8! 58,8!", Tone.Of("#ee6a56"), 4, 1);
        });
        ink.Cel(Curve.Tube("-88,-58 -30,-94 40,-98 98,-62", 7, 7, 7), accent, 4, 2);
    }

    /// <summary>The smugglers' bay dresses as its neighbours do.</summary>
    static void SharkHood(Ink ink, Tone accent)
    {
        var (skin, belly) = (Tone.Of("#5a6b8e"), Tone.Of("#f4f1ea"));
        // The fin goes first so that the hood overlaps its foot.
        ink.Cel("10,-118! 34,-176 92,-198! 84,-150 106,-104!", skin, 10, 4);
        ink.Cel("-104,66! -122,0 -112,-72 -66,-122 0,-140 68,-128 114,-82 128,-6 116,80! 96,84! 98,20 86,-40! 40,-72 -10,-74 -60,-56 -84,-24! -88,24 -86,70!", skin, 14, 5, 1, () =>
        {
            ink.Flat(Shapes.Oval(-62, -92, 9, 11), Palette.Ink);
            ink.Flat(Shapes.Oval(44, -104, 10, 12), Palette.Ink);
            ink.Flat(Shapes.Oval(41, -108, 3, 4), SKColors.White);
            foreach (var y in new[] { -20, 0, 20 })
                ink.Line($"106,{y} 114,{y + 8} 118,{y + 18}", 4, skin.Shade.Mix(Palette.Ink, 0.4f));
        });
        // The teeth stand along the hood's front edge, which they follow up to -73 in the middle.
        // Drawn after the hood, they hang over its rim, with their tips 26 units below the given
        // y.
        var teeth = new[] { (-80, -30), (-62, -52), (-40, -64), (-16, -71), (8, -73), (32, -71), (56, -63), (76, -50) };
        foreach (var (x, y) in teeth)
            ink.Cel($"{x - 12},{y + 3}! {x + 1},{y + 26}! {x + 13},{y - 1}!", belly, 3, 1, 0.8f);
    }

    /// <summary>
    /// The pale stripe runs along the band's own middle line, so both texts must stay equal; being
    /// narrower, it leaves the accent visible above and below.
    /// </summary>
    static void Sweatband(Ink ink, Tone accent) => ink.Cel(Curve.Tube("-98,-40 -40,-66 40,-70 106,-40", 13, 14, 13), accent, 6, 3, 1, () =>
        ink.Edge(Curve.Open("-98,-40 -40,-66 40,-70 106,-40"), SKColor.Parse("#fffaf0"), 6));

    /// <summary>It sat down there some decades ago.</summary>
    static void Snail(Ink ink, Tone accent) => ink.At(58, -98, 12, 1, 1, () =>
    {
        ink.Cel("-44,12! -40,-4 -20,2 30,-2 48,12! 20,20 -20,20", Tone.Of("#f2cf9a"), 4, 2);
        ink.Line("-40,2 -48,-12 -52,-20", 4);
        ink.Line("-34,0 -36,-14 -38,-24", 4);
        // Last, because the shell sits over the body's back.
        ink.Cel(Shapes.Oval(10, -14, 24, 22), accent, 7, 3, 1, () => ink.Line("10,-30 26,-16 14,-2 -2,-10 6,-20 14,-14", 4));
    });

    /// <summary>Some fish carry their light before them; so does who reads all night.</summary>
    static void ReadingLamp(Ink ink, Tone accent)
    {
        ink.Cel(Curve.Tube("-98,-44 -40,-72 40,-76 106,-46", 9, 9, 9), accent, 4, 2);
        ink.Cel(Curve.Tube("6,-80 0,-150 -60,-186 -128,-160 -140,-112", 6, 5, 5, 4), Tone.Leather, 3, 1);
        // The light fades from alpha 200 to 0 at a radius of 84, the same as that of the oval
        // filled with it, so no edge shows. It is painted before the lamp, which thus keeps its
        // own colours.
        using var glow = SKShader.CreateRadialGradient(new(-140, -78), 84, [SKColor.Parse("#ffd98a").WithAlpha(200), SKColor.Parse("#ffd98a").WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(-140, -78, 84, 84), glow);
        ink.Cel("-160,-100! -166,-74 -160,-48! -120,-48! -114,-74 -120,-100!", Tone.Of("#ffc95c"), 0, 0, 1, () => ink.Flat("-140,-96! -128,-72 -130,-56 -140,-50 -150,-56 -152,-72", SKColor.Parse("#fffbe0")));
        // The caps close the glass above and below; this upper one also hides the end of the arm
        // at -140,-112.
        ink.Cel("-154,-114! -126,-114! -114,-98! -166,-98!", Tone.Gold, 4, 2);
        ink.Cel("-162,-52! -118,-52! -124,-40! -156,-40!", Tone.Gold, 4, 2);
    }

    /// <summary>A stage general's crown: its two plumes are longer than his lines.</summary>
    static void Pheasant(Ink ink, Tone accent)
    {
        // way serves as the plume's middle line twice, for its tube and for its bars. Both plumes
        // come before the crown, which covers their feet.
        foreach (var (way, side) in new[] { ("-40,-116 -110,-176 -210,-186 -310,-140 -384,-40", -1), ("50,-116 118,-176 220,-182 320,-132 396,-26", 1) })
            ink.Cel(Curve.Tube(way, 4, 8, 11, 10, 4), Tone.Of("#c98a4c"), 4, 2, 1, () =>
            {
                var spine = Curve.Open(way);
                using var measure = new SKPathMeasure(spine);
                // Bars sit at equal distances along the curve, not in x: a plume 100 units long
                // would get them at 24, 44, 64 and 84.
                for (var at = 24f; at < measure.Length; at += 20)
                {
                    measure.GetPosition(at, out var point);
                    ink.Flat(Shapes.Oval(point.X, point.Y, 12, 4), Tone.Of("#5c3a34").Flat);
                }
            });
        ink.Cel("-98,-50! -104,-100! -60,-92! -44,-138! -8,-112! 6,-156! 22,-112! 58,-138! 72,-92! 114,-102! 106,-52! 50,-76 -40,-74", Tone.Gold, 10, 4, 1, () =>
            ink.Line("-92,-64 -30,-88 40,-90 100,-66", 6, accent.Flat, 0.8f, 0.8f));
        // One ball for each of the crown's five points, 4 units above it.
        foreach (var (x, y) in new[] { (-104, -104), (-44, -142), (6, -160), (58, -142), (114, -106) })
            ink.Cel(Shapes.Oval(x, y, 13, 13), accent, 5, 3);
    }

    static void Butterfly(Ink ink, Tone accent) => ink.At(84, -78, 24, 1, 1, () =>
    {
        // The same wing pair is drawn twice, once mirrored, the lower wing before the upper one
        // that overlaps it. The body comes last to close the gap between wings that start 4 units
        // from the middle.
        foreach (var side in new[] { -1, 1 })
            ink.At(0, 0, 0, side, 1, () =>
            {
                ink.Cel("4,2! 16,14 34,40 22,52 8,36!", accent, 5, 3);
                ink.Cel("4,0! 14,-44 48,-62 62,-40 54,-4 30,10!", accent, 7, 3, 1, () =>
                {
                    ink.Flat(Shapes.Oval(42, -34, 9, 11), SKColors.White.WithAlpha(210));
                    ink.Line("6,-2 24,-22 44,-30", 3);
                });
                ink.Line("2,-10 8,-30 18,-40", 3.4f);
            });
        ink.Cel("-5,-14! 0,-20! 5,-14! 4,26! 0,34! -4,26!", Tone.Of("#3a3350"), 2, 1);
    });

    /// <summary>A costume's hood: the animal looks out over the child's forehead.</summary>
    static void SalamanderHood(Ink ink, Tone accent)
    {
        var belly = Tone.Of("#fbe3b0");
        // Spines first, because the hood overlaps their feet, 14 units below the point at which
        // they are set.
        foreach (var (x, y, turn) in new[] { (-20, -132, -8), (30, -136, 8), (78, -116, 32) })
            ink.At(x, y, turn, 1, 1, () => ink.Cel("-20,14! -4,-44! 20,12!", Tone.Of("#f6b83c"), 6, 3));
        ink.Cel("-106,70! -124,0 -116,-70 -70,-122 0,-138 70,-126 114,-82 126,-6 114,82! 94,84! 96,20 84,-34! 40,-62 -10,-66 -60,-48 -84,-18! -88,24 -86,74!", accent, 14, 5, 1, () =>
        {
            foreach (var (x, y) in new[] { (100, -20), (108, 20), (-106, 10), (84, -74) })
                ink.Flat(Shapes.Oval(x, y, 9, 11), accent.Shade);
        });
        // Eyes are built from the outside in: accent with radius 24, pale with 16, then the pupil.
        // The offsets of -2 and -5 in x turn the gaze to the left.
        foreach (var (x, y) in new[] { (-58, -106), (42, -114) })
        {
            ink.Cel(Shapes.Oval(x, y, 24, 24), accent, 5, 3);
            ink.Cel(Shapes.Oval(x - 2, y + 2, 16, 16), belly, 0, 0, 1, () => ink.Flat(Shapes.Oval(x - 5, y + 3, 8, 11), Palette.Ink));
        }
        foreach (var x in new[] { -22, -2 })
            ink.Flat(Shapes.Oval(x, -82, 4, 4), Palette.Ink);
    }

    /// <summary>A wreath that is still growing.</summary>
    static void Sprouts(Ink ink, Tone accent)
    {
        ink.Cel(Curve.Tube("-96,-54 -40,-86 40,-90 104,-58", 6, 7, 6), Tone.Wood, 3, 1);
        // The lean grows from -50 on the left to 46 on the right, so the sprouts fan outward along
        // the band.
        foreach (var (x, y, turn, size) in new[] { (-86, -62, -50, 0.8f), (-58, -82, -24, 1), (-24, -92, -8, 1.2f), (16, -96, 6, 1), (50, -90, 22, 1.15f), (84, -72, 46, 0.85f) })
            ink.At(x, y, turn, size, size, () =>
            {
                ink.Cel("0,6! -30,-10 -34,-40! -8,-38 2,-14!", accent, 5, 3);
                ink.Cel("0,6! 26,-16 26,-50! 4,-42 -4,-14!", accent, 5, 3);
            });
        // The pink dots sit on the feet of the third and the fifth sprout, hence their place after
        // the loop.
        ink.Cel(Shapes.Oval(-24, -92, 12, 12), Tone.Of("#f6a8b8"), 4, 2);
        ink.Cel(Shapes.Oval(52, -92, 10, 10), Tone.Of("#f6a8b8"), 4, 2);
    }

    /// <summary>The head of a festival's lion, pushed up between two dances.</summary>
    static void LionHead(Ink ink, Tone accent)
    {
        var (fur, red) = (Tone.Of("#fffaf0"), Tone.Of("#d8453c"));
        // The pale mane goes first and shows as a fringe around the red head; eyes, nose and teeth
        // then go over the red.
        ink.Cel("-118,-50! ^0.3 -140,-84! ^0.3 -130,-126! ^0.3 -96,-160! ^0.3 -46,-180! ^0.3 6,-188! ^0.3 60,-182! ^0.3 108,-162! ^0.3 138,-126! ^0.3 146,-84! ^0.3 122,-46! 60,-74 -60,-72", fur, 14, 4);
        ink.Cel("-96,-62! -104,-110 -60,-150 8,-160 74,-150 112,-108 104,-60! 50,-84 -40,-84", red, 14, 5, 1, () => ink.Flat("-30,-160! 8,-120! 46,-160! 30,-180! -10,-180!", Tone.Gold.Flat));
        foreach (var x in new[] { -46, 56 })
        {
            ink.Cel(Shapes.Oval(x, -112, 25, 22), fur, 4, 0, 1, () => ink.Flat(Shapes.Oval(x - 4, -108, 12, 13), Palette.Ink));
            ink.Cel($"{x - 32},-128! {x},-150 {x + 32},-130! {x},-134", Tone.Gold, 4, 2);
        }
        ink.Cel(Shapes.Oval(4, -96, 17, 13), accent, 5, 3);
        // Eight teeth from -70 to 70, set lower toward the sides by 0.2 units per unit of x: the
        // tip is at -60 for x 10 and at -48 for x 70.
        for (var x = -70; x <= 70; x += 20)
            ink.Cel($"{x - 10},{-84 + MathF.Abs(x) * 0.2f:0}! {x},{-62 + MathF.Abs(x) * 0.2f:0}! {x + 10},{-84 + MathF.Abs(x) * 0.2f:0}!", fur, 2, 0, 0.8f);
    }

    static void MinersHelmet(Ink ink, Tone accent)
    {
        var enamel = Tone.Of("#f0c04c");
        ink.Cel("-104,-52! -112,-110 -60,-158 6,-168 74,-156 120,-108 110,-50! 50,-76 -44,-78", enamel, 16, 5, 1, () =>
            ink.Line("6,-168 2,-120 2,-74", 9, enamel.Shade, 0.8f, 0.8f));
        ink.Cel("-132,-38! -60,-84 0,-92 64,-84 138,-40! 60,-60 -50,-62", enamel, 7, 4);
        using var glow = SKShader.CreateRadialGradient(new(-34, -112), 76, [accent.Light.WithAlpha(220), accent.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Cel("-60,-136! -10,-136! -4,-90! -64,-90!", Tone.Of("#565d7c"), 5, 3);
        ink.Cel(Shapes.Oval(-36, -112, 22, 22), Tone.Of("#fff2b8"), 0, 0, 1, () => ink.Flat(Shapes.Oval(-40, -116, 10, 10), SKColors.White));
        // The glow is filled last, over the lens, so the lamp itself takes on the accent colour;
        // its alpha falls to 0 at a radius of 76, which is also the oval's, so no edge shows.
        ink.Fill(Shapes.Oval(-34, -112, 76, 76), glow);
    }
}
