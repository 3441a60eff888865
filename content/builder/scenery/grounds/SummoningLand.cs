/*
 * Paints a terrace of stone plates at night, the sky around it, and the pieces that stand on it.
 * Everything leaves through the Land field, which holds Floor and Round as drawing methods, a list
 * of pieces by name, and a list of places that refer to those names. The class keeps no state but
 * its colours. Random numbers come from fixed seeds, so the picture stays the same from run to
 * run.
 */
namespace Builder.Scenery;

/// <summary>The terrace of the calling, with its circle under the board and stars all around.</summary>
static class SummoningLand
{
    static readonly Tone Masonry = new("#8fa4e8", "#4a5496", "#2c3268");
    static readonly Tone Gold = new("#fff0b0", "#f0b64a", "#a8683a");
    static readonly SKColor Magic = SKColor.Parse("#3fd0d8");

    /// <summary>
    /// A name in the second list has to match one in the first. The plain 1 is written only where
    /// the flag behind it is needed. The pieces are drawn with their foot at about y 0 and grow
    /// into negative y.
    /// </summary>
    public static readonly Land Land = new(Floor, Round,
    [
        new("post", 180, 460, canvas => Post(canvas)),
        new("crystal", 110, 170, canvas => Crystal(canvas)),
        new("lantern", 150, 145, Lantern),
    ],
    [
        new("post", -3.8f, 3.5f), new("post", 3.8f, 3.5f, 1, true), new("lantern", -2.3f, 3.9f), new("lantern", 2.3f, 3.9f), new("crystal", -4.9f, 1.7f), new("crystal", 5, 1.4f, 1.1f, true),
        new("lantern", -4.5f, -0.6f), new("lantern", 4.5f, -0.9f), new("post", -6.2f, -2.2f), new("post", 6.3f, -2.5f, 1, true), new("crystal", -4.7f, -4, 1.1f), new("crystal", 4.8f, -4.4f, 1.2f, true),
        new("post", -4, -8.2f), new("post", 4, -8.2f, 1, true), new("lantern", 0, -8.7f, 1.2f),
    ]);

    static void Floor(SKCanvas canvas)
    {
        Above.Fill(canvas, Colours.Hex("#1c2150"));
        var chance = new Random(4);
        // Sixteen rings, from 98 plates in the outermost (8 + 15 * 6) to 8 in the middle. One
        // random number is used per plate, so a change of count or order shifts the shades of the
        // plates drawn later.
        for (var ring = 15; ring >= 0; ring--)
        {
            var (inner, outer, count) = (ring * Above.Tile * 1.1f + 3, (ring + 1) * Above.Tile * 1.1f - 3, 8 + ring * 6);
            for (var i = 0; i < count; i++)
            {
                // Odd rings are turned by half a plate, like courses of brick. 3 / outer is an
                // angle, taken off at both ends, which leaves about 6 units between neighbours at
                // the outer edge and less toward the middle.
                var (from, to) = ((i + ring % 2 * 0.5f) * MathF.Tau / count + 3f / outer, (i + 1 + ring % 2 * 0.5f) * MathF.Tau / count - 3f / outer);
                var middle = (from + to) / 2;
                SKPoint At(float angle, float far) => new(MathF.Cos(angle) * far, MathF.Sin(angle) * far);
                var plate = Shapes.Polygon(At(from, inner), At(middle, inner), At(to, inner), At(to, outer), At(middle, outer * 1.004f), At(from, outer));
                var colour = Colours.Mix(Colours.Hex("#4a549c"), Colours.Hex("#363e80"), chance.NextSingle());
                Brush.Cel(canvas, plate, new(Colours.Hex("#6470c0"), Colours.Mix(colour, Colours.Hex("#171b40"), ring * 0.03f), colour), 0, 3);
            }
        }
        Above.Glow(canvas, 0, 0, 5.5f, Magic, 0.5f);
        Runes.Ring(canvas, Above.Tile * 4.6f, Magic);
        Runes.Ring(canvas, Above.Tile * 1.9f, Palette.Gold, 0.7f, 8, 16);
        Above.Glow(canvas, 0, -11, 7, Colours.Hex("#0f1230"), 0.8f);
    }

