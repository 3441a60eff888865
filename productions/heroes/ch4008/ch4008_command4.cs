/// <summary>An order is an order: everybody is glad at the same moment.</summary>
public class ch4008_command4 : CommandProduction
{
    readonly ObjectListID ef_aura_0 = EFFECT, ef_heal_0 = EFFECT + 1, ef_heal_1 = EFFECT + 2, par_heal_0 = PARTICLE, dmy_center = OTHER,
        dmy_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0003", "E031_0001", "E031_0002");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(10);

        yield return load;

        PlaySE(7004, 0.75f);
        CreateEffect(ef_aura_0, dmy_center, "E022_0003", V(0, 1, 0), isBillboard: true);
        yield return WaitFrame(60);

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        CreateEffect(ef_heal_0, attacker, "E031_0001", V(0, 0.7f, 0), isBillboard: true);
        SetEffectZOffset(ef_heal_0, 2);
        ShowHealing(ef_heal_1, par_heal_0);
        Salute();
        yield return WaitFrame(30);

        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: 0.2f);
        yield return Finish();
    }

    void Salute()
    {
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: 0.2f);
        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "emo-happy", loop: true, mixDuration: 0.2f);
    }
}
