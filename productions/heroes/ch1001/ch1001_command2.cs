/*
 * Plays three volleys, a barrage from six guns, two thrown grenades and a large explosion, timed
 * by frame waits in Action. Guns, lines and ground hits are created once, transparent, and then
 * reused: Fire and HitGround move them and switch their alpha. Volley and the barrage start these
 * as sub-coroutines that run beside Action, so the waits after them must leave enough time.
 * Explode and Burn build the final fire at the grenades, which must stay alive until then. Places
 * are mostly given from dmy_center, the attacker's starting point.
 */
namespace Productions;

public class ch1001_command2 : CommandProduction
{
    /// <summary>
    /// Several names stand for the first ID of a block: 6 flashes, then 30 lines from EFFECT + 6, 6
    /// fires for each explosion, 5 ground hits and 2 rings for each grenade. The blocks must not
    /// overlap, so a larger count needs larger offsets behind it.
    /// </summary>
    readonly ObjectListID ef_gun_flash00 = EFFECT, ef_gun_flash01 = EFFECT + 1, ef_gun_line00 = EFFECT + 6, ef_grenade00 = EFFECT + 36,
        ef_grenade01 = EFFECT + 37, ef_explosion_left00 = EFFECT + 38, ef_explosion_right00 = EFFECT + 50, ef_explosion_light_top00 = EFFECT + 56,
        ef_ground_hit00 = EFFECT + 57, ef_throw_line00 = EFFECT + 67, ef_throw_line01 = EFFECT + 68, ef_last_gun_flash00 = EFFECT + 69,
        ef_last_gun_flash01 = EFFECT + 70, ef_last_gun_line00 = EFFECT + 71, ef_last_gun_line01 = EFFECT + 72, ef_jump_shockwave00 = EFFECT + 73,
        ef_jump_line00 = EFFECT + 74, ef_explosion_ring_left00 = EFFECT + 75, ef_explosion_ring_right00 = EFFECT + 77, ef_hit00 = EFFECT + 79,
        par_step_landing00 = PARTICLE, par_step_landing01 = PARTICLE + 1, par_step_landing02 = PARTICLE + 2, par_step_landing03 = PARTICLE + 3,
        par_action_landing00 = PARTICLE + 4, par_ground_smoke00 = PARTICLE + 5, par_jump_landing00 = PARTICLE + 15,
        par_explosion_light00 = PARTICLE + 16, par_last_smoke00 = PARTICLE + 18, par_last_smoke01 = PARTICLE + 19, dmy_center = OTHER,
        dmy_gun00 = OTHER + 2;

    /// <summary>The last explosion lies behind everybody, who stands out dark against it.</summary>
    const float BehindFigures = -3;

    /// <summary>The poses between which the shooter flickers while all guns fire.</summary>
    static readonly (string Motion, float Frame, bool IsTurned, float X, float Z, int Wait)[] Poses =
    [
        ("attack-unique36", 49, false, -0.2f, 0.15f, 1), ("attack-unique31", 0, true, -0.4f, 0.3f, 2), ("attack-unique30", 0, true, 0, 0.3f, 1),
        ("attack-unique32", 0, false, 0.4f, 0.3f, 2), ("base-jump", 42, true, 0.05f, 0, 1), ("base-power-up", 60, false, -0.3f, -0.3f, 2),
        ("attack-unique36", 49, false, -0.15f, 0.05f, 1), ("base-step-out", 0, true, 0, 0.4f, 2), ("attack-unique32", 0, true, 0.15f, 0.05f, 1),
        ("attack3", 0, true, 0.3f, -0.3f, 2), ("attack-unique36", 49, false, -0.2f, 0.15f, 1), ("attack-unique32", 0, true, -0.4f, 0.3f, 2),
        ("attack-unique30", 0, true, 0, 0.3f, 1), ("attack-unique31", 0, false, 0.4f, 0.3f, 2), ("base-jump", 42, true, 0.05f, 0, 1),
        ("attack3", 0, false, -0.3f, -0.3f, 2), ("attack-unique36", 49, false, -0.15f, 0.05f, 1), ("base-step-out", 0, false, 0, 0.4f, 2),
        ("attack-unique32", 0, true, 0.15f, 0.05f, 1), ("base-power-up", 60, true, 0.3f, -0.3f, 2),
    ];

