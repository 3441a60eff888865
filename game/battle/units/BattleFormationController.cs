namespace Game.Battle;

/// <summary>Where a party stands when it enters.</summary>
public sealed class BattleFormationController(BattleController battle)
{
    public BattleController Battle => battle;
}
