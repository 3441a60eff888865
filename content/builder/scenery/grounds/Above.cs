/*
 * Paints parts of a ground seen from above: base colour, glows, patches, plants, shadows, plates
 * and cracks. Callers give places in tile sizes, and Point turns them into canvas units, with z
 * upwards. Scattering methods make their own Random from the seed, so the same arguments repeat
 * the same choices, and one method does not disturb another. Within a method the order of draws
 * from Random is part of the picture: one call more or less changes what follows. Later calls
 * paint over earlier ones, so Fill belongs at the start.
 */
namespace Builder.Scenery;

/// <summary>The ground as a raven sees it: x goes right, z up.</summary>
static class Above
{
    /// <summary>Units that a tile size takes.</summary>
    public const float Tile = 64;

    /// <summary>The ground reaches this far on every side, in tile sizes.</summary>
    public const float Reach = 12;

    /// <summary>
    /// The sign of z flips because y grows downwards on the canvas: (1, 2) becomes (64, -128).
    /// </summary>
    public static SKPoint Point(float x, float z) => new(x * Tile, -z * Tile);

    /// <summary>
    /// Reaches 2 units past the ground on each side, from -770 to 770, so no bare line is left at
    /// the border.
    /// </summary>
    public static void Fill(SKCanvas canvas, SKColor colour) => Brush.Fill(canvas, Shapes.Block(-Reach * Tile - 2, -Reach * Tile - 2, Reach * Tile * 2 + 4, Reach * Tile * 2 + 4), colour);

    /// <summary>Something large that grows softly from a point outwards.</summary>
    public static void Glow(SKCanvas canvas, float x, float z, float size, SKColor colour, float strength = 1)
    {
        var at = Point(x, z);
        Brush.Shine(canvas, at.X, at.Y, size * Tile, colour, strength);
    }

