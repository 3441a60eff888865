/*
 * Stages a two-shot bow attack as one timed coroutine, where the waits set the beat and the calls
 * between them start movements that overlap. Action first places one anchor amid the targets and
 * one on the attacker for the aim, because later effects are positioned or parented through them.
 * It hands over to Listen for the footsteps, then shoots once to open a circle overhead and again
 * to charge it. The circle drops on the targets and the damage is dealt in portions while ice
 * grows, after which the attacker returns and Finish is yielded.
 */
namespace Productions;

/// <summary>He has heard steps. An arrow opens a circle in the sky; it comes down where they were, and ice grows out of it.</summary>
public class ch3002_command1 : CommandProduction
{
    /// <summary>
    /// Loops below add an index to two of these ids: ef_charge_wind_0 + k takes EFFECT + 11 to 13,
    /// and ef_step_0 + step takes EFFECT + 20 to 22. A new id inside those ranges would collide
    /// with them.
    /// </summary>
    readonly ObjectListID ef_charge_0 = EFFECT, ef_charge_1 = EFFECT + 1, ef_charge_2 = EFFECT + 2, ef_arrow_0 = EFFECT + 5, ef_impact_0 = EFFECT + 6,
        ef_magic_circle_0 = EFFECT + 7, ef_magic_circle_1 = EFFECT + 8, ef_charge_wind_0 = EFFECT + 10, ef_step_0 = EFFECT + 20, par_ice_0 = PARTICLE,
        par_charge_0 = PARTICLE + 1, oth_target_center = OTHER + 1, oth_arrow_rot = OTHER + 2;

    /// <summary>
    /// Each number given to PlaySE in this class stands in this list, so a new sound has to be
    /// added here as well.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(132, 1001, 2005, 4002, 6005, 6008, 7018, 7025, 7031, 7044, 7050);

    protected override IEnumerator Action()
    {
        // Kept in a variable so that the anchors can be set up meanwhile; it is yielded further
        // down, before the first effect is created.
        var load = Preload("E022_0005", "E022_0006", "E021_0008", "E011_0005", "E013_0003", "E015_0005", "E013_0006", "E013_0005");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_arrow_rot, attacker, V(-0.252f, 1.169f, 0.35f));
        RotateAbs(oth_arrow_rot, V(0, 0, -55), easingCurve: NO_CURVE);
        // Parenting lets the aim point travel with the attacker, and effects created on it with
        // isParent follow in turn.
        SetParent(oth_arrow_rot, attacker);
        yield return WaitFrame(0);

        yield return load;

        Approach(V(-0.4f, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(12);

        yield return Listen();

        PlaySkelAnime(attacker, "attack3", mixDuration: F(10));
        Move(attacker, V(1.85f, 0, 0), F(20), Down30);
        CameraMovePivotAndCamera(V(1.35f, 0, 0), F(20), Down30);
        PlaySE(7031);
        CreateEffect(ef_charge_0, oth_arrow_rot, "E022_0005", scale: S(0.7f), startColor: elementColor, speed: 3.5f, isParent: true);
        SetEffectGrayScale(ef_charge_0);
        SetEffectZOffset(ef_charge_0, 1);
        yield return WaitFrame(20);

        // Holds the drawn pose: the animation is stopped and pinned to frame 20, matching the 20
        // frames just waited, and stays still for 12 more until the speed goes back to 1.
        SetSkelPlaySpeed(attacker, 0);
        SetSkelPlayTime(attacker, F(20));
        yield return WaitFrame(12);

        SetSkelPlaySpeed(attacker, 1);
        PlaySE(2005, pitch: 2);
        PlaySE(6005, pitch: 2);
        CreateEffect(ef_arrow_0, oth_arrow_rot, "E011_0005", scale: V(0.1f, 1, 1), isParent: true);
        SetEffectZOffset(ef_arrow_0, 5);
        // The arrow is stretched to 2.5 along its length while its other axes shrink to 0.001, so
        // it thins away as a streak without a fade.
        ScaleAbs(ef_arrow_0, V(2.5f, 0.001f, 0.001f), F(10), Down20);
        Move(ef_arrow_0, V(-5, 0, 0), F(5), Down20);
        CreateEffect(ef_impact_0, oth_arrow_rot, "E013_0003", V(-1, 0, 0), V(0, 0, -90), S(0.5f), speed: 3, isParent: true);
        SetEffectZOffset(ef_impact_0, 5);
        // The camera sets off for a point 8 above the targets before anything is there; the circle
        // opens at that same height 15 frames later.
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 8, 0), F(20), UpToDown);
        CameraSetDistance(5, F(7), Down30);
        yield return WaitFrame(15);

