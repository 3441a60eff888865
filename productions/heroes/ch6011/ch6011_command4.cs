/// <summary>He takes a deep breath. A turn later he is a dragon again, high above the clouds, and lets it out.</summary>
public class ch6011_command4 : CommandProduction
{
    readonly ObjectListID ef_smoke_0 = EFFECT, ef_ground_0 = EFFECT + 1, ef_electric_0 = EFFECT + 2, ef_explosion_0 = EFFECT + 3, ef_charge_impact_0 = EFFECT + 80, par_charge_0 = PARTICLE,
        par_cloud_0 = PARTICLE + 1, par_wind_0 = PARTICLE + 2, par_fire_0 = PARTICLE + 3, par_after_effect_0 = PARTICLE + 5, par_space_0 = PARTICLE + 6,
        oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(28, 3001, 3003, 3007, 5007, 6004, 6008, 7022, 9002, 9028, 9044, 9069);

    protected override IEnumerator Action()
    {
        var load = Preload(isPreparing ? ["E013_0004"] : ["E041_0003", "E051_0024", "E006_0002", "E002_0010"]);
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorAmongTargets(oth_enemy_group);
        yield return load;

        Approach(V(0, 1, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(24);

        yield return StartSubCoroutine(isPreparing ? BreatheIn() : BreatheOut());
        yield return Finish();
    }

    IEnumerator BreatheIn()
    {
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(10));
        yield return WaitFrame(8);

        PlaySE(5007, pitch: 0.8f);
        PlaySE(7022, pitch: 1.5f);
        PlaySE(9069);
        CameraShake(0, 0.1f, F(90), F(1), NO_CURVE);
        CreateParticle(par_charge_0, attacker, "ch6011/ch6011_4_charge", V(0, 1.7f, 0), isParent: true);
        for (var i = 0; i < 15; i++)
        {
            CreateEffect(ef_charge_impact_0 + i, attacker, "E013_0004", V(0, 1, 0), V(0, 60 * i, 0), V(1, 0.1f, 1), duration: F(15), startTime: F(90), speed: -5);
            ScaleMul(ef_charge_impact_0 + i, V(0.1f, 1, 0.1f), F(15), Up30);
            SetEffectZOffset(ef_charge_impact_0 + i, 1);
            yield return WaitFrame(5);
        }
        EndEmission(par_charge_0);
        yield return WaitFrame(30);
    }

    IEnumerator BreatheOut()
    {
        PlaySE(9028);
        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(10));
        yield return WaitFrame(20);

        yield return FlyUp();

        yield return Breathe();

        yield return Burn();

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), Down30, isDefaultPos: true);
        SetSkelColorTargetAll(white, F(20));
        yield return WaitFrame(40);

        PlaySE(28, 0.6f);
        PlaySkelAnime(attacker, "base-jump", startTime: F(35), speed: 1.5f, mixDuration: F(10));
        CreateEffect(ef_smoke_0, attacker, "E041_0003", speed: 2, isBillboard: true);
        yield return WaitFrame(20);
    }

    /// <summary>Up through the clouds, to where the stars are.</summary>
    IEnumerator FlyUp()
    {
        PlaySkelAnime(attacker, "base-step-out", mixDuration: F(5));
        PlaySE(6008, 0.3f, 1.5f);
        PlaySE(9044);
        Move(attacker, V(20, 20, 0), F(40));
        CameraMovePivotAndCamera(V(20, 20, 0), F(60), Up50);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", isBillboard: true);
        CreateParticle(par_cloud_0, attacker, "ch6011/ch6011_4_cloud", V(20, 20, 0));
        yield return WaitFrame(30);

        FadeStart(clear, black, F(12));
        yield return WaitFrame(30);

        FadeStartFromCurrent(clear, F(12));
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group, par_cloud_0);
        SetBgColor(black);
        SetVolumeSEFade(PlaySE(6004), 0, F(80));
        PlaySkelAnime(attacker, "base-run", loop: true, mixDuration: F(5));
        Move(attacker, V(40, 40, 0), F(60), UpToDown);
        CameraMovePivotAndCamera(V(40, 40, 0), F(60), UpToDown);
        CameraSetDistance(8, F(40), Down30);
        CreateParticle(par_wind_0, attacker, "ch6011/ch6011_4_wind", V(0, 1, 0));
        SetParticleReverse(par_wind_0);
        Move(par_wind_0, V(40, 40, 0), F(60), UpToDown);
        CreateParticle(par_space_0, par_cloud_0, "ch6011/ch6011_4_space", V(40, 30, 30));
        yield return WaitFrame(80);
    }

    IEnumerator Breathe()
    {
        PlaySE(9069);
        CameraShake(0, 0.1f, F(90), F(2), ShakeLimitedUp);
        CameraSetDistance(6, F(90), Up50);
        PlaySkelAnime(attacker, "attack-unique50", loop: true, mixDuration: F(15));
        CreateEffect(ef_electric_0, attacker, "E006_0002", V(0.2f, 0.5f, 0), scale: S(1.2f), duration: F(90), speed: 2, loop: true, isParent: true);
        yield return WaitFrame(90);

        PlaySE(9028, pitch: 0.7f);
        PlaySE(3003);
        CameraShake(0, 0.4f, F(120), F(1), ShakeLimitedDown);
        CameraSetDistance(15, F(30), Down50);
        CameraMovePivotAndCamera(V(-3, -3, 0), F(30), Down50);
        PlaySkelAnime(attacker, "attack-unique51", loop: true, speed: 2, mixDuration: F(3));
        BlowFire(attacker, V(-5.2f, -2.2f, 0), V(0, 0, 35));
        yield return WaitFrame(90);

        CameraMovePivotAndCamera(V(-10, -10, 0), F(30), Up50);
        FadeStart(clear, black, F(20));
        yield return WaitFrame(30);
    }

    /// <summary>Far below they see it coming.</summary>
    IEnumerator Burn()
    {
        DeleteAllEffects();
        yield return WaitFrame(0);

        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", rotDeg: V(0, -15, 0), scale: S(10), startColor: gray, speed: 0);
        PaintSky(0.7f);
        LookAt(oth_target_center, 25, 7);
        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(20);

        CameraSetRotatePivot(V(10, 0, 0), F(60), UpToDown);
        CameraSetDistance(11, F(60), UpToDown);
        yield return WaitFrame(60);

        PlaySE(9002);
        PlaySE(3003, pitch: 0.8f);
        CameraShake(0, 0.5f, F(110), F(1), ShakeLimitedUp);
        BlowFire(oth_target_center, V(90, 60, 0), V(5, 0, 35));
        yield return WaitFrame(10);

        BlowTargetAll();
        Move(par_fire_0, V(-60, -40, 0), F(80), Up30);
        yield return WaitFrame(20);

        PlaySE(3007);
        SwellDome(ef_explosion_0, oth_target_center, 15);
        yield return WaitFrame(30);

        FadeStart(noGlare, glare, F(30));
        yield return WaitFrame(40);

        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group, par_cloud_0);
        RemoveParentTargetAll();
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        LookAt(oth_target_center, 45, 8);
        FadeStartFromCurrent(noGlare, F(20));
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedDown);
        CreateParticle(par_after_effect_0, oth_target_center, $"ch6011/ch6011_4_after_effect_{hueName}", V(0, 2, 0));
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        yield return WaitFrame(10);

        PlaySE(3001);
        ShowDamageTargetAll(100);
        yield return WaitFrame(70);
    }

    void BlowFire(ObjectListID from, Vector3 pos, Vector3 turn)
    {
        CreateParticle(par_fire_0, from, $"ch6011/ch6011_4_fire_{hueName}", pos, turn);
        SetParticleSpeed(par_fire_0, 2);
        SetParticleReverse(par_fire_0);
    }
}
