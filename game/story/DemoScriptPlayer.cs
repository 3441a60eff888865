using StoryStart = Game.Net.Api.Storyj.Start;

namespace Game.Story;

/// <summary>
/// Plays a story over whatever is shown: covers the screen, gets the story from the server unless it is known, plays it,
/// and gives back the music that was heard before.
/// </summary>
public sealed class DemoScriptPlayer : BaseBehaviour
{
    const string TemplatePath = "UI/2DDemo/Prefabs/2DDemoPlayer";

    /// <summary>Game time for which the first page stands before it is uncovered.</summary>
    const double CoveredSeconds = 0.1;

    /// <summary>The story's screen.</summary>
    public SceneNode DemoPrefab = null!;

    DatabaseUser? owner;
    PlayingInfo playingBgmInfo = PlayingInfo.None;
    Action<DemoScriptPlayer>? actionOnFinished;

    /// <summary>What <see cref="Play"/> was asked for.</summary>
    public string PlayingStoryNo { get; private set; } = "";

    /// <summary>None once the story has ended.</summary>
    public DemoExecutor? Executor { get; private set; }

    /// <summary>Plays the story with that number and returns when it has ended; returns at once for "".</summary>
    /// <param name="staysCovered">For who leads on to something else: nobody sees what lies below.</param>
    /// <param name="owner">Who has the story, if not the player.</param>
    public static IEnumerator Show(string storyNo, bool staysCovered = false, DatabaseUser? owner = null)
    {
        if (storyNo == "")
            yield break;
        var player = Create();
        player.owner = owner;
        player.AssignCallback(player =>
        {
            player.Destroy();
            // Not after the wait below: whoever asked for the story may have gone by now.
            if (!staysCovered)
                NowLoading.Instance!.EndLoading();
        });
        player.Play(storyNo);
        yield return Delay.Until(() => player == null);
    }

    public static DemoScriptPlayer Create() => Template.Create<DemoScriptPlayer>(TemplatePath);

    /// <summary>Whom to tell when the story has ended, or could not be had. The screen is covered then.</summary>
    public void AssignCallback(Action<DemoScriptPlayer> finish) => actionOnFinished = finish;

    public void Play(string storyNo)
    {
        PlayingStoryNo = storyNo;
        NowLoading.Instance!.StartLoadingAfterFade(() => StartRoutine(PlaySteps()));
    }

    public void Destroy() => Node.DestroyNow();

    protected override void OnCreated() => Executor = DemoExecutor.CreateAndInstantiate(DemoPrefab, Node);

    protected override void OnDestroyed() => Executor?.Destroy();

    IEnumerator PlaySteps()
    {
        var story = (owner ?? DatabaseUser.CreateAsMyAccount()).GetOrNull<Data.Model.Story>(PlayingStoryNo);
        if (story == null)
        {
            var asked = new ResponseHandling<StoryStart.Response>();
            StoryStart.Request.Fetch(asked, PlayingStoryNo);
            yield return Delay.Until(() => asked.IsOver);
            story = asked is { HasSucceeded: true, Response: { } answer } ? answer.Get(ApiResponse.Stories).FirstOrDefault() : null;
        }
        if (story is not { speaks.Count: > 0 })
        {
            FinishDemo();
            yield break;
        }
        playingBgmInfo = SoundPlayer.GetPlayingBGMInfo();
        SoundPlayer.StopBGM();
        yield return Executor!.SetupScenarioWithDataModel(story);
        Executor.Director.OnCompleted += () => NowLoading.Instance!.StartLoadingAfterFade(FinishDemo);
        Executor.IsVisible = true;
        Executor.Play();
        yield return Delay.Seconds(CoveredSeconds);
        NowLoading.Instance!.EndLoading();
    }

    void FinishDemo()
    {
        Executor!.Destroy();
        Executor = null;
        if (!playingBgmInfo.IsNone)
            SoundPlayer.PlayBGM(playingBgmInfo.Id, isLoop: playingBgmInfo.IsLoop);
        actionOnFinished?.Invoke(this);
    }
}
