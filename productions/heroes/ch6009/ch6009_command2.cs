/*
 * Shows a parade twice: first setting out in a separate scene, then passing over the targets while
 * they are hit. Action waits for SwingOff, Gather and SwingHome in turn, and only Parade runs
 * beside the rest, started once by Gather and once by Action. Both runs use the same effect ids,
 * so Gather stops its parade and deletes the effects before the second begins. The change of scene
 * happens behind a closed curtain: SwingOff closes it, Gather opens and closes it again, and
 * Action opens it for good.
 */
namespace Productions;

/// <summary>The grand parade of the whole company passes over everybody. He is the whole company.</summary>
public class ch6009_command2 : CommandProduction
{
    /// <summary>
    /// Frames is the time one marcher needs for the whole Way, 30 units in 120 frames or 0.25 a
    /// frame on average. It is also the lifetime of the groups' effects, so they end when their
    /// road does.
    /// </summary>
    const int Hits = 10, Groups = 6, Frames = 120;

    static readonly Vector3 Way = V(-30, 0, 0);

    /// <summary>
    /// The distances between the bases are limits: six groups of two fill EFFECT + 1 to + 12, the
    /// balls + 20 to + 23, the umbrellas + 25 to + 27 and the ten hits + 31 to + 40. More groups or
    /// hits need these checked first.
    /// </summary>
    readonly ObjectListID ef_swing_0 = EFFECT, ef_member_0 = EFFECT + 1, ef_ball_0 = EFFECT + 20, ef_umbrella_0 = EFFECT + 25, ef_ground_0 = EFFECT + 30,
        ef_hit_0 = EFFECT + 31, ef_smoke_0 = EFFECT + 50, ef_light_0 = EFFECT + 51, ef_line_0 = EFFECT + 52, par_smoke_0 = PARTICLE, par_confetti_0 = PARTICLE + 40,
        oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(27, 28, 1001, 1009, 1027, 1031, 1033, 5013, 6002, 6010, 9002);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0015", "E091_0018_01", "E091_0018_02", "E051_0020", "E091_0017", "E051_0009", "E061_0002", "E012_0010", "E041_0003", "E032_0004");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(-0.5f, 0.5f, 0), 25, 8, F(24), Down30);
        yield return WaitFrame(12);

        yield return SwingOff();

        yield return Gather();

        FadeStartFromCurrent(clear, F(5));
        CameraShake(0, 0.1f, F(12), F(2), ShakeLimitedUp);
        PlaySE(9002, 0.7f, 0.8f);
        StartSubCoroutine(Parade());
        CreateParticle(par_confetti_0, oth_target_center, "ch6009/ch6009_2_confetti", V(0, 3.5f, 0));
        CameraShake(0, 0.1f, F(180), F(2), ShakeLimitedDown);
        PlaySERepeat(1009, 12, F(12), 0.5f, 1.6f);
        // He starts 7 units off. At an even pace 25 frames bring him 6.25 nearer, so the first hit
        // falls when he is about over the middle.
        yield return WaitFrame(25);

        for (var i = 0; i < Hits; i++)
        {
            Trample(i);
            yield return WaitFrame(12);
        }
        EndEmission(par_confetti_0);
        ReturnBlowTargetAll();
        yield return WaitFrame(20);

        yield return SwingHome();

