namespace Engine;

/// <summary>A corner of something drawn in a canvas: place relative to the node's pivot, y up, and a colour with straight alpha.</summary>
public struct UiVertex(Vector2 position, Vector2 uv, Color color)
{
    public Vector2 Position = position;
    public Vector2 Uv = uv;
    public Color Color = color;
}

/// <summary>Triangles of one texture within a mesh; their indices count from the part's first vertex.</summary>
struct MeshPart
{
    public Texture Texture;
    public int FirstVertex;
    public int VertexCount;
    public int FirstIndex;
    public int IndexCount;
}

/// <summary>The triangles of one graphic. It keeps its memory when it is filled anew.</summary>
public sealed class UiMesh
{
    UiVertex[] vertices = new UiVertex[4];
    ushort[] indices = new ushort[6];
    MeshPart[] parts = new MeshPart[1];
    int vertexCount;
    int indexCount;
    int partCount;

    public Span<UiVertex> Vertices => vertices.AsSpan(0, vertexCount);

    /// <summary>What effects recolour: everything but the edge of letters.</summary>
    public Span<UiVertex> Face => vertices.AsSpan(FaceStart, vertexCount - FaceStart);

    internal int FaceStart { get; private set; }

    internal ReadOnlySpan<MeshPart> Parts => parts.AsSpan(0, partCount);

    internal ReadOnlySpan<ushort> Indices => indices.AsSpan(0, indexCount);

    public void Clear() => vertexCount = indexCount = partCount = FaceStart = 0;

    /// <summary>Adds a rectangle: its corners stand in the order upper left, upper right, lower right, lower left.</summary>
    public void AddRectangle(Texture texture, Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, Color color) =>
        AddPolygon(texture,
        [
            new UiVertex(new Vector2(min.X, max.Y), new Vector2(uvMin.X, uvMax.Y), color),
            new UiVertex(max, uvMax, color),
            new UiVertex(new Vector2(max.X, min.Y), new Vector2(uvMax.X, uvMin.Y), color),
            new UiVertex(min, uvMin, color),
        ]);

    /// <summary>Adds a shape without hollows.</summary>
    public void AddPolygon(Texture texture, ReadOnlySpan<UiVertex> corners)
    {
        var triangles = Math.Max(0, corners.Length - 2);
        var first = Reserve(texture, corners, triangles * 3, out var target);
        for (var i = 0; i < triangles; i++)
            (target[i * 3], target[i * 3 + 1], target[i * 3 + 2]) = (first, (ushort)(first + i + 1), (ushort)(first + i + 2));
    }

    /// <summary>Adds triangles whose indices count from the first of these corners.</summary>
    public void AddTriangles(Texture texture, ReadOnlySpan<UiVertex> corners, ReadOnlySpan<ushort> triangles)
    {
        var first = Reserve(texture, corners, triangles.Length, out var target);
        for (var i = 0; i < triangles.Length; i++)
            target[i] = (ushort)(first + triangles[i]);
    }

    /// <summary>What follows is the face; what was added before stays as it is when effects recolour.</summary>
    internal void BeginFace() => FaceStart = vertexCount;

    ushort Reserve(Texture texture, ReadOnlySpan<UiVertex> corners, int indexAmount, out Span<ushort> target)
    {
        Fit(ref vertices, vertexCount + corners.Length);
        Fit(ref indices, indexCount + indexAmount);
        if (partCount == 0 || !ReferenceEquals(parts[partCount - 1].Texture, texture) || parts[partCount - 1].VertexCount + corners.Length > ushort.MaxValue)
        {
            Fit(ref parts, partCount + 1);
            parts[partCount++] = new MeshPart { Texture = texture, FirstVertex = vertexCount, FirstIndex = indexCount };
        }
        ref var part = ref parts[partCount - 1];
        var first = part.VertexCount;
        corners.CopyTo(vertices.AsSpan(vertexCount));
        target = indices.AsSpan(indexCount, indexAmount);
        part.VertexCount += corners.Length;
        part.IndexCount += indexAmount;
        vertexCount += corners.Length;
        indexCount += indexAmount;
        return (ushort)first;
    }

    static void Fit<T>(ref T[] array, int count)
    {
        if (array.Length < count)
            Array.Resize(ref array, Math.Max(count, array.Length * 2));
    }
}
