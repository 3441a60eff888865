using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The buffers that a camera's triangles go up in.</summary>
sealed unsafe class GlMesh
{
    readonly GL gl;

    public GlMesh(GL gl)
    {
        this.gl = gl;
        gl.BindVertexArray(gl.GenVertexArray());
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, gl.GenBuffer());
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        var size = (uint)Unsafe.SizeOf<Vertex>();
        Describe(0, 3, VertexAttribPointerType.Float, false, size, 0);
        Describe(1, 2, VertexAttribPointerType.Float, false, size, 12);
        Describe(2, 4, VertexAttribPointerType.UnsignedByte, true, size, 20);
    }

    /// <summary>Sends everything at once; the driver gives new memory, so the last picture's is not waited for.</summary>
    public void Upload(DrawList list)
    {
        gl.BufferData(BufferTargetARB.ArrayBuffer, list.Vertices, BufferUsageARB.StreamDraw);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, list.Indices, BufferUsageARB.StreamDraw);
    }

    public void Draw(int first, int count) =>
        gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(uint)));

    void Describe(uint place, int parts, VertexAttribPointerType type, bool isShare, uint size, int offset)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, parts, type, isShare, size, (void*)offset);
    }
}
