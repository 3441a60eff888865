/*
 * Jumps at the target, hits on arrival and jumps home in an arc.
 */
namespace Productions;

/// <summary>A leap onto the target and back.</summary>
public class commonStrike3 : StrikeAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetPos = GetToTargetRelativePos(attacker, target);
        PlaySkelAnime(attacker, "base-jump", mixDuration: F(5));
        yield return WaitFrame(15);

        Move(attacker, 0.7f * toTargetPos + V(0, 0.7f, 0), F(5));
        yield return WaitFrame(5);

        BlowTargetAll();
        HitEffect(-20);
        ShowShare(100);
        // Goes to frame 15, where the motion stood when the leap began, so the way back shows the
        // same part of the jump.
        SetSkelPlayTime(attacker, F(15));
        // This brings the attacker home, so GoBack isn't called; the wait below matches its 30
        // frames.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), isDefaultPos: true, isJump: true, jumpHeight: 2);
        yield return WaitFrame(30);

        Rest();
        yield return WaitFrame(13);

        Exit();
    }
}
