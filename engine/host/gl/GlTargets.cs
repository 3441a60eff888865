using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Opens the targets that cameras draw into, each pair of colours and distances under a frame buffer of its own.</summary>
sealed class GlTargets
{
    readonly GL gl;
    readonly GlTextures textures;
    readonly Screen screen;
    readonly Dictionary<(uint Color, uint Depth), uint> buffers = [];
    readonly ConditionalWeakTable<RenderTarget, RenderTarget> ownDepths = [];
    readonly ConditionalWeakTable<RenderTarget, RenderTarget> copies = [];
    RenderTarget? screenTarget;

    public GlTargets(GL gl, GlTextures textures, Screen screen)
    {
        (this.gl, this.textures, this.screen) = (gl, textures, screen);
        textures.Freed += Forget;
    }

    /// <summary>Makes a target the one that is drawn into and read from; none is the screen.</summary>
    public (RenderTarget Color, Vector2 Size) Open(RenderTarget? color, RenderTarget? depth)
    {
        color = color == null ? ScreenTarget : color;
        depth = depth == null ? ownDepths.GetValue(color, static target => MakeCompanion(target, isDepth: true)) : depth;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Find(textures.Find(color), textures.Find(depth)));
        return (color, new Vector2(color.Width, color.Height));
    }

    /// <summary>Makes a texture the one that is read from; none is the screen.</summary>
    public Texture OpenToRead(Texture? source)
    {
        source = source == null ? ScreenTarget : source;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Find(textures.Find(source), 0));
        return source;
    }

    /// <summary>The same picture in a target of its own, to be drawn from while the first is drawn into.</summary>
    public RenderTarget Copy(RenderTarget color)
    {
        var copy = copies.GetValue(color, static target => MakeCompanion(target, isDepth: false));
        Open(color, null);
        textures.Open(textures.Find(copy));
        gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, 0, 0, (uint)color.Width, (uint)color.Height);
        return copy;
    }

    RenderTarget ScreenTarget
    {
        get
        {
            var (width, height) = ((int)screen.Pixels.X, (int)screen.Pixels.Y);
            if (screenTarget is null || screenTarget.Width != width || screenTarget.Height != height)
            {
                screenTarget?.DestroyNow();
                screenTarget = new RenderTarget(width, height);
            }
            return screenTarget;
        }
    }

    /// <summary>Goes with the target it belongs to: while a window is being resized, every frame makes new ones.</summary>
    static RenderTarget MakeCompanion(RenderTarget target, bool isDepth)
    {
        var companion = new RenderTarget(target.Width, target.Height, isDepth);
        target.Died += companion.DestroyNow;
        return companion;
    }

    uint Find(uint color, uint depth)
    {
        if (buffers.TryGetValue((color, depth), out var known))
            return known;
        var buffer = buffers[(color, depth)] = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, buffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, color, 0);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, depth, 0);
        return buffer;
    }

    void Forget(uint texture)
    {
        foreach (var pair in buffers.Keys.Where(pair => pair.Color == texture || pair.Depth == texture).ToArray())
        {
            buffers.Remove(pair, out var buffer);
            gl.DeleteFramebuffer(buffer);
        }
    }
}
