/*
 * Keeps a square's marks as separate bits, so MapManager can clear reach without forgetting who
 * stands there.
 */
namespace Game.Battle;

/// <summary>What a square is to whoever acts.</summary>
public record struct MapStatusData(MapStatusData.State Flags)
{
    [Flags]
    public enum State
    {
        None = 1,
        Player = 2,
        Enemy = 4,
        Object = 8,
        MoveStartPos = 16,
        MovingPos = 32,
        MoveRange = 64,
        /// <summary>
        /// Without MoveRange it marks a friend's square: to pass, not to stay.
        /// </summary>
        MoveRangeDisplay = 128,
        CommandRange = 256,
        CommandEffectRange = 512,
        CommandEffectRangeTarget = 1024,
        EnemyCommandEffectRange = 2048,
        /// <summary>
        /// UpdateCharaPosition leaves passable things unmarked.
        /// </summary>
        Gimmick = 4096,
    }
}
