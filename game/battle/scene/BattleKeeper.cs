using Game.Data.Local;
using Korvid;

namespace Game.Battle;

/// <summary>Keeps the battle as it goes on, so that it can be interrupted at any moment, and leads out of it.</summary>
public sealed class BattleKeeper : BaseBehaviour, IBattleStage
{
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

    protected override void OnCreated() => BattleScene.Instance!.Join(this);

    static void GoHome() => NowLoading.Instance!.LeaveFor(SceneList.HOME);
}
