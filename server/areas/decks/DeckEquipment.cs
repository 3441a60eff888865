/*
 * Saves the equipment and souls of a deck's units and restores them later. Remember stores what
 * Describe collects under the deck's id, PutOn looks it up there and dresses the units through
 * Armoury, and Forget blanks whatever the player no longer owns. The saved lists run side by side,
 * one entry per unit in the same order, so entries are set to 0 and not removed.
 */
namespace Server.Areas;

/// <summary>Remembers what a party wears, and puts it on again.</summary>
static class DeckEquipment
{
    const int Places = 6;

    public static void Remember(Call call)
    {
        var deck = Parties.Find(call, call.Payload.Int("deck_no"));
        call.Player.DeckEquips.Put(Describe(call.Player, deck.id, Parties.Cards(call, deck.deck_no)));
    }

    /// <summary>
    /// A unit without a soul gets "0" and command 0, which keeps its index the same in each list.
    /// </summary>
    public static DeckEquip Describe(Player player, int deck, List<Card> cards)
    {
        var souls = cards.ConvertAll(card => player.SoulEquips.All.FirstOrDefault(soul => soul.t_member_card_id == card.id.ToString()));
        return new DeckEquip
        {
            id = deck,
            t_member_deck_id = deck,
            t_member_card_ids = cards.ConvertAll(card => card.id.ToString()),
            t_member_eq_list = cards.ConvertAll(card => WornBy(player, card)),
            t_member_soul_eq_list = souls.ConvertAll(soul => soul?.id ?? "0"),
            t_member_soul_eq_command_list = souls.ConvertAll(soul => soul?.set_command_no ?? 0),
        };
    }

    static DeckEquip.Worn WornBy(Player player, Card card)
    {
        var places = Enumerable.Range(1, Places).ToList();
        var pieces = player.Equips.All.Where(piece => piece.t_member_card_id == card.id.ToString()).ToList();
        // One id for each place, 0 where nothing is worn: pieces 41 at place 1 and 57 at place 3
        // give 41, 0, 57, 0, 0, 0.
        return new DeckEquip.Worn { key = places, eq_ids = places.ConvertAll(place => int.Parse(pieces.Find(piece => piece.position == place)?.id ?? "0")) };
    }

    public static void PutOn(Call call)
    {
        var deck = Parties.Find(call, call.Payload.Int("deck_no"));
        // A deck for which nothing was remembered is refused.
        PutOn(call, call.Player.DeckEquips.Find(deck.id) ?? throw new Refusal(ErrorCode.ParametersInvalid), Parties.Cards(call, deck.deck_no));
    }

    /// <summary>Whoever has left the party since takes nothing from those who are in it now.</summary>
    public static void PutOn(Call call, DeckEquip saved, List<Card> party)
    {
        var player = call.Player;
        for (var unit = 0; unit < saved.t_member_card_ids.Count; unit++)
        {
            // Matched by id and not by position, so the party may have been reordered since.
            if (party.Find(member => member.id.ToString() == saved.t_member_card_ids[unit]) is not { } card)
                continue;
            // An id that isn't found becomes null in its place, so the pieces after it don't move
            // up.
            Armoury.Put(call, card, saved.t_member_eq_list[unit].eq_ids.ConvertAll(id => player.Equips.Find(id)));
            // Done even if no soul was saved, so that the unit ends up without one, as remembered.
            Armoury.TakeOffSoul(call, card.id.ToString());
            if (player.SoulEquips.Find(saved.t_member_soul_eq_list[unit]) is not { } soul)
                continue;
            // A soul names a single wearer, so this also takes it from whoever wears it now.
            soul.t_member_card_id = card.id.ToString();
            soul.set_command_no = saved.t_member_soul_eq_command_list[unit];
        }
    }

    /// <summary>Units and pieces that are gone leave their places empty.</summary>
    public static void Forget(Player player)
    {
        foreach (var saved in player.DeckEquips.All.Concat(player.WorldBossEquips.All))
        {
            saved.t_member_card_ids = saved.t_member_card_ids.ConvertAll(id => player.Cards.Find(id) != null ? id : "0");
            foreach (var worn in saved.t_member_eq_list)
                worn.eq_ids = worn.eq_ids.ConvertAll(id => player.Equips.Find(id) != null ? id : 0);
            // The command number may stay behind, since PutOn skips a missing soul before reading
            // it.
            saved.t_member_soul_eq_list = saved.t_member_soul_eq_list.ConvertAll(id => player.SoulEquips.Find(id) != null ? id : "0");
        }
    }
}
