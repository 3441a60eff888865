/// <summary>One cold, one hot: he hears both sides, and lets both of them have it.</summary>
public class ch5016_command1 : CommandProduction
{
    const int Room = 10, Gusts = 14;

    readonly ObjectListID ef_fire_0 = EFFECT, ef_ice_0 = EFFECT + 1, ef_ice_1 = EFFECT + 2, ef_charge_fire_0 = EFFECT + 20,
        ef_charge_ice_0 = EFFECT + 25, ef_damage_fire_0 = EFFECT + 30, ef_damage_ice_0 = EFFECT + 40, ef_impact_0 = EFFECT + 50, ef_gust_0 = EFFECT + 70,
        par_damage_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(1009, 3003, 3006, 3014, 4001, 4002, 5007, 6003, 6004, 6008, 7022);

    protected override IEnumerator Action()
    {
        var load = Preload("E002_0007", "E003_0002", "E003_0003", "E005_0006", "E001_0014", "E003_0004", "E013_0004");
        SetMapColor(gray, F(30), Down20);
        MoveToRelativePos(attacker, attacker, V(0.5f, 1, 0), F(30), Down20);
        CameraMovePivotAndCamera(V(0.5f, 1.5f, 0), F(30), Down20);
        CameraSetDistance(5, F(30), Down20);
        PlaySkelAnime(attacker, "attack-unique20");
        yield return WaitFrame(4);

        yield return load;

        PlaySE(3003, 0.7f, 1.5f);
        PlaySE(5007, pitch: 1.5f);
        SetVolumeSEFade(PlaySE(7022), 0, F(30));
        SetVolumeSEFade(PlaySE(6003, pitch: 1.5f), 0, F(30));
        PlaySkelAnime(attacker, "attack-unique21", loop: true);
        CreateEffect(ef_ice_0, attacker, "E003_0002", V(0.5f, 0.7f, 0), scale: V(0.4f, 0.08f, 0.4f), startColor: C(1, 1, 1, 0.2f), duration: F(62),
            startTime: F(20), speed: 0.2f, loop: true, isParent: true);
        SetEffectZOffset(ef_ice_0, 3);
        CreateEffect(ef_ice_1, ef_ice_0, "E003_0003", rotDeg: V(-90, 0, 0), startColor: C(1, 1, 1, 0.2f), duration: F(62), speed: 0.2f, loop: true,
            isParent: true);
        SetEffectZOffset(ef_ice_1, 3);
        CreateEffect(ef_fire_0, attacker, "E002_0007", V(-0.5f, 0.6f, 0), scale: S(0.2f), startColor: C(1, 1, 1, 0.8f), duration: F(62),
            loop: true, isParent: true);
        SetEffectZOffset(ef_fire_0, 3);
        DestroyChildren(ef_fire_0, "Null_2");
        RotateAdd(ef_ice_0, V(0, 3240, 0), F(120));
        CameraShake(0, 0.05f, F(60), F(2), ShakeLimitedUp);
        for (var i = 0; i < 5; i++)
        {
            Charge(i);
            yield return WaitFrame(10);
        }

        ScaleMul(ef_ice_0, S(0.001f), F(10), Up50);
        ScaleMul(ef_fire_0, S(0.001f), F(10), Up50);
        PlaySkelAnime(attacker, "attack3", speed: 0.05f);
        yield return WaitFrame(10);

        SetSkelPlaySpeed(attacker, 1);
        yield return WaitFrame(10);

        PlaySE(3003, 0.5f, 1.4f);
        foreach (var gust in new[] { 6004, 5007, 6008 })
            PlaySE(gust, pitch: 1.5f);
        StartSubCoroutine(Tornado());
        MoveToRelativePos(attacker, attacker, V(0.5f, 0, 0), F(20), Down50);
        CameraMovePivotAndCameraToPoint(GetTargetsCenterPos() + V(0.6f, 0.8f, 0), F(30), Down50);
        CameraSetDistance(10, F(30), Down50);
        CameraShake(0, 0.2f, F(80), F(2), ShakeLimitedDown);
        yield return WaitFrame(14);

        foreach (var i in PresentTargets())
            StartSubCoroutine(Blow(i));
        yield return WaitFrame(60);

        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: F(10));
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), Down20, isDefaultPos: true);
        yield return WaitFrame(80 + 4 * GetTargetCount());

        yield return Finish();
    }

    /// <summary>A ring of frost and one of fire close around his hands.</summary>
    void Charge(int i)
    {
        CreateEffect(ef_charge_ice_0 + i, attacker, "E003_0003", V(0.5f, 0.7f, 0), V(90, 0, 0), startColor: C(1, 1, 1, 0.5f), startTime: F(10),
            isParent: true);
        RotateAdd(ef_charge_ice_0 + i, V(0, 3240, 0), F(120));
        CreateEffect(ef_charge_fire_0 + i, attacker, "E002_0007", V(-0.5f, 0.6f, 0), scale: S(0.3f), startColor: C(1, 1, 1, 0.8f), isParent: true);
        DestroyChildren(ef_charge_fire_0 + i, "Null_2");
        foreach (var ring in new[] { ef_charge_ice_0 + i, ef_charge_fire_0 + i })
        {
            SetEffectZOffset(ring, 3);
            ScaleMul(ring, S(0.001f), F(20), Up50);
        }
    }

    /// <summary>Balls of hot and cold air fly to whom they concern, in turn.</summary>
    IEnumerator Tornado()
    {
        var way = GetTargetsCenterPos();
        for (var i = 0; i < Gusts; i++)
        {
            var (ball, color) = (ef_gust_0 + i, i % 2 == 0 ? C(1, 0.35f, 0.2f) : C(0.35f, 0.6f, 1));
            CreateEffect(ball, attacker, "E005_0006", V(-0.6f, 0.5f, 0), scale: S(0.25f), startColor: color, startTime: F(5 * i), speed: 3, loop: true,
                isBillboard: true);
            SetEffectGrayScale(ball);
            MoveToPosition(ball, way + V(Between(-1, 0.5f), 0.5f, Between(-1, 1)), F(14), Up20);
            ScaleAbs(ball, S(0.8f), F(14));
            DestroyObject(ball, F(16));
            yield return WaitFrame(5);
        }
    }

    /// <summary>Every second one burns, the others freeze. All are blown away, and come down one after another.</summary>
    IEnumerator Blow(int index)
    {
        var (struck, isIce) = (target + index, index % 2 == 1);
        var (fire, ice) = (At(ef_damage_fire_0, index, Room), At(ef_damage_ice_0, index, Room));
        BlowTarget(index);
        if (isIce)
        {
            PlaySE(4001, pitch: 0.9f);
            SetSkelColor(struck, C(0.3f, 0.3f, 1), F(5));
            CreateEffect(ice, struck, "E003_0004", V(0, -0.05f, 0.4f), startColor: C(1, 1, 1, 0.5f), startTime: F(23), speed: 0, isBillboard: true,
                isParent: true);
            SetEffectZOffset(ice, 3);
        }
        else
        {
            PlaySE(3014);
            SetSkelColor(struck, C(0.3f, 0.3f, 0.3f), F(5));
            CreateEffect(fire, struck, "E001_0014", V(0, 0.5f, 0.3f), V(0, 0, 60), S(1.4f), speed: 2, isBillboard: true);
        }
        yield return WaitFrame(10);

        CreateParticle(par_damage_0 + index, struck, isIce ? "ch5016/morveX_iceSmoke" : "ch5016/morveX_smoke", V(0, 0.5f, 0.3f), scale: S(0.5f),
            isParent: true);
        Move(struck, V(-2, 12, 0), F(25), Up20);
        yield return WaitFrame(50 + 4 * index);

        MoveToRelativePos(struck, struck, V(0, 0, 0), F(14), Up20, isDefaultPos: true);
        yield return WaitFrame(14);

        ShowDamage(index, 100);
        PlaySE(1009, 0.8f);
        if (isIce)
        {
            PlaySE(4002, 0.5f, 0.9f);
            SetEffectAnimeSpeed(ice, 1);
        }
        else
        {
            PlaySE(3006, 0.5f);
            CreateEffect(fire, struck, "E001_0014", V(0, 0.5f, 0.3f), V(0, 0, 60), S(1.4f), startTime: F(10), speed: 2, isBillboard: true);
        }
        CreateEffect(At(ef_impact_0, index, 2 * Room), struck, "E013_0004", scale: S(0.25f), speed: 2);
        CameraShake(0, 0.15f, F(20), F(2), ShakeLimitedDown);
        EndEmission(par_damage_0 + index);
        yield return WaitFrame(20);

        SetSkelColor(struck, white, F(5));
        ReturnBlowTarget(index);
    }
}
