using Game.Data.Model;

namespace Game.Battle;

/// <summary>What a battle is made of: its stage, its waves and the units that fight it.</summary>
public sealed class BattleData
{
    public int Rows { get; set; } = 5;

    public int Columns { get; set; } = 6;

    public BattleSetup Replace { get; set; } = new();
}
