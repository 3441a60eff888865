/*
 * Runs an attack in three scenes that are cut together behind a curtain. Action starts at the
 * attacker, goes to a separate space where a huge figure drops down, charges and breathes fire,
 * and returns to the original world, where the fire reaches the targets. The anchor at the center
 * of the targets is put at the start and used again in the last scene. Each change of world has to
 * wait until the curtain is closed, and par_fire_0 serves twice, so the effects are cleared in
 * between.
 */
namespace Productions;

/// <summary>The boiler of the bathhouse has something to say. It clears its throat, and the steam arrives from far above.</summary>
public class ch5003_command2 : CommandProduction
{
    readonly ObjectListID ef_yorvel_0 = EFFECT, ef_ground_0 = EFFECT + 1, ef_focus_0 = EFFECT + 2, ef_charge_0 = EFFECT + 3, ef_impact_0 = EFFECT + 4,
        ef_smoke_0 = EFFECT + 5, ef_ground_break_0 = EFFECT + 6, par_fire_0 = PARTICLE, par_fire_1 = PARTICLE + 1, par_smoke_0 = PARTICLE + 2,
        oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(28, 1004, 3002, 3005, 3020, 7031, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0016", "E051_0024", "E062_0007", "E022_0005", "E005_0015", "E041_0003", "E051_0006");
        // Put while the targets are still on stage, for the two particles of the last scene.
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 55, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "emo-happy", mixDuration: F(5));
        yield return WaitFrame(15);

        FadeStart(clear, curtain, F(12));
        yield return WaitFrame(14);

        // Waited for only when the curtain is closed, so a slow load shows as a longer dark moment
        // and not as a frozen picture.
        yield return load;

        ToDifferentDimension();
        CreateEffect(ef_ground_0, attacker, "E051_0024", scale: S(3), speed: 0);
        SetEffectSortingOrder(ef_ground_0, -10);
        // Starts high above the view as a nearly black shape, mirrored by the negative x scale.
        // The move by -11 further down brings it from 14 to a height of 3, the height of the
        // camera pivot, and it gets its own colours only after the landing.
        CreateEffect(ef_yorvel_0, attacker, "E091_0016", V(3, 14, 0), scale: V(-1, 1, 1), startColor: C(0.1f, 0.1f, 0.12f), speed: 0, isBillboard: true);
        CameraMovePivotAndCameraToRelativePos(attacker, V(1.5f, 3, 0));
        CameraSetRotatePivot(V(25, 0, 0));
        CameraSetDistance(12);
        yield return WaitFrame(0);

        FadeStartFromCurrent(clear, F(12));
        yield return WaitFrame(6);

        Move(ef_yorvel_0, V(0, -11, 0), F(20), Up50);
        yield return WaitFrame(20);

        PlaySE(1004, pitch: 0.7f);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_ground_break_0, attacker, "E051_0006", V(0.5f, 0, 0.5f), V(0, 10, 0));
        CreateParticle(par_smoke_0, ef_ground_break_0, "ch5003/ch5003_2_smoke");
        yield return WaitFrame(22);

        PlaySE(3005);
        SetEffectColor(ef_yorvel_0, white, F(7));
        SetEffectColorA(ef_ground_break_0, 0, F(20));
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_focus_0, ef_yorvel_0, "E062_0007", V(-1.5f, 0, 0), V(0, 0, 90), S(0.9f), speed: 2, loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_focus_0, 1);
        yield return WaitFrame(30);

        // The effect is looped and would go on over the charging, so it is faded out first.
        SetEffectColorA(ef_focus_0, 0, F(15));
        yield return WaitFrame(15);

        PlaySE(7031, pitch: 0.8f);
        CameraShake(0, 0.2f, F(50), F(1), ShakeLimitedUp);
        // Sits at the same offset that the fire uses later, and its 50 frames match the wait and
        // the growing shake, so the blast starts where and when the charge ends.
        CreateEffect(ef_charge_0, ef_yorvel_0, "E022_0005", V(-3, 0, -1), scale: S(1.5f), duration: F(50), speed: 3.5f, isBillboard: true);
        Dye(ef_charge_0);
        yield return WaitFrame(50);

        PlaySE(3020);
        PlaySE(11002, 0.7f);
        CameraShake(0, 0.2f, F(120), F(1), NO_CURVE);
        CameraMovePivotAndCamera(V(-2, -1, 0), F(5), Up30);
        CameraSetDistance(15, F(5), Up30);
        CameraBlur(true, 0.3f);
        SetEffectSortingOrder(ef_yorvel_0, -1);
        CreateParticle(par_fire_0, ef_yorvel_0, "ch5003/ch5003_2_fire", V(-3, 0, -1), V(0, 0, 30));
        // Hangs on the fire particle, which therefore has to be created first. Its 120 frames
        // outlast the 68 until the scene is cleared, so it can't run out in view.
        CreateEffect(ef_impact_0, par_fire_0, "E005_0015", scale: S(2), duration: F(120), speed: 3, loop: true, isBillboard: true);
        DestroyChildren(ef_impact_0, "null3", "null4");
        Dye(ef_impact_0);
        yield return WaitFrame(10);

        CameraBlur(false);
        yield return WaitFrame(40);

        FadeStart(clear, curtain, F(15));
        yield return WaitFrame(18);

        // Clears the scene behind the closed curtain and frees par_fire_0, which the last scene
        // creates anew with another particle.
        DeleteAllEffects();
        yield return WaitFrame(0);

        ToOriginalWorld();
        CameraMovePivotAndCameraToPoint(GetTargetsCenterPos() + V(0, 0.5f, 0));
        CameraSetRotatePivot(V(55, 0, 0));
        CameraSetDistance(8);
        // Keeps the attacker 10 above the default position while the fire strikes. The jump at the
        // end brings the figure down from there.
        MoveToRelativePos(attacker, attacker, V(0, 10, 0), isDefaultPos: true);
        FadeStartFromCurrent(clear, F(20));
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedUp);
        yield return WaitFrame(12);

        PlaySE(3020, 0.7f, 0.8f);
        // The stream comes from up and to the side, and the hit follows 34 frames later, which
        // gives it time to arrive.
        CreateParticle(par_fire_0, oth_target_center, "ch5003/ch5003_2_fire_2", V(10, 10, 0), V(0, 0, 40));
        CameraShake(0, 0.7f, F(60), F(1), ShakeLimitedDown);
        yield return WaitFrame(34);

        PlaySE(3002);
        PlaySE(1004);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        yield return WaitFrame(24);

        // Stops the fire and lets smoke follow along nearly the same line, so the stream seems to
        // burn out.
        EndEmission(par_fire_0);
        CreateParticle(par_fire_1, oth_target_center, "ch5003/ch5003_2_fire_smoke", V(10, 10, 1), V(0, 0, 40));
        yield return WaitFrame(30);

        EndEmission(par_fire_1);
        // Starts the jump at frame 40, so only its later part is seen during the fall of 10
        // frames. Sound and dust come after that wait, when the feet touch the ground.
        PlaySkelAnime(attacker, "base-jump", startTime: F(40));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), isDefaultPos: true);
        yield return WaitFrame(10);

        PlaySE(28);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.8f), speed: 4, isBillboard: true);
        yield return WaitFrame(10);

        yield return Finish();
    }
}
