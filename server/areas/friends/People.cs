namespace Server.Areas;

/// <summary>The other guild masters, whom nobody plays: each has a name, a rank, and a unit that they lend.</summary>
sealed class People(Player player, MasterData master, ServerClock clock)
{
    const int FirstNumber = 900001;
    const int Companions = 3;

    public IReadOnlyCollection<Member> All => master.People.All;

    public Member? Find(string id) => master.People.Find(id);

    /// <summary>With each rank, one more of them begins to follow the player.</summary>
    public Relation RelationTo(Member person)
    {
        var relation = player.Relations.Find(person.id) ?? player.Relations.Put(new Relation { id = person.id });
        if (PlaceOf(person) < player.Member.lv)
            relation.relation |= Relation.IsFollowed;
        return relation;
    }

    public List<Member> With(int relation) => [.. All.Where(person => (RelationTo(person).relation & relation) != 0)];

    /// <summary>The record in which the client keeps another player.</summary>
    public JsonObject Describe(Member person)
    {
        var figures = Json.Write(person).AsObject();
        figures["t_member_card_id"] = CardId(person);
        figures["modified"] = ServerClock.Write(LastSeen(person));
        var (begins, ends) = (master.Curves.RankBegins(person.lv), master.Curves.RankBegins(person.lv + 1));
        figures["exp"] = (ends - begins) * (PlaceOf(person) % 9 + 1) / 10;
        return new JsonObject
        {
            ["relation"] = RelationTo(person).relation,
            ["is_done_like"] = RelationTo(person).liked == clock.Today ? 1 : 0,
            ["t_members"] = figures,
        };
    }

    public Card CardOf(Member person)
    {
        var unit = master.Units.Find(person.m_card_id)!;
        var rule = master.Rarities.Find(unit.rare)!;
        var level = Math.Min(person.t_member_card_lv, rule.lv_max);
        return new Card
        {
            id = CardId(person),
            t_member_id = person.id,
            m_card_id = unit.id,
            rare = unit.rare,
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

    /// <summary>Some of them play every hour, some once in a few days.</summary>
    DateTime LastSeen(Member person)
    {
        var pause = TimeSpan.FromHours(1 + PlaceOf(person) * 5 % 70);
        return new DateTime(clock.Now.Ticks / pause.Ticks * pause.Ticks);
    }

    int PlaceOf(Member person) => int.Parse(person.id) - FirstNumber;

    // Each lends one unit, so that their number does for it.
    static int CardId(Member person) => int.Parse(person.id);
}
