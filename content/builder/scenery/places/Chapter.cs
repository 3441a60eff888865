/*
 * Draws a map on parchment for a picture of 960 by 1600 units: water, land, landmarks, a trail
 * with ten stations, ornaments and a browned rim. Paint runs these steps from the bottom layer up.
 * They share Pen as ink and Coast as the outline, which Sea uses for the shallows and Land for
 * shadow, colour, clip and line. The positions of river, bridges and stations are separate numbers
 * that have to agree, so moving one means checking the others.
 */
namespace Builder.Scenery;

/// <summary>The traveller's map: inked lands on parchment and a trail with round stations, from the guild's town up to the burning mountain.</summary>
static class Chapter
{
    public static readonly SKColor Pen = SKColor.Parse("#6a4638");

    /// <summary>The stations along the trail, from the first to the last.</summary>
    static readonly SKPoint[] Stations = [new(300, 1350), new(560, 1290), new(720, 1140), new(520, 1030), new(268, 940), new(330, 770), new(590, 730), new(700, 570), new(470, 480), new(510, 316)];

    public static void Paint(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(-10, -10, 980, 1620), [Colours.Hex("#e8d0a0"), Colours.Hex("#f6e6c0"), Colours.Hex("#e6c898")]);
        Sea(canvas);
        Land(canvas);
        Regions(canvas);
        Trail(canvas);
        Ornaments(canvas);
        // Edge multiplies its brown over what is already there, so it has to come last to age the
        // whole map alike.
        Edge(canvas);
    }

    // Bays and headlands first, then the small islands around them.
    public static readonly SKPath Coast = Shapes.Path("M190 1440 C120 1430 140 1410 96 1384 C50 1350 96 1290 78 1240 C64 1190 150 1180 150 1140 C150 1100 60 1110 62 1050 C64 1000 96 990 84 940 C70 880 36 880 62 810 C84 760 120 770 112 720 C100 660 60 640 90 580 C116 530 190 560 196 510 C200 460 120 470 130 410 C140 350 210 360 236 310 C262 250 300 270 346 220 C380 176 410 120 480 130 C560 120 590 160 640 150 C720 140 730 210 776 232 C840 262 862 300 842 356 C820 400 760 400 776 450 C790 490 880 480 892 540 C904 600 850 620 862 680 C876 740 912 760 896 830 C884 880 820 870 822 920 C826 970 900 960 906 1030 C910 1090 856 1100 866 1160 C880 1220 850 1262 800 1262 C750 1262 740 1310 748 1350 C756 1410 700 1440 640 1424 C590 1410 560 1450 520 1480 C470 1514 420 1470 370 1490 C310 1510 250 1450 190 1440 Z M60 440 C40 430 44 400 66 396 C90 392 98 416 90 434 C84 448 70 448 60 440 Z M868 400 C860 380 890 366 908 380 C926 396 910 424 890 420 C876 418 872 412 868 400 Z M606 1500 C600 1478 636 1468 660 1480 C690 1494 670 1526 640 1522 C620 1520 610 1514 606 1500 Z");

    public static void Sea(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Block(-10, -10, 980, 1620), Colours.Hex("#5fbcc4", 0.8f));
        // The widest line comes first, 120 units at alpha 0.18, and the narrowest last, 30 at
        // 0.42. They overlap, so the water gets lighter toward the shore. Half of each line falls
        // on the land side, where Land paints over it.
        for (var i = 4; i >= 1; i--)
            Brush.Line(canvas, Coast, Colours.Hex("#e8f0d0", 0.18f + 0.08f * (4 - i)), i * 30);
        foreach (var (x, y) in new[] { (40f, 620f), (920f, 700f), (900f, 300f), (52f, 300f), (120f, 180f), (910f, 1180f), (40f, 1180f), (880f, 1480f), (640f, 80f), (300f, 100f), (560f, 1572f) })
            Brush.Line(canvas, Shapes.Path($"M{x - 26} {y} q9 -12 18 0 q9 -12 18 0 q9 -12 18 0"), Colours.Hex("#4a8a8c", 0.75f), 3.5f);
    }

    static void Land(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Moved(Coast, 7, 12), Colours.Hex("#4a7a7c", 0.5f));
        Brush.Fade(canvas, Coast, [Colours.Hex("#f6d8b0"), Colours.Hex("#f8ecc8"), Colours.Hex("#eef0c0")]);
        Brush.Inside(canvas, Coast, () =>
        {
            // Every region has its own wash of colour.
            foreach (var (x, y, wide, high, colour) in new[] { (480f, 250f, 420f, 190f, "#f0987a"), (700f, 600f, 300f, 170f, "#c8a8d0"), (220f, 830f, 280f, 210f, "#8fc48a"), (700f, 1060f, 280f, 200f, "#f4d080"), (330f, 1400f, 420f, 180f, "#b4dc90") })
                Brush.Fill(canvas, Puffs.Edge(x, y, wide, high, 15, (int)x, 0.2f), Colours.Hex(colour, 0.5f));
            // The river starts in the lake and ends at x 130, some 20 units beyond the shore,
            // where the clip cuts it off to make a clean mouth.
            var river = Shapes.Path("M470 600 C500 640 440 650 440 700 C430 770 486 830 446 890 C410 950 424 1010 380 1060 C330 1130 220 1116 130 1140");
            // Ink for river and lake goes down before the water of either one. If the river were
            // finished first, the lake's outline would run across the place where they meet. 19
            // against 13 leaves a bank of 3 units on both sides.
            Brush.Line(canvas, river, Pen, 19);
            var lake = Shapes.Path("M392 590 C400 556 480 548 530 570 C566 590 540 624 490 622 C440 624 388 620 392 590 Z");
            Brush.Line(canvas, lake, Pen, 6);
            Brush.Line(canvas, river, Colours.Hex("#6fc8cc"), 13);
            Brush.Fill(canvas, lake, Colours.Hex("#6fc8cc"));
            Brush.Line(canvas, Shapes.Path("M424 588 q10 -8 20 0 M480 600 q10 -8 20 0"), Colours.Hex("#e8fff4"), 3.5f);
        });
        // Drawn outside the clip and after it, so that the ink keeps its full width and covers the
        // ends of washes and river.
        Brush.Line(canvas, Coast, Pen, 5);
    }

    static void Regions(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (250f, 420f, 60f), (300f, 456f, 74f), (230f, 500f, 64f), (690f, 330f, 66f), (750f, 376f, 76f), (640f, 250f, 50f), (780f, 1250f, 50f) })
            Mountain(canvas, x, y, size);
        Mountain(canvas, 506, 262, 130, true);
        // Woods, each drawn from the back to the front.
        foreach (var (x, y) in new[] { (196f, 676f), (150f, 706f), (246f, 706f), (198f, 734f), (150f, 770f), (240f, 778f), (196f, 808f), (130f, 840f), (176f, 866f), (372f, 870f), (334f, 896f), (160f, 1010f), (204f, 1034f) })
            Tree(canvas, x, y);
        foreach (var (x, y) in new[] { (800f, 930f), (846f, 956f), (792f, 984f), (612f, 1172f), (410f, 1176f), (452f, 1202f), (650f, 1372f), (700f, 1350f), (600f, 1404f) })
            Tree(canvas, x, y, "#e0a848");
        foreach (var (x, y) in new[] { (560f, 830f), (630f, 812f) })
            Tree(canvas, x, y, "#b08ac0");
        // The bridges sit where the trail between two stations meets the river, at about (440,
        // 752) and (420, 990). Trail runs later, so its dashes pass over the planks.
        Bridge(canvas, 414, 752);
        Bridge(canvas, 404, 990);
        Fields(canvas);
        Town(canvas, 196, 1330);
        Ruin(canvas, 796, 716);
        Ruin(canvas, 640, 930, 0.72f);
        Ship(canvas, 94, 1530);
    }

    /// <summary>
    /// x and y give the middle of the foot, and the shape grows with size: 1.6 wide and 1.06 high
    /// for a plain peak, 2 wide and 1 high with a flat top of 0.4 for the burning one.
    /// </summary>
    public static void Mountain(SKCanvas canvas, float x, float y, float size, bool burning = false)
    {
        var shape = burning
            ? Shapes.Path($"M{x - size} {y} C{x - size * 0.6f} {y - size * 0.2f} {x - size * 0.34f} {y - size * 0.6f} {x - size * 0.2f} {y - size} H{x + size * 0.2f} C{x + size * 0.34f} {y - size * 0.6f} {x + size * 0.6f} {y - size * 0.2f} {x + size} {y} Q{x} {y + size * 0.08f} {x - size} {y} Z")
            : Shapes.Path($"M{x - size * 0.8f} {y} C{x - size * 0.56f} {y - size * 0.16f} {x - size * 0.5f} {y - size * 0.5f} {x - size * 0.3f} {y - size * 0.56f} C{x - size * 0.18f} {y - size * 0.62f} {x - size * 0.12f} {y - size * 1.04f} {x} {y - size * 1.06f} C{x + size * 0.14f} {y - size * 1.04f} {x + size * 0.2f} {y - size * 0.6f} {x + size * 0.36f} {y - size * 0.5f} C{x + size * 0.54f} {y - size * 0.4f} {x + size * 0.56f} {y - size * 0.14f} {x + size * 0.8f} {y} Q{x} {y + size * 0.1f} {x - size * 0.8f} {y} Z");
        var tone = burning ? new Tone("#ffc8a0", "#d88068", "#9c4a50") : new Tone("#fff8e4", "#d4b494", "#a07a70");
        Brush.Cel(canvas, shape, tone, 0, 4, 3, Pen);
        Brush.Inside(canvas, shape, () =>
        {
            Brush.Fill(canvas, Shapes.Through(x + size * 0.04f, y - size * 1.2f, x + size * 0.1f, y - size * 0.7f, x - size * 0.06f, y - size * 0.46f, x + size * 0.16f, y - size * 0.24f, x + size * 0.04f, y + size * 0.1f, x + size, y + size * 0.1f, x + size, y - size * 1.2f), tone.Shade);
            // Snow on the high ones.
            if (!burning)
                Brush.Fill(canvas, Shapes.Through(x - size * 0.4f, y - size * 1.2f, x + size * 0.4f, y - size * 1.2f, x + size * 0.26f, y - size * 0.6f, x + size * 0.1f, y - size * 0.74f, x, y - size * 0.58f, x - size * 0.1f, y - size * 0.76f, x - size * 0.26f, y - size * 0.6f), Colours.Hex("#fffaf0"));
        });
        if (!burning)
            return;
        // The lava starts exactly on the flat top and hangs down in tongues, the longest to 0.46
        // of the height: with size 130 that is 70 units below the rim.
        Brush.Cel(canvas, Shapes.Path($"M{x - size * 0.2f} {y - size} H{x + size * 0.2f} L{x + size * 0.12f} {y - size * 0.6f} L{x + size * 0.04f} {y - size * 0.74f} L{x - size * 0.04f} {y - size * 0.46f} L{x - size * 0.12f} {y - size * 0.7f} Z"), new("#fff0a0", "#f08a3a", "#d8502f"), 5, 3, 2.5f, Pen);
        Puffs.Crown(canvas, [(x + 6, y - size * 1.2f, size * 0.2f, size * 0.14f), (x + 36, y - size * 1.4f, size * 0.28f, size * 0.17f), (x + 84, y - size * 1.52f, size * 0.3f, size * 0.15f)], new("#fff6e0", "#e0b8a0", "#a87868"), 7, 4, 2.5f, Pen);
    }

    public static void Tree(SKCanvas canvas, float x, float y, string colour = "#5fa070")
    {
        // The trunk comes first; its upper end at y - 16 disappears behind the crown, which
        // reaches down to about y - 9.
        Brush.Line(canvas, Shapes.Path($"M{x} {y} V{y - 16}"), Pen, 6);
        // Light and shade are mixed from the one colour given, with white and with Pen, so a
        // caller passes only the middle tone.
        Puffs.Crown(canvas, [(x, y - 36, 26, 27)], new(Colours.Mix(Colours.Hex(colour), SKColors.White, 0.45f), Colours.Hex(colour), Colours.Mix(Colours.Hex(colour), Pen, 0.5f)), 8, (int)x, 2.8f, Pen);
    }

    /// <summary>Where the trail crosses the river.</summary>
    public static void Bridge(SKCanvas canvas, float x, float y)
    {
        // x is near the left end, not the middle: the deck runs from x - 4 to x + 52, while y is
        // its centre line.
        Brush.Cel(canvas, Shapes.Block(x - 4, y - 22, 56, 44, 5), new("#fff0d0", "#d09a6c", "#94605a"), 5, 3, 3, Pen);
        for (var i = 1; i < 5; i++)
            Brush.Line(canvas, Shapes.Path($"M{x - 4 + i * 11} {y - 20} V{y + 20}"), Pen.WithAlpha(150), 2.5f);
    }

    public static void Fields(SKCanvas canvas, float left = 420, float top = 1400)
    {
        foreach (var (x, y, colour) in new[] { (left, top, "#e8c860"), (left + 66, top - 8, "#a8cc68"), (left - 16, top + 44, "#c8d870") })
        {
            // The lower edge is moved 8 to the left, and the furrows lean by the same 8, so they
            // run nearly along the sides.
            var field = Shapes.Path($"M{x - 30} {y - 18} H{x + 30} L{x + 22} {y + 18} H{x - 38} Z");
            Brush.Cel(canvas, field, new("#fff6c0", colour, "#a89050"), 0, 3, 2.5f, Pen);
            Brush.Inside(canvas, field, () => { for (var i = -3; i < 4; i++) Brush.Line(canvas, Shapes.Path($"M{x + i * 11 + 4} {y - 20} l-8 40"), Pen.WithAlpha(90), 2.5f); });
        }
    }

    public static void Ship(SKCanvas canvas, float x, float y)
    {
        Brush.Cel(canvas, Shapes.Path($"M{x - 40} {y - 16} H{x + 42} Q{x + 34} {y + 14} {x + 10} {y + 14} H{x - 18} Q{x - 36} {y + 8} {x - 40} {y - 16} Z"), new("#ffd0a0", "#b87058", "#7a4048"), 8, 3, 3, Pen);
        Brush.Line(canvas, Shapes.Path($"M{x} {y - 16} V{y - 84}"), Pen, 5);
        Brush.Cel(canvas, Shapes.Path($"M{x + 4} {y - 80} Q{x + 48} {y - 60} {x + 38} {y - 26} H{x + 4} Z"), new("#ffffff", "#fff0d8", "#d8b498"), 9, 3, 2.5f, Pen);
        Brush.Cel(canvas, Shapes.Path($"M{x - 4} {y - 70} Q{x - 30} {y - 50} {x - 32} {y - 26} H{x - 4} Z"), new("#ffb090", "#ee6a56", "#a83a50"), 6, 3, 2.5f, Pen);
        Brush.Line(canvas, Shapes.Path($"M{x - 52} {y + 18} q10 -10 20 0 q10 -10 20 0 q10 -10 20 0 q10 -10 20 0 q10 -10 20 0"), Colours.Hex("#e8fff4"), 4);
    }

    public static void Town(SKCanvas canvas, float x, float y)
    {
        var wall = new Tone("#fffaf0", "#f6e0c0", "#c09c88");
        // The second number is the negative of the height, so all three houses stand on y. The
        // tall one comes last and covers the end of the left roof, which overhangs to -18 while
        // the tall wall starts at -24.
        foreach (var (left, top, wide, high, roof) in new[] { (-66f, -30f, 40f, 30f, "#ee6a56"), (34f, -34f, 44f, 34f, "#2fa8a0"), (-24f, -84f, 50f, 84f, "#4a76b8") })
        {
            Brush.Cel(canvas, Shapes.Block(x + left, y + top, wide, high), wall, 9, 0, 2.5f, Pen);
            Brush.Cel(canvas, Shapes.Through(x + left - 8, y + top, x + left + wide / 2, y + top - wide * 0.9f, x + left + wide + 8, y + top), new("#ffffff", roof, Colours.Mix(Colours.Hex(roof), Pen, 0.45f).ToString()), 10, 3, 2.5f, Pen);
        }
        Brush.Fill(canvas, Stone.Arch(x + 1, y, 20, 34), Pen);
        Brush.Fill(canvas, Stone.Arch(x + 1, y - 50, 12, 20), Palette.Gold);
    }

    public static void Ruin(SKCanvas canvas, float x, float y, float size = 1)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Scaling the canvas instead of the numbers thins the outlines along with the shape.
        canvas.Scale(size);
        Stone.Tower(canvas, -30, -110, 0, 46, new("#fffaf0", "#dcc8c0", "#a08898"), 4, 3, Pen);
        // The opening starts 4 below the foot, so that the cut goes clean through the lower edge.
        var arch = Shapes.Through(6, 0, 6, -72, 60, -72, 70, -54, 70, 0).Op(Stone.Arch(38, 4, 34, 56), SKPathOp.Difference);
        Brush.Cel(canvas, arch, new("#fffaf0", "#dcc8c0", "#a08898"), 7, 3, 2.5f, Pen);
        canvas.Restore();
    }

    static void Trail(SKCanvas canvas)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(Stations[0]);
        for (var i = 1; i < Stations.Length; i++)
        {
            var (from, to) = (Stations[i - 1], Stations[i]);
            // Beyond both ends there is no further neighbour, so the end station itself stands in
            // for it; without the limits the index would leave the array.
            var (before, after) = (Stations[Math.Max(0, i - 2)], Stations[Math.Min(Stations.Length - 1, i + 1)]);
            // The two handles at a station lie on one line, each a fifth of the distance between
            // its neighbours away, so the curve passes without a kink. For the first piece, from
            // (300, 1350) to (560, 1290), they are (352, 1338) and (476, 1332); the next piece
            // leaves with (644, 1248), the mirror of the second.
            path.CubicTo(from.X + (to.X - before.X) / 5, from.Y + (to.Y - before.Y) / 5, to.X - (after.X - from.X) / 5, to.Y - (after.Y - from.Y) / 5, to.X, to.Y);
        }
        using var trail = path.Detach();
        // Round caps add 5.5 to both ends of a dash, so 20 on and 22 off look like 31 on and 11
        // off.
        using var dashes = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 11, StrokeCap = SKStrokeCap.Round, Color = Palette.Coral, PathEffect = SKPathEffect.CreateDash([20, 22], 0) };
        Brush.Line(canvas, trail, Colours.Hex("#fff6dc", 0.85f), 26);
        canvas.DrawPath(trail, dashes);
        // The discs come after the trail, which runs through their centres and would otherwise
        // cross them.
        foreach (var station in Stations)
        {
            Brush.Fill(canvas, Shapes.Oval(station.X + 4, station.Y + 9, 42, 34), Colours.Hex("#5a3a38", 0.4f));
            Brush.Cel(canvas, Shapes.Oval(station.X, station.Y, 41, 34), new("#fff2c0", "#f0b64a", "#b0703a"), 5, 4, 4, Pen);
            Brush.Cel(canvas, Shapes.Oval(station.X, station.Y - 2, 29, 23), new("#c8a070", "#fff6e0", "#e8d0a8"), 0, 3, 1.5f, Pen);
        }
    }

    static void Ornaments(SKCanvas canvas)
    {
        // A compass rose on the sea, and the messenger who drew the map.
        canvas.Save();
        canvas.Translate(836, 1420);
        Brush.Cel(canvas, Shapes.Oval(0, 0, 62, 62), new("#ffffff", "#f6e6c0", "#d8b88c"), 0, 4, 3, Pen);
        Brush.Cel(canvas, Sky.Star(0, 0, 86, 0.24f), new("#fff0b0", "#f0b64a", "#b0703a"), 5, 0, 3, Pen);
        canvas.RotateDegrees(45);
        Brush.Cel(canvas, Sky.Star(0, 0, 50, 0.24f), new("#ff9a80", "#ee6a56", "#a83a50"), 4, 0, 2.5f, Pen);
        canvas.Restore();
        Ravens.Flying(canvas, 130, 240, 66, Colours.Hex("#4a3650"), Colours.Hex("#c8a0a0"), true, true);
    }

    /// <summary>Old paper grows brown at its rim.</summary>
    public static void Edge(SKCanvas canvas)
    {
        // Multiplying with white changes nothing, so the middle stays as it is. The strong brown
        // sets in beyond 680 units: the side edges, 480 away at mid height, stay light, while the
        // corners, about 933 away, get nearly all of it.
        using var paint = new SKPaint { IsDither = true, BlendMode = SKBlendMode.Multiply, Shader = SKShader.CreateRadialGradient(new(480, 800), 1000, [SKColors.White, Colours.Hex("#fff2dc"), Colours.Hex("#c48a70")], [0, 0.68f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawRect(-10, -10, 980, 1620, paint);
        // The two frames keep 26 and 38 units from the edges of the picture on all sides, and are
        // drawn after the tint, so it doesn't darken them.
        Brush.Line(canvas, Shapes.Block(26, 26, 908, 1548, 16), Pen.WithAlpha(170), 5);
        Brush.Line(canvas, Shapes.Block(38, 38, 884, 1524, 10), Pen.WithAlpha(120), 2);
    }
}
