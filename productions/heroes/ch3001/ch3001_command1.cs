/*
 * Strikes the target into the air, lands three feathers on it in turn and finishes with a dash
 * across it, all from one coroutine. Motions given an F(...) duration run on while Action
 * continues, so the WaitFrame after them decides how much is seen before the next step. Three
 * empty objects parented to the target carry the feathers and follow it as it rises. Blow state,
 * facing, blur and positions are put back before End.
 */
namespace Productions;

/// <summary>Three feathers nail the receiver to the air from three sides, and the courier runs through with the parcel.</summary>
public class ch3001_command1 : CommandProduction
{
    /// <summary>
    /// Loops add 0 to 2 to the feather, trace, hit and pivot IDs, so those bases need three free
    /// slots each: feathers fill EFFECT to EFFECT + 2, right up to the group.
    /// </summary>
    readonly ObjectListID ef_feather_0 = EFFECT, ef_feather_group_0 = EFFECT + 3, ef_slash_hit_0 = EFFECT + 4, ef_slash_impact_0 = EFFECT + 5,
        par_light_trace_0 = PARTICLE, par_feather_hit_0 = PARTICLE + 10, par_finish_hit_0 = PARTICLE + 15, oth_father_rot_0 = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(2001, 2006, 2007, 2020, 7018, 7025, 7046);

    protected override IEnumerator Action()
    {
        var load = Preload("E031_0005", "E031_0006", "E012_0005", "E013_0004");
        for (var i = 0; i < 3; i++)
        {
            // The pivots share one centre 0.7 above the target and are turned 0, 120 and 240
            // degrees, so the same local offset gives each feather its own direction.
            CreateEmptyObject(oth_father_rot_0 + i, "oth_father_rot_0");
            SetParent(oth_father_rot_0 + i, target);
            RotateAbs(oth_father_rot_0 + i, V(0, 0, 120 * i), easingCurve: NO_CURVE);
            MoveToRelativePos(oth_father_rot_0 + i, target, V(0, 0.7f, 0), easingCurve: NO_CURVE);
        }
        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(12);

        // Preloading began before the approach; this wait holds back the first strike until it is
        // done.
        yield return load;

        PlaySkelAnime(attacker, "attack2");
        yield return WaitFrame(20);

        CameraMovePivotAndCameraToRelativePos(target, V(0, 1, 0), F(20), Down50);
        CameraSetDistance(8, F(20), Down50);
        MoveB_Sprine(attacker, target, V(-1.4f, 0, 0), V(-1.4f, 2, 0), F(20), Down50);
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        Move(target, V(0, 1, 0), F(30), Down30);
        BlowTargetAll();
        CreateEffect(ef_slash_hit_0, target, "E012_0005", V(0, 0.7f, 0), scale: S(0.7f), isBillboard: true);
        CreateEffect(ef_slash_impact_0, target, "E013_0004", V(0, 0.7f, 0), V(-90, 0, 0), S(0.5f), startTime: F(-3), speed: 3, isBillboard: true);
        PlaySE(2001, pitch: 1.5f);
        ShowDamageTargetAll(10);
        yield return WaitFrame(30);

        for (var i = 0; i < 3; i++)
        {
            // Starting 5 out from the pivot, a shift of -6.25 leaves the feather at -1.25, just
            // past the centre. The 3-frame wait lets it arrive before shake, damage and hit
            // particle; with the 7 after them a round takes 10 frames.
            CreateEffect(ef_feather_0 + i, oth_father_rot_0 + i, "E031_0005", V(0, 5, 0), scale: S(2), speed: 0, isParent: true);
            Move(ef_feather_0 + i, V(0, -6.25f, 0), F(3));
            CreateParticle(par_light_trace_0 + i, ef_feather_0 + i, "ch3001/ch3001_1_light_trace", isParent: true);
            yield return WaitFrame(3);
            CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
            ShowDamageTargetAll(20, isRandom: true);
            CreateParticle(par_feather_hit_0 + i, oth_father_rot_0 + i, "ch3001/ch3001_1_hit_light", V(0, 0.5f, 0), isParent: true);
            PlaySE(2006);
            yield return WaitFrame(7);
        }

        // Turns the attacker, which stands at x -1.4 from the target, before it crosses to x 1.5;
        // the second flip near the end undoes this one.
        FlipObjectX(attacker);
        PlaySkelAnime(attacker, "attack1");
        yield return WaitFrame(20);

        PlaySE(2007, 0.7f, 1.5f);
        PlaySE(7018, 0.7f, 2.2f);
        PlaySE(7025, 0.7f, 1.2f);
        PlaySE(2020, 0.9f);
        PlaySE(7046);
        MoveToRelativePos(attacker, target, V(1.5f, -1, 0), F(20), Down50);
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedDown);
        // Completes the damage figures: 10 + 3 * 20 + 100 = 170.
        ShowDamageTargetAll(100);
        for (var i = 0; i < 3; i++)
            DestroyObject(ef_feather_0 + i);
        CreateEffect(ef_feather_group_0, target, "E031_0006", V(0, 0.7f, 0), V(-90, 0, 0), isBillboard: true);
        CreateEffect(ef_slash_impact_0, target, "E013_0004", V(0, 0.7f, 0), V(-90, 0, 0), S(0.8f), startTime: F(-3), speed: 3, isBillboard: true);
        CreateParticle(par_finish_hit_0, target, "ch3001/ch3001_1_hit_light_2", V(0, 0.7f, 0), isParent: true);
        CameraBlur(true, 0.2f);
        FadeStart(noGlare, glare.WithAlpha(0.8f), F(3), NO_CURVE);
        yield return WaitFrame(5);

        FadeStartFromCurrent(noGlare, F(10), Down30);
        yield return WaitFrame(55);

        CameraBlur(false);
        MoveToRelativePos(target, target, V(0, 0, 0), F(10), Up30, isDefaultPos: true);
        FlipObjectX(attacker);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down30, isDefaultPos: true);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        ReturnBlowTargetAll();
        Retreat(F(30), Down20);
        // Matches the longest return motions, 30 frames, so End comes after them.
        yield return WaitFrame(30);

        End();
    }
}
