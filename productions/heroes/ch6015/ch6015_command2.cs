/*
 * Lights three fires around her, draws them together over the targets and lets them burst into a
 * whirl. Action sets the anchors, lifts her up and plays LightFires, CallBack and Collect in turn.
 * The fires are children of oth_fire_rot, which first circles her and is then sent to the targets,
 * so CallBack needs what LightFires made. LightFires also takes her and the targets out of the
 * world, and Collect brings them back before the inherited LetDustSettle ends the scene.
 */
namespace Productions;

/// <summary>Three fires were lent. They come back with interest, to one point.</summary>
public class ch6015_command2 : FoxFire
{
    /// <summary>
    /// Both counts fill their rows of ids exactly: a fourth fire would take the first id of
    /// par_diffusion_0, and a fifth ring that of ef_convergence_wind_0. Ways also needs an entry
    /// for each fire.
    /// </summary>
    const int Fires = 3, Rings = 4;

    /// <summary>Where the fires go around her.</summary>
    static readonly Vector3[] Ways = [V(1.5f, 0, 0), V(-1, 0, -1), V(-1, 0, 1)];

    readonly ObjectListID ef_aura_0 = EFFECT, ef_aura_4 = EFFECT + 4, ef_aura_impact_0 = EFFECT + 6, ef_convergence_0 = EFFECT + 7,
        ef_convergence_wind_0 = EFFECT + 11, ef_flash_0 = EFFECT + 13, ef_vortex_0 = EFFECT + 14, ef_vortex_impact_0 = EFFECT + 17, ef_splash_0 = EFFECT + 20,
        ef_ground_0 = EFFECT + 23, par_fire_0 = PARTICLE, par_diffusion_0 = PARTICLE + 3, par_dust_0 = PARTICLE + 6, par_dust_wind_0 = PARTICLE + 7,
        oth_fire_rot = OTHER + 2, oth_charge_center = OTHER + 3, oth_enemy_group = OTHER + 4;

