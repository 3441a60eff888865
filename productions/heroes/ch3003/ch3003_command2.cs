/*
 * Stages a spear attack in two scenes joined by a closed curtain, then returns to the battlefield
 * for the damage. Action first carries the attacker and the targets to another dimension and
 * builds the spear over the attacker; behind the curtain it clears the effects and sets up the
 * fall on the targets. The targets hang from one group anchor throughout, so a single move can
 * carry them all. Dimension, parents, colours, shadows, blur and camera rotation are changed on
 * the way, and each must be put back before End.
 */
namespace Productions;

/// <summary>A spear out of the night sky goes through everybody and the ground below them.</summary>
public class ch3003_command2 : CommandProduction
{
    /// <summary>
    /// Two loops count upward from these ids: ef_rock_0 takes EFFECT + 10 to 12 and ef_line_0 takes
    /// EFFECT + 20 to 24, so those ranges must stay free.
    /// </summary>
    readonly ObjectListID ef_teleport_0 = EFFECT, ef_spear_0 = EFFECT + 1, ef_spear_1 = EFFECT + 2, ef_splash_0 = EFFECT + 3, ef_wind_0 = EFFECT + 4,
        ef_wind_1 = EFFECT + 5, ef_star_0 = EFFECT + 7, ef_rock_0 = EFFECT + 10, ef_line_0 = EFFECT + 20, ef_ground_0 = EFFECT + 30,
        par_splash_0 = PARTICLE, par_concentration_0 = PARTICLE + 1, par_light_0 = PARTICLE + 2, par_after_effect = PARTICLE + 3,
        oth_target_center = OTHER + 1, oth_spear_center = OTHER + 2, oth_enemy_group = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(57, 1004, 3006, 3007, 6008, 6013, 7013, 7021, 7023, 7027, 9101);

    protected override IEnumerator Action()
    {
        var load = Preload("E061_0001", "E092_0003", "E012_0017", "E005_0002", "E013_0003", "E051_0006", "E061_0002", "E051_0024", "E011_0006");
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        // The spear of the first scene is parented to this tilted anchor; the second scene moves
        // the same anchor over to the targets.
        PutAnchor(oth_spear_center, attacker, V(0, 3, 0));
        SetRotate(oth_spear_center, V(0, 0, -60));
        PutAnchor(oth_enemy_group, oth_target_center);
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(20), Down30);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique30", loop: true, mixDuration: F(5));
        CreateEffect(ef_teleport_0, attacker, "E061_0001", V(0, -0.4f, 0), V(0, 0, 90), V(0.75f, 3.5f, 1.5f), isBillboard: true);
        SetSkelColorA(attacker, 0);
        SetCharacterShasowVisible(attacker, false);
        PlaySE(7013);
        yield return WaitFrame(10);

        // The curtain closes in 3 frames and 4 are waited, so the change of dimension below
        // happens out of sight.
        FadeStart(clear, curtain, F(3));
        yield return WaitFrame(4);

        // The targets must hang from the group before it is handed to ToDifferentDimension, which
        // is given only the attacker and the group. ToOriginalWorld takes the same pair near the
        // end.
        SetParentTargetAll(oth_enemy_group);
        SetSkelColorTargetAll(C(1, 1, 1, 0));
        SetCharacterShasowVisibleTargetAll(false);
        ToDifferentDimension(attacker, oth_enemy_group);
        FadeStartFromCurrent(clear, F(5));
        yield return WaitFrame(6);

        CreateEffect(ef_teleport_0, attacker, "E061_0001", V(0, -0.4f, 0), V(0, 0, 90), V(0.75f, 3.5f, 1.5f), isBillboard: true);
        SetSkelColorA(attacker, 1);
        yield return WaitFrame(14);

        FadeFlash(curtain, F(2), F(2), F(2));
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        CameraBlur(true, 0.3f);
        yield return WaitFrame(2);

