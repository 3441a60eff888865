/*
 * Plays an attack in three parts: the attacker leaps out of view, floats in a sky in another
 * dimension, and falls on the targets together with a growing pillow. Action runs the whole
 * timeline and makes both changes of world behind a closed curtain. DropVortex adds the clouds of
 * the middle part, and Squash runs beside Action after the impact to deform and fade the pillow.
 * Time scale, blur and dimension are changed for the middle part and have to be put back before
 * the last one.
 */
namespace Productions;

/// <summary>Dropped from the second floor: she goes up, is a light for a while, and comes down with the whole pillow.</summary>
public class ch5012_command2 : CommandProduction
{
    readonly ObjectListID ef_jump_line_0 = EFFECT, ef_jump_impact_0 = EFFECT + 1, ef_pillow_0 = EFFECT + 2, ef_feather_0 = EFFECT + 3,
        ef_vortex_0 = EFFECT + 4, ef_vortex_1 = EFFECT + 5, par_light_0 = PARTICLE, par_brake_0 = PARTICLE + 1, par_feather_0 = PARTICLE + 2,
        par_feather_1 = PARTICLE + 3, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(28, 30, 1003, 1009, 1010, 6004, 6008, 7001, 7048, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0005", "E013_0001", "E091_0051", "E031_0006", "E005_0002");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 45, 7.88f, F(24), Down30);
        yield return WaitFrame(12);

        yield return load;

        PlaySkelAnime(attacker, "base-jump", mixDuration: F(3));
        yield return WaitFrame(18);

        PlaySE(1010, pitch: 1.2f);
        PlaySE(9044);
        CameraShake(0, 0.1f, F(4), F(1), NO_CURVE);
        // Holds the jump pose reached after 18 frames, so that from here the Move alone carries
        // her up.
        SetSkelPlaySpeed(attacker, 0);
        Move(attacker, V(0, 20, 0), F(12));
        CreateEffect(ef_jump_line_0, attacker, "E011_0005", rotDeg: V(0, 0, 90), scale: S(0.6f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_jump_line_0, 0.1f);
        CreateEffect(ef_jump_impact_0, attacker, "E013_0001", rotDeg: V(90, 0, 0), scale: V(1, 0.5f, 1), speed: 2);
        CameraMovePivotAndCamera(V(0, 4, 0), F(18), Up50);
        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(18);

        ToDifferentDimension(attacker);
        SetBgColor(C(0.2f, 0.42f, 0.82f), C(0.2f, 0.42f, 0.82f), C(0.6f, 0.78f, 0.96f), C(0.6f, 0.78f, 0.96f));
        // The leap has raised the camera by 4 and Approach has changed its view, so rotation and
        // position are reset before it is placed on her anew.
        CameraRotateReset();
        CameraMoveReset();
        CameraSetRotatePivot(V(0, 0, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.6f, 0));
        CameraSetDistance(6);
        PlaySE(7048);
        PlaySkelAnime(attacker, "attack-unique32", loop: true, speed: 2);
        CreateParticle(par_light_0, attacker, "ch5012/ch5012_2_light", V(0, 0.5f, 0.5f), isParent: true);
        CreateParticle(par_feather_0, attacker, "ch5012/ch5012_2_feather", isParent: true);
        DropVortex(ef_vortex_0, V(-0.5f, -1, 1.5f), V(1, 0.5f, 1), 30);
        DropVortex(ef_vortex_1, V(0.5f, -2, 1), V(0.7f, 0.5f, 0.7f), 40);
        FadeStartFromCurrent(clear, F(10));
        Move(attacker, V(0, 0.6f, 0), F(45), Down50);
        yield return WaitFrame(45);

        PlaySE(6004);
        RotateAbs(attacker, V(0, 0, -40), F(8));
        yield return WaitFrame(12);

        CameraBlur(true, 0.1f);
        SetTimeScale(0.005f);
        Move(attacker, V(-5, -20, -4), F(12), Up50);
        // Counted in unscaled frames, because at a time scale of 0.005 a scaled wait of 30 would
        // last 6000. Meanwhile the Move above gets through only about 0.15 of its 12 frames, so
        // the fall itself is seen in the 15 frames after the scale is back at 1.
        yield return WaitFrame(30, unscale: true);

        PlaySE(6008);
        SetTimeScale(1);
        CameraBlur(false);
        CameraShake(0, 0.5f, F(20), F(1), ShakeLimitedDown);
        yield return WaitFrame(15);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);

        DeleteAllEffects();
        ToOriginalWorld(attacker);
        CameraRotateReset();
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0));
        CameraSetDistance(8);
        MoveToRelativePos(attacker, oth_target_center, V(1.9f, 3.4f, 0));
        PlaySkelAnime(attacker, "attack-unique32", loop: true, speed: 2);
        FadeStartFromCurrent(clear, F(10));
        // She goes from (1.9, 3.4) to (1.2, 2) in 28 frames, which is what the next two waits of 8
        // and 20 add up to, and so arrives right under the pillow at (1.2, 2.7).
        Move(attacker, V(-0.7f, -1.4f, 0), F(28), Up20);
        yield return WaitFrame(8);

        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedUp);
        CreateEffect(ef_pillow_0, oth_target_center, "E091_0051", V(1.2f, 2.7f, 0), scale: S(0.2f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_pillow_0, 3);
        ScaleAbs(ef_pillow_0, S(0.95f), F(20), Down30);
        RotateAdd(ef_pillow_0, V(0, 0, -360), F(20), Up10);
        yield return WaitFrame(20);

        MoveToRelativePos(attacker, oth_target_center, V(0, 0.3f, 0), F(8), Up30);
        MoveToRelativePos(ef_pillow_0, oth_target_center, V(0, 0.7f, 0), F(8), Up30);
        yield return WaitFrame(8);

        PlaySE(1003);
        PlaySE(1009, 0.8f, 0.7f);
        PlaySE(30, 0.3f);
        FadeStart(glare.WithAlpha(0.6f), noGlare, F(12));
        BlowTargetAll();
        ShowDamageTargetAll(100);
        // Runs beside her slide: 36 frames of waits and a fade of 15 end it after 51, within the
        // 80 that Action still waits before LeapBack.
        StartSubCoroutine(Squash());
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedDown);
        RotateAbs(attacker, V(0, 0, -15));
        SetSkelPlaySpeed(attacker, 0);
        MoveToRelativePos(attacker, oth_target_center, V(-1.6f * TILE_SPACE, 0, 0), F(40), Down50);
        CreateParticle(par_feather_1, oth_target_center, "ch5012/ch5012_2_feather");
        CreateParticle(par_brake_0, attacker, "common_brake_smoke", isParent: true);
        CreateEffect(ef_feather_0, oth_target_center, "E031_0006", V(0, 0.5f, 0), scale: S(1.5f), startTime: F(10));
        yield return WaitFrame(40);

        PlaySE(7001, 0.4f, 0.8f);
        // The smoke hangs on her and is stopped as the slide of 40 frames ends.
        EndEmission(par_brake_0);
        RotateAbs(attacker, V(0, 0, 0), F(10));
        PlaySkelAnime(attacker, "base-step-out", speed: 0, mixDuration: F(5));
        yield return WaitFrame(40);

        yield return LeapBack(1);
    }

    /// <summary>A whirl of cloud that stays where she was.</summary>
    void DropVortex(ObjectListID vortex, Vector3 place, Vector3 size, int frame)
    {
        // Created as her child and released at the end of the method, so that her rise of 0.6 does
        // not take it along. It begins at alpha 0 and fades to 0.5 in 5 frames, and frame shifts
        // the start time so that the two whirls differ.
        CreateEffect(vortex, attacker, "E005_0002", place, V(0, -15, 15), size, C(1, 1, 1, 0), startTime: F(frame), speed: 2, isParent: true);
        SetEffectGrayScale(vortex);
        SetEffectColorA(vortex, 0.5f, F(5));
        RemoveParent(vortex);
    }

    /// <summary>It takes a while until everybody has got out from under it.</summary>
    IEnumerator Squash()
    {
        // Wide and flat first, then a little too tall, then back to 0.95, the size it had at the
        // impact.
        ScaleAbs(ef_pillow_0, V(1.25f, 0.5f, 1), F(4), Down30);
        yield return WaitFrame(5);

        ScaleAbs(ef_pillow_0, V(0.85f, 1.05f, 1), F(7), Down30);
        yield return WaitFrame(7);

        ScaleAbs(ef_pillow_0, S(0.95f), F(6), Down30);
        yield return WaitFrame(24);

        SetEffectColorA(ef_pillow_0, 0, F(15));
    }
}
