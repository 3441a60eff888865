using Game.Chara;
using Game.Chara.Skel;
using Game.Data.DataGroup;
using Game.Data.Model;
using Game.Network;
using Game.Network.Api;
using Game.Network.Api.Explorationj;
using Game.UI.Extensions;
using Korvid;
using static Game.UI.ChangeScenePrefabController;

namespace Game.UI;

/// <summary>The long way down below the tower: how far the party is, when it goes on, and who goes.</summary>
public sealed class ExplorationPage : BasePagePrefab
{
    const long Raven = 6006012;
    const float RavenSize = 0.6f, RunSpeed = 1.5f;

    static readonly (int Floors, int Price)[] Skips = [(5, 100), (11, 200), (20, 300)];

    /// <summary>A server whose clock is behind isn't asked again and again.</summary>
    static readonly TimeSpan BetweenQuestions = TimeSpan.FromMinutes(1);

    static readonly Dictionary<int, TextId> Refusals = new() { [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ITEMLIST_USE_ERROR_ITEM_INSUFFICIENT };

    List<DeckData> decks = [];
    List<ExplorationResult> found = [];
    Exploration? now;
    CharaImage? raven;
    Routine? work;
    DateTime lastAsked;
    int shownMinute;

    public Text WorldNameText = null!;
    public Text RecordText = null!;
    public Text UpdateTimeText = null!;
    public Text HintText = null!;
    public SceneNode HintObj = null!;
    public Button HintButton = null!;
    public Button RankingButton = null!;
    public Button StartButton = null!;
    public Text StartButtonText = null!;
    public Button DeckOrganizationButton = null!;
    public List<ExplorationSkipButton> SkipButtons = [];
    public List<CharStatusIcon> m_iconList = [];
    public SceneNode PebetSkelParent = null!;
    public WrapPager Party = null!;
    public CardTaps Taps = null!;
    public LampRow LampPos = null!;

    /// <summary>The way down, which passes by while the raven runs.</summary>
    public ClipPlayer Strip = null!;

    public Animator StartEffObj = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    bool IsRunning => now?.starting == 1;

    DeckData Shown => decks[Party.Page];

    /// <summary>The party that explores, or has done so last.</summary>
    int Explorers => Math.Max(0, decks.FindIndex(deck => deck.GetDeckNo() == now?.deck_no));

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ADVANCED);
        decks = DeckData.CreateListByMember(Mine.GetAll<MemberDeck>().Values, FormationData.CreateListFromDB(Mine));
        yield return BringRaven();
        var isFirst = now == null;
        yield return Ask();
        // Whoever comes back from a party's own page still sees that party.
        Party.Setup(decks.Count, isFirst ? Explorers : Party.Page, _ => Show());
        LampPos.Count = decks.Count;
        Show();
    }

    public override IEnumerator? DidShow()
    {
        Begin(Welcome());
        return null;
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        HintButton.SetButtonOnClick(() => HintObj.Active = !HintObj.Active);
        RankingButton.SetButtonOnClick(() => Begin(RecordRankingWindow.Show()));
        StartButton.SetButtonOnClick(() => Begin(IsRunning ? ChangeParty() : SetOut()));
        DeckOrganizationButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.DeckCustom, given: Shown));
        for (var i = 0; i < SkipButtons.Count; i++)
        {
            var (floors, price) = Skips[i];
            SkipButtons[i].SetSkipInfo(floors, price, () => Begin(Skip(floors, price)));
        }
        LampPos.Tapped.Add(page => Party.Turn(page - Party.Page));
        Taps.Tapped.Add(OnTap);
    }

    protected override void FrameStep()
    {
        if (!IsRunning || work is { IsDone: false } || Pages.NowSceneObject != this)
            return;
        var clock = ServerSyncTime.Instance!;
        var time = clock.DateTimeNow;
        var left = now!.base_date_time.ToFormattedTime().AddHours(ExplorationTime.HoursBetween) - time;
        if (clock.HasSlept || left < TimeSpan.Zero && time - lastAsked > BetweenQuestions)
            Begin(GoOn());
        left = left < TimeSpan.Zero ? ExplorationTime.Delivery : left + ExplorationTime.Delivery;
        if ((int)left.TotalMinutes == shownMinute)
            return;
        shownMinute = (int)left.TotalMinutes;
        UpdateTimeText.Value = ExplorationTime.Write(left, TextId.EXPLORATION_UPDATE_TIME_H_MM, TextId.EXPLORATION_UPDATE_TIME_MM);
    }

    /// <summary>One thing after the other: what comes in the middle of something waits for the next look at the clock.</summary>
    void Begin(IEnumerator steps)
    {
        if (work is not { IsDone: false })
            work = StartRoutine(steps);
    }

    IEnumerator Welcome()
    {
        yield return SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.Exploration);
        yield return Tell();
    }

    IEnumerator GoOn()
    {
        yield return Ask();
        Show();
        yield return Tell();
    }

    IEnumerator Ask()
    {
        lastAsked = ServerSyncTime.Instance!.DateTimeNow;
        yield return Connection.Ask<Network.Api.Explorationj.Index.Response>(Network.Api.Explorationj.Index.Request.Fetch, out var asked);
        Take(asked);
    }

    /// <summary>The party that is shown explores from now on.</summary>
    IEnumerator ChangeParty()
    {
        yield return Connection.Ask<Network.Api.Explorationj.Party.Response>(
            answer => Network.Api.Explorationj.Party.Request.Fetch(answer, Shown.GetDeckNo()), out var changed, Refusals);
        Take(changed);
        Show();
    }

    IEnumerator SetOut()
    {
        yield return ChangeParty();
        yield return Forward(floors: 0);
        if (!IsRunning)
            yield break;
        StartEffObj.Node.Active = true;
        StartEffObj.Play("Start");
        yield return null;
        yield return Delay.Until(() => StartEffObj.Played() >= 1);
        StartEffObj.Node.Active = false;
    }

    IEnumerator Skip(int floors, int price)
    {
        var question = SkipMessageDialogCanvas.Open(floors, price);
        yield return question;
        if (question.IsAccepted)
            yield return Forward(floors);
    }

    IEnumerator Forward(int floors)
    {
        yield return Connection.Ask<Forward.Response>(
            answer => Network.Api.Explorationj.Forward.Request.Fetch(answer, Shown.GetDeckNo(), floors), out var gone, Refusals);
        Take(gone);
        Show();
        yield return Tell(bonuses: floors);
    }

    void Take<T>(ResponseHandling<T> asked) where T : ExplorationResponse
    {
        if (!asked.HasSucceeded)
            return;
        Storage.Follow(asked.Response!);
        now = asked.Response!.Get(ExplorationResponse.Explorations).FirstOrDefault() ?? now;
        found = asked.Response.Get(ExplorationResponse.Results);
        // Home shows when they go on.
        HomeAPIChecker.Instance!.InitializeLastAPITime();
    }

    /// <param name="bonuses">How many of the last floors were paid for.</param>
    IEnumerator Tell(int bonuses = 0)
    {
        // They go one floor at a time, so the first one they tell of was the next.
        if (found is [var first, ..])
            yield return ExplorationResultWindow.Open(found, decks[Explorers].GetDeckMember(0), from: first.floor_no - 1, bonuses);
        found = [];
    }

    IEnumerator BringRaven()
    {
        if (raven != null || DataBaseManagerUtility.GetData<Unit>(Raven) == null)
            yield break;
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(Raven);
        yield return Delay.Until(() => figures.IsLoadEnd);
        raven = CharaImage.Create(Raven, PebetSkelParent);
        raven.Transform.LocalScale = new Vector3(RavenSize, RavenSize, 1);
    }

    void Show()
    {
        WorldNameText.Value = TextManager.GetFormat(TextId.EXPLORATION_NAME, now?.floor_no ?? 0);
        RecordText.Value = TextManager.GetFormat(TextId.EXPLORATION_MY_RECORD, now?.floor_record ?? 0);
        HintText.Value = now?.hint ?? "";
        StartButtonText.Value = TextManager.Get(IsRunning ? TextId.EXPLORATION_CHANGE_DECK : TextId.QUEST_DECK_SELECT_START_QUEST);
        // An empty party goes nowhere, for diamonds neither.
        var canGo = Shown.GetDeckMember(0) != null;
        StartButton.Interactable = now != null && canGo && !(IsRunning && Party.Page == Explorers);
        foreach (var skip in SkipButtons)
            skip.button.Interactable = IsRunning && canGo;
        shownMinute = -1;
        if (!IsRunning)
            UpdateTimeText.Value = TextManager.GetFormat(TextId.EXPLORATION_UPDATE_TIME_NO_START, ExplorationTime.HoursBetween);
        for (var i = 0; i < m_iconList.Count; i++)
            m_iconList[i].SetData(i, Shown.GetDeckMember(i));
        LampPos.Light(Party.Page);
        Run();
    }

    void Run()
    {
        if (raven != null)
            raven.PlayMotion(IsRunning ? MotionDataBase.GetData(Motion.Id.RUN) with { TimeScale = RunSpeed } : MotionDataBase.GetData(Motion.Id.IDLING));
        if (!IsRunning)
            Strip.Stop();
        else if (!Strip.IsPlaying)
            Strip.Play();
    }

    void OnTap(PointerEvent pointer)
    {
        if (m_iconList.Find(card => card.IsCharaData() && CardTaps.Hits(pointer, card.Node)) is not { } card)
            return;
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        Pages.ChangeScene(ScenePrefab.CharDetaill, given: card.CharaData);
    }
}
