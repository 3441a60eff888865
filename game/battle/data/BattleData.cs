using Game.Data.Model;

namespace Game.Battle;

/// <summary>What a battle is made of: its stage, its waves and the units that fight it.</summary>
public sealed class BattleData
{
    public int Rows { get; set; } = 5;

    public int Columns { get; set; } = 6;

    public BattleSetup Replace { get; set; } = new();

    /// <summary>The patterns of chain attacks by type. With fewer than all of them there are no chains.</summary>
    public List<Chain> Chains { get; set; } = [];

    /// <summary>What the battle makes of every attack: a text that is no percentage changes nothing.</summary>
    public float GetSkillAttackValueRate() =>
        int.TryParse(Replace.battle.atk_command_rate, out var percent) && percent >= -100 ? (percent + 100) / 100f : 1;
}
