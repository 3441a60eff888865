namespace Productions;

/// <summary>Bring in the band. The salute is at the groom's expense.</summary>
public class ch5014_command2 : CommandProduction
{
    const int Hearts = 6, Bolts = 5;

    readonly ObjectListID ef_heart_0 = EFFECT, ef_light_0 = EFFECT + 1, ef_orchestra_0 = EFFECT + 2, ef_director_0 = EFFECT + 5, ef_splash_0 = EFFECT + 8,
        ef_mini_heart_0 = EFFECT + 10, ef_charge_vortex_0 = EFFECT + 20, ef_charge_line_0 = EFFECT + 21, ef_charge_ball_0 = EFFECT + 22,
        ef_beam_0 = EFFECT + 23, ef_beam_impact_0 = EFFECT + 26, ef_ground_0 = EFFECT + 28, ef_star_0 = EFFECT + 29, ef_far_beam_0 = EFFECT + 30,
        ef_far_beam_root_0 = EFFECT + 32, ef_rock_0 = EFFECT + 40, ef_electric_0 = EFFECT + 50, par_firework_0 = PARTICLE,
        par_after_effect_0 = PARTICLE + 5, oth_target_center = OTHER, oth_enemy_group = OTHER + 1;

    /// <summary>Where the fireworks go up, seen from the conductor.</summary>
    static readonly Vector3[] Fireworks = [V(1.6f, 2.75f, 0), V(-1.6f, 2.75f, 0), V(1.2f, 1.5f, 0), V(-1.2f, 1.5f, 0)];

    protected override void Preparation_Se() => LoadSE(1004, 3002, 3008, 3015, 3023, 5003, 7001, 7018, 7031, 7046, 9080, 9092);

    protected override IEnumerator Action()
    {
        var load = Preload("E032_0002", "E021_0003", "E032_0001", "E091_0013", "E091_0021", "E032_0004", "E002_0009", "E022_0004", "E022_0005", "E014_0012",
            "E013_0005", "E051_0024", "E012_0012", "E014_0017", "E031_0003", "E051_0006", "E006_0002");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_enemy_group, oth_target_center);
        Approach(V(0, 0.5f, 0), 35, 7, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySE(7018);
        PlaySE(7046);
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(2));
        CreateEffect(ef_heart_0, attacker, "E032_0002", V(0, 1, 0), scale: S(1.5f), startTime: F(30), speed: 2, isBillboard: true);
        CreateEffect(ef_light_0, attacker, "E021_0003", V(0, 1, 0), loop: true, isBillboard: true);
        Dye(ef_light_0);
        PutBehind(3, ef_heart_0, ef_light_0);
        for (var i = 0; i < Hearts; i++)
        {
            CreateEffect(ef_mini_heart_0 + i, attacker, "E032_0001", V(0, 1, 0), V(0, 0, 60 * i), S(1.5f), startTime: F(-6 * i), loop: true,
                isBillboard: true);
            PutBehind(3, ef_mini_heart_0 + i);
        }
        yield return WaitFrame(45);

        FadeStart(clear, curtain, F(15));
        yield return WaitFrame(17);

        DeleteAllEffects();
        SetParentTargetAll(oth_enemy_group);
        Move(oth_enemy_group, V(0, 0, -40));
        ToDifferentDimension(oth_enemy_group);
        CreateEffect(ef_orchestra_0, attacker, "E091_0013", V(0, 4.7f, 0), speed: 0, isBillboard: true);
        CreateEffect(ef_director_0, attacker, "E091_0021", V(0.13f, 0, 0), speed: 0, isBillboard: true);
        SetEffectSortingOrder(ef_director_0, 1);
        ChangeEffectBlendType(ef_director_0, BlendType.BLEND);
        CameraSetRotatePivot(V(0, 0, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 1.2f, 0));
        CameraSetDistance(5);
        FadeStartFromCurrent(clear, F(15));
        yield return WaitFrame(20);

        foreach (var pitch in new[] { 1, 1.12f, 1.33f })
        {
            PlaySE(9092, 0.6f, pitch);
            ObjectMoveShake(ef_director_0, V(0.05f, 0.05f, 0), F(8));
            yield return WaitFrame(14);
        }

        PlaySE(3023);
        CameraMovePivotAndCamera(V(0, 1.8f, 0), F(30), UpToDown);
        CameraSetDistance(10, F(30), UpToDown);
        CreateEffect(ef_splash_0, ef_director_0, "E032_0004", V(-0.2f, 0, 0), V(0, 0, -5), V(0.3f, 1, 1), isBillboard: true);
        foreach (var (i, place) in Fireworks.Index())
        {
            PlaySE(3002, 0.4f, 1.3f + 0.1f * i);
            CreateParticle(par_firework_0 + i, ef_director_0, "ch5014/ch5014_2_firework", place);
            yield return WaitFrame(10);
        }

