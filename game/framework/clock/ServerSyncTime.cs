using System.Globalization;

namespace Game.Framework;

/// <summary>The server's clock, carried on from its last answer. Changing this machine's clock changes nothing.</summary>
public sealed class ServerSyncTime : SingletonBehaviour<ServerSyncTime>
{
    /// <summary>The server's wall clock is so many hours ahead of UTC.</summary>
    const int HoursAhead = 8;

    const double SecondsOfSleep = 60;

    long syncTimeStamp, machineTimeAtSync;
    double outsideTimeAtSync;

    public long UnixTimeNow => syncTimeStamp + (long)(Live.Clock.OutsideTime - outsideTimeAtSync);

    /// <summary>While the machine sleeps, the game's time stands still and the machine's own goes on: then only the server knows how late it is.</summary>
    public bool HasSlept => Math.Abs(UnixTime.Now - machineTimeAtSync - (Live.Clock.OutsideTime - outsideTimeAtSync)) > SecondsOfSleep;

    /// <summary>Server now, as every screen shows and compares it.</summary>
    public DateTime DateTimeNow =>
        DateTime.SpecifyKind(UnixTime.FromUnixTime(UnixTimeNow).AddHours(HoursAhead), DateTimeKind.Unspecified);

    public void SyncWithTimeStamp(long seconds) => (syncTimeStamp, machineTimeAtSync, outsideTimeAtSync) = (seconds, UnixTime.Now, Live.Clock.OutsideTime);

    /// <summary>Takes a time stamp as answers carry it; an unreadable one leaves the clock as it was.</summary>
    public void SyncWithTimeStamp(string seconds)
    {
        if (long.TryParse(seconds, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            SyncWithTimeStamp(number);
        else
            Log.Warn($"The server's time \"{seconds}\" can't be read.");
    }
}
