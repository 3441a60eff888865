/*
 * Lays a chapter's episodes out as stations on a trail and keeps the guide, the postcard and the
 * realm badge in step with the selected one. StartScene builds the stations and picks the first
 * selection; from then on taps arrive in Select, which moves the selection or, on the episode
 * already selected, stores it and changes the page. `selected` and `place` remember what is shown
 * now, so that Select can tell a second tap from a first and a new place from the same one.
 * Selection.Story.Chapter must be set before the page starts.
 */
namespace Game.UI.Screens.Quests;

/// <summary>
/// A chapter's map, with its episodes along the trail. The first tap on one sends the guide there and shows the place; the
/// second enters it.
/// </summary>
public sealed class QuestEpisodeSelectCanvas : QuestPage
{
    const double BadgeSeconds = 0.25;

    readonly List<QuestEpisodeSelectItem> items = [];
    QuestEpisodeSelectItem? selected;
    int place;

    public Text HeaderTitle = null!;
    public SceneNode ItemGroupObject = null!;
    public SceneNode SelectableItemPrefab = null!, LockingItemPrefab = null!, ExtraItemPrefab = null!;
    public QuestGuideCharacter GuideCharacter = null!;
    public QuestPostcard Postcard = null!;
    public PictureSlot RealmIcon = null!;
    public Button StoryBookButton = null!;

    /// <summary>Where the first episode lies; each further one lies lower, every second one aside.</summary>
    public Vector2 ItemStartPosition;

    public float ItemIntervalY;
    public float ItemIndentX;

    protected override IEnumerator StartScene()
    {
        var chapter = Selection.Story.Chapter!;
        HeaderTitle.Value = TextManager.GetFormat(TextId.QUEST_HEADER_TITLE_CHAPTER_F, chapter.id) + chapter.name;
        Build(Quests.MakeEpisodeListByChapter(chapter));
        yield return GuideCharacter.Setup();
        GuideCharacter.Node.Active = items.Count > 0;
        // The remembered episode comes first, then the first with a new stage, then the first on
        // the trail. Only a chapter without episodes leaves null, and then the page stops here
        // with the guide hidden.
        selected = items.Find(item => item.Episode.id == Selection.Story.Episode?.id) ?? items.Find(item => item.Episode.HasNewStage()) ?? items.FirstOrDefault();
        if (selected == null)
            yield break;
        // The guide needs her points before Entry, which looks one up by index. They are made from
        // `items` in the same order, so an index in `items` is also an index on her trail.
        GuideCharacter.SetPointData(items);
        GuideCharacter.Entry(items.IndexOf(selected));
        place = selected.Episode.GetSceneId();
        Postcard.Show(place);
        RealmIcon.Show(QuestPlaces.Badge(place));
    }

    protected override void Start() => StoryBookButton.SetButtonOnClick(() => StoryBookSelectCanvas.Open(HeaderTitle.Value, FindScenes(), PlayStory));

    /// <summary>The chapter's scenes in their order. They are known once their battle was won.</summary>
    static List<StoryBookPage> FindScenes() =>
        [.. from episode in Quests.MakeEpisodeListByChapter(Selection.Story.Chapter!)
            from stage in Quests.MakeStoryStageListByEpisode(episode)
            from story in new[] { stage.GetStoryNoOfStart(), stage.GetStoryNoOfEnd() }
            where story != ""
            select new StoryBookPage(story, stage.IsCleared())];

    void Build(List<QuestEpisode> episodes)
    {
        // The old stations leave the scene before the list forgets them; otherwise a second build
        // would lay new ones over them.
        foreach (var item in items)
            item.Node.DestroyNow();
        items.Clear();
        for (var i = 0; i < episodes.Count; i++)
        {
            var item = Live.Instantiate(TemplateOf(episodes[i], episodes.Count), ItemGroupObject)!.GetComponent<QuestEpisodeSelectItem>()!;
            // Index 3 gives 3 % 2 = 1 indent aside and three intervals down; index 4 is back at
            // the start's x, four intervals down.
            item.Node.AddRect().Anchored = ItemStartPosition + new Vector2(i % 2 * ItemIndentX, -i * ItemIntervalY);
            item.Setup(episodes[i], i, Select);
            items.Add(item);
        }
    }

    /// <summary>
    /// The lock is asked first, so a closed episode looks locked even at the end of the trail.
    /// Among open ones, only the one whose number equals the count gets the extra look, such as
    /// number 5 of 5.
    /// </summary>
    SceneNode TemplateOf(QuestEpisode episode, int count) =>
        !episode.CanSelect() ? LockingItemPrefab : episode.no == count ? ExtraItemPrefab : SelectableItemPrefab;

    void Select(QuestEpisodeSelectItem item)
    {
        if (item == selected)
        {
            Selection.Story.Episode = item.Episode;
            Pages.ChangeScene(ChangeScenePrefabController.ScenePrefab.QuestStorySelection);
            return;
        }
        selected = item;
        GuideCharacter.MoveToPointByIndex(items.IndexOf(item));
        // Episodes can share a place. Then only the guide moves, and the card and the badge stay
        // as they are.
        if (place == item.Episode.GetSceneId())
            return;
        place = item.Episode.GetSceneId();
        Postcard.TurnTo(place);
        ChangeBadge();
    }

    void ChangeBadge()
    {
        var badge = RealmIcon.Transform;
        // The picture is changed at scale 0, where the change can't be seen: 0.125 seconds to
        // shrink, then 0.25 to grow. `place` is read only when the shrinking ends, so the badge
        // shows the place selected by then.
        badge.ScaleTo(0, BadgeSeconds / 2, Ease.InQuad).InRealTime().OnComplete(() =>
        {
            RealmIcon.Show(QuestPlaces.Badge(place));
            badge.ScaleTo(1, BadgeSeconds, Ease.OutBack).InRealTime();
        });
    }
}
