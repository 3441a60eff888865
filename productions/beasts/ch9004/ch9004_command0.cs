/*
 * Climbs, dives through the target and out on the other side, and flies home, all by its own
 * timing instead of Strike.
 */
namespace Productions;

/// <summary>A bat climbs out of sight and dives.</summary>
public class ch9004_command0 : BeastAttack
{
    readonly ObjectListID ef_wave = EFFECT + 60;

    protected override void Preparation_Se() => LoadSE(1018, 6013, 9009);

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        PlaySkelAnime(attacker, "attack3", mixDuration: F(5));
        PlaySE(9009, SE_VOLUME_MAX, 1.3f);
        Move(attacker, V(0.3f, 1.4f, 0), F(16), Down30);
        // 17 frames here and 7 for the dive put the blow at frame 24, where Strike has it too; if
        // one wait changes, the other must make up for it.
        yield return WaitFrame(17);

        PlaySE(6013, SE_VOLUME_MAX, 1.3f);
        CreateEffect(ef_wave, attacker, "E014_0010", V(-0.2f, 0.3f, 0), V(0, 0, 40), S(0.4f), C(0.8f, 0.7f, 1, 0.8f), speed: 2, isBillboard: true, isParent: true);
        MoveToRelativePos(attacker, target, V(0.15f, 0.2f, -0.1f), F(7), Up30);
        yield return WaitFrame(7);

        BlowTargetAll();
        PlaySE(1018, SE_VOLUME_MAX, 1.1f);
        Burst("E012_0003", 0.7f, 0.1f);
        ShowDamageTargetAll(100);
        MoveToRelativePos(attacker, target, V(-0.9f, 0.9f, 0), F(12), Down30);
        yield return WaitFrame(20);

        Rest(10);
        // Measured from the default position, since the moves before it were measured from the
        // target and cannot simply be reversed.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(16), Down20, isDefaultPos: true);
        yield return WaitFrame(16);

        Exit();
    }
}
