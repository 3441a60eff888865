namespace Game.Battle;

/// <summary>How a wave is won and lost, and what a stage asks for besides.</summary>
public sealed class BattleMissionController(BattleController battle)
{
    public BattleController Battle => battle;
}