    /// <summary>Large calm spots, with an edge like grass or moss. They lie flat, so that they look right from every side.</summary>
    public static void Patches(SKCanvas canvas, int count, float size, SKColor[] colours, int seed)
    {
        var chance = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var at = Point((chance.NextSingle() - 0.5f) * Reach * 2, (chance.NextSingle() - 0.5f) * Reach * 2);
            // Widths run from 0.6 to 1.6 times size, and heights from 0.55 to 0.75 of the width.
            var wide = Tile * size * (0.6f + chance.NextSingle());
            Brush.Fill(canvas, Puffs.Edge(at.X, at.Y, wide, wide * (0.55f + chance.NextSingle() * 0.2f), 17, chance.Next(), 0.22f), colours[chance.Next(colours.Length)]);
        }
    }

    /// <summary>Blades in small fans: a few on the board, many around it.</summary>
    public static void Tufts(SKCanvas canvas, int count, Tone tone, int seed)
    {
        var chance = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (x, z) = ((chance.NextSingle() - 0.5f) * 18, (chance.NextSingle() - 0.5f) * 18);
            // Where Ground.Free holds, three of four tufts are dropped on average, so count is an
            // upper limit. Next(4) is only drawn in those places.
            if (Ground.Free(x, z) && chance.Next(4) > 0)
                continue;
            var at = Point(x, z);
            Ground.Tuft(canvas, at.X, at.Y, Tile * (0.15f + chance.NextSingle() * 0.12f), chance.Next(3) == 0 ? tone.Light : tone.Shade, chance.Next());
        }
    }

    /// <summary>Groups of flowers with five petals, outside the board.</summary>
    public static void Flowers(SKCanvas canvas, int groups, SKColor[] colours, int seed)
    {
        var chance = new Random(seed);
        for (var group = 0; group < groups; group++)
        {
            // Subtracting 0.6 instead of 0.5 moves the groups towards lower z, from -9.6 to 6.4.
            var (groupX, groupZ) = ((chance.NextSingle() - 0.5f) * 17, (chance.NextSingle() - 0.6f) * 16);
            for (var i = 0; i < 7; i++)
            {
                var (x, z) = (groupX + (chance.NextSingle() - 0.5f) * 1.2f, groupZ + (chance.NextSingle() - 0.5f) * 1.1f);
                // Tested for each flower and not for the group, so a group at the border keeps the
                // flowers that fall outside.
                if (Ground.Free(x, z))
                    continue;
                var (at, size) = (Point(x, z), Tile * 0.06f);
                Brush.Fill(canvas, Shapes.Oval(at.X + 2, at.Y + size * 1.3f, size * 1.3f, size * 0.8f), Colours.Hex("#1f5a4a", 0.5f));
                // 1.257 is about a fifth of a full turn, and -1.57 puts the first petal at the
                // top. The colour follows the flower's index, so a group mixes the given colours,
                // of which there must be at least one.
                Brush.Fill(canvas, Shapes.Ovals(Enumerable.Range(0, 5).Select(p => (at.X + MathF.Cos(p * 1.257f - 1.57f) * size * 0.8f, at.Y + MathF.Sin(p * 1.257f - 1.57f) * size * 0.8f, size * 0.58f, size * 0.58f))), colours[i % colours.Length]);
                Brush.Fill(canvas, Shapes.Oval(at.X, at.Y, size * 0.36f, size * 0.36f), Palette.Gold);
            }
        }
    }

    /// <summary>Shade under something that stands there.</summary>
    public static void Shadow(SKCanvas canvas, float x, float z, float width, SKColor colour, int seed)
    {
        var at = Point(x, z);
        // The shade lies a little to the right and below its owner, by 0.2 and 0.1 of the width.
        Brush.Fill(canvas, Puffs.Edge(at.X + width * Tile * 0.2f, at.Y + width * Tile * 0.1f, width * Tile, width * Tile * 0.62f, 15, seed, 0.24f), colour);
    }

    /// <summary>A band that follows its points, such as a path or a stream.</summary>
    public static SKPath Band(float width, params (float X, float Z)[] points)
    {
        // At least one point is needed. Inner points only pull the curve, which runs through the
        // middles between them and so has no corners: for a, b, c, d it bends by b to the middle
        // of b and c, by c to the middle of c and d, then goes straight to d. Two points give a
        // straight band.
        using var line = new SKPathBuilder();
        line.MoveTo(Point(points[0].X, points[0].Z));
        for (var i = 1; i < points.Length - 1; i++)
        {
            var (at, next) = (Point(points[i].X, points[i].Z), Point(points[i + 1].X, points[i + 1].Z));
            line.QuadTo(at, new SKPoint((at.X + next.X) / 2, (at.Y + next.Y) / 2));
        }
        line.LineTo(Point(points[^1].X, points[^1].Z));
        using var pen = new SKPaint { IsStroke = true, StrokeWidth = width * Tile, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        using var centre = line.Detach();
        // Returns the outline of the stroke, not its centre line, so that the caller can fill it
        // or clip with it.
        return pen.GetFillPath(centre);
    }

    /// <summary>Plates with a lit edge, in straight rows or shaken; the gap between them may differ from place to place.</summary>
    public static void Plates(SKCanvas canvas, float size, float jitter, float bond, Tone tone, SKColor joint, Func<float, float, float> gap, int seed)
    {
        var chance = new Random(seed);
        // Three plates more than the ground needs, so that shaken or shifted rows still cover its
        // border: size 1 gives 27 plates, 13.5 to each side.
        var count = (int)(Reach * 2 / size) + 3;
        var corners = new SKPoint[count + 1, count + 1];
        for (var i = 0; i <= count; i++)
            for (var j = 0; j <= count; j++)
                corners[i, j] = new((i - count / 2f) * size + (chance.NextSingle() - 0.5f) * jitter, (j - count / 2f) * size + (chance.NextSingle() - 0.5f) * jitter);
        for (var j = 0; j < count; j++)
            for (var i = 0; i < count; i++)
            {
                SKPoint[] plate = [corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]];
                // Odd rows shift by this part of a plate; a bond of 0.5 looks like brickwork.
                var aside = j % 2 * bond * size;
                var (x, z) = (plate.Average(corner => corner.X) + aside, plate.Average(corner => corner.Y));
                // The gap is asked for at the plate's centre and must stay smaller than size, or
                // the plate shrinks to nothing or turns over. A gap of 0.1 at size 1 scales the
                // plate to 0.9, half of the gap on each side.
                var shrink = 1 - gap(x, z) / size;
                var shape = Shapes.Soft(Shapes.Polygon([.. plate.Select(corner => Point(x + (corner.X + aside - x) * shrink, z + (corner.Y - z) * shrink))]), Tile * 0.07f);
                var shade = chance.NextSingle();
                // At most 0.18 of the way to the shade or light tone, so plates differ only
                // slightly.
                var colour = Colours.Mix(tone.Flat, shade < 0.5f ? tone.Shade : tone.Light, Math.Abs(shade - 0.5f) * 0.36f);
                Brush.Fill(canvas, Shapes.Moved(shape, 0, 4), joint);
                Brush.Fill(canvas, shape, Colours.Mix(colour, tone.Light, 0.55f));
                // The plate is already filled with the lit tone. The same shape moved right and
                // down, kept inside the plate, leaves that tone as a thin edge at the upper left.
                Brush.Inside(canvas, shape, () => Brush.Fill(canvas, Shapes.Moved(shape, 2.4f, 3.4f), colour));
            }
    }

    /// <summary>Thin branching cracks.</summary>
    public static void Cracks(SKCanvas canvas, int count, SKColor colour, int seed)
    {
        var chance = new Random(seed);
        for (var crack = 0; crack < count; crack++)
        {
            var (startX, startZ) = ((chance.NextSingle() - 0.5f) * 18, (chance.NextSingle() - 0.5f) * 18);
            for (var branch = 0; branch < 3; branch++)
            {
                // Three branches leave one start about a third of a turn apart, each turned by up
                // to 1 radian more.
                var (x, z, angle) = (startX, startZ, branch * 2.1f + chance.NextSingle());
                for (var i = 0; i < 4; i++)
                {
                    var from = Point(x, z);
                    angle += (chance.NextSingle() - 0.5f) * 1.3f;
                    (x, z) = (x + MathF.Cos(angle) * 0.22f, z + MathF.Sin(angle) * 0.22f);
                    var to = Point(x, z);
                    // The line thins from 3.4 to 1 over four pieces of 0.22, so a branch reaches
                    // at most 0.88 tiles.
                    Brush.Line(canvas, Shapes.Through(from.X, from.Y, to.X, to.Y), colour, 3.4f - i * 0.8f);
                }
            }
        }
    }
}
