namespace Server.Master;

/// <summary>What it costs to turn a unit into equipment, and to open a place for such equipment.</summary>
sealed class SoulEquipConfig : IRecord
{
    public int orb_id;
    public List<Need> orb_nums = [];
    public int book_id;
    public List<Stone> stone_ids = [];
    public List<Need> stone_nums = [];

    public string GetKey() => "0";

    public sealed class Need
    {
        public int rare;
        public int num;
    }

    public sealed class Stone
    {
        public int attribute;
        public int stone_id;
    }
}
