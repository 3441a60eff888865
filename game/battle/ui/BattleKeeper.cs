using Game.Battle.Scene;
using Game.Net.Api.Battlej;

namespace Game.Battle.UI;

/// <summary>Keeps the battle as it goes on, so that it can be interrupted at any moment, and leads out of it.</summary>
public sealed class BattleKeeper : SingletonBehaviour<BattleKeeper>, IBattleStage
{
    BattleContinueCanvas? question;
    BattleRetryHandler? retry;

    /// <summary>Where the way leads from a battle that nobody else knows of.</summary>
    public Action Leave { get; set; } = static () => NowLoading.Instance!.LeaveFor(BattleSetupInfo.GetData()?.leadsTo ?? SceneList.HOME);

    static BattleController Battle => BattleScene.Instance!.Battle!;

    /// <summary>Those that nobody else knows of are over when they are left.</summary>
    static bool IsKnownToServer => Battle.Data is { IsTutorialBattle: false, BattleId: > 0 };

    bool TellsOfDefeat => retry == null && Battle.Data.IsArena;

    /// <summary>Gives the battle up and begins it anew. One that is decided already ends as it ends.</summary>
    public void Retry(BattleRetryHandler handler)
    {
        retry = handler;
        if (!Battle.Give(new Order.GiveUp()))
            retry = null;
    }

    void IBattleStage.Save()
    {
        if (!IsKnownToServer)
            return;
        Battle.Save(BattleLocalSaveData.Instance);
        BattleLocalSaveData.SaveBeside();
    }

    /// <summary>The arena tells also who has lost; any other battle that was not won leads back to where the player came from.</summary>
    void IBattleStage.End(BattleWinLose result)
    {
        Live.Device.MaySleep = true;
        // Nobody wants to see how a battle would go on that he leaves.
        if (Battle.IsGivenUp && !TellsOfDefeat)
            NowLoading.Instance!.StartLoading();
        if (IsKnownToServer)
            BattleResultConnection.Send(Battle, ShowOutcome);
        else if (retry != null)
            StartRoutine(BeginAnew());
        else
            Leave();
    }

    /// <summary>Whoever has lost a wave decides whether to go on.</summary>
    protected override void FrameStep()
    {
        if (BattleScene.Instance!.Battle is { Asks: Question.LostWave } && (question == null || !question.IsOpen))
        {
            Live.Device.MaySleep = true;
            // Nobody takes the last turn back by starting the game anew.
            BattleLocalSaveData.Delete();
            question = BattleContinueCanvas.Open();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BattleScene.Instance!.Join(this);
    }

    /// <summary>Back to where opponents are chosen.</summary>
    public static void GoToArena()
    {
        SceneTransitionData.RegisterArena();
        GoHome();
    }

    void ShowOutcome(BattleOutcome outcome)
    {
        if (retry != null)
        {
            StartRoutine(BeginAnew());
            return;
        }
        var data = Battle.Data;
        if (outcome is Net.Api.Arenaj.Result.Extra honour)
            ShowArena(honour);
        else if (outcome is Net.Api.Battlej.Result.Extra gains && !Battle.IsGivenUp)
            BattleResultCanvas.Open(gains);
        else
        {
            SceneTransitionData.RegisterQuestGiveUp(data.StageId, data.Replace.battle.category);
            GoHome();
        }
    }

    static void ShowArena(Net.Api.Arenaj.Result.Extra gains)
    {
        if (Battle.IsGivenUp || Battle.GetCharaManager().GetEnemeyFaction().Count > 0)
            ArenaLoseCanvas.Open();
        else
            ArenaResultCanvas.Open(gains);
    }

    IEnumerator BeginAnew()
    {
        yield return retry!.Run();
        NowLoading.Instance!.LeaveFor(retry.IsReady ? SceneList.BATTLESCENE : SceneList.HOME);
    }

    static void GoHome() => NowLoading.Instance!.LeaveFor(SceneList.HOME);
}
