using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The buffers that all triangles go up in. Those of one frame stand behind each other in one pair of buffers, and frames
/// take turns with several, so that nothing has to wait for the card or be reserved anew.
/// </summary>
sealed class GlMesh
{
    const int Frames = 3;

    readonly GlBuffers[] frames;
    int current;

    public GlMesh(GL gl) => frames = [.. Enumerable.Range(0, Frames).Select(_ => new GlBuffers(gl))];

    public void Upload(DrawList list) => frames[current].Add(list.Vertices, list.Indices);

    /// <summary>Draws a run of the indices that went up last.</summary>
    public void Draw(int first, int count) => frames[current].Draw(first, count);

    public void BeginFrame()
    {
        current = (current + 1) % Frames;
        frames[current].Clear();
    }
}

/// <summary>Corners and the indices that make triangles of them.</summary>
sealed unsafe class GlBuffers
{
    readonly GL gl;
    readonly uint id;
    readonly uint vertexBuffer;
    int vertexRoom;
    int indexRoom;
    int vertexCount;
    int indexCount;
    int firstVertex;
    int firstIndex;

    public GlBuffers(GL gl)
    {
        this.gl = gl;
        (id, vertexBuffer) = (gl.GenVertexArray(), gl.GenBuffer());
        Open();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        Describe(0, 3, VertexAttribPointerType.Float, false, 0);
        Describe(1, 2, VertexAttribPointerType.Float, false, 12);
        Describe(2, 4, VertexAttribPointerType.UnsignedByte, true, 20);
    }

    public void Clear() => vertexCount = indexCount = 0;

    public void Add(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<uint> indices)
    {
        Open();
        firstVertex = Write(BufferTargetARB.ArrayBuffer, vertices, ref vertexCount, ref vertexRoom);
        firstIndex = Write(BufferTargetARB.ElementArrayBuffer, indices, ref indexCount, ref indexRoom);
    }

    public void Draw(int first, int count) =>
        gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)((firstIndex + first) * sizeof(uint)), firstVertex);

    void Open()
    {
        gl.BindVertexArray(id);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
    }

    /// <summary>Appends to a buffer and returns where. A larger one begins empty: what is still to be drawn keeps the old one.</summary>
    int Write<T>(BufferTargetARB buffer, ReadOnlySpan<T> items, ref int count, ref int room) where T : unmanaged
    {
        if (count + items.Length > room)
        {
            (count, room) = (0, Math.Max(room, items.Length) * 2);
            gl.BufferData(buffer, (nuint)(room * sizeof(T)), null, BufferUsageARB.StreamDraw);
        }
        var first = count;
        gl.BufferSubData(buffer, first * sizeof(T), items);
        count += items.Length;
        return first;
    }

    void Describe(uint place, int parts, VertexAttribPointerType type, bool isShare, int offset)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, parts, type, isShare, (uint)Unsafe.SizeOf<Vertex>(), (void*)offset);
    }
}
