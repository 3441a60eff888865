/*
 * Plays a command in which light gathers beside the attacker, and six beams fly from it on bent
 * paths and strike one after another. Action places the anchors, waits for Gather to play the end
 * of the charge, and launches all the beams in the same frame. Their flights grow longer by 6
 * frames each, and Arrive is called at the same step, so every hit meets its beam. The dmy_beam
 * anchors tie this together: the particles hang on them, Action moves them, and Arrive puts the
 * hits where they have come to rest.
 */
namespace Productions;

/// <summary>Six lights fly off the wrong way. The wind says left, and knows where everybody stands.</summary>
public class ch3015_command1 : CommandProduction
{
    /// <summary>
    /// Bends needs one entry for each beam, and the id ranges below leave room for just six: hitA
    /// takes EFFECT + 12 to 17, and hitB begins at 18.
    /// </summary>
    const int Beams = 6;

    /// <summary>
    /// Some names stand for a run of ids: ef_charge_0 covers three, ef_chargeend_shockline_0 four,
    /// and those of the beams and their hits six each.
    /// </summary>
    readonly ObjectListID ef_charge_0 = EFFECT, ef_energy_0 = EFFECT + 3, ef_wingball_0 = EFFECT + 4, ef_wingball_1 = EFFECT + 5,
        ef_chargeend_shockwave_0 = EFFECT + 6, ef_chargeend_shockwave_1 = EFFECT + 7, ef_chargeend_shockline_0 = EFFECT + 8,
        ef_hitA_0 = EFFECT + 12, ef_hitB_0 = EFFECT + 18, ef_energy_light_0 = EFFECT + 24, ef_injection_shockwave_0 = EFFECT + 25,
        ef_gust_0 = EFFECT + 26, par_beam_0 = PARTICLE + 1, par_bomb_0 = PARTICLE + 7, dmy_target_center = OTHER + 1, dmy_charge = OTHER + 2, dmy_beam_0 = OTHER + 3;

    /// <summary>How far each beam strays before it turns.</summary>
    static readonly Vector3[] Bends = [V(4, 3, 2), V(5, 5, -4), V(4.5f, 2, 3), V(5.5f, 4, -3), V(4, 3.5f, 4), V(5, 6, -2)];

