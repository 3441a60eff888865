namespace Server.Areas;

/// <summary>A pass lasts as many days as its sheet has gifts: one waits on every day, also on the first.</summary>
static class Passports
{
    const int Normal = 9;
    public const int Premium = 27;

    /// <summary>Bought before the old one has ended, the days add up.</summary>
    public static void Extend(Call call, int shop)
    {
        if (SheetOf(call, shop) is not { } sheet)
            return;
        var pass = call.Player.Passes.Find(shop) ?? call.Player.Passes.Put(new Pass { id = shop });
        var start = ServerClock.Read(pass.end_date) > call.Clock.Now ? ServerClock.Read(pass.end_date) : call.Clock.Now.Date.AddSeconds(-1);
        pass.end_date = ServerClock.Write(start.AddDays(sheet.days.Count));
        LoginBonus.Give(call);
        Write(call);
    }

    public static int DaysLeft(Call call, int shop) =>
        call.Player.Passes.Find(shop) is { } pass ? Math.Max(0, (int)Math.Ceiling((ServerClock.Read(pass.end_date) - call.Clock.Now).TotalDays)) : 0;

    /// <summary>The client asks for both, whether the player has them or not.</summary>
    public static void Write(Call call)
    {
        call.Answer.Replace["t_member_passport"] = new JsonArray(Write(call, Normal));
        call.Answer.Replace["t_member_passport_2"] = new JsonArray(Write(call, Premium));
    }

    /// <summary>The sheets of the passes that are valid, stamped for today.</summary>
    public static IEnumerable<(LoginSheet Sheet, int Day, bool IsNew)> Stamp(Call call)
    {
        foreach (var pass in call.Player.Passes.All.Where(pass => DaysLeft(call, pass.id) > 0))
        {
            var isNew = pass.last_day != call.Clock.Today;
            if (isNew)
                (pass.given, pass.last_day) = (pass.given + 1, call.Clock.Today);
            var sheet = SheetOf(call, pass.id)!;
            yield return (sheet, (pass.given - 1) % sheet.days.Count + 1, isNew);
        }
    }

    static LoginSheet? SheetOf(Call call, int shop) => call.Master.LoginSheets.All.FirstOrDefault(sheet => sheet.shop == shop);

    /// <summary>The client keeps a pass that it knows until it is told that no day is left; without a pass it is told of less than none.</summary>
    static JsonObject Write(Call call, int shop)
    {
        var pass = call.Player.Passes.Find(shop);
        return new JsonObject { ["days"] = pass == null ? -1 : DaysLeft(call, shop), ["end_date"] = pass?.end_date ?? "" };
    }
}
