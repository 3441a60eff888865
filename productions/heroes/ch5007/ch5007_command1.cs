/// <summary>The watch shines her lantern into their faces. There turn out to be more lanterns than one.</summary>
public class ch5007_command1 : CommandProduction
{
    const int Groups = 3, Beams = 10;

    readonly ObjectListID ef_charge_core_0 = EFFECT, ef_hit_0 = EFFECT + 2, ef_hit_3 = EFFECT + 5, ef_flash_skel_0 = EFFECT + 10, par_space_0 = PARTICLE,
        par_charge_0 = PARTICLE + 1, par_after_effect_0 = PARTICLE + 2, oth_enemy_group = OTHER + 2, oth_skel_effect_group_0 = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(1022, 3015, 5015, 7005, 7012, 7021, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0009", "E012_0005", "E012_0012", "E014_0001");
        PutAnchorAmongTargets(oth_enemy_group);
        for (var k = 0; k < Groups; k++)
            PutAnchor(oth_skel_effect_group_0 + k, oth_enemy_group, V(0, 0.5f, 0), "oth_skel_effect_group");
        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(28);

        yield return load;

        PlaySE(7031);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(5));
        CreateEffect(ef_charge_core_0, attacker, "E021_0009", V(0.3f, 0.5f, 0), scale: S(0.1f), startColor: C(1, 1, 0.7f), speed: 0.1f, isBillboard: true,
            isParent: true);
        ScaleAbs(ef_charge_core_0, S(0.22f), F(60));
        RotateAdd(ef_charge_core_0, V(0, 0, 1080), F(600));
        CreateParticle(par_charge_0, ef_charge_core_0, "ch5007/ch5007_1_light", isParent: true);
        SetMapColor(black, F(45), Down30);
        SetParentTargetAll(oth_enemy_group);
        yield return WaitFrame(50);

        ToDifferentDimension(attacker, oth_enemy_group);
        SetBgColor(black);
        yield return WaitFrame(15);

        PlaySE(7005);
        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        FadeFlash(glare.WithAlpha(0.7f), F(5), F(2), F(5));
        yield return WaitFrame(5);

        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 0.5f, 0));
        CameraSetDistance(8);
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        BlowTargetAll();
        CreateParticle(par_space_0, attacker, "ch5007/ch5007_1_space", V(0, 0, 10));
        for (var i = 0; i < Groups * Beams; i++)
        {
            Shine(ef_flash_skel_0 + i, oth_skel_effect_group_0 + i % Groups);
            if (i % 3 != 0)
                continue;
            PlaySE(7021, 0.3f, 0.8f + 0.03f * i);
            yield return WaitFrame(3);
        }
        Blink(F(2), [.. Enumerable.Range(0, Groups * Beams).Select(i => (ef_flash_skel_0 + i, 1f, 0.7f))]);
        yield return WaitFrame(10);

        CameraSetDistance(9, F(100), Up10);
        CreateSparks();
        for (var pass = 0; pass < 4; pass++)
        {
            PlaySE(1022, 0.5f + 0.1f * pass, 1 + 0.1f * pass);
            PlaySE(7012, 0.4f);
            CameraShake(0, 0.05f + 0.05f * pass, F(20), F(1), NO_CURVE);
            ShowDamageTargetAll(10, isRandom: true);
            for (var i = 0; i < 6; i++)
                SetEffectAnimeSpeed(ef_hit_0 + i, 2 + 2 * pass);
            for (var i = 0; i < Groups; i++)
                RotateAdd(oth_skel_effect_group_0 + i, V(0, 0, 60), F(20), Down30);
            for (var i = 0; i < Groups * Beams; i++)
                ScaleAbs(ef_flash_skel_0 + i, S(0.5f + 0.12f * pass), F(20));
            yield return WaitFrame(20);
        }

        PlaySE(3015);
        FadeStart(noGlare, glare, F(20), Up30);
        yield return WaitFrame(22);

        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        SetMapColor(gray);
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(10);

        PlaySE(5015);
        CameraShake(0, 0.4f, F(60), F(1), ShakeLimitedDown);
        CreateParticle(par_after_effect_0, oth_enemy_group, "ch5007/ch5007_1_after_effect");
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        yield return Finish();
    }

    /// <summary>A beam from somewhere around the targets, towards them.</summary>
    void Shine(ObjectListID beam, ObjectListID group)
    {
        var (angle, way) = (Between(0, MathF.Tau), Between(2, 4.5f));
        var (x, y) = (way * MathF.Cos(angle), way * MathF.Sin(angle));
        CreateEffect(beam, group, "E014_0001", V(x, y, 0), scale: S(0.4f), startColor: C(1, 0.8f, 0.4f, 0.8f), startTime: F(1), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectGrayScale(beam);
        SetEffectZOffset(beam, 3);
        RotateAbs(beam, V(0, 0, float.RadiansToDegrees(angle)));
    }

    void CreateSparks()
    {
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_hit_0 + i, oth_skel_effect_group_0, "E012_0005", V(i - 1, 1.5f * (i % 2) - 0.3f, 0), V(0, 0, Between(0, 360)), S(0.8f),
                C(1, 0.7f, 0.7f), startTime: F(-8 * i), speed: 2, loop: true, isBillboard: true, isParent: true);
            SetEffectGrayScale(ef_hit_0 + i);
            CreateEffect(ef_hit_3 + i, oth_skel_effect_group_0, "E012_0012", V(i - 0.8f, 1 - 0.7f * (i % 2), 0), V(0, 0, Between(0, 360)), S(0.7f),
                yellow, startTime: F(-2 - 8 * i), speed: 2, loop: true, isBillboard: true, isParent: true);
            SetEffectGrayScale(ef_hit_3 + i);
        }
    }
}
