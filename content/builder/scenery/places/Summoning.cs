/*
 * Paints a moonlit terrace in two stages. PaintUnlit builds the whole place from the sky to the
 * gate posts, and Paint adds Circle, the light of the magic, on top of it. Floor and Circle both
 * draw through Runes.Flat with the same middle and flattening, which keeps the plates and the
 * glowing rings concentric. Seeded Randoms make each call give the same picture.
 */
namespace Builder.Scenery;

/// <summary>A terrace at night: runes glow on the floor under a great moon. Whoever is called appears in the middle.</summary>
static class Summoning
{
    static readonly Tone Masonry = new("#8fa4e8", "#4a5496", "#2c3268");
    /// <summary>
    /// Used for the metal on the gate posts. The star on the cloth, the inner ring and some of the
    /// sparks take Palette.Gold instead, so a change here leaves those alone.
    /// </summary>
    static readonly Tone Gold = new("#fff0b0", "#f0b64a", "#a8683a");
    static readonly SKColor Magic = SKColor.Parse("#3fd0d8");

    public static void Paint(SKCanvas canvas)
    {
        PaintUnlit(canvas);
        Circle(canvas);
    }

    /// <summary>Nobody is being called.</summary>
    public static void PaintUnlit(SKCanvas canvas)
    {
        Sky.Air(canvas, 1000, ["#0f1436", "#232a66", "#4a4a9c", "#8a6ab8"], [0, 0.42f, 0.78f, 1]);
        Sky.Stars(canvas, 900, 130, 11);
        Ribbons(canvas);
        Moon(canvas);
        var cloud = new Tone("#b8a8ec", "#6a62b4", "#3f4088");
        Puffs.Cloud(canvas, 120, 920, 520, 170, cloud, 5);
        Puffs.Cloud(canvas, 860, 930, 560, 210, cloud, 14);
        Stone.Peaks(canvas, 980, [(250, 800, 200), (700, 820, 190), (470, 870, 150)], new Tone("#8a80d0", "#5054a0", "#3a3d80"), 4);
        Floor(canvas);
        Arch(canvas);
    }

    public static void Ribbons(SKCanvas canvas)
    {
        // The y is a base line that the curves swing about. For 300 the band is 180 thick at the
        // left, from 360 to 540, and 80 at the right, from 210 to 290. Screen only brightens, so
        // the bands add up where they cross.
        foreach (var (y, colour, alpha) in new[] { (300f, "#3fd0c8", 0.3f), (390f, "#8a6af0", 0.34f), (470f, "#3fa8e8", 0.22f) })
            Brush.Fade(canvas, Shapes.Path($"M-20 {y + 60} C180 {y - 130} 330 {y + 130} 520 {y} C700 {y - 120} 820 {y + 50} 980 {y - 90} V{y - 10} C840 {y + 190} 700 {y + 10} 540 {y + 150} C340 {y + 270} 200 {y + 40} -20 {y + 240} Z"),
                [Colours.Hex(colour, 0), Colours.Hex(colour, alpha), Colours.Hex(colour, 0)], [0.05f, 0.4f, 1], SKBlendMode.Screen);
    }

    public static void Moon(SKCanvas canvas)
    {
        Brush.Shine(canvas, 480, 560, 560, Colours.Hex("#8a9af8"), 0.8f);
        var moon = Shapes.Oval(480, 560, 232, 232);
        Brush.Fade(canvas, moon, [Colours.Hex("#fffbe6"), Colours.Hex("#e8e0f8"), Colours.Hex("#a8a4e8")]);
        Brush.Inside(canvas, moon, () =>
        {
            foreach (var (x, y, size) in new[] { (400f, 480f, 50f), (560f, 620f, 66f), (520f, 430f, 24f), (380f, 640f, 34f), (610f, 500f, 28f) })
            {
                Brush.Fill(canvas, Shapes.Oval(x, y, size, size), Colours.Hex("#c8c0ec", 0.5f));
                // The lighter oval is moved by 0.12 of the size and shrunk to 0.86, which leaves a
                // darker crescent at the crater's upper left. For size 50 that is a shift of 6 and
                // a radius of 43.
                Brush.Fill(canvas, Shapes.Oval(x + size * 0.12f, y + size * 0.12f, size * 0.86f, size * 0.86f), Colours.Hex("#ddd6f4", 0.7f));
            }
        });
    }

