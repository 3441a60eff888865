/*
 * Plays one of two halves of the same attack, chosen by isPreparing: LightFires sets eight fires
 * in a ring round the attacker, Burn sends nine through a gate and down on the targets. Action
 * first places the anchors, then waits for the chosen half and brings the attacker back. Burn runs
 * five phases strictly one after the other, and they hand state on through shared object ids, the
 * attacker's transparency and the targets' parent. A fire, its wind and its explosion are found by
 * adding its index to the first id of their block.
 */
namespace Productions;

/// <summary>Eight fires are lit, and then it is a turn until the ninth. With all nine, a thousand years of night come down in flames.</summary>
public class ch6015_command4 : FoxFire
{
    /// <summary>
    /// Last serves twice: as the index of the ninth fire, and as the count of the eight before it,
    /// so a loop up to Last leaves the ninth out.
    /// </summary>
    const int Fires = 9, Last = Fires - 1;

    /// <summary>
    /// Ids that are used with an index head a block: fires take PARTICLE + 0 to 8, winds 10 to 18,
    /// explosions 20 to 27, tails 40 to 48. More than ten fires would run into the winds.
    /// </summary>
    readonly ObjectListID ef_aura_0 = EFFECT, ef_aura_1 = EFFECT + 1, ef_aura_2 = EFFECT + 2, ef_aura_impact_0 = EFFECT + 3, ef_jump_0 = EFFECT + 4,
        ef_magic_circle_0 = EFFECT + 6, ef_magic_circle_1 = EFFECT + 7, ef_splash_0 = EFFECT + 8, ef_flash_0 = EFFECT + 13, ef_ground_0 = EFFECT + 99,
        par_fire_0 = PARTICLE, par_wind_0 = PARTICLE + 10, par_explosion_0 = PARTICLE + 20, par_diffusion_0 = PARTICLE + 30, par_dust_0 = PARTICLE + 33,
        par_dust_wind_0 = PARTICLE + 34, par_tail_0 = PARTICLE + 40, oth_fire_rot = OTHER + 2, oth_enemy_group = OTHER + 4,
        oth_tail_group = OTHER + 5, oth_fire_pos_0 = OTHER + 10;

    protected override void Preparation_Se() => LoadSE(1004, 1010, 3001, 3002, 3003, 3005, 3007, 6008, 7004, 7007, 7015, 7021, 7025, 9002, 9044);

    protected override IEnumerator Action()
    {
        var load = isPreparing
            ? Preload("E005_0002", "E005_0015")
            : Preload("E051_0024", "E011_0005", "E013_0001", "E021_0008", "E013_0004", "E015_0023", "E012_0017", "E022_0005");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorOn(oth_fire_rot, attacker, V(0, 1, 0));
        PutAnchorAmongTargets(oth_enemy_group);
        PutAnchor(oth_tail_group, oth_target_center);
        for (var i = 0; i < Fires; i++)
        {
            PutAnchorOn(oth_fire_pos_0 + i, oth_fire_rot, name: "oth_fire_pos");
            // Whole-number division, exact for nine: 40 degrees apart, from 0 to 320. A count that
            // does not divide 360 would leave one gap wider. LightFires puts nothing at 320, which
            // leaves the ninth place open.
            SetRotate(oth_fire_pos_0 + i, V(0, 360 / Fires * i, 0));
        }
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 7, F(28), Down30);
        yield return WaitFrame(14);

