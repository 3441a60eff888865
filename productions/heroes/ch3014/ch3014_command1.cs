/*
 * Stages healing for the targets as one timed sequence: an invocation at the attacker, a move of
 * the camera to the targets, a sun that grows above them, and then the figures.
 */
namespace Productions;

/// <summary>The sky clears over the company.</summary>
public class ch3014_command1 : CommandProduction
{
    /// <summary>
    /// The ids between ef_heal_0 and ef_sun_0, EFFECT + 3 to EFFECT + 59, are not named here.
    /// </summary>
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_heal_0 = EFFECT + 2, ef_sun_0 = EFFECT + 60,
        par_heal_0 = PARTICLE, oth_center = OTHER, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E031_0002", "E062_0013");
        PutAnchor(oth_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "base-idling-magic", mixDuration: F(10));
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 10, F(24), Down30);
        yield return WaitFrame(10);

        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, oth_center);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(24), Down30);
        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        SetMapColor(white, F(30), Down30);
        // The sun starts invisible at 0.3 of its size, is fully visible after 15 frames and grows
        // for 40, so it is still growing when the figures come up at frame 30.
        CreateEffect(ef_sun_0, oth_target_center, "E062_0013", V(0, 3.3f, 0), scale: S(0.3f), startColor: C(1, 1, 1, 0), speed: 0.5f, isBillboard: true);
        SetEffectColorA(ef_sun_0, 1, F(15));
        ScaleAbs(ef_sun_0, S(1), F(40), Down50);
        ShowHealing(ef_heal_0, par_heal_0);
        yield return WaitFrame(30);

        // Goes through the present targets one by one, so with none present no figure is shown and
        // the sequence simply runs on.
        foreach (var i in PresentTargets())
            ShowDamage(i, 100);
        yield return WaitFrame(60);

        yield return Finish();
    }
}
