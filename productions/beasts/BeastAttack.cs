namespace Productions;

/// <summary>
/// Attacks of those that fight with teeth, wings or their whole body. All their motions strike in the same frame; so do the
/// sound, the number and whatever flies off.
/// </summary>
public abstract class BeastAttack : CommonAttackBase
{
    /// <summary>The frame in which a motion strikes, and how long before it the attacker sets out.</summary>
    const int Impact = 24;

    protected const int RunUp = 8;

    /// <summary>Frames for which a blow stands still, so that it is felt.</summary>
    const int Hold = 4;

    /// <summary>Draws itself up, strikes, and goes back to where it was.</summary>
    /// <param name="reach">How much of the way to the target it takes for that.</param>
    /// <param name="threaten">What is seen while it is on its way.</param>
    protected IEnumerator Strike(string motion, float reach, Action hit, Action? threaten = null)
    {
        PlaceAnchor();
        PlaySkelAnime(attacker, motion, mixDuration: F(5));
        Move(attacker, -0.12f * FindDirection(), F(12), Down30);
        yield return WaitFrame(Impact - RunUp);

        threaten?.Invoke();
        Move(attacker, reach * GetToTargetRelativePos(attacker, target), F(RunUp), Up30);
        yield return WaitFrame(RunUp);

        BlowTargetAll();
        hit();
        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(Hold);

        SetSkelPlaySpeed(attacker, 1);
        yield return WaitFrame(18);

        Rest(10);
        GoBack(isJump: reach > 0.3f);
        yield return WaitFrame(12);

        Exit();
    }

    /// <summary>What is more than a bite is worth a closer look.</summary>
    protected void LookCloser()
    {
        SetMapColor(C(0.75f, 0.75f, 0.75f), F(18), Down30);
        CameraMovePivotAndCameraToRelativePos(oth_hit_rot, V(0, -0.2f, 0) - 0.4f * GetToTargetRelativePos(attacker, target), F(18), Down30);
        CameraSetDistance(8, F(18), Down30);
    }

    /// <summary>A burst in the colour of the attacker's element, with a ring around it.</summary>
    protected void Burst(string effect, float size, float shake)
    {
        CameraShake(0, shake, F(12), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, effect, scale: S(size), startColor: Color.Lerp(effectBaseColor, white, 0.35f), speed: 1.5f, isBillboard: true);
        SetEffectGrayScale(ef_hit_0 + hitEffectIndex);
        CreateImpact(45, 90);
        EndHit(0);
    }
}
