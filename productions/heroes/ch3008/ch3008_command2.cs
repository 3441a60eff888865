/*
 * Plays an attack in three scenes: the attacker leaps away into a different dimension, falls on
 * the targets from above, and poses before an explosion. Action is the timeline and starts
 * RaiseRings beside it four times, three while she is away and once for the fall; each run reads
 * its row of Waves. Later changes of scene happen behind the curtain or the glare, where old
 * effects are removed and camera and attacker are moved at once. The anchors made at the start
 * serve until the end.
 */
namespace Productions;

/// <summary>She leaps out of the picture, warms up among rings of fire, and lands; what explodes behind her is part of the exercise.</summary>
public class ch3008_command2 : CommandProduction
{
    /// <summary>
    /// ef_sonic_0 comes last among the effects because the rings take ten ids for each wave, EFFECT
    /// + 20 to EFFECT + 59 for the four waves.
    /// </summary>
    readonly ObjectListID ef_bg_loop_0 = EFFECT, ef_bg_loop_1 = EFFECT + 1, ef_fire_light_0 = EFFECT + 3, ef_fire_light_1 = EFFECT + 4,
        ef_fire_light_2 = EFFECT + 5, ef_blast_0 = EFFECT + 6, ef_blast_1 = EFFECT + 7, ef_blast_2 = EFFECT + 8, ef_impact_0 = EFFECT + 9,
        ef_impact_1 = EFFECT + 10, ef_impact_2 = EFFECT + 11, ef_jump_0 = EFFECT + 12, ef_sonic_0 = EFFECT + 20,
        par_fire_fall_0 = PARTICLE, par_fire_after_effect_0 = PARTICLE + 10, oth_center_0 = OTHER, oth_bg_center_0 = OTHER + 1,
        oth_target_center_0 = OTHER + 2, oth_blink_base_0 = OTHER + 3;

    /// <summary>Waves of rings: how many, in how many frames, and how fast they rise.</summary>
    static readonly (int Count, int Frames, float Speed)[] Waves = [(3, 45, 2), (5, 30, 4), (10, 60, 5), (10, 10, 5)];

