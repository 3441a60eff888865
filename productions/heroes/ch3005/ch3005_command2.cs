/*
 * Plays a charge along negative x as one timeline: run-up on the field, dash and stab in a
 * different dimension, five small rocks, one big one, then the field again. After the stab the
 * attacker hardly moves while the rocks are passed; the ground group slides the other way instead.
 * The targets are children of oth_enemy_group during the charge, so they are carried by moving the
 * group alongside the attacker. Before Finish, parents, positions and camera are all put back.
 */
using Game.Framework;

namespace Productions;

/// <summary>A run-up, three on one spear, and five rocks in the way; the sixth stops them.</summary>
public class ch3005_command2 : CommandProduction
{
    /// <summary>
    /// Several ids are the first of a run used by a loop: rocks take +10 to +14, big rocks +15 to
    /// +19, rock impacts +20 to +24, start rings +26 to +28 and ground pieces +90 to +98. The first
    /// three runs touch, so a sixth small rock would take over the id of the first big one.
    /// </summary>
    readonly ObjectListID ef_fade_0 = EFFECT, ef_line_0 = EFFECT + 3, ef_stab_sonic_0 = EFFECT + 5, ef_stab_hit_0 = EFFECT + 7, ef_stab_hit_1 = EFFECT + 8,
        ef_last_impact_0 = EFFECT + 9, ef_rock_0 = EFFECT + 10, ef_rock_big_0 = EFFECT + 15, ef_rock_impact_0 = EFFECT + 20, ef_rock_hit_0 = EFFECT + 25,
        ef_start_sonic_0 = EFFECT + 26, ef_smoke_0 = EFFECT + 30, ef_ground_0 = EFFECT + 90, par_smoke_0 = PARTICLE,
        par_smoke_1 = PARTICLE + 1, oth_attack_center = OTHER, oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 2, oth_ground_group = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(27, 30, 1003, 1004, 1010, 1029, 2002, 3007, 6013);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0005", "E061_0002", "E051_0009", "E013_0005", "E011_0002", "E012_0012", "E013_0003", "E051_0006", "E012_0004", "E041_0003");
        yield return load;

        PutAnchor(oth_attack_center, attacker, V(0, 0.6f, 0));
        RotateAbs(oth_attack_center, V(45, 0, 0));
        yield return WaitFrame(0);

        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        PutAnchor(oth_enemy_group, oth_target_center);
        CreateEmptyObject(oth_ground_group, "oth_ground_group");
        yield return WaitFrame(0);

        // Saved before the targets are lined up elsewhere; the last shot is aimed from this point.
        var middle = GetTargetsCenterPos();
        SetMapColor(gray, F(20), Down30);
        CameraMovePivotAndCamera(V(0, 0.5f, 0), F(20), Down30);
        CameraSetDistance(8, F(20), Down30);
        PlaySkelAnime(attacker, "attack-unique30");
        yield return WaitFrame(20);

        PlaySE(27, pitch: 1.5f);
        Move(attacker, V(15, 0, 0), F(20), isJump: true, jumpHeight: 2);
        yield return DrawCurtain(ef_fade_0, oth_attack_center);
        yield return WaitFrame(0);