    /// <summary>How wide the lines of one gun are, and by how much they spread.</summary>
    static readonly (float Width, float Spread)[] Lines = [(0.2f, 0), (0.1f, -1), (0.1f, 1), (0.16f, -0.5f), (0.16f, 0.5f)];

    /// <summary>
    /// Lists the sounds that the routines below play; one that is added there belongs here too.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(8, 29, 2010, 3001, 3006, 3008, 3018, 3020, 3027, 6006, 9071, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E082_0001", "E011_0005", "E011_0001", "E013_0004", "E091_0001", "E061_0001");
        // Unlike the attacker, this anchor isn't moved afterwards, so it gives the steps and
        // effects a fixed origin.
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        // The six anchors share a name and are told apart by their IDs, dmy_gun00 + 0 to + 5.
        for (var g = 0; g < 6; g++)
            PutAnchor(dmy_gun00 + g, attacker, name: "dmy_gun");
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "base-idling-attack", startTime: F(70), speed: 0.5f);
        yield return WaitFrame(2);

        Approach(V(0, 0.1f, 0.1f), 50, 5.88f, F(40), Down30);
        yield return WaitFrame(16);

        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(16);

        // Waits for the preload at the latest point before effects are created.
        yield return load;

        PlaySERepeat(6006, 2, F(5), 0.7f, 2);
        PlaySkelAnime(attacker, "base-idling-attack", startTime: F(22), speed: 3, mixDuration: 0.2f);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, -1), F(10), Down20);
        yield return WaitFrame(4);

        PlaySkelAnime(attacker, "attack-unique30", mixDuration: 0.2f);
        yield return WaitFrame(6);

        PlaySE(9071);
        yield return WaitFrame(6);

        BlowTargetAll();
        // The flashes loop unseen at alpha 0. Fire shows one by setting its alpha to 1, which
        // avoids creating an effect for each shot.
        for (var g = 0; g < 6; g++)
        {
            CreateEffect(ef_gun_flash00 + g, dmy_gun00 + g, "E082_0001", scale: S(0.5f), startColor: C(1, 1, 1, 0), loop: true, isBillboard: true,
                isParent: true);
            SetEffectZOffset(ef_gun_flash00 + g, 0.1f);
            SetEffectSortingOrder(ef_gun_flash00 + g, 1);
        }
        for (var n = 0; n < 30; n++)
        {
            CreateEffect(ef_gun_line00 + n, dmy_gun00 + n / 5, "E011_0005", scale: V(1.5f, 0.2f, 0), startColor: C(1, 1, 1, 0), startTime: F(8), speed: 0,
                isBillboard: true, isParent: true);
            SetEffectZOffset(ef_gun_line00 + n, 10);
            SetEffectSortingOrder(ef_gun_line00 + n, 1);
            ScaleAbs(ef_gun_line00 + n, V(1.5f, Lines[n % 5].Width, 1));
        }
        // Five marks are enough for the bullets on the ground, because PlayGroundHitEffect takes
        // them in turn. The wait in the loop spreads out their creation.
        for (var i = 0; i < 5; i++)
        {
            CreateEffect(ef_ground_hit00 + i, dmy_center, "E011_0001", V(2, 0, 0), V(0, 0, -90), V(0.2f, 0.6f, 0.6f), C(1, 1, 1, 0), startTime: F(10),
                speed: 0, isBillboard: true);
            SetEffectZOffset(ef_ground_hit00 + i, 0.1f);
            SetEffectSortingOrder(ef_ground_hit00 + i, 1);
            yield return WaitFrame(0);
        }

        // Both guns fire away from each other: gun 1 at 0 degrees on the right, gun 0 at 180 on
        // the left.
        Volley(1, (1, V(0.7f, 1, 0), 0), (0, V(-0.55f, 1, 0), 180));
        // Fire with two blinks takes 1 + 2 + 2 + 12 = 17 frames. The pauses after the volleys must
        // not be shorter, since the next one uses guns 0 and 1 again.
        yield return WaitFrame(22);

        // Two frozen poses of one frame each, moved a little further each time, make a quick
        // sidestep.
        PlaySkelAnime(attacker, "attack-unique33", startTime: F(35), speed: 0);
        MoveToRelativePos(attacker, dmy_center, V(-0.2f, 0, 0.1f));
        CreateParticle(par_step_landing00, attacker, "ch1001/sorrel3_step_landing", duration: F(30));
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack-unique36", startTime: F(49), speed: 0);
        MoveToRelativePos(attacker, dmy_center, V(-0.4f, 0, 0.2f));
        yield return WaitFrame(1);

        CameraMovePivotAndCamera(V(-0.2f, 0, 0), F(10), Down10);
        PlaySkelAnime(attacker, "attack-unique31", speed: 2, mixDuration: 0.1f);
        yield return WaitFrame(6);

        Volley(2, (0, V(-0.9f, 1.1f, 0), 195), (1, V(0.2f, 1.22f, 0), 15));
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "attack-unique35", speed: 0);
        MoveToRelativePos(attacker, dmy_center, V(-0.2f, 0, 0.1f));
        CreateParticle(par_step_landing01, attacker, "ch1001/sorrel3_step_landing", duration: F(30));
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack-unique36", startTime: F(49), speed: 0);
        MoveToRelativePos(attacker, dmy_center, V(0, 0, 0));
        yield return WaitFrame(1);

        CameraMovePivotAndCamera(V(0.4f, 0, 0), F(10), Down10);
        // Mirrors the attacker. This lasts until the barrage sets the scale anew with its first
        // pose.
        ScaleMul(attacker, V(-1, 1, 1));
        MoveToRelativePos(attacker, dmy_center, V(0.2f, 0, -0.1f));
        PlaySkelAnime(attacker, "base-idling-magic", speed: 0);
        yield return WaitFrame(6);

        Volley(3, (0, V(-0.3f, 1.2f, 0), 135), (1, V(0.69f, 0.13f, 0), -45));
        yield return WaitFrame(28);

        PlaySkelAnime(attacker, "attack-unique35", speed: 0);
        MoveToRelativePos(attacker, dmy_center, V(0, 0, 0));
        CreateParticle(par_step_landing02, attacker, "ch1001/sorrel3_step_landing", duration: F(30));
        yield return WaitFrame(1);

        CameraMovePivotAndCamera(V(-0.2f, 0, 0), F(10), Down10);
        // These handles are kept to stop the routines after the barrage. The poses need it: five
        // rounds take 150 frames, but only 94 pass here.
        var barrage = new[] { StartSubCoroutine(PlayGunAction(5)), StartSubCoroutine(PlayGunEffect(40)), StartSubCoroutine(PlayGroundHitEffect(4)) };
        CreateParticle(par_action_landing00, attacker, "ch1001/sorrel3_action_landing", duration: F(120));
        // Not kept for stopping, as it ends by itself after 90 frames, before the barrage is over.
        StartSubCoroutine(ShowDamageGunAction());
        PlaySERepeat(3027, 19, F(5), 0.7f);
        yield return WaitFrame(2);

        // Starts 2 frames into the barrage and lasts 92, so it ends with it at frame 94.
        CameraShake(0, 0.04f, F(92), F(1), NO_CURVE);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, 1), F(90));
        yield return WaitFrame(90);

        foreach (var routine in barrage)
            StopSubCoroutine(routine);
        CameraShake(0, 0.04f, F(20), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "base-jump", startTime: F(42));
        // The barrage may stop on a mirrored pose, so the facing is reset.
        ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
        // Sets the start of the slide at once; the next call then glides from 0.1 to -0.3 in 12
        // frames.
        MoveToRelativePos(attacker, dmy_center, V(0.1f, 0, 0));
        MoveToRelativePos(attacker, dmy_center, V(-0.3f, 0, 0), F(12), Down30);
        CreateParticle(par_step_landing03, attacker, "ch1001/sorrel3_step_landing", duration: F(30));
        yield return WaitFrame(2);

        CameraMovePivotAndCamera(V(-0.1f, 0, 0), F(16), Down30);
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(4);

        CameraShake(0, 0.04f, F(4), F(1), NO_CURVE);
        PlaySE(29);
        PlaySkelAnime(attacker, "attack-unique34", speed: 2);
        // The same pattern as the slide: a jump to the starting place, then a glide from it.
        MoveToRelativePos(attacker, dmy_center, V(-0.3f, 0.2f, 0));
        MoveToRelativePos(attacker, dmy_center, V(0, 0.2f, 0), F(12), Down40);
        CreateEffect(ef_jump_shockwave00, dmy_center, "E013_0004", V(-0.3f, 0, 0), scale: V(0.05f, 0.05f, 0.025f), speed: 2);
        SetEffectZOffset(ef_jump_shockwave00, 0.1f);
        CreateEffect(ef_jump_line00, dmy_center, "E011_0005", V(-0.3f, 0, 0), V(0, 0, 50), V(0.07f, 0.3f, 0.3f), isBillboard: true);
        SetEffectZOffset(ef_jump_line00, 0.1f);
        yield return WaitFrame(1);

        CameraMovePivotAndCamera(V(0.1f, 0, 0), F(20), Down40);
        CameraMove(V(0, 0, -3), F(20), Down40);
        CameraRotatePivot(V(-20, 0, 0), F(20), Down40);
        yield return WaitFrame(1);

        PlaySE(8, 0.7f, 1.3f);
        PlaySE(2010, 0.7f, 1.5f);
        CreateEffect(ef_grenade00, dmy_center, "E091_0001", V(-0.4f, 0.9f, 0), scale: S(0.5f), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_grenade00, 0.1f);
        // The negative x scale mirrors the second grenade, which also flies and spins the other
        // way.
        CreateEffect(ef_grenade01, dmy_center, "E091_0001", V(0.1f, 0.9f, 0), scale: V(-0.5f, 0.5f, 0.5f), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_grenade01, 0.1f);
        RotateAdd(ef_grenade00, V(0, 0, 380), F(60), Down40);
        RotateAdd(ef_grenade01, V(0, 0, -400), F(60), Down40);
        // The flight ends after 30 frames while the spin goes on to 60. The explosions are later
        // created at the grenades, so these end points decide where they burst.
        MoveB_Sprine(ef_grenade00, ef_grenade00, V(-0.75f, 0.5f, 0), V(-1.5f, 0.5f, 0), F(30), Down30);
        MoveB_Sprine(ef_grenade01, ef_grenade01, V(0.9f, 0.5f, 0), V(1.8f, 0.5f, 0), F(30), Down30);
        CreateEffect(ef_throw_line00, dmy_center, "E061_0001", V(-0.3f, 0.9f, 0), V(0, 0, 160), V(0.2f, 1, 1), loop: true, isBillboard: true);
        SetEffectZOffset(ef_throw_line00, 0.1f);
        CreateEffect(ef_throw_line01, dmy_center, "E061_0001", V(0.3f, 0.9f, 0), V(0, 0, 20), V(0.2f, 1, 1), loop: true, isBillboard: true);
        SetEffectZOffset(ef_throw_line01, 0.1f);
        yield return WaitFrame(6);

        SetSkelPlaySpeed(attacker, 0);
        SetEffectColorA(ef_throw_line00, 0, F(10));
        SetEffectColorA(ef_throw_line01, 0, F(10));
        // The throw lines loop, so they are removed explicitly once they have faded.
        DestroyObject(ef_throw_line00, F(10));
        DestroyObject(ef_throw_line01, F(10));
        yield return WaitFrame(12);

        // Brings the attacker down from the height of 0.2 at which the grenades were thrown.
        MoveToRelativePos(attacker, dmy_center, V(0, 0, 0), F(20), Up30);
        yield return WaitFrame(20);

        CameraShake(0, 0.01f, F(4), F(1), NO_CURVE);
        PlaySkelAnime(attacker, "attack-unique31", speed: 0);
        ScaleMul(attacker, V(-1, 1, 1));
        CreateParticle(par_jump_landing00, attacker, "ch1001/sorrel3_jump_landing", duration: F(30));
        yield return WaitFrame(2);

        PlaySkelAnime(attacker, "attack-unique32", speed: 0);
        // Mirrors a second time, which cancels the turn made 2 frames earlier.
        ScaleMul(attacker, V(-1, 1, 1));
        yield return WaitFrame(8);

        CameraShake(0, 0.04f, F(4), F(1), NO_CURVE);
        SetSkelPlaySpeed(attacker, 1);
        // The last two shots have effects of their own, placed from dmy_center, and don't go
        // through Fire.
        CreateEffect(ef_last_gun_flash00, dmy_center, "E082_0001", V(-0.42f, 0.72f, 0), scale: V(-0.5f, 0.5f, 0.5f), startTime: F(2), isBillboard: true);
        SetEffectZOffset(ef_last_gun_flash00, 0.1f);
        SetEffectSortingOrder(ef_last_gun_flash00, 1);
        CreateEffect(ef_last_gun_flash01, dmy_center, "E082_0001", V(0.56f, 0.82f, 0), scale: S(0.5f), startTime: F(2), isBillboard: true);
        SetEffectZOffset(ef_last_gun_flash01, 0.1f);
        SetEffectSortingOrder(ef_last_gun_flash01, 1);
        CreateEffect(ef_last_gun_line00, dmy_center, "E011_0005", V(-0.2f, 0.66f, 0), V(0, 0, 160), V(0.4f, 0.2f, 1), startTime: F(8),
            speed: 0, isBillboard: true);
        SetEffectZOffset(ef_last_gun_line00, 10);
        SetEffectSortingOrder(ef_last_gun_line00, 1);
        CreateEffect(ef_last_gun_line01, dmy_center, "E011_0005", V(0.24f, 0.65f, 0), V(0, 0, 21), V(0.4f, 0.2f, 1), startTime: F(8),
            speed: 0, isBillboard: true);
        SetEffectZOffset(ef_last_gun_line01, 10);
        SetEffectSortingOrder(ef_last_gun_line01, 1);
        PlaySERepeat(3027, 1, F(5), 0.7f, 1.5f);
        yield return WaitFrame(2);

        // The lines are held still by speed 0, so they are hidden by hand after 2 frames.
        SetEffectColorA(ef_last_gun_line00, 0);
        SetEffectColorA(ef_last_gun_line01, 0);
        yield return WaitFrame(2);

        SetEffectColorA(ef_gun_flash00, 0);
        SetEffectColorA(ef_gun_flash01, 0);
        // From here on Fire and HitGround must not run any more, because their guns and ground
        // marks are destroyed.
        for (var g = 0; g < 6; g++)
            DestroyObject(dmy_gun00 + g);
        for (var i = 0; i < 5; i++)
            DestroyObject(ef_ground_hit00 + i);
        // For 3 frames the figures stand dark on a white ground, as a flash before the explosion.
        ToDifferentDimension();
        SetBgColor(white);
        SetSkelColorTargetAll(C(0.2f, 0.2f, 0.2f));
        CreateParticle(par_explosion_light00, ef_grenade00, "ch1001/sorrel3_explosion_light", duration: F(3));
        CreateParticle(par_explosion_light00, ef_grenade01, "ch1001/sorrel3_explosion_light", duration: F(3));
        PlaySE(3008, pitch: 0.8f);
        yield return WaitFrame(3);

        PlaySE(3006);
        PlaySE(3020);
        PlaySE(3018, pitch: 0.8f);
        // The handle is kept so that the rumble can be faded out after the curtain.
        var rumble = PlaySE(11002, pitch: 0.8f);
        ToOriginalWorld();
        SetBgColor(black, black, red, red);
        FadeStart(glare, glare);
        CameraMove(V(0, 0, 3));
        // Lasts longer than the 60 frames until the next, weaker shake, so the shaking has no gap.
        CameraShake(0, 0.5f, F(170), F(1), NO_CURVE);
        Explode(ef_grenade00, ef_explosion_left00, ef_explosion_ring_left00);
        Explode(ef_grenade01, ef_explosion_right00, ef_explosion_ring_right00);
        // A faint light high above the centre. It is raised to full alpha shortly before the
        // curtain.
        Burn(ef_explosion_light_top00, dmy_center, V(0, 8, 0), 20, 0.1f);
        yield return WaitFrame(1);

        FadeStartFromCurrent(noGlare, F(10));
        yield return WaitFrame(1);

        ShowDamageTargetAll(100);
        PlaySkelAnime(attacker, "attack-unique32", startTime: F(37));
        yield return WaitFrame(40);

        SetEffectColorA(ef_explosion_light_top00, 1, F(12));
        yield return WaitFrame(8);

        // The fade takes 8 frames and so does the wait, so the explosion is removed when the
        // curtain is closed.
        FadeStartFromCurrent(curtain, F(8));
        yield return WaitFrame(8);

        // Runs over the whole block of IDs from the first grenade to the light on top, including
        // some in between that were not created, such as EFFECT + 44.
        for (var explosion = ef_grenade00; explosion <= ef_explosion_light_top00; explosion++)
            DestroyObject(explosion);
        // The rings lie outside that block: two for each grenade, EFFECT + 75 to EFFECT + 78.
        for (var ring = ef_explosion_ring_left00; ring < ef_explosion_ring_right00 + 2; ring++)
            DestroyObject(ring);
        DestroyObject(ef_last_gun_flash00);
        DestroyObject(ef_last_gun_flash01);
        yield return WaitFrame(2);

        SetVolumeSEFade(rumble, 0, F(30));
        CameraShake(0, 0.25f, F(40), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique36");
        CreateParticle(par_last_smoke00, dmy_center, "ch1001/sorrel3_last_smoke", V(-2, 2, 0));
        CreateParticle(par_last_smoke01, dmy_center, "ch1001/sorrel3_last_smoke", V(2, 2, 0));
        yield return WaitFrame(2);

        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(20);

        PlaySE(3001, pitch: 3);
        yield return WaitFrame(30);

        // Turns back the tilt of -20 degrees and the moves of the camera made since the throw.
        CameraRotateReset(F(40), Down30);
        CameraMoveInitializePos(F(40), Down30);
        PlaySERepeat(6006, 3, F(6), 0.7f, 2);
        SetSkelPlaySpeed(attacker, 2);
        ReturnBlowTargetAll();
        // Takes away the dark colour given to the targets for the flash.
        SetSkelColorTargetAll(white, F(20));
        SetMapColor(white, F(40), Down30);
        yield return WaitFrame(20);

        PlaySERepeat(6006, 3, F(6), 0.7f, 2);
        PlaySkelAnime(attacker, "base-idling-attack", startTime: F(22), speed: 2);
        ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
        // A turn for 2 frames; the scale is set back to the default right after it.
        ScaleMul(attacker, V(-1, 1, 1));
        yield return WaitFrame(2);

        ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
        yield return WaitFrame(40);

        End();
    }

    /// <summary>
    /// Starts its routines and returns at once, so the caller has to wait for them. The pattern is
    /// passed on to PlayGroundHitEffect and decides where the bullets land.
    /// </summary>
    void Volley(int pattern, params (int Gun, Vector3 Place, float Angle)[] shots)
    {
        CameraShake(0, 0.04f, F(18), F(1), NO_CURVE);
        foreach (var (gun, place, angle) in shots)
            StartSubCoroutine(Fire(gun, place, angle, 30, 2));
        StartSubCoroutine(PlayGroundHitEffect(pattern));
        ShowDamageTargetAll(6, isRandom: true);
        PlaySERepeat(3027, 3, F(5), 0.7f);
    }

    /// <summary>
    /// One round through Poses takes 30 frames, as the waits alternate between 1 and 2. Each pose
    /// is a still picture, and the flicker comes from changing motion, place and facing together.
    /// </summary>
    IEnumerator PlayGunAction(int rounds)
    {
        for (var round = 0; round < rounds; round++)
            foreach (var (motion, frame, isTurned, x, z, wait) in Poses)
            {
                PlaySkelAnime(attacker, motion, startTime: F(frame), speed: 0);
                // ScaleMul multiplies the present scale, so without this reset a turned pose after
                // another turned one would face forward again.
                ScaleAbs(attacker, SKEL_DEFAULT_SCALE);
                if (isTurned)
                    ScaleMul(attacker, V(-1, 1, 1));
                MoveToRelativePos(attacker, dmy_center, V(x, 0, z));
                yield return WaitFrame(wait);
            }
    }

    /// <summary>All guns fire in turn, each from another side.</summary>
    IEnumerator PlayGunEffect(int shots)
    {
        for (var n = 0; n < shots; n++)
        {
            // Steps of 140 degrees put consecutive shots on different sides: 32, 172, 312, 452 and
            // so on. The directions repeat after 18 shots.
            var angle = 140 * n + 32;
            // SinCos returns the sine first, so z gets the sine and x the cosine.
            var (z, x) = MathF.SinCos(angle * MathF.PI / 180);
            StartSubCoroutine(Fire(n % 6, V(x, 1, 0.8f * z), angle, 40, 1));
            // Waits 1, 2 and 4 frames in turn. A gun comes round again after 6 shots, which is 14
            // frames, and Fire with one blink takes 11, so no gun is asked to fire while it is
            // still firing.
            yield return WaitFrame(1 << (n % 3));
        }
    }

    /// <summary>One shot: a flash, and lines that blink one after another.</summary>
    IEnumerator Fire(int gun, Vector3 place, float angle, float spread, int blinks)
    {
        var (flash, line) = (ef_gun_flash00 + gun, ef_gun_line00 + 5 * gun);
        // Makes the lines wider or narrower by direction: 1 at 0 and 180 degrees, 0.5 at 90, 1.5
        // at 270. The angle may exceed 360 but must not be below -90, because % keeps the sign of
        // a negative number in C#.
        var height = MathF.Abs(((angle + 90) % 360 - 180) / 180) + 0.5f;
        MoveToRelativePos(dmy_gun00 + gun, attacker, place, isDefaultPos: true);
        for (var k = 0; k < Lines.Length; k++)
        {
            // Spread is a factor: with a spread of 30 the five lines lie at 0, -30, 30, -15 and 15
            // degrees from the shot.
            RotateAbs(line + k, V(0, 0, angle + spread * Lines[k].Spread));
            ScaleAbs(line + k, V(1.5f, height * Lines[k].Width, 1));
        }
        RotateAbs(flash, V(0, 0, angle));
        SetEffectColorA(flash, 1);
        // The lines start at frames 0, 1, 3, 3 and 5, each as a routine of its own, so their
        // blinks overlap.
        StartSubCoroutine(PlayGunlineBlink(line, blinks));
        yield return WaitFrame(1);

        StartSubCoroutine(PlayGunlineBlink(line + 1, blinks));
        yield return WaitFrame(2);

        StartSubCoroutine(PlayGunlineBlink(line + 2, blinks));
        StartSubCoroutine(PlayGunlineBlink(line + 3, blinks));
        yield return WaitFrame(2);

        StartSubCoroutine(PlayGunlineBlink(line + 4, blinks));
        // The last line has just started and blinks for 6 frames each time, so the flash goes out
        // together with it.
        yield return WaitFrame(6 * blinks);

        SetEffectColorA(flash, 0);
    }

    /// <summary>
    /// One blink is 2 frames on and 4 off. The line is left dark, ready for the next shot.
    /// </summary>
    IEnumerator PlayGunlineBlink(ObjectListID line, int times)
    {
        for (var i = 0; i < times; i++)
        {
            SetEffectColorA(line, 1);
            yield return WaitFrame(2);
            SetEffectColorA(line, 0);
            yield return WaitFrame(4);
        }
    }

    /// <summary>
    /// Shows damage at frames 0, 30 and 60 of the barrage.
    /// </summary>
    IEnumerator ShowDamageGunAction()
    {
        for (var i = 0; i < 3; i++)
        {
            ShowDamageTargetAll(12, isRandom: true);
            yield return WaitFrame(30);
        }
    }

    /// <summary>Bullets strike the ground: near the shooter in volleys, all around him in the fourth pattern.</summary>
    IEnumerator PlayGroundHitEffect(int pattern)
    {
        // The barrage pattern takes 30 hits with waits of 2 and 4 frames, 90 in all; a volley
        // takes 8 with waits of 1 and 2, which is 12.
        for (var n = 0; n < (pattern == 4 ? 30 : 8); n++)
        {
            // Alternates between right and left of the centre.
            var side = n % 2 == 0 ? 1 : -1;
            var (far, aside) = (Random.Shared.NextSingle(), Random.Shared.NextSingle());
            // Cycles through the five marks and carries on where the previous pattern stopped:
            // pattern 1 runs from 0 to end on 2, pattern 2 begins at 3. In the last case the
            // square root spreads the hits evenly over a circle of radius 3.5; without it they
            // would crowd in the middle.
            StartSubCoroutine(HitGround((n + 3 * pattern + 2) % 5, pattern switch
            {
                1 => V(side * (2 * far + 1), 0, 2 * aside - 1),
                2 => V(side * (2 * far + 1), 0, 2 * aside - 1 + side * 0.5f),
                3 => V(side * (2.5f * far + 0.5f), 0, -side * (2.5f * aside + 0.5f)),
                _ => 3.5f * MathF.Sqrt(far) * V(MathF.Cos(aside * MathF.Tau), 0, MathF.Sin(aside * MathF.Tau)),
            }));
            yield return WaitFrame((n % 2 + 1) * (pattern == 4 ? 2 : 1));
        }
    }

    /// <summary>
    /// Shows mark i at the place, then fades it. The index also picks the extras: 1 and 4 get a
    /// burst above the ground, 0 and 3 get smoke, and 2 gets neither.
    /// </summary>
    IEnumerator HitGround(int i, Vector3 place)
    {
        MoveToRelativePos(ef_ground_hit00 + i, dmy_center, place);
        SetEffectColorA(ef_ground_hit00 + i, 1);
        if (i % 3 == 1)
        {
            CreateEffect(ef_hit00 + i, dmy_center, "E012_0005", place + V(0, 1, 0), V(0, 0, 360 * Random.Shared.NextSingle()), S(0.3f + 0.3f * Random.Shared.NextSingle()),
                duration: 10, startTime: F(10), speed: 5, isBillboard: true);
            SetEffectZOffset(ef_hit00 + i, 0.1f);
            SetEffectSortingOrder(ef_hit00 + i, 1);
        }
        // The smoke comes a frame after the mark has been moved, and is created at the mark.
        yield return WaitFrame(1);

        if (i % 3 == 0)
            CreateParticle(par_ground_smoke00 + i, ef_ground_hit00 + i, "ch1001/sorrel3_ground_smoke", duration: F(18));
        yield return WaitFrame(1);

        SetEffectColorA(ef_ground_hit00 + i, 0, F(8));
    }

    /// <summary>Fire, light and dark rings where a grenade is. The places for one explosion follow each other.</summary>
    void Explode(ObjectListID grenade, ObjectListID fire, ObjectListID ring)
    {
        // Uses fire to fire + 5 and ring to ring + 1, so the caller has to keep those IDs free.
        // The three flames differ in place and speed, so they don't burn in step.
        Blaze(fire, V(0, 0.9f, 0), 0.07f);
        Blaze(fire + 1, V(1.1f, 0.3f, 0), 0.05f);
        Blaze(fire + 2, V(-0.5f, -1.4f, 0), 0.06f);
        CreateEffect(fire + 3, grenade, "E001_0009", scale: V(5, 3, 5), startColor: C(1, 1, 1, 0.2f), speed: 0.5f, loop: true, isBillboard: true);
        SetEffectZOffset(fire + 3, BehindFigures);
        SetEffectSortingOrder(fire + 3, 1);
        Burn(fire + 4, grenade, V(0, 0, 0), 5, 0.2f);
        Burn(fire + 5, grenade, V(0, 0, 0), 3, 1);
        OpenRing(ring, 0.2f);
        OpenRing(ring + 1, 0.5f);
        // One ring keeps growing slowly, from 1.2 to 1.44 in 130 frames; the other bursts open to
        // 3.6 in 12 frames and fades as it does.
        ScaleMul(ring, S(1.2f), F(130));
        ScaleMul(ring + 1, S(3), F(12));
        SetEffectColorA(ring + 1, 0, F(12));

        // The local functions take the grenade from the enclosing method, so all these effects are
        // placed from it.
        void Blaze(ObjectListID flame, Vector3 place, float speed)
        {
            CreateEffect(flame, grenade, "E001_0014", place, scale: S(3), startTime: F(40), speed: speed, isBillboard: true);
            SetEffectZOffset(flame, BehindFigures);
            SetEffectSortingOrder(flame, 1);
        }

        void OpenRing(ObjectListID dark, float alpha)
        {
            CreateEffect(dark, grenade, "E013_0001", scale: S(1.2f), startColor: C(0, 1, 1, alpha), startTime: F(20), speed: 0, isBillboard: true);
            // Subtracts its colour from the picture: green and blue are taken away and red is
            // left. The higher sorting order puts the ring over the flames, which have 1.
            ChangeEffectBlendType(dark, BlendType.SUB);
            SetEffectZOffset(dark, BehindFigures);
            SetEffectSortingOrder(dark, 2);
        }
    }

    /// <summary>
    /// Holds a light still at frame 12 behind the figures. Action uses it for the light on top, and
    /// Explode for a wide faint light and a small bright one at the grenade.
    /// </summary>
    void Burn(ObjectListID light, ObjectListID at, Vector3 place, float size, float alpha)
    {
        CreateEffect(light, at, "E021_0008_red", place, scale: S(size), startColor: C(1, 1, 1, alpha), startTime: F(12), speed: 0, loop: true, isBillboard: true);
        SetEffectZOffset(light, BehindFigures);
        SetEffectSortingOrder(light, 1);
    }
}
