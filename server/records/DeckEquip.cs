namespace Server.Records;

/// <summary>What a party wore when its equipment was saved.</summary>
sealed class DeckEquip : IRecord
{
    public int id;
    public int t_member_deck_id;

    // One entry a unit in each of these.
    public List<string> t_member_card_ids = [];
    public List<Worn> t_member_eq_list = [];
    public List<string> t_member_soul_eq_list = [];
    public List<int> t_member_soul_eq_command_list = [];

    public string GetKey() => t_member_deck_id.ToString();

    /// <summary>Places on a unit, and the piece on each.</summary>
    public sealed class Worn
    {
        public List<int> key = [];
        public List<int> eq_ids = [];
    }
}