    static void Floor(SKCanvas canvas)
    {
        Brush.Fade(canvas, Shapes.Block(0, 960, 960, 660), [Colours.Hex("#2a2f66"), Colours.Hex("#141838")]);
        // Rings of plates around the middle of the magic, cut off at the terrace's edge.
        Brush.Inside(canvas, Shapes.Block(-20, 966, 1000, 660), () => Runes.Flat(canvas, 480, 1170, 0.36f, () =>
        {
            var chance = new Random(4);
            // Rings run from the outside in, each 90 deep with a joint of 10 to the next: ring 1
            // spans 106 to 196 with 12 plates, ring 11 spans 1106 to 1196 with 52.
            for (var ring = 11; ring >= 1; ring--)
            {
                var (inner, outer, count) = (ring * 100f + 6, ring * 100f + 96, 8 + ring * 4);
                for (var i = 0; i < count; i++)
                {
                    // Odd rings turn by half a plate, so that their joints miss those of the
                    // neighbours. The 4f / outer is an angle worth 4 units of arc at the outer
                    // edge and makes the gap between plates. Ring 1, plate 0: from 0.262 + 0.020
                    // to 0.785 - 0.020.
                    var (from, to) = ((i + ring % 2 * 0.5f) * MathF.Tau / count + 4f / outer, (i + 1 + ring % 2 * 0.5f) * MathF.Tau / count - 4f / outer);
                    SKPoint At(float angle, float far) => new(MathF.Cos(angle) * far, MathF.Sin(angle) * far);
                    var middle = (from + to) / 2;
                    // The extra middle points bend the long sides, as straight ones would show as
                    // corners on the inner rings.
                    var plate = Shapes.Polygon(At(from, inner), At(middle, inner), At(to, inner), At(to, outer), At(middle, outer * 1.004f), At(from, outer));
                    var colour = Colours.Mix(Colours.Hex("#434c92"), Colours.Hex("#333a78"), chance.NextSingle());
                    // The share of dark grows with the ring, from 0.09 to 0.99; a twelfth ring
                    // would pass 1.
                    Brush.Cel(canvas, plate, new(Colours.Hex("#6470c0"), Colours.Mix(colour, Colours.Hex("#171b40"), ring * 0.09f), colour), 0, 4);
                }
            }
        }));
        // Laid after the plates, this kerb covers the line at 966 where the floor is clipped.
        Brush.Cel(canvas, Shapes.Block(-20, 944, 1000, 22), Masonry, 0, 5, 3);
        Brush.Fill(canvas, Shapes.Block(-20, 966, 1000, 14), Colours.Hex("#232858"));
    }

    /// <summary>Two gate posts with ravens of stone; their lanterns frame the middle.</summary>
    static void Arch(SKCanvas canvas)
    {
        foreach (var (x, right) in new[] { (92f, false), (868f, true) })
        {
            Stone.Pillar(canvas, x, 420, 1100, 96, Masonry, 3.5f, whole: true);
            foreach (var y in new[] { 560f, 930f })
                Brush.Cel(canvas, Shapes.Block(x - 55, y, 110, 16, 3), Gold, 5, 3, 3);
            Ravens.Perched(canvas, x, 404, 132, new("#a8bcff", "#3f4890", "#282e62"), right, 3.5f);
            Brush.Cel(canvas, Shapes.Path($"M{x - 30} 600 H{x + 30} V780 L{x} 812 L{x - 30} 780 Z"), new("#8a6ae0", "#5a40a8", "#382a78"), 8, 3, 3);
            Brush.Fill(canvas, Sky.Star(x, 680, 24, 0.34f), Palette.Gold);
            // Mirrors the bracket and the lantern: the left post at 92 hangs its light at 200, the
            // right one at 868 hangs its own at 760, both 280 from the middle.
            var inward = right ? -1 : 1;
            // The same path twice, 8 wide in ink and then 4 wide in gold, leaves an outline of 2
            // on either side. Change both paths together.
            Brush.Line(canvas, Shapes.Path($"M{x + inward * 48} 470 h{inward * 60} v24"), Palette.Ink, 8);
            Brush.Line(canvas, Shapes.Path($"M{x + inward * 48} 470 h{inward * 60} v24"), Gold.Flat, 4);
            Sky.Lantern(canvas, x + inward * 108, 548, 46);
        }
    }

