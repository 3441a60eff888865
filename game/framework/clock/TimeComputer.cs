namespace Game.Framework;

/// <summary>Compares dates with the server's clock.</summary>
public static class TimeComputer
{
    static DateTime Now => ServerSyncTime.Instance!.DateTimeNow;

    /// <summary>How long it is until the target; below zero once it has passed.</summary>
    public static TimeSpan CalcTimeSpanNow(DateTime target) => target - Now;

    /// <summary>Whether a moment has passed.</summary>
    public static bool IsOverTargetNow(DateTime moment) => Now > moment;

    /// <summary>Whether a period runs: not in its first instant, still in its last.</summary>
    public static bool IsBetweenTargetNow(DateTime start, DateTime end) => Now > start && Now <= end;

    /// <summary>Turns a date of the server's clock into this machine's, for showing it where the two are hours apart.</summary>
    public static DateTime ConvertJSTtoLocal(DateTime date)
    {
        // By whole minutes: the two are never read in the same instant, and an end would be at 16:00 now and at 15:59 at the next look.
        var difference = TimeSpan.FromMinutes(Math.Round((Now - DateTime.Now).TotalMinutes));
        return difference.Hours != 0 ? date - difference : date;
    }
}
