namespace Server.Areas;

/// <summary>A boss that comes for some days and is fought by all players, each with up to 25 units at once.</summary>
static class WorldBosses
{
    const string Attacks = "world boss attacks";

    /// <summary>Attacks that keys have brought and nobody has fought yet.</summary>
    const string Spare = "world boss spare attacks";
    const string Best = "world boss best score";
    const string Story = "world boss story";
    const int SavedSet = -1;

    /// <summary>The rankings, as the game names them: of this visit, and of all.</summary>
    const int OfVisit = 1, OfAll = 2;

    /// <summary>Nobody reads on.</summary>
    const int Listed = 100;

    /// <summary>Weaker units stay at home.</summary>
    const int LeastRarity = 5;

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
        extra["info_url"] = "info/world-boss";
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

    /// <summary>Those of the day go first: what was paid for stays until it is used.</summary>
    public static void CountAttack(Call call)
    {
        if (call.Counters.Today(Attacks) >= Rule(call).attacks)
            call.Counters.Add(Spare, -1);
        call.Counters.Add(Attacks);
    }

    /// <summary>Notes what an attack has brought. Returns whether the player has never been better.</summary>
    public static bool Score(Call call, int score)
    {
        var standing = Standing(call);
        if (score > standing.score)
        {
            standing.score = score;
            RememberParty(call, OfVisit);
        }
        var best = call.Counters.Total(Best);
        if (score <= best)
            return false;
        call.Counters.Add(Best, score - best);
        RememberParty(call, OfAll);
        return true;
    }

    /// <summary>Whoever looks at a score wants to know who has reached it, not who stands there now.</summary>
    static void RememberParty(Call call, int ranking) => call.Player.RankedParties.Put(new RankedParty { category = ranking, fighters = DescribeParty(call) });

    static List<RankedParty.Fighter> DescribeParty(Call call) => Deck(call).deck_card_ids.ConvertAll(id => call.Player.Cards.Find(id) is { } card
        ? new RankedParty.Fighter { m_card_id = card.m_card_id, rare = card.rare, lv = card.lv }
        : new());

    /// <summary>A visit of the boss that is over is paid for at once, and told until the player has seen it.</summary>
    static void End(Call call, WorldBossStanding past)
    {
        call.Player.PastWorldBosses.Put(past);
        if (RewardOf(call, past) is { } reward)
            Presents.Send(call, reward, $"{Boss(call).name}的獎勵");
    }

    static Prize? RewardOf(Call call, WorldBossStanding past) => RankOf(call, past.score) is > 0 and var rank && Rule(call).reward is var reward
        ? new Prize(reward.item_type, reward.item_id, reward.item_num * rank)
        : null;

    public static void ConfirmResults(Call call) => call.Player.PastWorldBosses.Clear();

