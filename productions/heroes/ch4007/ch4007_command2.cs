/*
 * Plays a command in which ropes come down, a dark ball gathers over the attacker and shoots up,
 * and a ball for each target falls and ends in one common explosion. Action holds the whole
 * timeline, while LowerRope and Weigh create and dress effects. Objects made for each target are
 * found again through At with the target's index, so the later loops can move or destroy what the
 * earlier ones made. The balls are children of anchors, and Action moves, scales and destroys
 * those instead of the balls.
 */
namespace Productions;

/// <summary>Ropes come down from the surface; what follows them is heavy.</summary>
public class ch4007_command2 : CommandProduction
{
    /// <summary>
    /// The blocks for each target, from ef_yarn_0 at EFFECT + 10 to ef_dark_ball_fall2_0 at EFFECT
    /// + 50, lie exactly this far apart. If Room grows, they have to move apart as well.
    /// </summary>
    const int Room = 10;

    readonly ObjectListID ef_yarn_base = EFFECT, ef_impact_base = EFFECT + 1, ef_charge_0 = EFFECT + 2, ef_dark_ball_0 = EFFECT + 5,
        ef_dark_ball_1 = EFFECT + 6, ef_explosion_0 = EFFECT + 7, ef_explosion_1 = EFFECT + 8, ef_explosion_2 = EFFECT + 9, ef_yarn_0 = EFFECT + 10,
        ef_impact_0 = EFFECT + 20, ef_hit_0 = EFFECT + 30, ef_dark_ball_fall_0 = EFFECT + 40, ef_dark_ball_fall2_0 = EFFECT + 50,
        par_charge_0 = PARTICLE + 5, par_dark_ball_0 = PARTICLE + 6, par_dark_ball_fall_0 = PARTICLE + 10, oth_target_center = OTHER + 1,
        oth_attack_start = OTHER + 2, oth_charge_center = OTHER + 3, oth_bullet_0 = OTHER + 5;

    protected override void Preparation_Se() => LoadSE(1001, 3020, 6008, 7018, 7023);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0011", "E011_0004", "E012_0001", "E013_0006", "E005_0006", "E002_0004", "E013_0005");
        PutAnchor(oth_attack_start, attacker, V(-0.135f, 0.5f, 0.475f));
        // The 0.135 takes back the sideways step of oth_attack_start, so the ball gathers over the
        // attacker's middle, at a height of 0.5 + 1.7 = 2.2.
        PutAnchor(oth_charge_center, oth_attack_start, V(0.135f, 1.7f, 0));
        // A tenth of the size to begin with; the ball that Weigh hangs here later grows with the
        // anchor when that is scaled to 1.
        ScaleAbs(oth_charge_center, S(0.1f));
        PutAnchorAmongTargets(oth_target_center);
        foreach (var i in PresentTargets())
            PutAnchor(At(oth_bullet_0, i, Room), target + i, V(0, 10, 0), "oth_bullet");
        // The anchors for the falling balls already hang 10 above their targets, and stay empty
        // until the second half.
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(22);

