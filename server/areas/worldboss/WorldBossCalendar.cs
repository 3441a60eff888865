namespace Server.Areas;

/// <summary>When the boss comes and goes. Its visits are counted from 1970 on, the same for everybody.</summary>
static class WorldBossCalendar
{
    public static bool IsThere(Call call) => call.Clock.Now >= Begins(call, Visit(call));

    /// <summary>Which visit of the boss this is or, while it is away, the next one.</summary>
    public static int Visit(Call call) => (int)((call.Clock.Now.AddDays(WorldBosses.Rule(call).rest_days) - DateTime.UnixEpoch) / Cycle(call)) + 1;

    public static DateTime Begins(Call call, int visit) => DateTime.UnixEpoch + (visit - 1) * Cycle(call);

    public static DateTime Ends(Call call, int visit) => Begins(call, visit).AddDays(WorldBosses.Rule(call).days);

    public static DateTime LastSecond(Call call, int visit) => Ends(call, visit).AddSeconds(-1);

    static TimeSpan Cycle(Call call) => TimeSpan.FromDays(WorldBosses.Rule(call).days + WorldBosses.Rule(call).rest_days);
}
