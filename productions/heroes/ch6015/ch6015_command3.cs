/*
 * Plays one blow by the attacker as a single coroutine: load, approach, wind up, spin, then the
 * inherited Push and Finish. The tail hangs on an anchor placed at the attacker, so turning that
 * anchor carries the tail round while the figure itself is only mirrored.
 */
namespace Productions;

/// <summary>Nine tails need room. She turns round, and there is some.</summary>
public class ch6015_command3 : PushProduction
{
    readonly ObjectListID par_tail_0 = PARTICLE + 60, oth_fire_rot = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1018, 2012, 3001, 6008, 9004);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E013_0006", "E012_0010");
        PutAnchor(oth_fire_rot, attacker, V(0, 0.6f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 7, F(28), Down30);
        yield return WaitFrame(14);

        PlaySkelAnime(attacker, "attack1", speed: 0.5f, mixDuration: F(5));
        CameraSetDistance(5, F(40), Up40);
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 0);
        SetSkelPlayTime(attacker, F(20));
        PlaySE(3001, 0.6f);
        CreateParticle(par_tail_0, oth_fire_rot, $"ch6015/ch6015_3_tail_{hueName}", V(0.3f, 0, 0), V(0, 0, -90), S(0.2f), isParent: true);
        yield return WaitFrame(30);

        PlaySE(2012);
        SetSkelPlaySpeed(attacker, 1);
        SetSkelPlayTime(attacker, F(25));
        // Turns 540 degrees, one and a half rounds, so the tail that starts at x 0.3 ends on the
        // other side.
        RotateAdd(oth_fire_rot, V(0, 540, 0), F(14));
        // Two flips bring her back to the facing she had.
        for (var side = 0; side < 2; side++)
        {
            FlipObjectX(attacker);
            yield return WaitFrame(4);
        }

        PlaySE(1018);
        PlaySE(6008, 0.7f, 1.3f);
        EndEmission(par_tail_0);
        yield return Push();

        yield return Finish();
    }
}
