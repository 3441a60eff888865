/// <summary>He vanishes into the smoke, and the smoke comes to the guest.</summary>
public class ch6008_command2 : CommandProduction
{
    const int Blows = 50;

    readonly ObjectListID ef_ground_0 = EFFECT, ef_ground_1 = EFFECT + 1, ef_smoke_0 = EFFECT + 2, ef_smoke_1 = EFFECT + 3, ef_impact_0 = EFFECT + 4,
        ef_spark_0 = EFFECT + 5, ef_spark_1 = EFFECT + 6, ef_flash_hit_0 = EFFECT + 7, ef_roll_slash_0 = EFFECT + 10, par_smoke_0 = PARTICLE,
        oth_target_center = OTHER + 1, oth_effect_rot = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(28, 1003, 1009, 1029, 3016, 9008, 9102);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0007", "E041_0003", "E051_0006", "E021_0014", "E013_0004", "E001_0004", "E011_0002", "E011_0009");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_effect_rot, attacker);
        SetParent(oth_effect_rot, attacker);
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        PlaySE(9008);
        yield return WaitFrame(6);

        PlaySE(3016, pitch: 1.5f);
        CreateEffect(ef_ground_0, attacker, "E051_0007", scale: S(0.5f), speed: 2);
        CreateEffect(ef_smoke_0, attacker, "E041_0003");
        yield return WaitFrame(6);

        SetSkelColorA(attacker, 0);
        MoveToRelativePos(attacker, oth_target_center, V(0, 0, 0));
        yield return WaitFrame(15);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(30), Down30);
        yield return WaitFrame(40);

        SetSkelColorA(attacker, 1);
        CameraMovePivotAndCamera(V(0, 2, 0), F(60), Down30);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique31", mixDuration: F(5));
        Move(attacker, V(0, 0, 0), F(60), DownToUp, isJump: true, jumpHeight: 3);
        BlowTargetAll();
        Move(target, V(0, 10, 0), F(10));
        ShowDamageTargetAll(10);
        PlaySE(3016);
        PlaySE(9102);
        CreateEffect(ef_ground_1, attacker, "E051_0006", scale: S(0.7f), speed: 2);
        CreateEffect(ef_smoke_1, attacker, "E021_0014", scale: S(0.5f), startColor: C(0.8f, 0.8f, 0.6f), speed: 2);
        SetEffectGrayScale(ef_smoke_1);
        CreateEffect(ef_impact_0, attacker, "E013_0004", V(0, 1, 0), V(0, 0, 180), S(0.5f), speed: 3);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique32", loop: true, mixDuration: F(5));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique33", startTime: F(10), mixDuration: F(3));
        yield return WaitFrame(10);

        CameraMovePivotAndCamera(V(0, -2, 0), F(30), Up30);
        PlaySkelAnime(attacker, "attack-unique34", loop: true);
        yield return WaitFrame(30);

        StartRollingEffect();
        Move(target, V(0, -9.3f, 0), F(10));
        yield return WaitFrame(10);

        CameraShake(0, 0.1f, F(140), F(1), NO_CURVE);
        CreateEffect(ef_spark_0, attacker, "E001_0004", V(0, 0.7f, 0), speed: 5, loop: true, isBillboard: true);
        CreateEffect(ef_spark_1, attacker, "E001_0004", V(0, 0.7f, 0), scale: V(-1, 1, 1), startTime: F(12), speed: 5, loop: true, isBillboard: true);
        for (var n = 0; n < Blows; n++)
        {
            if (n % 2 == 0)
                PlaySE(1003, 0.6f, Between(0.8f, 1.2f));
            ShowDamageTargetAll(1, isRandom: true);
            FlipObjectX(target);
            yield return WaitFrame(2);
        }

        EndRollingEffect();
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CameraMovePivotAndCamera(V(0, 1, 0), F(23), Down30);
        PlaySkelAnime(attacker, "attack-unique35");
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(46), DownToUp, isDefaultPos: true, isJump: true, jumpHeight: 2);
        ShowDamageTargetAll(10);
        Move(target, V(0, 9.3f, 0), F(10));
        PlaySE(1029);
        CreateEffect(ef_flash_hit_0, attacker, "E011_0002", V(0, 0.7f, 0), V(0, 0, -90), S(0.8f), speed: 0.8f);
        SetEffectHueOffset(ef_flash_hit_0, ByElement(0, -160, 120, 30, -80, 0) / 360f);
        yield return WaitFrame(23);

        CameraMovePivotAndCamera(V(0, -1, 0), F(23), Up30);
        yield return WaitFrame(23);

        PlaySE(28, 0.6f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f));
        PlaySkelAnime(attacker, "base-idling", loop: true, startTime: F(30), mixDuration: F(5));
        MoveToRelativePos(target, target, V(0, 0, 0), F(10), isDefaultPos: true);
        yield return WaitFrame(10);

        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        PlaySE(1009, 0.7f);
        CreateEffect(ef_impact_0, target, "E013_0004", scale: S(0.3f), speed: 3);
        yield return WaitFrame(60);

        yield return Close();
    }

    /// <summary>Three pairs of blades turn around him, the higher the wider.</summary>
    void StartRollingEffect()
    {
        for (var i = 0; i < 6; i++)
        {
            var size = (i % 2 == 0 ? 1 : -1) * (0.75f + 0.25f * (i / 2));
            CreateEffect(ef_roll_slash_0 + i, oth_effect_rot, "E011_0009", V(0, 0.3f * (1 + i / 2), 0), V(-90, 0, 0), S(size), C(1, 1, 1, 0), startTime: F(5), speed: 0,
                isParent: true);
            SetEffectColorA(ef_roll_slash_0 + i, 0.6f, F(5));
            SetEffectHueOffset(ef_roll_slash_0 + i, ByElement(120, -40, -100, 175, 50, 0) / 360f);
        }
        CreateParticle(par_smoke_0, attacker, "ch6008/ch6008_2_smoke");
        RotateAdd(oth_effect_rot, V(0, -4320, 0), F(200));
    }

    void EndRollingEffect()
    {
        RemoveParent(oth_effect_rot);
        for (var i = 0; i < 6; i++)
        {
            SetEffectAnimeSpeed(ef_roll_slash_0 + i, 1);
            ScaleMul(ef_roll_slash_0 + i, S(1.5f), F(30));
        }
        EndEmission(par_smoke_0);
        DestroyObject(ef_spark_0);
        DestroyObject(ef_spark_1);
    }
}
