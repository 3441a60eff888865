namespace Server.Areas;

/// <summary>
/// A gift for every day on which the player comes. When a sheet is full the next one begins, and the last one begins
/// again; the first is for beginners. Whoever holds a pass finds more.
/// </summary>
static class LoginBonus
{
    const int ForAll = 1;

    public static void Give(Call call)
    {
        var member = call.Player.Member;
        var sheets = call.Master.LoginSheets.All.Where(sheet => sheet.shop == 0).ToList();
        var isNew = !member.last_login_present_date.StartsWith(call.Clock.Today, StringComparison.Ordinal);
        if (isNew)
            Count(call, sheets);
        var (sheet, day) = (sheets[member.login_sheet], member.login_days);
        // Until tomorrow the sheet lies open as it is; a full one makes room for the next, on which nothing is stamped yet.
        var next = day < sheet.days.Count ? (sheet, day) : (sheets[Math.Min(member.login_sheet + 1, sheets.Count - 1)], 0);
        var bonus = Write(call, ForAll, (sheet, day), next, isNew);
        var isBeginner = member.login_sheet == 0;
        var bonuses = new JsonArray(bonus);
        foreach (var (pass, stamp, isToday) in Passports.Stamp(call))
            bonuses.Add(Write(call, pass.shop, (pass, stamp), (pass, stamp % pass.days.Count), isToday));
        call.Answer.Replace["login_bonus"] = bonuses;
        call.Answer.Replace["rookie_bonus"] = isBeginner
            ? new JsonArray(new JsonObject { ["btn_message"] = $"第{day}天", ["login_bonus"] = bonus.DeepClone() })
            : [];
    }

    static void Count(Call call, List<LoginSheet> sheets)
    {
        var member = call.Player.Member;
        if (member.login_days >= sheets[member.login_sheet].days.Count)
        {
            member.login_sheet = Math.Min(member.login_sheet + 1, sheets.Count - 1);
            member.login_days = 0;
        }
        member.login_days++;
        member.continue_login_count++;
        member.last_login_date = member.last_login_present_date = ServerClock.Write(call.Clock.Now);
    }

    /// <summary>A new gift goes to the present box.</summary>
    static JsonObject Write(Call call, int number, (LoginSheet Sheet, int Day) today, (LoginSheet Sheet, int Day) next, bool isNew)
    {
        if (isNew)
            Presents.Send(call, today.Sheet.days[today.Day - 1], today.Sheet.name);
        return new JsonObject
        {
            ["no"] = number,
            ["total_count"] = call.Player.Member.continue_login_count,
            ["get_type"] = 1,
            ["is_new"] = isNew ? 1 : 0,
            ["current_data"] = Write(today.Sheet, today.Day),
            ["next_data"] = Write(next.Sheet, next.Day),
        };
    }

    static JsonObject Write(LoginSheet sheet, int day)
    {
        var gifts = sheet.days.Select((gift, index) => new JsonObject
        {
            ["id"] = sheet.id * 100 + index + 1,
            ["m_login_bonus_id"] = sheet.id,
            ["day"] = index + 1,
            ["item_type"] = gift.item_type,
            ["item_id"] = gift.item_id,
            ["item_num"] = gift.item_num,
        }).ToList();
        return new JsonObject
        {
            ["current_day"] = day,
            ["title_pic_id"] = sheet.id,
            ["band_pic_id"] = sheet.id,
            ["current_seat"] = new JsonArray([.. gifts]),
            ["last_item"] = gifts[^1].DeepClone(),
            ["message"] = sheet.message,
        };
    }
}
