namespace Engine;

/// <summary>
/// Behaviour or looks of one node. Hooks run in this order: created, enabled, start, then the steps while it is
/// enabled on an active node, then disabled and destroyed. A component pays only for the hooks it overrides.
/// Its constructor may run on any thread, for a template: what needs the world belongs into the created hook.
/// </summary>
public abstract class Component : EngineObject
{
    bool enabled = true;
    bool isCreated;
    bool isAwake;

    public SceneNode Node { get; internal set; } = null!;

    public Transform Transform => Node.Transform;

    public override string Name
    {
        get => Node.Name;
        set => Node.Name = value;
    }

    /// <summary>
    /// Switches this component's steps on or off; its routines and the node go on. What is <see cref="IVisible"/> is only
    /// hidden, and steps on.
    /// </summary>
    [Setting]
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (isCreated)
                Refresh();
        }
    }

    /// <summary>Enabled (or only hidden), on a node that is active with all its parents.</summary>
    public bool IsAwake => isAwake;

    internal long CreationOrder { get; set; }
    internal Hooks Hooks { get; private set; }
    internal Hooks Listed { get; set; }
    internal bool HasStarted { get; set; }
    internal List<Routine>? Routines { get; private set; }

    protected Component() => Hooks = HookTable.Of(GetType());

    /// <summary>Runs inside the call that adds the component; on an inactive node at its first activation.</summary>
    protected internal virtual void OnCreated() { }

    protected internal virtual void OnEnabled() { }

    /// <summary>Runs once, before the first step; what the creator set after adding the component is there.</summary>
    protected internal virtual void Start() { }

    /// <summary>A start that takes several frames; runs as a routine right after <see cref="Start"/>.</summary>
    protected internal virtual IEnumerator? StartSteps() => null;

    /// <summary>Runs every 0.02 s of game time: not at all while time stands still, several times a frame when it runs fast.</summary>
    protected internal virtual void FixedStep() { }

    protected internal virtual void FrameStep() { }

    /// <summary>
    /// Where clips, figures and particles move. Runs from the very frame on in which the component is switched on, before
    /// its start too, so that nothing is seen in a pose that isn't its own.
    /// </summary>
    protected internal virtual void AnimationStep() { }

    /// <summary>Runs after all frame steps, routines and animation of the frame.</summary>
    protected internal virtual void LateStep() { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    public T? GetComponent<T>() where T : class => Node.GetComponent<T>();

    public Routine StartRoutine(IEnumerator steps) => Live.Routines.Start(this, steps);

    public void StopAllRoutines()
    {
        if (Routines is not { Count: > 0 } running)
            return;
        foreach (var routine in running.ToArray())
            routine.Stop();
    }

    internal Routine? FindRoutine(IEnumerator steps) => Routines?.Find(routine => routine.IsDrivenBy(steps));

    internal void Adopt(Routine routine) => (Routines ??= []).Add(routine);

    /// <summary>Brings the hooks in line with the node's and the component's own state.</summary>
    internal void Refresh()
    {
        if (!isCreated && CanRun)
        {
            isCreated = true;
            Guard.Run(this, static component => component.OnCreated());
        }
        var shouldRun = CanRun && (enabled || this is IVisible);
        if (shouldRun == isAwake)
            return;
        isAwake = shouldRun;
        OnAwakeChanged();
        if (shouldRun)
        {
            Live.Stage.Steps.Add(this);
            Guard.Run(this, static component => component.OnEnabled());
        }
        else
            Guard.Run(this, static component => component.OnDisabled());
    }

    bool CanRun => Node.ActiveInHierarchy && Node.IsLive && !IsGoing;

    /// <summary>For parts of the engine that keep lists of what is awake; runs before the game's own hooks.</summary>
    private protected virtual void OnAwakeChanged() { }

    protected internal override void TakeApart()
    {
        StopAllRoutines();
        if (isCreated)
        {
            Refresh();
            Guard.Run(this, static component => component.OnDestroyed());
        }
        // A node that goes as a whole keeps its components to the end: their hooks may ask for each other.
        if (!Node.IsGoing)
            Node.Forget(this);
    }
}
