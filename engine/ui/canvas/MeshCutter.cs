/*
 * Clips a placed mesh against planes, triangle by triangle, and keeps the result in three lists
 * that the next cut reuses. Cut copies each part's corners and passes its triangles to
 * CutTriangle, which keeps, drops or trims them one plane after another. CutShape does the
 * trimming and blends a corner wherever a side crosses the plane. Indices count from their part's
 * first corner, in the input as in the result.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Cuts triangles at the edges of masks. What lies inside keeps its corners; new ones appear only along the cut.</summary>
sealed class MeshCutter
{
    readonly List<Vertex> vertices = [];
    readonly List<ushort> indices = [];
    readonly List<MeshPart> parts = [];

    /// <summary>
    /// This and the other two spans look straight into the lists, so they hold only until the next
    /// Cut.
    /// </summary>
    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    public ReadOnlySpan<ushort> Indices => CollectionsMarshal.AsSpan(indices);

    public ReadOnlySpan<MeshPart> Parts => CollectionsMarshal.AsSpan(parts);

    public void Cut(ReadOnlySpan<Vertex> corners, UiMesh mesh, ReadOnlySpan<Plane> planes)
    {
        vertices.Clear();
        indices.Clear();
        parts.Clear();
        foreach (var part in mesh.Parts)
        {
            var cut = new MeshPart { Texture = part.Texture, FirstVertex = vertices.Count, FirstIndex = indices.Count };
            vertices.AddRange(corners.Slice(part.FirstVertex, part.VertexCount));
            var triangles = mesh.Indices.Slice(part.FirstIndex, part.IndexCount);
            for (var i = 0; i < triangles.Length; i += 3)
                CutTriangle(triangles.Slice(i, 3), cut.FirstVertex, planes);
            cut.VertexCount = vertices.Count - cut.FirstVertex;
            cut.IndexCount = indices.Count - cut.FirstIndex;
            // A part with no triangles left is not listed; its copied corners stay behind unused,
            // and the next part starts after them.
            if (cut.IndexCount > 0)
                parts.Add(cut);
        }
    }

    void CutTriangle(ReadOnlySpan<ushort> triangle, int firstVertex, ReadOnlySpan<Plane> planes)
    {
        // Each plane adds one corner at most; two lists take turns.
        Span<Vertex> shape = stackalloc Vertex[3 + planes.Length];
        Span<Vertex> next = stackalloc Vertex[3 + planes.Length];
        for (var i = 0; i < 3; i++)
            shape[i] = vertices[firstVertex + triangle[i]];
        var count = 3;
        var isWhole = true;
        foreach (var plane in planes)
        {
            // Planes that cut nothing leave isWhole set, so an untouched triangle reuses its old
            // indices and adds no corners.
            if (IsInside(shape[..count], plane))
                continue;
            isWhole = false;
            count = CutShape(shape[..count], next, plane);
            if (count == 0)
                return;
            var spare = shape;
            shape = next;
            next = spare;
        }
        if (isWhole)
        {
            indices.AddRange(triangle);
            return;
        }
        // The new corners go behind those of the part, and a fan from the first one fills the
        // convex shape: five corners give 0-1-2, 0-2-3 and 0-3-4.
        var first = vertices.Count - firstVertex;
        vertices.AddRange(shape[..count]);
        for (var i = 2; i < count; i++)
        {
            indices.Add((ushort)first);
            indices.Add((ushort)(first + i - 1));
            indices.Add((ushort)(first + i));
        }
    }

    static bool IsInside(ReadOnlySpan<Vertex> shape, in Plane plane)
    {
        foreach (ref readonly var corner in shape)
            if (Plane.DotCoordinate(plane, corner.Position) < 0)
                return false;
        return true;
    }

    /// <summary>
    /// Starts from the last corner so that the closing side is tested too. Distance 0 counts as
    /// inside, as in IsInside. From distance 3 to -1 the new corner lies at 3 / (3 + 1) = 0.75 of
    /// the side.
    /// </summary>
    static int CutShape(ReadOnlySpan<Vertex> shape, Span<Vertex> result, in Plane plane)
    {
        var count = 0;
        var last = shape[^1];
        var lastDistance = Plane.DotCoordinate(plane, last.Position);
        foreach (ref readonly var corner in shape)
        {
            var distance = Plane.DotCoordinate(plane, corner.Position);
            if (distance >= 0 != lastDistance >= 0)
                result[count++] = Between(last, corner, lastDistance / (lastDistance - distance));
            if (distance >= 0)
                result[count++] = corner;
            (last, lastDistance) = (corner, distance);
        }
        return count;
    }

    static Vertex Between(in Vertex from, in Vertex to, float share) =>
        new(Vector3.Lerp(from.Position, to.Position, share), Vector2.Lerp(from.Uv, to.Uv, share), Mix(from.Color, to.Color, share));

    static uint Mix(uint from, uint to, float share)
    {
        if (from == to)
            return from;
        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            var (a, b) = (from >> shift & 0xFF, to >> shift & 0xFF);
            // The cast to float keeps b - a from wrapping when b is smaller; 0.5 rounds. From 200
            // to 100 at 0.25 gives 175.
            mixed |= (uint)(a + ((float)b - a) * share + 0.5f) << shift;
        }
        return mixed;
    }
}
