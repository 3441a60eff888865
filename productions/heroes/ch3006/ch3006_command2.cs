/*
 * Plays a long attack in three stages: a core grows over the targets and swallows them, it bursts
 * in a different dimension, and the targets reappear on the field and take their damage. Effects
 * hang on anchors instead of characters: dmy_invocation and dmy_center at the attacker, dmy_hole
 * above the targets. What the first stage changes has to be undone in the last, namely the
 * targets' scale and position and the camera. Glare and curtain cover both changes of world.
 */
using Game.Framework;

namespace Productions;

/// <summary>A second sun hangs over the field, draws everybody in, and is too bright for the picture.</summary>
public class ch3006_command2 : CommandProduction
{
    /// <summary>
    /// Two loops reach their second effect by adding 1 to an id. ef_core_crosslight00 + 1 is
    /// ef_core_crosslight01, while ef_invocation_crosslight00 + 1 has no name of its own, so EFFECT
    /// + 7 is taken.
    /// </summary>
    readonly ObjectListID ef_vortex00 = EFFECT, ef_core00 = EFFECT + 1, ef_core_shockwave00 = EFFECT + 3, ef_core_shockwave01 = EFFECT + 4,
        ef_core_shockwave02 = EFFECT + 5, ef_invocation_crosslight00 = EFFECT + 6,  ef_invocation_light00 = EFFECT + 9,
        ef_core_crosslight00 = EFFECT + 10, ef_core_crosslight01 = EFFECT + 11, ef_core_light00 = EFFECT + 12, ef_core_addwave00 = EFFECT + 13,
        ef_tavrel_light00 = EFFECT + 14, ef_tavrel_aura00 = EFFECT + 15, ef_bomb_herald_light00 = EFFECT + 16, ef_bomb_herald_light01 = EFFECT + 17,
        ef_bomb_light00 = EFFECT + 18, ef_bomb_light01 = EFFECT + 19, ef_bomb_light02 = EFFECT + 20, ef_bomb_shockwave00 = EFFECT + 21,
        ef_bomb_shockwave01 = EFFECT + 22, ef_end_light00 = EFFECT + 23, par_charge00 = PARTICLE, par_charge01 = PARTICLE + 1, par_charge02 = PARTICLE + 2,
        par_kirakira00 = PARTICLE + 3, par_sword_aura00 = PARTICLE + 4, par_bomb00 = PARTICLE + 5, par_end00 = PARTICLE + 6, dmy_center = OTHER,
        dmy_target_center = OTHER + 1, dmy_invocation = OTHER + 2, dmy_hole = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(35, 3020, 6004, 6008, 7006, 7009, 7013, 7018, 7021, 7022, 7023, 7042, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0008", "E071_0007", "E013_0001", "E005_0010", "E021_0011", "E005_0014");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        // These two are placed relative to dmy_center and dmy_target_center, so those anchors have
        // to exist first. The hole hangs 2 above the middle of the targets.
        PutAnchor(dmy_invocation, dmy_center, V(-0.03f, 1.5f, 0));
        PutAnchor(dmy_hole, dmy_target_center, V(0, 2, 0));
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 50, 7, F(30), Down30);
        yield return WaitFrame(12);

