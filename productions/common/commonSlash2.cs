/*
 * Hits once while the attacker leaps up and once when the attacker comes down. Way and FirstMotion
 * shape the approach, and DrawBack is a hook called during the leap. Derived classes change these
 * and keep the timing.
 */
namespace Productions;

/// <summary>A leap, and a blow from above.</summary>
public class commonSlash2 : BladeAttack
{
    protected virtual string FirstMotion => "attack2";

    /// <summary>How far the start goes towards the target, and where the leap leads; shares of the way.</summary>
    protected virtual (float Start, float Leap) Way => (-0.3f, 0.5f);

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(1);

        var toTargetPos = GetToTargetRelativePos(attacker, target);
        PlaySkelAnime(attacker, FirstMotion, speed: 1.25f);
        Move(attacker, Way.Start * toTargetPos, F(15), Down30);
        yield return WaitFrame(15);

        SetSkelPlaySpeed(attacker, 3);
        SetSkelPlayTime(attacker, F(25));
        // The leap lasts 20 frames, as long as the waits of 5 and 15 that follow, so the fall
        // starts when it has ended.
        MoveB_Sprine(attacker, attacker, 0.7f * toTargetPos, Way.Leap * toTargetPos + V(0, 2, 0), F(20), Down30);
        BlowTargetAll();
        ShowShare(50);
        CreateImpact(90, 45);
        HitEffect(-45);
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, "attack1", speed: 1.25f, mixDuration: F(5));
        DrawBack(toTargetPos);
        yield return WaitFrame(15);

        // Takes back the height of 2 that the leap gave.
        Move(attacker, V(0, -2, 0), F(5), Down30);
        CreateImpact(45, 180);
        HitEffect(90);
        ShowShare(50);
        yield return WaitFrame(25);

        Rest();
        GoBack(isJump: false);
        yield return WaitFrame(13);

        Exit();
    }

    /// <summary>
    /// Called 5 frames into the leap; it does nothing unless a derived class adds a move.
    /// </summary>
    protected virtual void DrawBack(Vector3 toTargetPos) { }

    /// <summary>
    /// Creates no impact, because Action creates one before each hit with angles of its own.
    /// </summary>
    protected override void HitEffect(float rot)
    {
        PlaySE(2005, SE_VOLUME_MAX);
        ShakeCamera();
        Cut(rot);
    }
}
