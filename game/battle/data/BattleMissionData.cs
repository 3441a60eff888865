using static Game.Data.Model.BattleReady.Wave;

namespace Game.Battle;

/// <summary>How one wave is won and lost.</summary>
public sealed class BattleMissionData(BattleData data, int wave)
{
    /// <summary>The stage's name.</summary>
    public string title => data.Stage?.stage_name ?? "";

    /// <summary>A wave is always won when no enemy is left.</summary>
    public MissionCondition clearCondition { get; } = MissionCondition.ALL_TARGET_DEAD | (ClearType)data.GetWaveData(wave).clear_type switch
    {
        ClearType.BOSS_TARGET_DEAD => MissionCondition.BOSS_TARGET_DEAD,
        ClearType.STAGE_CLEAR => MissionCondition.STAGE_CLEAR,
        _ => MissionCondition.NONE,
    };

    public MissionCondition gameOverCondition => MissionCondition.ALL_PLAYER_DEAD | MissionCondition.PLAYER_TURN_PASSAGE;

    /// <summary>What tells the player how to win.</summary>
    public TextId ClearConditionText => clearCondition switch
    {
        >= MissionCondition.STAGE_CLEAR => TextId.BATTLE_MISSION_ALL_STAGE_CLEAR,
        >= MissionCondition.BOSS_TARGET_DEAD => TextId.BATTLE_MISSION_BOSS_TARGET_DEAD,
        _ => TextId.BATTLE_MISSION_ALL_TARGET_DEAD,
    };
}
