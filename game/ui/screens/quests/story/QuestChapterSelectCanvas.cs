namespace Game.UI.Screens.Quests;

/// <summary>The chapters of the story that the player has reached.</summary>
public sealed class QuestChapterSelectCanvas : QuestPage
{
    readonly GuideVoice guide = new();
    List<QuestChapter> chapters = [];

    public InfiniteScrollCustom Scroll = null!;

    protected override IEnumerator? StartScene()
    {
        (Selection.Story.Episode, Selection.Story.Stage) = (null, null);
        chapters = Quests.MakeSelectableChapterList();
        Scroll.Count = chapters.Count;
        Scroll.Reload(keepPosition: true);
        return null;
    }

    public override IEnumerator? DidShow()
    {
        guide.Say(SorrelVoiceId.IN_MAIN_QUEST);
        return base.DidShow();
    }

    public override void EndScene() => guide.Stop();

    protected override void Start() => Scroll.Bind<QuestChapterSelectItem>((index, row) => row.Setup(chapters[index], IsNew(chapters[index]), Enter));

    /// <summary>The story goes on there.</summary>
    static bool IsNew(QuestChapter chapter) => Quests.MakeEpisodeListByChapter(chapter).Any(episode => episode.HasNewStage());

    static void Enter(QuestChapter chapter)
    {
        Selection.Story.Chapter = chapter;
        Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.QuestEpisodeSelection);
    }
}
