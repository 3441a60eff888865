/*
 * Replaces the death of its base by a longer one, but keeps the base's slots, element colour,
 * white fill and Drop. Light gathers on an object that follows a bone of the boss, he falls, and
 * he turns invisible as the burst goes off; what he had drops 60 frames later. Blur, map colour
 * and the tie to the bone are undone before Exit.
 */
namespace Productions;

/// <summary>A boss trembles, fills with light, and bursts.</summary>
public class commonBossDead : commonDead
{
    ObjectListID ef_shine_0, ef_convergence_0, oth_body;

    protected override string Particles => "common_boss_dead";

    protected override void Preparation_Other()
    {
        // Must come first, because the next line counts from the ef_light_0 it sets. With n = 1
        // that is EFFECT + 6, so the two added here take EFFECT + 7 and EFFECT + 8, inside the
        // five slots of this death.
        base.Preparation_Other();
        (ef_shine_0, ef_convergence_0, oth_body) = (ef_light_0 + 1, ef_light_0 + 2, OTHER + 5 * (attackerIndex % 10));
    }

    protected override IEnumerator Action()
    {
        CreateEmptyObject(oth_body, "oth_body");
        // The lights are put on this object and not on the attacker, so that they go along with
        // the bone when the animation moves it.
        SetFollowBone(oth_body, attacker, "core");
        PlaySkelAnime(attacker, "base-alert", loop: true, speed: 3, mixDuration: F(10));
        yield return WaitFrame(10);

        TurnWhite(F(70));
        PlaySE(9001, SE_VOLUME_MAX, 1.5f);
        SetMapColor(gray, F(60));
        CameraShake(0, 0.2f, F(100), F(1), ShakeLimitedUpToDown);
        CreateEffect(ef_shine_0, oth_body, "E032_0008", scale: V(0.5f, 0.5f, 0.005f), startColor: C(1, 1, 1, 0), startTime: F(30), speed: 0, isBillboard: true);
        SetEffectZOffset(ef_shine_0, 5);
        // As parts of the colour circle, 0.6666667 is 240 degrees, blue, and 0.33333334 is 120
        // degrees, green: the same order as the particle suffixes in the base.
        SetEffectHue(ef_shine_0, ByElement(0, 0.6666667f, 0.33333334f, 0.19444445f, 0.8333333f, 0));
        SetEffectColorA(ef_shine_0, 1, F(70));
        ScaleAbs(ef_shine_0, V(1.75f, 1.75f, 0.0175f), F(70));
        CreateEffect(ef_light_0, oth_body, "E021_0008", scale: S(5), startColor: effectBaseColor.WithAlpha(0), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_light_0);
        SetEffectZOffset(ef_light_0, 4);
        SetEffectColorA(ef_light_0, 0.4f, F(70));
        // Growth and fading in take 70 frames; the other 16 let the full light stand.
        yield return WaitFrame(86);

        PlaySE(6008, SE_VOLUME_MAX, 1.5f);
        SetEffectColorA(ef_shine_0, 0, F(30));
        SetEffectColorA(ef_light_0, 0.1f, F(30));
        // Begins at frame 60 and runs backwards at double speed, so it is back at its start after
        // about 30 frames.
        CreateEffect(ef_convergence_0, oth_body, "E013_0005", startColor: effectBaseColor, startTime: F(60), speed: -2);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "base-dead", mixDuration: F(10));
        yield return WaitFrame(20);

        PlaySE(9103, SE_VOLUME_MAX);
        PlaySE(7013, SE_VOLUME_MAX);
        SetEffectColorA(ef_shine_0, 0.5f);
        ScaleAbs(ef_shine_0, V(4, 4, 0.04f), easingCurve: Down30);
        yield return WaitFrame(0);

        SetEffectColorA(ef_shine_0, 0, F(20));
        SetSkelColorA(attacker, 0);
        CameraShake(0, 0.8f, F(100), F(1), ShakeLimitedDown);
        CameraBlur(true, 0.2f);
        CreateParticle(par_mana_0, oth_body, elementParticleName);
        CreateEffect(ef_impact_0, oth_body, "E013_0004", scale: V(0.5f, 0.05f, 0.5f), startTime: F(5), speed: 3);
        ScaleAbs(ef_impact_0, V(2, 0.2f, 2), F(10));
        ScaleAbs(ef_light_0, S(8), F(5));
        SetEffectColorA(ef_light_0, 0.4f, F(5));
        yield return WaitFrame(60);

        // The answer is not needed here: the waits that follow add up to 90 frames either way, as
        // long as the dropped things last.
        Drop();
        yield return WaitFrame(0);

        SetEffectColorA(ef_light_0, 0, F(30));
        yield return WaitFrame(70);

        CameraBlur(false);
        RemoveFollowBone(oth_body);
        SetMapColor(white, F(20), Down20);
        yield return WaitFrame(20);

        Exit();
    }
}
