/*
 * Plays one motion and lunge twice, 25 frames from hit to hit, with half the share each. The
 * targets are blown at the first hit, so the second round leaves that call out.
 */
namespace Productions;

/// <summary>The same cut twice.</summary>
public class commonSlash6 : BladeAttack
{
    protected override float Shake => 0.2f;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack1", speed: 2);
        yield return WaitFrame(15);

        Move(attacker, 0.2f * toTargetDir, F(5), Down30);
        BlowTargetAll();
        ShowShare(50);
        HitEffect(30);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack1", speed: 2);
        yield return WaitFrame(15);

        // The second step adds to the first, 0.2 + 0.2 = 0.4, until GoBack.
        Move(attacker, 0.2f * toTargetDir, F(5), Down30);
        ShowShare(50);
        HitEffect(30);
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: false);
        yield return WaitFrame(13);

        Exit();
    }
}
