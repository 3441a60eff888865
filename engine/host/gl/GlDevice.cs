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
    readonly GlPrograms programs;
    readonly GlTextures textures;
    readonly GlTargets targets;
    readonly GlMesh mesh;
    readonly Action<Texture, int> bind;
    readonly DrawList copyList = new();
    Border? border;
    GlProgram? program;
    Texture? texture;
    BlendMode? blend;
    bool hasBegun;

    /// <param name="find">Where the driver has its functions.</param>
    public GlDevice(Func<string, nint> find, Screen screen, UploadQueue uploads)
    {
        gl = GL.GetApi(find);
        programs = new GlPrograms(gl);
        textures = new GlTextures(gl, uploads);
        targets = new GlTargets(gl, textures, screen);
        mesh = new GlMesh(gl);
        bind = textures.Bind;
        gl.Enable(EnableCap.Blend);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
    }

    /// <summary>Draw calls since the start.</summary>
    public int Calls { get; private set; }

    public void Draw(Camera camera, DrawList list)
    {
        // The window keeps its start picture until there is something to see.
        hasBegun |= !list.Batches.IsEmpty;
        if (!hasBegun)
            return;
        var (color, size) = targets.Open(camera.ColorTarget, camera.DepthTarget);
        var place = InPixels(camera.Viewport, size);
        SetArea(place);
        Clear(camera.Clear, camera.Background);
        var way = Vector3.Transform(-Vector3.UnitZ, camera.Transform.Rotation);
        // Comparing distances costs time, and only makes sense where some were written.
        Switch(EnableCap.DepthTest, camera.Clear == ClearMode.Nothing || HidesAnything(list, camera.ReplacementShader));
        DrawBatches(list, camera.View * camera.Projection * ToGlDepth, way, camera.ReplacementShader);
        if (camera.AfterDrawing is not { } material)
            return;
        var finished = targets.Copy(color);
        SetArea(place);
        Clear(ClearMode.Color, Color.Clear);
        Paint(finished, material, place / new Vector4(size, size.X, size.Y));
    }

    public void Copy(Texture from, RenderTarget? to, Material through)
    {
        var source = from is RenderTarget own && own == to ? targets.Copy(own) : from;
        var (_, size) = targets.Open(to, null);
        SetArea(new Vector4(0, 0, size.X, size.Y));
        Paint(source, through, new Vector4(0, 0, 1, 1));
    }

    /// <summary>Fills a place of a target, in pixels, with a part of a picture, in shares; a negative length mirrors it.</summary>
    internal void Copy(Texture from, RenderTarget to, Material through, Vector4 place, Vector4 part)
    {
        targets.Open(to, null);
        SetArea(place);
        Paint(from, through, part);
    }

    public Texture Read(Texture? source)
    {
        var opened = targets.OpenToRead(source);
        var stride = opened.Width * 4;
        var rows = new byte[stride * opened.Height];
        gl.ReadPixels<byte>(0, 0, (uint)opened.Width, (uint)opened.Height, PixelFormat.Rgba, PixelType.UnsignedByte, rows);
        return new Texture(opened.Width, opened.Height, opened is RenderTarget ? TurnOver(rows, stride) : rows);
    }

    /// <summary>Puts the screen's picture into the middle of the window, and ends the frame. False: there is none yet.</summary>
    public bool Show(int windowWidth, int windowHeight)
    {
        if (!hasBegun)
            return false;
        var picture = targets.OpenToRead(null);
        if (windowWidth > picture.Width || windowHeight > picture.Height)
            CopyToWindow((border ??= new Border()).Around(picture, windowWidth, windowHeight, this), 0, 0, windowWidth, windowHeight);
        CopyToWindow(picture, (windowWidth - picture.Width) / 2, (windowHeight - picture.Height) / 2, picture.Width, picture.Height);
        textures.Sweep();
        mesh.BeginFrame();
        return true;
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

    /// <summary>Whole pixels, so that neighbours meet without a gap.</summary>
    static Vector4 InPixels(Vector4 shares, Vector2 size)
    {
        var (left, bottom) = (MathF.Round(shares.X * size.X), MathF.Round(shares.Y * size.Y));
        return new Vector4(left, bottom, MathF.Round((shares.X + shares.Z) * size.X) - left, MathF.Round((shares.Y + shares.W) * size.Y) - bottom);
    }

    void CopyToWindow(Texture picture, int left, int bottom, int width, int height)
    {
        targets.OpenToRead(picture);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, picture.Width, picture.Height, left, bottom, left + width, bottom + height,
            ClearBufferMask.ColorBufferBit, width == picture.Width ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear);
    }

    void SetArea(Vector4 place)
    {
        var (left, bottom, width, height) = ((int)place.X, (int)place.Y, (uint)place.Z, (uint)place.W);
        gl.Viewport(left, bottom, width, height);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(left, bottom, width, height);
    }

    void Clear(ClearMode mode, Color color)
    {
        if (mode == ClearMode.Nothing)
            return;
        gl.DepthMask(true);
        gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        gl.Clear(mode == ClearMode.Color ? ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit : ClearBufferMask.DepthBufferBit);
    }

    static bool HidesAnything(DrawList list, Shader? replacement)
    {
        foreach (ref readonly var batch in list.Batches)
            if ((replacement?.Blend ?? batch.Material.Blend) == BlendMode.Opaque)
                return true;
        return false;
    }

    void Switch(EnableCap ability, bool on)
    {
        if (on)
            gl.Enable(ability);
        else
            gl.Disable(ability);
    }

    void DrawBatches(DrawList list, Matrix4x4 sight, Vector3 towardsCamera, Shader? replacement)
    {
        mesh.Upload(list);
        (program, texture, blend) = (null, null, null);
        foreach (ref readonly var batch in list.Batches)
        {
            var shader = replacement ?? batch.Material.Shader;
            var wanted = programs.Find(shader, batch.Material.IsPlain(shader));
            if (!ReferenceEquals(program, wanted))
                Begin(wanted, sight, towardsCamera);
            wanted.Apply(batch.Material, shader, bind);
            Show(batch.Texture);
            Mix(replacement?.Blend ?? batch.Material.Blend);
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

    /// <summary>Fills the open area with a part of a picture.</summary>
    void Paint(Texture picture, Material material, Vector4 part)
    {
        var (low, high) = (new Vector2(part.X, part.Y), new Vector2(part.X + part.Z, part.Y + part.W));
        copyList.Clear();
        copyList.Add(default, material, picture,
        [
            new Vertex(new Vector3(-1, -1, 0), low, uint.MaxValue), new Vertex(new Vector3(-1, 1, 0), new Vector2(low.X, high.Y), uint.MaxValue),
            new Vertex(new Vector3(1, 1, 0), high, uint.MaxValue), new Vertex(new Vector3(1, -1, 0), new Vector2(high.X, low.Y), uint.MaxValue),
        ], [0, 1, 2, 0, 2, 3]);
        copyList.Finish();
        gl.Disable(EnableCap.DepthTest);
        DrawBatches(copyList, Matrix4x4.Identity, Vector3.Zero, null);
    }
}
