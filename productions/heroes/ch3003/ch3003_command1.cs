/*
 * Stages an attack in three hits: two spears driven in from above, a dash through the targets, and
 * a root crop that is pulled up and falls back on them. Action places a centre anchor and two
 * tilted ones at the same spot, and the spears and later the light columns hang from the tilted
 * pair. It deals the first two portions of damage itself, then yields PullUp for the third and
 * LeapBack for the return. The three portions, 30, 30 and 40, add up to 100 and must be kept in
 * balance across both methods.
 */
namespace Productions;

/// <summary>Two spears of light loosen the ground, a third thrust pulls out what grows there. It comes down again.</summary>
public class ch3003_command1 : CommandProduction
{
    /// <summary>
    /// Loops reach the second of a pair by adding k to the first id, so ef_spear_0 and ef_spear_1,
    /// and likewise oth_spear_rot_0 and oth_spear_rot_1, must stay consecutive.
    /// ef_spear_hit_spark_0 and ef_light_flash_0 each take the id after them too.
    /// </summary>
    readonly ObjectListID ef_spear_0 = EFFECT, ef_spear_1 = EFFECT + 1, ef_hit_impact_0 = EFFECT + 2, ef_spear_hit_spark_0 = EFFECT + 6,
        ef_flash_0 = EFFECT + 8, ef_impact_0 = EFFECT + 10, ef_impact_1 = EFFECT + 11, ef_light_flash_0 = EFFECT + 20, ef_radish_0 = EFFECT + 30,
        ef_ground_0 = EFFECT + 31, ef_thud_0 = EFFECT + 32, par_spear_wind_0 = PARTICLE, par_spear_wind_1 = PARTICLE + 1,
        oth_target_center = OTHER + 1, oth_spear_rot_0 = OTHER + 2, oth_spear_rot_1 = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(1003, 1029, 2002, 2005, 3006, 5016, 7025, 9101);

    protected override IEnumerator Action()
    {
        var load = Preload("E092_0003", "E013_0006", "E006_0014", "E011_0019", "E013_0005", "E022_0005", "E051_0007", "E091_0030");
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        // The two anchors share one point 0.7 above the centre and differ only in tilt, 30 and -30
        // degrees, so what comes down along them crosses there.
        PutAnchor(oth_spear_rot_0, oth_target_center, V(0, 0.7f, 0), name: "oth_arrow_rot_0");
        RotateAbs(oth_spear_rot_0, V(0, 0, 30), easingCurve: NO_CURVE);
        PutAnchor(oth_spear_rot_1, oth_target_center, V(0, 0.7f, 0), name: "oth_arrow_rot_1");
        RotateAbs(oth_spear_rot_1, V(0, 0, -30), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        var way = GetToTargetRelativePos(attacker, oth_target_center);
        // A zero vector has no length to divide by, so it is kept as it is and the later moves
        // built on it become zero too. With way = (3, 0, 0) the direction is (1, 0, 0): the
        // attacker first draws back 0.2, then dashes 3 + TILE_SPACE, and stops TILE_SPACE - 0.2
        // beyond the centre.
        var direction = way == Vector3.Zero ? way : Vector3.Normalize(way);
        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(12);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique22", mixDuration: F(10));
        yield return WaitFrame(30);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(10), Down30);
        CameraSetDistance(9, F(10), Down30);
        yield return WaitFrame(15);

        PlaySE(9101);
        for (var k = 0; k < 2; k++)
        {
            CreateEffect(ef_spear_0 + k, oth_spear_rot_0 + k, "E092_0003", V(0, 2.5f, 0), scale: V(0.01f, 2, 1), startColor: blaze, loop: true,
                isParent: true);
            SetEffectGrayScale(ef_spear_0 + k);
            // Overshoots on purpose: the width springs from 0.01 to 1.2 while the length drops
            // from 2 to 0.7, and the next step settles both spears at 1.
            ScaleAbs(ef_spear_0 + k, V(1.2f, 0.7f, 1), F(5));
        }
        PutBehind(3, ef_spear_0, ef_spear_1);
        CreateParticle(par_spear_wind_0, ef_spear_0, "ch3003/ch3003_1_spear_wind", isParent: true);
        CreateParticle(par_spear_wind_1, ef_spear_1, "ch3003/ch3003_1_spear_wind", isParent: true);
        yield return WaitFrame(5);

        ScaleAbs(ef_spear_0, S(1), F(5));
        ScaleAbs(ef_spear_1, S(1), F(5));
        yield return WaitFrame(15);

        // Takes back the 2.5 offset the spears were created with, which brings them to their
        // anchors just as the 20-frame wait ends and the hit is shown.
        Move(ef_spear_0, V(0, -2.5f, 0), F(20), Up100);
        Move(ef_spear_1, V(0, -2.5f, 0), F(20), Up100);
        CameraSetDistance(6, F(20), Up100);
        yield return WaitFrame(20);

        PlaySE(2005);
        PlaySE(2005, pitch: 1.2f);
        PlaySE(5016, pitch: 1.25f);
        CameraShake(0, 0.4f, F(10), F(1), ShakeLimitedDown);
        for (var k = 0; k < 2; k++)
            CreateEffect(ef_spear_hit_spark_0 + k, ef_spear_0 + k, "E006_0014", scale: S(0.75f), speed: 2, isParent: true);
        Dye(ef_spear_hit_spark_0, ef_spear_hit_spark_0 + 1);
        CreateEffect(ef_hit_impact_0, oth_target_center, "E013_0006", V(0, 0.7f, 0), V(90, 0, 0), S(0.5f), speed: 7, isBillboard: true);
        BlowTargetAll();
        ShowDamageTargetAll(30);
        yield return WaitFrame(20);

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(10), Down30);
        PlaySkelAnime(attacker, "attack-unique20", speed: 0.75f, mixDuration: F(10));
        Move(attacker, -0.2f * direction, F(10), Down30);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack-unique21", mixDuration: F(5));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(20), Down50);
        // This uses the way measured at the start, not a fresh one, so anything that moves the
        // attacker earlier shifts the end of the dash.
        Move(attacker, way + TILE_SPACE * direction, F(20), Down50);
        CreateEffect(ef_flash_0, attacker, "E011_0019", V(0, 0.5f, 0), scale: S(1.5f), speed: 2, isParent: true);
        yield return WaitFrame(5);

