/*
 * Supplies the parts of a circle spell whose course is set by Action in ElementSpell. The base
 * class reads Circle, Book and Effects, freezes the circle, runs the one magic that ByElement
 * picks, ends the particle emissions and then runs Conclude, which puts a slip on each present
 * target. The magics share the ids from ef_element_magic_0 and par_element_magic_0, which works
 * because one of them runs per cast. Each calls BreakOut, directly or through Whirl, and that call
 * is what fades the frozen circle.
 */
namespace Productions;

/// <summary>The first reminder: what the circle calls comes once, and thoroughly. Then everybody has it in writing.</summary>
public class ch6002_command1 : ElementSpell
{
    readonly ObjectListID ef_slip_0 = EFFECT + 40;

    /// <summary>
    /// Frames is how long the base class waits before it stops the circle and starts the magic. The
    /// circle runs at double speed, so it stops about 100 frames into its animation.
    /// </summary>
    protected override (string Effect, Vector3 Turn, float Size, int Frames) Circle => ("E015_0007", V(0, -24, 0), 0.7f, 50);

    protected override (Vector3 Place, float Size) Book => (V(0, 1.7f, 1.5f), 0.5f);

    /// <summary>
    /// The order must match the base class's choice of magic: fire, water, tree, light, dark. Dark
    /// is made of particles and needs no effect here; the sixth case has no magic at all.
    /// </summary>
    protected override string[] Effects =>
        ByElement<string[]>(["E002_0007"], ["E003_0003", "E003_0012", "E003_0009"], ["E005_0001", "E005_0004", "E013_0004"], ["E014_0011"], [], []);

    protected override void Preparation_Se() =>
        LoadSE(102, 1001, 1009, 3005, 3006, 3014, 3015, 4002, 4006, 4007, 6002, 6004, 6007, 6008, 7001, 7004, 7017, 7018, 7033);

    protected override IEnumerator Conclude()
    {
        foreach (var i in PresentTargets())
        {
            var slip = At(ef_slip_0, i, 50);
            // The pitch climbs along the row, from 1.2 for index 0 to 1.44 for index 3.
            PlaySE(102, 0.8f, 1.2f + 0.08f * i);
            CreateEffect(slip, target + i, "E091_0055", V(0, 0.45f, 0), scale: Readable(0.5f), loop: true, isBillboard: true);
            SetEffectZOffset(slip, 3);
            yield return WaitFrame(4);
        }
        yield return WaitFrame(35);
    }

    protected override IEnumerator FireMagic()
    {
        PlaySE(3014);
        CreateEffect(ef_element_magic_0, oth_target_center, "E002_0007", V(0, -0.6f, 0));
        yield return WaitFrame(25);

        PlaySERepeat(3005, 5, F(15), 0.3f);
        PlaySE(3006, pitch: 0.8f);
        PlaySE(3015, pitch: 0.8f);
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_1_flame", V(0, 0.1f, 0));
        BreakOut(0.3f, 120, gray);
        ShowDamageTargetAll(100);
        yield return WaitFrame(100);

        // The flames stop being fed here, and the 40 frames after it let those in the air burn
        // out.
        EndEmission(par_element_magic_0);
        yield return WaitFrame(40);
    }

    protected override IEnumerator WaterMagic()
    {
        PlaySE(6008, pitch: 1.5f);
        CreateEffect(ef_element_magic_0, oth_target_center, "E003_0003", V(0, -0.03f, 0), V(90, 0, 0), S(2));
        ScaleAbs(ef_element_magic_0, S(0.1f), F(40), Up50);
        yield return WaitFrame(40);

        PlayChord(4007, 0.8f, 1, 1.2f);
        PlaySE(4006);
        PlaySE(1001);
        var (ef_ice, ef_splinters) = (ef_element_magic_0 + 1, ef_element_magic_0 + 2);
        CreateEffect(ef_ice, oth_target_center, "E003_0012", V(0, -0.03f, 0), V(0, 0, -90), S(2));
        CreateEffect(ef_splinters, oth_target_center, "E003_0009", V(0, -0.03f, 0), scale: V(1.2f, 0.8f, 1.2f));
        BreakOut(0.5f, 30, C(0.5f, 0.5f, 1));
        yield return WaitFrame(10);

        // Ten frames in, the ice is stopped and holds everybody for 45 frames. It runs on when it
        // breaks, and the damage is shown then, not when the ice closes.
        SetEffectAnimeSpeed(ef_ice, 0);
        yield return WaitFrame(45);

        PlaySE(4002);
        SetEffectAnimeSpeed(ef_ice, 1);
        SetEffectColorA(ef_ice, 0, F(30));
        SetEffectColorA(ef_splinters, 0, F(30));
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        yield return WaitFrame(45);
    }

    protected override IEnumerator TreeMagic()
    {
        PlaySE(6002);
        CreateEffect(ef_element_magic_0, oth_target_center, "E005_0001", V(0, -0.03f, 0), scale: S(0.8f), speed: 2);
        yield return WaitFrame(40);

        PlayChord(6004, 1.25f, 1.5f);
        CreateEffect(ef_element_magic_0 + 1, oth_target_center, "E005_0004", V(0, -0.6f, 0), startTime: F(50), speed: 1.5f);
        yield return Whirl(2);

        // Whirl leaves the targets in the air, with index 3 raised by 2.2, so they have to be
        // dropped before the slips are handed out.
        yield return DropTargets(ef_element_magic_0 + 10);
        yield return WaitFrame(15);
    }

    protected override IEnumerator LightMagic()
    {
        PlaySE(7004);
        CreateEffect(ef_element_magic_0, oth_target_center, "E014_0011", scale: S(1.2f), speed: 1.25f);
        yield return WaitFrame(25);

        PlaySE(7018, pitch: 1.25f);
        BreakOut(0.3f, 90);
        ShowDamageTargetAll(100);
        yield return WaitFrame(130);
    }

    protected override IEnumerator DarkMagic()
    {
        PlayChord(7033, 0.5f, 0.7f, 0.9f);
        // Emission goes on through the blow and the wait; the base class ends it after this method
        // returns.
        CreateParticle(par_element_magic_0, oth_target_center, "ch6002/ch6002_1_dark", V(0, 1, -1), V(25, 0, 0));
        yield return WaitFrame(8);

        PlaySE(6007, pitch: 1.1f);
        BreakOut(0.3f, 30, gray);
        ShowDamageTargetAll(100);
        yield return WaitFrame(70);
    }
}
