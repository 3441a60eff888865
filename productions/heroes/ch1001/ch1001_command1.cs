/*
 * Plays a long charge and then a beam that hits three times, as one coroutine with fixed waits
 * between its steps. Action holds the attacker in a pose, gathers light at two anchors, fires, and
 * runs PlayLoopBeamLight beside itself to make the beam's light throb. That routine has no end of
 * its own, so Action stops it before the light is destroyed. BlowUpAfterAll runs nested, and
 * Finish is reached when it is done.
 */
namespace Productions;

/// <summary>A ray as thick as a tree, out of a gun that won't blow up today. The name is for guidance only.</summary>
public class ch1001_command1 : CommandProduction
{
    const int BlackLines = 5;

    static readonly Color ember = C(1, 0.62f, 0.3f);

    /// <summary>
    /// The IDs are fixed offsets. The black lines take EFFECT + 9 to EFFECT + 13; with more than 11
    /// of them they would run into ef_mishap_0 at EFFECT + 20.
    /// </summary>
    readonly ObjectListID ef_emergent_light_0 = EFFECT, ef_emergent_cross_0 = EFFECT + 1, ef_charge_0 = EFFECT + 2, ef_charge_light_0 = EFFECT + 3,
        ef_charge_light_1 = EFFECT + 4, ef_beam_0 = EFFECT + 5, ef_beam_impact_0 = EFFECT + 6, ef_catch_0 = EFFECT + 7, ef_beam_light_0 = EFFECT + 8,
        ef_black_line_0 = EFFECT + 9, ef_mishap_0 = EFFECT + 20, ef_mishap_1 = EFFECT + 21, par_charge_0 = PARTICLE,
        par_beam_splash_0 = PARTICLE + 1, par_beam_moon_0 = PARTICLE + 2, par_foot_smoke_0 = PARTICLE + 3, par_charge_1 = PARTICLE + 4,
        dmy_bazooka = OTHER, dmy_beam = OTHER + 1;

    /// <summary>
    /// These are the sounds that Action and BlowUpAfterAll play; a new one belongs in this list
    /// too.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(3020, 5013, 7008, 7010, 7011, 7012, 7025, 7027, 7031, 7045, 9001, 9007);

