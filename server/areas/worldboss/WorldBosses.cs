namespace Server.Areas;

/// <summary>A boss that comes for some days and is fought by all players, each with up to 25 units at once.</summary>
static class WorldBosses
{
    public const string Attacks = "world boss attacks";
    const string Keys = "world boss keys";
    const string Best = "world boss best score";
    const string Story = "world boss story";
    const int SavedSet = -1;

    public static WorldBoss Boss(Call call) => call.Master.WorldBosses.All.First();

    public static WorldBossRule Rule(Call call) => call.Master.WorldBossRules.All.First();

    public static bool IsThere(Call call) => call.Clock.Now >= Begins(call);

    public static void Show(Call call)
    {
        var (boss, rule) = (Boss(call), Rule(call));
        Standing(call);
        var extra = call.Answer.Extra;
        extra["m_world_boss_id"] = boss.m_world_boss_id;
        extra["battle_count"] = Count(call);
        extra["is_interval"] = !IsThere(call);
        extra["is_conform_next_boss"] = true;
        extra["left_battle_datetime"] = ServerClock.Write(Ends(call));
        extra["next_battle_datetime"] = ServerClock.Write(IsThere(call) ? Begins(call) + Cycle(call) : Begins(call));
        extra["tomorrow_datetime"] = ServerClock.Write(call.Clock.Now.Date.AddDays(1));
        extra["available_drop_items"] = new JsonArray([.. rule.prizes.Select(prize => new JsonObject { ["item_id"] = prize.item_id, ["item_type"] = prize.item_type })]);
        extra["ranking_results"] = TellResults(call);
        extra["info_url"] = "info/events";
        extra["num_recovery"] = 1;
        extra["story_no"] = IsThere(call) && call.Counters.Total(Story) == 0 ? rule.story_no.ToString() : "";

        Deck(call);
        call.Answer.Send(call.Player.WorldBossStandings, call.Player.WorldBossDecks, call.Player.WorldBossEquips);
        var data = call.Master.WorldBosses.Rows[0]!.DeepClone();
        data["battle_count"] = Count(call);
        call.Answer.Replace["world_boss_data"] = data;
        call.Answer.Replace["world_boss_commands"] = call.Master.WorldBossCommands.Rows;
    }

    public static void EndStory(Call call) => call.Counters.Add(Story);

    /// <summary>Notes what an attack has brought. Returns whether the player has never been better.</summary>
    public static bool Score(Call call, int score)
    {
        var standing = Standing(call);
        standing.score = Math.Max(standing.score, score);
        var best = call.Counters.Total(Best);
        if (score > best)
            call.Counters.Add(Best, score - best);
        return score > best;
    }

    /// <summary>A visit of the boss that is over is told once, with its reward.</summary>
    static JsonArray TellResults(Call call)
    {
        var (boss, rule) = (Boss(call), Rule(call));
        var results = new JsonArray();
        foreach (var past in call.Player.PastWorldBosses.All.ToList())
        {
            call.Player.PastWorldBosses.Remove(past);
            var rank = RankOf(call, past.score);
            var reward = new Prize(rule.reward.item_type, rule.reward.item_id, rule.reward.item_num * rank);
            if (rank > 0)
                Presents.Send(call, reward, $"{boss.name}的獎勵");
            results.Add(new JsonObject
            {
                ["m_world_boss_id"] = boss.m_world_boss_id,
                ["name"] = boss.name,
                ["lv"] = boss.lv,
                ["card_id"] = boss.card_id,
                ["ranking"] = PlaceOf(call, past.score),
                ["score"] = past.score,
                ["score_rank"] = rank,
                ["from_datetime"] = ServerClock.Write(Begins(call, past.battle_count)),
                ["to_datetime"] = ServerClock.Write(Begins(call, past.battle_count).AddDays(rule.days)),
                ["rewards"] = new JsonArray([.. rank > 0 ? [reward.ToJson()] : Array.Empty<JsonNode>()]),
            });
        }
        return results;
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
        DeckEquipment.PutOn(call, call.Player.WorldBossEquips.Only ?? throw new Refusal(ErrorCode.ParametersInvalid), [.. Party(call).Select(member => member.Card)]);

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
        var best = call.Counters.Total(Best);
        call.Answer.Replace["world_boss_ranking"] = new JsonArray(new JsonObject
        {
            ["m_world_boss_id"] = boss.m_world_boss_id,
            ["battle_count"] = Count(call),
            ["boss_card_id"] = boss.card_id,
            ["t_member_id"] = call.Player.Member.id,
            ["my_ranking"] = PlaceOf(call, own.score),
            ["my_score"] = own.score,
            ["my_score_rank"] = RankOf(call, own.score),
            ["my_best_ranking"] = PlaceOf(call, best),
            ["my_best_score"] = best,
            ["my_best_score_rank"] = RankOf(call, best),
            ["from_datetime"] = ServerClock.Write(Begins(call)),
            ["to_datetime"] = ServerClock.Write(Ends(call)),
            ["ranking_list"] = ListScores(call, own.score),
            ["best_ranking_list"] = ListScores(call, best),
        });
    }

