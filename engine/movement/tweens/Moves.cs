namespace Engine;

/// <summary>The usual movements of a node and of what a canvas shows. Each returns its tween; without an ease it is quick at first and soft at the end.</summary>
public static class Moves
{
    public static Tween MoveTo(this Transform place, Vector3 point, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.Position, value => place.Position = value, point, seconds, ease);

    public static Tween MoveLocalTo(this Transform place, Vector3 point, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalPosition, value => place.LocalPosition = value, point, seconds, ease);

    /// <summary>Moves by a way relative to the parent, from wherever the node stands when it sets out.</summary>
    public static Tween MoveBy(this Transform place, Vector3 way, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalPosition, value => place.LocalPosition = value, from => from + way, Vector3.Lerp, seconds, ease);

    /// <summary>Moves a rectangle relative to its anchors.</summary>
    public static Tween SlideTo(this UiRect rect, Vector2 anchored, double seconds, Ease? ease = null) =>
        Live.Tweens.To(rect.Node, () => rect.Anchored, value => rect.Anchored = value, anchored, seconds, ease);

    /// <summary>One hop to a point in the world, so high above the straight way.</summary>
    public static Tween JumpTo(this Transform place, Vector3 point, float height, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.Position, value => place.Position = value, _ => point, Hop(height), seconds, ease ?? Ease.Linear);

    public static Tween JumpLocalTo(this Transform place, Vector3 point, float height, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalPosition, value => place.LocalPosition = value, _ => point, Hop(height), seconds, ease ?? Ease.Linear);

    /// <summary>Turns to local angles, about each axis the shorter way.</summary>
    public static Tween TurnTo(this Transform place, Vector3 degrees, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalAngles, value => place.LocalAngles = value, from => from + Way(from, degrees), Vector3.Lerp, seconds, ease);

    /// <summary>Turns by angles, full turns included.</summary>
    public static Tween TurnBy(this Transform place, Vector3 degrees, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalAngles, value => place.LocalAngles = value, from => from + degrees, Vector3.Lerp, seconds, ease);

    public static Tween TurnTo(this Transform place, Quaternion rotation, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalRotation, value => place.LocalRotation = value, rotation, seconds, ease);

    /// <summary>Turns until the node's z axis points at a point in the world.</summary>
    public static Tween LookAt(this Transform place, Vector3 point, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.Rotation, value => place.Rotation = value, _ => Angles.Toward(point - place.Position), Quaternion.Slerp, seconds, ease);

    public static Tween ScaleTo(this Transform place, Vector3 scale, double seconds, Ease? ease = null) =>
        Live.Tweens.To(place.Node, () => place.LocalScale, value => place.LocalScale = value, scale, seconds, ease);

    public static Tween ScaleTo(this Transform place, float scale, double seconds, Ease? ease = null) => place.ScaleTo(new Vector3(scale), seconds, ease);

    /// <summary>Fades a whole group of a canvas.</summary>
    public static Tween FadeTo(this CanvasGroup group, float alpha, double seconds, Ease? ease = null) =>
        Live.Tweens.To(group, () => group.Alpha, value => group.Alpha = value, alpha, seconds, ease);

    public static Tween FadeTo(this Graphic graphic, float alpha, double seconds, Ease? ease = null) =>
        Live.Tweens.To(graphic, () => graphic.Color.A, value => graphic.Color = graphic.Color.WithAlpha(value), alpha, seconds, ease);

    /// <summary>Shakes the local position and brings it back.</summary>
    public static Tween Shake(this Transform place, double seconds, Vector3 strength, Shaking? shaking = null)
    {
        var way = (shaking ?? new Shaking()).Draw(strength, seconds);
        return Live.Tweens.To(place.Node, () => place.LocalPosition, value => place.LocalPosition = value, from => from, (from, _, share) => from + way(share), seconds, Ease.Linear);
    }

    /// <summary>Straight along x and z; up quick at first, down the same way mirrored.</summary>
    static Func<Vector3, Vector3, float, Vector3> Hop(float height) => (from, to, share) =>
        Vector3.Lerp(from, to, share) + new Vector3(0, height * 4 * share * (1 - share), 0);

    static Vector3 Way(Vector3 from, Vector3 to) =>
        new(Angles.Difference(from.X, to.X), Angles.Difference(from.Y, to.Y), Angles.Difference(from.Z, to.Z));
}
