/*
 * Draws the garments of the standing figure on the straight body, each as a filled outline with
 * its folds and trim painted inside. Layers decides the order and sets the tilt before it calls a
 * method here, so the points know nothing of the stance, and what is drawn later covers what came
 * before. Coat and cape come in two parts: an inner side drawn before the legs, and a front drawn
 * over the torso. Outlines are text with numbers worked out from the build; Invariant keeps the
 * decimal point, since a culture with decimal commas would break the "x,y" pairs.
 */
using static System.FormattableString;

namespace Builder.Characters;

/// <summary>The tall figure's cloth; each garment follows the half widths of the build.</summary>
partial class Tall
{
    /// <summary>
    /// The outline runs down the left side, along the hem and up the right side, so the hem's
    /// points must go from left to right. Under a skirt it stops at 300, just below the skirt's
    /// upper edge at 274 to 280, which leaves no gap between them.
    /// </summary>
    void Torso()
    {
        var (s, c, w, h) = (build.Shoulder, build.Chest, build.Waist, build.Hip);
        var tone = wears.Top;
        // below a skirt or a belt nothing of the shirt shows
        var hem = wears.Skirt != null ? Invariant($"{-w + 4},300! {w - 4},300!") : Invariant($"{-h + 4},366 {-h + 12},424! 0,450 {h - 2},418! {h + 2},360");
        ink.Cel(Invariant($"-30,-8! {-s * 0.6f},14 {-s},50 {-s + 10},96 {-c - 2},140 {-c + 4},182 {-w},262 {hem} {w + 4},258 {c - 4},180 {c},136 {s - 10},96 {s},54 {s * 0.6f},16 30,-8!"), tone, 14, 3, 1, () =>
        {
            if (hero.Features.Male)
                ink.Flat(Invariant($"{c},120! 30,150 8,176! 40,166 {c},170!"), tone.Shade);
            else
            {
                ink.Flat(Invariant($"{-c + 8},168! -52,186 -18,174! -46,198 {-c + 10},196!"), tone.Shade);
                ink.Flat(Invariant($"6,174! 36,188 {c},150! {c},200! 36,202"), tone.Shade);
                // Reaches to w + 30, well past the waist's outline, so that no unshaded rim is
                // left along the right side.
                ink.Flat(Invariant($"{w - 16},200! {w + 30},190! {w + 30},300! {w - 8},300! {w - 20},250"), tone.Shade);
            }
            // the belt gathers the cloth, the arms pull it
            Fold(tone, new(-w + 14, 276), new(-w + 22, 214), 9);
            Fold(tone, new(w - 20, 276), new(w - 34, 206), 10);
            Fold(tone, new(18, 278), new(24, 232), 8);
            Fold(tone, new(-c + 4, 112), new(-c + 44, 146), 9);
            // This fold and the next start at 300, where a torso under a skirt already ends; they
            // matter for a shirt that hangs free down to about 450.
            Fold(tone, new(-w - 6, 300), new(-w + 34, 350), 10);
            Fold(tone, new(w, 300), new(w - 26, 366), 10);
        });
    }

    /// <summary>One half of a coat above the belt.</summary>
    SKPath JacketSide(int side)
    {
        // The additions keep the coat outside the shirt, which uses the bare half widths. Side is
        // -1 or 1 and mirrors x alone: a waist of 80 gives w = 86 and a lower corner at -88,284 on
        // the left. The inner edge stays 27 to 50 away from the middle, so the shirt shows between
        // the halves.
        var (s, c, w) = (build.Shoulder + 2, build.Chest + 5, build.Waist + 6);
        return Curve.Closed(Invariant($"{side * 36},-14! {side * s * 0.6f},11 {side * s},49 {side * (s - 10)},97 {side * (c + 1)},140 {side * (c - 4)},184 {side * (w + 2)},284! {side * 35},290! {side * 50},190 {side * 27},60!"));
    }

