/*
 * Plays one attack as a timed sequence: three claw cuts while the attacker passes back and forth
 * beside the target, then a bite that begins in a separate dark scene. Action owns the timeline,
 * and Claw, Slash and Bite draw the marks and flashes it calls for. Juggle runs beside Action from
 * the first cut on and moves the target. Nothing but frame counts ties the two together, so a wait
 * changed in one has to be matched in the other. Action waits for its preload before the first
 * visible step and calls End last.
 */
namespace Productions;

/// <summary>Three cuts in passing, and then it is dark, and there are teeth.</summary>
public class ch4010_command2 : CommandProduction
{
    /// <summary>
    /// IDs are offsets from a base for their kind and have to stay distinct within it. Slash uses
    /// offsets 0 and 1 again for each of the three cuts, and Bite takes 2 to 6.
    /// </summary>
    readonly ObjectListID ef_hit_0 = EFFECT, ef_hit_1 = EFFECT + 1, ef_hit_2 = EFFECT + 2, ef_hit_3 = EFFECT + 3, ef_hit_4 = EFFECT + 4, ef_hit_5 = EFFECT + 5,
        ef_hit_6 = EFFECT + 6, ef_crow_0 = EFFECT + 10, ef_fang_0 = EFFECT + 11, ef_smoke_0 = EFFECT + 20, ef_smoke_1 = EFFECT + 21, ef_smoke_2 = EFFECT + 22,
        ef_impact_0 = EFFECT + 30, ef_accel_0 = EFFECT + 31, ef_accel_1 = EFFECT + 32, par_smoke_0 = PARTICLE, par_smoke_1 = PARTICLE + 1,
        oth_smoke_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(27, 28, 30, 1017, 1031, 2003, 2005, 2021, 9101);

    protected override IEnumerator Action()
    {
        // Loading starts before the anchor is put down and is waited for afterwards. The list
        // holds the effect names used in this class, so a new one belongs here too.
        var load = Preload("E011_0012", "E041_0010", "E013_0006", "E012_0010", "E012_0005", "E013_0004", "E012_0009", "E092_0009", "E041_0003", "E013_0003");
        PutAnchorOn(oth_smoke_center, attacker);
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 15, 5, F(24), Down30);
        yield return WaitFrame(12);

