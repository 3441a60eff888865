namespace Game.Battle;

/// <summary>What decides a wave; one of several is enough.</summary>
[Flags]
public enum MissionCondition
{
    NONE = 0,
    ALL_TARGET_DEAD = 1,
    BOSS_TARGET_DEAD = 2,
    STAGE_CLEAR = 4,
    ALL_PLAYER_DEAD = 8,
    ONE_PLAYER_DEAD = 16,
    PLAYER_TURN_PASSAGE = 32,
}
