namespace Builder.Characters;

/// <summary>What makes hair of a large picture: fine strands that run from the whorl over the skull, and the ring of light across them.</summary>
static class Strands
{
    public static void Draw(Ink ink, Tone tone)
    {
        for (var strand = 0; strand < 34; strand++)
        {
            var (across, chance) = (strand / 33f, Chance(strand));
            ink.Flat(Curve.Brush(Flow(across, 0.1f + chance * 0.3f, 0.72f + chance * 0.3f), 1.2f + 2.2f * Chance(strand + 50), 0, 0), tone.Shade.WithAlpha((byte)(90 + 110 * chance)));
        }
        // the light is widest where the skull bends towards it; its edges are the tips of strands
        for (var strand = 0; strand < 26; strand++)
        {
            var across = 0.08f + strand / 25f * 0.82f;
            if (across is > 0.6f and < 0.68f)
                continue;
            var strength = MathF.Sin(MathF.PI * MathF.Min(1, across * 1.12f));
            var (up, down) = (strength * (0.03f + 0.07f * Chance(strand + 9)), strength * (0.04f + 0.13f * Chance(strand + 31)));
            ink.Flat(Splinter(across, 0.5f - up, 0.5f + down, 0.036f), tone.Light);
        }
    }

    /// <summary>Thinner and thicker strands along a long lock.</summary>
    public static void Beside(Ink ink, SKPath spine, Tone tone)
    {
        ink.Flat(Curve.Brush(spine.Moved(-15, 6), 2.4f, 0, 0), tone.Shade);
        ink.Flat(Curve.Brush(spine.Moved(-9, -10), 4.5f, 0, 0), tone.Light.WithAlpha(120));
        ink.Flat(Curve.Brush(spine.Moved(19, 10), 1.8f, 0, 0), Palette.Ink.WithAlpha(120));
    }

    /// <summary>A piece of the way from the whorl down to the hair's edge.</summary>
    static SKPath Flow(float across, float from, float to) =>
        Curve.Smooth([.. Enumerable.Range(0, 6).Select(step => On(across, from + (to - from) * step / 5))], false);

    /// <summary>A pointed piece of light that follows the strands; a row of them makes a jagged band.</summary>
    static SKPath Splinter(float across, float from, float to, float half)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([On(across, from), On(across + half, 0.5f), On(across, to), On(across - half, 0.5f)], true);
        return builder.Detach();
    }

    /// <summary>Across goes from the left temple (0) over the forehead to the right one (1), down from the whorl (0) to the hair's edge (1).</summary>
    static SKPoint On(float across, float down)
    {
        var side = across * 2 - 1;
        var middle = 1 - side * side;
        var (start, bend, end) = (new SKPoint(12 + side * 12, -122), new SKPoint(4 + side * 112, -140 + middle * 50), new SKPoint(side * 110, 60 - middle * 30));
        var (one, two, three) = ((1 - down) * (1 - down), 2 * down * (1 - down), down * down);
        return new SKPoint(start.X * one + bend.X * two + end.X * three, start.Y * one + bend.Y * two + end.Y * three);
    }

    /// <summary>Always the same number between 0 and 1 for the same seed: drawings don't change.</summary>
    static float Chance(int seed) => MathF.Abs(MathF.Sin(seed * 12.9898f) * 43758.547f) % 1;
}
