/*
 * Supplies the two halves of a spell: Invoke for the cast and HitEffect for each hit. HitEffect
 * draws at the anchor, so PlaceAnchor has to come first.
 */
namespace Productions;

/// <summary>Normal attacks by magic.</summary>
public abstract class MagicAttack : CommonAttackBase
{
    /// <summary>
    /// Computed on each use, so it follows ef_hit_0 when places shift: partner 2 gets EFFECT + 55.
    /// Impacts start at + 10, which leaves room for five hits below it.
    /// </summary>
    ObjectListID ef_invocation_0 => ef_hit_0 + 15;

    /// <summary>How far a hit shakes the picture.</summary>
    protected abstract float Shake { get; }

    /// <summary>A light over the head of whoever casts.</summary>
    protected void Invoke(string motion)
    {
        PlaySkelAnime(attacker, motion);
        PlaySE(7004, SE_VOLUME_MAX);
        PlaySE(7001, 0.5f * SE_VOLUME_MAX, 1.8f);
        CreateEffect(ef_invocation_0, attacker, "E021_0002", V(0, 1.25f, 0), scale: S(0.28f), startColor: GetAnalogousColor(effectBaseColor, -1), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_invocation_0, 2);
        SetEffectGrayScale(ef_invocation_0);
    }

    protected void HitEffect(float rot)
    {
        PlaySE(3016, 0.6f * SE_VOLUME_MAX, 2);
        PlaySE(6006, SE_VOLUME_MAX);
        CameraShake(0, Shake, F(10), F(1), NO_CURVE);
        CreateImpact(45, rot + 90);
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E013_0003", scale: S(0.75f), speed: 2, isBillboard: true);
        // Must stay last, as it raises the index used above.
        EndHit(rot);
    }
}
