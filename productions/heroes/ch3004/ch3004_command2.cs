/*
 * Plays one attack as a timed coroutine in three stages: the launch on the field, the sword fire
 * in a different dimension, and the fall back onto the field. Action is a single timeline: calls
 * start effects, moves and fades, and the WaitFrame values decide when the next group starts, so
 * changing one wait shifts everything after it. From the launch until just before the fall the
 * targets hang on oth_enemy_group, so moving that one object carries them along. The cuts between
 * stages are made while a curtain or glare covers the picture.
 */
using Game.Framework;

namespace Productions;

/// <summary>The blade burns as high as a tower, and can be seen from far above the world. Then what is hot falls into water.</summary>
public class ch3004_command2 : CommandProduction
{
    /// <summary>
    /// ef_ground_0 and ef_vortex_0 are created more than once in Action, with other scales or
    /// parents each time. ef_fall_hit_0 is not created there at all; it is handed to DropTargets as
    /// the id for its hits.
    /// </summary>
    readonly ObjectListID ef_aura_0 = EFFECT, ef_ground_0 = EFFECT + 1, ef_vortex_0 = EFFECT + 2, ef_wind_0 = EFFECT + 3, ef_light_0 = EFFECT + 4,
        ef_light_1 = EFFECT + 5, ef_trough_0 = EFFECT + 6, ef_steam_0 = EFFECT + 7, ef_fall_hit_0 = EFFECT + 20, par_sword_fire_0 = PARTICLE,
        par_sword_fire_1 = PARTICLE + 1, par_updraft_0 = PARTICLE + 2, par_updraft_1 = PARTICLE + 3, par_updraft_2 = PARTICLE + 4,
        par_after_effect_0 = PARTICLE + 6, oth_target_center = OTHER + 1, oth_sword_center = OTHER + 2, oth_enemy_group = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(3002, 3003, 3016, 3021, 3023, 4005, 6007, 7031);