        yield return Finish();
    }

    /// <summary>A trapeze comes out of nowhere and takes him along.</summary>
    IEnumerator SwingOff()
    {
        PlaySE(27, pitch: 1.5f);
        PlaySkelAnime(attacker, "attack-unique30");
        Move(attacker, V(0, 1.5f, 0), F(30), Down10, isJump: true, jumpHeight: 1);
        CreateEffect(ef_swing_0, attacker, "E091_0015", V(0, 10, 0), V(45, 65, 0), loop: true);
        yield return WaitFrame(15);

        // From 45 degrees to -45 in 30 frames. He takes hold after 15, halfway through the swing
        // and at the end of his own 30-frame jump.
        RotateAdd(ef_swing_0, V(-90, 0, 0), F(30));
        PlaySE(6002, 0.3f, 1.5f);
        yield return WaitFrame(15);

        PlaySE(1001, 0.3f, 1.25f);
        SetParent(attacker, ef_swing_0);
        // Counted from the swing, whose child he now is: he hangs 8.5 below its pivot.
        SetPosition(attacker, V(0, -8.5f, 0));
        yield return WaitFrame(8);

        FadeStart(clear, curtain, F(12));
        // Let go while the curtain is closing, and set upright, because the swing had tilted him.
        RemoveParent(attacker);
        RotateAbs(attacker, V(0, 0, 0));
        yield return WaitFrame(12);
    }

    /// <summary>Somewhere in a street they set out: he on his ball, and he, and he.</summary>
    IEnumerator Gather()
    {
        ToDifferentDimension(attacker);
        CreateEffect(ef_ground_0, oth_target_center, "E051_0009", scale: V(100, 2, 5), speed: 0);
        CreateEffect(ef_line_0, oth_target_center, "E061_0002", V(0, 4.5f, 8), scale: V(-1.5f, 1, 1), startColor: C(1, 1, 1, 0.4f), speed: 4, loop: true);
        CreateParticle(par_confetti_0, oth_target_center, "ch6009/ch6009_2_confetti", V(-7, 4, 0));
        PaintSky(0.8f);
        CameraSetRotatePivot(V(10, 35, 0));
        CameraSetDistance(8);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(-2, 1.5f, 0));
        FadeStartFromCurrent(clear, F(10));
        // Kept in a variable so that it can be stopped. It runs on its own while the camera is
        // worked here.
        var parade = StartSubCoroutine(Parade());
        CameraShake(0, 0.05f, F(145), F(2), NO_CURVE);
        PlaySERepeat(1009, 11, F(12), 0.5f, 1.6f);
        PlaySE(9002, 0.7f, 0.8f);
        yield return WaitFrame(20);

        // The camera lets him ride for 20 frames, follows him for 50 and then stands still while
        // the others go by.
        CameraMoveLockOnTarget(attacker, 0.15f);
        yield return WaitFrame(50);

        CameraMoveUnLockTarget();
        yield return WaitFrame(60);

        FadeStart(clear, curtain, F(15));
        // Stopped before the effects are deleted, so that no further group can be created after
        // the clearing.
        StopSubCoroutine(parade);
        yield return WaitFrame(15);

        // The curtain is shut by now, so the clearing, the return to the first scene and the
        // camera reset are not seen. The anchor is still used afterwards.
        DeleteAllEffects();
        ToOriginalWorld(attacker);
        CameraRotateReset();
        yield return WaitFrame(0);

        LookAt(oth_target_center, 25, 8);
    }

    IEnumerator Parade()
    {
        CreateEffect(ef_ball_0, oth_target_center, "E091_0017", V(7, 0.8f, 0), loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_ball_0, 1);
        // He is placed on the ball but not tied to it. They stay together only because both get
        // the same Way in the same time.
        MoveToRelativePos(attacker, ef_ball_0, V(0, 0.5f, 0.1f));
        PlaySkelAnime(attacker, "base-run", loop: true, speed: 5);
        yield return WaitFrame(0);

        Move(attacker, Way, F(Frames));
        Move(ef_ball_0, Way, F(Frames));
        for (var i = 0; i < Groups; i++)
        {
            SendGroup(i);
            // Six groups at 20 frames apart: the last sets out after about 100 frames and needs
            // 120 more to pass.
            yield return WaitFrame(20);
        }
    }

    /// <summary>Two men to a group; every second group has an umbrella with a ball on it.</summary>
    void SendGroup(int index)
    {
        if (index % 2 == 0)
        {
            // Groups 0, 2 and 4 become 0, 1 and 2 by the integer division. The extra 1 for the
            // ball skips the first ball id, which is his own.
            var (umbrella, ball) = (ef_umbrella_0 + index / 2, ef_ball_0 + 1 + index / 2);
            CreateEffect(umbrella, oth_target_center, "E051_0020", V(10, 0.8f, 1), scale: S(2), duration: F(Frames), loop: true);
            Move(umbrella, Way, F(Frames));
            // A child of the umbrella, so it needs no move of its own. Its place shifts with the
            // group: -0.3, -0.1 and 0.1.
            CreateEffect(ball, umbrella, "E091_0017", V(-0.3f + 0.1f * index, 1.2f, 0), scale: S(-0.25f), duration: F(Frames), loop: true, isBillboard: true,
                isParent: true);
            SetEffectZOffset(ball, 2);
        }
        Send(2 * index, "E091_0018_01", V(10, 1, 0));
        // Even numbers go to the first man and odd ones to the second, 0 to 11 in the end. The
        // second starts 4 units further back and in another row.
        Send(2 * index + 1, "E091_0018_02", V(14, 1, -1.75f));
    }

    void Send(int member, string name, Vector3 from)
    {
        CreateEffect(ef_member_0 + member, oth_target_center, name, from, duration: F(Frames), speed: 2, loop: true, isBillboard: true);
        CreateParticle(par_smoke_0 + member, ef_member_0 + member, "ch6009/ch6009_2_smoke", V(0, -1, 0.5f), isParent: true);
        Move(ef_member_0 + member, Way, F(Frames));
    }

    void Trample(int hit)
    {
        PlaySE(new[] { 1027, 1033, 1031 }[hit % 3], 0.7f);
        // The same hit and the same total go to StruckBy here and to StrikeInTurn below, so change
        // them together.
        foreach (var index in StruckBy(hit, Hits))
        {
            var struck = target + index;
            // 11 frames, one less than the pause between hits, so someone struck twice in a row is
            // down again before the next jump.
            MoveToRelativePos(struck, struck, V(0, 0, 0), F(11), isDefaultPos: true, isJump: true, jumpHeight: Between(0.3f, 0.7f));
            CreateEffect(ef_hit_0 + hit, struck, "E012_0010", V(Between(-0.3f, 0.3f), Between(0.3f, 1), 0), startColor: elementColor, speed: 1.5f,
                isBillboard: true);
            SetEffectZOffset(ef_hit_0 + hit, 3);
        }
        StrikeInTurn(hit, Hits);
    }

    IEnumerator SwingHome()
    {
        CreateEffect(ef_swing_0, oth_target_center, "E091_0015", V(0, 10, 0), V(45, 65, 0), loop: true);
        yield return WaitFrame(0);

        SetParent(attacker, ef_swing_0);
        SetPosition(attacker, V(0, -8.5f, 0));
        RotateAbs(attacker, V(0, 0, 0));
        // Speed 0 freezes him in the hanging pose for as long as he is on the swing.
        PlaySkelAnime(attacker, "attack-unique30", loop: true, startTime: 1, speed: 0);
        yield return WaitFrame(0);

        RotateAdd(ef_swing_0, V(-90, 0, 0), F(40));
        PlaySE(6002, 0.3f, 1.5f);
        // Half of the swing's 40 frames: he lets go midway, just as he took hold midway on the way
        // out.
        yield return WaitFrame(20);

        // Aimed at his default place and not at him, so the camera arrives with him after the same
        // 30 frames.
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(30), isDefaultPos: true);
        RemoveParent(attacker);
        RotateAbs(attacker, V(0, 0, 0), F(30));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), isDefaultPos: true, isJump: true, jumpHeight: 1.5f);
        PlaySE(6010, pitch: 1.25f);
        PlaySkelAnime(attacker, "base-step-in", loop: true, startTime: F(10), speed: 0.2f);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "emo-pride", mixDuration: F(5));
        PlaySE(28, 0.6f);
        PlaySE(5013, pitch: 1.25f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 3);
        CreateEffect(ef_light_0, attacker, "E032_0004", V(0, 0.4f, 0), scale: S(0.8f), startColor: C(1, 1, 1, 0.6f), speed: 1.5f, isBillboard: true);
        yield return WaitFrame(25);
    }
}
