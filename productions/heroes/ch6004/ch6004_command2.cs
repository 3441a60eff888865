/// <summary>Caught alive, put into cages, juggled with, and shot all the same.</summary>
public class ch6004_command2 : CommandProduction
{
    const int Cages = 3;

    readonly ObjectListID ef_charge_0 = EFFECT, ef_charge_finish_0 = EFFECT + 2, ef_charge_core_0 = EFFECT + 4, ef_charge_finish_core_0 = EFFECT + 5,
        ef_cage_0 = EFFECT + 6, ef_afterglow_0 = EFFECT + 10, ef_laser_0 = EFFECT + 11, ef_laser_impact_0 = EFFECT + 12, ef_impact_0 = EFFECT + 13,
        ef_impact_afterglow_0 = EFFECT + 16, ef_jump_0 = EFFECT + 20, ef_jump_1 = EFFECT + 21, ef_light_0 = EFFECT + 22, ef_smoke_0 = EFFECT + 26,
        ef_bg_loop_0 = EFFECT + 27, ef_fall_hit_0 = EFFECT + 30, par_after_effect_0 = PARTICLE, oth_target_center = OTHER + 1, oth_gun_charge_center = OTHER + 2,
        oth_cage_center = OTHER + 3, oth_cage_0 = OTHER + 4;

    Color effectColor => ByElement(C(1, 0.3f, 0.3f), C(0.3f, 0.3f, 1), C(0.3f, 1, 0.3f), C(0.6f, 0.6f, 0.4f), C(0.6f, 0.4f, 0.6f), white);

    Color effectColor2 => GetAnalogousColor(effectColor, 3);

    protected override void Preparation_Se() =>
        LoadSE(28, 1009, 1010, 3002, 3008, 3016, 5001, 5015, 7005, 7006, 7012, 7021, 7023, 7024, 7026, 7042, 9007, 9011, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0006", "E022_0004", "E021_0008_red", "E022_0005", "E002_0006", "E013_0004", "E012_0008", "E014_0007", "E011_0005", "E013_0001",
            "E041_0003", "E061_0002");
        PutAnchorAmongTargets(oth_target_center);
        CreateEmptyObject(oth_gun_charge_center, "oth_gun_charge_center");
        SetParent(oth_gun_charge_center, attacker);
        SetPosition(oth_gun_charge_center, V(-0.67f, 0.65f, 0.11f));
        CreateEmptyObject(oth_cage_center, "oth_center");
        for (var k = 0; k < Cages; k++)
            PutAnchor(oth_cage_0 + k, oth_target_center, V((1 - k) * TILE_SPACE, 1.6f + 0.3f * k, 0.1f), "oth_cage");
        yield return load;

