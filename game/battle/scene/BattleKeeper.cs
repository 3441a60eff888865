using Game.Data.Local;
using Game.UI;
using Korvid;

namespace Game.Battle;

/// <summary>Keeps the battle as it goes on, so that it can be interrupted at any moment, and leads out of it.</summary>
public sealed class BattleKeeper : BaseBehaviour, IBattleStage
{
    Routine? defeat;

    static BattleController Battle => BattleScene.Instance!.Battle!;

    /// <summary>Those that nobody else knows of are over when they are left.</summary>
    static bool IsKnownToServer => Battle.GetBattleStateProcessor().GetParam().BattleData is { IsTutorialBattle: false, BattleId: > 0 };

    void IBattleStage.Save()
    {
        if (!IsKnownToServer)
            return;
        Battle.Save(BattleLocalSaveData.Instance);
        BattleLocalSaveData.SaveBeside();
    }

    void IBattleStage.End(BattleWinLose result)
    {
        if (IsKnownToServer)
            BattleResultConnection.Send(Battle, _ => GoHome());
        else
            GoHome();
    }

    /// <summary>A lost wave can't be tried again yet: the player hears of it, and the battle is over.</summary>
    protected override void FrameStep()
    {
        if (BattleScene.Instance!.Battle is { Asks: Question.LostWave })
            defeat ??= StartRoutine(Admit());
    }

    IEnumerator Admit()
    {
        yield return MessageDialogCanvas.Tell(TextId.BATTLE_CONTINUE_RESULT);
        Battle.Give(new Order.GiveUp());
    }

    protected override void OnCreated() => BattleScene.Instance!.Join(this);

    static void GoHome() => NowLoading.Instance!.LeaveFor(SceneList.HOME);
}
