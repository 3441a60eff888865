/*
 * Sets up a ruined terrace as a Land: cracked slabs with ivy, a ring of dawn sky, and towers,
 * pillars and fallen blocks with their places. Round goes from the sky, clouds and peaks to the
 * aqueduct, then lays a haze over these and puts the low wall in front of it. Shapes that span the
 * strip are painted once, while single ones go through Panorama.Around. Aqueduct is called outside
 * Around and meets itself at the seam through the numbers in its own list.
 */
namespace Builder.Scenery;

/// <summary>The temple terrace in the first light, with broken walls on all sides.</summary>
static class RuinsLand
{
    static readonly Tone Slab = new("#ffecca", "#e2c9b4", "#bda3a8");
    static readonly Tone Wall = new("#ffeccb", "#d6bdb2", "#8f7d9c");
    static readonly Tone Ivy = new("#b4d879", "#5f9f6a", "#34696a");
    static readonly SKColor Line = SKColor.Parse("#4a3d62");
    static readonly SKColor IvyLine = SKColor.Parse("#2b4a5a");

    /// <summary>
    /// The two pillars are one drawing at two heights, 230 and 118, with the ivy on opposite sides.
    /// </summary>
    public static readonly Land Land = new(Floor, Round,
    [
        new("tower", 130, 330, canvas => Tower(canvas)),
        new("pillar", 140, 260, canvas => { Stone.Pillar(canvas, 0, -230, 0, 62, Wall, 3, Line); Puffs.Crown(canvas, [(-26, -8, 30, 15)], Ivy, 8, 4, 2.5f, IvyLine); }),
        new("pillar-low", 140, 150, canvas => { Stone.Pillar(canvas, 0, -118, 0, 62, Wall, 3, Line); Puffs.Crown(canvas, [(24, -8, 32, 16)], Ivy, 8, 9, 2.5f, IvyLine); }),
        new("ivy", 170, 70, canvas => Puffs.Crown(canvas, [(-28, -14, 40, 20), (26, -12, 34, 17)], Ivy, 9, 12, 3, IvyLine)),
        new("blocks", 150, 90, canvas => Blocks(canvas)),
    ],
    [
        new("tower", -3, 3.7f), new("tower", 3, 3.8f, 0.9f, true), new("pillar", -4.6f, 2.7f), new("pillar-low", 4.7f, 2.6f, 1.1f), new("ivy", -4, 3.4f), new("ivy", 3.9f, 3.5f, 0.9f, true),
        new("pillar-low", -5.4f, 0.2f, 1.1f), new("pillar", 5.6f, -0.2f, 1.05f, true), new("blocks", -4.7f, -2.2f), new("blocks", 4.9f, -3.3f, 1.1f, true),
        new("pillar", -6.2f, -3.6f, 1.1f), new("pillar-low", 6.3f, -5, 1.1f), new("tower", -4.6f, -8.2f, 1.1f), new("tower", 4.8f, -8, 1.1f, true), new("ivy", 1, -8.6f, 1.2f),
    ]);

    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#6f6084"));
        // Two tiles of the board make one slab, so that the joints agree.
        Above.Plates(canvas, 2.12f, 0, 0.5f, Slab, Colours.Hex("#6f6084"), (_, _) => 0.05f, 11);
        Above.Glow(canvas, -2, 5, 9, Colours.Hex("#ffd898"), 0.55f);
        Above.Glow(canvas, 0, -11, 8, Colours.Hex("#5a4a88"), 0.6f);
        Above.Cracks(canvas, 34, Colours.Hex("#7a6488", 0.75f), 8);
        Above.Patches(canvas, 9, 0.4f, [Ivy.Flat.WithAlpha(170), Ivy.Light.WithAlpha(120)], 44);
        Above.Tufts(canvas, 200, Ivy, 19);
    }

    static void Round(SKCanvas canvas)
    {
        Panorama.Air(canvas, ["#3f54a8", "#5f6fc0", "#a99ad8", "#f6bfb4", "#ffe6b8"], [0, 0.3f, 0.6f, 0.82f, 1]);
        var cloud = new Tone("#fff2da", "#f5cfcc", "#c3a4d0");
        Panorama.Around(canvas, () =>
        {
            Brush.Shine(canvas, 900, Panorama.At(1.8f), 230, Colours.Hex("#ffe0a0"), 0.9f);
            foreach (var (x, height, wide, seed) in new[] { (1160f, 2, 210f, 33), (820f, 3.2f, 150f, 18), (1500f, 2.2f, 230f, 5), (1850f, 3, 190f, 12), (300f, 2.2f, 240f, 27), (610f, 4.4f, 150f, 9), (1340f, 4.8f, 130f, 8) })
                Puffs.Cloud(canvas, x, Panorama.At(height), wide, wide * 0.24f, cloud, seed);
            // The peaks start at 0.6, where the haze painted later is already thick, so their
            // lower edge fades away.
            Stone.Peaks(canvas, Panorama.At(0.6f), [(870, Panorama.At(1.8f), 90), (1050, Panorama.At(2), 100), (1230, Panorama.At(1.7f), 90), (1540, Panorama.At(2), 110), (1900, Panorama.At(1.8f), 100), (250, Panorama.At(2.1f), 120), (560, Panorama.At(1.7f), 90)], new Tone("#ffd9c4", "#c9a6cc", "#a58cc6"), 6);
            Ravens.Flying(canvas, 1010, Panorama.At(3), 15, Colours.Hex("#5a4a86"));
            Ravens.Far(canvas, 1036, Panorama.At(2.7f), 9, Colours.Hex("#7a68a4"));
        });
        Aqueduct(canvas);
        // Must come after the aqueduct and before the low wall: it goes from clear at 1.3 tiles to
        // nearly solid at the ground, so the arches seem to stand in mist while the wall stays
        // sharp.
        Brush.Fade(canvas, Shapes.Block(0, Panorama.At(1.3f), Panorama.Width, 56), [Colours.Hex("#ffdcc0", 0), Colours.Hex("#ffdcc0", 0.85f)]);
        // A low wall runs around the terrace.
        Brush.Cel(canvas, Shapes.Block(-4, Panorama.At(0.62f), Panorama.Width + 8, 14), Wall, 0, 3, 1.6f, Line);
        // The lower course starts at about 499.1, where the upper one ends at 499.3, and runs past
        // the strip's foot. Both begin 4 units before the strip and end 4 after it, so the
        // outlines of their ends stay out of sight.
        Brush.Cel(canvas, Shapes.Block(-4, Panorama.At(0.3f), Panorama.Width + 8, 16), new Tone("#c9b2b4", "#a893a8", "#8f7d9c"), 0, 0, 1.6f, Line);
        Panorama.Around(canvas, () =>
        {
            // Joints start at half a step, and 64 goes into 2048 exactly 32 times, so the space
            // across the seam is the same as elsewhere.
            for (var x = 32f; x < Panorama.Width; x += 64)
                Brush.Line(canvas, Shapes.Path($"M{x} {Panorama.At(0.6f)} v12"), Line.WithAlpha(120), 1.4f);
            foreach (var x in new[] { 130f, 420, 700, 1180, 1440, 1760, 1960 })
                Puffs.Crown(canvas, [(x, Panorama.At(0.56f), 24, 12), (x + 22, Panorama.At(0.36f), 17, 12)], Ivy, 8, (int)x, 1.6f, IvyLine);
        });
    }

    /// <summary>A far row of arches with gaps that ravens use.</summary>
    static void Aqueduct(SKCanvas canvas)
    {
        var (top, foot) = (Panorama.At(2.15f), Panorama.At(0.5f));
        // The first and the last stretch are one piece across the seam. The last keeps its full
        // height up to 2068 - 20 = 2048, and the first has reached that height by -6, so their
        // tops meet.
        foreach (var (from, to) in new[] { (-20f, 250f), (430f, 880f), (1090f, 1500f), (1690f, 2068f) })
        {
            // Both ends step down from the top before they drop to the foot, which makes them look
            // broken off.
            var wall = Shapes.Through(from, foot, from - 6, top + 34, from + 10, top + 30, from + 14, top, to - 20, top, to - 14, top + 18, to, top + 24, to + 8, foot);
            // Arches are 28 wide and 42 apart, so piers of 14 remain. The stretch from 430 to 880
            // gets ten, at 464 to 842. Their feet lie 4 below the wall's, so the cut goes right
            // through.
            for (var x = from + 34; x < to - 20; x += 42)
                wall = wall.Op(Stone.Arch(x, foot + 4, 28, 56), SKPathOp.Difference);
            Brush.Cel(canvas, wall, new Tone("#ffe2c8", "#cfa9c2", "#a286bc"), 4, 2);
        }
    }

    static void Tower(SKCanvas canvas)
    {
        Stone.Tower(canvas, 0, -290, 0, 72, Wall, 196, 3, Line);
        Brush.Cel(canvas, Shapes.Block(-48, -26, 96, 30, 3), Wall, 7, 4, 3, Line);
        Brush.Cel(canvas, Shapes.Block(-46, -232, 92, 16, 3), Wall, 5, 3, 2.5f, Line);
        // The lower edge zigzags between -78 and -98 to look torn. The upper edge at -200 vanishes
        // under the rod, which is painted later from -206 to -197.
        var cloth = Shapes.Path("M-22 -200 H22 V-84 L9 -98 L0 -78 L-10 -94 L-22 -86 Z");
        Brush.Cel(canvas, cloth, new("#5fd0c0", "#2fa8a0", "#1f6f80"), 7, 3, 2.5f, Line);
        Brush.Fill(canvas, Sky.Star(0, -150, 14, 0.34f), Palette.Gold);
        Brush.Cel(canvas, Shapes.Block(-28, -206, 56, 9, 4), new("#ffe0a0", "#f0b64a", "#b0703a"), 0, 2, 2, Line);
        Puffs.Crown(canvas, [(34, -196, 16, 26), (30, -150, 20, 28)], Ivy, 7, 3, 2.5f, IvyLine);
    }

    static void Blocks(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Through(-60, 0, -56, -38, 6, -42, 12, 0), Wall, 12, 5, 3, Line);
        Brush.Cel(canvas, Shapes.Through(14, 2, 10, -26, 58, -24, 62, 2), Wall, 10, 4, 3, Line);
        // Painted last because this block lies on the first: its lower corners at -40 and -36
        // cover that one's upper edge, which runs from -38 to -42.
        Brush.Cel(canvas, Shapes.Through(-40, -40, -30, -70, 14, -62, 6, -36), Wall, 10, 4, 3, Line);
        Puffs.Crown(canvas, [(-50, -6, 22, 12)], Ivy, 7, 3, 2.5f, IvyLine);
    }
}