    SKPath Lapel(int side)
    {
        // The lapel's numbers fit a shoulder of 129, where wide is exactly -1 or 1. Other builds
        // stretch or narrow it sideways, while its heights stay the same.
        var wide = side * (build.Shoulder + 2) / 131;
        return Curve.Closed(Invariant($"{wide * 30},-18! {wide * 66},18 {wide * 92},74! {wide * 66},84! {wide * 74},104! {wide * 46},190! {wide * 38},110 {wide * 22},50!"));
    }

    void Jacket(Tone tone)
    {
        // The same widths as in JacketSide; if they differ, the folds no longer start at the
        // coat's edge.
        var (c, w) = (build.Chest + 5, build.Waist + 6);
        foreach (var side in new[] { -1, 1 })
        {
            // The half on the right of the picture may have a colour of its own. Tails makes the
            // same choice, so the coat matches above and below the belt.
            var cloth = side > 0 ? wears.Half ?? tone : tone;
            ink.Cel(JacketSide(side), cloth, side > 0 ? 14 : 9, 4, 1, () =>
            {
                Fold(cloth, new(side * w, 268), new(side * (c - 26), 186), 13);
                Fold(cloth, new(side * (w - 16), 276), new(side * (c - 44), 222), 9);
                // Follows the front edge of JacketSide but starts a little higher and ends a
                // little lower, so the trim has no visible ends.
                ink.Band(Curve.Open(Invariant($"{side * 50},176! {side * 35},294!")), wears.Trim, 7);
            });
            var wide = side * (build.Shoulder + 2) / 131;
            // Repeats the lapel's outer points, from 66,18 to 46,190, and must change with them.
            // The edge towards the neck gets no trim.
            var edge = Curve.Open(Invariant($"{wide * 66},18 {wide * 92},74! {wide * 66},84! {wide * 74},104! {wide * 46},190!"));
            ink.Casting(2, 5, () => ink.Cel(Lapel(side), wears.Lining ?? tone, side > 0 ? 8 : 5, 3, 1, () => ink.Band(edge, wears.Trim, 7)));
        }
    }

    void Neck()
    {
        // The root lets the neck grow more slowly than the arms: an Arm of 1.44 widens it by 1.2,
        // to 26.4, or to 34.3 for a man. Arm must not be negative, or every point becomes NaN.
        var half = 22 * (hero.Features.Male ? 1.3f : 1) * MathF.Sqrt(build.Arm);
        var skin = hero.Features.Skin;
        ink.Cel(Invariant($"{-half},-90! {-half},-34 {-half - 22},-4! -4,58! {half + 22},-4! {half},-34 {half},-90!"), skin, 0, 0, 1, () =>
        {
            // Starts above the neck's upper edge at -90, so the shade under the chin has no bright
            // gap over it.
            ink.Flat(Invariant($"{-half - 9},-100! {-half},-48 2,-20 {half + 9},-40! {half + 9},-110!"), skin.Shade);
            // the throat's tendon and the collar bones
            ink.Line(Invariant($"{half * 0.6f},-50 {half * 0.3f},-20 2,6"), 2, skin.Shade);
            ink.Line("-24,4 -12,10 -5,20", 2.2f, skin.Shade.Mix(Palette.Ink, 0.25f));
            ink.Line("26,4 12,10 6,18", 2.2f, skin.Shade.Mix(Palette.Ink, 0.25f));
        });
        // Skin is painted first, then exactly one collar. "crossed" wins if both details are
        // present; with neither, the shirt's own collar is drawn.
        if (wears.Details.Contains("crossed"))
        {
            CrossedCollar(half);
            return;
        }
        if (wears.Details.Contains("high collar"))
        {
            var tone = wears.Coat ?? wears.Top;
            foreach (var side in new[] { -1, 1 })
            {
                // The lower tips lie at -10 and 2, on both sides of -4, where the neckline has its
                // lowest point.
                var wing = Curve.Closed(Invariant($"{side * (half + 1)},-40! {side * (half + 26)},-66! {side * (half + 34)},-20 {side * (half + 40)},14! {side * 20},56! {side * 6 - 4},74! {side * (half - 4)},6!"));
                ink.Cel(wing, tone, 7, 3, 1, () => ink.Band(wing, wears.Trim, 8));
            }
            return;
        }
        ink.Casting(3, 6, () =>
        {
            // Both halves of the collar end in the same point, -5,72, below the skin's tip at
            // -4,58, and so close the neckline.
            ink.Cel(Invariant($"{-half - 1},-34! {-half - 20},-6 -60,34! -28,42! -5,72! -14,34 {-half - 3},4!"), wears.Top, 4, 3);
            ink.Cel(Invariant($"{half + 1},-34! {half + 20},-6 60,36! 26,42! -5,72! 10,34 {half + 3},4!"), wears.Top, 7, 3);
        });
    }

