/*
 * Plays a command of two turns: PutIn brings the boat in while isPreparing is set, and FireAll
 * makes the attack. FireAll hangs the targets on one anchor, charges and fires, then clears the
 * scene for ErasePicture, which shows the targets from the side as they turn black and fade before
 * a growing light. ErasePicture ends on a full glare, and under it FireAll puts colours, parents
 * and places back before the picture clears. The steps lean on this order, as the effects of one
 * scene are deleted before the next reuses their ids.
 */
namespace Productions;

/// <summary>The whole fleet is there, all one rowing boat of it. Then they stand as shadows before a light that rises, and are sparks.</summary>
public class ch4008_command3 : FleetProduction
{
    /// <summary>
    /// ef_beam_2 takes two ids, EFFECT + 92 and + 93, right up to the first rim light. par_erase_0
    /// grows by the target's index, so it stands above the other particles.
    /// </summary>
    readonly ObjectListID ef_pre_impact_0 = EFFECT + 13, ef_charge_1 = EFFECT + 2, ef_beam_2 = EFFECT + 92, ef_rim_light_0 = EFFECT + 94, ef_rim_light_1 = EFFECT + 95,
        ef_spark_0 = EFFECT + 96, par_beam_light_0 = PARTICLE + 1, par_ground_erase_0 = PARTICLE + 2, par_erase_0 = PARTICLE + 10, oth_enemy_group = OTHER + 6;

    protected override string Boat => "E091_0029";

    protected override IEnumerator Action() => isPreparing ? PutIn() : FireAll();

    /// <summary>The turn before: the ship's bell rings, and the fleet puts in.</summary>
    IEnumerator PutIn()
    {
        PlaySkelAnime(attacker, "emo-enjoy", loop: true, mixDuration: 0.2f);
        PlaySE(7006);
        yield return WaitFrame(10);

        PlaySE(4005, 0.7f);
        CreateEffect(ef_boat_0, attacker, Boat, V(5, 0.1f, -0.1f), scale: S(0.6f), isBillboard: true);
        SetEffectSortingOrder(ef_boat_0, 1);
        MoveToRelativePos(ef_boat_0, attacker, V(0, 0.1f, -0.1f), F(40), Down50);
        // The boat slides in over F(40), which leaves four frames at rest before the charge.
        yield return WaitFrame(44);

        PlaySE(1009, 0.5f);
        PlaySE(9069, 0.6f, 1.5f);
        CreateEffect(ef_charge_0, attacker, "E022_0005", V(0, 0.7f, 0), scale: S(1.2f), speed: 2, isBillboard: true);
        Dye(ef_charge_0);
        // The light shrinks from 1.2 to 0.1 in just the 30 frames waited, so it is a mere point
        // when it is destroyed and the impact takes its place.
        ScaleAbs(ef_charge_0, S(0.1f), F(30), Up30);
        yield return WaitFrame(30);

        DestroyObject(ef_charge_0);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_pre_impact_0, attacker, "E013_0006", V(0, 0.5f, 0.5f), V(90, 0, 0), speed: 4, isBillboard: true);
        SetEffectZOffset(ef_pre_impact_0, 5);
        yield return WaitFrame(30);

