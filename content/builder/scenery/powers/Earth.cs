/*
 * Paints ground, rock and rope, and each public method is a picture of its own that needs no other
 * call before it. They work in a field from -100 to 100 with y downwards, and lay down ink or
 * shade first and the lit pieces over it. Rough outlines come from Jagged, and Aside gives the
 * cracks their width. Random numbers come from generators with fixed seeds, so a picture is the
 * same at each call, but one more draw in a loop changes what is drawn after it.
 */
namespace Builder.Scenery;

/// <summary>What the ground does when it is struck.</summary>
static class Earth
{
    /// <summary>
    /// Counts both the rows and the slabs in a row, so a slab takes 200 / 10 = 20 units: 18 of
    /// stone and 2 of joint. It has to stay even, or two rows with the same offset would meet where
    /// one field continues below another.
    /// </summary>
    const int SlabsAcross = 10;

    static readonly Tone Rock = new("#e9d6c4", "#a98b82", "#6a5264");

    /// <summary>A floor of broken slabs, seen from above.</summary>
    public static void Floor(SKCanvas canvas)
    {
        // The clip below uses the same corners, seed and roughness with a radius of 94. That gives
        // the same outline a little smaller, and so an even border of ink; other values in one of
        // the two would break it.
        var rim = Jagged(0, 0, 97, 30, 5, 0.09f);
        Brush.Fill(canvas, rim, Palette.Ink);
        Brush.Inside(canvas, Jagged(0, 0, 94, 30, 5, 0.09f), () =>
        {
            Brush.Fill(canvas, Shapes.Oval(0, 0, 120, 120), Rock.Shade);
            var chance = new Random(3);
            // Rings from the outside inwards, each with its count of slabs, its radius and their
            // size. The outermost slabs reach past the rim and are cut by the clip.
            foreach (var (count, radius, size) in new[] { (17, 84f, 19f), (12, 53f, 17f), (6, 24f, 15f), (1, 0f, 13f) })
                for (var i = 0; i < count; i++)
                {
                    var (sin, cos) = MathF.SinCos((i + chance.NextSingle() * 0.3f) * MathF.Tau / count);
                    // The slab's own seed fixes its outline, while the shared generator decides
                    // its place, size and tint.
                    var slab = Jagged(cos * radius, sin * radius, size * (0.9f + chance.NextSingle() * 0.18f), 7, i + count, 0.16f);
                    Brush.Line(canvas, slab, Palette.Ink.WithAlpha(150), 2);
                    Brush.Cel(canvas, slab, Rock.Toward("#7a6a90", chance.NextSingle() * 0.3f), 2.4f, 1.4f);
                }
        });
    }