    /// <summary>A robe's border runs from the neck across the chest; the left side lies on top.</summary>
    void CrossedCollar(float half)
    {
        var (c, w) = (build.Chest, build.Waist);
        var border = wears.Lining ?? wears.Trim;
        // The neck's skin ends at 58; this triangle carries it down to 96, over the shirt, to fill
        // the opening between the borders.
        ink.Flat(Invariant($"{-half},-10! {half},-10! 0,96!"), hero.Features.Skin.Flat);
        // The order decides which border is on top: the second, from the right of the neck to the
        // left of the waist, covers the first. Each way has four points and four widths, the one
        // at the neck being narrower: 12 for 15.
        foreach (var (way, width) in new[] { (Invariant($"{-half - 12},-34 {-half - 6},20 {c * 0.2f},120 {w - 10},250"), 15f), (Invariant($"{half + 12},-34 {half + 6},20 {-c * 0.3f},130 {-w + 6},262"), 17f) })
            ink.Casting(3, 6, () => ink.Cel(Curve.Tube(way, width * 0.8f, width, width, width), border, 6, 3, 1, () => ink.Edge(Curve.Open(way), border.Shade, 2.4f)));
    }

    void Skirt(Tone tone)
    {
        var hem = wears.SkirtHem;
        // The skirt widens with its length below the belt. A hem of 780 with a Flare of 0.2 gives
        // 100; with a hip of 90 the hem runs from -198 to 206, a little further to the right for
        // the breeze.
        var reach = (hem - 280) * wears.Flare;
        var (left, right) = (-build.Hip - reach - 8, build.Hip + reach + 16);
        // a man's tunic falls in few folds, a skirt in pleats
        var tunic = hero.Features.Male;
        var folds = tunic ? 3 : hem > 800 ? 6 : 8;
        var w = build.Waist;
        var frill = wears.Details.Contains("frill");
        if (frill)
        {
            var lace = Tone.Of("#fffaf0");
            // The lace is drawn before the skirt, so only the part that hangs out below stays
            // visible. The bow passed to Shape doubles the number of pieces along its edge.
            ink.Cel(Shape(hem + 22, 0, left - 4, right + 4, " ^0.22"), lace, 8, 3, 1, () =>
            {
                for (var fold = 0; fold <= folds * 2; fold++)
                {
                    var x = left + (right - left) * fold / folds / 2;
                    Fold(lace, new(x, hem), new(x + 3, hem + 34), 7);
                }
            });
        }
        // A tunic, or a skirt over a frill, gets a tooth of 0 and so a hem without steps.
        ink.Casting(3, 9, () => ink.Cel(Shape(hem, tunic || frill ? 0 : 10, left, right), tone, 12, 3, 1, () =>
        {
            // Starts at 1 and stops before the last, because share 0 and share 1 are the outline
            // itself: 6 folds draw 5 lines.
            for (var fold = 1; fold < folds; fold++)
            {
                var share = fold / (float)folds;
                // Top and foot of a fold lie at the same share of the waist and of the hem, which
                // makes the folds fan out. With the hem from -198 to 206, the middle one runs from
                // 3 to 4.
                var (x, top) = (left + (right - left) * share, -w + (2 * w + 6) * share);
                var (half, width) = ((280 + hem) / 2, (right - left) / folds);
                // Goes down to hem + 50, beyond the lowest point of the hem, so the shade doesn't
                // end above the edge.
                ink.Flat(Invariant($"{top},300! {(top + x) / 2 + 4},{half} {x},{hem + 50}! {x + width * 0.4f},{hem + 50}! {(top + x) / 2 + 12},{half} {top + 2},300!"), tone.Shade);
                ink.Line(Invariant($"{top},300 {(top + x) / 2 + 4},{half} {x},{hem + 36}"), 2.6f, tone.Shade.Mix(Palette.Ink, 0.5f), 0, 0.8f);
                ink.Line(Invariant($"{top - 6},310 {(top + x) / 2 - 8},{half} {x - width * 0.3f},{hem + 30}"), 3.4f, tone.Light.WithAlpha(110), 0, 0.3f);
            }
            ink.Band(Curve.Open(Invariant($"{left - 10},{hem - 20} {(left + right) / 2},{hem + 8} {right + 10},{hem - 20}")), wears.Trim, hem > 800 ? 13 : 8);
        }));

        // Builds the outline from the right of the waist, along the hem and up the left side. The
        // hem is worked out from left to right and therefore reversed before it is joined.
        string Shape(float low, float tooth, float from, float to, string bow = "")
        {
            var count = bow == "" ? folds : folds * 2;
            var edge = new List<string>();
            for (var fold = 0; fold <= count; fold++)
            {
                var share = fold / (float)count;
                // The sine lowers the middle of the hem by 24 and leaves the ends alone: 800
                // becomes 824 halfway.
                var (x, y) = (from + (to - from) * share, low + MathF.Sin(share * MathF.PI) * 24);
                // A second point, slightly to the left and lower by tooth, makes the step between
                // two pleats. The first point has no pleat to its left.
                if (fold > 0 && tooth > 0)
                    edge.Add(Invariant($"{x - (to - from) / count * 0.16f},{y + tooth}!"));
                // A bow bends the piece that follows its point. Once reversed, fold 0 comes last
                // and leads up the left side, which must not be bowed.
                edge.Add(Invariant($"{x},{y}!") + (fold > 0 ? bow : ""));
            }
            return Invariant($"{w + 4},274! {build.Hip + 12},366 ") + string.Join(' ', edge.AsEnumerable().Reverse()) + Invariant($" {-build.Hip - 12},372 {-w},280!");
        }
    }

