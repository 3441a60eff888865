/*
 * Kicks the target upward twice, catches it on a ball over an umbrella, spins it there and throws
 * it off before he goes home. Action holds the sequence and waits for OpenUmbrella and Spin in
 * turn; Kick only starts things and returns at once. The target changes owner on the way: Spin
 * makes it a child of the pivot anchor, and Action must release it before the fall. Both anchors
 * are placed at the start, while the target still stands on its own ground.
 */
namespace Productions;

/// <summary>A volunteer from the audience goes round on top of his umbrella: ten times, at no extra charge.</summary>
public class ch6009_command1 : CommandProduction
{
    readonly ObjectListID ef_hit_0 = EFFECT, ef_hit_impact_0 = EFFECT + 3, ef_fall_hit_0 = EFFECT + 6, ef_flash_hit_0 = EFFECT + 7, ef_spark_0 = EFFECT + 8,
        ef_smoke_0 = EFFECT + 9, ef_ball_0 = EFFECT + 10, ef_umbrella_0 = EFFECT + 11, par_ball_fire_0 = PARTICLE + 11, oth_hit_rot = OTHER + 2,
        oth_enemy_rot = OTHER + 3;

    protected override void Preparation_Se() => LoadSE(27, 28, 1001, 1009, 1029, 2012, 3001);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0010", "E013_0006", "E013_0004", "E011_0002", "E001_0004", "E041_0003", "E091_0017", "E051_0020");
        PutAnchor(oth_hit_rot, target, V(0, 0.7f, 0.2f));
        // The pivot is 2.9 up and the target is later brought to 2.4, so it turns about a point
        // 0.5 above its own origin and not about its feet.
        PutAnchor(oth_enemy_rot, target, V(0, 2.9f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 25, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "base-jump");
        yield return WaitFrame(12);

        // The way from the target to the attacker, taken before he leaves his place. The closing
        // camera move needs it, and by then he stands elsewhere.
        var home = GetToTargetRelativePos(target, attacker);
        PlaySE(27, pitch: 1.5f);
        CameraMovePivotAndCameraToRelativePos(target, V(0.75f, 1, 0), F(10), Down30);
        MoveToRelativePos(attacker, target, V(0.5f, 0, 0), F(30), DownToUp, isJump: true, jumpHeight: 1.5f);
        PlaySkelAnime(attacker, "attack-unique20", speed: 1.5f, mixDuration: F(5));
        yield return WaitFrame(10);

        // The leap lasts 30 frames. He holds the pose through 15 of them and goes on at double
        // speed for the last 5, so that the kick falls on the landing.
        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(10);

        CameraMovePivotAndCameraToRelativePos(target, V(0.5f, 0.5f, 0), F(10), Up30);
        yield return WaitFrame(5);

        SetSkelPlaySpeed(attacker, 2);
        yield return WaitFrame(5);

        BlowTargetAll();
        Kick(0, 60, 1);
        Move(target, V(0, 0.5f, 0), F(25), DownToUp, isJump: true, jumpHeight: 1);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique21", speed: 1.5f, mixDuration: F(2));
        yield return WaitFrame(15);

        CameraMovePivotAndCameraToRelativePos(attacker, V(-0.5f, 1.2f, 0), F(18), Down30);
        // He landed 0.5 beside the target and now hops 0.5 back, which puts him right below the
        // pivot. The umbrella and the ball are created over him and rely on that.
        MoveToRelativePos(attacker, attacker, V(-0.5f, 0, 0), F(30), DownToUp, isJump: true, jumpHeight: 1);
        // Sends the target far above the scene; OpenUmbrella fetches it from there.
        Move(target, V(0, 10, 0), F(10));
        Kick(1, 90, 0.8f);
        yield return WaitFrame(20);

        yield return OpenUmbrella();

        yield return Spin();

        ShowDamageTargetAll(40);
        CameraShake(0, 0.4f, F(10), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack2", startTime: F(20), speed: 2, mixDuration: F(3));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), DownToUp, isDefaultPos: true, isJump: true, jumpHeight: 2);
        PlaySE(1029);
        CreateEffect(ef_flash_hit_0, attacker, "E011_0002", V(0, 0.7f, 0), V(0, 0, -90), S(0.7f), speed: 1.5f);
        // The target is still a child of the pivot and rises with it. The ball and the umbrella
        // are not, so they get the same move of their own.
        Move(oth_enemy_rot, V(0, 10, 0), F(10));
        Move(ef_ball_0, V(0, 10, 0), F(10));
        Move(ef_umbrella_0, V(0, 10, 0), F(10));
        EndEmission(par_ball_fire_0);
        CameraMovePivotAndCamera(V(0.25f, 1, 0), F(10), Down30);
        yield return WaitFrame(20);

        // Half of home is the midpoint between the two default places: if he began 4 away from the
        // target, the camera goes to 2.
        CameraMovePivotAndCameraToRelativePos(target, home / 2 + V(0, 0.5f, 0), F(10), Up30, isDefaultPos: true);
        CameraSetDistance(7, F(10), Up30);
        yield return WaitFrame(10);

        PlaySE(28, 0.6f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 3);
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(8));
        // The release comes first, so that the pivot no longer carries the target, and then its
        // rotation is set upright for the fall.
        RemoveParent(target);
        RotateAbs(target, V(0, 0, 0));
        yield return DropTargets(ef_fall_hit_0);
        yield return WaitFrame(30);

        yield return Finish();
    }

