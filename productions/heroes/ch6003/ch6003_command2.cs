/// <summary>One after another feels better for having sat here.</summary>
public class ch6003_command2 : CommandProduction
{
    readonly ObjectListID ef_invocation_light_0 = EFFECT, ef_healA_0 = EFFECT + 10, ef_healB_0 = EFFECT + 20, ef_healC_0 = EFFECT + 30, dmy_center = OTHER,
        dmy_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7009, 7023, 7025, 7042);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0002", "E013_0010", "E013_0011", "E005_0010");
        PutAnchor(dmy_center, attacker);
        yield return WaitFrame(1);

        PutAnchorAmongTargets(dmy_target_center);
        yield return WaitFrame(1);

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(4);

        yield return load;

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateEffect(ef_invocation_light_0, dmy_center, "E021_0002", V(0, 1, 0), scale: S(0.4f), isBillboard: true);
        SetEffectZOffset(ef_invocation_light_0, 2);
        yield return WaitFrame(50);

        CameraMovePivotAndCameraToRelativePos(dmy_target_center, V(0, 0, 0), F(24), Down30);
        foreach (var i in PresentTargets())
        {
            Strengthen(i);
            yield return WaitFrame(2);
        }
        yield return WaitFrame(60);

        yield return Close();
    }

    void Strengthen(int index)
    {
        PlaySE(7023);
        PlaySE(7042);
        PlaySE(7025);
        PlaySE(7001, pitch: 1.5f);
        var (ef_healA, ef_healB, ef_healC) = (At(ef_healA_0, index, 10), At(ef_healB_0, index, 10), At(ef_healC_0, index, 10));
        CreateEffect(ef_healA, target + index, "E013_0010", V(0, 1, 0), scale: S(1.2f), isBillboard: true);
        SetEffectZOffset(ef_healA, 2);
        CreateEffect(ef_healB, target + index, "E013_0011", V(0, 1, 0), scale: S(1.2f), speed: 0.6f, isBillboard: true);
        SetEffectHueOffset(ef_healB, 0.85f);
        SetEffectZOffset(ef_healB, 2);
        CreateEffect(ef_healC, target + index, "E005_0010", V(0, 1, 0), V(-20, 0, 0), S(0.5f), C(1, 1, 1, 0.3f), speed: 1.5f, isBillboard: true);
        SetEffectZOffset(ef_healC, 2);
    }
}
