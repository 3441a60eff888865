namespace Server.Areas;

/// <summary>How everybody stands in an arena, and what it leaves when it is over.</summary>
static class ArenaSeasons
{
    /// <summary>For whoever hasn't fought yet.</summary>
    public const int Unranked = -1;

    const int AroundOneself = 2;
    const int Neighbours = 10;

    /// <summary>The places up to which each of the nine signs is given; the last one is for all others.</summary>
    static readonly int[] Signs = [1, 2, 3, 10, 20, 30, 50, 80];

    /// <summary>The places up to which an arena's end is celebrated, the loudest first.</summary>
    static readonly int[] Celebrations = [1, 10, 40];

    static readonly Prize Thanks = new(ItemType.Other, ItemId.FriendPoints, 50);

    /// <summary>The opponents stand in the ranking too, each with the points that their rank is worth.</summary>
    public static void Rank(Call call)
    {
        var current = Arena.Result(call);
        var past = call.Player.PastArenas.Find(current.m_arena_id - 1)?.result;
        var isPast = call.Payload.Int("before") == 1;
        var result = isPast ? past : current.num_battle > 0 ? current : null;
        var entries = call.Master.ArenaDefenders.All.Select(defender => Describe(defender.name, defender.lv, defender.id,
            Arena.CardsOf(call, defender).ConvertAll(card => (card.m_card_id, card.rare, card.lv)))).ToList();
        var own = Describe(call.Player.Member.name, call.Player.Member.lv, result?.point ?? 0, Parties.Cards(call, number: 1).ConvertAll(card => (card.m_card_id, card.rare, card.lv)));
        own["t_member_id"] = call.Player.Member.id;
        if (result != null)
            entries.Add(own);
        entries = [.. entries.OrderByDescending(entry => (int)entry["point"]!)];
        foreach (var (place, entry) in entries.Index())
        {
            entry["m_arena_id"] = (current.m_arena_id - (isPast ? 1 : 0)).ToString();
            (entry["rank"], entry["pic_id"]) = (place + 1, SignOf(place + 1));
        }
        if (call.Payload.Int("type") == AroundOneself && result != null)
            entries = [.. entries.Skip(entries.IndexOf(own) - Neighbours).Take(2 * Neighbours + 1)];

        call.Answer.Extra["prevArena"] = past?.m_arena_id ?? 0;
        call.Answer.Extra["myRank"] = result == null ? 0 : (int)own["rank"]!;
        call.Answer.Extra["m_arena"] = Arena.Describe(call, weeksAgo: isPast ? 1 : 0);
        call.Answer.Extra["ranking"] = new JsonArray([.. entries]);
    }

    public static void ShowAchievements(Call call)
    {
        var current = Arena.Result(call);
        call.Answer.Extra["t_member_arena_results"] = Json.Write(call.Player.PastArenas.All.Select(past => past.result).Append(current).OrderByDescending(result => result.m_arena_id));
    }

    /// <summary>For the way to the arena.</summary>
    public static string TellEnd(Call call)
    {
        var days = (ServerClock.Read((string)Arena.Describe(call)["end_date"]!) - call.Clock.Now).Days;
        return days > 0 ? $"競技場　剩{days}天" : "競技場　最後一天";
    }

    /// <summary>Whether an arena is over in which the player has fought, and of which they don't know yet.</summary>
    public static bool HasNews(Call call) =>
        call.Player.PastArenas.All.Any(past => !past.was_told) || call.Player.ArenaResults.Only is { num_battle: > 0 } result && result.m_arena_id != Arena.Number(call);

    /// <summary>Each arena brings once what the highest rank is worth that was open by its end.</summary>
    public static void TellResults(Call call)
    {
        var (results, guests) = (new JsonArray(), new JsonArray());
        foreach (var past in call.Player.PastArenas.All.Where(past => !past.was_told))
        {
            past.was_told = true;
            var result = past.result;
            var rank = call.Master.ArenaRanks.Find(result.open_rank)!;
            var reward = new Prize(ItemType.Other, rank.m_item_id, rank.item_num);
            Presents.Send(call, reward, $"{result.arena_name}的獎勵");
            Presents.Send(call, Thanks, $"{result.arena_name}的謝禮");
            results.Add(new JsonObject
            {
                ["name"] = result.arena_name,
                ["rank"] = result.rank,
                ["point"] = result.point,
                ["effect"] = Array.FindIndex([.. Celebrations, int.MaxValue], last => result.rank <= last) + 1,
                ["reward"] = $"{call.Master.NameOf(reward.item_type, reward.item_id)}×{reward.item_num}",
            });
            var guest = Thanks.ToJson();
            (guest["name"], guest["message"]) = (result.arena_name, "有幾位會長找你的隊伍練習，\n離開時留下了謝禮。");
            guests.Add(guest);
        }
        call.Answer.Extra["arena_result_info"] = results;
        call.Answer.Extra["arena_defender_info"] = guests;
    }

    /// <summary>The place that so many points make, and its sign.</summary>
    public static (int Place, int Sign) PlaceOf(Call call, int points)
    {
        var place = call.Master.ArenaDefenders.All.Count(defender => defender.id >= points) + 1;
        return (place, SignOf(place));
    }

    static int SignOf(int place) => Array.FindIndex([.. Signs, int.MaxValue], last => place <= last) + 1;

    static JsonObject Describe(string name, int level, int points, List<(int Id, int Rarity, int Level)> cards)
    {
        var entry = new JsonObject { ["t_member_id"] = "0", ["name"] = name, ["lv"] = level, ["point"] = points };
        for (var place = 1; place <= 5; place++)
        {
            var card = cards.ElementAtOrDefault(place - 1);
            entry[$"card_id{place}"] = card.Id.ToString();
            entry[$"card_rare{place}"] = card.Rarity;
            entry[$"card_lv{place}"] = card.Level;
        }
        entry["ace_card_id"] = cards[0].Id;
        return entry;
    }
}