        PlaySE(1001, 0.6f);
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_base, oth_attack_start, "E011_0004", rotDeg: V(0, 0, -90), isParent: true);
        SetEffectSortingOrder(ef_impact_base, 1);
        yield return WaitFrame(5);

        LowerRope(ef_yarn_base, oth_attack_start, 0);
        yield return WaitFrame(16);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), F(10), Down30);
        CameraSetDistance(8, F(10), Down30);
        yield return WaitFrame(15);

        foreach (var i in PresentTargets())
        {
            CreateEffect(At(ef_impact_0, i, Room), target + i, "E011_0004", V(0, 5.5f, 0), V(0, 0, 90), V(1, 0.5f, 0.5f));
            SetEffectSortingOrder(At(ef_impact_0, i, Room), 1);
        }
        yield return WaitFrame(5);

        PlaySE(6008);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        BlowTargetAll();
        foreach (var i in PresentTargets())
        {
            CreateEffect(At(ef_hit_0, i, Room), target + i, "E012_0001", V(0, 0.6f, 0), V(0, 0, 180), S(0.8f), speed: 2, isBillboard: true);
            LowerRope(At(ef_yarn_0, i, Room), target + i, 0.6f);
        }
        yield return WaitFrame(24);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 1.2f, 0), F(16), Down30);
        CameraSetDistance(6, F(16), Down30);
        yield return WaitFrame(16);

        PlaySE(7018, 0.8f, 0.8f);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_charge_0 + i, oth_charge_center, "E013_0006", rotDeg: V(90, 0, 0), scale: S(0.5f), duration: F(40), startTime: F(30), speed: 0, isBillboard: true);
            // Three equal rings close in 40, 30 and 20 frames, so they part from each other on the
            // way to the middle.
            ScaleAbs(ef_charge_0 + i, S(0.01f), F(40 - 10 * i), Up30);
        }
        CreateParticle(par_charge_0, oth_charge_center, $"ch4007/ch4007_2_charge_{elementName}", V(0, 0, -0.1f), duration: F(60));
        Weigh(par_dark_ball_0, ef_dark_ball_0, ef_dark_ball_1, oth_charge_center);
        ScaleAbs(oth_charge_center, S(1), F(30), Up30);
        yield return WaitFrame(46);

        PlaySE(7023, pitch: 0.8f);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        Move(oth_charge_center, V(0, 10, 0), F(10));
        // Two frames short of the ball's rise, so the camera turns away while it is still moving.
        // What falls later is a new ball for each target, not this one.
        yield return WaitFrame(8);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), F(10), Down30);
        CameraSetDistance(8, F(10), Down30);
        foreach (var i in PresentTargets())
            Weigh(At(par_dark_ball_fall_0, i, Room), At(ef_dark_ball_fall_0, i, Room), At(ef_dark_ball_fall2_0, i, Room), At(oth_bullet_0, i, Room));
        // The camera needs 10 of these frames to arrive, so the fall is seen from its beginning.
        yield return WaitFrame(14);

        // From 10 down by 9: the balls stop at a height of 1, and the wait below is as long as the
        // fall, so the sound meets the landing.
        foreach (var i in PresentTargets())
            Move(At(oth_bullet_0, i, Room), V(0, -9, 0), F(10));
        yield return WaitFrame(10);

        PlaySE(3020, pitch: 0.7f);
        CameraShake(0, 0.5f, F(10), F(1), ShakeLimitedDown);
        FadeFlash(glare with { A = 0.6f }, F(1), F(1), F(4));
        yield return WaitFrame(1);

        // The flash began a frame ago and covers the clearing away. Ropes and currents loop, so
        // nothing else here would end them. The balls go with their anchors, but the ropes are no
        // children of anything and have to be destroyed one by one.
        DestroyObject(ef_yarn_base);
        DestroyObject(oth_charge_center);
        foreach (var i in PresentTargets())
        {
            DestroyObject(At(ef_yarn_0, i, Room));
            DestroyObject(At(oth_bullet_0, i, Room));
        }
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedDown);
        SetSkelColorTargetAll(C(0.3f, 0.3f, 0.3f));
        ShowDamageTargetAll(100);
        CreateEffect(ef_explosion_0, oth_target_center, "E002_0004", V(0, 0.5f, 0), scale: S(1.6f), startColor: Color.Lerp(elementColor, gray, 0.6f),
            startTime: F(8), isBillboard: true);
        SetEffectGrayScale(ef_explosion_0);
        SetEffectZOffset(ef_explosion_0, 5);
        // The same ring twice, leaning 30 to either side, so that the two cross.
        CreateEffect(ef_explosion_1, oth_target_center, "E013_0005", rotDeg: V(30, 0, 30), startTime: F(10));
        CreateEffect(ef_explosion_2, oth_target_center, "E013_0005", rotDeg: V(30, 0, -30), startTime: F(10));
        yield return WaitFrame(5);

        SetTimeScale(0.1f);
        // The wait is unscaled, as ten frames at a tenth of the speed would otherwise last about a
        // hundred. The scale has to be back at 1 before Finish, or what follows would crawl as
        // well.
        yield return WaitFrame(10, unscale: true);

        SetTimeScale(1);
        SetEffectAnimeSpeed(ef_explosion_0, 2);
        yield return WaitFrame(44);

        yield return Finish();
    }

    /// <summary>
    /// height is where the rope is fixed: 0 at the attacker's anchor, 0.6 at a target, the height
    /// of the hit effect. Grey and a sorting order of -1 keep it plain and behind the rest.
    /// </summary>
    void LowerRope(ObjectListID rope, ObjectListID at, float height)
    {
        CreateEffect(rope, at, "E051_0011", V(0, height, 0), V(0, 0, 180), V(0.3f, 1, 0.3f), loop: true);
        ChangeEffectBlendType(rope, BlendType.BLEND);
        SetEffectGrayScale(rope);
        SetEffectSortingOrder(rope, -1);
    }

    /// <summary>Two currents around a core of the element: what hangs there is heavy.</summary>
    void Weigh(ObjectListID core, ObjectListID current, ObjectListID counterCurrent, ObjectListID at)
    {
        // All three are children of at, so the caller has to hang them before it moves or scales
        // the anchor. Both currents are the same effect; the different tilt and the start at F(30)
        // keep them from covering each other. BlendType.SUB takes light away, which makes them
        // dark.
        CreateParticle(core, at, $"ch4007/ch4007_2_dark_ball_{elementName}", V(0, 0, -0.1f), isParent: true);
        CreateEffect(current, at, "E005_0006", rotDeg: V(15, 0, 0), speed: 3, loop: true, isParent: true);
        ChangeEffectBlendType(current, BlendType.SUB);
        CreateEffect(counterCurrent, at, "E005_0006", rotDeg: V(60, 0, 60), startTime: F(30), speed: 3, loop: true, isParent: true);
        ChangeEffectBlendType(counterCurrent, BlendType.SUB);
    }
}
