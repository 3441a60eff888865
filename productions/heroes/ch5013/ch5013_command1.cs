/*
 * Plays an attack in which the targets are frozen by a punch, given a placard and shattered from a
 * distance. Action keeps the timeline; Thrust draws the punch, Freeze puts ice on one target and
 * Shatter replaces that ice with its fragments. Freeze and Shatter reach the same ice through At
 * with the same base, index and Room, so Freeze has to come first. In between, the attacker
 * vanishes, returns to her default place unseen and appears again.
 */
namespace Productions;

/// <summary>Title of the work: Enemy. Please don't touch the exhibits. Then she snaps her fingers.</summary>
public class ch5013_command1 : CommandProduction
{
    /// <summary>
    /// Passed to At with the bases from ef_hit_0 to ef_ice_break_impact_b_0, which lie 10 IDs
    /// apart, so the two have to change together.
    /// </summary>
    const int Room = 10;

    readonly ObjectListID ef_foot_impact_0 = EFFECT, ef_foot_ice_0 = EFFECT + 1, ef_punch_0 = EFFECT + 2, ef_teleport_0 = EFFECT + 4,
        ef_teleport_1 = EFFECT + 5, ef_dash_0 = EFFECT + 6, ef_star_0 = EFFECT + 7, ef_placard_0 = EFFECT + 8, ef_invocation_light_0 = EFFECT + 9, ef_hit_0 = EFFECT + 10,
        ef_hit_impact_0 = EFFECT + 20, ef_ice_0 = EFFECT + 30, ef_ice_break_0 = EFFECT + 40, ef_ice_break_impact_a_0 = EFFECT + 50,
        ef_ice_break_impact_b_0 = EFFECT + 60, par_cold_0 = PARTICLE, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(22, 104, 1012, 1017, 4001, 4002, 4006, 4007, 4008, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E003_0010", "E021_0008_red", "E021_0008", "E092_0002", "E012_0010", "E003_0007", "E061_0001", "E021_0010",
            "E003_0009", "E091_0050");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 35, 8, F(18), Down30);
        yield return WaitFrame(9);

        yield return load;

        yield return TakeStand(ef_foot_impact_0);

        PlaySE(4006);
        PlaySE(7031, 0.6f, 1.3f);
        CreateEffect(ef_foot_ice_0, attacker, "E003_0010", V(-0.2f, 0, 0), scale: S(0.4f), speed: 1.4f);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_star_0 + k, attacker, "E021_0008_red", V(0.2f, 0.5f, 0), V(0, 0, 45 + 90 * k), V(0.1f, 0.05f, 0.05f), startTime: F(10), speed: 0,
                isBillboard: true);
            // The two bars stand at 45 and 135 degrees and form a cross. They lengthen for 15
            // frames and shrink for 15, so the full turn of 30 frames ends as they fade out.
            ScaleAbs(ef_star_0 + k, V(2, 0.05f, 0.05f), F(15), Down30);
            RotateAdd(ef_star_0 + k, V(0, 0, 360), F(30));
            Dye(ef_star_0 + k);
        }
        CreateEffect(ef_invocation_light_0, attacker, "E021_0008", V(0.2f, 0.5f, 0), startColor: C(1, 1, 1, 0), duration: F(40), startTime: F(10), speed: 0,
            isBillboard: true);
        SetEffectGrayScale(ef_invocation_light_0);
        SetEffectColorA(ef_invocation_light_0, 0.5f, F(15));
        yield return WaitFrame(15);

        for (var k = 0; k < 2; k++)
        {
            ScaleAbs(ef_star_0 + k, S(0.05f), F(15), Down30);
            SetEffectColorA(ef_star_0 + k, 0, F(15));
        }
        SetEffectColorA(ef_invocation_light_0, 0, F(15));
        yield return WaitFrame(25);

        PlaySE(1012);
        PlaySkelAnime(attacker, "attack1", startTime: F(30), mixDuration: F(5));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(5), Down30);
        MoveToRelativePos(attacker, oth_target_center, V(-2 * TILE_SPACE, 0, 0), F(30), Down50);
        // Two layers make the fist: a wide one in elementColor at order 1, and over it one of half
        // the width, 60 percent of the way to white.
        Thrust(ef_punch_0, elementColor, 0.4f, 1);
        Thrust(ef_punch_0 + 1, Color.Lerp(elementColor, white, 0.6f), 0.2f, 2);
        yield return WaitFrame(2);

        PlaySE(1017);
        PlaySE(4001);
        BlowTargetAll();
        ShowDamageTargetAll(30);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        foreach (var i in PresentTargets())
            Freeze(i);
        yield return WaitFrame(15);

        for (var k = 0; k < 2; k++)
        {
            // The punch loops and would stay, so it is shrunk, drawn back by 3.5 and destroyed,
            // all within the same 5 frames.
            ScaleAbs(ef_punch_0 + k, S(0.01f), F(5));
            Move(ef_punch_0 + k, V(-3.5f, 0, 0), F(5));
            DestroyObject(ef_punch_0 + k, F(5));
        }
        yield return WaitFrame(20);

        PlaySE(104);
        CreateEffect(ef_placard_0, oth_target_center, "E091_0050", V(0.1f, 0.3f, -0.9f), scale: Readable(0.8f), loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_placard_0, 2);
        PlaySE(22);
        CreateEffect(ef_teleport_0, attacker, "E061_0001", V(-1.2f, 0.6f, 0), scale: V(0.4f, 1.5f, 0.7f), isBillboard: true);
        CreateEffect(ef_dash_0, attacker, "E021_0010", scale: S(0.75f), speed: 5);
        SetEffectGrayScale(ef_dash_0);
        Vanish(5);
        yield return WaitFrame(5);

        // The move home waits until the 5 frames given to Vanish are over, so that the sudden
        // change of place is not seen.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        yield return WaitFrame(10);

        CreateEffect(ef_teleport_1, attacker, "E061_0001", V(-1.2f, 0.6f, 0), scale: V(0.4f, 1.5f, 0.7f), isBillboard: true);
        StartSubCoroutine(Reappear(5));
        yield return WaitFrame(15);

        PlaySkelAnime(attacker, "attack-unique30", speed: 2.5f, mixDuration: F(5));
        yield return WaitFrame(20);

        PlaySE(4007);
        PlaySE(4008);
        PlaySE(4002, 0.6f, 0.8f);
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        RotateAdd(ef_placard_0, V(0, 0, 80), F(18), Up30);
        SetEffectColorA(ef_placard_0, 0, F(40));
        foreach (var i in PresentTargets())
            Shatter(i);
        yield return WaitFrame(60);

        yield return Finish();
    }

    /// <summary>A fist of force shoots ahead of her own.</summary>
    void Thrust(ObjectListID punch, Color color, float width, int order)
    {
        // Starts with no length and reaches its full length in the 5 frames in which it moves 3.3
        // ahead. As her child it also goes along with her dash.
        CreateEffect(punch, attacker, "E092_0002", V(0, 0.56f, 0), scale: V(0, width, 1), startColor: color, loop: true, isBillboard: true, isParent: true);
        SetEffectGrayScale(punch);
        SetEffectSortingOrder(punch, order);
        ScaleAbs(punch, V(1, width, 1), F(5));
        Move(punch, V(3.3f, 0, 0), F(5));
    }

    /// <summary>
    /// Hits one target and encloses it in ice. The ice starts at frame 20 with speed 0, so it
    /// stands still as a block while ScaleAbs lets it grow from 0.1 to 0.42, and it is left there
    /// for Shatter to destroy.
    /// </summary>
    void Freeze(int i)
    {
        CreateEffect(At(ef_hit_0, i, Room), target + i, "E012_0010", V(0, 0.5f, 0), speed: 2, isBillboard: true);
        CreateEffect(At(ef_hit_impact_0, i, Room), target + i, "E013_0004", V(0, 0.5f, 0), V(-90, 0, 0), S(0.5f), speed: 4, isBillboard: true);
        CreateEffect(At(ef_ice_0, i, Room), target + i, "E003_0007", V(0, 0.4f, 0), scale: S(0.1f), startTime: F(20), speed: 0);
        ScaleAbs(At(ef_ice_0, i, Room), S(0.42f), F(5));
        CreateParticle(par_cold_0 + i, target + i, "ch5013/ch5013_1_cold", V(0, 0.7f, 0));
    }

    /// <summary>
    /// Swaps the block for the breaking effect in one step, so that no gap shows between them. The
    /// two thin impacts at -60 and 30 degrees are at right angles and make a cross.
    /// </summary>
    void Shatter(int i)
    {
        DestroyObject(At(ef_ice_0, i, Room));
        CreateEffect(At(ef_ice_break_0, i, Room), target + i, "E003_0009", V(0, 0.5f, 0), V(-45, 0, 0), S(0.7f), startTime: F(60), speed: 1.5f);
        CreateEffect(At(ef_ice_break_impact_a_0, i, Room), target + i, "E013_0004", V(0, 0.5f, 0), V(0, 0, -60), V(0.5f, 0.05f, 0.35f), startTime: F(30));
        CreateEffect(At(ef_ice_break_impact_b_0, i, Room), target + i, "E013_0004", V(0, 0.5f, 0), V(0, 0, 30), V(0.5f, 0.05f, 0.35f), startTime: F(30));
    }
}
