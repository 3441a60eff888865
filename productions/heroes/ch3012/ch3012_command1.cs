/*
 * Stages the attack as one coroutine that darkens the map, fades in a doubled moon at the
 * attacker, parts it with the blow and ends on damage to the targets. Action runs straight down,
 * and each WaitFrame sets how long the steps above it play before the next ones start. Two
 * anchors, one placed at the attacker and one at the target, carry the moons and the hit, so
 * turning an anchor turns what hangs on it.
 */
namespace Productions;

/// <summary>The lights go out, and a moon rises behind her; the cut is its rim.</summary>
public class ch3012_command1 : CommandProduction
{
    static readonly Color night = C(0.13f, 0.1f, 0.27f);

    readonly ObjectListID ef_aura_0 = EFFECT, ef_moon_0 = EFFECT + 1, ef_moon_1 = EFFECT + 2, ef_shock_wave_0 = EFFECT + 3, ef_hit_0 = EFFECT + 4,
        par_wave_0 = PARTICLE, oth_moon_center = OTHER + 2, oth_hit_rot = OTHER + 4;

    protected override void Preparation_Se() => LoadSE(1020, 2005, 7004, 7022);

    protected override IEnumerator Action()
    {
        // Loading starts here but is waited for only once the camera approach is under way, so the
        // two overlap. No effect is created before that wait.
        var load = Preload("E005_0001", "E062_0023", "E011_0008", "E011_0002");
        PutAnchor(oth_hit_rot, target, V(0, 0.7f, 0));
        PutAnchor(oth_moon_center, attacker, V(0, 0.5f, 0));
        RotateAbs(oth_moon_center, V(25, 0, 0));
        yield return WaitFrame(0);

        Approach(V(0, 0.5f, 0), 25, 6, F(20), Down30);
        yield return WaitFrame(10);

        yield return load;

        PlaySkelAnime(attacker, "attack-unique20");
        yield return WaitFrame(24);

        CameraShake(0, 0.1f, F(30), F(1), ShakeLimitedDown);
        SetMapColor(night, F(30), Up30);
        PlaySE(7022);
        CreateEffect(ef_aura_0, attacker, "E005_0001", scale: V(0.3f, 1, 0.3f), startColor: C(1, 1, 1, 0.8f), speed: 2);
        SetEffectGrayScale(ef_aura_0);
        ChangeEffectBlendType(ef_aura_0, BlendType.SUB);
        ScaleAbs(ef_aura_0, V(10, 3, 10), F(30), Up30);
        yield return WaitFrame(34);

        CameraBlur(true, 0.4f);
        PlaySkelAnime(attacker, "attack-unique21", mixDuration: 0.2f);
        PlaySE(7004, pitch: 0.8f);
        // Both moons are one effect at one spot, held still by speed 0, the second at F(11). They
        // start at alpha 0 and take F(40) to appear, which the 46 frames below cover.
        CreateEffect(ef_moon_0, oth_moon_center, "E062_0023", V(0, 0.1f, 0), scale: V(-0.7f, 0.7f, 0.7f), startColor: C(1, 1, 1, 0), speed: 0, isParent: true);
        SetEffectColorA(ef_moon_0, 1, F(40));
        SetEffectZOffset(ef_moon_0, -5);
        CreateEffect(ef_moon_1, oth_moon_center, "E062_0023", V(0, 0.1f, 0), scale: V(-0.7f, 0.7f, 0.7f), startColor: C(1, 1, 1, 0), startTime: F(11),
            speed: 0, isParent: true);
        SetEffectColorA(ef_moon_1, 1, F(40));
        SetEffectZOffset(ef_moon_1, -5);
        CreateParticle(par_wave_0, oth_moon_center, "ch3012/ch3012_1_wave");
        SetEffectZOffset(par_wave_0, -2);
        yield return WaitFrame(46);

        PlaySkelAnime(attacker, "attack1", mixDuration: 0.2f);
        yield return WaitFrame(20);

        CameraBlur(true, 0.5f);
        // Half the x distance brings the camera between the two: a target at -4 moves it by -2.
        CameraMovePivotAndCamera(V(GetToTargetRelativePos(attacker, oth_hit_rot).X / 2, 0, 0), F(12), Down30);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        // The offsets (-0.7, 0.7) and (0.3, -0.3) leave the moons 1 apart in both x and y. Their
        // F(50) fade fits into the 60 frames left before Finish.
        Move(ef_moon_0, V(-0.7f, 0.7f, 0), F(30), Down30);
        Move(ef_moon_1, V(0.3f, -0.3f, 0), F(30), Down30);
        SetEffectColorA(ef_moon_0, 0, F(50));
        SetEffectColorA(ef_moon_1, 0, F(50));
        CreateEffect(ef_shock_wave_0, attacker, "E011_0008", V(0, 1.75f, -0.3f), V(70, 0, 0), S(0.1f), speed: 2);
        ScaleAbs(ef_shock_wave_0, S(3), F(60), Down30);
        PlaySE(2005);
        CreateEffect(ef_hit_0, oth_hit_rot, "E011_0002", speed: 0.8f, isParent: true);
        SetEffectZOffset(ef_hit_0, 1);
        RotateAbs(oth_hit_rot, V(25, 0, 135), easingCurve: NO_CURVE);
        yield return WaitFrame(10);

        PlaySE(1020);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        yield return WaitFrame(50);

        CameraBlur(false);
        yield return Finish();
    }
}
