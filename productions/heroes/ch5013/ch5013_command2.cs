/*
 * Plays a long series of blows that ends with a frozen target being shattered. Action goes through
 * blows on the ground, blows in the air, a dive with a beam and, after a glare, the statue in the
 * original world. Strike and FlyAt place the attacker, while Hit draws a blow, counts it in
 * hitEffectIndex and shows damage on every second one. Hit depends on the anchor oth_hit_rot,
 * which Action puts on the target before the first blow. PowerUp serves both the opening and the
 * start of the dive.
 */
namespace Productions;

/// <summary>A masterpiece against time: the sun is out, and what is made of ice has to be finished at once.</summary>
public class ch5013_command2 : CommandProduction
{
    /// <summary>
    /// Hit takes this many IDs in turn from each of ef_hit_0, ef_hit_B_0 and ef_hit_impact_0, whose
    /// bases are 10 apart. A larger number would let one row run into the next.
    /// </summary>
    const int PlacesOfHits = 10;

    readonly ObjectListID ef_foot_impact_0 = EFFECT, ef_foot_impact_1 = EFFECT + 1, ef_ground_0 = EFFECT + 2, ef_accel_0 = EFFECT + 3, ef_beam_0 = EFFECT + 5,
        ef_beam_impact_0 = EFFECT + 7, ef_smoke_0 = EFFECT + 9, ef_impact_0 = EFFECT + 10, ef_boost_0 = EFFECT + 11, ef_sun_0 = EFFECT + 13,
        ef_statue_0 = EFFECT + 14, ef_break_0 = EFFECT + 15, ef_burst_0 = EFFECT + 20, ef_burst_1 = EFFECT + 21, ef_burst_2 = EFFECT + 22,
        ef_hit_0 = EFFECT + 40, ef_hit_B_0 = EFFECT + 50, ef_hit_impact_0 = EFFECT + 60, par_smoke_0 = PARTICLE, par_line_0 = PARTICLE + 1,
        par_fire_ball_0 = PARTICLE + 2, par_beam_0 = PARTICLE + 3, oth_hit_rot = OTHER + 4;

    /// <summary>The blows on the ground, and from where each of them comes.</summary>
    static readonly (int Motion, float Angle)[] Blows = [(1, 0), (2, 0), (7, 0), (4, 60), (3, -60)];

    static readonly Color Snow = C(0.85f, 0.93f, 1), Frost = C(0.3f, 1, 1), Deep = C(0.15f, 0.35f, 0.85f), Night = C(0.04f, 0.05f, 0.16f);

    /// <summary>
    /// Counts the calls of Hit, 13 in one run of Action: 5 on the ground, 4 in the air, the
    /// finishing one and 3 in the dive. It decides the IDs, the look, the pitch and whether damage
    /// is shown.
    /// </summary>
    int hitEffectIndex;

