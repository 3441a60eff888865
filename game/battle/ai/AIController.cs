namespace Game.Battle;

/// <summary>Decides for the units that nobody leads.</summary>
public sealed class AIController(BattleController battle)
{
    public BattleController Battle => battle;
}
