namespace Engine;

/// <summary>The running game's engine, reachable from everywhere on its thread. Tests run many side by side, each on its own thread.</summary>
public static class World
{
    [ThreadStatic] static Stage? stage;

    public static Stage Stage
    {
        get => stage ?? throw new InvalidOperationException("No stage runs on this thread.");
        internal set => stage = value;
    }

    public static bool Exists => stage is not null;

    public static Clock Clock => Stage.Clock;

    public static RoutineRunner Routines => Stage.Routines;

    public static Tweens Tweens => Stage.Tweens;

    public static SceneChanger Scenes => Stage.Scenes;

    public static Resources Resources => Stage.Resources;

    public static InputState Input => Stage.Held;

    public static EventSystem Events => Stage.Events;

    public static IDevice Device => Stage.Device;

    /// <summary>The first active node of this name in all loaded scenes.</summary>
    public static SceneNode? Find(string name) => Stage.Nodes.Find(name);

    /// <summary>
    /// Copies a template or a living tree: references inside it point into the copy, all others stay shared.
    /// The copy is named after its model with "(Clone)" and keeps its local placement.
    /// </summary>
    public static SceneNode? Instantiate(SceneNode? model, SceneNode? parent = null)
    {
        if (model == null)
        {
            Log.Warn("Nothing to copy: the model is missing.");
            return null;
        }
        var copy = NodeCopier.Copy(model!);
        copy.Name = model!.Name + "(Clone)";
        copy.ComeAlive(parent);
        copy.Awaken();
        return copy;
    }

    /// <summary>Copies the node that carries a component and returns the component's twin.</summary>
    public static T? Instantiate<T>(T? model, SceneNode? parent = null) where T : Component
    {
        if (model == null)
        {
            Log.Warn($"Nothing to copy: the {typeof(T).Name} is missing.");
            return null;
        }
        var place = IndexOf(model!.Node.Components, model);
        return (T)Instantiate(model.Node, parent)!.Components[place];
    }

    static int IndexOf(IReadOnlyList<Component> components, Component wanted)
    {
        for (var i = 0; i < components.Count; i++)
            if (ReferenceEquals(components[i], wanted))
                return i;
        throw new InvalidOperationException($"{wanted} is not on its node.");
    }
}
