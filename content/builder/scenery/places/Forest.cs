/*
 * Paints one wood by day and by night from the same parts. Wood draws the background from the
 * farthest trunks to the two giants at the sides; shafts of light, a leafy ceiling, corner plants
 * and glowing things follow on top. The parts scattered by chance in this class start from fixed
 * seeds, so both pictures show the same wood. Distance is told by the value called air, the share
 * of mist mixed into a tone. At night Night.Shade wraps the parts that should darken, while what
 * gives light is drawn outside it.
 */
namespace Builder.Scenery;

/// <summary>An old wood: trunks fade into teal mist, light falls in shafts on a mossy clearing.</summary>
static class Forest
{
    static readonly Tone Bark = new("#c9a878", "#6f5a58", "#40384e");
    static readonly Tone Leaves = new("#bfe070", "#3f9a5c", "#1d5f56");
    /// <summary>
    /// Kept as text because Toward takes its target colour in that form.
    /// </summary>
    const string Mist = "#a8e0c0";

    public static void Paint(SKCanvas canvas)
    {
        Wood(canvas);
        Shafts(canvas, "#fff6c0");
        // With air 0 these leaves are the near ones: full colour and an ink line. Wood has drawn a
        // paler row behind them with air 0.4.
        Ceiling(canvas, -16, 0, 130, 21);
        Plants(canvas);
        Glimmer(canvas);
    }

    /// <summary>The moon falls in where the sun did; mushrooms and lanterns show the way.</summary>
    public static void PaintNight(SKCanvas canvas)
    {
        // The shading is split in two because the shafts belong between the wood and the near
        // leaves, yet must keep their own light. One call around everything would tint them too.
        Night.Shade(canvas, "#56709c", () => Wood(canvas));
        Shafts(canvas, "#8fb4ff");
        Night.Shade(canvas, "#4c628c", () => { Ceiling(canvas, -16, 0, 130, 21); Plants(canvas); });
        Glimmer(canvas);
        // A smaller lantern has a higher ground line and so seems farther off: size 22 goes with
        // 520, size 11 with 456. The cord starts at y 60, among the ceiling leaves, and thins with
        // the size.
        foreach (var (x, y, size, ground) in new[] { (214f, 330f, 22f, 520f), (742f, 300f, 18f, 500f), (560f, 236f, 11f, 456f) })
        {
            Brush.Line(canvas, Shapes.Path($"M{x} 60 V{y - size}"), Colours.Hex("#12283c"), size * 0.12f);
            Night.Lantern(canvas, x, y, size, ground);
        }
        Night.Fireflies(canvas, new(120, 520, 860, 1240), 16, 4);
    }

    /// <summary>
    /// The order carries the depth. Trunks end 40 below their bottom value, at 420 and 460, and the
    /// heaps that follow at 418 and 450 hide those feet; the floor then covers the lower part of
    /// the heaps. Air falls from 0.74 to 0.42 on the way forward.
    /// </summary>
    static void Wood(SKCanvas canvas)
    {
        Sky.Air(canvas, 520, ["#2c7a78", "#7fcfae", "#e6f6c4"], [0, 0.5f, 1]);
        Brush.Shine(canvas, 380, 300, 460, Colours.Hex("#fff6c0"), 0.9f);
        Trunks(canvas, 0.74f, 26, 380, 14, 3);
        Heaps(canvas, 418, 0.66f, 54, 3);
        Trunks(canvas, 0.46f, 44, 420, 8, 11);
        Heaps(canvas, 450, 0.42f, 60, 9);
        Floor(canvas);
        Ceiling(canvas, 26, 0.4f, 110, 7);
        Giant(canvas, 48, 520, 120, 5);
        Giant(canvas, 926, 506, 104, 6);
    }

    static void Trunks(SKCanvas canvas, float air, float width, float bottom, int count, int seed)
    {
        // The numbers are drawn in a fixed order, place, thickness, lean, for one trunk after the
        // other. One more or one fewer draw changes the trunks that come after it.
        var chance = new Random(seed);
        var bark = Bark.Toward(Mist, air);
        for (var i = 0; i < count; i++)
        {
            // A trunk stays within the middle 60 percent of its own slot, so the row looks loose
            // but leaves no wide hole. With 8 trunks a slot is 120 wide, and the first one stands
            // between 24 and 96.
            var x = (i + 0.2f + chance.NextSingle() * 0.6f) * 960 / count;
            var (half, lean) = (width * (0.35f + chance.NextSingle() * 0.3f), (chance.NextSingle() - 0.5f) * 50);
            var trunk = Shapes.Path($"M{x - half * 1.5f} {bottom + 40} C{x - half} {bottom - 40} {x - half + lean} 160 {x - half + lean} -20 H{x + half + lean} C{x + half + lean} 160 {x + half} {bottom - 40} {x + half * 1.6f} {bottom + 40} Z");
            Brush.Cel(canvas, trunk, bark, half * 0.7f, 3);
        }
    }

