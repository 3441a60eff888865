/*
 * Draws back while shaking, then rushes forward for one hit with the full share. Derived classes
 * choose the motion.
 */
namespace Productions;

/// <summary>Strength is gathered, trembling, for one blow.</summary>
public class commonStrike4 : StrikeAttack
{
    protected virtual string Motion => "attack1";

    protected override float Tilt => 45;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetPos = GetToTargetRelativePos(attacker, target);
        PlaySkelAnime(attacker, Motion, speed: 0.7f, mixDuration: F(5));
        // The shaking, the retreat and the wait are 40 frames each; change them together.
        ObjectMoveShake(attacker, V(0.02f, 0, 0), F(40));
        Move(attacker, -0.3f * toTargetPos, F(40), Down30);
        yield return WaitFrame(40);

        SetSkelPlaySpeed(attacker, 2);
        Move(attacker, 0.6f * toTargetPos, F(5), Down30);
        // The hit comes 2 frames into a rush of 5, so the attacker pushes on through it.
        yield return WaitFrame(2);

        BlowTargetAll();
        HitEffect(0);
        ShowShare(100);
        yield return WaitFrame(30);

        Rest();
        GoBack(isJump: false);
        yield return WaitFrame(13);

        Exit();
    }
}
