/*
 * Draws the benchmark's scene with plain OpenGL calls, as the measure for the engine. The
 * constructor needs a current context; it has Gather lay out one vertex array and one index array,
 * flags first, then specks, then the interface, along with the list of draw calls. Each Frame
 * rewrites the positions of flags and specks in place, uploads both arrays whole and issues the
 * calls in order. MoveFlags and MoveSpecks find their vertices by that layout alone, so it must
 * change in all three places together.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using Texture = Engine.Texture;

namespace Benchmarks;

/// <summary>
/// The same flags, particles, pictures and letters without an engine: arrays, one upload, and a call for each change of
/// the texture or the clipping rectangle.
/// </summary>
sealed unsafe class BareLoop
{
    readonly GL gl = GL.GetApi(name => SDL3.SDL_GL_GetProcAddress(name));
    readonly uint program;
    readonly uint vertexArray;
    readonly uint vertexBuffer;
    readonly Vertex[] vertices;
    readonly uint[] indices;
    /// <summary>
    /// Each entry is a stretch of indices drawn by one call. List is the interface list that the
    /// triangles belong to, or -1 where none was looked up.
    /// </summary>
    readonly List<(uint Texture, int List, int First, int Count)> calls = [];
    readonly Speck[] specks = new Speck[FrameBenchmark.Swarms * FrameBenchmark.ParticlesInSwarm];
    /// <summary>
    /// The fixed seed gives the specks the same paths in every run.
    /// </summary>
    readonly Random random = new(1);
    float time;

    public BareLoop(DrawList pictures)
    {
        program = MakeProgram();
        (vertexArray, vertexBuffer) = (gl.GenVertexArray(), gl.GenBuffer());
        (vertices, indices) = Gather(pictures);
        // The vertex array remembers the index buffer and the attribute pointers, so it must be
        // bound before them. Each pointer also takes the vertex buffer that is bound at that
        // moment.
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        // The offsets must match Vertex: three floats end at byte 12, two more at byte 20, and
        // then come four colour bytes, which are scaled from 0–255 to 0–1.
        Describe(0, 3, VertexAttribPointerType.Float, false, 0);
        Describe(1, 2, VertexAttribPointerType.Float, false, 12);
        Describe(2, 4, VertexAttribPointerType.UnsignedByte, true, 20);
    }

    public int Calls => calls.Count;

    public void Frame()
    {
        time += 1 / 60f;
        MoveFlags();
        MoveSpecks();
        // The state is set anew in every frame, because FrameBenchmark lets the engine's frames
        // run between these.
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        // Without a depth test the order of the calls alone decides what lies on top.
        gl.Disable(EnableCap.DepthTest);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.UseProgram(program);
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, vertices, BufferUsageARB.StreamDraw);
        gl.BufferData<uint>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StreamDraw);
        gl.ActiveTexture(TextureUnit.Texture0);
        foreach (var (texture, _, first, count) in calls)
        {
            gl.BindTexture(TextureTarget.Texture2D, texture);
            // The rectangle is the same for every call, the whole 24 by 40 window. The list number
            // only decides where calls are split.
            gl.Scissor(0, 0, 24, 40);
            // With a bound index buffer the last argument is an offset in bytes, hence the
            // multiplication by the index size.
            gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(uint)));
        }
        SDL3.SDL_GL_SwapWindow(SDL3.SDL_GL_GetCurrentWindow());
        // Waiting here puts the graphics card's work into the measured time, as DrawnFrame does
        // for the engine.
        WaitForCard();
    }

    /// <summary>Until all that was asked for is drawn.</summary>
    public void WaitForCard() => gl.Finish();

    void MoveFlags()
    {
        // Forty flags stand 10 apart, from -200 to 190, within the 240 to either side that the
        // vertex shader maps to the window's edges.
        for (var flag = 0; flag < FrameBenchmark.Flags; flag++)
            for (var i = 0; i < Flag.Corners; i++)
                vertices[flag * Flag.Corners + i].Position = Flag.PointAt(i, time) + new Vector3(flag * 10 - 200, 0, 1);
    }

    void MoveSpecks()
    {
        const float step = 1 / 60f;
        // The specks' corners follow those of the flags: 40 times 121 makes 4840, so speck 0 owns
        // vertices 4840 to 4843.
        var first = FrameBenchmark.Flags * Flag.Corners;
        for (var i = 0; i < specks.Length; i++)
        {
            ref var speck = ref specks[i];
            speck.Age += step;
            // A speck lives for one second. Its successor starts at the origin, since Position is
            // left at zero, and with an age of up to one frame.
            if (speck.Age >= 1)
                speck = new Speck { Age = random.NextSingle() / 60, Velocity = new Vector3(random.NextSingle() - 0.5f, random.NextSingle(), 0) };
            speck.Velocity = (speck.Velocity + new Vector3(0, -step, 0)) * 0.998f;
            speck.Position += speck.Velocity * step;
            speck.Angle += 1.5f * step;
            var (sin, cos) = MathF.SinCos(speck.Angle);
            // Halved, so that the turned square has sides of length 1.
            var (right, up) = (new Vector3(cos, sin, 0) / 2, new Vector3(-sin, cos, 0) / 2);
            var corners = vertices.AsSpan(first + i * 4, 4);
            // The corners must keep this order, because the texture coordinates and the triangles
            // 0-1-2 and 0-2-3 given in Gather rely on it.
            corners[0].Position = speck.Position - right - up;
            corners[1].Position = speck.Position - right + up;
            corners[2].Position = speck.Position + right + up;
            corners[3].Position = speck.Position + right - up;
        }
    }

    /// <summary>Flags first, then particles, then the interface as the engine drew it.</summary>
    (Vertex[], uint[]) Gather(DrawList pictures)
    {
        var (corners, triangles) = (new List<Vertex>(), new List<uint>());
        var plain = Upload(new Texture(64, 64, [.. Enumerable.Repeat((byte)200, 64 * 64 * 4)]));
        void Add(IEnumerable<Vector2> uvs, IEnumerable<ushort> shape, int copies)
        {
            var before = triangles.Count;
            for (var i = 0; i < copies; i++)
            {
                // Each copy's indices count from its own first corner: the second flag's begin at
                // 121. All copies share a texture and so fit into one call.
                var start = (uint)corners.Count;
                corners.AddRange(uvs.Select(uv => new Vertex(default, uv, uint.MaxValue)));
                triangles.AddRange(shape.Select(index => start + index));
            }
            calls.Add((plain, -1, before, triangles.Count - before));
        }
        Add(Flag.Uvs, Flag.Triangles, FrameBenchmark.Flags);
        Add([Vector2.Zero, Vector2.UnitY, Vector2.One, Vector2.UnitX], [0, 1, 2, 0, 2, 3], specks.Length);

        // The engine's indices count from its own first vertex, so they are moved behind the 4840
        // flag corners and 8000 speck corners already there.
        var offset = (uint)corners.Count;
        corners.AddRange(pictures.Vertices);
        var textures = new Dictionary<Texture, uint>();
        foreach (ref readonly var batch in pictures.Batches)
        {
            if (!textures.TryGetValue(batch.Texture, out var texture))
                textures[batch.Texture] = texture = Upload(batch.Texture);
            for (var i = batch.First; i < batch.First + batch.Count; i += 3)
            {
                // A triangle's first corner stands for the whole triangle when its list is looked
                // up.
                var place = pictures.Vertices[(int)pictures.Indices[i]].Position;
                var list = batch.Texture == Texture.White ? InterfaceScene.ListAt(new Vector2(place.X, place.Y)) : -1;
                // Only neighbours are merged, which keeps the drawing order: white triangles from
                // lists 0, 1 and 0 again make three calls. The two calls of Add come first, so
                // calls[^1] exists.
                if (calls[^1].Texture != texture || calls[^1].List != list)
                    calls.Add((texture, list, triangles.Count, 0));
                foreach (var index in pictures.Indices.Slice(i, 3))
                    triangles.Add(offset + index);
                calls[^1] = calls[^1] with { Count = calls[^1].Count + 3 };
            }
        }
        return ([.. corners], [.. triangles]);
    }

    uint Upload(Texture picture)
    {
        var texture = gl.GenTexture();
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D<byte>(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)picture.Width, (uint)picture.Height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, picture.CopyPixels());
        // The default filter expects smaller levels of the picture. None are uploaded, and without
        // this line the texture would be incomplete.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        return texture;
    }

    uint MakeProgram()
    {
        var made = gl.CreateProgram();
        Attach(ShaderType.VertexShader, """
            layout(location = 0) in vec3 position; layout(location = 1) in vec2 place; layout(location = 2) in vec4 tone;
            out vec2 uv; out vec4 color;
            void main() { gl_Position = vec4(position.xy / vec2(240.0, 400.0), 0.0, 1.0); uv = vec2(place.x, 1.0 - place.y); color = tone; }
            """);
        Attach(ShaderType.FragmentShader, """
            in vec2 uv; in vec4 color; out vec4 result; uniform sampler2D picture;
            void main() { result = texture(picture, uv) * color; }
            """);
        gl.LinkProgram(made);
        return made;

        void Attach(ShaderType type, string text)
        {
            var part = gl.CreateShader(type);
            gl.ShaderSource(part, "#version 330 core\n" + text);
            gl.CompileShader(part);
            gl.AttachShader(made, part);
        }
    }

    void Describe(uint place, int parts, VertexAttribPointerType type, bool isShare, int offset)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, parts, type, isShare, (uint)Marshal.SizeOf<Vertex>(), (void*)offset);
    }

    struct Speck
    {
        public Vector3 Position;
        public Vector3 Velocity;
        public float Angle;
        public float Age;
    }
}
