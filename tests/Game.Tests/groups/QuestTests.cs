/*
 * Checks which story stages and event stages a player may select, and what follows from that for
 * counts, rewards and the way back home. The constructor registers a small story whose stages are
 * chained by before_id; a test then adds the player's progress rows, runs
 * QuestProgressMapper.MapAll and reads the flags that the mapper leaves on the stages in
 * stage.Mine. Progress must therefore be registered before MapAll. The tests on selection and
 * scene return do without the mapper.
 */
using Stage = Game.Data.Model.Stage;

namespace Tests;

public sealed class QuestTests : IDisposable
{
    const int Normal = 1, Hard = 2, Main = 1, Sub = 2;

    readonly PlayerStage stage = new();

    public QuestTests()
    {
        stage.Mine.Register([new QuestChapter { id = "1" }, new QuestChapter { id = "2" }]);
        stage.Mine.Register([Episode("11", "1"), Episode("12", "1"), Episode("21", "2")]);
        // The chain crosses episodes and kinds: 10110113 leads to both 10120111 and the sub stage
        // 10110211, and 10120111 leads to chapter 2 and to the first hard stage. Two rows must
        // stay closed although nothing precedes them: 40410111, whose episode 404 is not
        // registered, and 3, which has no episode.
        stage.Mine.Register(
        [
            Story("10110111", "11", Main, Normal, no: 1, before: ""),
            Story("10110113", "11", Main, Normal, no: 2, before: "10110111"),
            Story("10120111", "12", Main, Normal, no: 1, before: "10110113"),
            Story("20110111", "21", Main, Normal, no: 1, before: "10120111"),
            Story("10110121", "11", Main, Hard, no: 1, before: "10120111"),
            Story("10110123", "11", Main, Hard, no: 2, before: "10110121"),
            Story("10110211", "11", Sub, Normal, no: 1, before: "10110113"),
            Story("10110213", "11", Sub, Normal, no: 2, before: "10110211"),
            Story("10110221", "11", Sub, Hard, no: 1, before: "10110213"),
            Story("40410111", "404", Main, Hard, no: 1, before: ""),
            Story("3", "", 0, 0, no: 0, before: ""),
        ]);
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// A star marks a stage that is open and new. Clearing 10110113 opens its two followers, but
    /// reaching it uncleared opens none. An unknown id such as 404 counts like no progress. Hard
    /// and sub stages keep their stars in the last row because this progress record covers only the
    /// main story.
    /// </summary>
    [Theory]
    [InlineData("", false, "10110111*")]
    [InlineData("404", true, "10110111*")]
    [InlineData("10110113", false, "10110111 10110113*")]
    [InlineData("10110113", true, "10110111 10110113 10110211* 10120111*")]
    [InlineData("10120111", false, "10110111 10110113 10110211* 10120111*")]
    [InlineData("10120111", true, "10110111 10110113 10110121* 10110211* 10120111 20110111*")]
    [InlineData("20110111", true, "10110111 10110113 10110121* 10110211* 10120111 20110111")]
    public void The_story_opens_with_the_players_progress(string reached, bool isCleared, string expected)
    {
        stage.Mine.Register(new MemberStage { id = "1", m_quest_stage_id = reached, is_cleared = isCleared ? 1 : 0 });

        QuestProgressMapper.MapAll();

        Assert.Equal(expected, Playable());
    }

    [Fact]
    public void Each_chapter_has_its_own_hard_and_sub_progress()
    {
        stage.Mine.Register(new MemberStage { id = "1", m_quest_stage_id = "10120111", is_cleared = 1 });
        stage.Mine.Register(new MemberStageHard { id = "1", m_quest_chapter_id = "1", m_quest_stage_id = "10110121", is_cleared = 1 });
        stage.Mine.Register(new MemberStageSub { id = "1", m_quest_chapter_id = "1", m_quest_stage_id = "10110213", is_cleared = 1 });

        QuestProgressMapper.MapAll();

        // Three records act side by side: the main one opens 20110111, the hard one 10110123 and
        // the sub one 10110221, which follows 10110213.
        Assert.Equal("10110111 10110113 10110121 10110123* 10110211 10110213 10110221* 10120111 20110111*", Playable());
        var episode = stage.Mine.GetOrNull<QuestEpisode>("11")!;
        // Main and sub stages are counted together by level. Normal has 10110111, 10110113,
        // 10110211 and 10110213, all cleared; hard has 10110121, 10110123 and 10110221, of which
        // only the first is cleared.
        Assert.Equal((4, 4, 3, 1), (episode.NormalStageInfo.Total, episode.NormalStageInfo.Cleared, episode.HardStageInfo.Total, episode.HardStageInfo.Cleared));
        Assert.True(episode.HasNewStage());
        Assert.Equal(["1", "2"], new QuestDataStorage(stage.Mine).MakeSelectableChapterList().Select(chapter => chapter.id));
    }

    [Theory]
    [InlineData("10120111", true, false)]
    [InlineData("20110111", false, false)]
    [InlineData("20110111", true, true)]
    public void The_story_ends_with_the_last_stage_of_its_last_chapter(string reached, bool isCleared, bool isOver)
    {
        // 20110111 is the last stage of chapter 2. Reaching it is not enough; is_cleared must be
        // set too.
        stage.Mine.Register(new MemberStage { id = "1", m_quest_stage_id = reached, is_cleared = isCleared ? 1 : 0 });
        var quests = stage.OpenHome().Quest;

        QuestProgressMapper.MapAll();

        Assert.Equal(isOver, quests.IsClearedStoryEndStage());
    }

    [Fact]
    public void Stars_open_rewards()
    {
        stage.Mine.Register([new QuestStageMission { id = "1", star_num = 3 }, new QuestStageMission { id = "2", star_num = 4 }]);
        stage.Mine.Register([new MemberStageMission { id = "1", m_quest_stage_id = "10110111", mission1 = 1, mission3 = 1 }, new MemberStageMission { id = "2", m_quest_stage_id = "10110113", mission2 = 1 }]);
        stage.Mine.Register(new MemberStageMissionReward { id = "1", m_quest_stage_mission_id = "1" });
        var home = stage.OpenHome();

        QuestProgressMapper.MapAll();
        // The stars are handed over as a number: mission1 and mission3 of one stage and mission2
        // of another make 3. That meets the reward for 3 stars and misses the one for 4.
        // IsReceived comes from the MemberStageMissionReward row instead, so achieved and received
        // are separate facts.
        new QuestProgressMapper().MapRewardAchievementToMission(home.Quest.GetMissionClearCount());

        Assert.Equal((3, 10), (home.Quest.GetMissionClearCount(), home.Quest.SumAllMissionCount()));
        Assert.Equal([(true, true), (false, false)], home.Quest.MakeAllList<QuestStageMission>().Select(reward => (reward.IsAcheved(), reward.IsReceived())));
    }

    /// <summary>
    /// An exclamation mark stands for open but no longer new. Dungeon 1 stays closed until the
    /// story has got as far as 10120115, while dungeon 2 is open from the start. Clearing 101 opens
    /// 102, and clearing 102 opens 301 in another dungeon.
    /// </summary>
    [Theory]
    [InlineData(false, "", "", "201*")]
    [InlineData(true, "", "", "101* 201*")]
    [InlineData(true, "101", "", "101! 102* 201*")]
    [InlineData(true, "102", "", "101! 102! 201* 301*")]
    [InlineData(true, "", "202", "101* 201! 202!")]
    public void Event_dungeons_open_one_after_another(bool isStoryFar, string reachedFirst, string reachedSecond, string expected)
    {
        if (isStoryFar)
        {
            stage.Mine.Register(Story("10120115", "12", Main, Normal, no: 2, before: "10120111"));
            stage.Mine.Register(new MemberStage { id = "1", m_quest_stage_id = "10120115", is_cleared = 1 });
        }
        foreach (var id in new[] { "1", "2", "3", "4" })
        {
            stage.Mine.Register(new Event { id = id, m_event_dungeon_id = id, tab = 2 });
            stage.Mine.Register(new EventDungeon { id = id });
        }
        // The rows are out of order on purpose of the check: 102 stands before 101, yet 101 must
        // open first. 402 has number 2 and no predecessor, and it appears in none of the expected
        // lists.
        stage.Mine.Register(
        [
            EventStage("102", "1", 2, before: 101), EventStage("101", "1", 1, before: 0), EventStage("201", "2", 1, before: 0),
            EventStage("202", "2", 2, before: 201), EventStage("301", "3", 1, before: 102), EventStage("402", "4", 2, before: 0),
        ]);
        // Both rows say is_cleared, even where the stage id is empty, so a cleared flag without a
        // stage must not open anything.
        stage.Mine.Register(
        [
            new MemberEventStage { id = "1", m_event_id = "1", m_event_dungeon_id = "1", m_event_stage_id = reachedFirst, is_cleared = 1 },
            new MemberEventStage { id = "2", m_event_id = "2", m_event_dungeon_id = "2", m_event_stage_id = reachedSecond, is_cleared = 1 },
        ]);

        QuestProgressMapper.MapAll();

        var stages = stage.Mine.GetAll<EventStage>().Values.Where(one => one.CanSelect()).OrderBy(one => one.id);
        Assert.Equal(expected, string.Join(' ', stages.Select(one => one.id + (one.IsNew() ? "*" : "!"))));
        Assert.Equal(reachedFirst == "102", stage.Mine.GetOrNull<EventDungeon>("1")!.IsAllCleared());
    }

    [Fact]
    public void A_selection_without_a_stage_answers_nothing()
    {
        var selection = new QuestSelectionData();

        Assert.Equal(("", false, false, 0), (selection.GetStageId(), selection.IsBattleSkip(), selection.CheckBattleSkip(), selection.MakeStageInfo().UseAp));
        Assert.Empty(selection.GetEventStageAttributes());
    }

    /// <summary>
    /// In these rows the result is the list without one of its zeros: 1,0,3 gives 1 and 3, a lone 0
    /// gives an empty list, and 0,0 still keeps one 0.
    /// </summary>
    [Theory]
    [InlineData("0", new int[0])]
    [InlineData("1,0,3", new[] { 1, 3 })]
    [InlineData("0,0", new[] { 0 })]
    public void An_event_stage_admits_some_elements(string text, int[] expected)
    {
        var selection = new QuestSelectionData { Event = { Stage = new EventStage { entry_attributes = text } } };

        Assert.Equal(expected, selection.GetEventStageAttributes());
    }

    [Fact]
    public void A_battle_says_where_the_home_scene_leads_back_to()
    {
        var dungeon = new EventDungeon { id = "1" };
        dungeon.SetDisplayDivision(Event.DisplayDivision.Equipment);
        stage.Mine.Register(dungeon);
        stage.Mine.Register(EventStage("101", "1", 1, before: 0));

        // Only the stage's number is passed. The display division is found through event stage 101
        // and its dungeon 1, so both have to be registered first.
        SceneTransitionData.RegisterQuest(101, category: 2, firstClear: true);
        Assert.Equal((true, Event.DisplayDivision.Equipment), (SceneTransitionData.FindQuest()!.firstClear, SceneTransitionData.FindQuest()!.eventDisplayDivision));
        new QuestSelectionData().SetupDungeonCanvasTabNum(Event.DisplayDivision.Equipment);
        Assert.Equal((1, 0), (SpQuestTabNumData.FindTabNum(DungeonMode.Enhancement), SpQuestTabNumData.FindTabNum(DungeonMode.SPQuest)));

        SceneTransitionData.ClearAll();
        Assert.Null(SceneTransitionData.FindQuest());
    }

    string Playable() => string.Join(' ', stage.Mine.GetAll<Stage>().Values
        .Where(one => one.CanSelect()).OrderBy(one => one.id).Select(one => one.id + (one.IsNew() ? "*" : "")));

    static QuestEpisode Episode(string id, string chapter) => new() { id = id, m_quest_chapter_id = chapter };

    /// <summary>
    /// The chapter is the episode's id without its last character: 11 gives 1, and 404 gives 40. An
    /// empty episode is handled apart because the range [..^1] throws on an empty string.
    /// </summary>
    static Stage Story(string id, string episode, int type, int level, int no, string before) => new()
    {
        id = id, m_quest_chapter_id = episode == "" ? "" : episode[..^1], m_quest_episode_id = episode, type = type, lv = level, no = no, before_id = before,
    };

    static EventStage EventStage(string id, string dungeon, int no, int before) => new() { id = id, m_event_dungeon_id = dungeon, no = no, before_id = before };
}
