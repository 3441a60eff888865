public class ch3014_command1 : CommandProduction
{
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_heal_0 = EFFECT + 2, par_heal_0 = PARTICLE,
        oth_center = OTHER, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var loadCor = Preload("E021_0002", "E015_0007", "E031_0002");
        PutAnchor(oth_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "base-idling-magic", mixDuration: F(10));
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(10);

        yield return loadCor;

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateEffect(ef_invocation_light_0, oth_center, "E021_0002", V(0, 1, 0), scale: S(0.4f), isBillboard: true);
        SetEffectZOffset(ef_invocation_light_0, 2);
        CreateEffect(ef_invocation_team_0, oth_center, "E015_0007", rotDeg: V(30, 0, 0), scale: S(0.6f), startTime: F(10), speed: 2);
        SetEffectZOffset(ef_invocation_team_0, -5);
        SetEffectSortingOrder(ef_invocation_team_0, SortingOrderList.SKEL_CHARA - 1);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(24), Down30);
        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        foreach (var i in PresentTargets())
        {
            CreateEffect(ef_heal_0 + i, target + i, "E031_0002", rotDeg: V(20, 0, 0), startColor: C(1, 1, 1, 0));
            SetEffectZOffset(ef_heal_0 + i, 2);
            SetEffectColorA(ef_heal_0 + i, 0.5f, F(30));
            CreateParticle(par_heal_0 + i, target + i, "common_heal");
        }
        yield return WaitFrame(30);

        foreach (var i in PresentTargets())
            ShowDamage(i, 100);
        yield return WaitFrame(60);

        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
