/*
 * Records a component's life as lines in a log and passes control to a test's delegate from within
 * four of its hooks. On builds a node with a Probe, so the first lines may already be written when
 * it returns.
 */
using Engine;

namespace Tests;

/// <summary>Writes down which of its hooks ran, and does in them what the test asks for.</summary>
public sealed class Probe : Component
{
    public static List<string> Log { get => log ??= []; set => log = value; }
    /// <summary>
    /// Each thread has its own list, so tests running side by side do not mix their lines. An
    /// initializer would serve just one thread, hence the creation in the getter.
    /// </summary>
    [ThreadStatic] static List<string>? log;

    public Action<Probe>? OnFrame, OnCreate, OnStart, OnDestroy;
    public SceneNode? Inside;
    public SceneNode? Outside;

    /// <summary>
    /// The line is written before the delegate runs, so it stands even if the delegate throws or
    /// destroys the node.
    /// </summary>
    protected override void OnCreated() { Write("created"); OnCreate?.Invoke(this); }
    protected override void OnEnabled() => Write("enabled");
    protected override void Start() { Write("start"); OnStart?.Invoke(this); }
    /// <summary>
    /// Counted and not logged, so lists of hooks do not depend on how many fixed steps fall into a
    /// frame.
    /// </summary>
    protected override void FixedStep() => Fixed++;
    protected override void FrameStep() { Write("frame"); OnFrame?.Invoke(this); }
    protected override void LateStep() => Write("late");
    protected override void OnDisabled() => Write("disabled");
    protected override void OnDestroyed() { Write("destroyed"); OnDestroy?.Invoke(this); }

    public int Fixed { get; private set; }

    void Write(string hook) => Log.Add(Node.Name == "probe" ? hook : $"{Node.Name} {hook}");

    public static Probe On(string name = "probe", SceneNode? parent = null)
    {
        var node = new SceneNode(name);
        node.SetParent(parent);
        return node.AddComponent<Probe>();
    }
}
