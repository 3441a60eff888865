/*
 * Draws back slowly for 30 frames, then darts forward for one hit with the full share. Distances
 * are fractions of the way measured before drawing back.
 */
namespace Productions;

/// <summary>One thrust with a long run-up.</summary>
public class commonStab4 : SpearAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetPos = GetToTargetRelativePos(attacker, target);
        PlaySkelAnime(attacker, "attack1", speed: 0.7f, mixDuration: F(5));
        Move(attacker, -0.3f * toTargetPos, F(30), Down30);
        yield return WaitFrame(30);

        SetSkelPlaySpeed(attacker, 2);
        // The net move is -0.3 + 0.6 = 0.3 of the way. The hit comes after 2 of the 3 frames,
        // while the attacker is still moving.
        Move(attacker, 0.6f * toTargetPos, F(3), Down30);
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

    protected override void ShakeCamera() => CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);
}
