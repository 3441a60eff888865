namespace Productions;

/// <summary>Normal attacks with something that has an edge.</summary>
public abstract class BladeAttack : CommonAttackBase
{
    /// <summary>How far a hit shakes the picture.</summary>
    protected virtual float Shake => 0.1f;

    /// <param name="rot">The angle of the cut.</param>
    protected virtual void HitEffect(float rot)
    {
        PlaySE(2005, SE_VOLUME_MAX);
        ShakeCamera();
        CreateImpact(90, rot + 90);
        Cut(rot);
    }

    protected virtual void ShakeCamera() => CameraShake(0, Shake, F(10), F(1), NO_CURVE);

    protected void Cut(float rot)
    {
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E011_0004", V(2, 0, 0), scale: S(0.75f), speed: 1.5f, isParent: true);
        EndHit(rot);
    }
}
