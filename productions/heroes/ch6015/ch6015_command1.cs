/*
 * Sends a fire sweeping past the targets, hits them one after another, and then fetches a small
 * flame back from each. Action does the throw and the damage, and CallIn plays the return. The
 * moving fires are children of anchors, and it is the anchors that are turned or moved. Both
 * methods go by the target numbers from PresentTargets, which also pick the object ids and the
 * pitch.
 */
namespace Productions;

/// <summary>She lends out one fire to look at. It goes round once, everybody has had a look, and then she wants it back.</summary>
public class ch6015_command1 : CommandProduction
{
    readonly ObjectListID par_fire_0 = PARTICLE, par_fire_1 = PARTICLE + 1, par_smoke_0 = PARTICLE + 2, par_loan_0 = PARTICLE + 60, oth_fire_rot = OTHER + 2,
        oth_loan_0 = OTHER + 50;

    protected override void Preparation_Se() => LoadSE(3001, 3003, 3005, 6001, 7004);

    protected override IEnumerator Action()
    {
        PutAnchor(oth_fire_rot, attacker);
        yield return WaitFrame(0);

        Approach(V(0, 0.5f, 0), 45, 6, F(28), Down30);
        yield return WaitFrame(14);

        PlaySkelAnime(attacker, "attack1", speed: 0.5f, mixDuration: F(5));
        yield return WaitFrame(10);

        // Holds her in the pose of frame 20 while the fire grows. The speed has to be set to 1
        // again below, or the throw would never follow.
        SetSkelPlaySpeed(attacker, 0);
        SetSkelPlayTime(attacker, F(20));
        PlaySE(7004, 0.7f);
        PlaySE(3005);
        CreateParticle(par_fire_0, attacker, $"ch6015/ch6015_1_fire_{hueName}", V(0.3f, 2, 0), scale: S(0.8f));
        CameraSetDistance(4.5f, F(50), UpToDown);
        yield return WaitFrame(60);

        EndEmission(par_fire_0);
        SetSkelPlaySpeed(attacker, 1);
        PlaySE(3003);
        PlaySE(6001);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CameraMovePivotAndCamera(V(-1.3f, 0, 0), F(10), Down30);
        CameraSetDistance(7, F(10), Down30);
        CreateParticle(par_fire_1, oth_fire_rot, $"ch6015/ch6015_1_fire_2_{hueName}", V(1, 0.6f, -1), isParent: true);
        // The fire hangs about 1.4 out from the anchor, so turning the anchor sweeps it through
        // three quarters of a circle around her in 16 frames.
        RotateAdd(oth_fire_rot, V(0, 270, 0), F(16));
        yield return WaitFrame(6);

        foreach (var i in PresentTargets())
        {
            // The pitch climbs with the target's number, so target 3 sounds at 1.3.
            PlaySE(3001, 0.7f, 1 + 0.1f * i);
            BlowTarget(i);
            ShowDamage(i, 100);
            SetSkelColor(target + i, C(0.25f, 0.25f, 0.25f), F(5));
            CreateParticle(par_smoke_0 + i, target + i, "ch6015/ch6015_1_smoke", V(0, 0.6f, 0), scale: S(0.6f));
            yield return WaitFrame(4);
        }
        EndEmission(par_fire_1);
        yield return WaitFrame(30);

        yield return CallIn();

        yield return Finish();
    }

    /// <summary>From each a little flame goes home.</summary>
    IEnumerator CallIn()
    {
        PlaySkelAnime(attacker, "emo-happy", loop: true, mixDuration: F(10));
        foreach (var i in PresentTargets())
        {
            var loan = At(oth_loan_0, i, 50);
            PlaySE(3005, 0.7f, 1.3f + 0.08f * i);
            PutAnchor(loan, target + i, V(0, 0.6f, 0));
            CreateParticle(At(par_loan_0, i, 30), loan, $"ch6015/ch6015_1_fire_{hueName}", scale: S(0.25f), isParent: true);
            // The anchor flies and the flame goes with it as its child. The last flight starts 4 +
            // 28 = 32 frames before the closing sound and takes 30, so every flame is home by
            // then.
            MoveToRelativePos(loan, attacker, V(0, 0.7f, 0), F(30), UpToDown, isJump: true, jumpHeight: 0.8f);
            yield return WaitFrame(4);
        }
        yield return WaitFrame(28);

        PlaySE(7004, 0.5f, 1.6f);
        foreach (var i in PresentTargets())
            EndEmission(At(par_loan_0, i, 30));
        yield return WaitFrame(10);
    }
}
