/*
 * Paints plates of basalt on lava, a volcano on the horizon around them, and the spikes and vents
 * that stand between. The Land field carries it all out: Floor and Round as drawing methods, the
 * pieces by name, and the places that use those names. Spike draws both the standing pieces and
 * the rocks in Round, while Mountain serves Round alone. The drawings work from back to front, so
 * the order of calls decides what covers what.
 */
namespace Builder.Scenery;

/// <summary>Plates of basalt that drift on the lava below the mountain.</summary>
static class VolcanoLand
{
    static readonly Tone Basalt = new("#a87a90", "#5f4a66", "#3f3050");
    static readonly Tone Rock = new("#ff9a60", "#5a4064", "#33264a");

    /// <summary>
    /// In the group of spikes the smallest, 74 high, is drawn last and so stands in front of the
    /// other two.
    /// </summary>
    public static readonly Land Land = new(Floor, Round,
    [
        new("spike", 170, 230, canvas => Spike(canvas, 0, 205)),
        new("spikes", 220, 170, canvas => { Spike(canvas, -44, 100); Spike(canvas, 36, 140); Spike(canvas, 2, 74); }),
        new("vent", 150, 110, canvas => Vent(canvas)),
    ],
    [
        new("spike", -4.4f, 3.2f), new("spike", 4.5f, 3.3f, 1.1f, true), new("spikes", -3.3f, 3.7f, 0.8f), new("spikes", 3.1f, 3.8f, 0.8f, true), new("vent", -5, 1.2f), new("vent", 5.2f, 0.4f, 1.1f),
        new("spike", -6.3f, -0.6f, 1.1f, true), new("spike", 6.4f, -1.2f, 1.1f), new("spikes", -5, -3.3f, 1.1f), new("spikes", 5.1f, -3.8f, 1.1f, true), new("vent", 4.4f, -5.3f, 1.2f),
        new("spike", -4.8f, -7.8f, 1.2f), new("spike", 4.9f, -8, 1.2f, true), new("spikes", 0, -8.6f, 1.3f),
    ]);

