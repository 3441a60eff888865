/*
 * Plays one attack as a coroutine in three scenes: the targets are caged in lightning and lifted
 * away, meet a huge figure in another place that burns them with a beam, and reappear in the
 * normal scene for the damage. The targets, and the cage around them, hang on oth_enemy_group,
 * which is moved and scaled as a whole, while oth_target_center keeps the spot to which it
 * returns. Action leads and calls OpenEye and Charge, which only start things and return at once.
 * Beam and TargetErase run beside it as sub-coroutines, and their effects have to be done before
 * Action deletes them.
 */
using Game.Framework;

namespace Productions;

/// <summary>A night in the cage. Up there waits an owl as large as a town, and she has a lantern, too.</summary>
public class ch5007_command2 : CommandProduction
{
    /// <summary>
    /// Several ids open a series: four from ef_thunder_0, ef_wind_impact_0 and ef_beam_impact_0,
    /// two from ef_charge_0. The last has no room to grow, since ef_charge_core_0 follows directly
    /// after its second id.
    /// </summary>
    readonly ObjectListID ef_thunder_cage_0 = EFFECT + 1, ef_impact_0 = EFFECT + 2, ef_vasa_0 = EFFECT + 5, ef_thunder_0 = EFFECT + 10,
        ef_wind_impact_0 = EFFECT + 15, ef_charge_0 = EFFECT + 25, ef_charge_core_0 = EFFECT + 27, ef_charge_core_1 = EFFECT + 28, ef_beam_0 = EFFECT + 29,
        ef_eye_0 = EFFECT + 30, ef_eye_1 = EFFECT + 31, ef_beam_impact_0 = EFFECT + 40, ef_erase_0 = EFFECT + 50, par_charge_0 = PARTICLE + 1,
        par_wind_0 = PARTICLE + 2, par_aura_0 = PARTICLE + 3, par_after_effect_0 = PARTICLE + 4, oth_target_center = OTHER + 1,
        oth_enemy_group = OTHER + 2, oth_thunder_rot_0 = OTHER + 3, oth_charge_center = OTHER + 9;

    protected override void Preparation_Se() => LoadSE(1004, 3015, 5001, 5003, 5015, 6001, 7013, 7022, 7023, 7031, 9038, 9080);

