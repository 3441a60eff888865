/*
 * Lays a grid over a drawing row by row and makes two triangles of each square that holds a drawn
 * pixel, numbering corners only when a triangle first needs them.
 */
using System.Numerics;

namespace Builder.Skeletons;

/// <summary>A grid of points over a drawing, without the squares in which nothing is drawn.</summary>
sealed record PieceMesh(Vector2[] Points, ushort[] Triangles)
{
    /// <param name="alphaAt">How much is drawn at a point, counted from the lower left corner.</param>
    public static PieceMesh Over(Vector2 size, Vector2 cell, Func<int, int, byte> alphaAt)
    {
        // Rounds to whole squares, then stretches them to fit: a width of 95 with cells of 40
        // gives 2 columns, each 47.5 wide.
        var columns = Math.Max(1, (int)MathF.Round(size.X / cell.X));
        var rows = Math.Max(1, (int)MathF.Round(size.Y / cell.Y));
        var step = size / new Vector2(columns, rows);
        var points = new List<Vector2>();
        var known = new Dictionary<(int, int), ushort>();
        var triangles = new List<ushort>();
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                if (!HasDrawing(step * new Vector2(column, row), step))
                    continue;
                var (low, left, high, right) = (PointAt(column, row), PointAt(column, row + 1), PointAt(column + 1, row + 1), PointAt(column + 1, row));
                triangles.AddRange([low, left, high, low, high, right]);
            }
        return new PieceMesh([.. points], [.. triangles]);

        ushort PointAt(int column, int row)
        {
            // Neighbouring squares share a corner's index, so its point is stored once.
            if (!known.TryGetValue((column, row), out var index))
            {
                known[(column, row)] = index = (ushort)points.Count;
                points.Add(step * new Vector2(column, row));
            }
            return index;
        }

        bool HasDrawing(Vector2 from, Vector2 size)
        {
            // Starts at the pixel that the edge cuts, so neighbours both look at it: with steps of
            // 47.5 the first square reads 0 to 47, the second 47 to 94.
            for (var y = (int)from.Y; y < from.Y + size.Y; y++)
                for (var x = (int)from.X; x < from.X + size.X; x++)
                    if (alphaAt(x, y) > 0)
                        return true;
            return false;
        }
    }
}