        // index counts the targets that are present, while i is the slot. With slots 0 and 2
        // filled, they stand at 0 and one TILE_SPACE, so an empty slot leaves no gap in the row.
        foreach (var (index, i) in PresentTargets().Index())
        {
            SetParent(target + i, oth_enemy_group);
            SetPosition(target + i, V(index * TILE_SPACE, 0, 0));
        }
        ToDifferentDimension(attacker, oth_enemy_group);
        MoveToRelativePos(oth_ground_group, oth_target_center, V(0, 0, 0), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        // Nine pieces 22 apart, from x = 20 down to -156. The sign of the z scale alternates, so
        // each piece mirrors its neighbour and their edges meet alike.
        for (var g = 0; g < 9; g++)
            CreateEffect(ef_ground_0 + g, oth_ground_group, "E051_0009", V(20 - 22 * g, 0, 0), V(0, 90, 0), V(8, 2, g % 2 == 0 ? 11 : -11), speed: 0,
                isParent: true);
        SetSkelPlayTime(attacker, F(25));
        CameraSetRotatePivot(V(10, 0, 0));
        // Aims 5 ahead on x, which is where the coming jump of 5 lands.
        CameraMovePivotAndCameraToRelativePos(attacker, V(5, 0.5f, 0));
        yield return WaitFrame(0);

        Move(attacker, V(5, 0, 0), F(20), isJump: true, jumpHeight: 1);
        OpenCurtain(ef_fade_0, attacker, V(5, 0, 0));
        yield return WaitFrame(18);

        PlaySE(30, 0.5f, 0.8f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.5f), speed: 1.5f, isBillboard: true);
        Move(ef_smoke_0, V(1, 0, 0), F(60), Up20);
        Move(attacker, V(0.5f, 0, 0), F(20), Down30);
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "attack-unique31", loop: true, mixDuration: F(10));
        CameraShake(0, 0.05f, F(60), F(1), ShakeLimitedUp);
        CreateParticle(par_smoke_0, attacker, "ch3005/ch3005_2_ready_smoke");
        SetParent(par_smoke_0, attacker);
        // Speeds 1, 3, 5, 7, 9 and 11, held for 6 frames each, wind the legs up before the dash.
        for (var j = 0; j < 6; j++)
        {
            SetSkelPlaySpeed(attacker, 2 * j + 1);
            yield return WaitFrame(6);
        }

        PlaySE(1010);
        PlaySE(6013, pitch: 0.8f);
        Move(attacker, V(-8, 0, 0), F(5));
        CameraShake(0, 0.5f, F(20), F(1), ShakeLimitedDown);
        // Three rings, each 1.5 further along and 0.3 smaller: scales 1.5, 1.2 and 0.9.
        for (var k = 0; k < 3; k++)
            CreateEffect(ef_start_sonic_0 + k, attacker, "E013_0003", V(-1.5f * k, 0.6f, 0), V(0, 0, -90), S(1.5f - 0.3f * k), speed: 2);
        CreateParticle(par_smoke_1, attacker, "ch3005/ch3005_2_smoke");
        SetParent(par_smoke_1, attacker);
        yield return WaitFrame(10);

        CreateEffect(ef_line_0, attacker, "E061_0002", V(0, 2, 8), scale: V(-3.5f, 1, 1), speed: 4, loop: true);
        // The attacker is set down 30 from the group, then 10, then 0.9. The distance is closed in
        // jumps while the streaks and the travelling camera suggest a continuous run.
        MoveToRelativePos(attacker, oth_enemy_group, V(30, 0, 0), easingCurve: NO_CURVE);
        // Shifts the view by half a unit for each target beyond the first: 0 for one, 1 for three.
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V((PresentTargets().Count() - 1) * 0.5f, 0.5f, 0), F(24), UpToDown);
        yield return WaitFrame(14);

        SetEffectColorA(ef_line_0, 0, F(10));
        MoveToRelativePos(attacker, oth_enemy_group, V(10, 0, 0), easingCurve: NO_CURVE);
        yield return WaitFrame(16);

        // Closes the row to 0.3 of its spacing just before the stab, so three targets end at 0,
        // 0.3 and 0.6 of a TILE_SPACE, close enough for one spear.
        foreach (var (index, i) in PresentTargets().Index())
            MoveToRelativePos(target + i, oth_enemy_group, V(index * 0.3f * TILE_SPACE, 0, 0), F(3), Up200);
        MoveToRelativePos(attacker, oth_enemy_group, V(0.9f, 0, 0.05f), F(3));
        yield return WaitFrame(3);

        BlowTargetAll();
        PlaySE(2002, pitch: 0.7f);
        PlaySE(1029);
        // Slows the action for the moment of the hit. It has to be set back to 1 afterwards, or
        // the rest of the charge would run at a tenth of its speed.
        SetTimeScale(0.1f);
        CameraSetDistance(4.5f, F(3), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.6f, 0.6f, 0), F(3), Down30);
        CameraShake(0, 0.1f, F(60), F(2), ShakeLimitedDown);
        for (var k = 0; k < 2; k++)
            CreateEffect(ef_stab_sonic_0 + k, attacker, "E013_0005", V(1.5f * k, 0.6f, 0), V(0, -15 + 10 * k, -90), S(0.2f + 0.1f * k), startTime: F(30));
        CreateEffect(ef_stab_hit_0, attacker, "E011_0002", V(0.4f, 0.6f, 0), scale: S(1.4f), startTime: F(5), speed: 2);
        SetEffectSortingOrder(ef_stab_hit_0, SortingOrderList.SKEL_CHARA - 1);
        CreateEffect(ef_stab_hit_1, attacker, "E012_0012", V(-1.3f, 0.6f, 0), scale: S(0.6f), startTime: F(5), speed: 4, isBillboard: true);
        yield return WaitFrame(34, true);

        SetTimeScale(1);
        CameraSetDistance(8, F(8), Down30);
        // Sliding the ground by 120 stands in for running. Its time of 120 equals the waits up to
        // the fade: 8 + 45 + 22 + 5 + 40. The strip's far piece goes from -156 to -36, so ground
        // still lies ahead at the end.
        Move(oth_ground_group, V(120, 0, 0), F(120));
        CameraMovePivotAndCameraToRelativePos(attacker, V(-1, 0.5f, 0), F(6), Down30);
        SetEffectColorA(ef_line_0, 1, F(10));
        yield return WaitFrame(8);

        // Each pass lasts 9 frames but a rock moves for 30, so several are in flight at once. The
        // random turn keeps them from looking alike, and the pitch drops from 1.2 to 1.0 over the
        // five.
        for (var r = 0; r < 5; r++)
        {
            CreateEffect(ef_rock_0 + r, attacker, "E051_0006", V(-10, 0, 0), V(0, Random.Shared.Next(360), 0), S(2), startTime: F(10), speed: 4);
            Move(ef_rock_0 + r, V(15, 0, 0), F(30));
            yield return WaitFrame(9);

            PlaySE(1004, 0.6f, 1.2f - 0.05f * r);
            CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);
            CreateEffect(ef_rock_impact_0 + r, attacker, "E013_0003", V(-4.5f, 0.6f, 0), V(0, 0, -90), S(1.5f), speed: 3);
            Move(ef_rock_impact_0 + r, V(3, 0, 0), F(10));
        }
        // The camera goes ahead alone to show the big rock before the attacker arrives there.
        CameraMove(V(-28.5f, 0, 0), F(14), UpToDown);
        // Five copies on one spot, turned 30 degrees apart and scaled 1 to 3, form a single large
        // rock. Speed 0 keeps it whole until the impact.
        for (var k = 0; k < 5; k++)
            CreateEffect(ef_rock_big_0 + k, attacker, "E051_0006", V(-31, 0, 0), V(0, 30 * k, 0), S(1 + 0.5f * k), startTime: F(20), speed: 0);
        SetEffectColorA(ef_line_0, 0, F(14));
        yield return WaitFrame(22);

        Move(attacker, V(-28, 0, 0), F(5));
        // The same vector and time as the attacker, so the targets stay on the spear. The dash of
        // 28 ends 3 short of the rock at -31.
        Move(oth_enemy_group, V(-28, 0, 0), F(5));
        PlaySkelAnime(attacker, "attack-unique32", loop: true);
        yield return WaitFrame(5);

        // The frozen rock is jumped to a later point of its animation and released at half speed,
        // so it breaks at the moment of contact.
        for (var k = 0; k < 5; k++)
        {
            SetEffectAnimeTime(ef_rock_big_0 + k, F(65));
            SetEffectAnimeSpeed(ef_rock_big_0 + k, 0.5f);
            Move(ef_rock_big_0 + k, V(3, 0, 0), F(90), Down20);
        }
        PlaySE(1004, pitch: 0.6f);
        PlaySE(3007, pitch: 0.7f);
        CreateEffect(ef_last_impact_0, attacker, "E013_0003", V(-1.5f, 0.7f, 0), V(0, 0, -90), S(2), speed: 0.75f);
        CreateEffect(ef_rock_hit_0, attacker, "E012_0004", V(-1.5f, 0.7f, 0), V(0, 0, -90), S(3), speed: 0.9f);
        Move(attacker, V(-0.5f, 0, 0), F(90), Down30);
        Move(oth_enemy_group, V(-0.5f, 0, 0), F(90), Down30);
        CameraShake(0, 0.8f, F(120), F(1), ShakeLimitedDown);
        CameraBlur(true, 0.5f);
        yield return WaitFrame(40);

        FadeStart(noGlare, glare, F(10), Up30);
        yield return WaitFrame(11);

        SetTimeScale(1);
        CameraBlur(false);
        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        // The targets have to leave the group before they are sent to their default positions,
        // since the group has been carried far along x.
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        CameraRotateReset();
        CameraMoveReset();
        yield return WaitFrame(0);

        CameraMovePivotAndCameraToPoint(middle + V(0.5f, 0.3f, 0));
        CameraSetDistance(7);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        FadeStartFromCurrent(noGlare, F(12));
        foreach (var i in PresentTargets())
            ObjectMoveShake(target + i, V(0.05f, 0, 0), F(30));
        PlaySE(1003);
        ShowDamageTargetAll(100);
        yield return WaitFrame(50);

        yield return Finish();
    }
}
