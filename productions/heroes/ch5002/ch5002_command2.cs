/// <summary>Eight balls of lightning rain down around who calls them, and then a ball of fire.</summary>
public class ch5002_command2 : CommandProduction
{
    const int Balls = 8;

    readonly ObjectListID ef_thunderball_0 = EFFECT, ef_jump_impact_0 = EFFECT + 8, ef_jump_impact_1 = EFFECT + 9, ef_shockring_0 = EFFECT + 11,
        ef_thunder_shockwave_0 = EFFECT + 23, ef_aura_light_0 = EFFECT + 24, ef_burning_light_0 = EFFECT + 25, ef_last_light_0 = EFFECT + 28,
        ef_fireball_light_0 = EFFECT + 29, ef_fireball_light_1 = EFFECT + 30, ef_blackball_0 = EFFECT + 31, ef_black_board = EFFECT + 39,
        ef_fireball_0 = EFFECT + 40, par_thunderball_0 = PARTICLE, par_fireball_0 = PARTICLE + 16, par_fireimpact_0 = PARTICLE + 17,
        par_last_fire_0 = PARTICLE + 18, par_landing00 = PARTICLE + 19, dmy_thunderball = OTHER, dmy_fireball = OTHER + 1, dmy_fire_shockwave = OTHER + 2;

    /// <summary>The way of each ball out of the ring.</summary>
    static readonly Vector3[] Ring =
        [V(1, 0, 0), V(0.7f, 0, 0.7f), V(0, 0, 1), V(-0.7f, 0, 0.7f), V(-1, 0, 0), V(-0.7f, 0, -0.7f), V(0, 0, -1), V(0.7f, 0, -0.7f)];

    /// <summary>Where each ball strikes, and by how far it bends outwards as it falls.</summary>
    static readonly (Vector3 Bend, Vector3 End)[] Falls =
    [
        (V(-9, 0, -6), V(-1.8f, 0, -1.2f)), (V(6.5f, 0, 8.5f), V(1.3f, 0, 1.7f)), (V(6, 0, -1.5f), V(1.2f, 0, -0.3f)), (V(-8, 0, 6), V(-1.6f, 0, 1.2f)),
        (V(9.5f, 0, -9), V(1.9f, 0, -1.8f)), (V(-5, 0, 0), V(-1, 0, 0)), (V(-1.5f, 0, 10.5f), V(-0.3f, 0, 2.1f)), (V(-1.5f, 0, -7.5f), V(-0.3f, 0, -1.5f)),
    ];

    protected override void Preparation_Se() =>
        LoadSE(28, 1004, 1006, 1009, 1011, 3002, 3006, 3008, 3014, 4005, 5006, 5012, 6001, 6005, 6007, 6008, 7006, 7011, 7012, 7037, 11002);

