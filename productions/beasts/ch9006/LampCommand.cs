/*
 * Gives lamp commands a shared opening and ending. A derived Action yields Kindle first, plays its
 * own part, yields Darken and then calls Exit itself. Darken fades the lamp that Kindle made, so
 * the order matters, and both are iterators: calling one without yielding it does nothing.
 */
namespace Productions;

/// <summary>What the colossus does with its lamp. It is a lighthouse: others stand in its light, and the field is night.</summary>
public abstract class LampCommand : CommandProduction
{
    /// <summary>
    /// Derived commands number their own effects from EFFECT + 10 and their own objects from OTHER
    /// + 1, clear of these.
    /// </summary>
    protected readonly ObjectListID ef_lamp = EFFECT, ef_core = EFFECT + 1, par_lamp = PARTICLE, oth_lamp = OTHER;

    protected static readonly Color Night = C(0.25f, 0.27f, 0.4f), Light = C(1, 0.92f, 0.62f);

    /// <summary>Night falls, and the lamp is lit.</summary>
    protected IEnumerator Kindle()
    {
        CreateEmptyObject(oth_lamp, "oth_lamp");
        SetFollowBone(oth_lamp, attacker, "pos-eye");
        SetMapColor(Night, F(30), Down30);
        PlaySkelAnime(attacker, "base-power-up", loop: true, speed: 0.7f, mixDuration: F(10));
        PlaySE(9069, SE_VOLUME_MAX, 0.8f);
        CreateParticle(par_lamp, oth_lamp, "ch9006/lamp", isParent: true);
        // Starts tiny and transparent; the next steps bring it to full size in the 40 frames
        // waited below.
        CreateEffect(ef_lamp, oth_lamp, "E021_0003", scale: S(0.1f), startColor: Light.WithAlpha(0), isBillboard: true, loop: true, isParent: true);
        SetEffectZOffset(ef_lamp, 3);
        SetEffectColorA(ef_lamp, 1, F(40));
        ScaleAbs(ef_lamp, S(0.9f), F(40), Up30);
        yield return WaitFrame(40);

        EndEmission(par_lamp);
    }

    protected IEnumerator Darken()
    {
        SetEffectColorA(ef_lamp, 0, F(20));
        // Also clears what the derived command did to the targets and the camera.
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(20));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        SetMapColor(white, F(24), Down20);
        CameraMoveReset(F(24), Down20);
        CameraRotateReset(F(24), Down20);
        yield return WaitFrame(26);
    }
}
