/*
 * Stages an attack in which fire leaves the attacker's hand, falls back, is driven into the target
 * and then bursts under a seal. Action is a single timed sequence: the hand fire hangs on an empty
 * object that follows a bone, is cut loose for the throw, and gives way to a second fire at the
 * blow. Damage comes in two parts, 40 at the blow and 60 at the explosion.
 */
namespace Productions;

/// <summary>A letter of fire is thrown up, caught with the fist, and sealed.</summary>
public class ch3013_command1 : CommandProduction
{
    readonly ObjectListID ef_energy_0 = EFFECT, ef_explosion_0 = EFFECT + 3, ef_impact_0 = EFFECT + 4,
        ef_seal_0 = EFFECT + 5, par_hand_fire_0 = PARTICLE, par_fire_0 = PARTICLE + 1, par_wind_0 = PARTICLE + 2, oth_hand_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1003, 1010, 1027, 3001, 3006, 3014, 3021);

    protected override IEnumerator Action()
    {
        var load = Preload("E005_0006", "E002_0005", "E013_0003", "E091_0027");
        CreateEmptyObject(oth_hand_center, "oth_hand_center");
        // The object takes its place from the bone, so whatever is parented to it moves with the
        // animated arm.
        SetFollowBone(oth_hand_center, attacker, "arm-back1");
        yield return WaitFrame(0);

        Approach(V(0, 0.5f, 0), 25, 6, F(28), Down30);
        yield return WaitFrame(14);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(16);

        PlaySE(3001);
        CreateParticle(par_hand_fire_0, oth_hand_center, "ch3013/ch3013_1_fire", V(0.2f, 0, 0), isParent: true);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "attack7", startTime: F(3), mixDuration: F(20));
        yield return WaitFrame(20);

        // The follower changes from one arm bone to another during attack7. The old link is
        // dropped and a frame step passes before the new one is set, and the fire stays its child
        // throughout.
        RemoveFollowBone(oth_hand_center);
        yield return WaitFrame(0);

        SetFollowBone(oth_hand_center, attacker, "arm1");
        yield return WaitFrame(2);

        CameraShake(0, 0.2f, F(10), F(1), ShakeLimitedDown);
        PlaySE(3014);
        // The fire must leave its parent before it flies, or the moving arm would go on carrying
        // it.
        RemoveParent(par_hand_fire_0);
        Move(par_hand_fire_0, V(0, 10, 0), F(10));
        yield return WaitFrame(14);

        CameraMovePivotAndCamera(V(1, 0, 0), F(30), Down30);
        CameraSetDistance(8, F(30), Down30);
        PlaySkelAnime(attacker, "attack-unique20", loop: true);
        Move(attacker, V(1, 0, 0), F(30), Down30);
        CreateParticle(par_wind_0, attacker, "ch3013/ch3013_1_charge_wind", V(0, 0.7f, 0), isParent: true);
        yield return WaitFrame(28);

        // Exactly undoes the rise of 10. The blow starts after 9 of the 10 frames, just before the
        // fire is fully down.
        Move(par_hand_fire_0, V(0, -10, 0), F(10));
        yield return WaitFrame(9);

        CameraMovePivotAndCameraToRelativePos(target, V(0, 0.5f, 0), F(10), Down30);
        CameraSetDistance(6, F(10), Down30);
        CameraShake(0, 0.7f, F(20), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique21", speed: 2);
        // The attacker ends at x -1 from the target, while the impact and the second fire are
        // placed or sent towards negative x as well.
        MoveToRelativePos(attacker, target, V(-1, 0, 0), F(20), Down50);
        PlaySE(1010);
        CreateEffect(ef_impact_0, attacker, "E013_0003", V(-2, 0.6f, 0), V(0, 0, -90), speed: 2);
        CreateParticle(par_fire_0, attacker, "ch3013/ch3013_1_fire_2", V(0, 0.7f, 0));
        Move(par_fire_0, V(-2.5f, 0, 0), F(20), Down50);
        EndEmission(par_hand_fire_0);
        yield return WaitFrame(10);

        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        PlaySE(1027);
        PlaySE(3006);
        BlowTargetAll();
        ShowDamageTargetAll(40);
        CreateEffect(ef_energy_0, target, "E005_0006", V(0, 0.7f, 0), scale: S(2), startColor: C(1, 0.6f, 0.25f), speed: 2, loop: true, isBillboard: true,
            isParent: true);
        SetEffectGrayScale(ef_energy_0);
        yield return WaitFrame(12);

        // The fire is shut in: nothing moves any more where the seal is pressed on.
        EndEmission(par_fire_0);
        EndEmission(par_wind_0);
        yield return WaitFrame(12);

        CreateEffect(ef_seal_0, target, "E091_0027", V(0, 0.7f, 0), V(90, 0, 0), S(1.1f), isBillboard: true);
        SetEffectZOffset(ef_seal_0, 4);
        SetEffectSortingOrder(ef_seal_0, 2);
        // The seal shrinks from 1.1 to 0.7 in 6 frames, and the sound and shake wait for just that
        // long, so they mark the moment it is pressed home.
        ScaleAbs(ef_seal_0, S(0.7f), F(6), Up50);
        yield return WaitFrame(6);

        PlaySE(1003);
        CameraShake(0, 0.4f, F(12), F(1), ShakeLimitedDown);
        yield return WaitFrame(20);

        CameraSetDistance(5, F(40), Up30);
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedUp);
        // The growth lasts F(40) but only 34 frames are waited for, so the explosion breaks in
        // while the energy is still swelling.
        ScaleMul(ef_energy_0, S(1.7f), F(40), Up30);
        yield return WaitFrame(34);

        CameraSetDistance(6, F(20), Down50);
        ShowDamageTargetAll(60);
        PlaySE(3021);
        CreateEffect(ef_explosion_0, target, "E002_0005", V(0, 0.7f, 0), V(0, 180, 0), isBillboard: true);
        SetEffectZOffset(ef_explosion_0, 1);
        FadeFlash(glare.WithAlpha(0.8f), F(5), F(2), F(5));
        yield return WaitFrame(10);

        // The explosion has been shown for 10 frames; it now jumps to F(30) and runs on at 0.6
        // speed. Seal and energy are removed in the same step, while the 12-frame flash is still
        // fading.
        SetEffectAnimeTime(ef_explosion_0, F(30));
        SetEffectAnimeSpeed(ef_explosion_0, 0.6f);
        DestroyObject(ef_seal_0);
        DestroyObject(ef_energy_0);
        CameraShake(0, 0.7f, F(60), F(1), ShakeLimitedDown);
        yield return WaitFrame(50);

        yield return LeapBack();
    }
}