    static void Heaps(SKCanvas canvas, float y, float air, float size, int seed)
    {
        var chance = new Random(seed);
        // Fourteen heaps from x -10 to 978 fill the width beyond both edges.
        Puffs.Crown(canvas, [.. Enumerable.Range(0, 14).Select(i => (i * 76f - 10, y + chance.NextSingle() * 20, size * (0.8f + chance.NextSingle() * 0.7f), size * (0.5f + chance.NextSingle() * 0.4f)))], Leaves.Toward(Mist, air), 10, seed);
    }

    static void Floor(SKCanvas canvas)
    {
        var floor = Shapes.Path("M-20 470 C140 440 300 468 480 452 C660 440 820 464 980 452 V1620 H-20 Z");
        Brush.Fade(canvas, floor, [Colours.Hex("#8fc973"), Colours.Hex("#5fa565"), Colours.Hex("#3d7f5c"), Colours.Hex("#1f4f50")], [0, 0.18f, 0.5f, 1]);
        // The clip keeps patches, spots of light and tufts from spilling over the wavy upper edge
        // of the floor.
        Brush.Inside(canvas, floor, () =>
        {
            Ground.Patches(canvas, 24, 3.6f, [Colours.Hex("#2f7058", 0.4f), Colours.Hex("#3d8560", 0.5f), Colours.Hex("#7aba68", 0.35f)], 5);
            // Sun that fell through the leaves.
            foreach (var (x, y, width) in new[] { (330f, 560f, 120f), (520f, 640f, 170f), (450f, 800f, 210f), (690f, 900f, 150f), (240f, 740f, 90f), (610f, 1080f, 190f), (330f, 1000f, 80f) })
                Brush.Fill(canvas, Puffs.Edge(x, y, width, width * 0.34f, 14, (int)x, 0.2f), Colours.Hex("#d6ee84", 0.42f));
            Ground.Tufts(canvas, 110, 3.4f, new("#a8d870", "#5fa565", "#2a6a56"), 31);
        });
    }

    /// <summary>A trunk that leaves the picture at the top, with roots like fingers.</summary>
    static void Giant(SKCanvas canvas, float x, float y, float half, int seed)
    {
        // Measures are multiples of half, so one outline serves both giants. The roots reach
        // farther right than left, to x + 2 half against x - 1.7 half; for the left giant that is
        // 288, well into the clearing.
        var ink = Colours.Hex("#1c3040");
        var trunk = Shapes.Path($"M{x - half * 1.7f} {y + 26} C{x - half} {y - 20} {x - half * 0.8f} {y - 120} {x - half * 0.74f} -20 H{x + half * 0.62f} C{x + half * 0.6f} {y - 200} {x + half * 0.7f} {y - 70} {x + half * 1.1f} {y - 26} C{x + half * 1.4f} {y - 4} {x + half * 1.7f} {y} {x + half * 2} {y + 22} C{x + half * 1.6f} {y + 20} {x + half * 1.2f} {y + 22} {x + half * 0.9f} {y + 10} C{x + half * 0.9f} {y + 34} {x + half} {y + 44} {x + half * 1.1f} {y + 60} C{x + half * 0.7f} {y + 54} {x + half * 0.4f} {y + 40} {x + half * 0.2f} {y + 18} C{x - half * 0.2f} {y + 50} {x - half * 0.8f} {y + 50} {x - half * 1.7f} {y + 26} Z");
        Brush.Fill(canvas, Shapes.Oval(x + half * 0.7f, y + 40, half * 2, half * 0.44f), Colours.Hex("#1d4a4c", 0.55f));
        Brush.Cel(canvas, trunk, Bark, half * 0.55f, 6, 3.5f, ink);
        Brush.Inside(canvas, trunk, () =>
        {
            var chance = new Random(seed);
            for (var i = 0; i < 9; i++)
            {
                // Bark lines start between y 30 and 100 above the foot, so with y 520 between 30
                // and 420. This takes for granted that y is greater than 130.
                var (left, top) = (x + (chance.NextSingle() - 0.5f) * half * 1.2f, 30 + chance.NextSingle() * (y - 130));
                Brush.Line(canvas, Shapes.Path($"M{left} {top} q{half * 0.09f} 40 {-half * 0.03f} {60 + i * 6}"), Colours.Hex("#33304a", 0.6f), 4);
            }
            Puffs.Crown(canvas, [(x - half * 0.5f, y - 60, half * 0.5f, 34), (x + half * 0.1f, y - 10, half * 0.6f, 30), (x - half, y + 10, half * 0.8f, 40)], Leaves, 9, seed);
        });
    }

