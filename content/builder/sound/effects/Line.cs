/*
 * Points chained by To form a path; At glides between neighbours and holds the last value
 * afterwards.
 */
namespace Builder.Sound;

/// <summary>A value that moves over time, as the ear counts: in equal ratios.</summary>
public sealed class Line(double start)
{
    readonly List<(double Time, double Value)> points = [(0, start)];

    public static implicit operator Line(double value) => new(value);

    /// <summary>
    /// Seconds count from the previous point, and the same line is changed and returned.
    /// </summary>
    public Line To(double value, double seconds)
    {
        points.Add((points[^1].Time + seconds, value));
        return this;
    }

    public double At(double time)
    {
        for (var i = 1; i < points.Count; i++)
        {
            // Halfway from 100 to 400 gives 200, not 250, so values must be above zero.
            var ((begin, from), (end, to)) = (points[i - 1], points[i]);
            if (time < end)
                return from * Math.Pow(to / from, (time - begin) / (end - begin));
        }
        return points[^1].Value;
    }
}
