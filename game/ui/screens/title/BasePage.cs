namespace Game.UI;

/// <summary>A page of a scene that shows one at a time. It finds what is on it by name, and remembers what it found.</summary>
public abstract class BasePage : Korvid.BaseBehaviour
{
    readonly Dictionary<(string Name, Type Kind), EngineObject?> found = [];

    /// <summary>The node of that name, switched off or not; none, if the page has none.</summary>
    public SceneNode? GetSceneNode(string name) => Remember(name, () => Node.Find(name, includeInactive: true));

    public Image? GetImage(string name) => Remember(name, () => GetSceneNode(name)?.GetComponent<Image>());

    public ScrollBar? GetScrollBar(string name) => Remember(name, () => GetSceneNode(name)?.GetComponent<ScrollBar>());

    /// <summary>The text on the node of that name, which gets one if it has none.</summary>
    public Text? GetText(string name) => Remember(name, () => GetOrAdd<Text>(GetSceneNode(name)));

    /// <summary>The button on the node of that name, which becomes one if it is none.</summary>
    public Button? GetButton(string name) => Remember(name, () => GetOrAdd<Button>(GetSceneNode(name)));

    T? Remember<T>(string name, Func<T?> find) where T : EngineObject
    {
        if (!found.TryGetValue((name, typeof(T)), out var known))
            found[(name, typeof(T))] = known = find();
        return (T?)known;
    }

    static T? GetOrAdd<T>(SceneNode? node) where T : Component, new() => node?.GetComponent<T>() ?? node?.AddComponent<T>();
}
