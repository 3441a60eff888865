namespace Game.Battle;

/// <summary>Counts the turns of a battle.</summary>
public sealed class BattleBehaviorCountController(BattleController battle)
{
    public BattleController Battle => battle;
}
