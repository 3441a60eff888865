namespace Server.Records;

/// <summary>The unit that leads a party into the arena.</summary>
sealed class DeckAce : IRecord
{
    public string id = "";
    public int t_member_deck_id;
    public int t_member_card_id;

    public string GetKey() => id;
}
