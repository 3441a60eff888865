/*
 * Plays a rise, a charge in the air and a blow on the floor that shows 40, then cracks in the
 * ground and a second hit of 100. Action runs the main line and starts CrackGround beside it,
 * which in turn starts one Crack per heading without waiting for it. Nothing reports back when the
 * cracks are done, so the 70 frames Action waits are matched to their timing by hand. Each crack
 * works in its own block of IDs, worked out from its index.
 */
namespace Productions;

/// <summary>One blow on the floor, and cracks run through it in four directions.</summary>
public class ch4002_command2 : CommandProduction
{
    /// <summary>
    /// Every crack takes five IDs, so four cracks use EFFECT + 10 to + 29 for pieces and OTHER + 10
    /// to + 29 for joints, with their starting anchors on OTHER to OTHER + 3. More pieces per crack
    /// would need a larger factor than 5 wherever it stands.
    /// </summary>
    readonly ObjectListID ef_charge_0 = EFFECT, ef_light_0 = EFFECT + 1, ef_impact_0 = EFFECT + 2, ef_impact_1 = EFFECT + 3, ef_ground_light_0 = EFFECT + 10,
        par_rock_0 = PARTICLE, otherBase = OTHER, otherChild = OTHER + 10;

    /// <summary>Where the four cracks run.</summary>
    static readonly int[] Headings = [45, -120, 130, -60];

