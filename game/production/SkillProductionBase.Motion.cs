namespace Game.Production;

// Ways, turns and sizes. All of it is mirrored for somebody who faces right.
public partial class SkillProductionBase
{
    static readonly Vector3 Front = -Vector3.UnitX;

    public virtual void SetPosition(ObjectListID objectId, Vector3 pos) =>
        Manager.OnSlot(objectId, place => place.SceneNode!.Transform.LocalPosition = Mirror(pos, objectId));

    public virtual void SetAnchor(ObjectListID objectId, Vector2 anchorMax, Vector2 anchorMin) =>
        OnRect(objectId, rect => (rect.AnchorMax, rect.AnchorMin) = (anchorMax, anchorMin));

    public virtual void SetAnchoredPosition(ObjectListID objectId, Vector2 pos) => OnRect(objectId, rect => rect.Anchored = pos);

    /// <summary>Moves by a way from where it is now.</summary>
    public virtual void Move(ObjectListID objectId, Vector3 addVec, float duration = 0, Ease? easingCurve = null, bool isJump = false, float jumpHeight = 0) =>
        Manager.MoveObject(objectId, Mirror(addVec, objectId), duration, Or(easingCurve), isJump, jumpHeight);

    public virtual void MoveToPosition(ObjectListID objectId, Vector3 pos, float duration = 0, Ease? easingCurve = null, bool isJump = false, float jumpHeight = 0) =>
        Manager.MoveToPosition(objectId, Mirror(pos, objectId), duration, Or(easingCurve), isJump, jumpHeight);

    /// <summary>Moves to a point seen from something else: from where that is now, or stood at first, or when its place was noted.</summary>
    public virtual void MoveToRelativePos(
        ObjectListID objectId, ObjectListID relativeBaseId, Vector3 relativePos, float duration = 0, Ease? easingCurve = null,
        bool isDefaultPos = false, bool isJump = false, float jumpHeight = 0, bool isSavePos = false) =>
        Manager.MoveToRelativePosition(
            objectId, relativeBaseId, Mirror(relativePos, objectId), duration, Or(easingCurve), isDefaultPos, isJump, jumpHeight, isSavePos);

