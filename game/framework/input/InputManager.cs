namespace Game.Framework;

/// <summary>
/// Gestures with the pointer over the world, for who registers and for who asks every frame. The wheel pinches.
/// </summary>
public sealed class InputManager : SingletonBehaviour<InputManager>
{
    /// <summary>From which steadiness on a movement is a drag, and its end a flick.</summary>
    const float Steady = 0.9f;

    const double LongPressSeconds = 0.4;

    readonly List<InputGesture> gestures = [];
    readonly List<InputGesture> partners = [];
    readonly GestureInfo info = new();
    readonly DragTrace dragTrace = new();
    readonly DragTrace heldTrace = new();
    double pressTime;
    bool isLongPress;
    bool isDrag;
    bool isWorldPressed;
    const float PinchOfNotch = 1.1f;

    bool wasPinching;

    /// <summary>Looks at the world that gestures point into.</summary>
    public Camera? Camera { get; set; }

    public bool IsButtonDown => Live.Input.WentDown();

    public bool IsButton => Live.Input.IsHeld();

    public bool IsButtonUp => Live.Input.WentUp();

    public int GetTouchCount => Live.Input.Touches.Count;

    /// <summary>In the points of the camera, from the lower left: a battle may be drawn at half the screen's size.</summary>
    public Vector2 GetPosition => Camera == null ? Live.Input.Position : Camera.FromScreen(Live.Input.Position);

    /// <summary>For one frame, again and again while the pointer is held.</summary>
    public bool IsButtonLongPress => IsButton && isLongPress;

    public bool IsButtonDrag => IsButton && isDrag;

    /// <summary>Whether something of the user interface lies under the pointer.</summary>
    public bool IsPointerOverSceneNode => Live.Events.TopAt(Live.Input.Position) is not null;

    /// <summary>The pointer went down over the world and is let go there. Whoever closes a window touches nothing behind it.</summary>
    public bool IsWorldTapped => IsButtonUp && isWorldPressed && !IsPointerOverSceneNode;

    public void RegistGesture(InputGesture gesture)
    {
        var next = gestures.FindIndex(other => other.Order > gesture.Order);
        gestures.Insert(next < 0 ? gestures.Count : next, gesture);
    }

    public void UnregistGesture(InputGesture gesture)
    {
        gestures.Remove(gesture);
        partners.Remove(gesture);
    }

    /// <summary>What lies in the world at a point of the camera; nothing while the pointer is over the user interface.</summary>
    public SceneNode? GetPointObject(Vector2 point) =>
        Camera == null || IsPointerOverSceneNode ? null : Camera.Pick(point);

    protected override void FrameStep()
    {
        if (IsButton || IsButtonUp)
            (info.DeltaPosition, info.ScreenPosition) = (IsButtonDown ? Vector2.Zero : GetPosition - info.ScreenPosition, GetPosition);
        if (IsButtonDown)
        {
            isWorldPressed = !IsPointerOverSceneNode;
            Press();
        }
        if (IsButton)
            Drag();
        if (IsButtonUp)
            Release();
        Pinch();
        FollowHeld();
    }

    void Press()
    {
        partners.Clear();
        partners.AddRange(gestures.Where(gesture => gesture.IsGestureProcess(info)));
        if (partners.Count == 0)
            return;
        dragTrace.Clear();
        (info.downObject, info.DeltaTime, info.DragDistance) = (GetPointObject(info.ScreenPosition), 0, Vector2.Zero);
        Tell(static gesture => gesture.OnGestureDown);
    }

    void Drag()
    {
        if (partners.Count == 0)
            return;
        dragTrace.Add(info.ScreenPosition);
        Measure();
        Tell(static gesture => gesture.OnGestureDrag);
    }

    void Release()
    {
        if (partners.Count == 0)
            return;
        Measure();
        Tell(static gesture => gesture.OnGestureUp);
        if (dragTrace.Steadiness > Steady)
            Tell(static gesture => gesture.OnGestureFlick);
        partners.Clear();
    }

    /// <summary>One turn of the wheel, over however many frames, is one pinch.</summary>
    void Pinch()
    {
        var turn = Live.Input.Wheel.Y;
        var isBeginning = turn != 0 && !wasPinching;
        wasPinching = turn != 0;
        if (!isBeginning || Camera == null)
            return;
        var place = Camera.ToWorld(new Vector3(GetPosition, 0));
        (info.PinchCenter, info.PinchScale, info.ScreenPosition) = (new Vector2(place.X, place.Y), MathF.Pow(PinchOfNotch, turn), GetPosition);
        foreach (var gesture in gestures.ToArray())
            if (gesture.IsGestureProcess(info))
                gesture.OnGesturePinch?.Invoke(info);
    }

    void FollowHeld()
    {
        isLongPress = false;
        if (IsButtonDown)
        {
            heldTrace.Clear();
            pressTime = Live.Clock.Time;
            isDrag = false;
        }
        else if (IsButton)
        {
            heldTrace.Add(GetPosition);
            isDrag = heldTrace.Steadiness > Steady;
            isLongPress = Live.Clock.Time - pressTime + Clock.Tolerance >= LongPressSeconds;
            if (isLongPress)
                pressTime = Live.Clock.Time;
        }
    }

    void Measure() => (info.DeltaTime, info.DragDistance) = (dragTrace.Seconds, dragTrace.Way);

    void Tell(Func<InputGesture, Action<GestureInfo>?> choose)
    {
        foreach (var partner in partners.ToArray())
            choose(partner)?.Invoke(info);
    }
}