    static JsonArray TellResults(Call call) => new([.. call.Player.PastWorldBosses.All.Select(past => new JsonObject
    {
        ["m_world_boss_id"] = Boss(call).m_world_boss_id,
        ["name"] = Boss(call).name,
        ["lv"] = Boss(call).lv,
        ["card_id"] = Boss(call).card_id,
        ["ranking"] = PlaceOf(past.score, ScoresOf(call, past.battle_count)),
        ["score"] = past.score,
        ["score_rank"] = RankOf(call, past.score),
        ["from_datetime"] = ServerClock.Write(Begins(call, past.battle_count)),
        ["to_datetime"] = ServerClock.Write(LastSecond(call, past.battle_count)),
        ["rewards"] = new JsonArray([.. RewardOf(call, past) is { } reward ? [reward.ToJson()] : Array.Empty<JsonNode>()]),
    })]);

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
        Refusal.If(!IsThere(call), ErrorCode.OutsidePeriod);
        var keys = call.Payload.Count("num");
        call.Goods.Pay(ItemId.EventKey, keys);
        call.Counters.Add(Spare, keys);
        Standing(call);
    }

    /// <summary>The other guild masters fight too.</summary>
    public static void Rank(Call call)
    {
        var boss = Boss(call);
        var own = Standing(call);
        var best = call.Counters.Total(Best);
        var (scores, bestScores) = (ScoresOf(call, Count(call)), call.People.All.Select(person => (person, BestOf(person))).ToList());
        call.Answer.Replace["world_boss_ranking"] = new JsonArray(new JsonObject
        {
            ["m_world_boss_id"] = boss.m_world_boss_id,
            ["battle_count"] = Count(call),
            ["boss_card_id"] = boss.card_id,
            ["t_member_id"] = call.Player.Member.id,
            ["my_ranking"] = PlaceOf(own.score, scores),
            ["my_score"] = own.score,
            ["my_score_rank"] = RankOf(call, own.score),
            ["my_best_ranking"] = PlaceOf(best, bestScores),
            ["my_best_score"] = best,
            ["my_best_score_rank"] = RankOf(call, best),
            ["from_datetime"] = ServerClock.Write(Begins(call)),
            ["to_datetime"] = ServerClock.Write(LastSecond(call, Count(call))),
            ["ranking_list"] = ListScores(call, own.score, scores),
            ["best_ranking_list"] = ListScores(call, best, bestScores),
        });
    }

    static JsonArray ListScores(Call call, int own, IEnumerable<(Member Person, int Score)> all)
    {
        if (own > 0)
            all = all.Append((call.Player.Member, own));
        return new JsonArray([.. all.Where(entry => entry.Score > 0).OrderByDescending(entry => entry.Score).Take(Listed).Select((entry, index) => new JsonObject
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
    static int PlaceOf(int score, List<(Member Person, int Score)> others) => score == 0 ? 0 : others.Count(other => other.Score >= score) + 1;

    /// <summary>The best that the others have done so far in a visit of the boss: each day is another try.</summary>
    static List<(Member Person, int Score)> ScoresOf(Call call, int count)
    {
        var days = Math.Clamp((call.Clock.Now - Begins(call, count)).Days + 1, 0, Rule(call).days);
        return days == 0 ? [] : [.. call.People.All.Select(person => (person,
            Reach(person, Enumerable.Range(0, days).Max(day => People.Luck(int.Parse(person.id) * 31 + count * 100 + day)))))];
    }

    /// <summary>What somebody has reached on the luckiest day of all visits.</summary>
    static int BestOf(Member person) => Reach(person, luck: 1 + People.Luck(int.Parse(person.id)) / 10);

    /// <summary>Few are strong: a beginner finds many behind himself, and a strong guild has the best before it.</summary>
    static int Reach(Member person, double luck) => (int)(person.lv * person.lv * person.lv * (0.5 + luck) / 30);

    public static void ShowRankedDeck(Call call)
    {
        var id = call.Payload.Text("t_member_id");
        IEnumerable<(int Id, int Rarity, int Level)> cards = id == call.Player.Member.id
            ? (call.Player.RankedParties.Find(call.Payload.Int("category"))?.fighters ?? DescribeParty(call)).Select(fighter => (fighter.m_card_id, fighter.rare, fighter.lv))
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
        var leader = call.People.CardOf(person);
        var units = call.People.UnitsOf(person, WorldBossDeck.Places).Distinct().Take(WorldBossDeck.Places)
            .Select(id => (id, Math.Max(Math.Max(leader.rare, LeastRarity), call.Master.Units.Find(id)!.rare), leader.lv)).ToList();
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
                End(call, past);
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
        standing.left_attack_num = IsThere(call) ? Math.Max(Rule(call).attacks - call.Counters.Today(Attacks), 0) + call.Counters.Total(Spare) : 0;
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

    static DateTime LastSecond(Call call, int count) => Begins(call, count).AddDays(Rule(call).days).AddSeconds(-1);

    static DateTime Ends(Call call) => Begins(call).AddDays(Rule(call).days);

    static TimeSpan Cycle(Call call) => TimeSpan.FromDays(Rule(call).days + Rule(call).rest_days);
}
