using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The pictures that the graphics card holds. They go up when they are read or first drawn, and go when the texture is
/// destroyed or nobody holds it any more.
/// </summary>
sealed class GlTextures
{
    /// <summary>Pixels that go up at once while there is time for it.</summary>
    const int PixelsAPiece = 1 << 18;

    /// <summary>Milliseconds of a frame that may go into pictures nobody draws yet.</summary>
    const double Budget = 3;

    /// <summary>No shader looks here.</summary>
    const TextureUnit WorkUnit = TextureUnit.Texture15;

    readonly GL gl;
    readonly UploadQueue queue;
    readonly ConditionalWeakTable<Texture, Entry> entries = [];
    readonly ConcurrentQueue<uint> orphans = new();
    readonly ConditionalWeakTable<Texture, Entry>.CreateValueCallback makeEntry;
    readonly Func<Texture, bool> continueUpload;
    long started;

    public GlTextures(GL gl, UploadQueue queue)
    {
        (this.gl, this.queue) = (gl, queue);
        queue.IsOn = true;
        (makeEntry, continueUpload) = (MakeEntry, ContinueUpload);
    }

    /// <summary>A texture has been freed; its number may come back for another.</summary>
    public event Action<uint>? Freed;

    /// <summary>Makes a picture ready on a texture unit; a dead one shows nothing.</summary>
    public void Bind(Texture texture, int unit)
    {
        var id = texture.IsDestroyed ? 0 : Find(texture);
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    /// <summary>The number of a texture, with all that it shows now.</summary>
    public uint Find(Texture texture)
    {
        var entry = EntryOf(texture);
        if (entry.Version != texture.Version)
            Upload(texture, entry, texture.Height);
        if (entry.Filter != (texture.IsSharp, texture.Shrinks))
            ChangeFilter(texture, entry);
        return entry.Id;
    }

    /// <summary>Makes a texture the one that is written to, without disturbing those that are drawn.</summary>
    public void Open(uint id)
    {
        gl.ActiveTexture(WorkUnit);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    /// <summary>Sends up pictures that were read, as long as the frame has time for it.</summary>
    public void UploadWaiting()
    {
        started = Stopwatch.GetTimestamp();
        queue.Serve(continueUpload);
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

    Entry EntryOf(Texture texture) => entries.GetValue(texture, makeEntry);

    Entry MakeEntry(Texture texture)
    {
        var entry = new Entry(gl.GenTexture(), orphans);
        texture.Died += entry.Free;
        return entry;
    }

    bool ContinueUpload(Texture texture)
    {
        var entry = EntryOf(texture);
        while (entry.Version == 0 && !texture.IsDestroyed)
        {
            if (Stopwatch.GetElapsedTime(started).TotalMilliseconds > Budget)
                return false;
            Upload(texture, entry, Math.Max(1, PixelsAPiece / texture.Width));
        }
        texture.LetGoOfPixels();
        return true;
    }

    /// <summary>Brings up to date what the card holds of a texture, or the next rows of it.</summary>
    void Upload(Texture texture, Entry entry, int mostRows)
    {
        Open(entry.Id);
        if (entry.Version == 0)
        {
            if (entry.Rows == 0)
                Reserve(texture, entry);
            var rows = Math.Min(mostRows, texture.Height - entry.Rows);
            Write(texture, entry.Rows, rows);
            entry.Rows += rows;
            if (entry.Rows < texture.Height)
                return;
        }
        else
        {
            // Letters are added to their pages a few at a time; whoever missed a change gets all of it.
            var (first, count) = entry.Version == texture.Version - 1 ? texture.ChangedRows : (0, texture.Height);
            Write(texture, first, count);
        }
        entry.Version = texture.Version;
        if (texture.Shrinks)
            WriteSmallerCopies(texture);
    }

    /// <summary>The filter comes first: it tells the driver whether to keep room for smaller pictures, too.</summary>
    void Reserve(Texture texture, Entry entry)
    {
        Filter(texture, entry);
        var isDepth = texture is RenderTarget { IsDepth: true };
        gl.TexImage2D<byte>(TextureTarget.Texture2D, 0, isDepth ? InternalFormat.DepthComponent24 : InternalFormat.Rgba8,
            (uint)texture.Width, (uint)texture.Height, 0,
            isDepth ? PixelFormat.DepthComponent : PixelFormat.Rgba, isDepth ? PixelType.UnsignedInt : PixelType.UnsignedByte, []);
    }

    void Write(Texture texture, int firstRow, int count)
    {
        if (texture.Pixels is { } pixels)
            gl.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, 0, firstRow, (uint)texture.Width, (uint)count,
                PixelFormat.Rgba, PixelType.UnsignedByte, pixels.AsSpan(firstRow * texture.Width * 4));
    }

    void WriteSmallerCopies(Texture texture)
    {
        if (texture.SmallerCopies is not { } copies)
        {
            gl.GenerateMipmap(TextureTarget.Texture2D);
            return;
        }
        var (width, height) = (texture.Width, texture.Height);
        for (var i = 0; i < copies.Length; i++)
        {
            (width, height) = (SmallerCopies.Size(width), SmallerCopies.Size(height));
            gl.TexImage2D<byte>(TextureTarget.Texture2D, i + 1, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, copies[i]);
        }
    }

    void ChangeFilter(Texture texture, Entry entry)
    {
        Filter(texture, entry);
        if (texture.Shrinks)
            gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    void Filter(Texture texture, Entry entry)
    {
        entry.Filter = (texture.IsSharp, texture.Shrinks);
        var filter = texture.IsSharp || texture is RenderTarget { IsDepth: true } ? GLEnum.Nearest : GLEnum.Linear;
        Open(entry.Id);
        Set(TextureParameterName.TextureMagFilter, filter);
        Set(TextureParameterName.TextureMinFilter, texture.Shrinks ? GLEnum.LinearMipmapLinear : filter);
        Set(TextureParameterName.TextureWrapS, GLEnum.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, GLEnum.ClampToEdge);
        if (texture.Shrinks)
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, -0.5f);
    }

    void Set(TextureParameterName name, GLEnum value) => gl.TexParameter(TextureTarget.Texture2D, name, (int)value);

    sealed class Entry(uint id, ConcurrentQueue<uint> orphans)
    {
        public uint Id => id;

        /// <summary>The texture's version that the card holds; 0 until all of it is up.</summary>
        public int Version { get; set; }

        /// <summary>Rows of the first version that are up.</summary>
        public int Rows { get; set; }

        /// <summary>How it was last told to look when enlarged or made small.</summary>
        public (bool IsSharp, bool Shrinks)? Filter { get; set; }

        public void Free()
        {
            GC.SuppressFinalize(this);
            orphans.Enqueue(id);
        }

        ~Entry() => orphans.Enqueue(id);
    }
}
