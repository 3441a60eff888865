/*
 * Hits three times in a row, with shares of 25, 25 and 50, the last after drawing back. One
 * direction serves the moves, and the targets are blown at the first hit. The return to idling is
 * written out in Action, where the attacker steps out while going back.
 */
namespace Productions;

/// <summary>Two punches, and one with a run-up.</summary>
public class commonStrike6 : StrikeAttack
{
    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetDir = FindDirection();
        PlaySkelAnime(attacker, "attack1", speed: 2);
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 3);
        SetSkelPlayTime(attacker, F(25));
        Move(attacker, 0.2f * toTargetDir, F(5), Down30);
        BlowTargetAll();
        ShowShare(25);
        HitEffect(0);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, "attack2", speed: 2);
        Move(attacker, 0.2f * toTargetDir, F(10), LINEAR);
        yield return WaitFrame(10);

        ShowShare(25);
        HitEffect(0);
        yield return WaitFrame(15);

        PlaySkelAnime(attacker, "attack3", speed: 2);
        Move(attacker, -0.6f * toTargetDir, F(10), Down30);
        yield return WaitFrame(10);

        // The moves add up to 0.2 + 0.2 - 0.6 + 0.5 = 0.3 until GoBack.
        Move(attacker, 0.5f * toTargetDir, F(3), Down50);
        ShowShare(50);
        HitEffect(0);
        yield return WaitFrame(25);

        ReturnBlowTargetAll();
        // Looped, so it lasts until the idling motion replaces it 8 frames later.
        PlaySkelAnime(attacker, "base-step-out", loop: true, mixDuration: F(3));
        GoBack(isJump: true);
        yield return WaitFrame(8);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(3));
        yield return WaitFrame(13);

        Exit();
    }

    /// <summary>
    /// Turns the impact by 90 degrees against the hit; the punches pass 0, so it stands at 90.
    /// </summary>
    protected override void HitEffect(float rot)
    {
        PlaySE(1018, SE_VOLUME_MAX);
        ShakeCamera();
        CreateImpact(45, rot + 90);
        Crash();
        EndHit(rot);
    }
}
