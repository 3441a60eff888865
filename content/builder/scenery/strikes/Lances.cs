/*
 * Draws thrusts, jets, beams, bolts and flames that run from the origin to the right. Each effect
 * defines a local Layer function and hands it to Force.Paint, which calls it three times, for the
 * whole shape and two smaller ones inside it. Layer must therefore give the same shape at each
 * size, only slimmer and mostly shorter. Some effects play once over a moment, while others take a
 * step and repeat after four, except Bolt, whose strokes differ. Burn and Blade build outlines for
 * several of them.
 */
namespace Builder.Scenery;

/// <summary>What shoots along a line, in a field of 400 x 100 whose left edge's middle it leaves.</summary>
static class Lances
{
    /// <summary>A thrust: its tail follows its point, and it splits into two hairs.</summary>
    public static void Thrust(SKCanvas canvas, float moment)
    {
        // The head has its window up to 0.2 and the tail starts only at 0.3, so the thrust stands
        // at full length in between. The power holds the tail back at first: halfway, 0.5 becomes
        // 0.33, or about 125 of 380.
        var (head, tail, split) = (390 * Time.Out(moment, 0, 0.2f), 380 * MathF.Pow(Time.Even(moment, 0.3f, 1), 1.6f), Time.Out(moment, 0.45f, 1));
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            var thin = (1 - 0.8f * split) * size;
            // Both halves start at offset 0 and part as split grows, up to 15 each way, so the
            // change from one blade to two makes no jump.
            foreach (var side in split > 0 ? new[] { -1f, 1f } : [0f])
                all.AddPath(Blade(tail + 14 * (1 - size), head - 26 * (1 - size), side * 15 * split, 27 * thin, 0.7f));
            // A side hair is dropped once the tail comes within 60 of its head; as it starts 50
            // past the tail, it is never shorter than 10.
            foreach (var (y, late) in new[] { (-33f, 0.1f), (35f, 0.16f) })
                if (Time.Out(moment, late, late + 0.3f) is > 0.1f and var way && way * 330 > tail + 60)
                    all.AddPath(Blade(tail + 50, way * 330, y, 6 * thin, 0.6f));
            return all.Detach();
        }
        Force.Air.Paint(canvas, Layer, 4 * (1 - 0.6f * split), 0.68f, 0.4f);
    }

    /// <summary>A jet with burning edges, which flickers and then sinks into itself.</summary>
    public static void Jet(SKCanvas canvas, float moment) =>
        Burn(canvas, 392 * Time.Out(moment, 0, 0.2f), 1 - 0.9f * MathF.Pow(Time.Even(moment, 0.35f, 1), 1.3f), moment * 23);

    /// <summary>The same jet at full strength; the fourth step leads to the first.</summary>
    public static void Surge(SKCanvas canvas, int step) => Burn(canvas, 392, 1.06f, step * MathF.Tau / 4);

    /// <summary>
    /// Builds the outline as one loop: out from the root along negative y, through the tip, and
    /// back along positive y. The phase only enters a cosine, so a full turn of it brings the same
    /// shape back.
    /// </summary>
    static void Burn(SKCanvas canvas, float reach, float thin, float phase)
    {
        SKPath Layer(float size)
        {
            const int steps = 9;
            var points = new List<SKPoint> { new(4, 0) };
            for (var side = -1; side <= 1; side += 2)
                for (var i = 0; i < steps; i++)
                {
                    var part = (side < 0 ? i + 0.5f : steps - i - 0.5f) / steps;
                    var jag = 1 + 0.28f * (i % 2 == 0 ? 1 : -1) * MathF.Cos(phase + i + side);
                    // The half width is 41 at most before thin and jag: it swells over the first
                    // fifth of the length, then narrows to the tip. At part 0.5 it is 41 * 0.66,
                    // about 27.
                    points.Add(new(part * reach * (0.8f + 0.2f * size), side * 41 * thin * size * MathF.Pow(1 - part, 0.6f) * MathF.Min(1, part * 5) * jag));
                    // The tip belongs to neither side and is added once, between the way out and
                    // the way back.
                    if (side < 0 && i == steps - 1)
                        points.Add(new(reach * (0.78f + 0.22f * size), 0));
                }
            return Shapes.Soft(Shapes.Polygon([.. points]), 16);
        }
        Force.Energy.Paint(canvas, Layer, 4.5f * (0.4f + 0.6f * thin), 0.7f, 0.42f);
    }

    /// <summary>A steady beam whose edge runs along it and whose far end lies open; the fourth step leads to the first.</summary>
    public static void Beam(SKCanvas canvas, int step)
    {
        SKPath Layer(float size)
        {
            const int steps = 40;
            var points = new List<SKPoint>();
            for (var side = -1; side <= 1; side += 2)
                for (var i = 0; i <= steps; i++)
                {
                    var part = (side < 0 ? i : steps - i) / (float)steps;
                    // Four steps shift the first wave by one full turn and the second by three, so
                    // the loop closes. Subtracting the step makes both run away from the root.
                    var wave = MathF.Sin(part * MathF.Tau * 3 - step * MathF.Tau / 4 + side) + 0.5f * MathF.Sin(part * MathF.Tau * 5 - step * MathF.Tau / 4 * 3);
                    // The end at 420 lies past the field's 400, which keeps its closing contour
                    // out of the picture. The root opens from a point to full width within the
                    // first fourteenth.
                    points.Add(new(part * 420, side * size * (33 + 5.5f * wave) * MathF.Min(1, MathF.Sqrt(part * 14))));
                }
            return Shapes.Polygon([.. points]);
        }
        Force.Energy.Paint(canvas, Layer, 4.5f, 0.74f, 0.44f);
    }

    /// <summary>Lightning that leaps forward and back; every step is another stroke.</summary>
    public static void Bolt(SKCanvas canvas, int step)
    {
        SKPath Layer(float size)
        {
            // Made anew for each layer with the same seed, so that all three layers get the same
            // kinks; a shared one would send the core out of its contour.
            var chance = new Random(7 + step);
            var (upper, lower) = (new List<SKPoint> { new(0, -5 * size) }, new List<SKPoint> { new(0, 5 * size) });
            for (var x = 44 + chance.Next(20); x < 370; x += 62 + chance.Next(24))
            {
                var (y, back, wide) = (chance.Next(-16, 17), 15 + chance.Next(10), 8.5f * size);
                // Each kink adds two points per side, the second further left, which makes the
                // leap back. That holds because back is at least 15, more than 1.2 * 8.5 = 10.2.
                upper.AddRange([new(x + wide, y - 15 - wide * 0.4f), new(x - back + wide * 2.2f, y + 8 - wide * 0.6f)]);
                lower.AddRange([new(x - wide * 2.2f, y - 11 + wide * 0.6f), new(x - back - wide, y + 13 + wide * 0.4f)]);
            }
            lower.Reverse();
            return Shapes.Polygon([.. upper, new(396, 0), .. lower]);
        }
        Force.Energy.Paint(canvas, Layer, 3.6f, 0.66f, 0.36f);
    }

    /// <summary>A flame of light that stands broad on its root; the fourth step leads to the first.</summary>
    public static void Pillar(SKCanvas canvas, int step)
    {
        SKPath Layer(float size)
        {
            const int steps = 12;
            var points = new List<SKPoint>();
            for (var side = -1; side <= 1; side += 2)
                for (var i = 0; i <= steps; i++)
                {
                    var part = (side < 0 ? i : steps - i) / (float)steps;
                    var wave = 1 + 0.16f * MathF.Sin(part * 15 - step * MathF.Tau / 4 + side);
                    // The exponential term gives the broad root: the half width is 40 at part 0
                    // but about 20 at 0.5, before the wave. At part 1 both sides meet in a point.
                    points.Add(new(part * 392 * (0.8f + 0.2f * size), side * size * 40 * MathF.Pow(1 - part, 0.55f) * (0.74f + 0.26f * MathF.Exp(-9 * part)) * wave));
                }
            return Shapes.Soft(Shapes.Polygon([.. points]), 12);
        }
        Force.Energy.Paint(canvas, Layer, 4.5f, 0.72f, 0.44f);
    }

    /// <summary>Hairs of light side by side, which shoot off one after another.</summary>
    public static void Hairs(SKCanvas canvas, float moment)
    {
        SKPath Layer(float size)
        {
            using var all = new SKPathBuilder();
            var chance = new Random(4);
            for (var i = 0; i < 7; i++)
            {
                // Drawn before the length test below, so a hair that is left out does not change
                // the random values of the next ones.
                var (y, late, reach) = ((i - 3) * 14f, chance.NextSingle() * 0.24f, 270 + chance.Next(120));
                // A hair's tail is done by late + 0.75, which stays below 0.99, so all hairs are
                // gone before the moment reaches 1.
                var (head, tail) = (reach * Time.Out(moment, late, late + 0.3f), reach * MathF.Pow(Time.Even(moment, late + 0.2f, late + 0.75f), 1.4f));
                if (head > tail + 12)
                    all.AddPath(Blade(tail, head, y, (i % 2 == 0 ? 2.3f : 1.3f) * size, 0.72f));
            }
            return all.Detach();
        }
        Force.Air.Paint(canvas, Layer, 1.1f, 0.7f, 0.5f);
    }

    /// <summary>
    /// Gives a closed sliver, pointed at both ends, where wide is half its thickness and belly the
    /// share of its length at which it is thickest. From 0 to 100 with belly 0.7 that is at 70.
    /// </summary>
    static SKPath Blade(float tail, float head, float y, float wide, float belly)
    {
        var at = tail + (head - tail) * belly;
        return Shapes.Path($"M{tail} {y} Q{at - (head - tail) * 0.2f} {y - wide} {at} {y - wide} Q{at + (head - at) * 0.5f} {y - wide * 0.8f} {head} {y} Q{at + (head - at) * 0.5f} {y + wide * 0.8f} {at} {y + wide} Q{at - (head - tail) * 0.2f} {y + wide} {tail} {y} Z");
    }
}
