/*
 * Loads the arena from the server and shows the player's standing, the selected rank and its
 * opponents. StartScene loads, or redraws what is already known; DidShow then starts Welcome,
 * which tells the news, or leaves if the load has failed. Load fills told and the shared Arena
 * before Show draws from both. In the WAIT state Welcome shows a popup and moves on to the quest
 * selection; in the CLOSED state a countdown runs Open, which loads and welcomes again.
 */
using Game.UI.Screens.Decks;
using static Game.UI.Kit.ChangeScenePrefabController;
using Arenaj = Game.Net.Api.Arenaj;

namespace Game.UI.Screens.Arena;

/// <summary>The arena: how the player stands, and the ten opponents of the rank that is looked at.</summary>
public sealed class ArenaEntranceListController : ArenaPage
{
    const string None = "-";

    /// <summary>
    /// Begun with each successful load. Once it is over, StartScene asks the server again.
    /// </summary>
    readonly ServerDay day = new();
    /// <summary>
    /// From the last successful answer; null before the first one and after a failed load. State
    /// and IsOpen dereference it, so they may be read only while it is set.
    /// </summary>
    Arenaj.Index.Extra? told;

    public InfiniteScrollCustom infiniteScroll = null!;
    public Button RankSelectButton = null!;
    public Button RankingButton = null!;
    public Button AchievementButton = null!;
    public Button EventDetailButton = null!;
    public Button RankChangePlus = null!;
    public Button RankChangeMinus = null!;
    public Button AceSelectButton = null!;
    public ArenaRankingIcon RankingIcon = null!;
    public ArenaHonorController Honor = null!;
    public Text WinCount = null!;
    public Text StarCount = null!;
    public Text CurrentRankText = null!;
    public Image CurrentRankImage = null!;
    public Countdown ArenaRemainTimeText = null!;
    public SceneNode ArenaRemainTime = null!;
    public SceneNode RankBandObject = null!;
    public SceneNode ArenaClosedObject = null!;

    /// <summary>When the next arena begins.</summary>
    public Countdown OpensText = null!;

    public Text PageTitle = null!;

    public enum ArenaState
    {
        CLOSED,
        OPEN,

        /// <summary>It is over, and its results are being counted.</summary>
        WAIT,
    }

    ArenaState State => (ArenaState)told!.arena_state;

    bool IsOpen => State == ArenaState.OPEN;

    /// <summary>
    /// Sorted anew at each read, and empty if the selected rank is not found. The rows index into
    /// it, so Show has to set the scroll's count again whenever the rank or its opponents change.
    /// </summary>
    static List<ArenaData.DEFENDER_INFO> Opponents => [.. (Arena.GetRankInfo()?.DefenderInfos ?? []).OrderBy(info => info.Defender.no)];

    /// <summary>Whoever comes back finds all as it was. But each day everybody has fought on, and arenas begin and end.</summary>
    protected override IEnumerator? StartScene()
    {
        // A null here means a first visit or a load that failed, so a failure is tried again on
        // the next visit.
        if (told == null || day.IsOver)
            return Load();
        Show(keepPosition: true);
        return null;
    }

    public override IEnumerator? DidShow()
    {
        // Runs on its own, so the music that the base starts need not wait until the news windows
        // are closed.
        StartRoutine(Welcome());
        return base.DidShow();
    }