    protected override IEnumerator Action()
    {
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        // A second anchor made the same way as oth_target_center. The first stays put and later
        // holds the splash and steam; this one becomes the parent of the targets and travels with
        // them.
        PutAnchorAmongTargets(oth_enemy_group);
        CreateEmptyObject(oth_sword_center, "oth_sword_center");
        SetFollowBone(oth_sword_center, attacker, "weapon-front");
        yield return WaitFrame(0);

        // Read before the launch moves anybody, because the group is put back on this point after
        // the flight.
        var middle = GetTargetsCenterPos();
        Approach(V(0, 0.5f, 0), 25, 6, F(20), Down30);
        yield return WaitFrame(14);

        PlaySkelAnime(attacker, "attack-unique30", loop: true, mixDuration: F(10));
        yield return WaitFrame(16);

        PlaySE(7031, pitch: 0.8f);
        PlaySE(6007);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CameraSetDistance(10, F(10), Down30);
        CreateEffect(ef_aura_0, attacker, "E021_0010", speed: 3, isParent: true);
        ScaleAbs(ef_aura_0, S(2), F(15));
        CreateEffect(ef_vortex_0, attacker, "E005_0002", scale: V(1, 0.5f, 1), startColor: elementColor, startTime: F(40), speed: 2, isParent: true);
        SetEffectGrayScale(ef_vortex_0);
        PutBehind(3, ef_aura_0, ef_vortex_0);
        BlowTargetAll();
        // Parenting has to come before the move, or the empty group would rise and leave the
        // targets standing.
        SetParentTargetAll(oth_enemy_group);
        Move(oth_enemy_group, V(0, 10, 0), F(20));
        yield return WaitFrame(5);

        FadeFlash(curtain, F(8), F(2), F(5));
        // Equal to the first time given to FadeFlash, so the change of dimension falls at the end
        // of that phase and not in plain view.
        yield return WaitFrame(8);

        ToDifferentDimension(attacker, oth_enemy_group);
        CreateEffect(ef_ground_0, attacker, "E051_0024", scale: S(1.25f), speed: 0);
        CreateParticle(par_updraft_0, attacker, "ch3004/ch3004_2_updraft");
        PutBehind(0.7f, par_updraft_0);
        // Parks the group 100 along x from the attacker, out of the sword shots, until the camera
        // is sent to it.
        MoveToRelativePos(oth_enemy_group, attacker, V(100, 0, 0), easingCurve: NO_CURVE);
        yield return WaitFrame(12);

        CameraSetDistance(1.6f, F(36), Up50);
        CameraMovePivotAndCamera(V(0, 0.3f, 0), F(36), Up50);
        yield return WaitFrame(34);

        PlaySkelAnime(attacker, "attack-unique31", loop: true);
        yield return WaitFrame(24);

        PlaySE(3023);
        // The handle is kept so that this sound alone can be faded out when the shot ends.
        var blaze = PlaySE(3003, 0.8f);
        CameraShake(0, 0.4f, F(120), F(1), ShakeLimitedDown);
        CameraSetDistance(10, F(10), Down30);
        PlaySkelAnime(attacker, "attack-unique32", speed: 3, mixDuration: F(3));
        CreateParticle(par_sword_fire_0, attacker, "ch3004/ch3004_2_sword_aura", V(-0.139f, 1.466f, 0), scale: V(0.2f, 1, 0.2f));
        PutBehind(0.7f, par_sword_fire_0);
        EndEmission(par_updraft_0);
        CreateParticle(par_updraft_1, attacker, "ch3004/ch3004_2_updraft_2");
        PutBehind(0.7f, par_updraft_1);
        CreateEffect(ef_vortex_0, par_sword_fire_0, "E005_0002", scale: V(1, 0.3f, 1), startColor: elementColor, startTime: F(40), speed: 2);
        SetEffectGrayScale(ef_vortex_0);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique33", loop: true, mixDuration: F(3));
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique34", mixDuration: F(3));
        // A slow pull back over 20, answered by the opposite vector over 3 when the blow starts.
        // The two add up to zero, so the flame ends at the offset it was created with.
        Move(par_sword_fire_0, V(-0.1f, -0.1f, 0), F(20));
        CameraSetDistance(7, F(20), Up50);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique35", speed: 2, mixDuration: F(3));
        Move(par_sword_fire_0, V(0.1f, 0.1f, 0), F(3));
        CameraSetDistance(9, F(10), Down30);
        CameraSetRotatePivot(V(20, 0, 0), F(10), Down30);
        PlaySE(3002, pitch: 0.7f);
        CameraShake(0, 0.5f, F(80), F(1), ShakeLimitedUpToDown);
        ScaleAbs(par_sword_fire_0, V(3, 1, 0.2f), F(10), Down30);
        CreateEffect(ef_vortex_0, attacker, "E005_0002", scale: V(2, 0.6f, 2), startColor: elementColor, startTime: F(40), speed: 2);
        SetEffectGrayScale(ef_vortex_0);
        EndEmission(par_updraft_1);
        CreateParticle(par_updraft_2, attacker, "ch3004/ch3004_2_updraft_3");
        PutBehind(3, par_sword_fire_0, ef_vortex_0, par_updraft_2);
        // Starts with an alpha of 0 and is raised to 1 over 10, so the light grows in instead of
        // popping up.
        CreateEffect(ef_light_0, attacker, "E021_0008_red", V(0, 5, 0), scale: S(10), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0);
        PutBehind(5, ef_light_0);
        SetEffectColorA(ef_light_0, 1, F(10));
        yield return WaitFrame(5);

        PlaySkelAnime(attacker, "attack-unique36", loop: true, mixDuration: F(3));
        yield return WaitFrame(35);

        // The climb takes 30, but the cut comes after 14 + 10 = 24 frames. The camera is therefore
        // still rising when the curtain is closed, which makes the next shot look like the same
        // movement.
        CameraMovePivotAndCamera(V(0, 10, 0), F(30), Up50);
        yield return WaitFrame(14);

        SetVolumeSEFade(blaze, 0, F(30));
        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);

