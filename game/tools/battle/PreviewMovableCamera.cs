namespace Game.Tools;

/// <summary>Leads the eye over the field: a drag takes it along, two fingers or the wheel bring it nearer.</summary>
public sealed class PreviewMovableCamera : BaseBehaviour
{
    const float UnitsPerPoint = 0.01f, DegreesPerScale = 20, Narrowest = 5, Widest = 120;

    InputGesture gesture = null!;
    Vector3 left;

    /// <summary>While a production leads the camera it takes no new touch. Afterwards the eye is back where it was led.</summary>
    public bool IsAvailable
    {
        get;
        set
        {
            if (value == field || Live.Find("CameraPivot") is not { Transform: var pivot })
                return;
            field = value;
            if (value)
                pivot.LocalPosition = left;
            else
                left = pivot.LocalPosition;
        }
    } = true;

    protected override void Start()
    {
        gesture = new InputGesture
        {
            Order = 1000,
            IsGestureProcess = _ => IsAvailable,
            OnGestureDrag = Pan,
            OnGesturePinch = Zoom,
        };
        InputManager.Instance!.RegistGesture(gesture);
    }

    protected override void OnDestroyed() => InputManager.Instance?.UnregistGesture(gesture);

    static void Pan(GestureInfo info)
    {
        if (InputManager.Instance is { IsButtonDrag: true, GetTouchCount: < 2 } && Live.Find("CameraPivot") is { } pivot)
            pivot.Transform.LocalPosition -= UnitsPerPoint * new Vector3(info.DeltaPosition.X, 0, info.DeltaPosition.Y);
    }

    static void Zoom(GestureInfo info)
    {
        foreach (var camera in Live.Find(nameof(MainCamera))?.GetAllInTree<Camera>(includeInactive: true) ?? [])
            camera.FieldOfView = Math.Clamp(camera.FieldOfView - DegreesPerScale * (info.PinchScale - 1), Narrowest, Widest);
    }
}
