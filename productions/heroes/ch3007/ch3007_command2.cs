/*
 * Plays an attack in two scenes joined by a closed curtain. First the attacker raises magic
 * circles round a centre that hangs on it and lets a snow storm loose; then the targets become
 * children of oth_mist_1, shrink together with the mist and are struck in slow motion. Action does
 * all of this in one run, timed by WaitFrame. The targets' parent, their scale and the time scale
 * are changed on the way and have to be put back before oth_mist_1 is destroyed.
 */
namespace Productions;

/// <summary>A large bowl becomes a small one, with everybody in it.</summary>
public class ch3007_command2 : CommandProduction
{
    /// <summary>
    /// Loops count up from ef_magic_circle_0, oth_magic_circle_0 and par_charge_0, so the three ids
    /// from each of these must stay in a row; that is why oth_target_center comes at OTHER + 7,
    /// after the circles at + 4 to + 6.
    /// </summary>
    readonly ObjectListID ef_ice_mist_0 = EFFECT + 3, ef_charge_0 = EFFECT + 5, ef_charge_1 = EFFECT + 6, ef_magic_circle_0 = EFFECT + 7,
        ef_magic_circle_1 = EFFECT + 8, ef_magic_circle_2 = EFFECT + 9, ef_magic_core_0 = EFFECT + 10, ef_magic_light_0 = EFFECT + 11,
        ef_magic_impact_0 = EFFECT + 12, ef_magic_impact_1 = EFFECT + 13, ef_charge_end_0 = EFFECT + 14, ef_hit_0 = EFFECT + 15, ef_hit_1 = EFFECT + 16,
        ef_hit_2 = EFFECT + 17, ef_hit_3 = EFFECT + 18, par_snow_0 = PARTICLE, par_mist_0 = PARTICLE + 1, par_mist_1 = PARTICLE + 2,
        par_charge_0 = PARTICLE + 3, par_charge_1 = PARTICLE + 4, par_charge_2 = PARTICLE + 5, par_ice_mist_0 = PARTICLE + 6, oth_mist_0 = OTHER,
        oth_mist_1 = OTHER + 1, oth_magic_circle_center = OTHER + 3, oth_magic_circle_0 = OTHER + 4, oth_target_center = OTHER + 7;

    protected override void Preparation_Se() => LoadSE(8, 4002, 4005, 4006, 6004, 6007, 6008, 7009, 7013, 7015, 7031, 7033);

