namespace Game.UI;

/// <summary>Covers scattered points with triangles that are as little pointed as can be.</summary>
public static class Triangulator
{
    /// <summary>The triangle that everything begins with is so much larger than the points' area that it leaves no gaps at their edge.</summary>
    const float Surrounding = 50;

    /// <summary>Three indices a triangle.</summary>
    public static List<int> TriangulatePolygon(IReadOnlyList<Vector2> points)
    {
        var (min, max) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        var (middle, reach) = ((min + max) / 2, Math.Max(max.X - min.X, max.Y - min.Y) * Surrounding);
        Vector2[] all = [.. points, middle + new Vector2(-reach, -reach), middle + new Vector2(0, reach), middle + new Vector2(reach, -reach)];
        List<Triangle> triangles = [new(points.Count, points.Count + 1, points.Count + 2)];
        for (var added = 0; added < points.Count; added++)
        {
            // What holds the point in its circle makes room; the point is joined to the edge of the hole.
            var hit = triangles.FindAll(triangle => triangle.IsInCircle(all, all[added]));
            triangles.RemoveAll(hit.Contains);
            var edges = hit.SelectMany(static triangle => triangle.Edges).ToList();
            triangles.AddRange(edges.Where(edge => edges.Count(edge.IsSame) == 1).Select(edge => new Triangle(edge.From, edge.To, added)));
        }
        return [.. triangles.Where(triangle => Math.Max(triangle.A, Math.Max(triangle.B, triangle.C)) < points.Count).SelectMany(static triangle => (int[])[triangle.A, triangle.B, triangle.C])];
    }

    readonly record struct Edge(int From, int To)
    {
        public bool IsSame(Edge other) => this == other || (From == other.To && To == other.From);
    }

    readonly record struct Triangle(int A, int B, int C)
    {
        public Edge[] Edges => [new(A, B), new(B, C), new(C, A)];

        /// <summary>By the sign of a determinant, which takes the triangle's own sense of turning into account.</summary>
        public bool IsInCircle(Vector2[] points, Vector2 point)
        {
            var (a, b, c) = (From(points[A], point), From(points[B], point), From(points[C], point));
            var turn = (b.X - a.X) * (c.Y - a.Y) - (c.X - a.X) * (b.Y - a.Y);
            var inside = a.Square * (b.X * c.Y - c.X * b.Y) - b.Square * (a.X * c.Y - c.X * a.Y) + c.Square * (a.X * b.Y - b.X * a.Y);
            return inside * Math.Sign(turn) > 0;
        }

        static (double X, double Y, double Square) From(Vector2 corner, Vector2 point)
        {
            var (x, y) = ((double)corner.X - point.X, (double)corner.Y - point.Y);
            return (x, y, x * x + y * y);
        }
    }
}
