/*
 * Keeps a graphic's corners in world space between frames, along with a verdict on how they lie to
 * the scope's edges. HidesOutside comes first and can settle the matter from a rectangle alone; if
 * it returns false, Place must follow, since only that computes the corners and a new verdict.
 * Draw then repeats the last result: the mesh's own triangles, the cutter's, or none.
 */
namespace Engine;

/// <summary>A graphic's triangles as a camera takes them: in the world, faded by groups, cut off at masks. Steady frames only copy them.</summary>
sealed class PlacedMesh
{
    Vertex[] vertices = [];
    MeshCutter? cutter;
    Extent extent;

    enum Extent
    {
        Inside,
        Outside,
        Crossing,
    }

    /// <summary>Whether nothing within these corners can be seen; then nothing is drawn until the next placing.</summary>
    public bool HidesOutside(Vector2 min, Vector2 max, in Matrix4x4 toWorld, UiScope scope)
    {
        var middle = Vector3.Transform(new Vector3((min + max) / 2, 0), toWorld);
        var half = (max - min) / 2;
        // Half the rectangle's sides as world vectors. Their absolute shares along an edge's
        // normal give the farthest reach towards the inside: a middle at -50 with shares 20 and 10
        // reaches only -20, so one such edge hides everything.
        var (right, up) = (new Vector3(toWorld.M11, toWorld.M12, toWorld.M13) * half.X, new Vector3(toWorld.M21, toWorld.M22, toWorld.M23) * half.Y);
        foreach (ref readonly var edge in scope.Edges)
            if (Plane.DotCoordinate(edge, middle) + Math.Abs(Plane.DotNormal(edge, right)) + Math.Abs(Plane.DotNormal(edge, up)) < 0)
            {
                extent = Extent.Outside;
                return true;
            }
        return false;
    }

    /// <param name="isLight">Adds its colours to what is there, and covers nothing.</param>
    public void Place(UiMesh mesh, in Matrix4x4 toWorld, UiScope scope, Color tint, bool isLight = false)
    {
        var corners = mesh.Vertices;
        tint = tint with { A = tint.A * scope.Alpha };
        var kept = isLight ? Vertex.Colors : uint.MaxValue;
        // The array only grows, so corners of an earlier, larger mesh may remain at its end; the
        // slice below leaves them out.
        if (vertices.Length < corners.Length)
            vertices = new Vertex[corners.Length];
        // Gathers the bits of all packed colours; it stays 0 only if each of them is 0, or if
        // there are no corners.
        var seen = 0u;
        for (var i = 0; i < corners.Length; i++)
        {
            ref readonly var corner = ref corners[i];
            vertices[i] = new Vertex(
                Vector3.Transform(new Vector3(corner.Position, 0), toWorld),
                corner.Uv,
                Vertex.Pack(corner.Color * tint) & kept);
            seen |= vertices[i].Color;
        }
        var placed = vertices.AsSpan(0, corners.Length);
        // What only catches touches, or has faded out, needs no drawing.
        extent = seen == 0 ? Extent.Outside : Compare(placed, scope.Edges);
        if (extent == Extent.Crossing)
            (cutter ??= new MeshCutter()).Cut(placed, mesh, scope.Edges);
    }

    /// <summary>
    /// For Extent.Inside the indices and parts come from the mesh itself, so it must be the one
    /// last placed, unchanged since then.
    /// </summary>
    public void Draw(DrawList list, SortKey key, Material material, UiMesh mesh)
    {
        switch (extent)
        {
            case Extent.Inside:
                Draw(list, key, material, vertices, mesh.Indices, mesh.Parts);
                break;
            case Extent.Crossing:
                Draw(list, key, material, cutter!.Vertices, cutter.Indices, cutter.Parts);
                break;
        }
    }

    static void Draw(DrawList list, SortKey key, Material material, ReadOnlySpan<Vertex> corners, ReadOnlySpan<ushort> triangles, ReadOnlySpan<MeshPart> parts)
    {
        foreach (ref readonly var part in parts)
            list.Add(key, material, part.Texture, corners.Slice(part.FirstVertex, part.VertexCount), triangles.Slice(part.FirstIndex, part.IndexCount));
    }

    static Extent Compare(ReadOnlySpan<Vertex> corners, ReadOnlySpan<Plane> edges)
    {
        var extent = Extent.Inside;
        foreach (ref readonly var edge in edges)
        {
            var outside = 0;
            foreach (ref readonly var corner in corners)
                if (Plane.DotCoordinate(edge, corner.Position) < 0)
                    outside++;
            if (outside == corners.Length)
                return Extent.Outside;
            // The search goes on after a crossing, because a later edge may still have all corners
            // outside: two of four beyond the first edge, but four beyond the second, make
            // Outside.
            if (outside > 0)
                extent = Extent.Crossing;
        }
        return extent;
    }
}
