/*
 * Plays a command in which four sheep leap across the targets and light a fire each, then the
 * fires rise to one point and a large sheep drops from there on everybody. Action puts four
 * anchors around the targets' centre and starts a Leap for each, overlapping in time. A fire is a
 * child of its anchor, so Action gathers the fires by moving the anchors. Vanish and Reappear
 * frame the whole, as does the humming, whose handle is kept for the fade at the end.
 */
namespace Productions;

/// <summary>Sheep leap over somebody's head, and a light goes on for each. The lights come together, and the thousand and first sheep comes out of the dark.</summary>
public class ch4006_command1 : CommandProduction
{
    static readonly Color night = C(0.32f, 0.34f, 0.62f), midnight = C(0.17f, 0.18f, 0.38f);

    readonly ObjectListID ef_dark_0 = EFFECT + 5, ef_impact_0 = EFFECT + 6, ef_last_sheep_0 = EFFECT + 7, ef_sheep_0 = EFFECT + 10,
        par_dark_0 = PARTICLE, par_fire_0 = PARTICLE + 1, oth_target_center = OTHER + 1, oth_fire_0 = OTHER + 2;

    /// <summary>
    /// The length of this array sets the number of sheep, and the sign of X decides from which side
    /// each one comes.
    /// </summary>
    static readonly Vector3[] Fires = [V(-1.5f, 0.5f, 1.5f), V(1.5f, 0.5f, -1.5f), V(1.5f, 0.5f, 1.5f), V(-1.5f, 0.5f, -1.5f)];

    protected override void Preparation_Se() => LoadSE(29, 1003, 3001, 3014, 7019, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E041_0012", "E062_0024", "E091_0025");
        PutAnchorAmongTargets(oth_target_center);
        for (var i = 0; i < Fires.Length; i++)
            PutAnchor(oth_fire_0 + i, oth_target_center, Fires[i], $"oth_fire_{i}");
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(16);

        var humming = PlaySE(9038, 0.5f);
        Vanish(20);
        SetMapColor(night, F(30));
        yield return WaitFrame(10);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.4f, 0), F(24), Down30);
        CameraSetDistance(8, F(24), Down30);
        yield return WaitFrame(14);

        for (var i = 0; i < Fires.Length; i++)
        {
            StartSubCoroutine(Leap(i));
            // The pauses shrink, 16, 14, 12, 10, so the sheep come faster and faster. A ninth fire
            // would bring the pause down to 0.
            yield return WaitFrame(16 - 2 * i);
        }
        // The last Leap started 10 frames ago and lights its fire after 24, so these 22 leave 8
        // frames to see it before the anchors move.
        yield return WaitFrame(22);

        SetMapColor(midnight, F(30));
        for (var i = 0; i < Fires.Length; i++)
            MoveToRelativePos(oth_fire_0 + i, oth_target_center, V(0, 2, 0), F(34), Up30);
        CameraMovePivotAndCamera(V(0, 0.3f, 0), F(34), Up30);
        CameraSetDistance(7, F(34), Up30);
        yield return WaitFrame(34);

        PlaySE(3014, 0.7f);
        for (var i = 0; i < Fires.Length; i++)
            EndEmission(par_fire_0 + i);
        CreateEffect(ef_dark_0, oth_target_center, "E062_0024", V(0, 1.6f, 0), startColor: C(1, 1, 1, 0), loop: true, isBillboard: true);
        Dye(ef_dark_0);
        SetEffectColorA(ef_dark_0, 1, F(8));
        CreateEffect(ef_last_sheep_0, oth_target_center, "E091_0025", V(0, 2.1f, -0.2f), scale: S(0.1f), isBillboard: true);
        SetEffectSortingOrder(ef_last_sheep_0, 1);
        ScaleAbs(ef_last_sheep_0, S(1.25f), F(14), Down50);
        // It grows for 14 of these frames and hangs still for 10 before it drops.
        yield return WaitFrame(24);

        MoveToRelativePos(ef_last_sheep_0, oth_target_center, V(0, 0.7f, -0.2f), F(7), Up50);
        // The wait is as long as the fall, so that sound, shake and damage come at the landing.
        yield return WaitFrame(7);

        PlaySE(1003);
        PlaySE(7019);
        CameraSetDistance(6, F(2), Down30);
        CameraShake(0, 0.5f, F(24), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, oth_target_center, "E041_0012", scale: S(1.2f), isBillboard: true);
        CreateParticle(par_dark_0, oth_target_center, "ch4006/ch4006_1_dark");
        BlowTargetAll();
        ShowDamageTargetAll(100);
        ScaleAbs(ef_last_sheep_0, V(1.5f, 0.95f, 1), F(3));
        Flatten(V(1.25f, 0.5f, 1));
        yield return WaitFrame(4);

        ScaleAbs(ef_last_sheep_0, S(1.25f), F(12), Down30);
        SetEffectColorA(ef_dark_0, 0, F(20));
        yield return WaitFrame(36);

        SetEffectColorA(ef_last_sheep_0, 0, F(16));
        SetVolumeSEFade(humming, 0, F(24));
        yield return WaitFrame(16);

        // These are the reciprocals of the first call, 1.25 * 0.8 = 1 and 0.5 * 2 = 1, so the
        // targets get their old scale back. Change one call and the other has to follow.
        Flatten(V(0.8f, 2, 1));
        StartSubCoroutine(Reappear(24));
        yield return Finish();
    }

    /// <summary>What lay under a sheep needs a moment to be round again.</summary>
    void Flatten(Vector3 share)
    {
        // It multiplies the scale instead of setting it, so targets of different sizes keep their
        // proportions to each other.
        foreach (var i in PresentTargets())
            ScaleMul(target + i, share, F(4));
    }

    /// <summary>Where a sheep comes down a light goes on.</summary>
    IEnumerator Leap(int index)
    {
        // A sheep starts on the side opposite its fire, so that it has to cross the middle. Fire 0
        // has X = -1.5, so way is -1: the sheep starts at 2.2 with a width of 0.42. For fire 1 way
        // is 1, and it starts at -2.2, mirrored by a width of -0.42.
        var (sheep, fire, way) = (ef_sheep_0 + index, oth_fire_0 + index, Fires[index].X < 0 ? -1 : 1);
        PlaySE(29, 0.5f, 1 + 0.06f * index);
        CreateEffect(sheep, oth_target_center, "E091_0025", V(-2.2f * way, 0.3f, -0.2f), scale: V(0.42f * -way, 0.42f, 1), startColor: C(1, 1, 1, 0), isBillboard: true);
        SetEffectSortingOrder(sheep, 1);
        SetEffectColorA(sheep, 1, F(6));
        MoveToRelativePos(sheep, fire, V(0, -0.2f, 0), F(26), isJump: true, jumpHeight: 1.3f);
        // The leap takes 26 frames, so the fire catches two frames before the sheep is down, and
        // the sheep fades while it lands.
        yield return WaitFrame(24);

        PlaySE(3001);
        CreateParticle(par_fire_0 + index, fire, "ch4006/ch4006_1_fire", isParent: true);
        StartSubCoroutine(Hover(par_fire_0 + index));
        SetEffectColorA(sheep, 0, F(6));
    }
}
