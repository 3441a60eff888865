/*
 * Lifts the targets, moves them with the attacker into a separate dimension behind a closing fade,
 * cuts them twenty times there and brings them back under a second fade. Each cut is a pair:
 * CutLine sets an empty object at the cut's place and angle, then HitLine hangs its effects on
 * that object, so both need the same number and this order. Back home, Action starts one
 * overlapping Deliver coroutine per present target and waits for the last to finish before Retreat
 * and End.
 */
using Game.Framework;

namespace Productions;

/// <summary>All are lifted above the clouds and cut by twenty lines of light. They fall, and what was ordered falls after them.</summary>
public class ch3001_command2 : CommandProduction
{
    /// <summary>
    /// Twenty cuts fill EFFECT + 10 to + 29 with lines and + 30 to + 49 with hits, and PARTICLE up
    /// to + 39 likewise, so a twenty-first would run into the neighbouring range. Parcels and dust
    /// have ten slots each, picked by target index.
    /// </summary>
    readonly ObjectListID ef_magic_circle_0 = EFFECT, ef_magic_light_0 = EFFECT + 1, ef_speed_line_0 = EFFECT + 2, ef_light_pillar_0 = EFFECT + 4,
        ef_large_line_0 = EFFECT + 5, ef_light_line_0 = EFFECT + 10, ef_light_hit_0 = EFFECT + 30, ef_fall_hit_0 = EFFECT + 50,
        ef_large_hit_0 = EFFECT + 60, ef_parcel_0 = EFFECT + 70, par_feather_0 = PARTICLE, par_light_0 = PARTICLE + 20, par_up_feather_0 = PARTICLE + 40,
        par_large_feather_0 = PARTICLE + 41, par_large_feather_1 = PARTICLE + 42, oth_light_base00 = OTHER, oth_light_hit_base01 = OTHER + 1;

    /// <summary>From where the cuts come, and at which angle.</summary>
    static readonly (Vector3 Place, float Angle)[] Lines =
    [
        (V(-7, -4.75f, 0), 33), (V(8.5f, -3.5f, 0), 157), (V(-2.75f, 8.75f, 0), -74), (V(7.75f, -4.5f, 0), 143), (V(-8.25f, 1.3f, 0), -6),
        (V(9.13f, 1.6f, 0), 191), (V(-3.6f, -8.75f, 0), 68), (V(7.75f, 8.2f, 0), 230), (V(-6.5f, 8.35f, 0), -55), (V(5, 1.8f, 0), 198),
    ];

    protected override void Preparation_Se() => LoadSE(1009, 2005, 2007, 2020, 7009, 7018, 7021, 7023, 7025, 7044, 9044);