    protected override IEnumerator Action()
    {
        var load = Preload("E006_0004", "E006_0006", "E013_0005", "E091_0003", "E005_0015", "E013_0004", "E021_0005", "E022_0006", "E021_0009", "E014_0012",
            "E021_0008");
        PutAnchorAmongTargets(oth_target_center);
        // A second anchor on the same spot: this one travels with the targets, the first stays and
        // marks the way back.
        PutAnchor(oth_enemy_group, oth_target_center);
        for (var k = 0; k < 4; k++)
        {
            PutAnchorOn(oth_thunder_rot_0 + k, oth_enemy_group, V(0, 0.5f, 0), "oth_thunder_rot");
            // Gives 45, 135, 225 and 315 degrees. A bolt set 1.5 above such an anchor thus lands
            // on a diagonal, about 1.06 to the side and 1.06 above or below the middle, and the
            // four frame the cage.
            RotateAbs(oth_thunder_rot_0 + k, V(0, 0, 45 + 90 * k));
        }
        CreateEmptyObject(oth_charge_center, "oth_charge_center");
        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySE(7022);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(5));
        CreateParticle(par_aura_0, attacker, "ch5007/ch5007_2_aura", V(0, 0, 0.1f), V(25, 0, 0));
        yield return WaitFrame(30);

        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 0.5f, 0), F(20), Down50);
        CameraSetDistance(10, F(20), Down50);
        yield return WaitFrame(20);

        PlaySE(5001);
        // The handle is kept because the crackling goes on through the scenes until it is faded
        // out behind the glare.
        var crackling = PlaySE(5003, 0.6f);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        for (var k = 0; k < 4; k++)
        {
            CreateEffect(ef_thunder_0 + k, oth_thunder_rot_0 + k, "E006_0004", V(0, 1.5f, 0), scale: S(0.8f), isParent: true);
            Dye(ef_thunder_0 + k);
        }
        CreateEffect(ef_thunder_cage_0, oth_enemy_group, "E006_0006", V(0, 0.5f, 0), scale: S(2.2f), startColor: C(1, 1, 1, 0.6f), speed: 2, loop: true,
            isBillboard: true, isParent: true);
        Dye(ef_thunder_cage_0);
        SetEffectSortingOrder(ef_thunder_cage_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_thunder_cage_0, -5);
        BlowTargetAll();
        CreateEffect(ef_impact_0, ef_thunder_cage_0, "E013_0005", rotDeg: V(90, 0, 0), startTime: F(10), isBillboard: true);
        SetEffectSortingOrder(ef_impact_0, 2);
        SetEffectZOffset(ef_impact_0, 3);
        // From here on the targets follow the group; the lift, the change of place and the scaling
        // below rely on it.
        SetParentTargetAll(oth_enemy_group);
        yield return WaitFrame(40);

        PlaySE(7023);
        CameraMovePivotAndCamera(V(0, 15, 0), F(80), Up50);
        // Camera and group rise together for 80 frames, but the curtain starts at 45 and is shut
        // at 60, so the end of the climb is never seen.
        Move(oth_enemy_group, V(0, 15, 0), F(80), Up50);
        yield return WaitFrame(45);

        FadeStart(clear, curtain, F(15));
        yield return WaitFrame(16);

        EndEmission(par_aura_0);
        ToDifferentDimension(oth_enemy_group);
        PaintSky(0.2f);
        // The figure is placed from the group, and then the group, the charge point and the camera
        // are placed from the figure. It must therefore exist before the next lines. It starts
        // dark and with alpha 0, and is faded in after the curtain has opened.
        CreateEffect(ef_vasa_0, oth_enemy_group, "E091_0003", V(15, -12, 15), scale: S(4), startColor: C(0.12f, 0.1f, 0.16f, 0), speed: 0, isBillboard: true);
        MoveToRelativePos(oth_enemy_group, ef_vasa_0, V(-11.8f, 3.4f, -1));
        ScaleAbs(oth_enemy_group, S(2.4f));
        // The point (-8, 6, 0) on the figure is the source of charge and beam; the gusts and the
        // camera below use the same numbers and have to change with it.
        MoveToRelativePos(oth_charge_center, ef_vasa_0, V(-8, 6, 0));
        CameraMovePivotAndCameraToRelativePos(ef_vasa_0, V(-8, 8, 0));
        CameraSetDistance(8);
        yield return WaitFrame(2);

        PlaySE(9038);
        FadeStartFromCurrent(clear, F(15));
        SetEffectColorA(ef_vasa_0, 1, F(30));
        OpenEye(ef_eye_0, V(-7.75f, 8.95f, -0.1f));
        OpenEye(ef_eye_1, V(-8.3f, 8.95f, -0.1f));
        yield return WaitFrame(36);

        PlaySE(6001);
        DestroyObject(ef_eye_0);
        DestroyObject(ef_eye_1);
        PaintSky(0.8f);
        // Until now the figure was a dark shape; white gives it its own colours.
        SetEffectColor(ef_vasa_0, white, F(10));
        CameraMovePivotAndCameraToRelativePos(ef_vasa_0, V(-8, 6, 0), F(10), Down30);
        CameraSetDistance(22, F(10), Down30);
        CameraShake(0, 0.5f, F(60), F(1), ShakeLimitedDown);
        // Four gusts, 12 frames apart, fill 48 frames, while the camera has already drawn back
        // after 10.
        for (var i = 0; i < 4; i++)
        {
            CreateEffect(ef_wind_impact_0 + i, ef_vasa_0, "E005_0015", V(-8, 6, 0), scale: S(2), startColor: C(1, 1, 1, 0.4f), isBillboard: true,
                isParent: true);
            DestroyChildren(ef_wind_impact_0 + i, "null3", "null4");
            Dye(ef_wind_impact_0 + i);
            yield return WaitFrame(12);
        }

        PlaySE(7031);
        CameraSetDistance(12, F(75), Up75);
        CameraShake(0, 0.5f, F(80), F(1), ShakeLimitedUpToDown);
        Charge();
        // The cores in Charge grow for 70 frames, so they reach full size just before the beam
        // breaks out.
        yield return WaitFrame(75);

        PlaySE(3015);
        PlaySE(9080);
        CreateParticle(par_wind_0, oth_charge_center, "ch5007/ch5007_2_wind", V(-20, 5, -25), V(0, -35, -10));
        CameraShake(0, 0.5f, F(100), F(1), ShakeLimitedUpToDown);
        CameraMovePivotAndCamera(V(-7, 0, 0), F(10), Down30);
        CameraSetDistance(30, F(10), Down30);
        // Runs beside Action and lasts 4 * 15 = 60 frames. Action deletes the effects 30 + 25 + 16
        // = 71 frames from here, so the beam's last impact is created well before that.
        StartSubCoroutine(Beam());
        MoveToRelativePos(oth_enemy_group, oth_charge_center, V(-8, -1.9f, -1), F(10), Down30);
        ScaleAbs(oth_enemy_group, S(4.5f), F(10), Down30);
        SetEffectColorA(ef_thunder_cage_0, 0, F(30));
        SetSkelColorTargetAll(black, F(30));
        yield return WaitFrame(30);

        CameraMovePivotAndCamera(V(-5, 0, 0), F(60), Up30);
        CameraSetDistance(40, F(60), Up30);
        // Starts a target every 2 frames, each fading for 10. With five targets the last is gone
        // after 18 frames, before the glare begins to close at 25.
        StartSubCoroutine(TargetErase());
        yield return WaitFrame(25);

        // The glare is complete after 14 of the 16 frames; it hides the removal of the effects and
        // the way back.
        FadeStart(noGlare, glare, F(14), Up30);
        yield return WaitFrame(16);

        SetVolumeSEFade(crackling, 0, F(5));
        DeleteAllEffects();
        ToOriginalWorld(oth_enemy_group);
        // Scale and place are put right while the targets are still children of the group. After
        // RemoveParentTargetAll these calls would no longer reach them, and they would stay out of
        // place.
        ScaleAbs(oth_enemy_group, S(1));
        MoveToRelativePos(oth_enemy_group, oth_target_center, V(0, 0, 0));
        RemoveParentTargetAll();
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0));
        CameraSetDistance(8);
        CameraRotateReset();
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(10);

        PlaySE(1004);
        PlaySE(5015);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CreateParticle(par_after_effect_0, oth_target_center, "ch5007/ch5007_2_after_effect");
        ShowDamageTargetAll(100);
        yield return WaitFrame(44);

        yield return Finish();
    }

    /// <summary>
    /// With speed 0 the effect stands still at its frame 10, so the eye opens through its alpha
    /// alone, within 30 of the 36 frames for which Action waits.
    /// </summary>
    void OpenEye(ObjectListID eye, Vector3 place)
    {
        CreateEffect(eye, ef_vasa_0, "E021_0008", place, scale: S(0.3f), startColor: C(1, 0.8f, 0.4f, 0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectColorA(eye, 0.8f, F(30));
    }

    /// <summary>The lantern fills with light.</summary>
    void Charge()
    {
        for (var k = 0; k < 2; k++)
        {
            // The same effect twice, the second turned by 90 degrees, so that the two cross and
            // give the charge some depth.
            CreateEffect(ef_charge_0 + k, oth_charge_center, "E022_0006", rotDeg: V(0, 90 * k, 0), scale: S(4), startTime: F(10), speed: 0.8f);
            SetEffectSortingOrder(ef_charge_0 + k, 1);
        }
        Grow(ef_charge_core_0, 3);
        Grow(ef_charge_core_1, 2);
        // The larger core takes the dye and the smaller one in its middle is left grey, which
        // makes a pale heart in a coloured ball.
        Dye(ef_charge_0, ef_charge_0 + 1, ef_charge_core_0);
        SetEffectGrayScale(ef_charge_core_1);
        CreateParticle(par_charge_0, oth_charge_center, "ch5007/ch5007_2_charge");

        void Grow(ObjectListID core, float size)
        {
            CreateEffect(core, oth_charge_center, "E021_0009", scale: S(0.1f), speed: 0.1f, isBillboard: true, isParent: true);
            ScaleAbs(core, S(size), F(70));
            // A full turn would take 200 frames, but the effects are deleted about 146 after the
            // charge begins, so the core is still turning when it goes.
            RotateAdd(core, V(0, 0, 360), F(200));
            SetEffectSortingOrder(core, 2);
        }
    }

    IEnumerator Beam()
    {
        // The beam is a still picture, stretched 30 long and 15 wide. The movement comes from the
        // impacts that follow, one every 15 frames at its root.
        CreateEffect(ef_beam_0, oth_charge_center, "E014_0012", V(-3, -1, 0), V(0, 0, 10), V(30, 15, 1), speed: 0);
        SetEffectSortingOrder(ef_beam_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_beam_0, -5);
        for (var i = 0; i < 4; i++)
        {
            CreateEffect(ef_beam_impact_0 + i, oth_charge_center, "E013_0004", V(-2, 0, 0), V(-90, 0, 45), S(3), speed: 2, isBillboard: true);
            yield return WaitFrame(15);
        }
    }

    /// <summary>One after another is lost in the light.</summary>
    IEnumerator TargetErase()
    {
        PlaySE(7013);
        foreach (var i in PresentTargets())
        {
            // The id is derived from the target's index, so that the effects of several targets
            // can overlap without replacing each other.
            var erasing = At(ef_erase_0, i, 50);
            SetSkelColorA(target + i, 0, F(10));
            CreateEffect(erasing, target + i, "E021_0005", V(0, 1.5f, 0), V(0, 0, 90), S(2), speed: 2);
            SetEffectGrayScale(erasing);
            // Subtracting takes light away where the effect is drawn, and in grey it takes the
            // same from every colour: the target is swallowed by a shadow, not lit.
            ChangeEffectBlendType(erasing, BlendType.SUB);
            SetEffectSortingOrder(erasing, 5);
            yield return WaitFrame(2);
        }
    }
}
