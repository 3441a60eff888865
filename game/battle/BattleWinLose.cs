/*
 * Holds how a battle stands; a variable never assigned reads INVALID.
 */
namespace Game.Battle;

public enum BattleWinLose
{
    INVALID = 0,
    WIN = 1,
    LOSE = 2,
}
