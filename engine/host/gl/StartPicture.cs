using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// What the window shows before there is an engine. It is only copied: whatever draws takes its time when it is first
/// used.
/// </summary>
static class StartPicture
{
    /// <summary>Puts a picture across the window's middle.</summary>
    public static void Show(Func<string, nint> find, Texture picture, Color ground, Vector2 window)
    {
        using var gl = GL.GetApi(find);
        var (texture, buffer) = (gl.GenTexture(), gl.GenFramebuffer());
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D<byte>(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)picture.Width, (uint)picture.Height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, picture.Pixels);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, buffer);
        gl.FramebufferTexture2D(FramebufferTarget.ReadFramebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);

        gl.ClearColor(ground.R, ground.G, ground.B, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        var (width, height) = ((int)window.X, (int)window.X * picture.Height / picture.Width);
        var bottom = ((int)window.Y - height) / 2;
        // The picture's first row is the upper one.
        gl.BlitFramebuffer(0, picture.Height, picture.Width, 0, 0, bottom, width, bottom + height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);

        gl.DeleteFramebuffer(buffer);
        gl.DeleteTexture(texture);
    }
}