        PlaySkelAnime(attacker, "attack-unique31", loop: true);
        CreateParticle(par_splash_0, attacker, "ch3003/ch3003_2_splash", V(-0.35f, 0.6f, 0));
        CreateEffect(ef_splash_0, par_splash_0, "E012_0017", speed: 1.5f, isBillboard: true);
        PlaySE(6008, pitch: 1.5f);
        PlaySE(7021);
        PlaySE(7027, pitch: 1.25f);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique33", loop: true, mixDuration: F(20));
        CameraMovePivotAndCamera(V(0, 1, 0), F(34), Down30);
        CameraSetDistance(9, F(34), Down30);
        // Created with alpha 0 and revealed only once the 34 frames of gathering particles are
        // over.
        CreateEffect(ef_spear_0, oth_spear_center, "E092_0003", scale: S(2), startColor: blaze.WithAlpha(0), speed: 0, isParent: true);
        SetEffectGrayScale(ef_spear_0);
        CreateParticle(par_concentration_0, oth_spear_center, "ch3003/ch3003_2_concentration", rotDeg: V(0, 0, 90), scale: S(2), isParent: true);
        ScaleAbs(par_concentration_0, V(1, 0.4f, 0.4f), F(34), Up40);
        SetParticleSpeed(par_concentration_0, 2);
        yield return WaitFrame(34);

        PlaySE(7023);
        EndEmission(par_concentration_0);
        SetEffectColorA(ef_spear_0, 1, F(12));
        yield return WaitFrame(12);

        PlaySE(9101);
        // A second, paler copy of the spear swells from 2 to 3 and fades over 20 frames, which
        // reads as a pulse while the first one stays as it is.
        CreateEffect(ef_spear_1, oth_spear_center, "E092_0003", scale: S(2), startColor: blaze.WithAlpha(0.8f), speed: 0, isParent: true);
        SetEffectGrayScale(ef_spear_1);
        ScaleAbs(ef_spear_1, S(3), F(20), Down30);
        SetEffectColorA(ef_spear_1, 0, F(20));
        Move(ef_spear_1, V(0, 0.5f, 0), F(20), Down30);
        yield return WaitFrame(16);

        PlaySkelAnime(attacker, "attack-unique34", mixDuration: F(10));
        yield return WaitFrame(8);

        PlaySE(6013, pitch: 0.7f);
        CameraShake(0, 0.5f, F(50), F(2), ShakeLimitedUp);
        // The throw lasts 50 frames: 14 and 26 are waited, then the curtain closes in 10, so the
        // screen is covered just as the spear ends its flight.
        Move(ef_spear_0, V(0, -10, 0), F(50), Up100);
        CreateEffect(ef_wind_0, oth_spear_center, "E005_0002", V(0, -4, 0), scale: V(0.4f, 0.3f, 0.4f), startColor: elementColor.WithAlpha(0.5f), speed: 4, isParent: true);
        SetEffectGrayScale(ef_wind_0);
        ScaleMul(ef_wind_0, S(2), F(15));
        yield return WaitFrame(14);

        CreateEffect(ef_wind_1, ef_spear_0, "E013_0003", V(0, -2, 0), scale: V(1, 3, 1), speed: 4, loop: true, isParent: true);
        yield return WaitFrame(26);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(12);

        // Clears the first scene while the curtain is shut; the spear is then created anew under
        // the same id at its new place.
        DeleteAllEffects();
        CameraBlur(false);
        yield return WaitFrame(0);

