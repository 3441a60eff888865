/*
 * Plays one attack as a coroutine: the attacker leaps back, sends a flying cut ahead, dashes after
 * it and strikes a second cut across the first, then a locker shuts over the target. Action does
 * the fight and waits for PutAway, which plays the locker scene, before the leap back ends it.
 * LeapAway and LeapBack frame the whole and are waited for as well. The cuts, the locker and the
 * camera are aimed at the first target, while blow and damage go to all.
 */
namespace Productions;

/// <summary>Locker number seven: the cut is sent ahead, he arrives with it, and what he has found is put away until somebody asks for it.</summary>
public class ch5008_command1 : CommandProduction
{
    /// <summary>
    /// The two cuts, hits and brake clouds have ids of their own because both of a pair can be on
    /// screen at once.
    /// </summary>
    readonly ObjectListID ef_thunder_0 = EFFECT, ef_thunder_impact_0 = EFFECT + 1, ef_slash_0 = EFFECT + 2, ef_slash_1 = EFFECT + 3, ef_hit_0 = EFFECT + 4,
        ef_hit_1 = EFFECT + 5, ef_aura_0 = EFFECT + 6, ef_locker_0 = EFFECT + 7, ef_dust_0 = EFFECT + 8, ef_puff_0 = EFFECT + 9, par_brake_0 = PARTICLE, par_brake_1 = PARTICLE + 1;

    protected override void Preparation_Se() => LoadSE(27, 30, 103, 1003, 1004, 1012, 2003, 2005, 2007, 5001, 5006);

    protected override IEnumerator Action()
    {
        var load = Preload("E006_0013", "E013_0004", "E011_0015", "E012_0008", "E012_0010", "E021_0009", "E091_0048", "E041_0003");
        Approach(V(0, 0.5f, 0), 25, 7, F(18), Down30);
        yield return WaitFrame(9);

        yield return load;

        yield return LeapAway(3, par_brake_0);

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(10));
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(14), Down30);
        yield return WaitFrame(14);

        PlaySE(5001, 0.8f);
        CreateEffect(ef_thunder_0, attacker, "E006_0013", isParent: true);
        CreateEffect(ef_thunder_impact_0, attacker, "E013_0004", scale: S(0.8f), isParent: true);
        // The pose begun 14 frames earlier is started again as a loop, so that he can hold it for
        // the 40 frames of charging.
        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(2));
        CameraShake(0, 0.4f, F(30), F(1), ShakeLimitedDown);
        CreateEffect(ef_aura_0, attacker, "E021_0009", V(0, 0.6f, 0), scale: S(1.2f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_aura_0, -1);
        yield return WaitFrame(40);

        PlaySE(2007);
        PlaySE(5006);
        // Growing to 3 while fading to nothing, the aura bursts away from him as the cut leaves.
        ScaleAbs(ef_aura_0, S(3), F(20), Down30);
        SetEffectColorA(ef_aura_0, 0, F(20));
        PlaySkelAnime(attacker, "attack-unique21", speed: 2, mixDuration: F(2));
        CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_slash_0, attacker, "E011_0015", V(1, 1, 0), V(45, 0, 0), V(0.3f, -0.3f, 0.6f), loop: true);
        // The cut flies for 40 frames, which is the sum of the two waits of 20 below. The camera
        // has the same time and easing and so arrives with it.
        MoveToRelativePos(ef_slash_0, target, V(1, 1, 0), F(40), Up50);
        CameraMovePivotAndCameraToRelativePos(target, V(0.5f, 0.5f, 0), F(40), Up50);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(10));
        yield return WaitFrame(20);

        PlaySE(1012);
        PlaySkelAnime(attacker, "attack-unique22", loop: true, mixDuration: F(2));
        // The dash lasts 20 frames but the strike comes after 2, so he cuts while still sliding.
        // The brake smoke starts at frame 5 and stops at 15, before he stands.
        MoveToRelativePos(attacker, target, V(-2, 0, 0), F(20), Down50);
        CameraMovePivotAndCameraToRelativePos(target, V(-0.8f, 0.5f, 0), F(20), Down50);
        yield return WaitFrame(2);

        PlaySE(2005);
        PlaySE(2003, pitch: 0.8f);
        FadeFlash(glare.WithAlpha(0.7f), F(2), F(1), F(4));
        CameraShake(0, 0.4f, F(60), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique23");
        CameraSetRotatePivot(V(25, 20, 0));
        // Turned by -45 degrees where the first cut has 45, and set at the same offset from the
        // target, so that the two form a cross.
        CreateEffect(ef_slash_1, target, "E011_0015", V(1, 1, 0), V(-45, 0, 0), V(0.3f, -0.3f, 0.6f), loop: true);
        CreateEffect(ef_hit_0, target, "E012_0008", V(0, 1, 0), speed: 2);
        CreateEffect(ef_hit_1, target, "E012_0010", V(0, 1, 0), scale: S(2), speed: 2, isBillboard: true);
        // The first of two showings; the second, with 100, comes when the locker shuts.
        ShowDamageTargetAll(60);
        BlowTargetAll();
        yield return WaitFrame(3);

        CreateParticle(par_brake_1, attacker, "common_brake_smoke", isParent: true);
        // Multiplying keeps the uneven, mirrored shape: (0.3, -0.3, 0.6) becomes (0.48, -0.48,
        // 0.96). An absolute S(1.6f) would flatten it to three equal sides.
        ScaleMul(ef_slash_0, S(1.6f), F(40), Down30);
        ScaleMul(ef_slash_1, S(1.6f), F(40), Down30);
        SetEffectColorA(ef_slash_0, 0, F(40));
        SetEffectColorA(ef_slash_1, 0, F(40));
        yield return WaitFrame(10);

        EndEmission(par_brake_1);
        yield return WaitFrame(10);

        // The cuts have faded for 20 of their 40 frames here; the rest runs out behind the locker,
        // whose first two waits take 24.
        yield return PutAway();

        yield return LeapBack();
    }

    /// <summary>Whoever is in it would like to come out.</summary>
    IEnumerator PutAway()
    {
        // The locker loops and does not end by itself; it stays until it is destroyed below. Its
        // offset of 4 is the same as that of the puff that takes its place.
        CreateEffect(ef_locker_0, target, "E091_0048", V(0, 0.85f, 0), scale: Readable(1.4f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_locker_0, 4);
        yield return WaitFrame(6);

        PlaySE(1004, 0.8f, 1.2f);
        PlaySE(103);
        CameraShake(0, 0.4f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_dust_0, target, "E013_0004", scale: S(0.35f), speed: 2);
        ShowDamageTargetAll(100);
        yield return WaitFrame(18);

        // Two knocks from inside: the locker shakes for 8 of 13 frames, and the 5 still ones
        // between keep them apart.
        for (var knock = 0; knock < 2; knock++)
        {
            PlaySE(1003, 0.5f, 1.6f);
            ObjectMoveShake(ef_locker_0, V(0.05f, 0, 0), F(8));
            yield return WaitFrame(13);
        }
        DestroyObject(ef_locker_0);
        // Created in the same step in which the locker goes, so that the cloud covers its
        // disappearance. Nothing waits for it here; it plays on while he leaps back.
        CreateEffect(ef_puff_0, target, "E041_0003", V(0, 0.3f, 0), scale: S(0.9f), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_puff_0, 4);
    }
}
