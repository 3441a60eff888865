/*
 * Stages an attack that leaves the scene through a hole, charges a giant blade in another space
 * and returns to strike the targets. Action is the main line, while DimensionHole runs beside it
 * as a sub-coroutine and shares the effect id ef_dimension_0 with it. The changes of place depend
 * on order: the hole must be done before the screen is covered and all effects are deleted, and
 * only then is the id used again. The blade hangs on the anchor oth_sword_rot, so a single
 * rotation swings all its parts.
 */
namespace Productions;

/// <summary>A short cut through space, with a blade that ends among the stars.</summary>
public class ch3012_command2 : CommandProduction
{
    /// <summary>
    /// The loop in Action adds 0 to 2 to ef_sword_aura_0, so EFFECT + 10 to EFFECT + 12 are all
    /// taken.
    /// </summary>
    readonly ObjectListID ef_dimension_0 = EFFECT, ef_dimension_1 = EFFECT + 1, ef_charge_0 = EFFECT + 2, ef_charge_1 = EFFECT + 3,
        ef_impact_0 = EFFECT + 4, ef_light_flash_0 = EFFECT + 5, ef_sword_aura_0 = EFFECT + 10, par_brake_0 = PARTICLE, par_space_0 = PARTICLE + 1,
        par_sword_0 = PARTICLE + 2, par_fire_0 = PARTICLE + 3, oth_sword_rot = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(27, 30, 1022, 1029, 2002, 2007, 7018, 7031, 9011);

    protected override IEnumerator Action()
    {
        var load = Preload("E092_0007", "E092_0007_roop", "E022_0003", "E022_0005", "E013_0004", "E014_0016");
        PutAnchorOn(oth_sword_rot, attacker, V(0.2f, 0.7f, 0));
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(20), Down30);
        yield return LeapAway(2, par_brake_0);

