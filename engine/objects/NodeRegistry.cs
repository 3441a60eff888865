namespace Engine;

/// <summary>All living nodes: the roots of the scene and those that are kept, and every node by its name.</summary>
sealed class NodeRegistry
{
    readonly Dictionary<string, List<SceneNode>> byName = [];

    /// <summary>The scene that new root nodes belong to.</summary>
    public Scene ActiveScene { get; set; } = new("");

    /// <summary>Roots that survive every scene change.</summary>
    public Scene Kept { get; } = new("kept");

    /// <summary>Grows when living nodes get another parent or another place among their siblings.</summary>
    public int OrderChanges { get; set; }

    public void AddRoot(SceneNode node) => AddRoot(node, ActiveScene);

    public void Keep(SceneNode root)
    {
        RemoveRoot(root);
        AddRoot(root, Kept);
        OrderChanges++;
    }

    void AddRoot(SceneNode node, Scene scene)
    {
        node.Scene = scene;
        node.CachedIndex = scene.Roots.Count;
        scene.Roots.Add(node);
    }

    public void RemoveRoot(SceneNode node)
    {
        node.Scene?.Roots.Remove(node);
        node.Scene = null;
    }

    public List<SceneNode> Siblings(SceneNode root) => root.Scene?.Roots ?? [root];

    public void Index(SceneNode node)
    {
        if (!byName.TryGetValue(node.Name, out var namesakes))
            byName[node.Name] = namesakes = [];
        node.IndexSlot = namesakes.Count;
        namesakes.Add(node);
    }

    public void Unindex(SceneNode node)
    {
        var namesakes = byName[node.Name];
        var last = namesakes[^1];
        namesakes[node.IndexSlot] = last;
        last.IndexSlot = node.IndexSlot;
        namesakes.RemoveAt(namesakes.Count - 1);
        if (namesakes.Count == 0)
            byName.Remove(node.Name);
    }

    /// <summary>The first active node of this name, in the order of the scene.</summary>
    public SceneNode? Find(string name)
    {
        if (!byName.TryGetValue(name, out var namesakes))
            return null;
        SceneNode? first = null;
        foreach (var node in namesakes)
            if (node.ActiveInHierarchy && (first is null || IsBefore(node, first)))
                first = node;
        return first;
    }

    /// <summary>Whether a stands before b when the scene and then the kept nodes are walked depth first.</summary>
    public bool IsBefore(SceneNode a, SceneNode b)
    {
        var (depthA, depthB) = (Depth(a), Depth(b));
        var (upA, upB) = (a, b);
        for (var i = depthA; i > depthB; i--)
            upA = upA.Parent!;
        for (var i = depthB; i > depthA; i--)
            upB = upB.Parent!;
        if (ReferenceEquals(upA, upB))
            return depthA < depthB;
        while (!ReferenceEquals(upA.Parent, upB.Parent))
            (upA, upB) = (upA.Parent!, upB.Parent!);
        return upA.Parent is null && !ReferenceEquals(upA.Scene, upB.Scene)
            ? ReferenceEquals(upB.Scene, Kept)
            : upA.SiblingIndex < upB.SiblingIndex;
    }

    static int Depth(SceneNode node)
    {
        var depth = 0;
        for (var up = node.Parent; up is not null; up = up.Parent)
            depth++;
        return depth;
    }
}
