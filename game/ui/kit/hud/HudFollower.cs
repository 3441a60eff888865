namespace Game.UI.Kit;

/// <summary>Keeps something of the user interface over a place in the world that moves, as gauges and signs over heads do.</summary>
public sealed class HudFollower : Component
{
    Func<Vector3>? place;
    SceneNode? target;

    /// <summary>How far beside the place it stands, in canvas units.</summary>
    public Vector2 Offset;

    /// <summary>How far it stays from the edges of the screen; it may leave if this is null.</summary>
    public Vector2? Inset;

    /// <summary>Follows a place in the world for as long as the node lives that it belongs to.</summary>
    public void Follow(SceneNode target, Func<Vector3> place)
    {
        (this.target, this.place) = (target, place);
        Step();
    }

    /// <summary>Follows a point of a node, given in the node's own measures.</summary>
    public void Follow(SceneNode target, Vector3 point = default) => Follow(target, () => target.Transform.ToWorld(point));

    /// <summary>From now on it stands so much further beside the place.</summary>
    public void Shift(Vector2 way)
    {
        Offset += way;
        Step();
    }

    public void Stop() => place = null;

    // After skeletons have moved, so that it is right in this very frame.
    protected override void LateStep() => Step();

    void Step()
    {
        if (place == null || target == null || Node.Parent is not { } parent)
            return;
        if (Live.Find(nameof(MainCamera))?.GetComponent<Camera>() is not { } eye || Canvas.Of(Node) is not { } canvas)
            return;
        var at = place();
        // Whoever flies past the eye was seen last where they left the picture.
        if (eye.ToPoint(at).Z <= 0)
            return;
        var seen = parent.Transform.ToLocal(canvas.ToWorld(eye.ToScreen(at)));
        var spot = new Vector2(seen.X, seen.Y) + Offset;
        if (Inset is { } inset && parent.Rect is { } screen)
            spot = Vector2.Clamp(spot, screen.Min + inset, screen.Max - inset);
        Transform.LocalPosition = new Vector3(spot, 0);
    }
}
