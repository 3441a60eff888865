namespace Korvid;

/// <summary>Remembers where a node of the user interface stands, so that it can be put back to the very place.</summary>
public sealed class NodeHome(SceneNode node)
{
    readonly SceneNode? parent = node.Parent;
    readonly int index = node.SiblingIndex;
    readonly Vector2 anchored = node.AddRect().Anchored;
    readonly Vector2 extent = node.AddRect().Extent;
    readonly Vector3 scale = node.Transform.LocalScale;

    /// <summary>False if there is no such place any more; then the node goes, too.</summary>
    public bool TakeBack()
    {
        if (node == null)
            return false;
        if (parent == null)
        {
            node.Destroy();
            return false;
        }
        node.SetParent(parent, keepWorld: false);
        node.SiblingIndex = index;
        node.Transform.LocalScale = scale;
        (node.AddRect().Anchored, node.AddRect().Extent) = (anchored, extent);
        return true;
    }
}
