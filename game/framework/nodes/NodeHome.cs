namespace Game.Framework;

/// <summary>Remembers where a node stands, so that it can be put back to the very place.</summary>
public sealed class NodeHome(SceneNode node)
{
    readonly SceneNode? parent = node.Parent;
    readonly int index = node.SiblingIndex;
    readonly Vector3 position = node.Transform.LocalPosition;
    readonly Vector3 scale = node.Transform.LocalScale;
    readonly (Vector2 Anchored, Vector2 Extent)? area = node.Rect is { } rect ? (rect.Anchored, rect.Extent) : null;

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
        if (area is { } place)
            (node.Rect!.Anchored, node.Rect.Extent) = place;
        else
            node.Transform.LocalPosition = position;
        return true;
    }
}
