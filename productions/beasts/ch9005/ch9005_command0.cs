/*
 * Shakes the tree on the spot and drops a branch on the target, with the blow timed to the end of
 * the fall. The attacker is not moved, so Rest is enough at the end and no way back is needed.
 */
namespace Productions;

/// <summary>A dead tree shakes itself, and a branch falls on somebody's head.</summary>
public class ch9005_command0 : BeastAttack
{
    readonly ObjectListID ef_branch = EFFECT + 60, par_leaves = PARTICLE + 50;

    protected override void Preparation_Se() => LoadSE(1009, 1022, 6002);

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        PlaySkelAnime(attacker, "attack3", mixDuration: F(5));
        PlaySE(6002, SE_VOLUME_MAX, 0.8f);
        yield return WaitFrame(24);

        CameraShake(0, 0.05f, F(8), F(1), ShakeLimitedDown);
        PlaySE(1022, 0.7f, 0.9f);
        CreateEffect(ef_branch, oth_hit_rot, "E091_0010", V(0.2f, 2.6f, -0.1f), V(0, 0, 60), S(1.1f), isBillboard: true);
        SetEffectZOffset(ef_branch, 2);
        MoveToRelativePos(ef_branch, oth_hit_rot, V(0, 0.15f, -0.1f), F(14), Up30);
        // Turns during the same 14 frames as the fall, from 60 degrees to 60 - 110 = -50 at the
        // moment it strikes.
        RotateAdd(ef_branch, V(0, 0, -110), F(14));
        yield return WaitFrame(14);

        BlowTargetAll();
        PlaySE(1009, SE_VOLUME_MAX);
        Burst("E012_0001", 0.6f, 0.12f);
        CreateParticle(par_leaves, oth_hit_rot, "ch9005/leaves", duration: F(80));
        ShowDamageTargetAll(100);
        // The same branch is used again and bounces off to the side; it fades only after these 20
        // frames.
        MoveToRelativePos(ef_branch, oth_hit_rot, V(-0.5f, -0.6f, 0), F(20), isJump: true, jumpHeight: 0.5f);
        RotateAdd(ef_branch, V(0, 0, -200), F(20));
        yield return WaitFrame(20);

        SetEffectColorA(ef_branch, 0, F(10));
        Rest();
        yield return WaitFrame(12);

        Exit();
    }
}
