/*
 * Plays a duel of stares that ends in a beam and one blow on all targets. Action builds a chain of
 * anchors for the magic circles, then runs TurnWorld, Bind, DrawCircles and Fire in that order.
 * Each scene leaves effects standing for the later ones: the inverted world and the eye stay until
 * Fire closes the eye, goes to black and deletes everything. Damage is shown only after that, on
 * the plain field.
 */
namespace Productions;

/// <summary>Who blinks first has lost: all the world turns inside out under his gaze, and an eye in it looks back. Then it blinks.</summary>
public class ch6014_command2 : CommandProduction
{
    /// <summary>
    /// Both counts fill their rows of ids: the small circles take EFFECT + 12 to 19, the lightning
    /// EFFECT + 20 to 29, and the hits begin at EFFECT + 30. One more of either would run into the
    /// next row.
    /// </summary>
    const int Circles = 8, Strokes = 10;

    readonly ObjectListID ef_diff_world_0 = EFFECT, ef_eye_0 = EFFECT + 1, ef_magic_cricle_0 = EFFECT + 2, ef_magic_cricle_1 = EFFECT + 3, ef_beam_0 = EFFECT + 4,
        ef_beam_spark_0 = EFFECT + 6, ef_mini_magic_cricle_0 = EFFECT + 12, ef_thunder_0 = EFFECT + 20, ef_hit_0 = EFFECT + 30, ef_magic_cage_0 = EFFECT + 40,
        par_charge_0 = PARTICLE, oth_target_center = OTHER + 1, oth_magic_circle_base_rot = OTHER + 2, oth_magic_circle_rot = OTHER + 3,
        oth_mini_magic_circle_rot = OTHER + 10;

    const float EyeSize = 1.2f;

    /// <summary>
    /// Only the height is pressed flat, so the eye looks closed at full width. Bind creates it like
    /// this and Fire returns it to this.
    /// </summary>
    static readonly Vector3 Shut = V(EyeSize, 0.02f, EyeSize);

