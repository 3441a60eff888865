namespace Server.Areas;

/// <summary>Act points and battle points come back with time. What is kept is the moment at which they are full.</summary>
static class Stamina
{
    /// <summary>More can't be gathered by drinking.</summary>
    public const int MostActPoints = 1500;

    static readonly TimeSpan ActPoint = TimeSpan.FromMinutes(3);
    static readonly TimeSpan BattlePoint = TimeSpan.FromHours(1);

    public static int ActPoints(Member member, DateTime now) =>
        Math.Max(member.act_max + member.act_overflow - Missing(member.act_max_date, ActPoint, now), 0);

    public static int BattlePoints(Member member, DateTime now) => Math.Max(member.bp_max - Missing(member.bp_max_date, BattlePoint, now), 0);

    public static void SpendActPoints(Member member, int points, DateTime now)
    {
        Refusal.If(points < 0 || ActPoints(member, now) < points, ErrorCode.NotEnoughPoints);
        var fromOverflow = Math.Min(member.act_overflow, points);
        member.act_overflow -= fromOverflow;
        member.act_max_date = Postpone(member.act_max_date, ActPoint * (points - fromOverflow), now);
    }

    /// <summary>Points beyond the maximum are kept until they are used.</summary>
    public static void AddActPoints(Member member, int points, DateTime now)
    {
        var missing = Missing(member.act_max_date, ActPoint, now);
        member.act_overflow += Math.Max(points - missing, 0);
        member.act_max_date = Postpone(member.act_max_date, -ActPoint * points, now);
    }

    public static void SpendBattlePoints(Member member, int points, DateTime now)
    {
        Refusal.If(points < 0 || BattlePoints(member, now) < points, ErrorCode.NotEnoughPoints);
        member.bp_max_date = Postpone(member.bp_max_date, BattlePoint * points, now);
    }

    public static void FillBattlePoints(Member member, DateTime now) => member.bp_max_date = ServerClock.Write(now);

    /// <summary>Nobody lacks more than all of their points. A later date was written while the machine's clock was ahead.</summary>
    public static void Correct(Member member, DateTime now)
    {
        member.act_max_date = ServerClock.NotAfter(member.act_max_date, now + ActPoint * member.act_max);
        member.bp_max_date = ServerClock.NotAfter(member.bp_max_date, now + BattlePoint * member.bp_max);
    }

    static int Missing(string fullAt, TimeSpan point, DateTime now) =>
        (int)Math.Ceiling(Math.Max((ServerClock.Read(fullAt) - now).TotalSeconds, 0) / point.TotalSeconds);

    static string Postpone(string fullAt, TimeSpan time, DateTime now)
    {
        var from = ServerClock.Read(fullAt) > now ? ServerClock.Read(fullAt) : now;
        return ServerClock.Write(from + time > now ? from + time : now);
    }
}
