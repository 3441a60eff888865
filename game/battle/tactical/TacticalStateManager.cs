using Game.Battle;

namespace Game.TacticalState;

/// <summary>The states of all units and squares.</summary>
public sealed class TacticalStateManager(BattleController battle)
{
    public BattleController Battle => battle;
}
