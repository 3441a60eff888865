using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Draws with OpenGL 3.3: one upload for all that a camera sees, then a call for each run of the same material and
/// texture. The screen is a target like others until the window shows it.
/// </summary>
public sealed class GlDevice : IDrawingDevice
{
    readonly GL gl;
    readonly Screen screen;
    readonly GlPrograms programs;
    readonly GlTextures textures;
    readonly GlTargets targets;
    readonly GlMesh mesh;
    readonly Action<Texture, int> bind;
    readonly DrawList copyList = new();
    GlProgram? program;
    Texture? texture;
    BlendMode? blend;

    /// <param name="find">Where the driver has its functions.</param>
    public GlDevice(Func<string, nint> find, Screen screen, UploadQueue uploads)
    {
        gl = GL.GetApi(find);
        this.screen = screen;
        programs = new GlPrograms(gl);
        textures = new GlTextures(gl, uploads);
        targets = new GlTargets(gl, textures, screen);
        mesh = new GlMesh(gl);
        bind = textures.Bind;
        gl.Enable(EnableCap.Blend);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
    }

    /// <summary>Draw calls since this was last set to 0.</summary>
    public int Calls { get; set; }

    public void Draw(Camera camera, DrawList list)
    {
        var (color, size) = targets.Open(camera.ColorTarget, camera.DepthTarget);
        var place = camera.Viewport * new Vector4(size, size.X, size.Y);
        SetArea((int)place.X, (int)place.Y, (int)place.Z, (int)place.W);
        Clear(camera);
        var way = Vector3.Transform(-Vector3.UnitZ, camera.Transform.Rotation);
        DrawBatches(list, camera.View * camera.Projection * ToGlDepth, way, camera.ReplacementShader);
        if (camera.AfterDrawing is { } material)
            Redraw(color, size, camera.DepthTarget, material);
    }

    public Texture Read(Texture? source)
    {
        var opened = targets.OpenToRead(source);
        var stride = opened.Width * 4;
        var rows = new byte[stride * opened.Height];
        gl.ReadPixels<byte>(0, 0, (uint)opened.Width, (uint)opened.Height, PixelFormat.Rgba, PixelType.UnsignedByte, rows);
        return new Texture(opened.Width, opened.Height, opened is RenderTarget ? TurnOver(rows, stride) : rows);
    }

