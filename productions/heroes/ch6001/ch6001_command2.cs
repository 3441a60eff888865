/*
 * Plays a dive from the sky in two scenes joined by a fade. Action leaps away, moves the attacker
 * to another dimension, charges the sword there through Charge, and dives until the curtain
 * closes; behind it the attacker returns to the original world above the targets. PartTheGround
 * then runs in two passes over the same five places: BreakGround opens a crack and leaves it
 * frozen, and BlowUpGround wakes it again by the same index. The weapon object and the charge
 * centre on it must exist before the charge, since its effects are created there.
 */
namespace Productions;

/// <summary>He comes down from the clouds and is through before anybody looks up. The ground takes a moment to understand.</summary>
public class ch6001_command2 : RiverSword
{
    /// <summary>
    /// The id ranges allow no more than five: ef_side_explosion_a_0 starts at EFFECT + 30 and
    /// ef_side_explosion_b_0 at EFFECT + 35, so a sixth crack would take the first id of the other
    /// side. The centre explosions at + 50 and + 55 are just as tight.
    /// </summary>
    const int Cracks = 5;

    readonly ObjectListID ef_jump_0 = EFFECT, ef_charge_0 = EFFECT + 2, ef_impact_0 = EFFECT + 10,
        ef_ground_break_0 = EFFECT + 20, ef_side_explosion_a_0 = EFFECT + 30, ef_side_explosion_b_0 = EFFECT + 35, ef_center_explosion_a_0 = EFFECT + 50,
        ef_center_explosion_b_0 = EFFECT + 55, ef_charge_line_0 = EFFECT + 60, ef_charge_light_0 = EFFECT + 70, ef_charge_aura_0 = EFFECT + 71,
        ef_charge_impact_0 = EFFECT + 72, ef_charge_impact_1 = EFFECT + 73, ef_charge_impact_2 = EFFECT + 74, ef_cut_0 = EFFECT + 75,
        ef_sword_aura_0 = EFFECT + 76, par_smoke_0 = PARTICLE, par_cloud_0 = PARTICLE + 1, par_river_0 = PARTICLE + 10, oth_charge_center = OTHER + 1, oth_target_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1009, 1010, 3006, 4002, 6005, 6006, 6008, 7007, 7021, 7026, 7027, 7031, 9044);

    protected override IEnumerator Action()
    {
        // E014_0016 is in the list for LightUpSword, which creates it in the base class but loads
        // nothing itself.
        var load = Preload("E013_0001", "E011_0005", "E022_0006", "E013_0004", "E051_0006", "E001_0007", "E002_0001", "E021_0015", "E022_0004", "E022_0005",
            "E021_0001", "E013_0005", "E012_0012", "E011_0013", "E014_0016");
        CreateEmptyObject(oth_weapon_group, "oth_weapon_group");
        SetFollowBone(oth_weapon_group, attacker, "weapon-front");
        SetParent(oth_weapon_group, attacker);
        CreateEmptyObject(oth_charge_center, "oth_charge_center");
        SetParent(oth_charge_center, oth_weapon_group);
        SetPosition(oth_charge_center, V(0, 0.6f, 0));
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 40, 7, F(18), Down30);
        yield return LeapAway(ef_jump_0, V(15, 20, 0));

        ToDifferentDimension(attacker);
        PaintSky(0.4f);
        CameraMovePivotAndCameraToRelativePos(attacker, V(7.5f, 10.5f, 0));
        CameraSetDistance(5);
        CreateParticle(par_cloud_0, attacker, "ch5016/morveX3_Cloud", V(7.5f, -1, 9));
        FadeStartFromCurrent(clear, F(12));
        Move(attacker, V(7.5f, 10, 0), F(30), Down50);
        PlaySkelAnime(attacker, "attack2", speed: 0.5f, mixDuration: F(15));
        yield return WaitFrame(30);

        // The raised sword is held like this through charge and dive, until PartTheGround plays
        // the next animation.
        SetSkelPlaySpeed(attacker, 0);
        Charge();
        yield return WaitFrame(50);

        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        PlaySE(6008, pitch: 1.5f);
        PlaySE(7021);
        PlaySE(7027, pitch: 1.25f);
        CreateEffect(ef_charge_impact_0, oth_charge_center, "E013_0005", rotDeg: V(15, 0, -30), scale: S(0.4f), speed: 2, isParent: true);
        CreateEffect(ef_charge_impact_1, oth_charge_center, "E013_0005", rotDeg: V(15, 0, 40), scale: S(0.4f), speed: 2, isParent: true);
        CreateEffect(ef_charge_impact_2, oth_charge_center, "E012_0012", rotDeg: V(0, 0, 20), scale: S(0.6f), speed: 2, isBillboard: true, isParent: true);
        LightUpSword(ef_sword_aura_0);
        yield return WaitFrame(26);

        PlaySE(1010, pitch: 1.2f);
        PlaySE(6006, pitch: 1.2f);
        PlaySE(6005);
        PlaySE(9044);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        Move(attacker, V(-7.5f, -10, 0), F(20), Up30);
        for (var u = 0; u < 5; u++)
        {
            // The offsets follow the line of the dive: -0.75 across for each 1 down is the same
            // slope as the move of -7.5 and -10. Start times step back by 3 frames, from 0 to -12,
            // so the rings don't run in unison.
            CreateEffect(ef_impact_0 + u, oth_charge_center, "E013_0004", V(-0.75f * u, -u, 0), V(30, 0, -35), S(0.5f), startTime: F(-3 * u), speed: 2);
            SetEffectColorA(ef_impact_0 + u, 0, F(15));
        }
        yield return WaitFrame(12);

        // The dive takes 20 frames, 12 have passed and the fade takes 8, so the curtain is shut
        // just as the dive ends. The change of world, camera and position below depends on that
        // cover.
        FadeStart(clear, curtain, F(8));
        yield return WaitFrame(8);

        ToOriginalWorld(attacker);
        CameraRotateReset();
        LookAt(oth_target_center, 35, 9);
        MoveToRelativePos(attacker, oth_target_center, V(6, 6, 0));
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(8));
        yield return WaitFrame(8);

        yield return PartTheGround();

        yield return LeapBack(1.5f);
    }

    void Charge()
    {
        PlaySE(7007);
        PlaySE(7026);
        PlaySE(7031);
        // The seven ids run from EFFECT + 2 to EFFECT + 8 and must stay below ef_impact_0 at
        // EFFECT + 10. Steps of 60 degrees bring the seventh back to the direction of the first.
        for (var i = 0; i < 7; i++)
        {
            CreateEffect(ef_charge_0 + i, oth_charge_center, "E022_0006", rotDeg: V(0, 60 * i, 0), scale: S(0.6f), startTime: F(-10 * i), speed: 2,
                isParent: true);
            Dye(ef_charge_0 + i);
        }
        CreateEffect(ef_charge_line_0, oth_charge_center, "E022_0004", scale: S(0.6f), duration: F(50), speed: 0.5f, loop: true, isParent: true);
        CreateEffect(ef_charge_light_0, oth_charge_center, "E022_0005", scale: S(0.6f), speed: 2, isParent: true);
        CreateEffect(ef_charge_aura_0, oth_charge_center, "E021_0001", scale: S(0.1f), speed: 0.6f, isParent: true);
        // Growth and spin last 50 frames, the same as Action's wait after Charge, so the aura is
        // at full size, after three turns, when the impact comes. Change these lengths together.
        ScaleAbs(ef_charge_aura_0, S(0.5f), F(50));
        RotateAdd(ef_charge_aura_0, V(0, 1080, 0), F(50));
        Dye(ef_charge_line_0, ef_charge_light_0, ef_charge_aura_0);
    }

    /// <summary>He passes; the ground bursts open behind him, holds its breath, and lets the river out.</summary>
    IEnumerator PartTheGround()
    {
        StartSkelGhost(attacker, 6, F(2), 3, elementColor);
        MoveB_Sprine(attacker, oth_target_center, V(1.5f, -0.5f, 0), V(-2, 0, 0), F(20), Down20);
        CameraMovePivotAndCamera(V(-0.5f, 0, 0), F(20), Down20);
        PlaySkelAnime(attacker, "attack1", startTime: F(12), speed: 2, mixDuration: F(3));
        yield return WaitFrame(6);

        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        BlowTargetAll();
        for (var i = 0; i < Cracks; i++)
        {
            BreakGround(i);
            yield return WaitFrame(3);

            // Created 15 frames in and run at double speed for 3 frames, the crack stops about 21
            // frames into its animation and stays half open until BlowUpGround.
            SetEffectAnimeSpeed(ef_ground_break_0 + i, 0);
        }
        EndSkelGhost(attacker);
        SetMapColor(C(0.12f, 0.16f, 0.24f), F(10));
        SetSkelColorTargetAll(gray, F(10));
        CreateEffect(ef_cut_0, oth_target_center, "E011_0013", V(4, 0.4f, 0), scale: V(2.5f, 0.3f, 1), speed: 0.4f, isBillboard: true);
        SetEffectZOffset(ef_cut_0, 5);
        yield return WaitFrame(50);

        DestroyObject(ef_cut_0);
        SetMapColor(gray, F(10));
        CameraShake(0, 0.4f, F(80), F(2), ShakeLimitedDown);
        for (var j = 0; j < Cracks; j++)
        {
            BlowUpGround(j);
            // The bursts run from high X to low, and a target is hit by the burst that reaches it
            // and by those after it. The limits are 0.9, 0.25, -0.4, -1.05 and -1.7: a target at X
            // 1 is hit five times, one at X 0 three times, and one at -2 not at all until the blow
            // for everybody below.
            foreach (var i in PresentTargets().Where(i => GetToTargetRelativePos(oth_target_center, target + i).X > PlaceOf(j).X - 0.4f))
                ShowDamage(i, 100);
            yield return WaitFrame(6);
        }
        for (var j = 0; j < Cracks; j++)
        {
            EndEmission(par_river_0 + j);
            // The cracks fade for 45 frames, and the wait of 50 at the end leaves time for that
            // before he leaps back.
            SetEffectColorA(ef_ground_break_0 + j, 0, F(45));
        }
        ShowDamageTargetAll(100);
        CreateParticle(par_smoke_0, oth_target_center, "ch6001/ch6001_2_smoke");
        yield return WaitFrame(50);
    }

    /// <summary>
    /// Five cracks lie evenly about the middle of the targets: 1.3, 0.65, 0, -0.65 and -1.3.
    /// Explosions, rivers and the damage limits are measured from here, so they move together.
    /// </summary>
    static Vector3 PlaceOf(int crack) => V(1.3f - 0.65f * crack, 0, 0);

    void BreakGround(int i)
    {
        PlaySE(1009);
        CreateEffect(ef_ground_break_0 + i, oth_target_center, "E051_0006", PlaceOf(i), V(0, 90 * i, 0), S(0.6f), startTime: F(15), speed: 2);
        CreateEffect(ef_center_explosion_a_0 + i, oth_target_center, "E001_0007", PlaceOf(i), scale: V(0.3f, 0.7f, 0.3f), speed: 2, isBillboard: true);
        CreateEffect(ef_side_explosion_a_0 + i, oth_target_center, "E021_0015", PlaceOf(i), V(0, 0, 25), S(0.5f), isBillboard: true);
        CreateEffect(ef_side_explosion_b_0 + i, oth_target_center, "E021_0015", PlaceOf(i), V(0, 0, -25), S(0.5f), isBillboard: true);
        Dye(ef_center_explosion_a_0 + i, ef_side_explosion_a_0 + i, ef_side_explosion_b_0 + i);
    }

    void BlowUpGround(int j)
    {
        PlaySE(3006);
        PlaySE(4002, 0.6f);
        // Jumps over the part between the frozen pose and frame 60, so the crack goes on from its
        // later stage at normal speed.
        SetEffectAnimeTime(ef_ground_break_0 + j, F(60));
        SetEffectAnimeSpeed(ef_ground_break_0 + j, 1);
        CreateEffect(ef_center_explosion_b_0 + j, oth_target_center, "E002_0001", PlaceOf(j), scale: S(0.7f), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_center_explosion_b_0 + j, 1);
        Dye(ef_center_explosion_b_0 + j);
        LetRiverRise(par_river_0 + j, oth_target_center, PlaceOf(j));
    }
}
