namespace Game.Data.Model;

/// <summary>What happened in an attack on a world boss, turn by turn: the replay is played from it.</summary>
public sealed class WorldBossAttackProduction : IModel
{
    public long total_damage;
    public int turn;
    public int[] turn_damage = [];
    public TurnDead[] turn_deads = [];
    public TurnCommandList[] turn_commands = [];
    public int action_num;
    public int defeat_turn;
    public int left_alive_num;
    public string[] left_alive_card_ids = [];
    public string boss_card_id = "";
    public string[] deck_card_ids = [];

    public string GetKey() => "0";

    public int[] MakeDeckCardIdList() => deck_card_ids.Select(int.Parse).ToArray();

    public int[] MakeAliveCardIdList() => left_alive_card_ids.Select(int.Parse).ToArray();

    /// <summary>The damage of so many turns, 0 for those that were not played; nothing at all if none was.</summary>
    public int[] MakeTurnDamage(int turns) =>
        turn_damage.Length == 0 ? [] : [.. turn_damage, .. new int[Math.Max(0, turns - turn_damage.Length)]];

    /// <summary>The units that fell in a turn.</summary>
    public sealed class TurnDead
    {
        public int[] m_card_ids = [];
    }

    public sealed class TurnCommandList
    {
        public TurnCommand[] commands = [];
    }

    public sealed class TurnCommand
    {
        const int Player = 1;

        public string command_name = "";
        public int command_type;        // which of the unit's productions shows it
        public int m_card_id;
        public int executor_type = Player;
        public int damage;              // its part of the turn's
        public int[] target_card_ids = [];      // whom the boss strikes

        public bool IsPlayerCommand() => executor_type == Player;
    }
}
