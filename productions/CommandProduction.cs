using System.Runtime.CompilerServices;
using Game.Data;
using Game.Framework;

namespace Productions;

/// <summary>What the timelines of all commands share.</summary>
public abstract class CommandProduction : SkillProductionBase
{
    protected ObjectListID attacker, base_point = BASEPOINT, target = TARGET;

    protected int elementType => (int)GetCharacterElementType(attacker);

    /// <summary>The command only begins; it strikes a turn later.</summary>
    protected bool isPreparing => GetObjectSpecialSkillNeedTurn(attacker) > 0;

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

    /// <summary>As the names of particles end that come in five kinds.</summary>
    protected string elementName => ByElement("fire", "water", "tree", "light", "dark", "light");

    /// <summary>As the names of particles end that come in five colours.</summary>
    protected string hueName => ByElement("red", "blue", "green", "yellow", "purple", "red");

    /// <summary>The own element as light.</summary>
    protected Color elementColor => ColorOf(attacker);

    /// <summary>So bright that what consists of it shines.</summary>
    protected Color blaze => C(2, 2, 2) * Color.Lerp(elementColor, white, 0.25f);

    protected Color ColorOf(ObjectListID character) =>
        ByElement(character, C(1, 0.4f, 0.25f), C(0.35f, 0.65f, 1), C(0.4f, 0.95f, 0.4f), C(1, 0.85f, 0.4f), C(0.75f, 0.45f, 1), white);

    /// <summary>Covers the picture where the scene changes. White light is left for the moment in which the blow falls.</summary>
    protected Color curtain => Color.Lerp(dusk, elementColor, 0.2f);

    /// <summary>The curtain sweeps over the picture behind somebody who leaps off to the back.</summary>
    protected IEnumerator DrawCurtain(ObjectListID cloth, ObjectListID at)
    {
        Sweep(cloth, at, default, 180, 0.18f, 0.6f);
        yield return WaitFrame(12);

        FadeStart(clear, curtain);
        DestroyObject(cloth);
    }

    /// <summary>It goes on its way, and the next scene is there.</summary>
    protected void OpenCurtain(ObjectListID cloth, ObjectListID at, Vector3 pos = default)
    {
        FadeStartFromCurrent(clear);
        Sweep(cloth, at, pos, 0, 0.3f, -0.6f);
        DestroyObject(cloth, F(15));
    }

    void Sweep(ObjectListID cloth, ObjectListID at, Vector3 pos, float turn, float startTime, float speed)
    {
        CreateEffect(cloth, at, "E062_0005", pos, V(0, 0, turn), startColor: curtain, startTime: startTime, speed: speed, isBillboard: true);
        SetEffectZOffset(cloth, 10);
        SetEffectSortingOrder(cloth, 2);
    }

    /// <summary>The evening of the own element.</summary>
    Color dusk =>
        ByElement(C(0.16f, 0.04f, 0.14f), C(0.03f, 0.06f, 0.2f), C(0.02f, 0.1f, 0.14f), C(0.3f, 0.14f, 0.34f), C(0.08f, 0.03f, 0.17f), C(0.05f, 0.06f, 0.14f));

    /// <summary>What strikes has the colour of the own element, until the timeline gives it another.</summary>
    protected override float? OwnHue => elementType > 0 ? elementColor.ToHsv().Hue : null;

    /// <summary>What is coloured in an effect takes the colour of the own element; what is white stays.</summary>
    protected void Dye(params ObjectListID[] effects)
    {
        if (elementType > 0)
            foreach (var effect in effects)
                SetEffectHue(effect, elementColor);
    }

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

    /// <summary>Marks a point that goes wherever something else goes, and turns with it.</summary>
    protected void PutAnchorOn(ObjectListID anchor, ObjectListID carrier, Vector3 pos = default, [CallerArgumentExpression(nameof(anchor))] string name = "")
    {
        PutAnchor(anchor, carrier, pos, name);
        SetParent(anchor, carrier);
    }

