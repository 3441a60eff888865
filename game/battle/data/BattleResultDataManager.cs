namespace Game.Battle;

/// <summary>Keeps what the server hears of each wave.</summary>
public sealed class BattleResultDataManager(BattleController battle)
{
    public BattleController Battle => battle;
}
