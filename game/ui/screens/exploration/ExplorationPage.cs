/*
 * Shows the expedition and lets the player start it, change its party or pay for floors.
 * Expedition keeps what the server told last; Show redraws the page from it, and Tell opens the
 * results that came with it. StartScene loads the parties and asks the server before the pager is
 * set up, then DidShow begins the welcome. Later steps go through Begin, which runs one routine at
 * a time, while FrameStep watches the clock and asks again when there is news.
 */
using Game.UI.Screens.Units;
using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Exploration;

/// <summary>The long way down below the tower: how far the party is, when it goes on, and who goes.</summary>
public sealed class ExplorationPage : BasePagePrefab
{
    /// <summary>
    /// Matched to SkipButtons by position, so there must be at least as many entries here as
    /// buttons.
    /// </summary>
    static readonly (int Floors, int Price)[] Skips = [(5, 100), (11, 200), (20, 300)];

    readonly Expedition expedition = new();
    List<DeckData> decks = [];
    ExplorationRaven raven = null!;
    /// <summary>
    /// Stays set after the routine has ended, which is why IsDone is tested and not only null.
    /// </summary>
    Routine? work;
    /// <summary>
    /// The whole minutes written last; Show sets it to -1 to have ShowTime write again.
    /// </summary>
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

    /// <summary>
    /// Needs the decks loaded and the pager set up, as StartScene does before it calls Show.
    /// </summary>
    DeckData Shown => decks[Party.Page];

