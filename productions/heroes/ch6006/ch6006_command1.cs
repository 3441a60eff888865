/// <summary>Caw. Everybody within earshot jumps at each.</summary>
public class ch6006_command1 : CommandProduction
{
    const int Shots = 10, ShotsPerShare = 3;

    readonly ObjectListID ef_light_0 = EFFECT, ef_shot_0 = EFFECT + 10, ef_shot_impact_0 = EFFECT + 20, ef_ring_0 = EFFECT + 30, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(8, 27, 28, 2005, 2017, 9101);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E011_0008", "E013_0001");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(-0.5f, 0.5f, 0), 35, 7, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "base-jump");
        yield return WaitFrame(12);

        PlaySE(27, pitch: 1.5f);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.6f, 0.9f, 0), F(30), Down30);
        MoveToRelativePos(attacker, oth_target_center, V(1.8f, 1.5f, 0), F(30), Down30);
        yield return WaitFrame(15);

        PlaySkelAnime(attacker, "attack5", speed: 2, mixDuration: F(2));
        PlaySE(9101, 0.3f);
        yield return WaitFrame(12);

        PlaySE(8);
        RotateAbs(attacker, V(0, 0, 20), F(2), Down30);
        Move(attacker, V(0.2f, 0, 0), F(2), Down30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(2));
        CreateEffect(ef_light_0, attacker, "E021_0002", V(-0.3f, 0.35f, 0), scale: S(0.16f), speed: 2, isBillboard: true, isParent: true);
        Dye(ef_light_0);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique20", loop: true, speed: 4, mixDuration: F(5));
        BlowTargetAll();
        for (var i = 0; i < Shots; i++)
        {
            StartSubCoroutine(Caw(i));
            yield return WaitFrame(6);
        }
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        RotateAbs(attacker, V(0, 0, 0), F(2), Down30);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(25), UpToDown, isDefaultPos: true);
        yield return WaitFrame(25);

        PlaySE(28, 0.3f, 1.5f);
        yield return Close();
    }

    /// <summary>A wave of noise grows on its way; where it arrives, nobody stays on the ground.</summary>
    IEnumerator Caw(int index)
    {
        var (ef_shot, ef_impact, ef_ring) = (ef_shot_0 + index, ef_shot_impact_0 + index, ef_ring_0 + index);
        PlaySE(2017, 0.3f, Between(0.8f, 1.2f));
        PlaySE(9101, 0.25f, Between(0.9f, 1.1f));
        CreateEffect(ef_ring, attacker, "E013_0001", V(-0.3f, 0.3f, 0), scale: S(0.12f), startColor: elementColor, speed: 3, isBillboard: true);
        CreateEffect(ef_shot, attacker, "E011_0008", V(-0.4f, 0.3f, 0), V(0, 0, 35), S(0.15f), elementColor.WithAlpha(0.8f), startTime: F(15), speed: 0,
            isBillboard: true);
        SetEffectZOffset(ef_shot, 3);
        ScaleAbs(ef_shot, S(0.7f), F(15));
        MoveToRelativePos(ef_shot, oth_target_center, V(0, 0.4f, 0), F(15), Up10);
        yield return WaitFrame(15);

        CameraShake(0, 0.12f, F(10), F(1), ShakeLimitedDown);
        PlaySE(2005, 0.5f, Between(0.8f, 1.2f));
        SetEffectColorA(ef_shot, 0, F(8));
        CreateEffect(ef_impact, oth_target_center, "E013_0001", V(0, 0.3f, 0), V(90, 0, 0), S(0.7f), elementColor.WithAlpha(0.7f), speed: 2.5f);
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(6), isDefaultPos: true, isJump: true, jumpHeight: Between(0.15f, 0.4f));
        if (index % ShotsPerShare == 0)
            ShowShare(index + ShotsPerShare < Shots ? 25 : 100, index / ShotsPerShare % 3);
    }
}
