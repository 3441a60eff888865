namespace Server.Areas;

/// <summary>
/// The other guild masters, whom nobody plays: each has a name, a rank, and a unit that they lend. They get on from day to
/// day, and answer as people do.
/// </summary>
sealed class People(Player player, MasterData master, ServerClock clock)
{
    const int FirstNumber = 900001;
    const int Companions = 3;

    /// <summary>What the busiest of them reach in half a week.</summary>
    const int StepsToRank = 7;

    Dictionary<string, Member>? all;

    public IReadOnlyCollection<Member> All => Everybody.Values;

    Dictionary<string, Member> Everybody => all ??= master.People.All.Select(Grow).ToDictionary(person => person.id);

    /// <summary>What they do by chance, from 0 to 1: always the same for a seed.</summary>
    public static double Luck(int seed) => unchecked((uint)seed * 2654435761u) / (double)uint.MaxValue;

    public Member? Find(string id) => Everybody.GetValueOrDefault(id);

    /// <summary>With each rank, one more of them begins to follow the player. Others follow whoever follows them.</summary>
    public Relation RelationTo(Member person)
    {
        var relation = player.Relations.Find(person.id) ?? new Relation { id = person.id };
        var followsBack = (relation.relation & Relation.Follows) != 0 && Answers(relation, relation.followed);
        if (PlaceOf(person) < player.Member.lv || followsBack)
            relation.relation |= Relation.IsFollowed;
        return relation;
    }

    /// <summary>To be changed: from now on it is kept.</summary>
    public Relation KeepRelationTo(Member person) => player.Relations.Put(RelationTo(person));

    /// <summary>Whether somebody has returned by now what the player did for them on that day: some do so at once, most on the next day, some never.</summary>
    public bool Answers(Relation relation, string day) => (PlaceOf(relation.id) % 4) switch
    {
        0 => true,
        3 => false,
        _ => day != clock.Today,
    };

    public List<Member> With(int relation) => [.. All.Where(person => (RelationTo(person).relation & relation) != 0)];

    /// <summary>The record in which the client keeps another player.</summary>
    public JsonObject Describe(Member person)
    {
        var figures = Json.Write(person).AsObject();
        figures["t_member_card_id"] = CardId(person);
        figures["modified"] = ServerClock.Write(LastSeen(person));
        var relation = RelationTo(person);
        return new JsonObject
        {
            ["relation"] = relation.relation,
            ["is_done_like"] = relation.liked == clock.Today ? 1 : 0,
            ["t_members"] = figures,
        };
    }

    public Card CardOf(Member person)
    {
        var unit = master.Units.Find(person.m_card_id)!;
        // Whoever is beyond the highest level of a rarity has evolved.
        var rules = master.Rarities.All.Where(rule => rule.rare >= unit.rare).OrderBy(rule => rule.rare).ToList();
        var rule = rules.Find(rule => rule.lv_max >= person.t_member_card_lv) ?? rules[^1];
        var level = Math.Min(person.t_member_card_lv, rule.lv_max);
        return new Card
        {
            id = CardId(person),
            t_member_id = person.id,
            m_card_id = unit.id,
            rare = rule.rare,
            attribute = unit.attribute,
            lv = level,
            lv_max = rule.lv_max,
            exp = master.Curves.UnitLevelBegins(level),
            price = rule.price,
        };
    }

    /// <summary>Who walks about in their courtyard.</summary>
    public List<int> UnitsOf(Member person, int companions = Companions)
    {
        var heroes = master.Units.All.Where(unit => unit.IsHero && unit.id != person.m_card_id).ToList();
        return [person.m_card_id, .. Enumerable.Range(PlaceOf(person), companions).Select(place => heroes[place % heroes.Count].id)];
    }

    /// <summary>Since the player is here, some of them have won two ranks a week, some one, and some none.</summary>
    Member Grow(Member person)
    {
        var days = Math.Max(0, (clock.Now - ServerClock.Read(player.Member.created)).Days);
        var (ranks, steps) = Math.DivRem(PlaceOf(person) % StepsToRank + days * (PlaceOf(person) % 3), StepsToRank);
        var rank = Math.Min(person.lv + ranks, master.Curves.HighestRank);
        return new Member
        {
            id = person.id,
            name = person.name,
            lv = rank,
            exp = (master.Curves.RankBegins(rank + 1) - master.Curves.RankBegins(rank)) * steps / StepsToRank,
            m_card_id = person.m_card_id,
            t_member_card_lv = person.t_member_card_lv + ranks,
        };
    }

    /// <summary>Some of them play every hour, some once in a few days, and now and then somebody is gone for weeks.</summary>
    DateTime LastSeen(Member person)
    {
        var place = PlaceOf(person);
        var pause = place % 9 == 8 ? TimeSpan.FromDays(7 + place % 40) : TimeSpan.FromHours(1 + place * 5 % 70);
        return new DateTime(clock.Now.Ticks / pause.Ticks * pause.Ticks);
    }

    static int PlaceOf(Member person) => PlaceOf(person.id);

    static int PlaceOf(string id) => int.Parse(id) - FirstNumber;

    // Each lends one unit, so that their number does for it.
    static int CardId(Member person) => int.Parse(person.id);
}
