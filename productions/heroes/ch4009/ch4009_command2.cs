/*
 * Plays a chain of blows: two slaps, a charge, and a heavy hit that sends the target out on the
 * left and back in from the right. Blows and damage go to the targets together, but the flight is
 * played with target alone. Toss runs beside Action and moves that same target, so it has to be
 * done before Action takes hold of it again. Slap and HitHard make the hit effects at the attacker
 * and at the target, and places are put back at the end.
 */
namespace Productions;

/// <summary>Whoever has to stay behind leaves the picture on one side and comes back on the other.</summary>
public class ch4009_command2 : CommandProduction
{
    readonly ObjectListID ef_hit_0 = EFFECT, ef_hit_1 = EFFECT + 1, ef_hit_2 = EFFECT + 3, ef_hit_3 = EFFECT + 4, ef_hit_4 = EFFECT + 5, ef_hit_5 = EFFECT + 6,
        ef_light_0 = EFFECT + 10, ef_ground_impact_0 = EFFECT + 11, par_chage_0 = PARTICLE, par_smoke_0 = PARTICLE + 1, oth_target_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1001, 1003, 1011, 3006, 3016, 6005, 6008, 7021, 7024);

    protected override IEnumerator Action()
    {
        var load = Preload("E013_0006", "E012_0010", "E013_0004", "E012_0004");
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 20, 5, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique20", speed: 0.5f, mixDuration: 0.2f);
        PlaySE(6008, 0.3f, 1.5f);
        MoveB_Sprine(attacker, attacker, V(1, 0, 0), V(1, 1, 0), F(20), Down30);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(-0.5f, 0, 0), F(25), Down90);
        PlaySE(6005, 0.3f, 1.5f);
        // The motion began at half speed for the wind-up; the rush plays it at 1.5.
        SetSkelPlaySpeed(attacker, 1.5f);
        MoveToRelativePos(attacker, oth_target_center, V(0.7f, 0, 0), F(20), Down90);
        yield return WaitFrame(3);

        CameraSetDistance(4, F(2), Down30);
        // This wait lets the quick zoom to 4 begin before the call for 5 follows; together they
        // make a short jolt of the camera.
        yield return WaitFrame(0);

        CameraSetDistance(5, F(10), Down30);
        BlowTargetAll();
        // Started without a yield, so the slap goes on at once. Toss needs 5 + 32 frames and a
        // last move of F(10), 47 in all, while Action reaches for the target again after about
        // 114.
        StartSubCoroutine(Toss());
        PlaySE(1001, pitch: 0.8f);
        Slap(-30);
        yield return WaitFrame(15);

        CameraMovePivotAndCamera(V(0.5f, 0, 0), F(20), Down30);
        PlaySkelAnime(attacker, "attack-unique21");
        Move(attacker, V(0.5f, 0, 0), F(20), Down30);
        yield return WaitFrame(20);

        PlaySE(6005, 0.3f, 1.5f);
        CameraMovePivotAndCamera(V(-1, 0, 0), F(5), Down40);
        MoveB_Sprine(attacker, attacker, V(-1, 0, 0), V(-1, 0.5f, 0), F(5), Down40);
        yield return WaitFrame(3);

        PlaySE(1003);
        // The opposite sign tilts the effects the other way. They take the same two ids as the
        // first slap, 38 frames earlier.
        Slap(30);
        CameraSetDistance(4, F(2), Down30);
        yield return WaitFrame(0);

        CameraSetDistance(5, F(10), Down30);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(1, 0.5f, 0), F(20), Down30);
        Move(attacker, V(1, 0, 0), F(20), Down30);
        PlaySkelAnime(attacker, "attack-unique22", mixDuration: 0.2f);
        yield return WaitFrame(10);

        PlaySE(7024);
        CreateParticle(par_chage_0, attacker, $"ch4009/ch4009_2_charge_{elementName}", V(-0.2f, 0.6f, 0));
        CameraSetDistance(3, F(36), Up50);
        yield return WaitFrame(36);

        CameraSetDistance(5, F(40), Down40);
        PlaySE(7021, pitch: 1.5f);
        EndEmission(par_chage_0);
        SetSkelPlayTime(attacker, F(10));
        // Time set and speed 0 hold one pose while the target falls, until attack-unique24 starts.
        SetSkelPlaySpeed(attacker, 0);
        CreateEffect(ef_light_0, attacker, "E012_0004", V(-0.2f, 0.6f, 0), scale: S(1.5f), isBillboard: true);
        yield return WaitFrame(10);

        MoveToRelativePos(target, attacker, V(-1.5f, 0, 0), F(36), Up30);
        // One frame less than the fall, so the blow comes just as the target arrives, 1.5 to the
        // left of the attacker.
        yield return WaitFrame(35);

        CameraBlur(true, 0.3f);
        CameraShake(0, 0.2f, F(60), F(1), ShakeLimitedDown);
        CameraMovePivotAndCamera(V(-1, 0, 0), F(10), Down50);
        PlaySkelAnime(attacker, "attack-unique24", startTime: F(20));
        Move(attacker, V(-1, 0, 0), F(10), Down50);
        // Has to come after the fall, as its effects are placed by the target.
        HitHard();
        ShowDamageTargetAll(50);
        yield return WaitFrame(40);

        // Ends the blur switched on before the blow; without this it would stay on for the rest of
        // the scene.
        CameraBlur(false);
        Move(attacker, V(-1, 0, 0), F(30), Down50);
        Move(target, V(-10, 0, 0), F(10));
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        yield return WaitFrame(14);

        Retreat(F(20));
        yield return WaitFrame(20);

        // With the target gone to the left, it is set without a duration at 5 right and 2 up from
        // its default place. From there x runs 5, 1.5, 0: a fast fall, then a slide of F(30) home.
        MoveToRelativePos(target, target, V(5, 2, 0), isDefaultPos: true);
        yield return WaitFrame(0);

        MoveToRelativePos(target, target, V(1.5f, 0, 0), F(5), isDefaultPos: true);
        yield return WaitFrame(5);

        PlaySE(3016);
        CreateEffect(ef_ground_impact_0, target, "E013_0004", rotDeg: V(20, 0, 0), scale: S(0.5f), speed: 2);
        CreateParticle(par_smoke_0, target, "ch4009/ch4009_2_smoke");
        ShowDamageTargetAll(100);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        MoveToRelativePos(target, target, V(0, 0, 0), F(30), Down50, isDefaultPos: true);
        yield return WaitFrame(30);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(20), isDefaultPos: true, isJump: true, jumpHeight: 2);
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.2f);
        ReturnBlowTargetAll();
        // The jump home takes F(20), so ten frames are left for the idle motion before the end.
        yield return WaitFrame(30);

        End();
    }

    /// <summary>Pressed down, thrown up in an arc, and out of the picture.</summary>
    IEnumerator Toss()
    {
        ShowDamageTargetAll(10);
        ScaleMul(target, V(1, 0.8f, 1), F(2));
        yield return WaitFrame(5);

        // 0.8 times 1.25 is 1, so the target gets its full height back; a change to one factor
        // needs the other changed too.
        ScaleMul(target, V(1, 1.25f, 1), F(5));
        Move(target, V(-0.25f, 0.5f, 0), F(37), isJump: true, jumpHeight: 1.5f);
        // Five frames short of the arc's F(37), so the target is sent upward before it has come
        // down.
        yield return WaitFrame(32);

        ShowDamageTargetAll(10);
        Move(target, V(0, 10, 0), F(10));
    }

    /// <summary>
    /// The turn is the tilt in degrees about z, and its sign tells the two slaps apart.
    /// </summary>
    void Slap(float turn)
    {
        CameraShake(0, 0.4f, F(10), F(1), ShakeLimitedDown);
        CreateEffect(ef_hit_0, attacker, "E013_0006", V(-0.5f, 0.6f, -0.1f), V(30, 0, turn), S(0.5f), speed: 5);
        CreateEffect(ef_hit_1, attacker, "E012_0010", V(-0.5f, 0.6f, -0.1f), V(30, 0, turn), S(0.6f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_hit_1, 3);
    }

    void HitHard()
    {
        PlaySE(3006);
        PlaySE(1011);
        // Two of the same effect at 30 and -30 degrees make a cross.
        CreateEffect(ef_hit_2, target, "E013_0006", V(0, 0.3f, -0.1f), V(50, 0, 30), S(0.5f), speed: 3);
        CreateEffect(ef_hit_3, target, "E013_0006", V(0, 0.3f, -0.1f), V(50, 0, -30), S(0.5f), speed: 3);
        CreateEffect(ef_hit_4, target, "E012_0010", V(0, 0.6f, -0.1f), scale: S(0.7f), speed: 0.5f, isBillboard: true);
        SetEffectZOffset(ef_hit_4, 3);
        CreateEffect(ef_hit_5, target, "E013_0004", V(0, 0.3f, -0.1f), V(90, 0, 0), S(0.7f), isBillboard: true);
    }
}
