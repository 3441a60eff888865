/*
 * Paints a dusk scene as a stack of layers: sky, sun, far islands, the island itself, rows of
 * clouds, a darker lower edge, and last the lanterns and ravens. Paint calls them in that order,
 * since each covers the feet of what lies behind. The layers are public and need only a canvas, or
 * a row and a width for Clouds, so they can also be painted one at a time. Land builds the island
 * on one ground height that it hands to its helpers.
 */
namespace Builder.Scenery;

/// <summary>Dusk above the clouds: a ruined tower on a floating island. The upper third is left for the logo, the clouds below for a button.</summary>
static class Title
{
    static readonly Tone Cliff = new("#ffb48a", "#a8607f", "#5b3a70");
    static readonly Tone Wall = new("#ffe0b0", "#dc9a8c", "#80527f");
    static readonly Tone Tiles = new("#7fa0d8", "#4a5fa8", "#2f3a78");
    /// <summary>
    /// Also colours the bushes and the ivy on the tower, so a new tone here changes more than the
    /// plateau.
    /// </summary>
    static readonly Tone Grass = new("#ffd27a", "#6f9a72", "#3d5f6c");
    static readonly Tone Leaves = new("#ffb36b", "#ee6a56", "#9c3a5e");

    /// <summary>Floating lights: place and size.</summary>
    static readonly (float X, float Y, float Size)[] Lanterns = [(140, 730, 34), (250, 590, 20), (842, 640, 24), (800, 1010, 40), (90, 930, 22), (700, 480, 14), (905, 860, 16)];

    public static void Paint(SKCanvas canvas)
    {
        Air(canvas);
        Sun(canvas);
        Far(canvas);
        Island(canvas);
        // The rows are stored from the back to the front, and painting them by index keeps the
        // nearer ones on top.
        for (var row = 0; row < CloudRows.Length; row++)
            Clouds(canvas, row, 960);
        Depth(canvas);
        // Lanterns and ravens follow Depth, so that the dark lower edge doesn't dull them.
        foreach (var (x, y, size) in Lanterns)
            Sky.Lantern(canvas, x, y, size);
        Ravens.Flying(canvas, 800, 800, 62, Colours.Hex("#232048"), Colours.Hex("#ffb07a"), letter: true);
        Ravens.Far(canvas, 250, 712, 26, Colours.Hex("#3a2d60"));
        Ravens.Flying(canvas, 206, 664, 17, Colours.Hex("#54407a"));
        Ravens.Far(canvas, 640, 612, 20, Colours.Hex("#3a2d60"));
    }

    public static void Air(SKCanvas canvas)
    {
        Sky.Air(canvas, 1600, ["#161b45", "#2f3270", "#6a4a8c", "#c2658c", "#ff9a78", "#ffd79a"], [0, 0.2f, 0.4f, 0.56f, 0.7f, 0.82f]);
        Sky.Stars(canvas, 560, 90, 17);
        Streaks(canvas);
        // The glow has nearly the same middle as the disc in Sun, so move the two together.
        Brush.Shine(canvas, 330, 910, 800, Colours.Hex("#ffb070"), 0.75f);
    }

    public static void Sun(SKCanvas canvas) =>
        Brush.Fade(canvas, Shapes.Oval(330, 890, 258, 258), [Colours.Hex("#ffe9b8"), Colours.Hex("#ffc08a"), Colours.Hex("#ff9a86", 0.4f)]);

    public static void Far(SKCanvas canvas)
    {
        FarIslands(canvas);
        var far = new Tone("#ffd0a8", "#e08a94", "#a8638f");
        Puffs.Cloud(canvas, 900, 1120, 520, 290, far, 12);
        Puffs.Cloud(canvas, 60, 1180, 460, 190, far, 31);
        // A band of haze, clear at 1040 and at 1460, softens the feet of the far clouds without a
        // visible edge.
        Brush.Fade(canvas, Shapes.Block(0, 1040, 960, 420), [Colours.Hex("#ffb48a", 0), Colours.Hex("#ffb48a", 0.7f), Colours.Hex("#ffb48a", 0)]);
    }