    /// <summary>
    /// The cooled circle goes between lava and plates, so it darkens what shows in the seams but
    /// not the stone. Its gradient ends at alpha 0 on the rim, so that no edge shows.
    /// </summary>
    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#ff7030"));
        Above.Patches(canvas, 120, 0.9f, [Colours.Hex("#ffd24a", 0.75f), Colours.Hex("#ffa83a", 0.8f), Colours.Hex("#f0502f", 0.7f)], 12);
        // Under the board the cracks have cooled, so that tiles stay readable.
        using (var cool = new SKPaint { Shader = SKShader.CreateRadialGradient(SKPoint.Empty, Above.Tile * 5.6f, [Colours.Hex("#3a2646"), Colours.Hex("#4a2a48", 0.92f), Colours.Hex("#7a2c40", 0)], [0, 0.62f, 1], SKShaderTileMode.Clamp) })
            canvas.DrawCircle(0, 0, Above.Tile * 5.6f, cool);
        Above.Plates(canvas, 1.25f, 0.5f, 0, Basalt, Colours.Hex("#2b2140"), (x, z) =>
        {
            // The value is negative inside a box that reaches 3.2 and 2.7 from the middle, and
            // grows outside it. At (0, 0) it is -2.7, and the clamp lifts the result to 0.06; at
            // (4.2, 0) it is 1, which gives 0.20; from about 2.7 on, the result stays at 0.42.
            var beyond = Math.Max(Math.Abs(x) - 3.2f, Math.Abs(z) - 2.7f);
            return Math.Clamp(0.07f + beyond * 0.13f, 0.06f, 0.42f);
        }, 17);
        Above.Glow(canvas, 0, 8, 7, Colours.Hex("#ff9a50"), 0.5f);
        Above.Cracks(canvas, 40, Colours.Hex("#2b2140", 0.7f), 3);
    }

    static void Round(SKCanvas canvas)
    {
        Panorama.Air(canvas, ["#2a1438", "#5a1f48", "#a83a48", "#f0703c", "#ffb060"], [0, 0.3f, 0.58f, 0.84f, 1]);
        var smoke = new Tone("#e8806a", "#7a3a58", "#4a2448");
        Panorama.Around(canvas, () =>
        {
            foreach (var (x, height, wide, seed) in new[] { (1060f, 5.2f, 130f, 4), (1150f, 6, 150f, 15), (1280f, 6.6f, 180f, 9), (820f, 6.4f, 170f, 23), (520f, 5.6f, 190f, 31), (1640f, 5.8f, 200f, 12), (1880f, 6.6f, 170f, 40), (200f, 6.2f, 190f, 8) })
                Puffs.Cloud(canvas, x, Panorama.At(height), wide, wide * 0.26f, smoke, seed);
            Stone.Peaks(canvas, Panorama.At(0.5f), [(720, Panorama.At(1.8f), 80), (820, Panorama.At(1.5f), 60), (1230, Panorama.At(1.7f), 80), (1380, Panorama.At(2.3f), 110), (1620, Panorama.At(2), 100), (1900, Panorama.At(2.6f), 130), (120, Panorama.At(1.9f), 100), (380, Panorama.At(2.5f), 130), (560, Panorama.At(1.8f), 80)], new Tone("#d8604a", "#6a3054", "#45224a"), 6);
            Mountain(canvas, 1024);
        });
        // Haze and lava hills lie between the two calls of Around, because they go over the
        // mountain and have to be covered by the rocks in front.
        Brush.Fade(canvas, Shapes.Block(0, Panorama.At(1.6f), Panorama.Width, 69), [Colours.Hex("#ff9a50", 0), Colours.Hex("#ffb060", 0.75f)]);
        Brush.Fade(canvas, Panorama.Hills(0.34f, 0.05f, 21, 12), [Colours.Hex("#ffe07a"), Colours.Hex("#ff9a3c"), Colours.Hex("#ff7030")]);
        Panorama.Around(canvas, () =>
        {
            var chance = new Random(3);
            for (var x = 10f; x < Panorama.Width; x += 34 + chance.NextSingle() * 70)
            {
                var size = 14 + chance.NextSingle() * 34;
                canvas.Save();
                canvas.Translate(x, Panorama.At(0.22f));
                // Spike draws its outline 6 wide whatever the size. Drawing it at 100 and scaling
                // the canvas shrinks the outline too: a rock of 14 gets a line of 0.84, where
                // passing 14 straight in would keep the full 6.
                canvas.Scale(size / 100);
                Spike(canvas, 0, 100);
                canvas.Restore();
            }
            for (var i = 0; i < 90; i++)
            {
                var (x, y, size) = (chance.NextSingle() * Panorama.Width, Panorama.At(chance.NextSingle() * 6), 1 + chance.NextSingle() * 2);
                Brush.Shine(canvas, x, y, size * 5, Colours.Hex("#ff7a30"), 0.6f);
                Brush.Fill(canvas, Shapes.Through(x, y - size, x + size * 0.7f, y, x, y + size, x - size * 0.7f, y), Colours.Hex("#ffe08a"));
            }
        });
    }

    static void Mountain(SKCanvas canvas, float x)
    {
        canvas.Save();
        canvas.Translate(x, Panorama.At(0.4f));
        canvas.Scale(0.46f);
        // The last transform acts first on a point: (490, 480), the middle of the foot, moves to
        // the origin, is scaled, and lands on x at height 0.4. The left foot at 130 thus ends up
        // 165.6 to the left of x, and the right one at 850 as far to the right.
        canvas.Translate(-490, -480);
        var cone = Shapes.Through(130, 480, 250, 360, 330, 290, 400, 190, 430, 132, 462, 146, 500, 138, 534, 128, 560, 180, 640, 280, 720, 350, 850, 480);
        Brush.Fill(canvas, cone, Colours.Hex("#5a3058"));
        Brush.Inside(canvas, cone, () =>
        {
            Brush.Fill(canvas, Shapes.Through(500, 120, 520, 200, 496, 250, 560, 330, 540, 400, 600, 490, 900, 490, 900, 120), Colours.Hex("#3a2248"));
            Brush.Fill(canvas, Shapes.Through(430, 120, 440, 170, 400, 230, 410, 260, 340, 330, 300, 350, 260, 400, 120, 490, 100, 300, 380, 120), Colours.Hex("#96435a"));
        });
        var lava = Shapes.Path("M436 140 C460 156 500 150 530 136 C534 170 516 184 520 214 C526 250 556 262 552 300 C548 340 586 356 592 400 C596 430 616 450 640 480 H520 C540 440 520 420 500 390 C478 356 508 330 490 296 C474 268 478 240 486 214 C490 196 476 190 468 206 C462 222 452 220 452 200 C452 180 438 168 436 140 Z");
        Brush.Shine(canvas, 510, 260, 220, Colours.Hex("#ff6a30"), 0.7f);
        Brush.Fill(canvas, lava, Colours.Hex("#f0502f"));
        // A copy moved up and to the left, clipped to the lava, leaves a darker rim at the right
        // and below.
        Brush.Inside(canvas, lava, () => Brush.Fill(canvas, Shapes.Moved(lava, -9, -5), Colours.Hex("#ffb03f")));
        Brush.Shine(canvas, 484, 136, 130, Colours.Hex("#ffd070"), 0.9f);
        canvas.Restore();
    }

    /// <summary>
    /// The foot is at y 0 and size is the height; the width comes to 0.72 of it, from -0.34 to 0.38
    /// around x.
    /// </summary>
    static void Spike(SKCanvas canvas, float x, float size)
    {
        var shape = Shapes.Through(x - size * 0.34f, 0, x - size * 0.26f, -size * 0.42f, x - size * 0.08f, -size * 0.7f, x + size * 0.02f, -size, x + size * 0.14f, -size * 0.6f, x + size * 0.3f, -size * 0.34f, x + size * 0.38f, 0, x, size * 0.05f);
        // The line is centred on the edge and the fill comes over its inner half, so 3 of the 6
        // units stay visible.
        Brush.Line(canvas, shape, Palette.Ink, 6);
        Brush.Fill(canvas, shape, Rock.Flat);
        Brush.Fill(canvas, Shapes.Through(x + size * 0.02f, -size, x + size * 0.14f, -size * 0.6f, x + size * 0.3f, -size * 0.34f, x + size * 0.38f, 0, x, size * 0.05f, x + size * 0.07f, -size * 0.3f, x - size * 0.02f, -size * 0.56f), Rock.Shade);
        Brush.Fill(canvas, Shapes.Through(x - size * 0.34f, 0, x - size * 0.26f, -size * 0.42f, x - size * 0.08f, -size * 0.7f, x + size * 0.02f, -size, x - size * 0.03f, -size * 0.66f, x - size * 0.18f, -size * 0.38f, x - size * 0.24f, 0), Rock.Light);
    }

    /// <summary>A small mouth that glows.</summary>
    static void Vent(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, -40, 62, Colours.Hex("#ff7a30"), 0.8f);
        var cone = Shapes.Through(-60, 0, -40, -22, -24, -50, 22, -52, 38, -26, 60, 0, 0, 6);
        Brush.Cel(canvas, cone, Rock, 14, 5, 3, Palette.Ink);
        // Reaching 25 to both sides, the mouth covers the cone's top edge, which runs from -24 to
        // 22.
        Brush.Cel(canvas, Shapes.Oval(0, -50, 25, 9), new("#fff0a8", "#ffb03f", "#f0502f"), 0, 4, 3, Palette.Ink);
        Brush.Fill(canvas, Shapes.Path("M8 -46 C14 -30 4 -20 12 -4 C20 -12 18 -30 20 -46 Z"), Colours.Hex("#ff9a3c"));
    }
}