    protected override IEnumerator Action()
    {
        // Loading starts here and is waited for below, after the anchors are placed, so no effect
        // is created before it is done.
        var load = Preload("E021_0008", "E012_0012", "E012_0004", "E022_0003", "E013_0004", "E014_0007", "E071_0005", "E002_0013", "E041_0003");
        PutAnchor(dmy_bazooka, attacker, V(0, 0.5f, 1));
        PutAnchor(dmy_beam, attacker, V(-0.7f, 0.85f, 0));
        // As a child of the attacker this anchor takes the beam along when the attacker is pushed
        // back.
        SetParent(dmy_beam, attacker);
        yield return WaitFrame(1);

        yield return load;

        // Speed 0 holds the pose. The motion is later set to frame 60 and runs on from there at
        // speed 2.
        PlaySkelAnime(attacker, "attack-unique20", speed: 0);
        PlaySE(7031, SE_VOLUME_MAX);
        PlaySE(7045, SE_VOLUME_MAX, 0.5f);
        PlaySE(7045, SE_VOLUME_MAX, 0.7f);
        CreateEffect(ef_emergent_light_0, dmy_bazooka, "E021_0008", startColor: C(1, 1, 1, 0), startTime: F(9), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_emergent_light_0, 2);
        CreateParticle(par_charge_0, dmy_bazooka, "ch1001/sorrel2_bazooka_charge", rotDeg: V(70, 0, 0));
        yield return WaitFrame(2);

        Approach(V(0, 0.1f, 0.1f), 55, 6, F(24), Down20);
        yield return WaitFrame(10);

        // The light was created transparent; its 12 frames of fading in match the waits of 10 and
        // 2 before the next step.
        SetEffectColorA(ef_emergent_light_0, 1, F(12));
        yield return WaitFrame(10);

        CreateEffect(ef_emergent_cross_0, dmy_bazooka, "E012_0012", rotDeg: V(0, 0, 45), scale: S(0.6f), isBillboard: true);
        SetEffectZOffset(ef_emergent_cross_0, 2);
        yield return WaitFrame(2);

        PlaySE(7011, 0.7f * SE_VOLUME_MAX, 1.5f);
        SetSkelPlayTime(attacker, F(60));
        SetEffectColorA(ef_emergent_light_0, 0, F(12));
        ScaleAbs(ef_emergent_light_0, S(3), F(12), Down20);
        // Fading, growing and the delay of destruction take 12 frames each, so the light is gone
        // from view when it is destroyed.
        DestroyObject(ef_emergent_light_0, F(12));
        yield return WaitFrame(16);

        SetSkelPlaySpeed(attacker, 2);
        yield return WaitFrame(4);

        PlaySE(5013, SE_VOLUME_MAX);
        CameraShake(0, 0.04f, F(4), F(1), NO_CURVE);
        CreateEffect(ef_catch_0, attacker, "E012_0004", V(-0.15f, 0.3f, 0.5f), startColor: C(1, 1, 1, 0.5f), speed: 1.5f, isBillboard: true);
        yield return WaitFrame(30);

        // The camera moves for 52 frames, the sum of the waits 12 + 30 + 10 up to the collapse of
        // the charge light.
        CameraMovePivotAndCamera(V(-0.2f, 0.4f, 0), F(52), Down20);
        CameraMove(V(0, 0, 1.12f), F(52), Down20);
        CameraShake(0, 0.01f, F(52), F(1), NO_CURVE);
        PlaySE(7027, SE_VOLUME_MAX, 0.7f);
        PlaySE(9001, SE_VOLUME_MAX, 1.5f);
        CreateEffect(ef_charge_0, dmy_beam, "E022_0003", startColor: ember.WithAlpha(0.3f), isBillboard: true);
        CreateParticle(par_charge_1, dmy_beam, "ch1001/sorrel2_beam_charge", rotDeg: V(70, 0, 0));
        yield return WaitFrame(12);

        CreateEffect(ef_charge_light_0, dmy_beam, "E021_0008", scale: S(0.1f), startColor: ember.WithAlpha(0), startTime: F(9), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_charge_light_0);
        SetEffectColorA(ef_charge_light_0, 1, F(30));
        ScaleAbs(ef_charge_light_0, S(0.3f), F(30));
        // The same effect at a hundred times the starting scale, raised to an alpha of just 0.1,
        // lies as a faint glow over the scene.
        CreateEffect(ef_charge_light_1, dmy_beam, "E021_0008", scale: S(10), startColor: ember.WithAlpha(0), startTime: F(9), speed: 0, isBillboard: true);
        SetEffectColorA(ef_charge_light_1, 0.1f, F(30));
        yield return WaitFrame(30);

        SetEffectColorA(ef_charge_light_1, 0, F(10));
        yield return WaitFrame(10);

        // Shrinks to nothing in 12 frames; the wait of 14 leaves 2 dark frames before the beam.
        ScaleAbs(ef_charge_light_0, V(0, 0, 0), F(12), Down30);
        DestroyObject(ef_charge_light_0, F(12));
        yield return WaitFrame(14);

        CameraShake(0, 0.08f, F(80), F(1), NO_CURVE);
        // Pushes the attacker back by 0.2. BlowUpAfterAll later returns the attacker to the
        // default position.
        MoveToRelativePos(attacker, attacker, V(0.2f, 0, 0), F(24), Down20);
        BlowTargetAll();
        PlaySERepeat(7008, 7, F(10), 0.7f * SE_VOLUME_MAX, 1.6f);
        PlaySE(9007, SE_VOLUME_MAX);
        PlaySE(7012, SE_VOLUME_MAX);
        PlaySE(7010, SE_VOLUME_MAX, 0.7f);
        CreateEffect(ef_beam_impact_0, dmy_beam, "E013_0004", rotDeg: V(-45, 0, 0), scale: V(0.1f, 0, 0.4f), startColor: ember, speed: 10,
            loop: true, isParent: true);
        SetEffectZOffset(ef_beam_impact_0, 1);
        CreateEffect(ef_beam_0, dmy_beam, "E014_0007", V(-0.25f, 0, 0), V(0, 0, 180), V(0.25f, 1.1f, 0.64f), ember, loop: true,
            isBillboard: true, isParent: true);
        SetEffectZOffset(ef_beam_0, 2);
        SetEffectSortingOrder(ef_beam_0, 1);
        SetEffectGrayScale(ef_beam_0);
        CreateEffect(ef_beam_light_0, dmy_beam, "E021_0008", scale: S(4), startColor: ember.WithAlpha(0.2f), startTime: F(9), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectZOffset(ef_beam_light_0, 10);
        SetEffectSortingOrder(ef_beam_light_0, 1);
        SetEffectGrayScale(ef_beam_light_0);
        // The handle is kept because this routine runs until it is stopped.
        var flicker = StartSubCoroutine(PlayLoopBeamLight());
        for (var line = 0; line < BlackLines; line++)
        {
            CreateEffect(ef_black_line_0 + line, attacker, "E071_0005", V(0.16f * (line - 2), 0.5f + 0.2f * (line % 2), 0), V(0, 0, 6 * (2 - line)),
                V(0.07f, 1.6f, 1), C(1, 1, 1, 0.55f), loop: true, isBillboard: true, isParent: true);
            SetEffectZOffset(ef_black_line_0 + line, 1);
        }
        CreateParticle(par_beam_splash_0, dmy_beam, "ch1001/sorrel2_beam_splash", rotDeg: V(70, 0, 0), duration: F(84), isParent: true);
        CreateParticle(par_beam_moon_0, dmy_beam, "ch1001/sorrel2_beam_moon", rotDeg: V(0, -90, 0), duration: F(84), isParent: true);
        CreateParticle(par_foot_smoke_0, attacker, "ch1001/sorrel2_foot_smoke", rotDeg: V(70, 0, 0), duration: F(60), isParent: true);
        yield return WaitFrame(2);

        CameraMovePivotAndCamera(V(-1.5f, 0, 0), F(2));
        CameraMove(V(0, 0, -5), F(2));
        // Counted from the start of the beam, damage is shown at frames 14 and 50, and the last
        // time at frame 74.
        for (var share = 0; share < 2; share++)
        {
            yield return WaitFrame(12);

            ShowDamageTargetAll(30);
            yield return WaitFrame(24);
        }
        PlaySE(7025, SE_VOLUME_MAX);
        ShowDamageTargetAll(100);
        CameraShake(0, 0.04f, F(30), F(1), ShakeLimitedDown);
        // The beam closes in two steps: quickly to a thin line in 4 frames, then to nothing in 30.
        ScaleAbs(ef_beam_0, V(0.6f, 0.1f, 0.1f), F(4));
        SetEffectColorA(ef_beam_impact_0, 0, F(20));
        DestroyObject(ef_beam_impact_0, F(20));
        // Stopped before the light is destroyed, or the routine would go on scaling an object that
        // no longer exists.
        StopSubCoroutine(flicker);
        SetEffectColorA(ef_beam_light_0, 0, F(20));
        DestroyObject(ef_beam_light_0, F(20));
        for (var line = 0; line < BlackLines; line++)
        {
            SetEffectColorA(ef_black_line_0 + line, 0, F(12));
            DestroyObject(ef_black_line_0 + line, F(12));
        }
        yield return WaitFrame(4);

        ScaleAbs(ef_beam_0, V(0.5f, 0, 0), F(30), Down30);
        DestroyObject(ef_beam_0, F(30));
        DestroyObject(par_beam_moon_0);
        // The foot smoke is left out, as it was given a duration of 60 frames, which has passed by
        // now.
        foreach (var particles in new[] { par_charge_0, par_charge_1, par_beam_splash_0 })
            EndEmission(particles);
        ReturnBlowTargetAll();
        CameraMovePivotAndCameraToRelativePos(attacker, V(-1, 0.5f, 0), F(24), Down30);
        CameraMove(V(0, 0, 3), F(24), Down30);
        yield return WaitFrame(24);

        // Yielding the routine makes Action wait for its 44 frames.
        yield return BlowUpAfterAll();

        // Takes away the dark tint that BlowUpAfterAll put on the attacker.
        SetSkelColor(attacker, white, F(30));
        yield return Finish();
    }

    IEnumerator BlowUpAfterAll()
    {
        PlaySE(3020, 0.8f, 1.3f);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_mishap_0, attacker, "E002_0013", V(-0.3f, 0.6f, -0.1f), scale: S(0.3f), speed: 2, isBillboard: true);
        CreateEffect(ef_mishap_1, attacker, "E041_0003", V(0, 0.6f, -0.1f), scale: S(0.8f), isBillboard: true);
        SetSkelColor(attacker, C(0.42f, 0.38f, 0.38f));
        PlaySkelAnime(attacker, "base-damage1", mixDuration: F(2));
        // Throws the attacker up a little and lands at the default position, which undoes the push
        // of the beam.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(12), isDefaultPos: true, isJump: true, jumpHeight: 0.4f);
        yield return WaitFrame(44);
    }

    IEnumerator PlayLoopBeamLight()
    {
        // The factor alternates between 1.2 and 1 / 1.2, so two steps cancel out: a scale of 4
        // goes to 4.8 and back to 4, without drifting. The loop has no condition and relies on the
        // caller to stop it.
        for (var size = 1.2f; ; size = 1 / size)
        {
            ScaleMul(ef_beam_light_0, S(size));
            yield return WaitFrame(2);
        }
    }
}
