/// <summary>He comes down from the clouds, and the ground parts where he passes.</summary>
public class ch6001_command2 : RiverSword
{
    readonly ObjectListID ef_jump_impact_0 = EFFECT, ef_jump_impact_1 = EFFECT + 1, ef_charge_0 = EFFECT + 2, ef_impact_0 = EFFECT + 10,
        ef_ground_break_0 = EFFECT + 20, ef_side_explosion_a_0 = EFFECT + 30, ef_side_explosion_b_0 = EFFECT + 35, ef_side_explosion_c_0 = EFFECT + 40,
        ef_center_explosion_a_0 = EFFECT + 50, ef_center_explosion_b_0 = EFFECT + 55, ef_charge_line_0 = EFFECT + 60, ef_charge_light_0 = EFFECT + 70,
        ef_charge_aura_0 = EFFECT + 71, ef_charge_impact_0 = EFFECT + 72, ef_charge_impact_1 = EFFECT + 73, ef_charge_impact_2 = EFFECT + 74,
        ef_shadow_0 = EFFECT + 75, ef_sword_aura_0 = EFFECT + 76, par_smoke_0 = PARTICLE, oth_charge_center = OTHER + 1, oth_target_center = OTHER + 2;

    float hueOffsetChargeLight => ByElement(140, 0, -80, -180, 100, 0) / 360f;

    Color bgColor => ByElement(C(0.3f, 0, 0), C(0, 0, 0.3f), C(0, 0.3f, 0), C(0.15f, 0.15f, 0), C(0.15f, 0, 0.15f), C(0.3f, 0.3f, 0.3f));