    protected override void Start()
    {
        infiniteScroll.Bind<ArenaEntrancePanelController>((index, panel) => panel.Show(Opponents[index], Arena.ArenaAceFlg));
        RankSelectButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.ArenaRankSelectList));
        RankingButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.ArenaRanking));
        AchievementButton.SetButtonOnClick(() => Pages.ChangeScene(ScenePrefab.ArenaAchievement));
        EventDetailButton.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.ARENA_BUTTON_DETAIL), Arena.EventUrl));
        RankChangePlus.SetButtonOnClick(() => ChangeRank(1));
        RankChangeMinus.SetButtonOnClick(() => ChangeRank(-1));
        AceSelectButton.SetButtonOnClick(ChooseAce);
    }

    IEnumerator Load()
    {
        yield return Connection.Ask<Arenaj.Index.Response>(answer => Arenaj.Index.Request.Fetch(answer, $"{Arena.ArenaID}", again: true), out var asked, Refusals);
        // Dropped once the request is over and set again only on success. Welcome takes the null
        // as its sign to leave.
        told = null;
        if (!asked.HasSucceeded)
            yield break;
        day.Begin();
        told = asked.Response!.extra;
        Home.Follow(asked.Response);
        Arena.Follow(asked.Response);
        Arena.EventUrl = asked.Response.arena_info_url;
        ArenaRankSelectListController.LoadArenaSelectingRank();
        // The saved rank can lie above what is open now. With OpenRank 3 and a saved rank of 5,
        // the choice goes back to RANK_BEGINNER, and that is saved over the 5.
        if (Arena.OpenRank < (int)Arena.CurrentSelectingRank)
            ArenaRankSelectListController.SaveArenaSelectingRank((int)ArenaData.ArenaRankID.RANK_BEGINNER);
        Show(keepPosition: false);
    }

    /// <summary>Whoever got no answer goes back: the next visit asks again.</summary>
    IEnumerator Welcome()
    {
        if (told == null)
        {
            yield return Leave();
            yield break;
        }
        // Tell empties the lists inside told, so coming back without a new load does not show the
        // same news twice.
        yield return ArenaNews.Tell(told);
        if (State != ArenaState.WAIT)
        {
            yield return SubTutorialPlayer.PlayIfNeeded(TutorialTipsCanvas.Category.Arena);
            yield break;
        }
        yield return ArenaEntrancePopupController.Open(told.waiting_arena_name, told.waiting_arena_result);
        Pages.ChangeToQuestCategorySelection();
    }

    /// <summary>The gates open before whoever has waited for them.</summary>
    IEnumerator Open()
    {
        yield return Delay.RealSeconds(1);
        // The player may have gone to another page during that second. Then nothing is loaded and
        // no window opens over the other page.
        if (Pages.NowSceneObject != this)
            yield break;
        yield return Load();
        yield return Welcome();
    }

    void Show(bool keepPosition)
    {
        PageTitle.Value = Arena.ArenaTitle;
        Honor.Reload();
        ShowStanding();
        ShowRank();
        ArenaRemainTime.Active = IsOpen;
        if (IsOpen)
            ArenaRemainTimeText.RunTo(Arena.ArenaLimit);
        EventDetailButton.Node.Active = Arena.EventUrl != "";
        RankSelectButton.Interactable = IsOpen;
        ArenaClosedObject.Active = State == ArenaState.CLOSED;
        // When this countdown ends, Open fetches the arena again; the state changes only through
        // that new answer, not by the clock here.
        if (State == ArenaState.CLOSED)
            OpensText.RunTo(Arena.ArenaStart, TimeWords.WorldBoss, () => StartRoutine(Open()), left => TextManager.GetFormat(TextId.WORLDBOSS_INTERVAL_TIME_TEXT, left));
        AceSelectButton.Node.Active = Arena.ArenaAceFlg;
        // Arena may still hold opponents while it is not open, so the count is forced to 0 instead
        // of relying on an empty list.
        infiniteScroll.Count = IsOpen ? Opponents.Count : 0;
        infiniteScroll.Reload(keepPosition);
    }

    void ShowStanding()
    {
        // A place needs points as well as a ranking above zero. With 0 points the icon gets 0 as
        // points but -1 for ranking and picture; outside an open arena it gets -1 for all three.
        var hasPlace = IsOpen && Arena is { MyPoint: > 0, MyRanking: > 0 };
        RankingIcon.SetPoint(IsOpen ? Arena.MyPoint : -1);
        RankingIcon.SetRanking(hasPlace ? Arena.MyRanking : -1, hasPlace ? Arena.MyRankingPicId : -1);
        WinCount.Value = IsOpen
            ? TextManager.GetFormat(TextId.ARENA_WIN_COUNT, Arena.GetWinCountAllRank(), Arena.GetDefenderCountAllRank(), Arena.MyWin, Arena.MyLose)
            : TextManager.GetFormat(TextId.ARENA_WIN_COUNT, None, None, None, None);
        StarCount.Value = IsOpen
            ? TextManager.GetFormat(TextId.ARENA_SCORE_STAR_COUNT, Arena.StarCount, Arena.StarMax)
            : TextManager.GetFormat(TextId.ARENA_SCORE_STAR_COUNT, None, None);
    }

    void ShowRank()
    {
        RankBandObject.Active = IsOpen;
        // Text, emblem and arrows keep their last values if the selected rank is not found.
        if (Arena.GetRankInfo() is not { } info)
            return;
        CurrentRankText.Value = TextManager.GetFormat(TextId.ARENA_RANK_BAR, info.Rank.name, info.GetWinCount());
        CurrentRankImage.Sprite = ArenaSprites.OfRank(info.RankNo);
        // The arrows keep the choice between 1 and OpenRank. With OpenRank 4, rank 1 shows only
        // plus, rank 4 only minus, and ranks 2 and 3 show both.
        RankChangeMinus.Node.Active = info.RankNo > 1;
        RankChangePlus.Node.Active = info.RankNo < Arena.OpenRank;
    }

    /// <summary>
    /// Adds way, 1 or -1, without checking the range, and relies on ShowRank to hide the arrow that
    /// would lead out of it. The opponents of all loaded ranks are in Arena, so a redraw is enough
    /// and the server is not asked.
    /// </summary>
    void ChangeRank(int way)
    {
        ArenaRankSelectListController.SaveArenaSelectingRank((int)Arena.CurrentSelectingRank + way);
        Show(keepPosition: false);
    }

    /// <summary>Between two arenas there is time to think about the first party's ace.</summary>
    static void ChooseAce()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        // Taking the first entry presupposes that the player has at least one deck.
        AceSelectWindow.Open(DeckData.CreateListByMember(mine.GetAll<MemberDeck>().Values, FormationData.CreateListFromDB(mine))[0]);
    }
}
