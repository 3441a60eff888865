using System.Globalization;

namespace Server.Store;

/// <summary>The game's wall clock, eight hours ahead of UTC.</summary>
sealed class ServerClock(TimeProvider source)
{
    const string Format = "yyyy-MM-dd HH:mm:ss";
    static readonly TimeSpan Offset = TimeSpan.FromHours(8);

    public long UnixSeconds => source.GetUtcNow().ToUnixTimeSeconds();

    public DateTime Now => DateTime.UnixEpoch.AddSeconds(UnixSeconds) + Offset;

    public static string Write(DateTime date) => date.ToString(Format, CultureInfo.InvariantCulture);

    public string Today => Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>The day on which the week began: a Monday.</summary>
    public string ThisWeek => Now.AddDays(-((int)Now.DayOfWeek + 6) % 7).ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>The last second before the next Monday.</summary>
    public DateTime WeekEnd => Read($"{ThisWeek} 00:00:00").AddDays(7).AddSeconds(-1);

    /// <summary>A text without a date counts as the distant past.</summary>
    public static DateTime Read(string text) =>
        DateTime.TryParseExact(text, Format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : default;

    /// <summary>For dates that can only have been written while the machine's clock was ahead.</summary>
    public static string NotAfter(string date, DateTime last) => Read(date) > last ? Write(last) : date;
}
