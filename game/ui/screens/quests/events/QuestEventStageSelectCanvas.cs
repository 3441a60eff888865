namespace Game.UI.Screens.Quests;

/// <summary>The stages of an event, under the time that is left; what one collected there is exchanged below.</summary>
public sealed class QuestEventStageSelectCanvas : QuestEventPage
{
    List<EventStage> stages = [];

    public Text HeaderTitle = null!;
    public InfiniteScrollCustom Scroll = null!;
    public SceneNode RemainderBG = null!;
    public Countdown RemainderTime = null!;
    public Button EventInfoButton = null!;
    public EventExchange EventExchangeButton = null!;

    static Event Chosen => Selection.Event.Event!;

    static bool IsOver => Chosen.IsLimited() && TimeComputer.IsOverTargetNow(Chosen.GetEndDate());

    protected override void ShowEvents()
    {
        var dungeon = Selection.Event.Dungeon!;
        HeaderTitle.Value = dungeon.name;
        stages = [.. Quests.MakeEventStageListByDungeon(dungeon).OrderBy(stage => stage.no).ThenBy(stage => stage.sort)];
        Quests.MakeCampaignHandler().AssignToEventStage(stages, dungeon);
        EventInfoButton.Node.Active = Chosen.info_url != "";
        EventExchangeButton.Setup(Chosen);
        RunTime();
        Reload();
    }

    protected override void Start()
    {
        Scroll.Bind<QuestEventStageSelectItem>((index, row) => row.Setup(stages[index], IsOver, Enter, PlayStory));
        EventInfoButton.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(Chosen.name, Chosen.info_url));
    }

    void Reload()
    {
        Scroll.Count = stages.Count;
        Scroll.Reload();
        Scroll.ScrollTo(Math.Max(0, stages.FindLastIndex(stage => stage.CanSelect() && !IsOver)));
    }

    void RunTime()
    {
        RemainderBG.Active = Chosen.IsLimited();
        RemainderTime.Stop();
        if (!Chosen.IsLimited())
            return;
        var plays = Selection.GetEventStageRemainderNum(Chosen, Quests.MakeAllList<MemberEventStage>());
        RemainderTime.RunTo(Chosen.GetEndDate(), whenOver: Reload, frame: left =>
            plays < 0 ? left : $"{TextManager.GetFormat(TextId.BATTLE_RESULT_RETRY_REMAINDER, plays)} {left}");
    }

    static void Enter(EventStage stage)
    {
        Selection.Event.Stage = stage;
        Selection.SetCategoryToEvent();
        Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.QuestDeckSelection);
    }
}
