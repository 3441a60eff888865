/*
 * Builds the rectangles and paths that painters stroke and fill; nothing here touches a canvas or
 * keeps state. Each path method returns a new path that belongs to the caller, and the builders
 * are disposed once the path is detached. Diamond and Star only work out corners and leave the
 * closing to Polygon. Path reads SVG data, and Fit makes a moved copy of a path that exists
 * already.
 */
using SkiaSharp;

namespace Builder.Interface;

/// <summary>The outlines of the interface. Corners are hollowed like those of an old ticket; buttons end in a soft point.</summary>
public static class Shapes
{
    /// <summary>
    /// SKRect takes edges, not sizes, hence the sums.
    /// </summary>
    public static SKRect Box(float x, float y, float width, float height) => new(x, y, x + width, y + height);

    /// <summary>
    /// A negative amount makes the box larger. More than half a side turns the edges round: 0 to 20
    /// with 12 gives 12 to 8.
    /// </summary>
    public static SKRect Inset(SKRect box, float by) => new(box.Left + by, box.Top + by, box.Right - by, box.Bottom - by);

    /// <summary>
    /// A radius of 0 gives a plain rectangle as a path, which other painters use for fades over a
    /// whole box.
    /// </summary>
    public static SKPath Round(SKRect box, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(box, radius, radius, SKPathDirection.Clockwise);
        return path.Detach();
    }

    public static SKPath Circle(SKPoint middle, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(middle.X, middle.Y, radius, SKPathDirection.Clockwise);
        return path.Detach();
    }

    /// <summary>A box with hollow corners.</summary>
    public static SKPath Ticket(SKRect box, float hollow)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(box.Left + hollow, box.Top);
        path.LineTo(box.Right - hollow, box.Top);
        // The control point lies inside the box, so the corner bends inwards. With a box of 100 by
        // 40 and a hollow of 8 the curve runs from 92, 0 to 100, 8 and passes 94, 6. The hollow
        // should stay within half the shorter side, or neighbouring corners overlap.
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
        // The small numbers that round shoulders and tips are fixed and do not grow with the box.
        // It should be higher than 14 and wider than twice the point plus 6, or the edges run back
        // over themselves. With 200 by 48 and a point of 20, the top ends at 177, the shoulder at
        // 182, 3 and the slope at 198.5, 20.
        using var path = new SKPathBuilder();
        var middle = box.MidY;
        path.MoveTo(box.Left + point + 3, box.Top);
        path.LineTo(box.Right - point - 3, box.Top);
        path.QuadTo(box.Right - point, box.Top, box.Right - point + 2, box.Top + 3);
        path.LineTo(box.Right - 1.5f, middle - 4);
        // The curve bends towards the edge of the box without touching it: it reaches 0.75 short.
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
    /// Narrow changes only the width: 0.5 makes the diamond half as wide as it is high.
    /// </summary>
    public static SKPath Diamond(SKPoint middle, float radius, float narrow = 1) =>
        Polygon(new(middle.X, middle.Y - radius), new(middle.X + radius * narrow, middle.Y), new(middle.X, middle.Y + radius), new(middle.X - radius * narrow, middle.Y));

    public static SKPath Polygon(params SKPoint[] points)
    {
        using var path = new SKPathBuilder();
        // True closes the outline, so the first point need not be repeated at the end.
        path.AddPoly(points, true);
        return path.Detach();
    }

    public static SKPath Star(SKPoint middle, float radius)
    {
        var points = new SKPoint[10];
        for (var i = 0; i < 10; i++)
        {
            // Steps of 36 degrees, clockwise from the top: sine goes to x and minus cosine to y,
            // so i = 0 is the upper tip.
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 5);
            // Even steps are the five tips, odd ones the notches at half the radius.
            var reach = i % 2 == 0 ? radius : radius * 0.5f;
            points[i] = new(middle.X + sin * reach, middle.Y - cos * reach);
        }
        return Polygon(points);
    }

    /// <summary>
    /// The parser returns null for data it cannot read; throwing here names the bad data instead of
    /// letting a null path travel on.
    /// </summary>
    public static SKPath Path(string data) => SKPath.ParseSvgPathData(data) ?? throw new InvalidDataException("not a path: " + data);

    /// <summary>The path, given in a square or box of its own, moved and scaled into a place.</summary>
    public static SKPath Fit(SKPath path, SKRect from, SKRect to)
    {
        // The smaller ratio keeps the proportions and lets the whole source box fit. From 24 by 24
        // into 48 by 96 the scale is 2.
        var scale = MathF.Min(to.Width / from.Width, to.Height / from.Height);
        // Puts the middle of the source on the middle of the target. In that example the picture
        // fills 24 to 72 of the height, with equal room above and below.
        var matrix = SKMatrix.CreateScaleTranslation(scale, scale, to.MidX - from.MidX * scale, to.MidY - from.MidY * scale);
        var moved = new SKPath();
        path.Transform(matrix, moved);
        return moved;
    }
}
