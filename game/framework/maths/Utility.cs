namespace Game.Framework;

/// <summary>Helpers for numbers that players see.</summary>
public static class Utility
{
    public static long ByteToKB(long bytes) => (bytes + 1023) / 1024;

    /// <summary>Not rounded to whole megabytes: the download dialog shows one decimal.</summary>
    public static float ByteToMB(long bytes) => (ByteToKB(bytes) + 1023) / 1024f;

    /// <summary>Writes the digits, last one first, and returns how many there were; none for 0 and below.</summary>
    public static int GetNumbers(long value, int[] digits)
    {
        var count = 0;
        for (; value > 0 && count < digits.Length; value /= 10)
            digits[count++] = (int)(value % 10);
        return count;
    }

    /// <summary>Goes round by one step: past the end comes the beginning.</summary>
    public static int Repeat(int now, int min, int max) => now > max ? min : now < min ? max : now;

    public static Color ToColor(string text) => Color.TryParse(text, out var color) ? color : Color.White;
}
