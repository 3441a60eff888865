/*
 * Plays a leap attack whose beam comes from a tower raised behind the attacker. Action builds the
 * tower and the lamp anchor, then runs Pass for one present target after another, waiting for
 * each, so hits and damage come in turn. Only then are all of them thrown up together. The passes
 * share ef_beam_0: the first creates the beam and later ones turn it.
 */
using Game.Framework;

namespace Productions;

/// <summary>She asks somebody to stand behind her: the last lighthouse does. She leaps, and its light is her sword; all who stand in front go up, and come down.</summary>
public class ch3006_command1 : CommandProduction
{
    readonly ObjectListID ef_tower_0 = EFFECT, ef_dust_0 = EFFECT + 1, ef_glow_0 = EFFECT + 2, ef_beam_0 = EFFECT + 3, ef_shield_0 = EFFECT + 4,
        ef_jump_0 = EFFECT + 5, ef_hit_0 = EFFECT + 10, ef_fall_hit_0 = EFFECT + 20, par_charge_0 = PARTICLE, par_energy_bomb_0 = PARTICLE + 1,
        oth_lamp = OTHER + 1, oth_target_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(28, 57, 1009, 2007, 3015, 3018, 3019, 7010, 7015, 7021, 7031);

    protected override IEnumerator Action()
    {
        var load = Preload("E012_0012", "E013_0004", "E021_0008", "E041_0012", "E091_0034", "E091_0039", "E092_0005");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 30, 6, F(20), Down30);
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(5));
        yield return WaitFrame(16);

        // Loading started with the approach, and the tower must not be raised before it is done.
        yield return load;

        PlaySE(3019);
        CameraShake(0, 0.1f, F(40), F(1), ShakeLimitedUpToDown);
        CameraMovePivotAndCamera(V(-0.2f, 1.2f, 0), F(30), Down30);
        CameraSetDistance(9, F(30), Down30);
        // The glow, the charge particles and the beam all start at this anchor, and Pass measures
        // its angles from it. Moving it shifts them together.
        PutAnchor(oth_lamp, attacker, V(1.3f, 2.5f, 2.05f));
        CreateEffect(ef_dust_0, attacker, "E041_0012", V(1.3f, 0, 0.5f), isBillboard: true);
        // Starts almost flat at 0.02 of its height, overshoots to 1.12 while narrowing to 0.88,
        // and then settles at 1, which gives the rise some weight.
        CreateEffect(ef_tower_0, attacker, "E091_0039", V(1.3f, 0, 0.6f), scale: V(1, 0.02f, 1), isBillboard: true);
        SetEffectSortingOrder(ef_tower_0, SortingOrderList.SKEL_CHARA - 1);
        ScaleAbs(ef_tower_0, V(0.88f, 1.12f, 1), F(26), Down30);
        yield return WaitFrame(26);

        PlaySE(1009);
        ScaleAbs(ef_tower_0, S(1), F(8));
        PlaySkelAnime(attacker, "attack4", mixDuration: F(5));
        yield return WaitFrame(10);

        PlaySE(28, 0.5f);
        // The leap is given 40, but the return to the default position starts after 34 frames, so
        // the attacker comes down without hanging still.
        MoveB_Sprine(attacker, attacker, V(0.1f, 1.4f, 0), V(-0.3f, 1.2f, 0), F(40), Down50);
        CreateEffect(ef_jump_0, attacker, "E013_0004", scale: V(0.15f, 1, 0.1f), speed: 2);
        PlaySE(57);
        PlaySE(7031, 0.7f, 1.3f);
        CreateParticle(par_charge_0, oth_lamp, "ch3006/tavrel2_charge", isParent: true);
        SetMapColor(C(0.25f, 0.27f, 0.45f), F(12));
        CreateEffect(ef_glow_0, oth_lamp, "E021_0008", scale: S(0.3f), startColor: C(1, 0.9f, 0.6f, 0.8f), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_glow_0);
        ScaleAbs(ef_glow_0, S(2), F(30), Down30);
        yield return WaitFrame(34);

        EndEmission(par_charge_0);
        PlaySE(7021);
        PlaySE(2007, pitch: 1.5f);
        PlaySE(3015);
        PlaySkelAnime(attacker, "attack2", startTime: F(20));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(4), isDefaultPos: true);
        // Each pass takes 8 + 4 = 12 frames, so three targets keep the beam busy for 36 and the
        // sequence grows with the number present.
        foreach (var i in PresentTargets())
            yield return Pass(i);
        yield return WaitFrame(8);

        PlaySE(3018, pitch: 1.8f);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_beam_0, 0, F(8));
        CreateParticle(par_energy_bomb_0, oth_target_center, "ch3006/tavrel2_energy_bomb", V(0, 0.5f, 0));
        Move(par_energy_bomb_0, V(0, 10, 0), F(12));
        // The handle is waited for below, so the tower does not sink and Finish is not reached
        // while targets are in the air. The shield is shown in the meantime.
        var flight = StartSubCoroutine(ThrowTargets(ef_fall_hit_0));
        yield return WaitFrame(16);

        PlaySE(7015, 0.6f);
        CreateEffect(ef_shield_0, attacker, "E092_0005", V(-0.4f, 0.5f, -0.2f), scale: S(0.5f), isBillboard: true);
        SetEffectZOffset(ef_shield_0, 2);
        yield return flight;

        yield return WaitFrame(16);

        ScaleAbs(ef_tower_0, V(1, 0.02f, 1), F(20), Up30);
        // Given the same time as the shrinking, so the tower goes once it is flat again.
        DestroyObject(ef_tower_0, F(20));
        SetEffectColorA(ef_glow_0, 0, F(8));
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>The light cuts through the next one.</summary>
    IEnumerator Pass(int index)
    {
        var way = GetToTargetRelativePos(oth_lamp, target + index) + V(0, 0.4f, 0);
        // The beam turns only about z, so height and depth are folded into one vertical value. A
        // way of (-4, -2, -2) gives down = -1.74 - 1 = -2.74.
        var (across, down) = (way.X, 0.87f * way.Y + 0.5f * way.Z);
        // Both parts are negated, so a target straight along negative x gives 0 degrees. With
        // across = -4 and down = -2.74 the turn is about 34.
        var turn = V(0, 0, float.RadiansToDegrees(MathF.Atan2(-down, -across)));
        // Whether the beam exists tells the first pass from later ones. Both branches take 8, the
        // same as the wait below, so the beam is in place when the hit lands.
        if (ObjectIsExist(ef_beam_0))
            RotateAbs(ef_beam_0, turn, F(8), UpToDown);
        else
        {
            CreateEffect(ef_beam_0, oth_lamp, "E091_0034", rotDeg: turn, scale: S(1.1f), startColor: C(1, 1, 1, 0), isBillboard: true);
            SetEffectSortingOrder(ef_beam_0, 1);
            SetEffectColorA(ef_beam_0, 1, F(8));
        }
        yield return WaitFrame(8);

        // The pitch follows the slot: 1.0 for slot 0, 1.2 for slot 2.
        PlaySE(7010, 0.7f, 1 + 0.1f * index);
        CameraShake(0, 0.2f, F(12), F(1), ShakeLimitedDown);
        CreateEffect(At(ef_hit_0, index, 10), target + index, "E012_0012", V(0, 0.5f, 0), scale: S(0.8f), speed: 2, isBillboard: true);
        BlowTarget(index);
        ShowDamage(index, 70);
        yield return WaitFrame(4);
    }
}
