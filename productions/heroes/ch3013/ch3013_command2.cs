/*
 * Stages a flurry of fifty blows followed by a falling stamp, in a separate space that is entered
 * and left under a covered screen. Action drives the sequence and calls Punch once per blow, which
 * draws the effects of that blow from a ring of ten ids per kind. The targets are parented to one
 * empty object, oth_enemy_group, so they change place together and the stamp has one point to aim
 * at. The order matters: place the group, attach the targets, change space, and on the way back
 * change space before letting them go.
 */
using Game.Framework;

namespace Productions;

/// <summary>Fifty blows by hand, and then the office's large stamp, which leaves its mark.</summary>
public class ch3013_command2 : CommandProduction
{
    /// <summary>
    /// Punch adds 0 to 9 to its three base ids, so EFFECT + 50 to EFFECT + 79 are set aside for it.
    /// </summary>
    readonly ObjectListID ef_aura_0 = EFFECT + 2, ef_ground_0 = EFFECT + 3, ef_hit_impact_0 = EFFECT + 4, ef_hit_impact_1 = EFFECT + 5,
        ef_charge_0 = EFFECT + 6, ef_stamp_0 = EFFECT + 7, ef_postmark_0 = EFFECT + 8, ef_dust_0 = EFFECT + 9, ef_punch_0 = EFFECT + 50,
        ef_punch_trace_0 = EFFECT + 60, ef_punch_hit_0 = EFFECT + 70, par_finish_hit_0 = PARTICLE, oth_enemy_group = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1004, 1027, 1029, 7007, 7031, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0010", "E051_0024", "E013_0005", "E022_0003", "E041_0012", "E091_0026", "E091_0027", "E092_0008_01", "E011_0012", "E012_0003");
        CreateEmptyObject(oth_enemy_group, "oth_enemy_group");
        yield return WaitFrame(0);

        MoveToPosition(oth_enemy_group, GetTargetsCenterPos());
        // Keeps the group's x distance but takes over the attacker's height and depth. A centre at
        // (-4, 0, 1.5) from the attacker becomes (-4, 0, 0).
        MoveToRelativePos(oth_enemy_group, attacker, V(GetToTargetRelativePos(attacker, oth_enemy_group).X, 0, 0));
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        PlaySkelAnime(attacker, "emo-angry", loop: true, mixDuration: 0.2f);
        CameraShake(0, 0.2f, F(20), F(1), ShakeLimitedDown);
        PlaySE(7031);
        CreateEffect(ef_aura_0, attacker, "E021_0010", speed: 3, isParent: true);
        SetEffectZOffset(ef_aura_0, -3);
        Dye(ef_aura_0);
        ScaleAbs(ef_aura_0, S(4), F(15));
        FadeFlash(curtain, F(5), F(2), F(5));
        yield return WaitFrame(5);

