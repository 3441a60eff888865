/*
 * Thrusts three times. The first and last thrusts come from the inherited FirstThrust and
 * LastThrust, while the middle one is written out here; the direction found at the start is handed
 * to both.
 */
namespace Productions;

public class commonStab2 : SpearAttack
{
    /// <summary>How fast the last thrust is.</summary>
    protected virtual float LastSpeed => 2;

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack1", speed: 2);
        yield return WaitFrame(10);

        FirstThrust(toTargetDir);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, "attack2", speed: 2);
        Move(attacker, 0.2f * toTargetDir, F(10), LINEAR);
        yield return WaitFrame(10);

        ShowShare(25);
        HitEffect(60);
        yield return WaitFrame(15);

        // LastSpeed changes the motion but not the wait of 10 frames: speed 2 has played 20 frames
        // of it by the thrust, speed 3 has played 30.
        PlaySkelAnime(attacker, "attack3", speed: LastSpeed);
        Move(attacker, -0.6f * toTargetDir, F(10), Down30);
        yield return WaitFrame(10);

        LastThrust(toTargetDir);
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }
}
