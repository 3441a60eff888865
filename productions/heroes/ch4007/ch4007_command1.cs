/*
 * Plays a command in which the attacker shrinks away into four circling balls, which dive at the
 * targets one by one, and then comes up out of a shadow on the ground. Action builds a tree of
 * anchors: a centre, a rotor on it, four arms on the rotor and a carrier on each arm. Moving the
 * centre takes everything along, turning the rotor swings it, and moving a carrier sets its
 * distance. Blow dresses the carriers, Pulse lets them breathe, and Dive sends them off and
 * destroys them, which also ends their Pulse.
 */
namespace Productions;

/// <summary>The diver turns into four bubbles that sink, and climbs out of a hole in the ground.</summary>
public class ch4007_command1 : CommandProduction
{
    const int Balls = 4;

    /// <summary>
    /// The carriers fill OTHER + 2 to OTHER + 5, right below the rotor at OTHER + 6. A fifth ball
    /// would take the rotor's id, so raising Balls means moving these numbers first.
    /// </summary>
    readonly ObjectListID ef_core_0 = EFFECT, ef_ball_0 = EFFECT + 5, ef_hit_0 = EFFECT + 10, ef_hit_B_0 = EFFECT + 15, ef_shadow_0 = EFFECT + 20,
        par_dark_0 = PARTICLE, oth_attack_center = OTHER, oth_target_center = OTHER + 1, oth_attack_obj_0 = OTHER + 2, oth_attack_rot = OTHER + 6,
        oth_attack_rot_child_0 = OTHER + 7;

    protected override void Preparation_Se() => LoadSE(3022, 7004, 7022, 7023);

    protected override IEnumerator Action()
    {
        var load = Preload("E071_0007", "E012_0001", "E013_0004");
        PutAnchor(oth_attack_center, attacker, V(0, 0.6f, 0));
        RotateAbs(oth_attack_center, V(45, 0, 0));
        yield return WaitFrame(0);

        // Arms like those of a cross: one way leads all balls to four sides, and turning the middle swings them all.
        PutArm(oth_attack_rot, oth_attack_center, 0, nameof(oth_attack_rot));
        for (var i = 0; i < Balls; i++)
        {
            PutArm(oth_attack_rot_child_0 + i, oth_attack_rot, 90 * i, "oth_attack_rot_child");
            PutArm(oth_attack_obj_0 + i, oth_attack_rot_child_0 + i, 0, "oth_attack_obj");
            // They start small because Blow lets them grow to 0.5, with all that hangs on them.
            ScaleAbs(oth_attack_obj_0 + i, S(0.1f));
        }
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        yield return load;

        PlaySE(7004, 0.6f, 0.7f);
        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        SetCharacterShasowVisible(attacker, false);
        SetSkelColorA(attacker, 0, F(20));
        ScaleAbs(attacker, S(0.1f), F(20), Up30);
        // The rise of 0.6 is the height of oth_attack_center, so the attacker dwindles towards the
        // place where the balls appear.
        Move(attacker, V(0, 0.6f, 0), F(20), Up30);
        yield return WaitFrame(10);

        for (var i = 0; i < Balls; i++)
            Blow(i);
        yield return WaitFrame(20);

        // Blow's growth takes 20 frames and is over by now. Started earlier, Pulse would work on
        // the same scale at the same time.
        for (var i = 0; i < Balls; i++)
            StartSubCoroutine(Pulse(oth_attack_obj_0 + i));
        yield return WaitFrame(12);

        PlaySE(7022, 0.7f);
        for (var i = 0; i < Balls; i++)
            Move(oth_attack_obj_0 + i, V(1.3f, 0, 0), F(15), Up30);
        // Turning while the carriers move outwards makes the balls spiral out.
        RotateAdd(oth_attack_rot, V(0, 0, 360), F(30));
        yield return WaitFrame(30);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(30), Down30);
        // The attacker's alpha is 0 since the start, so size and place can be put back unseen,
        // long before the colour returns.
        ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        MoveToRelativePos(oth_attack_center, oth_target_center, V(0, 0.6f, 0), F(30), UpToDown);
        // The two turns outlast the dives: the last one starts at 32 + 3 * 10 = 62 and lands at
        // 77, so the waiting balls keep circling.
        RotateAdd(oth_attack_rot, V(0, 0, 720), F(100));
        yield return WaitFrame(32);