    /// <summary>The island hangs low enough to leave the logo its third.</summary>
    public static void Island(SKCanvas canvas)
    {
        canvas.Save();
        // Together with the scaling about (480, 1000), a height y lands on 1000 + 0.92 * (y -
        // 1000) + 46. The tip of the old roof goes from 452 to about 542, just below the upper
        // third, which ends at 533; the ground goes from 985 to about 1032. Numbers in Land and
        // its helpers are those before this change.
        canvas.Translate(0, 46);
        canvas.Scale(0.92f, 0.92f, 480, 1000);
        Land(canvas);
        canvas.Restore();
    }

    static void Streaks(SKCanvas canvas)
    {
        // The width is half the length: the first streak runs from -120 to 540. Its right end sits
        // 0.4 of the height above the left, which gives a slight tilt.
        foreach (var (x, y, width, height, alpha) in new[] { (210f, 520f, 330f, 13f, 0.4f), (760f, 610f, 380f, 16f, 0.5f), (420f, 690f, 300f, 9f, 0.45f), (860f, 440f, 240f, 8f, 0.25f), (90f, 790f, 330f, 15f, 0.5f) })
            Brush.Fill(canvas, Shapes.Path($"M{x - width} {y} C{x - width * 0.3f} {y - height * 1.6f} {x + width * 0.2f} {y - height} {x + width} {y - height * 0.4f} C{x + width * 0.4f} {y + height * 0.5f} {x - width * 0.2f} {y + height} {x - width} {y} Z"), Colours.Hex("#ff9a90", alpha));
    }

    static void FarIslands(SKCanvas canvas)
    {
        foreach (var (x, y, size, air) in new[] { (130f, 870f, 120f, 0.72f), (836f, 770f, 90f, 0.66f) })
        {
            // Stone and grass move toward the same colour by the same share, and that makes the
            // island look far off. Change the colour in both places.
            var stone = Cliff.Toward("#d8738e", air);
            Stone.Underside(canvas, x - size * 0.6f, x + size * 0.6f, y, size, stone, (int)x, 5);
            Brush.Fill(canvas, Shapes.Oval(x, y, size * 0.66f, size * 0.09f), Grass.Toward("#d8738e", air).Flat);
            Stone.Tower(canvas, x + size * 0.1f, y - size * 0.75f, y, size * 0.26f, stone, 3);
        }
    }

