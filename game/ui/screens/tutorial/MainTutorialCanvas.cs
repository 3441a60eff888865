using Game.Story;
using Game.UI.Screens.Title;
using Tutoj = Game.Net.Api.Tutoj;

namespace Game.UI.Screens.Tutorial;

/// <summary>
/// Leads a new player through the first day, step by step. Each ends with the server saying which one follows, so that the day
/// goes on wherever the game was ended. Who has it behind them comes home.
/// </summary>
public sealed class MainTutorialCanvas : BaseScene
{
    static readonly Dictionary<int, Func<MainTutorialCanvas, IEnumerator>> Steps = new()
    {
        [MainTutorial.StepOnDLResoucesForTutorial] = static _ => TutorialDLResourcesForTutorial.Play(),
        [MainTutorial.StepOnFirstBattleOpening] = static _ => TutorialBattleSetup.Play(TutorialBattleSetup.FirstBattle),
        [MainTutorial.StepOnFirstBattleEnding] = static _ => Tell("12", MainTutorial.StepOnSecondBattle),
        [MainTutorial.StepOnSecondBattle] = static _ => Tell("13", MainTutorial.StepOnGacha),
        [MainTutorial.StepOnGacha] = static day => TutorialGachaCanvas.Play(day.Background),
        [MainTutorial.StepOnThirdBattle] = static _ => TutorialBattleSetup.Play(TutorialBattleSetup.OwnBattle),
        [MainTutorial.StepOnClosingStory] = static _ => Tell("14", MainTutorial.StepOnFinish),
        [MainTutorial.StepOnOpeningMovie] = static _ => ShowFilm(),
        [MainTutorial.StepOnFinish] = static _ => Finish(),
    };

    /// <summary>What is seen behind a step.</summary>
    public Image Background = null!;

    /// <summary>Asks the server to lead on. Without its answer the way goes back to the title.</summary>
    public static IEnumerator MoveTo(int step, out ResponseHandling<Tutoj.Update.Response> asked) =>
        Ask(answer => Tutoj.Update.Request.Fetch(step, answer), out asked);

    /// <summary>Whoever waits for this goes on with what was asked for, or not at all.</summary>
    public static IEnumerator Ask<T>(Action<ResponseHandling<T>> send, out ResponseHandling<T> asked) where T : ApiResponse
    {
        var answer = asked = new ResponseHandling<T>();
        send(answer);
        return Wait();

        IEnumerator Wait()
        {
            yield return answer;
            if (!answer.HasSucceeded)
                yield return DatabaseSetup.GiveUp();
        }
    }

    /// <summary>Tells a story that the game brings along. The screen is covered then.</summary>
    public static IEnumerator Tell(string story)
    {
        DemoExecutor.LoadScenarioFileToDB($"TextData/Tutorial/story_no_{story}", DatabaseUser.CreateAsMyAccount());
        return DemoScriptPlayer.Show(story, staysCovered: true);
    }

    protected override IEnumerator Setup()
    {
        // Whoever begins anew as somebody else has none of the game's data either.
        if (!MainTutorial.IsCompleted && !(AssetBundleLoadManager.Instance!.IsSetupEnd && MemberAccount.Instance.KnowsResources))
            yield return TutorialResourceSetup.Play();
        // Whoever has chosen to skip what comes before the lottery has done so, even if the server never heard of it.
        if (MemberAchievement.Instance.ShouldSkipBeginningTutorial() && MainTutorial.GetLatestStep() is >= MainTutorial.StepOnFirstBattleOpening and < MainTutorial.StepOnGacha)
            yield return MoveTo(MainTutorial.StepOnGacha, out _);
        while (!MainTutorial.IsCompleted)
        {
            if (!Steps.TryGetValue(MainTutorial.GetLatestStep(), out var play))
            {
                NowLoading.Instance!.LeaveFor(SceneList.TITLE);
                yield break;
            }
            yield return play(this);
        }
        NowLoading.Instance!.EndLoading();
        SceneResourcePreload.Run(static () => NowLoading.Instance!.LeaveFor(SceneList.HOME));
    }

    static IEnumerator Tell(string story, int next)
    {
        yield return Tell(story);
        yield return MoveTo(next, out _);
    }

    static IEnumerator ShowFilm()
    {
        SoundPlayer.StopBGM();
        var (film, isOver) = (MovieCanvas.Create(), false);
        film.SetActionOnFinished(() => isOver = true);
        NowLoading.Instance!.EndLoading();
        yield return Delay.Until(() => isOver);
        yield return NowLoading.Instance!.Cover();
        film.Node.Destroy();
        yield return MoveTo(MainTutorial.StepOnFinish, out _);
    }

    static IEnumerator Finish()
    {
        SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.TITLE);
        return Ask<Tutoj.Finish.Response>(Tutoj.Finish.Request.Fetch, out _);
    }
}
