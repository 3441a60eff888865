namespace Game.Production;

/// <summary>
/// The camera of a scene as productions lead it. It looks along the axis of a pivot, from some distance: productions move
/// and turn the pivot, or the camera on it, and shake the node between both.
/// </summary>
public sealed class ProductionCamera : BaseBehaviour
{
    /// <summary>A camera that looks at something turns to it so fast.</summary>
    const float LookSeconds = 0.25f;

    const string DepthCamera = "SubCamera_for_CharacterDepth";

    readonly LimitedShake shake = new();
    readonly Dictionary<Camera, LayerMask> masks = [];
    Transform pivot = null!;
    Transform shaker = null!;
    Pose initialPose;
    Pose defaultPose;
    SceneNode? rotateTarget;
    SceneNode? moveTarget;
    float moveTargetDuration;
    Tween? movePivot;
    Tween? moveCamera;
    Tween? rotatePivot;
    Tween? rotateCamera;
    Tween? catchingUp;
    Vector3 lag;
    Vector3 shownLag;
    Material? tint;
    bool isDifferentDimension;

    public static ProductionCamera? Find() => Live.Find(nameof(MainCamera))?.GetComponent<ProductionCamera>();

    public Camera Camera => GetComponent<Camera>()!;

    /// <summary>Width by height.</summary>
    public float GetAspect() => Camera.PixelSize.X / Camera.PixelSize.Y;

    /// <summary>Colours the scenery, not the figures and effects before it.</summary>
    public void SetCameraColor(Color color)
    {
        if (tint == null)
            tint = new Material(Live.Resources.Load<Shader>("Shaders/Effect/cameraColor"));
        tint.Set("_TintColor", color);
        Camera.AfterDrawing = color == Color.White ? null : tint;
    }

    public Color GetCameraColor() => tint == null ? Color.White : (Color)tint.GetVector("_TintColor");

    /// <summary>From now on resets lead back to this point, at the present angles and distance.</summary>
    public void setDefaultTransform(Vector3 pos) => defaultPose = Now with { Pivot = pos };

    public void SetPivotPosition(Vector3 pos) => pivot.LocalPosition = pos;

    public void SetCameraPosition(Vector3 pos) => Transform.LocalPosition = pos;

    /// <summary>The camera goes along.</summary>
    public void MovePivotAndCamera(Vector3 vec, float duration, Ease ease) => MovePivotAndCameraToPosition(pivot.LocalPosition + vec, duration, ease);

    public void MovePivotAndCameraToPosition(Vector3 pos, float duration, Ease ease)
    {
        moveTarget = null;
        Replace(ref movePivot, pivot.MoveLocalTo(pos, duration, ease));
    }

    /// <summary>Whoever leads the camera on finds it there already; the picture follows within some time.</summary>
    public void SetOut(Vector3 vec, float duration, Ease ease) => SetOutTo(pivot.LocalPosition + vec, duration, ease);

    public void SetOutTo(Vector3 pos, float duration, Ease ease)
    {
        lag += pivot.LocalPosition - pos;
        movePivot?.Stop();
        (moveTarget, pivot.LocalPosition) = (null, pos);
        Replace(ref catchingUp, Live.Tweens.To(Node, () => lag, left => lag = left, Vector3.Zero, duration, ease));
        ShowLag();
    }

    /// <summary>The camera stays where it is, and keeps looking at the pivot.</summary>
    public void MovePivot(Vector3 vec, float duration, Ease ease)
    {
        MovePivotAndCamera(vec, duration, ease);
        MoveCamera(Vector3.Transform(-vec, Quaternion.Conjugate(pivot.LocalRotation)), duration, ease);
        RotateLockOn(pivot.Node);
    }

    public void MoveCamera(Vector3 vec, float duration, Ease ease) =>
        Replace(ref moveCamera, Transform.MoveLocalTo(Transform.LocalPosition + vec, duration, ease));

    public void SetDistance(float distance, float duration, Ease ease) =>
        Replace(ref moveCamera, Transform.MoveLocalTo(Transform.LocalPosition with { Z = -distance }, duration, ease));

    public void MoveReset(float duration, Ease ease)
    {
        // The picture has no way left to follow.
        if (duration <= 0)
        {
            catchingUp?.Stop();
            lag = Vector3.Zero;
            ShowLag();
        }
        MovePivotAndCameraToPosition(defaultPose.Pivot, duration, ease);
        Replace(ref moveCamera, Transform.MoveLocalTo(defaultPose.Camera, duration, ease));
    }

