/*
 * Draws belts, chest pieces and armour with the class's shared ink, where x = 0 is the figure's
 * middle and y grows downwards. Belt and ChestDetails choose what to draw by the names in
 * wears.Details and pass larger pieces to helpers; the armour methods get their tone from the
 * caller. Widths in build are half widths, so -w and w are the two edges of the body. Whatever is
 * drawn later lies on top, so the order of calls is the order of layers. Paths are text, and
 * Invariant keeps a culture's decimal comma from breaking the points.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>What the tall figure wears over its cloth: belts, armour and small things of leather and metal.</summary>
partial class Tall
{
    /// <summary>
    /// Tabard and sash come first so that the belt covers their upper ends; pouch and lantern come
    /// last because they hang in front of it. Each name is tested on its own, so one outfit can
    /// wear several.
    /// </summary>
    void Belt()
    {
        var (w, details) = (build.Waist + 5, wears.Details);
        if (details.Contains("tabard"))
        {
            // The panel follows the skirt's hem, 20 above it, but a long skirt counts as 760: a
            // hem at 900 gives 740, a hem at 600 gives 580.
            var hem = MathF.Min(wears.SkirtHem, 760) - 20;
            // The side points lie halfway between the top at 290 and the hem. With a hem of 740
            // they are at 515, the lower corners at 710 and the tip at 766.
            var panel = Curve.Closed(Invariant($"-34,290! -44,{(290 + hem) / 2} -52,{hem - 30}! -6,{hem + 26}! 44,{hem - 30}! 34,{(290 + hem) / 2} 28,290!"));
            ink.Casting(4, 6, () => ink.Cel(panel, wears.Belt, 10, 3, 1, () =>
            {
                Fold(wears.Belt, new(-16, 296), new(-22, hem - 40), 10);
                Fold(wears.Belt, new(14, 296), new(20, 420), 9);
                // The wide band must go on first: the narrow one in the belt's colour follows the
                // same edge and leaves trim showing beside it.
                ink.Band(panel, wears.Trim, 18);
                ink.Band(panel, wears.Belt, 5);
            }));
            Feather(-4, hem - 90);
        }
        if (details.Contains("sash"))
        {
            var sash = wears.Belt;
            // The points are measured from w, so the sash stays at the hip on slim and broad
            // figures alike.
            ink.Casting(4, 6, () => ink.Cel(Invariant($"{w - 20},284! {w + 10},380 {w + 6},470 {w + 44},590! {w + 8},570! {w - 14},600! {w - 34},470 {w - 40},380"), sash, 10, 3, 1, () =>
            {
                Fold(sash, new(w - 18, 296), new(w - 6, 540), 11);
                Fold(sash, new(w - 10, 296), new(w + 8, 400), 8);
            }));
            // The knot comes after the sash because it has to cover the sash's upper end at 284.
            ink.Cel(Shapes.Oval(w - 18, 286, 17, 15), sash, 6, 3);
        }
        var leather = wears.Belt;
        // An obi takes the place of the belt. The return below leaves out buckle, pouch and
        // lantern, while a tabard or sash has already been drawn and stays visible under it.
        if (details.Contains("obi"))
        {
            ink.Cel(Invariant($"{-w - 2},226! {-w * 0.5f},240 {w * 0.5f},240 {w + 2},226! {w + 6},302! {w * 0.5f},320 {-w * 0.5f},320 {-w - 4},302!"), leather, 10, 4, 1, () =>
            {
                Fold(leather, new(w, 250), new(-w * 0.3f, 262), 8);
                Fold(leather, new(-w, 290), new(w * 0.3f, 300), 8);
            });
            ink.Cel(Curve.Tube(Invariant($"{-w - 3},264 0,280 {w + 4},264"), 6, 6, 6), wears.Trim, 3, 1);
            ink.Cel(Shapes.Oval(0, 280, 13, 12), wears.Trim, 4, 2);
            return;
        }
        // With a waist of 60 the belt runs from -65 to 65. Its edges sink by about 14 towards the
        // middle, which makes it look wrapped around a round body.
        ink.Cel(Invariant($"{-w},262! {-w * 0.5f},276 {w * 0.5f},276 {w},262! {w},288! {w * 0.5f},303 {-w * 0.5f},303 {-w},288!"), leather, 7, 3, 1, () =>
            ink.Line(Invariant($"{-w},284 {-w * 0.5f},298 {w * 0.5f},298 {w},284"), 1.8f, leather.Light.WithAlpha(160), 0.8f, 0.8f));
        ink.Casting(2, 4, () => ink.Cel("-24,270! -24,308! 16,308! 16,270!", Tone.Gold, 5, 3, 1, () => ink.Flat("-15,279! -15,299! 7,299! 7,279!", leather.Shade)));
        // The buckle's tongue goes on last, from -28 to 4, so that it crosses the rim and the dark
        // window of the plate.
        ink.Cel("-28,285! -28,293! 4,292! 4,286!", Tone.Gold, 2, 1, 0.8f);
        if (details.Contains("pouch"))
            Pouch(-w + 2);
        if (details.Contains("lantern"))
            Lantern(-w + 4);
    }

    /// <summary>
    /// Here x is the pouch's middle; Belt passes -w + 2, which is -63 for a waist of 60. The bag is
    /// drawn before its flap, and the clasp last, just inside the flap's lower edge.
    /// </summary>
    void Pouch(float x) => ink.Casting(3, 6, () =>
    {
        ink.Cel(Invariant($"{x - 22},292! {x - 26},338 {x},346 {x + 26},340! {x + 26},294!"), Tone.Leather, 8, 3);
        ink.Cel(Invariant($"{x - 25},288! {x - 24},314 {x},324 {x + 28},314! {x + 28},290!"), Tone.Leather, 6, 3, 1, () =>
            ink.Line(Invariant($"{x - 22},308 {x},317 {x + 26},308"), 1.8f, Tone.Leather.Light, 0.8f, 0.8f));
        ink.Cel(Shapes.Oval(x, 318, 6, 6), Tone.Gold, 3, 1);
    });

    /// <summary>The guild's light, small enough for a belt.</summary>
    void Lantern(float x) => ink.At(x, 296, 5, 1, 1, () =>
    {
        ink.Line("0,-8 2,8 0,24", 4);
        // The gradient's radius equals that of the oval it fills, and its alpha has fallen to 0
        // there, so the glow shows no rim. The shader is disposed when this callback ends, after
        // Fill has used it.
        using var glow = SKShader.CreateRadialGradient(new(0, 62), 78, [SKColor.Parse("#ffd98a").WithAlpha(190), SKColor.Parse("#ffd98a").WithAlpha(0)], SKShaderTileMode.Clamp);
        ink.Fill(Shapes.Oval(0, 62, 78, 78), glow);
        ink.Cel("-19,38! -25,64 -19,92! 19,92! 25,64 19,38!", Tone.Of("#ffc95c"), 0, 0, 1, () =>
        {
            ink.Flat("0,44! 11,66 10,82 0,88 -10,82 -11,66", SKColor.Parse("#fffbe0"));
            // The bars bulge with the glass: -9 at the ends becomes -12.6 in the middle. They run
            // from 34 to 96, so the two caps must be drawn after them to hide both ends.
            foreach (var bar in new[] { -9, 9 })
                ink.Line(Invariant($"{bar},34 {bar * 1.4f},64 {bar},96"), 3, null, 0.9f, 0.9f);
        });
        ink.Cel("-13,26! 13,26! 25,42! -25,42!", Tone.Gold, 5, 3);
        ink.Cel("-23,88! 23,88! 17,100! -17,100!", Tone.Gold, 5, 3);
    });

    /// <summary>The guild's sign: a raven's feather.</summary>
    void Feather(float x, float y) => ink.At(x, y, 20, 1, 1, () =>
    {
        ink.Flat("0,40! -4,20 -16,6 -12,-24 2,-46! 14,-20 14,8 4,20", wears.Trim.Flat);
        ink.Line("0,42 0,0 2,-34", 3, wears.Belt.Shade);
    });

    /// <summary>
    /// The list's own order decides the layers: a "strap" listed after "buttons" lies over them.
    /// Names without a case, such as "pouch", which Belt handles, draw nothing here.
    /// </summary>
    void ChestDetails()
    {
        var dark = wears.Top.Shade.Mix(Palette.Ink, 0.45f);
        foreach (var detail in wears.Details)
            switch (detail)
            {
                case "buttons":
                    ink.Line("-10,60 -14,160 -6,272", 2.6f, dark, 0.6f, 0.6f);
                    foreach (var y in new[] { 96, 146, 196, 246 })
                        ink.Casting(1.5f, 3, () => ink.Cel(Shapes.Oval(-1, y, 6, 6), Tone.Gold, 3, 1.5f));
                    break;
                case "lace":
                    // Each row is one cross: at 196 the laces run from -20,196 to 10,214 and from
                    // 12,196 to -18,214. The eyelets follow, because they cover the laces' upper
                    // ends.
                    foreach (var y in new[] { 196, 220, 244 })
                    {
                        ink.Line($"-20,{y} 10,{y + 18}", 3.4f, dark, 0.8f, 0.8f);
                        ink.Line($"12,{y} -18,{y + 18}", 3.4f, dark, 0.8f, 0.8f);
                        foreach (var x in new[] { -20, 12 })
                            ink.Cel(Shapes.Oval(x, y, 3.4f, 3.4f), Tone.Gold, 1, 0, 0.7f);
                    }
                    break;
                case "cravat":
                    var silk = Tone.Of("#fffaf0");
                    ink.Casting(3, 6, () => ink.Cel("-14,40! -44,92 -30,140! -10,124! 4,150! 16,120! 34,128! 30,80 6,40!", silk, 7, 3, 1, () =>
                    {
                        Fold(silk, new(-10, 54), new(-24, 126), 10);
                        Fold(silk, new(-2, 54), new(4, 136), 9);
                        Fold(silk, new(6, 54), new(24, 116), 9);
                    }));
                    ink.Cel(Shapes.Oval(-4, 48, 13, 15), Tone.Gold, 5, 3, 1, () => Gem(-4, 48, 8));
                    break;
                case "wrap":
                    ink.Cel("30,-6! 56,4! 20,100 -40,200! -56,178! -10,90!", wears.Trim, 6, 3, 1, () => Fold(wears.Trim, new(44, 6), new(-30, 176), 9));
                    ink.Cel("-30,-6! -58,4! -34,66 -8,110! 4,88! -14,50!", wears.Trim, 5, 3);
                    break;
                case "strap":
                    var (s, w) = (build.Shoulder, build.Waist);
                    // The strap runs from one shoulder to the opposite hip: shoulder 100 and waist
                    // 60 give 60,22 to -62,262. The seams are the same curve moved 7 to each side,
                    // which stays inside the half width of 11.
                    ink.Casting(3, 7, () => ink.Cel(Curve.Tube(Invariant($"{s * 0.6f},22 6,150 {-w - 2},262"), 11, 11, 11), Tone.Leather, 6, 3, 1, () =>
                    {
                        foreach (var aside in new[] { -7, 7 })
                            ink.Line(Invariant($"{s * 0.6f + aside},22 {6 + aside},150 {-w - 2 + aside},262"), 1.5f, Tone.Leather.Light.WithAlpha(150), 0.8f, 0.8f);
                    }));
                    ink.Cel("-10,128! 14,146! 0,168! -24,150!", Tone.Gold, 4, 2, 1, () => ink.Flat("-9,138! 5,148! -1,158! -15,149!", Tone.Leather.Shade));
                    break;
                case "cord":
                    // Both cords start at the same point; the second hangs 18 lower in the middle
                    // and at its end, so they fan apart.
                    foreach (var sag in new[] { 0, 18 })
                        ink.Band(Curve.Open(Invariant($"{-build.Shoulder + 16},50 {-build.Chest + 16},{128 + sag} -26,{104 + sag}")), Tone.Gold, 4.5f);
                    break;
                case "apron":
                    Apron();
                    break;
            }
    }

    /// <summary>Thick leather from the chest to the knees, with burns and a pocket.</summary>
    void Apron()
    {
        var (c, w, h) = (build.Chest - 14, build.Waist + 4, build.Hip + 12);
        var leather = SmallFigure.Apron;
        // The shoulder bands are drawn before the bib, which then hides their lower ends at 96.
        foreach (var side in new[] { -1, 1 })
            ink.Cel(Curve.Tube(Invariant($"{side * c * 0.6f},96 {side * 42},20 {side * 32},-16"), 8, 8, 7), leather, 5, 2);
        ink.Casting(5, 9, () => ink.Cel(Invariant($"{-c * 0.7f},84! 0,98 {c * 0.7f},84! {c - 4},170 {w},262 {h},380 {h + 16},640! 0,668 {-h - 10},640! {-h},380 {-w},262 {-c + 4},170"), leather, 14, 4, 1, () =>
        {
            ink.Line(Invariant($"{-c * 0.66f},95 0,109 {c * 0.66f},95"), 2, leather.Light, 0.9f, 0.9f);
            ink.Line(Invariant($"{-h},626 0,654 {h + 6},626"), 2, leather.Light, 0.9f, 0.9f);
            Fold(leather, new(-w + 10, 268), new(-c + 30, 180), 12);
            Fold(leather, new(w - 14, 268), new(c - 36, 176), 12);
            Fold(leather, new(-w + 14, 310), new(-h + 14, 600), 16);
            Fold(leather, new(20, 310), new(34, 620), 14);
            foreach (var (x, y) in new[] { (-44, 540), (-20, 566), (62, 500) })
                ink.Flat(Shapes.Oval(x, y, 8, 6), leather.Shade.Mix(Palette.Ink, 0.4f));
        }));
        foreach (var side in new[] { -1, 1 })
            ink.Cel(Shapes.Oval(side * c * 0.58f, 100, 7, 7), Tone.Gold, 3, 1.5f);
    }

    /// <summary>
    /// Chest and waist are widened by 6 so that the plate stands clear of the body. Reflections are
    /// laid before the lines, which would otherwise vanish under them.
    /// </summary>
    void BreastPlate(Tone tone)
    {
        var (c, w) = (build.Chest + 6, build.Waist + 6);
        ink.Cel(Invariant($"-40,30! {-c + 6},80 {-c - 4},140 {-c + 8},192 {-w + 2},276! 0,290 {w + 4},272! {c - 8},190 {c + 2},136 {c - 4},84 40,30! 0,58!"), tone, 18, 5, 1, () =>
        {
            // metal throws back the bright sky, and below it the dark ground
            ink.Flat("-2,56! -10,150 -6,290! 24,290! 12,170 24,50!", tone.Shade);
            ink.Flat(Invariant($"{-c + 8},92! -46,72 -22,92! -30,108 -56,104 {-c + 4},130!"), tone.Light);
            ink.Flat(Invariant($"{-c + 6},146! -46,118 -26,118! -40,136 {-c + 10},158!"), tone.Light.WithAlpha(150));
            ink.Flat(Invariant($"{c - 30},86! {c - 18},120 {c - 26},170! {c - 34},130!"), tone.Light.WithAlpha(170));
            ink.Flat(Invariant($"{-c},188! -50,210 -6,188 44,210 {c},184! {c},200! 44,230 -6,204 -50,230 {-c},206!"), tone.Shade);
            ink.Line(Invariant($"{-c},196 -50,218 -6,196 44,218 {c},192"), 3.4f);
            ink.Line(Invariant($"{-w - 10},240 -30,254 -4,246 36,254 {w + 10},236"), 2.8f);
        });
        ink.Band(Curve.Open("-42,30! 0,58! 42,30!"), wears.Trim, 8);
        ink.Casting(2, 5, () => ink.Cel("-6,92! 16,124! -6,158! -28,124!", Tone.Gold, 5, 3));
        // The stone is a smaller diamond around the same middle, so an even gold rim remains; the
        // white facet fills its upper left quarter.
        ink.Cel("-6,104! 8,124! -6,146! -20,124!", hero.Accent, 4, 3, 1, () => ink.Flat("-6,106! -16,124! -6,124!", SKColors.White.WithAlpha(190)));
    }

    void HipPlates(Tone tone)
    {
        // The lower row, at 350, is drawn first. The upper one starts at 290 and its tip reaches
        // 402, so it overlaps the lower plate like a roof tile.
        foreach (var side in new[] { -1, 1 })
            foreach (var row in new[] { 1, 0 })
            {
                var (x, y) = (side * (build.Waist - 18), 290 + row * 60);
                var far = side * (build.Hip + 16 + row * 16);
                // The lower edge serves twice, as the end of the plate's outline and as the line
                // of its trim, so the two cannot drift apart. Waist 60 and hip 70 give 86,374 then
                // 64,402 then 32,366 for the upper plate at positive x.
                var low = Invariant($"{far},{y + 84}! {(x + far) / 2},{y + 112}! {x - side * 10},{y + 76}!");
                ink.Casting(3, 7, () => ink.Cel(Invariant($"{x - side * 4},{y - 8}! {far - side * 16},{y}! ") + low, tone, 9, 4, 1, () =>
                {
                    ink.Flat(Invariant($"{(x + far) / 2 - 12},{y - 10}! {(x + far) / 2 + 4},{y - 10}! {(x + far) / 2 - 10},{y + 80}! {(x + far) / 2 - 22},{y + 80}!"), tone.Light.WithAlpha(170));
                    ink.Band(Curve.Open(low), wears.Trim, 12);
                }));
            }
    }

    void Pauldrons(Tone tone)
    {
        // The plates grow more slowly than the arm: an arm of 1 gives 0.96, an arm of 2 gives
        // 1.12.
        var size = 0.8f + build.Arm * 0.16f;
        foreach (var side in new[] { -1, 1 })
            ink.At(side * (build.Shoulder - 22), 58, side * 6, side * size, size, () =>
            {
                ink.Cel("-18,40! 30,46 58,84 46,118! 10,112 -18,88!", tone, 8, 3);
                ink.Casting(2, 6, () => ink.Cel("-24,20! 36,28 66,60 56,92! 14,80 -24,66!", tone, 8, 3));
                ink.Casting(2, 6, () => ink.Cel("-50,-10! -24,-52 34,-48 68,-6 74,54! 26,30 -28,38!", tone, 11, 5, 1, () =>
                {
                    // The negative side is drawn mirrored, so a highlight at positive x lands on
                    // the left there. Separate paths keep the light coming from the left on both
                    // shoulders.
                    ink.Flat(side < 0 ? "62,-2 44,-34 16,-42! 36,-26 50,4!" : "-34,-12 -20,-40 6,-44! -10,-28 -18,-2!", tone.Light);
                    ink.Flat(side < 0 ? "56,16 50,4 42,-8! 44,8 50,24!" : "-30,8 -28,-2 -20,8! -24,18!", tone.Light.WithAlpha(170));
                    ink.Band(Curve.Open("74,54! 26,30 -28,38!"), wears.Trim, 12);
                }));
                foreach (var (x, y) in new[] { (-14, 22), (54, 34) })
                    ink.Cel(Shapes.Oval(x, y, 4, 4), Tone.Gold, 2, 0, 0.7f);
            });
    }

    /// <summary>
    /// The offsets are shares of the radius, so a gem keeps its look at any size. With a radius of
    /// 8 the white spark sits 2.8 left and 3.2 above the middle, opposite the softer gleam.
    /// </summary>
    void Gem(float x, float y, float radius) => ink.Cel(Shapes.Oval(x, y, radius, radius), hero.Accent, 4, 0, 0.8f, () =>
    {
        ink.Flat(Shapes.Oval(x + radius * 0.2f, y + radius * 0.5f, radius * 0.6f, radius * 0.4f), hero.Accent.Light.WithAlpha(170));
        ink.Flat(Shapes.Oval(x - radius * 0.35f, y - radius * 0.4f, radius * 0.3f, radius * 0.3f), SKColors.White);
    });
}
