/*
 * Plays a hero's attack as a timed scene: six quick blows, a blow out of a jump, two kicks, a
 * charged punch in slow motion and an explosion under a lid. Action is a coroutine that orders the
 * steps by waiting a number of frames between them, while Strike, Kick and Hit bundle what a
 * single blow needs. Charge runs beside Action as a sub-coroutine, so its frames have to agree
 * with the waits there. The blows share hitEffectIndex, from which effect numbers, pitch and
 * colour follow. Time scale, the target's opacity and the attacker's facing are changed on the way
 * and put back before Finish.
 */
namespace Productions;

/// <summary>A small flame, patience, and in the end he lifts the lid.</summary>
public class ch5004_command2 : CommandProduction
{
    /// <summary>
    /// Some names stand for a run of numbers. ef_convergence_0 covers +5 to +8 for the four Rings,
    /// right up to ef_ball_charge_0. The nine hits use +70 to +78 and +80 to +88; an eleventh would
    /// reach from ef_hit_0 into ef_hit_impact_0.
    /// </summary>
    readonly ObjectListID ef_foot_impact_0 = EFFECT, ef_foot_impact_1 = EFFECT + 1, ef_ground_0 = EFFECT + 2, ef_summersault_0 = EFFECT + 3,
        ef_summersault_1 = EFFECT + 4, ef_convergence_0 = EFFECT + 5, ef_ball_charge_0 = EFFECT + 9, ef_line_charge_0 = EFFECT + 10,
        ef_explosion_0 = EFFECT + 11, ef_explosion_1 = EFFECT + 12, ef_explosion_impact_0 = EFFECT + 13,
        ef_ground_break_0 = EFFECT + 16, ef_electric_0 = EFFECT + 17, ef_hit_finish_0 = EFFECT + 18, ef_hit_finish_impact_0 = EFFECT + 19,
        ef_lid_0 = EFFECT + 21,
        ef_hit_0 = EFFECT + 70, ef_hit_impact_0 = EFFECT + 80, par_fire_0 = PARTICLE, par_after_effect_0 = PARTICLE + 1, oth_charge_center = OTHER + 2,
        oth_hit_rot = OTHER + 4;

    /// <summary>The motions of the first six blows, and from where each of them comes.</summary>
    static readonly (int Motion, float Angle)[] Blows = [(1, 10), (2, 100), (4, 60), (6, 60), (7, 100), (3, 300)];

    /// <summary>How the rings around the fist are turned, and in how many frames each of them closes.</summary>
    static readonly (Vector3 Turn, int Frames, Ease Curve, int Pause)[] Rings =
        [(V(-45, 0, 40), 35, Up50, 15), (V(-40, 0, -40), 30, Up40, 10), (V(-20, 0, 0), 25, Up30, 5), (V(90, 0, 0), 20, Up20, 10)];

    /// <summary>
    /// Hit works up to this colour by its ninth call, and the finishing impact starts in it.
    /// </summary>
    static readonly Color Gold = C(1, 0.8f, 0.5f);

    /// <summary>
    /// Counts the calls of Hit: 0 during the first blow, 8 during the second kick.
    /// </summary>
    int hitEffectIndex;

    /// <summary>
    /// A sound played in Action or its helpers needs its number in this list.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(27, 1004, 1018, 1023, 2012, 3003, 3008, 3021, 5006, 7031);

    protected override IEnumerator Action()
    {
        // Loading starts here and is waited for further down, so the approach covers part of it.
        // The list holds the names given to CreateEffect; the particles go by path and are not in
        // it.
        var load = Preload("E013_0004", "E021_0010", "E051_0024", "E011_0008", "E013_0006", "E022_0005", "E022_0004", "E002_0005", "E051_0007",
            "E006_0002", "E012_0017", "E012_0004", "E013_0005", "E091_0047");
        PutAnchorOn(oth_hit_rot, target, V(0, 0.7f, 0));
        CreateEmptyObject(oth_charge_center, "oth_charge_center");
        SetParent(oth_charge_center, attacker);
        SetPosition(oth_charge_center, V(0.3f, 0.5f, 0));
        Approach(V(0, 0.5f, 0), 25, 6, F(18), Down30);
        yield return WaitFrame(9);

        // No effect from the list may be created above this point, since it might not be loaded
        // yet.
        yield return load;

        PlaySkelAnime(attacker, "attack-unique30", speed: 2.5f, mixDuration: F(5));
        yield return WaitFrame(20);

        PlaySE(3003);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_foot_impact_0, attacker, "E013_0004", scale: S(0.8f), speed: 2, isParent: true);
        CreateEffect(ef_foot_impact_1, attacker, "E021_0010", speed: 3, isParent: true);
        Dye(ef_foot_impact_1);
        SetEffectZOffset(ef_foot_impact_1, -2);
        ScaleAbs(ef_foot_impact_1, S(2), F(15));
        yield return WaitFrame(5);

