/*
 * Cuts twice: once stepping in, once after drawing back and rushing in again. The distances are
 * fractions of the way measured before the first step, so later moves don't change their scale.
 * Derived classes swap the two motions.
 */
namespace Productions;

public class commonSlash1 : BladeAttack
{
    protected virtual string FirstMotion => "attack1";

    protected virtual string SecondMotion => "attack2";

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, FirstMotion, speed: 1.25f);
        yield return WaitFrame(15);

        SetSkelPlaySpeed(attacker, 3);
        // Skips ahead to frame 25 of the motion, so the cut lands together with the hit.
        SetSkelPlayTime(attacker, F(25));
        var toTargetPos = GetToTargetRelativePos(attacker, target);
        Move(attacker, 0.3f * toTargetPos, F(5), Down30);
        BlowTargetAll();
        ShowShare(50);
        HitEffect(45);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, SecondMotion, speed: 1.25f, mixDuration: F(5));
        Move(attacker, -0.6f * toTargetPos, F(10), Down30);
        yield return WaitFrame(15);

        // The moves add up to 0.3 - 0.6 + 0.6 = 0.3 of the way.
        Move(attacker, 0.6f * toTargetPos, F(5), Down30);
        HitEffect(-45);
        ShowShare(50);
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }
}
