namespace Game.Data;

/// <summary>The quest that the player is choosing, carried from page to page.</summary>
public sealed class QuestSelectionData
{
    const int StoryCategory = 1;
    const int EventCategory = 2;

    public StorySelection Story { get; } = new();

    public EventSelection Event { get; } = new();

    public int Category { get; set; } = StoryCategory;

    /// <summary>Which of the two event dungeon pages is open, if one is.</summary>
    public DungeonSetting? DungeonCanvasSetting { get; set; }

    StageState? Selected => IsSelectingEvent() ? Event.Stage : Story.Stage;

    public void SetCategoryToStory() => Category = StoryCategory;

    public void SetCategoryToEvent() => Category = EventCategory;

    public bool IsSelectingEvent() => Category == EventCategory;

    /// <summary>"" without a stage.</summary>
    public string GetStageId() => (IsSelectingEvent() ? Event.Stage?.id : Story.Stage?.id) ?? "";

    public StageInfo MakeStageInfo() => Selected is not { } stage ? default : new StageInfo(
        (IsSelectingEvent() ? Event.Stage?.name : Story.Stage?.name) ?? "",
        stage is Stage story && story.IsFreeAp(),
        stage.GetOriginAp(),
        stage.GetCampaignAp(),
        stage.IsOpenedApCampaign());

    /// <summary>Whether the stage's battle may be skipped at all.</summary>
    public bool IsBattleSkip() => (IsSelectingEvent() ? Event.Stage?.is_skip : Story.Stage?.is_skip) > 0;

    /// <summary>Whether the player may skip it.</summary>
    public bool CheckBattleSkip() => DatabaseUser.CreateAsMyAccount()
        .Find<MemberSkipStage>(skip => skip.category == Category && skip.stage_id == GetStageId()) != null;

    /// <summary>How often an event may still be played, -1 for any number of times.</summary>
    public int GetEventStageRemainderNum(Event? current, List<MemberEventStage>? progresses) =>
        current?.IsLimitedCountOfPlaying() != true || progresses == null
            ? -1
            : progresses.Find(progress => progress.m_event_id == current.id)?.GetRemainingPlayCount() ?? current.num;

    /// <summary>The elements that may enter the event stage; none for all.</summary>
    public List<int> GetEventStageAttributes()
    {
        if (Event.Stage is not { entry_attributes: not "" and var text })
            return [];
        var elements = text.Split(',').Select(element => (int)Ids.Number(element)).ToList();
        elements.Remove(0);
        return elements;
    }

    /// <summary>Has the event dungeon page open with the tab of a division.</summary>
    public void SetupDungeonCanvasTabNum(Event.DisplayDivision division) => SpQuestTabNumData.RegisterTabNum(
        DungeonSetting.ConvertDivisionToTabNumber(division), DungeonSetting.FindMode(division));

    public void RegisterDungeonCanvasTabNum(int number, DungeonSetting setting) =>
        SpQuestTabNumData.RegisterTabNum(number, setting.Mode);

    public int LoadDungeonCanvasTabNumOrDefault(DungeonSetting setting) => SpQuestTabNumData.FindTabNum(setting.Mode);

    public sealed class StorySelection
    {
        public QuestChapter? Chapter { get; set; }

        public QuestEpisode? Episode { get; set; }

        public Stage? Stage { get; set; }
    }

    public sealed class EventSelection
    {
        public Event? Event { get; set; }

        public EventDungeon? Dungeon { get; set; }

        public EventStage? Stage { get; set; }
    }

    /// <summary>What the deck page tells of the stage.</summary>
    public readonly record struct StageInfo(string Name, bool IsFree, int Ap, int CampaignAp, bool IsAppliedApCampaign)
    {
        /// <summary>Not 0 for a free stage: whoever asks looks at that first.</summary>
        public int UseAp => IsAppliedApCampaign ? CampaignAp : Ap;
    }
}