    /// <summary>Back to where the camera stood at first; resets lead there from now on.</summary>
    public void MoveInitialPos(float duration, Ease ease)
    {
        defaultPose = initialPose;
        MoveReset(duration, ease);
    }

    /// <summary>Follows something, always so many seconds behind it.</summary>
    public void MoveLockOn(SceneNode target, float duration)
    {
        (moveTarget, moveTargetDuration) = (target, duration);
        movePivot?.Stop();
    }

    public void MoveUnLock() => moveTarget = null;

    public void AddRotatePivot(Vector3 vec, float duration, Ease ease) => Replace(ref rotatePivot, pivot.TurnBy(vec, duration, ease));

    public void SetRotatePivot(Vector3 vec, float duration, Ease ease) => Replace(ref rotatePivot, pivot.TurnTo(vec, duration, ease));

    public void RotateCamera(Vector3 vec, float duration, Ease ease)
    {
        rotateTarget = null;
        Replace(ref rotateCamera, Transform.TurnBy(vec, duration, ease));
    }

    public void RotateReset(float duration, Ease ease)
    {
        rotateTarget = null;
        SetRotatePivot(defaultPose.PivotAngles, duration, ease);
        Replace(ref rotateCamera, Transform.TurnTo(defaultPose.CameraAngles, duration, ease));
    }

    /// <summary>Keeps looking at something.</summary>
    public void RotateLockOn(SceneNode target)
    {
        rotateTarget = target;
        rotateCamera?.Stop();
    }

    public void RotateUnLock() => rotateTarget = null;

    /// <summary>Shakes in the picture's plane, for some game time, changing sides in real time.</summary>
    public void LimitedShakeCamera(float x, float y, float duration, float interval, Ease ease) =>
        shake.Begin(shaker, new Vector3(x, y, 0), duration, interval, ease);

    /// <summary>Looks into the empty world in place of the battlefield, or back.</summary>
    public void ShowDimension(bool isDifferent)
    {
        isDifferentDimension = isDifferent;
        foreach (var (camera, mask) in masks)
            camera.Mask = isDifferent ? StageLayers.Translate(mask) : mask;
    }

    /// <summary>Lets scenery hide effects, as figures always do.</summary>
    public void HideBehindScenery(bool enable)
    {
        if (masks.Keys.FirstOrDefault(camera => camera.Name == DepthCamera) is not { } camera)
            return;
        var mask = enable ? masks[camera].Bits | LayerMask.Of("Default").Bits : masks[camera];
        camera.Mask = isDifferentDimension ? StageLayers.Translate(mask) : mask;
    }

    protected override void OnCreated()
    {
        shaker = Node.Parent!.Transform;
        pivot = shaker.Node.Parent!.Transform;
        (Transform.LocalPosition, Transform.LocalAngles) = (new Vector3(0, 0, -Transform.LocalPosition.Length()), Vector3.Zero);
        initialPose = Now;
        setDefaultTransform(Vector3.Zero);
        foreach (var camera in Node.GetAllInTree<Camera>(includeInactive: true))
            masks[camera] = camera.Mask;
    }

    protected override void FrameStep()
    {
        if (rotateTarget != null)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Angles.Toward(rotateTarget.Transform.Position - Transform.Position), StepOf(LookSeconds));
        if (moveTarget != null)
            pivot.Position = Vector3.Lerp(pivot.Position, moveTarget.Transform.Position, StepOf(moveTargetDuration));
        shake.Step(shaker);
        ShowLag();
    }

    /// <summary>The way that is left lies in the world, and the picture may be turned meanwhile.</summary>
    void ShowLag()
    {
        if (lag == shownLag && lag == Vector3.Zero)
            return;
        var shown = Vector3.Transform(lag, Quaternion.Conjugate(pivot.LocalRotation));
        shaker.LocalPosition += shown - shownLag;
        shownLag = shown;
    }

    Pose Now => new(pivot.LocalPosition, pivot.LocalAngles, Transform.LocalPosition, Transform.LocalAngles);

    /// <summary>The share of the way that a movement of so many seconds makes in this frame, if it sets out now.</summary>
    static float StepOf(float seconds) => seconds <= 0 ? 1 : Ease.Default.At(Math.Min(Live.Clock.Delta / seconds, 1));

    static void Replace(ref Tween? running, Tween next)
    {
        running?.Stop();
        running = next;
    }

    /// <summary>Where pivot and camera stand, and how they are turned, each on its parent.</summary>
    readonly record struct Pose(Vector3 Pivot, Vector3 PivotAngles, Vector3 Camera, Vector3 CameraAngles);
}
