/// <summary>Two shocks, as a heart beats, and whoever gets them leaves the ground.</summary>
public class ch4003_command1 : CommandProduction
{
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_heal_0 = EFFECT + 2, ef_shock_0 = EFFECT + 52,
        par_heal_0 = PARTICLE, oth_center = OTHER, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(5012, 7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E031_0002", "E006_0002");
        PutAnchor(oth_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        SetupWorldScale(F(24), Down30);
        yield return WaitFrame(10);

        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, oth_center);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(24), Down30);
        ResetWorldScale(F(24), Down30);
        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        ShowHealing(ef_heal_0, par_heal_0);
        StartSubCoroutine(RestartHearts());
        yield return WaitFrame(30);

        foreach (var i in PresentTargets())
            ShowDamage(i, 100);
        yield return WaitFrame(60);

        yield return Finish();
    }

    IEnumerator RestartHearts()
    {
        foreach (var height in new[] { 0.35f, 0.2f })
        {
            PlaySE(5012, 0.5f, 1.5f);
            foreach (var i in PresentTargets())
            {
                CreateEffect(ef_shock_0 + i, target + i, "E006_0002", V(0, 0.4f, 0), scale: S(0.7f), duration: F(12), speed: 2, isParent: true);
                Move(target + i, V(0, 0, 0), F(12), isJump: true, jumpHeight: height);
            }
            yield return WaitFrame(15);
        }
    }
}
