namespace Productions;

/// <summary>Normal attacks with a gun. Each shot throws the shooter back a little.</summary>
public abstract class GunAttack : CommonAttackBase
{
    protected void HitEffect(float rot)
    {
        PlaySE(3027, SE_VOLUME_MAX);
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        CreateImpact(90, rot + 90);
        CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E012_0010", scale: S(0.75f), speed: 2, isBillboard: true);
        EndHit(rot);
    }

    /// <summary>One shot of a row.</summary>
    /// <param name="recoil">Share of a tile.</param>
    protected void Shoot(int shot, int share, Vector3 toTargetDir, float recoil)
    {
        if (shot == 0)
            BlowTargetAll();
        HitEffect(60 * shot);
        ShowShare(share);
        Move(attacker, -(TILE_SPACE * recoil) * toTargetDir, F(4), Down30);
    }
}
