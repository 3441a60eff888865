namespace Engine;

/// <summary>A named place in a scene that holds components and further nodes.</summary>
public sealed class SceneNode : EngineObject
{
    readonly List<SceneNode> children = [];
    readonly List<Component> components = [];
    string name;
    bool active = true;

    /// <summary>Makes a living node at the root of the present scene.</summary>
    public SceneNode(string name) : this(name, isLive: true) => Live.Stage.Nodes.AddRoot(this);

    internal SceneNode(string name, bool isLive)
    {
        this.name = name;
        IsLive = isLive;
        Transform = new Transform(this);
        if (isLive)
            Live.Stage.Nodes.Index(this);
    }

    public override string Name
    {
        get => name;
        set
        {
            if (name == value)
                return;
            if (IsLive)
                Live.Stage.Nodes.Unindex(this);
            name = value;
            if (IsLive)
                Live.Stage.Nodes.Index(this);
        }
    }

    public Transform Transform { get; }

    /// <summary>The node's rectangle in a user interface; none for nodes of the open world.</summary>
    public UiRect? Rect => Transform.Rect;

    /// <summary>Number of the node's own layer, 0 to 31; children have theirs.</summary>
    public int Layer { get; set; }

    public SceneNode? Parent { get; private set; }

    public ListView<SceneNode> Children => new(children);

    public ListView<Component> Components => new(components);

    /// <summary>False for templates, which can be asked, searched and copied but never run a hook, and for what is destroyed.</summary>
    public bool IsLive { get; private set; }