    void TailsBehind(Tone tone)
    {
        var (w, h, hem) = (build.Waist, build.Hip, wears.CoatHem);
        // Layers calls this only for a CoatHem above 300, so the widening is positive: 100 for a
        // hem of 800.
        var reach = h + (hem - 300) * 0.2f;
        var lining = wears.Lining ?? tone;
        // Leaves out the lining's light colour and adds its shade mixed with ink, so the inside of
        // the coat looks darker than its front.
        var dark = new Tone(lining.Flat, lining.Shade, lining.Shade.Mix(Palette.Ink, 0.3f));
        ink.Cel(Invariant($"{-w},276! {-reach},{hem - 40}! -50,{hem - 20} 20,{hem - 60} {reach + 70},{hem - 50}! {w},276!"), dark, 30, 0, 1, () =>
        {
            foreach (var x in new[] { -34, 6, 44 })
                Fold(dark, new(x * 0.6f, 300), new(x * 1.6f, hem), 16);
        });
    }

    /// <summary>The coat below the belt: two panels that the breeze moves to the right.</summary>
    void Tails(Tone coat)
    {
        var (w, h, hem) = (build.Waist + 5, build.Hip + 7, wears.CoatHem);
        var reach = h + (hem - 300) * 0.26f;
        var middle = (280 + hem) / 2;
        // Inner must begin with the very point that ends outer, since Panel joins the two there.
        Panel(Invariant($"{-w},274! {-h},366 {-h - (reach - h) * 0.55f},{middle + 20} {-reach},{hem}!"), Invariant($"{-reach},{hem}! {-reach * 0.62f},{hem + 30} {-reach * 0.3f},{hem + 14}! -76,{middle + 30} -40,380 -34,282!"));
        Panel(Invariant($"{w + 6},270! {h + 8},360 {h + 16 + (reach - h) * 0.6f},{middle} {reach + 62},{hem - 26}!"), Invariant($"{reach + 62},{hem - 26}! {reach * 0.8f + 20},{hem + 20} {reach * 0.4f + 26},{hem + 8}! 76,{middle + 30} 46,380 36,282!"));

        void Panel(string outer, string inner)
        {
            // The side is read from the first sign of the text, so the left panel must begin with
            // a negative x and the right one must not.
            var side = outer[0] == '-' ? -1 : 1;
            var tone = side > 0 ? wears.Half ?? coat : coat;
            // Where the main fold meets the hem. A reach of 200 gives -132 on the left and 156 on
            // the right, where the breeze adds 24.
            var low = side * reach * 0.66f + (side > 0 ? 24 : 0);
            var edge = Curve.Open(inner);
            // Drops the first point of inner, which outer already has; the full inner is still
            // needed for the trimmed edge.
            ink.Cel(outer + " " + inner[(inner.IndexOf(' ') + 1)..], tone, 14, 4, 1, () =>
            {
                ink.Flat(Invariant($"{side * h * 0.74f},330! {low - 4},{middle + 20} {low},{hem + 50}! {low + 34},{hem + 50}! {low + 16},{middle + 20}"), tone.Shade);
                ink.Line(Invariant($"{side * h * 0.74f},330 {low - 4},{middle + 20} {low},{hem + 50}"), 2.6f, tone.Shade.Mix(Palette.Ink, 0.5f), 0, 0.6f);
                Fold(tone, new(side * (w - 8), 300), new(side * (h - 4), middle - 40), 15);
                Fold(tone, new(side * (w - 22), 300), new(side * (h - 26), 400), 10);
                ink.Line(Invariant($"{side * (h - 14)},380 {low - side * 50},{middle + 40} {low - side * 40},{hem}"), 4, tone.Light.WithAlpha(90), 0, 0.2f);
                ink.Band(edge, wears.Trim, 19);
                // Must follow the broad trim: this narrow strip of cloth divides it lengthwise.
                ink.Band(edge, tone, 5);
            });
        }
    }

