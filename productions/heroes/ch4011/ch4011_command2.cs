/*
 * Plays an attack in which the attacker roars, leaps out of view, falls as a giant on tiny targets
 * and lands at home in his own size. Action runs the field part and yields to FallFromSky, which
 * plays in a separate scene between two covered screens; ReturnToField then sets the field up
 * again behind the glare. The targets hang under oth_enemy_group from the start of the fall until
 * Action releases them, so moving or scaling that anchor moves or scales them all. What
 * FallFromSky enlarges or sends to the other scene, ReturnToField has to bring back.
 */
namespace Productions;

/// <summary>He jumps into the sky to sit down, and he is as large as an island.</summary>
public class ch4011_command2 : CommandProduction
{
    /// <summary>
    /// The roar lasts Waves * 7 + 6 = 48 frames, the length written into its camera shake, so
    /// another number of waves needs another shake length.
    /// </summary>
    const int Waves = 6, Rocks = 3, Size = 8;

    /// <summary>
    /// Some IDs open a run: the waves use offsets 0 to 5, the impacts 12 to 14 and the rocks 20 to
    /// 22. A longer run must stop short of the next offset in use.
    /// </summary>
    readonly ObjectListID ef_wind_impact_0 = EFFECT, ef_ground_0 = EFFECT + 11, ef_impact_0 = EFFECT + 12, ef_smoke_0 = EFFECT + 16,
        ef_fall_impact_0 = EFFECT + 17, ef_sand_smoke_0 = EFFECT + 18, ef_rock_0 = EFFECT + 20, ef_fall_hit_0 = EFFECT + 30, par_wind_0 = PARTICLE,
        oth_target_center = OTHER + 1, oth_chin_follower = OTHER + 2, oth_enemy_group = OTHER + 3, oth_wind_rot = OTHER + 4;

