using Game.Common;

namespace Game.UI;

/// <summary>Keeps something of the user interface over a place in the world that moves, as gauges and signs over heads do.</summary>
public sealed class HudFollower : Component
{
    Func<Vector3>? place;
    SceneNode? target;

    /// <summary>How far beside the place it stands, in canvas units.</summary>
    public Vector2 Offset;

    /// <summary>Follows a place in the world for as long as the node lives that it belongs to.</summary>
    public void Follow(SceneNode target, Func<Vector3> place)
    {
        (this.target, this.place) = (target, place);
        Step();
    }

    /// <summary>Follows a point of a node, given in the node's own measures.</summary>
    public void Follow(SceneNode target, Vector3 point = default) => Follow(target, () => target.Transform.ToWorld(point));

    public void Stop() => place = null;

    // After skeletons have moved, so that it is right in this very frame.
    protected override void LateStep() => Step();

    void Step()
    {
        if (place == null || target == null || Node.Parent is not { } parent)
            return;
        if (Live.Find(nameof(MainCamera))?.GetComponent<Camera>() is not { } eye || Canvas.Of(Node) is not { } canvas)
            return;
        var seen = parent.Transform.ToLocal(canvas.ToWorld(eye.ToScreen(place())));
        Transform.LocalPosition = new Vector3(seen.X + Offset.X, seen.Y + Offset.Y, 0);
    }
}