    static void Land(SKCanvas canvas)
    {
        // Moving this shifts the plateau, the steps and the feet of the towers, but not what has
        // fixed heights: windows, bushes, the tree's crown and the tops of the walls stay where
        // they are.
        const float ground = 985;
        Stone.Underside(canvas, 205, 775, ground + 6, 330, Cliff, 21, 8);
        // Some pieces have come loose and float along.
        foreach (var (x, y, size) in new[] { (232f, 1110f, 30f), (286f, 1196f, 18f), (742f, 1120f, 36f), (700f, 1206f, 20f), (836f, 1050f, 16f) })
        {
            // The whole outline comes first, then a shaded side and a grassy top that reuse its
            // corner points. Alter a corner in one and the others no longer meet the edge.
            Brush.Fill(canvas, Shapes.Through(x - size, y - size * 0.2f, x - size * 0.3f, y - size * 0.5f, x + size * 0.8f, y - size * 0.36f, x + size, y + size * 0.1f, x + size * 0.1f, y + size * 1.1f, x - size * 0.5f, y + size * 0.6f), Cliff.Flat);
            Brush.Fill(canvas, Shapes.Through(x + size * 0.1f, y - size * 0.1f, x + size, y + size * 0.1f, x + size * 0.1f, y + size * 1.1f, x - size * 0.1f, y + size * 0.4f), Cliff.Shade);
            Brush.Fill(canvas, Shapes.Through(x - size, y - size * 0.2f, x - size * 0.3f, y - size * 0.5f, x + size * 0.8f, y - size * 0.36f, x + size, y + size * 0.1f, x + size * 0.1f, y - size * 0.1f), Grass.Flat);
        }
        // The plateau: a lit rim of grass hangs over the rock.
        var top = Shapes.Path($"M178 {ground} C240 {ground - 46} 700 {ground - 52} 800 {ground - 4} C790 {ground + 20} 770 {ground + 14} 752 {ground + 34} C730 {ground + 14} 700 {ground + 20} 684 {ground + 44} C660 {ground + 18} 610 {ground + 26} 590 {ground + 36} C560 {ground + 22} 540 {ground + 56} 520 {ground + 60} C500 {ground + 26} 440 {ground + 30} 420 {ground + 42} C390 {ground + 24} 350 {ground + 30} 334 {ground + 52} C310 {ground + 20} 280 {ground + 28} 262 {ground + 36} C240 {ground + 18} 200 {ground + 24} 178 {ground} Z");
        // The same outline, 16 lower and painted first, shows below the grass as its shadow on the
        // rock.
        Brush.Fill(canvas, Shapes.Moved(top, 0, 16), Cliff.Shade);
        Brush.Cel(canvas, top, Grass, 14, 4);

        Puffs.Crown(canvas, [(250, 930, 60, 40), (300, 950, 50, 34)], Grass, 9, 61);
        // The bridge goes before the main tower, which spans 351 to 529 and so hides the wall's
        // left end at 480.
        Bridge(canvas, ground);
        MainTower(canvas, ground);
        Tree(canvas, ground);
        Puffs.Crown(canvas, [(590, 968, 44, 26), (352, 972, 46, 28), (720, 966, 40, 24)], Grass, 8, 77);
        Steps(canvas, ground);
    }

    static void Bridge(SKCanvas canvas, float ground)
    {
        // A smaller tower with the guild's flag, joined by two arches.
        Stone.Tower(canvas, 690, 770, ground - 10, 84, Wall, 5, whole: true);
        Stone.Roof(canvas, 690, 772, 124, 130, Tiles);
        Brush.Line(canvas, Shapes.Path("M690 646 V578"), Colours.Hex("#4a3560"), 5);
        Brush.Cel(canvas, Shapes.Path("M693 580 C722 568 744 594 780 580 L764 600 L782 620 C748 628 724 606 693 618 Z"), new("#ffb08a", "#ee6a56", "#a83a58"), 8);
        Stone.Window(canvas, 684, 860, 22, 44, Wall);
        // The wall's foot is at ground - 8 while the arches go down to ground, so that the cuts
        // open its lower edge. Both are taken out before shading, which lets the outline follow
        // the openings.
        var wall = Shapes.Through(480, 836, 660, 836, 660, ground - 8, 480, ground - 8);
        wall = wall.Op(Stone.Arch(548, ground, 66, 104), SKPathOp.Difference).Op(Stone.Arch(626, ground, 50, 100), SKPathOp.Difference);
        Brush.Cel(canvas, wall, Wall, 9, 3);
        Brush.Fill(canvas, Shapes.Block(484, 830, 176, 12), Wall.Light);
    }

    static void MainTower(SKCanvas canvas, float ground)
    {
        Stone.Tower(canvas, 440, 610, ground - 6, 178, Wall, 9);
        // A cornice and half of the old roof.
        Brush.Cel(canvas, Shapes.Path("M338 760 Q440 786 544 760 L540 782 Q440 808 342 782 Z"), Wall, 5, 4);
        // The left slope is whole up to the tip at (424, 452); from there a jagged line falls back
        // to x = 440, the tower's middle, so the right half lies open.
        var roof = Shapes.Path("M336 604 C372 560 400 520 424 452 L436 500 L452 512 L448 548 L470 566 L462 600 L440 618 Q390 622 336 604 Z");
        Brush.Cel(canvas, roof, Tiles, 22, 5);
        Stone.Window(canvas, 418, 726, 40, 82, Wall);
        Stone.Window(canvas, 398, 872, 30, 60, Wall);
        Stone.Window(canvas, 470, 850, 26, 50, Wall);
        // The dark arch is 64 wide and the lit one over it 42, which leaves a frame of 11 on each
        // side of the door.
        Brush.Fill(canvas, Stone.Arch(436, ground - 4, 64, 88), Colours.Hex("#54345f"));
        Stone.Window(canvas, 436, ground - 5, 42, 68, Wall, false);
        // Ivy on the shaded side.
        Puffs.Crown(canvas, [(512, 800, 20, 40), (500, 846, 26, 30), (520, 890, 22, 44)], Grass, 7, 91);
    }

