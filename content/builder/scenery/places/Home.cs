/*
 * Paints the courtyard by day and in the evening from one shared drawing. Court lays the scene
 * down from the far towers to the crates in the front corners, and Paint sets it on a bright sky.
 * PaintEvening sends the same Court through a dark colour filter, then lets Lights draw windows,
 * door and lanterns again on top in full strength. Lights therefore repeats positions used in
 * FarTower, Hall, Door, Stairs and Garland, and these must be changed together. Hall, Stairs and
 * Stall can be called from outside; the first two have fixed places, while Stall takes its own.
 */
namespace Builder.Scenery;

/// <summary>The guild's courtyard in the late afternoon: the hall with its stairs behind, stalls at the sides, the middle free for figures.</summary>
static class Home
{
    static readonly SKColor Line = SKColor.Parse("#3a2d50");
    /// <summary>
    /// A Tone is given as light, flat and shade, in that order.
    /// </summary>
    static readonly Tone Wall = new("#fff2d8", "#f0d4b4", "#b89098");
    static readonly Tone Wood = new("#e0a870", "#a8685a", "#6b4058");
    static readonly Tone Slate = new("#7fb4dc", "#4a76b8", "#33508c");
    static readonly Tone Leaves = new("#d8e878", "#7ab860", "#3d7f68");
    static readonly Tone Cloth = new("#ff9a80", "#ee6a56", "#b04058");
    static readonly Tone Sea = new("#6fdcc8", "#2fa8a0", "#1f7080");

    public static void Paint(SKCanvas canvas)
    {
        Sky.Air(canvas, 760, ["#3f7fc8", "#86bce0", "#ffe4b8", "#ffd09a"], [0, 0.42f, 0.8f, 1]);
        // The low sun stands on the left; for this reason the right wing and the right slope of
        // the gable are mixed darker in Hall.
        Brush.Shine(canvas, 130, 330, 560, Colours.Hex("#ffe0a0"), 0.8f);
        var cloud = new Tone("#fffaf0", "#ffe4cc", "#d8b4c4");
        Puffs.Cloud(canvas, 170, 480, 480, 190, cloud, 3);
        Puffs.Cloud(canvas, 820, 420, 460, 150, cloud, 41);
        Court(canvas);
    }