    static void Round(SKCanvas canvas)
    {
        Panorama.Air(canvas, ["#0f1436", "#1a2052", "#2f3a80", "#4a4a9c", "#8a6ab8"], [0, 0.3f, 0.6f, 0.8f, 1]);
        var cloud = new Tone("#b8a8ec", "#6a62b4", "#3f4088");
        Panorama.Around(canvas, () =>
        {
            // The seed is set inside the callback, so if the callback runs again it draws the very
            // same stars.
            var chance = new Random(11);
            for (var i = 0; i < 420; i++)
            {
                // A power above 1 pulls the values toward 0, the top: 0.5 becomes about 0.41, so
                // the stars thin out toward the horizon.
                var (x, y) = (chance.NextSingle() * Panorama.Width, MathF.Pow(chance.NextSingle(), 1.3f) * Panorama.At(0.8f));
                var size = i % 12 == 0 ? 3 + chance.NextSingle() * 3 : 0.6f + chance.NextSingle() * 0.8f;
                Brush.Fill(canvas, i % 12 == 0 ? Sky.Star(x, y, size) : Shapes.Oval(x, y, size, size), Palette.Paper.WithAlpha((byte)(90 + chance.Next(150))));
            }
            Panorama.Set(canvas, 1024, 3.1f, 0.34f, new(480, 560), Summoning.Moon);
            foreach (var x in new[] { 480f, 1560f, 1900f })
                Panorama.Set(canvas, x, 4.4f, 0.5f, new(480, 390), Ribbons);
            foreach (var (x, height, wide, seed) in new[] { (820f, 0.8f, 200f, 5), (1240f, 0.8f, 220f, 14), (1500f, 1, 190f, 8), (1800f, 0.9f, 230f, 23), (120f, 0.9f, 220f, 31), (500f, 1, 240f, 12) })
                Puffs.Cloud(canvas, x, Panorama.At(height - 0.4f), wide, wide * 0.34f, cloud, seed);
            Stone.Peaks(canvas, Panorama.At(0.2f), [(900, Panorama.At(1.5f), 80), (1130, Panorama.At(1.4f), 80), (1380, Panorama.At(1.8f), 100), (1680, Panorama.At(1.5f), 90), (1960, Panorama.At(1.7f), 100), (300, Panorama.At(1.6f), 100), (660, Panorama.At(1.8f), 110)], new Tone("#8a80d0", "#5054a0", "#3a3d80"), 4);
        });
        Brush.Cel(canvas, Shapes.Block(-4, Panorama.At(0.66f), Panorama.Width + 8, 8), Masonry, 0, 2.5f, 1.6f);
        for (var x = 16f; x < Panorama.Width; x += 32)
            Brush.Cel(canvas, Shapes.Path($"M{x - 4} {Panorama.At(0.47f)} C{x - 9} {Panorama.At(0.3f)} {x - 7} {Panorama.At(0.22f)} {x - 4} {Panorama.At(0.16f)} H{x + 4} C{x + 7} {Panorama.At(0.22f)} {x + 9} {Panorama.At(0.3f)} {x + 4} {Panorama.At(0.47f)} Z"), Masonry, 3, 0, 1.4f);
        // Laid last, it covers the feet of the balusters, which reach down to 0.16, just below its
        // upper edge at 0.17.
        Brush.Cel(canvas, Shapes.Block(-4, Panorama.At(0.17f), Panorama.Width + 8, 10), Masonry, 0, 2.5f, 1.6f);
    }

    /// <summary>They fade to both sides, where the picture ends that they come from.</summary>
    static void Ribbons(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        // Only the alpha counts for the mask: full from 336 to 624 of the 960 units, fading to
        // nothing at both ends.
        using var fade = SKShader.CreateLinearGradient(new(0, 0), new(960, 0), [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent], [0, 0.35f, 0.65f, 1], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        // The ribbons get a layer of their own. DstIn keeps what is there only as far as the mask
        // is opaque, so without the layer it would wipe out the sky as well. On Restore the layer
        // is screened onto the picture, which can only brighten it.
        canvas.SaveLayer(light);
        Summoning.Ribbons(canvas);
        canvas.DrawPaint(mask);
        canvas.Restore();
    }

    static void Lantern(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, -66, 72, Colours.Hex("#ffa040"), 0.6f);
        Brush.Cel(canvas, Shapes.Block(-26, -20, 52, 22, 4), Masonry, 6, 3, 3);
        Sky.Lantern(canvas, 0, -66, 36, glow: 0);
    }

    static void Post(SKCanvas canvas)
    {
        Stone.Pillar(canvas, 0, -300, 0, 58, Masonry, 3.5f, whole: true);
        foreach (var y in new[] { -226f, -62f })
            Brush.Cel(canvas, Shapes.Block(-34, y, 68, 12, 3), Gold, 4, 2, 3);
        Ravens.Perched(canvas, 0, -312, 84, new("#a8bcff", "#3f4890", "#282e62"), false, 3.5f);
        Brush.Cel(canvas, Shapes.Path("M-19 -206 H19 V-106 L0 -88 L-19 -106 Z"), new("#8a6ae0", "#5a40a8", "#382a78"), 6, 3, 3);
        Brush.Fill(canvas, Sky.Star(0, -154, 15, 0.34f), Palette.Gold);
    }

    static void Crystal(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, -70, 60, Magic, 0.8f);
        // The tall one comes last, as its base from -19 to 19 overlaps both neighbours and it has
        // to stand in front.
        foreach (var (x, height, half) in new[] { (-24f, 74f, 13f), (24, 60, 12), (0, 138, 19) })
            Brush.Cel(canvas, Shapes.Through(x - half, 0, x - half, -height * 0.7f, x, -height, x + half, -height * 0.7f, x + half, 0), new("#e0fffc", "#5fd8e0", "#3a7ac8"), half * 0.7f, 3, 2.5f);
    }
}
