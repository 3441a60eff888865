/*
 * Plays a solo scene in which the attacker eats, is delighted, and then powers up with shaking
 * ground; no target is touched. Action runs EatLunch first and waits for it, then starts a set of
 * looping effects and has to end them itself before Finish. The lunch box lives under one ID,
 * which ShowLunch fills and Action finally clears.
 */
namespace Productions;

/// <summary>First lunch. What comes after it shakes the ground.</summary>
public class ch6012_command3 : CommandProduction
{
    readonly ObjectListID ef_impact_0 = EFFECT, ef_aura_0 = EFFECT + 2, ef_heart_0 = EFFECT + 5, ef_lunch_0 = EFFECT + 6, par_debris_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(105, 1018, 3019, 6008, 7001, 7025);

    protected override IEnumerator Action()
    {
        yield return Preload("E013_0004", "E021_0011", "E032_0001", "E091_0040", "E091_0041");

        Approach(V(0, 0.5f, 0), 35, 5.5f, F(24), Down30);
        PlaySkelAnime(attacker, "emo-enjoy", loop: true, mixDuration: F(10));
        yield return WaitFrame(24);

        yield return EatLunch();

        PlaySE(7001, 0.6f, 1.4f);
        CreateEffect(ef_heart_0, attacker, "E032_0001", V(0.3f, 1.3f, 0), scale: S(0.5f), isBillboard: true);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "base-power-up", loop: true, mixDuration: F(10));
        CameraSetDistance(4, F(30), Down30);
        yield return WaitFrame(30);

        // The box loops and would stay for good. It has been on show since EatLunch ended, through
        // the heart and the power-up pose.
        DestroyObject(ef_lunch_0);
        PlaySE(7025);
        PlaySE(6008);
        PlaySE(3019, 0.6f);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, speed: 5, mixDuration: F(25));
        CameraSetDistance(7, F(5), Down30);
        CameraShake(0, 0.4f, F(90), F(1), ShakeLimitedDown);
        // Two copies of the same loop, the second started F(33) further in, so that their waves
        // alternate instead of covering each other.
        for (var i = 0; i < 2; i++)
            CreateEffect(ef_impact_0 + i, attacker, "E013_0004", scale: S(0.7f), startTime: F(33 * i), speed: 3, loop: true);
        CreateEffect(ef_aura_0, attacker, "E021_0011", scale: S(0.8f), speed: 2, loop: true);
        Dye(ef_aura_0);
        CreateParticle(par_debris_0, attacker, "ch6012/ch6012_3_smoke");
        yield return WaitFrame(70);

        EndEmission(par_debris_0);
        // These three loop and don't end by themselves, so they are faded out. The fade of F(20)
        // after the wait of 70 finishes together with the F(90) shake.
        foreach (var effect in new[] { ef_impact_0, ef_impact_0 + 1, ef_aura_0 })
            SetEffectColorA(effect, 0, F(20));
        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: F(15));
        yield return WaitFrame(30);

        yield return Finish();
    }

    /// <summary>It takes her three bites.</summary>
    IEnumerator EatLunch()
    {
        PlaySE(105, 0.8f);
        ShowLunch("E091_0040");
        yield return WaitFrame(18);

        for (var bite = 0; bite < 3; bite++)
        {
            PlaySE(1018, 0.3f, 1.6f + 0.2f * bite);
            // A zero offset with isJump makes the box hop on the spot. It lands before the next
            // bite, which comes after 13 frames.
            Move(ef_lunch_0, V(0, 0, 0), F(9), isJump: true, jumpHeight: 0.3f);
            PlaySkelAnime(attacker, "emo-happy", startTime: F(10), speed: 2.5f, mixDuration: F(3));
            yield return WaitFrame(13);
        }
        ShowLunch("E091_0041");
        PlaySkelAnime(attacker, "emo-enjoy", loop: true, mixDuration: F(8));
    }

    /// <summary>
    /// Swaps the picture under the same ID: the old box goes before the new one is created. On the
    /// first call there is no old box yet.
    /// </summary>
    void ShowLunch(string box)
    {
        DestroyObject(ef_lunch_0);
        CreateEffect(ef_lunch_0, attacker, box, V(-0.55f, 0.3f, 0), scale: S(0.5f), loop: true, isBillboard: true);
        SetEffectZOffset(ef_lunch_0, 3);
    }
}
