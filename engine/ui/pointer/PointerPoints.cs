namespace Engine;

public static class PointerPoints
{
    /// <summary>Where the pointer is on a node's rectangle, relative to its pivot; nothing if the node is in no canvas or has no size.</summary>
    public static Vector2? PointOn(this PointerEvent pointer, SceneNode node) => PointOn(node, pointer.Position);

    public static Vector2? PointOn(SceneNode node, Vector2 screenPoint)
    {
        var scale = node.Transform.WorldScale;
        if (Canvas.Of(node) is not { } canvas || scale.X == 0 || scale.Y == 0)
            return null;
        var point = node.Transform.ToLocal(canvas.ToWorld(screenPoint));
        return new Vector2(point.X, point.Y);
    }
}
