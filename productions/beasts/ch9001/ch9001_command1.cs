/*
 * Stages its own leap instead of using Strike, and borrows only Splash for the hit; that is why
 * BlowTargetAll is called here.
 */
namespace Productions;

/// <summary>It leaps up, comes down on somebody with all its weight, and sticks.</summary>
public class ch9001_command1 : ch9001_command0
{
    readonly ObjectListID ef_shadow = EFFECT + 60, ef_ground = EFFECT + 61;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        LookCloser();
        PlaySkelAnime(attacker, "attack2", speed: 0.8f, mixDuration: F(5));
        yield return WaitFrame(14);

        PlaySE(27, SE_VOLUME_MAX, 1.4f);
        CreateEffect(ef_shadow, target, "E013_0002", V(0, 0.03f, 0), V(90, 0, 0), S(0.1f), C(0.2f, 0.2f, 0.3f, 0.5f), speed: 0);
        // Grows for 22 of the 24 frames of the jump, so the shadow is full just before the
        // landing.
        ScaleAbs(ef_shadow, S(0.5f), F(22), Up30);
        MoveToRelativePos(attacker, target, V(0, 0.25f, -0.05f), F(24), isJump: true, jumpHeight: 2.2f);
        yield return WaitFrame(24);

        DestroyObject(ef_shadow);
        BlowTargetAll();
        Splash();
        CreateEffect(ef_ground, target, "E013_0004", scale: V(0.15f, 0.08f, 0.15f), startColor: effectBaseColor, speed: 2);
        ScaleMul(attacker, V(1.3f, 0.6f, 1), F(4), Down30);
        yield return WaitFrame(6);

        // Multiplies by the inverse of the squash, 1.3 * (1 / 1.3) = 1 and 0.6 * (1 / 0.6) = 1.
        // Change one pair and the other has to follow, or the figure stays misshapen.
        ScaleMul(attacker, V(1 / 1.3f, 1 / 0.6f, 1), F(12), Down50);
        yield return WaitFrame(30);

        Rest(10);
        Retreat(F(16), Down20);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(16), isDefaultPos: true, isJump: true, jumpHeight: 1.2f);
        yield return WaitFrame(18);

        Exit();
    }
}