        // The turn ends here with no damage shown; that is left to FireAll.
        Exit();
    }

    IEnumerator FireAll()
    {
        var load = Preload("E062_0005", "E041_0003", "E051_0024", "E022_0005", "E013_0005", "E041_0010", "E021_0008", "E014_0012", "E014_0014", "E013_0001",
            "E071_0005", "E014_0017", "E014_0010", "E006_0002");
        PutStage();
        PutAnchorOn(oth_charge_center, attacker, V(-1, 0.6f, 0));
        PutAnchorAmongTargets(oth_enemy_group);
        yield return WaitFrame(0);

        yield return load;

        // Once they hang on the group, one move of the anchor carries them together. ErasePicture
        // relies on this when it brings the group to the world's centre.
        SetParentTargetAll(oth_enemy_group);
        yield return GoToStage(oth_enemy_group);

        PlaySE(57, pitch: 0.5f);
        CameraSetDistance(1);
        CameraMovePivotAndCameraToPoint(V(-0.15f, 0.8f, 0.2f));
        PlaySkelAnime(attacker, "attack-unique30", speed: 2);
        yield return WaitFrame(30);

        yield return TakeAim();

        // The 68 frames are the waits up to Fire, 20 + 14 + 34; if one of them changes, this has
        // to change with it.
        CameraShake(0, 0.3f, F(68), F(1), ShakeLimitedUpToDown);
        Charge();
        yield return WaitFrame(20);

        CreateEffect(ef_spark_0, ef_charge_0, "E006_0002", V(0, -0.6f, 0), scale: S(1.5f), speed: 2, loop: true);
        Dye(ef_spark_0);
        yield return WaitFrame(14);

        // At speed 0 the effect stands still on the picture at F(20), and what moves is its scale.
        // Its life of F(40) outlasts the shrinking and the wait of 34.
        CreateEffect(ef_charge_1, oth_charge_center, "E013_0005", rotDeg: V(-90, 0, 0), duration: F(40), startTime: F(20), speed: 0,
            isBillboard: true);
        ScaleAbs(ef_charge_1, S(0.01f), F(30), Up30);
        ScaleAbs(ef_charge_0, S(0.1f), F(30), Up75);
        ScaleAbs(ef_ambient_light_0, S(0.2f), F(30), Up75);
        ScaleAbs(ef_spark_0, S(0.4f), F(30), Up75);
        // The sparks began 0.6 below the charge; raised by 0.4 while they shrink, they close in on
        // it.
        Move(ef_spark_0, V(0, 0.4f, 0), F(30), Up75);
        yield return WaitFrame(34);

        yield return Fire();

        DeleteAllEffects();
        // The attacker has no place in the side view. It stays unseen until it is set to white
        // again after ErasePicture.
        SetSkelColorA(attacker, 0);
        yield return WaitFrame(0);

        yield return ErasePicture();

        LeaveStage(oth_enemy_group);
        SetSkelColor(attacker, white);
        SetSkelColorTargetAll(white);
        SetCharacterShasowVisibleTargetAll(true);
        // Parents go first, then places: from here a target no longer follows the group, and the
        // loop sets it at offset zero from its own default place.
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), isDefaultPos: true);
        yield return WaitFrame(0);

        // The glare left by ErasePicture is lifted only now, after the reset and a wait, so the
        // jump back to the old places is not seen.
        FadeStartFromCurrent(noGlare, F(10));
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(100);
        yield return WaitFrame(36);

        yield return LeapHome();
    }

    /// <summary>Seen from the side: light comes up from far away, and takes whoever stands in it.</summary>
    IEnumerator ErasePicture()
    {
        CameraShake(0, 0, 0, F(1));
        CreateEffect(ef_ground_0, oth_world_center, "E051_0024", scale: V(0.7f, 0.7f, 0.3f), speed: 0);
        MoveToRelativePos(oth_enemy_group, oth_world_center, V(0, 0, 0), isDefaultPos: true);
        SetSkelColorTargetAll(white);
        LookAt(oth_world_center, 30, 8);
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(10);

        // Pivot, turn and distance share the same F(40) and the same easing, so the three arrive
        // together, four frames before the wait is over.
        CameraMovePivotAndCameraToRelativePos(oth_world_center, V(1.5f, 0.5f, 0), F(40), UpToDown);
        CameraSetRotatePivot(V(-5, 60, 0), F(40), UpToDown);
        CameraSetDistance(12, F(40), UpToDown);
        yield return WaitFrame(44);

        CreateEffect(ef_ambient_light_0, oth_world_center, "E021_0008", V(35, 0, 0), startTime: F(9), speed: 0, isBillboard: true);
        Dye(ef_ambient_light_0);
        ScaleAbs(ef_ambient_light_0, S(80), F(40), Up50);
        SetEffectSortingOrder(ef_ambient_light_0, -1);
        // Made with alpha 0 and lit 24 frames later, when the targets are well on their way to
        // black. That fade takes F(16), the 10 + 6 frames up to the camera's pull back.
        CreateEffect(ef_rim_light_0, oth_world_center, "E014_0010", V(19, 0, 0), scale: V(-20, 8, 8), startColor: C(1, 1, 1, 0), startTime: F(11), speed: 0);
        DestroyChildren(ef_rim_light_0, "E014_0010e133_tip_03");
        SetEffectSortingOrder(ef_rim_light_0, 1);
        SetEffectZOffset(ef_rim_light_0, 30);
        // Black is reached after 38 frames, and the beams come after 24 + 10 + 6 = 40, so they
        // find finished shadows.
        SetSkelColorTargetAll(black, F(38));
        SetEffectColor(ef_ground_0, black, F(38));
        CameraShake(0, 0.3f, F(40), F(2), ShakeLimitedUp);
        yield return WaitFrame(24);

        SetEffectColorA(ef_rim_light_0, 0.25f, F(16));
        yield return WaitFrame(10);

        BlowTargetAll();
        yield return WaitFrame(6);

        CameraSetDistance(15, F(40), Down30);
        CameraShake(0, 0.5f, F(40), F(2), ShakeLimitedDown);
        ChangeEffectBlendType(ef_ground_0, BlendType.BLEND);
        // Both beams have the same place and scale and lie over each other; the light particles
        // hang on the first.
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_beam_2 + k, oth_world_center, "E014_0017", V(35, 0, 0), scale: V(-2, 6, 2), loop: true);
        }
        CreateParticle(par_beam_light_0, ef_beam_2, "ch4008/ch4008_3_beam_light", V(-10, 0, 0));
        CreateEffect(ef_rim_light_1, oth_world_center, "E013_0005", V(-18, 0.7f, 0), V(90, 0, 0), V(4, 1, 1), startTime: F(20), speed: 0);
        SetEffectSortingOrder(ef_rim_light_1, 1);
        SetEffectZOffset(ef_rim_light_1, 10);
        yield return WaitFrame(12);

        foreach (var i in PresentTargets())
        {
            SetSkelColorA(target + i, 0, F(20));
            // The index is the target's own and no running count, so the particle belongs to
            // target + i even if PresentTargets leaves gaps.
            CreateParticle(par_erase_0 + i, target + i, "ch4008/ch4008_3_enemy_erase");
        }
        CreateParticle(par_ground_erase_0, ef_ground_0, "ch4008/ch4008_3_ground_erase", V(0, 0, 0.5f));
        yield return WaitFrame(10);

        SetEffectColorA(ef_ground_0, 0, F(5));
        yield return WaitFrame(6);

        FadeStart(noGlare, glare, F(12), Up30);
        // This wait equals the fade, so the method returns when the glare is full. A shorter one
        // would let the caller's reset show through.
        yield return WaitFrame(12);
    }
}
