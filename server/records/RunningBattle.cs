namespace Server.Records;

/// <summary>The battle that the player prepared last. What it can bring is settled before it begins.</summary>
sealed class RunningBattle : IRecord
{
    public int battle_id;
    public string stage_id = "";
    public int category;
    public int deck_no;
    public int t_member_formation_id;
    public bool is_started;
    public bool is_over;
    public int continued;                   // how often a lost wave was paid for
    public string helper_id = "";
    public List<Spoils> spoils = [];
    public List<Chest> chests = [];

    public string GetKey() => "0";

    /// <summary>What one enemy leaves when it falls.</summary>
    public sealed class Spoils
    {
        public long monster_id;
        public int point;
        public int mana;
        public int exp_card;
        public int exp_evo;
        public Prize? prize;
    }

    /// <summary>What is in a chest that stands on the field.</summary>
    public sealed class Chest
    {
        public long gimmick_id;
        public Prize prize = new();
    }
}
