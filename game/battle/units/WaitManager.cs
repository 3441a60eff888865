namespace Game.Battle;

/// <summary>The order of turns.</summary>
public sealed class WaitManager(BattleController battle)
{
    public BattleController Battle => battle;
}
