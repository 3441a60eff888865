/*
 * Plays a charged breath attack: the attacker swells a ball at its mouth, steps into the target's
 * row and holds a beam on the targets. Action sets the pace; Charge runs beside it on fixed frame
 * counts, while Beam is started beside it and waited for at the end. The two share the head
 * effect, which Charge creates and Beam shakes and finally shrinks, so Charge has to come first.
 * Both hang their effects on the anchor that follows the face bone.
 */
namespace Productions;

/// <summary>The lion fills its mouth with greens, and gives all of it back. Some of it stays in their hair.</summary>
public class ch6007_command2 : CommandProduction
{
    /// <summary>
    /// Runs of effects count upward from their base, so the gaps are limits: the 15 charge rings
    /// take EFFECT + 1 to + 15, below the beam at + 20, and the 20 beam impacts take + 23 to + 42.
    /// </summary>
    readonly ObjectListID ef_head_0 = EFFECT, ef_charge_impact_0 = EFFECT + 1, ef_beam_0 = EFFECT + 20, ef_beam_1 = EFFECT + 21, ef_beam_blast_0 = EFFECT + 22,
        ef_beam_impact_0 = EFFECT + 23, par_charge_0 = PARTICLE, par_brake_smoke_0 = PARTICLE + 1, par_beam_0 = PARTICLE + 2, par_greens_0 = PARTICLE + 10,
        oth_mouth_center = OTHER + 2,
        oth_attacker_child_base = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(1018, 3015, 6002, 6003, 6004, 9028, 9069);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E014_0017", "E014_0012", "E013_0006", "E013_0003", "E091_0014");
        CreateEmptyObject(oth_mouth_center, "oth_mouth_center");
        SetFollowBone(oth_mouth_center, attacker, "face3");
        PutAnchorOn(oth_attacker_child_base, attacker);
        yield return WaitFrame(0);

        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(12);

        // Loading began before the camera moved, so the approach covers part of the wait. No
        // effect is created before this point.
        yield return load;

        PlaySkelAnime(attacker, "attack-unique31");
        StartSubCoroutine(Charge());
        // Nobody waits for Charge, so this number must cover it: its last ring starts at frame 10
        // + 14 * 5 = 80 and lives 15 frames, which ends at 95.
        yield return WaitFrame(95);

        // Those who are aimed at across a corner stand in another row.
        var row = V(0, 0, GetToTargetRelativePos(attacker, target).Z);
        Move(attacker, row, F(5), Down30);
        CameraSetDistance(10, F(5), Down30);
        // The camera gets the same row offset as the attacker, or the framing would shift whenever
        // the target stands in another row.
        CameraMovePivotAndCamera(V(-1.3f, 0, 0) + row, F(5), Down30);
        PlaySkelAnime(attacker, "attack-unique32", loop: true, mixDuration: F(5));
        yield return WaitFrame(5);