    protected override void Preparation_Se() => LoadSE(8, 3016, 6007, 7031, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E002_0007", "E012_0004", "E011_0005", "E013_0004", "E014_0002");
        Approach(V(0, 0, 0), 35, 5, F(10), Down30);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack2", speed: 0.1f);
        Move(attacker, V(0, 1, 0), F(30), Down30);
        CameraMovePivotAndCamera(V(0, 1.25f, 0), F(30), Down30);
        yield return WaitFrame(30);

        // The rise needs no effects, so loading can go on behind it. From here on they are
        // created.
        yield return load;

        PlaySE(7031);
        PlaySE(6007, pitch: 1.2f);
        CreateEffect(ef_charge_0, attacker, "E002_0007", V(0.05f, 0.4f, 0), scale: V(0.7f, 0.4f, 0.7f), startColor: C(1, 1, 1, 0), startTime: F(20),
            speed: 0.5f, isBillboard: true);
        DestroyChildren(ef_charge_0, "Null_2");
        SetEffectColorA(ef_charge_0, 0.6f, F(20));
        Dye(ef_charge_0);
        SetEffectZOffset(ef_charge_0, -2);
        // Over 40 frames the charge goes from 0.7 wide and 0.4 high to 0.07 and 0.8, a thin
        // upright streak.
        ScaleMul(ef_charge_0, V(0.1f, 2, 0.1f), F(40), Up50);
        CameraShake(0, 0.05f, F(54), F(2), NO_CURVE);
        CameraMove(V(0, 0, 3), F(40), Up50);
        yield return WaitFrame(40);

        CameraMove(V(0, 0, -3), F(10), Down30);
        PlaySE(8);
        CreateEffect(ef_light_0, attacker, "E012_0004", V(0.05f, 0.762f, 0), scale: S(1.5f), isBillboard: true);
        SetEffectZOffset(ef_light_0, -5);
        DestroyChildren(ef_light_0, "e300_01");
        yield return WaitFrame(15);

        PlaySkelAnime(attacker, "attack2");
        yield return WaitFrame(22);

        // Takes back the rise of 1 within 3 frames; the blow waits for just these, so change both
        // together.
        Move(attacker, V(0, -1, 0), F(3));
        CameraMovePivotAndCamera(V(0, -0.75f, 0), F(3), Down30);
        CameraSetDistance(8, F(10), Down30);
        yield return WaitFrame(3);

        PlaySE(3016);
        BlowTargetAll();
        ShowDamageTargetAll(40);
        CameraShake(0, 1, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, attacker, "E011_0005", V(-0.1f, -0.1f, 0), V(0, 0, 90), isBillboard: true);
        SetEffectSortingOrder(ef_impact_0, 1);
        SetEffectZOffset(ef_impact_0, 1);
        // Three rings, 5 frames apart. Each grows from 0.25 to 2.5 across in 30 frames while it
        // fades, so they overlap like waves.
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_impact_1 + i, attacker, "E013_0004", V(0, 0.01f, 0), scale: S(0.25f));
            ScaleMul(ef_impact_1 + i, V(10, 5, 10), F(30), Down30);
            SetEffectColorA(ef_impact_1 + i, 0, F(30));
            yield return WaitFrame(5);
        }
        yield return WaitFrame(12);

        // Starts silent so that the fade can bring it in. The handle is kept because the same
        // sound is faded out and stopped after the second hit.
        var quake = PlaySE(11002, 0);
        SetVolumeSEFade(quake, 1, F(70));
        CameraShake(0, 0.7f, F(84), F(3), Up50);
        CameraSetDistance(9, F(70), Up100);
        StartSubCoroutine(CrackGround());
        yield return WaitFrame(70);

        PlaySE(3016);
        FadeFlash(glare with { A = 0.7f }, F(3), F(2), F(15));
        ShowDamageTargetAll(100);
        CameraShake(0, 0.6f, F(40), F(2), ShakeLimitedDown);
        SetVolumeSEFade(quake, 0, F(30));
        // Ten frames more than the fade of the quake, so StopSE comes when it is already silent.
        yield return WaitFrame(40);

        StopSE(quake);
        yield return Finish();
    }

    IEnumerator CrackGround()
    {
        for (var i = 0; i < Headings.Length; i++)
        {
            StartSubCoroutine(Crack(i));
            // Waits of 2, 4 and 6 start the cracks at frames 0, 2, 6 and 12.
            yield return WaitFrame(2 * (i + 1));
        }
    }

    /// <summary>One crack: five pieces, each from the end of the one before, turned the other way and a little further on the colour circle.</summary>
    IEnumerator Crack(int index)
    {
        var (end, color) = (otherBase + index, elementColor);
        PutAnchor(end, attacker, name: "locator");
        RotateAbs(end, V(0, Headings[index], 0));
        yield return WaitFrame(0);

        for (var i = 0; i < 5; i++)
        {
            var (piece, joint) = (ef_ground_light_0 + 5 * index + i, otherChild + 5 * index + i);
            // The first three pieces sound, louder and deeper each time: volume 0.1, 0.2, 0.3 at
            // pitch 1, 0.8, 0.6.
            if (i < 3)
                PlaySE(3016, 0.1f * (i + 1), 1 - 0.2f * i);
            CreateEffect(piece, end, "E014_0002", V(0.5f, 0.01f, 0), scale: S(0.5f), startColor: C(1, 1, 1, 0.7f), duration: 5, loop: true, isParent: true);
            SetEffectHue(piece, color);
            color = GetAnalogousColor(color, -0.5f);
            if (i is 1 or 2 or 3)
                CreateParticle(par_rock_0 + 5 * index + i, end, "ch4002/talvo3_ground", V(0, -1, 0), scale: S(0.2f * i), duration: F(200), isParent: true);

            PutAnchorOn(joint, end, name: "locator");
            // Gives 30, -60, 90, -120 and 150 degrees, so the zigzag gets sharper towards the tip.
            RotateAbs(joint, V(0, (i % 2 == 0 ? 30 : -30) * (i + 1), 0));
            end = joint;
            yield return WaitFrame(0);

            // Given no duration, the joint jumps to the far end of this piece. It is already
            // stored as the end, so the next piece hangs there; the fifth joint carries nothing.
            Move(joint, V(1.2f, 0, 0));
            // Waits of 30, 20, 10, 0 and 0 let the crack speed up: its pieces come at about 0, 30,
            // 50, 60 and 60. Math.Max is needed for the fifth, where the sum gives -10.
            yield return WaitFrame(Math.Max(0, 30 - 10 * i));
        }
    }
}
