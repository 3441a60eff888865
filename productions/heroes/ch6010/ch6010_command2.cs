/*
 * Plays an attack that seizes the targets, carries them into the sky, drops them and brings them
 * down in a whirlwind. Action catches them and then runs TakeOff, LetGo and Land strictly in that
 * order, since each starts from the positions and the scene that the last one left. What they
 * share is the anchor oth_char_control: attacker and targets are made its children before TakeOff,
 * so moving it moves them together, and Land sets them free again. TakeOff swaps the scene for the
 * sky and Land swaps it back, both under a flash that hides the change.
 */
namespace Productions;

/// <summary>The first lesson is taking off. Her pupil is twenty steps up before they hear that there is no second one today.</summary>
public class ch6010_command2 : CommandProduction
{
    readonly ObjectListID ef_catch_0 = EFFECT, ef_wind_0 = EFFECT + 1, ef_wind_1 = EFFECT + 2, ef_tornado_0 = EFFECT + 3,
        ef_rise_0 = EFFECT + 5, ef_impact_0 = EFFECT + 6, ef_impact_1 = EFFECT + 7, ef_impact_2 = EFFECT + 8, ef_impact_3 = EFFECT + 9,
        ef_impact_4 = EFFECT + 10, ef_ground_impact_0 = EFFECT + 11, ef_ground_impact_1 = EFFECT + 12, par_wind_0 = PARTICLE, par_wind_1 = PARTICLE + 1, par_clouds_0 = PARTICLE + 2,
        oth_target_center = OTHER + 1, oth_char_control = OTHER + 2;

    /// <summary>How she flies around whoever falls: the way, how far she leans, and for how long.</summary>
    static readonly (Vector3 Way, float Lean, int Frames)[] Flight =
        [(V(-1, -1, 0), -45, 7), (V(2, 0, 0), 45, 15), (V(-1.5f, 0, 0), -30, 10), (V(0.75f, 0, 0), 30, 10), (V(-0.25f, 0, 0), 0, 5)];

