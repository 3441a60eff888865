namespace Game.Battle.UI;

/// <summary>How a number over a head is written. Large ones end in a unit of ten thousands: 1,234,567 is 123萬.</summary>
public static class NumberLayout
{
    public const int Places = 10;
    public const char TenThousand = '萬', HundredMillion = '億';

    const long Most = 9_999_999_999;
    const int MostPlain = 6;

    public static string Write(long value)
    {
        var digits = Math.Clamp(value, 0, Most).ToString();
        return digits.Length <= MostPlain ? digits
            : digits.Length <= 8 ? digits[..^4] + TenThousand
            : digits[..^8] + HundredMillion;
    }

    public static bool IsBig(string text) => !char.IsDigit(text[^1]);
}
