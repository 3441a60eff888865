/*
 * Supplies a paved courtyard as a Land: the ground, a ring of sky and houses, and the stalls,
 * trees, lamps and crates with their places. Round paints in two passes of Panorama.Around, first
 * clouds, houses and the hall with its steps, then bushes, so that the bushes lie in front at the
 * seam as well. House goes on drawing from the generator that Round gives it, so the look of each
 * house depends on those painted before it. The hall and the stalls themselves are drawn by Home.
 */
namespace Builder.Scenery;

/// <summary>The guild's courtyard, with the hall at its head and houses around it.</summary>
static class HomeLand
{
    static readonly SKColor Line = SKColor.Parse("#3a2d50");
    static readonly Tone Wall = new("#fff2d8", "#f0d4b4", "#b89098");
    static readonly Tone Wood = new("#e0a870", "#a8685a", "#6b4058");
    static readonly Tone Leaves = new("#d8e878", "#7ab860", "#3d7f68");
    static readonly Tone Cloth = new("#ff9a80", "#ee6a56", "#b04058");
    static readonly Tone Sea = new("#6fdcc8", "#2fa8a0", "#1f7080");

    public static readonly Land Land = new(Floor, Round,
    [
        new("stall", 400, 360, canvas => Stall(canvas, Cloth)),
        new("stall-sea", 400, 360, canvas => Stall(canvas, Sea)),
        new("tree", 330, 300, canvas => { Trees.Round(canvas, 0, -26, 160, Leaves, Wood, 14, 3, Line); Brush.Cel(canvas, Shapes.Path("M-44 -40 H44 L36 2 H-36 Z"), Wood, 10, 5, 3, Line); }),
        new("lamp", 220, 320, canvas => { Stone.Pillar(canvas, 0, -170, 0, 30, Wall, 3, Line, true); Sky.Lantern(canvas, 0, -206, 32); }),
        new("crates", 170, 130, canvas => Crates(canvas)),
    ],
    [
        new("lamp", -2.1f, 3.6f), new("lamp", 2.1f, 3.6f), new("stall", -4.7f, 3, 0.8f), new("stall-sea", 4.9f, 2.9f, 0.8f, true), new("crates", -4.3f, 1), new("crates", 4.5f, 0.2f, 1, true),
        new("tree", -6.2f, -0.4f), new("tree", 6.3f, -1.2f, 1, true), new("lamp", -4.6f, -2.6f), new("lamp", 4.7f, -3), new("crates", -4.9f, -5.2f, 1.2f), new("tree", 5.2f, -6.4f, 1.1f),
        new("stall-sea", -5, -8.4f), new("stall", 2.4f, -8.8f),
    ]);

    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#b08a88"));
        Above.Plates(canvas, 1.06f, 0.05f, 0.5f, new("#ffe6c4", "#ecc8aa", "#cfa49c"), Colours.Hex("#a07c84"), (_, _) => 0.06f, 6);
        // The points follow x = 0 from z = 12 to 3.2, so the runner stops short of the board's
        // middle.
        var runner = Above.Band(1.3f, (0, 12), (0, 6), (0, 3.2f));
        Brush.Cel(canvas, runner, Cloth, 0, 4);
        Above.Glow(canvas, 0, 5, 7, Colours.Hex("#ffd890"), 0.5f);
        Above.Glow(canvas, 0, -11, 8, Colours.Hex("#6a4a88"), 0.5f);
        Above.Tufts(canvas, 90, Leaves, 4);
    }

    static void Round(SKCanvas canvas)
    {
        Panorama.Air(canvas, ["#2f6fc0", "#3f7fc8", "#86bce0", "#ffe4b8", "#ffd09a"], [0, 0.2f, 0.58f, 0.86f, 1]);
        var cloud = new Tone("#fffaf0", "#ffe4cc", "#d8b4c4");
        Panorama.Around(canvas, () =>
        {
            foreach (var (x, height, wide, seed) in new[] { (820f, 3.4f, 200f, 3), (1240f, 3.6f, 190f, 41), (1560f, 3.2f, 230f, 8), (1880f, 3.8f, 200f, 12), (240f, 3.4f, 240f, 23), (560f, 3.8f, 190f, 31), (1060f, 6.2f, 130f, 9) })
                Puffs.Cloud(canvas, x, Panorama.At(height), wide, wide * 0.32f, cloud, seed);
            var chance = new Random(5);
            // Houses start right of the hall and run on past the end of the strip; the copy
            // shifted by -Width brings the rest back on the left. The last of the 14 stands at
            // 2764, seen at 716, which leaves the space around 1024 free. Walls are at most 113
            // wide, so with 118 between centres they don't touch.
            for (var x = 1230f; x < 1024 - 200 + Panorama.Width; x += 118)
                House(canvas, x, 90 + chance.Next(24), 84 + chance.Next(50), chance);
            // The point 480, 800 of the hall's picture lands on the middle of the strip, half a
            // tile up, where the steps begin.
            Panorama.Set(canvas, 1024, 0.5f, 0.36f, new(480, 800), Home.Hall);
            // Steps grow from 80 to 136 wide. Each is 5 high but set 4.6 below the last, so no gap
            // opens, and the fifth ends at about 514, just past the strip's foot at 512.
            for (var i = 0; i < 5; i++)
                Brush.Cel(canvas, Shapes.Block(1024 - 40 - i * 7, Panorama.At(0.5f) + i * 4.6f, 80 + i * 14, 5), new("#fff2d8", "#c89c98", "#a07c8c"), 0, 1.4f, 1.2f, Line);
        });
        Panorama.Around(canvas, () =>
        {
            // No bush stands between 900 and 1150, which keeps the steps in view.
            foreach (var x in new[] { 850f, 900, 1150, 1200, 1420, 1650, 1900, 60, 300, 520, 720 })
                Puffs.Crown(canvas, [(x, Panorama.At(0.18f), 24, 13), (x + 24, Panorama.At(0.12f), 17, 9)], Leaves, 8, (int)x, 1.6f, Line);
        });
    }

    static void House(SKCanvas canvas, float x, float width, float height, Random chance)
    {
        var foot = Panorama.At(0);
        // The order of draws matters here: wall, bricks, roof. A draw added or left out changes
        // all the houses that follow.
        var wall = chance.Next(2) == 0 ? Wall : Wall.Toward("#e0a890", 0.4f);
        Brush.Cel(canvas, Shapes.Block(x - width / 2, foot - height, width, height), wall, width * 0.2f, 2, 1.4f, Line);
        Stone.Bricks(canvas, new(x - width / 2 + 4, foot - height + 6, x + width / 2 - 8, foot - 6), 15, wall, chance.Next(), 0.14f);
        foreach (var aside in new[] { -0.26f, 0.26f })
            Stone.Window(canvas, x + aside * width, foot - height * 0.42f, 12, 25, wall);
        var roof = chance.Next(3) == 0 ? Cloth : new Tone("#7fb4dc", "#4a76b8", "#33508c");
        Brush.Cel(canvas, Shapes.Through(x - width * 0.6f, foot - height + 4, x - width * 0.36f, foot - height - 44, x + width * 0.36f, foot - height - 44, x + width * 0.6f, foot - height + 4), roof, width * 0.12f, 2, 1.4f, Line);
        // The roof's half width grows from 0.36 to 0.6 of the width over 48 units, which is 0.06
        // for every 12, so these lines end right on its sloping sides.
        for (var i = 1; i < 4; i++)
            Brush.Line(canvas, Shapes.Path($"M{x - width * (0.36f + i * 0.06f)} {foot - height - 44 + i * 12} H{x + width * (0.36f + i * 0.06f)}"), roof.Shade.WithAlpha(170), 1.4f);
    }

    static void Stall(SKCanvas canvas, Tone cloth) => Home.Stall(canvas, 0, -170, 1, cloth);

    static void Crates(SKCanvas canvas)
    {
        // The small crate comes last because it stands on the others: its foot at -60 overlaps the
        // top of the first, at -62.
        foreach (var (x, y, size) in new[] { (-34f, 0f, 62f), (30, 2, 54), (-10, -60, 44) })
        {
            Brush.Cel(canvas, Shapes.Block(x - size / 2, y - size, size, size, 4), Wood, 8, 4, 3, Line);
            Brush.Line(canvas, Shapes.Path($"M{x - size * 0.4f} {y - size * 0.84f} H{x + size * 0.4f} M{x - size * 0.4f} {y - size * 0.16f} H{x + size * 0.4f} M{x - size * 0.36f} {y - size * 0.2f} L{x + size * 0.36f} {y - size * 0.8f}"), Wood.Shade, 4);
        }
    }
}
