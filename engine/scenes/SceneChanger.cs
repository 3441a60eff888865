namespace Engine;

/// <summary>
/// Loads scenes by name. The old scene goes on until the new one is there; then, between two frames, the old nodes
/// go and the new ones are created, and those start in the next frame.
/// </summary>
public sealed class SceneChanger
{
    readonly Stage stage;
    readonly Queue<SceneChange> wanted = new();
    SceneChange? current;

    internal SceneChanger(Stage stage) => this.stage = stage;

    /// <summary>Name of the scene that new root nodes belong to.</summary>
    public string ActiveName => stage.Nodes.ActiveScene.Name;

    public IEnumerable<string> LoadedNames => stage.Nodes.Loaded.Select(scene => scene.Name);

    public bool IsChanging => current is not null;

    /// <summary>A scene's nodes have been destroyed.</summary>
    public event Action<string>? Unloaded;

    /// <summary>A scene's nodes have been created.</summary>
    public event Action<string>? Loaded;

    /// <summary>Replaces every loaded scene. Asked again for the scene that is being loaded, it ignores the second call.</summary>
    public IPending Change(string name) => Ask(name, isAddition: false);

    /// <summary>Loads a scene beside the others, unless it is there.</summary>
    public IPending Add(string name) =>
        LoadedNames.Contains(name) ? Pending<bool>.Of(true) : Ask(name, isAddition: true);

    public void Unload(string name)
    {
        if (stage.Nodes.Loaded.Find(scene => scene.Name == name) is { } scene)
            Unload(scene);
    }

    /// <summary>Lets a root node and all below it survive every scene change.</summary>
    public void Keep(SceneNode node)
    {
        node.SetParent(null);
        stage.Nodes.RemoveRoot(node);
        stage.Nodes.AddRoot(node, stage.Nodes.Kept);
    }

    internal void UnloadAll()
    {
        foreach (var scene in stage.Nodes.Loaded.ToArray())
            Unload(scene);
        Unload(stage.Nodes.Kept);
    }

    /// <summary>Between two frames: puts a scene in place whose template has come.</summary>
    internal void Swap()
    {
        if (current is null || !current.Template!.IsDone)
            return;
        var change = current;
        if (change.Template.Result is { } template)
            Place(change, template);
        change.IsDone = true;
        current = null;
        Next();
    }

    IPending Ask(string name, bool isAddition)
    {
        if (wanted.Concat(current is null ? [] : [current]).FirstOrDefault(change => change.Name == name) is { } known)
            return known;
        var change = new SceneChange(name, isAddition);
        wanted.Enqueue(change);
        if (current is null)
            Next();
        return change;
    }

    void Next()
    {
        if (wanted.TryDequeue(out current))
            current.Template = stage.Resources.Request<SceneNode>("Scenes/" + current.Name);
    }

    void Place(SceneChange change, SceneNode template)
    {
        if (!change.IsAddition)
            foreach (var old in stage.Nodes.Loaded.ToArray())
                Unload(old);
        var scene = new Scene(change.Name);
        stage.Nodes.Loaded.Add(scene);
        if (!change.IsAddition)
            stage.Nodes.ActiveScene = scene;
        var roots = NodeCopier.Copy(template).Unwrap();
        foreach (var root in roots)
        {
            root.ComeAlive(null);
            if (change.IsAddition)
            {
                stage.Nodes.RemoveRoot(root);
                stage.Nodes.AddRoot(root, scene);
            }
        }
        foreach (var root in roots)
            root.Awaken();
        Loaded?.Invoke(change.Name);
    }

    void Unload(Scene scene)
    {
        foreach (var root in scene.Roots.ToArray())
            root.DestroyNow();
        stage.Nodes.Loaded.Remove(scene);
        Unloaded?.Invoke(scene.Name);
    }

    sealed class SceneChange(string name, bool isAddition) : IPending
    {
        public string Name => name;
        public bool IsAddition => isAddition;
        public Pending<SceneNode>? Template { get; set; }
        public bool IsDone { get; set; }
    }
}
