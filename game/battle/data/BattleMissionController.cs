/*
 * Decides whether a wave is won or lost. BattleMissionData names the conditions of a wave as
 * flags, and IsAnyMet runs the check of each flag that is set until one holds. The checks look at
 * the battle when they are asked and keep no state, so an answer holds only for that moment.
 */
namespace Game.Battle;

/// <summary>How each wave is won and lost.</summary>
public sealed class BattleMissionController(BattleController battle)
{
    readonly Dictionary<MissionCondition, Func<bool>> checks = new()
    {
        [MissionCondition.ALL_TARGET_DEAD] = () => IsGone(battle, FACTION.ENEMY),
        [MissionCondition.BOSS_TARGET_DEAD] = () => !battle.GetCharaManager().GetByFaction(FACTION.ENEMY).Exists(unit => unit.Status.isBoss != 0),
        [MissionCondition.STAGE_CLEAR] = () => IsGone(battle, FACTION.ENEMY),
        [MissionCondition.ALL_PLAYER_DEAD] = () => IsGone(battle, FACTION.PLAYER),
        [MissionCondition.ONE_PLAYER_DEAD] = () => false,
        [MissionCondition.PLAYER_TURN_PASSAGE] = () =>
            battle.GetBehaviourCountController().GetCurrentCount() >= battle.GetMissionController().GetGameOverBehaviourCount(),
    };

    BattleData Data => battle.Data;

    /// <summary>
    /// Built anew at each call. It reads the wave's clear type at once, so even IsLose needs a wave
    /// that exists.
    /// </summary>
    public BattleMissionData GetData(int wave) => new(Data, wave);

    /// <summary>Turns of the party after which a wave is lost. A battle without a stage has no limit.</summary>
    public int GetGameOverBehaviourCount() => Data.Stage?.move_cnt_lose ?? int.MaxValue;

    public bool IsWin(int wave) => IsAnyMet(GetData(wave).clearCondition);

    public bool IsLose(int wave) => IsAnyMet(GetData(wave).gameOverCondition);

    /// <summary>Why the wave was lost; <c>NONE</c> if it wasn't.</summary>
    public MissionCondition GetLoseCondition(int wave)
    {
        var reasons = GetData(wave).gameOverCondition;
        // The order decides when both hold: a party that falls on its last turn is reported as
        // ALL_PLAYER_DEAD. If neither holds, the default value is NONE.
        return new[] { MissionCondition.ALL_PLAYER_DEAD, MissionCondition.PLAYER_TURN_PASSAGE }
            .FirstOrDefault(reason => reasons.HasFlag(reason) && IsAnyMet(reason));
    }

    static bool IsGone(BattleController battle, FACTION side) => battle.GetCharaManager().GetByFaction(side).Count == 0;

    /// <summary>
    /// One met flag is enough: a boss wave has ALL_TARGET_DEAD and BOSS_TARGET_DEAD, 1 + 2 = 3, and
    /// is won once the boss is gone, though others still stand.
    /// </summary>
    bool IsAnyMet(MissionCondition conditions) => checks.Any(check => conditions.HasFlag(check.Key) && check.Value());
}
