namespace Server.Areas;

/// <summary>A gift for every day on which the player comes. When a sheet is full the next one begins, and the last one begins again.</summary>
static class LoginBonus
{
    public static void Give(Call call)
    {
        var member = call.Player.Member;
        var sheets = call.Master.LoginSheets.All.ToList();
        var isNew = !member.last_login_present_date.StartsWith(call.Clock.Today, StringComparison.Ordinal);
        if (isNew)
        {
            Count(call);
            var sheet = sheets[member.login_sheet];
            Presents.Send(call, sheet.days[member.login_days - 1], sheet.name);
        }
        call.Answer.Replace["login_bonus"] = new JsonArray(new JsonObject
        {
            ["no"] = 1,
            ["total_count"] = member.continue_login_count,
            ["get_type"] = 1,
            ["is_new"] = isNew ? 1 : 0,
            ["current_data"] = Write(sheets[member.login_sheet], member.login_days),
            ["next_data"] = Write(sheets[Math.Min(member.login_sheet + 1, sheets.Count - 1)], day: 0),
        });
    }

    static void Count(Call call)
    {
        var member = call.Player.Member;
        var sheets = call.Master.LoginSheets.All.ToList();
        if (member.login_days >= sheets[member.login_sheet].days.Count)
        {
            member.login_sheet = Math.Min(member.login_sheet + 1, sheets.Count - 1);
            member.login_days = 0;
        }
        member.login_days++;
        member.continue_login_count++;
        member.last_login_date = member.last_login_present_date = ServerClock.Write(call.Clock.Now);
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