        // Jumps to 3 below the group while the curtain is closed; the next camera move then rises
        // to 0.5 above it, carrying on the climb.
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, -3, 0), easingCurve: NO_CURVE);
        CameraSetDistance(8, easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        CameraShake(0, 0.1f, F(60), F(2), NO_CURVE);
        FadeStartFromCurrent(clear, F(10));
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 0.5f, 0), F(40), Down50);
        yield return WaitFrame(20);

        SetSkelColorTargetAll(black, F(40));
        // Starts 20 below the group and rises 15 in the time of the two waits of 10 that follow,
        // so it stops 5 below them. The glare fills the second of those waits and hides the cut.
        CreateEffect(ef_light_1, oth_enemy_group, "E021_0008_red", V(0, -20, 0), scale: S(20), startTime: F(10), speed: 0);
        SetEffectZOffset(ef_light_1, 10);
        Move(ef_light_1, V(0, 15, 0), F(20), Up30);
        yield return WaitFrame(10);

        FadeStart(noGlare, glare, F(10), Up30);
        yield return WaitFrame(10);

        PlaySE(3021, pitch: 0.7f);
        // Clears the old shot under full glare. The ground is then made again at 0.25 instead of
        // 1.25 and the attacker shrunk to 0.1, so the same stage reads as seen from a great
        // height.
        DeleteAllEffects();
        CreateEffect(ef_ground_0, attacker, "E051_0024", scale: S(0.25f), speed: 0);
        CreateParticle(par_sword_fire_1, attacker, "ch3004/ch3004_2_sword_aura_2", V(-0.139f, 1.466f, 0));
        CreateEffect(ef_wind_0, attacker, "E013_0003", V(0, -15, 0), scale: V(6.4f, 16, 6.4f), startColor: C(1, 1, 1, 0.5f), speed: 2, loop: true);
        CameraSetDistance(20, easingCurve: NO_CURVE);
        // Aims relative to the new sword fire, which therefore has to be created first.
        CameraMovePivotAndCameraToRelativePos(par_sword_fire_1, V(0, 5, 0), easingCurve: NO_CURVE);
        CameraSetRotatePivot(V(35, 0, 0), easingCurve: NO_CURVE);
        CameraShake(0, 0.1f, F(200), F(2), NO_CURVE);
        ScaleAbs(attacker, S(0.1f), easingCurve: NO_CURVE);
        yield return WaitFrame(3);

        FadeStartFromCurrent(noGlare, F(10));
        // Runs for 56, while the waits up to the cut add up to 50, so the pull back never comes to
        // rest on screen.
        CameraSetDistance(22, F(56));
        yield return WaitFrame(40);

        FadeStart(clear, curtain, F(10), Up30);
        yield return WaitFrame(10);

        // Everything changed for the far view is undone behind the curtain: effects removed, world
        // restored, group back on the saved point and the attacker at normal scale again.
        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        MoveToPosition(oth_enemy_group, middle);
        ScaleAbs(attacker, SKEL_DEFAULT_SCALE, easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        // The camera is aimed while the group is on the ground. Only afterwards is the group
        // lifted by 10, so the view stays on the landing place and the targets fall into it.
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 0.5f, 0), easingCurve: Up30);
        CameraSetDistance(8, easingCurve: Up30);
        yield return WaitFrame(0);

        MoveToRelativePos(oth_enemy_group, oth_enemy_group, V(0, 10, 0));
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        CreateParticle(par_after_effect_0, oth_target_center, "ch3004/ch3004_2_after_effect");
        yield return WaitFrame(1);

        FadeStartFromCurrent(noGlare, F(12));
        yield return WaitFrame(12);

        // The targets must leave the group before DropTargets takes over, so that each can fall on
        // its own.
        RemoveParentTargetAll();
        PlaySE(4005, 0.6f);
        CreateEffect(ef_trough_0, oth_target_center, "E004_0003", scale: S(0.2f), loop: true);
        SetEffectSortingOrder(ef_trough_0, SortingOrderList.SKEL_CHARA - 1);
        ScaleAbs(ef_trough_0, S(1.3f), F(10), Down30);
        // Runs beside this timeline and is not waited for. The second splash and the steam follow
        // 12 frames after its start, so a change to the fall's timing has to be matched here.
        StartSubCoroutine(DropTargets(ef_fall_hit_0));
        yield return WaitFrame(12);

        PlaySE(4005, pitch: 0.8f);
        PlaySE(3016, pitch: 0.7f);
        CreateEffect(ef_steam_0, oth_target_center, "E041_0002", V(0, 0.3f, 0), scale: S(0.8f), startColor: C(1, 1, 1, 0.7f), speed: 1.5f, isBillboard: true);
        // Brings the targets back from the dark tint set behind the curtain, within the 48 frames
        // left.
        SetSkelColorTargetAll(white, F(40));
        yield return WaitFrame(48);

        yield return Finish();
    }
}
