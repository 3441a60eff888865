namespace Engine;

/// <summary>
/// Leads its node through the states of a controller. Screens wait for states, so whatever they name must come: a state
/// that isn't there counts as entered when the present one has played once, a layer that isn't there as played out.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<int, float> values = [];
    readonly HashSet<int> triggers = [];
    readonly HashSet<int> usedTriggers = [];
    readonly HashSet<int> reported = [];
    AnimatorController? controller;
    AnimatorLayer[]? layers;

    /// <summary>Without one the animator stands in a state of half a second that moves nothing.</summary>
    [Setting]
    public AnimatorController? Controller
    {
        get => controller;
        set => (controller, layers) = (value, null);
    }

    /// <summary>Goes on while the game is paused.</summary>
    [Setting]
    public bool InRealTime { get; set; }

    [Setting]
    public float Speed { get; set; } = 1;

    AnimatorController Plan => controller == null ? AnimatorController.Stopgap : controller;

    AnimatorLayer[] Layers => layers ??= [.. Plan.Layers.Select(plan => new AnimatorLayer(this, plan))];

    /// <summary>The number that can stand for the name of a state or trigger.</summary>
    public static int Hash(string name)
    {
        var hash = 2166136261;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    /// <summary>The layer's place, -1 for one that isn't there.</summary>
    public int LayerIndex(string name)
    {
        var index = Array.FindIndex(Layers, layer => layer.Plan.Name == name);
        if (index < 0)
            Report("layer", Hash(name), name);
        return index;
    }

    /// <summary>Sets a trigger. It acts at the next animation step and stays set until a state uses it.</summary>
    public void Trigger(string name) => Trigger(Hash(name), name);

    public void Trigger(int hash) => Trigger(hash, null);

    public void ResetTrigger(string name) => ResetTrigger(Hash(name));

    public void ResetTrigger(int hash) => triggers.Remove(hash);

    public void ResetTriggers() => triggers.Clear();

    public void Set(string name, bool value) => Set(name, value ? 1 : 0);

    public void Set(string name, float value) => values[Hash(name)] = value;

    public float Get(string name) => values.GetValueOrDefault(Hash(name));

    /// <summary>Enters a state now, at a share of its length.</summary>
    public void Play(string state, int layer = 0, float share = 0) => Play(Hash(state), state, layer, share);

    public void Play(string state, string layer, float share = 0) => Play(state, LayerIndex(layer), share);

    public void Play(int state, int layer = 0, float share = 0) => Play(state, null, layer, share);

    /// <summary>Whether a layer is in a state, "State" or "Layer.State".</summary>
    public bool IsIn(string state, int layer = 0) => IsIn(Hash(state), state, layer);

    public bool IsIn(string state, string layer) => IsIn(state, LayerIndex(layer));

    public bool IsIn(int state, int layer = 0) => IsIn(state, null, layer);

    /// <summary>How often the present state has played through: 0.5 is the middle, 1 the end, more a later round or the time since.</summary>
    public float Played(int layer = 0) => Find(layer)?.Played ?? 1;

    public float Played(string layer) => Played(LayerIndex(layer));

    public StateInfo State(int layer = 0) => Find(layer)?.Info ?? default;

    /// <summary>Calls back whenever the state is entered. A state that isn't there is entered once after each trigger and play.</summary>
    public void WhenEntered(string state, Action callback, int layer = 0) => Watch(new StateWatch(Hash(state), IsForLeaving: false, callback), state, layer);

    public void WhenLeft(string state, Action callback, int layer = 0) => Watch(new StateWatch(Hash(state), IsForLeaving: true, callback), state, layer);

    /// <summary>Lets time pass out of turn; 0 shows the present pose.</summary>
    public void Advance(double seconds)
    {
        foreach (var layer in Layers)
            if (!IsDestroyed)
                layer.Step(seconds * Speed);
        if (usedTriggers.Count == 0)
            return;
        triggers.ExceptWith(usedTriggers);
        usedTriggers.Clear();
    }

    protected internal override void OnEnabled()
    {
        foreach (var layer in Layers)
            layer.Restart();
    }

    /// <summary>A wish from before it was hidden must not act when it is shown again.</summary>
    protected internal override void OnDisabled() => ResetTriggers();

    protected internal override void AnimationStep() => Advance(InRealTime ? Live.Clock.UnscaledDelta : Live.Clock.Delta);

    internal bool Holds(AnimatorCondition condition) =>
        condition.IsTrigger ? triggers.Contains(condition.Hash) : condition.Holds(values.GetValueOrDefault(condition.Hash));

    /// <summary>The trigger goes at the end of the step: other layers may wait for it too.</summary>
    internal void Use(AnimatorCondition condition)
    {
        if (condition.IsTrigger)
            usedTriggers.Add(condition.Hash);
    }

    void Trigger(int hash, string? name)
    {
        if (Array.Exists(Plan.Layers, layer => layer.Knows(hash)))
            triggers.Add(hash);
        else
            Report("trigger", hash, name);
        foreach (var layer in Layers)
            layer.ExpectArrival();
    }

    void Play(int hash, string? name, int index, float share)
    {
        if (Find(index) is not { } layer)
            return;
        layer.ExpectArrival();
        if (layer.Plan.Find(hash) is { } state)
            layer.Enter(state, share * state.Clip.Length);
        else
            Report("state", hash, name);
    }

    bool IsIn(int hash, string? name, int index)
    {
        if (Find(index) is not { } layer)
            return true;
        if (layer.Plan.Find(hash) is { } state)
            return ReferenceEquals(layer.State, state);
        Report("state", hash, name);
        return layer.Played >= 1;
    }

    void Watch(StateWatch watch, string state, int index)
    {
        var layer = Find(index) ?? Layers[0];
        if (layer.Plan.Find(watch.Hash) is null)
            Report("state", watch.Hash, state);
        layer.Add(watch);
    }

    AnimatorLayer? Find(int layer) => layer >= 0 && layer < Layers.Length ? Layers[layer] : null;

    void Report(string kind, int hash, string? name)
    {
        if (reported.Add(hash))
            Log.Warn($"{Node.Path}: the animator {controller?.Name} has no {kind} {name ?? hash.ToString()}.");
    }
}

/// <summary>A moment of an animator's state.</summary>
/// <param name="Hash">Stands for "Layer.State".</param>
/// <param name="Length">Seconds of one round.</param>
/// <param name="Played">How often it has played through.</param>
public readonly record struct StateInfo(string Name, int Hash, float Length, float Played);

/// <summary>Somebody who waits for a state to be entered or left.</summary>
sealed record StateWatch(int Hash, bool IsForLeaving, Action Callback);
