/*
 * Paints one temple by day and by night. Paint lays a dawn sky with clouds and then calls Temple;
 * PaintNight lays stars and a moon, sends Temple through Night.Shade and hangs lanterns on the
 * result. Temple works from the back to the front, so that nearer stone covers the feet of what
 * stands farther off, and its order of calls matters. A change in Temple or its helpers shows in
 * both views.
 */
namespace Builder.Scenery;

/// <summary>A temple terrace in the first light: broken arches behind, pale slabs in front.</summary>
static class Ruins
{
    static readonly Tone Slab = new("#ffecca", "#e2c9b4", "#bda3a8");
    static readonly Tone Wall = new("#ffeccb", "#d6bdb2", "#8f7d9c");
    static readonly Tone Ivy = new("#b4d879", "#5f9f6a", "#34696a");
    static readonly SKColor Line = SKColor.Parse("#4a3d62");

    public static void Paint(SKCanvas canvas)
    {
        Sky.Air(canvas, 470, ["#5f6fc0", "#a99ad8", "#f6bfb4", "#ffe6b8"], [0, 0.38f, 0.74f, 1]);
        Brush.Shine(canvas, 250, 330, 420, Colours.Hex("#ffe0a0"), 0.85f);
        var cloud = new Tone("#fff2da", "#f5cfcc", "#c3a4d0");
        Puffs.Cloud(canvas, 720, 300, 520, 130, cloud, 33);
        Puffs.Cloud(canvas, 130, 220, 340, 70, cloud, 18);
        Temple(canvas);
    }

    /// <summary>Whoever comes here at night leaves a lantern on the wall.</summary>
    public static void PaintNight(SKCanvas canvas)
    {
        Night.Stars(canvas, 470, "#a07ac0", 21);
        Night.Moon(canvas, 470, 128, 54);
        // The lanterns come after this call and so stay outside the tint; drawn inside the
        // callback they would be coloured like the stone.
        Night.Shade(canvas, "#6068b4", () => Temple(canvas));
        foreach (var (x, size) in new[] { (330f, 17f), (480f, 13f), (640f, 17f) })
            Night.Lantern(canvas, x, 434 - size * 0.8f, size, 474);
        foreach (var (x, y) in new[] { (252f, 300f), (708f, 344f) })
        {
            // The hook starts on the tower's inner edge and reaches toward the middle: for x = 252
            // it runs from 234, which is 196 + 76 / 2 in Gate, and for x = 708 from 726, which is
            // 764 - 38. Move a tower there and these numbers must follow.
            Brush.Line(canvas, Shapes.Path($"M{(x < 480 ? x - 18 : x + 18)} {y - 40} H{x} V{y - 20}"), Line, 4);
            Night.Lantern(canvas, x, y, 20, 500);
        }
        Brush.Shine(canvas, 480, 540, 620, Colours.Hex("#ff9a50"), 0.34f, 0.42f);
    }

    static void Temple(SKCanvas canvas)
    {
        Stone.Peaks(canvas, 460, [(130, 300, 200), (520, 330, 220), (860, 290, 210)], new Tone("#ffd9c4", "#c9a6cc", "#a58cc6"), 6);
        Aqueduct(canvas);
        // Haze thickens down to y = 470 over the peaks and the aqueduct only, since the terrace
        // and the gate are painted later and stay clear.
        Brush.Fade(canvas, Shapes.Block(0, 330, 960, 140), [Colours.Hex("#ffdcc0", 0), Colours.Hex("#ffdcc0", 0.85f)]);
        Terrace(canvas);
        Gate(canvas);
        Corners(canvas);
    }

    /// <summary>A far row of arches with a gap that ravens use.</summary>
    static void Aqueduct(SKCanvas canvas)
    {
        // The two halves leave the middle open, from 330 to 560 at the foot. They are joined into
        // one path so that the arches can be cut from both in one loop and the shading runs once.
        var wall = Shapes.Through(-20, 268, 250, 268, 262, 284, 300, 288, 306, 318, 322, 330, 330, 470, -20, 470);
        var rest = Shapes.Through(560, 470, 566, 340, 590, 330, 598, 296, 640, 290, 652, 268, 980, 268, 980, 470);
        wall = wall.Op(rest, SKPathOp.Union);
        // The centres stand 84 apart within each half. The 480 lies below the wall's foot at 470,
        // so that a cut goes through the lower edge and leaves no sill.
        foreach (var x in new[] { 34f, 118, 202, 286, 630, 714, 798, 882, 966 })
            wall = wall.Op(Stone.Arch(x, 480, 58, 176), SKPathOp.Difference);
        Brush.Cel(canvas, wall, new Tone("#ffe2c8", "#cfa9c2", "#a286bc"), 9, 3);
        Ravens.Flying(canvas, 432, 250, 26, Colours.Hex("#5a4a86"));
        Ravens.Far(canvas, 480, 292, 17, Colours.Hex("#7a68a4"));
        Ravens.Far(canvas, 386, 304, 13, Colours.Hex("#8a78b0"));
    }

