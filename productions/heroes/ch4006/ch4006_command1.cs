/// <summary>Four dark lights come together, and all around it closes as an eyelid does.</summary>
public class ch4006_command1 : CommandProduction
{
    readonly ObjectListID ef_dark_0 = EFFECT + 5, par_dark_0 = PARTICLE, par_fire_0 = PARTICLE + 1, oth_target_center = OTHER + 1, oth_fire_0 = OTHER + 2;

    static readonly Vector3[] Fires = [V(-1.5f, 0.5f, 1.5f), V(1.5f, 0.5f, -1.5f), V(1.5f, 0.5f, 1.5f), V(-1.5f, 0.5f, -1.5f)];

    protected override void Preparation_Se() => LoadSE(3001, 3014, 7019, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0024");
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(0);

        for (var i = 0; i < Fires.Length; i++)
            PutAnchor(oth_fire_0 + i, oth_target_center, Fires[i], $"oth_fire_{i}");
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true, mixDuration: F(10));
        yield return WaitFrame(20);

        var humming = PlaySE(9038, 0.5f);
        Vanish(20);
        yield return WaitFrame(20);

        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0, 0), F(24), Down30);
        CameraSetDistance(8, F(24), Down30);
        yield return WaitFrame(18);

        for (var i = 0; i < Fires.Length; i++)
        {
            PlaySE(3001);
            CreateParticle(par_fire_0 + i, oth_fire_0 + i, "ch4006/ch4006_1_fire", isParent: true);
            StartSubCoroutine(Hover(par_fire_0 + i));
            yield return WaitFrame(5);
        }
        yield return WaitFrame(14);

        for (var i = 0; i < Fires.Length; i++)
            MoveToRelativePos(oth_fire_0 + i, oth_target_center, V(0, 0.5f, 0), F(40), Up30);
        CameraSetDistance(7, F(40), Up30);
        CameraMovePivotAndCamera(V(0, 0.25f, 0), F(40), Up30);
        yield return WaitFrame(40);

        PlaySE(3014);
        PlaySE(7019);
        CameraSetDistance(5, F(1), Down30);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        for (var i = 0; i < Fires.Length; i++)
            EndEmission(par_fire_0 + i);
        CreateEffect(ef_dark_0, oth_target_center, "E062_0024", V(0, 1, 0), startColor: C(1, 1, 1, 0), loop: true, isBillboard: true);
        SetEffectColorA(ef_dark_0, 1, F(10));
        SetEffectSortingOrder(ef_dark_0, 1);
        CreateParticle(par_dark_0, oth_target_center, "ch4006/ch4006_1_dark");
        ShowDamageTargetAll(100);
        BlowTargetAll();
        yield return WaitFrame(30);

        SetEffectColorA(ef_dark_0, 0, F(30));
        SetVolumeSEFade(humming, 0, F(30));
        yield return WaitFrame(30);

        StartSubCoroutine(Reappear(24));
        yield return Finish();
    }
}
