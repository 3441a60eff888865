/*
 * Draws the guild master as separate pictures, each around its own 0, 0 on the canvas it is given.
 * Each public method takes a new pen from Pen and lays its shapes from back to front inside one
 * Contoured call, so the order of the calls decides what covers what. Body leaves the neck, ears
 * and hair to Head. The tones below are shared, so that parts drawn apart still match, and nothing
 * is kept from one call to the next.
 */
using Builder.Characters;
using Builder.Scenery;

namespace Builder.Films;

/// <summary>
/// The new guild master, seen from behind, so that it can be anybody. The nape is at 0, 0; a head is 220 wide. The arm
/// with the lantern, the scarf's ends and the raven are pictures of their own, for they move.
/// </summary>
static class GuildMaster
{
    /// <summary>
    /// Used for the coat in Body and for the sleeve in Arm, which have to look like one garment
    /// when put together.
    /// </summary>
    static readonly Tone Coat = new("#8193e0", "#3c4a8e", "#262f66");
    static readonly Tone Cape = new("#93a4ea", "#46569f", "#2d3774");
    static readonly Tone Locks = new("#b98a78", "#6a4650", "#432c42");
    /// <summary>
    /// Colours both the scarf round the neck in Body and the loose ScarfEnd, so they change
    /// together.
    /// </summary>
    static readonly Tone Cloth = new("#ffb08e", "#ee6a56", "#a83a58");
    static readonly Tone Feathers = new("#8f9ad6", "#3d4580", "#262c5c");

    public static void Body(SKCanvas canvas)
    {
        var ink = Pen(canvas);
        ink.Contoured(2.5f, () =>
        {
            // The other arm hangs down beside the coat.
            ink.Cel(Curve.Tube("112,110 138,230 134,360 126,430", 32, 30, 26, 22), Coat, 12, 4);
            // The hand starts at y 424, above the sleeve's end at 430, and is drawn after it, so
            // no gap opens at the wrist.
            ink.Cel("104,424! 148,430! 146,468 126,492 106,472!", Tone.Leather, 8, 3);
            // The coat's straight top edge at y 190 is hidden later by the cape, whose hem hangs
            // to 232 at the sides and 272 in the middle.
            ink.Cel("-96,190! -102,330 -122,470 -166,720! 0,752 170,720! 126,470 102,330 96,190!", Coat, 26, 5, 1, () =>
            {
                ink.Line("4,350 -4,500 10,760", 9, Coat.Shade, 0.2f, 1);
                ink.Line("-60,360 -74,500 -98,730", 10, Coat.Shade, 0.1f, 0.8f);
                ink.Line("62,360 78,500 100,730", 10, Coat.Shade, 0.1f, 0.8f);
            });
            // The belt reaches 104 to each side, just past the coat's 102 at y 330, so it covers
            // the coat's edge.
            ink.Cel("-104,300! 0,320 104,300! 104,336! 0,358 -104,336!", Tone.Leather, 8, 3);
            ink.Cel("-20,310! 20,310! 20,350! -20,350!", Tone.Gold, 6, 3);
            ink.Cel("-36,-30! -84,0 -126,40 -146,130 -156,232! -104,256 -52,268 0,272 52,268 104,256 156,232! 146,130 126,40 84,0 36,-30!", Cape, 24, 5, 1, Emblem);
            // Head comes after the cape, so that the neck and hair lie over it, and before the
            // scarf, which then covers the foot of the neck.
            Head(ink);
            ink.Cel("-70,-50 -84,-14 -70,20 0,40 72,20 86,-16 72,-50 0,-26", Cloth, 12, 5, 1, () =>
            {
                ink.Line("-60,-20 0,8 66,-16", 6, Cloth.Shade);
                ink.Line("-40,14 10,24 50,12", 5, Cloth.Shade);
            });
        });

        void Emblem()
        {
            // The trim follows the hem 26 units higher: 246 against 272 in the middle, 230 against
            // 256 at x 104. Move both if the cape changes its length. Its ends at 164 go beyond
            // the cape's 156, so it spans the full width.
            ink.Band(Curve.Open("-164,208 -104,230 -52,242 0,246 52,242 104,230 164,208"), Tone.Gold, 8);
            ink.Line("-82,60 -100,150 -104,250", 9, Cape.Shade);
            ink.Line("84,60 104,150 108,250", 9, Cape.Shade);
            // This goes straight to the canvas and not through the pen, so it must stay last here
            // to lie over the folds.
            Ravens.Far(canvas, 0, 146, 56, Tone.Gold.Flat, 0);
        }
    }

