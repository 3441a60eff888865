namespace Game.UI.Screens.Quests;

/// <summary>Events, or training, by their kind. What was played too often, or is over, can be opened again with keys.</summary>
public sealed partial class QuestEventDungeonSelectCanvas : QuestEventPage
{
    /// <summary>Where tabs stand, by how many there are.</summary>
    static readonly float[][] TabPlaces = [[], [0], [120, -120], [90, -90, 0]];

    const float NewsSeconds = 2;

    readonly GuideVoice guide = new();
    List<(Event Event, EventDungeon Dungeon)> shown = [];
    QuestPlayCountIncreaseCanvas? window;

    public Text HeaderTitle = null!;
    public InfiniteScrollCustom Scroll = null!;
    public MessengerPebbet Empty = null!;

    /// <summary>One for each division that the page shows, in their order.</summary>
    public List<Toggle> TabList = [];

    public List<Text> TabTitleList = [];

    /// <summary>What the divisions are called, by their number.</summary>
    public List<string> DivisionNames = [];

    static DungeonSetting Opened => Selection.DungeonCanvasSetting ??=
        new DungeonSetting(DungeonSetting.FindMode(Selection.Event.Event?.GetDisplayDivision() ?? Event.DisplayDivision.Event));

    static int Tab => Selection.LoadDungeonCanvasTabNumOrDefault(Opened) is var tab && tab >= 0 && tab < Opened.DivisionList.Count ? tab : 0;

    protected override void ShowEvents()
    {
        Selection.Event.Stage = null;
        HeaderTitle.Value = Opened.HeaderTitle;
        ShowTabs();
        Reload();
        if (window != null && window.IsOpen)
            window.Show();
    }

    public override IEnumerator? DidShow()
    {
        guide.Say(SorrelVoiceId.IN_SP_QUEST);
        return base.DidShow();
    }

    public override void EndScene() => guide.Stop();

    protected override void Start() => Scroll.Bind<QuestEventDungeonSelectItem>((index, row) =>
    {
        var (game, dungeon) = shown[index];
        row.Setup(game, dungeon, PlaysLeft(game), () => Enter(game, dungeon), () => StartRoutine(OpenAgain(game)));
    });

    static int PlaysLeft(Event game) => Selection.GetEventStageRemainderNum(game, Quests.MakeAllList<MemberEventStage>());

    void ShowTabs()
    {
        var tabs = Opened.DivisionList;
        var places = TabPlaces[tabs.Count(division => division != Event.DisplayDivision.NotDisplay)];
        for (var i = 0; i < TabList.Count; i++)
        {
            var (number, toggle) = (i, TabList[i]);
            toggle.Changed.Clear();
            toggle.Node.Active = tabs[i] != Event.DisplayDivision.NotDisplay;
            if (!toggle.Node.Active)
                continue;
            TabTitleList[i].Value = DivisionNames[(int)tabs[i]];
            toggle.Node.AddRect().Anchored = new Vector2(places[i], 0);
            toggle.IsOn = i == Tab;
            toggle.SetToggleOnClick(() => Choose(toggle, number));
        }
    }

    void Choose(Toggle toggle, int number)
    {
        if (!toggle.IsOn || number == Tab)
            return;
        Selection.RegisterDungeonCanvasTabNum(number, Opened);
        Reload();
    }

    void Reload()
    {
        shown = [.. from game in Quests.MakeEventListByDisplayDivision([Opened.DivisionList[Tab]])
                    let dungeon = Quests.SelectById<EventDungeon>(game.m_event_dungeon_id)
                    where dungeon?.CanSelect() == true
                    orderby dungeon.sort, Ids.Number(game.id)
                    select (game, dungeon)];
        Scroll.Count = shown.Count;
        Scroll.Reload();
        Empty.SetVisible(shown.Count == 0);
    }

    static void Enter(Event game, EventDungeon dungeon)
    {
        (Selection.Event.Event, Selection.Event.Dungeon) = (game, dungeon);
        Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.QuestEventStageSelection);
    }

    IEnumerator OpenAgain(Event game)
    {
        yield return window = QuestPlayCountIncreaseCanvas.Open(game);
        if (!window.HasIncreased)
            yield break;
        QuestProgressMapper.MapAll();
        Reload();
        AutoDestroyWindow.Create(
            $"{TextManager.Get(TextId.QUEST_PLAY_COUNT_INC_DONE)}\n{TextManager.GetFormat(TextId.BATTLE_RESULT_RETRY_REMAINDER, PlaysLeft(game))}", NewsSeconds);
    }
}