    protected override void Preparation_Se() => LoadSE(1009, 1010, 3006, 6005, 6006, 6008, 7007, 7021, 7026, 7027, 7031, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0001", "E011_0005", "E022_0006", "E013_0004", "E051_0006", "E001_0007", "E002_0001", "E021_0015", "E002_0004", "E022_0004",
            "E022_0005", "E021_0001", "E013_0005", "E012_0012", "E071_0005", "E014_0016");
        CreateEmptyObject(oth_weapon_group, "oth_weapon_group");
        SetFollowBone(oth_weapon_group, attacker, "weapon-front");
        SetParent(oth_weapon_group, attacker);
        CreateEmptyObject(oth_charge_center, "oth_charge_center");
        SetParent(oth_charge_center, oth_weapon_group);
        SetPosition(oth_charge_center, V(0.075f, -0.6f, 0));
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 40, 7, F(18), Down30);
        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(4);

        PlaySE(1010, pitch: 1.2f);
        PlaySE(9044);
        CameraShake(0, 0.1f, F(12), F(1), ShakeLimitedDown);
        MoveToRelativePos(attacker, attacker, V(15, 20, 0), F(12), Down10, isDefaultPos: true);
        CreateEffect(ef_jump_impact_0, attacker, "E013_0001", rotDeg: V(90, 0, 0), scale: V(1, 0.5f, 1), speed: 2);
        SetEffectZOffset(ef_jump_impact_0, 0.1f);
        CreateEffect(ef_jump_impact_1, attacker, "E011_0005", rotDeg: V(0, 0, 45), scale: S(0.6f), isBillboard: true);
        SetEffectZOffset(ef_jump_impact_1, 0.1f);
        yield return WaitFrame(4);

        CameraMovePivotAndCamera(V(1.5f, 2, 0), F(16), Up30);
        yield return WaitFrame(4);

        FadeStart(clear, black, F(12));
        yield return WaitFrame(12);

        ToDifferentDimension(attacker);
        SetBgColor(black, black, bgColor, bgColor);
        CameraMovePivotAndCameraToRelativePos(attacker, V(7.75f, 10.25f, 0));
        CameraSetDistance(5);
        FadeStartFromCurrent(clear, F(12));
        Move(attacker, V(7.5f, 10, 0), F(30), Down50);
        PlaySkelAnime(attacker, "attack2", speed: 0.5f, mixDuration: F(15));
        yield return WaitFrame(30);

        SetSkelPlaySpeed(attacker, 0);
        Charge();
        yield return WaitFrame(90);

        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        PlaySE(6008, pitch: 1.5f);
        PlaySE(7021);
        PlaySE(7027, pitch: 1.25f);
        CreateEffect(ef_charge_impact_0, oth_charge_center, "E013_0005", rotDeg: V(15, 0, -30), scale: S(0.5f), speed: 2, isParent: true);
        CreateEffect(ef_charge_impact_1, oth_charge_center, "E013_0005", rotDeg: V(15, 0, 40), scale: S(0.5f), speed: 2, isParent: true);
        CreateEffect(ef_charge_impact_2, oth_charge_center, "E012_0012", rotDeg: V(0, 0, 20), scale: S(0.8f), speed: 2, isBillboard: true, isParent: true);
        SetEffectHueOffset(ef_charge_impact_2, hueOffsetChargeLight);
        LightUpSword(ef_sword_aura_0, -0.5f);
        yield return WaitFrame(60);

        PlaySE(1010, pitch: 1.2f);
        PlaySE(6006, pitch: 1.2f);
        PlaySE(6005);
        PlaySE(9044);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        Move(attacker, V(-7.5f, -10, 0), F(20), Down50);
        for (var u = 0; u < 5; u++)
        {
            CreateEffect(ef_impact_0 + u, oth_charge_center, "E013_0004", V(-0.75f * u, -u, 0), V(30, 0, -35), S(0.8f), startTime: F(-5 * u), speed: 2);
            SetEffectColorA(ef_impact_0 + u, 0, F(15));
        }
        yield return WaitFrame(20);

        FadeStart(clear, black, F(12));
        yield return WaitFrame(12);

        ToOriginalWorld(attacker);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0.3f));
        CameraSetDistance(8);
        MoveToRelativePos(attacker, attacker, V(7.5f, 10, 0), isDefaultPos: true);
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(12);

        MoveB_Sprine(attacker, oth_target_center, V(2.5f, -1, 0), V(-3, 0, 0), F(60), Down50);
        CameraSetRotatePivot(V(15, 75, 0), F(20), Down30);
        CameraMove(V(0, 0.3f, 0), F(20), Down30);
        yield return WaitFrame(10);

        for (var k = 0; k < 3; k++)
            DestroyObject(ef_sword_aura_0 + k);
        SetSkelPlaySpeed(attacker, 1);
        BlowTargetAll();
        yield return PartTheGround();

        CameraRotateReset();
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0));
        yield return WaitFrame(0);

        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        DestroyObject(oth_weapon_group);
        yield return WaitFrame(40);

        PlaySkelAnime(attacker, "base-jump", speed: 3, mixDuration: F(5));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), isDefaultPos: true, isJump: true, jumpHeight: 1.5f);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(5));
        yield return Close();
    }

    void Charge()
    {
        PlaySE(7007);
        PlaySE(7026);
        PlaySE(7031);
        for (var i = 0; i < 7; i++)
        {
            CreateEffect(ef_charge_0 + i, oth_charge_center, "E022_0006", rotDeg: V(0, 60 * i, 0), startTime: F(-15 * i), speed: 2, isParent: true);
            SetEffectHueOffset(ef_charge_0 + i, hueOffsetSword);
        }
        CreateEffect(ef_charge_line_0, oth_charge_center, "E022_0004", duration: F(90), speed: 0.5f, loop: true, isParent: true);
        CreateEffect(ef_charge_light_0, oth_charge_center, "E022_0005", speed: 2, isParent: true);
        CreateEffect(ef_charge_aura_0, oth_charge_center, "E021_0001", scale: S(0.1f), speed: 0.6f, isParent: true);
        ScaleAbs(ef_charge_aura_0, S(1), F(90));
        RotateAdd(ef_charge_aura_0, V(0, 1080, 0), F(90));
        foreach (var light in new[] { ef_charge_line_0, ef_charge_light_0, ef_charge_aura_0 })
            SetEffectHueOffset(light, hueOffsetChargeLight);
    }

    /// <summary>The ground bursts open behind him, holds its breath, and blows up.</summary>
    IEnumerator PartTheGround()
    {
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        for (var i = 0; i < 5; i++)
        {
            BreakGround(i);
            yield return WaitFrame(3);

            SetEffectAnimeSpeed(ef_ground_break_0 + i, 0);
        }
        yield return WaitFrame(30);

        CameraShake(0, 0.5f, F(80), F(2), ShakeLimitedUp);
        SetSkelColor(attacker, gray, F(50));
        SetSkelColorTargetAll(gray, F(50));
        CreateEffect(ef_shadow_0, attacker, "E071_0005", V(0, 0.7f, 0), V(0, 0, 20), V(-0.3f, 6, 1), C(1, 1, 1, 0), speed: 3, loop: true, isBillboard: true,
            isParent: true);
        SetEffectColorA(ef_shadow_0, 1, F(50));
        for (var j = 0; j < 5; j++)
        {
            BlowUpGround(j);
            yield return WaitFrame(10);
        }
        yield return WaitFrame(5);

        SetTimeScale(0.1f);
        CameraBlur(true, 0.3f);
        yield return WaitFrame(30, unscale: true);

        FadeStart(noGlare, glare, F(40) * 0.1f, Up30);
        yield return WaitFrame(80, unscale: true);

        DeleteAllEffects();
        SetSkelColor(attacker, white);
        SetTimeScale(1);
        CameraBlur(false);
        FadeStart(glare, noGlare, F(10));
        CreateParticle(par_smoke_0, oth_target_center, "ch6001/ch6001_2_smoke");
    }

    void BreakGround(int i)
    {
        PlaySE(1009);
        CreateEffect(ef_ground_break_0 + i, oth_target_center, "E051_0006", V(6 - i, -1, 0), V(0, 90 * i, 0), V(3, 1.5f, 3), startTime: F(15), speed: 2);
        CreateEffect(ef_center_explosion_a_0 + i, oth_target_center, "E001_0007", V(3 - i, 0, 0), scale: V(1, 3, 1), speed: 2, isBillboard: true);
        CreateEffect(ef_side_explosion_a_0 + i, oth_target_center, "E021_0015", V(3 - i, 0, 0.3f), V(0, 0, 40), isBillboard: true);
        CreateEffect(ef_side_explosion_b_0 + i, oth_target_center, "E021_0015", V(3 - i, 0, -0.3f), V(0, 0, -40), isBillboard: true);
    }

    void BlowUpGround(int j)
    {
        PlaySE(3006);
        SetEffectAnimeTime(ef_ground_break_0 + j, F(60));
        SetEffectAnimeSpeed(ef_ground_break_0 + j, 1);
        CreateEffect(ef_center_explosion_b_0 + j, oth_target_center, "E002_0001", V(3 - j, 0, 0), scale: S(2), speed: 1.5f - 0.1f * j, isBillboard: true);
        SetEffectZOffset(ef_center_explosion_b_0 + j, 1);
        CreateEffect(ef_side_explosion_c_0 + j, oth_target_center, "E002_0004", V(3 - j, 0, 0), scale: S(2), speed: 1 - 0.05f * j, isBillboard: true);
        SetEffectZOffset(ef_side_explosion_c_0 + j, 1);
        CreateParticle(par_smoke_0 + j, oth_target_center, "ch6001/ch6001_2_flame", V(3 - j, 0, 0));
    }
}
