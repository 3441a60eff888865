/*
 * Plays a healing command in which an aura gathers around the attacker, bursts into petals, and
 * the targets then get a light followed by a number. Action does it all in one coroutine and walks
 * PresentTargets twice, first for the effects and 30 frames later for ShowDamage, so that the
 * figures come after the light.
 */
namespace Productions;

/// <summary>Petals drift over the company, and wounds close.</summary>
public class ch3002_command2 : CommandProduction
{
    readonly ObjectListID ef_aura_0 = EFFECT, ef_impact_0 = EFFECT + 2, ef_heal_0 = EFFECT + 50, par_aura_0 = PARTICLE + 25, par_flower_1 = PARTICLE + 27,
        dmy_center = OTHER;

    protected override void Preparation_Se() => LoadSE(6008, 7001, 7004, 7009, 7025);

    protected override IEnumerator Action()
    {
        var load = Preload("E005_0001", "E013_0005", "E031_0001");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "base-power-up", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 10, F(24), Down30);
        yield return WaitFrame(10);

        yield return load;

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateEffect(ef_aura_0, dmy_center, "E005_0001", startColor: elementColor.WithAlpha(0.35f), speed: 0.5f);
        SetEffectGrayScale(ef_aura_0);
        CreateParticle(par_aura_0, dmy_center, "ch3002/ch3002_2_aura");
        yield return WaitFrame(54);

        PlaySE(7025);
        PlaySE(6008);
        // Spreads and fades the aura over the same 30 frames as the wait below, so it is gone when
        // the healing starts.
        ScaleMul(ef_aura_0, V(10, 2, 10), F(30), Up30);
        SetEffectColorA(ef_aura_0, 0, F(30));
        CreateEffect(ef_impact_0, attacker, "E013_0005", scale: S(2), startColor: C(1, 1, 1, 0.5f));
        EndEmission(par_aura_0);
        CreateParticle(par_flower_1, attacker, "ch3002/ch3002_2_flower2", V(1, 1, 0));
        // Starts the petals 60 frames into their run instead of from an empty beginning.
        SetParticleTime(par_flower_1, F(60));
        yield return WaitFrame(30);

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        // The index offsets both the effect id and the target id, so each target has its own
        // effect from EFFECT + 50 upward.
        foreach (var i in PresentTargets())
        {
            CreateEffect(ef_heal_0 + i, target + i, "E031_0001", V(0, 0.6f, 0), scale: S(0.7f), isBillboard: true);
            SetEffectZOffset(ef_heal_0 + i, 2);
        }
        yield return WaitFrame(30);

        foreach (var i in PresentTargets())
            ShowDamage(i, 100);
        yield return WaitFrame(24);

        EndEmission(par_flower_1);
        yield return WaitFrame(36);

        yield return Finish();
    }
}