    protected override void Preparation_Se() => LoadSE(1004, 5001, 5006, 7005, 7010, 7015, 7022, 7031, 7044, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0023", "E015_0022", "E015_0005", "E015_0019", "E015_0016", "E006_0013", "E014_0012", "E006_0011", "E006_0014", "E091_0019");
        PutAnchorAmongTargets(oth_target_center);
        // The anchors form a chain: the base hangs on him and moves with him, the turning anchor
        // hangs on the base, and the small ones hang on the turning one. Turning the middle one
        // therefore carries the small circles round without touching the tilt of the base.
        PutAnchorOn(oth_magic_circle_base_rot, attacker, V(-0.6f, 0.8f, 0.3f));
        PutAnchorOn(oth_magic_circle_rot, oth_magic_circle_base_rot);
        for (var k = 0; k < Circles; k++)
        {
            PutAnchorOn(oth_mini_magic_circle_rot + k, oth_magic_circle_rot, name: "oth_mini_magic_circle_rot");
            // Eight circles stand 360 / 8 = 45 degrees apart, so number 2 is at 90. The division
            // is between integers: a count of 7 would give steps of 51 and leave a last gap of 54.
            RotateAbs(oth_mini_magic_circle_rot + k, V(360 / Circles * k, 0, 0));
        }
        // Seen from the side alone the circles would be nothing but a line.
        SetRotate(oth_magic_circle_base_rot, V(0, 35, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        CameraMovePivotAndCamera(V(1, 0, 0), F(28), Down30);
        CameraSetDistance(4, F(30), Up30);
        Move(attacker, V(1, 0, 0), F(30), Down30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(5));
        yield return WaitFrame(30);

        yield return TurnWorld();

        yield return Bind();

        yield return DrawCircles();

        yield return Fire();

        // Takes back the step of 1 to the side made above, by going to his default position.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), Down30, isDefaultPos: true);
        yield return Finish();
    }

    /// <summary>His eye opens, and everything has the colour of its opposite.</summary>
    IEnumerator TurnWorld()
    {
        PlaySE(7022);
        PlaySE(9038);
        CameraSetDistance(7, F(10), Down50);
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(5));
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        // Speed 0 keeps the effect still, so it is a plain shape that swells from 0.2 to 20 and
        // inverts what lies behind it. The map turns white over the same 16 frames and on the same
        // curve.
        CreateEffect(ef_diff_world_0, attacker, "E062_0023", V(-0.1f, 0.84f, 0.75f), scale: S(0.2f), speed: 0, isBillboard: true);
        ChangeEffectBlendType(ef_diff_world_0, BlendType.NEGA);
        SetEffectSortingOrder(ef_diff_world_0, 10);
        SetEffectZOffset(ef_diff_world_0, 10);
        ScaleAbs(ef_diff_world_0, S(20), F(16), Up100);
        SetMapColor(white, F(16), Up100);
        yield return WaitFrame(40);
    }

    IEnumerator Bind()
    {
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(20), Down30);
        CameraSetDistance(9, F(20), Down30);
        yield return WaitFrame(20);

        PlaySE(7044);
        CreateEffect(ef_eye_0, oth_target_center, "E091_0019", V(0, 2.7f, 0), scale: Shut, speed: 0, isBillboard: true);
        ScaleAbs(ef_eye_0, S(EyeSize), F(14), Down30);
        CameraShake(0.1f, 0, F(30), F(1), ShakeLimitedDown);
        BlowTargetAll();
        foreach (var i in PresentTargets())
        {
            // The later loop has to pass the same base, number and 50 to reach the same cage
            // again.
            var ef_cage = At(ef_magic_cage_0, i, 50);
            CreateEffect(ef_cage, target + i, "E015_0022", scale: S(1.2f), startColor: elementColor.WithAlpha(0), speed: 0);
            DestroyChildren(ef_cage, "Bars");
            SetEffectColorA(ef_cage, 0.5f, F(30));
            ScaleAbs(ef_cage, V(0.5f, 0.9f, 0.5f), F(30), Down30);
            // One whole turn, so the cage ends facing the way it began, in step with its shrinking
            // and its colour.
            RotateAdd(ef_cage, V(0, 360, 0), F(30), Down30);
        }
        yield return WaitFrame(35);

        foreach (var i in PresentTargets())
            SetEffectColorA(At(ef_magic_cage_0, i, 50), 0.15f, F(15));
        yield return WaitFrame(15);
    }

