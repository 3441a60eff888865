/// <summary>He looks once around. A moment later everything that he has looked at is gone.</summary>
public class ch6006_command2 : CommandProduction
{
    readonly ObjectListID ef_light_0 = EFFECT, ef_eye_light_0 = EFFECT + 1, ef_eye_light_1 = EFFECT + 2, ef_muzzle_0 = EFFECT + 3, ef_beam_0 = EFFECT + 4,
        ef_explosion_0 = EFFECT + 5, ef_indication_0 = EFFECT + 10, par_beam_0 = PARTICLE, oth_target_center = OTHER + 1, oth_beam_rot = OTHER + 2,
        oth_beam_base = OTHER + 3;

    static readonly Vector3[] Marks = [V(-1, 0, 0), V(0.7071068f, 0, 0.7071068f), V(-0.7071068f, 0, -0.7071068f), V(0, 0, 1)];

    Color effectBaseColor => ByElement(C(1, 0.2f, 0.2f), C(0.2f, 0.2f, 1), C(0.2f, 1, 0.2f), C(0.8f, 0.8f, 0.2f), C(0.8f, 0.2f, 0.8f), white);

    float hueOffset => ByElement(0, 160, 80, 20, -60, 0) / 360f;

    protected override void Preparation_Se() => LoadSE(22, 3002, 3006, 3008, 5013, 9009, 9044, 9080);

    protected override IEnumerator Action()
    {
        var load = Preload("E021_0003", "E012_0012", "E002_0006", "E011_0005", "E002_0005", "E021_0014");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_beam_rot, attacker, V(0, 4.3f, 0));
        PutAnchor(oth_beam_base, oth_beam_rot, V(-0.1f, 0, 0));
        SetParent(oth_beam_base, oth_beam_rot);
        yield return load;

        Approach(V(0, 0.5f, 0), 55, 7, F(24), Down30);
        yield return WaitFrame(24);

        PlaySERepeat(22, 14, F(6), 0.3f, 2);
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 2, 0), F(90), Down20);
        MoveToRelativePos(attacker, attacker, V(0, 3, 0), F(90), Down20);
        yield return WaitFrame(90);

        PlaySERepeat(9009, 3, F(10), 0.3f);
        PlaySkelAnime(attacker, "attack-unique31", loop: true, mixDuration: F(10));
        yield return WaitFrame(30);

        PlaySE(5013, pitch: 1.25f);
        PlaySkelAnime(attacker, "attack-unique32", loop: true, mixDuration: F(10));
        CreateEffect(ef_light_0, attacker, "E021_0003", V(-0.04f, 1.4f, 0), scale: S(0.3f), startColor: C(1, 1, 1, 0.6f), speed: 2.5f, isBillboard: true);
        DestroyChildren(ef_light_0, "E021_0003XYZ_e189d");
        LightEye(ef_eye_light_0, V(-0.02f, 1.41f, 0));
        LightEye(ef_eye_light_1, V(-0.12f, 1.45f, 0));
        yield return WaitFrame(60);

        StartSubCoroutine(BeamSet());
        yield return WaitFrame(10);

        CameraRotatePivot(V(0, 360, 0), F(60), UpToDown);
        RotateAdd(oth_beam_rot, V(0, 360, 0), F(60), UpToDown);
        BlowTargetAll();
        yield return WaitFrame(25);

        FlipTargets();
        yield return WaitFrame(10);

        FlipTargets();
        yield return WaitFrame(25);

        for (var i = 0; i < Marks.Length; i++)
        {
            PlaySE(9044, 0.7f);
            PlaySE(3002, 0.7f);
            CameraShake(0, 0.2f, F(5), F(1), ShakeLimitedDown);
            CreateEffect(ef_indication_0 + i, oth_target_center, "E021_0014", Marks[i], V(-15, 0, 0), S(0.5f), C(1, 1, 1, 0.5f), speed: 2, isBillboard: true);
            SetEffectZOffset(ef_indication_0 + i, 1);
            SetEffectHueOffset(ef_indication_0 + i, hueOffset);
            yield return WaitFrame(5);
        }
        yield return WaitFrame(20);

        CameraShake(0, 0.8f, F(30), F(1), ShakeLimitedUp);
        PlaySE(3006);
        PlaySE(3008);
        CreateEffect(ef_explosion_0, oth_target_center, "E002_0005", scale: S(3), startColor: effectBaseColor, isBillboard: true);
        SetEffectGrayScale(ef_explosion_0);
        SetEffectZOffset(ef_explosion_0, 10);
        ShowDamageTargetAll(100);
        yield return WaitFrame(15);

        FadeStart(noGlare, glare, F(10), Up30);
        yield return WaitFrame(40);

        CameraShake(0, 0.3f, F(90), F(1), ShakeLimitedDown);
        SetEffectAnimeTime(ef_explosion_0, F(60));
        SetEffectAnimeSpeed(ef_explosion_0, 0.35f);
        SetSkelColorTargetAll(C(0.25f, 0.25f, 0.25f));
        FadeStartFromCurrent(noGlare, F(15));
        yield return WaitFrame(90);

        PlaySERepeat(9009, 2, F(10), 0.3f);
        PlaySkelAnime(attacker, "attack-unique31", loop: true, mixDuration: F(10));
        yield return WaitFrame(30);

        PlaySERepeat(22, 10, F(6), 0.3f, 2);
        PlaySkelAnime(attacker, "attack-unique30", loop: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(60), Down10, isDefaultPos: true);
        yield return Close(60);
    }

    void LightEye(ObjectListID eye, Vector3 at)
    {
        CreateEffect(eye, attacker, "E012_0012", at, scale: S(0.1f), startColor: effectBaseColor, speed: 0.5f, isBillboard: true);
        SetEffectGrayScale(eye);
        RotateAdd(eye, V(0, 0, 360), F(30));
        DestroyChildren(eye, "XYZ_E012_0012ring_1", "XYZ_E012_0012ring_2");
        DestroyChildren(eye, [.. Enumerable.Range(1, 8).Select(n => $"XYZ_E012_0012tama_{n}")]);
    }

    /// <summary>They look after what passes by.</summary>
    void FlipTargets()
    {
        foreach (var i in PresentTargets())
            FlipObjectX(target + i);
    }

    IEnumerator BeamSet()
    {
        var hum = PlaySE(9080, 0.5f, 0.5f);
        CreateEffect(ef_muzzle_0, oth_beam_base, "E002_0006", scale: S(0.1f), startColor: C(1, 1, 1, 0), startTime: F(30), speed: 0, isBillboard: true, isParent: true);
        SetEffectColorA(ef_muzzle_0, 0.6f, F(10));
        SetEffectHueOffset(ef_muzzle_0, hueOffset);
        yield return WaitFrame(10);

        CreateEffect(ef_beam_0, oth_beam_base, "E011_0005", rotDeg: V(0, 0, -105), scale: V(1, 0.1f, 0.1f), startColor: effectBaseColor, startTime: F(10), speed: 0,
            isParent: true);
        CreateParticle(par_beam_0, oth_beam_base, "ch6006/ch6006_2_point_" + ByElement("fire", "water", "tree", "light", "dark", "fire"), V(-1, -4.3f, 0), isParent: true);
        yield return WaitFrame(60);

        SetVolumeSEFade(hum, 0, F(10));
        SetEffectColorA(ef_muzzle_0, 0, F(10));
        SetEffectColorA(ef_beam_0, 0, F(10));
        EndEmission(par_beam_0);
    }
}
