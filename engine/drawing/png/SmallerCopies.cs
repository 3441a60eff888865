using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Copies of a picture at half its size, a quarter, and so on. Made here they are ready when the picture is; a graphics
/// card would make them inside a frame, and a machine without one would first have to write the code for it.
/// </summary>
static class SmallerCopies
{
    const uint Every = 0xFF00FF, Half = 0x020002;

    /// <summary>All of them, down to a single pixel, each with half the width and height of the one before.</summary>
    public static byte[][] Of(byte[] pixels, int width, int height)
    {
        var copies = new List<byte[]>();
        while (width > 1 || height > 1)
        {
            copies.Add(pixels = Halve(pixels, width, height));
            (width, height) = (Size(width), Size(height));
        }
        return [.. copies];
    }

    /// <summary>A last odd row or column is left out.</summary>
    public static int Size(int length) => Math.Max(1, length / 2);

    static byte[] Halve(byte[] bytes, int width, int height)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(bytes);
        var (smallWidth, smallHeight) = (Size(width), Size(height));
        var small = new byte[smallWidth * smallHeight * 4];
        var target = MemoryMarshal.Cast<byte, uint>(small.AsSpan());
        var right = width > 1 ? 1 : 0;
        for (var y = 0; y < smallHeight; y++)
        {
            var upper = pixels.Slice(y * 2 * width, width);
            var lower = height > 1 ? pixels.Slice((y * 2 + 1) * width, width) : upper;
            var row = target.Slice(y * smallWidth, smallWidth);
            for (var x = 0; x < row.Length; x++)
                row[x] = Mix(upper[x * 2], upper[x * 2 + right], lower[x * 2], lower[x * 2 + right]);
        }
        return small;
    }

    /// <summary>The middle of four pixels, two channels at a time.</summary>
    static uint Mix(uint a, uint b, uint c, uint d)
    {
        var low = (a & Every) + (b & Every) + (c & Every) + (d & Every) + Half >> 2 & Every;
        var high = (a >> 8 & Every) + (b >> 8 & Every) + (c >> 8 & Every) + (d >> 8 & Every) + Half >> 2 & Every;
        return low | high << 8;
    }
}
