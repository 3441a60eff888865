using Game.Framework;

namespace Productions;

/// <summary>That settles it. He goes up to the sun for the verdict, and brings it down in person.</summary>
public class ch5016_command2 : CommandProduction
{
    readonly ObjectListID ef_aura_0 = EFFECT, ef_aura_1 = EFFECT + 1, ef_aura_impact_0 = EFFECT + 3, ef_sun_0 = EFFECT + 4, ef_light_0 = EFFECT + 5,
        ef_injection_0 = EFFECT + 6, ef_impact_0 = EFFECT + 7, ef_impact_1 = EFFECT + 8, ef_impact_2 = EFFECT + 9, ef_thunder_0 = EFFECT + 12,
        ef_explosion_0 = EFFECT + 14, ef_ground_aura_0 = EFFECT + 15, par_cloud_0 = PARTICLE, par_purificatio = PARTICLE + 2, weaponEffect = OTHER,
        oth_target_center = OTHER + 1;

    Color Glow => Color.Lerp(elementColor, white, 0.4f);

    protected override void Preparation_Se() => LoadSE(1009, 2004, 2005, 2010, 3002, 3003, 3006, 3007, 3008, 3010, 4002, 4008, 5001, 5002, 5007, 6004, 6008,
        7002, 7006, 7009, 7011, 7013, 7015, 7017);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0008", "E013_0007", "E013_0005", "E013_0004", "E062_0013", "E012_0005", "E011_0005", "E013_0006", "E061_0002", "E006_0014",
            "E002_0010");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        SetMapColor(gray, F(15), Down20);
        CameraSetRotatePivot(V(15, 0, 0), F(15), Down20);
        CameraMovePivotAndCamera(V(0, 1, 0), F(15), Down20);
        CameraSetDistance(5.5f, F(15), Down20);
        MoveToRelativePos(attacker, attacker, V(0, 1, 0), F(15), Down20);
        PlaySE(7002, 0.8f, 1.22f);
        PlaySkelAnime(attacker, "attack1", speed: 0.8f);
        yield return WaitFrame(15);

        Play((1009, 0.3f, 1), (3006, 0.2f, 1), (3002, 0.3f, 1), (7009, 0.4f, 1), (6004, 0.3f, 1.2f));
        PlaySkelAnime(attacker, "attack4", loop: true);
        CameraShake(0, 0.2f, F(30), F(2), ShakeLimitedDown);
        CreateEffect(ef_aura_0, attacker, "E021_0008", V(0, 0.7f, 0), startColor: C(1, 1, 1, 0), startTime: F(15), speed: 0.05f, loop: true,
            isBillboard: true, isParent: true);
        SetEffectColorA(ef_aura_0, 0.4f, F(10));
        PutBehind(1, ef_aura_0);
        Dye(ef_aura_0);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_aura_1 + k, attacker, "E013_0007", V(0, 0.7f, 0), V(0, 0, 180 * k), V(0.5f, 0.5f, 0.05f), Glow, speed: 3, loop: true, isBillboard: true,
                isParent: true);
        }
        CreateEffect(ef_aura_impact_0, attacker, "E013_0005", V(0, 0.7f, 0), V(90, 0, 0), S(0.6f), Glow, speed: 2, isBillboard: true);
        for (var i = 0; i < 6; i++)
        {
            CreateEffect(ef_ground_aura_0 + i, attacker, "E013_0004", V(0, -1, 0), scale: S(0.5f), startColor: Glow, speed: 2);
            yield return WaitFrame(5);
        }

        TracingSkelObject(attacker, 0, F(3), F(10), C(1, 1, 1, 0.4f));
        MoveToRelativePos(attacker, attacker, V(0, -1, 0), F(3));
        ScaleMul(attacker, V(1.2f, 0.8f, 1), F(3));
        yield return WaitFrame(3);

        Play((6008, 0.3f, 0.77f), (6008, 0.3f, 1.22f), (7011, 0.2f, 0.77f), (7011, 0.2f, 1.22f));
        MoveToRelativePos(attacker, attacker, V(0, 50, 0), F(30));
        ScaleMul(attacker, V(0.5f, 1.5f, 1));
        CameraShake(0, 0.2f, F(10), F(2), NO_CURVE);
        yield return WaitFrame(5);

        CameraMovePivotAndCamera(V(0, 20, 0), F(30), Up30);
        yield return WaitFrame(10);

        FadeStart(clear, curtain, F(15), Up30);
        yield return WaitFrame(20);

        ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
        foreach (var aura in new[] { ef_aura_0, ef_aura_1, ef_aura_1 + 1 })
            DestroyObject(aura);
        ToDifferentDimension(attacker);
        SetBgColor(C(0.15f, 0.35f, 0.95f), C(0.15f, 0.35f, 0.95f), C(0.6f, 0.8f, 1), C(0.6f, 0.8f, 1));
        CreateEffect(ef_sun_0, attacker, "E062_0013", V(0, 3.2f, 1.2f), scale: V(1.5f, 1.5f, 0.1f), startColor: C(1, 1, 1, 0.7f), speed: 0.2f, loop: true,
            isBillboard: true);
        SetEffectSortingOrder(ef_sun_0, SortingOrderList.SKEL_CHARA - 1);
        CreateParticle(par_cloud_0, attacker, "ch5016/morveX3_Cloud", V(0, -2.5f, 1.2f), scale: V(1, 0.5f, 1));
        CameraRotateReset();
        CameraSetRotatePivot(V(0, 0, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.3f, 0));
        CameraSetDistance(7);
        FadeStartFromCurrent(clear, F(15));
        CameraMovePivotAndCamera(V(0, 0.8f, 0), F(30), Down40);
        yield return WaitFrame(25);

        Play((2004, 0.3f, 1), (2010, 0.3f, 1.2f));
        PlaySkelAnime(attacker, "attack-unique30");
        yield return WaitFrame(9);

        Play((7015, 0.3f, 0.77f), (7015, 0.3f, 1.22f));
        CloneSkelObject(attacker, weaponEffect);
        PlaySkelAnime(weaponEffect, "attack-unique31", loop: true);
        MoveToRelativePos(weaponEffect, attacker, V(0, 0, 0.1f));
        SetSkelColorA(attacker, 0);
        CreateEffect(ef_light_0, weaponEffect, "E012_0005", V(0.2f, 1.7f, 0), scale: S(0.25f), speed: 2, isBillboard: true);
        RotateAdd(ef_light_0, V(0, 0, -360), F(20));
        yield return WaitFrame(20);

        Play((2005, 0.3f, 1), (3007, 0.3f, 0.88f), (3010, 0.3f, 1), (4008, 0.2f, 1), (6008, 0.3f, 1));
        CreateEffect(ef_injection_0, weaponEffect, "E011_0005", V(0.2f, 1.2f, 0), V(0, 0, -90), V(0.4f, 1.5f, 1), speed: 2);
        SetEffectSortingOrder(ef_injection_0, SortingOrderList.SKEL_CHARA - 1);
        MoveToRelativePos(weaponEffect, weaponEffect, V(-0.2f, 3, 0), F(35), Down90);
        CameraMovePivotAndCamera(V(0, 2.6f, 0), F(30), Down40);
        SetSkelColor(weaponEffect, C(0.1f, 0.1f, 0.1f), F(10));
        yield return WaitFrame(40);

        Play((7017, 0.3f, 1), (2004, 0.3f, 0.31f), (4002, 0.3f, 1), (3003, 0.2f, 1), (6004, 0.2f, 1));
        FadeFlash(glare.WithAlpha(0.7f), F(2), F(1), F(4));
        CreateEffect(ef_impact_0, weaponEffect, "E013_0006", V(0, 0.7f, 0), V(90, 0, 0), startColor: Glow, speed: 2, isBillboard: true);
        SetEffectZOffset(ef_impact_0, 1);
        CreateEffect(ef_impact_1, weaponEffect, "E061_0002", V(0, 0.7f, 0.5f), V(0, -90, 0), V(0.05f, 0.3f, 0.3f), speed: 3, isBillboard: true);
        ScaleMul(weaponEffect, V(1.75f, 1.75f, 1), F(3));
        SetSkelColor(weaponEffect, white);
        CameraShake(0, 0.2f, F(20), F(2), ShakeLimitedDown);
        yield return WaitFrame(30);

        Play((3003, 0.3f, 1), (5007, 0.2f, 1), (6008, 0.2f, 1));
        TracingSkelObject(weaponEffect, 0, F(5), F(30), C(0.8f, 0.8f, 1, 0.5f));
        Move(weaponEffect, V(0, -14, 0), F(25), Up100);
        yield return WaitFrame(18);

        FadeStart(clear, curtain, F(8));
        yield return WaitFrame(10);

        ToOriginalWorld(attacker, weaponEffect);
        PaintSky(0.6f);
        DeleteAllEffects();
        CameraMoveReset();
        CameraSetRotatePivot(V(20, 0, 0));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 1.2f, 0));
        CameraSetDistance(9);
        MoveToRelativePos(weaponEffect, oth_target_center, V(0, 12, 0));
        FadeStartFromCurrent(clear, F(8));
        yield return WaitFrame(15);

        MoveToRelativePos(weaponEffect, oth_target_center, V(0, 0.2f, 0), F(10), Up20);
        yield return WaitFrame(10);

        Play((5001, 0.5f, 1), (5002, 0.3f, 1), (1009, 0.5f, 1), (3002, 0.5f, 1), (3008, 0.5f, 1), (4002, 0.3f, 1), (3006, 0.3f, 1), (5007, 0.3f, 1));
        BlowTargetAll();
        ShowDamageTargetAll(60);
        CameraShake(0, 0.5f, F(50), F(2), NO_CURVE);
        CameraSetDistance(10, F(50), Down90);
        Explode();
        yield return WaitFrame(45);

        FadeStart(noGlare, glare, F(20));
        yield return WaitFrame(22);

        DestroyObject(weaponEffect);
        DeleteAllEffects();
        SetSkelColorA(attacker, 1);
        MoveToRelativePos(attacker, attacker, V(0, 5, 0), isDefaultPos: true);
        CameraRotateReset();
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 0.5f, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(8);

        Play((7013, 0.3f, 1.2f), (7006, 0.4f, 1.2f), (7006, 0.4f, 1));
        ShowDamageTargetAll(100);
        CreateParticle(par_purificatio, oth_target_center, "ch5016/morveX3_purification", rotDeg: V(-90, 0, 0));
        PlaySkelAnime(attacker, "attack4", loop: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(45), Down50, isDefaultPos: true);
        yield return WaitFrame(55);

        yield return Finish();
    }

    void Play(params (int Sound, float Volume, float Pitch)[] sounds)
    {
        foreach (var (sound, volume, pitch) in sounds)
            PlaySE(sound, volume, pitch);
    }

    void Explode()
    {
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_thunder_0 + k, weaponEffect, "E006_0014", V(-1.4f + 2.8f * k, 0, 0), V(0, 0, 30 - 60 * k), S(1.5f));
            SetEffectZOffset(ef_thunder_0 + k, 5);
            Dye(ef_thunder_0 + k);
        }
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(ef_impact_2 + k, weaponEffect, "E013_0005", V(0, 3 - k, 0), startColor: Glow, startTime: F(15 - 5 * k), speed: 0.5f);
            SetEffectSortingOrder(ef_impact_2 + k, 1);
            SetEffectZOffset(ef_impact_2 + k, 5);
        }
        CreateEffect(ef_explosion_0, weaponEffect, "E002_0010", speed: 2);
        ScaleMul(ef_explosion_0, S(1.5f), F(30));
        SetEffectSortingOrder(ef_explosion_0, 1);
        SetEffectZOffset(ef_explosion_0, 5);
    }
}
