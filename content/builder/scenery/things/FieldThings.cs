/*
 * Paints the things on a battlefield that are not units, each as vector shapes picked by a string
 * number. Painters ties a number to a drawing method and the half width of its shadow; Paint and
 * Stand both look it up there, Paint fitting the thing into a rectangle with its shadow and Stand
 * setting it on the canvas origin without one. The drawing methods share one small coordinate
 * field, where y grows downwards and y = 36 is the floor. They paint back to front, so the order
 * of their calls decides what covers what.
 */
namespace Builder.Scenery;

/// <summary>What stands on a battlefield besides units, by the number of its family and version. Each is drawn in a field of 100 x 100 around the origin and stands at y = 36.</summary>
static class FieldThings
{
    /// <summary>
    /// Inside this class the plain name Ground means this number, not the static class Ground.
    /// </summary>
    const float Ground = 36;

    /// <summary>
    /// Each tone lists its colours from brightest to darkest. The painters share these, and where a
    /// face needs another main colour they take a changed copy by "with".
    /// </summary>
    static readonly Tone Rock = new("#dfe0ec", "#9c9cb8", "#66648c");
    static readonly Tone Planks = new("#f0c48e", "#b97d4e", "#7d4f40");
    static readonly Tone Iron = new("#8d9ad8", "#414d86", "#272f5c");
    static readonly Tone Brass = new("#ffe9a8", "#f0b64a", "#b97a3c");
    static readonly Tone Glass = new("#ffffff", "#a8e4f4", "#5aa6d0");
    static readonly Tone Mist = new("#ecd8ff", "#a97ad8", "#6a459c");

    /// <summary>With the width of their shadows.</summary>
    static readonly Dictionary<string, (Action<SKCanvas> Draw, float Shade)> Painters = new()
    {
        ["7001"] = (Boulder, 42), ["7002"] = (Crate, 40), ["7002_02"] = (Chest, 42), ["7003"] = (Bomb, 36), ["7004"] = (Shards, 40), ["7005"] = (Puddle, 0),
        ["7006"] = (Lamp, 14), ["7008"] = (Rubble, 40), ["7009"] = (Puddle, 0), ["7010"] = (Shards, 40),
        ["7018"] = Rune("#ff6a55"), ["7019"] = Rune("#4fa8ff"), ["7020"] = Rune("#4fd08a"), ["7021"] = Rune("#ffc63c"),
    };

    /// <summary>
    /// The numbers that Paint and Stand accept; a lookup with any other throws
    /// KeyNotFoundException.
    /// </summary>
    public static IEnumerable<string> Numbers => Painters.Keys;

    /// <summary>Those that can be hit, or stand in the way: they move as beings do.</summary>
    public static readonly string[] Standing = ["7001", "7002", "7002_02", "7003"];

    /// <summary>As units they have no element, and most families have one version.</summary>
    public static string CodeOf(string number) => (number.Contains('_') ? number : number + "_01") + "_00";

