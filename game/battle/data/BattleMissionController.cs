namespace Game.Battle;

/// <summary>How a wave is won and lost, and what a stage asks for besides.</summary>
public sealed class BattleMissionController(BattleController battle)
{
    /// <summary>Turns of the party after which a wave is lost. A battle without a stage has no limit.</summary>
    public int GetGameOverBehaviourCount() => battle.GetBattleStateProcessor().GetParam().BattleData.Stage?.move_cnt_lose ?? int.MaxValue;
}
