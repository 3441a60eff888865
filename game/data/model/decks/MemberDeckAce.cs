namespace Game.Data.Model;

/// <summary>The unit that leads a deck into the arena.</summary>
public sealed class MemberDeckAce : IModel
{
    public string id = "";
    public int t_member_deck_id;
    public int t_member_card_id;

    public string GetKey() => id;
}
