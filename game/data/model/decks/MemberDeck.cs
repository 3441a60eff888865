/*
 * Keeps a deck's units by slot; the copying constructor duplicates the slot array too, so changing
 * one deck leaves the other alone.
 */
namespace Game.Data.Model;

/// <summary>One of the player's decks.</summary>
public sealed class MemberDeck : IModel
{
    public int id;
    public int t_member_id;
    public int deck_no;
    public int t_member_formation_id;
    public int[] t_member_card_id = new int[5];     // 0 for an empty slot

    public MemberDeck()
    {
    }

    public MemberDeck(MemberDeck source)
    {
        id = source.id;
        t_member_id = source.t_member_id;
        deck_no = source.deck_no;
        t_member_formation_id = source.t_member_formation_id;
        source.t_member_card_id.CopyTo(t_member_card_id, 0);
    }

    public string GetKey() => deck_no.ToString();

    /// <summary>
    /// As 0 marks an empty slot, asking for 0 gives true while a slot is free.
    /// </summary>
    public bool IsId(int cardId) => t_member_card_id.Contains(cardId);
}
