/*
 * Plays an attack in three stages: a kick, a heel brought down with a trail of fire, and an
 * explosion that throws the targets up. Action runs the timeline; HitEffect gives the kick its
 * sounds and hit effects, and ThrowTargets runs beside Action for the last stage. During the first
 * two stages the animation is stopped, moved to a chosen time or sped up, so poses, hits and frame
 * counts have to be changed together.
 */
namespace Productions;

/// <summary>A kick, a heel from above, and flames that throw the target up; it comes down when all is over.</summary>
public class ch3008_command1 : CommandProduction
{
    readonly ObjectListID ef_fire_0 = EFFECT, ef_fire_1 = EFFECT + 1, ef_fire_light_0 = EFFECT + 2, ef_impact_0 = EFFECT + 5, ef_impact_1 = EFFECT + 6,
        ef_charge_0 = EFFECT + 7, ef_fire_impact_0 = EFFECT + 8, ef_hit_0 = EFFECT + 10, ef_hit_impact_0 = EFFECT + 11, ef_hit_type_B_0 = EFFECT + 12,
        ef_fall_hit_0 = EFFECT + 13, par_fire_trace_0 = PARTICLE, par_bomb_0 = PARTICLE + 3, oth_attacker_base_0 = OTHER, oth_charge_base_0 = OTHER + 1,
        oth_hit_rot = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(35, 1002, 1020, 1022, 3016, 3022);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0004", "E002_0001", "E021_0008", "E051_0007", "E051_0006", "E012_0004", "E013_0003", "E013_0006", "E012_0010");
        // This anchor isn't made a child of the attacker, so it stays where the attack began. The
        // fire trail hangs on its child oth_charge_base_0, and turning the base by 110 degrees
        // later sweeps the trail round in an arc.
        PutAnchor(oth_attacker_base_0, attacker);
        yield return WaitFrame(0);

        CreateEmptyObject(oth_charge_base_0, "oth_charge_base_0");
        MoveToRelativePos(oth_charge_base_0, oth_attacker_base_0, V(0.34f, 0.5f, 0.7f) * 1.3f);
        RotateAbs(oth_charge_base_0, V(60, 0, -60));
        yield return WaitFrame(0);

