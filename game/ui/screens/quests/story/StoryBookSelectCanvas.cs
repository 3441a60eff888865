namespace Game.UI.Screens.Quests;

/// <summary>Scenes to hear again, as the numbered pages of a book. Those that are still to come are blank.</summary>
public sealed class StoryBookSelectCanvas : GameWindow
{
    const string TemplatePath = "UI/StoryBook/Prefabs/StoryBookSelectCanvas";

    public Text Title = null!;
    public Button CloseButton = null!;
    public SceneNode ItemGroup = null!;
    public SceneNode ItemPrefab = null!;

    /// <param name="play">Takes the number of the scene that was chosen. The book stays open.</param>
    public static StoryBookSelectCanvas Open(string title, IReadOnlyList<StoryBookPage> pages, Action<string> play)
    {
        var book = Open<StoryBookSelectCanvas>(TemplatePath);
        book.Title.Value = title;
        for (var i = 0; i < pages.Count; i++)
            Live.Instantiate(book.ItemPrefab, book.ItemGroup)!.GetComponent<StoryBookSelectItem>()!.Setup(i + 1, pages[i], play);
        return book;
    }

    protected override void Start() => CloseButton.SetButtonOnClick(Close);
}
