/*
 * Plays one attack as a coroutine: twenty weapons appear on two turning wheels around the targets,
 * the attacker leaps from one to the next with a cut through the middle each time, and his own
 * sword ends it. BuildRig makes the wheels and FollowHand the two points that follow his hands;
 * both must run before any weapon is created or held. For every hop along Path, Action calls
 * EquipWeapon twice, then AttackToNextWeapon, then Turn. currentWeapon carries the held weapon
 * from hop to hop, and hitEffectIndex hands out the ids of the hit effects in turn.
 */
namespace Productions;

/// <summary>All twenty weapons that were ever left with him go back to their owners, one cut each. What remains is his own sword.</summary>
public class ch5008_command2 : CommandProduction
{
    /// <summary>
    /// PlacesOfHits fits the gaps between the ids: the shadows, cuts and hits each have ten before
    /// the next series begins. A larger number would make them overwrite one another.
    /// </summary>
    const int Weapons = 20, PlacesOfHits = 10;

    /// <summary>
    /// The weapons take twenty ids from ef_weapon_0 and the spokes twenty from oth_weapon_rot_0.
    /// The two wheels use oth_weapon_group_0 and the id after it.
    /// </summary>
    readonly ObjectListID ef_ground_0 = EFFECT, ef_invocation_light_0 = EFFECT + 1, ef_splash_0 = EFFECT + 2, ef_magic_circle_0 = EFFECT + 3,
        ef_beam_sword_0 = EFFECT + 7, ef_explosion_0 = EFFECT + 10, ef_tornado_0 = EFFECT + 11, ef_line_0 = EFFECT + 13, ef_hit_slash_0 = EFFECT + 30,
        ef_move_shadow_0 = EFFECT + 40, ef_slash_0 = EFFECT + 50, ef_light_ball_0 = EFFECT + 60, ef_injection_0 = EFFECT + 70, ef_weapon_0 = EFFECT + 80,
        par_brake_0 = PARTICLE, par_rock_0 = PARTICLE + 1, par_after_effect_0 = PARTICLE + 2, par_hit_0 = PARTICLE + 10, oth_target_center = OTHER + 1,
        oth_enemy_group = OTHER + 2, oth_weapon_front_follower = OTHER + 3, oth_weapon_back_follower = OTHER + 4, oth_weapon_group_center = OTHER + 5,
        oth_weapon_group_0 = OTHER + 6, oth_weapon_rot_0 = OTHER + 10;

    /// <summary>The weapon on which he begins, and those to which he leaps from there.</summary>
    static readonly int[] Path = [8, 1, 15, 3, 18, 4, 17, 0, 6, 11, 5, 12, 9, 14, 19, 2, 16, 10, 7, 13];

    /// <summary>Where his own sword and its shine are drawn, in either hand.</summary>
    static readonly string[] OwnWeapon = ["weapon-fx1-", "weapon-fx2-", "weapon-fx3-", "weapon-"];

    /// <summary>
    /// The weapon in his hand, or default as long as he has taken none.
    /// </summary>
    ObjectListID currentWeapon;
    /// <summary>
    /// Counts the cuts; its remainder by PlacesOfHits is the place used, so the eleventh cut takes
    /// over the ids of the first.
    /// </summary>
    int hitEffectIndex;

