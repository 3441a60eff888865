using System.Globalization;

namespace Desktop;

/// <summary>The own server's clock. A script can move it on, to see what comes of a game in days and weeks.</summary>
sealed class LaterClock : TimeProvider
{
    static readonly Dictionary<string, TimeSpan> Units = new()
    {
        ["minute"] = TimeSpan.FromMinutes(1),
        ["hour"] = TimeSpan.FromHours(1),
        ["day"] = TimeSpan.FromDays(1),
        ["week"] = TimeSpan.FromDays(7),
    };

    TimeSpan ahead;

    public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + ahead;

    /// <param name="time">As in "8 days". The game hears of it with the next answer.</param>
    public void MoveOn(string time) => ahead += Read(time);

    /// <exception cref="FormatException">That is no time.</exception>
    static TimeSpan Read(string time) =>
        time.Split(' ') is [var number, var unit] && Units.TryGetValue(unit.TrimEnd('s'), out var one)
            ? int.Parse(number, NumberStyles.None, CultureInfo.InvariantCulture) * one
            : throw new FormatException();
}
