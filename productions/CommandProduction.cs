using System.Runtime.CompilerServices;

/// <summary>What the timelines of all commands share.</summary>
public abstract class CommandProduction : SkillProductionBase
{
    protected ObjectListID attacker, base_point = BASEPOINT, target = TARGET;

    protected int elementType => (int)GetCharacterElementType(attacker);

    protected T ByElement<T>(T fire, T water, T tree, T light, T dark, T other) => ByElement(attacker, fire, water, tree, light, dark, other);

    protected T ByElement<T>(ObjectListID character, T fire, T water, T tree, T light, T dark, T other) => GetCharacterElementType(character) switch
    {
        ElementAttribute.Type.Fire => fire,
        ElementAttribute.Type.Water => water,
        ElementAttribute.Type.Tree => tree,
        ElementAttribute.Type.Light => light,
        ElementAttribute.Type.Darkness => dark,
        _ => other,
    };

    /// <summary>Numbers of the targets that are still there.</summary>
    protected IEnumerable<int> PresentTargets() => Enumerable.Range(0, GetTargetCount()).Where(i => ObjectIsExist(target + i));

    /// <summary>Takes away parts of an effect that this command doesn't want to show.</summary>
    protected void DestroyChildren(ObjectListID objectId, params string[] names)
    {
        foreach (var name in names)
            DestroySceneNode(GetFindChildObject(objectId, name));
    }

    /// <summary>Loads effects beside the timeline, which can wait for that.</summary>
    protected Routine Preload(params string[] effects)
    {
        return StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            foreach (var effect in effects)
                preloadEffect(MAX, effect);
            yield return waitLoadEffect();
        }
    }

    /// <summary>Marks a point to which others can be tied, or around which they turn.</summary>
    protected void PutAnchor(ObjectListID anchor, ObjectListID at, Vector3 pos = default, [CallerArgumentExpression(nameof(anchor))] string name = "")
    {
        CreateEmptyObject(anchor, name);
        MoveToRelativePos(anchor, at, pos);
    }

    /// <summary>Marks the middle of those who are struck, whichever squares the command reaches.</summary>
    protected void PutAnchorAmongTargets(ObjectListID anchor, Vector3 pos = default, [CallerArgumentExpression(nameof(anchor))] string name = "")
    {
        CreateEmptyObject(anchor, name);
        MoveToPosition(anchor, GetTargetsCenterPos() + pos);
    }

    /// <summary>Lets lights flicker between two strengths until that is stopped.</summary>
    protected Routine Blink(float duration, params (ObjectListID Light, float First, float Second)[] lights)
    {
        return StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            for (var isFirst = true; ; isFirst = !isFirst)
            {
                foreach (var (light, first, second) in lights)
                    SetEffectColorA(light, isFirst ? first : second, duration);
                yield return WaitFrame(2);
            }
        }
    }

    /// <summary>Leads the eye to what is going to happen, over a field that grows dark.</summary>
    protected void Approach(Vector3 way, float tilt, float distance, float duration, Ease curve)
    {
        SetMapColor(gray, duration, curve);
        CameraMovePivotAndCamera(way, duration, curve);
        CameraSetRotatePivot(V(tilt, 0, 0), duration, curve);
        CameraSetDistance(distance, duration, curve);
    }

    /// <summary>What still shines goes out, so that nothing vanishes at a stroke when the command ends.</summary>
    protected void FadeEffects(float duration)
    {
        foreach (var effect in Manager.Occupied(EFFECT, ObjectListIDBankMax.EFFECT))
            SetEffectColorA(effect, 0, duration);
        foreach (var particles in Manager.Occupied(PARTICLE, ObjectListIDBankMax.PARTICLE))
            EndEmission(particles);
    }

    /// <summary>The eye goes back to where it rests between actions, and the field is light again.</summary>
    protected void Retreat(float duration, Ease? curve = null)
    {
        FadeEffects(duration);
        CameraMoveInitializePos(duration, curve);
        CameraRotateReset(duration, curve);
        SetMapColor(white, duration, curve);
    }

    /// <summary>Everything is as before, at once.</summary>
    protected void End()
    {
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        DeleteAllEffects();
        CameraMoveReset();
        CameraRotateReset();
        Exit();
    }
}
