/// <summary>She breathes in until the air has no more room behind her, and calls it to the front.</summary>
public class ch6010_command1 : CommandProduction
{
    readonly ObjectListID ef_charge_0 = EFFECT, ef_charge_1 = EFFECT + 1, ef_charge_2 = EFFECT + 2, ef_sonic_wave_0 = EFFECT + 3, ef_gust_0 = EFFECT + 10,
        par_beam_0 = PARTICLE, par_brake_0 = PARTICLE + 1, oth_charge_center = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(6001, 6008, 7007, 7011, 7012, 9007, 9009);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0002", "E022_0004", "E013_0006", "E013_0004", "E005_0015");
        PutAnchorOn(oth_charge_center, attacker, V(-0.2f, 0.6f, 0));
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySE(9009, 0.8f, 0.8f);
        PlaySE(7007, 0.7f, 1.2f);
        CameraSetDistance(4, F(40), Up30);
        PlaySkelAnime(attacker, "attack2", speed: 0.25f, mixDuration: F(10));
        Move(attacker, V(0.5f, 0, 0), F(40), Down30);
        CreateEffect(ef_charge_0, oth_charge_center, "E022_0002", scale: S(0.8f), speed: 1.5f, isBillboard: true, isParent: true);
        CreateEffect(ef_charge_1, oth_charge_center, "E022_0004", scale: V(0.8f, 0.8f, 0.1f), speed: 1.5f, isBillboard: true, isParent: true);
        CreateEffect(ef_charge_2, oth_charge_center, "E013_0006", rotDeg: V(90, 0, 0), scale: S(1.2f), startTime: F(10), speed: 0, isBillboard: true,
            isParent: true);
        Dye(ef_charge_0, ef_charge_1, ef_charge_2);
        ScaleAbs(ef_charge_2, S(0.01f), F(40), Up30);
        yield return WaitFrame(40);

        foreach (var charge in new[] { ef_charge_0, ef_charge_1, ef_charge_2 })
            DestroyObject(charge);
        Move(attacker, V(-0.5f, 0, 0), F(20), Down30);
        PlaySkelAnime(attacker, "attack2", startTime: F(20));
        PlaySE(7011, pitch: 0.8f);
        PlaySE(7012, pitch: 0.8f);
        PlaySE(9007, pitch: 1.5f);
        CameraSetDistance(9.2f, F(8), Down30);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-2.1f, 0.5f, 0), F(8), Down30);
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        CreateParticle(par_beam_0, oth_charge_center, $"ch6010/ch6010_1_sonic_wave_{elementName}", V(0, 0, 0.5f), isParent: true);
        CreateEffect(ef_sonic_wave_0, oth_charge_center, "E013_0004", V(0, 0, 0.5f), V(0, 0, 90), S(0.6f), speed: 3, isParent: true);
        Move(ef_sonic_wave_0, V(-3, 0, 0), F(20));
        yield return WaitFrame(4);

        foreach (var i in PresentTargets().OrderByDescending(i => GetToTargetRelativePos(attacker, target + i).X))
        {
            BlowOff(i);
            yield return WaitFrame(4);
        }
        EndEmission(par_beam_0);
        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(3));
        yield return WaitFrame(40);

        foreach (var i in PresentTargets())
        {
            EndEmission(par_brake_0 + i);
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(20), UpToDown, isDefaultPos: true);
        }
        yield return WaitFrame(20);

        yield return Finish();
    }

    void BlowOff(int index)
    {
        var struck = target + index;
        PlaySE(6001, 0.8f, 1 + 0.15f * index);
        BlowTarget(index);
        ShowDamage(index, 100);
        CreateEffect(At(ef_gust_0, index, 10), struck, "E005_0015", V(0, 0.6f, 0), scale: S(0.9f), speed: 1.5f);
        CreateParticle(par_brake_0 + index, struck, "common_brake_smoke", isParent: true);
        Move(struck, V(-0.45f, 0, 0), F(30), Down50);
    }
}