        PlaySE(7031);
        CameraShake(0, 0.2f, F(60), F(1), ShakeLimitedUpToDown);
        CameraMovePivotAndCamera(V(0, 1.5f, 0), F(40), Down30);
        CreateEffect(ef_charge_vortex_0, ef_orchestra_0, "E002_0009", rotDeg: V(90, 0, 0), scale: S(0.7f), startTime: F(40), isBillboard: true);
        CreateEffect(ef_charge_line_0, ef_orchestra_0, "E022_0004", isBillboard: true);
        CreateEffect(ef_charge_ball_0, ef_orchestra_0, "E022_0005", scale: S(2), startTime: F(40), isBillboard: true);
        Dye(ef_charge_line_0, ef_charge_ball_0);
        ScaleAbs(ef_charge_ball_0, S(0), F(60), Up10);
        yield return WaitFrame(60);

        PlaySE(9080);
        PlaySE(3015);
        CameraShake(0, 0.5f, F(50), F(1), ShakeLimitedDown);
        CreateEffect(ef_beam_0, ef_orchestra_0, "E014_0012", rotDeg: V(0, 0, -90), scale: S(2.5f), loop: true, isBillboard: true, isParent: true);
        for (var i = 0; i < 2; i++)
        {
            CreateEffect(ef_beam_impact_0 + i, ef_orchestra_0, "E013_0005", rotDeg: V(90, 0, 0), scale: S(0.5f), startTime: F(30 * i), speed: 5,
                loop: true, isBillboard: true, isParent: true);
        }
        yield return WaitFrame(35);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);

        DeleteAllEffects();
        MoveToRelativePos(oth_enemy_group, oth_target_center, V(0, 0, 0));
        LookAt(oth_enemy_group, 30, 10);
        CreateEffect(ef_ground_0, oth_enemy_group, "E051_0024", scale: S(1.5f), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        FadeStartFromCurrent(clear, F(10));
        CameraSetRotatePivot(V(14, 25, 0), F(30), UpToDown);
        CameraMovePivotAndCamera(V(0.6f, 1, 0), F(30), UpToDown);
        yield return WaitFrame(30);

        PlaySE(7001, pitch: 1.4f);
        CreateEffect(ef_star_0, oth_enemy_group, "E012_0012", V(3.2f, 3.5f, 0), scale: S(0.5f), isBillboard: true);
        RotateAdd(ef_star_0, V(0, 0, -180), F(30));
        yield return WaitFrame(22);

        PlaySE(3008);
        PlaySE(9080);
        PlaySE(5003, 0.6f);
        BlowTargetAll();
        ShowDamageTargetAll(50);
        CameraShake(0, 0.4f, F(60), F(1), NO_CURVE);
        CreateEffect(ef_far_beam_root_0, oth_enemy_group, "E031_0003", V(3.2f, 3.5f, 0), startTime: F(2), speed: 0, isBillboard: true);
        Dye(ef_far_beam_root_0);
        CreateEffect(ef_far_beam_0, oth_enemy_group, "E014_0017", V(3.2f, 3.5f, 0), V(0, 0, 47), V(-1, 1, 1), loop: true);
        SetEffectZOffset(ef_far_beam_0, -1);
        for (var i = 0; i < Bolts; i++)
        {
            CreateEffect(ef_electric_0 + i, oth_enemy_group, "E006_0002", V(Between(-1, 1), 0, 0), scale: S(1.5f), startTime: F(5 * i), speed: 2,
                loop: true);
            Dye(ef_electric_0 + i);
            CreateEffect(ef_rock_0 + i, oth_enemy_group, "E051_0006", rotDeg: V(0, 72 * i, 0), startTime: F(20), speed: 0.5f);
        }
        yield return WaitFrame(45);

        FadeStart(noGlare, glare, F(20));
        yield return WaitFrame(22);

        DeleteAllEffects();
        ToOriginalWorld(oth_enemy_group);
        RemoveParentTargetAll();
        CameraRotateReset();
        LookAt(oth_enemy_group, 45, 7);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(10);

        PlaySE(1004);
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        CreateParticle(par_after_effect_0, oth_enemy_group, "ch5014/ch5014_2_after_effect", V(0, 2, 0));
        ShowDamageTargetAll(100);
        yield return WaitFrame(55);

        yield return Finish();
    }
}
