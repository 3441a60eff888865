/// <summary>Fifty stamps, and then the large one.</summary>
public class ch3013_command2 : CommandProduction
{
    readonly ObjectListID ef_aura_0 = EFFECT + 2, ef_ground_0 = EFFECT + 3, ef_hit_impact_0 = EFFECT + 4, ef_hit_impact_1 = EFFECT + 5,
        ef_charge_0 = EFFECT + 6, ef_punch_impact_0 = EFFECT + 7, ef_punch_impact_1 = EFFECT + 8, ef_punch_impact_2 = EFFECT + 9, ef_punch_0 = EFFECT + 50,
        ef_punch_trace_0 = EFFECT + 60, ef_punch_hit_0 = EFFECT + 70, par_finish_hit_0 = PARTICLE, oth_enemy_group = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1004, 1027, 1029, 7007, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0010", "E051_0024", "E013_0005", "E022_0003", "E013_0003", "E092_0008_01", "E011_0012", "GachaE_03_02");
        CreateEmptyObject(oth_enemy_group, "oth_enemy_group");
        yield return WaitFrame(0);

        MoveToPosition(oth_enemy_group, GetTargetsCenterPos());
        MoveToRelativePos(oth_enemy_group, attacker, V(GetToTargetRelativePos(attacker, oth_enemy_group).X, 0, 0));
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(28);

        PlaySkelAnime(attacker, "emo-angry", loop: true, mixDuration: 0.2f);
        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        PlaySE(7031);
        CreateEffect(ef_aura_0, attacker, "E021_0010", speed: 3, isParent: true);
        ScaleAbs(ef_aura_0, S(4), F(15));
        FadeFlash(glare, F(5), F(2), F(5));
        yield return WaitFrame(5);

        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group);
        SetBgColor(black, black, C(0.4f, 0.05f, 0), C(0.4f, 0.05f, 0));
        CreateEffect(ef_ground_0, attacker, "E051_0024", speed: 0);
        yield return WaitFrame(30);

        CameraSetDistance(3, F(5));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        CameraBlur(true, 0.05f);
        yield return WaitFrame(40);

        CameraBlur(false);

        PlaySkelAnime(attacker, "attack-unique31", loop: true, speed: 3);
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0.5f, 0.5f, 0), F(5));
        CameraSetDistance(8, F(5));
        yield return WaitFrame(3);

        BlowTargetAll();
        for (var i = 0; i < 50; i++)
        {
            Punch(i);
            yield return WaitFrame(2);
        }

        PlaySkelAnime(attacker, "base-jump", loop: true, mixDuration: F(15));
        yield return WaitFrame(15);

        Move(attacker, V(1, 0, 0), F(10), isJump: true, jumpHeight: 0.25f);
        CameraMovePivotAndCameraToRelativePos(attacker, V(1.25f, 0.5f, 0), F(20), Down30);
        CameraSetDistance(6, F(20), Down30);
        yield return WaitFrame(10);

        Move(attacker, V(0.25f, 0, 0), F(30), Down50);
        PlaySkelAnime(attacker, "attack-unique32", mixDuration: F(5));
        yield return WaitFrame(10);

        PlaySE(7007);
        CreateEffect(ef_charge_0, attacker, "E022_0003", V(0, 0.6f, 0), startColor: yellow, startTime: F(10), speed: 2, isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_charge_0);
        yield return WaitFrame(30);

        CameraSetDistance(8, F(5));
        PlaySkelAnime(attacker, "attack-unique33");
        MoveToRelativePos(attacker, oth_enemy_group, V(-2 * TILE_SPACE, 0, 0), F(3));
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(-0.7f, 0.5f, 0), F(10), Down90);
        CreateEffect(ef_punch_0, attacker, "E092_0008_01", V(3.6f, 0.7f, 0), scale: S(3), startColor: C(1, 1, 1, 0.75f), startTime: F(20), speed: 0,
            isBillboard: true, isParent: true);
        DestroyChildren(ef_punch_0, "Trail");
        SetEffectSortingOrder(ef_punch_0, 2);
        SetEffectZOffset(ef_punch_0, 3);
        yield return WaitFrame(3);

        CameraBlur(true, 0.3f);
        Move(attacker, V(-0.5f, 0, 0), F(60), Down50);
        CameraShake(0, 0.5f, F(60), F(1), ShakeLimitedDown);
        PlaySE(1029);
        PlaySE(1004, pitch: 0.7f);
        ShowDamageTargetAll(100);
        CreateEffect(ef_punch_impact_0, attacker, "E013_0003", V(0, 0.7f, 0), V(0, 0, -90), speed: 0.1f);
        CreateEffect(ef_punch_impact_1, attacker, "E013_0003", V(1, 0.7f, 0), V(0, 0, -90), S(2), startTime: F(2), speed: 0.1f);
        CreateEffect(ef_punch_impact_2, attacker, "E013_0003", V(2, 0.7f, 0), V(0, 0, -90), S(3), startTime: F(4), speed: 0.1f);
        CreateParticle(par_finish_hit_0, oth_enemy_group, "ch3013/ch3013_2_finish_hit", V(0, 1, 0));
        CreateEffect(ef_hit_impact_0, oth_enemy_group, "E013_0005", V(0, 1, 0), V(0, 0, 30), S(0.5f), C(1, 0.7f, 0.6f, 0), startTime: F(10), speed: 0.6f);
        SetEffectZOffset(ef_hit_impact_0, 5);
        CreateEffect(ef_hit_impact_1, oth_enemy_group, "E013_0005", V(0, 1, 0), V(0, 0, -30), S(0.5f), C(1, 0.7f, 0.6f, 0), startTime: F(10), speed: 0.6f);
        SetEffectZOffset(ef_hit_impact_1, 5);
        yield return WaitFrame(40);

        FadeStart(noGlare, glare, F(12), Up30);
        yield return WaitFrame(12);

        DeleteAllEffects();
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        CameraBlur(false);
        yield return WaitFrame(0);

        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        FadeStartFromCurrent(noGlare, F(12));
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-idling", loop: true);
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    void Punch(int i)
    {
        var (punch, trace, hit) = (ef_punch_0 + i % 10, ef_punch_trace_0 + i % 10, ef_punch_hit_0 + i % 10);
        CreateEffect(punch, attacker, "E092_0008_01", V(-0.5f, Between(0, 1.5f), 0), V(0, 0, Between(-30, 30)), V(Between(0.5f, 1.2f), 0.8f, 1), speed: 2);
        SetEffectSortingOrder(punch, 1);
        SetEffectZOffset(punch, 3);
        CreateEffect(trace, attacker, "E011_0012", V(-2, 0.6f, 0), V(0, 0, Between(40, 140)), V(Between(-1, 1), -1.75f, 1), speed: 2);
        SetEffectZOffset(trace, 3);
        if (i % 10 == 9)
            ShowDamageTargetAll(10, isRandom: true);
        CreateEffect(hit, target, "GachaE_03_02", V(Between(-2, 2), Between(-1, 1), 0), V(90, 0, 0), speed: 2);
        SetEffectZOffset(hit, 5);
        SetEffectSortingOrder(hit, 1);
        if (i % 2 == 0)
        {
            PlaySE(1027, 0.5f, Between(0.9f, 1.3f));
            CameraShake(0, 0.1f, F(4), F(1), NO_CURVE);
        }
    }
}
