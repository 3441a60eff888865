/*
 * Reuses the hit of commonArrow1 in a new order: two quick arrows, a leap back, then a slower
 * shot.
 */
namespace Productions;

/// <summary>Two quick arrows, and one that is well aimed.</summary>
public class commonArrow2 : commonArrow1
{
    /// <summary>
    /// No scatter: each hit lands on the anchor itself.
    /// </summary>
    protected override Vector3 Aim() => V(0, 0, 0);

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        // Taken before the leap, while the attacker still stands at the start.
        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack1", speed: 1.5f);
        yield return WaitFrame(20);

        BlowTargetAll();
        for (var i = 0; i < 2; i++)
        {
            ShowShare(25);
            HitEffect();
            SetSkelPlayTime(attacker, F(15));
            yield return WaitFrame(10);
        }

        Move(attacker, -0.3f * toTargetDir, F(10), isJump: true, jumpHeight: 0.5f);
        PlaySkelAnime(attacker, "base-idling", mixDuration: F(10));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack1", mixDuration: F(5));
        // At normal speed, 30 frames reach the same point of the motion as 20 did at 1.5.
        yield return WaitFrame(30);

        ShowShare(100);
        HitEffect();
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: true);
        yield return WaitFrame(13);

        Exit();
    }
}
