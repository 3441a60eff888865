/*
 * Stages one attack that is spread over two runs. Action lays the anchors, waits for the preloaded
 * effects and plays one branch: Throw while isPreparing is set, otherwise Fall. Fall covers the
 * screen, hands over to BreakClouds and StrikeGround for the descent, then restores the field and
 * shows the damage. The scenes share anchors and object ids, and each one starts from the covered
 * screen the last one left, so their order is fixed.
 */
namespace Productions;

/// <summary>He throws his lance up, and it hurts his back. A turn later the lance is on its way down.</summary>
public class ch6013_command4 : CommandProduction
{
    readonly ObjectListID ef_charge_0 = EFFECT, ef_spear_0 = EFFECT + 1, ef_beam_0 = EFFECT + 2, ef_beam_impact_0 = EFFECT + 4, ef_beam_vortex_0 = EFFECT + 5,
        ef_cloud_impact_0 = EFFECT + 10, ef_ground_0 = EFFECT + 11, ef_explosion_0 = EFFECT + 13, par_cloud_0 = PARTICLE, par_space_0 = PARTICLE + 1,
        par_smoke_0 = PARTICLE + 2, par_rock_0 = PARTICLE + 3, par_after_effect_0 = PARTICLE + 4, oth_target_center = OTHER + 1, oth_enemy_group = OTHER + 2,
        oth_throw_center = OTHER + 3, oth_spear_fall_center = OTHER + 4;

    protected override void Preparation_Se() => LoadSE(1004, 1010, 2020, 3007, 3019, 6003, 6008, 7007, 7010, 7021, 9002);

    protected override IEnumerator Action()
    {
        // Loading starts here but is awaited only after the anchors are set, so the two overlap.
        // No effect is created before that yield.
        var load = Preload("E022_0003", "E092_0002", "E014_0002", "E005_0002", "E013_0004", "E013_0005", "E051_0024", "E002_0010");
        PutAnchorAmongTargets(oth_target_center);
        // A second anchor among the targets, because this one becomes their parent and goes away
        // with them in BreakClouds, while oth_target_center stays as the fixed point for camera
        // and effects.
        PutAnchorAmongTargets(oth_enemy_group);
        PutAnchor(oth_throw_center, attacker, V(-0.3f, 1.2f, 0));
        PutAnchor(oth_spear_fall_center, oth_target_center, V(0, 45, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 7, F(24), Down30);
        yield return WaitFrame(12);

        yield return StartSubCoroutine(isPreparing ? Throw() : Fall());
        yield return Finish();
    }

    IEnumerator Throw()
    {
        CameraSetRotatePivot(V(20, 0, 0), F(40), UpToDown);
        PlaySkelAnime(attacker, "attack-unique20", speed: 0.3f, mixDuration: F(10));
        PlaySE(7007);
        CreateEffect(ef_charge_0, oth_throw_center, "E022_0003", scale: S(0.7f), isBillboard: true);
        Dye(ef_charge_0);
        yield return WaitFrame(70);

        PlaySE(2020);
        PlaySkelAnime(attacker, "attack-unique21", startTime: F(20), speed: 2, mixDuration: F(5));
        CameraMovePivotAndCamera(V(-1, 1.5f, 0), F(8), Down30);
        CameraSetDistance(9, F(8), Down30);
        yield return WaitFrame(5);

        PlaySE(6008);
        PlaySE(1010);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        // The angles follow the flight: 4 aside for 10 up is about 22 degrees off the vertical, so
        // the beam is turned by 22 and the spear by 22 - 90 = -68.
        CreateEffect(ef_spear_0, oth_throw_center, "E092_0002", rotDeg: V(0, 0, -68), scale: V(0.7f, 0.4f, 0.4f), loop: true);
        Move(ef_spear_0, V(-4, 10, 0), F(12));
        CreateEffect(ef_beam_0, oth_throw_center, "E014_0002", rotDeg: V(0, 0, 22), scale: V(0.3f, 2, 0.3f), startTime: F(5));
        // Height and depth keep their values and only the width goes to 0, so the beam thins out
        // to a line instead of sinking.
        ScaleAbs(ef_beam_0, V(0, 2, 0.3f), F(30), Down50);
        CreateEffect(ef_beam_impact_0, oth_throw_center, "E013_0004", rotDeg: V(0, 0, 22), scale: S(0.4f), startTime: F(5), speed: 2);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(20), UpToDown);
        CameraSetDistance(5, F(20), UpToDown);
        PlaySkelAnime(attacker, "emo-pain", loop: true, mixDuration: F(10));
        yield return WaitFrame(50);
    }

