/*
 * Plays a lance charge: the targets are lined up on an endless street, run through, carried along,
 * and flung off when the attacker brakes. Action runs the stages in order, and each builds on what
 * the last one left behind. LineUp works behind a closed curtain that WarmUp opens. Impale hangs
 * the target group on the weapon anchor. During Run and Brake the attacker stays where he is and
 * the street moves under him, and Fling restores the real scene behind a glare before DropTargets
 * lets the targets fall.
 */
namespace Productions;

/// <summary>His horse has retired, so he charges on foot. Whoever is in the way comes along on his lance until he brakes; they don't. The horse gives marks.</summary>
public class ch6013_command2 : CommandProduction
{
    /// <summary>
    /// Trails is tied to the rhythm in BreakGround. An ID is used again after 10 x 2 = 20 frames,
    /// longer than the F(18) a crack lasts; with fewer than nine trails, cracks would be replaced
    /// while still on show.
    /// </summary>
    const int Trails = 10, Pieces = 9, PieceLength = 22;

    /// <summary>
    /// Several IDs are the start of a range: the cracks take EFFECT + 60 to + 69, those of the
    /// braking + 80 to + 84, and the street + 90 to + 98. Raising Trails, Pieces or a loop count
    /// must not run into the next range.
    /// </summary>
    readonly ObjectListID ef_focus_0 = EFFECT, ef_stab_sonic_0 = EFFECT + 1, ef_stab_hit_0 = EFFECT + 10, ef_spear_aura_0 = EFFECT + 12,
        ef_beam_0 = EFFECT + 14, ef_beam_impact_0 = EFFECT + 16, ef_beam_vortex_0 = EFFECT + 17, ef_line_0 = EFFECT + 24, ef_horse_0 = EFFECT + 25, ef_fall_hit_0 = EFFECT + 50,
        ef_ground_break_0 = EFFECT + 60, ef_ground_break_brake_0 = EFFECT + 80, ef_ground_0 = EFFECT + 90, par_smoke_0 = PARTICLE,
        oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 2, oth_weapon_follower = OTHER + 3, oth_ground_group = OTHER + 4;

    protected override void Preparation_Se() => LoadSE(30, 1002, 1009, 1010, 1030, 2002, 2020, 3014, 6008, 7010, 9004, 9013);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0007", "E013_0003", "E012_0012", "E014_0015", "E014_0002", "E005_0002", "E013_0004", "E061_0002", "E051_0007", "E051_0009", "E091_0054");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_enemy_group, attacker);
        PutAnchorOn(oth_weapon_follower, attacker, V(0, 0.6f, 0));
        PutAnchor(oth_ground_group, attacker);
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 7, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(10);

        FadeStart(clear, curtain, F(15));
        yield return WaitFrame(15);

        LineUp();
        yield return WaitFrame(5);

        yield return WarmUp();

        yield return Impale();

        yield return Run();

        yield return Brake();

        yield return Fling();

        yield return DropTargets(ef_fall_hit_0);
        yield return WaitFrame(30);

