namespace Game.Battle;

/// <summary>All units of a battle.</summary>
public sealed class CharaManager(BattleController battle)
{
    public BattleController Battle => battle;
}