    protected override IEnumerator Action()
    {
        var load = Preload("E061_0002", "E011_0002", "E011_0004", "E012_0005", "E013_0004", "E091_0031", "E015_0009", "E021_0008", "E021_0012", "E012_0004");
        yield return load;

        // Taken before the lift, because the camera comes back to this point after the return.
        var middle = GetTargetsCenterPos();
        PutAnchorAmongTargets(oth_light_base00, V(0, 20, 0));
        SetMapColor(gray, F(24));
        PlaySE(7044);
        Move(attacker, V(0, 1, 0), F(24), Down30);
        CreateEffect(ef_magic_circle_0, attacker, "E015_0009", scale: S(3), startColor: C(1, 1, 1, 0), startTime: F(60));
        SetEffectSortingOrder(ef_magic_circle_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_magic_circle_0, -3);
        SetEffectColorA(ef_magic_circle_0, 1, F(24));
        ScaleAbs(ef_magic_circle_0, S(1.5f), F(24), Down30);
        CreateEffect(ef_magic_light_0, attacker, "E021_0008", V(0, 1, 0), scale: S(3), startColor: C(1, 1, 1, 0), startTime: F(10), speed: 0,
            isBillboard: true);
        SetEffectGrayScale(ef_magic_light_0);
        SetEffectZOffset(ef_magic_light_0, 5);
        SetEffectColorA(ef_magic_light_0, 0.1f, F(24));
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        CameraSetDistance(8, F(10), Down30);
        CameraSetRotatePivot(V(25, 0, 0), F(10), Down30);
        yield return WaitFrame(24);

        PlaySE(9044, 0.6f, 1.3f);
        PlaySE(7021, 0.6f, 1.4f);
        PlaySE(7023, 0.6f);
        PlaySE(7009, 0.1f, 1.2f);
        RotateAdd(ef_magic_circle_0, V(0, 360, 0), F(360));
        PlaySkelAnime(attacker, "attack-unique21", speed: 3, mixDuration: 0.2f);
        CreateParticle(par_up_feather_0, attacker, "ch3001/ch3001_2_feather", V(0, 1, 0), scale: S(1.5f), duration: F(30));
        CreateEffect(ef_light_pillar_0, ef_magic_circle_0, "E021_0012", scale: S(2), startColor: C(1, 1, 1, 0.4f), speed: 1.5f);
        SetEffectSortingOrder(ef_light_pillar_0, 1);
        SetEffectZOffset(ef_light_pillar_0, 1);
        DestroyChildren(ef_light_pillar_0, "aura_all");
        CameraShake(0, 0.2f, F(10), F(1));
        BlowUp();
        yield return WaitFrame(30);

        CameraMovePivotAndCamera(V(0, 20, 0), F(30), Up50);
        FadeStart(clear, curtain, F(30), Up50);
        yield return WaitFrame(30);

        // Being an array, this fixes the IDs now, so ToOriginalWorld later receives the same set
        // that left, whatever PresentTargets yields by then.
        ObjectListID[] taken = [attacker, .. PresentTargets().Select(i => target + i)];
        ToDifferentDimension(taken);
        for (var i = 0; i < 2; i++)
        {
            CreateEffect(ef_speed_line_0 + i, oth_light_base00, "E061_0002", rotDeg: V(30, 0, 90), startColor: C(1, 1, 1, 0.5f), duration: F(240),
                startTime: F(30 * i), loop: true, isParent: true);
            SetEffectSortingOrder(ef_speed_line_0 + i, SortingOrderList.SKEL_CHARA - 2);
        }
        CameraMovePivotAndCameraToRelativePos(oth_light_base00, V(0, 0.5f, 0));
        MoveToRelativePos(attacker, oth_light_base00, V(0, 6, -2.5f));
        ScaleAbs(attacker, SKEL_DEFAULT_SCALE * 0.9f);
        PlaySkelAnime(attacker, "attack1", mixDuration: 0.2f);
        FadeStartFromCurrent(noGlare, F(15), Down50);
        yield return WaitFrame(15);

        for (var i = 0; i < 20; i++)
        {
            CutLine(i);
            yield return WaitFrame(0);

            HitLine(i);
            // The pause shrinks through 19, 15, 11, 7 and 3, then stays at 2 from the sixth cut
            // on, since Min caps the reduction at 17. These pauses add up to 85 frames.
            yield return WaitFrame(19 - Math.Min(4 * i, 17));
        }
        yield return WaitFrame(10);

        PlaySE(2007, 0.7f, 1.5f);
        PlaySE(7018, 0.7f, 1.8f);
        PlaySE(7025, 0.7f, 1.2f);
        PlaySE(2020, 0.9f);
        for (var i = 0; i < 3; i++)
        {
            CreateEffect(ef_large_line_0 + i, attacker, "E011_0002", V(0, 3, 1), V(0, 0, 90), V(3, 2, 2), C(1.4f, 1.15f, 0.6f, 0.8f), startTime: F(10), speed: 0.3f,
                isParent: true);
            SetEffectGrayScale(ef_large_line_0 + i);
            SetEffectSortingOrder(ef_large_line_0 + i, SortingOrderList.SKEL_CHARA - 1);
        }
        Move(attacker, V(0, -7, 0), F(15), Down50);
        CameraMovePivotAndCamera(V(0, -0.5f, 0), F(15), Down50);
        CreateParticle(par_large_feather_0, attacker, "ch3001/ch3001_2_feather_2", V(0, -5, 1), duration: F(30));
        CreateParticle(par_large_feather_1, attacker, "ch3001/ch3001_2_Hit", V(0, -5, 1), duration: F(30));
        CreateEffect(ef_large_hit_0, attacker, "E012_0004", V(0, -5, 1), scale: S(1.5f), startColor: C(1, 1, 1, 0.7f), startTime: F(5), isBillboard: true);
        CameraShake(0, 0.3f, F(5), F(1), ShakeLimitedDown);
        ShowDamageTargetAll(30);
        yield return WaitFrame(7);

        CameraBlur(true, 0.1f);
        // Time slows 7 frames into the 15-frame drop. Time scale and blur stay changed until they
        // are reset below, once the glare has been faded in to hide the switch.
        SetTimeScale(0.1f);
        yield return WaitFrame(16, true);

        FadeStartFromCurrent(glare, F(4), Up50);
        yield return WaitFrame(4);

        SetTimeScale(1);
        CameraBlur(false);
        ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
        yield return WaitFrame(3);

        // The return happens under the glare. DeleteAllEffects has to come before the Deliver
        // coroutines start, or it would take their parcels and dust as well.
        ToOriginalWorld(taken);
        ReturnBlowTargetAll();
        DeleteAllEffects();
        PlaySkelAnime(attacker, "base-idling", loop: true);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        CameraMovePivotAndCameraToPoint(middle + V(0.3f, 1, 0));
        CameraSetRotatePivot(V(35, 0, 0));
        CameraSetDistance(8);
        FadeStartFromCurrent(noGlare, F(20));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down50, isDefaultPos: true);
        yield return WaitFrame(10);

