/*
 * Strikes once on the spot, then draws back and rushes in for a second blow. The way is measured
 * before the first move, so -0.2 and 0.8 leave the attacker 0.6 of it forward until GoBack.
 */
namespace Productions;

public class commonStrike1 : StrikeAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        var toTargetPos = GetToTargetRelativePos(attacker, target);
        PlaySkelAnime(attacker, "attack1", speed: 2);
        yield return WaitFrame(15);

        SetSkelPlaySpeed(attacker, 3);
        BlowTargetAll();
        ShowShare(30);
        HitEffect(45);
        yield return WaitFrame(10);

        Move(attacker, -0.2f * toTargetPos, F(20), Down30);
        PlaySkelAnime(attacker, "attack3", mixDuration: F(5));
        // The retreat takes 20 of these 30 frames; the other 10 are a pause before the rush.
        yield return WaitFrame(30);

        SetSkelPlaySpeed(attacker, 2);
        Move(attacker, 0.8f * toTargetPos, F(2), Down30);
        yield return WaitFrame(2);

        HitEffect(-30);
        ShowShare(100);
        yield return WaitFrame(30);

        Rest();
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }

    protected override void ShakeCamera() => CameraShake(0, 0.3f, F(10), F(1), NO_CURVE);
}