    static void Tree(SKCanvas canvas, float ground)
    {
        Brush.Cel(canvas, Shapes.Path($"M262 {ground - 14} C282 {ground - 70} 262 {ground - 110} 240 {ground - 150} L256 {ground - 156} L278 {ground - 120} L296 {ground - 160} L310 {ground - 152} C296 {ground - 110} 300 {ground - 60} 312 {ground - 12} Z"), new("#c88a80", "#7a4a68", "#4a3058"), 9, 3);
        // The crown must follow the trunk, as it hides the cut ends of the two branches at 825 to
        // 835.
        Puffs.Crown(canvas, [(280, 780, 70, 50), (216, 818, 66, 44), (322, 826, 60, 42), (262, 838, 72, 40)], Leaves, 10, 5);
    }

    static void Steps(SKCanvas canvas, float ground)
    {
        // From the top down, each step is 14 wider and starts 7 farther left, so they share the
        // middle 438: the first spans 400 to 476, the last 372 to 504. They are 10 high but only 9
        // apart, and no gap opens.
        for (var i = 0; i < 5; i++)
            Brush.Cel(canvas, Shapes.Block(400 - i * 7, ground - 8 + i * 9, 76 + i * 14, 10, 2), Wall, 4, 2);
    }

    /// <summary>The sea of clouds below the island, from the back to the front.</summary>
    public static readonly (float Bottom, float Height, Tone Tone, float Step, int Seed)[] CloudRows =
    [
        (1360, 150, new("#fff0cc", "#ffc4a0", "#dd8a9c"), 250, 40),
        (1480, 190, new("#ffd0ac", "#e88f98", "#a8609a"), 330, 45),
        (1640, 250, new("#e898a0", "#8f5a98", "#54407f"), 410, 49),
    ];

    /// <summary>One row of it; a wider one than the picture can drift.</summary>
    public static void Clouds(SKCanvas canvas, int row, float width)
    {
        // A row must be an index of CloudRows, or this throws. The values are copied into locals,
        // so counting seed up below leaves the table as it is.
        var (bottom, height, tone, step, seed) = CloudRows[row];
        // The fill under the clouds becomes solid at bottom: row 0 starts at 1360 - 105 = 1255 and
        // is opaque 105 lower. Its height of 900 takes it past the lower edge of the picture.
        Brush.Fade(canvas, Shapes.Block(0, bottom - height * 0.7f, width, 900), [tone.Shade.WithAlpha(0), tone.Shade, tone.Shade], [0, height * 0.7f / 900, 1]);
        // The start shifts with the seed, -60 for 40 and -140 for 49. Heights go through five
        // steps: seeds 40 to 44 give 0.75, 1.01, 1.27, 0.88 and 1.14 of the row's height. As
        // seed++ is the last argument, the height uses the value before counting. A wider row
        // begins with the same clouds and adds more on the right.
        for (var x = -60f - seed % 5 * 20; x < width + 140; x += step)
            Puffs.Cloud(canvas, x, bottom, step * 1.9f, height * (0.75f + seed * 7 % 5 * 0.13f), tone, seed++);
    }

    /// <summary>The lower edge darkens, for what stands on it.</summary>
    public static void Depth(SKCanvas canvas) =>
        Brush.Fade(canvas, Shapes.Block(0, 1300, 960, 300), [Colours.Hex("#1d2250", 0), Colours.Hex("#1d2250", 0.7f)]);
}
