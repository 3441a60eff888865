/*
 * Decodes a PNG file held in memory into a texture of four bytes a pixel. Read walks through the
 * chunks and gathers header, palette, transparency and compressed data; only after the last chunk
 * does Unpack inflate the data and undo the row filters through PngFilter. ToPixels then brings
 * the colour kinds to one layout and multiplies the alpha in. Header checks the measures before
 * any buffer is sized by them, and its channel count fixes the row length in both later steps.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Reads PNG pictures of 8 bits a channel that aren't interlaced: what the project's own pictures are.</summary>
public static class PngReader
{
    /// <summary>No picture is larger, whatever its header says.</summary>
    const long MostPixels = 32 << 20;

    static readonly byte[] Signature = [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

    /// <summary>The picture with premultiplied alpha.</summary>
    public static Texture Read(byte[] file)
    {
        if (!file.AsSpan().StartsWith(Signature))
            throw new InvalidDataException("This is no PNG picture.");
        var (header, palette, transparency) = (default(Header), Array.Empty<byte>(), Array.Empty<byte>());
        using var packed = new MemoryStream();
        // A chunk is a length, a kind, the content and a check sum, of four bytes each but for the
        // content. So 12 bytes are the least that can follow, and length + 12 leads to the next
        // chunk.
        for (var at = Signature.Length; at + 12 <= file.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            var content = file.AsSpan(at + 8, length);
            // The four letters of the kind are compared as one big-endian number; kinds without a
            // case are skipped.
            switch (BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at + 4)))
            {
                case 0x49484452: // IHDR
                    header = Header.Read(content);
                    break;
                case 0x504C5445: // PLTE
                    palette = content.ToArray();
                    break;
                case 0x74524E53: // tRNS
                    transparency = content.ToArray();
                    break;
                case 0x49444154: // IDAT
                    // The compressed stream may be split over several chunks at any byte, so the
                    // pieces are joined before inflating.
                    packed.Write(content);
                    break;
            }
            at += length + 12;
        }
        var rows = Unpack(packed, header);
        return new Texture(header.Width, header.Height, ToPixels(rows, header, palette, transparency));
    }

    /// <summary>The raw rows, each behind its filter's number, with the filters undone.</summary>
    static byte[] Unpack(MemoryStream packed, Header header)
    {
        // Writing left the position at the end, where the inflater would find nothing.
        packed.Position = 0;
        // One byte more for the filter's number: a row of 10 Rgb pixels takes 31 bytes.
        var stride = header.Width * header.Channels + 1;
        var rows = new byte[stride * header.Height];
        using var inflated = new ZLibStream(packed, CompressionMode.Decompress);
        // Throws when the data ends before the last row is full.
        inflated.ReadExactly(rows);
        // The first row has no row above it, and the filters count that as zeros.
        var above = new byte[stride - 1].AsSpan();
        for (var y = 0; y < header.Height; y++)
        {
            var row = rows.AsSpan(y * stride + 1, stride - 1);
            PngFilter.Undo(rows[y * stride], row, above, header.Channels);
            // A view of the row just undone, not a copy: the next row's differences refer to plain
            // bytes.
            above = row;
        }
        return rows;
    }

    static byte[] ToPixels(byte[] rows, Header header, byte[] palette, byte[] transparency)
    {
        var bytes = new byte[header.Width * header.Height * 4];
        // A view of the same memory, so what is written to the pixels is in the returned bytes.
        var pixels = MemoryMarshal.Cast<byte, uint>(bytes.AsSpan());
        var stride = header.Width * header.Channels + 1;
        var colors = ReadPalette(palette, transparency);
        for (var y = 0; y < header.Height; y++)
        {
            var row = rows.AsSpan(y * stride + 1, stride - 1);
            var target = pixels.Slice(y * header.Width, header.Width);
            // The file's bytes already stand in the order red, green, blue, alpha and can be
            // copied as they are.
            if (header.Kind == PngKind.Rgba)
                MemoryMarshal.Cast<byte, uint>(row).CopyTo(target);
            else
                for (var x = 0; x < target.Length; x++)
                    target[x] = ReadPixel(row[(x * header.Channels)..], header.Kind, colors);
            foreach (ref var pixel in target)
                if (pixel < 0xFF000000)
                    pixel = Multiply(pixel);
        }
        return bytes;
    }

    static uint ReadPixel(ReadOnlySpan<byte> from, PngKind kind, uint[] colors) => kind switch
    {
        PngKind.Rgb => Join(from[0], from[1], from[2], 255),
        PngKind.Grey => Join(from[0], from[0], from[0], 255),
        PngKind.GreyAlpha => Join(from[0], from[0], from[0], from[1]),
        _ => colors[from[0]],
    };

    /// <summary>
    /// The transparency list may be shorter than the palette; colours beyond its end are opaque.
    /// </summary>
    static uint[] ReadPalette(byte[] palette, byte[] transparency) => [.. Enumerable.Range(0, palette.Length / 3).Select(i =>
        Join(palette[i * 3], palette[i * 3 + 1], palette[i * 3 + 2], i < transparency.Length ? transparency[i] : (byte)255))];

    static uint Join(byte red, byte green, byte blue, byte alpha) => red | (uint)green << 8 | (uint)blue << 16 | (uint)alpha << 24;

    /// <summary>Multiplies the colours by the alpha, two at a time; 255 stands for 1.</summary>
    static uint Multiply(uint pixel)
    {
        const uint Every = 0xFF00FF, Half = 0x800080;
        var alpha = pixel >> 24;
        // Red and blue share one number, 16 bits apart. A product is at most 255 * 255 + 128 =
        // 65153, so neither spills into the other.
        var (outer, green) = ((pixel & Every) * alpha + Half, (pixel >> 8 & 0xFF) * alpha + 0x80);
        // Adding the high byte before the shift divides by 255, rounded, without a division: 200
        // at alpha 128 gives 25728, plus 100 is 25828, and the shift leaves 100.
        outer = outer + (outer >> 8 & Every) >> 8 & Every;
        // Green is not shifted back, as its result already stands in the second byte.
        green = green + (green >> 8) & 0xFF00;
        return outer | green | alpha << 24;
    }

    readonly record struct Header(int Width, int Height, PngKind Kind)
    {
        public int Channels => Kind switch
        {
            PngKind.Rgba => 4,
            PngKind.Rgb => 3,
            PngKind.GreyAlpha => 2,
            _ => 1,
        };

        public static Header Read(ReadOnlySpan<byte> content)
        {
            if (content[8] != 8 || content[12] != 0 || !Enum.IsDefined((PngKind)content[9]))
                throw new InvalidDataException("Only PNG pictures of 8 bits a channel that aren't interlaced can be read.");
            var (width, height) = (BinaryPrimitives.ReadInt32BigEndian(content), BinaryPrimitives.ReadInt32BigEndian(content[4..]));
            // Multiplied as long, since 65536 times 65536 would wrap to 0 in an int. The limit
            // also keeps the later buffer sizes within an int.
            if (width <= 0 || height <= 0 || (long)width * height > MostPixels)
                throw new InvalidDataException($"No picture measures {width} times {height}.");
            return new Header(width, height, (PngKind)content[9]);
        }
    }
}

/// <summary>
/// The numbers are those in the file's header, which is cast to this type and checked against it;
/// they must not be changed.
/// </summary>
enum PngKind : byte
{
    Grey = 0,
    Rgb = 2,
    Palette = 3,
    GreyAlpha = 4,
    Rgba = 6,
}