        foreach (var i in PresentTargets())
        {
            StartSubCoroutine(Deliver(i));
            yield return WaitFrame(4);
        }
        // Deliver waits 10 + 24 + 5 + 14 = 53 frames, then fades the parcel for 10, which makes
        // 63. The last one started gets 4 + 60 = 64, so a longer Deliver needs a longer wait here.
        yield return WaitFrame(60);

        Retreat(F(20), Down20);
        yield return WaitFrame(20);

        End();
    }

    /// <summary>Recipients should stand firm: a parachute of that size doesn't help much.</summary>
    IEnumerator Deliver(int index)
    {
        var (recipient, parcel, dust) = (target + index, At(ef_parcel_0, index, 10), At(ef_fall_hit_0, index, 10));
        MoveToRelativePos(recipient, recipient, V(0, 0, 0), F(10), Up20, isDefaultPos: true);
        yield return WaitFrame(10);

        PlaySE(1009, 0.3f);
        CreateEffect(parcel, recipient, "E091_0031", V(0, 6, -0.1f), scale: S(0.6f), isBillboard: true);
        SetEffectSortingOrder(parcel, 1);
        MoveToRelativePos(parcel, recipient, V(0, 0.7f, -0.1f), F(24), Up20);
        yield return WaitFrame(24);

        PlaySE(1009, 0.8f, 0.8f);
        CameraShake(0, 0.25f, F(16), F(1), ShakeLimitedDown);
        CreateEffect(dust, recipient, "E013_0004", scale: V(0.25f, 1, 0.18f), speed: 2);
        ShowDamage(index, 100);
        ScaleMul(recipient, V(1.15f, 0.7f, 1), F(3));
        yield return WaitFrame(5);

        // Multiplies by the inverse factors, so 1.15 and 0.7 both cancel to 1 and the recipient
        // regains whatever scale it had. The 3-frame squash has to end first, which the wait of 5
        // allows.
        ScaleMul(recipient, V(1 / 1.15f, 1 / 0.7f, 1), F(8), Down30);
        yield return WaitFrame(14);

        SetEffectColorA(parcel, 0, F(10));
    }

    /// <summary>
    /// Goes through the ten entries of Lines twice, so cut 13 reuses entry 3. The empty object
    /// holds place and angle without the line's own stretch of -5 by 0.5, which keeps that stretch
    /// away from the hit effects attached to it.
    /// </summary>
    void CutLine(int i)
    {
        var (place, angle) = Lines[i % Lines.Length];
        PlaySE(2005, pitch: 1 + 0.01f * i);
        PlaySE(2007, 0.3f, 2);
        CreateEffect(ef_light_line_0 + i, oth_light_base00, "E011_0004", place, V(0, 0, angle), V(-5, 0.5f, 1), C(1, 1, 1, 0.7f), speed: 2, isParent: true);
        ChangeEffectBlendType(ef_light_line_0 + i, BlendType.ADD);
        SetEffectSortingOrder(ef_light_line_0 + i, 1);
        CreateEmptyObject(oth_light_hit_base01 + i, "hit_base", F(120));
        MoveToRelativePos(oth_light_hit_base01 + i, oth_light_base00, place);
        RotateAbs(oth_light_hit_base01 + i, V(0, 0, angle));
    }

    void HitLine(int i)
    {
        // Sits 10 units along the cut's direction. Entry 0, (-7, -4.75) at 33 degrees, gives (-7 +
        // 8.39, -4.75 + 5.45) = (1.39, 0.70), close to the anchor. The random roll spans -90 to
        // 89, as Next excludes its upper bound.
        CreateEffect(ef_light_hit_0 + i, oth_light_hit_base01 + i, "E012_0005", V(10, 0, 0), V(0, 0, Random.Shared.Next(-90, 90)), S(0.5f), speed: 2,
            isParent: true);
        SetEffectSortingOrder(ef_light_hit_0 + i, 1);
        CreateParticle(par_feather_0 + i, ef_light_hit_0 + i, "ch3001/ch3001_2_feather_1", duration: F(30));
        CreateParticle(par_light_0 + i, ef_light_hit_0 + i, "ch3001/ch3001_2_hit_2", duration: F(30));
        CameraShake(0, 0.1f, F(5), 0);
        // Only the fourth and the last cut show damage. With the drop and the parcel, a target's
        // figures come to 20 + 20 + 30 + 100 = 170.
        if (i is 3 or 19)
            ShowDamageTargetAll(20);
    }

    /// <summary>
    /// The rise of 20 takes 60 frames, the same as the two 30-frame waits after the call, so the
    /// targets are at full height when they change dimension.
    /// </summary>
    void BlowUp()
    {
        BlowTargetAll();
        foreach (var i in PresentTargets())
            Move(target + i, V(0, 20, 0), F(60));
    }
}