        SetParent(oth_charge_base_0, oth_attacker_base_0);
        PutAnchor(oth_hit_rot, base_point, V(0, 0.7f, 0.2f));
        // Has to be measured before the attacker moves. Half of it is the middle between the two:
        // if base_point lies at (-4, 0, 0) from the attacker, the camera first goes to (-2, 1, 0)
        // from the default position.
        var way = GetToTargetRelativePos(attacker, base_point);
        SetMapColor(gray, F(24));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(24), Down30);
        CameraSetRotatePivot(V(45, 0, 0), F(24), Down30);
        CameraSetDistance(6, F(24), Down30);
        yield return WaitFrame(12);

        Move(attacker, V(0.5f, 0, 0), F(20), Down30);
        PlaySkelAnime(attacker, "attack3", mixDuration: F(5));
        yield return WaitFrame(20);

        // The wind-up is held at frame 20, whatever the playback has reached, so a slow load
        // lengthens the pause but doesn't change the pose.
        SetSkelPlaySpeed(attacker, 0);
        SetSkelPlayTime(attacker, F(20));
        yield return load;

        PlaySE(35);
        CreateEffect(ef_charge_0, attacker, "E012_0004", V(-0.2f, 0.35f, 0), scale: S(0.6f), isBillboard: true);
        SetEffectZOffset(ef_charge_0, 5);
        DestroyChildren(ef_charge_0, "e300_01");
        yield return WaitFrame(30);

        // Jumps from frame 20 to 30 and goes on at double speed, so the hit two frames later falls
        // at frame 34 of the animation.
        SetSkelPlayTime(attacker, F(30));
        SetSkelPlaySpeed(attacker, 2);
        MoveB_Sprine(attacker, attacker, V(-0.5f, 0, 0), V(-0.5f, 2, 0), F(30), Down50);
        CameraMovePivotAndCameraToRelativePos(attacker, way / 2 + V(0, 1, 0), F(30), Down50, isDefaultPos: true);
        yield return WaitFrame(2);

        HitEffect(-30);
        BlowTargetAll();
        ShowDamageTargetAll(20);
        yield return WaitFrame(30);

        PlaySE(3016, pitch: 0.8f);
        PlaySE(1002);
        CreateEffect(ef_fire_impact_0, oth_charge_base_0, "E013_0003", rotDeg: V(30, 0, -60), scale: S(0.5f), speed: 5, isParent: true);
        CreateParticle(par_fire_trace_0, oth_charge_base_0, "ch3008/dorv2_fire_trace", duration: F(60), isParent: true);
        RotateAbs(oth_attacker_base_0, V(0, -110, 0), F(5));
        PlaySkelAnime(attacker, "attack-unique22", speed: 5, mixDuration: F(10));
        Move(attacker, V(0, -2, 0), F(2), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, way / 2 + V(0, 0.5f, 0), F(3), Up100, isDefaultPos: true);
        yield return WaitFrame(1);

        CameraShake(0, 0.5f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_impact_0, base_point, "E013_0006", V(0, 0.1f, 0), scale: S(0.5f), speed: 7);
        CreateEffect(ef_fire_0, base_point, "E013_0004", rotDeg: V(20, 0, 0), scale: S(0.3f), speed: 2);
        CreateEffect(ef_impact_0, base_point, "E051_0007", rotDeg: V(20, 0, 0), scale: S(0.5f), startTime: F(10), speed: 3);
        SetEffectZOffset(ef_impact_0, -3);
        yield return WaitFrame(2);

        ShowDamageTargetAll(20);
        yield return WaitFrame(15);

        CameraMove(V(0, 0, -1), F(10), Up100);
        CameraMovePivotAndCamera(V(-0.5f, 0, 0), F(10), Up100);
        yield return WaitFrame(10);

        CameraShake(0, 0.5f, F(50), F(1), ShakeLimitedDown);
        PlaySE(3022);
        CreateEffect(ef_fire_1, base_point, "E002_0001", rotDeg: V(30, 0, 0), scale: S(2), speed: 1.5f);
        CreateEffect(ef_impact_1, base_point, "E051_0006", speed: 3);
        SetEffectZOffset(ef_impact_1, -3);
        // Placed on ef_fire_1, which therefore has to exist first. Turning the effect grey lets
        // elementColor decide its tint.
        CreateEffect(ef_fire_light_0, ef_fire_1, "E021_0008", V(0, 1, 1), scale: V(2, 3, 2), startColor: elementColor, startTime: F(10), speed: 0,
            isBillboard: true);
        SetEffectGrayScale(ef_fire_light_0);
        SetEffectColorA(ef_fire_light_0, 0, F(40));
        CreateParticle(par_bomb_0, base_point, "ch3008/ch3008_energy_bomb");
        Move(par_bomb_0, V(0, 10, 0), F(10));
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        // Not awaited: the 104 frames that follow are the time the throw has before
        // ReturnBlowTargetAll, so a longer throw needs a longer wait.
        StartSubCoroutine(ThrowTargets(ef_fall_hit_0));
        yield return WaitFrame(104);

        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), isDefaultPos: true);
        Retreat(F(30));
        yield return WaitFrame(30);

        End();
    }

    /// <summary>
    /// Shows a blow slanted by rot degrees. The three effects become children of oth_hit_rot with a
    /// roll of rot + 90, and the anchor is turned last and carries them along: for -30 they get 60
    /// of their own and the anchor gets (65, 0, -30). Action has to place the anchor before the
    /// call.
    /// </summary>
    void HitEffect(float rot)
    {
        PlaySE(1020);
        PlaySE(1022);
        CameraShake(0, 0.3f, F(10), F(1), NO_CURVE);
        CreateEffect(ef_hit_impact_0, oth_hit_rot, "E013_0006", rotDeg: V(90, 0, rot + 90), scale: S(0.5f), speed: 7, isParent: true);
        CreateEffect(ef_hit_0, oth_hit_rot, "E012_0010", rotDeg: V(90, 0, rot + 90), scale: S(0.7f), speed: 2, isParent: true);
        CreateEffect(ef_hit_type_B_0, oth_hit_rot, "E013_0004", rotDeg: V(90, 0, rot + 90), scale: S(0.35f), speed: 5, isParent: true);
        RotateAbs(oth_hit_rot, V(65, 0, rot), easingCurve: NO_CURVE);
    }

}