    /// <summary>The node's own switch.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsGoing)
                return;
            active = value;
            if (Parent is null || Parent.ActiveInHierarchy)
                SetActiveInHierarchy(value);
        }
    }

    /// <summary>Whether this node and all its parents are switched on.</summary>
    public bool ActiveInHierarchy { get; private set; } = true;

    /// <summary>Place among the siblings; inside a canvas also the drawing order.</summary>
    public int SiblingIndex
    {
        get => ReadSiblingIndex();
        set
        {
            (Parent?.children ?? Live.Stage.Nodes.Siblings(this)).MoveSibling(this, value);
            if (IsLive)
                Live.Stage.Nodes.OrderChanges++;
        }
    }

    internal int CachedIndex { get; set; }

    /// <summary>Names from the top node down to this one, for logs and tests.</summary>
    public string Path => Parent is null ? name : $"{Parent.Path}/{name}";

    /// <summary>The node's place in the list of nodes with its name.</summary>
    internal int IndexSlot { get; set; }
    internal Scene? Scene { get; set; }

    public T AddComponent<T>() where T : Component, new() => Add(new T());

    public Component AddComponent(Type type) => Add((Component)Activator.CreateInstance(type)!);

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    public UiRect AddRect() => Transform.AddRect();

    /// <summary>Moves the node under another one (or to the scene's root), by default so that it stays where it is in the world.</summary>
    public void SetParent(SceneNode? parent, bool keepWorld = true)
    {
        if (IsGoing || ReferenceEquals(parent, Parent))
            return;
        if (!CanGoUnder(parent))
            return;
        var placement = keepWorld ? Transform.ReadWorld() : default;
        Detach();
        Attach(parent);
        if (IsLive)
            Live.Stage.Nodes.OrderChanges++;
        if (keepWorld)
            Transform.WriteWorld(placement);
        Transform.Invalidate();
        var isActiveNow = active && (parent is null || parent.ActiveInHierarchy);
        if (isActiveNow != ActiveInHierarchy)
            SetActiveInHierarchy(isActiveNow);
    }

    public bool IsInside(SceneNode other)
    {
        for (var node = this; node is not null; node = node.Parent)
            if (ReferenceEquals(node, other))
                return true;
        return false;
    }

    internal T Add<T>(T component) where T : Component
    {
        component.Node = this;
        component.CreationOrder = Stage.NextOrder();
        components.Add(component);
        if (IsGoing)
            component.DestroyNow();
        else if (IsLive)
            component.Refresh();
        return component;
    }

    /// <summary>The components as they are now, for loops that run foreign code.</summary>
    internal Snapshot<Component> SnapshotComponents() => Snapshot<Component>.Of(components);

    internal void Forget(Component component) => components.Remove(component);

    /// <summary>Adds a node that isn't alive yet to a tree that isn't either.</summary>
    internal void AttachUnborn(SceneNode child)
    {
        child.Attach(this);
        child.ActiveInHierarchy = ActiveInHierarchy && child.active;
    }

    /// <summary>Puts a finished copy into the living world. All of it can be found from now on; its hooks have not run yet.</summary>
    internal void ComeAlive(SceneNode? parent)
    {
        Enliven();
        Attach(CanGoUnder(parent) ? parent : null);
        Transform.Invalidate();
    }

    /// <summary>Runs the hooks of a tree that has just come alive, parents first.</summary>
    internal void Awaken()
    {
        if (active && (Parent is null || Parent.ActiveInHierarchy))
            SetActiveInHierarchy(true);
    }

    /// <summary>Takes the children away from a node that was only their wrapping.</summary>
    internal List<SceneNode> Unwrap()
    {
        var unwrapped = children.ToList();
        children.Clear();
        foreach (var child in unwrapped)
            child.Parent = null;
        return unwrapped;
    }

    void Enliven()
    {
        IsLive = true;
        ActiveInHierarchy = false;
        Live.Stage.Nodes.Index(this);
        foreach (var component in components)
            component.CreationOrder = Stage.NextOrder();
        foreach (var child in children)
            child.Enliven();
    }

    void SetActiveInHierarchy(bool value)
    {
        ActiveInHierarchy = value;
        if (components.Count > 0)
            RefreshComponents(value);
        if (children.Count == 0)
            return;
        using var snapshot = Snapshot<SceneNode>.Of(children);
        foreach (var child in snapshot.Items)
            if (ActiveInHierarchy == value && !child.IsDestroyed && ReferenceEquals(child.Parent, this) && child.ActiveInHierarchy != (value && child.active))
                child.SetActiveInHierarchy(value && child.active);
    }

    void RefreshComponents(bool value)
    {
        using var snapshot = Snapshot<Component>.Of(components);
        foreach (var component in snapshot.Items)
        {
            if (!IsLive || component.IsDestroyed || ActiveInHierarchy != value)
                continue;
            component.Refresh();
            if (!value)
                component.StopAllRoutines();
        }
    }

    protected internal override void TakeApart()
    {
        if (ActiveInHierarchy)
            SetActiveInHierarchy(false);
        EndAll(children);
        EndAll(components);
        Detach();
        if (IsLive)
            Live.Stage.Nodes.Unindex(this);
        IsLive = false;
    }

    static void EndAll<T>(List<T> things) where T : EngineObject
    {
        if (things.Count == 0)
            return;
        using var snapshot = Snapshot<T>.Of(things);
        foreach (var thing in snapshot.Items)
            thing.DestroyNow();
    }

    /// <summary>Nothing can join what is gone, or lie inside itself.</summary>
    bool CanGoUnder(SceneNode? parent)
    {
        if (parent is null || !parent.IsGoing && !parent.IsInside(this))
            return true;
        Log.Warn($"{Path} can't go under {parent.Path}");
        return false;
    }

    void Attach(SceneNode? parent)
    {
        Parent = parent;
        if (parent is null)
        {
            Live.Stage.Nodes.AddRoot(this);
            return;
        }
        CachedIndex = parent.children.Count;
        parent.children.Add(this);
    }

    void Detach()
    {
        if (Parent is not null)
            Parent.children.Remove(this);
        else if (IsLive)
            Live.Stage.Nodes.RemoveRoot(this);
        Parent = null;
    }

    int ReadSiblingIndex()
    {
        var siblings = Parent?.children ?? Live.Stage.Nodes.Siblings(this);
        if (CachedIndex >= siblings.Count || !ReferenceEquals(siblings[CachedIndex], this))
            siblings.Renumber();
        return CachedIndex;
    }
}

static class Siblings
{
    public static void Renumber(this List<SceneNode> siblings)
    {
        for (var i = 0; i < siblings.Count; i++)
            siblings[i].CachedIndex = i;
    }

    public static void MoveSibling(this List<SceneNode> siblings, SceneNode node, int index)
    {
        var from = node.SiblingIndex;
        var to = Math.Clamp(index, 0, siblings.Count - 1);
        for (var step = Math.Sign(to - from); from != to; from += step)
        {
            siblings[from] = siblings[from + step];
            siblings[from].CachedIndex = from;
        }
        siblings[to] = node;
        node.CachedIndex = to;
    }
}
