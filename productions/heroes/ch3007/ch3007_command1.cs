/*
 * Plays an attack in which the attacker rises, gathers ice at three anchors and sends a storm over
 * the targets, who then stand frozen until the ice bursts. Action is the timeline: it places the
 * anchors, waits for the preloaded effects and times each step with WaitFrame. For each present
 * target it starts a Freeze, which runs beside it and isn't awaited, so the two keep in step
 * through their frame counts alone.
 */
namespace Productions;

/// <summary>Everybody stands in ice of their own, and all of it bursts at once.</summary>
public class ch3007_command1 : CommandProduction
{
    /// <summary>
    /// Loops and Freeze add an index to a base id, so the ids must leave room: par_charge_0 takes
    /// PARTICLE to PARTICLE + 2, par_dusane_0 takes + 4 and + 5, and par_cold_0 comes last because
    /// it grows with the target index.
    /// </summary>
    readonly ObjectListID ef_charge_ice_0 = EFFECT, ef_ice_pillar_0 = EFFECT + 2, ef_ice_brake_0 = EFFECT + 20, par_charge_0 = PARTICLE,
        par_ice_0 = PARTICLE + 3, par_dusane_0 = PARTICLE + 4, par_cold_0 = PARTICLE + 6, oth_charge_0 = OTHER, oth_charge_1 = OTHER + 1,
        oth_charge_2 = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(4002, 4006, 4007, 6004, 6007, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E003_0003", "E003_0006", "E003_0007");
        CreateEmptyObject(oth_charge_0, "oth_charge_0");
        MoveToRelativePos(oth_charge_0, attacker, 1.2f * V(-0.4f, 1.4f, -0.1f));
        // Starting at a tenth lets the later ScaleAbs to 1 make the charge swell tenfold along
        // with its anchor.
        ScaleAbs(oth_charge_0, 0.1f * V(1, 1, 1));
        SetParent(oth_charge_0, attacker);
        PutAnchor(oth_charge_1, attacker, V(0.7f, 0.7f, -0.1f));
        ScaleAbs(oth_charge_1, 0.1f * V(1, 1, 1));
        SetParent(oth_charge_1, attacker);
        PutAnchor(oth_charge_2, attacker, V(-0.7f, 0.7f, -0.1f));
        ScaleAbs(oth_charge_2, 0.1f * V(1, 1, 1));
        SetParent(oth_charge_2, attacker);
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: 0.2f);
        Move(attacker, V(0, 1, 0), F(40), Down30);
        yield return WaitFrame(2);

        PlaySE(6007, 0.6f);
        PlaySE(7009);
        CreateEffect(ef_charge_ice_0, oth_charge_0, "E003_0003", scale: 0.2f * V(1, 1, 1), speed: 2, loop: true, isBillboard: true, isParent: true);
        for (var k = 0; k < 3; k++)
        {
            CreateParticle(par_charge_0 + k, oth_charge_0 + k, "ch3007/dusane2_charge", isParent: true);
            ScaleAbs(oth_charge_0 + k, S(1), F(40));
        }
        Approach(V(0, 1.2f, 0), 45, 5.5f, F(30), Down30);
        yield return WaitFrame(25);

        CameraMove(V(0, 0, 0.5f), F(34), Down30);
        yield return WaitFrame(34);

        PlaySE(6004);
        PlaySkelAnime(attacker, "attack4", loop: true, speed: 2, mixDuration: 0.2f);
        CameraShake(0, 0.4f, F(8), F(1), NO_CURVE);
        CameraMove(V(0, 0, -3), F(10), Down50);
        CameraMovePivotAndCamera(V(-1.5f, 0, 0), F(10), Down50);
        Move(oth_charge_0, V(-0.4f, 0.1f, 0), F(10), Down50);
        CreateParticle(par_ice_0, oth_charge_0, "ch3007/dusane2_ice", rotDeg: V(0, 0, 55));
        for (var k = 0; k < 2; k++)
            CreateParticle(par_dusane_0 + k, oth_charge_1 + k, "ch3007/dusane2_dusane", rotDeg: V(0, 0, 40));
        yield return WaitFrame(2);

        BlowTargetAll();
        yield return WaitFrame(6);

        CameraShake(0, 0.05f, F(80), F(1), NO_CURVE);
        yield return WaitFrame(40);

        // The storm settles, or nobody could be seen in the ice.
        EndEmission(par_ice_0);
        for (var k = 0; k < 2; k++)
            EndEmission(par_dusane_0 + k);
        foreach (var i in PresentTargets())
            StartSubCoroutine(Freeze(i));
        // These 40 frames and the next 20 make up the 60 that Freeze takes to break the pillar, so
        // the damage appears as the ice bursts; change both sides together.
        yield return WaitFrame(40);

        SetEffectColorA(ef_charge_ice_0, 0, F(20));
        for (var k = 0; k < 3; k++)
            EndEmission(par_charge_0 + k);
        yield return WaitFrame(20);

        ShowDamageTargetAll(100);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "base-idling", mixDuration: 0.2f);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(40), Down20, isDefaultPos: true);
        ReturnBlowTargetAll();
        yield return WaitFrame(40);

        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    /// <summary>Somebody stands in ice until that bursts.</summary>
    IEnumerator Freeze(int index)
    {
        // 18 is the distance from ef_ice_pillar_0 at EFFECT + 2 to ef_ice_brake_0 at EFFECT + 20,
        // so it has to change if either id moves.
        var (pillar, frozen) = (At(ef_ice_pillar_0, index, 18), target + index);
        CreateEffect(pillar, frozen, "E003_0007", scale: S(0.8f), startColor: C(1, 1, 1, 0.5f));
        SetEffectZOffset(pillar, 2);
        CreateParticle(par_cold_0 + index, frozen, "ch3007/dusane2_cold");
        PutBehind(3, par_cold_0 + index);
        PlaySE(4006, pitch: 2);
        PlaySE(4007);
        PlaySE(4007, pitch: 0.7f);
        yield return WaitFrame(20);

        // Speed 0 holds the pillar at the stage it has reached after 20 frames, and it stands like
        // that for 40 more.
        SetEffectAnimeSpeed(pillar, 0);
        yield return WaitFrame(40);

        DestroyObject(pillar);
        // Three angles from 0 to 359 are drawn anew for each target, so that the bursts don't look
        // alike.
        CreateEffect(ef_ice_brake_0 + index, frozen, "E003_0006", V(0, 0.6f, 0), V(Random.Shared.Next(360), Random.Shared.Next(360), Random.Shared.Next(360)),
            speed: 2);
        PlaySE(4002);
    }
}
