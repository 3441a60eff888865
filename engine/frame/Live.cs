namespace Engine;

/// <summary>The running game's engine, reachable from everywhere on its thread. Tests run many side by side, each on its own thread.</summary>
public static class Live
{
    [ThreadStatic] static Stage? stage;

    public static Stage Stage
    {
        get => stage ?? throw new InvalidOperationException("No stage runs on this thread.");
        internal set => stage = value;
    }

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
    public static SceneNode? Instantiate(SceneNode? model, SceneNode? parent = null) => Instantiate(model, model, parent);

    /// <summary>Copies the node that carries a component and returns the component's twin.</summary>
    public static T? Instantiate<T>(T? model, SceneNode? parent = null) where T : Component => Instantiate(model?.Node, model, parent);

    static T? Instantiate<T>(SceneNode? root, T? model, SceneNode? parent) where T : EngineObject
    {
        if (root == null || model == null)
        {
            Log.Warn($"Nothing to copy: the {typeof(T).Name} is missing.");
            return null;
        }
        var (copy, twin) = NodeCopier.Copy(root, model);
        copy.Name = root.Name + "(Clone)";
        copy.ComeAlive(parent);
        copy.Awaken();
        return twin;
    }
}
