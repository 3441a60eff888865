namespace Game.UI.Kit;

/// <summary>
/// Lets an icon be carried to another place by finger. It rises above everything, lets touches through, so that a
/// <see cref="DropPlace"/> below notices it, and returns. Only one is carried at a time. Switched off, it leaves drags to the
/// list that it lies in.
/// </summary>
public class DragIcon : Component, IBeginDrag, IDrag, IEndDrag
{
    const float LiftedScale = 1.12f;
    const double ReturnSeconds = 0.14;

    /// <summary>How far from its middle a finger can hold it.</summary>
    const float GripRange = 40;

    /// <summary>A short and quick pull is a tap that trembled: canvas units and seconds.</summary>
    const float TapRange = 24;
    const double TapSeconds = 0.25;

    // One a thread, as the engine's stage is: tests run side by side.
    [ThreadStatic] static DragIcon? carried;

    NodeHome? home;
    Vector2 grip;
    Tween? returning;
    Vector3 start;
    double liftTime;

    /// <summary>The icon that is being carried now, wherever it belongs.</summary>
    public static DragIcon? Carried => carried == null ? null : carried;

    /// <summary>Which place it lies in; for its owner, who gives places their numbers.</summary>
    public int Place { get; set; }

    public Signal Lifted { get; } = new();

    /// <summary>Told when the finger has let it go, after the place that it was dropped on.</summary>
    public Signal Released { get; } = new();

    /// <summary>A place has taken it: what lies there now is its owner's business, and nothing glides back.</summary>
    internal bool IsTaken { get; set; }

    public virtual void OnBeginDrag(PointerEvent pointer) => Lift(pointer.PressPosition);

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (Carried != this)
            return;
        var place = PlaceOf(pointer.Position) - grip;
        Transform.LocalPosition = new Vector3(place.X, place.Y, 0);
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (Carried != this)
            return;
        var isTap = Vector2.Distance(pointer.Position, pointer.PressPosition) < TapRange && Live.Clock.UnscaledTime - liftTime < TapSeconds;
        PutBack();
        Released.Invoke();
        if (isTap)
            Live.Events.Click(Node.GetInTree<Button>()?.Node ?? Node);
    }

    /// <param name="finger">Where the finger holds it, in screen points.</param>
    protected void Lift(Vector2 finger)
    {
        if (Carried != null || Canvas.Of(Node) is not { } canvas)
            return;
        returning?.Complete();
        (carried, IsTaken, liftTime) = (this, false, Live.Clock.UnscaledTime);
        home = new NodeHome(Node);
        start = Transform.Position;
        Node.SetParent(canvas.Node);
        Transform.LocalScale *= LiftedScale;
        Node.AddComponentWithCheck<CanvasGroup>().TakesTouches = false;
        grip = PlaceOf(finger) - new Vector2(Transform.LocalPosition.X, Transform.LocalPosition.Y);
        if (grip.Length() > GripRange)
            grip = Vector2.Zero;
        Lifted.Invoke();
    }

    /// <summary>What was switched off while somebody carried it lies in its place again.</summary>
    protected override void OnEnabled()
    {
        if (home != null)
            Return();
    }

    protected override void OnDisabled()
    {
        if (Carried != this)
            return;
        carried = null;
        Released.Invoke();
    }

    Vector2 PlaceOf(Vector2 screenPoint)
    {
        var place = Node.Parent!.Transform.ToLocal(Canvas.Of(Node)!.ToWorld(screenPoint));
        return new Vector2(place.X, place.Y);
    }

    void PutBack()
    {
        carried = null;
        var from = Transform.Position;
        if (Return() && !IsTaken)
            GlideFrom(from);
    }

    bool Return()
    {
        var place = home!;
        home = null;
        Node.GetComponent<CanvasGroup>()!.TakesTouches = true;
        return place.TakeBack();
    }

    void GlideFrom(Vector3 place)
    {
        var way = Node.Parent!.Transform.ToLocal(place) - Node.Parent.Transform.ToLocal(start);
        var rest = Transform.LocalPosition;
        Transform.LocalPosition = rest + way;
        returning = Transform.MoveLocalTo(rest, ReturnSeconds).InRealTime();
    }
}
