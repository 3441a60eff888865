/*
 * Draws plants upwards from a foot or a stalk, with their measures given as shares of one size.
 * Crowns and tiers are built from the back to the front, so later fills hide the ends of earlier
 * ones. Spray gets its picture by calling Leaf several times around one point. Its seed and that
 * of Round make the result repeatable, while Fir and Leaf use no chance.
 */
namespace Builder.Scenery;

/// <summary>Trees, drawn as trunk and crown; leaves that frame a picture.</summary>
static class Trees
{
    /// <summary>
    /// Heaps of leaves as shares of the tree's size, from its foot and with y downwards. At size
    /// 100 the third lies 2 to the left and 120 up, and measures 44 by 28.
    /// </summary>
    static readonly (float X, float Y, float Width, float Height)[] Crown =
        [(-0.34f, -0.98f, 0.4f, 0.26f), (0.3f, -1, 0.42f, 0.27f), (-0.02f, -1.2f, 0.44f, 0.28f), (-0.5f, -0.76f, 0.34f, 0.2f), (0.5f, -0.76f, 0.33f, 0.2f), (0, -0.8f, 0.46f, 0.23f)];

    public static void Round(SKCanvas canvas, float x, float y, float size, Tone leaves, Tone bark, int seed, float ink = 0, SKColor? inkColour = null)
    {
        var trunk = Shapes.Path($"M{x - size * 0.17f} {y} C{x - size * 0.06f} {y - size * 0.1f} {x - size * 0.08f} {y - size * 0.4f} {x - size * 0.18f} {y - size * 0.72f} L{x - size * 0.06f} {y - size * 0.74f} L{x} {y - size * 0.56f} L{x + size * 0.12f} {y - size * 0.76f} L{x + size * 0.2f} {y - size * 0.7f} C{x + size * 0.08f} {y - size * 0.4f} {x + size * 0.06f} {y - size * 0.12f} {x + size * 0.19f} {y + size * 0.01f} Q{x} {y + size * 0.06f} {x - size * 0.17f} {y} Z");
        Brush.Cel(canvas, trunk, bark, size * 0.06f, size * 0.015f, ink, inkColour);
        // The shadow of the crown on the branches. It has to come before the crown, which hides
        // its upper part.
        Brush.Inside(canvas, trunk, () => Brush.Fill(canvas, Shapes.Oval(x + size * 0.04f, y - size * 0.66f, size * 0.4f, size * 0.2f), bark.Shade));
        Puffs.Crown(canvas, [.. Crown.Select(heap => (x + heap.X * size, y + heap.Y * size, heap.Width * size, heap.Height * size))], leaves, 11, seed, ink, inkColour);
    }

    /// <summary>A conifer of hanging tiers.</summary>
    public static void Fir(SKCanvas canvas, float x, float y, float size, Tone leaves, int tiers = 4)
    {
        Brush.Fill(canvas, Shapes.Block(x - size * 0.04f, y - size * 0.2f, size * 0.08f, size * 0.2f), leaves.Shade);
        // From the lowest tier up, so that each one hangs over the one below it.
        for (var i = 0; i < tiers; i++)
        {
            // Four tiers start at 0.12, 0.32, 0.52 and 0.72 of the size above the ground, with
            // half widths from 0.3 down to 0.138.
            var (low, half) = (y - size * (0.12f + i * 0.8f / tiers), size * 0.3f * (1 - i * 0.72f / tiers));
            // A tier is higher than the step to the next one, 0.34 against 0.2 of the size for
            // four tiers, which closes the gaps. The top one ends at about 1.06, a little above
            // size.
            var top = low - size * 1.35f / tiers;
            var tier = Shapes.Path($"M{x} {top} C{x - half * 0.3f} {low - half * 0.7f} {x - half * 0.7f} {low - half * 0.2f} {x - half} {low} L{x - half * 0.6f} {low - half * 0.06f} L{x - half * 0.4f} {low + half * 0.16f} L{x} {low} L{x + half * 0.4f} {low + half * 0.16f} L{x + half * 0.6f} {low - half * 0.06f} L{x + half} {low} C{x + half * 0.7f} {low - half * 0.2f} {x + half * 0.3f} {low - half * 0.7f} {x} {top} Z");
            Brush.Fill(canvas, tier, leaves.Flat);
            Brush.Inside(canvas, tier, () =>
            {
                Brush.Fill(canvas, Shapes.Through(x, top, x + half * 2, top, x + half * 2, low + half, x + half * 0.2f, low + half, x - half * 0.06f, low - half * 0.4f), leaves.Shade);
                Brush.Fill(canvas, Shapes.Path($"M{x} {top} C{x - half * 0.3f} {low - half * 0.7f} {x - half * 0.7f} {low - half * 0.2f} {x - half} {low} L{x - half * 0.5f} {low - half * 0.3f} Z"), leaves.Light);
            });
        }
    }

    /// <summary>A leaf from its stalk to its tip, with a shaded half.</summary>
    public static void Leaf(SKCanvas canvas, float x, float y, float length, float degrees, Tone tone, float width = 0.24f)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // The leaf is drawn along the x axis, so 0 degrees points right and, with y downwards, 90
        // points down.
        canvas.RotateDegrees(degrees);
        Brush.Fill(canvas, Shapes.Path($"M0 0 C{length * 0.25f} {-length * width * 1.3f} {length * 0.7f} {-length * width} {length} 0 C{length * 0.7f} {length * width} {length * 0.25f} {length * width * 1.3f} 0 0 Z"), tone.Flat);
        // Shades the half that is below before turning; for a leaf that points left it ends up
        // above.
        Brush.Fill(canvas, Shapes.Path($"M0 0 Q{length * 0.5f} {length * 0.03f} {length} 0 C{length * 0.7f} {length * width} {length * 0.25f} {length * width * 1.3f} 0 0 Z"), tone.Shade);
        Brush.Line(canvas, Shapes.Path($"M0 0 Q{length * 0.5f} {length * 0.03f} {length * 0.9f} 0"), tone.Light, Math.Max(1, length * 0.018f));
        canvas.Restore();
    }

    /// <summary>A spray of leaves that reaches into the picture from a corner.</summary>
    public static void Spray(SKCanvas canvas, float x, float y, float size, float degrees, Tone tone, int seed)
    {
        const int leaves = 9;
        var chance = new Random(seed);
        // Nine leaves stand 11.1 degrees apart, from -44.4 to 44.4 around the given direction, and
        // chance adds up to 8 more. Lengths go from 0.65 to 1.05 of size.
        for (var i = 0; i < leaves; i++)
            Leaf(canvas, x, y, size * (0.65f + chance.NextSingle() * 0.4f), degrees + (i - (leaves - 1) / 2f) * 100f / leaves + chance.NextSingle() * 8, tone, 0.15f);
    }
}