    /// <summary>Puts the screen's picture into the middle of the window, and ends the frame.</summary>
    public void Show(int windowWidth, int windowHeight)
    {
        var (_, size) = targets.Open(null, null);
        var (width, height) = ((int)size.X, (int)size.Y);
        var (left, bottom) = ((windowWidth - width) / 2, (windowHeight - height) / 2);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.BlitFramebuffer(0, 0, width, height, left, bottom, left + width, bottom + height,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        textures.Sweep();
    }

    /// <summary>Sends up some of the pictures that were read; called whenever there is time.</summary>
    public void UploadWaiting() => textures.UploadWaiting();

    public void Dispose() => gl.Dispose();

    /// <summary>What cameras draw has its first row at the bottom.</summary>
    static byte[] TurnOver(byte[] rows, int stride)
    {
        var turned = new byte[rows.Length];
        for (int from = 0, to = rows.Length - stride; to >= 0; from += stride, to -= stride)
            rows.AsSpan(from, stride).CopyTo(turned.AsSpan(to));
        return turned;
    }

    /// <summary>The engine's distances run from 0 to 1, OpenGL's from -1 to 1.</summary>
    static Matrix4x4 ToGlDepth { get; } = Matrix4x4.Identity with { M33 = 2, M43 = -1 };

    void SetArea(int left, int bottom, int width, int height)
    {
        gl.Viewport(left, bottom, (uint)width, (uint)height);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(left, bottom, (uint)width, (uint)height);
    }

    void Clear(Camera camera)
    {
        if (camera.Clear == ClearMode.Nothing)
            return;
        var color = camera.Background;
        gl.DepthMask(true);
        gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        gl.Clear(camera.Clear == ClearMode.Color ? ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit : ClearBufferMask.DepthBufferBit);
    }

    void DrawBatches(DrawList list, Matrix4x4 sight, Vector3 towardsCamera, Shader? replacement)
    {
        mesh.Upload(list);
        (program, texture, blend) = (null, null, null);
        foreach (ref readonly var batch in list.Batches)
        {
            var shader = replacement ?? batch.Material.Shader;
            var wanted = programs[shader];
            if (!ReferenceEquals(program, wanted))
                Begin(wanted, sight, towardsCamera);
            wanted.Apply(batch.Material, shader, bind);
            Show(batch.Texture);
            Mix(batch.Material.Blend);
            mesh.Draw(batch.First, batch.Count);
            Calls++;
        }
    }

    void Begin(GlProgram next, Matrix4x4 sight, Vector3 towardsCamera)
    {
        program = next;
        texture = null;
        next.Use();
        gl.UniformMatrix4(next.Sight, 1, false, ref MemoryMarshal.GetReference(MemoryMarshal.Cast<Matrix4x4, float>(new Span<Matrix4x4>(ref sight))));
        gl.Uniform3(next.TowardsCamera, towardsCamera);
    }

    void Show(Texture next)
    {
        if (ReferenceEquals(texture, next))
            return;
        texture = next;
        textures.Bind(next, 0);
        var flip = next is RenderTarget ? Vector2.UnitY : new Vector2(1, -1);
        gl.Uniform2(program!.Flip, flip);
    }

    void Mix(BlendMode next)
    {
        if (blend == next)
            return;
        blend = next;
        var (from, onto, equation) = next switch
        {
            BlendMode.Add => (BlendingFactor.One, BlendingFactor.One, BlendEquationModeEXT.FuncAdd),
            BlendMode.Subtract => (BlendingFactor.One, BlendingFactor.One, BlendEquationModeEXT.FuncReverseSubtract),
            BlendMode.Multiply => (BlendingFactor.DstColor, BlendingFactor.OneMinusSrcAlpha, BlendEquationModeEXT.FuncAdd),
            BlendMode.Negative => (BlendingFactor.OneMinusDstColor, BlendingFactor.OneMinusSrcColor, BlendEquationModeEXT.FuncAdd),
            _ => (BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha, BlendEquationModeEXT.FuncAdd),
        };
        // Only what covers makes a target less transparent; light and shade leave that as it is.
        var (alphaFrom, alphaOnto) = next is BlendMode.Alpha or BlendMode.Opaque
            ? (BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha)
            : (BlendingFactor.Zero, BlendingFactor.One);
        gl.BlendFuncSeparate(from, onto, alphaFrom, alphaOnto);
        gl.BlendEquationSeparate(equation, BlendEquationModeEXT.FuncAdd);
        // What can be seen through must not hide what is drawn after it.
        gl.DepthMask(next == BlendMode.Opaque);
    }

    /// <summary>Sends a finished picture through a material, onto itself.</summary>
    void Redraw(RenderTarget color, Vector2 size, RenderTarget? depth, Material material)
    {
        var copy = targets.Copy(color);
        targets.Open(color, depth);
        SetArea(0, 0, (int)size.X, (int)size.Y);
        copyList.Clear();
        copyList.Add(default, material, copy,
        [
            new Vertex(new Vector3(-1, -1, 0), Vector2.Zero, uint.MaxValue), new Vertex(new Vector3(-1, 1, 0), Vector2.UnitY, uint.MaxValue),
            new Vertex(new Vector3(1, 1, 0), Vector2.One, uint.MaxValue), new Vertex(new Vector3(1, -1, 0), Vector2.UnitX, uint.MaxValue),
        ], [0, 1, 2, 0, 2, 3]);
        copyList.Finish();
        gl.Disable(EnableCap.DepthTest);
        DrawBatches(copyList, Matrix4x4.Identity, Vector3.Zero, null);
        gl.Enable(EnableCap.DepthTest);
    }
}
