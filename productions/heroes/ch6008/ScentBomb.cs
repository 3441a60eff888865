/// <summary>He jumps among them and is gone. What stays is the scent.</summary>
public abstract class ScentBomb : CommandProduction
{
    protected readonly ObjectListID par_smoke_0 = EFFECT, par_smoke_bomb_0 = EFFECT + 1, ef_after_0 = EFFECT + 2, ef_explosion_0 = EFFECT + 5, ef_smoke_0 = EFFECT + 6,
        ef_ground_0 = EFFECT + 7, oth_target_center = OTHER + 1;

    /// <summary>Which of his scents; particles are called by it.</summary>
    protected abstract int Scent { get; }

    protected abstract Color Flash { get; }

    protected abstract Color Cloud { get; }

    /// <summary>Shows what the scent does to them, for some hundred frames.</summary>
    protected abstract IEnumerator Linger();

    protected override void Preparation_Se() => LoadSE(28, 3016, 9016, 9102);

    protected override IEnumerator Action()
    {
        var load = Preload("E002_0005", "E051_0006", "E021_0014");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(24);

        PlaySERepeat(9016, 2, F(24), pitch: 1.25f);
        PlaySkelAnime(attacker, "base-jump", loop: true, mixDuration: F(5));
        yield return WaitFrame(18);

        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(3));
        Move(attacker, V(0, 0, 0), F(30), DownToUp, isJump: true, jumpHeight: 1);
        yield return WaitFrame(30);

        PlaySkelAnime(attacker, "emo-happy", mixDuration: F(3));
        PlaySERepeat(9016, 2, F(24));
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        CreateParticle(par_smoke_0, attacker, $"ch6008/ch6008_{Scent}_smoke", V(0, 0.4f, 0));
        CreateParticle(par_smoke_bomb_0, attacker, $"ch6008/ch6008_{Scent}_smoke_trace", V(0, 0.6f, 0), isParent: true);
        yield return WaitFrame(60);

        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(3));
        MoveToRelativePos(attacker, oth_target_center, V(0, 0, 0), F(30), DownToUp, isJump: true, jumpHeight: 2);
        CameraMoveLockOnTarget(attacker);
        yield return WaitFrame(30);

        CameraMoveUnLockTarget();
        SetSkelColorA(attacker, 0);
        BlowTargetAll();
        CameraShake(0, 0.2f, F(30), F(1), ShakeLimitedDown);
        CameraSetDistance(7, F(10), Up30);
        EndEmission(par_smoke_bomb_0);
        PlaySE(3016);
        FadeFlash(Flash, F(10), F(2), F(5));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0));
        CreateEffect(ef_explosion_0, par_smoke_bomb_0, "E002_0005", startColor: Cloud.WithAlpha(0), startTime: F(40), speed: 0.5f, isBillboard: true);
        SetEffectGrayScale(ef_explosion_0);
        SetEffectZOffset(ef_explosion_0, 3);
        SetEffectColorA(ef_explosion_0, 1, F(20));
        ShowDamageTargetAll(100);
        yield return WaitFrame(25);

        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        yield return Linger();

        CameraMovePivotAndCameraToRelativePos(attacker, V(0, 0.5f, 0), F(20), Down30);
        yield return WaitFrame(30);

        SetSkelColorA(attacker, 1);
        PlaySkelAnime(attacker, "attack-unique31", mixDuration: F(5));
        Move(attacker, V(0, 0, 0), F(60), DownToUp, isJump: true, jumpHeight: 1.5f);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        PlaySE(3016);
        PlaySE(9102);
        CreateEffect(ef_ground_0, attacker, "E051_0006", scale: S(0.7f), speed: 2);
        CreateEffect(ef_smoke_0, attacker, "E021_0014", scale: S(0.5f), startColor: C(0.8f, 0.8f, 0.6f), speed: 2);
        SetEffectGrayScale(ef_smoke_0);
        yield return WaitFrame(10);

        PlaySkelAnime(attacker, "attack-unique32", loop: true, mixDuration: F(5));
        yield return WaitFrame(50);

        PlaySE(28, 0.3f, 0.8f);
        PlaySkelAnime(attacker, "base-idling", loop: true, startTime: F(30), mixDuration: F(5));
        yield return Close();
    }
}
