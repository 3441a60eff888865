/*
 * Plays an attack in which the attacker leaps to another scene, tears out a piece of ground and
 * throws it at the targets. Action leads from LeapAway to TearOutYard, swaps the scene back and
 * then runs DropYard. The load hangs on the anchor oth_charge_center, which is moved in place of
 * its parts in both scenes. The swaps and the clean-up happen while a fade covers the screen, so
 * the order of fades, waits and scene calls matters.
 */
namespace Productions;

/// <summary>He fetches a stone for the yard. It is the neighbour's yard, and it comes down whole.</summary>
public class ch6011_command2 : CommandProduction
{
    readonly ObjectListID ef_ground_0 = EFFECT, ef_charge_ball_0 = EFFECT + 1, ef_charge_impact_0 = EFFECT + 3, ef_yard_0 = EFFECT + 4,
        ef_impact_0 = EFFECT + 5, ef_explostion_0 = EFFECT + 6, ef_smoke_0 = EFFECT + 7, ef_jump_0 = EFFECT + 8, par_rock_0 = PARTICLE, par_smoke_0 = PARTICLE + 1,
        oth_target_center = OTHER + 1, oth_world_center = OTHER + 2, oth_charge_center = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(28, 1004, 1010, 3007, 3019, 6003, 6008, 7004, 9002, 9028, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0005", "E013_0001", "E041_0003", "E051_0009", "E051_0024", "E005_0006", "E013_0004", "E002_0010");
        PutAnchorAmongTargets(oth_target_center);
        CreateEmptyObject(oth_world_center, nameof(oth_world_center));
        // Placed 3.5 units above the centre, the height to which TearOutYard later lifts the yard.
        PutAnchor(oth_charge_center, oth_world_center, V(0, 3.5f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySE(9028);
        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(10));
        yield return WaitFrame(20);

        yield return LeapAway(ef_jump_0, V(10, 10, 0));

        yield return TearOutYard();

        // TearOutYard has just closed the curtain, so scene, camera and positions can change at
        // once before the fade opens it again. The yard and the charge ball are children of
        // oth_charge_center and come along with it.
        ToOriginalWorld(attacker, oth_charge_center);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0));
        CameraSetRotatePivot(V(15, 0, 0));
        FadeStartFromCurrent(clear, F(10));
        // Leaves him 10 units above his default position while the yard falls; the 25-frame move
        // after DropYard brings him down from there.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        PlaySkelAnime(attacker, "base-run", loop: true);
        // The throw left the other scene along (-10, -6), so the yard starts at (10, 6) from the
        // targets and seems to go on along the same line.
        MoveToRelativePos(oth_charge_center, oth_target_center, V(10, 6, 0));
        yield return WaitFrame(6);

        yield return DropYard();

        ReturnBlowTargetAll();
        CameraMoveInitializePos(F(30), Down20);
        CameraRotateReset(F(30), Down20);
        // He lands after the 25 frames waited below, and the jump animation is then entered at
        // frame 35, as it was for his first landing.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(25), Down30, isDefaultPos: true);
        yield return WaitFrame(25);

        PlaySE(28, 0.6f);
        PlaySkelAnime(attacker, "base-jump", startTime: F(35), speed: 1.5f, mixDuration: F(10));
        CreateEffect(ef_smoke_0, attacker, "E041_0003", speed: 2, isBillboard: true);
        yield return WaitFrame(10);

