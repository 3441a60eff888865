/*
 * Plays a command in which the attacker charges a light before a separate backdrop, sends 25 beams
 * out of it, and then lets 25 beams fall among the targets in the original world. Action is the
 * timeline: each WaitFrame sets when the next step begins, and the fades cover both changes of
 * world. For the second half it starts FallOntoTargets every 3 frames without waiting for it, so
 * eight falls are in the air at once, and that coroutine does the landing, the blow and the
 * damage. Both halves use the same beam ids, with DeleteAllEffects between them.
 */
namespace Productions;

/// <summary>The sun comes near, and then to everybody.</summary>
public class ch3014_command2 : CommandProduction
{
    /// <summary>
    /// Ids are a base plus an offset, and the beams take one for each index: PARTICLE to PARTICLE +
    /// 24. The explosions begin at PARTICLE + 25, so raising the 25 in the loops without moving
    /// that base makes the two ranges collide.
    /// </summary>
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_charge_0 = EFFECT + 1, ef_magic_circle_0 = EFFECT + 2, ef_impact_0 = EFFECT + 3,
        ef_smoke_0 = EFFECT + 4, par_beam_0 = PARTICLE, par_explosion_0 = PARTICLE + 25, oth_target_center = OTHER + 1, oth_weapon_follower = OTHER + 2,
        oth_weapon_tip_pos = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(28, 3006, 7001, 7004, 7005, 9080);

