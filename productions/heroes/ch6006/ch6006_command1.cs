/// <summary>A mouthful of stones, spat from above.</summary>
public class ch6006_command1 : CommandProduction
{
    const int Shots = 10;

    readonly ObjectListID ef_light_0 = EFFECT, ef_shot_0 = EFFECT + 10, ef_shot_impact_0 = EFFECT + 20, ef_shot_impact_slash_0 = EFFECT + 30,
        oth_target_center = OTHER + 1;

    Color effectBaseColor => ByElement(C(1, 0.6f, 0.6f), C(0.6f, 0.6f, 1), C(0.6f, 1, 0.6f), C(0.8f, 0.8f, 0.6f), C(0.8f, 0.6f, 0.8f), white);

    protected override void Preparation_Se() => LoadSE(8, 27, 28, 2005, 2017, 9101);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E011_0008", "E011_0006", "E013_0001");
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "base-jump");
        yield return WaitFrame(12);

        PlaySE(27, pitch: 1.5f);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(2, 2, 0), F(30), Down30);
        MoveToRelativePos(attacker, oth_target_center, V(2, 2, 0), F(30), Down30);
        yield return WaitFrame(15);

        PlaySkelAnime(attacker, "attack5", speed: 2, mixDuration: F(2));
        PlaySE(9101, 0.3f);
        yield return WaitFrame(12);

        PlaySE(8);
        RotateAbs(attacker, V(0, 0, 20), F(2), Down30);
        Move(attacker, V(0.2f, 0, 0), F(2), Down30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(2));
        CreateEffect(ef_light_0, attacker, "E021_0002", V(0, 0.7f, 0), scale: S(0.28f), speed: 2, isBillboard: true, isParent: true);
        SetEffectHueOffset(ef_light_0, ByElement(140, 0, -100, 180, 80, 0) / 360f);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique20", loop: true, speed: 4, mixDuration: F(5));
        CameraMovePivotAndCamera(V(-1, -1, 0), F(10), Down30);
        BlowTargetAll();
        for (var i = 0; i < Shots; i++)
        {
            StartSubCoroutine(Spit(i));
            yield return WaitFrame(4);
        }
        yield return WaitFrame(6);

        PlaySkelAnime(attacker, "attack-unique20", startTime: F(35), speed: 0);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-step-in", loop: true, mixDuration: F(5));
        RotateAbs(attacker, V(0, 0, 0), F(2), Down30);
        Move(attacker, V(0, -2, 0), F(30), Up75);
        yield return WaitFrame(30);

        PlaySE(28, pitch: 1.5f);
        PlaySkelAnime(attacker, "base-jump", startTime: F(7), speed: 1.25f, mixDuration: F(2));
        yield return WaitFrame(12);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(15), isDefaultPos: true, isJump: true, jumpHeight: 1);
        yield return WaitFrame(15);

        PlaySE(28, 0.3f, 1.5f);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        yield return Close();
    }

    IEnumerator Spit(int index)
    {
        var (ef_shot, ef_impact, ef_slash, isOdd) = (ef_shot_0 + index, ef_shot_impact_0 + index, ef_shot_impact_slash_0 + index, index % 2 == 1);
        PlaySE(2017, 0.3f, Between(0.8f, 1.2f));
        CreateEffect(ef_shot, attacker, "E011_0008", V(-0.5f, 0.6f, 0), V(isOdd ? 60 : -30, 0, 0), S(0.3f), effectBaseColor.WithAlpha(0.5f), startTime: F(15), speed: 0);
        SetEffectGrayScale(ef_shot);
        SetEffectZOffset(ef_shot, 1);
        MoveB_Sprine(ef_shot, attacker, isOdd ? V(Between(-0.5f, 0.5f), -1, 0) : V(Between(-2.5f, -1.5f), 0, 0), V(Between(-2.2f, -1.8f), -1.3f, 0), F(15), Up30);
        RotateAdd(ef_shot, V(0, 0, 1080), F(15));
        yield return WaitFrame(15);

        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        PlaySE(2005, 0.7f, Between(0.8f, 1.2f));
        CreateEffect(ef_impact, ef_shot, "E011_0006", rotDeg: V(0, 0, 40 * index), scale: V(1, 0.7f, 1), startColor: effectBaseColor, duration: F(20), startTime: F(10),
            speed: 0, isBillboard: true);
        ScaleAbs(ef_impact, S(0.01f), F(20), Up200);
        CreateEffect(ef_slash, ef_shot, "E013_0001", scale: S(0.75f), startColor: C(1, 1, 1, 0.3f), speed: 3, isBillboard: true);
        DestroyObject(ef_shot);
        ShowDamageTargetAll(100 / Shots, isRandom: true);
        for (var isBright = false; ObjectIsExist(ef_impact); isBright = !isBright)
        {
            SetEffectColorA(ef_impact, isBright ? 0.5f : 0.1f, F(3));
            yield return WaitFrame(3);
        }
    }
}
