namespace Game.Framework;

/// <summary>Helpers on scene nodes that the engine's own searches don't give.</summary>
public static class nsSceneNodeExtensions
{
    /// <summary>Shows or hides everything drawn below a node; the nodes themselves stay active.</summary>
    public static void SetVisible(this SceneNode node, bool visible)
    {
        foreach (var seen in node.GetAllInTree<IVisible>())
            seen.Enabled = visible;
    }

    public static void DestroyChildren(this SceneNode node)
    {
        foreach (var child in node.Children)
            child.Destroy();
    }

    public static void SetLayerRecursively(this SceneNode node, string layer)
    {
        var number = Layers.Number(layer);
        foreach (var below in node.WithDescendants())
            below.Layer = number;
    }

    /// <summary>Puts everything drawn below a node on a layer, except where the material's name contains "OPACITY".</summary>
    public static void SetLayerForEffect(this SceneNode node, string layer)
    {
        var number = Layers.Number(layer);
        foreach (var renderer in node.GetAllInTree<Renderer>())
            if (renderer.SharedMaterial?.Name.Contains("OPACITY") != true)
                renderer.Node.Layer = number;
    }

    /// <summary>The node's component of a type; one is added where there is none.</summary>
    public static T AddComponentWithCheck<T>(this SceneNode node) where T : Component, new() =>
        node.GetComponent<T>() ?? node.AddComponent<T>();
}
