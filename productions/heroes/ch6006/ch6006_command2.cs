/*
 * Plays an attack in which the attacker rises, sweeps a beam around, blows up the ground under the
 * targets and eats what flies out. Action runs the whole sequence. It starts Look as a
 * sub-coroutine beside itself, so the waits in both have to agree, and yields Eat after the
 * explosion. The beam hangs on oth_beam_base, which sits on oth_beam_rot; Action places both
 * before Look and turns only the second. FlipTargets is called in pairs, so that the targets end
 * up facing as they did before.
 */
namespace Productions;

/// <summary>He looks at somebody until it shines out of them; what falls out is his snack.</summary>
public class ch6006_command2 : CommandProduction
{
    /// <summary>
    /// The marks on the ground take one slot each from EFFECT + 10 up, as many as Marks holds.
    /// </summary>
    readonly ObjectListID ef_eye_light_0 = EFFECT + 1, ef_muzzle_0 = EFFECT + 3, ef_beam_0 = EFFECT + 4, ef_explosion_0 = EFFECT + 5, ef_snack_0 = EFFECT + 6,
        ef_gulp_0 = EFFECT + 7, ef_box_0 = EFFECT + 8, ef_indication_0 = EFFECT + 10, par_beam_0 = PARTICLE, par_burst_0 = PARTICLE + 1,
        oth_target_center = OTHER + 1, oth_beam_rot = OTHER + 2, oth_beam_base = OTHER + 3;

    /// <summary>Where the ground shows what is coming.</summary>
    static readonly Vector3[] Marks = [V(-0.7f, 0, 0), V(0.5f, 0, 0.5f), V(-0.5f, 0, -0.5f), V(0, 0, 0.7f)];

    protected override void Preparation_Se() => LoadSE(1010, 3002, 3006, 3008, 5013, 7023, 9009, 9044, 9080);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0012", "E002_0006", "E011_0005", "E002_0005", "E021_0014", "E091_0040", "E091_0041", "E021_0002");
        PutAnchorAmongTargets(oth_target_center);
        // Set up while he still stands on the ground, at about the height his eyes will have after
        // rising by 2. The second anchor sits slightly off the first, so that turning the first
        // swings it round.
        PutAnchor(oth_beam_rot, attacker, V(0, 2.3f, 0));
        PutAnchorOn(oth_beam_base, oth_beam_rot, V(-0.1f, 0, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySERepeat(9009, 4, F(9), 0.3f, 1.4f);
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.5f, 1.1f, 0), F(30), Down20);
        MoveToRelativePos(attacker, attacker, V(0, 2, 0), F(30), Down20);
        yield return WaitFrame(30);

        PlaySERepeat(9009, 3, F(10), 0.3f);
        PlaySkelAnime(attacker, "attack-unique31", loop: true, mixDuration: F(10));
        yield return WaitFrame(8);

        PlaySE(5013, pitch: 1.25f);
        CreateEffect(ef_eye_light_0, attacker, "E012_0012", V(-0.15f, 0.35f, 0), scale: S(0.25f), speed: 0.7f, isBillboard: true);
        SetEffectZOffset(ef_eye_light_0, 3);
        RotateAdd(ef_eye_light_0, V(0, 0, 360), F(22));
        yield return WaitFrame(24);

        // Runs alongside: Look spends its first 10 frames on the glow, exactly the wait below, so
        // the beam appears when the turning starts.
        StartSubCoroutine(Look());
        yield return WaitFrame(10);

        // One full turn in 60 frames, as long as Look keeps the beam alive. The waits below, 25 +
        // 10 + 25, add up to the same 60.
        RotateAdd(oth_beam_rot, V(0, 360, 0), F(60), UpToDown);
        BlowTargetAll();
        yield return WaitFrame(25);

        // The targets turn 5 frames before the middle of the sweep and turn back 5 frames after
        // it.
        FlipTargets();
        yield return WaitFrame(10);

        FlipTargets();
        yield return WaitFrame(25);

