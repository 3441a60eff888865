using Game.Net.Api.Battlej;

namespace Game.Battle.Scene;

/// <summary>Tells the server how a battle ended.</summary>
public static class BattleResultConnection
{
    const int Won = 1;
    const int Lost = 9;

    /// <summary>
    /// A battle that was decided or given up stays stored until the server knows of it: should it refuse, the title offers to
    /// go on with the battle, and its end is sent once more.
    /// </summary>
    /// <param name="onAccepted">Gets what the battle has brought; from the arena, the arena's.</param>
    public static void Send(BattleController battle, Action<BattleOutcome> onAccepted)
    {
        if (NowLoading.Instance is not { IsRunning: true })
            MinimumProgressDisplay.ShowAsConnection();
        if (battle.Data.IsArena)
            SendArena(battle, onAccepted);
        else
            SendQuest(battle, onAccepted);
    }

    static void SendQuest(BattleController battle, Action<BattleOutcome> onAccepted)
    {
        var (data, results) = (battle.Data, battle.GetResultDataManager());
        var result = battle.IsGivenUp ? Lost : Won;
        Net.Api.Battlej.Result.Request.Fetch(ResponseHandling<Net.Api.Battlej.Result.Response>.Create(answer => Finish(answer.extra, onAccepted), _ => Refuse()), new()
        {
            battle_id = data.BattleId,
            result = result,
            move_count = battle.GetBehaviourCountController().GetTotalCount(),
            dead_count = results.GetTotalDeadPlayerList().Count,
            kills = results.GetTotalKillsList(),
            breaks = battle.IsGivenUp ? [] : data.BreakGimmicks,
            report = BattleReport.Create(battle, result).MakeJson(),
        });
    }

    static void SendArena(BattleController battle, Action<BattleOutcome> onAccepted)
    {
        var (data, results) = (battle.Data, battle.GetResultDataManager());
        var result = battle.IsGivenUp || battle.GetCharaManager().GetByFaction(FACTION.ENEMY).Count > 0 ? Lost : Won;
        Net.Api.Arenaj.Result.Request.Fetch(ResponseHandling<Net.Api.Arenaj.Result.Response>.Create(answer => Finish(answer.extra, onAccepted), _ => Refuse()), new()
        {
            battle_id = $"{data.BattleId}",
            result = result,
            kills = results.GetTotalKillsList().Count,
            move_count = battle.GetBehaviourCountController().GetTotalCount(),
            dead_count = results.GetTotalDeadPlayerList().Count,
            report = BattleReport.Create(battle, result).MakeJson(),
        });
    }

    static void Finish(BattleOutcome outcome, Action<BattleOutcome> onAccepted)
    {
        BattleLocalSaveData.Delete();
        HomeAPIChecker.Instance!.InitializeLastAPITime();
        MinimumProgressDisplay.Hide();
        onAccepted(outcome);
    }

    static void Refuse()
    {
        MinimumProgressDisplay.Hide();
        Recovery.ToTitleAfter(TextManager.Get(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED));
    }
}
