using System.Collections.Concurrent;
using System.Globalization;

namespace Builder.Characters;

/// <summary>
/// Paths from a short notation, so that a drawing reads as its points: "x,y" is passed smoothly, "x,y!" is a corner,
/// "x,y*" is a corner from which a hair strand starts, "^0.2" bows the line between two corners by that share of its length.
/// </summary>
static class Curve
{
    readonly record struct Knot(SKPoint At, bool Corner, float Bow);

    static readonly ConcurrentDictionary<(string, bool, float), SKPath> Known = [];

    /// <summary>Stretch lengthens what lies below y = 60, for hair that falls over a tall body.</summary>
    public static SKPath Closed(string text, float stretch = 1) => Read(text, true, stretch);

    public static SKPath Open(string text, float stretch = 1) => Read(text, false, stretch);

    /// <summary>The points marked with a star.</summary>
    public static IEnumerable<SKPoint> Stars(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(word => word.EndsWith('*')).Select(Point);

    /// <summary>A brush line: it swells along the spine and gets thin at both ends; start and end are the widths' shares there.</summary>
    public static SKPath Brush(SKPath spine, float width, float start = 0.1f, float end = 0.1f)
    {
        using var measure = new SKPathMeasure(spine);
        const int Steps = 22;
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        for (var step = 0; step <= Steps; step++)
        {
            var share = step / (float)Steps;
            measure.GetPositionAndTangent(share * measure.Length, out var at, out var way);
            var low = start + (end - start) * share;
            var half = width / 2 * (low + (1 - low) * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * share)), 0.8f));
            left.Add(new(at.X - way.Y * half, at.Y + way.X * half));
            right.Add(new(at.X + way.Y * half, at.Y - way.X * half));
        }
        right.Reverse();
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. left, .. right], true);
        return builder.Detach();
    }

    public static SKPath Brush(string text, float width, float start = 0.1f, float end = 0.1f) => Brush(Open(text), width, start, end);

    /// <summary>A sleeve, a leg or a ribbon: a band along the spine, with half widths spread evenly from its start to its end.</summary>
    public static SKPath Tube(SKPath spine, params float[] halves)
    {
        var (left, right) = Sides(spine, halves);
        right.Reverse();
        return Line([.. left, .. right], true);
    }

    public static SKPath Tube(string spine, params float[] halves) => Tube(Open(spine), halves);

    static SKPath Line(SKPoint[] points, bool closed)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, closed);
        return builder.Detach();
    }

    static (List<SKPoint> Left, List<SKPoint> Right) Sides(SKPath spine, float[] halves)
    {
        using var measure = new SKPathMeasure(spine);
        const int Steps = 140;
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        for (var step = 0; step <= Steps; step++)
        {
            var share = step / (float)Steps;
            measure.GetPositionAndTangent(share * measure.Length, out var at, out var way);
            var place = share * (halves.Length - 1);
            var first = Math.Min((int)place, halves.Length - 2);
            var ease = place - first;
            ease = ease * ease * (3 - 2 * ease);
            var half = halves[first] + (halves[first + 1] - halves[first]) * ease;
            left.Add(new(at.X - way.Y * half, at.Y + way.X * half));
            right.Add(new(at.X + way.Y * half, at.Y - way.X * half));
        }
        return (left, right);
    }

    public static SKPath Smooth(IReadOnlyList<SKPoint> points, bool closed) =>
        Join([.. points.Select(point => new Knot(point, false, 0))], closed);

    /// <summary>Only the outer outline: where bands overlap, pinholes may be left.</summary>
    public static SKPath Solid(this SKPath path)
    {
        using var measure = new SKPathMeasure(path);
        using var outline = new SKPathBuilder();
        var longest = 0f;
        do
        {
            if (measure.Length <= longest)
                continue;
            longest = measure.Length;
            outline.Reset();
            measure.GetSegment(0, longest, outline, true);
            outline.Close();
        }
        while (measure.NextContour())
            ;
        return outline.Detach();
    }

    static SKPath Read(string text, bool closed, float stretch)
    {
        if (Known.TryGetValue((text, closed, stretch), out var known))
            return known;
        var knots = new List<Knot>();
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word[0] == '^')
                knots[^1] = knots[^1] with { Bow = Number(word[1..]) };
            else
                knots.Add(new(Point(word), word[^1] is '!' or '*', 0));
        }
        if (stretch != 1)
            knots = [.. knots.Select(knot => knot.At.Y < 60 ? knot : knot with { At = new(knot.At.X, 60 + (knot.At.Y - 60) * stretch) })];
        return Known.GetOrAdd((text, closed, stretch), Ready(Join(knots, closed)));
    }

    /// <summary>For a path that is kept. It finds out whether it is convex when it is first drawn, and copies that were made before are drawn a shade differently.</summary>
    public static SKPath Ready(SKPath path)
    {
        _ = path.IsConvex;
        return path;
    }

    static SKPath Join(List<Knot> knots, bool closed)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(knots[0].At);
        var last = closed ? knots.Count : knots.Count - 1;
        Knot Knot(int index) => closed ? knots[(index + knots.Count) % knots.Count] : knots[Math.Clamp(index, 0, knots.Count - 1)];
        for (var index = 0; index < last; index++)
        {
            var (from, to) = (Knot(index), Knot(index + 1));
            var way = to.At - from.At;
            if (from.Corner && to.Corner)
            {
                builder.QuadTo(
                    (from.At.X + to.At.X) / 2 + way.Y * from.Bow * 2, (from.At.Y + to.At.Y) / 2 - way.X * from.Bow * 2, to.At.X, to.At.Y);
                continue;
            }
            var reach = way.Length * 0.36f;
            var one = Along(from.At, to.At - Knot(index - 1).At, reach);
            var two = Along(to.At, from.At - Knot(index + 2).At, reach);
            if (from.Corner || (!closed && index == 0))
                one = new((from.At.X + two.X) / 2, (from.At.Y + two.Y) / 2);
            if (to.Corner || (!closed && index == last - 1))
                two = new((to.At.X + one.X) / 2, (to.At.Y + one.Y) / 2);
            builder.CubicTo(one, two, to.At);
        }
        if (closed)
            builder.Close();
        return builder.Detach();
    }

    static SKPoint Along(SKPoint from, SKPoint way, float reach)
    {
        var length = MathF.Max(way.Length, 0.001f);
        return new(from.X + way.X / length * reach, from.Y + way.Y / length * reach);
    }

    static SKPoint Point(string word)
    {
        var comma = word.IndexOf(',');
        return new(Number(word[..comma]), Number(word[(comma + 1)..].TrimEnd('!', '*')));
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
