/*
 * Moves, turns, scales and colours what stands in the numbered places of the stage. A call
 * resolves its id through OnSlot, which runs the action at once on an occupied place and passes
 * over an empty or unknown one, so a caller gets no sign that nothing happened. Timed changes are
 * handed to the place with a duration and an ease, while sort order and material or particle
 * colours are set directly. Goals given relative to another place are worked out first, by
 * FindPosition or MoveAlong.
 */
namespace Game.Production;

public sealed partial class ProductionObjectManager
{
    /// <summary>
    /// The goal is counted from the local position at the time of the call, even in the middle of
    /// another move: at x = 2 on the way to 10, a vec of x = 3 leads to 5, not 13.
    /// </summary>
    public void MoveObject(ObjectListID id, Vector3 vec, float duration, Ease ease, bool isJump = false, float jumpPower = 0) =>
        OnSlot(id, place => place.Move(place.SceneNode!.Transform.LocalPosition + vec, duration, ease, isJump, jumpPower));

    /// <summary>
    /// Takes a position local to the node's parent, unlike MoveToRelativePosition, which works in
    /// world space.
    /// </summary>
    public void MoveToPosition(ObjectListID id, Vector3 pos, float duration, Ease ease, bool isJump = false, float jumpPower = 0) =>
        OnSlot(id, place => place.Move(pos, duration, ease, isJump, jumpPower));

    public void MoveToRelativePosition(
        ObjectListID id, ObjectListID targetId, Vector3 vec, float duration, Ease ease, bool isDefaultPos = false, bool isJump = false,
        float jumpPower = 0, bool isSavePos = false)
    {
        // An empty target place gives null, and then nothing moves. The offset is added along the
        // world's axes, so it doesn't turn with the target.
        if (FindPosition(targetId, isDefaultPos, isSavePos) is { } position)
            OnSlot(id, place => place.MoveInWorld(position + vec, duration, ease, isJump, jumpPower));
    }

    public void MoveShake(ObjectListID id, Vector3 vec, float duration, float interval, Ease strength) =>
        OnSlot(id, place => place.Shake(vec, duration, interval, strength));

    /// <summary>Turns by angles, full turns included.</summary>
    public void RotateObject(ObjectListID id, Vector3 vec, float duration, Ease ease) =>
        OnSlot(id, place => place.Turn(transform => transform.TurnBy(vec, duration, ease)));

    /// <summary>Turns to angles, about each axis the shorter way.</summary>
    public void RotateAbs(ObjectListID id, Vector3 vec, float duration, Ease ease) =>
        OnSlot(id, place => place.Turn(transform => transform.TurnTo(vec, duration, ease)));

    public void RotateLookAt(ObjectListID id, float duration, Ease ease)
    {
        if (ProductionCamera.Find() is { } camera)
            OnSlot(id, place => place.Turn(transform => transform.LookAt(camera.Transform.Position, duration, ease)));
    }

    /// <summary>
    /// Both places must be occupied, or nothing turns.
    /// </summary>
    public void RotateLookAt(ObjectListID id, ObjectListID targetId, float duration, Ease ease) =>
        OnSlot(targetId, target => OnSlot(id, place => place.Turn(transform => transform.LookAt(target.SceneNode!.Transform.Position, duration, ease))));

    public void FlipObjectX(ObjectListID id) => OnSlot(id, static place => place.FlipX());

    /// <summary>
    /// Adds to the scale, where ScaleMul multiplies it axis by axis and ScaleAbs ignores it: from
    /// 2, a vec of 0.5 leads to 2.5, 1 and 0.5.
    /// </summary>
    public void Scale(ObjectListID id, Vector3 vec, float duration, Ease ease) => OnSlot(id, place => place.Scale(from => from + vec, duration, ease));

    public void ScaleMul(ObjectListID id, Vector3 vec, float duration, Ease ease) => OnSlot(id, place => place.Scale(from => from * vec, duration, ease));

    public void ScaleAbs(ObjectListID id, Vector3 vec, float duration, Ease ease) => OnSlot(id, place => place.Scale(_ => vec, duration, ease));

