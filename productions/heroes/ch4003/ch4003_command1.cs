/*
 * Plays a healing in which a charge grows beside the attacker, flies to the targets and throws
 * them up twice before the healing shows. Action sets the pace and calls Shock for both jolts, the
 * second higher and deeper in sound than the first. Shock shows no numbers; Action shows them
 * once, together with the hearts.
 */
namespace Productions;

/// <summary>Stand back! Two shocks throw the patient into the air, and a heart beats again.</summary>
public class ch4003_command1 : CommandProduction
{
    /// <summary>
    /// Goes with the spacing of the per-target IDs below: shocks start at + 52, sparks at + 62 and
    /// hearts at + 72. Change one and the others must follow.
    /// </summary>
    const int Room = 10;

    readonly ObjectListID ef_charge_0 = EFFECT, ef_heal_0 = EFFECT + 2, ef_shock_0 = EFFECT + 52, ef_sparks_0 = EFFECT + 62, ef_heart_0 = EFFECT + 72,
        par_heal_0 = PARTICLE, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(1009, 5001, 5007, 7008, 7009, 9069);

    protected override IEnumerator Action()
    {
        var load = Preload("E006_0006", "E006_0009", "E006_0014", "E031_0002", "E032_0001");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        Approach(V(0, 0.5f, 0), 45, 5.5f, F(24), Down30);
        yield return WaitFrame(14);

        PlaySE(9069, pitch: 1.4f);
        // Kept because the crackling runs on under both shocks and is faded out when the healing
        // starts.
        var crackling = PlaySE(5007, 0.5f);
        CreateEffect(ef_charge_0, attacker, "E006_0006", V(-0.5f, 0.6f, -0.3f), scale: S(0.1f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_charge_0, 3);
        Dye(ef_charge_0);
        ScaleAbs(ef_charge_0, S(0.55f), F(36), Up30);
        yield return WaitFrame(36);

        PlaySkelAnime(attacker, "emo-pride", speed: 2, mixDuration: F(5));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.6f, 0), F(14), Down30);
        MoveToRelativePos(ef_charge_0, oth_target_center, V(0, 0.6f, -0.3f), F(8), Up30);
        yield return WaitFrame(8);

        // The charge has just finished its 8-frame flight to the centre, and the shock takes its
        // place in the same frame.
        DestroyObject(ef_charge_0);
        Shock(0.6f, 1);
        yield return WaitFrame(30);

        Shock(1.1f, 0.8f);
        yield return WaitFrame(30);

        SetVolumeSEFade(crackling, 0, F(20));
        PlaySE(1009, 0.5f);
        PlaySE(7009);
        ShowHealing(ef_heal_0, par_heal_0);
        foreach (var i in PresentTargets())
        {
            CreateEffect(At(ef_heart_0, i, Room), target + i, "E032_0001", V(0, 0.42f, 0), scale: S(0.55f), isBillboard: true);
            SetEffectZOffset(At(ef_heart_0, i, Room), 3);
            ShowDamage(i, 100);
        }
        yield return WaitFrame(14);

        // The first of two beats, 24 frames apart.
        PlaySE(7008, 0.7f, 0.7f);
        yield return WaitFrame(24);

        PlaySE(7008, 0.7f, 0.7f);
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>
    /// Jolts every present target once. The height also sets the camera shake, so 0.6 shakes by
    /// 0.24 and 1.1 by 0.44. Both calls use the same effect IDs.
    /// </summary>
    void Shock(float height, float pitch)
    {
        PlaySE(5001, 0.7f, pitch);
        CameraShake(0, 0.4f * height, F(16), F(1), ShakeLimitedDown);
        foreach (var i in PresentTargets())
        {
            CreateEffect(At(ef_shock_0, i, Room), target + i, "E006_0014", V(0, 0.5f, 0), scale: S(0.9f), speed: 1.5f, isBillboard: true);
            SetEffectZOffset(At(ef_shock_0, i, Room), 3);
            CreateEffect(At(ef_sparks_0, i, Room), target + i, "E006_0009", V(0, 0.5f, 0), scale: S(0.7f), isBillboard: true, isParent: true);
            SetEffectZOffset(At(ef_sparks_0, i, Room), 2);
            Dye(At(ef_shock_0, i, Room), At(ef_sparks_0, i, Room));
            PlaySkelAnime(target + i, "base-jump", startTime: F(18), speed: 1.5f, mixDuration: F(3));
            // A jump with no distance, so they land where they stood. It takes 22 frames and the
            // callers wait 30, which brings everybody down before the next step.
            Move(target + i, V(0, 0, 0), F(22), isJump: true, jumpHeight: height);
        }
    }
}
