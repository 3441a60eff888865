/*
 * Shows the open stages of one episode, one difficulty at a time, and leads on to the deck page,
 * the scenes and the star rewards. StartScene loads `all` and Reload narrows it to `shown` by
 * `level`, again after each change of difficulty. Rows find their stage in `shown` by index, so
 * the list and Scroll.Count must change together. Selection.Story.Episode must be set beforehand;
 * Enter stores the chosen stage beside it, and StartScene reads that stage on the way back.
 */
namespace Game.UI.Screens.Quests;

/// <summary>The stages of an episode that are open, the newest last, and what there is to win.</summary>
public sealed class QuestStorySelectCanvas : QuestPage
{
    const int Normal = 1;
    const int Hard = 2;
    const string OpeningChapter = "1";
    const int OpeningEpisode = 1;
    const string OpeningStory = "15", EndingStory = "16";

    List<Stage> all = [];
    List<Stage> shown = [];
    int level = Normal;

    public PictureSlot Background = null!;
    public Text HeaderTitle = null!;
    public InfiniteScrollCustom Scroll = null!;
    public Button DifficultyButton = null!;
    public Text DifficultyText = null!;
    public Toggle ItemModeToggle = null!;
    public BatchButton MissionListButton = null!;
    public Button OpEndPlayButton = null!;
    public Text OpEndPlayText = null!;
    public QuestReward EpisodeClearReward = null!;
    public QuestReward StageClearReward = null!;

    static QuestEpisode Episode => Selection.Story.Episode!;

    protected override IEnumerator? StartScene()
    {
        // Who comes back from a hard stage wants to see the hard ones again.
        level = Selection.Story.Stage?.IsHardMode() == true ? Hard : Normal;
        // Emptied only after the level was taken from it; the other way round, the page would open
        // on normal each time.
        Selection.Story.Stage = null;
        Background.Show(QuestPlaces.Background(Episode.GetSceneId()));
        HeaderTitle.Value = QuestWords.NumberOf(Episode) + Episode.name;
        all = Quests.MakeStoryStageListByEpisode(Episode);
        // Campaigns are assigned before Reload, because the rows read their campaign costs from
        // these same stages.
        Quests.MakeCampaignHandler().AssignToStoryStage(all);
        // Switched off before Reload, since rows ask the toggle whenever they are filled.
        ItemModeToggle.IsOn = false;
        ShowOpeningOrEnding();
        ShowBadge();
        Reload();
        return null;
    }

    protected override void Start()
    {
        Scroll.Bind<QuestStorySelectItem>((index, row) => row.Setup(shown[index], ItemModeToggle.IsOn, Enter, PlayStory));
        DifficultyButton.SetButtonOnClick(() =>
        {
            level = level == Normal ? Hard : Normal;
            Reload();
        });
        WhyNot.Explain(DifficultyButton, WhatOpensHardStages);
        ItemModeToggle.SetToggleOnClick(Scroll.Refill);
        MissionListButton.SetButtonOnClick(() => StartRoutine(ShowStarRewards()));
    }

    void Reload()
    {
        // Keeps the order of `all`, so the last entry is the newest open stage, to which the list
        // scrolls below.
        shown = all.FindAll(stage => stage.IsEqualLevel(level) && stage.CanSelect());
        Scroll.Count = shown.Count;
        Scroll.Reload();
        Scroll.ScrollTo(shown.Count - 1);
        DifficultyText.Value = TextManager.Get(level == Hard ? TextId.QUEST_STORY_DIFFICULTY_HARD : TextId.QUEST_STORY_DIFFICULTY_NORMAL);
        // Asked of `all`, because `shown` holds just one level. On normal it would never contain a
        // hard stage, and the button could not be used.
        DifficultyButton.Interactable = all.Exists(stage => stage.IsHardMode() && stage.CanSelect());
        // Rows offer scenes for normal stages only, so the toggle would change nothing among hard
        // ones.
        ItemModeToggle.Interactable = level == Normal;
        ShowRewards();
    }

    /// <summary>
    /// Names the stage that the first hard one follows, found through `before_id`. If the episode
    /// has no hard stage, or that id finds none, the general text is used.
    /// </summary>
    string WhatOpensHardStages() =>
        all.Find(stage => stage.IsHardMode()) is { } first && Quests.SelectById<Stage>(first.before_id) is { } before
            ? TextManager.GetFormat(TextId.QUEST_STORY_HARD_NOT_YET, before.name)
            : TextManager.Get(TextId.QUEST_STORY_HARD_NONE);

    void ShowRewards()
    {
        // Searched in `all`, so the episode's reward can be seen while the stage that gives it is
        // still closed.
        if (all.Find(stage => stage.IsEqualLevel(level) && stage.HasEpisodeClearReward()) is { } last)
            EpisodeClearReward.Show(last.episode_clear_item_type, last.episode_clear_item_id, last.episode_clear_item_num, last.IsCleared());
        else
            EpisodeClearReward.Hide();
        // Only the first open stage not yet cleared counts. If that one has no reward, the field
        // is hidden, even if a later stage has one.
        if (shown.Find(stage => !stage.IsCleared()) is { stage_clear_item_id: > 0 } next)
            StageClearReward.Show(next.stage_clear_item_type, next.stage_clear_item_id, next.stage_clear_item_num);
        else
            StageClearReward.Hide();
    }

    void Enter(Stage stage)
    {
        Selection.Story.Stage = stage;
        Selection.SetCategoryToStory();
        Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.QuestDeckSelection);
    }

    IEnumerator ShowStarRewards()
    {
        // Rewards may be collected in that window, so the badge is counted anew once the wait for
        // it is over.
        yield return QuestStageMissionRewardPage.Open();
        ShowBadge();
    }

    void ShowBadge()
    {
        // The mapping has to come before the count, which asks each reward whether it can be
        // received.
        new QuestProgressMapper().MapRewardAchievementToMission(Quests.GetMissionClearCount());
        MissionListButton.SetBatchNum(Quests.MakeAllList<QuestStageMission>().Count(reward => reward.CanReceive()));
    }

    /// <summary>The story's first episode has the opening with it, the last one the ending, once it was reached.</summary>
    void ShowOpeningOrEnding()
    {
        var isOpening = Episode.IsEqualChapter(OpeningChapter) && Episode.no == OpeningEpisode;
        var isEnding = Quests.FindStoryEnd() is { } end && end.IsEqualEpisode(Episode.id) && Quests.IsClearedStoryEndStage();
        OpEndPlayButton.Node.Active = isOpening || isEnding;
        // The opening wins if both apply. If neither does, the ending's title is set all the same,
        // but the button is hidden.
        OpEndPlayText.Value = TextManager.Get(isOpening ? TextId.STORY_TITLE_OPENING : TextId.STORY_TITLE_ENDING);
        OpEndPlayButton.SetButtonOnClick(() => PlayStory(isOpening ? OpeningStory : EndingStory));
    }
}
