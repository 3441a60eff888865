using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The pictures that the graphics card holds. They go up when they are first drawn, and go when the texture is
/// destroyed or nobody holds it any more.
/// </summary>
sealed class GlTextures(GL gl)
{
    readonly ConditionalWeakTable<Texture, Entry> entries = [];
    readonly ConcurrentQueue<uint> orphans = new();

    /// <summary>A texture has been freed; its number may come back for another.</summary>
    public event Action<uint>? Freed;

    /// <summary>Makes a picture ready on a texture unit; a dead one shows nothing.</summary>
    public void Bind(Texture texture, int unit)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, texture.IsDestroyed ? 0 : Find(texture));
    }

    public uint Find(Texture texture)
    {
        var entry = entries.GetValue(texture, _ => new Entry(gl.GenTexture(), orphans));
        if (entry.Version != texture.Version)
        {
            Upload(texture, entry);
            entry.Version = texture.Version;
        }
        return entry.Id;
    }

    /// <summary>Frees what belonged to textures that are gone; once a frame, since only this thread may.</summary>
    public void Sweep()
    {
        while (orphans.TryDequeue(out var id))
        {
            gl.DeleteTexture(id);
            Freed?.Invoke(id);
        }
    }

    void Upload(Texture texture, Entry entry)
    {
        gl.BindTexture(TextureTarget.Texture2D, entry.Id);
        if (entry.Version != 0 && texture is not RenderTarget)
        {
            // Letters are added to their pages a few at a time; whoever missed a change gets all of it.
            var (first, count) = entry.Version == texture.Version - 1 ? texture.ChangedRows : (0, texture.Height);
            gl.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, 0, first, (uint)texture.Width, (uint)count,
                PixelFormat.Rgba, PixelType.UnsignedByte, texture.Pixels.AsSpan(first * texture.Width * 4));
            return;
        }
        var isDepth = texture is RenderTarget { IsDepth: true };
        gl.TexImage2D<byte>(TextureTarget.Texture2D, 0, isDepth ? InternalFormat.DepthComponent24 : InternalFormat.Rgba8,
            (uint)texture.Width, (uint)texture.Height, 0,
            isDepth ? PixelFormat.DepthComponent : PixelFormat.Rgba, isDepth ? PixelType.UnsignedInt : PixelType.UnsignedByte, texture.Pixels);
        var filter = (int)(texture.IsSharp || isDepth ? GLEnum.Nearest : GLEnum.Linear);
        if (texture.Shrinks)
        {
            gl.GenerateMipmap(TextureTarget.Texture2D);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, -0.5f);
        }
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, texture.Shrinks ? (int)GLEnum.LinearMipmapLinear : filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }

    sealed class Entry(uint id, ConcurrentQueue<uint> orphans)
    {
        public uint Id => id;

        public int Version { get; set; }

        ~Entry() => orphans.Enqueue(id);
    }
}
