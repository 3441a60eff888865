/*
 * Plays a charged blow on the ground, an eruption that throws the targets upwards, a flight
 * through the sky, and their fall back to the field. Action places three anchors and makes the
 * targets children of oth_enemy_group, so that Erupt and BecomeStar can move, shrink and carry all
 * of them through that one object. Erupt ends with the curtain closed, and BecomeStar relies on
 * this to change the scene unseen. BecomeStar also undoes the grouping and leaves the targets in
 * the air, which DropTargets needs afterwards.
 */
namespace Productions;

/// <summary>There is water. It takes everybody along, past the clouds, until they are a star; then the star comes down.</summary>
public class ch6012_command2 : CommandProduction
{
    const int Springs = 5;

    /// <summary>
    /// Offsets leave room for IDs that are counted up: the charge impact takes EFFECT to EFFECT +
    /// 2, and the springs EFFECT + 10 to EFFECT + 14. A longer loop must stay below the next offset
    /// in use.
    /// </summary>
    readonly ObjectListID ef_charge_impact_0 = EFFECT, ef_eruption_0 = EFFECT + 3, ef_ground_break_0 = EFFECT + 4, ef_fire_light_0 = EFFECT + 5,
        ef_sand_smoke_0 = EFFECT + 6, ef_impact_0 = EFFECT + 7, ef_star_0 = EFFECT + 8, ef_spring_0 = EFFECT + 10, ef_fall_hit_0 = EFFECT + 50, par_charge_0 = PARTICLE,
        par_eruption_0 = PARTICLE + 1, par_eruption_1 = PARTICLE + 2, par_wind_0 = PARTICLE + 3, par_space_0 = PARTICLE + 4, oth_target_center = OTHER + 1,
        oth_charge_center = OTHER + 2, oth_enemy_group = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(35, 1004, 1009, 3019, 3022, 4005, 6003, 6008, 7007, 7021, 7046);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0005", "E012_0012", "E014_0002", "E021_0015", "E051_0006", "E021_0008", "E041_0012", "E013_0008", "E011_0006", "E013_0004");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchorAmongTargets(oth_enemy_group);
        PutAnchor(oth_charge_center, attacker, V(0.4f, 1.4f, 0));
        yield return load;

