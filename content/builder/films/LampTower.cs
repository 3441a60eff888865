/*
 * Draws a tower on a floating island, lit or dark, in fixed coordinates that the caller moves and
 * scales. Paint works from back to front: island, house, shaft, lamp, bushes at the foot, then a
 * warm glow if the tower is lit. The isLit flag is handed down through these steps and picks
 * colours and windows, while the building keeps its shape. Beam stands apart: it draws one ray in
 * its own coordinates, and the caller turns it into place.
 */
using Builder.Scenery;

namespace Builder.Films;

/// <summary>One of the great towers whose light held the islands in the sky, lit or gone out. Painted 640 x 1240 around x = 320.</summary>
static class LampTower
{
    /// <summary>
    /// The island's rim, the door and the shaft's foot hang on Ground, the shaft's top and the
    /// railing on Gallery. The house, the windows and the lamp's glass use plain numbers and don't
    /// move with them.
    /// </summary>
    const float Ground = 800, Gallery = 300;

    static readonly Tone Wall = new("#a9b6ec", "#5d6bab", "#38427e");
    static readonly Tone Rock = new("#7c8ccc", "#47528f", "#2a3166");
    static readonly Tone Grass = new("#7cc4b8", "#3f7f8a", "#274f70");
    static readonly Tone Tiles = new("#7f9be8", "#3d51a0", "#28336e");
    static readonly Tone Brass = new("#ffe9a8", "#d99a3e", "#8c5a3c");

    public static void Paint(SKCanvas canvas, bool isLit)
    {
        Island(canvas);
        House(canvas, isLit);
        Shaft(canvas, isLit);
        Lamp(canvas, isLit);
        Puffs.Crown(canvas, [(236, 788, 44, 26), (424, 792, 50, 26), (500, 800, 36, 20), (150, 800, 30, 18)], Grass, 8, 33);
        // This comes last because the light has to fall on the finished walls, roof and grass.
        if (isLit)
            Warmth(canvas);
    }

    /// <summary>Its light on the way into the night: from the left, 1000 long and 300 wide.</summary>
    public static void Beam(SKCanvas canvas)
    {
        // The layer keeps the mask below to the ray alone. Without it, DstIn would also cut into
        // the sky already on the canvas.
        canvas.SaveLayer();
        Brush.Fade(canvas, Shapes.Through(0, 132, 1000, 0, 1000, 300, 0, 168), [SKColors.White, SKColors.White.WithAlpha(90), SKColors.White.WithAlpha(0)], [0, 0.4f, 1], across: true);
        // DstIn keeps what is there in proportion to the alpha drawn over it, so the black itself
        // never shows. The ray is full at height 150 and gone at about 15 and 285.
        Brush.Fade(canvas, Shapes.Block(0, 0, 1000, 300), [SKColors.Black.WithAlpha(0), SKColors.Black, SKColors.Black.WithAlpha(0)], [0.05f, 0.5f, 0.95f], SKBlendMode.DstIn);
        canvas.Restore();
    }

    static void Island(SKCanvas canvas)
    {
        Stone.Underside(canvas, 66, 574, Ground + 4, 400, Rock, 12, 8);
        var top = Shapes.Path($"M40 {Ground} C120 {Ground - 42} 520 {Ground - 46} 600 {Ground - 4} C590 {Ground + 22} 560 {Ground + 14} 540 {Ground + 36} C510 {Ground + 16} 470 {Ground + 22} 452 {Ground + 48} C420 {Ground + 20} 360 {Ground + 26} 330 {Ground + 54} C300 {Ground + 22} 250 {Ground + 28} 220 {Ground + 44} C190 {Ground + 20} 140 {Ground + 26} 110 {Ground + 36} C90 {Ground + 18} 60 {Ground + 20} 40 {Ground} Z");
        Brush.Fill(canvas, Shapes.Moved(top, 0, 14), Rock.Shade);
        Brush.Cel(canvas, top, Grass, 14, 4);
    }

    /// <summary>Where the keeper lives.</summary>
    static void House(SKCanvas canvas, bool isLit)
    {
        Brush.Cel(canvas, Shapes.Block(436, 700, 106, 96), Wall, 18, 3);
        Stone.Roof(canvas, 489, 708, 148, 84, Tiles);
        Window(canvas, 470, 776, 24, 42, isLit);
        Window(canvas, 512, 776, 24, 42, isLit);
        Puffs.Crown(canvas, [(148, 742, 44, 34), (112, 766, 40, 28), (184, 768, 42, 28)], Grass, 9, 14);
    }

