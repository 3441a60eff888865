/*
 * Cuts once on the way in and once on the way back, with half the share each. Distances are
 * fractions of the way measured at the start.
 */
namespace Productions;

/// <summary>A cut in passing, and one on the way back.</summary>
public class commonSlash4 : BladeAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetPos = GetToTargetRelativePos(attacker, target);
        PlaySkelAnime(attacker, "attack2", speed: 2, mixDuration: F(10));
        // Lasts 13 frames but the hit comes after 10, so the attacker is still moving when the cut
        // lands.
        Move(attacker, 0.3f * toTargetPos, F(13), Down30);
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 3);
        SetSkelPlayTime(attacker, F(25));
        BlowTargetAll();
        ShowShare(50);
        HitEffect(45);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, "attack1", speed: 1.25f, mixDuration: F(5));
        Move(attacker, 0.3f * toTargetPos, F(10), Down30);
        yield return WaitFrame(15);

        // Cancels the two steps of 0.3, which brings the attacker back along the way before GoBack
        // is called.
        Move(attacker, -0.6f * toTargetPos, F(5), Down30);
        HitEffect(135);
        ShowShare(50);
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }
}
