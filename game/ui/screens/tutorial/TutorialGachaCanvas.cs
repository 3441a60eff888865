/*
 * Shows the first lottery and lets the player draw until they accept the result. Play fetches the
 * texts, creates and fills the screen, then waits for the screen itself, which is done once Decide
 * has set isDone. The buttons start Draw or Decide; Draw hands the units to a
 * GachaProductionManager, which calls Offer when the result is shown. ShiftPhaseTo decides what is
 * visible, and End closes the show.
 */
using Game.Net.Api.Tutoj;
using Game.UI.Screens.Lottery.Show;

namespace Game.UI.Screens.Tutorial;

/// <summary>The first lottery. It can be drawn again and again, until the player is content with whoever has answered.</summary>
public sealed class TutorialGachaCanvas : BaseCanvas, IPending
{
    const string TemplatePath = "UI/Tutorial/Prefabs/TutorialGachaCanvas", GroundPath = "UI/Gacha/Textures/gacha_bg";
    const string BannerPath = "UI/tutorial/textures/gacha/{0}", UsualBanner = "banner_20191024";

    /// <summary>Of game time: first the picture, then what stands on it; and for the last words.</summary>
    const double CoveredSeconds = 0.5, LastWordsSeconds = 3;

    readonly GuideVoice guide = new();
    /// <summary>
    /// Null before the first successful draw and after End. Further draws in between use the same
    /// show.
    /// </summary>
    GachaProductionManager? show;
    bool isDone;

    public Image BannerImage = null!;
    public Button PlayButton = null!, RetryButton = null!, DecisionButton = null!;
    public Text PlayButtonText = null!, DescriptionText = null!;
    public SceneNode ButtonsObj = null!, DescriptionObj = null!, SerifIntro = null!, SerifPlaying = null!, SerifFinish = null!;

    enum Phase
    {
        Intro,
        Playing,
        Finish,
    }

    bool IPending.IsDone => isDone;

    /// <summary>Who knows the game comes home from here.</summary>
    public static IEnumerator Play(Image background)
    {
        yield return MainTutorialCanvas.Ask<GachaNum.Response>(GachaNum.Request.Fetch, out var told);
        var screen = Template.Create<TutorialGachaCanvas>(TemplatePath);
        // Waited for while the screen is still covered, so that the banner and the texts are in
        // place when it opens.
        yield return screen.Fill(told.Response!.extra);
        background.Sprite = Live.Resources.Load<Sprite>(GroundPath);
        SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.GACHA);
        yield return Delay.Seconds(CoveredSeconds);
        NowLoading.Instance!.EndLoading();
        screen.guide.Say(SorrelVoiceId.BEFORE_FIRST_LOTTERY);
        yield return screen;
        // Whom the player has chosen stay, even if the game ends during the last words.
        yield return MainTutorialCanvas.MoveTo(
            MemberAchievement.Instance.ShouldSkipBeginningTutorial() ? MainTutorial.StepOnFinish : MainTutorial.StepOnThirdBattle, out _);
        yield return Delay.Seconds(LastWordsSeconds);
        yield return NowLoading.Instance!.Cover();
        // Destroyed only behind the cover, because the last words stand on this screen.
        screen.Node.Destroy();
    }

    protected override void Start()
    {
        PlayButton.SetButtonOnClick(() => StartRoutine(Draw()));
        RetryButton.SetButtonOnClick(() => StartRoutine(Draw()));
        DecisionButton.SetButtonOnClick(() => StartRoutine(Decide()));
    }

    IEnumerator Fill(TutorialResponse.Extra told)
    {
        DescriptionText.Value = told.banner_text;
        DescriptionText.Enabled = told.banner_text != "";
        PlayButtonText.Value = TextManager.GetFormat(TextId.TUTORIAL_GACHA_BUTTON, told.gacha_num);
        // Inactive objects are searched too, since the phase is set only afterwards and some of
        // these may be hidden.
        foreach (var (place, words) in new[] { (SerifIntro, told.serif_intro), (SerifPlaying, told.serif_playing), (SerifFinish, told.serif_finish) })
            place.GetInTree<Text>(includeInactive: true)!.Value = words;
        ShiftPhaseTo(Phase.Intro);

        var banner = ResourceLoader.Instance!.LoadRequest<Sprite>(string.Format(BannerPath, told.banner == "" ? UsualBanner : told.banner), isLoadAssetBundle: true);
        yield return banner;
        BannerImage.Sprite = banner.Get<Sprite>();
        // Without a picture the banner is hidden, not left as an empty image.
        BannerImage.Node.Active = BannerImage.Sprite != null;
    }

    IEnumerator Draw()
    {
        yield return Connection.Wait<Gacha.Response>(Gacha.Request.Fetch, out var drawn);
        // A failed request and an answer without a newcomer end alike: an earlier show is closed
        // and the play button comes back for another try.
        if (drawn is not { HasSucceeded: true, Response: { } answer } || answer.Get(ApiResponse.PreMembers).FirstOrDefault() is not { } newcomer)
        {
            End(Phase.Intro);
            yield break;
        }
        if (show == null)
            show = GachaProductionManager.Create(ButtonsObj);
        // Marks each unit as new, without a look at earlier draws.
        show.PlayProduction(newcomer.MakeUnitIdList().ConvertAll(static unit => new GachaResults { m_card_id = unit, is_new = 1 }),
            showedResult: Offer, isTutorial: true);
    }

    /// <summary>
    /// Retry and decision appear only here, once the show has presented its result.
    /// </summary>
    void Offer()
    {
        ShiftPhaseTo(Phase.Playing);
        guide.Say(SorrelVoiceId.AFTER_FIRST_LOTTERY);
    }

    IEnumerator Decide()
    {
        // The phase changes at once; what is waited for is the closing show. Only then is isDone
        // set, which lets Play go on.
        yield return End(Phase.Finish);
        guide.Say(SorrelVoiceId.WELCOME);
        isDone = true;
    }

    /// <summary>Nobody waits for a show that isn't there.</summary>
    GachaProductionManager? End(Phase phase)
    {
        // Held in a local, because the field is cleared while the caller may still wait for the
        // show.
        var ending = show;
        ending?.EndProduction();
        show = null;
        ShiftPhaseTo(phase);
        return ending;
    }

    /// <summary>
    /// Each object belongs to one phase, so a single call shows what is needed and hides the rest.
    /// </summary>
    void ShiftPhaseTo(Phase phase)
    {
        DescriptionObj.Active = PlayButton.Node.Active = SerifIntro.Active = phase == Phase.Intro;
        RetryButton.Node.Active = DecisionButton.Node.Active = SerifPlaying.Active = phase == Phase.Playing;
        SerifFinish.Active = phase == Phase.Finish;
    }
}
