/*
 * Paints one frame of a ball of lightning from the given moment alone and keeps nothing between
 * calls. Ball first works out all the bolts as lists of bends, then paints them in layers from a
 * wide dark one to a thin white one. Bolt makes the bends, and Band turns them into an outline
 * that tapers.
 */
namespace Builder.Scenery;

/// <summary>A ball of lightning: bolts leap from its heart and never stay.</summary>
static class Electricity
{
    /// <summary>
    /// The moment seeds the generator, so the bolts change with each hundredth and the heart with
    /// each fiftieth, while the same moment gives the same picture.
    /// </summary>
    public static void Ball(SKCanvas canvas, float moment)
    {
        var chance = new Random((int)(moment * 100) + 3);
        var bolts = new List<(SKPoint[] Bends, float Wide)>();
        for (var i = 0; i < 6; i++)
        {
            var angle = (i + chance.NextSingle() * 0.7f) * MathF.Tau / 6;
            var bolt = Bolt(chance, new(0, 0), angle, 72 + chance.NextSingle() * 24);
            bolts.Add((bolt, 1));
            // A thinner branch leaves from bend 3, half way along, and turns off by 0.8 radians to
            // alternating sides.
            bolts.Add((Bolt(chance, bolt[3], angle + (i % 2 == 0 ? 0.8f : -0.8f), 34 + chance.NextSingle() * 12), 0.6f));
        }
        // The bolts are finished before this loop, so that each layer follows the same bends.
        // Painting all of them in one colour before the next lets branches and trunks run
        // together.
        foreach (var (wide, colour) in new[] { (19f, "#1f2c90"), (13f, "#4f9cff"), (8.5f, "#bfe8ff"), (5f, "#ffffff") })
        {
            foreach (var (bends, share) in bolts)
                Brush.Fill(canvas, Band(bends, wide * share), SKColor.Parse(colour));
            Brush.Fill(canvas, Strokes.Burst(12 + wide * 0.7f, 20 + wide, 9, (int)(moment * 50)), SKColor.Parse(colour));
        }
    }

    /// <summary>
    /// Returns seven points that swing to alternating sides by 3 to 13 units. The first does not
    /// swing, so a bolt starts exactly where it is told to.
    /// </summary>
    static SKPoint[] Bolt(Random chance, SKPoint from, float angle, float length)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return [.. Enumerable.Range(0, 7).Select(i =>
        {
            var (along, aside) = (length * i / 6, i is 0 ? 0 : (i % 2 == 0 ? 1 : -1) * (3 + chance.NextSingle() * 10));
            return new SKPoint(from.X + cos * along - sin * aside, from.Y + sin * along + cos * aside);
        })];
    }

    /// <summary>A zigzag that runs out in a point.</summary>
    static SKPath Band(SKPoint[] bends, float wide)
    {
        SKPoint Side(int i, float half)
        {
            var (before, after) = (bends[Math.Max(0, i - 1)], bends[Math.Min(bends.Length - 1, i + 1)]);
            var (x, y) = (after.X - before.X, after.Y - before.Y);
            var length = MathF.Sqrt(x * x + y * y) + 0.01f;
            // With seven bends the divisor is 6.2, so the last one keeps about 3 percent of the
            // width: nearly a point, but not quite zero.
            var part = half * (1 - i / (bends.Length - 0.8f));
            return new(bends[i].X - y / length * part, bends[i].Y + x / length * part);
        }
        var all = Enumerable.Range(0, bends.Length);
        return Shapes.Polygon([.. all.Select(i => Side(i, wide / 2)), .. all.Reverse().Select(i => Side(i, -wide / 2))]);
    }
}
