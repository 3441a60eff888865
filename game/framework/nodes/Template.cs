namespace Game.Framework;

/// <summary>Makes screens, windows and their parts from templates.</summary>
public static class Template
{
    /// <summary>Copies a template and returns the component on its top node, which gets the component's name: that is how it is found.</summary>
    public static T Create<T>(string path, SceneNode? parent = null) where T : Component
    {
        if (Live.Resources.Load<SceneNode>(path)?.GetComponent<T>() is not { } model)
            throw new InvalidOperationException($"The template {path} has no {typeof(T).Name}.");
        var copy = Live.Instantiate(model, parent)!;
        copy.Name = typeof(T).Name;
        return copy;
    }
}