    /// <summary>Square slabs that fill the whole field, so that several make a street.</summary>
    public static void Paving(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Block(-100, -100, 200, 200), Rock.Shade);
        var chance = new Random(6);
        // Odd rows are shifted by half a slab. There the slab at -1 begins at -109 and the last
        // one at 91, exactly 200 apart, so the halves at the two edges continue each other. In
        // even rows the slab at -1 falls outside the field.
        for (var row = 0; row < SlabsAcross; row++)
            for (var i = -1; i < SlabsAcross; i++)
                Brush.Cel(canvas, Shapes.Block(-99 + (i + row % 2 * 0.5f) * 200 / SlabsAcross, -99 + row * 200f / SlabsAcross, 200f / SlabsAcross - 2, 200f / SlabsAcross - 2, 2.4f),
                    Rock.Toward("#7a6a90", chance.NextSingle() * 0.4f), 1.4f, 0.7f);
    }

    /// <summary>The round boards of a stage.</summary>
    public static void Boards(SKCanvas canvas)
    {
        Brush.Fill(canvas, Shapes.Oval(0, 0, 98, 98), Palette.Ink);
        Brush.Inside(canvas, Shapes.Oval(0, 0, 95, 95), () =>
        {
            var (wood, chance) = (new Tone("#e8b078", "#c08050", "#80503c"), new Random(4));
            Brush.Fill(canvas, Shapes.Block(-100, -100, 200, 200), wood.Shade);
            // Boards are 98 long, one every 100, and each row starts 34 further on until the
            // fourth repeats the first, which keeps the joints apart. The latest start, -122,
            // still lies left of the circle.
            for (var row = 0; row < 10; row++)
                for (var x = -190 + row % 3 * 34; x < 100; x += 100)
                    Brush.Cel(canvas, Shapes.Block(x, -99 + row * 20, 98, 18, 1.5f), wood.Toward("#a86840", chance.NextSingle() * 0.5f), 1.4f, 0.7f);
        });
    }

    /// <summary>The back of a hill that fills the lower part of a view.</summary>
    public static void Hill(SKCanvas canvas)
    {
        Brush.Cel(canvas, Shapes.Path("M-99 99 C-92 -40 -44 -96 0 -96 C44 -96 92 -40 99 99 Z"), new("#b8d878", "#7fae5c", "#4f7a54"), 12, 4, 4, Palette.Ink);
        foreach (var (x, y, size) in new[] { (-30f, -40f, 9f), (24f, -58f, 7f), (48f, 6f, 11f), (-52f, 34f, 12f), (4f, 44f, 10f) })
            Brush.Fill(canvas, Shapes.Oval(x, y, size * 1.6f, size * 0.6f), Colours.Hex("#4f7a54", 0.5f));
    }

    /// <summary>A piece of rope from the upper edge to the lower one; pieces hang together.</summary>
    public static void Rope(SKCanvas canvas)
    {
        // Ink 34 wide under a rope of 24 leaves 5 units of contour on each side.
        Brush.Fill(canvas, Shapes.Block(-17, -100, 34, 200), Palette.Ink);
        Brush.Inside(canvas, Shapes.Block(-12, -100, 24, 200), () =>
        {
            // The distance of 25 goes into the length of 200 exactly eight times, so the lower
            // edge of one piece matches the upper edge of the next. The strands begin above the
            // field and end below it because they slant.
            for (var y = -125; y < 125; y += 25)
                Brush.Cel(canvas, Shapes.Path(FormattableString.Invariant($"M-16 {y + 26} C-10 {y + 4} 10 {y + 20} 16 {y} V{y + 18} C10 {y + 38} -10 {y + 24} -16 {y + 44} Z")), new("#fff0c8", "#e0b878", "#a87848"), 3, 1, 3);
        });
    }

    /// <summary>Cracks that run out from the middle, seen from above.</summary>
    public static void Cracks(SKCanvas canvas)
    {
        var chance = new Random(9);
        // The arrays are needed, not just handy: a lazy sequence would draw new random numbers at
        // each reading, and the two coloured passes below would no longer lie on the same cracks.
        var arms = Enumerable.Range(0, 11).Select(i =>
        {
            var angle = (i + chance.NextSingle() * 0.5f) * MathF.Tau / 11;
            var far = 66 + chance.NextSingle() * 32;
            return Enumerable.Range(0, 6).Select(step =>
            {
                // Each bend strays up to 0.17 radians from the direction of its arm. The first has
                // a distance of zero, so all the arms start in the middle.
                var (sin, cos) = MathF.SinCos(angle + (step == 0 ? 0 : (chance.NextSingle() - 0.5f) * 0.34f));
                return new SKPoint(cos * far * step / 5, sin * far * step / 5);
            }).ToArray();
        }).ToArray();
        // All arms get the light edge before any gets the dark filling, so the dark parts join in
        // the middle. The width falls from full at the first point to zero at the sixth. The
        // second side is reversed to lead the outline back to its start.
        foreach (var (wide, colour) in new[] { (22f, "#e9d6c4"), (15f, "#2a1c30") })
            foreach (var arm in arms)
                Brush.Fill(canvas, Shapes.Polygon([.. arm.Select((at, i) => Aside(arm, i, wide * (1 - i / 5f) / 2)), .. arm.Select((at, i) => Aside(arm, i, -wide * (1 - i / 5f) / 2)).Reverse()]), SKColor.Parse(colour));
    }

    /// <summary>Slabs that burst out of a hole in the ground, whose near edge lies at y = 96.</summary>
    public static void Slabs(SKCanvas canvas)
    {
        // The clip is everything above y = 80 together with the oval of the hole. Slabs may thus
        // rise freely, while their feet, which stand at y = 100, are cut along the near edge of
        // the hole.
        using var above = Shapes.Ovals([(0, 80, 84, 16)]).Op(Shapes.Block(-100, -100, 200, 180), SKPathOp.Union);
        Brush.Inside(canvas, above, () => Rise(canvas));
        // Only the near half of the edge is drawn, since the far half would run across the slabs.
        Brush.Inside(canvas, Shapes.Block(-100, 80, 200, 20), () => Brush.Line(canvas, Shapes.Oval(0, 80, 83, 15), Palette.Ink, 3));
    }

    /// <summary>
    /// Paints the tall slabs first and the short ones in front. It relies on the clip of its caller
    /// to hide the feet.
    /// </summary>
    static void Rise(SKCanvas canvas)
    {
        foreach (var (x, lean, high, wide) in new[] { (-26f, -34f, 112f, 20f), (28f, 36f, 104f, 20f), (0f, 4f, 140f, 22f), (-56f, -36f, 62f, 16f), (58f, 36f, 58f, 16f), (-16f, -10f, 62f, 19f), (20f, 12f, 56f, 19f) })
        {
            // Maps a place on the slab, from -1 to 1 across and 0 to 1 up, to the canvas. The slab
            // leans as it rises and narrows to 55 percent: for the first one, At(0.2, 1) gives
            // (-57.8, -12).
            SKPoint At(float across, float up) => new(x + lean * up + across * wide * (1 - 0.45f * up), 100 - high * up);
            var slab = Shapes.Polygon(At(-1, 0), At(-1.2f, 0.5f), At(-0.7f, 0.92f), At(0.2f, 1), At(1.1f, 0.62f), At(1, 0));
            Brush.Line(canvas, slab, Palette.Ink, 6);
            Brush.Fill(canvas, slab, Rock.Flat);
            // The faces use the corners of the outline again and meet at At(0.25, 0.66). That
            // point has to stay equal in both, or the front shows through between them.
            Brush.Fill(canvas, Shapes.Polygon(At(0.1f, 0), At(0.25f, 0.66f), At(0.2f, 1), At(1.1f, 0.62f), At(1, 0)), Rock.Shade);
            Brush.Fill(canvas, Shapes.Polygon(At(-0.7f, 0.92f), At(0.2f, 1), At(0.25f, 0.66f), At(-0.5f, 0.7f)), Rock.Light);
        }
    }

    /// <summary>Stones in flight.</summary>
    public static void Stones(SKCanvas canvas)
    {
        var chance = new Random(23);
        for (var i = 0; i < 13; i++)
        {
            // The golden angle and the square root spread the stones evenly, from 20 units off the
            // middle out to about 83.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 20 + 66 * MathF.Sqrt(i / 13f);
            Stone(canvas, cos * far, sin * far, 9 + chance.NextSingle() * 8, i);
        }
    }

    /// <summary>A burning rock: fire shows through its cracks.</summary>
    public static void Meteor(SKCanvas canvas)
    {
        var body = Jagged(0, 0, 88, 13, 8, 0.12f);
        Brush.Cel(canvas, body, new("#b98a86", "#6b4a5c", "#3c2a44"), 26, 6, 5, SKColor.Parse("#2a1226"));
        Brush.Inside(canvas, body, () =>
        {
            // The same cracks three times, each thinner and hotter, so the bright core keeps a red
            // edge. The pits come afterwards and cover them.
            foreach (var (wide, colour) in new[] { (9f, "#c8302a"), (5f, "#ff9a2c"), (2f, "#fff0a0") })
                Brush.Line(canvas, Shapes.Path("M-90 -20 L-52 -26 L-30 -4 L-40 30 L-14 62 L-22 96 M-30 -4 L8 -14 L22 -48 L10 -92 M8 -14 L40 12 L34 48 L62 74 M40 12 L92 2"), SKColor.Parse(colour), wide);
            foreach (var (x, y, size) in new[] { (-46f, -58f, 12f), (52f, -34f, 9f), (2f, 28f, 11f) })
                Brush.Cel(canvas, Jagged(x, y, size, 8, 2, 0.1f), new("#4a3348", "#33223a", "#33223a"), 0, 2);
        });
    }

    /// <summary>
    /// Shade and rim grow with the stone, but the last width stays at 2.4 for all sizes.
    /// </summary>
    static void Stone(SKCanvas canvas, float x, float y, float size, int seed) =>
        Brush.Cel(canvas, Jagged(x, y, size, 7, seed, 0.2f), Rock, size * 0.4f, size * 0.16f, 2.4f);

    /// <summary>
    /// Makes a polygon around a centre. Corners move only inwards, so with a radius of 97 and a
    /// roughness of 0.09 they lie between 88.3 and 97. Their angles stray by at most a quarter of a
    /// step, which keeps them in order. The same seed gives the same form at any radius.
    /// </summary>
    static SKPath Jagged(float x, float y, float radius, int corners, int seed, float rough)
    {
        var chance = new Random(seed);
        return Shapes.Polygon([.. Enumerable.Range(0, corners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + (chance.NextSingle() - 0.5f) * 0.5f) * MathF.Tau / corners);
            var far = radius * (1 - rough * chance.NextSingle());
            return new SKPoint(x + cos * far, y + sin * far);
        })]);
    }

    /// <summary>
    /// Moves a point of a line sideways, square to the direction between its neighbours; the sign
    /// picks the side. The ends use themselves as the missing neighbour, and the added 0.01
    /// prevents a division by zero when the neighbours coincide.
    /// </summary>
    static SKPoint Aside(SKPoint[] line, int i, float by)
    {
        var (before, after) = (line[Math.Max(0, i - 1)], line[Math.Min(line.Length - 1, i + 1)]);
        var (x, y) = (after.X - before.X, after.Y - before.Y);
        var length = MathF.Sqrt(x * x + y * y) + 0.01f;
        return new(line[i].X - y / length * by, line[i].Y + x / length * by);
    }
}
