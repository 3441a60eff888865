using Game.Framework;

namespace Productions;

/// <summary>The grand finale is himself. First his shadow arrives.</summary>
public class ch5015_command2 : FireworkMaker
{
    readonly ObjectListID ef_explosion = EFFECT, ef_impact_0 = EFFECT + 1, ef_impact_1 = EFFECT + 2, ef_shadow_0 = EFFECT + 4, ef_ground_0 = EFFECT + 5, ef_flower_0 = EFFECT + 10,
        par_smoke_0 = PARTICLE, par_smoke_1 = PARTICLE + 1, par_smoke_2 = PARTICLE + 2, par_fire_0 = PARTICLE + 3, oth_target_center = OTHER,
        oth_pebbet = OTHER + 1, oth_pebbet_rot = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(28, 1001, 1004, 1010, 3002, 3003, 3008, 3019, 3021, 7023, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E002_0008", "E013_0004", "E013_0005", "E071_0007", "E051_0024", "E091_0053");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 1, 0), 35, 6, F(20), Down30);
        yield return WaitFrame(10);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique30", mixDuration: 0.1f);
        yield return WaitFrame(24);

        PlaySE(7023);
        PlaySkelAnime(attacker, "attack-unique31", loop: true);
        CreateParticle(par_smoke_0, attacker, "ch5015/quilla3_smoke", V(0, 1.2f, 0), scale: S(1.3f));
        yield return WaitFrame(30);

        PlaySE(1010);
        PlaySE(9044);
        PlaySkelAnime(attacker, "attack-unique32", loop: true);
        SetCharacterShasowVisible(attacker, false);
        Move(attacker, V(0, 20, 0), F(10), Up20);
        EndEmission(par_smoke_0);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 1, 0), F(30), UpToDown);
        CameraSetDistance(9, F(30), UpToDown);
        yield return WaitFrame(30);

        var rumble = PlaySE(3019, 0.6f);
        CameraShake(0, 0.3f, F(130), F(1), ShakeLimitedUp);
        CreateEffect(ef_shadow_0, oth_target_center, "E071_0007", V(0, 0.02f, 0), V(90, 0, 0), startColor: C(1, 1, 1, 0), startTime: F(30), speed: 0);
        SetEffectColorA(ef_shadow_0, 0.5f, F(60));
        ScaleAbs(ef_shadow_0, V(2.6f, 2.6f, 1), F(80), Down30);
        SetEffectSortingOrder(ef_shadow_0, SortingOrderList.SKEL_CHARA - 1);
        CreateParticle(par_smoke_2, oth_target_center, "ch5015/quilla3_smoke3", V(0, 0.4f, 0), V(-90, 0, 0));
        yield return WaitFrame(38);

        CreateEmptyObject(oth_pebbet_rot, "oth_pebbet_rot");
        MoveToRelativePos(oth_pebbet_rot, oth_target_center, V(3, 10, 0));
        CloneSkelObject(attacker, oth_pebbet);
        PlaySkelAnime(oth_pebbet, "attack-unique34", loop: true, speed: 0);
        MoveToRelativePos(oth_pebbet, oth_pebbet_rot, V(0, 0, 0));
        SetParent(oth_pebbet, oth_pebbet_rot);
        ScaleAbs(oth_pebbet, 3 * SKEL_DEFAULT_SCALE);
        RotateAbs(oth_pebbet_rot, V(0, 0, 160));
        CreateParticle(par_fire_0, oth_pebbet_rot, "ch5015/quilla3_fire", isParent: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 3, 0), F(20), Down30);
        CameraSetDistance(13, F(20), Down30);
        CameraSetRotatePivot(V(15, 0, 0), F(20), Down30);
        yield return WaitFrame(10);

        PlaySE(3003);
        MoveToRelativePos(oth_pebbet_rot, oth_target_center, V(0, 1.5f, 0), F(55), Up20);
        FadeStart(C(1, 0, 0, 0), C(1, 0, 0, 0.5f), F(55), Up30);
        yield return WaitFrame(50);

        FadeStartFromCurrent(glare, F(5), Up30);
        yield return WaitFrame(6);

        PlaySE(1004);
        PlaySE(3002);
        PlaySE(3008);
        SetVolumeSEFade(rumble, 0, F(60));
        DestroyObject(oth_pebbet);
        DeleteAllEffects();
        ToDifferentDimension();
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", rotDeg: V(0, -15, 0), scale: S(6), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 3, 0));
        CameraMove(V(0, 0, -2), F(80), Down30);
        CameraShake(0, 0.7f, F(80), F(1), ShakeLimitedDown);
        CreateEffect(ef_explosion, oth_target_center, "E002_0008", scale: S(2));
        CreateEffect(ef_impact_0, ef_explosion, "E013_0004", scale: S(4), duration: F(80), speed: 3, loop: true);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_impact_1 + k, ef_explosion, "E013_0005", V(0, 5, 0), V(0, 0, 15 - 30 * k), startColor: C(1, 0.7f, 0.6f), duration: F(80),
                startTime: F(15), speed: 0.1f);
        }
        CreateParticle(par_smoke_1, oth_target_center, "ch5015/quilla3_smoke2", V(0, 0.4f, 0), V(-90, 0, 0));
        FadeStartFromCurrent(noGlare, F(10), Up30);
        yield return WaitFrame(10);

        yield return LightUp(ef_flower_0, 10, oth_target_center, V(0, 6, 3), V(3.5f, 2, 0), 3);

        FadeStartFromCurrent(curtain, F(20), Up30);
        yield return WaitFrame(22);

        DeleteAllEffects();
        ToOriginalWorld();
        CameraMoveReset();
        CameraRotateReset();
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 0.5f, 0));
        CameraSetRotatePivot(V(45, 0, 0));
        CameraSetDistance(8);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        FadeStartFromCurrent(clear, F(10), Up30);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        yield return WaitFrame(8);

        PlaySE(1001);
        CreateParticle(par_smoke_0, oth_target_center, "ch5015/quilla3_smoke", V(0, 0.6f, 0), scale: S(1.6f));
        ShowDamageTargetAll(100);
        BlowTargetAll();
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedDown);
        yield return WaitFrame(35);

        EndEmission(par_smoke_0);
        PlaySkelAnime(attacker, "base-entry");
        SetCharacterShasowVisible(attacker, true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), Up30, isDefaultPos: true);
        yield return WaitFrame(20);

        PlaySE(28);
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        yield return WaitFrame(25);

        yield return Finish();
    }
}