    protected override IEnumerator Action()
    {
        var load = Preload("E071_0007", "E006_0006", "E013_0006", "E013_0001", "E011_0005", "E021_0008_red", "E013_0004", "E013_0002");
        PutAnchor(dmy_thunderball, attacker, V(0, 0.5f, 0));
        PutAnchor(dmy_fireball, attacker, V(0, 3.5f, 0));
        PutAnchor(dmy_fire_shockwave, attacker);
        yield return WaitFrame(1);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        yield return WaitFrame(2);

        CameraMovePivotAndCamera(V(0, 0.1f, 0.1f), F(46), Down30);
        CameraSetRotatePivot(V(55, 0, 0), F(46), Down30);
        CameraSetDistance(7.88f, F(46), Down30);
        yield return WaitFrame(8);

        PlaySE(7037);
        CreateEffect(ef_black_board, attacker, "E071_0007", V(0, 0.2f, -0.1f), scale: S(0.1f), startTime: F(30), speed: 0, loop: true, isBillboard: true);
        SetEffectSortingOrder(ef_black_board, -100);
        SetEffectZOffset(ef_black_board, -10);
        ScaleAbs(ef_black_board, S(7), F(20), Down50);
        yield return WaitFrame(30);

        ScaleAbs(ef_black_board, S(20), F(20), Up75);
        yield return WaitFrame(30);

        for (var i = 0; i < Balls; i++)
        {
            var ball = ef_thunderball_0 + i;
            CreateEffect(ball, dmy_thunderball, "E006_0006", startColor: C(1, 1, 1, 0), loop: true, isBillboard: true);
            SetEffectZOffset(ball, 2);
            if (i % 2 == 1)
                ScaleMul(ball, V(-1, 1, 1));
            MoveToRelativePos(ball, dmy_thunderball, Ring[i], F(10), Down30);
            SetEffectColorA(ball, 1, F(10));
            CreateParticle(par_thunderball_0 + i, ball, "ch5002/mirel3_thunderball", isParent: true);
            PlaySE(5012, 0.3f, 1.2f);
            yield return WaitFrame(3);
        }
        yield return WaitFrame(18);

        PlaySE(7011);
        PlaySE(7012, 0.6f, 0.8f);
        PlaySE(7012, 0.3f);
        CameraShake(0, 0.1f, F(4), F(1), NO_CURVE);
        Rise(0);
        CreateEffect(ef_thunder_shockwave_0, attacker, "E013_0006", scale: V(0.3f, 0, 0.3f), startColor: C(1, 0.6f, 1), startTime: F(40), speed: 2);
        SetEffectZOffset(ef_thunder_shockwave_0, 0.1f);
        yield return WaitFrame(2);

        CameraMove(V(0, 0, -3), F(24), Down20);
        Rise(1);
        yield return WaitFrame(40);

        StartSubCoroutine(ThunderFallDown(0));
        yield return WaitFrame(4);

        CameraMove(V(0, 0, 1), F(80), Down10);
        yield return WaitFrame(12);

        StartSubCoroutine(ThunderFallDown(1));
        yield return WaitFrame(4);

        BlowTargetAll();
        yield return WaitFrame(8);

        for (var i = 2; i < Balls; i++)
        {
            StartSubCoroutine(ThunderFallDown(i));
            yield return WaitFrame(5);
        }
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(4);

        PlaySE(1006, 0.8f);
        PlaySE(1011, 0.8f);
        PlaySE(1009, 0.8f);
        CameraShake(0, 0.1f, F(12), F(1), ShakeLimitedDown);
        MoveToRelativePos(attacker, attacker, V(15, 20, 0), F(12), Down10, isDefaultPos: true);
        CreateEffect(ef_jump_impact_0, attacker, "E013_0001", rotDeg: V(90, 0, 0), scale: V(1, 0.5f, 1), speed: 2);
        SetEffectZOffset(ef_jump_impact_0, 0.1f);
        CreateEffect(ef_jump_impact_1, attacker, "E011_0005", rotDeg: V(0, 0, 45), scale: S(0.6f), isBillboard: true);
        SetEffectZOffset(ef_jump_impact_1, 0.1f);
        yield return WaitFrame(4);

        CameraMovePivotAndCamera(V(1.5f, 2, 0), F(16), Up30);
        yield return WaitFrame(4);

        FadeStart(clear, black, F(12));
        yield return WaitFrame(12);

        ToDifferentDimension(attacker, dmy_fireball);
        SetBgColor(black);
        yield return WaitFrame(1);

        CameraMoveReset();
        CameraRotateReset();
        yield return WaitFrame(1);

        CameraSetDistance(3.88f);
        CameraSetRotatePivot(V(35, 0, 0));
        CameraMovePivotAndCamera(V(-1.5f, 0, 0));
        MoveToRelativePos(attacker, attacker, V(0, 0.7f, 0), isDefaultPos: true);
        PlaySkelAnime(attacker, "base-idling-magic", loop: true);
        yield return WaitFrame(1);

        CreateEffect(ef_fireball_light_0, dmy_fireball, "E021_0008_red", scale: S(2), startTime: F(10), speed: 0, isBillboard: true, isParent: true);
        CreateEffect(ef_fireball_light_1, dmy_fireball, "E021_0008_red", scale: S(15), startColor: C(1, 0.5f, 0.5f, 0.2f), startTime: F(10), speed: 0,
            isBillboard: true, isParent: true);
        SetEffectZOffset(ef_fireball_light_1, 10);
        SetEffectSortingOrder(ef_fireball_light_1, -1);
        CreateParticle(par_fireball_0, dmy_fireball, "ch5002/mirel3_fireball", isParent: true);
        yield return WaitFrame(11);

        FadeStartFromCurrent(clear, F(20));
        PlaySE(4005, 0.3f, 0.8f);
        PlaySE(3006, 0.3f, 0.7f);
        PlaySE(3014, 0.6f, 0.5f);
        var rumble = PlaySE(11002, 0.3f);
        CameraMovePivotAndCamera(V(1.5f, 2, 0), F(30), Down30);
        yield return WaitFrame(50);

        PlaySkelAnime(attacker, "attack3", mixDuration: F(12));
        MoveToRelativePos(dmy_fireball, dmy_fireball, V(0.4f, 0.1f, 0), F(20), Down30);
        yield return WaitFrame(14);

        SetSkelPlaySpeed(attacker, 0);
        yield return WaitFrame(6);

        MoveToRelativePos(dmy_fire_shockwave, ef_fireball_light_0, V(0.08f, 3.4f, 0));
        RotateAbs(dmy_fire_shockwave, V(0, -30, 90));
        yield return WaitFrame(18);

        CameraShake(0.3f, 0.3f, F(40), F(1), ShakeLimitedDown);
        SetSkelPlayTime(attacker, F(25));
        SetSkelPlaySpeed(attacker, 1);
        PlaySE(6001, 0.6f, 0.3f);
        PlaySE(6005, 0.6f, 0.4f);
        PlaySE(6008, 0.6f, 0.6f);
        PlaySE(3014, 0.6f, 0.5f);
        MoveToRelativePos(dmy_fireball, dmy_fireball, V(-8, -2, 0), F(20), Down20);
        for (var j = 0; j < 3; j++)
            CreateEffect(ef_fireball_0 + j, dmy_fire_shockwave, "E013_0004", V(0, 0.7f * j, 0), scale: V(0.3f, 0, 0.3f), startColor: C(1, 0.7f, 0.7f),
                startTime: F(12 - 6 * j), speed: 2, isParent: true);
        yield return WaitFrame(20);

        FadeStartFromCurrent(black, F(20));
        yield return WaitFrame(20);

        ToOriginalWorld(attacker, dmy_fireball);
        SetBgColor(black, black, red, red);
        CameraMoveReset();
        CameraRotateReset();
        yield return WaitFrame(1);

        CameraMove(V(0, 0, 1.12f));
        CameraRotatePivot(V(-10, 0, 0));
        SetSkelColorA(attacker, 0);
        MoveToRelativePos(dmy_fireball, attacker, V(15, 21, 0), isDefaultPos: true);
        yield return WaitFrame(1);

        FadeStartFromCurrent(clear, F(20));
        yield return WaitFrame(10);

        PlaySE(6007, 0.3f, 0.5f);
        CreateEffect(ef_aura_light_0, attacker, "E021_0008_red", V(5, 5, 0), scale: S(7), startColor: C(1, 1, 1, 0), startTime: F(9), speed: 0,
            isBillboard: true);
        SetEffectColorA(ef_aura_light_0, 0.1f, F(20));
        yield return WaitFrame(20);

        CameraShake(0, 0.01f, F(10), F(1), NO_CURVE);
        SetEffectColorA(ef_aura_light_0, 1, F(20));
        yield return WaitFrame(10);

        CameraShake(0, 0.02f, F(20), F(1), NO_CURVE);
        SetEffectColorA(ef_aura_light_0, 0, F(20));
        ScaleMul(ef_aura_light_0, S(2), F(20), Up20);
        DestroyObject(ef_aura_light_0, F(20));
        MoveToRelativePos(dmy_fireball, attacker, V(0, 1, 0), F(20), isDefaultPos: true);
        yield return WaitFrame(10);

        foreach (var sound in new[] { PlaySE(1004, 0.6f), PlaySE(1004, 0.3f, 0.8f), rumble })
            SetVolumeSEFade(sound, 0, 1);
        PlaySE(3002, 0.6f);
        PlaySE(3006, pitch: 0.7f);
        PlaySE(3006, 0.6f);
        PlaySE(3008, 0.6f, 0.5f);
        PlaySE(3008, 0.6f, 0.6f);
        CameraShake(0, 0.5f, F(2), F(1), NO_CURVE);
        CreateEffect(ef_burning_light_0, attacker, "E021_0008_red", scale: S(0), startColor: C(1, 1, 1, 0), startTime: F(9), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_burning_light_0, 10);
        ScaleAbs(ef_burning_light_0, S(20), F(12), Down30);
        yield return WaitFrame(2);

        CameraShake(0, 0.3f, F(12), F(1), NO_CURVE);
        CreateParticle(par_fireimpact_0, dmy_fireball, "ch5002/mirel3_fireimpact", isParent: true);
        yield return WaitFrame(6);

        FadeStartFromCurrent(glare, F(6));
        yield return WaitFrame(6);

        CameraMoveInitializePos();
        CameraRotateReset();
        CreateEffect(ef_last_light_0, attacker, "E021_0008_red", scale: S(15), startColor: C(1, 0.5f, 0.5f, 0.5f), startTime: F(9), speed: 0,
            isBillboard: true);
        SetEffectZOffset(ef_last_light_0, 10);
        SetEffectSortingOrder(ef_last_light_0, 1);
        DestroyObject(dmy_fireball);
        DestroyObject(ef_burning_light_0);
        for (var i = 0; i < Balls; i++)
            DestroyObject(ef_blackball_0 + i);
        DestroyObject(ef_black_board);
        yield return WaitFrame(18);

        CreateParticle(par_last_fire_0, attacker, "ch5002/mirel3_lastfire", isParent: true);
        yield return WaitFrame(2);

        FadeStartFromCurrent(clear, F(30), Up30);
        CameraShake(0, 0.1f, F(30), F(1), NO_CURVE);
        yield return WaitFrame(30);

        ShowDamageTargetAll(100);
        CameraShake(0, 0.1f, F(50), F(1), ShakeLimitedDown);
        SetEffectColorA(ef_last_light_0, 0, F(20));
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "base-jump", startTime: F(42), speed: 0);
        MoveToRelativePos(attacker, attacker, V(10, 15, 0), isDefaultPos: true);
        yield return WaitFrame(2);