    /// <summary>Throws something from side to side, a side every two frames.</summary>
    public virtual void ObjectMoveShake(ObjectListID objectId, Vector3 vec, float duration)
    {
        StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            Move(objectId, vec);
            yield return WaitFrame(1);
            for (; duration > 0; duration -= Live.Clock.Delta)
            {
                vec = -vec;
                Move(objectId, 2 * vec);
                yield return null;
                duration -= Live.Clock.Delta;
                do
                    yield return null;
                while (Live.Clock.Delta <= 0);
            }
            Move(objectId, -vec);
        }
    }

    /// <summary>Shakes for some game time, changing sides in real time.</summary>
    public virtual void ObjectShake(ObjectListID objectId, Vector3 vec, float duration, float interval, Ease? easingCurve = null) =>
        Manager.MoveShake(objectId, vec, duration, interval, Or(easingCurve));

    /// <summary>Moves along a curve that bends towards one point.</summary>
    public virtual void MoveB_Sprine(
        ObjectListID objectId, ObjectListID relativeBaseId, Vector3 point, Vector3 endPos, float duration = 0, Ease? easingCurve = null) =>
        Manager.MoveB_Sprine(objectId, relativeBaseId, Mirror(point, objectId), Mirror(endPos, objectId), duration, Or(easingCurve));

    /// <summary>Moves along a curve that bends towards two points.</summary>
    public virtual void MoveBezier(
        ObjectListID objectId, ObjectListID relativeBaseId, Vector3 point1, Vector3 point2, Vector3 endPos, float duration = 0, Ease? easingCurve = null) =>
        Manager.MoveBezier(
            objectId, relativeBaseId, Mirror(point1, objectId), Mirror(point2, objectId), Mirror(endPos, objectId), duration, Or(easingCurve));

    public virtual void SetRotate(ObjectListID objectId, Vector3 degreeVec) =>
        Manager.OnSlot(objectId, place => place.SceneNode!.Transform.LocalAngles = MirrorTurn(degreeVec, objectId));

    /// <summary>Turns by angles, full turns included.</summary>
    public virtual void RotateAdd(ObjectListID objectId, Vector3 degreeVec, float duration = 0, Ease? easingCurve = null) =>
        Manager.RotateObject(objectId, MirrorTurn(degreeVec, objectId), duration, Or(easingCurve));

    /// <summary>Turns to angles, about each axis the shorter way.</summary>
    public virtual void RotateAbs(ObjectListID objectId, Vector3 degreeVec, float duration = 0, Ease? easingCurve = null) =>
        Manager.RotateAbs(objectId, MirrorTurn(degreeVec, objectId), duration, Or(easingCurve));

    public virtual void RotateToPosition(
        ObjectListID objectId, ObjectListID relativeBaseId, Vector3 relativePos, float duration = 0, Ease? easingCurve = null) =>
        RotateAbs(objectId, GetRotateToPosition(objectId, relativeBaseId, relativePos), duration, easingCurve);

    /// <summary>The angles at which something that looks to the left looks at a point.</summary>
    public virtual Vector3 GetRotateToPosition(ObjectListID objectId, ObjectListID relativeBaseId, Vector3 relativePos)
    {
        var way = GetToTargetRelativePos(objectId, relativeBaseId) + relativePos;
        if (!ObjectIsExist(objectId) || !ObjectIsExist(relativeBaseId) || way == Vector3.Zero)
            return Vector3.Zero;
        way = Vector3.Normalize(way);
        var axis = Vector3.Cross(Front, way);
        axis = axis == Vector3.Zero ? Vector3.UnitY : Vector3.Normalize(axis);
        return Angles.FromRotation(Quaternion.CreateFromAxisAngle(axis, MathF.Acos(Math.Clamp(Vector3.Dot(Front, way), -1, 1))));
    }

    public virtual void SetScale(ObjectListID objectId, Vector3 scaleVec) =>
        Manager.OnSlot(objectId, place => place.SceneNode!.Transform.LocalScale = Mirror(scaleVec, objectId));

    public virtual void ScaleAdd(ObjectListID objectId, Vector3 scaleVec, float duration = 0, Ease? easingCurve = null) =>
        Manager.Scale(objectId, Mirror(scaleVec, objectId), duration, Or(easingCurve));

    public virtual void ScaleMul(ObjectListID objectId, Vector3 scaleVec, float duration = 0, Ease? easingCurve = null) =>
        Manager.ScaleMul(objectId, scaleVec, duration, Or(easingCurve));

    public virtual void ScaleAbs(ObjectListID objectId, Vector3 scaleVec, float duration = 0, Ease? easingCurve = null) =>
        Manager.ScaleAbs(objectId, Mirror(scaleVec, objectId), duration, Or(easingCurve));

    public virtual Vector3 GetScale(ObjectListID objectId) => Mirror(Manager.GetSceneNode(objectId)?.Transform.LocalScale ?? default, objectId);

    public virtual void FlipObjectX(ObjectListID objectId) => Manager.FlipObjectX(objectId);

    /// <summary>Whether what is asked of a place is mirrored.</summary>
    public virtual void SetIsReverseEnable(ObjectListID objectId, bool enable) => Manager.setObjectIsReverseEnable(objectId, enable);

    /// <summary>The way from one thing to another, as somebody who faces left would see it.</summary>
    public virtual Vector3 GetToTargetRelativePos(ObjectListID objectId, ObjectListID targetId) =>
        Manager.GetSceneNode(objectId) is { } from && Manager.GetSceneNode(targetId) is { } to
            ? Mirror(to.Transform.Position - from.Transform.Position)
            : Vector3.Zero;

    /// <summary>The middle of all targets; without any, the square at which the action is aimed.</summary>
    public virtual Vector3 GetTargetsCenterPos()
    {
        var places = Manager.Occupied(ObjectListID.TARGET, Math.Min(GetTargetCount(), ObjectListIDBankMax.TARGET))
            .Select(target => Manager.GetSceneNode(target)!.Transform.Position).ToArray();
        return places.Length > 0
            ? Mirror(places.Aggregate(Vector3.Add) / places.Length)
            : Manager.GetSceneNode(ObjectListID.BASEPOINT)?.Transform.Position ?? Vector3.Zero;
    }

    /// <summary>Where one square of the command's range lies, seen from who acts.</summary>
    public virtual Vector3 GetRangePosPosOffset(int index) =>
        Manager.WorldData.Range is { } range && index >= 0 && index < range.Count
            ? Mirror(new Vector3(range[index].x, 0, -range[index].y) * TILE_SPACE, attackerID)
            : Vector3.Zero;

    /// <summary>Whether the action takes a character to another square.</summary>
    public virtual bool GetObjectSpecialSkillInfoEnable(ObjectListID objectId) => FindSpecialSkill(objectId) is { IsEnabled: true };

    public virtual Vector3 GetObjectSpecialSkillMovePosition(ObjectListID objectId) => Mirror(FindSpecialSkill(objectId)?.Position ?? default);

    public virtual int GetObjectSpecialSkillNeedTurn(ObjectListID objectId) => FindSpecialSkill(objectId)?.NeedTurn ?? 0;

    /// <summary>A point, a way or a size as it is for the side that the production faces.</summary>
    /// <param name="id">What it is asked for; things that are tied to others are not mirrored by themselves.</param>
    protected Vector3 Mirror(Vector3 vec, ObjectListID id = ObjectListID.MAX) => IsMirrored(id) ? vec with { X = -vec.X } : vec;

    protected Vector3 MirrorTurn(Vector3 degrees, ObjectListID id = ObjectListID.MAX) => IsMirrored(id) ? new Vector3(degrees.X, -degrees.Y, -degrees.Z) : degrees;

    bool IsMirrored(ObjectListID id) => isDirectionRight && Manager.getObjectIsReverseEnable(id);

    SpecialSkillInfo? FindSpecialSkill(ObjectListID id) => Manager.SpecialSkillInfoList.GetValueOrDefault(id);

    void OnRect(ObjectListID id, Action<UiRect> action) => Manager.OnSlot(id, place =>
    {
        if (place.SceneNode!.Rect is { } rect)
            action(rect);
    });

    static Ease Or(Ease? ease) => ease ?? CustomCurveSet.LINEAR;
}
