/*
 * Checks that pictures written by PngWriter come back through PngReader, and that the reader
 * throws on a file cut short or one with an oversized header. WriteFile builds files by hand,
 * without PngWriter, so the reader also meets row filters and colour kinds that do not depend on
 * what the writer chooses.
 */
using System.IO.Compression;
using System.Text;
using Engine;

namespace Tests;

public class PngTests
{
    [Fact]
    public void A_picture_survives_its_file()
    {
        var pixels = new byte[5 * 3 * 4];
        new Random(1).NextBytes(pixels);
        // Scales the colours by their alpha, so none exceeds it: 200 at alpha 128 becomes 100. The
        // comparison below leaves one step of room for rounding.
        for (var i = 0; i < pixels.Length; i += 4)
            for (var part = 0; part < 3; part++)
                pixels[i + part] = (byte)(pixels[i + part] * pixels[i + 3] / 255);

        var back = PngReader.Read(PngWriter.Write(new Texture(5, 3, pixels)));

        Assert.Equal((5, 3), (back.Width, back.Height));
        Assert.All(pixels.Zip(back.Pixels!), pair => Assert.InRange(Math.Abs(pair.First - pair.Second), 0, 1));
    }

    [Fact]
    public void A_damaged_picture_is_refused() =>
        Assert.ThrowsAny<Exception>(() => PngReader.Read(PngWriter.Write(new Texture(64, 64, new byte[64 * 64 * 4]))[..60]));

    [Fact]
    public void A_header_that_promises_gigabytes_takes_none()
    {
        // Width lies big-endian at 16 to 19 and height at 20 to 23, so bytes 18 and 22 turn both
        // into 0x7F04 = 32516, about 4.2 GB at four bytes a pixel.
        var file = PngWriter.Write(new Texture(4, 4, new byte[4 * 4 * 4]));
        // The highest bytes of width and height that still give positive numbers.
        (file[18], file[22]) = (0x7F, 0x7F);

        Assert.Throws<InvalidDataException>(() => PngReader.Read(file));
    }

    /// <summary>Writes raw rows, each filtered in the given way; the way is as the format's description has it.</summary>
    static byte[] WriteFile(int width, int height, byte kind, int step, byte filter, byte[] raw)
    {
        var packed = new MemoryStream();
        using (var deflated = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            for (var y = 0; y < height; y++)
            {
                int At(int x, int row) => x < 0 || row < 0 ? 0 : raw[row * width * step + x];
                deflated.WriteByte(filter);
                for (var x = 0; x < width * step; x++)
                {
                    var (left, up, corner) = (At(x - step, y), At(x, y - 1), x < step ? 0 : At(x - step, y - 1));
                    // MinBy keeps the first of equals, so ties go to left, then up. With left 10,
                    // up 20 and corner 12 the estimate is 18 and up wins.
                    var nearest = new[] { left, up, corner }.MinBy(value => Math.Abs(left + up - corner - value));
                    // The cast wraps below zero: 5 - 10 is stored as 251.
                    deflated.WriteByte((byte)(At(x, y) - new[] { 0, left, up, (left + up) / 2, nearest }[filter]));
                }
            }
        // The checksum is four zeros, so the reader must accept a chunk without comparing it.
        byte[] Chunk(string name, byte[] content) => [.. BitConverter.GetBytes(content.Length).Reverse(), .. Encoding.ASCII.GetBytes(name), .. content, 0, 0, 0, 0];
        return [0x89, .. "PNG\r\n"u8, 26, 10, .. Chunk("IHDR", [0, 0, 0, (byte)width, 0, 0, 0, (byte)height, 8, kind, 0, 0, 0]), .. Chunk("IDAT", packed.ToArray())];
    }

    [Theory]
    [InlineData(6, 4)]
    [InlineData(2, 3)]
    [InlineData(0, 1)]
    public void Every_way_to_store_rows_is_understood(byte kind, int step)
    {
        var raw = new byte[9 * 7 * step];
        new Random(2).NextBytes(raw);
        // Full alpha keeps the colours unscaled, so the result can be compared exactly.
        for (var i = 3; step == 4 && i < raw.Length; i += 4)
            raw[i] = 255;
        var expected = Enumerable.Range(0, raw.Length / step).SelectMany(i => step switch
        {
            1 => new byte[] { raw[i], raw[i], raw[i], 255 },
            _ => [raw[i * step], raw[i * step + 1], raw[i * step + 2], 255],
        });

        for (byte filter = 0; filter < 5; filter++)
            Assert.Equal(expected, PngReader.Read(WriteFile(9, 7, kind, step, filter, raw)).Pixels);
    }
}
