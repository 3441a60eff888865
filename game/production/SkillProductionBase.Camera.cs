namespace Game.Production;

// The camera. Ways and turns are mirrored for somebody who faces right; places and distances are not.
public partial class SkillProductionBase
{
    /// <summary>From now on resets lead back to this point, at the present angles and distance.</summary>
    public virtual void CameraSetDefaultPosition(Vector3 defaultPos) => OnCamera(camera => camera.setDefaultTransform(defaultPos));

    public virtual void CameraSetPivotPoisition(Vector3 pos) => OnCamera(camera => camera.SetPivotPosition(pos));

    public virtual void CameraSetPoisition(Vector3 pos) => OnCamera(camera => camera.SetCameraPosition(pos));

    public virtual void CameraSetDistance(float distance, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.SetDistance(distance, duration, Or(easingCurve)));

    public virtual void CameraMove(Vector3 addVec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.MoveCamera(Mirror(addVec), duration, Or(easingCurve)));

    /// <summary>Looks elsewhere from the same place.</summary>
    public virtual void CameraMovePivot(Vector3 addVec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.MovePivot(Mirror(addVec), duration, Or(easingCurve)));

    public virtual void CameraMovePivotAndCamera(Vector3 addVec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.MovePivotAndCamera(Mirror(addVec), duration, Or(easingCurve)));

    /// <summary>As before, but the way counts as gone at once: whoever leads the eye on needn't wait for it.</summary>
    public virtual void CameraSetOut(Vector3 addVec, float duration, Ease? easingCurve = null) =>
        OnCamera(camera => camera.SetOut(Mirror(addVec), duration, Or(easingCurve)));

    public virtual void CameraMovePivotAndCameraToPoint(Vector3 vec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.MovePivotAndCameraToPosition(Mirror(vec), duration, Or(easingCurve)));

    /// <summary>Looks at a point seen from something in a place: from where that is now, or stood at first, or when its place was noted.</summary>
    public virtual void CameraMovePivotAndCameraToRelativePos(
        ObjectListID targetId, Vector3 relativePos, float duration = 0, Ease? easingCurve = null, bool isDefaultPos = false, bool isSavePos = false) =>
        OnCamera(camera =>
        {
            if (Manager.FindPosition(targetId, isDefaultPos, isSavePos) is { } position)
                camera.MovePivotAndCameraToPosition(position + Mirror(relativePos), duration, Or(easingCurve));
        });

    public virtual void CameraMoveReset(float duration = 0, Ease? easingCurve = null) => OnCamera(camera => camera.MoveReset(duration, Or(easingCurve)));

    /// <summary>Back to where the camera stood before all productions.</summary>
    public virtual void CameraMoveInitializePos(float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.MoveInitialPos(duration, Or(easingCurve)));

    /// <summary>Follows something, always so many seconds behind it.</summary>
    public virtual void CameraMoveLockOnTarget(ObjectListID targetId, float duration = 0) =>
        OnCamera(camera => Manager.OnSlot(targetId, place => camera.MoveLockOn(place.SceneNode!, duration)));

    public virtual void CameraMoveUnLockTarget() => OnCamera(static camera => camera.MoveUnLock());

    public virtual void CameraRotate(Vector3 addVec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.RotateCamera(MirrorTurn(addVec), duration, Or(easingCurve)));

    public virtual void CameraRotatePivot(Vector3 addVec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.AddRotatePivot(MirrorTurn(addVec), duration, Or(easingCurve)));

    public virtual void CameraSetRotatePivot(Vector3 vec, float duration = 0, Ease? easingCurve = null) =>
        OnCamera(camera => camera.SetRotatePivot(MirrorTurn(vec), duration, Or(easingCurve)));

    public virtual void CameraRotateReset(float duration = 0, Ease? easingCurve = null) => OnCamera(camera => camera.RotateReset(duration, Or(easingCurve)));

    public virtual void CameraRotateLockOnTarget(ObjectListID targetId) =>
        OnCamera(camera => Manager.OnSlot(targetId, place => camera.RotateLockOn(place.SceneNode!)));

    public virtual void CameraRotateUnLockTarget() => OnCamera(static camera => camera.RotateUnLock());

    /// <summary>Shakes for some game time, changing sides in real time. Nothing but zeros ends a shake.</summary>
    public virtual void CameraShake(float x, float y, float duration, float interval, Ease? easingCurve = null) =>
        OnCamera(camera => camera.LimitedShakeCamera(x, y, duration, interval, Or(easingCurve)));

    /// <summary>Lets all that moves leave a trace.</summary>
    /// <param name="alpha">How much of the new picture covers the old ones; 1 leaves none.</param>
    public virtual void CameraBlur(bool enable, float alpha = 1) =>
        OnCamera(camera => camera.Node.GetInTree<CameraBlur>()?.SetBlur(enable, alpha));

    /// <summary>Goes near to somebody, while the field grows and turns to them.</summary>
    public virtual void CameraStartProduction(ObjectListID targetId, Vector3 pos, Vector3 rot, float distance, float duration = 0, Ease? easingCurve = null)
    {
        CameraMovePivotAndCameraToRelativePos(targetId, pos, duration, easingCurve);
        CameraSetRotatePivot(rot, duration, easingCurve);
        CameraSetDistance(distance, duration, easingCurve);
        SetupWorldScale(duration, easingCurve);
    }

    public virtual void CameraEndProduction(float duration = 0, Ease? easingCurve = null, bool isRotOnly = false)
    {
        CameraMoveInitializePos(duration, easingCurve);
        CameraRotateReset(duration, easingCurve);
        if (isRotOnly)
            ResetWorldRotate(duration, easingCurve);
        else
            ResetWorldScale(duration, easingCurve);
    }

    /// <summary>Width by height of the picture.</summary>
    public virtual float CameraGetAspect() => ProductionCamera.Find()?.GetAspect() ?? 0;

    /// <summary>Does nothing in a scene without such a camera.</summary>
    static void OnCamera(Action<ProductionCamera> action)
    {
        if (ProductionCamera.Find() is { } camera)
            action(camera);
    }
}
