/*
 * Runs in two forms, chosen by isPreparing. While preparing, the lamp only glows for 60 frames and
 * no damage is shown; otherwise Sweep plays the search, the beam and the hits. Both forms are
 * framed by Kindle and Darken, and Exit is called once at the end for either.
 */
namespace Productions;

/// <summary>
/// The searchlight. First the lamp only gathers light; when the turn has come, a beam sweeps over the field and stops at
/// whoever stands in its line.
/// </summary>
public class ch9006_command2 : LampCommand
{
    /// <summary>
    /// ef_burn needs the highest effect number, since the target index is added to it.
    /// </summary>
    readonly ObjectListID ef_beam = EFFECT + 10, ef_glare = EFFECT + 11, ef_cone = EFFECT + 12, ef_burn = EFFECT + 13, oth_beam = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7010, 7012, 9007, 9069, 9080);

    protected override IEnumerator Action()
    {
        yield return Kindle();

        if (isPreparing)
        {
            PlaySE(7012, 0.6f, 0.7f);
            CreateEffect(ef_core, oth_lamp, "E022_0005", scale: S(0.8f), startColor: Light, speed: 2, isBillboard: true, isParent: true);
            yield return WaitFrame(60);
        }
        else
            yield return Sweep();
        yield return Darken();
        Exit();
    }

    /// <summary>
    /// Needs oth_lamp from Kindle, and leaves the targets thrown back and tinted for Darken to
    /// restore.
    /// </summary>
    IEnumerator Sweep()
    {
        CreateEmptyObject(oth_beam, "oth_beam");
        // The beam turns on an anchor of its own, so the glow tied to oth_lamp doesn't turn with
        // it.
        MoveToRelativePos(oth_beam, oth_lamp, V(0, 0, 0));
        PlaySkelAnime(attacker, "attack2", startTime: F(10), speed: 0.4f, mixDuration: F(6));
        PlaySE(9080, SE_VOLUME_MAX, 0.7f);
        CreateEffect(ef_cone, oth_beam, "E021_0019", rotDeg: V(0, 0, -90), scale: V(0.5f, 0.6f, 1), startColor: Light, isParent: true);
        SetEffectZOffset(ef_cone, 2);
        // Taken before any turning, as all three angles are measured from it. With 10 as the
        // middle angle, the cone starts at 70, swings to -30 and comes back to 10, on the target.
        var angles = GetRotateToPosition(oth_beam, target, V(0, 0.4f, 0));
        SetRotate(oth_beam, angles + V(0, 60, 0));
        RotateAbs(oth_beam, angles + V(0, -40, 0), F(40), UpToDown);
        yield return WaitFrame(40);

        RotateAbs(oth_beam, angles, F(16), Down30);
        // The turn takes 16 frames; the other 8 let the cone rest on the target before the beam
        // fires.
        yield return WaitFrame(24);

        PlaySE(9007, SE_VOLUME_MAX, 0.8f);
        PlaySE(7010, SE_VOLUME_MAX, 0.6f);
        SetSkelPlaySpeed(attacker, 0);
        SetEffectColorA(ef_cone, 0, F(8));
        CreateEffect(ef_beam, oth_beam, "E014_0007", rotDeg: V(0, 0, 180), scale: V(0.45f, 0.3f, 1), startColor: Light, loop: true, isParent: true);
        SetEffectGrayScale(ef_beam);
        SetEffectZOffset(ef_beam, 2);
        ScaleAbs(ef_beam, V(0.45f, 1.1f, 1), F(5), Down50);
        CreateEffect(ef_glare, oth_beam, "E021_0009", scale: S(0.8f), startColor: Light, loop: true, isBillboard: true);
        SetEffectZOffset(ef_glare, 3);
        FadeFlash(Light.WithAlpha(0.8f), F(2), F(2), F(16));
        CameraShake(0, 0.25f, F(50), F(1), NO_CURVE);
        BlowTargetAll();
        SetSkelColorTargetAll(C(1, 0.9f, 0.6f));
        foreach (var i in PresentTargets())
            CreateEffect(ef_burn + i, target + i, "E012_0004", V(0, 0.6f, -0.1f), scale: S(0.8f), startColor: Light, isBillboard: true);
        // Half of the damage; the other half follows 30 frames later under the same beam, without
        // a second blow.
        ShowDamageTargetAll(50);
        yield return WaitFrame(30);

        ShowDamageTargetAll(50);
        yield return WaitFrame(22);

        // Beam and glare loop, so they have to be closed by hand: one is flattened, the other
        // faded.
        ScaleAbs(ef_beam, V(0.45f, 0, 0), F(10), Up30);
        SetEffectColorA(ef_glare, 0, F(10));
        yield return WaitFrame(12);
    }
}