        FadeFlash(elementColor.WithAlpha(0.5f), F(2), F(2), F(10));
        CameraSetDistance(8, F(10), Down30);
        PlaySE(7044);
        CreateEffect(ef_magic_circle_0, oth_target_center, "E015_0005", V(0, 8, 0), scale: S(2), speed: 2, loop: true);
        CreateEffect(ef_magic_circle_1, ef_magic_circle_0, "E015_0005", scale: S(2), duration: F(30), speed: 2, loop: true);
        ScaleAbs(ef_magic_circle_1, S(4), F(30), Down30);
        SetEffectColorA(ef_magic_circle_1, 0, F(30));
        yield return WaitFrame(18);

        // Both shots share this anchor, so it is turned from -55 to 15 degrees and shifted at
        // once, before the second charge is created on it.
        RotateAbs(oth_arrow_rot, V(0, 0, 15), easingCurve: NO_CURVE);
        MoveToPosition(oth_arrow_rot, V(-0.602f, 0.506f, 0), easingCurve: NO_CURVE);
        MoveB_Sprine(attacker, attacker, V(1.3f, 0, 0), V(1.3f, 10, 0), F(30), Down40);
        RotateAbs(attacker, V(0, 0, 35), F(30), Down40);
        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(5));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0.65f, 9.5f, 0), F(10), Down30);
        CameraSetDistance(6, F(10), Down30);
        PlaySE(7031, pitch: 1.5f);
        CreateEffect(ef_charge_1, oth_arrow_rot, "E022_0006", startColor: elementColor, speed: 2, isParent: true);
        SetEffectGrayScale(ef_charge_1);
        yield return WaitFrame(34);

        PlaySkelAnime(attacker, "attack-unique21", loop: true, F(20));
        CameraMovePivotAndCameraToRelativePos(ef_magic_circle_0, V(0, -0.5f, 0), F(10), Down30);
        CameraSetDistance(8, F(10), Down30);
        PlaySE(2005, pitch: 2);
        PlaySE(6005, pitch: 2);
        CreateEffect(ef_arrow_0, oth_arrow_rot, "E011_0005", scale: V(0.1f, 1, 1), isParent: true);
        SetEffectZOffset(ef_arrow_0, 5);
        ScaleAbs(ef_arrow_0, V(2.5f, 0.001f, 0.001f), F(10), Down20);
        Move(ef_arrow_0, V(-6, 0, 0), F(5), Down20);
        CreateEffect(ef_impact_0, oth_arrow_rot, "E013_0003", V(-1, 0, 0), V(0, 0, -90), S(0.5f), speed: 3, isParent: true);
        SetEffectZOffset(ef_impact_0, 5);
        Move(attacker, V(1, 1, 0), F(30), Down30);
        yield return WaitFrame(5);

        FadeFlash(elementColor.WithAlpha(0.5f), F(2), F(2), F(10));
        PlaySE(7018);
        PlaySE(7050);
        CreateEffect(ef_magic_circle_1, ef_magic_circle_0, "E015_0005", scale: S(2), duration: F(30), speed: 6, loop: true);
        ScaleAbs(ef_magic_circle_1, S(4), F(30), Down30);
        SetEffectColorA(ef_magic_circle_1, 0, F(30));
        // Speed 0 holds the effect at frame 9, so what is seen to move is only its growth from
        // 0.01 to 2.5.
        CreateEffect(ef_charge_2, ef_magic_circle_0, "E021_0008", rotDeg: V(90, 0, 0), scale: S(0.01f), startColor: elementColor, startTime: F(9), speed: 0);
        SetEffectGrayScale(ef_charge_2);
        ScaleAbs(ef_charge_2, S(2.5f), F(50), Up50);
        CreateParticle(par_charge_0, ef_magic_circle_0, "ch3002/ch3002_1_charge");
        SetEffectAnimeSpeed(ef_magic_circle_0, 6);
        // 62 frames is the sum of the next two waits, 26 and 36, so the shaking builds right up to
        // the fall of the circle.
        CameraShake(0, 0.2f, F(62), F(1), ShakeLimitedUp);
        yield return WaitFrame(26);

        // The rings close in at different rates: 34 - 7 * k gives 27, 20 and 13 frames for k = 1,
        // 2 and 3. The slowest still ends within the 36-frame wait after the loop.
        for (var k = 1; k <= 3; k++)
        {
            PlaySE(7025, 0.6f);
            CreateEffect(ef_charge_wind_0 + k, ef_magic_circle_0, "E013_0006", scale: S(2), startColor: C(1, 1, 1, 0), duration: F(40), startTime: F(30),
                speed: 0);
            ScaleAbs(ef_charge_wind_0 + k, S(0.01f), F(34 - 7 * k), Up30);
            SetEffectColorA(ef_charge_wind_0 + k, 1, F(5));
        }
        yield return WaitFrame(36);

        // Puts the attacker at once 10 above its default position, wherever the leap and the
        // recoil had left it, so the last descent to offset 0 starts from a known height.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        PlaySE(6008, pitch: 0.8f);
        EndEmission(par_charge_0);
        DestroyObject(ef_charge_2);
        // The circle was created 8 above the targets' anchor, so going down 7.95 leaves it 0.05
        // above it.
        Move(ef_magic_circle_0, V(0, -7.95f, 0), F(8), Up30);
        ScaleAbs(ef_magic_circle_0, S(1), F(8));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 1, 0), F(10), Down30);
        CameraSetDistance(8, F(10), Down30);
        // 85 frames cover the 5 waited here and the 20 passes of 4 frames in the loop below.
        CameraShake(0, 0.2f, F(85), F(1), NO_CURVE);
        yield return WaitFrame(5);

        CreateParticle(par_ice_0, oth_target_center, "ch3002/ch3002_1_ice");
        BlowTargetAll();
        SetSkelColorTargetAll(elementColor, F(5));
        PlaySE(1001);
        // Damage falls at i = 0, 4, 8, 12 and 16, five portions of 20 that add up to 100; a change
        // to the pass count or the divisor must keep that sum. The sound plays at 0 and at each
        // odd i, eleven times.
        for (var i = 0; i < 20; i++)
        {
            if (i == 0 || i % 2 == 1)
                PlaySE(4002, 0.6f, Between(1.25f, 1.5f));
            if (i % 4 == 0)
                ShowDamageTargetAll(20, isRandom: true);
            yield return WaitFrame(4);
        }

        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        EndEmission(par_ice_0);
        yield return WaitFrame(20);

        ScaleAbs(ef_magic_circle_0, S(4), F(30), Down30);
        SetEffectColorA(ef_magic_circle_0, 0, F(30));
        ScaleAbs(ef_charge_0, S(4), F(30), Down30);
        SetEffectColorA(ef_charge_0, 0, F(30));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down40, isDefaultPos: true);
        RotateAbs(attacker, V(0, 0, 0), F(30), Down40);
        yield return Finish();
    }

    /// <summary>Three steps in the grass, and he knows all that he needs.</summary>
    IEnumerator Listen()
    {
        // Action resumes only after these three steps of ten frames, 30 in all. The target anchor
        // must already be placed. The pitch climbs with the index: 1, 1.1, 1.2.
        for (var step = 0; step < 3; step++)
        {
            PlaySE(132, pitch: 1 + 0.1f * step);
            CreateEffect(ef_step_0 + step, oth_target_center, "E013_0005", V(0, 0.05f, 0), scale: S(0.16f), speed: 2);
            yield return WaitFrame(10);
        }
    }
}