    protected override void Preparation_Se() => LoadSE(1010, 3002, 3003, 3006, 3008, 3019, 7004, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0005", "E013_0001", "E061_0002", "E021_0008_red", "E013_0003", "E002_0010", "E013_0006", "E013_0004", "E051_0006");
        PutAnchor(oth_center_0, attacker);
        // 20 units up is also the height passed to LeapAway below, so the background lies round
        // her after the leap.
        PutAnchor(oth_bg_center_0, attacker, V(0, 20, 0));
        PutAnchorAmongTargets(oth_target_center_0);
        PutAnchor(oth_blink_base_0, base_point);
        RotateAbs(oth_blink_base_0, V(40, 0, 0));
        yield return WaitFrame(0);

        yield return load;

        SetMapColor(gray, F(18));
        yield return LeapAway(ef_jump_0, V(-1, 20, 0));

        ToDifferentDimension(attacker);
        CameraSetRotatePivot(V(0, 0, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 1, 0));
        CameraSetDistance(7);
        Move(attacker, V(0.25f, 0, 0), easingCurve: Down20);
        yield return WaitFrame(0);

        PlaySkelAnime(attacker, "attack-unique30");
        FadeStartFromCurrent(clear, F(10));
        Move(attacker, V(0, 1, 0), F(24), Down20);
        yield return WaitFrame(24);

        Move(attacker, V(0, -1, 0), F(20), Down30);
        CameraShake(0.1f, 0, F(90), F(1), ShakeLimitedUp);
        // The handles are kept so that these three sounds can be faded together when the scene
        // closes.
        var (fire, roar, storm) = (PlaySE(3003), PlaySE(3002, 0.3f, 0.8f), PlaySE(3019, 0.1f));
        SetVolumeSEFade(storm, 1, F(60));
        CreateEffect(ef_bg_loop_0, oth_bg_center_0, "E061_0002", V(0, 4, 0), V(0, 0, -90), speed: 0.5f, loop: true, isParent: true);
        // The same effect again, turned by 60 degrees and with another start time, so that the two
        // loops don't coincide.
        CreateEffect(ef_bg_loop_1, oth_bg_center_0, "E061_0002", V(0, 4, 0), V(0, 60, -90), startTime: F(-30), speed: 0.5f, loop: true, isParent: true);
        CreateEffect(ef_fire_light_0, attacker, "E021_0008_red", V(-0.5f, 0.7f, -0.1f), scale: S(7), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        PutBehind(3, ef_bg_loop_0, ef_bg_loop_1);
        SetEffectAnimeSpeed(ef_bg_loop_0, 1.5f);
        SetEffectAnimeSpeed(ef_bg_loop_1, 1.5f);
        // The waves overlap: this one lasts 45 frames and the next begins after 28, which is why
        // each has ids of its own. The background's speed (1.5, 3, 5) and the light's alpha (0.2,
        // 0.3, 0.4) go up with them.
        StartSubCoroutine(RaiseRings(0));
        SetEffectColorA(ef_fire_light_0, 0.2f, F(10));
        yield return WaitFrame(28);

        SetEffectAnimeSpeed(ef_bg_loop_0, 3);
        SetEffectAnimeSpeed(ef_bg_loop_1, 3);
        StartSubCoroutine(RaiseRings(1));
        SetEffectColorA(ef_fire_light_0, 0.3f, F(10));
        yield return WaitFrame(22);

        SetEffectAnimeSpeed(ef_bg_loop_0, 5);
        SetEffectAnimeSpeed(ef_bg_loop_1, 5);
        StartSubCoroutine(RaiseRings(2));
        SetEffectColorA(ef_fire_light_0, 0.4f, F(10));
        yield return WaitFrame(40);

        CameraMovePivotAndCamera(V(0, -5, 0), F(8));
        FadeStart(clear, curtain, F(8));
        foreach (var sound in new[] { fire, roar, storm })
            SetVolumeSEFade(sound, 0.1f, F(10));
        // One frame more than the fade takes, so the curtain is closed before the background goes
        // and the world changes.
        yield return WaitFrame(9);

        DestroyObject(ef_bg_loop_0);
        DestroyObject(ef_bg_loop_1);

        ToOriginalWorld(attacker);
        FadeStartFromCurrent(clear, F(10));
        CameraRotateReset();
        CameraMoveReset();
        yield return WaitFrame(1);

        LookAt(oth_target_center_0, 40, 8.5f);
        PlaySkelAnime(attacker, "attack3", startTime: F(20), speed: 0);
        MoveToRelativePos(attacker, oth_target_center_0, V(0.8f, 20, -0.1f));
        yield return WaitFrame(4);

        PlaySE(7004, 0.1f, 0.8f);
        CreateEffect(ef_fire_light_1, oth_target_center_0, "E021_0008_red", V(0.5f, 7, 0), scale: S(3), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0,
            isBillboard: true);
        yield return WaitFrame(4);

        SetEffectColorA(ef_fire_light_1, 0.3f, F(12));
        yield return WaitFrame(12);

        // Ten rings, one a frame, match the 10 frames of the fall. They aren't children of the
        // attacker, so each starts at the height she has just reached and together they mark her
        // way down.
        StartSubCoroutine(RaiseRings(3));
        MoveToRelativePos(attacker, oth_target_center_0, V(0.8f, 0, -0.1f), F(10));
        yield return WaitFrame(10);

        BlowTargetAll();
        PlaySE(3002);
        PlaySE(3006);
        PlaySE(3008);
        CameraShake(0, 0.5f, F(10), 0, NO_CURVE);
        CreateEffect(ef_impact_0, oth_target_center_0, "E013_0004", scale: S(1.5f), startTime: F(10), speed: 3);
        CreateEffect(ef_impact_1, oth_target_center_0, "E051_0006", rotDeg: V(0, 180, 0), scale: S(2), startTime: F(10), speed: 3);
        CreateEffect(ef_impact_2, oth_target_center_0, "E051_0006", scale: S(2.6f), startTime: F(-5), speed: 3);
        SetEffectZOffset(ef_impact_1, -3);
        SetEffectZOffset(ef_impact_2, -3);
        CameraMove(V(0, 0, -2), F(14));
        yield return WaitFrame(10);

        FadeStart(noGlare, glare, F(5));
        yield return WaitFrame(5);

        // Under the glare all effects of the fall can go at once. The effects of the last scene
        // must be created after this call, while the anchors are still used.
        DeleteAllEffects();
        CameraMovePivotAndCameraToRelativePos(oth_target_center_0, V(0, 1.5f, 0));
        CameraRotatePivot(V(-12, 0, 0));
        CreateEffect(ef_fire_light_2, oth_blink_base_0, "E021_0008_red", V(0, 0, -15), scale: S(8), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        var blinking = Blink((ef_fire_light_2, 0.12f, 0.1f));
        MoveToRelativePos(attacker, oth_target_center_0, V(2, 0, -0.8f));
        PlaySkelAnime(attacker, "emo-pride", speed: 1.5f);
        yield return WaitFrame(0);

        CameraShake(0, 0.2f, F(40), F(1), NO_CURVE);
        FadeStartFromCurrent(clear, F(10));
        CreateEffect(ef_blast_0, oth_target_center_0, "E002_0010", scale: S(2));
        CreateEffect(ef_blast_1, oth_target_center_0, "E013_0006", V(0, 1.5f, 0), V(0, 0, -20), S(1.2f), speed: 2.5f);
        CreateEffect(ef_blast_2, oth_target_center_0, "E013_0006", V(0, 1.5f, 0), V(0, 0, 20), S(1.2f), speed: 2.5f);
        PutBehind(6, ef_blast_0, ef_blast_1, ef_blast_2);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        ShowDamageTargetAll(100);
        yield return WaitFrame(36);

        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(13);

        // The blinking works on ef_fire_light_2, so it is stopped before DeleteAllEffects takes
        // that light away.
        StopSubCoroutine(blinking);
        DeleteAllEffects();
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center_0, V(0, 0, 0));
        CameraSetDistance(8, easingCurve: NO_CURVE);
        CameraRotateReset();
        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        yield return WaitFrame(0);

        CreateParticle(par_fire_after_effect_0, attacker, "ch3008/dorv3_afterEffect", V(0, 0, -0.1f), duration: F(60));
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(30);

        Retreat(F(20));
        SetSkelColorTargetAll(white, F(20));
        ReturnBlowTargetAll();
        yield return WaitFrame(20);

        End();
    }

    /// <summary>
    /// Raises the rings of one row of Waves, one after another. A ring starts half of speed below
    /// the attacker and moves up by speed in 10 frames, so in wave 1 it goes from -2 to 2. The
    /// rings aren't destroyed here; Action clears them with DeleteAllEffects.
    /// </summary>
    IEnumerator RaiseRings(int wave)
    {
        var (count, frames, speed) = Waves[wave];
        for (var i = 0; i < count; i++)
        {
            // Wave 2 with i = 3 gives ef_sonic_0 + 23, which is EFFECT + 43.
            var ring = ef_sonic_0 + 10 * wave + i;
            CreateEffect(ring, attacker, "E013_0003", V(0, -0.5f * speed, 0));
            PutBehind(3, ring);
            Move(ring, V(0, speed, 0), F(10));
            CreateParticle(par_fire_fall_0 + wave, attacker, "ch3008/dorv3_fire_fall", V(0, -0.5f, 0), duration: F(30));
            yield return WaitFrame(frames / count);
        }
    }
}
