/*
 * Turns a filtered PNG row back into plain bytes, in place, by adding a prediction made from
 * neighbouring bytes that are already undone. Undo picks the path: the row above can be added many
 * bytes at once, while the other filters wait for the pixel on the left and go step by step.
 * UndoPixels handles four channels together, UndoBytes one byte at a time, and both leave the
 * nearest-neighbour choice to FindNearest. Rows have to come from top to bottom, as the row above
 * must be plain already.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>PNG rows are stored as differences from their neighbours, in one of five ways.</summary>
static class PngFilter
{
    const int Left = 1, Up = 2, Middle = 3, Nearest = 4;

    static readonly Vector128<short> Byte = Vector128.Create((short)0xFF);

    public static void Undo(byte filter, Span<byte> row, ReadOnlySpan<byte> above, int step)
    {
        if (filter == Up)
            AddUp(row, above);
        else if (step == 4)
            UndoPixels(filter, MemoryMarshal.Cast<byte, uint>(row), MemoryMarshal.Cast<byte, uint>(above));
        else
            UndoBytes(filter, row, above, step);
    }

    static void AddUp(Span<byte> row, ReadOnlySpan<byte> above)
    {
        var at = 0;
        for (; at + Vector<byte>.Count <= row.Length; at += Vector<byte>.Count)
            (new Vector<byte>(row[at..]) + new Vector<byte>(above[at..])).CopyTo(row[at..]);
        for (; at < row.Length; at++)
            row[at] += above[at];
    }

    /// <summary>Pictures with four bytes a pixel, which nearly all are: the four are worked out together.</summary>
    static void UndoPixels(byte filter, Span<uint> row, ReadOnlySpan<uint> above)
    {
        var (left, corner) = (Vector128<short>.Zero, Vector128<short>.Zero);
        for (var i = 0; i < row.Length; i++)
        {
            var up = Widen(above[i]);
            // The sum comes before the shift: two bytes make 510 at most, which a lane of 16 bits
            // holds.
            var expected = filter switch
            {
                Left => left,
                Middle => left + up >>> 1,
                Nearest => FindNearest(left, up, corner),
                _ => Vector128<short>.Zero,
            };
            // Bytes wrap at 256, so 200 + 100 leaves 44. The mask also lets Narrow keep the value
            // whole.
            left = Widen(row[i]) + expected & Byte;
            row[i] = Vector128.Narrow(left, left).AsUInt32().ToScalar();
            corner = up;
        }
    }

    static Vector128<short> Widen(uint pixel) => Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte()).AsInt16();

    /// <summary>Whichever of the three neighbours lies nearest to left + up - corner.</summary>
    static Vector128<short> FindNearest(Vector128<short> left, Vector128<short> up, Vector128<short> corner)
    {
        // The guess left + up - corner lies up - corner away from left. For 10, 20 and 12 the
        // distances are 8, 2 and 6, so up is taken.
        var (toLeft, toUp) = (Vector128.Abs(up - corner), Vector128.Abs(left - corner));
        var toCorner = Vector128.Abs(left + up - corner - corner);
        var least = Vector128.Min(toLeft, Vector128.Min(toUp, toCorner));
        // On a tie left goes before up, and up before corner, as PNG prescribes.
        return Vector128.ConditionalSelect(Vector128.Equals(toLeft, least), left,
            Vector128.ConditionalSelect(Vector128.Equals(toUp, least), up, corner));
    }

    static void UndoBytes(byte filter, Span<byte> row, ReadOnlySpan<byte> above, int step)
    {
        for (var i = 0; i < row.Length; i++)
        {
            // The first pixel has nothing on its left; its missing neighbours count as 0.
            var (left, corner) = i < step ? (0, 0) : (row[i - step], above[i - step]);
            row[i] += filter switch
            {
                Left => (byte)left,
                Middle => (byte)((left + above[i]) / 2),
                Nearest => (byte)FindNearest(Vector128.Create((short)left), Vector128.Create((short)above[i]), Vector128.Create((short)corner)).ToScalar(),
                _ => 0,
            };
        }
    }
}