    static void Head(Ink ink)
    {
        ink.Cel("-34,-70! -34,0! 36,0! 36,-70!", Tone.Fair, 10, 0);
        // One set of points serves both ears, mirrored by the sign of side. They reach from 72 to
        // 122 above the nape and out to 124; the hair drawn next runs at about 110 there, so just
        // the outer part shows.
        foreach (var side in (float[])[-1, 1])
            ink.Cel(Curve.Closed(FormattableString.Invariant($"{side * 98},-110 {side * 122},-122 {side * 124},-92 {side * 100},-72")), Tone.Fair, 5, 2);
        // The tips of the hair end between y -54 and -14, below the top of the neck at -70, so the
        // neck's upper edge is hidden.
        ink.Cel("-60,-36! ^0.1 -88,-52! ^-0.1 -104,-40! ^0.1 -110,-100 -112,-150! ^0.1 -126,-166! ^0.1 -92,-204! ^-0.1 -98,-226! ^0.1 -34,-234! ^-0.1 -26,-262! ^0.12 26,-238! ^-0.1 60,-250! ^0.12 88,-206! ^-0.1 122,-196! ^0.1 112,-140 110,-90 106,-36! ^0.1 84,-54! ^-0.1 70,-26! ^0.1 44,-46! ^-0.1 22,-14! ^0.1 0,-44! ^-0.1 -28,-18!", Locks, 20, 6, 1, () =>
        {
            foreach (var lock_ in (string[])["-10,-190 -60,-150 -72,-60", "0,-186 -26,-120 -24,-40", "12,-190 30,-120 26,-36", "24,-196 76,-140 72,-50", "-24,-200 -84,-170 -96,-90", "34,-204 90,-170 98,-90"])
                ink.Line(lock_, 6, Locks.Shade);
            // Drawn after the strands, to lie over their upper ends. At an alpha of 190 out of
            // 255, about a quarter of the hair's colour shows through.
            ink.Flat("-70,-190 -20,-212 30,-206! 10,-196! 20,-186! -14,-192! -30,-180! -44,-190! -62,-174!", Locks.Light.WithAlpha(190));
        });
    }

    /// <summary>The arm from its shoulder at 0, 0, stretched out to the left.</summary>
    public static void Arm(SKCanvas canvas)
    {
        var ink = Pen(canvas);
        ink.Contoured(2.5f, () =>
        {
            ink.Cel(Curve.Tube("6,6 -60,46 -130,44 -176,12", 40, 34, 28, 24), Coat, 12, 5, 1, () => ink.Line("-70,20 -84,50 -76,76", 5, Coat.Shade));
            // The cuff lies across the sleeve's end at -176, 12 and the glove is drawn over the
            // cuff, so neither seam shows.
            ink.Cel(Curve.Tube("-160,26 -182,6", 28, 27), Tone.Gold, 8, 4);
            ink.Cel("-176,16! -172,-20 -196,-40 -222,-32 -228,-6 -206,22!", Tone.Leather, 8, 3, 1, () =>
            {
                // Lines between the fingers, 12 apart; for y 0 the line runs through -230,0,
                // -214,2 and -202,-4.
                foreach (var y in (int[])[-24, -12, 0])
                    ink.Line($"-230,{y} -214,{y + 2} -202,{y - 4}", 3);
            });
        });
    }

    public static void ScarfEnd(SKCanvas canvas)
    {
        var ink = Pen(canvas);
        ink.Contoured(2.5f, () =>
        {
            // The scarf is held at x 0 and streams to the right. The point at 196, between 206 and
            // 214, cuts the notch in its loose end.
            ink.Cel("0,-14! 60,-34 130,-8 206,-40! 196,-8! 214,22! 140,40 70,8 0,20!", Cloth, 10, 4, 1, () => ink.Line("10,4 70,-10 140,18 200,-8", 5, Cloth.Shade));
        });
    }