        // The second hit comes 5 frames into the 20-frame dash, while the attacker is still
        // moving.
        CameraShake(0, 0.4f, F(10), F(1), ShakeLimitedDown);
        PlaySE(2002);
        PlaySE(2002, pitch: 1.2f);
        PlaySE(5016, pitch: 1.5f);
        CreateEffect(ef_hit_impact_0, oth_target_center, "E013_0006", V(0, 0.7f, 0), V(90, 0, 0), S(0.5f), speed: 7, isBillboard: true);
        ShowDamageTargetAll(30);
        yield return WaitFrame(10);

        CameraSetDistance(9, F(20), Up30);
        yield return WaitFrame(20);

        CameraShake(0, 0.7f, F(30), F(1), ShakeLimitedDown);
        FadeFlash(glare.WithAlpha(0.7f), F(2), F(2), F(2));
        PlaySE(1029, pitch: 1.5f);
        PlaySE(7025);
        PlaySE(3006);
        // The spears go in the same frame as the flash, and the light columns take their place on
        // the same two anchors.
        DestroyObject(ef_spear_0);
        DestroyObject(ef_spear_1);
        for (var k = 0; k < 2; k++)
        {
            // With speed 0 the effect stays at frame 150, and the column's change comes from the
            // calls below: it narrows and shoots up to 10 in 20 frames while fading over 30.
            CreateEffect(ef_light_flash_0 + k, oth_spear_rot_0 + k, "E022_0005", scale: V(0.6f, 2, 0.6f), startColor: elementColor,
                startTime: F(150), speed: 0, isParent: true);
            ScaleAbs(ef_light_flash_0 + k, V(0.01f, 10, 0.1f), F(20), Down30);
            SetEffectGrayScale(ef_light_flash_0 + k);
            SetEffectColorA(ef_light_flash_0 + k, 0, F(30));
        }
        CreateEffect(ef_impact_0, oth_spear_rot_0, "E013_0005", scale: S(0.35f), startTime: F(15), isParent: true);
        CreateEffect(ef_impact_1, oth_spear_rot_1, "E013_0005", scale: S(0.35f), startTime: F(15), isParent: true);
        CreateEffect(ef_hit_impact_0, oth_target_center, "E013_0006", V(0, 0.7f, 0), V(90, 0, 0), S(0.5f), speed: 7, isBillboard: true);
        yield return PullUp();

        yield return LeapBack();
    }

    /// <summary>The roots are deep, and it is a good year.</summary>
    IEnumerator PullUp()
    {
        // Relies on the target anchor set by Action. The crop rises to 2.6 in 16 frames, hangs for
        // the other 12 of the 28 waited, then drops to 1 in 6 frames, so the third hit lands on
        // frame 34.
        CreateEffect(ef_ground_0, oth_target_center, "E051_0007", scale: S(0.8f), speed: 1.5f);
        CreateEffect(ef_radish_0, oth_target_center, "E091_0030", V(0, 0.2f, 0), scale: S(0.3f), isBillboard: true);
        SetEffectSortingOrder(ef_radish_0, 1);
        ScaleAbs(ef_radish_0, S(1.2f), F(10), Down30);
        MoveToRelativePos(ef_radish_0, oth_target_center, V(0, 2.6f, 0), F(16), Down50);
        yield return WaitFrame(28);

        MoveToRelativePos(ef_radish_0, oth_target_center, V(0, 1, 0), F(6), Up50);
        yield return WaitFrame(6);

        PlaySE(1003);
        CameraShake(0, 0.5f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_thud_0, oth_target_center, "E013_0004", scale: V(0.3f, 1, 0.22f), speed: 2);
        ShowDamageTargetAll(40);
        // A short squash, wider and lower for 3 frames, gives the landing its weight before the
        // shape returns to 1.2.
        ScaleAbs(ef_radish_0, V(1.4f, 0.95f, 1), F(3));
        yield return WaitFrame(4);

        ScaleAbs(ef_radish_0, S(1.2f), F(8), Down30);
        yield return WaitFrame(22);

        SetEffectColorA(ef_radish_0, 0, F(12));
        yield return WaitFrame(8);
    }
}