        FadeFlash(curtain, F(8), F(2), F(5));
        yield return WaitFrame(8);

        // The curtain takes 8 frames to close, just as long as the wait, so the change of world is
        // hidden behind it.
        ToDifferentDimension(attacker, target);
        CreateEffect(ef_ground_0, attacker, "E051_0024", V(-1, 0, 0), scale: S(1.25f), speed: 0);
        yield return WaitFrame(14);

        BlowTargetAll();
        // Six blows at 8 frames each take 48 frames. Strike pushes the target by 0.25 each time,
        // which makes 1.5 towards negative x.
        foreach (var (motion, angle) in Blows)
        {
            Strike(motion, angle);
            yield return WaitFrame(8);
        }

        Move(target, V(-1.5f, 1, 0), F(35), isJump: true, jumpHeight: 2);
        CameraSetDistance(8.5f, F(17), Down30);
        CameraMovePivotAndCamera(V(-0.8f, 1, 0), F(17), Down30);
        yield return WaitFrame(7);

        PlaySE(27);
        PlaySkelAnime(attacker, "base-jump", mixDuration: F(3));
        yield return WaitFrame(10);

        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack4", speed: 2, mixDuration: F(2));
        Move(attacker, V(-2, 0, 0), F(15), DownToUp, isJump: true, jumpHeight: 2);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-2.3f, 1.5f, 0), F(15), DownToUp);
        yield return WaitFrame(10);

        // This falls 7 + 10 + 10 = 27 frames into the target's jump of 35, so it is struck down
        // while still in the air.
        Hit(60);
        Move(target, V(-0.5f, -1.25f, 0), F(5));
        yield return WaitFrame(5);

        PlaySE(1004, 0.8f);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_ground_break_0, target, "E051_0007", V(0, 0.25f, 0), scale: S(0.8f), speed: 3);
        yield return WaitFrame(10);

        PlaySE(2012);
        PlaySkelAnime(attacker, "attack-unique31", speed: 2, mixDuration: F(2));
        // With isJump, an offset of zero gives a leap on the spot.
        Move(attacker, V(0, 0, 0), F(20), isJump: true, jumpHeight: 1);
        yield return WaitFrame(4);

        Kick(ef_summersault_0);
        Move(target, V(0, 1, 0), F(30), isJump: true, jumpHeight: 1.5f);
        yield return WaitFrame(25);

        PlaySE(2012, pitch: 0.8f);
        PlaySkelAnime(attacker, "attack-unique32", speed: 2, mixDuration: F(2));
        Move(attacker, V(0, 0, 0), F(50), DownToUp, isJump: true, jumpHeight: 0.8f);
        yield return WaitFrame(4);

        Kick(ef_summersault_1);
        // Ten units up takes the target away from the attacker while he charges. It is brought
        // back beside him after the waits of 30 and 70 frames.
        Move(target, V(0, 10, 0), F(30), Down30);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique33", speed: 2, mixDuration: F(20));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.9f, 0), F(40), UpToDown);
        CameraSetDistance(4.5f, F(40), UpToDown);
        // Charge has waits of 30 + 15 + 10 + 5 + 10 = 70 frames, the same as the wait below. It
        // creates par_fire_0 at the end of them, and Action ends that emission 43 frames later; if
        // Charge grew beyond this margin, the particle would not exist yet.
        StartSubCoroutine(Charge());
        yield return WaitFrame(70);

        MoveToRelativePos(target, attacker, V(-1.2f, 1.5f, 0), F(40), Down50);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-1, 1.4f, 0), F(40), UpToDown);
        CameraSetDistance(6, F(40), UpToDown);
        yield return WaitFrame(40);

        PlaySkelAnime(attacker, "attack-unique34", speed: 2, mixDuration: F(3));
        Move(attacker, V(0, 1.5f, 0), F(3));
        // The charge centre is a child of the attacker, so this offset comes on top of his own
        // rise, and the fire goes along as its child.
        Move(oth_charge_center, V(-0.7f, 0.4f, 0), F(3), Down30);
        yield return WaitFrame(3);

        PlaySE(1023);
        PlaySE(1018);
        CameraShake(0, 0.2f, F(40), F(2), ShakeLimitedDown);
        CreateEffect(ef_hit_finish_impact_0, oth_hit_rot, "E013_0005", rotDeg: V(-25, 0, 0), scale: S(0.4f), startColor: Gold, startTime: F(23));
        CreateEffect(ef_hit_finish_0, oth_hit_rot, "E012_0004", scale: S(0.7f), startTime: F(10), speed: 2, isBillboard: true);
        ShowDamageTargetAll(25);
        SetTimeScale(0.1f);
        CameraBlur(true, 0.2f);
        Move(target, V(-0.6f, 0, 0), F(10), Down50);
        EndEmission(par_fire_0);
        SetEffectColorA(ef_line_charge_0, 0, F(2));
        CreateEffect(ef_electric_0, target, "E006_0002", V(0, 0.25f, 0), speed: 2, loop: true, isParent: true);
        // Counted unscaled, because at a time scale of 0.1 the wait would otherwise last ten times
        // as long.
        yield return WaitFrame(36, unscale: true);

        SetTimeScale(1);
        CameraBlur(false);
        Move(attacker, V(0, -1.5f, 0), F(15), Up30);
        // He is turned once here and once more behind the curtain, which leaves him facing as he
        // did at the start.
        FlipObjectX(attacker);
        CameraSetRotatePivot(V(-5, -80, 0), F(50), UpToDown);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-1, -0.4f, 0), F(50), UpToDown);
        MoveToRelativePos(target, attacker, V(-3, -1.2f, -0.9f), F(50), UpToDown);
        yield return WaitFrame(15);

        PlaySE(5006, 0.6f);
        PlaySkelAnime(attacker, "attack-unique35", mixDuration: F(2));
        yield return WaitFrame(20);

        PutLidOn();
        yield return WaitFrame(25);

        PlaySkelAnime(attacker, "attack-unique37", loop: true, mixDuration: F(4));
        yield return WaitFrame(4);

        DestroyObject(ef_electric_0);
        Move(ef_lid_0, V(0, 9, 0), F(40), Down30);
        // One and a half turns, spread over the 40 frames of the lid's flight.
        RotateAdd(ef_lid_0, V(0, 0, 540), F(40));
        LargeExplosion();
        ShowDamageTargetAll(100);
        // Hidden under the explosion; the alpha goes back to 1 once the curtain is closed.
        SetSkelColorA(target, 0);
        CameraShake(0, 0.1f, F(110), F(2), NO_CURVE);
        yield return WaitFrame(30);

        CameraSetDistance(6, F(60), Up50);
        yield return WaitFrame(25);

        FadeStart(clear, curtain, F(15));
        yield return WaitFrame(16);

        // The fade takes 15 frames and the wait 16, so the resetting goes unseen. The after effect
        // has to be created later than this call, or it would be removed with the rest.
        DeleteAllEffects();
        ToOriginalWorld(attacker, target);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        MoveToRelativePos(target, target, V(0, 0, 0), isDefaultPos: true);
        FlipObjectX(attacker);
        CameraMoveReset();
        CameraRotateReset();
        SetSkelColorA(target, 1);
        CreateParticle(par_after_effect_0, attacker, "ch5004/ch5004_2_after_effect");
        FadeStartFromCurrent(clear, F(15));
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>A blow that drives the enemy a little way on.</summary>
    void Strike(int motion, float angle)
    {
        // Enters the motion at frame 15 and runs it at triple speed, because the next blow follows
        // after 8 frames.
        PlaySkelAnime(attacker, $"attack{motion}", startTime: F(15), speed: 3);
        CameraMovePivotAndCameraToRelativePos(target, V(0.3f, 0.5f, 0), F(5), Down30);
        MoveToRelativePos(attacker, target, V(0.3f, 0, 0), F(5), Down30);
        Move(target, V(-0.25f, 0, 0), F(5), Down30);
        Hit(angle);
    }

    /// <summary>
    /// The caller passes the effect number so that the two kicks do not share one. The negative y
    /// scale turns the trace upside down.
    /// </summary>
    void Kick(ObjectListID trace)
    {
        Hit(300);
        CreateEffect(trace, attacker, "E011_0008", V(-0.3f, 1, 0), scale: V(0.5f, -0.5f, 0.5f), speed: 2, isParent: true);
    }

    /// <summary>
    /// Gives a blow its sound, shake, damage and two effects, and lets the series climb: the pitch
    /// goes from 1 to 1 + 0.03 * 8 = 1.24 at the ninth hit.
    /// </summary>
    void Hit(float angle)
    {
        PlaySE(1018, pitch: 1 + 0.03f * hitEffectIndex);
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(5, isRandom: true);
        // Dividing by 8 makes the fifth hit, index 4, half red and half Gold, and the ninth
        // exactly Gold. Color.Lerp clamps, so further hits would stay Gold.
        CreateEffect(ef_hit_impact_0 + hitEffectIndex, oth_hit_rot, "E013_0006", rotDeg: V(45, 0, angle + 90), scale: S(0.4f),
            startColor: Color.Lerp(C(1, 0.3f, 0.2f), Gold, hitEffectIndex / 8f), speed: 3);
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E012_0017", scale: S(0.6f), speed: 3, isBillboard: true);
        RotateAbs(oth_hit_rot, V(65, 0, angle));
        // Raised last, so that sound, colour and both effect numbers of one hit use the same
        // index.
        hitEffectIndex++;
    }

    /// <summary>Now it has to simmer.</summary>
    void PutLidOn()
    {
        PlaySE(1023, 0.6f, 1.4f);
        CreateEffect(ef_lid_0, target, "E091_0047", V(0, 2.5f, 0), V(0, 0, 180), S(1.1f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_lid_0, 3);
        // The lid drops from 2.5 to 0.2 above the target in 8 frames, well inside the 25 that
        // Action waits after this call.
        MoveToRelativePos(ef_lid_0, target, V(0, 0.2f, 0), F(8), Up30);
    }

    /// <summary>
    /// Builds the charge up at oth_charge_center while Action moves the camera: ball and lines
    /// first, then the closing rings, and at last the fire as the ball fades.
    /// </summary>
    IEnumerator Charge()
    {
        PlaySE(7031);
        CreateEffect(ef_ball_charge_0, oth_charge_center, "E022_0005", scale: S(0.3f), speed: 2);
        ScaleAbs(ef_ball_charge_0, S(0.38f), F(50));
        CreateEffect(ef_line_charge_0, oth_charge_center, "E022_0004", scale: S(2), speed: 0.7f);
        Dye(ef_ball_charge_0, ef_line_charge_0);
        PutBehind(2, ef_ball_charge_0, ef_line_charge_0);
        yield return WaitFrame(30);

        // The pauses are shorter than the closing times, so the rings overlap. Counted from the
        // start of Charge, they begin at frames 30, 45, 55 and 60 and are closed at 65, 75, 80 and
        // 80.
        foreach (var (i, (turn, frames, curve, pause)) in Rings.Index())
        {
            // Speed 0 holds the effect at its tenth frame, which leaves ScaleAbs as the movement
            // of the ring.
            CreateEffect(ef_convergence_0 + i, oth_charge_center, "E013_0006", rotDeg: turn, scale: S(0.8f), startTime: F(10), speed: 0);
            ScaleAbs(ef_convergence_0 + i, S(0.005f), F(frames), curve);
            PutBehind(2, ef_convergence_0 + i);
            yield return WaitFrame(pause);
        }

        PlaySE(3003);
        SetEffectColorA(ef_ball_charge_0, 0, F(20));
        CreateParticle(par_fire_0, oth_charge_center, "ch5004/ch5004_2_fire", isParent: true);
        PutBehind(2, par_fire_0);
    }

    /// <summary>
    /// Two copies of one burst lie over each other, one of them turned by 45 degrees, and both
    /// enter at frame 30, past their slow beginning at speed 0.4.
    /// </summary>
    void LargeExplosion()
    {
        PlaySE(3021);
        PlaySE(3008);
        FadeFlash(glare, F(1), F(1), F(1));
        CreateEffect(ef_explosion_0, target, "E002_0005", V(0, 1, 0), V(0, 0, 45), startTime: F(30), speed: 0.4f, isBillboard: true);
        CreateEffect(ef_explosion_1, target, "E002_0005", V(0, 1, 0), startTime: F(30), speed: 0.4f, isBillboard: true);
        CreateEffect(ef_explosion_impact_0, target, "E013_0004", V(0, 1, 0), V(90, 0, 0), startTime: F(10), speed: 2, isBillboard: true);
    }
}