    /// <summary>
    /// Only the middle and the width of the rectangle count, not its height. Dividing by 110 leaves
    /// 5 units free on either side of the 100 wide field: a rectangle 220 wide gives scale 2, so
    /// the field takes 200 of it.
    /// </summary>
    public static void Paint(SKCanvas canvas, string number, SKRect where)
    {
        var (draw, shade) = Painters[number];
        canvas.Save();
        canvas.Translate(where.MidX, where.MidY);
        canvas.Scale(where.Width / 110);
        // The shadow goes down first so that the thing covers its middle. A shade of 42 gives an
        // oval with radii 42 and about 11 at y = 35; a shade of 0, as for puddles and runes, means
        // no shadow.
        if (shade > 0)
            Brush.Fill(canvas, Shapes.Oval(0, Ground - 1, shade, shade * 0.26f), Palette.Ink.WithAlpha(70));
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>Draws it without its shadow, so many times as large, around the point on which it stands.</summary>
    public static void Stand(SKCanvas canvas, string number, float size)
    {
        // The shift comes after the scale, so it counts in field units: the point (0, 36) lands on
        // the origin at any size, and with size 2 a point at y = -14 lands at -100.
        canvas.Save();
        canvas.Scale(size);
        canvas.Translate(0, -Ground);
        Painters[number].Draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// An uneven eight-cornered stone around (x, y). The seed alone fixes its shape, so it looks
    /// the same each time it is drawn.
    /// </summary>
    static void Stone(SKCanvas canvas, float x, float y, float size, int seed)
    {
        var chance = new Random(seed);
        // ToArray settles the corners once; a lazy sequence would take new random numbers each
        // time it was walked.
        var corners = Enumerable.Range(0, 8).Select(i =>
        {
            // A corner strays at most a quarter step from the middle of its 45 degree sector.
            // Neighbours thus stay at least 22.5 degrees apart and the outline cannot cross
            // itself.
            var (sin, cos) = MathF.SinCos((i + 0.5f + (chance.NextSingle() - 0.5f) * 0.5f) * MathF.Tau / 8);
            return new SKPoint(x + cos * size * (0.92f + chance.NextSingle() * 0.16f), y + sin * size * 0.86f);
        }).ToArray();
        var outline = Shapes.Soft(Shapes.Polygon(corners), size * 0.16f);
        Brush.Cel(canvas, outline, Rock, size * 0.34f, size * 0.09f, 2.6f);
        Brush.Line(canvas, Shapes.Polygon(new(x - size * 0.3f, y - size * 0.5f), new(x - size * 0.05f, y - size * 0.1f), new(x - size * 0.34f, y + size * 0.28f)), Rock.Shade.WithAlpha(120), 1.6f);
    }

    static void Boulder(SKCanvas canvas)
    {
        // The stone reaches down to about 4 + 36 * 0.86 = 35, close to the floor. The green heaps
        // follow it, so they lie over its top.
        Stone(canvas, 0, 4, 36, 5);
        Puffs.Crown(canvas, [(-14, -22, 15, 8), (2, -27, 16, 8)], new("#c8ec8a", "#6fae4e", "#3f7c55"), 7, 4, 1.6f);
    }

    static void Rubble(SKCanvas canvas)
    {
        // Later stones cover earlier ones: the upper one overlaps the two at the sides, and the
        // smallest comes last, in front.
        foreach (var (x, y, size, seed) in new[] { (-18f, 16f, 15f, 3), (20f, 18f, 14f, 9), (2f, -4f, 17f, 7), (-2f, 26f, 11f, 12) })
            Stone(canvas, x, y, size, seed);
    }

    static void Crate(SKCanvas canvas)
    {
        // Top, side and front share the corners (-32, -18), (26, -18) and (26, 36). Move one face
        // and the others must follow, or gaps open between them.
        Brush.Cel(canvas, Shapes.Through(-32, -18, -22, -32, 34, -32, 26, -18), Planks with { Flat = Planks.Light }, 0, 0, 2.6f);
        var front = Shapes.Block(-32, -18, 58, 54, 2);
        Brush.Cel(canvas, Shapes.Through(26, -18, 34, -32, 34, 24, 26, 36), Planks with { Flat = Planks.Shade }, 0, 0, 2.6f);
        Brush.Cel(canvas, front, Planks, 5, 2.5f, 2.6f);
        // Lines at 0 and 18 cut the front, which runs from -18 to 36, into three boards of 18.
        // Invariant keeps the decimal point in the path text under any culture, should a y become
        // fractional.
        foreach (var y in new[] { 0f, 18 })
            Brush.Line(canvas, Shapes.Path(FormattableString.Invariant($"M-31 {y}H25")), Planks.Shade, 2);
        // The brace runs from the upper left corner to the lower right one and is drawn over the
        // board lines.
        Brush.Cel(canvas, Shapes.Through(-32, -18, -22, -18, 26, 26, 26, 36, 16, 36, -32, -8), Planks with { Flat = Planks.Light }, 3, 1, 1.8f);
        // Nails sit 5 units in from both edges of each corner of the front.
        foreach (var (x, y) in new[] { (-27f, -13f), (21f, 31f), (21f, -13f), (-27f, 31f) })
            Brush.Fill(canvas, Shapes.Oval(x, y, 2, 2), Palette.Ink);
    }

    static void Chest(SKCanvas canvas)
    {
        // Lid and body meet at y = 2. The upright straps cross both, the level band from -3 to 5
        // hides the joint, and the lock comes last so that it lies on the band.
        Brush.Cel(canvas, Shapes.Path("M-36 2V-12Q-36 -32 -14 -32H14Q36 -32 36 -12V2Z"), Planks, 6, 3, 2.8f);
        Brush.Cel(canvas, Shapes.Block(-36, 2, 72, 34, 3), Planks with { Flat = Planks.Shade }, 6, 3, 2.8f);
        foreach (var x in new[] { -28f, 18 })
            Brush.Cel(canvas, Shapes.Block(x, -31, 10, 67, 2), Brass, 3, 1.5f, 2);
        Brush.Cel(canvas, Shapes.Block(-37, -3, 74, 8, 2), Brass, 3, 1.5f, 2);
        Brush.Cel(canvas, Shapes.Oval(0, 4, 10, 11), Brass with { Flat = Brass.Light }, 3, 1.5f, 2.4f);
        Brush.Fill(canvas, Shapes.Oval(0, 2, 2.6f, 3.4f), Palette.Ink);
        Brush.Fill(canvas, Shapes.Block(-1.4f, 3, 2.8f, 7, 1), Palette.Ink);
    }

    static void Bomb(SKCanvas canvas)
    {
        // The ball's centre at 8 and its radius of 28 set its lowest point exactly at 36.
        Brush.Cel(canvas, Shapes.Oval(-2, 8, 29, 28), Iron, 9, 4, 2.8f);
        Brush.Cel(canvas, Shapes.Path("M-31 4Q-2 18 27 4L27 13Q-2 27 -30 13Z"), Brass, 3, 1.5f, 2);
        Brush.Cel(canvas, Shapes.Block(-11, -28, 18, 11, 3), Brass, 3, 1.5f, 2.2f);
        // The fuse is one path stroked twice: the narrower light line leaves about 1.5 units of
        // ink visible on either side.
        Brush.Line(canvas, Shapes.Path("M-2 -28Q2 -42 16 -40"), Palette.Ink, 5.5f);
        Brush.Line(canvas, Shapes.Path("M-2 -28Q2 -42 16 -40"), Planks.Light, 2.6f);
        Brush.Shine(canvas, 18, -40, 20, Colours.Hex("#ff9a30"), 1);
        Brush.Fill(canvas, Sky.Star(18, -40, 13, 0.3f), Colours.Hex("#ffcf40"));
        Brush.Fill(canvas, Sky.Star(18, -40, 8, 0.3f), SKColors.White);
        Brush.Fill(canvas, Shapes.Oval(-14, -5, 5, 3.4f), SKColors.White.WithAlpha(200));
    }

    static void Shards(SKCanvas canvas)
    {
        foreach (var (x, high, lean) in new[] { (-24f, 26f, -8f), (18f, 34f, 6f), (-6f, 46f, -3f), (30f, 18f, 8f), (4f, 22f, 3f) })
        {
            // Shards farther from the middle stand a little lower, which bows the row: x = -6
            // gives a foot at about 30.5, x = -24 one at about 31.9. Each lean has the sign of its
            // x, so the tips fan outwards.
            var foot = Ground - 6 + Math.Abs(x) * 0.08f;
            Brush.Cel(canvas, Shapes.Through(x - 9, foot, x + lean, foot - high, x + 9, foot - 3, x + 2, foot + 6), Glass, 4, 2, 2.2f);
        }
    }

    static void Puddle(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, 18, 50, Colours.Hex("#9a5af0"), 0.6f, 0.6f);
        Puffs.Crown(canvas, [(-24, 22, 20, 11), (22, 20, 22, 12), (0, 26, 26, 12), (-4, 12, 18, 11)], Mist, 8, 6, 2);
        foreach (var (x, y, size) in new[] { (-18f, -4f, 5f), (10f, -12f, 7f), (22f, 0f, 4f), (-4f, -26f, 4f) })
        {
            // The dark disc is 1.8 larger all round and is drawn first, so it remains as a rim
            // around the bubble.
            Brush.Fill(canvas, Shapes.Oval(x, y, size + 1.8f, size + 1.8f), Colours.Hex("#3a1a5c"));
            Brush.Fade(canvas, Shapes.Oval(x, y, size, size), Mist.Light, Mist.Flat);
        }
    }

    static void Lamp(SKCanvas canvas)
    {
        Brush.Shine(canvas, 0, Ground - 4, 48, Colours.Hex("#ffd070"), 0.9f, 0.4f);
        Brush.Cel(canvas, Shapes.Path("M-3 36V-34Q-3 -44 8 -44H18V-38H9Q4 -38 4 -32V36Z"), Planks, 3, 1.4f, 2.2f);
        // This glow lies over the post but under the lantern, which hangs below the arm's end at x
        // = 18.
        Brush.Shine(canvas, 18, -18, 31, Colours.Hex("#ffa040"), 0.7f);
        Sky.Lantern(canvas, 18, -18, 15, glow: 0);
    }

    /// <summary>
    /// Gives a table entry for one colour: a drawing that keeps the colour, and a shade of 0, since
    /// a sign on the floor throws no shadow.
    /// </summary>
    static (Action<SKCanvas>, float) Rune(string colour) => (canvas =>
    {
        Brush.Shine(canvas, 0, 16, 50, Colours.Hex(colour), 0.8f, 0.55f);
        // Flattening by 0.5 turns the circle of radius 46 into an oval 23 high to either side of y
        // = 16, so from -7 to 39.
        Runes.Flat(canvas, 0, 16, 0.5f, () =>
        {
            Brush.Fill(canvas, Shapes.Oval(0, 0, 46, 46), Colours.Hex(colour).Darker(0.55f).WithAlpha(190));
            // Eight signs match the eight in Runes, so each appears once, 45 degrees apart.
            Runes.Ring(canvas, 46, Colours.Hex(colour), 1, 8);
        });
    }, 0);
}
