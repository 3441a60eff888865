/*
 * Builds a blunt hit from sound, shake, an impact ring, a crash and a second ring, all at the
 * anchor from PlaceAnchor. Derived attacks can alter tilt, shake or the whole hit.
 */
namespace Productions;

/// <summary>Normal attacks with something blunt, or with fists.</summary>
public abstract class StrikeAttack : CommonAttackBase
{
    ObjectListID ef_hit_type_B_0 => ef_hit_0 + 15;

    /// <summary>How far the ring of a hit lies back.</summary>
    protected virtual float Tilt => 90;

    protected virtual void HitEffect(float rot)
    {
        PlaySE(1020, SE_VOLUME_MAX);
        PlaySE(1022, SE_VOLUME_MAX);
        ShakeCamera();
        CreateImpact(Tilt, rot + 90);
        Crash();
        CreateEffect(ef_hit_type_B_0 + hitEffectIndex, oth_hit_rot, "E013_0004", rotDeg: V(-90, 0, 0), scale: S(0.35f), speed: 5, isBillboard: true);
        EndHit(rot);
    }

    protected virtual void ShakeCamera() => CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);

    /// <summary>
    /// Doesn't advance the hit index; EndHit does that, so both rings and crash share one number.
    /// </summary>
    protected void Crash()
    {
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E012_0010", scale: S(0.7f), speed: 2, isBillboard: true);
    }
}