    protected override void Preparation_Se() => LoadSE(1004, 1010, 1012, 1030, 6001, 6002, 6003, 6008, 9009);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0004", "E011_0017", "E005_0003", "E005_0005", "E013_0008", "E012_0003", "E011_0005", "E012_0005", "E051_0006",
            "E013_0004");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_char_control, target);
        yield return load;

        Approach(V(0, 0.5f, 0), 15, 8, F(24), Down30);
        yield return WaitFrame(12);

        PlaySE(9009);
        // The curve is laid out for 40 frames, but the dive at the target begins after 20, when
        // only half of it has been flown.
        MoveB_Sprine(attacker, attacker, V(TILE_SPACE, 0, 0), V(TILE_SPACE, 1.5f, 0), F(40), Down30);
        yield return WaitFrame(20);

        PlaySE(1010);
        PlaySkelAnime(attacker, "attack1", speed: 2.5f, mixDuration: F(2));
        MoveToRelativePos(attacker, target, V(0.2f, 0, 0.3f), F(10), Up30);
        CameraMovePivotAndCameraToRelativePos(target, V(0.2f, 0.5f, 0.2f), F(10), Up30);
        CameraSetDistance(6, F(10), Up30);
        yield return WaitFrame(10);

        // Freezes the pose of the grip: the animation jumps to frame 28 and its speed drops to 0.
        // She keeps it through TakeOff, which starts no animation of its own.
        SetSkelPlayTime(attacker, F(28));
        SetSkelPlaySpeed(attacker, 0);
        PlaySE(1030);
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_catch_0, attacker, "E012_0004", V(0, 0.6f, 0), scale: S(0.5f), speed: 1.5f, isBillboard: true);
        // From here on the anchor carries attacker and targets alike, and a Move on one of them
        // comes on top of the anchor's own. Land has to detach them before it sends them to
        // separate places.
        SetParent(attacker, oth_char_control);
        SetParentTargetAll(oth_char_control);
        BlowTargetAll();
        yield return WaitFrame(10);

        yield return TakeOff();

        yield return LetGo();

        yield return Land();

        ReturnBlowTargetAll();
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        PlaySE(9009, 0.6f);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down50, isDefaultPos: true);
        yield return Finish();
    }

    IEnumerator TakeOff()
    {
        PlaySE(9009);
        PlaySE(6008, pitch: 1.3f);
        // The anchor shoots up 20 units in 10 frames. The camera sets out 5 frames later and needs
        // 15, so it has covered the same 20 units at frame 20, just when the scene is swapped.
        Move(oth_char_control, V(0, 20, 0), F(10), Up100);
        CameraSetRotatePivot(V(0, 0, 0), F(20), Up50);
        yield return WaitFrame(5);

        CreateEffect(ef_rise_0, attacker, "E011_0017", V(-0.2f, -2, 0), V(0, 0, -90), V(1, 0.5f, 1));
        SetEffectColorA(ef_rise_0, 0, F(8));
        CameraMovePivotAndCamera(V(0, 20, 0), F(15), UpToDown);
        // The flash closes in 6 frames and holds for 10, so the swap after the wait of 15 happens
        // while the screen is covered. A shorter hold or a longer wait would let the change be
        // seen.
        FadeFlash(curtain, F(6), F(10), F(8));
        yield return WaitFrame(15);

        ToDifferentDimension(oth_char_control);
        SetBgColor(C(0.2f, 0.42f, 0.78f), C(0.2f, 0.42f, 0.78f), C(0.72f, 0.9f, 0.96f), C(0.72f, 0.9f, 0.96f));
        CreateParticle(par_clouds_0, attacker, "ch5016/morveX3_Cloud", V(0, -3, 7));
        CreateParticle(par_wind_0, attacker, "ch6010/ch6010_2_wind", V(0, 0, 1));
        SetVolumeSEFade(PlaySE(6003), 0, F(80));
        CameraShake(0.0125f, 0.025f, F(70), F(1), NO_CURVE);
        yield return WaitFrame(70);

        EndEmission(par_wind_0);
    }

    /// <summary>She lets go, and flies around whoever falls to see how they are doing.</summary>
    IEnumerator LetGo()
    {
        PlaySkelAnime(attacker, "attack2", startTime: F(23), mixDuration: F(2));
        PlaySE(1012);
        Move(target, V(0, 10, 0), F(10));
        Move(attacker, V(-0.2f, 0, 0), F(20), isJump: true, jumpHeight: 0.5f);
        CameraMovePivotAndCamera(V(-0.2f, 0, 0), F(20));
        CreateEffect(ef_impact_0, attacker, "E013_0008", V(0, 1, 0), speed: 2);
        CreateEffect(ef_impact_1, attacker, "E012_0003", V(0, 1, 0), speed: 2);
        CreateEffect(ef_impact_2, attacker, "E011_0005", V(0, 1, 0), V(0, 0, 90), S(1.5f), speed: 3, isParent: true);
        yield return WaitFrame(20);

        CreateParticle(par_wind_1, attacker, "ch6010/ch6010_2_wind_2", V(0, 0, 1));
        PlaySkelAnime(attacker, "attack-unique30", loop: true, speed: 0);
        // The sideways steps of Flight add up to zero (-1 + 2 - 1.5 + 0.75 - 0.25), so she ends
        // where she began in X and one unit lower. The last lean is 0, which leaves her upright
        // for Land.
        for (var i = 0; i < Flight.Length; i++)
        {
            var (way, lean, frames) = Flight[i];
            PlaySE(6001, 0.5f, 1.2f + 0.1f * i);
            Move(attacker, way, F(frames), i == 0 ? Down30 : Up30);
            RotateAbs(attacker, V(0, 0, lean), F(3));
            // The animation was started at speed 0, so the pose is picked by hand: frame 0 on even
            // legs, frame 5 on odd ones.
            SetSkelPlayTime(attacker, F(i % 2 * 5));
            if (i == Flight.Length - 2)
                Move(target, V(0, -10, 0), F(15));
            // The target's drop begins on the last leg but one and takes 15 frames, exactly the 10
            // + 5 of the last two legs. If those lengths change, the drop must change too, or it
            // won't be over when Land begins.
            yield return WaitFrame(frames);
        }
    }

    /// <summary>A whirlwind takes them down again, her pupil turning in it.</summary>
    IEnumerator Land()
    {
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        SetSkelPlaySpeed(attacker, 1);
        PlaySE(6002);
        PlaySE(1030);
        CreateEffect(ef_impact_3, attacker, "E011_0005", V(0, 1, 0), V(0, 0, 90), S(1.5f), speed: 2, isParent: true);
        CreateEffect(ef_impact_4, attacker, "E012_0005", V(0, 1, 0));
        CreateEffect(ef_wind_0, oth_char_control, "E005_0003", V(0, -1, 0), scale: S(0.8f), speed: 2, loop: true, isParent: true);
        CreateEffect(ef_wind_1, oth_char_control, "E005_0003", startTime: F(20), speed: 2, loop: true, isParent: true);
        CreateEffect(ef_tornado_0, oth_char_control, "E005_0005", V(0, -1, 0), scale: S(2), speed: 0.8f, isParent: true);
        Dye(ef_wind_0, ef_wind_1, ef_tornado_0);
        // Twenty flips of 3 frames each fill 60 frames, and the even number leaves the target
        // facing as it did before.
        for (var i = 0; i < 20; i++)
        {
            FlipObjectX(target);
            yield return WaitFrame(3);
        }
        PlaySE(6008, pitch: 0.8f);
        MoveToRelativePos(oth_char_control, target, V(0, 1, 0), F(10), isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(target, V(0, 1, 0), F(10), isDefaultPos: true);
        // This flash closes in 5 frames, the length of the wait below, so the world is swapped
        // back at the moment of full cover. Anchor and camera are by then halfway through their 10
        // frames and finish in the old scene.
        FadeFlash(curtain, F(5), F(1), F(6));
        yield return WaitFrame(5);

        // Called while attacker and targets are still the anchor's children, so the anchor is the
        // only object that has to be named. They are detached only after the flash has had time to
        // clear.
        ToOriginalWorld(oth_char_control);
        CameraSetRotatePivot(V(15, 0, 0), F(5));
        CameraSetDistance(6, F(5));
        yield return WaitFrame(5);

        RemoveParent(attacker);
        RemoveParentTargetAll();
        RotateAbs(attacker, V(0, 0, 0));
        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(5));
        MoveB_Sprine(attacker, oth_target_center, V(-5, 0.5f, -2), V(5, 3, -4), F(40), DownToUp);
        // Two frames bring the target down to its default position, and the impact follows right
        // after the same two frames.
        MoveToRelativePos(target, target, V(0, 0, 0), F(2), isDefaultPos: true);
        yield return WaitFrame(2);

        PlaySE(1004);
        CameraShake(0, 0.6f, F(30), F(1), ShakeLimitedDown);
        DestroyObject(ef_wind_0);
        DestroyObject(ef_wind_1);
        CreateEffect(ef_ground_impact_0, oth_target_center, "E051_0006", scale: S(0.7f));
        SetEffectColorA(ef_ground_impact_0, 0, F(50));
        CreateEffect(ef_ground_impact_1, oth_target_center, "E013_0004", speed: 2);
        ShowDamageTargetAll(100);
        yield return WaitFrame(40);

        ScaleMul(ef_tornado_0, V(5, 0.5f, 5), F(12));
        SetEffectColorA(ef_tornado_0, 0, F(12));
        // No duration is given, so she is put 10 units above her default position at once; the
        // last move in Action brings her down from there. The 40-frame curve begun earlier is over
        // by now, after waits of 2 and 40 frames.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        yield return WaitFrame(12);
    }
}