        yield return Finish();
    }

    /// <summary>A street without end, and all of them in a row on it.</summary>
    void LineUp()
    {
        var row = PresentTargets().ToArray();
        // The group moves further off the longer the row is, so the nearest target is always four
        // tiles from him. With three targets the group is at -6 tiles and they stand at -6, -5 and
        // -4.
        MoveToRelativePos(oth_enemy_group, attacker, V(-(3 + row.Length) * TILE_SPACE, 0, 0));
        // Parenting comes first because the positions below count from the group.
        SetParentTargetAll(oth_enemy_group);
        for (var n = 0; n < row.Length; n++)
            SetPosition(target + row[n], V(n * TILE_SPACE, 0, 0));
        ToDifferentDimension(attacker, oth_enemy_group);
        // Centres lie 22 apart, from 7 down to -169, which is enough street for the whole run.
        // Turned by 90 degrees, the z scale runs along the street, and its changing sign mirrors
        // every second piece so that equal ends meet.
        for (var i = 0; i < Pieces; i++)
            CreateEffect(ef_ground_0 + i, oth_ground_group, "E051_0009", V(7 - PieceLength * i, 0, 0), V(0, 90, 0), V(4, 2, i % 2 == 0 ? 11 : -11), speed: 0,
                isParent: true);
        CameraSetRotatePivot(V(25, 0, 0));
    }

    IEnumerator WarmUp()
    {
        FadeStartFromCurrent(clear, F(6));
        CreateEffect(ef_focus_0, attacker, "E062_0007", V(0, 1, 0), scale: V(0.4f, 0.6f, 1), startColor: elementColor.WithAlpha(0.4f), loop: true, isBillboard: true);
        for (var i = 0; i < 3; i++)
        {
            PlaySE(30, 0.5f, 1.4f);
            PlaySkelAnime(attacker, "base-jump", speed: 2.5f, mixDuration: F(3));
            yield return WaitFrame(22);
        }
        DestroyObject(ef_focus_0);
        PlaySE(2020);
        PlaySkelAnime(attacker, "attack-unique20", speed: 1.5f, mixDuration: F(5));
        CameraMovePivotAndCamera(V(-1.5f, 0, 0), F(40), UpToDown);
        yield return WaitFrame(40);
    }

    /// <summary>He is there before anybody sees him go; time waits with everybody on the lance.</summary>
    IEnumerator Impale()
    {
        var row = PresentTargets().ToArray();
        PlaySE(9013);
        PlaySkelAnime(attacker, "base-run", loop: true, speed: 2);
        // Pushes the row together from one tile between targets to 0.35. The third one goes from 2
        // tiles to 2 - 1.3 = 0.7.
        for (var n = 0; n < row.Length; n++)
            Move(target + row[n], V(-0.65f * n * TILE_SPACE, 0, 0), F(3), Up200);
        FadeFlash(elementColor with { A = 0.5f }, F(1), F(1), F(3));
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0.2f * row.Length + 0.3f, 0.5f, 0), F(2));
        CameraSetDistance(6, F(2));
        // The distance grows with the row, so that he stops just behind the last target: 0.37 x 3
        // + 0.5 = 1.61 for three.
        MoveToRelativePos(attacker, oth_enemy_group, V(0.37f * row.Length + 0.5f, 0, 0.05f), F(2));
        yield return WaitFrame(2);

        // Only now, with him in place, is the group tied to the weapon. Tied earlier, it would be
        // dragged along by his own dash.
        SetParent(oth_enemy_group, oth_weapon_follower);
        BlowTargetAll();
        PlaySE(2002);
        PlaySE(1002);
        ShowDamageTargetAll(30);
        CameraShake(0, 0.1f, F(60), F(2), ShakeLimitedDown);
        for (var i = 0; i < 3; i++)
            CreateEffect(ef_stab_sonic_0 + i, attacker, "E013_0003", V(0.8f * i - 1, 0.6f, 0), V(0, 0, -90), S(0.6f), startTime: F(5));
        CreateEffect(ef_stab_hit_0, attacker, "E012_0012", V(-0.8f, 0.6f, 0), scale: S(0.8f), startTime: F(5), speed: 4, isBillboard: true);
        CreateEffect(ef_spear_aura_0, oth_weapon_follower, "E014_0015", V(0.2f, 0, 0), scale: S(0.6f), speed: 3, loop: true, isParent: true);
        SetTimeScale(0.1f);
        // The wait is unscaled because time runs at a tenth here; a scaled one would last about
        // ten times as long. The time scale must be back at 1 before Run starts.
        yield return WaitFrame(40, unscale: true);

        SetTimeScale(1);
    }

    /// <summary>The street flies past below them.</summary>
    IEnumerator Run()
    {
        PlaySE(6008);
        SetVolumeSEFade(PlaySE(3014, 0.7f), 0, F(110));
        // The street moves one unit per frame. Run lasts only 100 frames, so it is still at full
        // speed when Brake begins.
        Move(oth_ground_group, V(150, 0, 0), F(150));
        CreateEffect(ef_line_0, attacker, "E061_0002", V(0, 4.5f, 8), scale: V(-3.5f, 2, 1), speed: 4, loop: true);
        CameraSetRotatePivot(V(12, 25, 0), F(100), UpToDown);
        CameraSetDistance(7.5f, F(100), UpToDown);
        CameraShake(0, 0.05f, F(110), F(2), NO_CURVE);
        // BreakGround never ends by itself and runs beside the loop below, which only keeps time
        // and sound. It has to be stopped here, or cracks would go on appearing during the
        // braking.
        var trail = StartSubCoroutine(BreakGround());
        for (var i = 0; i < 10; i++)
        {
            PlaySE(1009, 0.4f, 1.2f);
            yield return WaitFrame(10);
        }
        StopSubCoroutine(trail);
    }

    IEnumerator BreakGround()
    {
        for (var i = 0; ; i = (i + 1) % Trails)
        {
            CreateEffect(ef_ground_break_0 + i, attacker, "E051_0007", V(0.7f, 0, 0), scale: V(0.9f, 0.4f, 0.4f), duration: F(18), startTime: F(5));
            // 18 units over F(18) is the pace of the street, so the cracks seem fixed to it.
            Move(ef_ground_break_0 + i, V(18, 0, 0), F(18));
            yield return WaitFrame(2);
        }
    }

    IEnumerator Brake()
    {
        PlaySE(9004);
        SetEffectColorA(ef_spear_aura_0, 0, F(10));
        SetEffectColorA(ef_line_0, 0, F(30));
        Move(oth_ground_group, V(6, 0, 0), F(50), Down40);
        CreateEffect(ef_horse_0, attacker, "E091_0054", V(-7.3f, 1.1f, 1.4f), scale: Readable(0.5f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_horse_0, -2);
        // Same distance, time and curve as the street, so the horse seems to stand at the roadside
        // while he slides up to it.
        Move(ef_horse_0, V(6, 0, 0), F(50), Down40);
        CameraSetRotatePivot(V(15, 0, 0), F(50), Down30);
        PlaySkelAnime(attacker, "attack-unique31", speed: 0.5f, mixDuration: F(3));
        CreateParticle(par_smoke_0, attacker, "common_brake_smoke", isParent: true);
        // Crack i starts 10 x i frames in and moves for F(50 - 10 x i), so all five come to rest
        // together with the street: the first covers 5 units, the last 1.
        for (var i = 0; i < 5; i++)
        {
            CreateEffect(ef_ground_break_brake_0 + i, attacker, "E051_0007", V(0.7f, 0, 0), scale: V(0.9f, 0.4f, 0.4f), startTime: F(5), speed: 0.5f);
            Move(ef_ground_break_brake_0 + i, V(5 - i, 0, 0), F(50 - 10 * i), Down40);
            yield return WaitFrame(10);
        }
        EndEmission(par_smoke_0);
    }

    /// <summary>One more thrust, and they travel on without him.</summary>
    IEnumerator Fling()
    {
        PlaySE(7010);
        PlaySE(1010);
        PlaySE(1030);
        PlaySkelAnime(attacker, "attack-unique32", startTime: F(20), mixDuration: F(1));
        CameraMovePivotAndCamera(V(-1, 1.5f, 0), F(4));
        CameraSetDistance(10, F(4));
        CameraShake(0, 0.3f, F(40), F(2), ShakeLimitedDown);
        CreateEffect(ef_beam_0, attacker, "E014_0002", V(-0.8f, 0.7f, 0), V(0, 0, 55), V(0.7f, 2, 0.7f), startTime: F(5));
        CreateEffect(ef_beam_impact_0, attacker, "E013_0004", V(-0.8f, 0.7f, 0), V(0, 0, 55), S(0.5f), startTime: F(5));
        CreateEffect(ef_beam_vortex_0, attacker, "E005_0002", V(-1.5f, 1.2f, 0), V(0, 0, 55), V(0.7f, 0.7f, 0.7f), startTime: F(20), speed: 2);
        Dye(ef_beam_vortex_0);
        // The group is still a child of the weapon anchor, and this move carries all targets off
        // it together.
        Move(oth_enemy_group, V(-14, 10, 0), F(30), Up10);
        yield return WaitFrame(30);

        FadeStart(noGlare, glare, F(12));
        yield return WaitFrame(14);

        // The glare has fully covered the picture by now. This clears the street, the horse and
        // all other effects at once, and then the targets are released and put 10 units above
        // their default places for the fall.
        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 10, 0), isDefaultPos: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        PlaySkelAnime(attacker, "emo-pride", loop: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f, 0.5f, 0));
        CameraSetRotatePivot(V(45, 0, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(20);
    }
}
