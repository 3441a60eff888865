/// <summary>Sheep leap over somebody's head, one after another. The last of them doesn't get across.</summary>
public class ch4006_command1 : CommandProduction
{
    const int Leaps = 5;

    static readonly Color night = C(0.32f, 0.34f, 0.62f), midnight = C(0.17f, 0.18f, 0.38f);

    readonly ObjectListID ef_impact_0 = EFFECT + 6, ef_last_sheep_0 = EFFECT + 7, ef_sheep_0 = EFFECT + 10, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(29, 1003, 3016, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0025", "E041_0012");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(20);

        var humming = PlaySE(9038, 0.5f);
        SetMapColor(night, F(30));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.3f, 0.6f, 0), F(24), Down30);
        yield return WaitFrame(14);

        for (var i = 0; i < Leaps; i++)
        {
            StartSubCoroutine(Leap(ef_sheep_0 + i, 1 + 0.06f * i));
            yield return WaitFrame(15 - i);
        }
        yield return WaitFrame(10);

        PlaySE(29, pitch: 0.6f);
        CreateEffect(ef_last_sheep_0, oth_target_center, "E091_0025", V(2.4f, 0.4f, -0.2f), scale: S(0.5f), isBillboard: true);
        SetEffectSortingOrder(ef_last_sheep_0, 1);
        MoveToRelativePos(ef_last_sheep_0, oth_target_center, V(0, 2.1f, -0.2f), F(24), Down50);
        ScaleAbs(ef_last_sheep_0, S(1.25f), F(24), Down30);
        yield return WaitFrame(36);

        MoveToRelativePos(ef_last_sheep_0, oth_target_center, V(0, 0.7f, -0.2f), F(7), Up50);
        yield return WaitFrame(7);

        PlaySE(1003);
        PlaySE(3016, pitch: 0.8f);
        CameraShake(0, 0.5f, F(24), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, oth_target_center, "E041_0012", scale: S(1.2f), isBillboard: true);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        ScaleAbs(ef_last_sheep_0, V(1.5f, 0.95f, 1), F(3));
        Flatten(V(1.25f, 0.5f, 1));
        yield return WaitFrame(4);

        ScaleAbs(ef_last_sheep_0, S(1.25f), F(12), Down30);
        SetMapColor(midnight, F(24));
        yield return WaitFrame(36);

        SetEffectColorA(ef_last_sheep_0, 0, F(16));
        SetVolumeSEFade(humming, 0, F(24));
        yield return WaitFrame(16);

        Flatten(V(0.8f, 2, 1));

        yield return Finish();
    }

    /// <summary>What lay under a sheep needs a moment to be round again.</summary>
    void Flatten(Vector3 share)
    {
        foreach (var i in PresentTargets())
            ScaleMul(target + i, share, F(4));
    }

    IEnumerator Leap(ObjectListID sheep, float pitch)
    {
        PlaySE(29, 0.5f, pitch);
        CreateEffect(sheep, oth_target_center, "E091_0025", V(2.2f, 0.3f, -0.2f), scale: S(0.42f), startColor: C(1, 1, 1, 0), isBillboard: true);
        SetEffectSortingOrder(sheep, 1);
        SetEffectColorA(sheep, 1, F(6));
        MoveToRelativePos(sheep, oth_target_center, V(-2.2f, 0.3f, -0.2f), F(30), isJump: true, jumpHeight: 1.1f);
        yield return WaitFrame(24);

        SetEffectColorA(sheep, 0, F(6));
    }
}
