namespace Engine;

/// <summary>
/// Loads scenes by name. The old scene goes on until the new one is there; then, between two frames, the old nodes
/// go and the new ones are created, and those start in the next frame.
/// </summary>
public sealed class SceneChanger
{
    /// <summary>Hooks of nodes that go may make new ones, which go too; whoever makes them without end must not stop the game.</summary>
    const int MostRounds = 4;

    readonly Stage stage;
    readonly Queue<SceneChange> wanted = new();
    SceneChange? current;
    Pending<SceneNode>? prepared;

    internal SceneChanger(Stage stage) => this.stage = stage;

    /// <summary>Name of the scene that new root nodes belong to.</summary>
    public string ActiveName => stage.Nodes.ActiveScene.Name;

    /// <summary>A scene's nodes have been destroyed.</summary>
    public event Action<string>? Unloaded;

    /// <summary>A scene's nodes have been created.</summary>
    public event Action<string>? Loaded;

    /// <summary>A scene is missing or damaged: the old one stays.</summary>
    public event Action<string>? Failed;

    /// <summary>Replaces the scene. Asked again for one that is on its way, it ignores the second call; another one follows.</summary>
    public IPending Change(string name)
    {
        if (current?.Name == name)
            return current;
        if (wanted.FirstOrDefault(change => change.Name == name) is { } known)
            return known;
        var change = new SceneChange(name);
        wanted.Enqueue(change);
        if (current is null)
            LoadNext();
        return change;
    }

    /// <summary>Reads a scene that is not wanted yet, so that nobody waits for it when it is. The next one to be prepared takes its place.</summary>
    public IPending Prepare(string name) => prepared = Request(name);

    /// <summary>Lets a root node and all below it survive every scene change.</summary>
    public void Keep(SceneNode node)
    {
        node.SetParent(null);
        stage.Nodes.Keep(node);
    }

    internal void UnloadAll()
    {
        Unload(stage.Nodes.ActiveScene);
        Unload(stage.Nodes.Kept);
    }

    /// <summary>Between two frames: puts a scene in place whose template has come.</summary>
    internal void Swap()
    {
        if (current is not { Template.IsDone: true } change)
            return;
        Guard.Run(change.Name, change, Place);
        change.IsDone = true;
        current = null;
        LoadNext();
    }

    void LoadNext()
    {
        if (wanted.TryDequeue(out current))
            current.Template = Request(current.Name);
    }

    Pending<SceneNode> Request(string name) => stage.Resources.Request<SceneNode>("Scenes/" + name);

    void Place(SceneChange change)
    {
        if (change.Template!.Result is not { } model)
        {
            Guard.RunAll(Failed, change.Name);
            return;
        }
        if (prepared?.Result == model)
            prepared = null;
        // Whatever can fail comes before the old scene goes.
        var roots = NodeCopier.Copy(model).Unwrap();
        Unload(stage.Nodes.ActiveScene);
        stage.Nodes.ActiveScene = new Scene(change.Name);
        foreach (var root in roots)
            root.ComeAlive(null);
        foreach (var root in roots)
            root.Awaken();
        Guard.RunAll(Loaded, change.Name);
    }

    void Unload(Scene scene)
    {
        for (var round = 0; round < MostRounds && scene.Roots.Count > 0; round++)
            foreach (var root in scene.Roots.ToArray())
                root.DestroyNow();
        Guard.RunAll(Unloaded, scene.Name);
    }

    sealed class SceneChange(string name) : IPending
    {
        public string Name => name;
        public Pending<SceneNode>? Template { get; set; }
        public bool IsDone { get; set; }
    }
}
