using System.Buffers.Binary;
using System.IO.Compression;

namespace Engine;

/// <summary>Reads PNG pictures of 8 bits a channel that aren't interlaced: what the project's own pictures are.</summary>
public static class PngReader
{
    static readonly byte[] Signature = [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

    /// <summary>The picture with premultiplied alpha.</summary>
    public static Texture Read(byte[] file)
    {
        if (!file.AsSpan().StartsWith(Signature))
            throw new InvalidDataException("This is no PNG picture.");
        var (header, palette, transparency) = (default(Header), Array.Empty<byte>(), Array.Empty<byte>());
        using var packed = new MemoryStream();
        for (var at = Signature.Length; at + 12 <= file.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            var content = file.AsSpan(at + 8, length);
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
        packed.Position = 0;
        var stride = header.Width * header.Channels + 1;
        var rows = new byte[stride * header.Height];
        using var inflated = new ZLibStream(packed, CompressionMode.Decompress);
        inflated.ReadExactly(rows);
        var above = new byte[stride - 1].AsSpan();
        for (var y = 0; y < header.Height; y++)
        {
            var row = rows.AsSpan(y * stride + 1, stride - 1);
            PngFilter.Undo(rows[y * stride], row, above, header.Channels);
            above = row;
        }
        return rows;
    }

    static byte[] ToPixels(byte[] rows, Header header, byte[] palette, byte[] transparency)
    {
        var pixels = new byte[header.Width * header.Height * 4];
        var to = 0;
        for (var y = 0; y < header.Height; y++)
        {
            var row = rows.AsSpan(y * (header.Width * header.Channels + 1) + 1);
            for (var x = 0; x < header.Width; x++, to += 4)
            {
                var from = row[(x * header.Channels)..];
                var (r, g, b, a) = header.Kind switch
                {
                    PngKind.Rgba => (from[0], from[1], from[2], from[3]),
                    PngKind.Rgb => (from[0], from[1], from[2], (byte)255),
                    PngKind.Grey => (from[0], from[0], from[0], (byte)255),
                    PngKind.GreyAlpha => (from[0], from[0], from[0], from[1]),
                    _ => (palette[from[0] * 3], palette[from[0] * 3 + 1], palette[from[0] * 3 + 2],
                        from[0] < transparency.Length ? transparency[from[0]] : (byte)255),
                };
                (pixels[to], pixels[to + 1], pixels[to + 2], pixels[to + 3]) = a == 255
                    ? (r, g, b, a)
                    : (Multiply(r, a), Multiply(g, a), Multiply(b, a), a);
            }
        }
        return pixels;
    }

    static byte Multiply(byte color, byte alpha) => (byte)((color * alpha + 127) / 255);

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
            return new Header(BinaryPrimitives.ReadInt32BigEndian(content), BinaryPrimitives.ReadInt32BigEndian(content[4..]), (PngKind)content[9]);
        }
    }
}

enum PngKind : byte
{
    Grey = 0,
    Rgb = 2,
    Palette = 3,
    GreyAlpha = 4,
    Rgba = 6,
}
