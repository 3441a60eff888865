/*
 * Runs a long battle move in three scenes, with Action as the single timeline. First, eight balls
 * gather in a ring, fly up and come down on the targets, each steered by its own ThunderFallDown
 * coroutine while Action goes on counting frames. Then the attacker leaps into a separate space
 * where a fireball grows and is thrown, and at last the ball falls on the targets in the original
 * world. The scenes share ids: the marks left by ThunderFallDown are faded out by Action at the
 * final impact, and dmy_fireball is carried from the second scene into the third.
 */
using Game.Framework;

namespace Productions;

/// <summary>It all comes back to him: eight memories strike those whom he means, and the one that he had looked for burns.</summary>
public class ch5002_command2 : CommandProduction
{
    /// <summary>
    /// Bound to the length of Ring and to the ids: the balls take EFFECT to EFFECT + 7 and the
    /// marks EFFECT + 31 to EFFECT + 38, right up against their neighbours. A larger number would
    /// run past the end of Ring and into ids that are taken.
    /// </summary>
    const int Balls = 8;

    readonly ObjectListID ef_thunderball_0 = EFFECT, ef_jump_impact_0 = EFFECT + 8, ef_shockring_0 = EFFECT + 11, ef_fireburst_0 = EFFECT + 22,
        ef_thunder_shockwave_0 = EFFECT + 23, ef_aura_light_0 = EFFECT + 24, ef_fireball_light_0 = EFFECT + 29, ef_fireball_light_1 = EFFECT + 30,
        ef_blackball_0 = EFFECT + 31, ef_black_board = EFFECT + 39, ef_fireball_0 = EFFECT + 40, par_thunderball_0 = PARTICLE, par_fireball_0 = PARTICLE + 16,
        par_fireimpact_0 = PARTICLE + 17, par_last_fire_0 = PARTICLE + 18, dmy_thunderball = OTHER, dmy_fireball = OTHER + 1, dmy_fire_shockwave = OTHER + 2,
        dmy_target_center = OTHER + 3;

    /// <summary>The way of each ball out of the ring.</summary>
    static readonly Vector3[] Ring =
        [V(1, 0, 0), V(0.7f, 0, 0.7f), V(0, 0, 1), V(-0.7f, 0, 0.7f), V(-1, 0, 0), V(-0.7f, 0, -0.7f), V(0, 0, -1), V(0.7f, 0, -0.7f)];

    /// <summary>What is left of the day while he remembers.</summary>
    static readonly Color Dusk = C(0.28f, 0.24f, 0.42f);

