/*
 * Paints the gear behind a hero by looking up each name in hero.Outfit.Back in one table of
 * drawing methods. Draw paints in the tall figure's units as they are; DrawSmall shrinks the same
 * drawings and moves them to the small figure's chest or belt. The methods keep no state of their
 * own: they paint on the Ink they get and take colours from the hero. Within each, what is painted
 * later covers what came before, so the order of the calls is part of the picture.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>What somebody carries on the back or has grown there, in the tall figure's units: the pit of the neck is 0,0, the belt lies on y = 280.</summary>
static class BackGear
{
    static readonly Tone Paper = Tone.Of("#fbf1dd"), Iron = Tone.Of("#565d7c"), Red = Tone.Of("#d8453c");

    /// <summary>How much of its size each has on a small figure, whose body is narrow beside its head; what grows there hangs from the belt.</summary>
    static readonly Dictionary<string, (float Small, bool Grown, Action<Ink, Hero> Draw)> Things = new()
    {
        ["flags"] = (0.62f, false, Flags), ["swords"] = (0.62f, false, Swords), ["boiler"] = (0.6f, false, Boiler), ["pillows"] = (0.6f, false, Pillows), ["ice"] = (0.62f, false, Ice),
        ["rocket"] = (0.72f, false, Rocket), ["censer"] = (0.62f, false, Censer), ["scrolls"] = (0.6f, false, Scrolls), ["wings"] = (0.54f, false, Wings), ["shell"] = (0.5f, false, Shell),
        ["fox tails"] = (0.56f, true, FoxTails), ["dragon tail"] = (0.42f, true, DragonTail), ["lizard tail"] = (0.42f, true, LizardTail), ["lion cloth"] = (0.42f, true, LionCloth),
    };

    public static void Draw(Ink ink, Hero hero)
    {
        // The order of the names is the order of painting, so a later thing covers an earlier one.
        // A name that is missing in Things throws a KeyNotFoundException.
        foreach (var thing in hero.Outfit.Back)
            Things[thing].Draw(ink, hero);
    }

    /// <summary>The same behind a small figure's back: where its chest and its belt lie below the neck. Line is the width of its lines.</summary>
    public static void DrawSmall(Ink ink, Hero hero, float line)
    {
        // Heights below the neck in the small figure's own units, to which points of the tall
        // figure are brought.
        const float chest = 40, belt = 94;
        foreach (var thing in hero.Outfit.Back)
        {
            var (size, grown, draw) = Things[thing];
            // The shift keeps one height in place after scaling: y = 280 lands on the belt for
            // what is grown, y = 100 on the chest for the rest. Flags at 0.62 move by 40 - 62 =
            // -22, so 100 falls on -22 + 62 = 40. Dividing the line's width by size cancels the
            // scaling, so that lines come out as wide as asked.
            ink.At(0, grown ? belt - 280 * size : chest - 100 * size, 0, size, size, () => draw(new Ink(ink.Canvas, line / size), hero));
        }
    }

    /// <summary>Four pennants, as a general wears them on a stage.</summary>
    static void Flags(Ink ink, Hero hero)
    {
        // Turn and side change sign together, which makes the left flags mirror the right ones.
        // The steep inner pair comes last and lies over the outer one.
        foreach (var (turn, side) in new[] { (-56, -1), (56, 1), (-24, -1), (24, 1) })
            ink.At(side * 20, 90, turn, side, 1, () =>
            {
                ink.Cel(Curve.Tube("0,0 0,-400", 6, 5), Tone.Wood, 3, 1);
                ink.Cel("4,-392! 70,-372 120,-330 156,-340! 130,-280 90,-236 4,-214!", hero.Accent, 10, 4, 1, () =>
                {
                    // These are the cloth's own points, so change both texts together. Open leaves
                    // out the closing stretch along the pole, which therefore gets no gold.
                    ink.Edge(Curve.Open("4,-392! 70,-372 120,-330 156,-340! 130,-280 90,-236 4,-214!"), Tone.Gold.Flat, 20);
                    ink.Flat(Shapes.Oval(52, -306, 20, 20), Paper.Flat);
                });
                // Comes last to cover the pole's end at -400 and the upper corner of the cloth.
                ink.Cel("0,-440! 13,-408! 0,-388! -13,-408!", Tone.Gold, 4, 2);
            });
    }

    /// <summary>All the blades that somebody has left with him; no two of them match.</summary>
    static void Swords(Ink ink, Hero hero)
    {
        // The number of grips is the number of swords. Seven fit the fan below, which runs from
        // -66 to 66 degrees in steps of 22 with the fourth upright; another count needs another
        // start or step.
        Tone[] grips = [Tone.Leather, Red, Tone.Of("#3f7d8c"), Tone.Of("#6a4a9c"), Tone.Of("#3f7d52"), hero.Accent, Tone.Of("#37447a")];
        for (var i = 0; i < grips.Length; i++)
        {
            var grip = grips[i];
            var turn = -66 + i * 22;
            ink.At(0, 130, turn, 1, 1, () =>
            {
                // The factor runs 0, 3, 2, 1 and then again, which gives -236, -302, -280, -258,
                // so neighbours never end at the same height. The lambda reads i itself, so it has
                // to run before the loop goes on.
                var high = -236 - (i * 3 % 4) * 22;
                // Curve parts a point at its comma and reads numbers in the invariant culture, so
                // they must be written that way too; a culture with another minus sign would break
                // the parsing.
                ink.Cel(Invariant($"-15,{high}! -13,260! 0,300! 13,260! 15,{high}!"), Tone.Of("#5b4a52"), 5, 2);
                ink.Cel(Curve.Tube(Invariant($"0,{high} 0,{high - 74}"), 9, 8), grip, 4, 2);
                // Even swords get a straight guard, odd ones a curved one. Swords 1 and 4 have
                // steel and the others gold; the pommel below repeats that test and must agree
                // with it.
                ink.Cel(i % 2 == 0 ? Invariant($"-42,{high - 10}! 42,{high - 10}! 36,{high + 12}! -36,{high + 12}!") : Invariant($"-34,{high - 20} 0,{high - 6} 34,{high - 20}! 26,{high + 12} -26,{high + 12}!"), i % 3 == 1 ? Tone.Steel : Tone.Gold, 5, 2);
                ink.Cel(Shapes.Oval(0, high - 80, 13, 13), i % 3 == 1 ? Tone.Steel : Tone.Gold, 5, 2);
            });
        }
    }

    /// <summary>Black, round and hot; it has its own opinion of people who bathe too briefly.</summary>
    static void Boiler(Ink ink, Hero hero)
    {
        // The steam goes first, so that the chimney stands before it.
        foreach (var (x, y, size) in new[] { (196, -300, 34f), (236, -352, 44f), (290, -400, 34f) })
            ink.Flat(Shapes.Oval(x, y, size, size * 0.86f), SKColors.White.WithAlpha(215));
        // The chimney's foot reaches down to y = 30, inside the belly's outline, and is hidden
        // when the belly is painted over it.
        ink.Cel("146,-30! 150,-214! 134,-214! 134,-250! 230,-250! 230,-214! 214,-214! 210,30!", Iron, 12, 4);
        ink.Cel("-246,150 -230,-10 -110,-84 30,-90 190,-56 262,50 266,210 210,340 0,380 -200,330", Iron, 26, 7, 1, () =>
        {
            ink.Edge(Curve.Open("-270,236 -120,280 0,288 140,280 290,230"), Tone.Gold.Flat, 18);
            foreach (var x in new[] { -222, -190, 206, 238 })
                ink.Flat(Shapes.Oval(x, 190, 7, 7), Iron.Light);
        });
        // an eye at each side of the back that carries it
        foreach (var x in new[] { -190, 206 })
            ink.Cel(Shapes.Oval(x, 84, 40, 44), Tone.Of("#ffb13c"), 8, 0, 1, () =>
            {
                ink.Flat(Shapes.Oval(x, 92, 18, 26), SKColor.Parse("#fff6c8"));
                // A lid over the top of the eye, which begins at y = 40. Its lower edge slopes
                // from 58 to 66 and is not mirrored, so both eyes droop the same way.
                ink.Flat(Invariant($"{x - 60},30! {x + 60},30! {x + 60},66! {x - 60},58!"), Iron.Shade);
            });
    }

    /// <summary>
    /// Three rows of two, listed from the bottom up: a pillow is 144 high and the rows lie about
    /// 126 apart, so each row overlaps the one below.
    /// </summary>
    static void Pillows(Ink ink, Hero hero)
    {
        // A negative bow pulls the long edges in by 276 * 0.06, about 17, and a positive one
        // pushes the short edges out by 144 * 0.1, about 14.
        foreach (var (x, y, turn, tone) in new[] { (-150, 236, 12, hero.Accent), (160, 230, -10, Paper), (-170, 110, -8, Tone.Of("#a9c6ee")), (176, 100, 10, Tone.Of("#f4b8c4")), (-120, -10, 14, Paper), (130, -20, -12, hero.Accent) })
            ink.At(x, y, turn, 1, 1, () => ink.Cel("-138,-72! ^-0.06 138,-72! ^0.1 138,72! ^-0.06 -138,72! ^0.1", tone, 18, 7, 1, () =>
            {
                // Creases at the four corners, each running inwards from the tip and thinning to
                // nothing.
                foreach (var side in new[] { -1, 1 })
                    foreach (var high in new[] { -1, 1 })
                        ink.Line(Invariant($"{side * 132},{high * 66} {side * 104},{high * 40} {side * 90},{high * 14}"), 5, tone.Shade, 0.7f, 0);
            }));
    }

    /// <summary>A block of last winter in a wooden frame.</summary>
    static void Ice(Ink ink, Hero hero)
    {
        var ice = new Tone("#ffffff", "#b9e6f8", "#78b8e4");
        ink.Cel("-150,-110! -96,-166! 190,-166! 150,-110! 150,230! -150,230!", ice, 24, 8, 1, () =>
        {
            // The top face uses the upper four corners of the outline above and has to change with
            // them.
            ink.Flat("-150,-110! -96,-166! 190,-166! 150,-110!", SKColors.White.WithAlpha(190));
            ink.Flat("-120,-80! -60,-80! -130,80! -150,80!", SKColors.White.WithAlpha(170));
            ink.Flat("90,-90! 116,-90! 40,90! 14,90!", SKColors.White.WithAlpha(120));
        });
        // The posts are centred on the block's edges at -150 and 150 and hide them; the rails come
        // afterwards and lie across the posts.
        foreach (var x in new[] { -150, 150 })
            ink.Cel(Invariant($"{x - 15},-130! {x + 15},-130! {x + 15},270! {x - 15},270!"), Tone.Wood, 7, 3);
        foreach (var y in new[] { -30, 200 })
            ink.Cel(Invariant($"-172,{y}! 172,{y}! 172,{y + 26}! -172,{y + 26}!"), Tone.Wood, 7, 3);
    }

    /// <summary>As tall as he is, and he means to ride it.</summary>
    static void Rocket(Ink ink, Hero hero)
    {
        ink.At(60, 60, 16, 1, 1, () =>
        {
            // The stick begins at y = 200, above the body's lower end at 260, so the body painted
            // next hides the joint.
            ink.Cel(Curve.Tube("0,200 0,620", 9, 8), Tone.Wood, 4, 2);
            ink.Cel("-86,260! -86,-270! 86,-270! 86,260!", hero.Accent, 24, 7, 1, () =>
            {
                // The bands are 200 wide on a body of 172, and count on Cel to cut them at the
                // outline.
                foreach (var y in new[] { -220, 190 })
                    ink.Flat(Invariant($"-100,{y}! 100,{y}! 100,{y + 36}! -100,{y + 36}!"), Tone.Gold.Flat);
                ink.Flat("0,-150! 22,-112! 64,-106! 34,-76! 42,-34! 0,-54! -42,-34! -34,-76! -64,-106! -22,-112!", Paper.Flat);
            });
            ink.Cel("-104,-262! 0,-420! 104,-262!", Tone.Of("#37447a"), 18, 6, 1, () => ink.Flat("-70,-270! -10,-390! -34,-270!", SKColors.White.WithAlpha(90)));
            ink.Cel(Shapes.Oval(0, -424, 17, 17), Tone.Gold, 6, 3);
        });
    }

    /// <summary>A chest of many drawers, with a burner on top that never goes out.</summary>
    static void Censer(Ink ink, Hero hero)
    {
        // Smoke before the burner, which covers the lower ends at y = -190. With a start of 0.5
        // and an end of 0 the first wisp is 19.5 wide at its root, 39 halfway up and nothing at
        // its tip.
        foreach (var (way, width) in new[] { ("70,-190 30,-250 110,-310 60,-380", 26f), ("96,-190 140,-250 90,-300 150,-350", 18f) })
            ink.Flat(Curve.Brush(way, width * 1.5f, 0.5f, 0), hero.Accent.Light.WithAlpha(190));
        ink.Cel("24,-150! 34,-196 80,-210 126,-196 136,-150! 116,-116! 44,-116!", Tone.Gold, 10, 4, 1, () =>
        {
            foreach (var x in new[] { 54, 80, 106 })
                ink.Flat(Shapes.Oval(x, -168, 8, 12), Palette.Ink);
        });
        ink.Cel("-166,-112! 176,-112! 176,250! -166,250!", Tone.Of("#7a4a3c"), 20, 6, 1, () =>
        {
            // Sixteen drawers, 86 apart across and 88 down. Each is 58 by 62, so the knob at +29
            // and +31 sits in its middle.
            foreach (var y in new[] { -92, -4, 84, 172 })
                foreach (var x in new[] { -150, -64, 22, 108 })
                {
                    ink.Edge(Shapes.Block(x, y, 58, 62, 3), Palette.Ink, 3);
                    ink.Flat(Shapes.Oval(x + 29, y + 31, 8, 8), Tone.Gold.Flat);
                }
        });
        // The board comes last and hides both the burner's foot at -116 and the chest's upper edge
        // at -112.
        ink.Cel("-178,-124! 188,-124! 188,-100! -178,-100!", Tone.Of("#5c3834"), 6, 3);
    }

    /// <summary>Rolls that stick out of a quiver in all directions.</summary>
    static void Scrolls(Ink ink, Hero hero)
    {
        // From the outer rolls to the middle one, so that the nearly upright roll lies in front.
        foreach (var (x, turn, tone) in new[] { (-70, -34, Paper), (70, 30, Paper), (-40, -16, hero.Accent), (46, 12, Tone.Of("#e6c68c")), (0, -2, Paper) })
            ink.At(x, 60, turn, 1, 1, () =>
            {
                ink.Cel("-24,60! -24,-196! 24,-196! 24,60!", tone, 10, 4);
                ink.Cel(Shapes.Oval(0, -196, 24, 10), tone, 0, 0, 1, () => ink.Line("-12,-196 0,-201 10,-196 0,-192", 3, tone.Shade, 0.8f, 0.8f));
                ink.Cel("-26,-120! 26,-120! 26,-102! -26,-102!", Red, 4, 0);
            });
    }

    /// <summary>Three rows of feathers, each from the arm outwards, the longest behind.</summary>
    static void Wings(Ink ink, Hero hero)
    {
        var tip = hero.Accent;
        // Each shade moves up one step: the flat colour here is the tip's light and the shade is
        // the tip's flat colour.
        var down = new Tone(tip.Light.Mix(SKColors.White, 0.6f), tip.Light, tip.Flat);
        foreach (var side in new[] { 1, -1 })
            ink.At(0, 0, 0, 0.8f * side, 1, () =>
            {
                // The longest row is painted first, and the shorter ones cover its roots.
                foreach (var (feathers, length, tone) in new[] { (9, 1f, tip), (8, 0.68f, tip.Toward(SKColors.White, 0.3f)), (6, 0.42f, down) })
                    for (var feather = 0; feather < feathers; feather++)
                    {
                        // Runs from 0 at the body to 1 at the wing's end. A row needs at least two
                        // feathers, as one alone would divide zero by zero.
                        var share = feather / (feathers - 1f);
                        // The first feather sits at 70,60 and hangs almost straight down at -16
                        // degrees; the last sits at 280,-170, turned by -112 so that it points
                        // outwards and a little up. Its length grows from 0.72 to 1.08 of the
                        // row's.
                        ink.At(70 + 210 * share, 60 - 230 * MathF.Pow(share, 0.8f), -16 - 96 * share, 0.9f + 0.2f * share, length * (0.72f + 0.36f * share), () =>
                            ink.Cel("-26,-20! -36,90 -32,230 0,322! 30,236 38,90 26,-20!", tone, 10, 4, 1, () => ink.Line("0,-10 2,130 0,300", 3.4f, tone.Shade, 0.4f, 0)));
                    }
                // The arm comes last because it hides the roots of the feathers.
                ink.Cel(Curve.Tube("40,80 120,-40 210,-130 300,-186", 26, 30, 26, 14), down, 9, 4);
            });
    }

    /// <summary>Nine; the tips burn.</summary>
    static void FoxTails(Ink ink, Hero hero)
    {
        // The way that starts at "0," is the middle tail and is drawn once; the other four are
        // drawn on both sides, 1 + 4 * 2 = 9. Another way with that start would get no mirror
        // image.
        foreach (var way in new[] { "0,300 10,180 -10,20 10,-130 -10,-250", "6,310 70,220 110,80 130,-70 96,-200", "10,320 110,270 200,150 240,0 216,-120", "10,330 130,320 260,250 330,110 316,-10", "10,340 130,380 290,370 390,270 400,160" })
            foreach (var side in way.StartsWith("0,") ? [1] : new[] { -1, 1 })
                ink.At(0, 0, 0, side, 1, () =>
                {
                    // Curve keeps this path and hands it out again for the other side and later
                    // drawings, so it must not be disposed or changed here.
                    var spine = Curve.Open(way);
                    ink.Cel(Curve.Tube(spine, 14, 44, 64, 66, 44, 3), hero.HairTone, 18, 6, 1, () =>
                    {
                        ink.Flat(Curve.Brush(spine.Moved(-16, 10), 7, 0.2f, 0), hero.HairTone.Shade);
                        using var measure = new SKPathMeasure(spine);
                        measure.GetPositionAndTangent(measure.Length * 0.66f, out var at, out var along);
                        // Adding 90 degrees makes up in the patch's own units point along the tail
                        // to its tip, wherever the tail bends.
                        ink.At(at.X, at.Y, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI + 90, 1, 1, () =>
                        {
                            // Only the jagged edge matters; the rest runs far past the tail and is
                            // cut off. The lighter patch after it begins nearer the tip, which
                            // leaves a band of the accent.
                            ink.Flat("-100,-10! -62,26! -40,-14! -12,30! 12,-12! 40,28! 64,-10! 100,20! 100,-300! -100,-300!", hero.Accent.Flat);
                            ink.Flat("-70,-50! -36,-20! -14,-56! 10,-22! 34,-56! 70,-30! 70,-300! -70,-300!", hero.Accent.Light);
                        });
                    });
                });
    }

    /// <summary>
    /// Spikes, body, scales and tuft all follow one spine. The spikes come first so that the body
    /// covers their feet, and the tuft last so that it covers the tail's end.
    /// </summary>
    static void DragonTail(Ink ink, Hero hero)
    {
        var spine = Curve.Open("10,300 90,420 190,520 280,610 380,620 440,550 420,470");
        using var measure = new SKPathMeasure(spine);
        for (var spike = 0; spike < 7; spike++)
        {
            var share = 0.24f + spike * 0.1f;
            measure.GetPositionAndTangent(measure.Length * share, out var at, out var along);
            // Roughly follows the half widths of the tube below, 48 at the first spike and 18 at
            // the last; change it together with them, or the spikes sink in or float.
            var half = 60 - 50 * share;
            // The way along the spine, given a quarter turn, leads to the tail's edge on the side
            // to which the spike points. Its foot reaches 14 back under the body.
            ink.At(at.X + along.Y * half, at.Y - along.X * half, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI, 1, 1, () => ink.Cel("-24,14! 10,-46! 24,14!", hero.Accent, 6, 3));
        }
        ink.Cel(Curve.Tube(spine, 62, 58, 50, 40, 28, 18, 8), hero.HairTone, 18, 6, 1, () =>
        {
            for (var scale = 0; scale < 13; scale++)
            {
                // Thirteen scales from 0.1 to 0.88 of the length, which leaves the end to the
                // tuft.
                measure.GetPositionAndTangent(measure.Length * (0.1f + scale * 0.065f), out var at, out var along);
                ink.At(at.X, at.Y, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI, 1, 1, () => ink.Line("-14,-60 12,0 -14,60", 3.4f, hero.HairTone.Shade.Mix(Palette.Ink, 0.3f), 0.4f, 0.4f));
            }
        });
        ink.Cel("396,500! 360,440 376,380 430,340! 424,400 456,418 486,390! 488,470 450,510", hero.Accent, 10, 4);
    }

    /// <summary>
    /// The spikes stand on the tail's upper edge and are painted first, so the tail hides their
    /// feet. It takes the coat's colour, or the accent where there is no coat.
    /// </summary>
    static void LizardTail(Ink ink, Hero hero)
    {
        var tone = hero.Outfit.Coat ?? hero.Accent;
        foreach (var (x, y, turn) in new[] { (120, 420, 40), (210, 470, 24), (300, 480, 6) })
            ink.At(x, y, turn, 1, 1, () => ink.Cel("-34,16! 0,-56! 34,16!", Tone.Gold, 7, 3));
        ink.Cel("0,330! 90,400 200,470 320,480 420,430! 390,540 290,620 160,640 40,600 -20,480", tone, 22, 7, 1, () => ink.Flat("0,560! 120,600 280,570 420,430! 380,560 260,660 60,660", Paper.Flat));
    }

    /// <summary>The lion's back, which has nobody under it any more.</summary>
    static void LionCloth(Ink ink, Hero hero)
    {
        ink.Cel("-40,20! 110,40 190,160 260,340 340,520 370,670! 320,650! 300,700! 256,660! 226,716! 184,670! 142,720! 110,664! 50,690! -30,520 -60,280", hero.Accent, 26, 8, 1, () =>
        {
            // Scales are 66 wide and touch; odd rows move by half of that, and each row by 10 more
            // to follow the cloth's drift to the right. Row 0 starts at x = 10 and row 1 at 53.
            for (var row = 0; row < 6; row++)
                for (var scale = 0; scale < 5; scale++)
                    ink.Edge(Curve.Open(Invariant($"{10 + scale * 66 + row % 2 * 33 + row * 10},{130 + row * 94} {44 + scale * 66 + row % 2 * 33 + row * 10},{170 + row * 94} {76 + scale * 66 + row % 2 * 33 + row * 10},{130 + row * 94}")), Tone.Gold.Flat, 7);
        });
        // Follows the points of the cloth's right edge. The paper line of 26 over the ink line of
        // 34 leaves 4 of ink on each side.
        ink.Edge(Curve.Open("110,40 190,160 260,340 340,520 370,670"), Palette.Ink, 34);
        ink.Edge(Curve.Open("110,40 190,160 260,340 340,520 370,670"), Paper.Flat, 26);
    }

    /// <summary>An island on its way: moss, a tree, and room for two.</summary>
    static void Shell(Ink ink, Hero hero)
    {
        var (shell, moss) = (Tone.Of("#8a6a4c"), Tone.Of("#6fae5c"));
        ink.Cel("-250,250 -276,90 -210,-60 -90,-130 60,-134 200,-70 276,70 262,250 180,400 0,450 -180,400", shell, 30, 8, 1, () =>
        {
            foreach (var (x, y) in new[] { (-214, 60), (-190, 240), (204, 40), (206, 230) })
                ink.Edge(Curve.Closed(Invariant($"{x - 52},{y}! {x - 26},{y - 60}! {x + 30},{y - 60}! {x + 56},{y}! {x + 30},{y + 60}! {x - 26},{y + 60}!")), shell.Shade, 9);
            // Comes after the plates and covers the tops of the upper ones. Its upper side lies
            // above the shell and is cut off there, so only the wavy lower edge shows, which the
            // next line traces with the same points.
            ink.Flat("-300,40! -200,10 -120,-40 0,-50 110,-42 210,10 300,30! 300,-200! -300,-200!", moss.Flat);
            ink.Edge(Curve.Open("-300,40! -200,10 -120,-40 0,-50 110,-42 210,10 300,30!"), moss.Shade, 12);
        });
        ink.Cel(Curve.Tube("190,-60 206,-130 236,-190", 15, 10, 7), Tone.Wood, 6, 3);
        // Painted over the trunk's upper end. The corners run clockwise, so a positive bow swells
        // outwards; the last one belongs to the stretch that closes the crown.
        ink.Cel("150,-176! ^0.3 160,-236! ^0.3 214,-270! ^0.3 276,-254! ^0.3 306,-204! ^0.3 276,-166! ^0.3 210,-160! ^0.3", moss, 14, 5);
    }
}
