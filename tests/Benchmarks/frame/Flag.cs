/*
 * Builds a grid of 11 by 11 corners and computes each corner's height at a given time, without
 * keeping any state.
 */
using System.Numerics;

namespace Benchmarks;

/// <summary>A grid of 200 triangles that waves: what both the engine and the bare loop deform.</summary>
static class Flag
{
    const int Side = 10;

    public const int Corners = (Side + 1) * (Side + 1);

    public static Vector2[] Uvs { get; } = [.. Enumerable.Range(0, Corners).Select(i => new Vector2(i % (Side + 1), i / (Side + 1)) / Side)];

    /// <summary>
    /// The Select skips the last corner of each row: square 10 starts at corner 11 and gives
    /// 11-22-23 and 11-23-12.
    /// </summary>
    public static ushort[] Triangles { get; } = [.. Enumerable.Range(0, Side * Side).Select(i => i % Side + i / Side * (Side + 1))
        .SelectMany(i => new[] { i, i + Side + 1, i + Side + 2, i, i + Side + 2, i + 1 }).Select(i => (ushort)i)];

    public static Vector3 PointAt(int corner, float time)
    {
        var place = Uvs[corner];
        return new Vector3(place.X, place.Y + MathF.Sin(place.X * 6 + time) * 0.1f, 0);
    }
}
