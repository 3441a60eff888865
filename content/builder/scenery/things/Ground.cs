/*
 * Paints the layers of a battle's floor: plates, patches, grass, flowers and cracks. Places are
 * given on the ground as x and z; BattleView.Point turns them into canvas points and
 * BattleView.Size gives the scale at that depth. Each painter seeds its own Random, so equal
 * arguments repeat the picture, but an added or dropped random call changes everything drawn after
 * it. Free marks the fighting area, where Tufts thins the grass and Flowers leaves gaps; the other
 * painters do not ask it.
 */
namespace Builder.Scenery;

/// <summary>The ground of battles, seen by the battle camera, and what stands on it.</summary>
static class Ground
{
    /// <summary>Where figures fight: scenery keeps this free.</summary>
    public static bool Free(float x, float z) => Math.Abs(x) < 3.3f && Math.Abs(z) < 2.8f;

    /// <summary>Stone plates with a visible edge; the gap may differ from place to place.</summary>
    public static void Plates(SKCanvas canvas, float size, float jitter, float farthest, Tone tone, SKColor edge, Func<float, float, float> gap, int seed, float shifted = 0.5f)
    {
        // Size is the side of a plate on the ground and must be above zero. With 1.5 there are 8 +
        // 2 columns and 8 + 2 rows, the rows running from the farthest z towards the viewer.
        var chance = new Random(seed);
        var (columns, rows) = ((int)(12 / size) + 2, (int)(13 / size) + 2);
        // One more corner than plates each way, because neighbours share corners. The Y of these
        // points holds the ground's z.
        var corners = new SKPoint[columns + 1, rows + 1];
        // Odd rows move sideways by a part of a plate: with size 1, 14 columns and no jitter, i =
        // 7 gives x = 0 in even rows and 0.5 in odd ones when shifted is 0.5. Row 0 gets no jitter
        // in z, which keeps the far edge straight.
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++)
                corners[i, j] = new((i - columns / 2f + j % 2 * shifted) * size + (chance.NextSingle() - 0.5f) * jitter, farthest - j * size + (j == 0 ? 0 : (chance.NextSingle() - 0.5f) * jitter));
        for (var j = 0; j < rows; j++)
            for (var i = 0; i < columns; i++)
            {
                // When rows are shifted, the corners below belong to the next row's offset, so a
                // plate takes x from its upper corners and one common z from the row below.
                // Unshifted plates use the four shared corners as they are.
                SKPoint[] plate = shifted > 0
                    ? [corners[i, j], corners[i + 1, j], Follow(corners[i + 1, j + 1], corners[i, j + 1], corners[i + 1, j], j), Follow(corners[i, j + 1], corners[i, j + 1], corners[i, j], j)]
                    : [corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]];
                var (x, z) = (plate.Average(corner => corner.X), plate.Average(corner => corner.Y));
                // The gap is asked once, at the plate's centre, and pulls all corners towards it:
                // a gap of 0.1 at size 1 leaves 0.9 of the plate. It must stay below size, or the
                // plate vanishes or turns over.
                var shrink = 1 - gap(x, z) / size;
                // The same outline at any height: at 0 it is the edge, at 0.05 the top, and what
                // the top leaves uncovered shows as the plate's side.
                SKPath At(float height) => Shapes.Soft(Shapes.Polygon([.. plate.Select(corner => BattleView.Point(x + (corner.X - x) * shrink, z + (corner.Y - z) * shrink, height))]), BattleView.Size(z) * 0.07f);
                var shade = chance.NextSingle();
                // Half of the plates lean to the shade and half to the light, by at most 0.5 *
                // 0.36 = 0.18. A draw of 0.1 mixes in 0.144 of the shade.
                var colour = Colours.Mix(tone.Flat, shade < 0.5f ? tone.Shade : tone.Light, Math.Abs(shade - 0.5f) * 0.36f);
                Brush.Fill(canvas, At(0), edge);
                var top = At(0.05f);
                Brush.Fill(canvas, top, Colours.Mix(colour, tone.Light, 0.55f));
                // The main colour is moved right and down inside the top, leaving a lighter rim at
                // the upper left.
                Brush.Inside(canvas, top, () => Brush.Fill(canvas, Shapes.Moved(top, 2.4f, 3.4f), colour));
            }
        // In a running bond, plates are straight boxes: the lower corners follow the upper ones.
        SKPoint Follow(SKPoint lower, SKPoint line, SKPoint upper, int row) => new(upper.X, line.Y);
    }

    /// <summary>Large calm spots of another green, with an edge like grass.</summary>
    public static void Patches(SKCanvas canvas, int count, float farthest, SKColor[] colours, int seed)
    {
        var chance = new Random(seed);
        // Even steps from far to near, so nearer spots cover farther ones: farthest 9 and count 4
        // give z = 9, 5, 1 and -3.
        foreach (var z in Enumerable.Range(0, count).Select(i => farthest - i * (farthest + 7) / count))
        {
            var at = BattleView.Point((chance.NextSingle() - 0.5f) * 9, z);
            var wide = BattleView.Size(z) * (0.8f + chance.NextSingle() * 1.3f);
            Brush.Fill(canvas, Puffs.Edge(at.X, at.Y, wide, wide * 0.42f, 17, chance.Next(), 0.22f), colours[chance.Next(colours.Length)]);
        }
    }

    /// <summary>Grass blades in small fans, fewer where figures stand.</summary>
    public static void Tufts(SKCanvas canvas, int count, float farthest, Tone tone, int seed)
    {
        var chance = new Random(seed);
        // Sorting reads all places before the first tuft is drawn, so their random numbers come
        // first. Far to near lets nearer blades cover farther ones.
        var places = Enumerable.Range(0, count).Select(_ => (X: (chance.NextSingle() - 0.5f) * 9.4f, Z: farthest - chance.NextSingle() * (farthest + 7))).OrderByDescending(place => place.Z);
        foreach (var (x, z) in places)
        {
            // Three of four tufts in the fighting area are dropped. The number is drawn only
            // there, so changing Free also changes the tufts that follow.
            if (Free(x, z) && chance.Next(4) > 0)
                continue;
            var at = BattleView.Point(x, z);
            Tuft(canvas, at.X, at.Y, BattleView.Size(z) * (0.13f + chance.NextSingle() * 0.1f), chance.Next(3) == 0 ? tone.Light : tone.Shade, chance.Next());
        }
    }

    /// <summary>
    /// Takes canvas units, not ground ones; (x, y) is the foot of the fan.
    /// </summary>
    public static void Tuft(SKCanvas canvas, float x, float y, float size, SKColor colour, int seed)
    {
        var chance = new Random(seed);
        Brush.Fill(canvas, Shapes.Build(path =>
        {
            for (var i = -2; i <= 2; i++)
            {
                // The middle blade is 1.15 of size high, the outermost 0.67; tips spread more than
                // feet, which opens the fan.
                var tip = new SKPoint(x + i * size * 0.42f + size * 0.2f * (chance.NextSingle() - 0.5f), y - size * (1.15f - Math.Abs(i) * 0.24f));
                path.MoveTo(x + i * size * 0.16f - size * 0.09f, y);
                path.QuadTo(x + i * size * 0.2f - size * 0.05f, y - size * 0.6f, tip.X, tip.Y);
                path.QuadTo(x + i * size * 0.24f + size * 0.1f, y - size * 0.5f, x + i * size * 0.16f + size * 0.1f, y);
                path.Close();
            }
        }), colour);
    }

    /// <summary>Small groups of flowers with five petals, outside the board.</summary>
    public static void Flowers(SKCanvas canvas, (float X, float Z)[] groups, SKColor[] colours, int seed)
    {
        var chance = new Random(seed);
        foreach (var (groupX, groupZ) in groups)
            for (var i = 0; i < 7; i++)
            {
                var (x, z) = (groupX + (chance.NextSingle() - 0.5f) * 1.1f, groupZ + (chance.NextSingle() - 0.5f) * 0.9f);
                // The place is drawn before this test, so a skipped flower does not move the
                // others.
                if (Free(x, z))
                    continue;
                var at = BattleView.Point(x, z);
                var size = BattleView.Size(z) * 0.055f;
                Brush.Fill(canvas, Shapes.Oval(at.X + 2, at.Y + size * 1.3f, size * 1.3f, size * 0.6f), Colours.Hex("#1f5a4a", 0.5f));
                // Five petals 1.257 radians, or 72 degrees, apart, the first pointing up.
                Brush.Fill(canvas, Shapes.Ovals(Enumerable.Range(0, 5).Select(p => (at.X + MathF.Cos(p * 1.257f - 1.57f) * size * 0.8f, at.Y + MathF.Sin(p * 1.257f - 1.57f) * size * 0.65f, size * 0.58f, size * 0.5f))), colours[i % colours.Length]);
                Brush.Fill(canvas, Shapes.Oval(at.X, at.Y, size * 0.36f, size * 0.3f), Palette.Gold);
            }
    }

    /// <summary>Thin branching cracks.</summary>
    public static void Cracks(SKCanvas canvas, (float X, float Z)[] places, SKColor colour, int seed)
    {
        var chance = new Random(seed);
        foreach (var (startX, startZ) in places)
            for (var branch = 0; branch < 3; branch++)
            {
                // Three branches leave each place about 120 degrees apart, each turned further by
                // up to one radian.
                var (x, z, angle) = (startX, startZ, branch * 2.1f + chance.NextSingle());
                for (var i = 0; i < 4; i++)
                {
                    var from = BattleView.Point(x, z);
                    angle += (chance.NextSingle() - 0.5f) * 1.3f;
                    (x, z) = (x + MathF.Cos(angle) * 0.2f, z + MathF.Sin(angle) * 0.2f);
                    var to = BattleView.Point(x, z);
                    // Each of the four steps starts where the last ended, and the line thins from
                    // 4.4 to 1.4.
                    Brush.Line(canvas, Shapes.Through(from.X, from.Y, to.X, to.Y), colour, 4.4f - i);
                }
            }
    }
}
