public class ch3006_command1 : CommandProduction
{
    readonly ObjectListID ef_charge_light00 = EFFECT, ef_charge_light01 = EFFECT + 1, ef_charge_end_shockwave00 = EFFECT + 2, ef_beamsword00 = EFFECT + 3,
        ef_beamsword_light00 = EFFECT + 6, ef_sword_line00 = EFFECT + 7, ef_jump_shockwave00 = EFFECT + 10, ef_jump_line00 = EFFECT + 11,
        ef_fall_hit_0 = EFFECT + 12, par_charge00 = PARTICLE, par_energy00 = PARTICLE + 1, par_energy_bomb00 = PARTICLE + 2,
        par_beamsword_residue00 = PARTICLE + 3, dmy_center = OTHER, dmy_target_center = OTHER + 1, dmy_charge = OTHER + 2, dmy_beamsword = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(1022, 2007, 3015, 3018, 6008, 7018, 7021, 7025, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E011_0005", "E021_0008", "E011_0001", "E005_0010");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        PutAnchor(dmy_charge, attacker, V(0.3f, 1.05f, 0));
        yield return WaitFrame(1);

        PutAnchor(dmy_beamsword, attacker, V(0.62f, 1.1f, 0));
        yield return WaitFrame(1);

        SetParent(dmy_charge, attacker);
        SetParent(dmy_beamsword, attacker);
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "attack4", mixDuration: 0.2f);
        MoveB_Sprine(attacker, dmy_center, V(1, 0.5f, 0), V(1, 1, 0), F(60), Down50);
        CreateEffect(ef_jump_shockwave00, dmy_center, "E013_0004", V(-0.3f, 0, 0), scale: V(0.05f, 0.05f, 0.025f), speed: 2);
        SetEffectZOffset(ef_jump_shockwave00, 0.1f);
        CreateEffect(ef_jump_line00, dmy_center, "E011_0005", V(-0.3f, 0, 0), V(0, 0, 20), V(0.07f, 0.3f, 0.3f), isBillboard: true);
        SetEffectZOffset(ef_jump_line00, 0.1f);
        yield return WaitFrame(2);

        Approach(V(0.5f, 0.7f, 0), 45, 5.5f, F(30), Down30);
        CameraShake(0, 0.005f, F(40), F(1), NO_CURVE);
        PlaySE(7031, pitch: 1.3f);
        CreateEffect(ef_charge_light00, dmy_charge, "E021_0008", startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true, isParent: true);
        SetEffectColorA(ef_charge_light00, 0.2f, F(30));
        SetEffectHueOffset(ef_charge_light00, 0.55f);
        CreateParticle(par_charge00, dmy_charge, "ch3006/tavrel2_charge", isParent: true);
        yield return WaitFrame(10);

        SetEffectColorA(ef_charge_light00, 0, F(14));
        yield return WaitFrame(14);

        CreateEffect(ef_charge_light01, dmy_charge, "E021_0008", rotDeg: V(0, 0, 30), scale: V(0, 0, 1), startColor: C(1, 1, 1, 0.5f), startTime: F(10),
            speed: 0, isBillboard: true, isParent: true);
        SetEffectHueOffset(ef_charge_light01, 0.55f);
        ScaleAbs(ef_charge_light01, V(2, 0.2f, 1), F(2));
        yield return WaitFrame(1);

        FadeStart(noGlare, glare, F(3));
        yield return WaitFrame(3);