        // The group anchor has to be in place among the targets before they become its children,
        // since every later move of the group carries them from there.
        SetParentTargetAll(oth_enemy_group);
        Approach(V(0, 0.5f, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(12);

        yield return StrikeGround();

        yield return Erupt();

        yield return BecomeStar();

        yield return DropTargets(ef_fall_hit_0);
        ReturnBlowTargetAll();
        yield return WaitFrame(30);

        yield return Finish();
    }

    /// <summary>One last stroke, with everything she has. Then she listens.</summary>
    IEnumerator StrikeGround()
    {
        PlaySkelAnime(attacker, "attack-unique30", mixDuration: F(10));
        CameraSetDistance(8, F(30), Down30);
        CameraMovePivotAndCamera(V(0.35f, 0.7f, 0), F(30), Down30);
        yield return WaitFrame(30);

        // Speed 0 holds her at the top of the animation reached after 30 frames. The pose lasts
        // through both waits, 40 + 12 = 52 frames, until the speed is set back to 1 for the blow.
        SetSkelPlaySpeed(attacker, 0);
        PlaySE(7007);
        CameraSetDistance(4, F(40), Up50);
        CameraShake(0, 0.1f, F(40), F(1), ShakeLimitedUp);
        // The asset name is built from elementName, so a particle must exist under this name for
        // each element that can occur here.
        CreateParticle(par_charge_0, oth_charge_center, $"ch6012/ch6012_2_charge_{elementName}", scale: S(0.6f));
        yield return WaitFrame(40);

        PlaySE(7021);
        EndEmission(par_charge_0);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CameraSetDistance(8, F(5), Down30);
        // Gives -40 and 40 degrees, two impacts crossed as mirror images.
        for (var side = 0; side < 2; side++)
            CreateEffect(ef_charge_impact_0 + side, oth_charge_center, "E013_0005", rotDeg: V(15, 0, 80 * side - 40), scale: S(0.35f), speed: 2);
        CreateEffect(ef_charge_impact_0 + 2, oth_charge_center, "E012_0012", rotDeg: V(0, 0, 20), scale: S(0.6f), speed: 2, isBillboard: true);
        yield return WaitFrame(12);

        SetSkelPlaySpeed(attacker, 1);
        PlaySkelAnime(attacker, "attack-unique31", mixDuration: F(5));
        CameraMovePivotAndCamera(V(-0.85f, -0.7f, 0), F(10), Down30);
        yield return WaitFrame(10);

        PlaySE(1004);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_sand_smoke_0, attacker, "E041_0012", V(-0.74f, 0, 0), speed: 1.5f);
        CreateEffect(ef_impact_0, attacker, "E013_0008", V(-0.74f, 0, 0), startTime: F(10), speed: 2);
        yield return WaitFrame(28);

        PlaySkelAnime(attacker, "emo-amaze", loop: true, mixDuration: F(10));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(30), Down30);
        SetVolumeSEFade(PlaySE(3019, 0.7f), 1, F(60));
        CameraShake(0, 0.3f, F(60), F(1), ShakeLimitedUp);
        // Each spring is larger and sounds deeper than the one before: scale 0.3 up to 0.7, pitch
        // 1.6 down to 1.2. The five waits of 9 frames take 45, so the shake and the rumble started
        // above, both set to F(60), are still running when Erupt begins.
        for (var i = 0; i < Springs; i++)
        {
            PlaySE(4005, 0.3f, 1.6f - 0.1f * i);
            CreateEffect(ef_spring_0 + i, oth_target_center, "E021_0015", V(Between(-0.9f, 0.9f), 0, Between(-0.9f, 0.9f)), scale: S(0.3f + 0.1f * i),
                isBillboard: true);
            Dye(ef_spring_0 + i);
            yield return WaitFrame(9);
        }
    }

    IEnumerator Erupt()
    {
        PlaySE(3022);
        PlaySE(4005);
        CameraShake(0, 0.6f, F(60), F(1), ShakeLimitedDown);
        CreateEffect(ef_eruption_0, oth_target_center, "E014_0002", scale: V(1.5f, 2, 0.4f), speed: 1.5f);
        CreateEffect(ef_ground_break_0, oth_target_center, "E051_0006", scale: V(1.2f, 0.8f, 0.8f), speed: 2);
        SetEffectZOffset(ef_ground_break_0, -3);
        CreateEffect(ef_fire_light_0, oth_target_center, "E021_0008", V(0, 1, 1), scale: V(1.5f, 3, 1.5f), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectColorA(ef_fire_light_0, 0, F(40));
        Dye(ef_fire_light_0);
        CreateParticle(par_eruption_0, oth_target_center, $"ch6012/ch6012_eruption_{elementName}");
        Move(par_eruption_0, V(0, 10, 0), F(20));
        BlowTargetAll();
        ShowDamageTargetAll(40);
        // The targets are children of the group, so this one move lifts them all. It is done well
        // before the curtain starts to close, 30 frames in.
        Move(oth_enemy_group, V(0, 10, 0), F(14), Up20);
        CameraMovePivotAndCamera(V(0, 7, 0), F(40), Up30);
        yield return WaitFrame(30);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);
    }

    /// <summary>
    /// Expects a closed curtain on entry. The scene change up to the first wait uses calls without
    /// a duration, so everything is in place before the curtain opens.
    /// </summary>
    IEnumerator BecomeStar()
    {
        DeleteAllEffects();
        ToDifferentDimension(attacker, oth_enemy_group);
        var sky = Color.Lerp(black, elementColor, 0.7f);
        SetBgColor(sky, sky, Color.Lerp(sky, white, 0.3f), Color.Lerp(sky, white, 0.3f));
        CameraMovePivotAndCameraToRelativePos(oth_enemy_group, V(0, 0.5f, 0));
        CameraSetRotatePivot(V(0, 0, 0));
        CreateParticle(par_eruption_1, oth_enemy_group, $"ch6012/ch6012_eruption_{elementName}_2", V(0, 0.5f, 0));
        CreateParticle(par_wind_0, oth_enemy_group, "ch6012/ch6012_2_wind", V(0, 4, 0), isParent: true);
        CreateParticle(par_space_0, oth_target_center, "ch6012/ch6012_2_space", V(0, 80, 0), V(90, 0, 0));
        yield return WaitFrame(0);

        var wind = PlaySE(6003);
        CameraShake(0, 0.2f, F(60), F(1), NO_CURVE);
        FadeStartFromCurrent(clear, F(10));
        // Group, eruption and camera get the same 25 units in the same time, so the targets stay
        // in the picture while the surroundings pass. The eruption needs a move of its own because
        // it isn't a child of the group; the wind is one and comes along by itself.
        Move(oth_enemy_group, V(0, 25, 0), F(60));
        Move(par_eruption_1, V(0, 25, 0), F(60));
        CameraMovePivotAndCamera(V(0, 25, 0), F(60));
        yield return WaitFrame(60);

        DestroyObject(par_eruption_1);
        DestroyObject(par_wind_0);
        SetVolumeSEFade(wind, 0, F(30));
        PlaySE(6008, pitch: 1.3f);
        CameraShake(0, 0.3f, F(40), F(1), ShakeLimitedDown);
        var night = Color.Lerp(black, elementColor, 0.3f);
        SetBgColorFade(black, black, night, night, F(10));
        // This time the camera doesn't follow. It tilts up to -85 degrees and watches the group
        // rise and shrink to a tenth; the wait of 36 leaves a short pause before the star appears.
        Move(oth_enemy_group, V(0, 25, 0), F(30));
        ScaleAbs(oth_enemy_group, S(0.1f), F(30), Up30);
        CameraSetRotatePivot(V(-85, 0, 0), F(10));
        yield return WaitFrame(36);

        PlaySE(35);
        PlaySE(7046);
        SetSkelColorTargetAll(C(1, 1, 1, 0), F(10));
        CreateEffect(ef_star_0, oth_enemy_group, "E011_0006", scale: S(5), isBillboard: true);
        RotateAdd(ef_star_0, V(0, 0, -360), F(40));
        yield return WaitFrame(38);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);

        // Behind the closed curtain the group's scale of 0.1 and the targets' zero alpha are
        // undone before the children are released. Left out, the targets would come down tiny or
        // invisible.
        ScaleAbs(oth_enemy_group, S(1));
        SetSkelColorTargetAll(white);
        ToOriginalWorld(attacker, oth_enemy_group);
        RemoveParentTargetAll();
        // Puts each target 10 units above its own default place, no longer above the group, so
        // that the fall ends where it stood.
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 10, 0), isDefaultPos: true);
        LookAt(oth_target_center, 45, 8);
        FadeStartFromCurrent(clear, F(10));
        yield return WaitFrame(20);
    }
}