    /// <summary>
    /// Has to cover the sounds of ThunderFallDown (1011, 5006, 7006) as well as those of Action.
    /// </summary>
    protected override void Preparation_Se() =>
        LoadSE(28, 1004, 1010, 1011, 3002, 3006, 3008, 3014, 4005, 5006, 5012, 6001, 6005, 6007, 6008, 7006, 7011, 7012, 7037, 9044, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E071_0007", "E006_0006", "E013_0006", "E013_0001", "E011_0005", "E021_0008_red", "E013_0004", "E013_0002", "E002_0001");
        PutAnchor(dmy_thunderball, attacker, V(0, 0.8f, 0));
        PutAnchorAmongTargets(dmy_target_center);
        // The load has to be finished before the first CreateEffect, so it is waited for here,
        // after the anchors are put.
        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        CameraMovePivotAndCamera(V(0, 0.1f, 0.1f), F(40), Down30);
        CameraSetRotatePivot(V(45, 0, 0), F(40), Down30);
        CameraSetDistance(7.88f, F(40), Down30);
        yield return WaitFrame(10);

        PlaySE(7037);
        SetMapColor(Dusk, F(30), Down30);
        CreateEffect(ef_black_board, attacker, "E071_0007", V(0, 0.8f, 0.5f), scale: S(0.1f), startTime: F(30), speed: 0, loop: true, isBillboard: true);
        // Two below the characters leaves a layer between them for the marks, which
        // ThunderFallDown puts at one below.
        SetEffectSortingOrder(ef_black_board, SortingOrderList.SKEL_CHARA - 2);
        SetEffectZOffset(ef_black_board, -5);
        ScaleAbs(ef_black_board, S(2.2f), F(20), Down50);
        yield return WaitFrame(24);

        for (var i = 0; i < Balls; i++)
        {
            var ball = ef_thunderball_0 + i;
            CreateEffect(ball, dmy_thunderball, "E006_0006", scale: S(0.7f), startColor: C(1, 1, 1, 0), loop: true, isBillboard: true);
            Dye(ball);
            SetEffectZOffset(ball, 2);
            // Ring holds directions of about length 1, 45 degrees apart, so the factor is the
            // radius: ball 1 goes to (1.05, 0, 1.05).
            MoveToRelativePos(ball, dmy_thunderball, 1.5f * Ring[i], F(10), Down30);
            SetEffectColorA(ball, 1, F(10));
            CreateParticle(par_thunderball_0 + i, ball, "ch5002/mirel3_thunderball", isParent: true);
            PlaySE(5012, 0.3f, 1.2f);
            yield return WaitFrame(3);
        }
        // With the 3 frames waited in the loop, the last ball has had 17 frames for a move and
        // fade of 10, so the ring is complete and still before it bursts.
        yield return WaitFrame(14);

        PlaySE(7011);
        PlaySE(7012, 0.6f, 0.8f);
        CameraShake(0, 0.1f, F(4), F(1), NO_CURVE);
        CreateEffect(ef_thunder_shockwave_0, attacker, "E013_0006", scale: V(0.3f, 0, 0.3f), startColor: elementColor, startTime: F(40), speed: 2);
        SetEffectZOffset(ef_thunder_shockwave_0, 0.1f);
        ScaleAbs(ef_black_board, S(0), F(20), Up50);
        // The same directions are used again with larger factors, so each ball leaves outwards on
        // its own side: ball 0 bends by (3, 0, 0) and ends at (5, 12, 0).
        for (var i = 0; i < Balls; i++)
            MoveB_Sprine(ef_thunderball_0 + i, dmy_thunderball, 3 * Ring[i], 5 * Ring[i] + V(0, 12, 0), F(16), Up10);
        yield return WaitFrame(8);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0.5f, 0), F(20), Down20);
        yield return WaitFrame(10);

        // The falls overlap: a ball starts every 6 frames but needs 14 to land. The last starts at
        // frame 42, lands at 56 and is destroyed at 68, and the loop with the wait after it ends
        // at 72, so the leap begins when all are done.
        for (var i = 0; i < Balls; i++)
        {
            StartSubCoroutine(ThunderFallDown(i));
            yield return WaitFrame(6);
        }
        yield return WaitFrame(24);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.8f, 0), F(16), Down20);
        yield return LeapAway(ef_jump_impact_0, V(0, 20, 0));

        ToDifferentDimension(attacker, dmy_fireball);
        // Undoes the leap of 20 upwards by going back to the default position. It comes before the
        // anchor of the fireball is put, since that is measured from the attacker.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true);
        PutAnchor(dmy_fireball, attacker, V(0, 3.6f, 0));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 2.1f, 0));
        CameraSetRotatePivot(V(5, 0, 0));
        CameraSetDistance(8);
        CreateEffect(ef_fireball_light_0, dmy_fireball, "E021_0008_red", scale: S(1.6f), startTime: F(10), speed: 0, isBillboard: true, isParent: true);
        CreateEffect(ef_fireball_light_1, dmy_fireball, "E021_0008_red", scale: S(9), startColor: C(1, 1, 1, 0.25f), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        SetEffectSortingOrder(ef_fireball_light_1, SortingOrderList.SKEL_CHARA - 1);
        CreateParticle(par_fireball_0, dmy_fireball, "ch5002/mirel3_fireball", isParent: true);
        Dye(ef_fireball_light_0, ef_fireball_light_1, par_fireball_0);
        // The lights and the fire are parented to this anchor, so scaling it alone lets the whole
        // fireball grow, from 0.2 here to 1 within 50 frames further down.
        ScaleAbs(dmy_fireball, S(0.2f));
        yield return WaitFrame(1);

        FadeStartFromCurrent(clear, F(16));
        PlaySE(4005, 0.3f, 0.8f);
        PlaySE(3006, 0.3f, 0.7f);
        PlaySE(3014, 0.6f, 0.5f);
        // The handle is kept because the sound has to last through the throw and the fall, and is
        // faded out only at the impact.
        var rumble = PlaySE(11002, 0.3f);
        ScaleAbs(dmy_fireball, S(1), F(50), Up30);
        CameraShake(0, 0.03f, F(56), F(1), ShakeLimitedUp);
        yield return WaitFrame(56);

        PlaySkelAnime(attacker, "attack3", mixDuration: F(10));
        Move(dmy_fireball, V(0.5f, 0.2f, 0), F(14), Down30);
        yield return WaitFrame(14);

        // Freezes the swing for 10 frames, as a held breath before the throw. The animation then
        // goes on from frame 25 instead of from where it stopped.
        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(10);

        SetSkelPlayTime(attacker, F(25));
        SetSkelPlaySpeed(attacker, 1);
        PlaySE(6001, 0.6f, 0.3f);
        PlaySE(6005, 0.6f, 0.4f);
        PlaySE(6008, 0.6f, 0.6f);
        CameraShake(0.2f, 0.2f, F(30), F(1), ShakeLimitedDown);
        // The anchor takes the place of the ball before the ball is sent off, so the rings mark
        // where the throw began.
        PutAnchor(dmy_fire_shockwave, dmy_fireball);
        RotateAbs(dmy_fire_shockwave, V(0, -30, 70));
        // The rings lie 0.7 apart along the tilted axis, and the farther ones begin earlier in
        // their effect: j = 0, 1, 2 gives heights 0, 0.7, 1.4 and start frames 12, 6, 0.
        for (var j = 0; j < 3; j++)
            CreateEffect(ef_fireball_0 + j, dmy_fire_shockwave, "E013_0004", V(0, 0.7f * j, 0), scale: V(0.3f, 0, 0.3f),
                startTime: F(12 - 6 * j), speed: 2, isParent: true);
        Move(dmy_fireball, V(-7, -3, 0), F(18), Up20);
        yield return WaitFrame(12);

        FadeStartFromCurrent(curtain, F(10));
        // Two frames longer than the fade, so the change of world, the camera jump and the new
        // positions happen behind the curtain.
        yield return WaitFrame(12);

        ToOriginalWorld(attacker, dmy_fireball);
        DestroyObject(ef_fireball_light_1);
        LookAt(dmy_target_center, 45, 8);
        MoveToRelativePos(attacker, attacker, V(0, 15, 0), isDefaultPos: true);
        MoveToRelativePos(dmy_fireball, dmy_target_center, V(5, 9, 2));
        FadeStartFromCurrent(clear, F(12));
        PlaySE(6007, 0.3f, 0.5f);
        CreateEffect(ef_aura_light_0, dmy_target_center, "E021_0008_red", V(2, 4, 0), scale: S(6), startColor: C(1, 1, 1, 0), startTime: F(9), speed: 0,
            isBillboard: true);
        Dye(ef_aura_light_0);
        SetEffectColorA(ef_aura_light_0, 0.3f, F(24));
        // 34 frames are the 14 before the fall and the 20 of the fall itself, so the shaking grows
        // right up to the impact.
        CameraShake(0, 0.02f, F(34), F(1), ShakeLimitedUp);
        yield return WaitFrame(14);

        MoveToRelativePos(dmy_fireball, dmy_target_center, V(0, 0.5f, 0), F(20), Up20);
        yield return WaitFrame(20);

        // Building the array starts both impact sounds, and the loop then fades them out together
        // with the rumble.
        foreach (var sound in new[] { PlaySE(1004, 0.6f), PlaySE(1004, 0.3f, 0.8f), rumble })
            SetVolumeSEFade(sound, 0, 1);
        PlaySE(3002, 0.6f);
        PlaySE(3006, pitch: 0.7f);
        PlaySE(3008, 0.6f, 0.5f);
        FadeFlash(glare, F(2), F(2), F(10));
        CameraShake(0, 0.5f, F(50), F(1), ShakeLimitedDown);
        BlowTargetAll();
        // The eight balls only push their targets. The damage of the move is shown here, once and
        // in full.
        ShowDamageTargetAll(100);
        SetSkelColorTargetAll(C(0.3f, 0.3f, 0.3f));
        CreateEffect(ef_fireburst_0, dmy_target_center, "E002_0001", scale: S(1.6f), isBillboard: true);
        CreateParticle(par_fireimpact_0, dmy_target_center, "ch5002/mirel3_fireimpact");
        CreateParticle(par_last_fire_0, dmy_target_center, "ch5002/mirel3_lastfire");
        Dye(ef_fireburst_0, par_fireimpact_0, par_last_fire_0);
        DestroyObject(dmy_fireball);
        SetEffectColorA(ef_aura_light_0, 0, F(20));
        // The marks are looped and stand still, so they stay until they are faded here. All eight
        // exist, since ThunderFallDown makes one even when nobody is present.
        for (var i = 0; i < Balls; i++)
            SetEffectColorA(ef_blackball_0 + i, 0, F(10));
        yield return WaitFrame(56);

        yield return LeapBack();
    }

    /// <summary>Each ball finds one of those whom he means, and leaves a hole in the light under them.</summary>
    IEnumerator ThunderFallDown(int i)
    {
        var (ball, mark) = (ef_thunderball_0 + i, ef_blackball_0 + i);
        // PresentTargets gives indices, which become ids by adding target. The balls are dealt out
        // in turn: with three present, balls 0 to 7 go to entries 0, 1, 2, 0, 1, 2, 0, 1. With
        // nobody present the center of the targets is used, and the length check also keeps the
        // remainder from dividing by zero.
        var struck = PresentTargets().ToArray();
        var at = struck.Length > 0 ? target + struck[i % struck.Length] : dmy_target_center;
        PlaySE(5006, 0.3f, 0.8f);
        PlaySE(7006, 0.3f, 1.5f);
        // Puts the ball above its new goal before the curve starts, since it was last sent up from
        // the ring. Ball 0 begins at (3, 9, 0) from the goal, bends by (3, 4, 0) and ends at
        // (0.25, 0.4, 0).
        MoveToRelativePos(ball, at, 3 * Ring[i] + V(0, 9, 0));
        MoveB_Sprine(ball, at, 3 * Ring[i] + V(0, 4, 0), 0.25f * Ring[i] + V(0, 0.4f, 0), F(14), Up10);
        yield return WaitFrame(14);

        // Climbs with each ball, from 0.7 for the first to 0.98 for the eighth.
        PlaySE(1011, 0.6f, 0.7f + 0.04f * i);
        CameraShake(0, 0.15f, F(8), F(1), ShakeLimitedDown);
        if (struck.Length > 0)
            BlowTarget(struck[i % struck.Length]);
        SetEffectColorA(ball, 0, F(10));
        // Two frames later than the end of the fade, so the ball is already invisible when it
        // goes.
        DestroyObject(ball, F(12));
        CreateEffect(mark, at, "E013_0002", V(0, 0.05f, 0), V(90, 0, 0), S(0.7f), startTime: F(1), speed: 0, loop: true);
        SetEffectSortingOrder(mark, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(mark, -5);
        ChangeEffectBlendType(mark, BlendType.SUB);
        CreateEffect(ef_shockring_0 + i, at, "E013_0001", V(0, 0.4f, 0), scale: S(0.5f), startColor: elementColor, startTime: F(10), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_shockring_0 + i, 2);
    }
}
