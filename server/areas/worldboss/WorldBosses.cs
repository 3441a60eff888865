namespace Server.Areas;

/// <summary>A boss that comes for some days and is fought by all players, each with up to 25 units at once.</summary>
static class WorldBosses
{
    public const string Attacks = "world boss attacks";
    const string Keys = "world boss keys";
    const int SavedSet = -1;

    public static WorldBoss Boss(Call call) => call.Master.WorldBosses.All.First();

    public static WorldBossRule Rule(Call call) => call.Master.WorldBossRules.All.First();

    public static bool IsThere(Call call) => call.Clock.Now < Ends(call);

    public static void Show(Call call)
    {
        var (boss, rule) = (Boss(call), Rule(call));
        var extra = call.Answer.Extra;
        extra["m_world_boss_id"] = boss.m_world_boss_id;
        extra["battle_count"] = Count(call);
        extra["is_interval"] = !IsThere(call);
        extra["is_conform_next_boss"] = true;
        extra["left_battle_datetime"] = ServerClock.Write(Ends(call));
        extra["next_battle_datetime"] = ServerClock.Write(Begins(call).AddDays(rule.days + rule.rest_days));
        extra["tomorrow_datetime"] = ServerClock.Write(call.Clock.Now.Date.AddDays(1));
        extra["available_drop_items"] = new JsonArray([.. rule.prizes.Select(prize => new JsonObject { ["item_id"] = prize.item_id, ["item_type"] = prize.item_type })]);
        extra["ranking_results"] = new JsonArray();
        extra["info_url"] = "info/events";
        extra["num_recovery"] = 1;
        extra["story_no"] = "";

        Standing(call);
        Deck(call);
        call.Answer.Send(call.Player.WorldBossStandings, call.Player.WorldBossDecks, call.Player.WorldBossEquips);
        var data = call.Master.WorldBosses.Rows[0]!.DeepClone();
        data["battle_count"] = Count(call);
        call.Answer.Replace["world_boss_data"] = data;
        call.Answer.Replace["world_boss_commands"] = call.Master.WorldBossCommands.Rows;
    }

    public static void SetDeck(Call call)
    {
        var ids = call.Payload.Ints("t_member_card_ids");
        var cards = ids.Where(id => id != 0).Select(id => Roster.Find(call, id)).ToList();
        Refusal.If(ids.Count > WorldBossDeck.Places || cards.Distinct().Count() < cards.Count, ErrorCode.DeckHasUnitTwice);
        Deck(call).deck_card_ids = [.. ids.Select(id => id.ToString()), .. Enumerable.Repeat("0", WorldBossDeck.Places - ids.Count)];
    }

    public static void RememberEquipment(Call call) =>
        call.Player.WorldBossEquips.Put(DeckEquipment.Describe(call.Player, SavedSet, [.. Party(call).Select(member => member.Card)]));

    public static void PutOnEquipment(Call call) =>
        DeckEquipment.PutOn(call, call.Player.WorldBossEquips.Only ?? throw new Refusal(ErrorCode.ParametersInvalid));

    public static void UseKeys(Call call)
    {
        var keys = call.Payload.Count("num");
        call.Goods.Pay(ItemId.EventKey, keys);
        call.Counters.Add(Keys, keys);
        Standing(call);
    }

