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
    public static readonly int[] Celebrations = [1, 10, 40];

    /// <summary>How many times the reward each of them gets; the last is for all others.</summary>
    public static readonly int[] Shares = [5, 3, 2, 1];

    /// <summary>The opponents stand in the ranking too.</summary>
    public static void Rank(Call call)
    {
        var current = Arena.Result(call);
        var isPast = call.Payload.Int("before") == 1;
        var number = current.m_arena_id - (isPast ? 1 : 0);
        var result = isPast ? call.Player.PastArenas.Find(number)?.result : current.num_battle > 0 ? current : null;
        var rivals = ArenaCalendar.DaysOf(call, number) > 0 ? call.Master.ArenaDefenders.All : [];
        var entries = rivals.Select(defender => Describe(defender.name, defender.lv, PointsOf(call, defender, number),
            Arena.CardsOf(call, defender).ConvertAll(card => (card.m_card_id, card.rare, card.lv)))).ToList();
        var own = result == null ? null : Describe(call.Player.Member.name, call.Player.Member.lv, result.point, PartyOf(call, result));
        if (own != null)
        {
            own["t_member_id"] = call.Player.Member.id;
            entries.Add(own);
        }
        entries = [.. entries.OrderByDescending(entry => (int)entry["point"]!)];
        foreach (var (place, entry) in entries.Index())
        {
            entry["m_arena_id"] = number.ToString();
            (entry["rank"], entry["pic_id"]) = (place + 1, SignOf(place + 1));
        }
        if (call.Payload.Int("type") == AroundOneself && own != null)
            entries = [.. entries.Skip(entries.IndexOf(own) - Neighbours).Take(2 * Neighbours + 1)];

        call.Answer.Extra["prevArena"] = current.m_arena_id - 1;
        call.Answer.Extra["myRank"] = own == null ? 0 : (int)own["rank"]!;
        call.Answer.Extra["m_arena"] = Arena.Describe(call, number);
        call.Answer.Extra["ranking"] = new JsonArray([.. entries]);
    }

    public static void ShowAchievements(Call call)
    {
        var current = Arena.Result(call);
        var fought = call.Player.PastArenas.All.Select(past => past.result).Append(current).Where(result => result.num_battle > 0);
        call.Answer.Extra["t_member_arena_results"] = Json.Write(fought.OrderByDescending(result => result.m_arena_id));
    }

    /// <summary>For the way to the arena.</summary>
    public static string TellEnd(Call call)
    {
        var days = (ArenaCalendar.Ends(call, ArenaCalendar.Number(call)) - call.Clock.Now).Days;
        return ArenaCalendar.State(call) switch
        {
            ArenaCalendar.Closed => "競技場　準備中",
            ArenaCalendar.Counting => "競技場　結算中",
            _ => days > 0 ? $"競技場　剩{days}天" : "競技場　最後一天",
        };
    }

    /// <summary>What the way to the arena is marked with: a result that waits, the preparation, the player's points, or the counting.</summary>
    public static int SignOnButton(Call call) => ArenaCalendar.State(call) switch
    {
        ArenaCalendar.Closed => HasNews(call) ? 1 : 2,
        ArenaCalendar.Open => 3,
        _ => 4,
    };

    /// <summary>Whether an arena is over in which the player has fought, and of which they don't know yet.</summary>
    public static bool HasNews(Call call) =>
        call.Player.PastArenas.All.Any(past => !past.was_told) || call.Player.ArenaResults.Only is { num_battle: > 0 } result && result.m_arena_id != ArenaCalendar.Number(call);

    /// <summary>Remembers how the player stood in an arena that is over, and pays for it.</summary>
    public static void End(Call call, ArenaResult result)
    {
        call.Player.PastArenas.Put(new PastArena { m_arena_id = result.m_arena_id, result = result });
        Presents.Send(call, RewardOf(call, result), $"{result.arena_name}的獎勵");
    }

    /// <summary>Again with each visit, until the player has seen them.</summary>
    public static void TellResults(Call call)
    {
        var results = new JsonArray();
        foreach (var result in call.Player.PastArenas.All.Where(past => !past.was_told).Select(past => past.result))
        {
            var reward = RewardOf(call, result);
            results.Add(new JsonObject
            {
                ["name"] = result.arena_name,
                ["rank"] = result.rank,
                ["point"] = result.point,
                ["effect"] = CelebrationOf(result) + 1,
                ["reward"] = $"{call.Master.NameOf(reward.item_type, reward.item_id)}×{reward.item_num:N0}",
            });
        }
        call.Answer.Extra["arena_result_info"] = results;
    }

    public static void ConfirmResults(Call call)
    {
        foreach (var past in call.Player.PastArenas.All)
            past.was_told = true;
    }

    /// <summary>Finds the place that the player's points make in their arena by now, or made at its end.</summary>
    public static void Place(Call call, ArenaResult result)
    {
        result.rank = call.Master.ArenaDefenders.All.Count(defender => PointsOf(call, defender, result.m_arena_id) >= result.point) + 1;
        result.pic_id = SignOf(result.rank);
    }

    /// <summary>Everybody goes on fighting, one day more, the next day less: by the end about as much as their rank is worth.</summary>
    static int PointsOf(Call call, ArenaDefender defender, int number) => (int)Enumerable.Range(1, ArenaCalendar.DaysOf(call, number))
        .Sum(day => defender.id * (0.5 + People.Luck(defender.id * 31 + number * ArenaCalendar.Days + day)) / ArenaCalendar.Days);

    static int CelebrationOf(ArenaResult result) => Array.FindIndex([.. Celebrations, int.MaxValue], last => result.rank <= last);

    /// <summary>What the highest rank is worth that was open by the end, more often for the best.</summary>
    static Prize RewardOf(Call call, ArenaResult result)
    {
        var rank = call.Master.ArenaRanks.Find(result.open_rank)!;
        return new Prize(ItemType.Other, rank.m_item_id, rank.item_num * Shares[CelebrationOf(result)]);
    }

    /// <summary>Who has fought for the player last, the ace first. Some may have gone since.</summary>
    static List<(int Id, int Rarity, int Level)> PartyOf(Call call, ArenaResult result)
    {
        var deck = Parties.Find(call, result.deck_no);
        var ace = call.Player.DeckAces.Find(deck.id)?.t_member_card_id;
        return [.. deck.t_member_card_id.Select(id => call.Player.Cards.Find(id)).OfType<Card>().OrderBy(card => card.id != ace).Select(card => (card.m_card_id, card.rare, card.lv))];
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
        entry["ace_card_id"] = cards.FirstOrDefault().Id;
        return entry;
    }
}
