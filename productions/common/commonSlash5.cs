/*
 * Plays the same motion three times, each followed by a short lunge and a hit; the third is slower
 * and drawn back first. The direction is found once and serves the four moves, and the targets are
 * blown at the first hit alone.
 */
namespace Productions;

/// <summary>Two quick cuts and a heavy one.</summary>
public class commonSlash5 : BladeAttack
{
    protected override float Shake => 0.2f;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack3");
        yield return WaitFrame(10);

        Move(attacker, 0.2f * toTargetDir, F(5), Down30);
        BlowTargetAll();
        ShowShare(25);
        HitEffect(30);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, "attack3");
        yield return WaitFrame(10);

        Move(attacker, 0.2f * toTargetDir, F(5), Down30);
        ShowShare(25);
        HitEffect(30);
        yield return WaitFrame(15);

        // Half speed and a wait of 20 frames instead of 10 give the last cut its weight.
        PlaySkelAnime(attacker, "attack3", speed: 0.5f);
        Move(attacker, -0.6f * toTargetDir, F(10), Down30);
        yield return WaitFrame(20);

        Move(attacker, 0.5f * toTargetDir, F(3), Down50);
        // The shares are 25 + 25 + 50 = 100.
        ShowShare(50);
        HitEffect(30);
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: false);
        yield return WaitFrame(13);

        Exit();
    }
}
