/*
 * Makes a summer meadow as a Land: grass with a road, a ring of hills under a blue sky, and trees,
 * bushes and a ruined gate with their places. Round stacks its layers from far to near: clouds,
 * floating islands and peaks, then hills with towers and firs, then nearer hills and bushes. Far
 * layers are mixed more strongly with the colour of the air. Hills close at the seam by
 * themselves, while single objects go through Panorama.Around, with any generator made inside the
 * action so that the copies agree.
 */
namespace Builder.Scenery;

/// <summary>The high summer meadow, to be walked on.</summary>
static class MeadowLand
{
    static readonly Tone Grass = new("#b9e06a", "#7cc35a", "#4a9a5c");
    static readonly Tone Leaves = new("#c8e86c", "#5fb45a", "#2d7a5e");
    static readonly Tone Bark = new("#c99268", "#8a5c4e", "#5a3c48");
    static readonly Tone Wall = new("#fff0cf", "#d8c4ac", "#9c8fa0");
    static readonly SKColor Ink = SKColor.Parse("#1f4f52");

    /// <summary>
    /// The two trees differ in size and in the number after Bark, 14 or 31.
    /// </summary>
    public static readonly Land Land = new(Floor, Round,
    [
        new("tree", 380, 320, canvas => Trees.Round(canvas, 0, 0, 190, Leaves, Bark, 14, 3, Ink)),
        new("tree-2", 370, 310, canvas => Trees.Round(canvas, 0, 0, 180, Leaves, Bark, 31, 3, Ink)),
        new("bush", 190, 100, canvas => Puffs.Crown(canvas, [(-24, -24, 44, 30), (24, -18, 36, 22)], Leaves, 9, 5, 3, Ink)),
        new("gate", 200, 190, canvas => Gate(canvas)),
    ],
    [
        new("tree", -4.3f, 3.4f, 1.15f), new("tree-2", 4.5f, 3.3f), new("bush", -3.5f, 3.3f), new("bush", -5.3f, 2.4f, 1.1f, true), new("gate", 2.5f, 3.6f),
        new("tree-2", -6.2f, 1, 1.1f), new("tree", 6.3f, 0.7f, 1.1f, true), new("bush", 5.2f, 2, 1.2f), new("bush", -5.6f, -1.4f), new("tree", -6.6f, -3.6f, 1.2f, true),
        new("tree-2", 6.7f, -3.2f, 1.2f), new("bush", 5.5f, -1.8f, 1, true), new("tree-2", -3.6f, -8, 1.2f), new("tree", 3.9f, -8.2f, 1.2f), new("bush", 0.6f, -8.3f, 1.3f),
    ]);

    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#74bd5a"));
        Above.Glow(canvas, -2, 4, 9, Colours.Hex("#b4e068"), 0.8f);
        Above.Patches(canvas, 90, 1.5f, [Colours.Hex("#b4e068", 0.5f), Colours.Hex("#5fae58", 0.5f), Colours.Hex("#94d05c", 0.5f)], 12);
        // The road passes through 2.5, 3.6, the very place of the gate in Land, so the two have to
        // be moved together.
        var road = Above.Band(0.95f, (0.6f, 12), (0.9f, 5), (2.5f, 3.6f), (4.4f, 3), (6, 0.5f), (12, -1));
        // Three layers give the road its depth: a dark copy moved down and right shows as an edge
        // on the grass, then the road itself, then a lighter copy moved further but held inside,
        // which leaves a darker rim at the upper left.
        Brush.Fill(canvas, Shapes.Moved(road, 3, 5), Colours.Hex("#5a9a50"));
        Brush.Fill(canvas, road, Colours.Hex("#e8cf90"));
        Brush.Inside(canvas, road, () => Brush.Fill(canvas, Shapes.Moved(road, 5, 8), Colours.Hex("#f6e2ac")));
        // Repeats the places of the first six trees in Land, with widths a little above their
        // sizes; the two trees near z = -8 get no shadow here. Tufts come later, so that the grass
        // stands over the shadows.
        foreach (var (x, z, width) in new[] { (-4.3f, 3.4f, 1.2f), (4.5f, 3.3f, 1.1f), (-6.2f, 1f, 1.2f), (6.3f, 0.7f, 1.2f), (-6.6f, -3.6f, 1.3f), (6.7f, -3.2f, 1.3f) })
            Above.Shadow(canvas, x, z, width, Colours.Hex("#2f8058", 0.5f), (int)(x * 10) & 255);
        Above.Tufts(canvas, 520, new("#c4ea74", "#7cc35a", "#3f9058"), 9);
        Above.Flowers(canvas, 30, [Palette.Paper, Colours.Hex("#ffd0dc"), Palette.Coral], 5);
    }

    static void Round(SKCanvas canvas)
    {
        Panorama.Air(canvas, ["#1f6fc8", "#4fa4e0", "#a4dcf2", "#e0f6ee"], [0, 0.45f, 0.76f, 0.92f]);
        var cloud = new Tone("#ffffff", "#f2f8fc", "#b4d3ec");
        Panorama.Around(canvas, () =>
        {
            foreach (var (x, height, wide, seed) in new[] { (870f, 2.2f, 210f, 8), (1190f, 2.1f, 180f, 15), (1420f, 2.6f, 240f, 3), (1800f, 2.3f, 220f, 23), (180f, 2.5f, 240f, 31), (520f, 2.2f, 200f, 40), (1010f, 4.6f, 90f, 23), (640f, 5.4f, 110f, 9), (1620f, 5, 100f, 12) })
                Puffs.Cloud(canvas, x, Panorama.At(height), wide, wide * 0.36f, cloud, seed);
            foreach (var (x, height, size) in new[] { (1150f, 3.4f, 40f), (1235f, 2.9f, 20f), (330f, 3.7f, 46f), (1700f, 3.2f, 34f) })
                Island(canvas, x, Panorama.At(height), size);
            // The peaks start at 1.1, below the hill tops of 1.13 to 1.57 that are painted next,
            // so their lower edge is hidden.
            Stone.Peaks(canvas, Panorama.At(1.1f), [(700, Panorama.At(2.1f), 90), (830, Panorama.At(1.9f), 80), (1260, Panorama.At(2.2f), 100), (1560, Panorama.At(2), 90), (1950, Panorama.At(2.3f), 110), (340, Panorama.At(2), 90)], new Tone("#c6e6ee", "#8cc0dc", "#6ea4cc"), 2);
        });
        Brush.Cel(canvas, Panorama.Hills(1.35f, 0.22f, 14, 4), Grass.Toward("#a8dcec", 0.5f), 0, 3);
        Panorama.Around(canvas, () =>
        {
            foreach (var (x, top) in new[] { (1010f, 2.75f), (1880f, 2.3f) })
            {
                // Towers come after the far hills and stand on them at 1.2. The roof begins one
                // unit below the tower's top, so no sky shows between them.
                Stone.Tower(canvas, x, Panorama.At(top), Panorama.At(1.2f), 20, Wall.Toward("#a8dcec", 0.2f), 4, whole: true);
                Stone.Roof(canvas, x, Panorama.At(top) + 1, 31, 30, new Tone("#ff9a80", "#ee6a56", "#b04a5e").Toward("#a8dcec", 0.15f));
            }
            // Used in all three runs of this action, so it is made anew in each; otherwise the
            // firs at the two ends would not match.
            var chance = new Random(6);
            for (var i = 0; i < 46; i++)
                Trees.Fir(canvas, chance.NextSingle() * Panorama.Width, Panorama.At(1.02f + chance.NextSingle() * 0.25f), 22 + chance.NextSingle() * 16, Leaves.Toward("#8ccade", 0.4f), 3);
        });
        Brush.Cel(canvas, Panorama.Hills(0.95f, 0.12f, 11, 9), Grass.Toward("#a8dcec", 0.2f), 0, 3);
        Brush.Fade(canvas, Panorama.Hills(0.52f, 0.06f, 17, 12), [Colours.Hex("#a5d862"), Colours.Hex("#86c85c"), Colours.Hex("#7cc05a")]);
        Panorama.Around(canvas, () =>
        {
            var chance = new Random(3);
            // Gaps are 50 to 170 units, drawn anew after each bush. The second puff may pass the
            // end of the strip, and Around then shows it at the start.
            for (var x = 20f; x < Panorama.Width; x += 50 + chance.NextSingle() * 120)
                Puffs.Crown(canvas, [(x, Panorama.At(0.42f), 22, 13), (x + 20, Panorama.At(0.36f), 15, 9)], Leaves.Toward("#8ccade", 0.12f), 8, (int)x, 1.6f, Ink.WithAlpha(150));
        });
    }

    static void Island(SKCanvas canvas, float x, float y, float size)
    {
        const string air = "#8fcdf0";
        Stone.Underside(canvas, x - size * 0.6f, x + size * 0.6f, y, size * 0.7f, new Tone("#e8d8d0", "#a89ab8", "#7880b0").Toward(air, 0.45f), 5, 5);
        // The grass reaches 0.66 of the size to each side and the rock 0.6, so the turf hangs
        // slightly over the edge.
        Brush.Fill(canvas, Shapes.Oval(x, y, size * 0.66f, size * 0.1f), Grass.Toward(air, 0.35f).Flat);
        Puffs.Crown(canvas, [(x - size * 0.2f, y - size * 0.16f, size * 0.22f, size * 0.16f), (x + size * 0.24f, y - size * 0.1f, size * 0.16f, size * 0.11f)], Leaves.Toward(air, 0.35f), 8, 4);
    }

    /// <summary>What is left of an old gate; someone keeps a lantern burning in it.</summary>
    static void Gate(SKCanvas canvas)
    {
        var ink = Colours.Hex("#4a4a6a");
        // The outline climbs unevenly to -150 to look broken, and the arch is then cut out of it.
        // The arch's foot lies at 4, below the wall's foot at 0, so no strip of wall is left
        // across the opening.
        var gate = Shapes.Through(-66, 0, -66, -120, -40, -146, 10, -150, 22, -132, 46, -126, 52, -84, 66, -74, 66, 0).Op(Stone.Arch(0, 4, 76, 116), SKPathOp.Difference);
        Brush.Cel(canvas, gate, Wall, 9, 4, 2.5f, ink);
        // The bricks fill a plain rectangle, and Inside takes away what falls in the arch or
        // beyond the broken edge.
        Brush.Inside(canvas, gate, () => Stone.Bricks(canvas, new(-66, -150, 66, 0), 24, Wall, 5, 0.2f));
        // The chain starts at the arch's crown, 4 - 116 = -112. The lantern is painted after it
        // and covers its lower end.
        Brush.Line(canvas, Shapes.Path("M0 -112 v16"), ink, 3);
        Sky.Lantern(canvas, 0, -78, 20);
        Puffs.Crown(canvas, [(-58, -8, 24, 14), (54, -6, 28, 14), (-46, -138, 22, 14)], Leaves, 8, 7, 2.5f, Ink);
    }
}
