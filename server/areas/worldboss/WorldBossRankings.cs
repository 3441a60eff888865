using static Server.Areas.WorldBossCalendar;

namespace Server.Areas;

/// <summary>What attacks on the boss were worth, beside what the other guilds have reached: in each visit, and in all.</summary>
static class WorldBossRankings
{
    const string Best = "world boss best score";

    /// <summary>The rankings, as the game names them: of this visit, and of all.</summary>
    const int OfVisit = 1, OfAll = 2;

    /// <summary>Nobody reads on.</summary>
    const int Listed = 100;

    /// <summary>Weaker units stay at home.</summary>
    const int LeastRarity = 5;

    public static void Show(Call call)
    {
        var boss = WorldBosses.Boss(call);
        var own = WorldBosses.Standing(call);
        var best = call.Counters.Total(Best);
        var (scores, bestScores) = (ScoresOf(call, Visit(call)), call.People.All.Select(person => (person, BestOf(person))).ToList());
        call.Answer.Replace["world_boss_ranking"] = new JsonArray(new JsonObject
        {
            ["m_world_boss_id"] = boss.m_world_boss_id,
            ["battle_count"] = Visit(call),
            ["boss_card_id"] = boss.card_id,
            ["t_member_id"] = call.Player.Member.id,
            ["my_ranking"] = PlaceOf(own.score, scores),
            ["my_score"] = own.score,
            ["my_score_rank"] = GradeOf(call, own.score),
            ["my_best_ranking"] = PlaceOf(best, bestScores),
            ["my_best_score"] = best,
            ["my_best_score_rank"] = GradeOf(call, best),
            ["from_datetime"] = ServerClock.Write(Begins(call, Visit(call))),
            ["to_datetime"] = ServerClock.Write(LastSecond(call, Visit(call))),
            ["ranking_list"] = ListScores(call, own.score, scores),
            ["best_ranking_list"] = ListScores(call, best, bestScores),
        });
    }

    public static void ShowParty(Call call)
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

    /// <summary>Notes what an attack has brought. Returns whether the player has never been better.</summary>
    public static bool Note(Call call, int score)
    {
        var standing = WorldBosses.Standing(call);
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

    /// <summary>0 for whoever hasn't scored.</summary>
    public static int PlaceOf(Call call, WorldBossStanding standing) => PlaceOf(standing.score, ScoresOf(call, standing.battle_count));

    /// <summary>From 0 for nothing up to the best.</summary>
    public static int GradeOf(Call call, long score) => WorldBosses.Rule(call).score_ranks.FindLastIndex(begins => begins <= score);

    /// <summary>Whoever looks at a score wants to know who has reached it, not who stands there now.</summary>
    static void RememberParty(Call call, int ranking) => call.Player.RankedParties.Put(new RankedParty { category = ranking, fighters = DescribeParty(call) });

    static List<RankedParty.Fighter> DescribeParty(Call call) => WorldBosses.Deck(call).deck_card_ids.ConvertAll(id => call.Player.Cards.Find(id) is { } card
        ? new RankedParty.Fighter { m_card_id = card.m_card_id, rare = card.rare, lv = card.lv }
        : new());

    /// <summary>The other guild masters bring everybody they know; the last places stay free.</summary>
    static IEnumerable<(int Id, int Rarity, int Level)> PartyOf(Call call, Member person)
    {
        var leader = call.People.CardOf(person);
        var units = call.People.UnitsOf(person, WorldBossDeck.Places).Distinct().Take(WorldBossDeck.Places)
            .Select(id => (id, Math.Max(Math.Max(leader.rare, LeastRarity), call.Master.Units.Find(id)!.rare), leader.lv)).ToList();
        return [.. units, .. Enumerable.Repeat((0, 0, 0), WorldBossDeck.Places - units.Count)];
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
            ["score_rank"] = GradeOf(call, entry.Score),
        })]);
    }

    static int PlaceOf(int score, List<(Member Person, int Score)> others) => score == 0 ? 0 : others.Count(other => other.Score >= score) + 1;

    /// <summary>The best that the others have done so far in a visit of the boss: each day is another try.</summary>
    static List<(Member Person, int Score)> ScoresOf(Call call, int visit)
    {
        var days = Math.Clamp((call.Clock.Now - Begins(call, visit)).Days + 1, 0, WorldBosses.Rule(call).days);
        return days == 0 ? [] : [.. call.People.All.Select(person => (person,
            Reach(person, Enumerable.Range(0, days).Max(day => People.Luck(int.Parse(person.id) * 31 + visit * 100 + day)))))];
    }

    /// <summary>What somebody has reached on the luckiest day of all visits.</summary>
    static int BestOf(Member person) => Reach(person, luck: 1 + People.Luck(int.Parse(person.id)) / 10);

    /// <summary>Few are strong: a beginner finds many behind himself, and a strong guild has the best before it.</summary>
    static int Reach(Member person, double luck) => (int)(person.lv * person.lv * person.lv * (0.5 + luck) / 30);
}
