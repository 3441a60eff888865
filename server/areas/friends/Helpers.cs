namespace Server.Areas;

/// <summary>Units that other guild masters lend for a battle, each once a day.</summary>
static class Helpers
{
    const int Recommended = 5;

    public static void List(Call call)
    {
        var people = call.People;
        var free = people.All.Where(person => people.RelationTo(person).helped != call.Clock.Today).ToList();
        var followed = free.FindAll(person => (people.RelationTo(person).relation & Relation.Follows) != 0);
        var rank = call.Player.Member.lv;
        var recommended = free.Except(followed).OrderBy(person => Math.Abs(person.lv - rank)).Take(Recommended).ToList();

        Friends.Write(call, [.. followed, .. recommended]);
        call.Answer.Extra["follow_member_ids"] = Json.Texts(followed.Select(person => person.id));
        call.Answer.Extra["recommend_member_ids"] = Json.Texts(recommended.Select(person => person.id));
        call.Answer.Extra["already_help_all"] = free.Count == 0 ? 1 : 0;
    }

    /// <summary>From the battle's beginning on, whoever lends a unit has done so for today.</summary>
    public static void NoteHelp(Call call, string id)
    {
        if (call.People.Find(id) is { } person)
            call.People.KeepRelationTo(person).helped = call.Clock.Today;
    }

    /// <summary>Adds the unit that the player has chosen to come along, and returns who fights: it takes the place of one of the party.</summary>
    public static List<Card> Join(Call call, List<Card> party, JsonObject battle)
    {
        var id = call.Payload.Text("help_member_id");
        if (id is "" or "0")
            return party;

        Refusal.If(id == call.Player.Member.id, ErrorCode.IsOneself);
        var person = call.People.Find(id) ?? throw new Refusal(ErrorCode.MemberNotFound);
        var card = call.People.CardOf(person);
        var relation = call.People.RelationTo(person);
        var place = call.Payload.Int("help_card_position");
        var replaced = Parties.Find(call, call.Payload.Int("deck_no")).t_member_card_id.ElementAtOrDefault(place - 1);
        var others = party.FindAll(own => own.id != replaced);
        Refusal.If(others.Exists(own => own.m_card_id == card.m_card_id), ErrorCode.HelperAlreadyInDeck);
        Refusal.If(relation.helped == call.Clock.Today, ErrorCode.HelperAlreadyHelped);

        battle["follow_member_id"] = person.id;
        battle["follow_relation"] = relation.relation;
        battle["card_position"] = place;
        call.Answer.Replace["t_follow_member_card"] = Json.Write(card);
        call.Answer.Replace["t_follow_member_eqs"] = new JsonArray();
        call.Answer.Replace["t_follow_member_soul_eqs"] = new JsonArray();
        return [.. others, card];
    }
}