    IEnumerator Fall()
    {
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(10));
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(0, 12, 0), F(40), Up30);
        CameraSetRotatePivot(V(10, 0, 0), F(40), UpToDown);
        yield return WaitFrame(18);

        // The curtain is shut after 12 frames and the wait is 15, so BreakClouds can change the
        // whole scene unseen.
        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(15);

        yield return BreakClouds();

        yield return StrikeGround();

        // The glare of StrikeGround still fills the screen and hides the change back.
        // ToDifferentDimension and SetParentTargetAll from BreakClouds are undone here, the later
        // one first. The dark colour is set now so that the targets already wear it when the light
        // fades.
        DeleteAllEffects();
        ToOriginalWorld(oth_enemy_group);
        RemoveParentTargetAll();
        LookAt(oth_target_center, 45, 9);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        yield return WaitFrame(0);

        PlaySE(1004);
        FadeStartFromCurrent(noGlare, F(20));
        CreateParticle(par_after_effect_0, oth_target_center, "ch6013/ch6013_4_after_effect");
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        yield return WaitFrame(10);

        ShowDamageTargetAll(100);
        yield return WaitFrame(60);
    }

    /// <summary>Seen from below: something comes through the clouds.</summary>
    IEnumerator BreakClouds()
    {
        // Parented first, so that the one call on the group takes the targets along. Fall has to
        // undo both steps.
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(oth_enemy_group);
        PaintSky(0);
        // The camera looks almost straight up from a pivot 25 above the targets, so the clouds at
        // 45 hang 20 over that pivot.
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 25, 0));
        CameraSetRotatePivot(V(-85, 0, 0));
        CameraSetDistance(12);
        CreateParticle(par_cloud_0, oth_spear_fall_center, "ch6013/ch6013_4_cloud", rotDeg: V(0, 0, 180));
        CreateParticle(par_space_0, oth_spear_fall_center, "ch6013/ch6013_4_space", V(0, 10, 0));
        FadeStartFromCurrent(clear, F(12));
        SetVolumeSEFade(PlaySE(9002, 0.4f), 1, F(30));
        yield return WaitFrame(24);

        PlaySE(7010);
        PlaySE(6008, pitch: 0.8f);
        CameraShake(0, 0.2f, F(50), F(1), ShakeLimitedUpToDown);
        CreateEffect(ef_beam_0, oth_spear_fall_center, "E014_0002", rotDeg: V(180, 0, 0), scale: V(1, 4, 1), startTime: F(5));
        CreateEffect(ef_cloud_impact_0, oth_spear_fall_center, "E013_0005", scale: S(2.5f), startTime: F(10), speed: 2);
        CreateEffect(ef_beam_vortex_0, oth_spear_fall_center, "E005_0002", V(0, -8, 0), scale: S(2), startTime: F(30), speed: 2);
        Dye(ef_beam_vortex_0);
        ScaleAbs(par_cloud_0, S(1.3f), F(50), Down50);
        // It starts at 45 + 10 = 55 above the targets and drops by 34 to 21, which takes it past
        // the camera's pivot at 25.
        CreateEffect(ef_spear_0, oth_spear_fall_center, "E092_0002", V(0, 10, 0), V(0, 0, 90), V(2, 1.5f, 1.5f), loop: true);
        Move(ef_spear_0, V(0, -34, 0), F(40), Up30);
        yield return WaitFrame(40);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);
    }

    IEnumerator StrikeGround()
    {
        // The curtain is closed at this point. The spear and beam from the clouds have to go
        // before their ids are used again below.
        DeleteAllEffects();
        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", rotDeg: V(0, -15, 0), scale: S(1.6f), startColor: gray, speed: 0);
        SetEffectSortingOrder(ef_ground_0, -810);
        PaintSky(0.6f);
        LookAt(oth_target_center, 25, 7);
        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(8);

        // PlaySE hands back the sound, so its volume can climb from 0.3 to 1 over 60 frames. The
        // spear strikes after 34 + 8 = 42 of them, while it is still swelling.
        SetVolumeSEFade(PlaySE(6003, 0.3f), 1, F(60));
        CameraSetRotatePivot(V(12, 0, 0), F(30), UpToDown);
        CameraSetDistance(13, F(30), UpToDown);
        CameraMovePivotAndCamera(V(0, 2, 0), F(30), UpToDown);
        yield return WaitFrame(34);

        // From (4, 26) the move by (-4, -25) ends at (0, 1), just above the center. 4 across for
        // 25 down is about 9 degrees, hence -9 for the beam and 90 - 9 = 81 for the spear.
        CreateEffect(ef_spear_0, oth_target_center, "E092_0002", V(4, 26, 0), V(0, 0, 81), V(3, 2, 2), loop: true);
        CreateEffect(ef_beam_0, oth_target_center, "E014_0002", rotDeg: V(0, 0, -9), scale: V(0.6f, 5, 0.6f), startTime: F(5));
        DestroyChildren(ef_beam_0, "E014_0002jimen");
        Move(ef_spear_0, V(-4, -25, 0), F(8));
        yield return WaitFrame(8);

        PlaySE(1004);
        PlaySE(3007);
        CameraShake(0, 1, F(40), F(1), ShakeLimitedDown);
        BlowTargetAll();
        CreateParticle(par_smoke_0, oth_target_center, "ch6013/ch6013_4_smoke");
        yield return WaitFrame(12);

        DestroyObject(ef_spear_0);
        PlaySE(3019);
        SwellDome(ef_explosion_0, oth_target_center, 20);
        CreateParticle(par_rock_0, oth_target_center, "ch6013/ch6013_4_rock", scale: S(0.3f));
        // Grows for 60 frames, while 40 + 21 = 61 pass before the method ends, so the rocks keep
        // spreading until the glare has covered them.
        ScaleAbs(par_rock_0, S(20), F(60), Up50);
        CameraShake(0, 0.6f, F(60), F(1), ShakeLimitedUp);
        yield return WaitFrame(40);

        FadeStart(noGlare, glare, F(20));
        yield return WaitFrame(21);
    }
}