        CreateEffect(ef_ground_0, oth_target_center, "E051_0024", scale: S(0.5f), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        // The targets were made transparent for the first scene and are shown again here, while
        // the attacker is hidden in their stead.
        SetSkelColorTargetAll(white);
        SetCharacterShasowVisibleTargetAll(true);
        SetSkelColorA(attacker, 0);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), easingCurve: NO_CURVE);
        CameraSetDistance(8, easingCurve: NO_CURVE);
        MoveToRelativePos(oth_spear_center, oth_target_center, V(0, 1.5f, 0), easingCurve: NO_CURVE);
        RotateAbs(oth_spear_center, V(0, -15, -55), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        // Starts 40 out along the anchor and invisible, so that the camera can settle before the
        // spear is seen.
        CreateEffect(ef_spear_0, oth_spear_center, "E092_0003", V(0, 40, 0), V(0, 15, 0), startColor: blaze.WithAlpha(0), speed: 0, isParent: true);
        SetEffectGrayScale(ef_spear_0);
        yield return WaitFrame(0);

        // The five lines share one starting point but differ by 15 degrees and 15 frames each,
        // from 0 to 60, so their loops do not run in step.
        for (var j = 0; j < 5; j++)
        {
            CreateEffect(ef_line_0 + j, oth_spear_center, "E061_0002", V(0, 40, 0), V(0, 15 * j, 90), V(0.01f, 1, 1), startTime: F(15 * j), loop: true,
                isParent: true);
            SetEffectZOffset(ef_line_0 + j, 5);
        }
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(12);

        CameraSetRotatePivot(V(12, 40, 0), F(40), UpToDown);
        CameraSetDistance(11, F(40), UpToDown);
        CameraMovePivotAndCamera(V(0.5f, 1.5f, 0), F(40), UpToDown);
        yield return WaitFrame(30);

        PlaySE(57);
        CreateEffect(ef_star_0, oth_spear_center, "E011_0006", V(0, 6, 0), scale: S(1.5f), isParent: true);
        yield return WaitFrame(16);

        PlaySE(6013, pitch: 0.8f);
        // From 40 the spear goes 38 and ends at 2, while the lines below go 45 and end at -5,
        // running on ahead of it.
        Move(ef_spear_0, V(0, -38, 0), F(22), Up20);
        ScaleAbs(ef_spear_0, S(3), F(22), Up10);
        SetEffectColorA(ef_spear_0, 1, F(10));
        for (var j = 0; j < 5; j++)
        {
            Move(ef_line_0 + j, V(0, -45, 0), F(22), Up20);
            ScaleAbs(ef_line_0 + j, S(2), F(22), Up10);
        }
        yield return WaitFrame(20);

        // Begun 2 frames before the 22-frame fall ends, so that the flash is up when the scene is
        // switched to silhouettes below.
        FadeFlash(glare, F(2), F(2), F(2));
        yield return WaitFrame(2);

        PlaySE(1004, pitch: 0.7f);
        PlaySE(3007, 0.7f, 0.8f);
        // One mix leans 0.3 toward curtain and the other 0.4 toward white, which gives the
        // background a gradient of the element's colour behind the black figures.
        var (above, below) = (Color.Lerp(elementColor, curtain, 0.3f), Color.Lerp(elementColor, white, 0.4f));
        SetBgColor(above, above, below, below);
        SetSkelColorTargetAll(black);
        SetEffectColor(ef_spear_0, black);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), easingCurve: NO_CURVE);
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedUp);
        BlowTargetAll();
        DestroyObject(ef_ground_0);
        for (var j = 0; j < 5; j++)
            DestroyObject(ef_line_0 + j);
        yield return WaitFrame(0);

        CameraBlur(true, 0.1f);
        // The group, with the targets under it, now hangs from the spear's anchor, so the one move
        // below drives them all down together.
        SetParent(oth_enemy_group, oth_spear_center);
        Move(oth_enemy_group, V(0, -15, 0), F(40), Up75);
        for (var k = 0; k < 3; k++)
            CreateEffect(ef_rock_0 + k, oth_target_center, "E051_0006", V(k - 1, -0.3f, 0), scale: S(1.2f), startColor: black, startTime: F(10), speed: 0.5f);
        CreateParticle(par_light_0, oth_target_center, "ch3003/ch3003_2_light", V(11, 10, 1), V(0, -5, 35));
        yield return WaitFrame(26);

        FadeStart(clear, curtain, F(10), Up30);
        yield return WaitFrame(10);

        ToOriginalWorld(attacker, oth_enemy_group);
        CameraRotateReset();
        CameraBlur(false);
        // The group's 40-frame move has had only 36 frames, 26 and 10, so the targets are let go
        // before they are sent home; otherwise it could still carry them. The default position is
        // used because they have been pushed far from their places.
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), easingCurve: NO_CURVE, isDefaultPos: true);
        SetSkelColorTargetAll(white);
        yield return WaitFrame(0);

        LookAt(oth_target_center, 45, 8);
        yield return WaitFrame(1);

        FadeStartFromCurrent(noGlare, F(12));
        PlaySE(3006, pitch: 0.8f);
        ShowDamageTargetAll(100);
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        CreateParticle(par_after_effect, oth_target_center, "ch3003/ch3003_2_after_effect");
        yield return WaitFrame(50);

        // Pairs with the BlowTargetAll of the impact, and comes after the 50 frames in which the
        // damage is shown.
        ReturnBlowTargetAll();
        CreateEffect(ef_teleport_0, attacker, "E061_0001", rotDeg: V(0, 0, 90), scale: V(0.75f, 3.5f, 1.5f), isBillboard: true);
        SetSkelColorA(attacker, 1);
        SetCharacterShasowVisible(attacker, true);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(5));
        Retreat(F(30), Down20);
        // End is called plainly and not yielded, so this wait is what gives the 30-frame retreat
        // time to play out.
        yield return WaitFrame(30);

        End();
    }
}
