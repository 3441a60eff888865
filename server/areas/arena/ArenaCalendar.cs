namespace Server.Areas;

/// <summary>
/// When arenas begin and end: each stays open for six days, then the results are counted, and then the next one is prepared.
/// They are numbered from the guild's first day, on which the first one opens.
/// </summary>
static class ArenaCalendar
{
    /// <summary>Of an arena that hasn't begun yet.</summary>
    public const int Closed = 0;

    public const int Open = 1;

    /// <summary>Nobody fights any more, and nobody knows yet how it has ended.</summary>
    public const int Counting = 2;

    /// <summary>On which one can fight.</summary>
    public const int Days = 6;

    const int Cycle = 7;
    static readonly TimeSpan Preparation = TimeSpan.FromHours(12);

    /// <summary>The running arena or, once the last one is counted, the next.</summary>
    public static int Number(Call call) => (int)((call.Clock.Now + Preparation - FirstDay(call)) / TimeSpan.FromDays(Cycle)) + 1;

    public static DateTime Begins(Call call, int number) => FirstDay(call).AddDays((number - 1) * Cycle);

    public static DateTime Ends(Call call, int number) => Begins(call, number).AddDays(Days);

    public static int State(Call call) =>
        call.Clock.Now < Begins(call, Number(call)) ? Closed : call.Clock.Now < Ends(call, Number(call)) ? Open : Counting;

    /// <summary>How many days of an arena there have been, with today: 0 before it begins.</summary>
    public static int DaysOf(Call call, int number) => Math.Clamp((call.Clock.Now.Date - Begins(call, number)).Days + 1, 0, Days);

    public static bool WasOpenYesterday(Call call) => (call.Clock.Now.Date - FirstDay(call)).Days % Cycle is > 0 and <= Days;

    static DateTime FirstDay(Call call) => ServerClock.Read(ServerClock.NotAfter(call.Player.Member.created, call.Clock.Now)).Date;
}
