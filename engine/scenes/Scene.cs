namespace Engine;

/// <summary>A loaded scene: its name and its top nodes in order.</summary>
sealed class Scene(string name)
{
    public string Name => name;

    public List<SceneNode> Roots { get; } = [];
}