        PlaySkelAnime(attacker, "attack1", startTime: F(20), speed: 1.5f, mixDuration: F(5));
        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        // Not waited for: the hole needs 25 frames and the effects are deleted after 24 + 10 + 10
        // = 44, so a longer hole or shorter waits here would make the two collide.
        StartSubCoroutine(DimensionHole());
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "base-step-in", mixDuration: F(5));
        Move(attacker, V(-2, 0.25f, 0), F(10));
        SetSkelColorA(attacker, 0, F(10));
        yield return WaitFrame(10);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);

        // Done while the fade covers the picture, so the change of place and the loss of the hole
        // are not seen.
        DeleteAllEffects();
        ToDifferentDimension(attacker);
        PaintSky(0.2f);
        // Camera and attacker are both set 2.5 to the side of the attacker's default position,
        // whatever the earlier steps moved. The later moves by -2.5 bring both back level with it,
        // and the height of 0.25 is taken off again.
        CameraMovePivotAndCameraToRelativePos(attacker, V(2.5f, 0.5f, 0), isDefaultPos: true);
        CameraSetRotatePivot(V(0, 0, 0));
        MoveToRelativePos(attacker, attacker, V(2.5f, 0.25f, 0), isDefaultPos: true);
        FadeStartFromCurrent(clear, F(10));
        CreateParticle(par_space_0, attacker, "ch3012/ch3012_2_space", V(0, 0, 10));
        yield return WaitFrame(10);

        CreateEffect(ef_dimension_0, attacker, "E092_0007", V(0, 0.7f, 0));
        Dye(ef_dimension_0);
        SetEffectZOffset(ef_dimension_0, -2);
        SetEffectSortingOrder(ef_dimension_0, 1);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(-2.5f, 0, 0), F(30), Down50);
        Move(attacker, V(-2.5f, -0.25f, 0), F(30), Down50);
        SetSkelColorA(attacker, 1, F(5));
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack2", mixDuration: F(10));
        yield return WaitFrame(10);

        // The pose is held after 20 frames of attack2 and stays so for 142 frames, while the blade
        // is charged and grows. The animation is later set to F(20) again, so the swing goes on
        // from the held pose.
        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(12);

        PlaySE(7031, pitch: 0.8f);
        CameraShake(0, 0.2f, F(44), F(1), ShakeLimitedDown);
        // The zoom, the shake and the shrinking of ef_charge_1 all last F(44), like the wait
        // below, so they end together on the flash. Change these times as one.
        CameraSetDistance(4, F(44), Up50);
        CreateEffect(ef_charge_0, attacker, "E022_0003", V(0.4f, 0.3f, 0), V(90, 0, 0), S(1.5f), isBillboard: true);
        SetEffectHue(ef_charge_0, elementColor);
        SetEffectZOffset(ef_charge_0, -3);
        CreateEffect(ef_charge_1, attacker, "E022_0005", V(0.4f, 0.3f, 0), scale: S(1.2f), startTime: F(20), speed: 2, isBillboard: true);
        SetEffectHue(ef_charge_1, elementColor);
        SetEffectZOffset(ef_charge_1, -3);
        ScaleAbs(ef_charge_1, S(0.01f), F(44), Up50);
        yield return WaitFrame(44);

        FadeFlash(glare.WithAlpha(0.7f), F(2), F(2), F(2));
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CameraSetDistance(7, F(30), Down50);
        PlaySE(9011, pitch: 0.7f);
        PlaySE(7018);
        CreateParticle(par_sword_0, oth_sword_rot, "ch3012/ch3012_2_sword_aura", isParent: true);
        SetEffectZOffset(par_sword_0, -2);
        for (var k = 0; k < 3; k++)
        {
            // Start times of 0, 10 and 20 frames keep the three looping layers out of step with
            // each other.
            CreateEffect(ef_sword_aura_0 + k, oth_sword_rot, "E014_0016", scale: V(0.1f, 0.5f, 0.5f), startTime: F(10 * k), speed: 3, loop: true, isParent: true);
            DestroyChildren(ef_sword_aura_0 + k, "E014_0016e076hado_01", "E014_0016e076hado_02");
            ScaleAbs(ef_sword_aura_0 + k, V(0.4f, 5, 0.4f), F(5), Down30);
            Move(ef_sword_aura_0 + k, V(0, 1.4f, 0), F(5), Down30);
            SetEffectZOffset(ef_sword_aura_0 + k, -5);
        }
        yield return WaitFrame(4);

        CreateEffect(ef_impact_0, attacker, "E013_0004", V(0.3f, 0.5f, 0), V(90, 0, 0), speed: 3, isBillboard: true);
        yield return WaitFrame(30);

        // The camera rises by 5 and later sinks by 5, so the pivot ends where it began. Only 20 of
        // the 30 frames of the way back are waited for, so the swing starts while the camera is
        // still closing in.
        CameraSetDistance(30, F(30), UpToDown);
        CameraMovePivotAndCamera(V(0, 5, 0), F(30), UpToDown);
        yield return WaitFrame(32);

        CameraSetDistance(6, F(30), UpToDown);
        CameraMovePivotAndCamera(V(0, -5, 0), F(30), UpToDown);
        yield return WaitFrame(20);

        SetSkelPlaySpeed(attacker, 1);
        SetSkelPlayTime(attacker, F(20));
        PlaySE(2007, pitch: 0.7f);
        // Aura and particles are children of this anchor and turn with it. The F(20) swing is over
        // within the 26 frames below.
        RotateAdd(oth_sword_rot, V(0, 0, 150), F(20), Up30);
        CreateEffect(ef_light_flash_0, attacker, "E022_0005", V(0, 0.3f, 0), V(0, 0, 45), S(2), startTime: F(150), speed: 0);
        ScaleAbs(ef_light_flash_0, V(0.01f, 10, 0.1f), F(10), Down30);
        Dye(ef_light_flash_0);
        SetEffectColorA(ef_light_flash_0, 0, F(20));
        CreateParticle(par_fire_0, attacker, "ch3012/ch3012_2_fire", V(3, -3, 0), V(0, 0, 45));
        // From (3, -3) by (-6, 6) the fire ends at (-3, 3), passing over the attacker on the way.
        Move(par_fire_0, V(-6, 6, 0), F(20));
        yield return WaitFrame(26);

        CameraRotateReset();
        yield return WaitFrame(0);

        ToOriginalWorld(attacker, par_fire_0);
        // The blade parts were not among the objects handed to ToOriginalWorld, and the auras
        // loop, so they are removed by hand.
        for (var k = 0; k < 3; k++)
            DestroyObject(ef_sword_aura_0 + k);
        DestroyObject(par_sword_0);
        CameraShake(0, 0.5f, F(60), F(1), ShakeLimitedDown);
        BlowTargetAll();
        PlaySE(2002, pitch: 0.7f);
        PlaySE(1029, pitch: 0.8f);
        CreateEffect(ef_impact_0, target, "E011_0002", V(0, 0.7f, 0), scale: S(0.9f), isBillboard: true);
        SetEffectZOffset(ef_impact_0, 3);
        ShowDamageTargetAll(100);
        // Both are in the picture, however far she has cut.
        var way = GetToTargetRelativePos(attacker, target).X;
        CameraMovePivotAndCamera(V(way / 2, 0, 0), F(6), Down30);
        // The distance grows with the gap, and Abs is needed because the gap has a sign: at -4 the
        // pivot moves by -2 and the distance becomes 4.5 + 6 = 10.5.
        CameraSetDistance(4.5f + 1.5f * MathF.Abs(way), F(6), Down30);
        yield return WaitFrame(50);

        yield return Finish();
    }

    /// <summary>
    /// Opens the hole, then after 25 frames puts a looping effect in its place. It relies on
    /// ef_dimension_0 staying untouched by Action during that time.
    /// </summary>
    IEnumerator DimensionHole()
    {
        PlaySE(1022, pitch: 0.8f);
        CreateEffect(ef_dimension_0, attacker, "E092_0007", V(-1.8f, 0.7f, 0));
        Dye(ef_dimension_0);
        SetEffectZOffset(ef_dimension_0, -2);
        yield return WaitFrame(25);

        CreateEffect(ef_dimension_1, ef_dimension_0, "E092_0007_roop", loop: true);
        Dye(ef_dimension_1);
        SetEffectZOffset(ef_dimension_1, -2);
        SetEffectSortingOrder(ef_dimension_0, 1);
        // The opening effect is made invisible, not destroyed, so its id stays in use until Action
        // deletes all effects.
        SetEffectColorA(ef_dimension_0, 0);
    }
}
