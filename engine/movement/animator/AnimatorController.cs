namespace Engine;

/// <summary>
/// The states of an animator with their clips and the ways between them, as data. The file holds <c>state</c> elements,
/// each written like a clip, in the layer "Base Layer" or in <c>layer</c>s of their own. <c>to</c> is a way out: when a
/// trigger is set (<c>on</c>), when conditions hold (<c>if="open, !quiet, mood = 3"</c>), or, with neither, when the
/// state has played once. A <c>to</c> outside the states leads there from everywhere.
/// </summary>
public sealed class AnimatorController : EngineObject
{
    const string FirstLayer = "Base Layer";
    const float DefaultLength = 0.5f;

    internal AnimatorController(AnimatorLayerPlan[] layers) => Layers = layers;

    /// <summary>
    /// Serves where there is none: one state that plays half a second, again after every trigger. Whatever a screen waits
    /// for has come when it has played.
    /// </summary>
    internal static AnimatorController Stopgap { get; } =
        new([new AnimatorLayerPlan(FirstLayer, [new AnimatorStatePlan(FirstLayer, "Default", Clip.Empty("Default", DefaultLength), 1, [])], [])]);

    internal AnimatorLayerPlan[] Layers { get; }

    internal static AnimatorController Read(ResourceFile file)
    {
        var root = TemplateElement.Parse(file.File, file.ReadText());
        if (root.Name != "animator")
            throw root.Fail("an animator file holds <animator>");
        var reader = new ControllerReader(file.Resources);
        var layers = root.Children.Where(child => child.Name == "layer")
            .Select(layer => reader.ReadLayer(layer, layer["name"] ?? throw layer.Fail("<layer> needs a name")));
        if (!root.Children.Exists(child => child.Name == "layer") || root.Children.Exists(child => child.Name == "state"))
            layers = layers.Prepend(reader.ReadLayer(root, FirstLayer));
        return new AnimatorController([.. layers]);
    }
}

sealed record AnimatorLayerPlan(string Name, AnimatorStatePlan[] States, AnimatorWay[] FromAnywhere)
{
    /// <summary>The state of this name, plain or with the layer's before it.</summary>
    public AnimatorStatePlan? Find(int hash)
    {
        foreach (var state in States)
            if (state.Has(hash))
                return state;
        return null;
    }

    public bool Knows(int trigger) => AllWays.Any(way => Array.Exists(way.Conditions, condition => condition.Hash == trigger));

    IEnumerable<AnimatorWay> AllWays => States.SelectMany(state => state.Ways).Concat(FromAnywhere);
}

sealed record AnimatorStatePlan(string Layer, string Name, Clip Clip, float Speed, AnimatorWay[] Ways)
{
    public int NameHash { get; } = Animator.Hash(Name);

    public int FullHash { get; } = Animator.Hash($"{Layer}.{Name}");

    public bool Has(int hash) => hash == NameHash || hash == FullHash;
}

/// <summary>A way to another state of the layer, open while all conditions hold.</summary>
sealed record AnimatorWay(string Target, AnimatorCondition[] Conditions)
{
    public bool HasTrigger { get; } = Array.Exists(Conditions, condition => condition.IsTrigger);
}

sealed record AnimatorCondition(string Name, bool IsTrigger, char Comparison, float Value)
{
    public int Hash { get; } = Animator.Hash(Name);

    public bool Holds(float value) => Comparison switch
    {
        '=' => value == Value,
        '<' => value < Value,
        '>' => value > Value,
        _ => value != Value,
    };
}
