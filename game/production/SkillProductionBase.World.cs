namespace Game.Production;

// What lies around all figures: the field, the clock, and the empty world into which some commands lead.
public partial class SkillProductionBase
{
    /// <summary>Those whom the action doesn't concern have faded before the field has turned.</summary>
    const float FadeShare = 0.8f;

    Color mapColor = Color.White;

    /// <summary>Lets the field grow until who acts has full size, and turns it towards the aim if the command wants that.</summary>
    public virtual void SetupWorldScale(float duration = 0, Ease? easingCurve = null, bool withRotate = true) =>
        MoveWorld(duration, easingCurve, new Vector3(1 / attackerScale), withRotate ? FindAngle() : null, withRotate, isBack: false);

    public virtual void ResetWorldScale(float duration = 0, Ease? easingCurve = null, bool withRotate = true) =>
        MoveWorld(duration, easingCurve, Vector3.One, withRotate ? 0 : null, withRotate, isBack: true);

    public virtual void SetupWorldRotate(float duration = 0, Ease? easingCurve = null) =>
        MoveWorld(duration, easingCurve, null, FindAngle(), hasOthers: false, isBack: false);

    public virtual void ResetWorldRotate(float duration = 0, Ease? easingCurve = null) =>
        MoveWorld(duration, easingCurve, null, 0, hasOthers: false, isBack: true);

    /// <summary>Slows the battle down, or hurries it, beside the speed that the player has chosen.</summary>
    public virtual void SetTimeScale(float timeRate) => BattleHelper.SetTimeRate(timeRate);

    public virtual void ResetTimeScale() => BattleHelper.SetTimeRate(1);

    /// <summary>Colours the field, but not the figures on it.</summary>
    /// <param name="isSave">Whether it comes back after a visit to the empty world.</param>
    public virtual void SetMapColor(Color color, float duration = 0, Ease? easingCurve = null, bool isSave = true)
    {
        if (isSave)
            mapColor = color;
        if (ProductionCamera.Find() is { } camera && camera.GetCameraColor() is var from)
            Fade(duration, share => camera.SetCameraColor(Color.Lerp(from, color, share)), easingCurve);
    }

    /// <summary>Leads some figures and effects into a world where there is nothing but the production's own background.</summary>
    public virtual void ToDifferentDimension(params ObjectListID[] targetIds)
    {
        Change(targetIds, isDifferent: true);
        SetMapColor(Color.White, isSave: false);
    }

    public virtual void ToOriginalWorld(params ObjectListID[] targetIds)
    {
        Change(targetIds, isDifferent: false);
        SetMapColor(mapColor, isSave: false);
    }

    /// <summary>Lets scenery hide effects, as figures do.</summary>
    public virtual void SetIsDepthCameraMaskAddOpacityEffect(bool enable) => OnCamera(camera => camera.HideBehindScenery(enable));

    public virtual void DeleteAllEffects() => DestroyAll(ObjectListID.EFFECT, ObjectListIDBankMax.EFFECT + ObjectListIDBankMax.PARTICLE);

    /// <summary>Lays a ground under the figures, for where there is no field.</summary>
    public virtual void CreateGround(ObjectListID newId, Vector3 pos = default, Vector3 rotDeg = default, Vector3? scale = null)
    {
        if (LoadTemplate("Map/Prefabs/ProductionGround") is not { } template)
            return;
        var ground = Manager.CloneObject(template)!;
        Place(ground, Mirror(pos), MirrorTurn(rotDeg), Mirror(scale ?? Vector3.One));
        Manager.SetObject(newId, ground);
    }

    float? FindAngle() => Manager.WorldData.ShouldReverseWorldDirection() && Manager.WorldData.HowMuchRotate(out var angle) ? angle : null;

    /// <summary>Only for the main production, and only if its caller wants the field to follow it.</summary>
    /// <param name="scale">Null: it keeps its size.</param>
    /// <param name="angle">Null: it isn't turned.</param>
    /// <param name="hasOthers">Whether those whom the action doesn't concern go, or come back.</param>
    void MoveWorld(float duration, Ease? ease, Vector3? scale, float? angle, bool hasOthers, bool isBack)
    {
        if (isMainProduction && isScaleProduction && Manager.FindCarrier(attackerID, isNew: !isBack) is { } carrier)
            StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            var taking = Manager.Occupied(ObjectListID.TARGET, ObjectListIDBankMax.TARGET).Append(ObjectListID.BASEPOINT).Append(attackerID).ToArray();
            var others = Manager.Occupied(ObjectListID.NON_TARGET, ObjectListIDBankMax.NON_TARGET).ToArray();
            Manager.Carry([.. taking, .. others]);
            if (scale is { } size)
                carrier.Transform.ScaleTo(size, duration, Or(ease));
            if (angle is { } degrees)
                carrier.Transform.TurnTo(new Vector3(0, degrees, 0), duration, Or(ease));
            foreach (var other in hasOthers ? others : [])
                FadeOther(other, isBack, FadeShare * duration);
            yield return Delay.Seconds(duration);

            Manager.PutDownGround();
            foreach (var id in taking.Concat(others))
                RemoveParent(id);
            foreach (var id in taking)
                Manager.OnSlot(id, static place => place.Straighten());
            foreach (var other in hasOthers && !isBack ? others : [])
                Manager.GetSceneNode(other)?.SetVisible(false);
        }
    }

    void FadeOther(ObjectListID other, bool shows, float duration)
    {
        if (shows)
            Manager.GetSceneNode(other)?.SetVisible(true);
        SetSkelColorA(other, shows ? 1 : 0, duration);
    }

    void Change(ObjectListID[] ids, bool isDifferent)
    {
        Manager.setDifferentDimensionMode(isDifferent);
        OnCamera(camera => camera.ShowDimension(isDifferent));
        foreach (var id in ids)
            Manager.setLayerAuto(Manager.GetSceneNode(id));
        if (FindBackground() is not { } background)
            return;
        background.Active = isDifferent;
        background.Parent?.SetLayerRecursively(isDifferent ? "DifferentDimension" : "Default");
    }

    void DestroyAll(ObjectListID bank, int count)
    {
        foreach (var id in Manager.Occupied(bank, count))
            DestroyObject(id);
    }
}