    protected override void Preparation_Se() => LoadSE(27, 30, 1004, 2004, 2005, 2007, 2012, 3008, 4002, 6008, 7004, 7025, 9101);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E051_0024", "E012_0012", "E021_0009", "E092_0006_01", "E092_0006_02", "E092_0006_03", "E092_0006_04", "E092_0006_05",
            "E015_0016", "E011_0001", "E014_0012", "E005_0002", "E061_0007", "E011_0008", "E061_0003", "E014_0014");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_enemy_group, oth_target_center);
        FollowHand(oth_weapon_front_follower, "weapon-front");
        FollowHand(oth_weapon_back_follower, "weapon-back");
        BuildRig();
        Approach(V(0, 0.5f, 0), 45, 7, F(18), Down30);
        yield return WaitFrame(9);

        yield return load;

        PlaySE(7004);
        PlaySkelAnime(attacker, "base-power-up", mixDuration: 0.2f);
        CreateEffect(ef_invocation_light_0, attacker, "E021_0002", V(0, 0.7f, 0), scale: S(0.3f), isBillboard: true);
        PutBehind(5, ef_invocation_light_0);
        yield return WaitFrame(30);

        PlaySE(2012, pitch: 0.8f);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(30), Down30);
        // Ten lights start 8 out on the spokes of the first wheel and run to the hub in 45 frames.
        // As the hub makes two full turns in that time, they are drawn in as a spiral.
        for (var k = 0; k < 10; k++)
        {
            var ball = ef_light_ball_0 + k;
            CreateEffect(ball, oth_weapon_rot_0 + k, "E021_0009", V(8, 0, 0), scale: S(0.5f), startColor: C(1, 1, 1, 0), duration: F(60),
                startTime: F(20), speed: 0, isBillboard: true, isParent: true);
            Move(ball, V(-8, 0, 0), F(45), Down10);
            ScaleAbs(ball, S(0.1f), F(45), Up100);
            SetEffectColorA(ball, 1, F(15));
        }
        RotateAdd(oth_weapon_group_center, V(0, 720, 0), F(45), Down10);
        Move(oth_weapon_group_center, V(0, 2, 0), F(45), Up75);
        yield return WaitFrame(45);

        PlaySE(9101);
        PlaySE(7025);
        // The flash covers the moment in which attacker and targets change place.
        FadeFlash(curtain, F(2), F(2), F(4));
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group);
        CameraSetDistance(11, F(60), Down40);
        CameraSetRotatePivot(V(30, 0, 0), F(60), Down40);
        CreateEffect(ef_splash_0, oth_weapon_group_center, "E012_0012", scale: S(1.5f), isBillboard: true);
        SetEffectZOffset(ef_splash_0, 10);
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", scale: S(2), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        for (var i = 0; i < Weapons; i++)
        {
            // Deals out five pictures, four times each. Weapons 0, 1, 2 get 01, 03, 05, and weapon
            // 10 gets 02: the term i / 10 shifts the second wheel by one, so that the wheels do
            // not repeat each other.
            CreateEffect(ef_weapon_0 + i, oth_weapon_rot_0 + i, $"E092_0006_0{(i / 10 + 2 * i) % 5 + 1}", scale: S(0.75f), speed: 0, isBillboard: true, isParent: true);
            SetEffectBillboardType(ef_weapon_0 + i, false);
            // The first wheel opens to a radius of 4, the second to 5.5.
            Move(ef_weapon_0 + i, V(i < 10 ? 4 : 5.5f, 0, 0), F(60), Down40);
        }
        // The hub has already risen by 2, so it now stands 3 above its start.
        Move(oth_weapon_group_center, V(0, 1, 0), F(45), Down30);
        RotateAdd(oth_weapon_group_center, V(0, 1175, 0), F(60), Down40);
        yield return WaitFrame(56);

        PlaySE(6008);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        for (var k = 0; k < 10; k++)
        {
            CreateEffect(ef_injection_0 + k, ef_weapon_0 + k, "E011_0001", rotDeg: V(0, 0, 90), speed: 3);
        }
        // Drops the first wheel by exactly those 3 units to the height of the targets' anchor,
        // while the second stays in the air. The leaps below count on this: weapons under 10 are
        // low, the others high.
        Move(oth_weapon_group_0, V(0, -3, 0), F(5));
        CreateEffect(ef_magic_circle_0, oth_target_center, "E015_0016", V(0, 0.01f, 0), scale: S(6), startColor: C(1, 1, 1, 0), speed: 0);
        SetEffectColorA(ef_magic_circle_0, 0.5f, F(10));
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "base-jump", speed: 2, mixDuration: F(5));
        yield return WaitFrame(9);

        PlaySE(27, pitch: 1.5f);
        CameraMovePivotAndCameraToRelativePos(ef_weapon_0 + Path[0], V(0, 0.5f, 0), F(30), Down30);
        CameraSetDistance(6, F(30), Down30);
        // Path[0] is 8, a weapon of the low wheel; the jump lasts as long as the wait after it.
        MoveToRelativePos(attacker, ef_weapon_0 + Path[0], V(0, 0, 0), F(15), isJump: true, jumpHeight: 1);
        yield return WaitFrame(15);

        PlaySE(30, 0.3f);
        BlowTargetAll();
        // There is one hop fewer than entries in Path, because each joins two neighbours. The last
        // entry is only leapt to and not taken in hand.
        for (var hop = 0; hop < Path.Length - 1; hop++)
        {
            var (from, to) = (Path[hop], Path[hop + 1]);
            // True for a leap from the low wheel to the high one, such as 1 to 15; 8 to 1 and 15
            // to 3 are not. It picks the swing and the hand in which that swing begins.
            var isUp = from < 10 && to >= 10;
            PlaySkelAnime(attacker, isUp ? "attack-unique31" : "attack-unique30", mixDuration: F(1));
            EquipWeapon(from, isUp);
            // The waits shrink as he speeds up: 20, 16, 12, 8, 4 and then 2 here, and 8 down to 3
            // after the cut. The first hop takes 28 frames, and from the sixth on each takes 5.
            yield return WaitFrame(Math.Max(2, 20 - 4 * hop));

            // The same weapon changes to the other hand as the cut is made; since the index is the
            // same, EquipWeapon does not destroy it.
            EquipWeapon(from, !isUp);
            AttackToNextWeapon(ef_weapon_0 + to, hop);
            yield return WaitFrame(Math.Max(3, 8 - hop));

            Turn();
            if (hop == 3)
                SetSkelColorA(attacker, 0.8f);
        }

        // EquipWeapon has emptied these slots in both hands; here his own sword comes back.
        foreach (var slot in OwnWeapon)
        {
            ResetSkelSlotAttachment(attacker, slot + "front");
            ResetSkelSlotAttachment(attacker, slot + "back");
        }
        SetSkelColorA(attacker, 1);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(2), Down50, isDefaultPos: true);
        // Speed 0 freezes the swing at its beginning. He holds it for 2 + 30 + 24 = 56 frames,
        // until SetSkelPlaySpeed lets it go.
        PlaySkelAnime(attacker, "attack-unique31", speed: 0);
        DestroyObject(currentWeapon);
        // The twentieth turn after nineteen in the loop. The number of turns equals the length of
        // Path and has to be even, or he would end up facing the wrong way.
        Turn();
        CreateParticle(par_brake_0, attacker, "common_brake_smoke", isParent: true);
        yield return WaitFrame(2);

        PlaySE(30, 0.5f);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(30), Down50);
        CameraSetDistance(7, F(30), Down50);
        Move(attacker, V(1, 0, 0), F(30), Down50);
        yield return WaitFrame(30);

        PlaySE(6008, pitch: 1.5f);
        PlaySE(4002, pitch: 1.2f);
        PlaySE(7025, pitch: 1.2f);
        EndEmission(par_brake_0);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        for (var k = 0; k < 3; k++)
        {
            // Three copies of one looping effect, 20 frames apart in their phase, so that the
            // blade of light does not visibly start over.
            CreateEffect(ef_beam_sword_0 + k, oth_weapon_front_follower, "E011_0001", V(0.5f, 0, 0), scale: V(-1.5f, 1.5f, 1.5f), startTime: F(20 * k), speed: 3, loop: true, isParent: true);
        }
        yield return WaitFrame(24);

        SetSkelPlaySpeed(attacker, 2);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.25f, 1, 0), F(10), Up30);
        CameraSetRotatePivot(V(15, 30, 0), F(10), Up30);
        CameraSetDistance(8, F(10), Up30);
        yield return WaitFrame(10);

        PlaySE(2007);
        PlaySE(3008);
        PlaySE(1004);
        CameraShake(0, 0.7f, F(60), F(2), ShakeLimitedDown);
        FadeFlash(glare.WithAlpha(0.7f), F(2), F(1), F(5));
        ShowDamageTargetAll(100);
        for (var k = 0; k < 3; k++)
            SetEffectColorA(ef_beam_sword_0 + k, 0, F(10));
        PaintSky(1);
        Explode();
        yield return WaitFrame(50);

        FadeStart(clear, curtain, F(12), Up30);
        yield return WaitFrame(14);

        DeleteAllEffects();
        // The targets come back together with the group and are released afterwards; the curtain
        // has been shut for 2 frames by then.
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        CameraMoveReset();
        CameraRotateReset();
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.5f * TILE_SPACE, 0, 0));
        FadeStartFromCurrent(clear, F(12));
        CreateParticle(par_after_effect_0, oth_target_center, "ch5008/ch5008_2_after_effect");
        yield return WaitFrame(30);

        yield return Finish();
    }

    /// <summary>
    /// Makes an empty object that keeps to a bone of the attacker, so that a weapon can be hung on
    /// it like on any other parent.
    /// </summary>
    void FollowHand(ObjectListID follower, string bone)
    {
        CreateEmptyObject(follower, "oth_" + bone);
        SetFollowBone(follower, attacker, bone);
    }

    /// <summary>Two wheels of ten spokes, one half a spoke ahead of the other; every spoke carries a weapon.</summary>
    void BuildRig()
    {
        PutAnchor(oth_weapon_group_center, oth_target_center);
        for (var i = 0; i < Weapons; i++)
        {
            var (spoke, wheel) = (oth_weapon_rot_0 + i, oth_weapon_group_0 + i / 10);
            if (i % 10 == 0)
            {
                PutAnchorOn(wheel, oth_weapon_group_center, name: "oth_weapon_group");
                // Whole numbers: 0 for i = 0 and 180 / 10 = 18 for i = 10, which is half of the 36
                // degrees between two spokes.
                SetRotate(wheel, V(0, 18 * i / 10, 0));
            }
            PutAnchor(spoke, oth_weapon_group_center, name: "oth_weapon_rot");
            // The spoke is hung on its wheel before it is turned, so that its angle adds to the
            // wheel's. Spoke 10 has 360 degrees, a full turn, and so stands at the wheel's own 18.
            SetParent(spoke, wheel);
            SetRotate(spoke, V(0, 36 * i, 0));
        }
    }

    /// <summary>He looks the other way, and what he holds with him.</summary>
    void Turn()
    {
        // The three calls belong together: the points at his hands do not take part in the flip by
        // themselves.
        FlipObjectX(attacker);
        SetFollowBoneReverse(oth_weapon_front_follower);
        SetFollowBoneReverse(oth_weapon_back_follower);
    }

    /// <summary>Takes a weapon into one hand, and lets go of the one before.</summary>
    void EquipWeapon(int index, bool isFront)
    {
        // Asks for a different weapon, because each one is passed from hand to hand by a second
        // call and must survive it.
        if (currentWeapon != default && currentWeapon != ef_weapon_0 + index)
            DestroyObject(currentWeapon);
        currentWeapon = ef_weapon_0 + index;
        var side = isFront ? "front" : "back";
        // As a billboard it would go on facing the camera; switched off, it can take the angle of
        // the hand.
        SetEffectBillboardEnable(currentWeapon, false);
        SetParent(currentWeapon, isFront ? oth_weapon_front_follower : oth_weapon_back_follower);
        foreach (var slot in OwnWeapon)
            SetSkelSlotAttachment(attacker, slot + side, null);
        // Place and angle count from the hand, so they are set after the parent. The back hand
        // holds its weapon 0.05 deeper.
        SetPosition(currentWeapon, V(0.4f, 0, isFront ? 0 : 0.05f));
        SetRotate(currentWeapon, V(0, isFront ? 5 : -10, 90));
    }

    /// <summary>A cut through everybody, on the way to the next weapon.</summary>
    void AttackToNextWeapon(ObjectListID weapon, int hop)
    {
        // The leap takes 5, 4, 3 and then 2 frames, less than the caller's wait in every hop, so
        // he has arrived before he turns.
        var (hit, frames) = (hitEffectIndex++ % PlacesOfHits, Math.Max(2, 5 - hop));
        PlaySE(hop % 2 == 0 ? 2004 : 2005, 0.6f, 1 + 0.02f * hop);
        SetSkelPlayTime(attacker, F(30));
        CameraShake(0, 0.3f, F(10), F(1), ShakeLimitedDown);
        var way = Vector3.Normalize(GetToTargetRelativePos(oth_target_center, weapon));
        // The camera leans towards the next weapon, by 1.4 at first and 0.1 less with each hop,
        // but never below 0.1. Together with the growing distance, 8 up to 13.4 at the last hop,
        // this calms the picture as the hops get faster.
        CameraMovePivotAndCameraToRelativePos(oth_target_center, MathF.Max(0.1f, 1.4f - 0.1f * hop) * way + V(0, 0.5f, 0), F(frames), Down50);
        CameraSetDistance(8 + 0.3f * hop, F(frames), Down50);
        MoveToRelativePos(attacker, weapon, V(0, 0, 0), F(frames), Down50);
        // The leap has only just been started, so the shadow is left where he takes off. It is
        // then turned towards the weapon, and the cut, as its child, takes the same direction.
        CreateEffect(ef_move_shadow_0 + hit, attacker, "E061_0003", scale: S(0.8f));
        SetEffectZOffset(ef_move_shadow_0 + hit, 5);
        RotateToPosition(ef_move_shadow_0 + hit, weapon, V(0, 0, 0));
        CreateEffect(ef_slash_0 + hit, ef_move_shadow_0 + hit, "E014_0014", V(2, 0.5f, -0.25f), scale: V(-4, 0.3f, 0.3f), speed: 3,
            isParent: true);
        SetEffectZOffset(ef_slash_0 + hit, 5);
        CreateEffect(ef_hit_slash_0 + hit, oth_target_center, "E011_0008", V(0, 1, 0), scale: S(0.75f), speed: 3);
        SetEffectZOffset(ef_hit_slash_0 + hit, 5);
        RotateToPosition(ef_hit_slash_0 + hit, weapon, V(0, 0, 0));
        ScaleAbs(ef_hit_slash_0 + hit, S(1.5f), F(10));
        CreateParticle(par_hit_0 + hit, oth_target_center, "ch5008/ch5008_2_hit", V(0, 1, 0));
        // Hops 0, 3, 6 and so on up to 18 show numbers, seven times in all; the full 100 is kept
        // for the final blow.
        if (hop % 3 == 0)
            ShowDamageTargetAll(6, isRandom: true);
    }

    /// <summary>
    /// Only starts the effects and returns; Action waits 50 frames for them and then closes the
    /// curtain. The looping ones have no end of their own and last until DeleteAllEffects.
    /// </summary>
    void Explode()
    {
        CreateEffect(ef_explosion_0, oth_target_center, "E014_0012", V(0, -1, 0), V(0, 0, -90), V(6, 3, 3), speed: 3, loop: true);
        SetEffectZOffset(ef_explosion_0, 5);
        CreateEffect(ef_tornado_0, oth_target_center, "E005_0002", V(0, -2, 0), V(-5, 150, 0), S(2), startTime: F(20), speed: 0.25f);
        Dye(ef_tornado_0);
        ChangeEffectBlendType(ef_tornado_0, BlendType.BLEND);
        CreateParticle(par_rock_0, oth_target_center, "ch5008/ch5008_2_rock", V(0, 0.5f, 0), V(0, 30, 0));
        CreateEffect(ef_line_0, oth_target_center, "E061_0007", V(0, 6, 0), V(0, 0, -90), V(1, 0.6f, 0.6f), speed: 3, loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_line_0, 1);
    }
}