    /// <summary>
    /// 1004 and 3005 are played by LetDustSettle in the base class, not here, but still have to be
    /// loaded.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(1004, 3001, 3003, 3005, 3007, 6002, 7004, 7007, 7021, 7025, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0024", "E021_0010", "E013_0004", "E005_0002", "E005_0015", "E021_0008", "E013_0006", "E022_0007", "E022_0005", "E005_0005",
            "E012_0017");
        // This anchor is declared in FoxFire but placed here. The next two are set from it, and
        // LetDustSettle puts its dust on it.
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorOn(oth_fire_rot, attacker, V(0, 1, 0));
        PutAnchor(oth_charge_center, oth_target_center, V(0, 1.5f, 0));
        PutAnchor(oth_enemy_group, oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 6, F(28), Down30);
        yield return WaitFrame(14);

        PlaySE(7007, 0.7f);
        PlaySkelAnime(attacker, "base-alert", loop: true, speed: 0.5f, mixDuration: F(20));
        CameraSetDistance(4, F(30), Up50);
        CameraMovePivotAndCamera(V(0.25f, 1.5f, 0), F(30), Down20);
        // She rises by the same offset as the camera, which keeps her in view. The fire anchor
        // hangs on her and rises too.
        Move(attacker, V(0.25f, 1.5f, 0), F(30), Down30);
        yield return WaitFrame(30);

        yield return LightFires();

        yield return CallBack();

        yield return Collect();

        // Brings her down again from the 1.5 she was lifted above.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), Down30, isDefaultPos: true);
        yield return Finish();
    }

    IEnumerator LightFires()
    {
        PlaySE(7025);
        PlaySE(3003);
        CameraShake(0, 0.3f, F(50), F(1), ShakeLimitedDown);
        CameraSetDistance(7, F(5), Down30);
        FadeFlash(elementColor with { A = 0.5f }, F(5), F(2), F(5));
        SetParentTargetAll(oth_enemy_group);
        // Collect has to name the same two when it calls ToOriginalWorld.
        ToDifferentDimension(attacker, oth_enemy_group);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(5));
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", scale: S(0.7f), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -810);
        CreateEffect(ef_aura_0, attacker, "E021_0010", scale: S(0.6f), speed: 1.5f);
        CreateEffect(ef_aura_0 + 1, attacker, "E013_0004", scale: S(0.5f), speed: 1.5f);
        CreateEffect(ef_aura_0 + 2, attacker, "E005_0015", V(0, 0.6f, 0), scale: S(1.2f), speed: 1.5f);
        Dye(ef_aura_0, ef_aura_0 + 2);
        for (var i = 0; i < Fires; i++)
        {
            CreateParticle(par_fire_0 + i, oth_fire_rot, $"ch6015/ch6015_2_fire_{hueName}", isParent: true);
            // The fires start in the middle and move out while their anchor turns, so they travel
            // in widening spirals.
            Move(par_fire_0 + i, Ways[i], F(30), Down30);
        }
        // Three turns in 120 frames, of which 90 pass here. The other 30 are the first wait in
        // CallBack, so the fires come to rest just as they break up.
        RotateAdd(oth_fire_rot, V(0, 1080, 0), F(120), Down20);
        yield return WaitFrame(90);
    }

    /// <summary>They break up, and what they have become is called to the debtors.</summary>
    IEnumerator CallBack()
    {
        PlaySkelAnime(attacker, "base-alert", loop: true, speed: 0.5f, mixDuration: F(20));
        CameraSetDistance(4, F(30), Up50);
        yield return WaitFrame(30);

        PlaySE(3001);
        PlaySE(7004);
        CameraShake(0, 0.3f, F(50), F(1), ShakeLimitedDown);
        CameraSetDistance(9, F(5), Down30);
        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(5));
        CreateEffect(ef_aura_impact_0, attacker, "E013_0004", V(0, 0.6f, 0), V(-90, 0, 0), S(0.5f), speed: 2, isBillboard: true);
        CreateEffect(ef_aura_4, attacker, "E021_0008", V(0, 0.9f, 0), startColor: C(1, 1, 1, 0.6f), startTime: F(20), speed: 0, isBillboard: true,
            isParent: true);
        SetEffectZOffset(ef_aura_4, -1);
        Dye(ef_aura_4);
        for (var i = 0; i < Fires; i++)
        {
            CreateParticle(par_diffusion_0 + i, par_fire_0 + i, $"ch6015/ch6015_2_diffusion_{hueName}", isParent: true);
            CreateEffect(ef_splash_0 + i, par_fire_0 + i, "E012_0017", rotDeg: V(0, 0, Between(0, 360)), scale: S(0.5f), startColor: elementColor, isBillboard: true);
        }
        yield return WaitFrame(40);

        PlaySE(7031);
        CameraShake(0, 0.3f, F(95), F(1), ShakeLimitedUp);
        // Cut loose from her, so that the anchor can go to the targets on its own.
        RemoveParent(oth_fire_rot);
        MoveToRelativePos(oth_fire_rot, oth_charge_center, V(0, 0, 0), F(80), Up30);
        // Scaling the anchor also pulls its children in: a fire 1.5 away ends at 0.015, so the
        // three meet in one point.
        ScaleAbs(oth_fire_rot, S(0.01f), F(80), Up50);
        RotateAdd(oth_fire_rot, V(0, 720, 0), F(80), Up30);
        CameraMovePivotAndCameraToRelativePos(oth_charge_center, V(0, -0.5f, 0), F(30), Down30);
        CreateParticle(par_dust_0, oth_charge_center, $"ch6015/ch6015_2_dust_{hueName}");
        yield return WaitFrame(30);

        CameraSetDistance(5, F(50), Up75);
        // Held still at frame 150 of the effect. From here on only its scale and colour are
        // changed by hand.
        CreateEffect(ef_flash_0, oth_charge_center, "E022_0005", scale: S(0.01f), startTime: F(150), speed: 0, isBillboard: true);
        ScaleAbs(ef_flash_0, S(0.8f), F(50), Up50);
        CreateEffect(ef_convergence_wind_0, oth_charge_center, "E022_0007", scale: S(1.5f));
        ScaleAbs(ef_convergence_wind_0, S(0.1f), F(60), Up50);
        Dye(ef_flash_0, ef_convergence_wind_0);
        for (var i = 0; i < Rings; i++)
        {
            PlaySE(7021, 0.4f, 1 + 0.15f * i);
            CreateEffect(ef_convergence_0 + i, oth_charge_center, "E013_0006", scale: S(1.5f), startColor: elementColor.WithAlpha(0), startTime: F(10), speed: 0,
                isBillboard: true);
            // Each ring closes faster and follows sooner. They start at 0, 15, 27 and 36 and
            // shrink for 30, 25, 20 and 15 frames, so the last is shut at 51, just before the
            // waits of 42 + 10 are over.
            ScaleAbs(ef_convergence_0 + i, S(0.005f), F(30 - 5 * i), Up30);
            SetEffectColorA(ef_convergence_0 + i, 1, F(10));
            yield return WaitFrame(15 - 3 * i);
        }
        yield return WaitFrame(10);

        // The fires needed 80 frames to arrive and 30 + 52 = 82 have passed. The point is now
        // drawn out into a line that is gone after 12 frames, and the other 6 of the wait stay
        // empty.
        ScaleAbs(ef_flash_0, V(20, 0.025f, 0.01f), F(10), Down30);
        SetEffectColorA(ef_flash_0, 0, F(12));
        yield return WaitFrame(18);
    }

    /// <summary>A line of light, silence, and a whirl of fire as high as the sky.</summary>
    IEnumerator Collect()
    {
        PlaySE(3007);
        PlaySE(6002);
        SetVolumeSEFade(PlaySE(3003), 0, F(120));
        FadeFlash(elementColor with { A = 0.5f }, F(2), F(2), F(8));
        CameraSetDistance(10, F(5));
        CameraSetRotatePivot(V(15, 0, 0), F(5));
        CameraShake(0.05f, 0.2f, F(90), F(2), NO_CURVE);
        // Frees the id, which LetDustSettle gets again at the end for its own dust.
        DestroyObject(par_dust_0);
        BlowTargetAll();
        ShowDamageTargetAll(50);
        for (var i = 0; i < Fires; i++)
        {
            // The whirls are turned by 0, 120 and 240 degrees, sized 1.5, 2.5 and 3.5, and begin
            // 0, 20 and 40 frames in, so they stand inside each other without moving alike.
            CreateEffect(ef_vortex_0 + i, oth_target_center, "E005_0005", rotDeg: V(0, 120 * i, 0), scale: S(1.5f + i), startTime: F(20 * i), loop: true);
            CreateEffect(ef_vortex_impact_0 + i, oth_target_center, "E013_0004", scale: V(0.7f, 1, 0.7f), startTime: F(20 * i), speed: 3, loop: true);
            Dye(ef_vortex_0 + i);
            CreateParticle(par_fire_0 + i, oth_target_center, $"ch6015/ch6015_2_fire_{hueName}", V(0.8f * i - 0.8f, 0.3f, 0), scale: S(1.5f));
        }
        CreateParticle(par_dust_wind_0, oth_target_center, $"ch6015/ch6015_2_dust_wind_{hueName}");
        yield return WaitFrame(70);

        // The glare is full after 20 frames and the wait is 21, so the clearing and the return to
        // the field happen behind it. LetDustSettle fades it out again, so it must still be up
        // when that is called.
        FadeStart(noGlare, glare, F(20));
        yield return WaitFrame(21);

        DeleteAllEffects();
        yield return WaitFrame(0);

        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        LookAt(oth_target_center, 45, 9);
        CameraMovePivotAndCamera(V(0.7f, 0.4f, 0));
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        yield return LetDustSettle(par_dust_0);
    }
}
