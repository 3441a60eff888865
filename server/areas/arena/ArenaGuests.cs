namespace Server.Areas;

/// <summary>Other guild masters try themselves against the player's party while nobody looks, and leave something for the lesson.</summary>
static class ArenaGuests
{
    const string Looked = "arena guests";
    const int MostADay = 4;

    static readonly Prize Thanks = new(ItemType.Other, ItemId.FriendPoints, 50);

    /// <summary>Told on the first visit of each day, from the second day on; after a day without an arena nobody has come.</summary>
    public static void Tell(Call call)
    {
        var news = new JsonArray();
        call.Answer.Extra["arena_defender_info"] = news;
        if (call.Counters.Today(Looked) > 0)
            return;
        var isNew = call.Counters.Total(Looked) == 0;
        call.Counters.Add(Looked);
        if (isNew || !ArenaCalendar.WasOpenYesterday(call))
            return;

        var day = (call.Clock.Now - DateTime.UnixEpoch).Days;
        var guests = Enumerable.Range(0, 1 + day % MostADay).Select(guest => call.People.All.ElementAt((day * MostADay + guest) % call.People.All.Count)).ToList();
        var held = guests.Count(guest => guest.lv <= call.Player.Member.lv);
        var letter = Thanks.ToJson();
        letter["name"] = "隊伍被挑戰了";
        letter["message"] = $"昨天有{guests.Count}位會長來挑戰你的隊伍，\n{(held > 0 ? $"守住了{held}場" : "可惜全都沒守住")}。「{guests[^1].name}」留下了謝禮。";
        news.Add(letter);
        Presents.Send(call, Thanks, $"「{guests[^1].name}」的謝禮");
    }
}