        SetMapColor(gray, F(24));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(24), Down30);
        CameraSetRotatePivot(V(15, 0, 0), F(24), Down30);
        CameraSetDistance(7, F(24), Down30);
        PlaySkelAnime(attacker, "attack-unique20");
        yield return WaitFrame(28);

        PlaySE(7026);
        PlaySE(7023, pitch: 0.5f);
        PlaySE(7024, pitch: 0.5f);
        Charge(ef_charge_0, "E022_0006", F(30), 1.5f, ef_charge_core_0, "E021_0008_red", 1.5f, 1, effectColor);
        yield return WaitFrame(60);

        PlaySE(7012, pitch: 0.9f);
        Move(attacker, V(0.25f, 0, 0), F(10), Down30);
        PlaySkelAnime(attacker, "attack-unique21");
        CameraShake(0, 0.2f, F(10), F(1), NO_CURVE);
        BlowTargetAll();
        FadeFlash(glare, F(2), F(2), F(2));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(5), Down30);
        CameraSetDistance(9, F(5), Down30);
        yield return WaitFrame(4);

        PlaySE(7021);
        PlaySE(7021, pitch: 0.5f);
        foreach (var i in PresentTargets())
        {
            SetParent(target + i, oth_cage_0 + i % Cages);
            MoveToPosition(target + i, V(0, -0.7f, 0));
            if (i < Cages)
                StartSubCoroutine(CloseCage(i));
        }
        CreateEffect(ef_afterglow_0, oth_gun_charge_center, "E012_0008", rotDeg: V(0, 0, 30), scale: S(0.5f), startColor: C(1, 0.5f, 0.5f, 0.8f), isParent: true);
        SetEffectGrayScale(ef_afterglow_0);
        yield return WaitFrame(30);

        for (var k = 0; k < Cages; k++)
            Move(oth_cage_0 + k, V(5 - 5 * k, 10, 0), F(20), Up30);
        yield return WaitFrame(10);

        yield return JumpAway();

        ToDifferentDimension([attacker, .. CageAnchors]);
        SetBgColor(black, black, effectColor, effectColor);
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        Move(oth_gun_charge_center, V(0, 0.15f, 0));
        RotateAbs(oth_gun_charge_center, V(0, 0, -15));
        yield return WaitFrame(0);

        CreateEffect(ef_bg_loop_0, attacker, "E061_0002", rotDeg: V(0, 0, 90), scale: V(0.75f, 0.5f, 0.5f), startColor: GetComplementaryColor(effectColor), speed: 2,
            loop: true, isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_bg_loop_0);
        SetEffectSortingOrder(ef_bg_loop_0, -5);
        SetEffectZOffset(ef_bg_loop_0, -10);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, -1, 0));
        CameraSetDistance(6);
        yield return WaitFrame(0);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(40), Down40);
        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(40);

        PlaySE(7005, pitch: 1.5f);
        Charge(ef_charge_finish_0, "E022_0004", 0, 1, ef_charge_finish_core_0, "E022_0005", 2, 1.5f, effectColor2);
        yield return WaitFrame(60);

        FireLaser();
        yield return WaitFrame(20);

        yield return Juggle();

        yield return Hit();

        CameraBlur(false);
        RotateAbs(oth_cage_center, V(0, 0, 0));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0));
        CameraSetDistance(9);
        yield return WaitFrame(0);

        ToOriginalWorld([attacker, .. CageAnchors]);
        FadeStartFromCurrent(noGlare, F(20), Down30);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 10, 0), isDefaultPos: true);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-jump", startTime: F(40));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true);
        yield return WaitFrame(10);

        PlaySE(28);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 4, isBillboard: true);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(20));
        StartSubCoroutine(DropTargets(ef_fall_hit_0));
        yield return WaitFrame(60);

        yield return Close();
    }

    IEnumerable<ObjectListID> CageAnchors => Enumerable.Range(0, Cages).Select(k => oth_cage_0 + k);

    /// <summary>Two rings and a core shrink into the barrel.</summary>
    void Charge(ObjectListID rings, string ring, float start, float speed, ObjectListID core, string coreEffect, float coreSize, float coreSpeed, Color color)
    {
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(rings + k, oth_gun_charge_center, ring, rotDeg: V(0, 90 * k, 0), scale: S(1.5f), startColor: color, startTime: start, speed: speed,
                isParent: true);
            ScaleAbs(rings + k, S(0.01f), F(50), Up100);
            SetEffectZOffset(rings + k, 1);
            SetEffectGrayScale(rings + k);
        }
        CreateEffect(core, oth_gun_charge_center, coreEffect, scale: S(coreSize), startColor: color, startTime: F(15), speed: coreSpeed, isBillboard: true,
            isParent: true);
        ScaleAbs(core, S(0.01f), F(50), Up10);
        SetEffectGrayScale(core);
        SetEffectZOffset(core, 1);
    }

    IEnumerator CloseCage(int index)
    {
        CreateEffect(ef_cage_0 + index, oth_cage_0 + index, "E002_0006", scale: S(0.001f), startColor: effectColor, startTime: F(30), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectGrayScale(ef_cage_0 + index);
        ScaleAbs(ef_cage_0 + index, S(0.7f), F(5), Down30);
        yield return WaitFrame(5);

        ScaleAbs(ef_cage_0 + index, S(0.6f), F(5), Up30);
    }

    IEnumerator JumpAway()
    {
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(10), Down30);
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        PlaySE(1010, pitch: 1.2f);
        PlaySE(9044);
        Move(attacker, V(0, 10, 0), F(12));
        CreateEffect(ef_jump_0, attacker, "E011_0005", rotDeg: V(0, 0, 90), scale: S(0.6f), speed: 2, isBillboard: true);
        CreateEffect(ef_jump_1, attacker, "E013_0001", rotDeg: V(90, 0, 0), scale: V(1, 0.5f, 1), speed: 2);
        foreach (var jump in new[] { ef_jump_0, ef_jump_1 })
        {
            SetEffectZOffset(jump, 0.1f);
            SetEffectSortingOrder(jump, 1);
        }
        yield return WaitFrame(4);

        CameraMovePivotAndCamera(V(0, 4, 0), F(18), Up50);
        FadeStart(clear, black, F(12));
        yield return WaitFrame(15);
    }

    void FireLaser()
    {
        PlaySE(9011, pitch: 1.5f);
        PlaySE(9007, pitch: 1.5f);
        PlaySkelAnime(attacker, "attack-unique31", mixDuration: 0.1f);
        CreateEffect(ef_laser_0, oth_gun_charge_center, "E014_0007", scale: V(-1, 0.1f, 0.1f), startColor: effectColor2, loop: true, isParent: true);
        SetEffectGrayScale(ef_laser_0);
        SetEffectZOffset(ef_laser_0, 1);
        CreateEffect(ef_laser_impact_0, oth_gun_charge_center, "E013_0004", rotDeg: V(0, 10, 95), scale: V(0.6f, 0.2f, 0.6f), startColor: effectColor2, speed: 5,
            isParent: true);
        CameraShake(0, 0.2f, F(15), F(1), NO_CURVE);
        Move(attacker, V(0.5f, 0, 0), F(15), Down50);
        CameraMovePivotAndCamera(V(-5, 1, 0), F(20), Up100);
        FadeStartFromCurrent(glare, F(20));
    }

    /// <summary>The cages swing twice across a great ring, and come to rest in a row.</summary>
    IEnumerator Juggle()
    {
        DestroyObject(ef_bg_loop_0);
        SetEffectColorA(ef_laser_0, 0);
        Move(ef_laser_0, V(0, 0.3f, 0));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(-0.2f * TILE_SPACE, 1.7f, 0));
        CameraSetDistance(7);
        SetBgColor(effectColor, black, black, effectColor, 30, 2, isReverseX: true);
        CameraBlur(true, 0.1f);
        SetSkelColorTargetAll(C(1, 1, 1, 0));
        MoveToRelativePos(oth_cage_center, oth_target_center, V(0, 2, 0));
        yield return WaitFrame(0);

        var places = Enumerable.Range(0, Cages).Select(k => Vector3.Transform(V(0, 15, 0), Quaternion.CreateFromAxisAngle(Vector3.UnitX, k * MathF.Tau / 3))).ToArray();
        for (var k = 0; k < Cages; k++)
        {
            SetParent(oth_cage_0 + k, oth_cage_center);
            SetPosition(oth_cage_0 + k, V((k - 1) * TILE_SPACE, 0, 0) + places[k]);
            CreateParticle(par_after_effect_0 + k, oth_cage_0 + k, "ch6004/ch6004_2_after_effect", isParent: true);
        }
        FadeStartFromCurrent(noGlare, F(10));
        Move(oth_cage_center, V(0, -3, 10), F(60));
        foreach (var side in new[] { -1, 1 })
        {
            PlaySE(7006);
            PlaySE(7023, pitch: 0.7f);
            RotateAdd(oth_cage_center, V(360, 600, 0), F(60));
            for (var k = 0; k < Cages; k++)
                MoveToPosition(oth_cage_0 + k, side * places[k], F(60), DownToUp);
            yield return WaitFrame(60);
        }

        Move(oth_cage_center, V(0, 3, -10), F(20));
        RotateAbs(oth_cage_center, V(0, 15, -15), F(20));
        for (var k = 0; k < Cages; k++)
        {
            EndEmission(par_after_effect_0 + k);
            MoveToPosition(oth_cage_0 + k, V((1 - k) * TILE_SPACE, 0, 0), F(20));
        }
        yield return WaitFrame(17);
    }

    IEnumerator Hit()
    {
        FadeFlash(glare, F(2), F(2), F(2));
        yield return WaitFrame(2);

        PlaySE(5015, pitch: 1.5f);
        SetSkelColorTargetAll(white);
        CameraBlur(false);
        yield return WaitFrame(2);

        CreateEffect(ef_light_0, oth_cage_center, "E021_0008_red", V(5, -2, 0), scale: S(6), startColor: C(0.8f, 0.8f, 0.8f, 0), startTime: F(10), speed: 0,
            isBillboard: true);
        SetEffectGrayScale(ef_light_0);
        SetEffectSortingOrder(ef_light_0, 2);
        SetEffectZOffset(ef_light_0, 10);
        yield return WaitFrame(10);

        SetEffectColorA(ef_light_0, 0.4f, F(20));
        ScaleMul(ef_light_0, S(3), F(20), Up30);
        yield return WaitFrame(20);

        PlaySE(7042, pitch: 1.5f);
        SetEffectColorA(ef_laser_0, 1, F(3));
        ScaleMul(ef_laser_0, V(1, 2, 1), F(5), Up30);
        SetEffectColorA(ef_light_0, 1, F(3));
        CameraShake(0, 0.3f, F(120), F(1), ShakeLimitedDown);
        for (var c = 0; c < Cages; c++)
        {
            CreateEffect(ef_impact_0 + c, oth_cage_0 + c, "E013_0004", rotDeg: V(0, 40, -105), scale: S(0.14f - 0.02f * c), startColor: effectColor, speed: 0.5f,
                isBillboard: true);
            ScaleAbs(ef_impact_0 + c, V(0.5f, 0.1f, 0.5f) * (1.8f - 0.4f * c), F(20), Down30);
            SetEffectGrayScale(ef_impact_0 + c);
            CreateEffect(ef_impact_afterglow_0 + c, ef_impact_0 + c, "E012_0008", V(0, -2, 0), scale: S(2), startColor: effectColor, speed: 0.5f, isParent: true);
            SetEffectGrayScale(ef_impact_afterglow_0 + c);
        }
        yield return WaitFrame(5);

        CameraBlur(true, 0.1f);
        PlaySE(3002, pitch: 2);
        PlaySE(3008, 0.8f);
        PlaySE(3016, 0.8f, 2);
        PlaySE(5001);
        PlaySE(7024, 0.8f);
        for (var k = 0; k < Cages; k++)
            SetEffectColorA(ef_cage_0 + k, 0, F(5));
        FadeStartFromCurrent(noGlare, F(5));
        SetEffectColorA(ef_light_0, 0, F(5));
        var other = GetComplementaryColor(effectColor);
        SetBgColor(other, black, black, other, 30, 2, isReverseX: true);
        ShowDamageTargetAll(70);
        yield return WaitFrame(40);

        FadeStartFromCurrent(glare, F(40), Up20);
        ScaleMul(ef_laser_0, V(1, 0.01f, 1), F(40));
        SetEffectColorA(ef_laser_0, 0, F(40));
        yield return WaitFrame(60);
    }
}