        // The loop follows Marks.Length, so a mark can be added there alone. Each costs 5 frames,
        // which puts the explosion 4 * 5 + 20 = 40 frames after the first.
        for (var i = 0; i < Marks.Length; i++)
        {
            PlaySE(9044, 0.7f);
            PlaySE(3002, 0.7f);
            CameraShake(0, 0.1f, F(5), F(1), ShakeLimitedDown);
            CreateEffect(ef_indication_0 + i, oth_target_center, "E021_0014", Marks[i], V(-15, 0, 0), S(0.3f), C(1, 1, 1, 0.7f), speed: 2, isBillboard: true);
            SetEffectZOffset(ef_indication_0 + i, 1);
            Dye(ef_indication_0 + i);
            yield return WaitFrame(5);
        }
        yield return WaitFrame(20);

        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedDown);
        PlaySE(3006);
        PlaySE(3008);
        CreateEffect(ef_explosion_0, oth_target_center, "E002_0005", V(0, 0.3f, 0), scale: S(0.7f), speed: 2.5f, isBillboard: true);
        Dye(ef_explosion_0);
        // The path ends in the element's name, so a particle has to exist for whichever element
        // the attacker has.
        CreateParticle(par_burst_0, oth_target_center, "ch6012/ch6012_eruption_" + elementName, scale: S(0.8f));
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f), F(5));
        ShowDamageTargetAll(100);
        FadeFlash(elementColor.WithAlpha(0.6f), F(3), F(1), F(10));
        yield return WaitFrame(12);

        EndEmission(par_burst_0);
        yield return WaitFrame(8);

        yield return Eat();

        PlaySERepeat(9009, 4, F(9), 0.3f, 1.4f);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), UpToDown, isDefaultPos: true);
        // The 40 matches the frames of the descent started above.
        yield return Finish(40);
    }

    /// <summary>They look after what passes by.</summary>
    void FlipTargets()
    {
        // A second call undoes the first, provided the same targets are still present.
        foreach (var i in PresentTargets())
            FlipObjectX(target + i);
    }

    /// <summary>
    /// Shows the beam and clears it away, but does not turn it: everything here hangs on
    /// oth_beam_base and follows the rotation that Action gives to its anchor.
    /// </summary>
    IEnumerator Look()
    {
        var hum = PlaySE(9080, 0.5f, 0.5f);
        // Created invisible and held still at frame 30 by speed 0, so the glow comes only from the
        // fade to 0.6.
        CreateEffect(ef_muzzle_0, oth_beam_base, "E002_0006", scale: S(0.1f), startColor: C(1, 1, 1, 0), startTime: F(30), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectColorA(ef_muzzle_0, 0.6f, F(10));
        Dye(ef_muzzle_0);
        yield return WaitFrame(10);

        CreateEffect(ef_beam_0, oth_beam_base, "E011_0005", rotDeg: V(0, 0, -115), scale: V(0.6f, 0.15f, 0.15f), startTime: F(10), speed: 0,
            isParent: true);
        // The offset of -2.3 cancels the height of the anchor, which brings these particles down
        // to the ground beneath the beam.
        CreateParticle(par_beam_0, oth_beam_base, "ch6006/ch6006_2_point_" + elementName, V(-1, -2.3f, 0), scale: S(0.6f), isParent: true);
        yield return WaitFrame(60);

        SetVolumeSEFade(hum, 0, F(10));
        SetEffectColorA(ef_muzzle_0, 0, F(10));
        SetEffectColorA(ef_beam_0, 0, F(10));
        EndEmission(par_beam_0);
    }

    /// <summary>The best of it flies into the air. He is there first.</summary>
    IEnumerator Eat()
    {
        PlaySE(7023);
        CreateEffect(ef_snack_0, oth_target_center, "E091_0040", V(0, 0.6f, 0), scale: S(0.2f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_snack_0, 10);
        ScaleAbs(ef_snack_0, S(0.7f), F(15), Down30);
        RotateAdd(ef_snack_0, V(0, 0, 720), F(45));
        // The flight takes 45 frames, the same as the waits of 35 and 10 below. The bite starts 10
        // frames before the arrival, so that the mouth is ready when the snack gets there.
        MoveToRelativePos(ef_snack_0, attacker, V(-0.25f, 0.3f, 0), F(45), isJump: true, jumpHeight: 1.2f);
        yield return WaitFrame(35);

        PlaySkelAnime(attacker, "attack1", speed: 1.5f, mixDuration: F(3));
        yield return WaitFrame(10);

        PlaySE(1010, 0.6f, 1.6f);
        // The snack loops and would hang in the air, so it is removed in the frame it arrives.
        DestroyObject(ef_snack_0);
        CreateEffect(ef_gulp_0, attacker, "E021_0002", V(-0.2f, 0.35f, 0), scale: S(0.15f), speed: 2, isBillboard: true, isParent: true);
        SetEffectZOffset(ef_gulp_0, 3);
        Dye(ef_gulp_0);
        CreateEffect(ef_box_0, attacker, "E091_0041", V(-0.3f, 0.2f, 0), scale: S(0.7f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_box_0, 10);
        // The box drops by 2, the height he had risen, and lands near the ground. It needs 30
        // frames but the method waits 25, so it is still falling when he starts down.
        Move(ef_box_0, V(-0.6f, -2, 0), F(30), isJump: true, jumpHeight: 0.5f);
        RotateAdd(ef_box_0, V(0, 0, 360), F(30));
        // A move of zero with a jump is a hop on the spot; he keeps his height.
        Move(attacker, V(0, 0, 0), F(15), isJump: true, jumpHeight: 0.25f);
        yield return WaitFrame(25);
    }
}