    static void Ceiling(SKCanvas canvas, float y, float air, float size, int seed)
    {
        var chance = new Random(seed);
        // Arch is 1 at both ends and 0 in the middle, which makes the leaves hang down at the
        // sides: with y -16 and size 130 the outer heaps lie at 127, the middle one at -16.
        // Sorting hands over the outer heaps first. The sizes are drawn after the sort, so another
        // order would change them as well.
        Puffs.Crown(canvas, [.. Enumerable.Range(0, 11).Select(i => (X: i * 96f, Arch: MathF.Pow((i - 5) / 5f, 2))).OrderBy(heap => -heap.Arch)
            .Select(heap => (heap.X, y + heap.Arch * size * 1.1f, size * (0.9f + chance.NextSingle() * 0.4f), size * (0.5f + chance.NextSingle() * 0.25f)))], Leaves.Toward(Mist, air), 13, seed, air > 0 ? 0 : 3, Colours.Hex("#12383f"));
    }

    static void Shafts(SKCanvas canvas, string light)
    {
        // A shaft leans 200 to the right and widens from width to 1.9 width + 30. The one at 370
        // covers 370 to 490 at the top and 570 to 828 at y 900. Its alpha ends at 0, so no lower
        // edge shows, and Screen can lighten what lies below but not darken it.
        foreach (var (x, width, alpha) in new[] { (250f, 70f, 0.28f), (370f, 120f, 0.3f), (540f, 46f, 0.24f), (640f, 90f, 0.2f) })
            Brush.Fade(canvas, Shapes.Through(x, -20, x + width, -20, x + width * 1.9f + 230, 900, x + 200, 900), [Colours.Hex(light, alpha), Colours.Hex(light, alpha * 0.6f), Colours.Hex(light, 0)], null, SKBlendMode.Screen);
    }

    static void Plants(SKCanvas canvas)
    {
        Trees.Spray(canvas, -30, 1620, 350, -50, new("#4f9f68", "#1f6658", "#123f48"), 3);
        Trees.Spray(canvas, 990, 1620, 330, -130, new("#4f9f68", "#1f6658", "#123f48"), 4);
    }

    static void Glimmer(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (96f, 640f, 26f), (132f, 660f, 18f), (900f, 1120f, 34f), (858f, 1142f, 22f), (60f, 1180f, 36f), (104f, 1210f, 24f), (872f, 610f, 18f) })
            Mushroom(canvas, x, y, size);
        var chance = new Random(8);
        for (var i = 0; i < 22; i++)
        {
            var (x, y) = (150 + chance.NextSingle() * 700, 180 + chance.NextSingle() * 900);
            Brush.Fill(canvas, Shapes.Oval(x, y, 3.4f, 3.4f), Colours.Hex("#fdffd0", 0.85f));
            Brush.Shine(canvas, x, y, 20, Colours.Hex("#f4ffa0"), 0.5f);
        }
    }

    /// <summary>
    /// x and y mark the foot. The stem rises to 0.7 of size and the cap's rim sits at 0.56, so the
    /// cap has to come second to hide the stem's blunt top.
    /// </summary>
    static void Mushroom(SKCanvas canvas, float x, float y, float size)
    {
        Brush.Shine(canvas, x, y - size * 0.5f, size * 2.8f, Colours.Hex("#4fe0d0"), 0.5f);
        Brush.Cel(canvas, Shapes.Path($"M{x - size * 0.2f} {y} Q{x - size * 0.1f} {y - size * 0.4f} {x - size * 0.16f} {y - size * 0.7f} H{x + size * 0.16f} Q{x + size * 0.1f} {y - size * 0.4f} {x + size * 0.24f} {y} Z"), new("#ffffff", "#d8f2e4", "#86bcc0"), size * 0.12f, 0, 2, Colours.Hex("#1c4a54"));
        Brush.Cel(canvas, Shapes.Path($"M{x - size * 0.62f} {y - size * 0.56f} C{x - size * 0.6f} {y - size * 1.3f} {x + size * 0.6f} {y - size * 1.3f} {x + size * 0.62f} {y - size * 0.56f} Q{x} {y - size * 0.36f} {x - size * 0.62f} {y - size * 0.56f} Z"), new("#d4fff2", "#4fd0c4", "#2a8a9c"), size * 0.2f, size * 0.08f, 2, Colours.Hex("#1c4a54"));
    }
}
