/*
 * Paints a wood in fixed colours and hands it out as one Land: a ground, a surround, named
 * drawings and the places where they stand. Floor, Round and the lambdas run when the user of the
 * Land calls them. Round works from far to near, with tints that lean less and less towards Mist.
 * Trunks wraps itself around the ring, while Heaps and Ceiling count on being called inside
 * Panorama.Around. The generators made here have fixed seeds, so the scatter repeats from one
 * painting to the next.
 */
namespace Builder.Scenery;

/// <summary>A mossy clearing in the old wood; trunks stand all around and fade into the mist.</summary>
static class ForestLand
{
    static readonly Tone Bark = new("#c9a878", "#6f5a58", "#40384e");
    static readonly Tone Leaves = new("#bfe070", "#3f9a5c", "#1d5f56");
    static readonly SKColor Ink = SKColor.Parse("#1c3040");
    const string Mist = "#a8e0c0";

    /// <summary>
    /// A place finds its thing by the string alone, so a renamed thing must be renamed in the
    /// second list too; the compiler won't notice a mismatch.
    /// </summary>
    public static readonly Land Land = new(Floor, Round,
    [
        new("giant", 330, 640, canvas => Giant(canvas, 5)),
        new("fern", 210, 130, canvas => Fern(canvas)),
        new("bush", 200, 110, canvas => Puffs.Crown(canvas, [(-28, -26, 46, 32), (28, -20, 40, 24)], Leaves, 9, 5, 3, Ink)),
        new("mushrooms", 90, 80, canvas => { Mushroom(canvas, -14, 0, 30); Mushroom(canvas, 18, 2, 21); }),
    ],
    [
        new("giant", -4.7f, 3.3f), new("giant", 4.9f, 3.2f, 1, true), new("bush", -3.2f, 3.5f), new("bush", 3.3f, 3.6f, 0.9f, true), new("mushrooms", -3.9f, 1.4f), new("mushrooms", 4, 0.2f, 1.1f),
        new("giant", -7, -0.4f, 1.1f, true), new("giant", 7.1f, -0.8f, 1.1f), new("fern", -4.6f, -2.8f, 1.1f), new("fern", 4.8f, -3.1f, 1.1f, true), new("mushrooms", -4.3f, -1.1f, 1.2f), new("mushrooms", 3.9f, -4.3f, 1.3f),
        new("giant", -5.6f, -7.6f, 1.1f), new("giant", 5.4f, -7.8f, 1.1f, true), new("fern", 0.4f, -8.6f, 1.2f), new("bush", -6, 1.8f, 1.1f), new("bush", 6.1f, 1.4f, 1.1f),
    ]);

    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#3d7f5c"));
        Above.Glow(canvas, -0.6f, 2, 9, Colours.Hex("#8fc973"), 0.9f);
        Above.Patches(canvas, 80, 1.6f, [Colours.Hex("#2f7058", 0.4f), Colours.Hex("#3d8560", 0.5f), Colours.Hex("#7aba68", 0.35f)], 5);
        // Sun that fell through the leaves.
        Above.Patches(canvas, 30, 1.1f, [Colours.Hex("#d6ee84", 0.34f)], 41);
        // These are the positions of the first four giants in Land, copied by hand: a giant moved
        // there leaves its shadow behind unless this list follows. The mask brings a negative
        // number into 0 to 255, so x = -7 gives -70 and then 186.
        foreach (var (x, z) in new[] { (-4.7f, 3.3f), (4.9f, 3.2f), (-7f, -0.4f), (7.1f, -0.8f) })
            Above.Shadow(canvas, x, z, 1.5f, Colours.Hex("#1d4a4c", 0.55f), (int)(x * 10) & 255);
        Above.Tufts(canvas, 420, new("#a8d870", "#5fa565", "#2a6a56"), 31);
        var chance = new Random(7);
        for (var i = 0; i < 90; i++)
        {
            // Taking off a half centres the scatter, so leaves lie from -8.5 to 8.5 tiles on both
            // axes. One more draw from the generator in this loop would shift all later leaves.
            var at = Above.Point((chance.NextSingle() - 0.5f) * 17, (chance.NextSingle() - 0.5f) * 17);
            Trees.Leaf(canvas, at.X, at.Y, 13 + chance.NextSingle() * 7, chance.Next(360), new("#e8d070", "#c88a4a", "#94583f"), 0.34f);
        }
    }

    static void Round(SKCanvas canvas)
    {
        Panorama.Air(canvas, ["#1d5a60", "#2c7a78", "#7fcfae", "#e6f6c4", "#a8d890"], [0, 0.34f, 0.66f, 0.88f, 1]);
        Panorama.Around(canvas, () => Brush.Shine(canvas, 940, Panorama.At(2.4f), 260, Colours.Hex("#fff6c0"), 0.9f));
        // Each nearer row of trunks has less mist, thicker and fewer stems and a lower foot: 0.9,
        // 0.7, then 0.45. The heaps painted after a row lie near the height of its feet and cover
        // them.
        Trunks(canvas, 0.8f, 11, 0.9f, 44, 3);
        Panorama.Around(canvas, () => Heaps(canvas, 0.85f, 0.7f, 30, 34, 3));
        Trunks(canvas, 0.6f, 17, 0.7f, 27, 11);
        Panorama.Around(canvas, () => Heaps(canvas, 0.62f, 0.5f, 34, 30, 9));
        Trunks(canvas, 0.36f, 27, 0.45f, 15, 17);
        // Hills starts and ends at the same height, so it closes at the seam without Around. It
        // covers the feet of the nearest trunks.
        Brush.Fade(canvas, Panorama.Hills(0.4f, 0.06f, 17, 12), [Colours.Hex("#8fc973"), Colours.Hex("#5fa565"), Colours.Hex("#4f9460")]);
        Panorama.Around(canvas, () =>
        {
            Heaps(canvas, 0.34f, 0.22f, 26, 22, 21);
            Ceiling(canvas, 6.6f, 0.4f, 100, 7);
            Ceiling(canvas, 7.8f, 0, 130, 21);
            // Each shaft leans right and widens on its way down: the one at 840 is 34 wide at the
            // top and 1.9 * 34 + 10, about 75, at the bottom. Screen can brighten but not darken,
            // and the clear outer colours leave no hard edges.
            foreach (var (x, width, alpha) in new[] { (840f, 34f, 0.28f), (900f, 60f, 0.3f), (1000f, 24f, 0.24f), (1060f, 46f, 0.2f), (300f, 50f, 0.26f), (360f, 26f, 0.2f), (1640f, 54f, 0.26f) })
                Brush.Fade(canvas, Shapes.Through(x, 60, x + width, 60, x + width * 1.9f + 100, 480, x + 90, 480), [Colours.Hex("#fff6c0", 0), Colours.Hex("#fff6c0", alpha), Colours.Hex("#fff6c0", 0)], null, SKBlendMode.Screen);
        });
    }

    /// <summary>
    /// Calls Around itself, so a call from inside another Around would paint the row nine times.
    /// </summary>
    static void Trunks(SKCanvas canvas, float air, float width, float foot, int count, int seed)
    {
        var bark = Bark.Toward(Mist, air);
        Panorama.Around(canvas, () =>
        {
            // Made inside the action because Around runs it three times. With one generator shared
            // by the copies, a trunk cut off at one end of the strip would not match its other
            // half.
            var chance = new Random(seed);
            for (var i = 0; i < count; i++)
            {
                // Each trunk stays between 0.2 and 0.8 of its own slot, so neighbours are at least
                // 0.4 of a slot apart, across the seam too. With 15 trunks a slot is about 137
                // units and the least distance about 55.
                var x = (i + 0.2f + chance.NextSingle() * 0.6f) * Panorama.Width / count;
                var (half, lean, bottom) = (width * (0.4f + chance.NextSingle() * 0.35f), (chance.NextSingle() - 0.5f) * 34, Panorama.At(foot));
                Brush.Cel(canvas, Shapes.Path($"M{x - half * 1.5f} {bottom + 20} C{x - half} {bottom - 30} {x - half + lean} 160 {x - half + lean} -4 H{x + half + lean} C{x + half + lean} 160 {x + half} {bottom - 30} {x + half * 1.6f} {bottom + 20} Z"), bark, half * 0.7f, 2);
            }
        });
    }

    static void Heaps(SKCanvas canvas, float height, float air, float size, int count, int seed)
    {
        var chance = new Random(seed);
        var step = Panorama.Width / count;
        // Heaps sit in the middle of equal steps, which leaves half a step at either end and so an
        // even row across the seam.
        Puffs.Crown(canvas, [.. Enumerable.Range(0, count).Select(i => ((i + 0.5f) * step, Panorama.At(height) + chance.NextSingle() * 8, size * (0.9f + chance.NextSingle() * 0.7f), size * (0.4f + chance.NextSingle() * 0.3f)))], Leaves.Toward(Mist, air), 10, seed);
    }

    static void Ceiling(SKCanvas canvas, float height, float air, float size, int seed)
    {
        var chance = new Random(seed);
        Puffs.Crown(canvas, [.. Enumerable.Range(0, 24).Select(i => ((i + 0.5f) * Panorama.Width / 24, Panorama.At(height + 1 + MathF.Sin(i * 1.3f) * 0.5f), size * (0.8f + chance.NextSingle() * 0.3f), size * (0.6f + chance.NextSingle() * 0.25f)))], Leaves.Toward(Mist, air), 13, seed, air > 0 ? 0 : 2, Colours.Hex("#12383f"));
        // Closes the space above the leaves. The puffs' centres swing between height + 0.5 and
        // height + 1.5, so an edge at height + 1.8 lets them hang out below it.
        Brush.Fill(canvas, Shapes.Block(0, -4, Panorama.Width, Panorama.At(height + 1.8f) + 4), Leaves.Toward(Mist, air).Shade);
    }

    /// <summary>A trunk as wide as a house, with roots like fingers; its crown is out of sight.</summary>
    static void Giant(SKCanvas canvas, int seed)
    {
        // The outline is measured in shares of this. The roots reach from -1.7 * 70 = -119 to 2 *
        // 70 = 140, within the 330 units of width given in Land.
        const float half = 70;
        var trunk = Shapes.Path($"M{-half * 1.7f} -6 C{-half} -50 {-half * 0.8f} -150 {-half * 0.74f} -640 H{half * 0.62f} C{half * 0.6f} -230 {half * 0.7f} -100 {half * 1.1f} -56 C{half * 1.4f} -34 {half * 1.7f} -30 {half * 2} -8 C{half * 1.6f} -10 {half * 1.2f} -8 {half * 0.9f} -20 C{half * 0.9f} 2 {half} 8 {half * 1.1f} 10 C{half * 0.7f} 10 {half * 0.4f} 6 {half * 0.2f} -12 C{-half * 0.2f} 10 {-half * 0.8f} 10 {-half * 1.7f} -6 Z");
        Brush.Cel(canvas, trunk, Bark, half * 0.55f, 6, 3.5f, Ink);
        // Grooves and moss may cross the outline, so they are held inside it. The fade that
        // follows must stay last: DstOut erases what is already painted, and anything added later
        // would keep its full strength at the top.
        Brush.Inside(canvas, trunk, () =>
        {
            var chance = new Random(seed);
            for (var i = 0; i < 16; i++)
            {
                var (left, top) = ((chance.NextSingle() - 0.5f) * half * 1.2f, -600 + chance.NextSingle() * 500);
                Brush.Line(canvas, Shapes.Path($"M{left} {top} q{half * 0.09f} 40 {-half * 0.03f} {60 + i * 4}"), Colours.Hex("#33304a", 0.6f), 4);
            }
            Puffs.Crown(canvas, [(-half * 0.5f, -80, half * 0.5f, 30), (half * 0.1f, -34, half * 0.6f, 26), (-half, -14, half * 0.8f, 34)], Leaves, 9, seed);
        });
        // The air between the trees takes the trunk's upper end.
        Brush.Fade(canvas, Shapes.Block(-170, -660, 340, 240), [SKColors.Black, SKColors.Black.WithAlpha(0)], null, SKBlendMode.DstOut);
    }

    /// <summary>
    /// Nine leaves fan out from -164 to -16 degrees in steps of 18.5, so the fifth points straight
    /// up at -90. Their lengths go 76, 90, 104 and start again, which keeps the edge of the fan
    /// uneven.
    /// </summary>
    static void Fern(SKCanvas canvas)
    {
        for (var i = 0; i < 9; i++)
            Trees.Leaf(canvas, (i - 4) * 3, 0, 76 + i % 3 * 14, -164 + i * 18.5f, new("#7fc070", "#2f8060", "#1a5650"), 0.15f);
    }

    static void Mushroom(SKCanvas canvas, float x, float y, float size)
    {
        // The glow comes first to lie behind the mushroom, and the cap last: its rim at 0.56 of
        // the size hides the top of the stem at 0.7.
        Brush.Shine(canvas, x, y - size * 0.5f, size * 1.7f, Colours.Hex("#4fe0d0"), 0.5f);
        Brush.Cel(canvas, Shapes.Path($"M{x - size * 0.2f} {y} Q{x - size * 0.1f} {y - size * 0.4f} {x - size * 0.16f} {y - size * 0.7f} H{x + size * 0.16f} Q{x + size * 0.1f} {y - size * 0.4f} {x + size * 0.24f} {y} Z"), new("#ffffff", "#d8f2e4", "#86bcc0"), size * 0.12f, 0, 2, Colours.Hex("#1c4a54"));
        Brush.Cel(canvas, Shapes.Path($"M{x - size * 0.62f} {y - size * 0.56f} C{x - size * 0.6f} {y - size * 1.3f} {x + size * 0.6f} {y - size * 1.3f} {x + size * 0.62f} {y - size * 0.56f} Q{x} {y - size * 0.36f} {x - size * 0.62f} {y - size * 0.56f} Z"), new("#d4fff2", "#4fd0c4", "#2a8a9c"), size * 0.2f, size * 0.08f, 2, Colours.Hex("#1c4a54"));
    }
}
