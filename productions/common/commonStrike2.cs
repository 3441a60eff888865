/*
 * Plays one motion, speeds it up just before the hit and deals the full share. The attacker is not
 * moved, so there is no GoBack.
 */
namespace Productions;

/// <summary>One blow from where somebody stands.</summary>
public class commonStrike2 : StrikeAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        PlaySkelAnime(attacker, "attack3", speed: 1.5f, mixDuration: F(5));
        yield return WaitFrame(40);

        SetSkelPlaySpeed(attacker, 2);
        yield return WaitFrame(2);

        BlowTargetAll();
        HitEffect(60);
        ShowShare(100);
        yield return WaitFrame(30);

        Rest();
        yield return WaitFrame(13);

        Exit();
    }
}
