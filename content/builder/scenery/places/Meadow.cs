/*
 * Paints a meadow by day or by night from one shared landscape. Paint and PaintNight each bring
 * their own sky and then call Land, which works from the far islands to the near branches, each
 * layer hiding the foot of the one behind. At night Land runs inside Night.Shade, and the lights
 * are added afterwards so that the tint does not dull them. Those lights repeat positions from
 * Hills, FloatingIsland and Arch as plain numbers, so both places must change together.
 */
namespace Builder.Scenery;

/// <summary>A high summer meadow; hills, a lone watch tower and floating islands far away.</summary>
static class Meadow
{
    static readonly Tone Grass = new("#b9e06a", "#7cc35a", "#4a9a5c");
    static readonly Tone Leaves = new("#c8e86c", "#5fb45a", "#2d7a5e");
    static readonly Tone Bark = new("#c99268", "#8a5c4e", "#5a3c48");
    static readonly Tone Wall = new("#fff0cf", "#d8c4ac", "#9c8fa0");

    public static void Paint(SKCanvas canvas)
    {
        Sky.Air(canvas, 460, ["#2f86d8", "#6fc0ee", "#d2f0ee"], [0, 0.55f, 1]);
        var cloud = new Tone("#ffffff", "#f2f8fc", "#b4d3ec");
        Puffs.Cloud(canvas, 240, 372, 560, 200, cloud, 8);
        Puffs.Cloud(canvas, 800, 350, 480, 150, cloud, 15);
        Puffs.Cloud(canvas, 500, 176, 190, 66, cloud, 23);
        Land(canvas);
    }

    public static void PaintNight(SKCanvas canvas)
    {
        Night.Stars(canvas, 460, "#8f7ac0", 8);
        Night.Moon(canvas, 236, 150, 46);
        // The sky and moon stay outside the tint. What shines must come after this call, or it
        // would be darkened with the land.
        Night.Shade(canvas, "#5f74bc", () => Land(canvas));
        // Somebody is awake on the tower and on the island.
        foreach (var (x, y, size) in new[] { (452f, 318f, 12f), (668f, 178f, 6f), (706f, 180f, 5f) })
        {
            Brush.Fade(canvas, Stone.Arch(x, y, size, size * 1.9f), [Colours.Hex("#ffb04a"), Colours.Hex("#fff0b8")]);
            // The opening is 1.9 times its size high and stands on y, so y - size is close to its
            // middle.
            Brush.Shine(canvas, x, y - size, size * 6, Colours.Hex("#ffa040"), 0.75f);
        }
        // Land has already drawn this lantern within the tint: Arch at (700, 464) hangs one of
        // size 20 at 464 - 78 = 386. The same numbers here put the bright one exactly over it.
        Night.Lantern(canvas, 700, 386, 20, 470);
        foreach (var (x, y, size) in new[] { (356f, 250f, 13f), (590f, 110f, 10f), (300f, 312f, 8f), (800f, 130f, 12f) })
            Sky.Lantern(canvas, x, y, size, 1.4f);
        Night.Fireflies(canvas, new(20, 560, 940, 760), 14, 3);
        Night.Fireflies(canvas, new(20, 1200, 940, 1560), 16, 5);
    }

    /// <summary>
    /// Draws no sky, so that either scene can lay it over its own. Field comes before the trees,
    /// because it paints the shadows they stand on.
    /// </summary>
    static void Land(SKCanvas canvas)
    {
        FloatingIsland(canvas, 690, 190, 110);
        FloatingIsland(canvas, 850, 262, 54);
        Stone.Peaks(canvas, 420, [(90, 300, 190), (330, 322, 170), (900, 290, 210)], new Tone("#c6e6ee", "#8cc0dc", "#6ea4cc"), 2);
        Hills(canvas);
        Field(canvas);
        Trees.Round(canvas, 62, 508, 250, Leaves, Bark, 14, 3, Colours.Hex("#1f4f52"));
        Trees.Round(canvas, 930, 500, 190, Leaves, Bark, 31, 3, Colours.Hex("#1f4f52"));
        Puffs.Crown(canvas, [(170, 506, 54, 30), (212, 516, 40, 22)], Leaves, 9, 5, 3, Colours.Hex("#1f4f52"));
        var near = new Tone("#5fae5a", "#2f8058", "#1f5f52");
        // The sprays start 30 outside the left and right edges and 20 below the bottom, so their
        // cut ends stay out of the picture.
        Trees.Spray(canvas, -30, 1620, 330, -52, near, 3);
        Trees.Spray(canvas, 990, 1620, 300, -128, near, 4);
    }