        // Attached only now that the group stands in its final place, since moving it earlier
        // would have dragged the targets along. The 5 frames waited above let the flash cover the
        // change.
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group);
        CreateEffect(ef_ground_0, attacker, "E051_0024", speed: 0);
        SetEffectSortingOrder(ef_ground_0, SortingOrderList.SKEL_CHARA - 3);
        yield return WaitFrame(20);

        CameraSetDistance(3, F(5));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        CameraBlur(true, 0.4f);
        yield return WaitFrame(24);

        CameraBlur(false);

        PlaySkelAnime(attacker, "attack-unique31", loop: true, speed: 3);
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0.5f, 0.5f, 0), F(5));
        CameraSetDistance(5, F(5));
        yield return WaitFrame(3);

        BlowTargetAll();
        // Fifty blows at 2 frames each take 100 frames, with the attack animation looping all the
        // while.
        for (var i = 0; i < 50; i++)
        {
            Punch(i);
            yield return WaitFrame(2);
        }

        PlaySkelAnime(attacker, "base-jump", loop: true, mixDuration: F(15));
        yield return WaitFrame(15);

        Move(attacker, V(1, 0, 0), F(10), isJump: true, jumpHeight: 0.25f);
        CameraMovePivotAndCameraToRelativePos(attacker, V(1.25f, 0.5f, 0), F(20), Down30);
        CameraSetDistance(6, F(20), Down30);
        yield return WaitFrame(10);

        Move(attacker, V(0.25f, 0, 0), F(30), Down50);
        PlaySkelAnime(attacker, "attack-unique32", mixDuration: F(5));
        yield return WaitFrame(10);

        PlaySE(7007);
        CreateEffect(ef_charge_0, attacker, "E022_0003", V(0, 0.6f, 0), startTime: F(10), speed: 2, isBillboard: true, isParent: true);
        Dye(ef_charge_0);
        SetEffectZOffset(ef_charge_0, -3);
        yield return WaitFrame(30);

        PlaySE(9044, 0.7f, 0.8f);
        PlaySkelAnime(attacker, "attack-unique33", speed: 0.7f);
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0.5f, 2, 0), F(14), Down50);
        CameraSetDistance(9.5f, F(14), Down50);
        CreateEffect(ef_stamp_0, oth_enemy_group, "E091_0026", V(0, 6, 0), isBillboard: true);
        SetEffectSortingOrder(ef_stamp_0, 2);
        // The stamp glides from 6 down to 1.9 in 14 frames, hangs until frame 26 and then drops to
        // 0 in 4. The shake, the damage and the mark come right after that drop.
        MoveToRelativePos(ef_stamp_0, oth_enemy_group, V(0, 1.9f, 0), F(14), Down50);
        yield return WaitFrame(26);

        MoveToRelativePos(ef_stamp_0, oth_enemy_group, V(0, 0, 0), F(4), Up50);
        yield return WaitFrame(4);

        CameraShake(0, 0.6f, F(40), F(1), ShakeLimitedDown);
        PlaySE(1029);
        PlaySE(1004, pitch: 0.7f);
        ShowDamageTargetAll(100);
        CreateEffect(ef_postmark_0, oth_enemy_group, "E091_0027");
        // One step above the ground effect at SKEL_CHARA - 3 and still below SKEL_CHARA, so the
        // mark lies on the ground and under the figures.
        SetEffectSortingOrder(ef_postmark_0, SortingOrderList.SKEL_CHARA - 2);
        CreateEffect(ef_dust_0, oth_enemy_group, "E041_0012", scale: S(2), isBillboard: true);
        SetSkelColorTargetAll(C(1, 0.45f, 0.35f));
        CreateParticle(par_finish_hit_0, oth_enemy_group, "ch3013/ch3013_2_finish_hit", V(0, 1, 0));
        CreateEffect(ef_hit_impact_0, oth_enemy_group, "E013_0005", V(0, 1, 0), V(0, 0, 30), S(0.5f), C(1, 0.7f, 0.6f, 0), startTime: F(10), speed: 0.6f);
        SetEffectZOffset(ef_hit_impact_0, 5);
        CreateEffect(ef_hit_impact_1, oth_enemy_group, "E013_0005", V(0, 1, 0), V(0, 0, -30), S(0.5f), C(1, 0.7f, 0.6f, 0), startTime: F(10), speed: 0.6f);
        SetEffectZOffset(ef_hit_impact_1, 5);
        yield return WaitFrame(18);

        MoveToRelativePos(ef_stamp_0, oth_enemy_group, V(0, 7, 0), F(20), Up30);
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 0.4f, 0), F(20), Down30);
        CameraSetRotatePivot(V(50, 0, 0), F(20), Down30);
        SetEffectColorA(ef_dust_0, 0, F(10));
        yield return WaitFrame(36);

        FadeStart(clear, curtain, F(12), Up30);
        yield return WaitFrame(12);

        // The fade has covered the picture by now, so ground, stamp and mark can vanish and the
        // attacker can jump back to the default position unseen.
        DeleteAllEffects();
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        yield return WaitFrame(0);

        // The group goes back with the targets still attached; released first, they would not be
        // carried by it.
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        FadeStartFromCurrent(clear, F(12));
        // This sequence closes with End instead of Finish, so it undoes its own changes first: the
        // blow on the targets, their red tint, the animation and the attacker's place.
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-idling", loop: true);
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    /// <summary>Many and small, so that both can be seen in between.</summary>
    void Punch(int i)
    {
        // An id comes round again after ten blows, which is 20 frames, so each effect has that
        // long to play. Blow 13 uses the same three ids as blow 3.
        var (punch, trace, hit) = (ef_punch_0 + i % 10, ef_punch_trace_0 + i % 10, ef_punch_hit_0 + i % 10);
        CreateEffect(punch, attacker, "E092_0008_01", V(-0.4f, Between(0.2f, 0.9f), 0), V(0, 0, Between(-20, 20)), V(Between(0.3f, 0.55f), 0.4f, 1), speed: 3);
        SetEffectSortingOrder(punch, 1);
        SetEffectZOffset(punch, 3);
        // A trace accompanies blows 0, 5, 10 and so on, ten in all, so only offsets 0 and 5 of its
        // ids are used.
        if (i % 5 == 0)
        {
            CreateEffect(trace, attacker, "E011_0012", V(-1, 0.6f, 0), V(0, 0, Between(60, 120)), V(0.4f, -0.8f, 1), speed: 3);
            SetEffectZOffset(trace, 3);
        }
        // Damage is shown at blows 9, 19, 29, 39 and 49, so the last of them falls on the final
        // blow.
        if (i % 10 == 9)
            ShowDamageTargetAll(10, isRandom: true);
        CreateEffect(hit, target, "E012_0003", V(Between(-0.7f, 0.7f), Between(0, 0.9f), 0), V(0, 0, Between(0, 360)), S(0.4f), speed: 3);
        SetEffectZOffset(hit, 5);
        SetEffectSortingOrder(hit, 1);
        // With 2 frames per blow this comes every 4 frames, and the F(4) shake lasts just until
        // the next one.
        if (i % 2 == 0)
        {
            PlaySE(1027, 0.5f, Between(0.9f, 1.3f));
            CameraShake(0, 0.1f, F(4), F(1), NO_CURVE);
        }
    }
}
