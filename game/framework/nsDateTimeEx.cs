using System.Globalization;

namespace Game.Framework;

/// <summary>The server's way to write dates. They carry no zone.</summary>
public static class nsDateTimeEx
{
    public const string TimeFormat = "yyyy-MM-dd HH:mm:ss";

    public static DateTime ToFormattedTime(this string text) =>
        DateTime.ParseExact(text, TimeFormat, CultureInfo.InvariantCulture);
}
