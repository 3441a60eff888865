/*
 * Plays a lift and slam, ten digging strokes, then a second, faster slam. Action runs these in
 * order and waits for each nested routine to end before it goes on. Lift and Slam serve both
 * slams, and Dig calls Hit once per stroke. Objects are shared through the ID fields: Dig starts
 * the smoke, and Action ends its emission after Dig returns.
 */
namespace Productions;

/// <summary>A little further down: she digs so fast that nobody sees her any more, only what flies out.</summary>
public class ch6012_command1 : CommandProduction
{
    const int Strokes = 10;

    /// <summary>
    /// Each stroke has its own hit ID, EFFECT + 10 to EFFECT + 19 for ten strokes, so no other
    /// effect may be placed in that range.
    /// </summary>
    readonly ObjectListID ef_sand_smoke_0 = EFFECT, ef_ground_break_0 = EFFECT + 1, ef_impact_0 = EFFECT + 2, ef_hit_0 = EFFECT + 10, par_smoke = PARTICLE,
        oth_smoke_rot = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(28, 1003, 1004, 1009, 2012, 3019);

    protected override IEnumerator Action()
    {
        var load = Preload("E041_0012", "E051_0006", "E013_0008", "E012_0017");
        PutAnchor(oth_smoke_rot, attacker);
        yield return load;

        Approach(V(0, 0.5f, 0), 55, 6, F(24), Down30);
        yield return WaitFrame(12);

        yield return Lift(8, 30);

        yield return Slam(1, 10);
        PlaySE(1003);
        BlowTargetAll();
        ShowDamageTargetAll(10);
        yield return WaitFrame(30);

        yield return Dig();

        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        EndEmission(par_smoke);
        yield return Lift(8, 40);

        yield return Slam(2, 5);
        PlaySE(1004);
        PlaySE(3019);
        CreateEffect(ef_ground_break_0, attacker, "E051_0006", V(-0.3f, 0, 0), scale: S(0.9f));
        SetEffectColorA(ef_ground_break_0, 0, F(60));
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(24), isDefaultPos: true, isJump: true, jumpHeight: 1.2f);
        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        yield return Finish();
    }

    IEnumerator Lift(float distance, int frames)
    {
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(10));
        CameraSetDistance(distance, F(frames), Down30);
        yield return WaitFrame(frames);
    }

    /// <summary>
    /// Returns at the impact and not at the end of the animation, so that the caller's sounds and
    /// damage fall on it. Speed and frames belong together: speed 1 for 10 frames and speed 2 for 5
    /// reach the same point of the animation.
    /// </summary>
    IEnumerator Slam(float speed, int frames)
    {
        CameraSetDistance(6.5f, F(frames), Up30);
        PlaySkelAnime(attacker, "attack-unique21", speed: speed);
        yield return WaitFrame(frames);

        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_sand_smoke_0, attacker, "E041_0012", V(-0.3f, 0, 0), speed: 1.5f);
        CreateEffect(ef_impact_0, attacker, "E013_0008", V(-0.3f, 0, 0), startTime: F(10), speed: 2);
    }

    /// <summary>Stroke after stroke, to the left and to the right, faster and faster.</summary>
    IEnumerator Dig()
    {
        CameraSetDistance(5, F(60), Up30);
        CameraShake(0, 0.3f, F(80), F(1), ShakeLimitedUp);
        CreateParticle(par_smoke, oth_smoke_rot, "ch6012/ch6012_1_smoke", V(-1.27f, 0, 0), isParent: true);
        // The smoke is a child of this anchor and sits 1.27 off its centre, so ten full turns of
        // the anchor swing it round her.
        RotateAdd(oth_smoke_rot, V(0, -3600, 0), F(80), Up10);
        PlaySkelAnime(attacker, "attack1", loop: true, speed: 4);
        for (var i = 0; i < Strokes; i++)
        {
            PlaySE(2012, 0.5f, 1 + 0.08f * i);
            Hit(i);
            // An even number of strokes leaves her facing the way she started.
            FlipObjectX(attacker);
            // The wait loses a frame every second stroke: 9, 9, 8, 8, down to 5, 5, which makes 70
            // frames in all. With more than 18 strokes it would reach zero.
            yield return WaitFrame(9 - i / 2);
        }
    }

    /// <summary>
    /// StruckBy and StrikeInTurn get the same stroke and total, so the effects and the strike
    /// belong to the same turn.
    /// </summary>
    void Hit(int stroke)
    {
        foreach (var i in StruckBy(stroke, Strokes))
        {
            var ef_hit = ef_hit_0 + stroke;
            PlaySE(1009, 0.6f);
            CreateEffect(ef_hit, target + i, "E012_0017", V(Between(-0.3f, 0.3f), Between(0.3f, 0.8f), 0), V(0, 0, Between(0, 360)), S(0.3f), isBillboard: true);
            SetEffectZOffset(ef_hit, 3);
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(10), isDefaultPos: true, isJump: true, jumpHeight: 0.5f);
        }
        StrikeInTurn(stroke, Strokes, percent: 30);
    }
}