    /// <summary>
    /// The index picks a separate pair of effect ids, so the second kick does not take over those
    /// of the first. The effects sit on the anchor from the start, not on the moving target.
    /// </summary>
    void Kick(int index, float turn, float pitch)
    {
        PlaySE(1001, pitch: pitch);
        CameraShake(0, 0.4f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_impact_0 + index, oth_hit_rot, "E013_0006", rotDeg: V(90, 0, turn + 90), scale: S(0.3f), startColor: elementColor, speed: 7);
        CreateEffect(ef_hit_0 + index, oth_hit_rot, "E012_0010", scale: S(0.45f), speed: 2, isBillboard: true);
        ShowDamageTargetAll(20);
    }

    /// <summary>The umbrella turns, and on it a ball that catches fire.</summary>
    IEnumerator OpenUmbrella()
    {
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, speed: 3, mixDuration: F(5));
        CameraMovePivotAndCamera(V(0, 0.6f, 0), F(30), UpToDown);
        CameraSetDistance(7.5f, F(30), UpToDown);
        // Together with the 20 frames after the second kick this makes 30, the length of his hop,
        // so the smoke and the umbrella come when he is down.
        yield return WaitFrame(10);

        PlaySE(28, 0.6f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 3);
        CreateEffect(ef_umbrella_0, attacker, "E051_0020", V(0, 1.6f, 0), scale: S(0.1f), speed: 2, loop: true, isBillboard: true);
        ScaleAbs(ef_umbrella_0, S(1), F(8), Down30);
        CreateEffect(ef_ball_0, attacker, "E091_0017", V(0, 4, 0), scale: S(0.5f), speed: 2, loop: true, isBillboard: true);
        // The ball starts at 4 and sinks by 1.8, so it rests at 2.2, a little below the 2.4 at
        // which the target arrives.
        Move(ef_ball_0, V(0, -1.8f, 0), F(20), Up30);
        yield return WaitFrame(30);

        PlaySE(3001, pitch: 1.2f);
        CreateParticle(par_ball_fire_0, ef_ball_0, $"ch6009/ch6009_1_ball_{elementName}", V(0, 0, 0.1f), isParent: true);
        SetEffectAnimeSpeed(ef_ball_0, 3);
        // Counted from the default place and not from where the target is now, so the height of
        // the kick does not matter.
        MoveToRelativePos(target, target, V(0, 2.4f, 0), F(10), isDefaultPos: true);
        yield return WaitFrame(10);
    }

    IEnumerator Spin()
    {
        var whirl = PlaySE(2012, 0.7f, 1.5f);
        CameraShake(0, 0.05f, F(90), F(1), NO_CURVE);
        CreateEffect(ef_spark_0, attacker, "E001_0004", V(0.2f, 2.3f, 0), scale: S(0.3f), duration: F(90), speed: 5, loop: true, isBillboard: true);
        // The parent has to be set before the rotation starts, since only the anchor is turned and
        // the target is carried round by it.
        SetParent(target, oth_enemy_rot);
        // 3600 degrees are ten turns, and the 90 frames match the wait, the shake and the sparks.
        RotateAdd(oth_enemy_rot, V(0, 0, 3600), F(90), UpToDown);
        yield return WaitFrame(90);

        SetVolumeSE(whirl, 0);
    }
}
