/// <summary>For a breath nobody weighs anything, as in the sea.</summary>
public class ch4004_command1 : CommandProduction
{
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_invocation_team_0 = EFFECT + 1, ef_heal_0 = EFFECT + 2, par_heal_0 = PARTICLE,
        dmy_center = OTHER, dmy_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E015_0007", "E031_0002");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(10);

        yield return load;

        ShowInvocation(ef_invocation_light_0, ef_invocation_team_0, dmy_center);
        yield return WaitFrame(40);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0.5f, 0), F(24), Down30);
        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        ShowHealing(ef_heal_0, par_heal_0);
        Float(0.4f, 30);
        yield return WaitFrame(30);

        foreach (var i in PresentTargets())
            ShowDamage(i, 100);
        yield return WaitFrame(20);

        Float(-0.4f, 40);
        yield return WaitFrame(40);

        yield return Finish();
    }

    void Float(float height, int frames)
    {
        foreach (var i in PresentTargets())
            Move(target + i, V(0, height, 0), F(frames), UpToDown);
    }
}
