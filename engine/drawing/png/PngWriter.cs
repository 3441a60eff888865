/*
 * Encodes a texture as a PNG file with four channels of 8 bits, in memory or straight to disk.
 * Write puts out the signature and three chunks, with WriteChunk adding length and check sum to
 * each. Pack supplies the picture data: it takes the alpha out of the colours row by row, stores
 * differences from the row above and compresses them.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>Writes pictures as PNG files.</summary>
public static class PngWriter
{
    static readonly uint[] CheckTable = [.. Enumerable.Range(0, 256).Select(MakeCheckEntry)];

    public static void Save(Texture picture, string path)
    {
        // The full path is taken first, so that a bare file name has a folder too.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, Write(picture));
    }

    public static byte[] Write(Texture picture)
    {
        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        // The last three bytes stay 0: the standard compression and filter methods, and no
        // interlacing.
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), picture.Height);
        (header[8], header[9]) = (8, (byte)PngKind.Rgba);
        WriteChunk(file, "IHDR", header);
        WriteChunk(file, "IDAT", Pack(picture));
        WriteChunk(file, "IEND", []);
        return file.ToArray();
    }

    static byte[] Pack(Texture picture)
    {
        var pixels = picture.CopyPixels();
        var stride = picture.Width * 4;
        // The row above the first one is zeros, so that row is stored unchanged.
        var (row, above) = (new byte[stride + 1], new byte[stride]);
        using var packed = new MemoryStream();
        // The inner stream has to be closed before packed is read, as closing writes out the rest
        // of the data.
        using (var deflated = new ZLibStream(packed, CompressionLevel.Fastest))
            for (var y = 0; y < picture.Height; y++)
            {
                var plain = Straighten(pixels.AsSpan(y * stride, stride));
                row[0] = 2; // differences from the row above
                // Differences wrap at 256: 10 below 250 is stored as 16, and 250 + 16 gives 10
                // again.
                for (var i = 0; i < stride; i++)
                    row[i + 1] = (byte)(plain[i] - above[i]);
                deflated.Write(row);
                above = plain;
            }
        return packed.ToArray();
    }

    /// <summary>Files keep colours that their alpha is not multiplied into.</summary>
    static byte[] Straighten(ReadOnlySpan<byte> row)
    {
        var plain = row.ToArray();
        // Alpha 0 would divide by zero and 255 changes nothing. A colour of 100 at alpha 128
        // becomes 25564 / 128 = 199; the limit catches colours greater than their alpha.
        for (var i = 0; i < plain.Length; i += 4)
            if (plain[i + 3] is not 0 and not 255 and var alpha)
                for (var part = i; part < i + 3; part++)
                    plain[part] = (byte)Math.Min(255, (plain[part] * 255 + alpha / 2) / alpha);
        return plain;
    }

    static void WriteChunk(Stream file, string kind, byte[] content)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, content.Length);
        file.Write(number);
        var name = Encoding.ASCII.GetBytes(kind);
        file.Write(name);
        file.Write(content);
        // The sum covers name and content but not the length. It starts with all bits set, runs on
        // from one to the other and is inverted at the end.
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Check(Check(uint.MaxValue, name), content));
        file.Write(number);
    }

    static uint Check(uint sum, ReadOnlySpan<byte> bytes)
    {
        foreach (var value in bytes)
            sum = CheckTable[(byte)(sum ^ value)] ^ sum >> 8;
        return sum;
    }

    static uint MakeCheckEntry(int number)
    {
        var entry = (uint)number;
        // One round for each bit of the byte, lowest first, so that Check can take a whole byte in
        // one lookup.
        for (var bit = 0; bit < 8; bit++)
            entry = (entry & 1) != 0 ? 0xEDB88320 ^ entry >> 1 : entry >> 1;
        return entry;
    }
}