    /// <summary>Marks the middle of those who are struck, whichever squares the command reaches.</summary>
    protected void PutAnchorAmongTargets(ObjectListID anchor, Vector3 pos = default, [CallerArgumentExpression(nameof(anchor))] string name = "")
    {
        CreateEmptyObject(anchor, name);
        MoveToPosition(anchor, GetTargetsCenterPos() + pos);
    }

    /// <summary>Lets lights swell and fade between two strengths until that is stopped. They may fill the picture, and must never flicker in it.</summary>
    protected Routine Blink(params (ObjectListID Light, float First, float Second)[] lights)
    {
        const int swell = 12;
        return StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            for (var isFirst = true; ; isFirst = !isFirst)
            {
                foreach (var (light, first, second) in lights)
                    SetEffectColorA(light, isFirst ? first : second, F(swell));
                yield return WaitFrame(swell);
            }
        }
    }

    /// <summary>Lets something rise and sink for as long as it is there.</summary>
    protected IEnumerator Hover(ObjectListID floating)
    {
        for (var way = V(0, 0.5f, 0); ObjectIsExist(floating); way = -way)
        {
            Move(floating, way, F(60), Down30);
            yield return WaitFrame(60);
        }
    }

    /// <summary>Who acts melts away, with their shadow.</summary>
    protected void Vanish(int frames)
    {
        SetSkelColorA(attacker, 0, F(frames));
        SetCharacterShasowVisible(attacker, false);
    }

    /// <summary>Who acts is there again; the shadow comes when there is somebody to throw it.</summary>
    protected IEnumerator Reappear(int frames)
    {
        SetSkelColorA(attacker, 1, F(frames));
        yield return WaitFrame(frames / 2);
        SetCharacterShasowVisible(attacker, true);
    }

    /// <summary>Who acts leaps back to have room, the eye with them, and skids to a halt.</summary>
    /// <param name="smoke">The place of what the heels stir up.</param>
    protected IEnumerator LeapAway(float way, ObjectListID smoke) => LeapAside(V(way, 0, 0), smoke);

    /// <summary>Who acts leaps to where they want to strike from, the eye with them, and skids to a halt.</summary>
    protected IEnumerator LeapAside(Vector3 way, ObjectListID smoke)
    {
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        PlaySE(27, pitch: 1.5f);
        Move(attacker, way, F(10), isJump: true, jumpHeight: 0.25f);
        CameraMovePivotAndCamera(0.8f * way, F(10));
        yield return WaitFrame(10);

        SetSkelPlayTime(attacker, F(45));
        PlaySE(30, 0.3f);
        CreateParticle(smoke, attacker, "common_brake_smoke", isParent: true);
        Move(attacker, V(0.5f, 0, 0), F(20), Down20);
        yield return WaitFrame(16);

        EndEmission(smoke);
    }

    /// <summary>Who acts takes a stand, so firmly that the ground feels it.</summary>
    /// <param name="impact">The place of the ring around the feet.</param>
    protected IEnumerator TakeStand(ObjectListID impact)
    {
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, speed: 2, mixDuration: F(20));
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(3));
        yield return WaitFrame(3);

        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(impact, attacker, "E013_0004", scale: S(0.4f), speed: 2);
    }

    /// <summary>Somebody calls for help: a light over their head, a circle under their feet.</summary>
    protected void ShowInvocation(ObjectListID light, ObjectListID circle, ObjectListID caller)
    {
        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateEffect(light, caller, "E021_0002", V(0, 2, 0), scale: S(0.3f), isBillboard: true);
        SetEffectZOffset(light, 2);
        Dye(light);
        CreateEffect(circle, caller, "E015_0007", rotDeg: V(30, 0, 0), scale: S(0.6f), startTime: F(10), speed: 2);
        SetEffectZOffset(circle, -5);
        SetEffectSortingOrder(circle, SortingOrderList.SKEL_CHARA - 1);
    }

    /// <summary>What heals settles on everybody whom the command reaches.</summary>
    /// <param name="lights">The first of fifty places; so are the particles'.</param>
    protected void ShowHealing(ObjectListID lights, ObjectListID particles)
    {
        foreach (var i in PresentTargets())
        {
            CreateEffect(lights + i, target + i, "E031_0002", rotDeg: V(20, 0, 0), startColor: C(1, 1, 1, 0), isParent: true);
            SetEffectZOffset(lights + i, 2);
            SetEffectColorA(lights + i, 0.5f, F(30));
            CreateParticle(particles + i, target + i, "common_heal", isParent: true);
            ThinOut(particles + i);
        }
    }

    /// <summary>The more targets there are, the less rises from each, so that they can be seen.</summary>
    protected void ThinOut(ObjectListID particles)
    {
        var crowd = Math.Max(1, PresentTargets().Count() / 3f);
        Manager.OnTree<ParticleSystem>(particles, signs => signs.Rate /= crowd);
    }

    /// <summary>Those who hang in the air come down one after another; each number jumps out where its owner lands.</summary>
    /// <param name="dust">The first of ten places for what the landings stir up.</param>
    protected IEnumerator DropTargets(ObjectListID dust)
    {
        foreach (var i in PresentTargets())
        {
            StartSubCoroutine(Drop(i));
            yield return WaitFrame(3);
        }
        yield return WaitFrame(10);

        IEnumerator Drop(int index)
        {
            var falling = target + index;
            MoveToRelativePos(falling, falling, V(0, 0, 0), F(10), Up20, isDefaultPos: true);
            yield return WaitFrame(10);

            PlaySE(1009, 0.3f);
            CreateEffect(At(dust, index, 10), falling, "E013_0004", scale: V(0.2f, 1, 0.15f), speed: 2);
            CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
            ShowDamage(index, 100);
        }
    }

    /// <summary>A blow throws all of them into the air, and they fall one after another.</summary>
    /// <param name="dust">The first of ten places for what the landings stir up.</param>
    protected IEnumerator ThrowTargets(ObjectListID dust)
    {
        foreach (var i in PresentTargets())
            Move(target + i, V(0, 10, 0), F(10));
        yield return WaitFrame(44);

        yield return DropTargets(dust);
    }

    /// <summary>Who is struck by one of several blows in a row: where there are several targets, each has blows of their own.</summary>
    protected int[] StruckBy(int blow, int blows)
    {
        var present = PresentTargets().ToArray();
        var round = Math.Min(present.Length, blows);
        return [.. present.Where((_, place) => place % round == blow % round)];
    }

    /// <summary>One of several blows in a row, with its share of the damage.</summary>
    /// <param name="percent">What they bring together. The rest is left for a blow that ends the row.</param>
    protected void StrikeInTurn(int blow, int blows, int percent = 100)
    {
        var round = Math.Min(PresentTargets().Count(), blows);
        foreach (var index in StruckBy(blow, blows))
        {
            var (turn, turns) = (blow / round, (blows - blow % round + round - 1) / round);
            BlowTarget(index);
            ShowDamage(index, percent == 100 && turn == turns - 1 ? 100 : percent / turns);
        }
    }

    /// <summary>The place of one thing among several. Those for which there is no room have none, and leave others' places alone.</summary>
    protected static ObjectListID At(ObjectListID first, int index, int room) => index < room ? first + index : MAX;

    /// <summary>Figures stand before these effects, however far they spread.</summary>
    protected void PutBehind(float depth, params ObjectListID[] effects)
    {
        foreach (var effect in effects)
            SetEffectZOffset(effect, -depth);
    }

    /// <summary>Leads the eye to what is going to happen, over a field that grows dark.</summary>
    protected void Approach(Vector3 way, float tilt, float distance, float duration, Ease curve)
    {
        SetMapColor(gray, duration, curve);
        CameraSetOut(way, duration, curve);
        CameraSetRotatePivot(V(tilt, 0, 0), duration, curve);
        CameraSetDistance(distance, duration, curve);
    }

    /// <summary>The eye is somewhere else at once.</summary>
    protected void LookAt(ObjectListID subject, float tilt, float distance)
    {
        CameraMovePivotAndCameraToRelativePos(subject, V(0, 0.5f, 0));
        CameraSetRotatePivot(V(tilt, 0, 0));
        CameraSetDistance(distance);
    }

    /// <summary>Unless it says otherwise, a command leads away under the sky of its own element.</summary>
    protected override void Preparation_Bg() => PaintSky(0.6f);

    /// <summary>Where there is no field it is evening, and the own element lights up the mist below.</summary>
    /// <param name="glow">From 0, night, to 1, the element's own colour.</param>
    protected void PaintSky(float glow)
    {
        var light = Color.Lerp(dusk, ByElement(C(1, 0.42f, 0.25f), C(0.35f, 0.65f, 1), C(0.4f, 0.9f, 0.55f), C(1, 0.6f, 0.4f), C(0.75f, 0.45f, 1), white), glow);
        SetBgColor(dusk, dusk, light, light);
    }

    /// <summary>The size of a picture with letters on it, which are read from the left whichever way somebody faces.</summary>
    protected Vector3 Readable(float size) => V(isDirectionRight ? -size : size, size, size);

    /// <summary>Heat swells over a place until nothing else is in the picture.</summary>
    protected void SwellDome(ObjectListID dome, ObjectListID at, float size)
    {
        CreateEffect(dome, at, "E002_0010", scale: S(0.3f), speed: 0);
        SetEffectZOffset(dome, 5);
        SetEffectSortingOrder(dome, -1);
        ScaleAbs(dome, S(size), F(60), Up50);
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

    /// <summary>Whoever was struck stands as before, the eye goes back, and the command is over.</summary>
    protected IEnumerator Close(int frames = 30)
    {
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(frames));
        Retreat(F(frames), Down20);
        yield return WaitFrame(frames);

        End();
    }

    /// <summary>Who acts comes to rest as well.</summary>
    protected IEnumerator Finish(int frames = 30)
    {
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        return Close(frames);
    }

    /// <summary>Who acts leaps out of the picture, and a curtain falls behind them.</summary>
    /// <param name="traces">The first of two places for what the leap leaves behind.</param>
    protected IEnumerator LeapAway(ObjectListID traces, Vector3 way)
    {
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        SetSkelPlaySpeed(attacker, 0);
        PlaySE(1010, pitch: 1.2f);
        PlaySE(9044);
        CameraShake(0, 0.1f, F(12), F(1), ShakeLimitedDown);
        CreateEffect(traces, attacker, "E011_0005", rotDeg: V(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X))), scale: S(0.6f), speed: 2, isBillboard: true);
        CreateEffect(traces + 1, attacker, "E013_0001", rotDeg: V(90, 0, 0), scale: V(1, 0.5f, 1), speed: 2);
        foreach (var trace in new[] { traces, traces + 1 })
        {
            SetEffectZOffset(trace, 0.1f);
            SetEffectSortingOrder(trace, 1);
        }
        Move(attacker, way, F(12), Down10);
        yield return WaitFrame(4);

        CameraMovePivotAndCamera(0.2f * way, F(14), Up50);
        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(14);
    }

    /// <summary>Who acts leaps home from where the blow has led; with that the command is over.</summary>
    protected IEnumerator LeapBack(float height = 0.5f)
    {
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-step-out", loop: true, mixDuration: F(5));
        RotateAbs(attacker, V(0, 0, 0), F(5));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), isDefaultPos: true, isJump: true, jumpHeight: height);
        Retreat(F(30), Down20);
        yield return WaitFrame(20);

        PlaySE(28, 0.3f);
        CreateEffect(MAX, attacker, "E041_0003", scale: S(0.3f), speed: 3, isBillboard: true);
        PlaySkelAnime(attacker, "base-jump", startTime: F(40), speed: 2, mixDuration: F(5));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        yield return WaitFrame(10);

        End();
    }

    /// <summary>Something between two numbers, for what only the eye sees: the battle's own dice must not roll for it.</summary>
    protected static float Between(float least, float most) => least + (most - least) * Random.Shared.NextSingle();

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
