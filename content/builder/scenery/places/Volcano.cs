/*
 * Paints a burning mountain with a lava field before it, by day and by night. Both views lay a
 * sky, call Land for the mountain, peaks, shelf and spikes, and finish with Embers. PaintNight
 * sends Land through a colour filter and leaves the sky, the crater's glow and the embers out of
 * it. Seeded Randoms put waves and embers in the same places on each call.
 */
namespace Builder.Scenery;

/// <summary>A basalt shelf under a burning mountain; lava shows where the plates part.</summary>
static class Volcano
{
    static readonly Tone Basalt = new("#a07a88", "#64506c", "#443a58");
    static readonly Tone Rock = new("#ff9a6a", "#5c4360", "#33294a");

    public static void Paint(SKCanvas canvas)
    {
        Sky.Air(canvas, 480, ["#2b1d42", "#6a2c54", "#c94a4a", "#ff9a50"], [0, 0.36f, 0.74f, 1]);
        Brush.Shine(canvas, 480, 150, 420, Colours.Hex("#ff7a3a"), 0.8f);
        var smoke = new Tone("#ff9a6a", "#8a3f5c", "#4f2a50");
        // Smoke comes before Land, so that the mountain's top stands in front of it.
        Puffs.Crown(canvas, [(690, 18, 130, 60), (600, 46, 110, 60), (800, -10, 170, 70), (540, 84, 74, 48), (500, 116, 44, 34)], smoke, 9, 4);
        Puffs.Crown(canvas, [(100, 60, 190, 40), (230, 40, 120, 34)], smoke.Toward("#3a2148", 0.4f), 10, 9);
        Land(canvas);
        Embers(canvas);
    }