        yield return StartSubCoroutine(isPreparing ? LightFires() : Burn());

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), Down50, isDefaultPos: true);
        yield return Finish();
    }

    /// <summary>The turn before: one after the other they stand around her, close in, and rise to wait.</summary>
    IEnumerator LightFires()
    {
        PlaySE(7007, 0.7f);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        CameraMovePivotAndCamera(V(0, 1.5f, 0), F(30), Down20);
        Move(attacker, V(0, 1.5f, 0), F(30), Down30);
        yield return WaitFrame(20);

        for (var i = 0; i < Last; i++)
        {
            PlaySE(3001, 0.6f, 0.8f + 0.07f * i);
            CreateParticle(par_fire_0 + i, oth_fire_pos_0 + i, $"ch6015/ch6015_3_fire_{hueName}", V(-1.5f, 0, 0), isParent: true);
            yield return WaitFrame(7);
        }
        yield return WaitFrame(30);

        PlaySE(7015);
        CameraSetDistance(5, F(60), Up50);
        RotateAdd(oth_fire_rot, V(0, 720, 0), F(80), Up50);
        // The fires begin 1.5 from the centre, and this leaves them 0.25 from it. The later push
        // of 3 carries them through the centre to 2.75 on the far side.
        for (var i = 0; i < Last; i++)
            Move(par_fire_0 + i, V(1.25f, 0, 0), F(60), Up50);
        yield return WaitFrame(60);

        PlaySE(7025);
        PlaySE(6008);
        CameraShake(0, 0.4f, F(40), F(1), ShakeLimitedDown);
        CameraSetDistance(9, F(5), Down50);
        CameraMovePivotAndCamera(V(0, 1, 0), F(10), Down30);
        // Let go of the attacker first, so that the ring climbs by itself and does not come down
        // with her when Action moves her back.
        RemoveParent(oth_fire_rot);
        Move(oth_fire_rot, V(0, 20, 0), F(20), Up10);
        for (var i = 0; i < Last; i++)
            Move(par_fire_0 + i, V(3, 0, 0), F(10), Down50);
        CreateEffect(ef_aura_0, attacker, "E005_0002", scale: V(0.5f, 0.3f, 0.5f), speed: 2);
        ScaleMul(ef_aura_0, S(2), F(30));
        CreateEffect(ef_aura_1, attacker, "E005_0015", V(0, 0.6f, 0), scale: S(1.2f), speed: 1.5f);
        Dye(ef_aura_0, ef_aura_1);
        yield return WaitFrame(60);
    }

    /// <summary>
    /// Each phase is waited for to its end, because the next builds on what it leaves: RiseToSky
    /// takes attacker and targets out of the world, FallOnTargets hides her, and WakeUp undoes
    /// both.
    /// </summary>
    IEnumerator Burn()
    {
        yield return RiseToSky();

        yield return OpenGate();

        yield return FallOnTargets();

        yield return SpreadTails();

        yield return WakeUp();
    }

    IEnumerator RiseToSky()
    {
        yield return LeapAway(ef_jump_0, V(0, 20, 0));

        // The targets are gathered under one parent so that a single call can take them along with
        // the attacker. WakeUp goes back in reverse, world first and parent after.
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group);
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", scale: S(0.75f), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -810);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, -2.5f, 0));
        PlaySkelAnime(attacker, "base-idling-magic", loop: true);
        yield return WaitFrame(0);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(30), Down30);
        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(20);
    }

    /// <summary>High up a gate opens, and the nine go through it one after the other.</summary>
    IEnumerator OpenGate()
    {
        PlaySE(7007);
        PlaySkelAnime(attacker, "base-alert", loop: true, speed: 0.5f, mixDuration: F(20));
        CameraSetDistance(4, F(20), Up50);
        yield return WaitFrame(20);

        PlaySE(7025);
        PlaySE(7015);
        CameraShake(0, 0.3f, F(50), F(1), ShakeLimitedDown);
        CameraSetDistance(20, F(5), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, -2, 0), F(5), Down30);
        CameraSetRotatePivot(V(20, 0, 0), F(5), Down30);
        FadeFlash(elementColor with { A = 0.5f }, F(2), F(2), F(4));
        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        CreateEffect(ef_magic_circle_0, attacker, "E015_0023", V(0, -1, -5), V(90, 0, 0), speed: 0.5f, loop: true);
        ScaleAbs(ef_magic_circle_0, S(5), F(20), Down30);
        CreateEffect(ef_magic_circle_1, attacker, "E015_0023", V(0, -1, -5), V(90, 0, 0), speed: 0.5f, loop: true);
        ScaleAbs(ef_magic_circle_1, S(7), F(20), Down30);
        SetEffectColorA(ef_magic_circle_1, 0, F(30));
        CreateEffect(ef_aura_impact_0, attacker, "E013_0004", V(0, 0.6f, 0), V(-90, 0, 0), S(0.75f), speed: 2, isBillboard: true);
        CreateEffect(ef_aura_2, attacker, "E021_0008", V(0, 0.9f, 0), startTime: F(20), speed: 0, isBillboard: true, isParent: true);
        SetEffectZOffset(ef_aura_2, -1);
        CreateEffect(ef_splash_0, attacker, "E012_0017", V(0, 0.6f, 0), V(0, 0, Between(0, 360)), S(1.5f), elementColor, isBillboard: true);
        Dye(ef_aura_2);
        CreateParticle(par_diffusion_0, attacker, $"ch6015/ch6015_2_diffusion_{hueName}", V(0, 0.9f, 0), scale: S(2), isParent: true);
        CreateParticle(par_dust_wind_0, attacker, $"ch6015/ch6015_2_dust_wind_{hueName}", V(0, -5, 0), scale: S(3));
        yield return WaitFrame(50);

        RemoveParent(oth_fire_rot);
        // The ring stands 12 above her and the circles 1 below, both at z -5, so the first fall of
        // 13 in PassGate ends just in the gate.
        MoveToRelativePos(oth_fire_rot, attacker, V(0, 12, -5));
        ScaleAbs(oth_fire_rot, S(1));
        for (var i = 0; i < Fires; i++)
        {
            StartSubCoroutine(PassGate(i));
            // A passage takes 20 frames and the next fire starts after 5, so several are on their
            // way at once. After the eighth the wait is 25, and the ninth goes alone.
            yield return WaitFrame(i == Last - 1 ? 25 : 5);
        }
        yield return WaitFrame(8);

        CameraMovePivotAndCamera(V(0, -4, 0), F(18), Up50);
        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(18);
    }

    IEnumerator PassGate(int index)
    {
        var fire = par_fire_0 + index;
        CreateParticle(fire, oth_fire_pos_0 + index, $"ch6015/ch6015_3_fire_{hueName}_2", V(-2.5f, 0, 0), scale: S(2), isParent: true);
        Move(fire, V(0, -13, 0), F(10));
        yield return WaitFrame(10);

        PlaySE(3001, 0.7f, index == Last ? 0.6f : 0.9f + 0.07f * index);
        PlaySE(7021, 0.4f);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        // Each passage starts the circle's pulse again from size 5 and full colour. At 5 frames
        // apart the 20-frame fade is cut short; only after the eighth and the ninth does it run
        // out.
        ScaleAbs(ef_magic_circle_1, S(5));
        SetEffectColorA(ef_magic_circle_1, 1);
        ScaleAbs(fire, S(5));
        Move(fire, V(0, -20, 0), F(10));
        CreateParticle(par_wind_0 + index, fire, "ch6015/ch6015_3_fire_wind", scale: S(0.2f), isParent: true);
        yield return WaitFrame(0);

        ScaleAbs(ef_magic_circle_1, S(7.5f), F(20));
        SetEffectColorA(ef_magic_circle_1, 0, F(20));
        yield return WaitFrame(10);

        // FallDown makes its fires under the same ids. The ninth is gone 20 frames after its
        // start, and OpenGate lasts 31 from there, so the two do not meet.
        DestroyObject(fire);
    }

    /// <summary>Below, eight of them strike around, and the ninth takes its time.</summary>
    IEnumerator FallOnTargets()
    {
        foreach (var effect in new[] { ef_aura_2, ef_magic_circle_0, ef_magic_circle_1, par_dust_wind_0 })
            DestroyObject(effect);
        SetSkelColorA(attacker, 0);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 2.5f, 0));
        CameraSetDistance(9.5f);
        MoveToRelativePos(oth_fire_rot, oth_target_center, V(0, 10, 0));
        yield return WaitFrame(5);

        FadeStartFromCurrent(clear, F(10));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(20), Down30);
        yield return WaitFrame(16);

        // One full round in 120 frames. From here to the ninth's landing it is 4, 8 times 8, 46
        // and 5, together 119, so a change to one wait shifts the landing against the camera.
        CameraRotatePivot(V(0, -360, 0), F(120), UpToDown);
        yield return WaitFrame(4);

        for (var i = 0; i < Last; i++)
        {
            StartSubCoroutine(FallDown(i));
            yield return WaitFrame(8);
        }
        yield return WaitFrame(46);

        yield return FallDown(Last);
    }

    /// <summary>
    /// A fall lasts 5 frames and one starts every 8, so each has struck before the next appears.
    /// The ring hangs 10 above the targets' centre, which is just the depth of the fall.
    /// </summary>
    IEnumerator FallDown(int index)
    {
        var fire = par_fire_0 + index;
        CreateParticle(fire, oth_fire_pos_0 + index, $"ch6015/ch6015_3_fire_{hueName}_2", V(index == Last ? 0 : -2, 0, 0), scale: S(index == Last ? 3 : 1.3f),
            isParent: true);
        CreateParticle(par_wind_0 + index, fire, "ch6015/ch6015_3_fire_wind", scale: S(0.2f), isParent: true);
        Move(fire, V(0, -10, 0), F(5));
        yield return WaitFrame(5);

        EndEmission(fire);
        EndEmission(par_wind_0 + index);
        // The ninth stops here without explosion or strike; SpreadTails, which follows at once,
        // shows its impact.
        if (index == Last)
            yield break;

        PlaySE(3002, 0.7f, 0.9f + 0.05f * index);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CreateParticle(par_explosion_0 + index, fire, $"ch6015/ch6015_3_explosion_{hueName}", scale: S(0.3f));
        StrikeInTurn(index, Last, percent: 80);
        foreach (var struck in StruckBy(index, Last))
            SetSkelColor(target + struck, C(0.25f, 0.25f, 0.25f), F(5));
    }

    /// <summary>Where the ninth has fallen, nine tails stand up and sway, as high as the sky.</summary>
    IEnumerator SpreadTails()
    {
        PlaySE(3007);
        PlaySE(3003);
        PlaySE(9002);
        BlowTargetAll();
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        CreateEffect(ef_flash_0, oth_target_center, "E022_0005", startTime: F(150), speed: 0, isBillboard: true);
        SetEffectSortingOrder(ef_flash_0, 1);
        SetEffectZOffset(ef_flash_0, 2);
        ScaleAbs(ef_flash_0, S(8), F(10));
        SetEffectColorA(ef_flash_0, 0, F(40));
        Dye(ef_flash_0);
        FadeFlash(elementColor with { A = 0.6f }, F(4), F(4), F(20));
        // Starts at -10 so that the swings of 20 run between -10 and 10, even on both sides. The
        // tails themselves fan out from -80 to 80, 20 degrees apart, with the fifth in the middle.
        SetRotate(oth_tail_group, V(0, 0, -10));
        for (var i = 0; i < Fires; i++)
            CreateParticle(par_tail_0 + i, oth_tail_group, $"ch6015/ch6015_3_tail_{hueName}", rotDeg: V(0, 0, 20 * i - 80), isParent: true);
        // Started without waiting, since SwayTails has no end and would hold this phase for good.
        StartSubCoroutine(SwayTails());
        yield return WaitFrame(10);

        PaintSky(0.3f);
        CameraShake(0, 0.5f, F(140), F(1), ShakeLimitedUp);
        CameraSetDistance(40, F(8), Down30);
        CameraSetRotatePivot(V(15, 0, 0), F(8), Down30);
        CameraMovePivotAndCamera(V(0, 7, 0), F(120), Down30);
        yield return WaitFrame(75);

        FadeStart(noGlare, glare, F(18));
        yield return WaitFrame(20);
    }

    IEnumerator SwayTails()
    {
        for (var swing = 20; ; swing = -swing)
        {
            RotateAdd(oth_tail_group, V(0, 0, swing), F(60), UpToDown);
            yield return WaitFrame(60);
        }
    }

    IEnumerator WakeUp()
    {
        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), isDefaultPos: true);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        SetSkelColorA(attacker, 1);
        LookAt(oth_target_center, 45, 9);
        yield return LetDustSettle(par_dust_0);
    }
}

/// <summary>
/// Adds nothing of its own, so a change to ch6015_command4 reaches this class and the next as well.
/// </summary>
public class ch6015_command5 : ch6015_command4;

public class ch6015_command6 : ch6015_command4;