        Move(attacker, V(0.5f, 0, 0), F(30), Down50);
        CreateParticle(par_brake_smoke_0, oth_attacker_child_base, "common_brake_smoke", isParent: true);
        var beam = StartSubCoroutine(Beam());
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f), F(3));
        BlowTargetAll();
        yield return WaitFrame(30);

        EndEmission(par_brake_smoke_0);
        // Beam takes 20 * 4 + 30 = 110 frames and 30 have passed, so about 80 remain. The happy
        // pose must not start while the beam still comes out of the mouth.
        yield return beam;

        PlaySkelAnime(attacker, "emo-happy", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), isDefaultPos: true, isJump: true, jumpHeight: 1);
        yield return Finish();
    }

    IEnumerator Charge()
    {
        yield return WaitFrame(10);

        PlaySE(6002, pitch: 0.8f);
        PlaySE(6003, 0.7f, 1.5f);
        PlaySE(9069);
        CameraShake(0, 0.1f, F(90), F(1), NO_CURVE);
        CreateEffect(ef_head_0, oth_mouth_center, "E091_0014", V(-0.1f, 0.1f, 0), scale: S(0.4f), loop: true, isBillboard: true, isParent: true);
        SetEffectZOffset(ef_head_0, 4);
        ScaleAbs(ef_head_0, S(1.15f), F(80), Up30);
        CreateParticle(par_charge_0, oth_mouth_center, "ch6007/ch6007_2_charge_" + elementName, rotDeg: V(0, 0, 90), isParent: true);
        for (var i = 0; i < 15; i++)
        {
            // The ring plays backwards from frame 90, five frames at a time, so its 15 frames of
            // life bring it back to frame 15. A new one comes after 5 frames, so about three
            // overlap.
            CreateEffect(ef_charge_impact_0 + i, oth_mouth_center, "E013_0004", rotDeg: V(0, 60 * i, 0), scale: V(0.35f, 0.04f, 0.35f), duration: F(15),
                startTime: F(90), speed: -5);
            ScaleMul(ef_charge_impact_0 + i, V(0.1f, 1, 0.1f), F(15), Up30);
            SetEffectZOffset(ef_charge_impact_0 + i, 1);
            yield return WaitFrame(5);
        }
        EndEmission(par_charge_0);
    }

    IEnumerator Beam()
    {
        PlaySE(3015, pitch: 0.9f);
        PlaySE(6004, pitch: 1.2f);
        PlaySE(9028, pitch: 1.3f);
        CameraShake(0, 0.2f, F(150), F(1), NO_CURVE);
        // 110 frames is the whole length of Beam: 80 for the impacts and 30 for the fading.
        ObjectMoveShake(ef_head_0, V(0.03f, 0.02f, 0), F(110));
        CreateEffect(ef_beam_0, oth_mouth_center, "E014_0017", V(-1.5f, 0, 0), scale: V(-1, 1.6f, 1.6f), startColor: elementColor, loop: true,
            isBillboard: true, isParent: true);
        CreateEffect(ef_beam_1, oth_mouth_center, "E014_0012", V(-0.25f, 0, 0), scale: V(1.6f, 0.8f, 0.8f), startColor: elementColor, loop: true,
            isBillboard: true, isParent: true);
        DestroyChildren(ef_beam_1, "E014_0012XYZ_beam_03_01", "E014_0012XYZ_beam_03_02");
        CreateEffect(ef_beam_blast_0, oth_mouth_center, "E013_0006", V(-0.3f, 0, 0), V(0, -5, 90), S(0.15f), elementColor, speed: 1.5f, isParent: true);
        foreach (var part in new[] { ef_beam_0, ef_beam_1, ef_beam_blast_0 })
            SetEffectGrayScale(part);
        SetEffectZOffset(ef_beam_0, 3);
        SetEffectZOffset(ef_beam_1, 3);
        CreateParticle(par_beam_0, oth_mouth_center, "ch6007/ch6007_2_beam_" + elementName, isParent: true);
        for (var i = 0; i < 20; i++)
        {
            CreateEffect(ef_beam_impact_0 + i, oth_mouth_center, "E013_0003", V(-0.5f, 0, 0), V(0, -5, -90), S(0.4f), GetAnalogousColor(elementColor, 2),
                speed: 2, isParent: true);
            // True at i = 1 and i = 11, so two hits of 30 fall during the beam, and the hit of 100
            // waits until the loop is over.
            if (i % 10 == 1)
            {
                PlaySE(1018, 0.6f, 0.8f);
                ShowDamageTargetAll(30);
            }
            yield return WaitFrame(4);
        }

        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        EndEmission(par_beam_0);
        // Only two axes shrink, to a hundredth, so the beams thin out to a line and keep their
        // length.
        ScaleMul(ef_beam_0, V(1, 0.01f, 0.01f), F(30), Down30);
        ScaleMul(ef_beam_1, V(1, 0.01f, 0.01f), F(30), Down30);
        SetEffectAnimeSpeed(ef_beam_1, 0);
        SetEffectAnimeTime(ef_beam_1, 0);
        PlaySE(1018, 0.8f, 0.6f);
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
            CreateParticle(par_greens_0 + i, target + i, "ch6007/ch6007_2_greens", V(0, 0.9f, 0));
        yield return WaitFrame(30);

        DestroyObject(ef_beam_0);
        DestroyObject(ef_beam_1);
        ScaleAbs(ef_head_0, S(0.01f), F(12), Up30);
    }
}