    protected override IEnumerator Action()
    {
        // Starts loading and keeps the handle, so the anchors are set up meanwhile; the later
        // yield on it holds the action back until the effects are there.
        var load = Preload("E021_0002", "E015_0007", "E062_0013", "E015_0016", "E013_0004", "E041_0003");
        PutAnchorAmongTargets(oth_target_center);
        CreateEmptyObject(oth_weapon_follower, "oth_weapon_follower");
        SetFollowBone(oth_weapon_follower, attacker, "weapon-back-rotate");
        CreateEmptyObject(oth_weapon_tip_pos, "oth_weapon_tip_pos");
        SetParent(oth_weapon_tip_pos, oth_weapon_follower);
        SetPosition(oth_weapon_tip_pos, V(0, -0.6f, 0));
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(20), Down30);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "base-power-up", loop: true, mixDuration: 0.2f);
        ShowInvocation(ef_invocation_light_0, ef_magic_circle_0, attacker);
        yield return WaitFrame(34);

        FadeStart(clear, curtain, F(12));
        // As long as the fade, so the change of world and the camera's jump come only when the
        // curtain is closed.
        yield return WaitFrame(12);

        ToDifferentDimension(attacker);
        SetBgColor(C(0.05f, 0.1f, 0.35f), C(0.05f, 0.1f, 0.35f), C(0.3f, 0.5f, 0.85f), C(0.3f, 0.5f, 0.85f));
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        CreateEffect(ef_charge_0, attacker, "E062_0013", V(0, 6, 0), scale: S(3), speed: 0.2f, isBillboard: true);
        DestroyChildren(ef_charge_0, "Null_05");
        CameraMovePivotAndCameraToRelativePos(ef_charge_0, V(0, 0, 0), easingCurve: NO_CURVE);
        CameraSetDistance(6, easingCurve: NO_CURVE);
        CameraSetRotatePivot(V(0, 0, 0), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        Move(ef_charge_0, V(-0.18f, 0, 0), easingCurve: NO_CURVE);
        FadeStartFromCurrent(clear, F(10));
        CameraMovePivotAndCamera(V(0, -2, 0), F(50), Down30);
        CameraSetDistance(13, F(50), Down30);
        CameraShake(0, 0.05f, F(60), F(1), NO_CURVE);
        CreateEffect(ef_magic_circle_0, attacker, "E015_0016", V(0, 0.6f, 0), V(90, 0, 0), loop: true, isBillboard: true);
        SetEffectZOffset(ef_magic_circle_0, -5);
        // Shrinks the light from 3 to 0.5 over the 64 frames waited below; the next step throws it
        // up to 7 in 10 frames, which makes the burst.
        ScaleAbs(ef_charge_0, S(0.5f), F(64), Up30);
        yield return WaitFrame(64);

        PlaySE(7005);
        CameraSetDistance(22, F(10), Down30);
        ScaleAbs(ef_charge_0, S(7), F(10), Down30);
        CreateEffect(ef_impact_0, ef_charge_0, "E013_0004", rotDeg: V(90, 0, 0), scale: S(3), startColor: C(1, 1, 1, 0.7f), startTime: F(10), speed: 3);
        // One beam every 2 frames, 50 frames in all. The sound comes with every third beam, from 0
        // to 24, so nine times.
        for (var i = 0; i < 25; i++)
        {
            CameraShake(0, 0.7f, F(10), F(1), ShakeLimitedDown);
            if (i % 3 == 0)
                PlaySE(9080, 0.6f, Between(0.9f, 1.2f));
            CreateParticle(par_beam_0 + i, ef_charge_0, "ch3014/ch3014_2_beam", scale: S(3), duration: F(90));
            // Even beams stray to the left first and end on the right, odd ones the other way
            // round. Beam 0 bends out to an x between -30 and -1, then ends between 1 and 10, 30
            // below its start, since the beam is its own point of reference.
            var side = i % 2 == 0 ? 1 : -1;
            MoveB_Sprine(par_beam_0 + i, par_beam_0 + i, V(-side * Between(1, 30), Between(10, 30), 0), V(side * Between(1, 10), -30, 0), F(30), DownToUp);
            yield return WaitFrame(2);
        }

        CameraMovePivotAndCamera(V(0, -10, 0), F(12), Up50);
        FadeStartFromCurrent(curtain, F(10));
        yield return WaitFrame(12);

        // The curtain is closed here: clear the first half, leave the backdrop and set the camera
        // over the targets before fading in again.
        DeleteAllEffects();
        ToOriginalWorld(attacker);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 1, 0), easingCurve: NO_CURVE);
        CameraSetRotatePivot(V(45, 0, 0), easingCurve: NO_CURVE);
        CameraSetDistance(10, easingCurve: NO_CURVE);
        // Keeps the attacker 10 above its default place while the beams fall; the later move with
        // a zero offset brings it down again.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        FadeStartFromCurrent(clear, F(10));
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedUp);
        CameraSetDistance(13, F(30), Up30);
        for (var i = 0; i < 25; i++)
        {
            StartSubCoroutine(FallOntoTargets(i));
            yield return WaitFrame(3);
        }

        // The last fall starts at frame 72 of the loop and lands at 96. The loop ends at 75, so
        // this wait leaves 29 frames after the last landing before the targets are brought back.
        yield return WaitFrame(50);

        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        Retreat(F(30), Down20);
        PlaySkelAnime(attacker, "base-jump", startTime: F(40));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true);
        // The drop takes these same 10 frames, so the sound and the smoke meet the landing.
        yield return WaitFrame(10);

        PlaySE(28);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 4, isBillboard: true);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-idling", loop: true);
        yield return WaitFrame(10);

        End();
    }

    /// <summary>
    /// One beam's fall: it starts 30 above the middle of the targets, lands after 24 frames and
    /// bursts where it has come down. The index picks its ids, its side and what its landing sets
    /// off.
    /// </summary>
    IEnumerator FallOntoTargets(int i)
    {
        var side = i % 2 == 0 ? 1 : -1;
        CreateParticle(par_beam_0 + i, oth_target_center, "ch3014/ch3014_2_beam", V(0, 30, 0), duration: F(90));
        MoveB_Sprine(par_beam_0 + i, par_beam_0 + i, V(-side * Between(1, 30), Between(10, 30), 0), V(side * Between(0, 3), -30, Between(-3, 2)), F(24),
            DownToUp);
        yield return WaitFrame(24);

        CameraShake(0, 1, F(10), F(1), ShakeLimitedDown);
        if (i % 2 == 0)
            PlaySE(3006, 0.6f, Between(0.8f, 1.2f));
        CreateParticle(par_explosion_0 + i, par_beam_0 + i, "ch3014/ch3014_2_explosion", duration: F(90));
        // Only the first landing blows the targets away; the others fall on targets already blown.
        if (i == 0)
            BlowTargetAll();
        // True for 0, 12 and 24, so the damage is shown three times: 30, 30, and 100 with the last
        // beam.
        if (i % 12 == 0)
            ShowDamageTargetAll(i == 24 ? 100 : 30);
    }
}