    static void Terrace(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 440, 960, 1200), [Colours.Hex("#8f8098"), Colours.Hex("#5c4f70")]);
        // Two tiles of the board make one slab, so that the joints agree.
        Ground.Plates(canvas, 2.12f, 0, 3.71f, Slab, Colours.Hex("#6f6084"), (x, z) => 0.05f, 11);
        // This wash tints the slabs, warm at the back and dark in front. Cracks and grass follow
        // it and keep their own colours.
        Brush.Fade(canvas, Shapes.Block(0, 440, 960, 1160), [Colours.Hex("#ffe2b0", 0.28f), Colours.Hex("#8a78b8", 0.1f), Colours.Hex("#3a3268", 0.55f)], [0, 0.42f, 1], SKBlendMode.SrcOver);
        Brush.Shine(canvas, 250, 520, 620, Colours.Hex("#ffc880"), 0.3f, 0.6f);
        Ground.Cracks(canvas, [(-3.9f, 0.4f), (3.7f, -0.9f), (-2.2f, -3.6f), (1.6f, -4.4f), (2.6f, 3.3f), (3.4f, -3.1f)], Colours.Hex("#7a6488", 0.75f), 8);
        // Grass has found the joints at the rim.
        Ground.Tufts(canvas, 46, 3.4f, Ivy, 19);
    }

    /// <summary>The broken gate at the head of the terrace carries the guild's cloth.</summary>
    static void Gate(SKCanvas canvas)
    {
        // The ledge ends at 458 and the darker course under it begins at 456; the overlap of 2
        // keeps the terrace from showing between them.
        Brush.Cel(canvas, Shapes.Block(-20, 432, 1000, 26), Wall, 0, 6, 2.5f, Line);
        Brush.Cel(canvas, Shapes.Block(-20, 456, 1000, 16), new Tone("#c9b2b4", "#a893a8", "#8f7d9c"), 0, 0, 2.5f, Line);
        foreach (var (x, top, bottom, width) in new[] { (196f, 168f, 474f, 76f), (764f, 214f, 474f, 76f) })
        {
            Stone.Tower(canvas, x, top, bottom, width, Wall, (int)x, 3, Line);
            // The foot band runs from 444 to 478, past the tower's end at 474, and so hides the
            // seam with the ledge.
            Brush.Cel(canvas, Shapes.Block(x - width * 0.68f, bottom - 30, width * 1.36f, 34, 3), Wall, 7, 4, 3, Line);
            Brush.Cel(canvas, Shapes.Block(x - width * 0.64f, top + 62, width * 1.28f, 17, 3), Wall, 5, 3, 2.5f, Line);
        }
        Banner(canvas, 196, 262, 46, 130);
        Banner(canvas, 764, 310, 46, 104);
        Puffs.Crown(canvas, [(236, 262, 18, 30), (228, 310, 22, 30), (240, 356, 16, 30)], Ivy, 7, 3, 2.5f, Colours.Hex("#2b4a5a"));
        Puffs.Crown(canvas, [(726, 452, 40, 22), (690, 466, 30, 14)], Ivy, 8, 8, 2.5f, Colours.Hex("#2b4a5a"));
    }

    static void Banner(SKCanvas canvas, float x, float y, float width, float height)
    {
        // The hem is torn by fractions of the height, and its middle point hangs lower than y +
        // height: with y = 262 and height 130 it reaches 397.2, while the notch on its right stops
        // at 373.8.
        var cloth = Shapes.Path($"M{x - width / 2} {y} H{x + width / 2} V{y + height} L{x + width * 0.2f} {y + height * 0.86f} L{x} {y + height * 1.04f} L{x - width * 0.24f} {y + height * 0.9f} L{x - width / 2} {y + height * 0.98f} Z");
        Brush.Cel(canvas, cloth, new("#5fd0c0", "#2fa8a0", "#1f6f80"), 7, 3, 2.5f, Line);
        Brush.Fill(canvas, Sky.Star(x, y + height * 0.4f, width * 0.32f, 0.34f), Palette.Gold);
        // The rod covers y - 6 to y + 3 and must come last, as it hides the straight upper edge of
        // the cloth.
        Brush.Cel(canvas, Shapes.Block(x - width * 0.62f, y - 6, width * 1.24f, 9, 4), new("#ffe0a0", "#f0b64a", "#b0703a"), 0, 2, 2, Line);
    }

    static void Corners(SKCanvas canvas)
    {
        Stone.Pillar(canvas, 62, 268, 556, 74, Wall, 3, Line);
        Stone.Pillar(canvas, 906, 380, 560, 74, Wall, 3, Line);
        Puffs.Crown(canvas, [(30, 552, 54, 28), (112, 560, 44, 20), (946, 560, 50, 24)], Ivy, 9, 12, 3, Colours.Hex("#2b4a5a"));
        // Both sprays start outside the picture, beyond its side and below 1600, so that no cut
        // end shows.
        Trees.Spray(canvas, -30, 1620, 320, -50, new("#7aa878", "#3d6a70", "#2a4460"), 3);
        Trees.Spray(canvas, 990, 1620, 290, -128, new("#7aa878", "#3d6a70", "#2a4460"), 5);
    }
}