        SetSkelColorA(attacker, 1);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(12), Up20, isDefaultPos: true);
        yield return WaitFrame(12);

        CameraShake(0, 0.1f, F(12), F(1), ShakeLimitedDown);
        SetSkelPlaySpeed(attacker, 1);
        PlaySE(28);
        CreateParticle(par_landing00, attacker, "ch5002/mirel3_landing1", isParent: true);
        ReturnBlowTargetAll();
        yield return WaitFrame(24);

        End();
    }

    /// <summary>Every other ball flies out of the picture.</summary>
    void Rise(int first)
    {
        for (var i = first; i < Balls; i += 2)
            MoveB_Sprine(ef_thunderball_0 + i, dmy_thunderball, 5 * Ring[i], 10 * Ring[i] + V(0, 20, 0), F(16), Up10);
    }

    IEnumerator ThunderFallDown(int i)
    {
        var (ball, mark) = (ef_thunderball_0 + i, ef_blackball_0 + i);
        PlaySE(5006, 0.3f);
        PlaySE(5006, 0.3f, 0.8f);
        PlaySE(7006, 0.3f, 1.5f);
        MoveB_Sprine(ball, attacker, Falls[i].Bend, 0.6f * Falls[i].End, F(20), Up10);
        yield return WaitFrame(20);

        CameraShake(0, 0.1f, F(4), F(1), NO_CURVE);
        SetEffectColorA(ball, 0, F(4));
        DestroyObject(ball, F(8));
        CreateEffect(mark, ball, "E013_0002", V(0, 0.2f, -0.1f), scale: S(0.85f), startTime: F(1), speed: 0, loop: true, isBillboard: true);
        SetEffectZOffset(mark, 4);
        ChangeEffectBlendType(mark, BlendType.SUB);
        CreateEffect(ef_shockring_0 + i, mark, "E013_0001", scale: S(0.4f), startColor: C(1, 0.7f, 1), startTime: F(10), speed: 2, isBillboard: true);
        SetEffectZOffset(ef_shockring_0 + i, 2);
        PlaySE(1011, 0.6f, 0.7f);
    }
}