        CameraMove(V(0, 0, 0.5f));
        PlaySE(6008, pitch: 1.5f);
        PlaySE(7021, pitch: 1.2f);
        PlaySE(7025, pitch: 1.2f);
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(ef_beamsword00 + k, dmy_beamsword, "E011_0001", rotDeg: V(0, 0, -150), scale: V(1.5f, 2, 2), startColor: C(1, 1, 1, 0.5f),
                startTime: F(20 * k), speed: 2, loop: true, isParent: true);
            SetEffectHueOffset(ef_beamsword00 + k, 0.1f);
        }
        CreateEffect(ef_charge_end_shockwave00, dmy_charge, "E005_0010", scale: S(0.5f), startColor: C(1, 1, 1, 0.5f), startTime: F(30), speed: 2);
        SetEffectHueOffset(ef_charge_end_shockwave00, 0.8f);
        CreateEffect(ef_beamsword_light00, dmy_beamsword, "E021_0008", scale: S(3), startColor: C(1, 1, 1, 0.2f), startTime: F(10), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectHueOffset(ef_beamsword_light00, 0.55f);
        SetEffectZOffset(ef_beamsword_light00, 10);
        SetEffectSortingOrder(ef_beamsword_light00, 10);
        var blinking = Blink(0, (ef_beamsword_light00, 0.12f, 0.1f));
        DestroyObject(ef_charge_light01);
        yield return WaitFrame(1);

        FadeStartFromCurrent(noGlare, F(12));
        CameraMove(V(0, 0, -0.5f), F(34), Down30);
        yield return WaitFrame(16);

        SetParent(dmy_beamsword, dmy_beamsword);
        yield return WaitFrame(34);

        CameraShake(0, 0.4f, F(8), F(1), NO_CURVE);
        MoveToRelativePos(attacker, dmy_center, V(0, 0, 0), F(4));
        PlaySE(2007, pitch: 1.5f);
        PlaySE(7018, pitch: 1.8f);
        PlaySE(7025, pitch: 1.2f);
        MoveToRelativePos(dmy_beamsword, dmy_center, V(0.62f, 1.1f, 0), F(4));
        MoveToRelativePos(ef_beamsword_light00, dmy_center, V(0, 0, 0), F(4));
        CreateParticle(par_beamsword_residue00, dmy_beamsword, "ch3006/tavrel2_beamsword_residue", rotDeg: V(0, 0, -60), isParent: true);
        yield return WaitFrame(2);

        CameraMovePivotAndCameraToRelativePos(dmy_center, V(0, 0, 0), F(4));
        PlaySkelAnime(attacker, "attack2", startTime: F(20));
        MoveB_Sprine(dmy_beamsword, dmy_center, V(-0.6f, 0.75f, 0), V(-0.3f, 1.5f, 0), F(30), Down90);
        for (var k = 0; k < 3; k++)
            RotateAdd(ef_beamsword00 + k, V(0, 0, -320), F(30), Down90);
        RotateAdd(par_beamsword_residue00, V(0, 0, -320), F(30), Down90);
        yield return WaitFrame(2);

        CameraShake(0, 0.2f, F(28), F(1), ShakeLimitedDown);
        CameraMovePivotAndCameraToRelativePos(dmy_center, V(-1.2f, 0.2f, 0), F(20), Down30);
        CameraMove(V(0, 0, -4), F(20), Down50);
        BlowTargetAll();
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(ef_sword_line00 + k, dmy_target_center, "E021_0008", V(0, 0.5f, 0), V(0, 0, 90 * k), V(3, 20, 0), startTime: F(10), speed: 0,
                isBillboard: true, isParent: true);
            ScaleMul(ef_sword_line00 + k, V(0, 1, 1), F(20), Down50);
            SetEffectHueOffset(ef_sword_line00 + k, 0.45f);
            SetEffectZOffset(ef_sword_line00 + k, 10);
        }
        MoveToRelativePos(ef_beamsword_light00, dmy_target_center, V(0, 0, 0), F(2));
        for (var k = 0; k < 3; k++)
            SetEffectColorA(ef_beamsword00 + k, 0, F(24));
        CreateParticle(par_energy00, dmy_target_center, "ch3006/tavrel2_energy", V(0, 0.5f, 0));
        PlaySE(3015, pitch: 1.2f);
        yield return WaitFrame(40);

        ShowDamageTargetAll(70);
        PlaySE(3018, pitch: 1.8f);
        PlaySE(1022, 0.7f * SE_VOLUME_MAX, 0.8f);
        CameraShake(0, 0.2f, F(30), F(1), NO_CURVE);
        CreateParticle(par_energy_bomb00, dmy_target_center, "ch3006/tavrel2_energy_bomb", V(0, 0.5f, 0));
        MoveToRelativePos(par_energy_bomb00, par_energy_bomb00, V(0, 10, 0), F(12));
        StartSubCoroutine(ThrowTargets(ef_fall_hit_0));
        yield return WaitFrame(12);

        StopSubCoroutine(blinking);
        SetEffectColorA(ef_beamsword_light00, 0, F(8));
        DestroyObject(ef_beamsword_light00, F(8));
        yield return WaitFrame(18);

        CameraShake(0, 0.2f, F(60), F(1), ShakeLimitedDown);
        SetEffectColorA(par_energy00, 0, F(30));
        EndEmission(par_energy00);
        yield return WaitFrame(74);

        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        ReturnBlowTargetAll();
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