        yield return Finish();
    }

    /// <summary>Next door he lands, roars, and the ground comes along.</summary>
    IEnumerator TearOutYard()
    {
        ToDifferentDimension(attacker);
        PaintSky(0.5f);
        CameraMovePivotAndCameraToRelativePos(oth_world_center, V(0, 0.5f, 0));
        CameraSetRotatePivot(V(15, 0, 0));
        CreateEffect(ef_ground_0, oth_world_center, "E051_0009", scale: V(4, 5, 4), speed: 0);
        MoveToRelativePos(attacker, oth_world_center, V(-5, -3, 0));
        // Keeps the placing at (-5, -3) apart from the jump, which has to start from there.
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(10));
        MoveToRelativePos(attacker, ef_ground_0, V(0, 0, 0), F(30), Down30, isJump: true, jumpHeight: 2);
        yield return WaitFrame(25);

        PlaySE(28);
        PlaySkelAnime(attacker, "base-jump", startTime: F(35), mixDuration: F(10));
        CreateEffect(ef_smoke_0, attacker, "E041_0003", V(0.2f, -0.2f, 0), speed: 0.8f, isBillboard: true);
        yield return WaitFrame(14);

        PlaySE(9002);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedUp);
        PlaySkelAnime(attacker, "emo-angry", speed: 0.66f, mixDuration: F(5));
        yield return WaitFrame(30);

        PlaySE(3019);
        PlaySE(9028, pitch: 0.8f);
        PlaySE(6003);
        FadeFlash(elementColor with { A = 0.4f }, F(4), F(2), F(4));
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CameraMovePivotAndCameraToPoint(V(0, 2, 0), F(30), Down30);
        CameraSetDistance(8, F(30), Down30);
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(5));
        CreateEffect(ef_charge_impact_0, oth_charge_center, "E013_0004", rotDeg: V(-90, 0, 0), scale: S(0.5f), isBillboard: true);
        // Starts 3.5 units below the anchor, which is the level of the ground, at a tenth of its
        // size. The move then lifts it 3.5 units into the middle of the ball while it grows to
        // 0.4, both in 40 of the 60 frames waited.
        CreateEffect(ef_yard_0, oth_charge_center, "E051_0024", V(0, -3.5f, 0), V(-40, 0, 0), S(0.1f), speed: 0, isParent: true);
        Move(ef_yard_0, V(0, 3.5f, 0), F(40), Down50);
        ScaleAbs(ef_yard_0, S(0.4f), F(40), Down50);
        RotateAdd(ef_yard_0, V(0, 0, 20), F(60));
        CreateEffect(ef_charge_ball_0, oth_charge_center, "E005_0006", scale: S(1.6f), startColor: C(1, 1, 1, 0.4f), speed: 2, loop: true, isParent: true);
        Dye(ef_charge_ball_0);
        yield return WaitFrame(60);

        PlaySE(6008);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack2", startTime: F(30), mixDuration: F(5));
        Move(oth_charge_center, V(-10, -6, 0), F(20), Up50);
        // Covers the same way as the yard but in 60 frames instead of 20, so the yard flies out
        // ahead of the camera.
        CameraMovePivotAndCamera(V(-10, -6, 0), F(60), Up50);
        yield return WaitFrame(20);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);
    }

    /// <summary>
    /// Brings the anchor down in two strokes, 20 frames slowing down to a point beside and above
    /// the targets and 10 frames speeding up into them. From the impact on, the yard only has to
    /// fade, as the dome and the rocks take its place.
    /// </summary>
    IEnumerator DropYard()
    {
        PlaySE(7004, 0.1f, 0.8f);
        PlaySE(9002, pitch: 0.7f);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedUp);
        MoveToRelativePos(oth_charge_center, oth_target_center, V(3, 4, 0), F(20), Down30);
        yield return WaitFrame(20);

        MoveToRelativePos(oth_charge_center, oth_target_center, V(0, 0, 0), F(10), Up50);
        yield return WaitFrame(10);

        PlaySE(1004);
        PlaySE(3007);
        CameraShake(0, 0.6f, F(60), F(1), ShakeLimitedDown);
        BlowTargetAll();
        SetEffectColorA(ef_charge_ball_0, 0, F(20));
        CreateEffect(ef_impact_0, oth_target_center, "E013_0004");
        yield return WaitFrame(8);

        SetEffectColorA(ef_yard_0, 0, F(20));
        SwellDome(ef_explostion_0, oth_target_center, 20);
        CreateParticle(par_rock_0, oth_target_center, "ch6011/ch6011_2_rock", scale: S(0.3f));
        ScaleAbs(par_rock_0, S(20), F(60), Up50);
        CameraSetDistance(20, F(60), Up50);
        yield return WaitFrame(38);

        // The glare needs 12 frames and the wait is 13, so the effects are deleted and the camera
        // is reset behind a full screen. The camera is then at frame 51 of its 60-frame pull-back,
        // which the jump to distance 8 cuts off unseen.
        FadeStart(noGlare, glare, F(12));
        yield return WaitFrame(13);

        DeleteAllEffects();
        CameraSetRotatePivot(V(45, 0, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(12));
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedDown);
        // Created after DeleteAllEffects, as it has to outlast the glare.
        CreateParticle(par_smoke_0, oth_target_center, "ch6011/ch6011_2_smoke");
        PlaySE(1004, pitch: 0.8f);
        ShowDamageTargetAll(100);
        yield return WaitFrame(50);
    }
}
