using Game.Battle;
using Game.Battle.Scene;
using Game.Battle.UI;
using Game.Production;

namespace Game.UI.Screens.Tutorial;

/// <summary>Leads through the first day's battles: to the first one belongs a story, and after each the day goes on.</summary>
public sealed class TutorialBattlePlayer : BaseBehaviour, IBattleStage
{
    const double FadeSeconds = 1;

    Routine? story;

    public bool IsBusy => story is { IsDone: false };

    static bool IsFirst => MainTutorial.GetLatestStep() == MainTutorial.StepOnFirstBattleOpening;

    /// <summary>Everybody stands there, and nobody has seen them yet.</summary>
    void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance)
    {
        if (IsFirst)
            story = StartRoutine(TellStory());
    }

    /// <summary>The guild fights the first battle by itself, the player the other one. A developer's trial is no part of that day.</summary>
    protected override void Start()
    {
        if (BattleScene.Instance!.Battle is not { Data.IsTutorialBattle: true } battle || MainTutorial.IsCompleted || BattleSetupInfo.GetData()?.settings != null)
            return;
        battle.GetBattleSettings().IsAuto = IsFirst;
        BattleScene.Instance.Join(this, waitsForPlayer: true);
        if (IsFirst)
            KeepOptions();
        else
            BattleKeeper.Instance!.Leave = () => StartRoutine(GoOn(MainTutorial.StepOnClosingStory));
    }

    /// <summary>How the guild's battle was watched says nothing about how the player wants to see the others.</summary>
    void KeepOptions()
    {
        var options = MainLocalSaveData.Instance;
        var (speed, skipsShows) = (options.option_battle_speed, options.option_battle_production_skip);
        BattleKeeper.Instance!.Leave = () =>
        {
            (options.option_battle_speed, options.option_battle_production_skip) = (speed, skipsShows);
            StartRoutine(GoOn(MainTutorial.StepOnFirstBattleEnding));
        };
    }

    static IEnumerator TellStory()
    {
        BattleHelper.UseBattleSpeed(1);
        yield return MainTutorialCanvas.Tell("11");
        StoredSettings.UseSpeed();
    }

    IEnumerator GoOn(int next)
    {
        var fader = FaderCanvas.Create(Node);
        fader.SetFadeColor(Color.Black);
        fader.StartFade(FadeSeconds);
        yield return Delay.Until(() => fader.IsFadeEnd);
        yield return NowLoading.Instance!.Cover();
        yield return MainTutorialCanvas.MoveTo(next, out _);
        SceneLoader.Instance!.ChangeScene(SceneList.MAIN_TUTORIAL);
    }
}