    void CapeBehind(Tone tone)
    {
        var s = build.Shoulder;
        var lining = wears.Lining ?? tone;
        lining = new(lining.Flat, lining.Shade, lining.Shade.Mix(Palette.Ink, 0.35f));
        // The body of the cape is its lining, because we look at the inside behind the figure. The
        // hem goes much further out on the right, s + 236 against s + 74, with the breeze.
        ink.Cel(Invariant($"{-s * 0.7f},10! {-s - 24},130 {-s - 30},420 {-s - 74},800! ^0.16 {-s + 16},846! ^0.14 60,880! ^0.12 {s + 70},884! ^0.16 {s + 236},800! {s + 130},560 {s + 50},300 {s + 20},110 {s * 0.7f},10!"),
            lining, 0, 0, 1, () =>
            {
                foreach (var (top, low) in new[] { (-40f, -70f), (-6f, 10f), (34f, 96f) })
                {
                    Fold(lining, new(top, 240), new(low, 900), 34);
                    ink.Line(Invariant($"{top + 16},260 {(top + low) / 2 + 22},560 {low + 36},900"), 5, lining.Light.WithAlpha(90), 0, 0.4f);
                }
                // both borders of the cape turn outwards and show its face
                Border(Invariant($"{-s - 120},0! {-s + 6},0! {-s + 4},300 {-s + 10},560 {-s + 34},860! {-s - 120},900!"), -1);
                // Only the inner edge of a border shapes the picture; the outer one lies far
                // beyond the cape to cover it up to its rim.
                Border(Invariant($"{s + 300},0! {s - 6},0! {s + 8},260 {s + 40},560 {s + 74},900! {s + 300},900!"), 1);
            });

        void Border(string shape, int side) => ink.Cel(shape, tone, side < 0 ? 10 : 0, 4, 1, () =>
        {
            // The 34 isn't mirrored, so both folds drift to the right: a shoulder of 120 puts
            // their lower ends at -186 and 254.
            Fold(tone, new(side * (s + 8), 150), new(side * s + 100 * side + 34, 880), 30, 0);
            if (side > 0)
                Fold(tone, new(s + 20, 260), new(s + 196, 860), 22, 0);
        });
    }