    /// <summary>
    /// The curtains end lower the nearer they stand to the middle, as the front of a flattened ring
    /// would: at x = 480 the foot is 1260, at 300 it is 1219.5, at 180 it is 1192.5. The sum is
    /// meant for places within 400 of the middle, the ring's radius.
    /// </summary>
    static void Circle(SKCanvas canvas)
    {
        Brush.Shine(canvas, 480, 1170, 560, Magic, 0.75f, 0.42f);
        Runes.Flat(canvas, 480, 1170, 0.36f, () =>
        {
            Runes.Ring(canvas, 400, Magic);
            Runes.Ring(canvas, 168, Palette.Gold, 0.9f, 8, 22);
        });
        // Light stands on the ring: thin curtains whose sides fade.
        foreach (var (x, width, top, alpha) in new[] { (480f, 300f, 300f, 0.5f), (300f, 90f, 640f, 0.34f), (660f, 90f, 640f, 0.34f), (180f, 60f, 760f, 0.3f), (780f, 60f, 760f, 0.3f), (400f, 60f, 480f, 0.3f), (560f, 60f, 480f, 0.3f) })
            Curtain(canvas, x, width, top, 1170 + 90 * (1 - Math.Abs(x - 480) / 400), alpha);
        var chance = new Random(2);
        for (var i = 0; i < 40; i++)
        {
            // Three draws for each spark, in the order x, y, size. They fall between 120 and 840
            // across and 640 and 1240 down; 14 of the 40 are gold.
            var (x, y, size) = (120 + chance.NextSingle() * 720, 640 + chance.NextSingle() * 600, 4 + chance.NextSingle() * 9);
            Brush.Shine(canvas, x, y, size * 2.6f, i % 3 == 0 ? Palette.Gold : Magic, 0.7f);
            Brush.Fill(canvas, Sky.Star(x, y, size, 0.2f), Colours.Hex(i % 3 == 0 ? "#fff2c0" : "#d8fffa"));
        }
        Brush.Fade(canvas, Shapes.Block(0, 1300, 960, 300), [Colours.Hex("#0f1230", 0), Colours.Hex("#0f1230", 0.8f)]);
    }

    static void Curtain(SKCanvas canvas, float x, float width, float top, float bottom, float alpha)
    {
        // The strip needs a layer of its own, because the DstIn fade below multiplies what is
        // already there by its alpha; without the layer it would eat into the picture behind.
        // Restore then lays the finished strip down with Screen.
        canvas.SaveLayer(new SKRect(x - width, top, x + width, bottom), new SKPaint { BlendMode = SKBlendMode.Screen });
        var strip = Shapes.Block(x - width / 2, top, width, bottom - top);
        Brush.Fade(canvas, strip, [Colours.Hex("#8ff4f0", 0), Colours.Hex("#c8fff8", alpha), Colours.Hex("#8ff4f0", 0)], null, SKBlendMode.SrcOver, true);
        // The mask hides the top, lets about half through at mid height (120 of 255), all of it at
        // 0.9, and nothing at the very foot.
        Brush.Fade(canvas, strip, [SKColors.Transparent, SKColors.Black.WithAlpha(120), SKColors.Black, SKColors.Transparent], [0, 0.5f, 0.9f, 1], SKBlendMode.DstIn);
        canvas.Restore();
    }
}
