using Game.Battle;

namespace Game;

/// <summary>Who joins in when somebody strikes.</summary>
public sealed class ChainManager(BattleController battle)
{
    public BattleController Battle => battle;
}