    void CapeCollar(Tone tone)
    {
        var s = build.Shoulder;
        ink.Cel(Invariant($"-34,-34! {-s * 0.7f},0 {-s - 8},64! {-s * 0.5f},60 -10,80! -34,40!"), tone, 7, 4, 1, () => Fold(tone, new(-16, 70), new(-s * 0.8f, 30), 9));
        ink.Cel(Invariant($"34,-34! {s * 0.7f},4 {s + 10},70! {s * 0.5f},66 -10,80! 26,40!"), tone, 9, 4, 1, () => Fold(tone, new(6, 70), new(s * 0.8f, 34), 9));
        // Drawn last to cover the place where both halves of the collar meet, at -10,80.
        ink.Cel(Shapes.Oval(-8, 80, 16, 16), Tone.Gold, 5, 2, 1, () => Gem(-8, 80, 9));
    }

    /// <summary>
    /// Layers draws this before the head and the scarf itself, so both cover the ends' upper parts.
    /// WristX counts outwards from the body, so a value of -20 or less means a hand across the
    /// chest: Folded, at -96, hides the second end, Hanging, at 36, shows it.
    /// </summary>
    void ScarfTail(Tone tone)
    {
        ink.Cel("40,-20! 110,-34 170,10 230,-10 300,40! 270,52! 284,84! 220,50 160,70 100,36 50,40!", tone, 10, 4, 1, () =>
        {
            Fold(tone, new(54, 4), new(190, 34), 13);
            Fold(tone, new(104, -44), new(214, 26), 9);
            ink.Line("262,30 256,46 266,66", 2.4f, tone.Shade.Mix(Palette.Ink, 0.4f));
        });
        // the second end hangs down, unless a hand lies there
        if (hero.Right.WristX > -20)
            ink.Cel("44,6! 90,40 96,130 140,220! 108,214! 92,240! 60,140 30,60!", tone, 10, 4, 1, () =>
        {
            Fold(tone, new(56, 30), new(96, 180), 12);
            ink.Line("76,196 104,184 122,192", 2.4f, tone.Shade.Mix(Palette.Ink, 0.4f));
        });
    }

    /// <summary>
    /// Drawn after the head, so the cloth lies over the chin's shadow and the roots of both ends.
    /// Its numbers are fixed and don't follow the build.
    /// </summary>
    void Scarf(Tone tone) =>
        ink.Cel("-66,-50 -80,-14 -52,26 0,38 56,22 78,-18 66,-52 30,-34 -6,-28 -40,-36", tone, 10, 4, 1, () =>
        {
            Fold(tone, new(-74, -30), new(10, 2), 10);
            Fold(tone, new(74, -34), new(4, 10), 11);
            Fold(tone, new(-56, 8), new(20, 24), 8);
        });
}