    /// <summary>The lantern hangs from 0, 0.</summary>
    public static void Lantern(SKCanvas canvas, bool isLit)
    {
        var ink = Pen(canvas);
        // The light goes down before the lantern, so that it doesn't wash out the glass and metal.
        // Its middle at y 84 is about the middle of the glass, which runs from 50 to 116.
        if (isLit)
            Brush.Shine(canvas, 0, 84, 150, Colours.Hex("#ffb04a"), 0.9f);
        ink.Contoured(2, () =>
        {
            // The handle is drawn twice, in ink at 9 and then in gold at 4, which leaves a rim of
            // ink on both sides.
            ink.Edge(Shapes.Path("M-20 34 C-20 -8 20 -8 20 34"), Palette.Ink, 9);
            ink.Edge(Shapes.Path("M-20 34 C-20 -8 20 -8 20 34"), Tone.Gold.Flat, 4);
            ink.Cel("-28,50! 28,50! 38,66! 32,116! -32,116! -38,66!", isLit ? new Tone("#ffffff", "#ffe9a0", "#ffbe55") : new Tone("#a9b8ea", "#54649f", "#39447c"), 10, 4, 1, () =>
            {
                if (isLit)
                    ink.Flat("0,70 14,92 0,112 -14,92", SKColors.White);
            });
            ink.Edge(Shapes.Path("M-12 52 L-14 114 M12 52 L14 114"), Palette.Ink.WithAlpha(150), 3);
            // Lid and base come last to hide loose ends: the lid, from 30 to 60, covers the
            // handle's feet at 34 and the top of the glass at 50; the base, from 112, covers the
            // ends of the bars at 114 and of the glass at 116.
            ink.Cel("-20,30! 20,30! 42,60! -42,60!", Tone.Gold, 7, 3);
            ink.Cel("-36,112! 36,112! 32,126! -32,126!", Tone.Gold, 5, 2);
        });
    }

    /// <summary>It sits with its feet at 0, 0 and looks to the left.</summary>
    public static void Raven(SKCanvas canvas)
    {
        var ink = Pen(canvas);
        ink.Contoured(2.5f, () =>
        {
            // The feet come first, so that the body hides where the legs begin.
            ink.Cel("-16,-10! -20,8! -32,12! -8,14! 8,10! 4,-8!", Tone.Leather, 3, 1);
            ink.Cel("-60,-176 -48,-206 -14,-214 16,-198 30,-166 48,-130 74,-80 90,-30 116,44! 90,34! 84,56! 64,32! 50,46! 34,10 0,0 -34,-12 -56,-48 -62,-88 -50,-118! -62,-122! -48,-136! -60,-144! -50,-154", Feathers, 18, 5, 1, () =>
            {
                // Each pair is the middle of a small V for a breast feather: -40, -70 gives
                // -49,-78 to -40,-66 to -31,-78.
                foreach (var (x, y) in ((int, int)[])[(-40, -70), (-18, -90), (-30, -40), (-8, -56)])
                    ink.Line($"{x - 9},{y - 8} {x},{y + 4} {x + 9},{y - 8}", 4, Feathers.Light);
            });
            // The wing lies over the body in nearly the same tone; the slightly lighter flat
            // colour sets the two apart.
            ink.Cel("-8,-140 28,-130 58,-82 78,-26 98,28! 72,14! 66,32! 44,8! 34,20! 8,-30 -16,-80 -22,-118", Feathers with { Flat = Feathers.Flat.Lighter(0.14f) }, 12, 5, 1, () =>
            {
                ink.Line("14,-104 44,-60 66,8", 4);
                ink.Line("0,-92 24,-46 42,8", 4);
            });
            ink.Cel("-56,-190! -88,-190 -116,-164! -86,-162 -54,-156!", new("#a9b7ea", "#5d6aa6", "#3a4478"), 8, 4, 1, () => ink.Line("-116,-166 -84,-172 -56,-170", 3));
            ink.Cel(Shapes.Oval(-32, -180, 10, 10), Tone.Gold, 0, 0);
            // The pupil sits 2 to the left of the eye's middle, which turns the look to the left;
            // the white glint goes on top, at its upper left.
            ink.Flat(Shapes.Oval(-34, -180, 5, 5), Palette.Ink);
            ink.Flat(Shapes.Oval(-36, -183, 2.4f, 2.4f), SKColors.White);
        });
    }

    /// <summary>
    /// All the pictures take the same settings, so that their lines match when they are put
    /// together.
    /// </summary>
    static Ink Pen(SKCanvas canvas) => new(canvas, 4, large: true);
}
