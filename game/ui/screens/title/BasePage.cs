namespace Game.UI.Screens.Title;

/// <summary>A page of a scene that shows one at a time. It finds what is on it by name, and remembers what it found.</summary>
public abstract class BasePage : BaseBehaviour
{
    readonly Dictionary<(string Name, Type Kind), Component?> found = [];

    /// <summary>The text on the node of that name, which gets one if it has none. Nothing without such a node.</summary>
    public Text? GetText(string name) => Find<Text>(name);

    /// <summary>The button on the node of that name, which becomes one if it is none. Nothing without such a node.</summary>
    public Button? GetButton(string name) => Find<Button>(name);

    T? Find<T>(string name) where T : Component, new()
    {
        if (!found.TryGetValue((name, typeof(T)), out var known))
            found[(name, typeof(T))] = known = Node.Find(name, includeInactive: true)?.AddComponentWithCheck<T>();
        return (T?)known;
    }
}
