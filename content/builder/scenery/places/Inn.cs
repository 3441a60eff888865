/*
 * Paints a taproom on a fixed 960 x 1600 picture by laying shapes from back to front, so the order
 * of calls decides what covers what. Paint and PaintNight share Room and Tables and differ in the
 * view behind the glass and in the light laid over the room. At night the room is tinted through
 * Night.Shade, then fire, candles and lanterns are painted untinted on top, so that they seem to
 * glow. Positions are plain numbers repeated across the methods, so moving the window, hearth or
 * beams means moving whatever stands on them, hangs from them or shines through them.
 */
namespace Builder.Scenery;

/// <summary>The taproom in the evening: a window with the last light on the left, the hearth on the right. Speakers stand in front.</summary>
static class Inn
{
    static readonly SKColor Line = SKColor.Parse("#2f2440");
    static readonly Tone Beam = new("#d08a60", "#84504e", "#4f3048");
    static readonly Tone Panel = new("#c47f5c", "#8f5850", "#643c4c");
    static readonly Tone Rock = new("#f0b890", "#a07478", "#6a4a62");

    public static void Paint(SKCanvas canvas)
    {
        Room(canvas, Evening);
        Light(canvas);
        Tables(canvas);
        Dim(canvas);
    }

    /// <summary>The last guests sit by the fire.</summary>
    public static void PaintNight(SKCanvas canvas)
    {
        // Evening fills the glass only until the next call paints the whole window again with the
        // stars and a lighter tint. The tint multiplies each channel: the wall's #e0a67c becomes
        // about (116, 83, 89) under #8480b8.
        Night.Shade(canvas, "#8480b8", () => Room(canvas, Evening));
        Night.Shade(canvas, "#a8a0d0", () => Window(canvas, Stars));
        // Room has painted fire and candles already, but inside the tinted layer. Painting them
        // again in the same places covers the dulled ones with full colour.
        Fire(canvas);
        Candles(canvas);
        Brush.Shine(canvas, 836, 1130, 420, Colours.Hex("#ff8a3a"), 0.6f, 0.5f);
        // Centred at x 525, halfway between the lanterns at 476 and 574, and drawn before them so
        // that the glow lies behind.
        Brush.Shine(canvas, 525, 420, 420, Colours.Hex("#ffa050"), 0.45f);
        Lanterns(canvas, 1.6f);
        Night.Shade(canvas, "#a898c8", () => Tables(canvas));
        Dim(canvas);
    }

