/*
 * Plays an attack in which a wave takes the targets to a separate scene, throws them about there,
 * and brings them back for the damage display. Action is one long coroutine, and it changes worlds
 * behind a closed fade: the screen is covered, objects are moved, rescaled or reparented, and then
 * the fade is lifted. For the middle part the targets hang in a chain, oth_enemy_group over one
 * surf object per target over the target itself, so the group or a single one can be moved.
 * Scales, parents, time scale and camera are put back before the field is shown again.
 */
namespace Productions;

/// <summary>A wave as high as a tower carries them in, and one cut from horizon to horizon rinses them off.</summary>
public class ch3009_command2 : CommandProduction
{
    readonly ObjectListID ef_wave_0 = EFFECT, ef_ground_0 = EFFECT + 1, ef_water_surface_0 = EFFECT + 2, ef_slash_0 = EFFECT + 3,
        par_tsunami_0 = PARTICLE + 1, par_tsunami_1 = PARTICLE + 2, par_water_0 = PARTICLE + 3, oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 4,
        oth_enemy_surf_0 = OTHER + 5;

    protected override void Preparation_Se() => LoadSE(27, 1003, 1029, 2003, 3019, 4005);

    protected override IEnumerator Action()
    {
        PutAnchorAmongTargets(oth_target_center);
        CreateEmptyObject(oth_enemy_group, "oth_enemy_group");
        foreach (var i in PresentTargets())
        {
            // The surf objects are numbered by the target's own i, so SetParent can pair them
            // later even if the present numbers have gaps. oth_enemy_surf_0 is the highest OTHER
            // id here, which leaves room for + i.
            CreateEmptyObject(oth_enemy_surf_0 + i, "oth_enemy_surf");
            SetParent(oth_enemy_surf_0 + i, oth_enemy_group);
        }
        yield return WaitFrame(0);

        Approach(V(-0.5f, 0.5f, 0), 25, 8, F(18), Down30);
        CameraShake(0, 0.5f, F(70), F(1), ShakeLimitedUp);
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        PlaySE(27, pitch: 1.5f);
        MoveToRelativePos(attacker, attacker, V(8, 0, 0), F(20), isJump: true, jumpHeight: 3);
        yield return WaitFrame(10);

        PlaySE(4005);
        CreateEffect(ef_wave_0, oth_target_center, "E004_0004", scale: V(-0.5f, 0.5f, 0.5f));
        yield return WaitFrame(14);

        BlowTargetAll();
        FadeStart(clear, curtain, F(12), Up30);
        yield return WaitFrame(12);

        // Centres a row with steps of 3: for three targets middle is 3 and x runs -3, 0, 3; for
        // two it is 1.5 and x is -1.5 and 1.5. The running index gives the place in the row, i the
        // object.
        var middle = 1.5f * (PresentTargets().Count() - 1);
        foreach (var (index, i) in PresentTargets().Index())
        {
            SetParent(target + i, oth_enemy_surf_0 + i);
            SetPosition(target + i, V(0, 0, 0));
            SetPosition(oth_enemy_surf_0 + i, V(3 * index - middle, Between(-2, 2), 0));
        }
        yield return WaitFrame(0);

        // The targets are not passed themselves; they already hang under oth_enemy_group, so the
        // parenting has to come first.
        ToDifferentDimension(attacker, oth_enemy_group);
        SetBgColor(C(0.35f, 0.7f, 1), C(0.35f, 0.7f, 1), C(0.85f, 0.95f, 1), C(0.85f, 0.95f, 1));
        CreateEffect(ef_ground_0, oth_target_center, "E051_0010", V(0, -0.05f, 0), scale: S(0.3f), speed: 0);
        DestroyChildren(ef_ground_0, "Stones");
        ChangeEffectLayer(ef_ground_0, "EffectDifferentDimension");
        CreateEffect(ef_water_surface_0, oth_target_center, "E004_0003", V(-50, -1.5f, 0), V(0, 90, 0), V(10, 0.1f, 10), startTime: F(50), speed: 0);
        SetEffectColorA(ef_water_surface_0, 0.8f);
        SetEffectSortingOrder(ef_water_surface_0, -1);
        ChangeEffectBlendType(ef_water_surface_0, BlendType.ADD);
        CreateParticle(par_tsunami_0, oth_target_center, "ch3009/ch3009_2_tsunami", V(-75, 0, 85), V(0, -60, 0));
        // From here the wave's own movement carries the group along.
        SetParent(oth_enemy_group, par_tsunami_0);
        SetRotate(oth_enemy_group, V(0, 0, 0));
        SetPosition(oth_enemy_group, V(-10, 10, 3));
        ScaleAbs(oth_enemy_group, S(3));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), easingCurve: NO_CURVE);
        CameraSetDistance(3, easingCurve: NO_CURVE);
        MoveToRelativePos(attacker, oth_target_center, V(0, 0, 0), easingCurve: NO_CURVE);
        PlaySkelAnime(attacker, "emo-pride", loop: true);
        yield return WaitFrame(3);

        FadeStartFromCurrent(noGlare, F(10));
        CameraShake(0, 0.1f, F(40), F(1), ShakeLimitedUp);
        yield return WaitFrame(40);

        // The sound loops, so its handle is kept to fade it to 0 when the first wave is destroyed.
        var roar = PlaySE(3019, pitch: 0.8f, isLoop: true);
        CameraShake(0, 0.3f, F(150), F(1), NO_CURVE);
        CameraMovePivotAndCameraToRelativePos(par_tsunami_0, V(15, 10, -25), F(40), UpToDown);
        CameraSetDistance(20, F(40), UpToDown);
        CameraSetRotatePivot(V(-30, -50, 0), F(40), UpToDown);
        // F(400) is far longer than the wave lives: about 205 frames of waits pass before it is
        // destroyed, so it does not come to rest on screen.
        MoveToRelativePos(par_tsunami_0, oth_target_center, V(-22.5f, 0, 25.5f), F(400));
        yield return WaitFrame(20);

        Move(oth_enemy_group, V(3.6f, -22, -30), F(50), isJump: true, jumpHeight: 30);
        yield return WaitFrame(56);

        // Alpha 0 hides the targets during the close-ups; they are set back to white when the
        // second wave is created.
        SetSkelColorTargetAll(C(1, 1, 1, 0));
        // Has to come before the wave is stretched and later destroyed, since as its child the
        // group would be caught in both.
        RemoveParent(oth_enemy_group);
        CameraShake(0, 0.005f, F(150), F(1), NO_CURVE);
        // Speed 0 holds the pose while the camera travels; 34 frames later SetSkelPlaySpeed lets
        // it run.
        PlaySkelAnime(attacker, "attack-unique30", speed: 0);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(-0.5f, 1, 0), F(30), UpToDown);
        CameraSetDistance(5, F(30), UpToDown);
        CameraSetRotatePivot(V(-15, -40, 0), F(30), UpToDown);
        ScaleAbs(par_tsunami_0, V(1, 2, 1), F(30), Down30);
        yield return WaitFrame(34);

        SetSkelPlaySpeed(attacker, 1.5f);
        yield return WaitFrame(34);

        // The F(150) shake began 68 frames ago and has time left; this one of zero strength puts
        // it to rest for the next shot.
        CameraShake(0, 0, 0, 0, NO_CURVE);
        // The cut is shown 500 units to the side, where ef_slash_0 is created too, far from the
        // wave and the attacker.
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(500, 0, 0), easingCurve: NO_CURVE);
        CameraSetRotatePivot(V(0, 0, 0), easingCurve: NO_CURVE);
        PlaySE(2003, pitch: 0.7f);
        PlaySE(1029);
        CreateEffect(ef_slash_0, oth_target_center, "E011_0013", V(500, 0, 0), V(0, 0, -25), V(1, 2, 1), isParent: true);
        yield return WaitFrame(13);

        FadeFlash(glare, F(2), F(1), F(2));
        yield return WaitFrame(12);

        // With no fade-in time black covers the picture at once, so the camera's jump back over
        // 500 units is not seen.
        FadeFlash(black, 0, F(2), F(5));
        yield return WaitFrame(0);

        // F(120000) means open-ended here: the next CameraShake comes long before it runs out.
        CameraShake(0, 0.005f, F(120000), F(1), NO_CURVE);
        PlaySkelAnime(attacker, "attack-unique31", startTime: F(42), speed: 0.75f);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(-0.5f, 1, 0), easingCurve: UpToDown);
        CameraSetDistance(5, easingCurve: UpToDown);
        CameraSetRotatePivot(V(-15, -40, 0), easingCurve: UpToDown);
        yield return WaitFrame(30);

        FadeFlash(curtain, F(6), F(2), F(8));
        yield return WaitFrame(6);

        SetVolumeSEFade(roar, 0, F(40));
        PlaySE(4005, pitch: 0.7f);
        DestroyObject(par_tsunami_0);
        CreateParticle(par_tsunami_1, oth_target_center, "ch3009/ch3009_2_tsunami_2", V(0, -7, 9));
        SetSkelColorTargetAll(white);
        MoveToRelativePos(oth_enemy_group, oth_target_center, V(-0.5f, 1.8f, 2), easingCurve: NO_CURVE);
        ScaleAbs(oth_enemy_group, S(0.35f));
        foreach (var i in PresentTargets())
            ScaleAbs(oth_enemy_surf_0 + i, S(2));
        yield return WaitFrame(8);

        CameraBlur(true, 0.1f);
        // Slow motion lasts for the two waits that pass true as well; it has to go back to 1
        // before the return, which would otherwise crawl.
        SetTimeScale(0.3f);
        CameraShake(0, 0.05f, F(30), F(2), ShakeLimitedDown);
        Move(oth_enemy_group, V(0, 0.8f, 0), F(150), Down30);
        yield return WaitFrame(60, true);

        FadeStart(clear, curtain, F(5));
        yield return WaitFrame(18, true);

        CameraBlur(false);
        SetTimeScale(1);
        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        // The group stood at 0.35 and the surf objects at 2, so a target was at 0.7 of its size.
        // Both go back to 1 before RemoveParentTargetAll, so that the targets are not let go with
        // a leftover scale.
        ScaleAbs(oth_enemy_group, S(1));
        SetRotate(oth_enemy_group, V(0, 0, 0));
        foreach (var i in PresentTargets())
            ScaleAbs(oth_enemy_surf_0 + i, S(1));
        yield return WaitFrame(0);

        RemoveParentTargetAll();
        yield return WaitFrame(0);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), isDefaultPos: true);
        CameraMoveReset();
        CameraRotateReset();
        yield return WaitFrame(0);

        // Asked for after the wait, when the targets have been sent to their default positions, so
        // the centre is that of their normal formation.
        CameraMovePivotAndCameraToPoint(GetTargetsCenterPos() + V(0.5f, 0.5f, 0));
        CameraSetDistance(7);
        FadeStartFromCurrent(noGlare, F(12));
        CreateParticle(par_water_0, attacker, "ch3009/ch3009_2_bubble");
        CameraShake(0, 0.2f, F(45), F(1), ShakeLimitedDown);
        PlaySE(1003);
        ShowDamageTargetAll(100);
        yield return WaitFrame(50);

        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-idling", loop: true);
        RotateAbs(attacker, V(0, 0, 0), F(20), Down40);
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