    /// <summary>The same court after sunset: stars in place of clouds, and all that can be lit is.</summary>
    public static void PaintEvening(SKCanvas canvas)
    {
        Sky.Air(canvas, 760, ["#10173f", "#26357c", "#6556a0", "#d07a90"], [0, 0.4f, 0.74f, 1]);
        Sky.Stars(canvas, 900, 240, 12);
        // Court is collected in a layer of its own, and the filter multiplies its colours when
        // Restore puts the layer down. White becomes #5f68ba: red falls from 255 to 95, blue just
        // to 186, which gives the cold dusk. The sky is painted before the layer and the lights
        // after it, so neither is filtered.
        using (var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Colours.Hex("#5f68ba"), SKBlendMode.Modulate) })
        {
            canvas.SaveLayer(dusk);
            Court(canvas);
            canvas.Restore();
        }
        Lights(canvas);
    }

    /// <summary>
    /// What comes later covers what came before. The floor must precede hall, stairs and stalls,
    /// which stand on it, and the garland hangs in front of them. The second stall gets -1 and is
    /// mirrored, so both face the middle.
    /// </summary>
    static void Court(SKCanvas canvas)
    {
        FarTower(canvas);
        Floor(canvas);
        Hall(canvas);
        Stairs(canvas);
        Stall(canvas, 128, 880, 1, Cloth);
        Stall(canvas, 832, 880, -1, Sea);
        Garland(canvas);
        Near(canvas);
    }

    static void Lights(SKCanvas canvas)
    {
        var (warm, low) = (Colours.Hex("#ffb050"), Colours.Hex("#ff8a38"));
        // Nothing drawn here passes through the dusk filter, so the window frames need a wall tone
        // that is already darkened.
        var stone = Wall.Toward("#4a4a88", 0.62f);
        // These are the two windows of the right-hand tower, with the same place and size as in
        // FarTower.
        foreach (var (x, bottom) in new[] { (776f, 300f), (776, 420) })
            Stone.Window(canvas, x, bottom, 26, 54, stone);
        // The four places come from Hall: wing centres 230 and 730, with windows 56 to the left
        // and 52 to the right of each.
        foreach (var x in new[] { 174f, 282, 674, 782 })
        {
            Stone.Window(canvas, x, 690, 40, 84, stone);
            Brush.Shine(canvas, x, 660, 130, warm, 0.5f);
        }
        RoundWindow(canvas);
        // The glow is 62 wide because the open door leaves, drawn in Door, leave a gap of 60
        // between 450 and 510. The full door width of 112 would paint over them.
        Brush.Fade(canvas, Stone.Arch(480, 796, 62, 186), [Colours.Hex("#f08a4a"), Colours.Hex("#ffc870"), Colours.Hex("#fff0c0")]);
        Brush.Shine(canvas, 480, 730, 240, warm, 0.8f);
        // Light falls out of the door, down the stairs and over the court; the stalls have lamps of their own.
        Brush.Shine(canvas, 480, 930, 460, low, 0.6f, 0.5f);
        // 128 and 832 are the places Court gives to the stalls.
        foreach (var x in new[] { 128f, 832 })
        {
            Brush.Shine(canvas, x, 850, 210, low, 0.7f, 0.7f);
            Brush.Shine(canvas, x, 1070, 260, low, 0.3f, 0.35f);
        }
        // The lanterns on the stair pillars, drawn again where Stairs put them.
        foreach (var x in new[] { 330f, 630 })
            Sky.Lantern(canvas, x, 724, 34, 1.7f);
        // IsLantern and OnRope are shared with Garland, so the lit lanterns land exactly on the
        // ones already hanging there: numbers 2, 7, 12 and 17.
        foreach (var at in Enumerable.Range(0, RopeThings).Where(IsLantern).Select(i => OnRope((i + 0.5f) / RopeThings)))
            Sky.Lantern(canvas, at.X, at.Y + 44, 30, 1.6f);
    }

    /// <summary>The old keep that gave the guild its first stones stands high behind the hall.</summary>
    static void FarTower(SKCanvas canvas)
    {
        // Pale lilac tones set the towers far back. Their feet end at y 700 in plain air; the
        // wings of the hall, drawn later and reaching down to 800, hide them.
        var far = new Tone("#fff0d4", "#dcc0c4", "#a896c0");
        var roof = Slate.Toward("#c8c0dc", 0.35f);
        Stone.Tower(canvas, 792, 190, 700, 132, far, 6);
        Brush.Cel(canvas, Shapes.Block(714, 330, 156, 16, 3), far, 5, 4);
        Stone.Window(canvas, 776, 300, 26, 54, far);
        Stone.Window(canvas, 776, 420, 26, 54, far);
        Stone.Tower(canvas, 150, 336, 700, 92, far, 7, whole: true);
        Stone.Roof(canvas, 150, 340, 140, 150, roof);
        Stone.Window(canvas, 144, 420, 22, 46, far);
        Ravens.Flying(canvas, 636, 330, 30, Colours.Hex("#5a5480"));
        Ravens.Far(canvas, 668, 276, 17, Colours.Hex("#7a74a0"));
        Ravens.Far(canvas, 306, 300, 15, Colours.Hex("#8a84b0"), 10);
        Puffs.Crown(canvas, [(40, 620, 120, 70), (170, 650, 100, 56), (800, 640, 110, 66), (930, 620, 110, 80)], Leaves.Toward("#d8d4c0", 0.35f), 12, 8);
    }

    public static void Hall(SKCanvas canvas)
    {
        // Two wings, then the gable in front of them.
        foreach (var side in new[] { -1, 1 })
        {
            // The wings are centred on 230 and 730. Side also picks the lighter tone for the left
            // one and moves the chimney outward.
            var x = 480 + side * 250f;
            Brush.Cel(canvas, Shapes.Block(x - 130, 540, 260, 260), side < 0 ? Wall : Wall.Toward("#b89098", 0.35f), 0, 0, 3, Line);
            Stone.Bricks(canvas, new(x - 120, 560, x + 110, 780), 34, Wall, 4 + side, 0.12f);
            // Chimneys stand behind the ridge.
            Brush.Cel(canvas, Shapes.Block(x + side * 60 - 22, 372, 44, 70), Wall.Toward("#b89098", 0.3f), 12, 4, 3, Line);
            Brush.Cel(canvas, Shapes.Block(x + side * 60 - 28, 362, 56, 16, 3), Wall, 6, 4, 3, Line);
            var roof = Shapes.Through(x - 156, 556, x - 110, 430, x + 110, 430, x + 156, 556);
            Brush.Cel(canvas, roof, side < 0 ? Slate : Slate.Toward("#33508c", 0.35f), 0, 5, 3, Line);
            // The lines keep to the slanting ends of the roof, which widen by 46 on a drop of 126:
            // four parts of 11.5 and 31 come to 46 and 124. If the roof changes shape, these two
            // numbers must follow.
            for (var i = 1; i < 4; i++)
                Brush.Line(canvas, Shapes.Path($"M{x - 110 - i * 11.5f} {430 + i * 31} H{x + 110 + i * 11.5f}"), Slate.Shade.WithAlpha(170), 3);
            foreach (var left in new[] { x - 56, x + 52 })
            {
                Stone.Window(canvas, left, 690, 40, 84, Wall);
                Puffs.Crown(canvas, [(left - 18, 704, 16, 11), (left + 18, 704, 16, 11), (left, 700, 18, 13)], Leaves, 7, (int)left, 2.5f, Line);
                foreach (var aside in new[] { -20f, -4, 14 })
                    Brush.Fill(canvas, Shapes.Oval(left + aside, 698 + Math.Abs(aside) / 4, 4.5f, 4.5f), Cloth.Flat);
                Brush.Cel(canvas, Shapes.Block(left - 34, 708, 68, 13, 3), Wood, 0, 3, 2.5f, Line);
            }
        }
        Ravens.Perched(canvas, 258, 432, 56, new("#8a94d8", "#39406e", "#232848"), true, 2.5f, Line);
        var front = Shapes.Through(330, 800, 330, 470, 480, 296, 630, 470, 630, 800);
        Brush.Cel(canvas, front, Wall, 0, 6, 3.5f, Line);
        // The shadow of the eaves is an angled band that reaches past the wall on both sides; the
        // clip trims it to the front.
        Brush.Inside(canvas, front, () => Brush.Fill(canvas, Shapes.Through(480, 250, 640, 440, 640, 520, 480, 346, 320, 520, 320, 440), Colours.Hex("#b89098", 0.75f)));
        Stone.Bricks(canvas, new(344, 500, 610, 780), 36, Wall, 12, 0.12f);
        // The right slope is drawn second and laps over the left one at the ridge.
        foreach (var (left, tone) in new[] { (true, Slate), (false, Slate.Toward("#33508c", 0.5f)) })
        {
            var edge = left ? Shapes.Through(480, 262, 480, 306, 316, 500, 286, 488) : Shapes.Through(480, 262, 674, 488, 644, 500, 480, 306);
            Brush.Cel(canvas, edge, tone, 0, left ? 6 : 0, 3.5f, Line);
        }
        Brush.Cel(canvas, Shapes.Oval(480, 442, 52, 52), Wood, 0, 4, 3, Line);
        RoundWindow(canvas);
        // The banners take the colours of the stalls on their side, Cloth on the left and Sea on
        // the right.
        foreach (var x in new[] { 372f, 588f })
            Banner(canvas, x, 540, 52, 150, x < 480 ? Cloth : Sea);
        Door(canvas);
    }

    /// <summary>It shows the guild's star.</summary>
    static void RoundWindow(SKCanvas canvas)
    {
        // Hall calls this for the day and Lights calls it again over the dusk, so it draws the
        // glass and what lies on it, but not the wooden frame.
        Brush.Fade(canvas, Shapes.Oval(480, 442, 41, 41), [Colours.Hex("#ff9a50"), Colours.Hex("#ffe08a")]);
        Brush.Fill(canvas, Sky.Star(480, 442, 39, 0.36f), Colours.Hex("#fff6d0"));
        Brush.Line(canvas, Shapes.Oval(480, 442, 24, 24), Wood.Shade, 4);
        Brush.Shine(canvas, 480, 442, 130, Colours.Hex("#ffb050"), 0.55f);
    }

    /// <summary>
    /// The parts go from back to front: stone frame, light inside, the two leaves, then a glow over
    /// them. Lights relies on the gap between the leaves.
    /// </summary>
    static void Door(SKCanvas canvas)
    {
        Brush.Cel(canvas, Stone.Arch(480, 800, 148, 238), Wall.Toward("#b89098", 0.3f), 9, 5, 3, Line);
        var door = Stone.Arch(480, 800, 112, 208);
        Brush.Fade(canvas, door, [Colours.Hex("#f08a4a"), Colours.Hex("#ffc870"), Colours.Hex("#fff0c0")]);
        // Both leaves stand open.
        Brush.Cel(canvas, Shapes.Path("M424 800 V656 Q426 628 438 612 L450 640 V800 Z"), Wood, 0, 3, 2.5f, Line);
        Brush.Cel(canvas, Shapes.Path("M536 800 V656 Q534 628 522 612 L510 640 V800 Z"), Wood.Toward("#6b4058", 0.5f), 0, 0, 2.5f, Line);
        Brush.Shine(canvas, 480, 740, 260, Colours.Hex("#ffb050"), 0.6f);
    }

    static void Banner(SKCanvas canvas, float x, float y, float width, float height, Tone cloth)
    {
        // The sides end at 0.84 of the height and the point at the full height: a banner from 540
        // with height 150 has its corners at 666 and its tip at 690.
        Brush.Cel(canvas, Shapes.Path($"M{x - width / 2} {y} H{x + width / 2} V{y + height * 0.84f} L{x} {y + height} L{x - width / 2} {y + height * 0.84f} Z"), cloth, 8, 3, 3, Line);
        Brush.Fill(canvas, Sky.Star(x, y + height * 0.4f, width * 0.34f, 0.34f), Palette.Gold);
        Brush.Cel(canvas, Shapes.Block(x - width * 0.64f, y - 7, width * 1.28f, 11, 5), new("#ffe8a8", "#f0b64a", "#b0703a"), 0, 2, 2.5f, Line);
    }

    /// <summary>
    /// The paving is drawn in perspective toward a point at x 480, y 430. A distance from the
    /// middle is scaled by (y - 430) / 420, so a plate is 92 wide at y 850 and about 79 at y 790,
    /// where the rows begin. The lower scale of a row equals the upper scale of the next, which
    /// keeps the slanting joints on lines through that point.
    /// </summary>
    static void Floor(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 780, 960, 840), [Colours.Hex("#d8a890"), Colours.Hex("#9c7080")]);
        // Stones in rows that widen toward the eye.
        var tone = new Tone("#ffe6c4", "#ecc8aa", "#cfa49c");
        var chance = new Random(6);
        var y = 790f;
        for (var row = 0; y < 1600; row++)
        {
            // Rows grow by 8.5 each, from 20 up. Thirteen are drawn: the last begins at 1591,
            // still below the limit of 1600, and runs out of the picture.
            var high = 20 + row * 8.5f;
            var (upper, lower) = ((y - 430) / 420, (y + high - 430) / 420);
            for (var i = -9; i < 9; i++)
            {
                // Odd rows are shifted by half a plate, so that joints do not run on from row to
                // row.
                var (left, right) = ((i + row % 2 * 0.5f) * 92, (i + 1 + row % 2 * 0.5f) * 92);
                var gap = 2.4f + row * 0.3f;
                var plate = Shapes.Soft(Shapes.Through(480 + left * upper + gap, y + gap, 480 + right * upper - gap, y + gap, 480 + right * lower - gap, y + high - gap, 480 + left * lower + gap, y + high - gap), 6 + row);
                // Plates outside the picture are skipped before chance is asked. Changing this
                // test, or the range of i, can therefore recolour the plates that come after.
                if (plate.Bounds.Right < 0 || plate.Bounds.Left > 960)
                    continue;
                Brush.Cel(canvas, plate, new(tone.Light, Colours.Mix(tone.Flat, chance.Next(2) == 0 ? tone.Shade : tone.Light, chance.NextSingle() * 0.35f), tone.Shade), 0, 1.5f + row * 0.14f);
            }
            y += high;
        }
        // One tint over the finished paving: warm near the hall, nothing at about y 1108, violet
        // toward the eye.
        Brush.Fade(canvas, Shapes.Block(0, 780, 960, 820), [Colours.Hex("#ffd890", 0.35f), Colours.Hex("#c890a0", 0), Colours.Hex("#4a3a78", 0.62f)], [0, 0.4f, 1]);
        Brush.Shine(canvas, 480, 960, 420, Colours.Hex("#ffd080"), 0.4f, 0.4f);
    }

    public static void Stairs(SKCanvas canvas)
    {
        // The six steps widen by 17 on each side and go down by 17, while a block is 18 high; the
        // overlap of 1 leaves no crack between them.
        for (var i = 0; i < 6; i++)
        {
            var (half, y) = (104 + i * 17f, 794 + i * 17f);
            Brush.Cel(canvas, Shapes.Block(480 - half, y, half * 2, 18, 2), new("#fff2d8", "#c89c98", "#a07c8c"), 0, 0, 2.5f, Line);
            Brush.Fill(canvas, Shapes.Block(480 - half, y, half * 2, 8, 2), Colours.Hex("#ffeccc"));
        }
        // A runner of red cloth leads down.
        for (var i = 0; i < 6; i++)
        {
            // The heights must be the same as for the steps above. The light part of 8 lies on the
            // tread and the shaded 10 on the riser, so the cloth seems to bend over the edges.
            var (half, y) = (44 + i * 7f, 794 + i * 17f);
            Brush.Fill(canvas, Shapes.Block(480 - half, y, half * 2, 8), Cloth.Flat);
            Brush.Fill(canvas, Shapes.Block(480 - half, y + 8, half * 2, 10), Cloth.Shade);
        }
        foreach (var x in new[] { 330f, 630f })
        {
            Stone.Pillar(canvas, x, 760, 900, 34, Wall, 3, Line, true);
            Sky.Lantern(canvas, x, 724, 34);
        }
    }

    /// <summary>A market stall: striped awning, counter, goods. It faces the middle of the court.</summary>
    public static void Stall(SKCanvas canvas, float x, float y, int toward, Tone cloth)
    {
        // From here on the shapes are measured from the stall's own place, with y 0 a little above
        // the counter. Scaling by toward mirrors them: the shadow 30 to the side falls at 158 for
        // the left stall and at 802 for the right one. It should be 1 or -1, as other values
        // stretch the stall. Restore brings back the court's measures for whatever is drawn next.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(toward, 1);
        Brush.Fill(canvas, Shapes.Oval(30, 176, 210, 34), Colours.Hex("#5a3a68", 0.45f));
        Brush.Cel(canvas, Shapes.Block(-140, -70, 14, 240), Wood, 5, 0, 3, Line);
        Brush.Cel(canvas, Shapes.Block(130, -70, 14, 240), Wood, 5, 0, 3, Line);
        Brush.Fill(canvas, Shapes.Block(-126, -60, 256, 130), Colours.Hex("#6b4058", 0.85f));
        // Shelves with flasks and books.
        Brush.Fill(canvas, Shapes.Block(-126, -2, 256, 8), Wood.Flat);
        string[] colours = ["#ee6a56", "#2fa8a0", "#f0b64a", "#8a5bd0", "#fbf3e2", "#4fb457"];
        // Goods 1, 4 and 7 are books, the other five flasks. There are six colours for eight
        // goods, so the last two repeat the first.
        for (var i = 0; i < 8; i++)
        {
            var left = -112 + i * 30f;
            var good = i % 3 == 1 ? Shapes.Block(left, -38, 18, 36, 2) : Shapes.Path($"M{left + 6} -40 h8 v10 q10 6 8 18 q-2 10 -12 10 q-12 0 -12 -10 q0 -12 8 -18 Z");
            Brush.Cel(canvas, good, new("#ffffff", Colours.Hex(colours[i % 6]).ToString(), Colours.Mix(Colours.Hex(colours[i % 6]), Line, 0.4f).ToString()), 5, 0, 1.5f, Line);
        }
        Brush.Cel(canvas, Shapes.Block(-156, 66, 316, 104, 4), Wood, 0, 5, 3.5f, Line);
        for (var i = 1; i < 6; i++)
            Brush.Line(canvas, Shapes.Path($"M{-156 + i * 53} 88 V168"), Wood.Shade, 3.5f);
        Brush.Cel(canvas, Shapes.Block(-168, 58, 340, 22, 5), Wood.Toward("#ffe0b0", 0.35f), 0, 5, 3, Line);
        // Fruit on the counter.
        foreach (var (left, colour) in new[] { (-96f, "#ee6a56"), (-70f, "#f0a04a"), (-44f, "#ee6a56"), (-83f, "#f0b64a"), (-57f, "#ee7a56") })
            Brush.Cel(canvas, Shapes.Oval(left, left is -83 or -57 ? 28 : 46, 15, 14), new("#fff0c8", colour, "#a83a50"), 5, 3, 2, Line);
        Awning(canvas, cloth);
        canvas.Restore();
    }

    static void Awning(SKCanvas canvas, Tone cloth)
    {
        // An odd number gives both outer stripes the stall's colour. The stripes spread from 252
        // in total at the top to 352 at the bottom, so a single one goes from 36 to about 50 wide.
        const int stripes = 7;
        for (var i = 0; i < stripes; i++)
        {
            var (upper, lower) = (-126 + i * 252f / stripes, -176 + i * 352f / stripes);
            var (wideUp, wideLow) = (252f / stripes, 352f / stripes);
            var stripe = Shapes.Path($"M{upper} -150 H{upper + wideUp} L{lower + wideLow} -66 V-48 Q{lower + wideLow / 2} -16 {lower} -48 V-66 Z");
            Brush.Cel(canvas, stripe, i % 2 == 0 ? cloth : new("#ffffff", "#fff0d8", "#d8b0a8"), 0, 0, 3, Line);
            // Darkens the part that hangs down below y -66. The block is wider than a stripe, and
            // the clip cuts it to the scalloped edge.
            Brush.Inside(canvas, stripe, () => Brush.Fill(canvas, Shapes.Block(lower - 20, -66, 100, 60), (i % 2 == 0 ? cloth.Shade : Colours.Hex("#d8b0a8")).WithAlpha(200)));
        }
        Brush.Cel(canvas, Shapes.Block(-134, -158, 268, 13, 6), Wood, 0, 3, 3, Line);
    }

    /// <summary>
    /// Flags and lanterns together. Garland and Lights both divide the rope by this number, and the
    /// half added to the index centres a thing in its share, so none sits at the very end.
    /// </summary>
    const int RopeThings = 22;

    static bool IsLantern(int thing) => thing % 5 == 2;

    /// <summary>A point of the rope over the court, from its left end 0 to its right end 1.</summary>
    static SKPoint OnRope(float part) => new(980 * part - 10, 118 + 380 * part * (1 - part));

    /// <summary>A rope with small flags and lanterns across the court.</summary>
    static void Garland(SKCanvas canvas)
    {
        string[] colours = ["#ee6a56", "#f0b64a", "#2fa8a0", "#fbf3e2"];
        // The rope is a parabola: it starts at (-10, 118), sags to y 213 in the middle and leaves
        // at (970, 118), outside the picture on both sides. Thirty straight pieces are enough to
        // make it look curved.
        Brush.Line(canvas, Shapes.Build(path => { path.MoveTo(OnRope(0)); for (var i = 1; i <= 30; i++) path.LineTo(OnRope(i / 30f)); }), Line, 4);
        for (var i = 0; i < RopeThings; i++)
        {
            var at = OnRope((i + 0.5f) / RopeThings);
            // The lantern hangs 44 below the rope, and Lights uses the same drop. Number 7 sits at
            // part 7.5 / 22, which gives about x 324 and y 203 on the rope and so 247 for the
            // lantern.
            if (IsLantern(i)) { Sky.Lantern(canvas, at.X, at.Y + 44, 30); continue; }
            Brush.Cel(canvas, Shapes.Through(at.X - 15, at.Y, at.X + 15, at.Y + 1, at.X + 1, at.Y + 38), new("#ffffff", colours[i % 4], Colours.Mix(Colours.Hex(colours[i % 4]), Line, 0.35f).ToString()), 7, 0, 2, Line);
        }
    }

    /// <summary>
    /// Drawn last and mixed toward dark violet, these lie in front of all else in the court. They
    /// run past the left, right and lower edges, so they look cut off by the frame.
    /// </summary>
    static void Near(SKCanvas canvas)
    {
        // Crates and a barrel close to the eye frame the lower corners.
        var near = Wood.Toward("#3a2d60", 0.35f);
        Brush.Cel(canvas, Shapes.Block(-40, 1400, 190, 220, 6), near, 0, 7, 4);
        Brush.Line(canvas, Shapes.Path("M-30 1430 H140 M-30 1590 H140 M-20 1440 L130 1580"), near.Shade, 9);
        Brush.Cel(canvas, Shapes.Path("M826 1420 Q800 1510 826 1620 H990 V1420 Z"), near, 0, 7, 4);
        Brush.Line(canvas, Shapes.Path("M816 1460 H980 M812 1560 H980"), near.Shade, 12);
        Puffs.Crown(canvas, [(50, 1384, 76, 40), (910, 1400, 70, 36)], Leaves.Toward("#3a2d60", 0.3f), 10, 6, 4);
    }
}