    /// <summary>Where the party is found that explores, or has done so last.</summary>
    int ExplorersPage => Math.Max(0, decks.FindIndex(deck => deck.GetDeckNo() == expedition.Now?.deck_no));

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ADVANCED);
        decks = DeckData.CreateListByMember(Mine.GetAll<MemberDeck>().Values, FormationData.CreateListFromDB(Mine));
        yield return raven.Bring();
        // Must be read before the question, because a successful answer fills Now. If the first
        // question fails, Now stays null and the next visit still counts as the first.
        var isFirst = expedition.Now == null;
        yield return expedition.Ask();
        // Whoever comes back from a party's own page still sees that party.
        Party.Setup(decks.Count, isFirst ? ExplorersPage : Party.Page, _ => Show());
        LampPos.Count = decks.Count;
        Show();
    }

    public override IEnumerator? DidShow()
    {
        Begin(Welcome());
        return null;
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void OnCreated()
    {
        base.OnCreated();
        raven = new ExplorationRaven(PebetSkelParent, Strip);
        HintButton.SetButtonOnClick(() => HintObj.Active = !HintObj.Active);
        RankingButton.SetButtonOnClick(() => Begin(RecordRankingWindow.Show()));
        StartButton.SetButtonOnClick(() => Begin(expedition.IsRunning ? ChangeParty() : SetOut()));
        DeckOrganizationButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.DeckCustom, given: Shown));
        for (var i = 0; i < SkipButtons.Count; i++)
        {
            // Declared inside the loop, so each button's callback keeps its own pair.
            var (floors, price) = Skips[i];
            SkipButtons[i].SetSkipInfo(floors, price, () => Begin(Skip(floors, price)));
        }
        // Turn takes a distance, not a page: a tap on lamp 3 while page 1 is shown turns by 2, a
        // tap on lamp 0 by -1.
        LampPos.Tapped.Add(page => Party.Turn(page - Party.Page));
        Taps.Tapped.Add(OnTap);
    }

    protected override void FrameStep()
    {
        // IsRunning must hold before the clock is read, since HasNews and ShowTime use Now, which
        // is null until the server has answered.
        if (!expedition.IsRunning || work is { IsDone: false } || Pages.NowSceneObject != this)
            return;
        if (expedition.HasNews)
            Begin(GoOn());
        ShowTime();
    }

    /// <summary>One thing after the other: what comes in the middle of something waits for the next look at the clock.</summary>
    void Begin(IEnumerator steps)
    {
        // While a routine is unfinished, new steps are dropped and not queued, so a tap made then
        // has no later effect.
        if (work is not { IsDone: false })
            work = StartRoutine(steps);
    }

    IEnumerator Welcome()
    {
        yield return SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.Exploration);
        // StartScene has already asked the server, so what it found is waiting here to be taken.
        yield return Tell();
    }

    IEnumerator GoOn()
    {
        yield return expedition.Ask();
        Show();
        yield return Tell();
    }

    /// <summary>The party that is shown explores from now on.</summary>
    IEnumerator ChangeParty()
    {
        yield return expedition.ChangeParty(Shown.GetDeckNo());
        Show();
    }

    IEnumerator SetOut()
    {
        yield return ChangeParty();
        yield return Forward(floors: 0);
        // If the server refused, the party is still not running and the start effect is left out.
        if (!expedition.IsRunning)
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
        // Only the number of floors goes to the server; the price serves the button and the
        // question.
        if (question.IsAccepted)
            yield return Forward(floors);
    }

    IEnumerator Forward(int floors)
    {
        yield return expedition.GoForward(Shown.GetDeckNo(), floors);
        Show();
        // With 7 results and 5 paid floors, the last five, at indexes 2 to 6, are marked as
        // bonuses. A plain start passes 0 and marks none.
        yield return Tell(bonuses: floors);
    }

    /// <param name="bonuses">How many of the last floors were paid for.</param>
    IEnumerator Tell(int bonuses = 0)
    {
        // They go one floor at a time, so the first one they tell of was the next.
        if (expedition.TakeFound() is not [var first, ..] found)
            yield break;
        // If the first result is floor 12, the party stood on 11 before. The leader comes from the
        // party that explores, which needn't be the one shown.
        yield return ExplorationResultWindow.Open(found, decks[ExplorersPage].GetDeckMember(0), from: first.floor_no - 1, bonuses);
        // Reported only after the result window has ended. The answer it refers to exists, because
        // results arrive only together with one.
        expedition.Confirm();
    }

    void Show()
    {
        var (now, isRunning) = (expedition.Now, expedition.IsRunning);
        WorldNameText.Value = TextManager.GetFormat(TextId.EXPLORATION_NAME, now?.floor_no ?? 0);
        RecordText.Value = TextManager.GetFormat(TextId.EXPLORATION_MY_RECORD, now?.floor_record ?? 0);
        HintText.Value = now?.hint ?? "";
        StartButtonText.Value = TextManager.Get(isRunning ? TextId.EXPLORATION_CHANGE_DECK : TextId.QUEST_DECK_SELECT_START_QUEST);
        // An empty party goes nowhere, for diamonds neither.
        var canGo = Shown.GetDeckMember(0) != null;
        // Needs an answer from the server, somebody in the first place, and a change to make:
        // while the party on page 2 explores, the button is off on page 2 but on for other parties
        // that aren't empty.
        StartButton.Interactable = now != null && canGo && !(isRunning && Party.Page == ExplorersPage);
        foreach (var skip in SkipButtons)
            skip.button.Interactable = isRunning && canGo;
        shownMinute = -1;
        // Written here because FrameStep doesn't reach ShowTime while nobody explores.
        if (!isRunning)
            UpdateTimeText.Value = TextManager.GetFormat(TextId.EXPLORATION_UPDATE_TIME_NO_START, ExplorationTime.HoursBetween);
        for (var i = 0; i < m_iconList.Count; i++)
            m_iconList[i].SetData(i, Shown.GetDeckMember(i));
        LampPos.Light(Party.Page);
        raven.Run(isRunning);
    }

    void ShowTime()
    {
        var left = expedition.Left;
        // FrameStep comes here again and again, but the text changes only with the whole minute:
        // 125.9 and 125.1 minutes both count as 125.
        if ((int)left.TotalMinutes == shownMinute)
            return;
        shownMinute = (int)left.TotalMinutes;
        UpdateTimeText.Value = ExplorationTime.Write(left, TextId.EXPLORATION_UPDATE_TIME_H_MM, TextId.EXPLORATION_UPDATE_TIME_MM);
    }

    void OnTap(PointerEvent pointer)
    {
        // Empty cards are passed over before the hit test, so the card found has a character to
        // hand to the next page.
        if (m_iconList.Find(card => card.IsCharaData() && CardTaps.Hits(pointer, card.Node)) is not { } card)
            return;
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        Pages.ChangeScene(ScenePrefab.CharDetaill, given: card.CharaData);
    }
}
