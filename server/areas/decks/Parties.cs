/*
 * Keeps the player's decks, which store unit ids by place with 0 for an empty one. Set writes that
 * list, and Cards reads it back as units for callers that need a party able to fight. A deck holds
 * just the id of its formation, so a level bought in RaiseFormation counts for whichever decks
 * point to it. WriteEquipped adds units and their gear to the answer and changes nothing.
 */
namespace Server.Areas;

/// <summary>The player's parties: who fights, in which formation.</summary>
static class Parties
{
    const int Places = 5;

    public static Deck Find(Call call, int number) => call.Player.Decks.Find(number) ?? throw new Refusal(ErrorCode.NoDeck);

    /// <summary>Those who fight. A party has somebody in it.</summary>
    public static List<Card> Cards(Call call, int number)
    {
        var cards = Find(call, number).t_member_card_id.Where(id => id != 0).Select(id => Roster.Find(call, id)).ToList();
        Refusal.If(cards.Count == 0, ErrorCode.NoDeck);
        return cards;
    }

    public static void Set(Call call)
    {
        var deck = Find(call, call.Payload.Int("deck_no"));
        var ids = call.Payload.Ints("t_member_card_id");
        var cards = ids.Where(id => id != 0).Select(id => Roster.Find(call, id)).ToList();
        // This has to stand before the padding below, where a sixth id would ask for an array of
        // negative length. Zeros are left out of the comparison, so several places may be empty.
        Refusal.If(ids.Count > Places || cards.Distinct().Count() < cards.Count, ErrorCode.DeckHasUnitTwice);
        // Gaps stay where the client put them and the end is filled up: 7, 0, 9 is stored as 7, 0,
        // 9, 0, 0.
        deck.t_member_card_id = [.. ids, .. new int[Places - ids.Count]];
    }

    public static void SetFormation(Call call)
    {
        var formation = call.Player.Formations.Find(call.Payload.Int("t_member_formation_id")) ?? throw new Refusal(ErrorCode.NoFormation);
        Find(call, call.Payload.Int("deck_no")).t_member_formation_id = formation.id;
    }

    /// <summary>The next level costs coins.</summary>
    public static void RaiseFormation(Call call)
    {
        var formation = call.Player.Formations.Find(call.Payload.Int("t_member_formation_id")) ?? throw new Refusal(ErrorCode.NoFormation);
        var next = call.Master.FormationLevels.All.FirstOrDefault(row => row.m_formation_id == formation.m_formation_id && row.lv == formation.lv + 1)
            ?? throw new Refusal(ErrorCode.FormationAtHighest);
        call.Goods.Pay(ItemId.Coins, next.exp);
        formation.lv = next.lv;
    }

    /// <summary>Sends units with all that they wear, as a battle needs them.</summary>
    public static void WriteEquipped(Call call, List<Card> cards)
    {
        // Equipment names its wearer by text, so the numeric unit ids are turned into text before
        // they are compared.
        var wearers = cards.Select(card => card.id.ToString()).ToHashSet();
        var replace = call.Answer.Replace;
        replace["t_member_cards"] = Json.Write(cards);
        replace["t_member_eqs"] = Json.Write(call.Player.Equips.All.Where(piece => wearers.Contains(piece.t_member_card_id)));
        replace["t_member_soul_eqs"] = Json.Write(call.Player.SoulEquips.All.Where(soul => wearers.Contains(soul.t_member_card_id)));
    }
}
