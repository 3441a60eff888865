using System.Buffers.Binary;
using System.Runtime.InteropServices;
using StbTrueTypeSharp;

namespace Engine;

/// <summary>The letters of one font file: which there are, how wide they are, and their outlines. Lengths count in em.</summary>
public sealed unsafe class FontFace : EngineObject
{
    readonly StbTrueType.stbtt_fontinfo info = new();
    readonly Dictionary<int, Letter> letters = [];
    readonly float unit;

    /// <summary>The file's bytes stay where they are: outlines are read from them whenever a letter is first drawn in a size.</summary>
    readonly GCHandle bytes;

    public FontFace(byte[] file)
    {
        if (!IsWhole(file))
            throw new InvalidDataException("The font is cut short.");
        bytes = GCHandle.Alloc(file, GCHandleType.Pinned);
        if (StbTrueType.stbtt_InitFont(info, (byte*)bytes.AddrOfPinnedObject(), 0) == 0)
            throw new InvalidDataException("not a TrueType font");
        unit = StbTrueType.stbtt_ScaleForMappingEmToPixels(info, 1);
    }

    /// <summary>Whether all tables that the file's head names lie in it: whoever reads letters trusts that.</summary>
    static bool IsWhole(ReadOnlySpan<byte> file)
    {
        const int Head = 12, Entry = 16;
        if (file.Length < Head)
            return false;
        var tables = BinaryPrimitives.ReadUInt16BigEndian(file[4..]);
        if (file.Length < Head + tables * Entry)
            return false;
        for (var i = 0; i < tables; i++)
        {
            var place = file[(Head + i * Entry + 8)..];
            if ((long)BinaryPrimitives.ReadUInt32BigEndian(place) + BinaryPrimitives.ReadUInt32BigEndian(place[4..]) > file.Length)
                return false;
        }
        return true;
    }

    ~FontFace()
    {
        // A file that was refused has none.
        if (bytes.IsAllocated)
            bytes.Free();
    }

    /// <summary>One character as this font draws it.</summary>
    public readonly record struct Letter(int Glyph, float Advance);

    /// <summary>The letter of a Unicode character; the font's sign for "not there" where it has none.</summary>
    public Letter this[int character]
    {
        get
        {
            if (letters.TryGetValue(character, out var letter))
                return letter;
            int advance, bearing;
            var glyph = StbTrueType.stbtt_FindGlyphIndex(info, character);
            StbTrueType.stbtt_GetGlyphHMetrics(info, glyph, &advance, &bearing);
            return letters[character] = new Letter(glyph, advance * unit);
        }
    }

    /// <summary>The pixels that a glyph touches at a size, relative to its start on the base line; y counts down.</summary>
    internal PixelBox Measure(int glyph, float pixels, float shift)
    {
        int left, top, right, bottom;
        var scale = unit * pixels;
        StbTrueType.stbtt_GetGlyphBitmapBoxSubpixel(info, glyph, scale, scale, shift, 0, &left, &top, &right, &bottom);
        return new PixelBox(left, top, right - left, bottom - top);
    }

    /// <summary>Writes how much of each pixel the glyph covers. Runs on any thread.</summary>
    internal void Fill(int glyph, float pixels, float shift, byte[] coverage, PixelBox box)
    {
        var scale = unit * pixels;
        var ink = Measure(glyph, pixels, shift);
        fixed (byte* target = coverage)
            StbTrueType.stbtt_MakeGlyphBitmapSubpixel(info, target + (ink.Top - box.Top) * box.Width + ink.Left - box.Left,
                ink.Width, ink.Height, box.Width, scale, scale, shift, 0, glyph);
    }

    /// <summary>Adds the glyph's outline as straight lines in pixels, y down. Runs on any thread.</summary>
    internal void Trace(int glyph, float pixels, float shift, List<(Vector2 From, Vector2 To)> lines)
    {
        StbTrueType.stbtt_vertex* points;
        var count = StbTrueType.stbtt_GetGlyphShape(info, glyph, &points);
        var scale = unit * pixels;
        Vector2 Place(short x, short y) => new(x * scale + shift, -y * scale);
        var pen = Vector2.Zero;
        for (var i = 0; i < count; i++)
        {
            var next = Place(points[i].x, points[i].y);
            switch (points[i].type)
            {
                case StbTrueType.STBTT_vline:
                    lines.Add((pen, next));
                    break;
                case StbTrueType.STBTT_vcurve:
                    AddCurve(lines, pen, Place(points[i].cx, points[i].cy), next);
                    break;
            }
            pen = next;
        }
        StbTrueType.stbtt_FreeShape(info, points);
    }

    static void AddCurve(List<(Vector2 From, Vector2 To)> lines, Vector2 from, Vector2 bend, Vector2 to)
    {
        var steps = Math.Clamp((int)MathF.Sqrt((from - 2 * bend + to).Length() * 2) + 1, 1, 16);
        var last = from;
        for (var i = 1; i <= steps; i++)
        {
            var share = i / (float)steps;
            var next = Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share);
            lines.Add((last, next));
            last = next;
        }
    }
}

/// <summary>A rectangle of whole pixels.</summary>
readonly record struct PixelBox(int Left, int Top, int Width, int Height)
{
    public PixelBox Grow(int by) => new(Left - by, Top - by, Width + 2 * by, Height + 2 * by);
}
