/*
 * Builds the outlines that the drawing code fills, strokes and clips with. Most go through Build,
 * which lends a path builder to a callback and detaches the finished path; Diamond, Through and
 * Star work out points and leave the rest to Polygon. Moved and Fit write into a new path, so the
 * one they are given can still be used. y grows downwards, as on the canvas.
 */
namespace Builder.Drawing;

/// <summary>Outlines, as paths.</summary>
static class Shapes
{
    public static SKRect Box(float x, float y, float width, float height) => new(x, y, x + width, y + height);

    /// <summary>
    /// A negative amount widens the box. More than half the width or height would swap its sides.
    /// </summary>
    public static SKRect Inset(SKRect box, float by) => new(box.Left + by, box.Top + by, box.Right - by, box.Bottom - by);

    public static SKPath Round(SKRect box, float radius) => Build(path => path.AddRoundRect(box, radius, radius, SKPathDirection.Clockwise));

    public static SKPath Block(float left, float top, float width, float height, float round = 0) => Round(Box(left, top, width, height), round);

    public static SKPath Circle(SKPoint middle, float radius) => Build(path => path.AddCircle(middle.X, middle.Y, radius, SKPathDirection.Clockwise));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) => Ovals([(x, y, radiusX, radiusY)]);

    /// <summary>Several ovals as one shape.</summary>
    public static SKPath Ovals(IEnumerable<(float X, float Y, float RadiusX, float RadiusY)> ovals) => Build(path =>
    {
        foreach (var (x, y, radiusX, radiusY) in ovals)
            path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
    });

    /// <summary>A box with hollow corners.</summary>
    public static SKPath Ticket(SKRect box, float hollow)
    {
        // Goes clockwise from the top left. Each curve's control point lies inside the box, which
        // is what bends the corner inwards. In a box of 100 x 50 with hollow 10, the top edge runs
        // from 10 to 90 and the curve goes by way of 90, 10 to 100, 10. The hollow must not exceed
        // half the shorter side, or the edges cross.
        using var path = new SKPathBuilder();
        path.MoveTo(box.Left + hollow, box.Top);
        path.LineTo(box.Right - hollow, box.Top);
        path.QuadTo(box.Right - hollow, box.Top + hollow, box.Right, box.Top + hollow);
        path.LineTo(box.Right, box.Bottom - hollow);
        path.QuadTo(box.Right - hollow, box.Bottom - hollow, box.Right - hollow, box.Bottom);
        path.LineTo(box.Left + hollow, box.Bottom);
        path.QuadTo(box.Left + hollow, box.Bottom - hollow, box.Left, box.Bottom - hollow);
        path.LineTo(box.Left, box.Top + hollow);
        path.QuadTo(box.Left + hollow, box.Top + hollow, box.Left + hollow, box.Top);
        path.Close();
        return path.Detach();
    }

    /// <summary>A long box whose ends run out in a soft point.</summary>
    public static SKPath Pointed(SKRect box, float point)
    {
        // point is how far from each end the slope begins: in a box 200 wide with point 20, the
        // top edge runs from 23 to 177. The small numbers that soften the corners are fixed and
        // don't scale, so the box must be at least 14 high and twice point plus 6 wide, or lines
        // run backwards.
        using var path = new SKPathBuilder();
        var middle = box.MidY;
        path.MoveTo(box.Left + point + 3, box.Top);
        path.LineTo(box.Right - point - 3, box.Top);
        path.QuadTo(box.Right - point, box.Top, box.Right - point + 2, box.Top + 3);
        path.LineTo(box.Right - 1.5f, middle - 4);
        // The curve passes halfway between its two ends and this control point, so the tip stops
        // 0.75 short of the box.
        path.QuadTo(box.Right, middle, box.Right - 1.5f, middle + 4);
        path.LineTo(box.Right - point + 2, box.Bottom - 3);
        path.QuadTo(box.Right - point, box.Bottom, box.Right - point - 3, box.Bottom);
        path.LineTo(box.Left + point + 3, box.Bottom);
        path.QuadTo(box.Left + point, box.Bottom, box.Left + point - 2, box.Bottom - 3);
        path.LineTo(box.Left + 1.5f, middle + 4);
        path.QuadTo(box.Left, middle, box.Left + 1.5f, middle - 4);
        path.LineTo(box.Left + point - 2, box.Top + 3);
        path.QuadTo(box.Left + point, box.Top, box.Left + point + 3, box.Top);
        path.Close();
        return path.Detach();
    }

    /// <summary>
    /// narrow scales the width alone: radius 10 and narrow 0.5 give a diamond 20 high and 10 wide.
    /// </summary>
    public static SKPath Diamond(SKPoint middle, float radius, float narrow = 1) =>
        Polygon(new(middle.X, middle.Y - radius), new(middle.X + radius * narrow, middle.Y), new(middle.X, middle.Y + radius), new(middle.X - radius * narrow, middle.Y));

    public static SKPath Polygon(params SKPoint[] points) => Build(path => path.AddPoly(points, true));

    /// <summary>A polygon given as x and y by turns.</summary>
    public static SKPath Through(params float[] numbers) =>
        Polygon(Enumerable.Range(0, numbers.Length / 2).Select(i => new SKPoint(numbers[2 * i], numbers[2 * i + 1])).ToArray());

    public static SKPath Star(SKPoint middle, float radius)
    {
        var points = new SKPoint[10];
        for (var i = 0; i < 10; i++)
        {
            // Steps of 36 degrees, clockwise from the top, because sine goes to x and the cosine
            // is taken from y. Even steps are the tips, odd ones the notches at half the radius.
            // With radius 10, step 0 is 0, -10 and step 1 about 2.9, -4.0 from the middle.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 5);
            var reach = i % 2 == 0 ? radius : radius * 0.5f;
            points[i] = new(middle.X + sin * reach, middle.Y - cos * reach);
        }
        return Polygon(points);
    }

    /// <summary>
    /// The parser answers null for data it can't read; throwing here shows the bad text instead of
    /// failing later in a drawing call.
    /// </summary>
    public static SKPath Path(string data) => SKPath.ParseSvgPathData(data) ?? throw new InvalidDataException("not a path: " + data);

    public static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    /// <summary>The shape with its corners rounded off.</summary>
    public static SKPath Soft(SKPath shape, float radius)
    {
        using var paint = new SKPaint { PathEffect = SKPathEffect.CreateCorner(radius) };
        // Without a result from the effect the given path itself comes back, so the caller can't
        // count on a new object.
        return paint.GetFillPath(shape) ?? shape;
    }

    public static SKPath Moved(this SKPath path, float x, float y)
    {
        var moved = new SKPath();
        path.Transform(SKMatrix.CreateTranslation(x, y), moved);
        return moved;
    }

    /// <summary>The path, given in a square or box of its own, moved and scaled into a place.</summary>
    public static SKPath Fit(SKPath path, SKRect from, SKRect to)
    {
        // The smaller ratio keeps the proportions and lets everything fit: a square of 512 into
        // 100 x 60 is scaled to 60 x 60, with 20 free at the left and right.
        var scale = MathF.Min(to.Width / from.Width, to.Height / from.Height);
        // The scaling works from 0, 0, so the shift is what brings the scaled middle of from onto
        // the middle of to.
        var matrix = SKMatrix.CreateScaleTranslation(scale, scale, to.MidX - from.MidX * scale, to.MidY - from.MidY * scale);
        var moved = new SKPath();
        path.Transform(matrix, moved);
        return moved;
    }
}