    /// <summary>
    /// Differs from MoveBezier only in handing on two points instead of three; the last one is the
    /// end of the way.
    /// </summary>
    public void MoveB_Sprine(ObjectListID id, ObjectListID targetId, Vector3 point, Vector3 endPos, float duration, Ease ease) =>
        MoveAlong(id, targetId, [point, endPos], duration, ease);

    public void MoveBezier(ObjectListID id, ObjectListID targetId, Vector3 point1, Vector3 point2, Vector3 endPos, float duration, Ease ease) =>
        MoveAlong(id, targetId, [point1, point2, endPos], duration, ease);

    public void SetEffectColor(ObjectListID id, Color color, float duration) => OnSlot(id, place => place.FadeColor(_ => color, duration));

    /// <summary>
    /// Keeps the colour that the place passes in and replaces only its alpha.
    /// </summary>
    public void SetEffectColorA(ObjectListID id, float alpha, float duration) =>
        OnSlot(id, place => place.FadeColor(from => from.WithAlpha(alpha), duration));

    public void SetSortOrder(ObjectListID id, int order) => OnSlot(id, place =>
    {
        // Looks at the node itself only; renderers below it keep their order, unlike with
        // SetColor.
        if (place.SceneNode!.GetComponent<Renderer>() is { } renderer)
            renderer.SortingOrder = order;
    });

    /// <summary>
    /// Needs a material on each renderer it finds.
    /// </summary>
    public void SetColor(ObjectListID id, Color color) => OnTree<Renderer>(id, renderer => renderer.Material!.Color = color);

    public void SetColorA(ObjectListID id, float alpha) => OnTree<Renderer>(id, renderer => renderer.Material!.Color = renderer.Material.Color.WithAlpha(alpha));

    public void SetColorParticle(ObjectListID id, Color color) => OnTree<ParticleSystem>(id, particles => particles.StartColor = color);

    /// <summary>Lets a figure stand upright in the picture, or turn with what it stands on.</summary>
    public void SetLookAtCam(ObjectListID id) => OnTree<CharClip>(id, static clip => clip.LookAtCam = true);

    public void UnsetLookAtCam(ObjectListID id) => OnTree<CharClip>(id, static clip => clip.LookAtCam = false);

    /// <summary>The place goes on, but counts as empty once the node is gone.</summary>
    public void DestroyObject(ObjectListID id, float term = 0) => OnSlot(id, place => place.SceneNode!.Destroy(term));

    /// <summary>Acts on all components of a kind on the node of a place and below it, as far as they are switched on.</summary>
    public void OnTree<T>(ObjectListID id, Action<T> action) where T : class => OnSlot(id, place =>
    {
        // Reaches only what is found during the call; a component added or switched on later isn't
        // touched.
        foreach (var component in place.SceneNode!.GetAllInTree<T>())
            action(component);
    });

    /// <summary>Where something stands in the world, or stood at first, or when that was noted. Null for an empty place.</summary>
    public Vector3? FindPosition(ObjectListID id, bool isDefaultPos, bool isSavePos)
    {
        if (getManageObject(id) is not { SceneNode: { } node } place)
            return null;
        // The saved position wins if both flags are set. Both noted positions are local to
        // WorldObject and must be converted, while the node's own is already in world space.
        return isSavePos ? WorldObject.Transform.ToWorld(place.SavePos)
            : isDefaultPos ? WorldObject.Transform.ToWorld(place.DefaultPos)
            : node.Transform.Position;
    }

    void MoveAlong(ObjectListID id, ObjectListID targetId, Vector3[] points, float duration, Ease ease)
    {
        // The points are offsets from the target's world position, read once: with the target at
        // (4, 0, 0), the point (1, 2, 0) becomes (5, 2, 0). If the target moves afterwards, the
        // path stays where it was.
        if (GetSceneNode(targetId) is { } target)
            OnSlot(id, place => place.MoveAlong([.. points.Select(point => target.Transform.Position + point)], duration, ease));
    }
}