    protected override IEnumerator Action()
    {
        var load = Preload("E015_0002", "E071_0007", "E021_0008", "E003_0007", "E022_0006", "E013_0001", "E012_0004", "E013_0005", "E012_0001", "E003_0006");
        PutAnchorOn(oth_mist_0, attacker, V(3, 1.4f, -0.1f));
        PutAnchorAmongTargets(oth_mist_1, V(0, 0.3f, 0));
        RotateAbs(oth_mist_1, V(40, 0, 0));
        CreateEmptyObject(oth_magic_circle_center, "oth_magic_circle_center");
        MoveToRelativePos(oth_magic_circle_center, attacker, V(-0.3f, 1.05f, 0.75f) * 1.33f);
        SetParent(oth_magic_circle_center, attacker);
        // A second anchor among the targets is needed because oth_mist_1 is tilted, scaled and
        // finally destroyed, while the camera still has to find the middle of the targets at the
        // end.
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        for (var i = 0; i < 3; i++)
        {
            // These anchors are taken from the centre and hung on it, so the centre has to be in
            // place first; turning or scaling it later carries all three circles.
            PutAnchor(oth_magic_circle_0 + i, oth_magic_circle_center, name: $"oth_magic_circle_{i}");
            SetParent(oth_magic_circle_0 + i, oth_magic_circle_center);
        }
        yield return load;

        Approach(V(0, 1.2f, 0), 45, 5.5f, F(18), Down30);
        yield return WaitFrame(9);

        PlaySE(6007, 0.6f);
        PlaySE(7009);
        PlaySkelAnime(attacker, "emo-pride", loop: true, speed: 0.75f, mixDuration: 0.2f);
        Move(attacker, V(0, 1, 0), F(30), Down30);
        // Speed 0 with a start time of 20 frames shows one still moment of the effect. It begins
        // with alpha 0 and becomes visible through SetEffectColorA below.
        CreateEffect(ef_magic_core_0, oth_magic_circle_center, "E071_0007", scale: S(3), startColor: elementColor.WithAlpha(0), startTime: F(20), speed: 0,
            isBillboard: true, isParent: true);
        SetEffectZOffset(ef_magic_core_0, 10);
        ChangeEffectBlendType(ef_magic_core_0, BlendType.ADD);
        SetEffectColorA(ef_magic_core_0, 0.2f, F(60));
        CreateEffect(ef_magic_light_0, oth_magic_circle_center, "E021_0008", scale: S(2), startColor: elementColor.WithAlpha(0), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_magic_light_0);
        SetEffectZOffset(ef_magic_light_0, 5);
        SetEffectColorA(ef_magic_light_0, 0.5f, F(60));
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_magic_circle_0 + i, oth_magic_circle_0 + i, "E015_0002", scale: V(0.5f, 0.75f, 0.5f), startColor: C(1, 1, 1, 0),
                startTime: F(10), speed: 0, isParent: true);
            SetEffectColorA(ef_magic_circle_0 + i, 1, F(16));
        }
        RotateAbs(oth_magic_circle_0, V(91, 44, 0));
        yield return WaitFrame(2);

        // 1800 degrees are five turns in 300 frames, with the second circle going the other way.
        // The circles begin to fade 33 frames from here, so just the beginning of the turn is
        // seen.
        RotateAdd(ef_magic_circle_0, V(0, 1800, 0), F(300), Up20);
        RotateAdd(ef_magic_circle_1, V(0, -1800, 0), F(300), Up20);
        RotateAdd(ef_magic_circle_2, V(0, 1800, 0), F(300), Up20);
        RotateAdd(oth_magic_circle_center, V(0, 60, 0), F(300), Up20);
        yield return WaitFrame(14);

        CameraMove(V(0, 0, 0.5f), F(34), Down30);
        yield return WaitFrame(14);

        PlaySE(7015, pitch: 0.8f);
        PlaySE(7015);
        // Core and light have to leave the centre before it grows tenfold, or they would grow with
        // it; the circles stay on it and do.
        SetParent(ef_magic_core_0, ef_magic_core_0);
        SetParent(ef_magic_light_0, ef_magic_light_0);
        ScaleMul(oth_magic_circle_center, S(10), F(10), Up20);
        CreateEffect(ef_magic_impact_0, oth_magic_circle_center, "E013_0001", rotDeg: V(45, 90, 0), scale: S(2), startColor: C(1, 1, 1, 0.5f), speed: 3);
        CreateEffect(ef_magic_impact_1, oth_magic_circle_center, "E013_0001", rotDeg: V(-45, 90, 0), scale: S(2), startColor: C(1, 1, 1, 0.5f), speed: 3);
        SetEffectColorA(ef_magic_core_0, 0.2f, F(60));
        SetEffectColorA(ef_magic_light_0, 0.2f, F(60));
        yield return WaitFrame(5);

        for (var i = 0; i < 3; i++)
            SetEffectColorA(ef_magic_circle_0 + i, 0, F(5));
        yield return WaitFrame(5);

        PlaySE(6004);
        CreateParticle(par_snow_0, oth_mist_0, "ch3007/pelk3_snow", rotDeg: V(45, 0, 30), isParent: true);
        yield return WaitFrame(16);

        CreateParticle(par_mist_0, oth_mist_0, "ch3007/pelk3_mist_1", rotDeg: V(45, 0, 30), isParent: true);
        BlowTargetAll();
        CameraMove(V(0, 0, -3), F(80), Down50);
        yield return WaitFrame(6);

        CameraShake(0, 0.05f, F(80), F(1), NO_CURVE);
        yield return WaitFrame(8);

        FadeStart(clear, curtain, F(12), Up50);
        yield return WaitFrame(12);

        CreateEffect(ef_ice_mist_0, oth_mist_1, "E003_0007", scale: V(3, 2.1f, 3), startTime: F(20), speed: 0.05f, loop: true, isParent: true);
        PutBehind(6, ef_ice_mist_0);
        // With the curtain closed, the camera can jump to the targets, and the core and light can
        // go, without being seen.
        CameraMovePivotAndCameraToRelativePos(oth_mist_1, V(0.7f, 0.9f, 0));
        DestroyObject(ef_magic_core_0);
        DestroyObject(ef_magic_light_0);
        yield return WaitFrame(3);

        FadeStartFromCurrent(noGlare, F(10), Down30);
        // Once the targets are children of the anchor, one ScaleAbs shrinks them all towards a
        // common point. That takes 50 frames, and the waits up to the attacker's next move add up
        // to 5 + 40 + 10 = 55, so it is over in time.
        SetParentTargetAll(oth_mist_1);
        ScaleAbs(oth_mist_1, S(0.6f), F(50), Up75);
        // The mist hangs on oth_mist_1 as well, so this comes on top of the anchor's scale: from
        // an anchor at 1 it ends at 0.6 * 0.375 = 0.225 of its size, the targets at 0.6.
        ScaleMul(ef_ice_mist_0, S(0.375f), F(50), Up75);
        CameraMove(V(0, 0, 2), F(60), Up50);
        yield return WaitFrame(5);

        PlaySE(7033, pitch: 0.8f);
        PlaySE(4006, pitch: 1.2f);
        DestroyObject(par_snow_0);
        DestroyObject(par_mist_0);
        CreateParticle(par_charge_0, oth_mist_1, "ch3007/pelk3_charge1", scale: S(2));
        CreateParticle(par_charge_1, oth_mist_1, "ch3007/pelk3_charge2", scale: S(2));
        CreateParticle(par_charge_2, oth_mist_1, "ch3007/pelk3_charge3", scale: S(2));
        CreateParticle(par_ice_mist_0, oth_mist_1, "ch3007/pelk2_cold", V(0, -0.5f, 0));
        PutBehind(6, par_charge_0, par_charge_1, par_charge_2, par_ice_mist_0);
        yield return WaitFrame(40);

        EndEmission(par_charge_1);
        yield return WaitFrame(10);

        MoveB_Sprine(attacker, attacker, V(-0.5f, 0.5f, 0), V(-0.5f, 1, 0), F(60), Down50);
        CameraMovePivotAndCamera(V(0.2f, 0.3f, -0.25f), F(60), Down50);
        PlaySkelAnime(attacker, "attack5", speed: 0.5f, mixDuration: 0.2f);
        yield return WaitFrame(20);

        PlaySE(7031, pitch: 1.5f);
        CreateEffect(ef_charge_0, attacker, "E022_0006", V(0.7f, 0.8f, 0.3f), duration: F(60), speed: 1.5f, isBillboard: true);
        SetEffectHue(ef_charge_0, elementColor);
        CreateEffect(ef_charge_1, attacker, "E022_0006", V(0.7f, 0.8f, 0.3f), V(0, 0, 90), duration: F(60), speed: 1.5f, isBillboard: true);
        SetEffectHue(ef_charge_1, elementColor);
        // Nearly stops the attack animation while the charge effects play: 20 frames at speed 0.5
        // have brought it to frame 10, and the next 30 at 0.05 add 1.5. Speed 3 then lets it go.
        SetSkelPlaySpeed(attacker, 0.05f);
        yield return WaitFrame(18);

        PlaySE(8);
        CreateEffect(ef_charge_end_0, attacker, "E012_0004", V(0.7f, 0.8f, 0.3f), scale: S(0.7f), speed: 2, isBillboard: true);
        yield return WaitFrame(12);

        MoveB_Sprine(attacker, attacker, V(-1, -1.5f, 0), V(-1, 0, 0), F(20), Down50);
        CameraMovePivotAndCamera(V(-0.2f, -0.3f, -0.25f), F(20), Down50);
        SetSkelPlaySpeed(attacker, 3);
        yield return WaitFrame(5);

        // Time runs at a tenth until SetTimeScale(1). The hit effects start 15 frames in, since at
        // this pace little would be seen of them if they began at their first frame.
        SetTimeScale(0.1f);
        PlaySE(4002, pitch: 0.8f);
        PlaySE(4005, pitch: 0.8f);
        PlaySE(6008, 0.7f, 0.8f);
        CreateEffect(ef_hit_0, oth_mist_1, "E013_0005", rotDeg: V(0, 0, 30), scale: S(0.7f), startColor: C(1, 1, 1, 0.5f), duration: F(13), startTime: F(15));
        CreateEffect(ef_hit_1, oth_mist_1, "E013_0005", rotDeg: V(0, 0, -30), scale: S(0.7f), startColor: C(1, 1, 1, 0.5f), duration: F(13),
            startTime: F(15));
        CreateEffect(ef_hit_2, oth_mist_1, "E012_0001", scale: S(2), duration: F(13), startTime: F(15), isBillboard: true);
        CreateEffect(ef_hit_3, oth_mist_1, "E003_0006", duration: F(13), startTime: F(15), isBillboard: true);
        yield return WaitFrame(10, true);

        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        FadeStartFromCurrent(glare, F(3), Down30);
        yield return WaitFrame(12, true);

        // The glare hides the way back. The anchor returns to scale 1 while the targets still hang
        // on it, so that they are at full size when they are detached; after that it could no
        // longer restore them.
        SetTimeScale(1);
        ScaleAbs(oth_mist_1, S(1));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), easingCurve: NO_CURVE);
        CameraSetDistance(7, easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        RemoveParentTargetAll();
        for (var i = 0; i < 3; i++)
            DestroyObject(par_charge_0 + i);
        FadeStartFromCurrent(noGlare, F(12), Down30);
        PlaySE(7013, 0.5f, 1.5f);
        yield return WaitFrame(0);

        DestroyObject(oth_mist_0);
        // The targets must be detached by now, as destroying the anchor would take its children
        // with it.
        DestroyObject(oth_mist_1);
        CreateParticle(par_mist_1, attacker, "ch3007/pelk3_mist_2");
        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), Down20, isDefaultPos: true);
        ShowDamageTargetAll(100);
        yield return WaitFrame(50);

        ReturnBlowTargetAll();
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
