public class ch3015_command1 : CommandProduction
{
    readonly ObjectListID ef_charge_0 = EFFECT, ef_energy_0 = EFFECT + 3, ef_wingball_0 = EFFECT + 4, ef_wingball_1 = EFFECT + 5,
        ef_chargeend_shockwave_0 = EFFECT + 6, ef_chargeend_shockwave_1 = EFFECT + 7, ef_chargeend_shockline_0 = EFFECT + 8,
        ef_hitA_0 = EFFECT + 12, ef_hitB_0 = EFFECT + 18, ef_energy_light_0 = EFFECT + 24,
        ef_injection_shockwave_0 = EFFECT + 25, par_beam_0 = PARTICLE + 1, par_bomb_0 = PARTICLE + 7, dmy_center = OTHER,
        dmy_target_center = OTHER + 1, dmy_charge = OTHER + 2, dmy_beam_0 = OTHER + 3, dmy_beam_end_0 = OTHER + 9;

    /// <summary>Where the beams strike, around the middle of the targets.</summary>
    static readonly Vector3[] Ends =
        [V(0.08f, 0, -0.72f), V(-0.36f, 0, -0.18f), V(-0.015f, 0, 0.02f), V(-0.165f, 0, 0.575f), V(0.315f, 0, 0.855f), V(-0.355f, 0, 1.08f)];

    /// <summary>How each beam bends, and the frames it takes, in the order in which they arrive.</summary>
    static readonly (int Beam, Vector3 Bend, int Frames)[] Flights =
        [(3, V(1.5f, 3, 2), 30), (0, V(1.5f, 5, -5), 34), (4, V(1.5f, 2, 3), 38), (1, V(1.5f, 4, -3), 42), (5, V(1.5f, 3, 5), 46), (2, V(1.5f, 6, -2), 50)];

    protected override void Preparation_Se() => LoadSE(3022, 4001, 4002, 6008, 6013, 7009, 7024, 7031, 7033);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0006", "E021_0008", "E005_0006", "E013_0001", "E011_0005", "E013_0003", "E012_0012");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center, V(0, 0.6f, 0));
        yield return WaitFrame(1);

        PutAnchor(dmy_charge, dmy_center, V(-0.53f, 1.03f, 0));
        yield return WaitFrame(1);

        for (var k = 0; k < 6; k++)
            PutAnchor(dmy_beam_0 + k, dmy_charge, name: $"dmy_beam_{k}");
        yield return WaitFrame(1);

