namespace Game.Data;

/// <summary>
/// The quests that there are, and how far one player is with them. It keeps no records: what the
/// <see cref="QuestProgressMapper"/> marks on them, everybody sees.
/// </summary>
public sealed class QuestDataStorage(DatabaseUser user)
{
    const long StoryEndStageId = 121240115;

    /// <summary>Events, and the arena, are open to whoever has cleared this stage.</summary>
    const long EventsOpenStageId = 10120115;

    // One reward waits at every fifth star.
    const int StarsPerReward = 5;

    Stage? latestStoryStage;
    int missionClearCount;

    public List<T> MakeAllList<T>() where T : class, IModel => [.. user.GetAll<T>().Values];

    public T? SelectById<T>(string id) where T : class, IModel => user.GetOrNull<T>(id);

    /// <summary>The furthest stage of the story that can be played; to be asked when the progress has been mapped.</summary>
    public Stage? UpdateLatestStoryStage() => latestStoryStage = FindLatest(MakeAllList<Stage>(), stage => stage.id);

    /// <summary>All stars that the player has earned in the story.</summary>
    public int GetMissionClearCount() => missionClearCount;

    public void SetMissionClearCount(int count) => missionClearCount = count;

    public int SumAllMissionCount() => MakeAllList<QuestStageMission>().Count * StarsPerReward;

    /// <summary>The stage with which the story ends; the last one there is while later chapters aren't told yet.</summary>
    public Stage? FindStoryEnd() => SelectById<Stage>($"{StoryEndStageId}") ?? MakeStoryStageList(StoryLine.MainNormal).MaxBy(stage => Ids.Number(stage.id));

    public bool IsClearedStoryEndStage() => FindStoryEnd() is { } end && HasCleared(Ids.Number(end.id));

    public bool IsPlayableEvent() => HasCleared(EventsOpenStageId);

    /// <summary>How far the player is in the main story; null before its first battle.</summary>
    public MemberStage? GetProgressStage() => user.Find<MemberStage>(_ => true);

    public List<QuestChapter> MakeSelectableChapterList() => MakeAllList<QuestChapter>().FindAll(chapter => chapter.CanSelect());

    public List<QuestEpisode> MakeEpisodeListByChapter(QuestChapter chapter) =>
        MakeAllList<QuestEpisode>().FindAll(episode => episode.IsEqualChapter(chapter.id));

    /// <summary>An episode's stages of one difficulty, or of all.</summary>
    public List<Stage> MakeStoryStageListByEpisode(QuestEpisode episode, int? level = null) =>
        MakeAllList<Stage>().FindAll(stage => stage.IsEqualEpisode(episode.id) && (level == null || stage.IsEqualLevel(level.Value)));

    public List<Stage> MakeStoryStageList(StoryLine line) => MakeAllList<Stage>().FindAll(stage => LineOf(stage) == line);

    public Stage? FindNextStoryStageInMainNormal(string stageId) => FindNext(stageId, StoryLine.MainNormal);

    public Stage? FindNextStoryStageInMainHard(string stageId) => FindNext(stageId, StoryLine.MainHard);

    public Stage? FindNextStoryStageInSub(string stageId) => FindNext(stageId, StoryLine.SubNormal, StoryLine.SubHard);

    /// <summary>The events that some tabs show.</summary>
    public List<Event> MakeEventListByDisplayDivision(List<Event.DisplayDivision> divisions) =>
        MakeAllList<Event>().FindAll(one => divisions.Contains(one.GetDisplayDivision()));

    public List<EventStage> MakeEventStageListByDungeon(EventDungeon dungeon) =>
        MakeAllList<EventStage>().FindAll(stage => stage.IsEqualDungeon(dungeon.id));

    /// <summary>The furthest stage of a dungeon that can be played.</summary>
    public EventStage? FindLatestEventStage(EventDungeon dungeon) => FindLatest(MakeEventStageListByDungeon(dungeon), stage => stage.id);

    public QuestCampaignHandler MakeCampaignHandler() => new(MakeAllList<QuestCampaign>());

    // The first day's battles belong to none.
    static StoryLine? LineOf(Stage stage) => (stage.type, stage.lv) switch
    {
        (1, 1) => StoryLine.MainNormal,
        (1, 2) => StoryLine.MainHard,
        (2, 1) => StoryLine.SubNormal,
        (2, 2) => StoryLine.SubHard,
        _ => null,
    };

    static T? FindLatest<T>(List<T> stages, Func<T, string> id) where T : StageState =>
        stages.Where(stage => stage.CanSelect()).MaxBy(stage => Ids.Number(id(stage)));

    Stage? FindNext(string stageId, params StoryLine[] lines) => user.Find<Stage>(stage =>
        stageId != "" && stage.IsEqualBeforeId(stageId) && LineOf(stage) is { } line && lines.Contains(line));

    // Whoever can play a later stage has cleared it too.
    bool HasCleared(long stageId) =>
        latestStoryStage != null && Ids.Number(latestStoryStage.id) is var latest && (latest > stageId || (latest == stageId && latestStoryStage.IsCleared()));
}