    protected override void Preparation_Se() => LoadSE(3022, 4001, 4002, 6004, 6008, 6013, 7009, 7024, 7031, 7033);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0006", "E021_0008", "E005_0006", "E013_0001", "E011_0005", "E013_0003", "E012_0012");
        PutAnchorAmongTargets(dmy_target_center, V(0, 0.6f, 0));
        PutAnchor(dmy_charge, attacker, V(-0.53f, 1.03f, 0));
        // Each beam gets an anchor of its own on the point of charge, so it can fly off while the
        // effects of the charge stay behind.
        for (var k = 0; k < Beams; k++)
            PutAnchor(dmy_beam_0 + k, dmy_charge, name: $"dmy_beam_{k}");
        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        Approach(V(0, 0.5f, 0), 45, 6, F(28), Down30);
        CameraShake(0, 0.01f, F(28), F(1), NO_CURVE);
        PlaySE(7024, pitch: 1.2f);
        PlaySE(7031, pitch: 1.2f);
        // The same effect three times, turned by 0, 120 and 240 degrees and begun at frames 10, 30
        // and 50, so that the copies don't move in step.
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(ef_charge_0 + k, dmy_charge, "E022_0006", rotDeg: V(0, 120 * k, 0), scale: S(0.6f), startTime: F(10 + 20 * k), speed: 2);
            SetEffectZOffset(ef_charge_0 + k, 10);
        }
        // Speed 0 holds the effect at one moment of its animation; only its alpha changes, from 0
        // up to a faint light over 28 frames.
        CreateEffect(ef_energy_0, dmy_charge, "E021_0008", scale: S(0.2f), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectColorA(ef_energy_0, 0.2f, F(28));
        CreateEffect(ef_energy_light_0, dmy_charge, "E021_0008", startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectColorA(ef_energy_light_0, 0.05f, F(28));
        Dye(ef_charge_0, ef_charge_0 + 1, ef_charge_0 + 2, ef_energy_0, ef_energy_light_0);
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "attack-unique21", loop: true);
        yield return WaitFrame(10);

        // Goes on after Gather's 30 frames, while the fades it started still run for 24 more,
        // under the launch.
        yield return Gather();

        CameraShake(0, 0.04f, F(60), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique22", mixDuration: F(3));
        PlaySE(7033, pitch: 1.5f);
        PlaySE(6013, pitch: 1.5f);
        CreateEffect(ef_injection_shockwave_0, dmy_charge, "E013_0003", rotDeg: V(0, 0, -90), scale: V(0.5f, 0.3f, 0.5f), speed: 2);
        for (var k = 0; k < Beams; k++)
        {
            CreateParticle(par_beam_0 + k, dmy_beam_0 + k, "ch3015/brannoc2_beam", isParent: true);
            // Flies to the first target that StruckBy gives for this beam, or to the middle of the
            // targets if it gives none. Beam 0 needs 40 frames and beam 5 needs 70. Moving the
            // anchor is enough, as the particle is its child.
            MoveB_Sprine(dmy_beam_0 + k, StruckBy(k, Beams) is [var first, ..] ? target + first : dmy_target_center, Bends[k], V(0, 0.3f, 0), F(40 + 6 * k), DownToUp);
        }
        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0.5f, 0.2f, 0), F(40), Down20);
        CameraSetDistance(9, F(40), Down20);
        // This wait and the next make 40 frames, the flight of beam 0. Changing either one parts
        // the hits from the beams.
        yield return WaitFrame(20);

        PlaySE(6004, 0.7f, 1.3f);
        CreateEffect(ef_gust_0, dmy_target_center, "E005_0006", scale: S(2.5f), startColor: C(1, 1, 1, 0.5f), speed: 1.5f);
        Dye(ef_gust_0);
        yield return WaitFrame(20);

        CameraShake(0, 0.12f, F(50), F(1), ShakeLimitedDown);
        for (var k = 0; k < Beams; k++)
        {
            // Beam k lands at frame 40 + 6 * k after the launch, and this loop comes to it at just
            // that frame.
            Arrive(k);
            yield return WaitFrame(6);
        }
        SetEffectColorA(ef_gust_0, 0, F(30));
        yield return WaitFrame(36);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        yield return Close();
    }

    /// <summary>Wings of wind turn around the light at her bow, until it blinks.</summary>
    IEnumerator Gather()
    {
        CameraShake(0, 0.04f, F(4), F(1), NO_CURVE);
        PlaySE(4001);
        PlaySE(4002, pitch: 1.5f);
        ScaleAbs(ef_energy_0, S(0.3f));
        // The handle is kept because the blinking must be stopped before the same two effects are
        // faded out and destroyed.
        var blinking = Blink((ef_energy_0, 0.3f, 0.6f), (ef_energy_light_0, 0.1f, 0.08f));
        // Two wings on opposite sides, the second begun 30 frames further on in its animation. The
        // second shockwave is twice as large and twice as fast as the first, at half its alpha.
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_wingball_0 + k, dmy_charge, "E005_0006", rotDeg: V(0, 180 * k, 0), scale: S(0.4f), startTime: F(30 * k), speed: 3, loop: true);
            // A hundred turns in 1000 frames, about one every 10 frames. The time is only meant to
            // outlast the wing, which is destroyed after 54.
            RotateAdd(ef_wingball_0 + k, V(0, 36000, 0), F(1000));
            SetEffectZOffset(ef_wingball_0 + k, 11);
            CreateEffect(ef_chargeend_shockwave_0 + k, dmy_charge, "E013_0001", scale: S(0.3f + 0.3f * k), startColor: C(1, 1, 1, 1 - 0.5f * k), startTime: F(8),
                speed: 2 + 2 * k, isBillboard: true);
        }
        // Four lines along the diagonals, at 45, 135, 225 and 315 degrees.
        for (var k = 0; k < 4; k++)
        {
            CreateEffect(ef_chargeend_shockline_0 + k, dmy_charge, "E011_0005", rotDeg: V(0, 0, 45 + 90 * k), scale: V(0.2f, 0.8f, 0.8f), startColor: C(1, 1, 1, 0.5f),
                speed: 2, isBillboard: true);
            SetEffectZOffset(ef_chargeend_shockline_0 + k, 11);
        }
        Dye(ef_wingball_0, ef_wingball_1, ef_chargeend_shockwave_0, ef_chargeend_shockwave_1);
        yield return WaitFrame(30);

        StopSubCoroutine(blinking);
        foreach (var energy in new[] { ef_energy_0, ef_energy_light_0, ef_wingball_0, ef_wingball_1 })
        {
            SetEffectColorA(energy, 0, F(24));
            // Destroyed only after the time of the fade, or the light would vanish at once.
            DestroyObject(energy, F(24));
        }
    }

    /// <summary>
    /// The hit of beam k, called when its anchor has reached the target. It ends the beam's
    /// emission and puts two effects and a burst at the anchor.
    /// </summary>
    void Arrive(int k)
    {
        var (ef_hitA, ef_hitB, beam) = (ef_hitA_0 + k, ef_hitB_0 + k, dmy_beam_0 + k);
        PlaySE(3022, 0.5f, 1.2f);
        PlaySE(6008, 0.6f, 1.3f + 0.05f * k);
        EndEmission(par_beam_0 + k);
        // Odd hits are mirrored by a negative x scale, so neighbours don't look the same.
        CreateEffect(ef_hitA, beam, "E005_0006", scale: V(k % 2 == 0 ? 0.8f : -0.8f, 0.8f, 0.8f), speed: 2);
        SetEffectColorA(ef_hitA, 0, F(20));
        CreateEffect(ef_hitB, beam, "E012_0012", rotDeg: V(0, 0, 25 * k), scale: S(0.7f), isBillboard: true);
        SetEffectZOffset(ef_hitB, 10);
        Dye(ef_hitA);
        CreateParticle(par_bomb_0 + k, beam, "ch3015/brannoc2_bomb");
        // Takes the same index and count as StruckBy at the launch. Keep the two alike, or a beam
        // may fly to one target and strike another.
        StrikeInTurn(k, Beams);
    }
}