        for (var k = 0; k < 6; k++)
            PutAnchor(dmy_beam_end_0 + k, dmy_target_center, Ends[k], $"dmy_beam_end_{k}");
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 45, 6, F(28), Down30);
        CameraShake(0, 0.01f, F(28), F(1), NO_CURVE);
        PlaySE(7024, pitch: 1.2f);
        PlaySE(7031, pitch: 1.2f);
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(ef_charge_0 + k, dmy_charge, "E022_0006", rotDeg: V(0, 120 * k, 0), startTime: F(10 + 20 * k), speed: 2);
            SetEffectZOffset(ef_charge_0 + k, 10);
        }
        CreateEffect(ef_energy_0, dmy_charge, "E021_0008", scale: S(0.2f), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectHueOffset(ef_energy_0, 0.7f);
        SetEffectColorA(ef_energy_0, 0.2f, F(28));
        CreateEffect(ef_energy_light_0, dmy_charge, "E021_0008", startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectHueOffset(ef_energy_light_0, 0.7f);
        SetEffectColorA(ef_energy_light_0, 0.05f, F(28));
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "attack-unique21", loop: true);
        yield return WaitFrame(10);

        CameraShake(0, 0.04f, F(4), F(1), NO_CURVE);
        PlaySE(4001);
        PlaySE(4002, pitch: 1.5f);
        ScaleAbs(ef_energy_0, S(0.3f));
        SetEffectColorA(ef_energy_0, 0.5f);
        SetEffectColorA(ef_energy_light_0, 0.1f);
        var blinking = Blink(F(2), (ef_energy_0, 0.3f, 0.6f), (ef_energy_light_0, 0.1f, 0.08f));
        CreateEffect(ef_wingball_0, dmy_charge, "E005_0006", scale: S(0.4f), speed: 3, loop: true);
        RotateAdd(ef_wingball_0, V(0, 36000, 0), F(1000));
        SetEffectZOffset(ef_wingball_0, 11);
        CreateEffect(ef_wingball_1, dmy_charge, "E005_0006", rotDeg: V(0, 180, 0), scale: S(0.4f), startTime: F(30), speed: 3, loop: true);
        RotateAdd(ef_wingball_1, V(0, 36000, 0), F(1000));
        SetEffectZOffset(ef_wingball_1, 11);
        CreateEffect(ef_chargeend_shockwave_0, dmy_charge, "E013_0001", scale: S(0.3f), startColor: C(0.7f, 1, 0.7f), startTime: F(8), speed: 2,
            isBillboard: true);
        CreateEffect(ef_chargeend_shockwave_1, dmy_charge, "E013_0001", scale: S(0.6f), startColor: C(0.7f, 1, 0.7f, 0.5f), startTime: F(8), speed: 4,
            isBillboard: true);
        for (var k = 0; k < 4; k++)
        {
            CreateEffect(ef_chargeend_shockline_0 + k, dmy_charge, "E011_0005", scale: V(0.2f, 0.8f, 0.8f), startColor: C(0.3f, 1, 0.3f, 0.5f), speed: 2,
                isBillboard: true);
            SetEffectZOffset(ef_chargeend_shockline_0 + k, 11);
            RotateAbs(ef_chargeend_shockline_0 + k, V(0, 0, 45 + 90 * k));
        }
        yield return WaitFrame(40);

        CameraShake(0, 0.04f, F(60), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique22", mixDuration: F(3));
        StopSubCoroutine(blinking);
        foreach (var energy in new[] { ef_energy_0, ef_energy_light_0, ef_wingball_0, ef_wingball_1 })
        {
            SetEffectColorA(energy, 0, F(24));
            DestroyObject(energy, F(24));
        }
        foreach (var (beam, bend, frames) in Flights)
            MoveB_Sprine(dmy_beam_0 + beam, dmy_beam_end_0 + beam, bend, V(0, 0, 0), F(frames), DownToUp);
        PlaySE(7033, pitch: 1.5f);
        PlaySE(6013, pitch: 1.5f);
        CreateEffect(ef_injection_shockwave_0, dmy_charge, "E013_0003", rotDeg: V(0, 0, -90), scale: V(0.5f, 0.3f, 0.5f), startColor: C(0.7f, 1, 0.7f),
            speed: 2);
        for (var k = 0; k < 6; k++)
            CreateParticle(par_beam_0 + k, dmy_beam_0 + k, "ch3015/brannoc2_beam", isParent: true);
        yield return WaitFrame(4);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0.5f, 0, 0), F(40), Down20);
        yield return WaitFrame(26);

        CameraShake(0, 0.08f, F(60), F(1), NO_CURVE);
        BlowTargetAll();
        foreach (var (beam, _, _) in Flights)
        {
            PlayHitEffect(beam);
            yield return WaitFrame(4);
        }
        yield return WaitFrame(16);

        CameraShake(0, 0.04f, F(20), F(1), ShakeLimitedDown);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        ReturnBlowTargetAll();
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    void PlayHitEffect(int k)
    {
        var (ef_hitA, ef_hitB, dmy_beam_end) = (ef_hitA_0 + k, ef_hitB_0 + k, dmy_beam_end_0 + k);
        ShowDamageTargetAll(20);
        PlaySE(3022, SE_VOLUME_MAX * 0.5f, 1.2f);
        PlaySE(6008, SE_VOLUME_MAX * 0.7f, 1.5f);
        PlaySE(7009, SE_VOLUME_MAX * 0.1f);
        EndEmission(par_beam_0 + k);
        CreateEffect(ef_hitA, dmy_beam_end, "E005_0006", scale: V(k % 2 == 0 ? 1 : -1, 1, 1), startColor: C(1, 0.3f, 1), speed: 2);
        ChangeEffectBlendType(ef_hitA, BlendType.SUB);
        SetEffectZOffset(ef_hitA, 10);
        SetEffectSortingOrder(ef_hitA, 10);
        ScaleMul(ef_hitA, S(3), F(20), Down30);
        SetEffectColorA(ef_hitA, 0, F(20));
        DestroyObject(ef_hitA, F(20));
        CreateEffect(ef_hitB, dmy_beam_end, "E012_0012", rotDeg: V(0, 0, Random.Shared.Next(360)), startColor: C(0.4f, 1, 0.4f), isBillboard: true);
        SetEffectGrayScale(ef_hitB);
        SetEffectZOffset(ef_hitB, 10);
        SetEffectSortingOrder(ef_hitB, 10);
        CreateParticle(par_bomb_0 + k, dmy_beam_end, "ch3015/brannoc2_bomb");
    }
}
