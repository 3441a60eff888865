namespace Game.Data;

/// <summary>
/// Marks on the quests what the player's progress makes of them: what can be played, what is cleared, what is new. The
/// server sends no more than the furthest stage of each line. All screens read the marks, so this runs whenever the
/// progress or the quests have changed.
/// </summary>
public sealed partial class QuestProgressMapper
{
    /// <summary>Where the story begins.</summary>
    const string FirstStageId = "10110111";

    const long NoStage = 0;
    const int NormalLevel = 1;
    const int HardLevel = 2;

    readonly QuestDataStorage quests =
        DataStorageWhenChangeScenePrefab.Instance?.Quest ?? new QuestDataStorage(DatabaseUser.CreateAsMyAccount());

    public static void MapAll()
    {
        var mapper = new QuestProgressMapper();
        mapper.MapToStory();
        var latest = mapper.quests.UpdateLatestStoryStage();
        mapper.MapMissionToStory();
        if (latest != null)
        {
            mapper.MapToChapter(latest);
            mapper.MapToEpisode(latest);
        }
        mapper.MapToEvent();
    }

    /// <summary>Marks the rewards that so many stars bring, and those that the player has taken.</summary>
    public void MapRewardAchievementToMission(int stars)
    {
        var received = quests.MakeAllList<MemberStageMissionReward>().Select(reward => reward.m_quest_stage_mission_id).ToHashSet();
        foreach (var reward in quests.MakeAllList<QuestStageMission>())
        {
            reward.SetAcheved(stars);
            reward.SetReceived(received.Contains(reward.id));
        }
    }

    void MapToStory()
    {
        var latestMain = MapMainLine();
        MapByChapter<MemberStageHard>(StoryLine.MainHard, stages => FindOpenedBy(latestMain, stages));
        MapByChapter<MemberStageSub>(StoryLine.SubNormal, stages => FindOpenedBy(latestMain, stages));
        var subStages = quests.MakeStoryStageList(StoryLine.SubNormal);
        MapByChapter<MemberStageSubHard>(StoryLine.SubHard, stages => FindAfterCleared(subStages, stages));
    }

    Stage? MapMainLine()
    {
        var stages = quests.MakeStoryStageList(StoryLine.MainNormal);
        var progress = quests.GetProgressStage();
        var latest = progress == null ? null : FindLatest(stages, progress);
        if (latest == null)
        {
            progress = null;
            latest = stages.Find(stage => stage.IsEqualId(FirstStageId));
        }
        Mark(stages, progress, IdOf(latest));
        return latest;
    }

    /// <summary>Each chapter has a progress of its own. Without any, it begins with the stage that is open.</summary>
    void MapByChapter<TProgress>(StoryLine line, Func<List<Stage>, long> findOpened) where TProgress : MemberStage
    {
        var progresses = quests.MakeAllList<TProgress>();
        foreach (var chapter in quests.MakeStoryStageList(line).GroupBy(stage => stage.m_quest_chapter_id))
        {
            if (quests.SelectById<QuestChapter>(chapter.Key) == null)
                continue;
            var stages = chapter.ToList();
            var progress = progresses.Find(one => one.m_quest_chapter_id == chapter.Key);
            var latest = findOpened(stages);
            if (latest != NoStage && progress != null)
                latest = IdOf(FindLatest(stages, progress));
            Mark(stages, progress, latest);
        }
    }

    /// <summary>A chapter's first stage, once the main story has come past the stage before it.</summary>
    static long FindOpenedBy(Stage? latestMain, List<Stage> stages)
    {
        bool IsPassed(long id) => id < IdOf(latestMain) || (id == IdOf(latestMain) && latestMain?.IsCleared() == true);
        var firstEpisode = stages.Min(stage => Ids.Number(stage.m_quest_episode_id));
        return stages
            .Where(stage => Ids.Number(stage.m_quest_episode_id) == firstEpisode && stage.IsEqualNo(1) && IsPassed(Ids.Number(stage.before_id)))
            .Select(stage => IdOf(stage))
            .DefaultIfEmpty(NoStage)
            .Min();
    }

    /// <summary>The stage that follows the last one that the player has cleared on the chapter's normal line.</summary>
    static long FindAfterCleared(List<Stage> normalStages, List<Stage> stages)
    {
        var cleared = normalStages
            .Where(stage => stage.IsEqualChapter(stages[0].m_quest_chapter_id) && stage.CanSelect() && stage.IsCleared())
            .MaxBy(stage => IdOf(stage));
        return cleared == null ? NoStage : IdOf(stages.Find(stage => stage.IsEqualBeforeId(cleared.id)));
    }

    /// <summary>The stage that the player has reached: the one behind a cleared one, if there is another.</summary>
    static Stage? FindLatest(List<Stage> stages, MemberStage progress) =>
        (progress.IsCleared() ? stages.Find(stage => stage.IsEqualBeforeId(progress.m_quest_stage_id)) : null)
        ?? stages.Find(stage => stage.IsEqualId(progress.m_quest_stage_id));

    static void Mark(List<Stage> stages, MemberStage? progress, long latest)
    {
        foreach (var stage in stages)
        {
            var id = IdOf(stage);
            stage.SetSelectable(id <= latest);
            stage.SetCleared(id < latest || (id == latest && stage.IsEqualId(progress?.m_quest_stage_id ?? "") && progress!.IsCleared()));
        }
    }

    static long IdOf(Stage? stage) => stage == null ? NoStage : Ids.Number(stage.id);

    /// <summary>Without any star the stages keep what they have.</summary>
    void MapMissionToStory()
    {
        var stars = 0;
        var missions = new Dictionary<string, MemberStageMission>();
        foreach (var mission in quests.MakeAllList<MemberStageMission>())
            missions[mission.m_quest_stage_id] = mission;
        if (missions.Count > 0)
            foreach (var stage in quests.MakeAllList<Stage>())
            {
                stage.SetClearMissionNoList(missions.GetValueOrDefault(stage.id)?.MakeClearNoList() ?? []);
                stars += stage.GetClearMissionCount();
            }
        quests.SetMissionClearCount(stars);
    }

    void MapToChapter(Stage latest)
    {
        foreach (var chapter in quests.MakeAllList<QuestChapter>())
            chapter.SetSelectable(Ids.Number(chapter.id) <= Ids.Number(latest.m_quest_chapter_id));
    }

    void MapToEpisode(Stage latest)
    {
        var stages = quests.MakeAllList<Stage>().ToLookup(stage => stage.m_quest_episode_id);
        foreach (var episode in quests.MakeAllList<QuestEpisode>())
        {
            episode.SetSelectable(Ids.Number(episode.id) <= Ids.Number(latest.m_quest_episode_id));
            episode.NormalStageInfo = Count(stages[episode.id], NormalLevel);
            episode.HardStageInfo = Count(stages[episode.id], HardLevel);
            episode.SetNewStageFlag(stages[episode.id].Any(stage => stage.IsNew()));
        }
    }

    static QuestEpisode.StageInfo Count(IEnumerable<Stage> stages, int level)
    {
        var info = new QuestEpisode.StageInfo();
        foreach (var stage in stages.Where(stage => stage.IsEqualLevel(level)))
            info.Add(stage);
        return info;
    }
}