    protected override void Preparation_Se() => LoadSE(27, 28, 1009, 3020, 9092, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E005_0015", "E051_0024", "E013_0004", "E041_0003", "E041_0012", "E051_0006");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_enemy_group, oth_target_center);
        PutAnchor(oth_wind_rot, oth_enemy_group);
        // The wind starts out tilted and is turned upright during the fall, together with the
        // approach of the ground.
        RotateAbs(oth_wind_rot, V(0, 65, -15));
        CreateEmptyObject(oth_chin_follower, nameof(oth_chin_follower));
        // The roar's waves are created on this follower, so they come from the chin wherever the
        // animation carries it.
        SetFollowBone(oth_chin_follower, attacker, "chin");
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 1.5f, 0), 25, 6, F(20), Down30);
        SetupWorldScale(F(20), Down30);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "emo-angry", loop: true, speed: 0.5f, mixDuration: F(5));
        yield return WaitFrame(14);

        // The handle is kept because the sound is faded out by hand once the roar is over.
        var rumble = PlaySE(11002, 0.6f);
        SetSkelPlaySpeed(attacker, 1);
        CameraSetDistance(8, F(5), Down30);
        CameraShake(0, 0.3f, F(48), F(1), ShakeLimitedDown);
        CameraBlur(true, 0.3f);
        for (var i = 0; i < Waves; i++)
        {
            CreateEffect(ef_wind_impact_0 + i, oth_chin_follower, "E005_0015", scale: S(1.5f), speed: 0.75f, isBillboard: true);
            SetEffectZOffset(ef_wind_impact_0 + i, -2);
            DestroyChildren(ef_wind_impact_0 + i, "null3", "null4");
            yield return WaitFrame(7);
        }
        yield return WaitFrame(6);

        SetVolumeSEFade(rumble, 0, F(30));
        CameraBlur(false);
        CameraSetDistance(6, F(10), Down30);
        SetSkelPlaySpeed(attacker, 0.5f);
        yield return WaitFrame(10);

        PlaySE(27, pitch: 0.7f);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "base-jump", speed: 2, mixDuration: F(2));
        Move(attacker, V(0, 10, 0), F(10));
        for (var i = 0; i < Waves; i++)
            SetEffectColorA(ef_wind_impact_0 + i, 0, F(12));
        CreateEffect(ef_sand_smoke_0, attacker, "E041_0012");
        yield return WaitFrame(5);

        CameraMovePivotAndCamera(V(0, 5, 0), F(24), Up30);
        yield return WaitFrame(14);

        FadeStart(clear, curtain, F(10));
        yield return WaitFrame(10);

        // Yielded, so nothing on the field changes during the fall. The curtain is closed when it
        // starts and the glare is full when it ends, which hides both changes of scene.
        yield return StartSubCoroutine(FallFromSky());

        ReturnToField();
        yield return WaitFrame(0);

        // The targets are let go only after the group was lifted by 10, so they stay up there for
        // DropTargets. Let go earlier, they would not have been lifted with it.
        RemoveParentTargetAll();
        yield return WaitFrame(0);

        ResetWorldScale();
        yield return WaitFrame(0);

        FadeStartFromCurrent(noGlare, F(12));
        yield return WaitFrame(12);

        // Runs on beside the main line, which gives the targets 50 frames before the attacker
        // comes down after them.
        StartSubCoroutine(DropTargets(ef_fall_hit_0));
        yield return WaitFrame(50);

        // ReturnToField left him 10 above his default place, and this brings him down in 10
        // frames. Shake, sound and smoke wait for that landing.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true);
        PlaySkelAnime(attacker, "base-jump", startTime: F(40));
        yield return WaitFrame(10);

        CameraShake(0, 0.6f, F(50), F(1), ShakeLimitedDown);
        PlaySE(28);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(1.5f), speed: 3, isBillboard: true);
        CreateEffect(ef_fall_impact_0, attacker, "E013_0004", V(0, 0, 1), scale: S(0.6f), speed: 2);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(20));
        ReturnBlowTargetAll();
        yield return WaitFrame(16);

        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    /// <summary>Seen from above: he is enormous, and he is tired, and there they are, very small, exactly where he is going to sit.</summary>
    IEnumerator FallFromSky()
    {
        // Once the targets are children of the group, one scale on the group shrinks and grows
        // them together with the ground, which is parented to it as well.
        SetParentTargetAll(oth_enemy_group);
        ToDifferentDimension(attacker, oth_enemy_group);
        MoveToRelativePos(attacker, oth_enemy_group, V(17, 60, -35), isDefaultPos: true);
        CreateEffect(ef_ground_0, oth_enemy_group, "E051_0024", speed: 0, isParent: true);
        ScaleMul(attacker, S(Size));
        yield return WaitFrame(0);

        // From 0.01 back to 1 during the fall, the group swells a hundredfold, which makes the
        // ground seem to rush up while he himself moves only a little.
        ScaleAbs(oth_enemy_group, S(0.01f));
        CameraMovePivotAndCameraToRelativePos(attacker, V(-5, 0, 17));
        CameraSetRotatePivot(V(85, 0, 0));
        CameraSetDistance(35);
        PlaySkelAnime(attacker, "base-run", loop: true, speed: 0.5f);
        CreateParticle(par_wind_0, oth_wind_rot, "ch4011/ch4011_2_wind", V(0, -15, 0), isParent: true);
        yield return WaitFrame(0);

        var whistle = PlaySE(9092);
        FadeStartFromCurrent(clear, F(10));
        CameraBlur(true, 0.5f);
        // Camera, body, group and wind all run over the same 64 frames, so the wait below ends
        // with everything in place.
        CameraShake(0.8f, 0.8f, F(64), F(1), ShakeLimitedUp);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-2, 1, 10), F(64), Up50, isDefaultPos: true);
        MoveToRelativePos(attacker, attacker, V(0, 4, -3), F(64), Up50, isDefaultPos: true);
        CameraSetDistance(10, F(64), Up50);
        ScaleAbs(oth_enemy_group, S(1), F(64), Up50);
        RotateAbs(oth_wind_rot, V(0, 0, 0), F(64), Up50);
        yield return WaitFrame(64);

        CameraBlur(true, 0.3f);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 7, 0), F(10), Down50, isDefaultPos: true);
        CameraSetRotatePivot(V(15, 0, 0), F(10), Down50);
        CameraSetDistance(30, F(10), Down50);
        // Almost stops the animation, so that he seems to hang for 36 frames before the drop of 5
        // units in 3.
        SetSkelPlaySpeed(attacker, 0.01f);
        SetEffectZOffset(par_wind_0, -5);
        Move(attacker, V(0, -1, 0), F(36));
        yield return WaitFrame(36);

        SetVolumeSEFade(whistle, 0, F(10));
        SetSkelPlaySpeed(attacker, 1);
        Move(attacker, V(0, -5, 0), F(3));
        CameraMovePivotAndCamera(V(0, -4, 0), F(3));
        CameraBlur(true, 0.5f);
        yield return WaitFrame(2);

        PlaySE(3020, pitch: 0.6f);
        PlaySE(1009, pitch: 0.6f);
        PaintSky(1);
        SetSkelPlaySpeed(attacker, 0.01f);
        // This sinking is set for 120 frames, but only 34 + 12 = 46 are left in the scene, so he
        // is still going down when the glare covers him.
        Move(attacker, V(0, -2, 0), F(120));
        CameraBlur(false);
        CameraShake(1, 1, F(90), F(1), ShakeLimitedDown);
        DestroyObject(ef_ground_0);
        for (var k = 0; k < Rocks; k++)
            CreateEffect(ef_rock_0 + k, oth_enemy_group, "E051_0006", V(0, -1, 0), V(0, 0, 35 - 35 * k), V(5, 3, 5), startTime: F(6), speed: 0.5f);
        // The factor 3 + 2 * n gives widths of 3, 5 and 7, with the y scale kept at a tenth of
        // that: three flat rings, one outside the other.
        for (var n = 0; n < 3; n++)
        {
            CreateEffect(ef_impact_0 + n, oth_enemy_group, "E013_0004", V(0, -1, 0), V(-90, 0, 0), V(1, 0.1f, 1) * (3 + 2 * n), startTime: F(10), speed: 0.7f,
                isBillboard: true);
            SetEffectZOffset(ef_impact_0 + n, 3);
        }
        BlowTargetAll();
        yield return WaitFrame(34);

        FadeStart(noGlare, glare, F(12), Up30);
        yield return WaitFrame(12);
    }

    /// <summary>Behind the glare: his own size again, and everybody hangs above their places.</summary>
    void ReturnToField()
    {
        // Runs in one go while the screen is fully glared. Setting the camera and both positions
        // without a duration would show as a jump at any other time.
        DeleteAllEffects();
        ToOriginalWorld(attacker, oth_enemy_group);
        CameraBlur(false);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.7f, 0.5f, 0));
        CameraSetRotatePivot(V(45, 0, 0));
        CameraSetDistance(7.5f);
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        MoveToRelativePos(oth_enemy_group, oth_target_center, V(0, 10, 0));
        // Undoes the ScaleMul by Size in FallFromSky: 8 * 1/8 = 1. Both use the constant, so they
        // stay matched.
        ScaleMul(attacker, S(1f / Size));
    }
}
