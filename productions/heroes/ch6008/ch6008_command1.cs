/*
 * Leads the attacker through four slow poses, lands one blow within 4 frames and sends him home in
 * a long jump. It is one straight sequence whose waits match its moves: 12 + 4 * 30 + 4 = 136
 * frames pass before the hit. The anchor among the targets must exist before the strike, since
 * both he and the camera are sent to it.
 */
namespace Productions;

/// <summary>A long polite preparation for one short impolite blow.</summary>
public class ch6008_command1 : CommandProduction
{
    readonly ObjectListID ef_impact_0 = EFFECT, ef_hit_0 = EFFECT + 5, ef_smoke_0 = EFFECT + 6, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(28, 9008, 9013, 9016, 9028, 9102);

    protected override IEnumerator Action()
    {
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(-0.3f, 0.5f, 0), 35, 5, F(24), Down30);
        yield return WaitFrame(12);

        PlaySERepeat(9016, 2, F(15), pitch: 1.25f);
        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        PlaySERepeat(9016, 2, F(15));
        PlaySkelAnime(attacker, "attack-unique21", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        // The handle is kept so that the sound can be silenced when the walk ends, 30 frames
        // later.
        var steps = PlaySE(9028, pitch: 0.8f);
        PlaySkelAnime(attacker, "attack-unique24", loop: true, mixDuration: F(5));
        Move(attacker, V(1, 0, 0), F(30));
        CameraMovePivotAndCamera(V(1, 0, 0), F(30));
        yield return WaitFrame(30);

        SetVolumeSE(steps, 0);
        PlaySERepeat(9008, 2, F(15));
        PlaySkelAnime(attacker, "attack-unique25", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        PlaySE(9013);
        MoveToRelativePos(attacker, oth_target_center, V(0.5f, 0, 0), F(4));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 0.5f, 0), F(4), Down30);
        CameraSetDistance(6, F(4), Down30);
        CreateEffect(ef_smoke_0, attacker, "E041_0010", V(-0.5f, 0, 0), scale: V(-1, 2, 1));
        yield return WaitFrame(4);

        foreach (var pitch in new[] { 0.8f, 1, 1.2f })
            PlaySE(9102, pitch: pitch);
        // Speed 0 holds him still in this pose until the next animation, 30 frames on.
        PlaySkelAnime(attacker, "emo-amaze", loop: true, speed: 0);
        // ScaleMul multiplies the scale he has, so the later call must stay the exact inverse:
        // 0.75 * (1 / 0.75) = 1 and 1.25 * 0.8 = 1. Change one pair alone and he goes home
        // misshapen.
        ScaleMul(attacker, V(0.75f, 1.25f, 1));
        CameraShake(0, 0.5f, F(60), F(1), ShakeLimitedDown);
        CameraBlur(true, 0.2f);
        // The factors come out as 0.3 and 0.45, so the second ring is half as large again as the
        // first.
        for (var i = 0; i < 2; i++)
            CreateEffect(ef_impact_0 + i, attacker, "E013_0004", V(-0.3f, 0.7f, 0), V(0, 30, 90), V(1, 0.3f, 1) * (0.3f + 0.15f * i), elementColor,
                isBillboard: true);
        CreateEffect(ef_hit_0, attacker, "E012_0001", V(-0.3f, 0.7f, 0), V(0, -60, 0), S(1), GetAnalogousColor(elementColor, 2), isBillboard: true);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        yield return WaitFrame(30);

        CameraBlur(false);
        PlaySkelAnime(attacker, "attack-unique26", loop: true, mixDuration: F(5));
        ScaleMul(attacker, V(1 / 0.75f, 0.8f, 1));
        // Measured from his default place, so neither the step forward nor the dash has to be
        // counted back.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(60), isDefaultPos: true, isJump: true, jumpHeight: 2);
        yield return WaitFrame(60);

        PlaySE(28, 0.3f, 0.8f);
        yield return Finish();
    }
}