    protected override void Preparation_Se() => LoadSE(27, 28, 1004, 1012, 1018, 1023, 4001, 4006, 4007, 4008, 6008, 7023, 7048);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0001", "E021_0010", "E021_0012", "E051_0024", "E013_0005", "E005_0015", "E013_0004", "E011_0001", "E012_0017", "E012_0010",
            "E011_0004", "E014_0015", "E003_0007", "E003_0009", "E021_0008", "E041_0003");
        PutAnchorOn(oth_hit_rot, target, V(0, 0.7f, 0));
        Approach(V(0, 0.5f, 0), 25, 7, F(18), Down30);
        yield return WaitFrame(9);

        yield return load;

        PowerUp();
        yield return WaitFrame(25);

        CreateEffect(ef_burst_0, attacker, "E021_0012", scale: V(1.1f, 1.5f, 1.1f), startTime: F(5), isParent: true);
        SetEffectSortingOrder(ef_burst_0, -1);
        SetEffectZOffset(ef_burst_0, -5);
        Dye(ef_burst_0);
        ToDifferentDimension(attacker, target);
        CreateEffect(ef_ground_0, attacker, "E051_0024", V(-1, 0, 0), scale: S(1.25f), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        CreateEffect(ef_burst_1, attacker, "E013_0005", V(0, 0.6f, 0), scale: S(0.6f), startColor: Snow);
        CreateParticle(par_smoke_0, attacker, "ch5013/ch5013_2_smoke");
        yield return WaitFrame(25);

        SetEffectColorA(ef_burst_0, 0, F(10));
        BlowTargetAll();
        foreach (var (motion, angle) in Blows)
        {
            Strike(motion, angle);
            yield return WaitFrame(9);
        }

        PlaySE(27);
        Move(target, V(-0.8f, 2.5f, 0), F(18), Down50);
        CameraMovePivotAndCamera(V(-1, 2, 0), F(18), Down50);
        CameraSetRotatePivot(V(5, 0, 0), F(18));
        PlaySkelAnime(attacker, "base-jump", startTime: F(10), speed: 2, mixDuration: F(2));
        yield return WaitFrame(12);

        // The number of rounds has to stay even, because FlyAt flips her each time: after four
        // flips she faces as before and is on the right, where the next blow comes from.
        for (var i = 0; i < 4; i++)
        {
            FlyAt(fromRight: i % 2 == 1);
            yield return WaitFrame(5);

            // -150 is -30 mirrored left to right, to suit the side she came from.
            Hit(i % 2 == 1 ? -150 : -30);
            PlaySkelAnime(attacker, "attack1", startTime: F(15), speed: 3);
            Move(target, V(0, 0.9f, 0), F(12), Down50);
            CameraMovePivotAndCamera(V(0, 0.9f, 0), F(12), Down50);
            yield return WaitFrame(10);
        }

        PlaySkelAnime(attacker, "attack5", startTime: F(20), speed: 2, mixDuration: F(2));
        MoveToRelativePos(attacker, target, V(0.8f, 1.2f, 0), F(8), Down30);
        yield return WaitFrame(8);

        PlaySE(1023);
        Hit(30);
        SetTimeScale(0.2f);
        CameraBlur(true, 0.5f);
        // Waits in unscaled frames; at a time scale of 0.2 only 6 scaled frames pass, which draws
        // the blow out.
        yield return WaitFrame(30, unscale: true);

        SetTimeScale(1);
        CameraBlur(false);
        Move(target, V(-6, -4, 0), F(12));
        yield return WaitFrame(8);

        PowerUp();
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(10), Down30);
        SetSkelColor(attacker, C(0.3f, 0.6f, 1), F(20));
        CreateParticle(par_fire_ball_0, attacker, "ch5013/ch5013_2_fire_ball", V(-0.2f, 0.5f, 0), isParent: true);
        yield return WaitFrame(35);

        PlaySE(1012);
        PlaySE(6008);
        SetSkelColor(attacker, white, F(10));
        PlaySkelAnime(attacker, "base-step-in", loop: true);
        CreateEffect(ef_accel_0, attacker, "E011_0004", V(0, 0.6f, 0), V(0, 0, 30), speed: 3);
        // She follows by the same offset by which the target was thrown, (-6, -4), but in 5 frames
        // instead of 12.
        Move(attacker, V(-6, -4, 0), F(5));
        yield return WaitFrame(8);

        DestroyObject(ef_ground_0);
        SetBgColor(Deep, Night, Night, Deep, -30, 1.7f);
        // Sets the distance to exactly 1 after two separate moves. From here until the beam
        // neither figure is moved, and the slanted lines and trails give the impression of flight.
        MoveToRelativePos(target, attacker, V(-1, 0, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.6f, 0.5f, 0));
        CameraSetRotatePivot(V(0, 0, 0));
        CreateParticle(par_line_0, attacker, "ch5013/ch5013_2_line", V(-10, -6, 1), V(0, 0, 30));
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_boost_0 + k, attacker, "E014_0015", V(0.1f, 0.5f, 0), V(0, 0, 30), V(1, 0.7f, 1), Frost.WithAlpha(0.75f), startTime: F(20 * k),
                speed: 3, loop: true, isParent: true);
            SetEffectZOffset(ef_boost_0 + k, -3);
        }
        for (var i = 0; i < 3; i++)
        {
            PlaySkelAnime(attacker, "attack3", startTime: F(15), speed: 3);
            Hit(30);
            yield return WaitFrame(12);
        }

        PlaySE(4001);
        PlaySE(7048);
        EndEmission(par_fire_ball_0);
        SetBgColor(Night, Deep, Night, Night);
        DestroyObject(par_line_0);
        DestroyObject(ef_boost_0);
        DestroyObject(ef_boost_0 + 1);
        CreateParticle(par_beam_0, attacker, "ch5013/ch5013_2_beam", V(-1, 0, 0), V(0, 0, 30), isParent: true);
        // 210 degrees is the 30 of the trails turned by 180, so the beam points down to the left,
        // where the target is pushed.
        CreateEffect(ef_beam_0, attacker, "E014_0015", V(-0.4f, 0.3f, 0), V(0, 0, 210), S(1.5f), Frost, speed: 3, loop: true, isParent: true);
        SetEffectSortingOrder(ef_beam_0, 1);
        CreateEffect(ef_beam_impact_0, attacker, "E013_0004", V(-0.4f, 0.3f, 0), V(0, -30, 120), S(0.6f), cyan, startTime: F(40), speed: 5, loop: true,
            isParent: true);
        CameraShake(0.1f, 0.3f, F(70), F(1), ShakeLimitedUpToDown);
        ShowDamageTargetAll(15, isRandom: true);
        Move(target, V(-1, -0.6f, 0), F(10), Down30);
        yield return WaitFrame(30);

        CameraMovePivotAndCamera(V(-3, -1.8f, 0), F(45), Up30);
        // Together with (-1, -0.6) before it and (-3, -1.8) for the camera, this keeps one slope
        // of 0.6, about 31 degrees, close to the 30 of the effects.
        Move(target, V(-5, -3, 0), F(25), Up30);
        FadeStart(noGlare, glare, F(25));
        yield return WaitFrame(27);

        DeleteAllEffects();
        ToOriginalWorld(attacker, target);
        // Hidden by the glare, she is put 8 to the right of and 7 above her default place, from
        // where she drops in at the end, while the target goes straight to its own.
        MoveToRelativePos(attacker, attacker, V(8, 7, 0), isDefaultPos: true);
        MoveToRelativePos(target, target, V(0, 0, 0), isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(target, V(0, 0.8f, 0));
        CameraSetRotatePivot(V(25, 0, 0));
        CameraSetDistance(6);
        // Speed 0 holds the ice at frame 20, so it stands as a finished statue until it is
        // destroyed below.
        CreateEffect(ef_statue_0, target, "E003_0007", V(0, 0.4f, 0), scale: S(0.7f), startTime: F(20), speed: 0);
        CreateEffect(ef_sun_0, target, "E021_0008", V(0.9f, 1.9f, 0.5f), startColor: C(1, 0.9f, 0.5f, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_sun_0);
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(20);

        PlaySE(7048, 0.7f, 1.3f);
        SetEffectColorA(ef_sun_0, 0.8f, F(20));
        ScaleAbs(ef_sun_0, S(2.5f), F(25));
        yield return WaitFrame(25);

        PlaySE(4007);
        PlaySE(4008);
        PlaySE(1004, 0.7f);
        DestroyObject(ef_statue_0);
        SetEffectColorA(ef_sun_0, 0, F(30));
        CreateEffect(ef_break_0, target, "E003_0009", V(0, 0.5f, 0), V(-45, 0, 0), startTime: F(60), speed: 1.5f);
        CreateEffect(ef_impact_0, target, "E013_0004", scale: S(0.5f), speed: 2);
        ShowDamageTargetAll(100);
        CameraShake(0, 0.7f, F(30), F(1), ShakeLimitedDown);
        yield return WaitFrame(40);

        PlaySkelAnime(attacker, "base-jump", startTime: F(24), mixDuration: F(5));
        // The way down takes the same 8 frames as the wait, so that sound, shake and smoke fall on
        // her landing.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(8), isDefaultPos: true);
        yield return WaitFrame(8);

        PlaySE(28);
        CameraShake(0, 0.3f, F(15), F(1), ShakeLimitedDown);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", isBillboard: true);
        yield return WaitFrame(15);

        yield return Finish();
    }

    /// <summary>
    /// Uses the same three effect IDs on both calls and leaves a looping pose running, so the
    /// caller has to start her next animation.
    /// </summary>
    void PowerUp()
    {
        PlaySE(7023);
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedUpToDown);
        PlaySkelAnime(attacker, "base-power-up", loop: true, speed: 2.5f, mixDuration: F(5));
        CreateEffect(ef_foot_impact_0, attacker, "E013_0001", scale: S(0.5f), startColor: Snow, speed: 1.5f, isBillboard: true, isParent: true);
        ScaleAbs(ef_foot_impact_0, S(2.5f), F(30));
        CreateEffect(ef_foot_impact_1, attacker, "E021_0010", speed: 3, isParent: true);
        ScaleAbs(ef_foot_impact_1, S(1.5f), F(20));
        Dye(ef_foot_impact_1);
        CreateEffect(ef_burst_2, attacker, "E005_0015", V(0, 0.6f, 0), startColor: Snow);
        SetEffectGrayScale(ef_burst_2);
        PutBehind(1, ef_foot_impact_1, ef_burst_2);
    }

    /// <summary>A blow that drives the enemy a little way on.</summary>
    void Strike(int motion, float angle)
    {
        PlaySkelAnime(attacker, $"attack{motion}", startTime: F(15), speed: 3);
        // Target and camera go the same 0.25, so the target keeps its place in the picture, and
        // the attacker closes in to 0.45 on its right.
        Move(target, V(-0.25f, 0, 0), F(5), Down30);
        MoveToRelativePos(attacker, target, V(0.45f, 0, 0), F(5), Down30);
        CameraMovePivotAndCamera(V(-0.25f, 0, 0), F(5), Down30);
        Hit(angle);
    }

    /// <summary>In the air she comes from both sides in turn.</summary>
    void FlyAt(bool fromRight)
    {
        PlaySE(1012, 0.5f, 1.4f);
        FlipObjectX(attacker);
        MoveToRelativePos(attacker, target, V(fromRight ? 0.9f : -0.9f, 0, 0), F(5), Down30);
    }

    /// <summary>
    /// Draws one blow and moves the counter on. At a count of 10 the ID offset is 0 again, so the
    /// eleventh blow uses the IDs of the first. Even counts get Frost and a damage call, odd ones
    /// Snow and none, which makes 7 damage calls in 13 blows. The pitch climbs from 0.97 to 1.21,
    /// since the counter is raised before it is used there.
    /// </summary>
    void Hit(float angle)
    {
        var (i, isFrost) = (hitEffectIndex % PlacesOfHits, hitEffectIndex % 2 == 0);
        hitEffectIndex++;
        PlaySE(1018, 0.9f, 0.95f + 0.02f * hitEffectIndex);
        PlaySE(4006, 0.3f, 1.4f);
        CameraShake(0, 0.4f, F(10), F(1), ShakeLimitedDown);
        if (isFrost)
            ShowDamageTargetAll(6, isRandom: true);
        // The anchor is turned before the effects are created on it, so that they start out with
        // the angle of this blow.
        SetRotate(oth_hit_rot, V(0, -20, angle));
        CreateEffect(ef_hit_impact_0 + i, oth_hit_rot, "E013_0004", rotDeg: V(0, 55, 90), scale: V(0.6f, 0.006f, 0.6f), startColor: isFrost ? Frost : Snow,
            speed: 3);
        CreateEffect(ef_hit_0 + i, oth_hit_rot, isFrost ? "E012_0017" : "E012_0010", scale: S(0.6f), speed: 3, isBillboard: true);
        SetEffectGrayScale(ef_hit_0 + i);
        CreateEffect(ef_hit_B_0 + i, oth_hit_rot, "E011_0001", V(-0.5f, 0, 0), V(0, 0, angle), V(0.35f, 0.6f, 0.6f), isFrost ? Frost : Snow, startTime: F(5),
            speed: 3);
        SetEffectGrayScale(ef_hit_B_0 + i);
    }
}
