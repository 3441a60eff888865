/// <summary>First a wash, then the bath: warm hearts gather, burst, and rain on everybody.</summary>
public class ch5003_command1 : CommandProduction
{
    readonly ObjectListID ef_heart_0 = EFFECT, ef_heart_1 = EFFECT + 1, ef_aura_0 = EFFECT + 2, ef_heal_0 = EFFECT + 50, par_heal_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        yield return Preload("E032_0002", "E005_0010", "E032_0001", "E031_0002");

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(10);

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        CreateEffect(ef_heart_0, attacker, "E032_0002", V(0, 1, 0), startTime: F(130), speed: -1.2f, isBillboard: true);
        yield return WaitFrame(80);

        SetEffectColorA(ef_heart_0, 0, F(10));
        ScaleAbs(ef_heart_0, S(5), F(10));
        CreateEffect(ef_aura_0, attacker, "E005_0010", V(0, 1, 0), startColor: C(1, 0.6f, 0.6f), speed: 2);
        SetEffectGrayScale(ef_aura_0);
        CreateEffect(ef_heart_1, attacker, "E032_0001", V(0, 1, 0), scale: S(2.5f), speed: 1.6f, isBillboard: true);
        SetEffectSortingOrder(ef_heart_1, 1);
        SetEffectZOffset(ef_heart_1, 3);
        yield return WaitFrame(10);

        CameraMovePivotAndCameraToRelativePos(base_point, V(0, 0.5f, 0), F(24), Down30);
        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        ShowHealing(ef_heal_0, par_heal_0);
        yield return WaitFrame(30);

        ShowDamageTargetAll(100);
        yield return WaitFrame(60);

        yield return Finish();
    }
}