    /// <summary>Stone goes dark; what burns stays as bright as it was.</summary>
    public static void PaintNight(SKCanvas canvas)
    {
        Sky.Air(canvas, 480, ["#0c1034", "#2a1c50", "#6a2450", "#d8503c"], [0, 0.4f, 0.78f, 1]);
        Sky.Stars(canvas, 420, 170, 6);
        Brush.Shine(canvas, 480, 150, 460, Colours.Hex("#ff6a30"), 0.9f);
        // Each row gives one channel: red is 1.08 R - 0.5 B, green is 0.96 G - 0.06 R - 0.4 B,
        // blue is 0.72 B, and alpha stays. Blue in a colour pulls it down, so bluish stone darkens
        // while orange holds: basalt (100, 80, 108) becomes about (54, 28, 78), lava (255, 176,
        // 63) about (244, 128, 45).
        using (var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(
            [1.08f, 0, -0.5f, 0, 0, -0.06f, 0.96f, -0.4f, 0, 0, 0, 0, 0.72f, 0, 0, 0, 0, 0, 1, 0]) })
        {
            // Land paints into this layer unfiltered; the filter acts once, when Restore lays the
            // layer over the sky.
            canvas.SaveLayer(dusk);
            Land(canvas);
            canvas.Restore();
        }
        // Mountain has a glow at this spot too, but that one passed through the filter. This one
        // lies on top at full strength.
        Brush.Shine(canvas, 484, 136, 170, Colours.Hex("#ffb050"), 0.9f);
        Embers(canvas);
    }

    /// <summary>
    /// From the back to the front: the haze must lie on the mountain and the peaks, and the shelf
    /// must cover their feet at 480.
    /// </summary>
    static void Land(SKCanvas canvas)
    {
        Mountain(canvas);
        Stone.Peaks(canvas, 480, [(60, 290, 170), (930, 270, 190), (210, 372, 130), (790, 366, 120)], new Tone("#e8705a", "#70395a", "#4a2b50"), 3);
        Brush.Fade(canvas, Shapes.Block(0, 360, 960, 110), [Colours.Hex("#ff9a50", 0), Colours.Hex("#ffb060", 0.75f)]);
        Shelf(canvas);
        Spikes(canvas);
    }

    static void Mountain(SKCanvas canvas)
    {
        var cone = Shapes.Through(130, 480, 250, 360, 330, 290, 400, 190, 430, 132, 462, 146, 500, 138, 534, 128, 560, 180, 640, 280, 720, 350, 850, 480);
        Brush.Fill(canvas, cone, Colours.Hex("#5a3058"));
        // The dark and the lit flank are drawn larger than the cone and trimmed by this clip, so
        // only their inner edges need care.
        Brush.Inside(canvas, cone, () =>
        {
            Brush.Fill(canvas, Shapes.Through(500, 120, 520, 200, 496, 250, 560, 330, 540, 400, 600, 490, 900, 490, 900, 120), Colours.Hex("#3a2248"));
            Brush.Fill(canvas, Shapes.Through(430, 120, 440, 170, 400, 230, 410, 260, 340, 330, 300, 350, 260, 400, 120, 490, 100, 300, 380, 120), Colours.Hex("#96435a"));
        });
        // Lava runs down in one clear stream.
        var lava = Shapes.Path("M436 140 C460 156 500 150 530 136 C534 170 516 184 520 214 C526 250 556 262 552 300 C548 340 586 356 592 400 C596 430 616 450 640 480 H520 C540 440 520 420 500 390 C478 356 508 330 490 296 C474 268 478 240 486 214 C490 196 476 190 468 206 C462 222 452 220 452 200 C452 180 438 168 436 140 Z");
        Brush.Shine(canvas, 510, 260, 220, Colours.Hex("#ff6a30"), 0.7f);
        Brush.Fill(canvas, lava, Colours.Hex("#f0502f"));
        // The stream is filled again, moved by (-9, -5) and clipped to itself, which leaves a
        // redder rim along its right and lower edges.
        Brush.Inside(canvas, lava, () => Brush.Fill(canvas, Shapes.Moved(lava, -9, -5), Colours.Hex("#ffb03f")));
        Brush.Fill(canvas, Shapes.Path("M448 142 C470 154 500 150 522 140 C520 160 508 180 506 212 C504 176 470 180 448 142 Z"), Colours.Hex("#fff0a8"));
        Brush.Shine(canvas, 484, 136, 130, Colours.Hex("#ffd070"), 0.9f);
    }

    static void Shelf(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Path("M-20 452 L120 440 L300 450 L520 438 L720 450 L980 440 V1620 H-20 Z"), [Colours.Hex("#ffd060"), Colours.Hex("#ff9a3c"), Colours.Hex("#ff7030"), Colours.Hex("#f0502f")], [0, 0.2f, 0.6f, 1]);
        // Slow waves of brighter lava.
        var chance = new Random(12);
        for (var i = 0; i < 26; i++)
        {
            // Two draws for each wave, x and then wide. The y steps by 20 from 1080 to 1580, so
            // later waves lie in front; wide is half the length, 70 to 180.
            var (x, y, wide) = (chance.NextSingle() * 960, 1080 + i * 20f, 70 + chance.NextSingle() * 110);
            Brush.Fill(canvas, Shapes.Path($"M{x - wide} {y} C{x - wide * 0.4f} {y - 16} {x + wide * 0.3f} {y - 12} {x + wide} {y + 3} C{x + wide * 0.3f} {y + 5} {x - wide * 0.3f} {y + 12} {x - wide} {y} Z"), Colours.Hex(i % 3 == 0 ? "#ffd24a" : "#ffa83a"));
        }
        // Under the board the cracks have cooled, so that tiles stay readable.
        using (var cool = new SKPaint { Shader = SKShader.CreateRadialGradient(new(480, 780), 560, [Colours.Hex("#3a2646"), Colours.Hex("#4a2a48", 0.9f), Colours.Hex("#7a2c40", 0)], [0, 0.6f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(1, 0.66f, 480, 780)) })
            canvas.DrawRect(0, 440, 960, 1160, cool);
        // Plates lie close under the board and drift apart beyond it.
        Ground.Plates(canvas, 1.25f, 0.55f, 3.8f, Basalt, Colours.Hex("#2b2140"), (x, z) =>
        {
            // How far a point lies outside the board, on the axis where it is farthest out;
            // negative inside it.
            var beyond = Math.Max(Math.Abs(x) - 3.1f, Math.Abs(z) - 2.7f);
            // The gap is 0.07 at the board's edge, 0.29 one unit beyond and held at 0.36 from
            // about 1.3 units on. Inside, the sum falls below zero (-0.52 at the middle), so the
            // lower limit of 0.06 keeps the joints open.
            return Math.Clamp(0.07f + beyond * 0.22f, 0.06f, 0.36f);
        }, 17, 0);
        // A warm band near y = 465 ties the far plates to the haze; it is gone by about 804, and
        // from there the foreground darkens.
        Brush.Fade(canvas, Shapes.Block(0, 430, 960, 1170), [Colours.Hex("#ff9a50", 0), Colours.Hex("#ff9a50", 0.3f), Colours.Hex("#5a2a50", 0), Colours.Hex("#4a1438", 0.34f)], [0, 0.03f, 0.32f, 1]);
    }

    static void Spikes(SKCanvas canvas)
    {
        // Here y is the foot and size the height. Four spikes stand at the back; the other four
        // have their feet at 1600 or lower and frame the front.
        foreach (var (x, y, size) in new[] { (40f, 540f, 190f), (128f, 522f, 96f), (930f, 530f, 210f), (846f, 512f, 90f), (30f, 1600f, 250f), (140f, 1630f, 170f), (935f, 1610f, 270f), (820f, 1640f, 150f) })
        {
            var shape = Shapes.Through(x - size * 0.34f, y, x - size * 0.26f, y - size * 0.42f, x - size * 0.08f, y - size * 0.7f, x + size * 0.02f, y - size, x + size * 0.14f, y - size * 0.6f, x + size * 0.3f, y - size * 0.34f, x + size * 0.38f, y + size * 0.02f, x, y + size * 0.08f);
            // The ink goes first: the fill then covers the inner half of the line and leaves about
            // 3.5 outside the shape.
            Brush.Line(canvas, shape, Palette.Ink, 7);
            Brush.Fill(canvas, shape, Rock.Flat);
            // Shade and light reuse the outline's corners on their own side and leave a strip of
            // the flat colour between them; a changed corner must change here as well.
            Brush.Fill(canvas, Shapes.Through(x + size * 0.02f, y - size, x + size * 0.14f, y - size * 0.6f, x + size * 0.3f, y - size * 0.34f, x + size * 0.38f, y + size * 0.02f, x, y + size * 0.08f, x + size * 0.07f, y - size * 0.3f, x - size * 0.02f, y - size * 0.56f), Rock.Shade);
            Brush.Fill(canvas, Shapes.Through(x - size * 0.34f, y, x - size * 0.26f, y - size * 0.42f, x - size * 0.08f, y - size * 0.7f, x + size * 0.02f, y - size, x - size * 0.03f, y - size * 0.66f, x - size * 0.18f, y - size * 0.38f, x - size * 0.24f, y), Rock.Light);
        }
    }

    static void Embers(SKCanvas canvas)
    {
        var chance = new Random(3);
        for (var i = 0; i < 34; i++)
        {
            // Three draws for each ember, in the order x, y, size. Paint and PaintNight therefore
            // show the same 34 embers, between 60 and 1060 down.
            var (x, y, size) = (chance.NextSingle() * 960, 60 + chance.NextSingle() * 1000, 2.5f + chance.NextSingle() * 4);
            Brush.Shine(canvas, x, y, size * 5, Colours.Hex("#ff7a30"), 0.6f);
            Brush.Fill(canvas, Shapes.Through(x, y - size, x + size * 0.7f, y, x, y + size, x - size * 0.7f, y), Colours.Hex("#ffe08a"));
        }
    }
}