    /// <summary>
    /// Darkens only the top 420 and the bottom 450 units; the rows from 420 to 1150 stay as they
    /// are. Both scenes call it last, so the tables darken together with the floor.
    /// </summary>
    static void Dim(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 420), [Colours.Hex("#2a1c40", 0.62f), Colours.Hex("#2a1c40", 0)]);
        Brush.Fade(canvas, Shapes.Block(0, 1150, 960, 450), [Colours.Hex("#2a1c40", 0), Colours.Hex("#2a1c40", 0.72f)]);
    }

    /// <summary>
    /// The floor starts at 1080 over a wall that runs to 1100, and the skirting from Panels, at
    /// 1062 to 1090, hides that seam. Lanterns and tables are left to the callers, because the
    /// night scene must light or tint them separately.
    /// </summary>
    static void Room(SKCanvas canvas, Action<SKCanvas> outside)
    {
        Brush.Fade(canvas, Shapes.Block(0, 0, 960, 1100), [Colours.Hex("#8a5458"), Colours.Hex("#e0a67c"), Colours.Hex("#c98a70")], [0, 0.5f, 1]);
        Floor(canvas);
        Panels(canvas);
        Window(canvas, outside);
        Shelves(canvas);
        Hearth(canvas);
        Beams(canvas);
    }

    /// <summary>
    /// The sky block spans x 80 to 390 and y 380 to 800, a little more than the glass at 93 to 371
    /// and 386 to 788, so no gap shows at the rim. Nothing is clipped here; Window does that.
    /// </summary>
    public static void Evening(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(80, 380, 310, 420), [Colours.Hex("#3f3f88"), Colours.Hex("#b0608c"), Colours.Hex("#ff9a70"), Colours.Hex("#ffe0a0")]);
        Brush.Shine(canvas, 170, 710, 190, Colours.Hex("#fff0b0"), 1);
        Brush.Fill(canvas, Shapes.Oval(170, 706, 36, 36), Colours.Hex("#fff8dc"));
        Puffs.Cloud(canvas, 310, 690, 240, 80, new("#ffd0b0", "#e88a90", "#a8608c"), 6);
        Hills(canvas, new("#d87a88", "#8f5088", "#6a3f7c"), new("#ff9a88", "#7a4880", "#5a3a74"));
        Ravens.Flying(canvas, 268, 500, 19, Colours.Hex("#3a2a58"));
    }

    static void Stars(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(80, 380, 310, 420), [Colours.Hex("#101844"), Colours.Hex("#2c3a88"), Colours.Hex("#6a5ca8")]);
        canvas.Save();
        // Sky.Stars is given no position, so the origin moves to the top of the sky block. Restore
        // puts it back before the moon and hills, which use the room's coordinates.
        canvas.Translate(0, 380);
        Sky.Stars(canvas, 420, 160, 4);
        canvas.Restore();
        Night.Moon(canvas, 160, 500, 30);
        Hills(canvas, new("#5a5ca8", "#34387c", "#262a62"), new("#4a4c94", "#2c306e", "#20244e"));
        // A lit window in the tower that Hills has just drawn around x 262; painted any earlier,
        // it would be covered.
        Brush.Fill(canvas, Shapes.Block(257, 660, 9, 15, 2), Colours.Hex("#ffd070"));
        Brush.Shine(canvas, 262, 668, 46, Colours.Hex("#ffa040"), 0.9f);
    }

    /// <summary>
    /// Both views call this with their own tones, so ridge and tower keep their place when the
    /// light changes.
    /// </summary>
    static void Hills(SKCanvas canvas, Tone far, Tone tower)
    {
        Stone.Peaks(canvas, 800, [(130, 732, 110), (330, 716, 130)], far, 3);
        Stone.Tower(canvas, 262, 620, 790, 40, tower, 4);
    }

    static void Floor(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 1080, 960, 540), [Colours.Hex("#a8685a"), Colours.Hex("#5f3a4c")]);
        for (var i = -14; i <= 14; i++)
        {
            // The seams between boards fan out from 74 apart at y 1080 to 190 apart at y 1610.
            Brush.Line(canvas, Shapes.Path($"M{480 + i * 74} 1080 L{480 + i * 190} 1610"), Colours.Hex("#5a3448", 0.7f), 4);
            // The remainder scatters the joints between y 1110 and 1539. For i = 0, 14 * 37 = 518
            // leaves 88, so y is 1198.
            var y = 1110 + (i + 14) * 37 % 430;
            // The distance between seams at that height, from the same 74 and 190. At y 1198 it is
            // 74 + 116 * 118 / 530, about 99.8, so the joint for i = 0 runs from 480 to 579.8 and
            // meets both seams.
            var spread = 74 + 116 * (y - 1080) / 530f;
            Brush.Line(canvas, Shapes.Path($"M{480 + i * spread} {y} H{480 + (i + 1) * spread}"), Colours.Hex("#5a3448", 0.6f), 4);
        }
        // The window lies on the boards as six warm panes.
        for (var row = 0; row < 2; row++)
            for (var column = 0; column < 3; column++)
            {
                // Panes widen from 84 to 112 towards the viewer and lean 60 to the right per row.
                // The row * 60 added below carries the lean on: the first row ends at x 330, y
                // 1232, and the second begins at x 330, y 1240. Corners set in by a few hundredths
                // leave the shadow of the bars between panes.
                SKPoint At(float across, float down) => new(270 + 30 * down * 2 + (column + across) * (84 + 14 * (row + down)), 1140 + (row + down) * 92 + row * 8);
                Brush.Fill(canvas, Shapes.Polygon(At(0.04f, 0.04f) + new SKPoint(row * 60, 0), At(0.94f, 0.04f) + new SKPoint(row * 60, 0), At(0.94f, 0.96f) + new SKPoint(row * 60, 0), At(0.04f, 0.96f) + new SKPoint(row * 60, 0)), Colours.Hex("#ffa868", 0.42f), SKBlendMode.Screen);
            }
    }

    public static void Panels(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Block(-20, 850, 1000, 240), Panel, 0, 0, 3, Line);
        // A panel of 84 and a gap of 20 make the step of 104. The tenth panel starts at 952 and
        // runs out of the picture.
        for (var x = 16f; x < 960; x += 104)
        {
            Brush.Cel(canvas, Shapes.Block(x, 884, 84, 168, 4), new(Panel.Shade, Colours.Mix(Panel.Flat, Panel.Shade, 0.4f), Panel.Shade), 0, 6);
            // The light line follows the bottom and right edges, which makes the darker panel look
            // sunk into the wall.
            Brush.Line(canvas, Shapes.Path($"M{x + 4} 1052 H{x + 84} V888"), Panel.Light, 3);
        }
        Brush.Cel(canvas, Shapes.Block(-20, 838, 1000, 22, 4), Beam, 0, 5, 3, Line);
        Brush.Cel(canvas, Shapes.Block(-20, 1062, 1000, 28, 3), Beam, 0, 5, 3, Line);
    }

    /// <summary>
    /// The view goes in first, clipped to the glass, and bars, sill, plant and curtains cover it.
    /// The outside painter must use the room's coordinates, as the canvas is not shifted for it.
    /// </summary>
    public static void Window(SKCanvas canvas, Action<SKCanvas> outside)
    {
        Brush.Cel(canvas, Stone.Arch(232, 812, 330, 452), Beam, 12, 6, 3.5f, Line);
        var glass = Stone.Arch(232, 788, 278, 402);
        Brush.Inside(canvas, glass, () => outside(canvas));
        var frame = Shapes.Path("M232 386 V788 M93 560 H371 M93 674 H371 M162 420 V788 M302 420 V788");
        // The same bars are drawn 13 wide and then 8 wide, which leaves a dark outline of 2.5 on
        // each side.
        Brush.Inside(canvas, glass, () => { Brush.Line(canvas, frame, Line, 13); Brush.Line(canvas, frame, Beam.Flat, 8); });
        Brush.Line(canvas, glass, Line, 4);
        Brush.Cel(canvas, Shapes.Block(52, 786, 360, 26, 4), Beam, 0, 6, 3.5f, Line);
        // A pot of herbs on the sill, a curtain at each side.
        Brush.Cel(canvas, Shapes.Path("M318 742 H372 L364 788 H326 Z"), new("#ffb090", "#d8705a", "#94405a"), 9, 3, 3, Line);
        Puffs.Crown(canvas, [(330, 722, 26, 22), (362, 724, 26, 22), (346, 704, 26, 22)], new("#d0e080", "#6aa868", "#3a6a68"), 8, 3, 3, Line);
        foreach (var side in new[] { -1, 1 })
        {
            // One path serves both curtains: side mirrors it about the window's middle at 232,
            // starting from x 42 and x 422.
            var x = 232 + side * 190f;
            Brush.Cel(canvas, Shapes.Path($"M{x} 350 C{x + side * 6} 500 {x - side * 4} 620 {x + side * 8} 760 H{x - side * 52} C{x - side * 26} 660 {x - side * 90} 520 {x - side * 104} 350 Z"), new("#5fc8b8", "#2f8f90", "#1f5a70"), 14, 4, 3, Line);
        }
        Brush.Cel(canvas, Shapes.Block(16, 338, 432, 16, 8), new("#ffe8a8", "#f0b64a", "#a8683a"), 0, 4, 3, Line);
    }

    public static void Shelves(SKCanvas canvas)
    {
        string[] colours = ["#2fa8a0", "#ee6a56", "#f0b64a", "#7a5ac0", "#4fb457", "#e8d8c0", "#3f8fe8"];
        // The fixed seed gives the same shelves on each call. An item takes three numbers in the
        // order colour, height, shape, so an added or swapped draw changes all items after it.
        var chance = new Random(5);
        foreach (var y in new[] { 520f, 640f })
        {
            for (var x = 476f; x < 600; x += 36)
            {
                var colour = Colours.Hex(colours[chance.Next(colours.Length)]);
                var tone = new Tone(Colours.Mix(colour, SKColors.White, 0.6f), Colours.Mix(colour, Colours.Hex("#a06058"), 0.25f), Colours.Mix(colour, Line, 0.5f));
                var high = 46 + chance.Next(20);
                // Next(3) gives 0, 1 or 2, so about two in three are bottles. The box ignores the
                // height, which is drawn all the same.
                Brush.Cel(canvas, chance.Next(3) > 0
                    ? Shapes.Path($"M{x + 8} {y - high} h9 v{high * 0.32f} q8 5 8 14 V{y} h-25 v{-high * 0.45f} q0 -9 8 -14 Z")
                    : Shapes.Path($"M{x} {y - 34} H{x + 24} V{y} H{x} Z"), tone, 7, 3, 2, Line);
            }
            Brush.Cel(canvas, Shapes.Block(462, y, 174, 13, 3), Beam, 0, 4, 3, Line);
        }
    }

    /// <summary>
    /// The bricks are clipped to the body because its left side slopes. The stone arch of 272 x 366
    /// leaves a rim of 23 at the sides and 32 above the mouth of 226 x 330 that Fire fills, so the
    /// two must change together.
    /// </summary>
    public static void Hearth(SKCanvas canvas)
    {
        var body = Shapes.Path("M668 1084 V640 L716 600 V180 H960 V1084 Z");
        Brush.Cel(canvas, body, Rock, 0, 8, 3.5f, Line);
        Brush.Inside(canvas, body, () => Stone.Bricks(canvas, new(690, 230, 960, 1060), 58, Rock, 8, 0.34f));
        Brush.Cel(canvas, Shapes.Block(646, 640, 330, 36, 5), Beam, 0, 7, 3.5f, Line);
        Brush.Cel(canvas, Stone.Arch(836, 1076, 272, 366), Rock.Toward("#fff0d0", 0.2f), 8, 7, 3.5f, Line);
        Fire(canvas);
        Candles(canvas);
        Ravens.Perched(canvas, 880, 634, 84, new("#ffe0a0", "#c8884a", "#84504e"), false, 3, Line);
    }

    /// <summary>
    /// Fills the whole mouth before the flames, which lets PaintNight call it again over the fire
    /// from Hearth.
    /// </summary>
    static void Fire(SKCanvas canvas)
    {
        var mouth = Stone.Arch(836, 1072, 226, 330);
        Brush.Fade(canvas, mouth, [Colours.Hex("#3a2038"), Colours.Hex("#7a2c38"), Colours.Hex("#d8502f")]);
        Brush.Line(canvas, mouth, Line, 4);
        Brush.Shine(canvas, 836, 990, 330, Colours.Hex("#ff8a3a"), 0.9f);
        foreach (var (size, colour) in new[] { (1f, "#f0502f"), (0.72f, "#ff9a3a"), (0.44f, "#ffe48a") })
        {
            canvas.Save();
            // The path has its origin at the middle of the flame's foot, so moving before scaling
            // keeps all three on y 1046. They stand 206, about 148 and about 91 high, the largest
            // first so that the brighter ones stay visible.
            canvas.Translate(836, 1046);
            canvas.Scale(size);
            Brush.Fill(canvas, Shapes.Path("M-74 0 C-100 -60 -60 -80 -58 -130 C-36 -116 -36 -92 -30 -80 C-26 -130 0 -150 -6 -206 C34 -176 26 -130 34 -96 C44 -108 46 -124 44 -146 C84 -104 92 -50 72 0 Z"), Colours.Hex(colour));
            canvas.Restore();
        }
        // The logs come after the flames to hide their feet, each turned about its own middle.
        foreach (var (x, turn) in new[] { (790f, 8f), (880f, -9f) })
        {
            canvas.Save();
            canvas.RotateDegrees(turn, x, 1050);
            Brush.Cel(canvas, Shapes.Block(x - 56, 1038, 112, 26, 12), Beam, 0, 5, 3, Line);
            canvas.Restore();
        }
    }

    /// <summary>They stand on the mantelpiece.</summary>
    static void Candles(SKCanvas canvas)
    {
        foreach (var x in new[] { 700f, 728f })
        {
            // The wax ends at 596 + 44 = 640, the top of the mantelpiece.
            Brush.Cel(canvas, Shapes.Block(x - 8, 596, 16, 44, 3), new("#ffffff", "#fbe8cc", "#c8a090"), 5, 0, 2.5f, Line);
            Brush.Fill(canvas, Shapes.Path($"M{x} 564 C{x + 12} 582 {x + 8} 594 {x} 594 C{x - 8} 594 {x - 12} 582 {x} 564 Z"), Colours.Hex("#ffd870"));
            Brush.Shine(canvas, x, 582, 70, Colours.Hex("#ffb050"), 0.8f);
        }
    }

    /// <summary>
    /// Posts and braces come first, because the crossbeam at 128 to 180 covers their upper ends at
    /// 150 and 160. The joists fill the space from 50 to 128 between the two long beams.
    /// </summary>
    public static void Beams(SKCanvas canvas)
    {
        foreach (var x in new[] { -14f, 640f })
            Brush.Cel(canvas, Shapes.Block(x, 150, 38, 700), Beam, 10, 5, 3.5f, Line);
        Brush.Cel(canvas, Shapes.Through(660, 260, 560, 160, 600, 160, 660, 214), Beam, 6, 4, 3, Line);
        Brush.Cel(canvas, Shapes.Through(22, 260, 122, 160, 82, 160, 22, 214), Beam, 6, 4, 3, Line);
        Brush.Cel(canvas, Shapes.Block(-20, 128, 1000, 52), Beam, 0, 7, 3.5f, Line);
        Brush.Cel(canvas, Shapes.Block(-20, -20, 1000, 70), Beam.Toward("#2f2440", 0.25f), 0, 7, 3.5f, Line);
        foreach (var x in new[] { 130f, 410f, 760f })
            Brush.Cel(canvas, Shapes.Through(x, 50, x + 60, 50, x + 52, 128, x + 6, 128), Beam.Toward("#2f2440", 0.2f), 14, 5, 3, Line);
    }

    static void Lanterns(SKCanvas canvas, float glow = 1)
    {
        foreach (var (x, y, size) in new[] { (476f, 330f, 56f), (574f, 270f, 40f), (870f, 330f, 48f) })
        {
            // The cord starts at 180, the underside of the crossbeam from Beams.
            Brush.Line(canvas, Shapes.Path($"M{x} 180 V{y - size}"), Line, 4);
            Sky.Lantern(canvas, x, y, size, glow);
        }
    }

    static void Light(SKCanvas canvas)
    {
        Lanterns(canvas);
        // The shaft leaves the window nearly as wide as the glass and falls to the right. Screen
        // only lightens what is already there, so it needs the finished room beneath it; the
        // tables are drawn later and stay out of it.
        Brush.Fade(canvas, Shapes.Through(96, 420, 368, 420, 700, 1330, 330, 1330), [Colours.Hex("#ffb080", 0), Colours.Hex("#ffb080", 0.2f), Colours.Hex("#ffb080", 0)], [0.1f, 0.5f, 0.94f], SKBlendMode.Screen);
    }

    static void Tables(SKCanvas canvas)
    {
        foreach (var (x, y, half) in new[] { (70f, 1210f, 210f), (930f, 1260f, 190f) })
        {
            Brush.Fill(canvas, Shapes.Oval(x + 20, y + 230, half * 0.9f, 40), Colours.Hex("#2f1c38", 0.5f));
            Brush.Cel(canvas, Shapes.Block(x - 24, y, 48, 230), Beam, 12, 4, 3.5f, Line);
            // The same oval set 18 lower shows below the table top as its edge.
            Brush.Cel(canvas, Shapes.Oval(x, y + 18, half, 46), new(Beam.Shade, Beam.Shade, Beam.Shade), 0, 0, 3.5f, Line);
            Brush.Cel(canvas, Shapes.Oval(x, y, half, 46), new("#ffc890", "#b87058", "#84504e"), 0, 6, 3, Line);
        }
        foreach (var (x, y) in new[] { (150f, 1190f), (850f, 1236f) })
        {
            // Both ends of the handle lie within the mug's width, so the mug drawn next hides
            // them. Widths of 13 and 7 leave an outline of 3.
            Brush.Line(canvas, Shapes.Path($"M{x + 22} {y - 42} q30 4 26 22 q-4 16 -28 12"), Line, 13);
            Brush.Line(canvas, Shapes.Path($"M{x + 22} {y - 42} q30 4 26 22 q-4 16 -28 12"), Colours.Hex("#c8885c"), 7);
            Brush.Cel(canvas, Shapes.Block(x - 26, y - 60, 52, 62, 6), new("#ffd8a0", "#c8885c", "#84504e"), 12, 4, 3, Line);
            Brush.Line(canvas, Shapes.Path($"M{x - 25} {y - 42} H{x + 25} M{x - 25} {y - 14} H{x + 25}"), Colours.Hex("#f0b64a"), 5);
            Brush.Cel(canvas, Puffs.Edge(x, y - 62, 32, 14, 7, 4, 0.4f), new("#ffffff", "#fff4dc", "#e0c0a8"), 4, 0, 3, Line);
        }
    }
}
