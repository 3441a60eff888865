namespace Productions;

/// <summary>Normal attacks with a spear.</summary>
public abstract class SpearAttack : BladeAttack
{
    protected override void HitEffect(float rot)
    {
        PlaySE(2005, SE_VOLUME_MAX);
        ShakeCamera();
        CreateImpact(45, rot + 90);
        Cut(rot);
    }

    /// <summary>All thrusts in a row begin alike.</summary>
    protected void FirstThrust(Vector3 toTargetDir)
    {
        SetSkelPlaySpeed(attacker, 3);
        SetSkelPlayTime(attacker, F(25));
        Move(attacker, 0.2f * toTargetDir, F(5), Down30);
        BlowTargetAll();
        ShowShare(25);
        HitEffect(0);
    }

    /// <summary>And end with one that has a run-up.</summary>
    protected void LastThrust(Vector3 toTargetDir)
    {
        Move(attacker, 0.5f * toTargetDir, F(3), Down50);
        ShowShare(50);
        HitEffect(0);
    }
}