    /// <summary>
    /// Measures are shares of size, so one shape serves both islands. At size 110 the rock is 132
    /// wide and the grass about 145, which overhangs by 6.6 on each side. Mixing in the air colour
    /// makes the island look far away.
    /// </summary>
    static void FloatingIsland(SKCanvas canvas, float x, float y, float size)
    {
        const string air = "#8fcdf0";
        Stone.Underside(canvas, x - size * 0.6f, x + size * 0.6f, y, size * 0.7f, new Tone("#e8d8d0", "#a89ab8", "#7880b0").Toward(air, 0.45f), 5, 5);
        Brush.Fill(canvas, Shapes.Oval(x, y, size * 0.66f, size * 0.1f), Grass.Toward(air, 0.35f).Flat);
        Puffs.Crown(canvas, [(x - size * 0.2f, y - size * 0.16f, size * 0.22f, size * 0.16f), (x + size * 0.24f, y - size * 0.1f, size * 0.16f, size * 0.11f)], Leaves.Toward(air, 0.35f), 8, 4);
    }

    /// <summary>
    /// The far hill takes half of the haze colour and the near one a fifth, which sets them apart
    /// in depth. Tower and firs are placed by hand along the far ridge, so a changed path needs new
    /// heights for them.
    /// </summary>
    static void Hills(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Path("M-20 400 C120 350 250 352 380 384 C520 340 700 330 980 388 V520 H-20 Z"), Grass.Toward("#a8dcec", 0.5f), 0, 5);
        Stone.Tower(canvas, 452, 262, 380, 44, Wall.Toward("#a8dcec", 0.2f), 4, whole: true);
        Stone.Roof(canvas, 452, 264, 68, 66, new Tone("#ff9a80", "#ee6a56", "#b04a5e").Toward("#a8dcec", 0.15f));
        foreach (var (x, y, size) in new[] { (390f, 386f, 40f), (408f, 390f, 30f), (506f, 376f, 34f), (620f, 366f, 44f), (650f, 370f, 34f), (770f, 366f, 46f) })
            Trees.Fir(canvas, x, y, size * 1.4f, Leaves.Toward("#8ccade", 0.4f), 3);
        Brush.Cel(canvas, Shapes.Path("M-20 424 C160 392 300 440 470 420 C640 396 820 392 980 424 V560 H-20 Z"), Grass.Toward("#a8dcec", 0.2f), 0, 6);
    }

    static void Field(SKCanvas canvas)
    {
        var field = Shapes.Path("M-20 470 C200 440 420 462 560 452 C720 440 860 448 980 466 V1620 H-20 Z");
        Brush.Fade(canvas, field, [Colours.Hex("#a5d862"), Colours.Hex("#86ca5c"), Colours.Hex("#5fae58"), Colours.Hex("#3d8a58")], [0, 0.2f, 0.62f, 1]);
        // The clip also trims the road, whose tip starts at y 440 while the field's edge there
        // lies near 455.
        Brush.Inside(canvas, field, () =>
        {
            Ground.Patches(canvas, 26, 3.6f, [Colours.Hex("#b4e068", 0.55f), Colours.Hex("#5fae58", 0.5f), Colours.Hex("#94d05c", 0.5f)], 12);
            Trail(canvas);
            Ground.Tufts(canvas, 130, 3.5f, new("#c4ea74", "#7cc35a", "#3f9058"), 9);
        });
        // The crowns' shadows lie on the grass.
        Brush.Fill(canvas, Puffs.Edge(150, 560, 210, 56, 17, 4, 0.25f), Colours.Hex("#2f8058", 0.55f));
        Brush.Fill(canvas, Puffs.Edge(950, 530, 130, 34, 13, 5, 0.25f), Colours.Hex("#2f8058", 0.55f));
        Arch(canvas, 700, 464);
        Ground.Flowers(canvas, [(-3.9f, 2), (3.8f, 3), (-3.7f, -2.6f), (3.6f, -3.6f), (-2, -4), (1.2f, 3.5f), (2.4f, -5)], [Palette.Paper, Colours.Hex("#ffd0dc"), Palette.Coral], 5);
    }

    /// <summary>The road to the watch tower passes behind the board.</summary>
    static void Trail(SKCanvas canvas)
    {
        var road = Shapes.Path("M452 440 C470 456 520 462 600 474 C720 492 860 520 990 600 L990 692 C880 590 740 530 600 498 C510 478 440 466 424 440 Z");
        // A copy shifted up by 4 and then covered by the road leaves a thin dark green rim along
        // the upper edge.
        Brush.Fill(canvas, Shapes.Moved(road, 0, -4), Colours.Hex("#5a9a50"));
        Brush.Fill(canvas, road, Colours.Hex("#e8cf90"));
        Brush.Inside(canvas, road, () =>
        {
            // The lighter copy, shifted by 6 and 15, leaves a strip of the first colour along the
            // upper edge, so the road looks sunk into the grass.
            Brush.Fill(canvas, Shapes.Moved(road, 6, 15), Colours.Hex("#f6e2ac"));
            // The stones grow from 4 to 12 as the road comes nearer; the clip cuts those that
            // reach over its edge.
            foreach (var (x, y, size) in new[] { (620f, 490f, 5f), (700f, 512f, 7f), (790f, 530f, 8f), (860f, 574f, 10f), (910f, 580f, 8f), (940f, 622f, 12f), (560f, 478f, 4f) })
                Brush.Cel(canvas, Shapes.Oval(x, y, size * 1.5f, size), new("#ffffff", "#d8c0a0", "#a89088"), 2, 1.5f);
        });
    }

    /// <summary>What is left of an old gate; someone keeps a lantern burning in it.</summary>
    static void Arch(SKCanvas canvas, float x, float y)
    {
        var ink = Colours.Hex("#4a4a6a");
        Brush.Fill(canvas, Shapes.Oval(x + 30, y + 4, 96, 14), Colours.Hex("#2f8058", 0.55f));
        // The opening is cut out of the broken outline, which leaves piers of 66 - 38 = 28 at the
        // foot. It reaches 4 below the base so that no sliver of wall closes it there.
        var gate = Shapes.Through(x - 66, y, x - 66, y - 120, x - 40, y - 146, x + 10, y - 150, x + 22, y - 132, x + 46, y - 126, x + 52, y - 84, x + 66, y - 74, x + 66, y).Op(Stone.Arch(x, y + 4, 76, 116), SKPathOp.Difference);
        Brush.Cel(canvas, gate, Wall, 9, 4, 2.5f, ink);
        Brush.Inside(canvas, gate, () => Stone.Bricks(canvas, new(x - 66, y - 150, x + 66, y), 24, Wall, 5, 0.2f));
        // The cord starts at the top of the opening, y + 4 - 116 = y - 112.
        Brush.Line(canvas, Shapes.Path($"M{x} {y - 112} v16"), ink, 3);
        Sky.Lantern(canvas, x, y - 78, 20);
        Puffs.Crown(canvas, [(x - 62, y - 6, 28, 17), (x + 58, y - 2, 34, 18), (x - 46, y - 138, 22, 14)], Leaves, 8, 7, 2.5f, Colours.Hex("#1f4f52"));
    }
}