    /// <summary>The other guild masters have fought too, as well as their rank lets them.</summary>
    public static void Rank(Call call)
    {
        var boss = Boss(call);
        var own = Standing(call);
        var all = call.People.All.Select(person => (Person: person, Score: person.lv * person.lv * 40)).Append((Person: call.Player.Member, Score: own.score))
            .OrderByDescending(entry => entry.Score).ToList();
        var place = all.FindIndex(entry => entry.Person == call.Player.Member) + 1;
        var rows = all.Select((entry, index) => new JsonObject
        {
            ["ranking"] = index + 1,
            ["t_member_id"] = int.Parse(entry.Person.id),
            ["name"] = entry.Person.name,
            ["lv"] = entry.Person.lv,
            ["m_card_id"] = entry.Person.m_card_id,
            ["score"] = entry.Score,
            ["score_rank"] = RankOf(call, entry.Score),
        }).ToList();
        call.Answer.Replace["world_boss_ranking"] = new JsonArray(new JsonObject
        {
            ["m_world_boss_id"] = boss.m_world_boss_id,
            ["battle_count"] = Count(call),
            ["boss_card_id"] = boss.card_id,
            ["t_member_id"] = call.Player.Member.id,
            ["my_ranking"] = place,
            ["my_score"] = own.score,
            ["my_score_rank"] = RankOf(call, own.score),
            ["my_best_ranking"] = place,
            ["my_best_score"] = own.score,
            ["my_best_score_rank"] = RankOf(call, own.score),
            ["from_datetime"] = ServerClock.Write(Begins(call)),
            ["to_datetime"] = ServerClock.Write(Ends(call)),
            ["ranking_list"] = new JsonArray([.. rows]),
            ["best_ranking_list"] = new JsonArray([.. rows.Select(row => row.DeepClone())]),
        });
    }

    public static void ShowRankedDeck(Call call)
    {
        var id = call.Payload.Text("t_member_id");
        var cards = id == call.Player.Member.id
            ? Party(call).Select(member => member.Card)
            : [call.People.CardOf(call.People.Find(id) ?? throw new Refusal(ErrorCode.MemberNotFound))];
        call.Answer.Extra["worldboss_ranking_deck"] = new JsonObject
        {
            ["m_world_boss_id"] = call.Payload.Text("m_world_boss_id"),
            ["battle_count"] = call.Payload.Int("battle_count"),
            ["t_member_id"] = id,
            ["deck_cards"] = new JsonArray([.. cards.Select(card => new JsonObject { ["m_card_id"] = card.m_card_id, ["rare"] = card.rare, ["lv"] = card.lv })]),
        };
    }

    /// <summary>The player's units with their places.</summary>
    public static List<(int Place, Card Card)> Party(Call call) =>
        [.. Deck(call).deck_card_ids.Select((id, place) => (place, call.Player.Cards.Find(id))).Where(member => member.Item2 != null).Select(member => (member.place, member.Item2!))];

    /// <summary>The player's record for this visit of the boss, with the attacks that are left today.</summary>
    public static WorldBossStanding Standing(Call call)
    {
        var (standings, boss) = (call.Player.WorldBossStandings, Boss(call));
        if (standings.Only?.battle_count != Count(call))
        {
            standings.Clear();
            standings.Put(new WorldBossStanding { m_world_boss_id = boss.m_world_boss_id, battle_count = Count(call), t_member_id = call.Player.Member.id });
        }
        var standing = standings.Only!;
        standing.left_attack_num = Rule(call).attacks + call.Counters.Today(Keys) - call.Counters.Today(Attacks);
        return standing;
    }

    public static int RankOf(Call call, long score) => Rule(call).score_ranks.FindLastIndex(begins => begins <= score);

    static WorldBossDeck Deck(Call call) => call.Player.WorldBossDecks.Find(Boss(call).m_world_boss_id) ?? call.Player.WorldBossDecks.Put(new WorldBossDeck
    {
        m_world_boss_id = Boss(call).m_world_boss_id,
        t_member_id = call.Player.Member.id,
    });

    static int Count(Call call) => (int)((call.Clock.Now - DateTime.UnixEpoch) / Cycle(call)) + 1;

    static DateTime Begins(Call call) => DateTime.UnixEpoch + (Count(call) - 1) * Cycle(call);

    static DateTime Ends(Call call) => Begins(call).AddDays(Rule(call).days);

    static TimeSpan Cycle(Call call) => TimeSpan.FromDays(Rule(call).days + Rule(call).rest_days);
}
