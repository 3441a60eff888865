namespace Game.Story;

/// <summary>Owns a story's screen, and plays on it. Whoever wants no more than a story to be shown takes <see cref="DemoScriptPlayer"/>.</summary>
public sealed class DemoExecutor
{
    readonly SceneNode screen;
    bool isVisible;

    DemoExecutor(SceneNode screen)
    {
        this.screen = screen;
        Director = Director.AddComponentTo(screen, screen.GetInTree<UIHub>()!);
        Director.Hub.IsVisible = false;
    }

    public Director Director { get; }

    /// <summary>While the story is seen, nothing else is, but for what may lie over everything.</summary>
    public bool IsVisible
    {
        get => isVisible;
        set
        {
            if (isVisible == value)
                return;
            isVisible = Director.Hub.IsVisible = value;
            Live.Stage.Interface.Floor = value ? SortingOrderList.UI_009 : int.MinValue;
            if (value)
                UICamera.Instance?.setClearFlags(ClearMode.Depth);
            else
                UICamera.Instance?.restoreClearFlags();
        }
    }

    public static DemoExecutor CreateAndInstantiate(SceneNode template, SceneNode? parent = null) => new(Live.Instantiate(template, parent)!);

    /// <summary>Stores the stories of a file that came with the game, and returns their numbers.</summary>
    public static List<string> LoadScenarioFileToDB(string path, DatabaseUser user)
    {
        if (Live.Resources.Load<TextResource>(path) is not { } file)
            return [];
        var stories = RecordJson.Read<StoryFile>(file.Text).data.replace.ConvertAll(static element => element.m_stories);
        user.Register(stories);
        return stories.ConvertAll(static story => story.story_no);
    }

    /// <summary>Loads what a story needs. It has to be waited for, and <see cref="Play"/> begins it.</summary>
    public IEnumerator SetupScenarioWithDataModel(Data.Model.Story story) => Director.Preload(Scenario.MakeList(story));

    public void Play()
    {
        Director.OnCompleted += StopListening;
        BackButtonControllerUtility.AddAction(ClickedDeviceBackKey);
        Director.Play();
    }

    /// <summary>Everything else can be seen and touched again, also when the screen has gone with its scene.</summary>
    public void Destroy()
    {
        IsVisible = false;
        StopListening();
        if (screen != null)
            screen.DestroyNow();
    }

    void StopListening() => BackButtonControllerUtility.RemoveAction(ClickedDeviceBackKey);

    void ClickedDeviceBackKey()
    {
        if (!isVisible)
            return;
        if (Director.Hub.BackButton.Node.Active)
            Director.OnClickedPrevious();
        else
            Director.ChangePauseState();
    }

    sealed class StoryFile
    {
        public Content data = new();

        public sealed class Content
        {
            public List<Element> replace = [];
        }

        public sealed class Element
        {
            public Data.Model.Story m_stories = new();
        }
    }
}