        PlaySE(30);
        PlaySkelAnime(attacker, "attack-unique32", mixDuration: F(3));
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(-1, 0, 0), F(5), Up30);
        MoveToRelativePos(attacker, target, V(0.5f, 0, 0), F(3), Down30);
        Claw(V(0.3f, 0.8f, 0), V(0, 0, 33), V(-0.5f, -1, 1));
        CreateEffect(ef_smoke_0, attacker, "E041_0010", scale: V(-1, 1, 1));
        yield return WaitFrame(3);

        PlaySE(2005);
        Slash(V(-0.5f, 0.6f, -0.1f), V(30, 0, 30));
        // Not yielded, so both routines run side by side. Counted from here, the second Slash
        // falls on frame 47 and the third on 99, while Juggle shows its own damage on 50 and 107.
        StartSubCoroutine(Juggle());
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-jump", mixDuration: F(3));
        yield return WaitFrame(5);

        PlaySE(27);
        PlaySkelAnime(attacker, "attack-unique30", speed: 2, mixDuration: F(3));
        CameraMovePivotAndCamera(V(-0.5f, 1, 0), F(5), Up30);
        Move(attacker, V(-0.5f, 2, 0), F(30), Down50);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique31", startTime: F(18), speed: 2);
        CameraMovePivotAndCamera(V(-0.5f, -1, 0), F(5), Up30);
        // The 2 units climbed over 30 frames are lost again in 3, which brings him back to the
        // height he jumped from.
        Move(attacker, V(-0.5f, -2, 0), F(3));
        Claw(V(0.3f, 0.8f, 0), V(0, 0, -33), V(-0.5f, 1, 1));
        yield return WaitFrame(2);

        PlaySE(2021);
        Slash(V(-0.5f, 0.6f, -0.1f), V(-30, 0, -30));
        yield return WaitFrame(10);

        PlaySE(27);
        CameraMovePivotAndCamera(V(-1, 0, 0), F(10), Up30);
        PlaySkelAnime(attacker, "base-step-in", loop: true, speed: 2);
        Move(attacker, V(-1.5f, 0, 0), F(10), isJump: true, jumpHeight: 0.1f);
        yield return WaitFrame(10);

        PlaySE(28);
        PlaySkelAnime(attacker, "base-jump", startTime: F(50), speed: 0.5f);
        // He turns round here, so the third cut has a positive x in both its lunge and its claw
        // scale. The second flip, near the end, undoes this one.
        FlipObjectX(attacker);
        Move(attacker, V(-0.5f, 0, 0), F(30), Down30);
        CreateParticle(par_smoke_0, oth_smoke_center, "common_brake_smoke", isParent: true);
        yield return WaitFrame(30);

        EndEmission(par_smoke_0);
        PlaySkelAnime(attacker, "attack-unique33", startTime: F(20), mixDuration: F(5));
        CameraMovePivotAndCamera(V(0.5f, 0, 0), F(5), Up30);
        Move(attacker, V(0.5f, 0, 0), F(3), Down30);
        CreateEffect(ef_smoke_0, attacker, "E041_0010");
        Claw(V(0, 1, 0), V(-60, 0, -33), V(0.5f, -1, 1));
        yield return WaitFrame(2);

        PlaySE(2003);
        Slash(V(0.5f, 0.6f, -0.1f), V(30, 0, -30));
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-jump", mixDuration: F(3));
        yield return WaitFrame(10);

        PlaySE(27);
        PlaySkelAnime(attacker, "attack-unique34", speed: 2, mixDuration: F(3));
        CameraMovePivotAndCamera(V(0.5f, 1, 0), F(5), Up30);
        Move(attacker, V(0.5f, 1.5f, 0), F(40), Down30);
        yield return WaitFrame(40);

        CreateEffect(ef_accel_0, attacker, "E013_0003", V(0.5f, 0.6f, 0), V(0, 30, 70), startTime: F(10));
        CreateEffect(ef_accel_1, attacker, "E013_0003", V(0.7f, 0.4f, 0), V(0, 30, 70), S(0.7f), startTime: F(5));
        PlaySkelAnime(attacker, "attack-unique35", startTime: F(12), speed: 3);
        MoveToRelativePos(attacker, target, V(0, 0, 0), F(3));
        CameraMovePivotAndCameraToRelativePos(target, V(0, 0, 0), F(5), Up30);
        PlaySE(9101, pitch: 1.25f);
        yield return WaitFrame(3);

        // This comes 172 frames after Juggle began, just as its last move runs out: 50 + 7 + 50 +
        // 65. A longer juggle would still be moving the target inside the dark scene.
        ToDifferentDimension();
        PaintSky(0.25f);
        CreateEffect(ef_fang_0, attacker, "E092_0009", V(0, 0.5f, 0), scale: S(1.4f), isBillboard: true);
        DestroyChildren(ef_fang_0, "Null03", "Null04");
        MoveToRelativePos(attacker, attacker, V(0.5f, 0, 0), isDefaultPos: true);
        yield return WaitFrame(3);

        // Taken back after the bite by a factor of 1.25, since 0.8 * 1.25 = 1. Change one factor
        // and the target keeps a wrong size unless the other follows.
        ScaleMul(target, S(0.8f));
        yield return WaitFrame(12);

        // No durations are given, so the camera jumps, and it does so before the return to the
        // field so that the bite opens on the finished view.
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.5f, 0.5f, 0));
        CameraSetRotatePivot(V(0, -60, 0));
        CameraSetDistance(4);
        yield return WaitFrame(0);

        ToOriginalWorld();
        CameraBlur(true, 0.3f);
        ShowDamageTargetAll(100);
        PlaySE(1031);
        Bite();
        // Shake, slide and wait share the same 44 frames, and the brake smoke stops emitting as
        // the slide ends.
        CameraShake(0, 0.2f, F(44), F(1), ShakeLimitedDown);
        CreateParticle(par_smoke_1, oth_smoke_center, "common_brake_smoke", isParent: true);
        Move(attacker, V(0.3f, 0, 0), F(44), Down30);
        yield return WaitFrame(44);

        EndEmission(par_smoke_1);
        CameraBlur(false);
        // The target's hop home lasts 15 frames and the attacker's 30. The two waits of 15 below
        // put each puff of smoke at the landing it belongs to.
        MoveToRelativePos(target, target, V(0, 0, 0), F(15), isDefaultPos: true, isJump: true, jumpHeight: 1);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.4f);
        ScaleMul(target, S(1.25f), F(30), Down20);
        Retreat(F(30), Down20);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), isDefaultPos: true, isJump: true, jumpHeight: 1);
        FlipObjectX(attacker);
        yield return WaitFrame(15);

        PlaySE(28, 0.3f);
        CreateEffect(ef_smoke_1, target, "E041_0003", scale: S(0.5f), speed: 3, isBillboard: true);
        yield return WaitFrame(15);

        // Ends the blown state that Juggle set with BlowTargetAll, and does so only once the
        // target's hop is over.
        ReturnBlowTargetAll();
        PlaySE(28);
        CreateEffect(ef_smoke_2, attacker, "E041_0003", scale: S(0.5f), speed: 3, isBillboard: true);
        yield return WaitFrame(20);

        End();
    }

    /// <summary>
    /// The mark is a child of the attacker, so it travels with his lunge. Negative scales mirror
    /// it: x follows the way he faces, and y is reversed for the second cut, which comes down out
    /// of a jump.
    /// </summary>
    void Claw(Vector3 pos, Vector3 turn, Vector3 scale) =>
        CreateEffect(ef_crow_0, attacker, "E011_0012", pos, turn, scale, isBillboard: true, isParent: true);

    /// <summary>
    /// Both flashes share one place and turn, so they read as a single cut. The shake lasts 10
    /// frames and is over long before the next one.
    /// </summary>
    void Slash(Vector3 pos, Vector3 turn)
    {
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_0, attacker, "E013_0006", pos, turn, S(0.5f), speed: 5);
        CreateEffect(ef_hit_1, attacker, "E012_0010", pos, turn, S(0.6f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_hit_1, 3);
    }

    /// <summary>The jaws close.</summary>
    void Bite()
    {
        // The same effect twice, turned 30 degrees either way, makes a cross.
        CreateEffect(ef_hit_2, target, "E013_0006", V(0, 0.3f, -0.1f), V(5, 0, 30), S(0.5f), speed: 2, isBillboard: true);
        CreateEffect(ef_hit_3, target, "E013_0006", V(0, 0.3f, -0.1f), V(5, 0, -30), S(0.5f), speed: 2, isBillboard: true);
        CreateEffect(ef_hit_4, target, "E012_0005", V(0, 0.6f, -0.1f), isBillboard: true);
        SetEffectZOffset(ef_hit_4, 3);
        CreateEffect(ef_hit_5, target, "E013_0004", V(0, 0.3f, -0.1f), V(90, 0, 0), S(0.7f), isBillboard: true);
        CreateEffect(ef_hit_6, target, "E012_0009", V(0, 0.5f, -0.1f), startTime: F(10), isBillboard: true);
        SetEffectZOffset(ef_hit_6, 3);
    }

    /// <summary>Between the cuts the first of them never touches the ground for long.</summary>
    IEnumerator Juggle()
    {
        ShowDamageTargetAll(20);
        BlowTargetAll();
        Move(target, V(-0.5f, 1, 0), F(50), isJump: true, jumpHeight: 0.5f);
        yield return WaitFrame(50);

        ShowDamageTargetAll(20);
        // Driven down in 5 frames, with 2 more before the impact sounds and the bounce begins.
        Move(target, V(-0.5f, -1, 0), F(5));
        yield return WaitFrame(7);

        PlaySE(1017);
        CreateEffect(ef_impact_0, target, "E013_0004", scale: S(0.4f), speed: 3);
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        Move(target, V(-0.25f, 0.5f, 0), F(50), isJump: true, jumpHeight: 1.5f);
        yield return WaitFrame(50);

        ShowDamageTargetAll(20);
        // The sideways steps cancel out, -0.5 - 0.5 - 0.25 + 1.25 = 0, so these moves leave the
        // target at its starting x and 0.9 higher, where the last lunge goes to meet it.
        Move(target, V(1.25f, 0.4f, 0), F(65), Down10, isJump: true, jumpHeight: 1);
    }
}
