using Game.Battle.Scene;
using Game.Production;
using static Game.UI.Kit.TutorialTipsCanvas;

namespace Game.Battle.UI;

/// <summary>Explains the field before the first turn: to whoever leads a party for the first time, or has skipped the lesson, and when things stand on it for the first time.</summary>
public sealed class BattleTips : BaseBehaviour, IBattleStage
{
    const long OwnBattle = 3, FirstStageWithThings = 10110115;

    /// <summary>The first day's lesson says nothing of these: strikes from behind, the moves that are left, and a party that fights by itself.</summary>
    static readonly int[] NewAfterLesson = [3, 4, 5];

    Routine? telling;

    public bool IsBusy => telling is { IsDone: false };

    static BattleScene Scene => BattleScene.Instance!;

    static BattleData Data => Scene.Battle!.Data;

    static bool HasThings => Data.GetWaveData(Scene.Battle!.Param.CurrentWaveNum).gimmicks.Count > 0;

    void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance)
    {
        if (Data.StageId == OwnBattle)
            telling = StartRoutine(Tell(Category.Battle, NewAfterLesson));
        else if (entrance == Entrance.Enemies && MemberAchievement.Instance.ShouldSkipBeginningTutorial() && SubTutorialPlayer.ShouldPlay(Category.Battle))
            telling = StartRoutine(Tell(Category.Battle));
        else if (entrance == Entrance.Enemies && Data.StageId == FirstStageWithThings && HasThings && SubTutorialPlayer.ShouldPlay(Category.BattleGimmick))
            telling = StartRoutine(Tell(Category.BattleGimmick));
    }

    protected override void OnCreated() => Scene.Join(this, waitsForPlayer: true);

    /// <summary>The field is seen behind them. They open as softly as everywhere, however fast the battle is.</summary>
    static IEnumerator Tell(Category category, int[]? only = null)
    {
        yield return Delay.Until(static () => !Scene.Units.IsBusy && !Scene.Field.IsBusy);
        NowLoading.Instance!.EndLoading();
        BattleHelper.UseBattleSpeed(1);
        yield return SubTutorialPlayer.Play(category, only);
        StoredSettings.UseSpeed();
    }
}
