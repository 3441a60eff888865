namespace Server.Areas;

/// <summary>The other guild masters, whom nobody plays: each has a name, a rank, and a unit that they lend.</summary>
sealed class People(Player player, MasterData master, ServerClock clock)
{
    public IReadOnlyCollection<Member> All => master.People.All;

    public Member? Find(string id) => master.People.Find(id);

    public Relation RelationTo(Member person) => player.Relations.Find(person.id) ?? player.Relations.Put(new Relation { id = person.id });

    public List<Member> With(int relation) => [.. All.Where(person => (RelationTo(person).relation & relation) != 0)];

    /// <summary>The record in which the client keeps another player.</summary>
    public JsonObject Describe(Member person)
    {
        var figures = Json.Write(person).AsObject();
        figures["t_member_card_id"] = CardId(person);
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

    // Each lends one unit, so that their number does for it.
    static int CardId(Member person) => int.Parse(person.id);
}
