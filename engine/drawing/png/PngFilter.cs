namespace Engine;

/// <summary>PNG rows are stored as differences from their neighbours, in one of five ways.</summary>
static class PngFilter
{
    public static void Undo(byte filter, Span<byte> row, ReadOnlySpan<byte> above, int step)
    {
        switch (filter)
        {
            case 1:
                for (var i = step; i < row.Length; i++)
                    row[i] += row[i - step];
                break;
            case 2:
                for (var i = 0; i < row.Length; i++)
                    row[i] += above[i];
                break;
            case 3:
                for (var i = 0; i < row.Length; i++)
                    row[i] += (byte)(((i < step ? 0 : row[i - step]) + above[i]) / 2);
                break;
            case 4:
                for (var i = 0; i < step; i++)
                    row[i] += above[i];
                for (var i = step; i < row.Length; i++)
                    row[i] += Nearest(row[i - step], above[i], above[i - step]);
                break;
        }
    }

    /// <summary>Whichever of the three neighbours lies nearest to left + up - corner.</summary>
    static byte Nearest(int left, int up, int corner)
    {
        var (toLeft, toUp) = (Math.Abs(up - corner), Math.Abs(left - corner));
        var toCorner = Math.Abs(left + up - 2 * corner);
        return (byte)(toLeft <= toUp && toLeft <= toCorner ? left : toUp <= toCorner ? up : corner);
    }
}