    IEnumerator DrawCircles()
    {
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.5f, 0.5f, 0), F(20), Down30);
        CameraSetDistance(7, F(20), Down30);
        yield return WaitFrame(20);

        PlaySE(7015);
        CreateEffect(ef_magic_cricle_0, oth_magic_circle_base_rot, "E015_0005", rotDeg: V(0, 0, 90), scale: S(0.1f), loop: true, isParent: true);
        SetEffectZOffset(ef_magic_cricle_0, 5);
        ScaleAbs(ef_magic_cricle_0, S(0.6f), F(10));
        yield return WaitFrame(20);

        CreateEffect(ef_magic_cricle_1, oth_magic_circle_rot, "E015_0019", V(0, 0.025f, 0), V(0, 0, 90), V(1.2f, 0.01f, 1.2f), loop: true, isParent: true);
        SetEffectZOffset(ef_magic_cricle_1, 5);
        CameraShake(0, 0.05f, F(150), F(2), NO_CURVE);
        // Three turns in 300 frames. The rest of this method takes only 65 + 20 = 85, so the
        // circles are still turning all through the shot in Fire.
        RotateAdd(oth_magic_circle_rot, V(-1080, 0, 0), F(300));
        CreateParticle(par_charge_0, oth_magic_circle_base_rot, "ch6014/ch6014_2_charge", scale: S(0.7f));
        PlaySE(7031);
        for (var i = 0; i < Strokes; i++)
        {
            Charge(i);
            // The pauses shrink from 11 frames to 2, which makes 65 in all. With more strokes the
            // wait would reach 0 at the twelfth.
            yield return WaitFrame(11 - i);
        }
        EndEmission(par_charge_0);
        CameraSetDistance(5, F(20), Up30);
        yield return WaitFrame(20);
    }

    /// <summary>Lightning jumps into the circle, and each stroke leaves a small one on its rim.</summary>
    void Charge(int stroke)
    {
        PlaySE(5006, 0.6f, 0.8f + 0.08f * stroke);
        // The angle is a multiple of 60 that jumps about: stroke 1 gives 60, stroke 2 gives 240,
        // and stroke 7 gives 60 * 2 * 7 = 840, which is 120.
        CreateEffect(ef_thunder_0 + stroke, oth_magic_circle_base_rot, "E006_0013", rotDeg: V(60 * (stroke % 5) * stroke, 0, 0), scale: S(0.5f), isParent: true);
        // There are anchors for strokes 0 to 7 only, so strokes 8 and 9 bring lightning and no
        // circle.
        if (stroke >= Circles)
            return;
        var ef_circle = ef_mini_magic_cricle_0 + stroke;
        // The anchor sits in the middle and is already turned to its place, so 1.6 along its own
        // axis puts the circle on the rim.
        CreateEffect(ef_circle, oth_mini_magic_circle_rot + stroke, "E015_0016", V(0, 1.6f, 0), V(0, 0, 90), S(0.01f), loop: true, isParent: true);
        SetEffectZOffset(ef_circle, 5);
        ScaleAbs(ef_circle, S(0.4f), F(10));
    }

    IEnumerator Fire()
    {
        PlaySE(7010);
        PlaySE(5001);
        CameraSetDistance(9, F(10), Down30);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(20), Down30);
        CameraShake(0, 0.2f, F(60), F(1), NO_CURVE);
        CreateEffect(ef_beam_0, oth_magic_circle_base_rot, "E014_0012", scale: V(2, 1.2f, 1.2f), speed: 3, loop: true);
        for (var j = 0; j < 3; j++)
        {
            // The three sparks are turned by 0, 60 and 120 degrees and start 0, 10 and 20 frames
            // into their loop, so they don't flicker alike.
            CreateEffect(ef_beam_spark_0 + j, oth_magic_circle_base_rot, "E006_0011", rotDeg: V(60 * j, 0, 0), scale: V(0.7f, 1.5f, 1.5f), startTime: F(10 * j),
                loop: true);
            Dye(ef_beam_spark_0 + j);
        }
        foreach (var i in PresentTargets())
        {
            PlaySE(5006, 0.4f, Between(0.9f, 1.3f));
            CreateEffect(At(ef_hit_0, i, 10), target + i, "E006_0014", scale: S(0.5f));
            // The scene grows by 3 frames for each target present: five of them add 15.
            yield return WaitFrame(3);
        }
        yield return WaitFrame(24);

        PlaySE(9038, pitch: 1.4f);
        // The lid needs 8 frames, and black starts to fall after 6 and is complete at 11, so the
        // eye is seen closing and is shut before the dark is full.
        ScaleAbs(ef_eye_0, Shut, F(8), Up30);
        yield return WaitFrame(6);

        FadeStart(clear, black, F(5));
        yield return WaitFrame(6);

        // Now they have blinked. There are many of them, each with a number.
        DeleteAllEffects();
        // The camera is set and the white map turned gray while the screen is black, so the jump
        // in view is not seen.
        LookAt(oth_target_center, 45, 12);
        SetMapColor(gray);
        FadeStartFromCurrent(clear, F(6));
        PlaySE(1004);
        PlaySE(7005);
        CameraShake(0, 0.4f, F(40), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);
    }
}
