namespace Server.Records;

/// <summary>One of the player's parties.</summary>
sealed class Deck : IRecord
{
    public int id;
    public int t_member_id;
    public int deck_no;
    public int t_member_formation_id;

    /// <summary>0 for an empty place.</summary>
    public int[] t_member_card_id = new int[5];

    public string GetKey() => deck_no.ToString();
}
