/*
 * Plays an attack in which the attacker's head flies off as a separate effect, bites the target
 * and returns. Action runs all of it in one line of waits, and Bite adds the sounds, shake and
 * effects of the impact. The head is the single effect ef_head_0, created at the throw, moved and
 * turned through the shaking and the flight back, and destroyed when the attacker has it again.
 * Bite draws from oth_hit_rot, which Action places on the target at the very start.
 */
namespace Productions;

/// <summary>The lion's head bites first. The rest of the lion waits until it comes back.</summary>
public class ch6007_command1 : CommandProduction
{
    readonly ObjectListID ef_hit_0 = EFFECT, ef_hit_impact_0 = EFFECT + 1, ef_head_0 = EFFECT + 2, ef_head_hold_0 = EFFECT + 3, ef_smoke_0 = EFFECT + 4,
        par_hit_0 = PARTICLE, oth_hit_rot = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(27, 30, 1009, 1010, 1012, 1030, 2008, 6010);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0001", "E013_0006", "E091_0014", "E012_0009", "E041_0003");
        PutAnchor(oth_hit_rot, target, V(0, 0.7f, 0.2f));
        yield return WaitFrame(0);

        // Measured before anybody moves. Half of it later gives the camera the midpoint between
        // the two: for a target at (-4, 0, 0) that is (-2, 0.8, 0) from the attacker.
        var toTargetPos = GetToTargetRelativePos(attacker, target);
        Approach(V(0, 0.5f, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(12);

        CameraSetDistance(7, F(36), Up30);
        PlaySE(30);
        PlaySkelAnime(attacker, "attack-unique20", speed: 2);
        yield return WaitFrame(36);

        // The wind-up has already covered 48 frames of loading. The head below is the first effect
        // to need it.
        yield return load;

        PlaySkelAnime(attacker, "attack-unique21", speed: 2);
        yield return WaitFrame(3);

        PlaySE(6010, pitch: 1.3f);
        CameraSetDistance(6, F(10));
        CameraMovePivotAndCameraToRelativePos(attacker, toTargetPos / 2 + V(0, 0.8f, 0), F(10));
        CreateEffect(ef_head_0, attacker, "E091_0014", V(-0.067f, 0.943f, 0.41f), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_head_0, 6);
        ScaleAbs(ef_head_0, S(1.1f), F(12));
        // One turn and 30 degrees more, so the head arrives tilted. Turn, growth and flight all
        // last the 12 frames waited for below.
        RotateAdd(ef_head_0, V(0, 0, 390), F(12));
        MoveToRelativePos(ef_head_0, target, V(0.25f, 0.9f, 0), F(12), isJump: true, jumpHeight: 0.8f);
        yield return WaitFrame(12);

        BlowTargetAll();
        Bite();
        // All the damage is dealt here, at the first bite; the shaking that follows is only for
        // show.
        ShowDamageTargetAll(100);
        yield return WaitFrame(8);

        // It shakes what it has got between its teeth.
        for (var i = 0; i < 6; i++)
        {
            // Swings of -40 and 40 cancel out in pairs, so an even count leaves the head at its 30
            // degrees. Each takes 6 of the 7 frames waited, so one ends before the next begins.
            RotateAdd(ef_head_0, V(0, 0, i % 2 == 0 ? -40 : 40), F(6), UpToDown);
            PlaySE(1009, 0.4f, 1.4f);
            yield return WaitFrame(7);
        }

        ObjectMoveShake(target, V(0.05f, 0, 0), F(30));
        PlaySE(6010);
        ScaleAbs(ef_head_0, S(0.8f), F(35));
        MoveToRelativePos(ef_head_0, attacker, V(0, 1.7f, 0.2f), F(35), DownToUp, isJump: true, jumpHeight: 1);
        // Three turns back and another 30 degrees, which takes away the tilt from the throw: 390 -
        // 1110 = -720, upright again.
        RotateAdd(ef_head_0, V(0, 0, -1110), F(35));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique22");
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(0, 0.5f, 0), F(5), Down30);
        PlaySE(27);
        // A hop on the spot. The waits of 4, 10 and 16 frames that follow add up to its 30, so the
        // sound and the dust come with the landing.
        Move(attacker, V(0, 0, 0), F(30), DownToUp, isJump: true, jumpHeight: 1);
        yield return WaitFrame(4);

        PlaySkelAnime(attacker, "base-jump", speed: 1.75f);
        yield return WaitFrame(0);

        // 34 of the 35 frames of the return flight have passed, so the head vanishes as it reaches
        // him, and the flash below covers the change.
        DestroyObject(ef_head_0);
        PlaySE(1010, 0.3f, 0.8f);
        PlaySE(1012, 0.3f, 0.8f);
        PlaySE(2008, 0.5f);
        CreateEffect(ef_head_hold_0, attacker, "E012_0009", V(-0.067f, 0.543f, 0.41f), scale: V(0.5f, 0.25f, 0.5f), startTime: F(20), speed: 2,
            isBillboard: true, isParent: true);
        SetEffectZOffset(ef_head_hold_0, 1);
        yield return WaitFrame(10);

        // Takes back the 0.5 by which the camera rose for the jump.
        CameraMovePivotAndCamera(V(0, -0.5f, 0), F(16), Up30);
        yield return WaitFrame(16);

        PlaySE(27);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 2, isBillboard: true);
        yield return WaitFrame(15);

        yield return Finish();
    }

    /// <summary>
    /// Must be called when the head has arrived, as nothing in here waits. It expects oth_hit_rot
    /// to stand on the target.
    /// </summary>
    void Bite()
    {
        PlaySE(1009);
        PlaySE(1030);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_impact_0, oth_hit_rot, "E013_0006", rotDeg: V(90, 0, 0), scale: S(0.25f), speed: 2, isBillboard: true);
        CreateEffect(ef_hit_0, oth_hit_rot, "E012_0001", scale: S(0.9f), isBillboard: true);
        CreateParticle(par_hit_0, oth_hit_rot, "ch6007/ch6007_1_poison", rotDeg: V(65, 0, 0), scale: S(0.8f));
        RotateAbs(oth_hit_rot, V(65, 0, 30));
    }
}
