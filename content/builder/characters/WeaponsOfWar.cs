/*
 * Draws the weapons made for fighting, each reached through its entry in Kinds. Rapier, Katana,
 * Dao and EyeSword stretch with a length measured from the hand up to the point, while their hilts
 * stay fixed. Axe, Pick, Hammer, Glaive, Lance, Trident, Harpoon and WatchAxe first call Shaft,
 * which varies only below the hand, and then set a fixed head over it. CometBow and Rifle have one
 * size. Blades are often shaded by hand inside the callback given to Cel, with shapes larger than
 * the blade.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>What is made for battle: blades, heavy heads, and long shafts.</summary>
static partial class Weapons
{
    /// <summary>
    /// Shared by the hammer's head, the watch lantern's frame and the tube on the rifle; GreatSword
    /// builds its own tone from the same colour.
    /// </summary>
    static readonly Tone Iron = Tone.Of("#7c86a6");

    /// <summary>
    /// A thin blade that narrows slowly from 14 to 10 and then sharply over the last 30 units: with
    /// a blade of 500 the point begins at -470. Only the blade and its white line follow the
    /// length.
    /// </summary>
    static void Rapier(Ink ink, Tone accent, float blade)
    {
        ink.Cel(Invariant($"-7,-40! -5,{-blade + 30} 0,{-blade}! 5,{-blade + 30} 7,-40!"), Tone.Steel, 3, 0);
        ink.Line(Invariant($"-1,-60 -1,{-blade + 40}"), 3, SKColors.White, 0.7f, 0);
        ink.Cel(Curve.Tube("0,-40 0,40", 7, 6, 7), Tone.Leather, 3, 1);
        ink.Cel("-44,-34! -36,-66 0,-76 36,-66 44,-34! 20,-24 -20,-24", Tone.Gold, 7, 3, 1, () => ink.Flat("-30,-42! -22,-60 -4,-66! -14,-50!", Tone.Gold.Light));
        // The knuckle guard is drawn dark at 11 and gold at 5.5, which leaves a rim of 2.75 on
        // either side. It follows the cup, so it lies over it, and the pommel then covers its
        // lower end.
        ink.Edge(Curve.Open("34,-34 56,-4 40,34 6,44"), Palette.Ink, 11);
        ink.Edge(Curve.Open("34,-34 56,-4 40,34 6,44"), Tone.Gold.Flat, 5.5f);
        ink.Cel(Shapes.Oval(0, 48, 11, 12), accent, 5, 2);
    }

    /// <summary>
    /// The weapon is one long curve: the blade's point leans to x -40 and the end of the grip to x
    /// 10.
    /// </summary>
    static void Katana(Ink ink, Tone accent, float blade)
    {
        // The bend is set by low and its half, so the curve keeps its form at other lengths: a
        // blade of 480 puts them at -420 and -210. Shade and highlight use the same two heights
        // and stay with the blade.
        var low = 60 - blade;
        ink.Cel(Invariant($"-11,-44! -6,{low / 2} -22,{low} -40,{-blade}! -6,{low + 10} 13,{low / 2} 11,-44!"), Tone.Steel, 0, 0, 1, () =>
        {
            ink.Flat(Invariant($"5,-44! 6,{low / 2} -12,{low} -34,{-blade}! 40,{-blade}! 40,-44!"), Tone.Steel.Shade.Mix(Tone.Steel.Flat, 0.3f));
            ink.Line(Invariant($"-3,-60 0,{low / 2} -20,{low}"), 4, SKColors.White, 0.6f, 0);
        });
        ink.Cel(Curve.Tube("0,-40 3,20 10,84", 9, 9, 9), accent, 4, 1, 1, () =>
        {
            // Diamonds 14 high at steps of 22 leave 8 of the wrapping's accent between them.
            foreach (var y in new[] { -22, 0, 22, 44, 66 })
                ink.Flat(Invariant($"0,{y - 7}! 8,{y}! 2,{y + 7}! -5,{y}!"), Tone.Gold.Light);
        });
        // The guard comes last here, because it has to cover both the blade's root at -44 and the
        // top of the grip at -40.
        ink.Cel(Shapes.Oval(0, -42, 30, 10), Tone.Gold, 5, 2);
    }

    /// <summary>A river's width of steel; the wave on it is where it was wet.</summary>
    static void Dao(Ink ink, Tone accent, float blade)
    {
        // Share 0 is the root at -56 and 1 the full length. The point lies at 1.02, so a blade of
        // 500 really reaches to about -509.
        string At(float x, float share) => Invariant($"{x},{-56 - (blade - 56) * share}");
        ink.Cel($"{At(-16, 0)}! {At(-30, 0.3f)} {At(-58, 0.72f)} {At(-60, 0.9f)} {At(-24, 1.02f)}! {At(8, 0.94f)}! {At(24, 0.86f)} {At(22, 0.4f)} {At(14, 0)}!", Tone.Steel, 0, 0, 1, () =>
        {
            // The bright edge is bounded on its inner side by the wave; its outer side runs far
            // past the blade at x -80.
            ink.Flat($"{At(-80, 1.1f)}! {At(-44, 0.86f)} {At(-26, 0.72f)} {At(-34, 0.56f)} {At(-12, 0.42f)} {At(-18, 0.26f)} {At(-6, 0)}! {At(-80, 0)}!", SKColors.White);
            // Repeats the wave's middle points from the white shape above, so that the accent line
            // sits right on the border. Change the two together.
            ink.Line($"{At(-40, 0.9f)} {At(-26, 0.72f)} {At(-34, 0.56f)} {At(-12, 0.42f)} {At(-18, 0.26f)} {At(-6, 0.05f)}", 6, accent.Flat, 0.4f, 0.3f);
            ink.Flat($"{At(8, 0)}! {At(14, 0.5f)} {At(12, 0.95f)}! {At(60, 0.95f)}! {At(60, 0)}!", Tone.Steel.Shade);
        });
        ink.Cel(Curve.Tube("0,-50 2,20 8,86", 10, 10, 11), accent, 4, 1);
        ink.Cel("-44,-62! 44,-62! 36,-40! -36,-40!", Tone.Gold, 6, 3);
        // The ring's top at about 87 meets the end of the grip at 8,86. Two strokes, 13 and 7,
        // give the gold a dark rim of 3 on either side.
        ink.Edge(Shapes.Oval(12, 104, 17, 17), Palette.Ink, 13);
        ink.Edge(Shapes.Oval(12, 104, 17, 17), Tone.Gold.Flat, 7);
    }

    /// <summary>A black slab in which an eye is open.</summary>
    static void EyeSword(Ink ink, Tone accent, float length)
    {
        var dark = Tone.Of("#3b3558");
        // Shares run from the root at -66 to the point at -length: for 560, half way is -313. The
        // outline below goes up the left side and comes down the right with the same shares and
        // mirrored x, so a changed notch needs its twin changed.
        string At(float x, float share) => Invariant($"{x},{-66 - (length - 66) * share}");
        ink.Cel($"{At(-18, 0)}! {At(-30, 0.12f)}! {At(-18, 0.3f)}! {At(-26, 0.44f)}! {At(-16, 0.62f)}! {At(-22, 0.76f)}! {At(0, 1)}! {At(22, 0.76f)}! {At(16, 0.62f)}! {At(26, 0.44f)}! {At(18, 0.3f)}! {At(30, 0.12f)}! {At(18, 0)}!", dark, 9, 4, 1, () =>
            ink.Line($"{At(0, 0.2f)} {At(0, 0.6f)} {At(0, 0.92f)}", 6, accent.Flat, 0.6f, 0));
        ink.Cel(Curve.Tube("0,-60 0,54", 9, 8, 9), Tone.Of("#54364c"), 4, 1);
        // The guard carries the eye and must be drawn after blade and grip, whose ends it hides.
        // White, iris and pupil follow in that order around y -74; a pupil of 4 by 11 in an iris
        // of 12 by 14 makes an upright slit.
        ink.Cel("-74,-40! -50,-84 0,-104 50,-84 74,-40! 44,-54 0,-38 -44,-54", Tone.Of("#8f86a8"), 8, 3);
        ink.Cel("-32,-72! 0,-94 32,-72! 0,-54", new Tone("#ffffff", "#f7f2ff", "#c9bfe4"), 4, 0);
        ink.Cel(Shapes.Oval(0, -74, 12, 14), accent, 4, 0, 0.8f, () => ink.Flat(Shapes.Oval(0, -74, 4, 11), Palette.Ink));
        ink.Cel("-13,50! 13,50! 0,82!", Tone.Of("#8f86a8"), 5, 2);
    }

    /// <summary>
    /// The small spike on the right and the large bit on the left both end at x 8. The gold collar,
    /// 16 to either side, is drawn over them and makes them look fixed to the shaft.
    /// </summary>
    static void Axe(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -410, shaft);
        ink.Cel("8,-372! 44,-396 82,-352! 50,-336 8,-316!", Tone.Steel, 7, 3);
        ink.Cel("8,-392! -50,-386 -92,-432! -168,-380 -178,-290 -132,-196! -84,-256 -40,-292 8,-288!", Tone.Steel, 0, 4, 1, () =>
        {
            // The polygon's inner side gives the form of the ground edge; its outer side at x -200
            // lies beyond the bit, which ends at -178, so no steel shows along the rim.
            ink.Flat("-92,-440! -150,-376 -158,-290 -130,-190! -200,-190! -200,-440!", SKColors.White);
            ink.Flat("8,-330! -60,-316 -116,-214! -60,-250 8,-270!", Tone.Steel.Shade);
            ink.Line("-104,-396 -134,-340 -118,-244", 3.4f, Tone.Steel.Shade.Mix(Palette.Ink, 0.3f), 0.4f, 0.2f);
        });
        ink.Cel("-16,-400! 16,-400! 16,-280! -16,-280!", Tone.Gold, 6, 3);
        ink.Cel(Shapes.Oval(0, -340, 11, 14), accent, 4, 2);
    }

    /// <summary>A digger's tool, as wide as its shaft is long.</summary>
    static void Pick(Ink ink, Tone accent, float shaft)
    {
        // The shaft ends at -400, behind the curved head, and the collar from -440 to -350 covers
        // the crossing.
        Shaft(ink, -400, shaft);
        ink.Cel("-226,-262! -180,-360 -90,-416 0,-428 90,-416 180,-360 226,-262! 150,-330 80,-362 0,-368 -80,-362 -150,-330", Tone.Steel, 12, 5, 1, () =>
            ink.Flat("-210,-290! -150,-360 -60,-404 20,-412! -60,-388 -150,-330", SKColors.White));
        ink.Cel("-26,-440! 26,-440! 26,-350! -26,-350!", Tone.Gold, 7, 3);
        ink.Cel(Shapes.Oval(0, -396, 12, 14), accent, 4, 2);
    }

    /// <summary>
    /// Serves both the hammer and the sledge. They differ only in the shaft, which Kinds caps at
    /// 300 or 90, so any change to the head shows in both.
    /// </summary>
    static void Hammer(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -400, shaft);
        ink.Cel("-118,-446! 118,-446! 126,-430! 126,-320! 118,-304! -118,-304! -126,-320! -126,-430!", Iron, 16, 5, 1, () =>
        {
            ink.Flat("-110,-436! 110,-436! 110,-420! -110,-420!", Iron.Light);
            foreach (var x in new[] { -80, 80 })
                ink.Line(Invariant($"{x},-446 {x},-380 {x},-304"), 4, null, 1, 1);
        });
        // The collar is a little taller than the head, from -454 to -296 against -446 to -304, so
        // that it seems to wrap around it.
        ink.Cel("-30,-454! 30,-454! 30,-296! -30,-296!", Tone.Gold, 8, 3);
        ink.Cel("0,-412! 20,-376! 0,-340! -20,-376!", accent, 5, 3);
    }

    /// <summary>A crescent blade on a long shaft, with a tassel of its bearer's colour.</summary>
    static void Glaive(Ink ink, Tone accent, float shaft)
    {
        // The shaft's top at -360 lies under the blade, whose root is at -350. The collar from
        // -368 to -336 covers both, and the tassel hangs in front of it.
        Shaft(ink, -360, shaft);
        ink.Cel("-12,-350! -54,-390 -86,-450 -84,-530 -34,-634! -24,-570 8,-520 34,-486! 22,-470 46,-452! 24,-430 14,-390 12,-350!", Tone.Steel, 0, 0, 1, () =>
        {
            ink.Flat("-34,-640! -66,-540 -66,-452 -20,-360! -120,-360! -120,-640!", SKColors.White);
            ink.Flat("10,-350! 2,-430 6,-500! 60,-480! 60,-350!", Tone.Steel.Shade);
            ink.Line("-26,-400 -44,-470 -34,-560", 4, accent.Flat, 0.5f, 0);
        });
        ink.Cel("-20,-336! -24,-368! 24,-368! 20,-336!", Tone.Gold, 6, 2);
        ink.Cel("10,-340! 44,-326 62,-280 54,-222! 42,-262 30,-272 32,-216! 16,-270 4,-320!", accent, 7, 3);
    }

    /// <summary>A rider's lance: a long cone behind a cup that covers the hand.</summary>
    static void Lance(Ink ink, Tone accent, float shaft)
    {
        // With a top of 0 the wood runs only downwards from the hand; the cone above it is drawn
        // on its own.
        Shaft(ink, 0, shaft);
        ink.Cel("-40,-70! -8,-640! 0,-664! 8,-640! 40,-70!", Tone.Of("#f2eee6"), 0, 0, 1, () =>
        {
            // Five slanting stripes, 120 apart and 56 high, leave 64 of the pale cone between
            // them. Each rises by 50 from left to right, which makes them seem to wind around it.
            // The last one passes the point at -664, so the pattern doesn't stop short.
            for (var turn = 0; turn < 5; turn++)
                ink.Flat(Invariant($"-60,{-90 - turn * 120}! 60,{-140 - turn * 120}! 60,{-196 - turn * 120}! -60,{-146 - turn * 120}!"), accent.Flat);
            // Translucent, so that it darkens cone and stripes alike; it has to come after the
            // stripes.
            ink.Flat("8,-60! 0,-664! 60,-664! 60,-60!", Palette.Ink.WithAlpha(50));
            ink.Flat("-26,-90! -6,-560! -12,-90!", SKColors.White.WithAlpha(170));
        });
        ink.Cel("-80,-22! -62,-78 0,-96 62,-78 80,-22! 40,-40 -40,-40", Tone.Gold, 10, 4);
    }

    /// <summary>
    /// All three prongs are one outline, the right half mirroring the left, so they share one
    /// unbroken edge. The middle prong reaches -640, the outer ones -600. The stone hides the
    /// middle of the base, where the shaft ends.
    /// </summary>
    static void Trident(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -400, shaft);
        ink.Cel("-12,-380! -70,-404 -84,-470 -76,-560! -98,-520! -60,-600! -40,-520! -54,-540 -52,-460 -14,-430! -12,-580! -26,-560! 0,-640! 26,-560! 12,-580! 14,-430! 52,-460 54,-540 40,-520! 60,-600! 98,-520! 76,-560! 84,-470 70,-404 12,-380!", Tone.Gold, 9, 4);
        ink.Cel("0,-424! 18,-398! 0,-370! -18,-398!", accent, 5, 3);
    }

    /// <summary>
    /// The head has its large barb on the left only, so its two sides aren't mirrored.
    /// </summary>
    static void Harpoon(Ink ink, Tone accent, float shaft)
    {
        Shaft(ink, -420, shaft);
        ink.Cel("-9,-410! -9,-520! -46,-450! -40,-530 0,-620! 22,-560 9,-520! 9,-410!", Tone.Steel, 6, 3);
        // Four turns of cord, 16 apart, each rising by 10 from left to right. At 13 to either side
        // they stand out beyond the shaft, which is 8.
        foreach (var y in new[] { -396, -380, -364, -348 })
            ink.Cel(Curve.Tube(Invariant($"-13,{y + 6} 13,{y - 4}"), 6, 6), Tone.Of("#e8d9b8"), 2, 0);
        ink.Cel("10,-360! 60,-300 30,-220 70,-130! 44,-140! 12,-220 36,-300 4,-340!", accent, 6, 3);
    }

    /// <summary>The night watch's pole: an axe on one side, its lantern on the other.</summary>
    static void WatchAxe(Ink ink, Tone accent, float shaft)
    {
        // The top end at -470 sits just under the spike, whose base is at -466.
        Shaft(ink, -470, shaft);
        ink.Cel("-8,-430! -50,-440 -92,-484! -124,-420 -116,-350 -84,-300! -50,-346 -8,-352!", Tone.Steel, 0, 4, 1, () =>
        {
            ink.Flat("-92,-490! -108,-410 -104,-350 -82,-296! -160,-296! -160,-490!", SKColors.White);
            ink.Flat("-8,-384! -60,-370 -92,-310! -50,-340 -8,-346!", Tone.Steel.Shade);
        });
        ink.Cel("-10,-466! 0,-560! 10,-466!", Tone.Steel, 5, 2);
        ink.Cel(Curve.Tube("6,-430 60,-446 84,-400", 6, 6, 5), Iron, 3, 1);
        // The glow is centred on the lantern and its radius of 84 just reaches the middle of the
        // shaft. It is painted over axe and arm, which catch the light, but under the lantern's
        // glass and frame. Its colour follows the accent, while the glass stays yellow.
        using var glow = SKShader.CreateRadialGradient(new(84, -336), 84, [accent.Light.WithAlpha(200), accent.Light.WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(84, -336, 84, 84), glow);
        ink.Cel("60,-372! 108,-372! 114,-302! 54,-302!", Tone.Of("#ffc95c"), 0, 0, 1, () => ink.Flat(Shapes.Oval(84, -334, 13, 22), SKColor.Parse("#fffbe0")));
        ink.Cel("50,-366! 84,-404! 118,-366!", Iron, 5, 3);
        ink.Cel("50,-308! 118,-308! 110,-292! 58,-292!", Iron, 4, 2);
    }

    /// <summary>Taller than its archer, with a tail of sparks at each end.</summary>
    static void CometBow(Ink ink, Tone accent)
    {
        ink.Line("46,-350 40,0 46,350", 3, SKColor.Parse("#fff0c8"), 1, 1);
        // Only the lower limb is described, with positive y; an end of -1 turns it over for the
        // upper one. The limbs start 20 from the hand and leave a gap, which the grip, drawn after
        // the loop, closes from -46 to 46.
        foreach (var end in new[] { -1, 1 })
            ink.At(0, 0, 0, 1, end, () =>
            {
                // The tail lies beneath the limb, whose end at 46,356 covers its root. The gold
                // tip then covers the limb's end and the string's at 46,350.
                ink.Cel("30,340! 60,380 110,376 150,420! 100,404 84,420! 96,448! 50,430 26,396", accent, 8, 3);
                ink.Cel(Curve.Tube("2,20 -34,110 -6,230 46,356", 15, 14, 12, 5), Tone.Of("#4b4470"), 7, 3);
                ink.Cel(Curve.Tube("-28,96 -24,150", 15, 15), Tone.Gold, 5, 2);
                ink.Cel("44,330! 62,356! 44,386! 24,356!", Tone.Gold, 5, 3);
            });
        ink.Cel(Curve.Tube("2,-46 4,0 2,46", 12, 10, 12), Tone.Leather, 5, 2);
    }

    /// <summary>
    /// The barrel points up like that of the other guns, and the stock reaches down past the hand
    /// to about 190. The muzzle ring's top at -446 corresponds to the Muzzle height of 232 in
    /// Kinds, so a longer barrel needs that number changed too.
    /// </summary>
    static void Rifle(Ink ink, Tone accent)
    {
        ink.Cel("30,-10! 30,40! -14,120 -26,176! -78,168! -70,120 -44,40 -14,-34!", Tone.Wood, 10, 4);
        ink.Cel("-80,160! -24,172! -28,190! -84,178!", Tone.Gold, 4, 2);
        ink.Edge(Curve.Open("-6,-62! -40,-56 -40,-18 -14,-4!"), Palette.Ink, 14);
        ink.Edge(Curve.Open("-6,-62! -40,-56 -40,-18 -14,-4!"), Tone.Gold.Flat, 7);
        ink.Cel("6,-10! 8,-430! 36,-430! 38,-10!", Tone.Steel, 8, 4);
        ink.Cel("-12,-20! -8,-250 6,-276! 24,-270! 26,-60! 36,10! 4,20!", Tone.Wood, 8, 3);
        // The bands span barrel and wood, from x -14 to 42, and so must follow both.
        foreach (var y in new[] { -270, -170, -70 })
            ink.Cel(Invariant($"-14,{y}! 42,{y}! 42,{y + 20}! -14,{y + 20}!"), Tone.Gold, 5, 2);
        ink.Cel(Curve.Tube("58,-60 58,-190", 12, 12), Iron, 6, 3);
        ink.Cel(Shapes.Oval(58, -196, 14, 8), accent, 4, 2);
        ink.Cel("2,-446! 42,-446! 42,-424! 2,-424!", Tone.Gold, 5, 2);
    }
}