        CameraShake(0, 0.01f, F(4), F(1), NO_CURVE);
        // Freezes the attacker in the pose reached after 14 frames. It is held through the whole
        // build-up, until the same animation is started again from a later point.
        SetSkelPlaySpeed(attacker, 0);
        PlaySE(35);
        SetVolumeSEFade(PlaySE(7018, 0.6f * SE_VOLUME_MAX, 1.5f), 0, F(30));
        // Two bars crossed at 45 and 135 degrees. Multiplying the scale by (10, 0, 0) stretches
        // the length from 0.3 to 3 while the height shrinks to nothing, so each thins out to a
        // line and disappears.
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_invocation_crosslight00 + k, dmy_invocation, "E021_0008", rotDeg: V(0, 0, 45 + 90 * k), scale: S(0.3f), startTime: F(10), speed: 0,
                isBillboard: true);
            SetEffectHue(ef_invocation_crosslight00 + k, elementColor);
            ScaleMul(ef_invocation_crosslight00 + k, V(10, 0, 0), F(30), Down50);
        }
        CreateEffect(ef_invocation_light00, dmy_invocation, "E021_0008", scale: V(2, 2, 1), startColor: elementColor.WithAlpha(0.5f), startTime: F(10), speed: 0,
            isBillboard: true);
        SetEffectGrayScale(ef_invocation_light00);
        SetEffectColorA(ef_invocation_light00, 0, F(30));
        yield return WaitFrame(30);

        CreateEffect(ef_core00, dmy_hole, "E071_0007", startColor: elementColor, startTime: F(20), speed: 0, isBillboard: true);
        ChangeEffectBlendType(ef_core00, BlendType.ADD);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_core_crosslight00 + k, dmy_hole, "E021_0008", rotDeg: V(0, 0, 45 + 90 * k), startColor: C(1, 1, 1, 0.05f), startTime: F(10),
                speed: 0, isBillboard: true);
            ScaleMul(ef_core_crosslight00 + k, V(4, 2, 0), F(8), Down50);
            SetEffectHue(ef_core_crosslight00 + k, elementColor);
        }
        yield return WaitFrame(1);

        // A half-strength glare covers the moment of the hit, and the bulk of the core's effects
        // are created beneath it before it is faded out.
        FadeStart(noGlare, glare.WithAlpha(0.5f), F(3));
        BlowTargetAll();
        yield return WaitFrame(3);

        PlaySE(9044, 0.6f * SE_VOLUME_MAX, 1.3f);
        PlaySE(7021, 0.6f * SE_VOLUME_MAX, 1.4f);
        PlaySE(7023, 0.6f * SE_VOLUME_MAX);
        PlaySE(7009, 0.1f * SE_VOLUME_MAX, 1.2f);
        CameraShake(0, 0.08f, F(60), F(1), ShakeLimitedDown);
        CreateEffect(ef_core_light00, dmy_hole, "E021_0008", scale: S(5), startColor: elementColor.WithAlpha(0.2f), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_core_light00);
        // Keeps running beside the timeline until it is stopped through this handle. The three
        // effects must already exist when it starts; the two cross lights come from the loop
        // above.
        var blinking = Blink((ef_core_light00, 0.12f, 0.1f), (ef_core_crosslight00, 0.05f, 0.08f), (ef_core_crosslight01, 0.05f, 0.08f));
        CreateEffect(ef_core_shockwave00, dmy_hole, "E013_0001", scale: S(0.5f), startTime: F(20), speed: 0, isBillboard: true);
        ScaleMul(ef_core_shockwave00, S(2), F(30), Down30);
        SetEffectColorA(ef_core_shockwave00, 0.35f, F(30));
        CreateEffect(ef_core_shockwave01, dmy_hole, "E013_0001", startTime: F(20), speed: 0, isBillboard: true);
        ScaleMul(ef_core_shockwave01, S(2), F(30), Down50);
        SetEffectColorA(ef_core_shockwave01, 0.2f, F(30));
        CreateEffect(ef_core_shockwave02, dmy_hole, "E005_0010", rotDeg: V(0, 57, 0), startColor: C(1, 1, 1, 0.5f), startTime: F(20), speed: 0);
        SetEffectHue(ef_core_shockwave02, elementColor);
        // Comes after the five have been created, since it acts on existing objects. Their scaling
        // goes on afterwards from the new place.
        PutBehind(6, ef_core00, ef_core_light00, ef_core_shockwave00, ef_core_shockwave01, ef_core_shockwave02);
        ScaleMul(ef_core_shockwave02, S(1.6f), F(30), Down50);
        SetEffectColorA(ef_core_shockwave02, 0.1f, F(30));
        CreateEffect(ef_tavrel_light00, dmy_center, "E021_0008", rotDeg: V(120, 0, 0), scale: S(0.75f), startColor: C(1, 1, 1, 0.3f), startTime: F(10),
            speed: 0);
        SetEffectHue(ef_tavrel_light00, elementColor);
        SetEffectZOffset(ef_tavrel_light00, 1);
        SetEffectSortingOrder(ef_tavrel_light00, SortingOrderList.SKEL_CHARA - 1);
        CreateEffect(ef_tavrel_aura00, dmy_center, "E021_0011", rotDeg: V(30, 0, 0), scale: V(0.5f, 0.25f, 0.5f), speed: 2, loop: true);
        SetEffectHue(ef_tavrel_aura00, elementColor);
        SetEffectZOffset(ef_tavrel_aura00, 1);
        CreateParticle(par_kirakira00, dmy_hole, "ch3006/tavrel3_kirakira");
        CreateParticle(par_sword_aura00, dmy_center, "ch3006/tavrel3_sword_aura", V(-0.03f, 0.717f, 0.889f), V(53.73f, 0, 0));
        yield return WaitFrame(2);

        FadeStartFromCurrent(noGlare, F(12));
        yield return WaitFrame(2);

        // Moves the view from the attacker to the targets only now, once the flash has begun to
        // clear.
        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0.7f, 0), F(30), Down30);
        yield return WaitFrame(40);

        CameraShake(0, 0.04f, F(40), F(1), ShakeLimitedUp);
        PlaySE(7042, 0.6f * SE_VOLUME_MAX, 0.6f);
        PlaySE(7042, 0.6f * SE_VOLUME_MAX, 0.8f);
        PlaySE(7042, 0.6f * SE_VOLUME_MAX);
        PlaySE(6008, 0.6f * SE_VOLUME_MAX);
        CreateEffect(ef_vortex00, dmy_hole, "E005_0014", scale: V(5, 0, 5), startColor: C(1, 1, 1, 0.5f), startTime: F(10), speed: 0, loop: true);
        // 3600 degrees over 120 is ten turns, on average 30 degrees a frame.
        RotateAdd(ef_vortex00, V(0, -3600, 0), F(120));
        SetEffectHue(ef_vortex00, elementColor);
        PutBehind(6, ef_vortex00);
        CreateParticle(par_charge00, dmy_hole, "ch3006/tavrel3_charge1");
        CreateParticle(par_charge01, dmy_hole, "ch3006/tavrel3_charge2");
        CreateParticle(par_charge02, dmy_hole, "ch3006/tavrel3_charge3");
        // The idle sparkle stops as the three charge particles begin, so the two do not mix.
        EndEmission(par_kirakira00);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(0, 0.6f, 0), F(40), Up50);
        CameraMove(V(0, 0, 2), F(40), Up50);
        // The scales are read into a dictionary at once, before the shrinking starts; read later,
        // they would be close to zero. The key is the slot, and the restoring loop looks up every
        // target present then, so nobody may join in between or the lookup would throw.
        var sizes = PresentTargets().ToDictionary(i => i, i => GetScale(target + i));
        foreach (var i in PresentTargets())
        {
            // The targets shrink to nothing while moving into the hole, both over 40. The waits up
            // to the end of the blinking are 20 + 16 + 4 = 40, so they are gone by then.
            MoveToRelativePos(target + i, dmy_hole, V(0, 0, 0), F(40), Up50);
            ScaleAbs(target + i, V(0, 0, 0), F(40), Up50);
        }
        // The first ring closes in 30, ahead of everything else at 40, and its alpha climbs to 1
        // on the way, so it is brightest as it vanishes.
        ScaleMul(ef_core_shockwave00, S(0), F(30), Up50);
        foreach (var swallowed in new[] { ef_core00, ef_core_light00, ef_core_crosslight00, ef_core_crosslight01, ef_core_shockwave01, ef_core_shockwave02, ef_vortex00 })
            ScaleMul(swallowed, S(0), F(40), Up50);
        SetEffectColorA(ef_core_shockwave00, 1, F(30));
        SetEffectColorA(ef_core_shockwave01, 1, F(40));
        SetEffectColorA(ef_core_shockwave02, 0, F(40));
        yield return WaitFrame(20);

        EndEmission(par_charge01);
        CameraShake(0, 0.08f, F(40), F(1), ShakeLimitedDown);
        yield return WaitFrame(16);

        SetEffectColorA(ef_tavrel_aura00, 0, F(20));
        SetEffectColorA(ef_tavrel_light00, 0, F(20));
        // A last ring that collapses in 8. It starts at frame 36 of the 40 and ends just after the
        // rest has closed.
        CreateEffect(ef_core_addwave00, dmy_hole, "E013_0001", startColor: C(1, 1, 1, 0.1f), startTime: F(20), speed: 0, isBillboard: true);
        ScaleMul(ef_core_addwave00, V(0, 0, 0), F(8), Up30);
        SetEffectColorA(ef_core_addwave00, 1, F(8));
        EndEmission(par_sword_aura00);
        yield return WaitFrame(4);

        // Stopped once the effects it drives have shrunk to nothing. The 30 frames after it are a
        // still pause before the burst.
        StopSubCoroutine(blinking);
        yield return WaitFrame(30);

        CameraShake(0, 0.04f, F(8), F(1), NO_CURVE);
        PlaySkelAnime(attacker, "attack-unique20", startTime: F(42));
        yield return WaitFrame(4);

        // Both lights start with no height and open within 2, one as a point and one as a streak 5
        // wide and 0.2 high. They are destroyed by id after the return to the field.
        CreateEffect(ef_bomb_herald_light00, dmy_hole, "E021_0008", scale: S(0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectHue(ef_bomb_herald_light00, elementColor);
        CreateEffect(ef_bomb_herald_light01, dmy_hole, "E021_0008", scale: V(5, 0, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectHue(ef_bomb_herald_light01, elementColor);
        ScaleAbs(ef_bomb_herald_light00, S(1), F(2), Up50);
        ScaleAbs(ef_bomb_herald_light01, V(5, 0.2f, 1), F(2), Up50);
        yield return WaitFrame(1);

        FadeStart(noGlare, glare, F(3));
        yield return WaitFrame(3);

        PlaySE(3020);
        PlaySE(6004, 0.6f * SE_VOLUME_MAX, 0.8f);
        PlaySE(7022, 0.6f * SE_VOLUME_MAX, 1.1f);
        PlaySERepeat(7006, 4, F(30), 0.2f * SE_VOLUME_MAX);
        // Called once the glare has had its full 3 frames to cover the picture. The burst is built
        // around dmy_center, so the camera is aimed there straight away.
        ToDifferentDimension();
        CameraMovePivotAndCameraToRelativePos(dmy_center, V(0, -0.5f, 0));
        CameraMove(V(0, 0, 2));
        yield return WaitFrame(3);

        // Fades from full glare back to clear, which uncovers the burst set up in the same frame.
        FadeStart(glare, noGlare, F(12));
        CameraShake(0, 0.08f, F(70), F(1), NO_CURVE);
        CreateEffect(ef_bomb_light00, dmy_center, "E021_0008", scale: V(5, 0.05f, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_bomb_light00);
        CreateEffect(ef_bomb_light01, dmy_center, "E021_0008", scale: S(5), startColor: elementColor.WithAlpha(0.5f), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_bomb_light01);
        Blink((ef_bomb_light00, 0.1f, 0.3f), (ef_bomb_light01, 0.3f, 0.2f));
        // Barely visible at first: its alpha goes from 0 to 0.1 over 45, then to 1 over the last
        // 12 while the curtain closes, so the burst ends in white.
        CreateEffect(ef_bomb_light02, dmy_center, "E021_0008", scale: S(10), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_bomb_light02);
        SetEffectColorA(ef_bomb_light02, 0.1f, F(45));
        CreateEffect(ef_bomb_shockwave00, dmy_center, "E013_0001", scale: S(0.4f), startColor: C(1, 1, 1, 0.5f), startTime: F(20), speed: 0,
            isBillboard: true);
        // The two rings grow by the same factor from different sizes, 0.4 to 0.72 and 0.8 to 1.44,
        // and so keep their distance. Their time of 45 equals the wait before the curtain.
        ScaleMul(ef_bomb_shockwave00, S(1.8f), F(45));
        SetEffectColorA(ef_bomb_shockwave00, 0.4f, F(45));
        CreateEffect(ef_bomb_shockwave01, dmy_center, "E013_0001", scale: S(0.8f), startColor: C(1, 1, 1, 0.4f), startTime: F(20), speed: 0,
            isBillboard: true);
        ScaleMul(ef_bomb_shockwave01, S(1.8f), F(45));
        SetEffectColorA(ef_bomb_shockwave01, 0.3f, F(45));
        CreateParticle(par_bomb00, dmy_center, "ch3006/tavrel3_bomb");
        yield return WaitFrame(45);

        FadeStart(clear, curtain, F(12), Up30);
        SetEffectColorA(ef_bomb_light02, 1, F(12));
        yield return WaitFrame(12);

        ToOriginalWorld();
        yield return WaitFrame(1);

        // CameraMove was used twice with an offset of 2 on z. The reset comes before the new aim,
        // so that the last shot does not start from those leftovers.
        CameraMoveReset();
        CameraRotateReset();
        yield return WaitFrame(1);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0.5f, 0));
        CameraSetRotatePivot(V(50, 0, 0));
        CameraSetDistance(7);
        // Brings the targets back from the hole, where they were left at zero scale. It happens
        // behind the curtain and before the fade, so they are simply standing there when the
        // picture clears.
        foreach (var i in PresentTargets())
        {
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), isDefaultPos: true);
            ScaleAbs(target + i, sizes[i]);
        }
        DestroyObject(ef_bomb_herald_light00);
        DestroyObject(ef_bomb_herald_light01);
        yield return WaitFrame(1);

        PlaySE(7013, 0.2f * SE_VOLUME_MAX, 1.5f);
        PlaySE(7006, 0.2f * SE_VOLUME_MAX, 1.5f);
        PlaySE(7006, 0.2f * SE_VOLUME_MAX, 1.3f);
        CameraShake(0, 0.16f, F(60), F(1), ShakeLimitedDown);
        FadeStartFromCurrent(noGlare, F(15));
        // The damage is held back until here. The targets were put into their hit state when the
        // core appeared, and the call to ReturnBlowTargetAll below releases them.
        ShowDamageTargetAll(100);
        CreateEffect(ef_end_light00, dmy_hole, "E021_0008", scale: S(5), startColor: elementColor.WithAlpha(0.5f), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_end_light00);
        // Fades over 50, while 40 + 30 = 70 frames are left, so the light is gone before the end.
        SetEffectColorA(ef_end_light00, 0, F(50));
        SetEffectZOffset(ef_end_light00, 10);
        CreateParticle(par_end00, dmy_hole, "ch3006/tavrel3_end");
        yield return WaitFrame(40);

        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        ReturnBlowTargetAll();
        // The retreat takes 30 and so does the wait after it, so End is called only when it has
        // run its course. The release of the targets, the idle pose and the retreat are all done
        // by hand here before that call.
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
