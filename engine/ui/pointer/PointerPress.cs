namespace Engine;

/// <summary>
/// Follows one finger from touch to release. It ends in one of two ways: released, with up, click or drop, and exit; or
/// cancelled, with end drag and exit alone.
/// </summary>
sealed class PointerPress(EventSystem events, int finger)
{
    /// <summary>Screen points that a finger may tremble before a press becomes a drag.</summary>
    const float DragThreshold = 8;

    readonly PointerEvent pointer = new() { Finger = finger };
    readonly List<SceneNode> entered = [];
    readonly List<SceneNode> hovered = [];
    SceneNode? clicked;
    SceneNode? draggable;
    SceneNode? reached;
    bool isStray;
    bool isDown;
    bool isDragging;

    /// <param name="isStray">It can pull something, but taps nothing.</param>
    public void Begin(Vector2 position, bool isStray)
    {
        // A release can get lost, for example to another window.
        Cancel();
        isDown = true;
        isDragging = false;
        this.isStray = isStray;
        (pointer.Position, pointer.PressPosition, pointer.Delta, pointer.Dragged) = (position, position, Vector2.Zero, null);
        Hover();
        clicked = isStray ? null : PointerDispatch.FindHandler(pointer.Hit, PointerKind.Click);
        draggable = PointerDispatch.FindDragged(pointer.Hit);
        pointer.Pressed = isStray ? null : PointerDispatch.FindHandler(pointer.Hit, PointerKind.Down) ?? clicked;
        reached = clicked ?? pointer.Pressed;
        PointerDispatch.Send(pointer.Pressed, PointerKind.Down, pointer);
        pointer.IsCatch = false;
        if (isDown)
            PointerDispatch.Send(draggable, PointerKind.PotentialDrag, pointer);
        if (pointer.IsCatch)
            clicked = null;
    }

    public void Move(Vector2 position)
    {
        if (!isDown || position == pointer.Position)
            return;
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        Hover();
        if (isDown && !isDragging && draggable != null && Vector2.Distance(position, pointer.PressPosition) > DragThreshold)
            BeginDrag();
        if (isDown && isDragging)
            PointerDispatch.Send(draggable, PointerKind.Drag, pointer);
    }

    public void End(Vector2 position)
    {
        if (!isDown)
            return;
        Move(position);
        if (!isDown)
            return;
        Hover();
        // From here on a handler that switches input off has nothing left to cancel.
        isDown = false;
        if (!isDragging && !isStray)
            events.NoteTap(position, reached);
        PointerDispatch.Send(pointer.Pressed, PointerKind.Up, pointer);
        if (isDragging)
        {
            PointerDispatch.Send(PointerDispatch.FindHandler(pointer.Hit, PointerKind.Drop), PointerKind.Drop, pointer);
            pointer.IsSlip = false;
            PointerDispatch.Send(draggable, PointerKind.EndDrag, pointer);
        }
        if ((!isDragging || pointer.IsSlip) && clicked != null && PointerDispatch.FindHandler(pointer.Hit, PointerKind.Click) == clicked)
            PointerDispatch.Send(clicked, PointerKind.Click, pointer);
        Leave();
    }

    public void Cancel()
    {
        if (!isDown)
            return;
        isDown = false;
        if (isDragging)
            PointerDispatch.Send(draggable, PointerKind.EndDrag, pointer);
        Leave();
    }

    /// <summary>Touches one node as if a finger had tapped it, whatever lies over it.</summary>
    public void Tap(SceneNode node)
    {
        var target = PointerDispatch.FindHandler(node, PointerKind.Click);
        var pressed = PointerDispatch.FindHandler(node, PointerKind.Down) ?? target;
        (pointer.Hit, pointer.Pressed, pointer.Dragged) = (node, pressed, null);
        PointerDispatch.Send(pressed, PointerKind.Down, pointer);
        PointerDispatch.Send(pressed, PointerKind.Up, pointer);
        PointerDispatch.Send(target, PointerKind.Click, pointer);
        PointerDispatch.Send(pressed, PointerKind.Exit, pointer);
    }

    /// <summary>A drag takes the press away from whoever had it, and with it the click, unless it was a slip.</summary>
    void BeginDrag()
    {
        isDragging = true;
        pointer.Dragged = draggable;
        if (pointer.Pressed != draggable)
        {
            PointerDispatch.Send(pointer.Pressed, PointerKind.Up, pointer);
            pointer.Pressed = null;
        }
        if (isDown)
            PointerDispatch.Send(draggable, PointerKind.BeginDrag, pointer);
    }

    /// <summary>Looks what lies under the finger now: nodes that are no longer under it are left, others entered.</summary>
    void Hover()
    {
        pointer.Hit = events.TopAt(pointer.Position);
        hovered.Clear();
        for (var node = pointer.Hit; node != null; node = node.Parent)
            hovered.Add(node);
        for (var i = 0; i < entered.Count; i++)
            if (!hovered.Contains(entered[i]))
                PointerDispatch.Send(entered[i], PointerKind.Exit, pointer);
        for (var i = hovered.Count - 1; i >= 0; i--)
            if (!entered.Contains(hovered[i]))
                PointerDispatch.Send(hovered[i], PointerKind.Enter, pointer);
        entered.Clear();
        if (isDown)
            entered.AddRange(hovered);
    }

    void Leave()
    {
        for (var i = 0; i < entered.Count; i++)
            PointerDispatch.Send(entered[i], PointerKind.Exit, pointer);
        entered.Clear();
        (clicked, draggable, pointer.Pressed, pointer.Dragged) = (null, null, null, null);
    }
}