    static JsonArray ListScores(Call call, int own)
    {
        var all = call.People.All.Select(person => (Person: person, Score: ScoreOf(person)));
        if (own > 0)
            all = all.Append((Person: call.Player.Member, Score: own));
        return new JsonArray([.. all.OrderByDescending(entry => entry.Score).Select((entry, index) => new JsonObject
        {
            ["ranking"] = index + 1,
            ["t_member_id"] = int.Parse(entry.Person.id),
            ["name"] = entry.Person.name,
            ["lv"] = entry.Person.lv,
            ["m_card_id"] = entry.Person.m_card_id,
            ["score"] = entry.Score,
            ["score_rank"] = RankOf(call, entry.Score),
        })]);
    }

    /// <summary>0 for whoever hasn't scored.</summary>
    static int PlaceOf(Call call, int score) => score == 0 ? 0 : call.People.All.Count(person => ScoreOf(person) >= score) + 1;

    static int ScoreOf(Member person) => person.lv * person.lv * 10;

    public static void ShowRankedDeck(Call call)
    {
        var id = call.Payload.Text("t_member_id");
        IEnumerable<(int Id, int Rarity, int Level)> cards = id == call.Player.Member.id
            ? Deck(call).deck_card_ids.Select(card => call.Player.Cards.Find(card)).Select(card => (card?.m_card_id ?? 0, card?.rare ?? 0, card?.lv ?? 0))
            : PartyOf(call, call.People.Find(id) ?? throw new Refusal(ErrorCode.MemberNotFound));
        call.Answer.Extra["worldboss_ranking_deck"] = new JsonObject
        {
            ["m_world_boss_id"] = call.Payload.Text("m_world_boss_id"),
            ["battle_count"] = call.Payload.Int("battle_count"),
            ["t_member_id"] = id,
            ["deck_cards"] = new JsonArray([.. cards.Select(card => new JsonObject { ["m_card_id"] = card.Id, ["rare"] = card.Rarity, ["lv"] = card.Level })]),
        };
    }

    /// <summary>The other guild masters bring everybody they know; the last places stay free.</summary>
    static IEnumerable<(int Id, int Rarity, int Level)> PartyOf(Call call, Member person)
    {
        var level = call.People.CardOf(person).lv;
        var units = call.People.UnitsOf(person, WorldBossDeck.Places).Distinct().Take(WorldBossDeck.Places).Select(id => (id, call.Master.Units.Find(id)!.rare, level)).ToList();
        return [.. units, .. Enumerable.Repeat((0, 0, 0), WorldBossDeck.Places - units.Count)];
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
            if (standings.Only is { score: > 0 } past)
                call.Player.PastWorldBosses.Put(past);
            standings.Clear();
            standings.Put(new WorldBossStanding
            {
                m_world_boss_id = boss.m_world_boss_id,
                battle_count = Count(call),
                t_member_id = call.Player.Member.id,
                attack_need_ap = Rule(call).act,
            });
        }
        var standing = standings.Only!;
        standing.left_attack_num = IsThere(call) ? Rule(call).attacks + call.Counters.Today(Keys) - call.Counters.Today(Attacks) : 0;
        return standing;
    }

    public static int RankOf(Call call, long score) => Rule(call).score_ranks.FindLastIndex(begins => begins <= score);

    static WorldBossDeck Deck(Call call) => call.Player.WorldBossDecks.Find(Boss(call).m_world_boss_id) ?? call.Player.WorldBossDecks.Put(new WorldBossDeck
    {
        m_world_boss_id = Boss(call).m_world_boss_id,
        t_member_id = call.Player.Member.id,
    });

    /// <summary>Which visit of the boss this is or, while it is away, the next one.</summary>
    static int Count(Call call) => (int)((call.Clock.Now.AddDays(Rule(call).rest_days) - DateTime.UnixEpoch) / Cycle(call)) + 1;

    static DateTime Begins(Call call) => Begins(call, Count(call));

    static DateTime Begins(Call call, int count) => DateTime.UnixEpoch + (count - 1) * Cycle(call);

    static DateTime Ends(Call call) => Begins(call).AddDays(Rule(call).days);

    static TimeSpan Cycle(Call call) => TimeSpan.FromDays(Rule(call).days + Rule(call).rest_days);
}
