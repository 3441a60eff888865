/*
 * Converts between dates and whole seconds in UTC; FromDateTime takes a date of unspecified kind
 * for this machine's local time.
 */
namespace Game.Framework;

/// <summary>Whole seconds since 1970.</summary>
public static class UnixTime
{
    public static long Now => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    public static long FromDateTime(DateTime date) => (date.ToUniversalTime() - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    public static DateTime FromUnixTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);
}
