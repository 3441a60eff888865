namespace Game.Framework;

/// <summary>A square of the battle map, a direction or an offset.</summary>
public readonly record struct Point(int x, int y)
{
    public static Point operator +(Point a, Point b) => new(a.x + b.x, a.y + b.y);

    public static Point operator -(Point a, Point b) => new(a.x - b.x, a.y - b.y);

    public static Point operator *(Point point, int factor) => new(point.x * factor, point.y * factor);

    /// <summary>One step in the main direction: the larger axis becomes 1 or -1, the other 0 unless both are equal.</summary>
    public Point Normalize()
    {
        var most = System.Math.Max(System.Math.Abs(x), System.Math.Abs(y));
        return most == 0 ? default : new Point(x / most, y / most);
    }

    /// <summary>The squared distance: only its order matters to the rules.</summary>
    public static int Distance(Point a, Point b) => (a.x - b.x) * (a.x - b.x) + (a.y - b.y) * (a.y - b.y);
}