        for (var i = 0; i < Balls; i++)
        {
            StartSubCoroutine(Dive(i));
            // After the last dive the wait is longer: it lands after 15 frames, and 29 remain
            // before the camera goes back to the attacker.
            yield return WaitFrame(i < Balls - 1 ? 10 : 44);
        }

        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.5f, 0.5f, 0), F(20), Down30);
        // Speed 0 holds the effect at its start time, so that just size and alpha change; the
        // balls in Blow are made the same way.
        CreateEffect(ef_shadow_0, attacker, "E071_0007", scale: S(0.01f), startColor: C(1, 1, 1, 0), startTime: F(20), speed: 0);
        SetEffectZOffset(ef_shadow_0, -1);
        ScaleAbs(ef_shadow_0, S(2), F(30), Down30);
        SetEffectColorA(ef_shadow_0, 1, F(30));
        yield return WaitFrame(10);

        PlaySE(7023, 0.6f, 0.8f);
        PlaySkelAnime(attacker, "attack-unique21", startTime: F(40), speed: 3);
        yield return WaitFrame(0);

        SetSkelColorA(attacker, 1, F(6));
        yield return WaitFrame(20);

        SetCharacterShasowVisible(attacker, true);
        ScaleAbs(ef_shadow_0, S(0.01f), F(10), Up30);
        yield return Finish();
    }

    void PutArm(ObjectListID arm, ObjectListID carrier, float turn, string name)
    {
        PutAnchorOn(arm, carrier, name: name);
        RotateAbs(arm, V(0, 0, turn));
    }

    /// <summary>A ball of the deep, with a core in the element's colour.</summary>
    void Blow(int i)
    {
        var (ball, core, carrier) = (ef_ball_0 + i, ef_core_0 + i, oth_attack_obj_0 + i);
        CreateEffect(ball, carrier, "E071_0007", startColor: C(1, 1, 1, 0), startTime: F(20), speed: 0, isBillboard: true, isParent: true);
        CreateEffect(core, carrier, "E071_0007", scale: S(0.3f), startColor: C(1, 1, 1, 0), startTime: F(20), speed: 0, isBillboard: true, isParent: true);
        Dye(ball, core);
        // Their way leans, they don't.
        SetEffectBillboardType(ball, isEffectType: false);
        SetEffectBillboardType(core, isEffectType: false);
        // Ball and core sit in the same spot, so the core needs the offset and the higher order to
        // show in front.
        SetEffectZOffset(core, 2);
        SetEffectSortingOrder(core, 1);
        ChangeEffectBlendType(core, BlendType.ADD);
        CreateParticle(par_dark_0 + i, carrier, "ch4007/ch4007_1_dark_ball", isParent: true);
        ScaleAbs(carrier, S(0.5f), F(20), Down30);
        SetEffectColorA(ball, 1, F(10));
        SetEffectColorA(core, 1, F(10));
    }

    /// <summary>
    /// One round takes 30 frames and ends at the size it began with, as 0.9 * (1 / 0.9) = 1. The
    /// loop has no other end than the destruction of the ball, so it must not be awaited before
    /// Dive has run.
    /// </summary>
    IEnumerator Pulse(ObjectListID ball)
    {
        while (ObjectIsExist(ball))
        {
            ScaleMul(ball, S(0.9f), F(15), Down30);
            yield return WaitFrame(15);
            ScaleMul(ball, S(1 / 0.9f), F(15), Down30);
            yield return WaitFrame(15);
        }
    }

    IEnumerator Dive(int i)
    {
        var ball = oth_attack_obj_0 + i;
        // Aims at the first target this dive strikes, or at the centre if there is none.
        // StrikeInTurn below gets the same index and count, so that aim and damage fit together.
        MoveToRelativePos(ball, StruckBy(i, Balls) is [var first, ..] ? target + first : oth_target_center, V(0, 0.4f, 0), F(15), Up50);
        yield return WaitFrame(15);

        PlaySE(3022, 0.6f, 0.7f + 0.1f * i);
        StrikeInTurn(i, Balls);
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_0 + i, ball, "E012_0001", speed: 3, isBillboard: true);
        CreateEffect(ef_hit_B_0 + i, ball, "E013_0004", rotDeg: V(90, 0, 0), scale: S(0.2f), speed: 3, isBillboard: true);
        // The particles are children of the ball and would go with it, so they are let loose
        // before it is destroyed. The hit effects are made without isParent and need no such step.
        RemoveParent(par_dark_0 + i);
        EndEmission(par_dark_0 + i);
        DestroyObject(ball);
    }
}
