/*
 * Hangs three balls on tilted pivots around the hit point, lets them grow, and drops them one by
 * one, each with its own hit and share. Action is the whole sequence; derived classes change the
 * caster's motions through Motion and Cast, and the timing stays the same.
 */
namespace Productions;

/// <summary>Three balls of light strike one after another.</summary>
public class commonMagic1 : MagicAttack
{
    const int Balls = 3;

    /// <summary>
    /// Both arrays are indexed by ball, as Shares is, so a change of Balls needs matching entries
    /// in all three.
    /// </summary>
    static readonly float[] BallAngles = [-30, 30, 0], HitAngles = [60, -60, 90];
    /// <summary>
    /// The shares add up to 100.
    /// </summary>
    static readonly int[] Shares = [30, 30, 40];

    /// <summary>
    /// The balls take the three IDs from ef_hit_0 + 5 to ef_hit_0 + 7.
    /// </summary>
    ObjectListID ef_light_ball_0 => ef_hit_0 + 5;

    ObjectListID oth_ball_rot_0 => oth_hit_rot + 1;

    protected override float Shake => 0.1f;

    protected virtual string Motion => "attack4";

    protected override IEnumerator Action()
    {
        PlaceAnchor();
        yield return WaitFrame(0);

        for (var ball = 0; ball < Balls; ball++)
        {
            CreateEmptyObject(oth_ball_rot_0 + ball, $"oth_ball_rot_{ball}");
            MoveToRelativePos(oth_ball_rot_0 + ball, oth_hit_rot, V(0, 0, 0));
            RotateAbs(oth_ball_rot_0 + ball, V(65, 0, BallAngles[ball]));
        }
        yield return WaitFrame(0);

        Invoke(Motion);
        for (var ball = 0; ball < Balls; ball++)
        {
            // Parented to its pivot and two units off it, so the pivot's tilt decides where the
            // ball hangs. Speed 0 holds the effect at frame 15.
            CreateEffect(ef_light_ball_0 + ball, oth_ball_rot_0 + ball, "E021_0008", V(0, 2, 0), scale: S(0.01f), startColor: effectBaseColor, startTime: F(15), speed: 0, isParent: true);
            SetEffectGrayScale(ef_light_ball_0 + ball);
            ScaleAbs(ef_light_ball_0 + ball, S(0.5f), F(15), Down30);
        }
        yield return WaitFrame(20);

        Cast();
        yield return WaitFrame(10);

        for (var ball = 0; ball < Balls; ball++)
        {
            // Undoes the offset of 2 from creation, which brings the ball to its pivot.
            Move(ef_light_ball_0 + ball, V(0, -2, 0), F(5));
            ScaleAbs(ef_light_ball_0 + ball, V(0.1f, 1.5f, 0.1f), F(3), Down30);
            yield return WaitFrame(5);

            HitEffect(HitAngles[ball]);
            // The targets are blown once, by the first ball.
            if (ball == 0)
                BlowTargetAll();
            ShowShare(Shares[ball]);
            yield return WaitFrame(ball < Balls - 1 ? 5 : 20);
        }

        for (var ball = 0; ball < Balls; ball++)
            SetEffectColorA(ef_light_ball_0 + ball, 0, F(5));
        Rest();
        yield return WaitFrame(13);

        Exit();
    }

    /// <summary>What the caster does when the balls set out.</summary>
    protected virtual void Cast() => PlaySkelAnime(attacker, "attack6", speed: 2, mixDuration: F(5));
}
