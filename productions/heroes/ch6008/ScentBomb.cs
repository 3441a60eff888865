/*
 * Runs the scene that the scent commands share: flask and smoke at home, a jump to the middle of
 * the targets, the burst, the effect on each target and the return. A subclass supplies a number,
 * a colour and Linger, while Action keeps the order and the timing. Particles that Linger creates
 * under par_after_0 plus the index are ended here, shortly before the finish.
 */
namespace Productions;

/// <summary>A test first, from a bottle as large as he is. Then he jumps among them and is gone. What stays is the scent, and what it does to each of them.</summary>
public abstract class ScentBomb : CommandProduction
{
    /// <summary>
    /// The two after-runs are for Linger and come last in their ranges, because an index is added
    /// to them.
    /// </summary>
    protected readonly ObjectListID par_smoke_0 = PARTICLE, par_smoke_bomb_0 = PARTICLE + 1, par_after_0 = PARTICLE + 10, ef_explosion_0 = EFFECT + 5,
        ef_smoke_0 = EFFECT + 6, ef_flacon_0 = EFFECT + 7, ef_after_0 = EFFECT + 10, oth_target_center = OTHER + 1;

    /// <summary>Which of his scents; particles are called by it.</summary>
    protected abstract int Scent { get; }

    /// <summary>
    /// Colours the flask, the flash, the burst and the smoke of his return, so that one value holds
    /// the scene together.
    /// </summary>
    protected abstract Color Cloud { get; }

    /// <summary>Shows what the scent does to one of them.</summary>
    protected abstract void Linger(int index);

    protected override void Preparation_Se() => LoadSE(28, 3016, 9016, 9102);

    protected override IEnumerator Action()
    {
        // The list serves the subclasses too: E006_0002 appears in a Linger and not in Action.
        var load = Preload("E002_0005", "E021_0014", "E006_0002", "E091_0056");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(0, 0.5f, 0), 35, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySERepeat(9016, 2, F(24), pitch: 1.25f);
        PlaySkelAnime(attacker, "emo-angry", mixDuration: F(3));
        Move(attacker, V(0, 0, 0), F(24), DownToUp, isJump: true, jumpHeight: 0.6f);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "emo-happy", mixDuration: F(3));
        PlaySERepeat(9016, 2, F(24));
        CameraShake(0, 0.1f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_flacon_0, attacker, "E091_0056", V(0.75f, 0.6f, 0), scale: S(0.95f), loop: true, isBillboard: true);
        SetEffectHue(ef_flacon_0, Cloud);
        SetEffectZOffset(ef_flacon_0, 2);
        PlaySERepeat(3016, 3, F(12), 0.5f, 1.8f);
        CreateParticle(par_smoke_0, attacker, $"ch6008/ch6008_{Scent}_smoke", V(0, 0.4f, 0));
        // Parented, unlike the puff before it, so the trail goes along on the jump until the burst
        // ends it.
        CreateParticle(par_smoke_bomb_0, attacker, $"ch6008/ch6008_{Scent}_smoke_trace", V(0, 0.6f, 0), isParent: true);
        yield return WaitFrame(45);

        SetEffectColorA(ef_flacon_0, 0, F(10));
        PlaySkelAnime(attacker, "base-jump", startTime: F(10), mixDuration: F(3));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.3f, 0.7f, 0), F(30), UpToDown);
        CameraSetDistance(7, F(30), UpToDown);
        MoveToRelativePos(attacker, oth_target_center, V(0, 0, 0), F(30), isJump: true, jumpHeight: 1.3f);
        yield return WaitFrame(30);

        // The jump took the same 30 frames as the wait, so he vanishes just as he lands.
        Vanish(4);
        BlowTargetAll();
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        EndEmission(par_smoke_bomb_0);
        PlaySE(3016);
        FadeFlash(Cloud.WithAlpha(0.5f), F(3), F(2), F(12));
        CreateEffect(ef_explosion_0, oth_target_center, "E002_0005", V(0, 0.4f, 0), scale: S(0.9f), startColor: Cloud, startTime: F(20), isBillboard: true);
        SetEffectGrayScale(ef_explosion_0);
        SetEffectZOffset(ef_explosion_0, 3);
        ShowDamageTargetAll(100);
        yield return WaitFrame(30);

        SetEffectColorA(ef_explosion_0, 0, F(20));
        // Without a duration he is put home at once, still hidden. This has to come before
        // Reappear, or he would show up among the targets.
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), isDefaultPos: true);
        foreach (var i in PresentTargets())
        {
            Linger(i);
            // With three targets, the first has had 3 * 5 + 30 = 45 frames of its scent before he
            // is seen again.
            yield return WaitFrame(5);
        }
        yield return WaitFrame(30);

        // He was at home all the time, his hands behind his back.
        PlaySkelAnime(attacker, "emo-pride", loop: true);
        PlaySE(9102, 0.6f);
        CreateEffect(ef_smoke_0, attacker, "E021_0014", scale: S(0.35f), startColor: Cloud, speed: 2);
        SetEffectGrayScale(ef_smoke_0);
        yield return Reappear(6);
        yield return WaitFrame(30);

        foreach (var i in PresentTargets())
            EndEmission(par_after_0 + i);
        PlaySE(28, 0.3f, 0.8f);
        yield return Finish();
    }
}