    static void Shaft(SKCanvas canvas, bool isLit)
    {
        var shaft = Shapes.Path($"M262 {Gallery} C262 520 240 700 214 {Ground - 6} Q320 {Ground + 16} 426 {Ground - 6} C400 700 378 520 378 {Gallery} Z");
        Brush.Cel(canvas, shaft, Wall, 44, 7);
        Brush.Inside(canvas, shaft, () =>
        {
            Stone.Bricks(canvas, new(250, Gallery + 30, 370, Ground - 40), 34, Wall, 5, 0.2f);
            foreach (var y in new[] { 452f, 622 })
            {
                // The bands run from 180 to 460, wider than the shaft, and the clip trims them to
                // its slanting sides.
                Brush.Fill(canvas, Shapes.Path($"M180 {y} Q320 {y + 26} 460 {y} V{y + 16} Q320 {y + 42} 180 {y + 16} Z"), Wall.Light.WithAlpha(170));
                Brush.Fill(canvas, Shapes.Path($"M180 {y + 16} Q320 {y + 42} 460 {y + 16} V{y + 24} Q320 {y + 50} 180 {y + 24} Z"), Wall.Shade);
            }
        });
        // Windows go on after the bricks and bands, which would cover them. The first ends at 426,
        // above the band at 452; the other two stand between the bands.
        Window(canvas, 316, 426, 28, 62, isLit);
        Window(canvas, 300, 590, 32, 70, isLit);
        Window(canvas, 348, 590, 24, 54, isLit);
        Brush.Fill(canvas, Stone.Arch(318, Ground + 4, 78, 112), Wall.Shade);
        Brush.Fill(canvas, Stone.Arch(318, Ground + 4, 58, 98), isLit ? Colours.Hex("#ffd37a") : Colours.Hex("#1f2550"));
        Brush.Line(canvas, Shapes.Path($"M318 {Ground + 2} V{Ground - 92}"), isLit ? Colours.Hex("#b06a3c") : Colours.Hex("#343c74"), 4);
    }

    /// <summary>The great lamp under its roof, behind a railing.</summary>
    static void Lamp(SKCanvas canvas, bool isLit)
    {
        var glass = Shapes.Path("M256 282 L244 172 Q320 150 396 172 L384 282 Z");
        if (isLit)
            Brush.Fade(canvas, glass, [Colours.Hex("#ffb24e"), Colours.Hex("#fff3c0"), Colours.Hex("#ffffff"), Colours.Hex("#ffd065")], [0, 0.35f, 0.6f, 1]);
        else
            Brush.Fade(canvas, glass, Colours.Hex("#2c3570"), Colours.Hex("#47569a"), Colours.Hex("#252c60"));
        // 76 and 64 are half the width of the glass at its top and bottom, so the bars lean with
        // its sides. At 0.94 a bar runs from about 391 down to 380, just inside the edge.
        foreach (var x in new[] { -0.94f, -0.5f, 0f, 0.5f, 0.94f })
            Brush.Line(canvas, Shapes.Path($"M{320 + x * 76} 166 L{320 + x * 64} 284"), isLit ? Colours.Hex("#a8603a") : Wall.Shade, 7);
        Brush.Line(canvas, Shapes.Path("M250 222 Q320 236 390 222"), isLit ? Colours.Hex("#a8603a") : Wall.Shade, 5);
        Stone.Roof(canvas, 320, 178, 208, 124, Tiles);
        Brush.Cel(canvas, Shapes.Path("M216 172 Q320 202 424 172 L420 188 Q320 218 220 188 Z"), Brass, 5, 3);
        Brush.Line(canvas, Shapes.Path("M320 60 V22"), Brass.Shade, 6);
        Brush.Fill(canvas, Sky.Star(320, 26, 24, 0.3f), Brass.Flat);
        Brush.Cel(canvas, Shapes.Path($"M222 {Gallery - 18} Q320 {Gallery + 6} 418 {Gallery - 18} L400 {Gallery + 12} Q320 {Gallery + 34} 240 {Gallery + 12} Z"), Wall, 9, 4);
        for (var i = 0; i <= 8; i++)
            Brush.Line(canvas, Shapes.Path($"M{224 + i * 24} {Gallery - 18 + Rail(i)} V{Gallery - 50 + Rail(i)}"), Brass.Shade, 4);
        Brush.Line(canvas, Shapes.Path($"M222 {Gallery - 50} Q320 {Gallery - 26} 418 {Gallery - 50}"), Brass.Flat, 6);

        // Lowers each post by the sag of the floor and the handrail: 0 at posts 0 and 8, 12 at
        // post 4. Both curves have their control point 24 lower, and a quadratic curve reaches
        // half of that in the middle.
        static float Rail(int post) => 12 - MathF.Pow(post - 4, 2) * 0.75f;
    }

    static void Window(SKCanvas canvas, float x, float bottom, float width, float height, bool isLit)
    {
        if (isLit)
        {
            Stone.Window(canvas, x, bottom, width, height, Wall);
            return;
        }
        // The surround grows with the pane's width: for a pane of 24 by 42 it is about 34 wide and
        // 51 high and starts 3 lower, so a rim shows all round.
        Brush.Fill(canvas, Stone.Arch(x, bottom + width * 0.12f, width * 1.42f, height + width * 0.36f, true), Wall.Light);
        Brush.Fill(canvas, Stone.Arch(x, bottom, width, height, true), Colours.Hex("#1f2550"));
        Brush.Line(canvas, Shapes.Path($"M{x} {bottom - height} V{bottom} M{x - width / 2} {bottom - height * 0.45f} H{x + width / 2}"), Wall.Shade, width * 0.09f);
    }

    /// <summary>What stands near the lamp takes on its colour.</summary>
    static void Warmth(SKCanvas canvas)
    {
        Brush.Shine(canvas, 320, 230, 228, Colours.Hex("#ff9a40"), 0.5f);
        Brush.Shine(canvas, 320, 330, 318, Colours.Hex("#ff7a3a"), 0.3f);
    }
}
