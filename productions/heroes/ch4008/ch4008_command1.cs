/*
 * Plays one long-range punch as a coroutine: wind-up, launch, a slowed moment of impact, then
 * damage and fade. LaunchFist makes the fist and hangs the aura and the boost on it, so one move
 * carries the three. Action then works on the same objects through their ids, which is why the
 * launch has to come before the impact and the boost is cut loose before the fist flies on.
 */
namespace Productions;

/// <summary>A glove that is much larger than the admiral.</summary>
public class ch4008_command1 : PushProduction
{
    /// <summary>
    /// The wind takes three ids, EFFECT + 3 to EFFECT + 5, as the loop adds k to ef_wind_0; a
    /// fourth wind would land on ef_boost_0.
    /// </summary>
    readonly ObjectListID ef_punch_0 = EFFECT + 2, ef_wind_0 = EFFECT + 3, ef_boost_0 = EFFECT + 6, ef_aura_0 = EFFECT + 7, ef_cahrge_0 = EFFECT + 8,
        oth_target_center = OTHER + 1, oth_hand_base = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1011, 2020, 3006, 7031, 9004);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0003", "E092_0012", "E005_0003", "E013_0004", "E011_0005", "E012_0001", "E014_0012");
        PutAnchorAmongTargets(oth_target_center);
        PutAnchor(oth_hand_base, attacker, V(-0.3f, 0.423f, 0.393f));
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 45, 5, F(24), Down30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(24);

        PlaySE(7031, pitch: 1.2f);
        CreateEffect(ef_cahrge_0, oth_hand_base, "E022_0003", V(-0.05f, 0, 0), scale: S(0.7f), speed: 1.5f, isBillboard: true);
        Dye(ef_cahrge_0);
        yield return WaitFrame(40);

        PlaySE(3006, pitch: 1.2f);
        CameraShake(0.3f, 0, F(20), F(1), ShakeLimitedDown);
        PlaySkelAnime(attacker, "attack-unique21", speed: 2);
        LaunchFist();
        for (var k = 0; k < 3; k++)
        {
            // Further back means smaller and slower: k = 0 sits at x 0 with factor 2 and speed 1,
            // k = 2 at x -1 with factor 1 and speed 0.8.
            CreateEffect(ef_wind_0 + k, oth_hand_base, "E005_0003", V(-0.5f * k, 0, 0), V(0, 0, -90), V(1, 0.3f, 1) * (2 - 0.5f * k), startTime: F(20),
                speed: 1 - 0.1f * k);
        }
        CreateEffect(ef_impact_0, oth_hand_base, "E013_0004", V(0.5f, 0, 0), V(0, 0, -90), S(0.5f), C(1, 1, 1, 0.5f), startTime: F(10), speed: 3);
        Move(ef_impact_0, V(5, 0, 0), F(20), Up30);
        var way = GetToTargetRelativePos(attacker, oth_target_center);
        // The pivot goes three quarters of the way to the targets and half a unit up: for a way of
        // (-4, 0, 0) that is (-3, 0.5, 0).
        CameraMovePivotAndCameraToRelativePos(attacker, way * 0.75f + V(0, 0.5f, 0), F(10), Down50);
        yield return WaitFrame(5);

        PlaySE(1011, pitch: 0.7f);
        PlaySE(2020, pitch: 0.5f);
        CreateEffect(ef_hit_0, oth_target_center, "E012_0001", V(0, 0.7f, 0), scale: S(1.3f), startTime: F(15), isBillboard: true);
        BlowTargetAll();
        SetTimeScale(0.1f);
        // The wait is counted unscaled, as at a time scale of 0.1 it would otherwise last about
        // ten times as long.
        yield return WaitFrame(14, unscale: true);

        SetTimeScale(1);
        for (var k = 0; k < 3; k++)
            SetEffectColorA(ef_wind_0 + k, 0, F(20));
        // Detached first, so that the boost drifts its own 3 units back and does not ride along
        // with the fist, which is gone after F(6).
        RemoveParent(ef_boost_0);
        SetEffectAnimeSpeed(ef_boost_0, 1);
        Move(ef_boost_0, V(-3, 0, 0), F(20), Down30);
        ScaleAbs(ef_boost_0, V(2, 1, 1), F(20), Down30);
        ShowDamageTargetAll(100);
        StartSubCoroutine(Skid());
        CameraMovePivotAndCamera(V(-0.8f, 0, 0), F(12), Down30);
        CameraSetDistance(6.5f, F(12), Down30);
        Move(ef_punch_0, V(-10, 0, 0), F(10));
        SetEffectColorA(ef_punch_0, 0, F(6));
        SetEffectColorA(ef_aura_0, 0, F(6));
        DestroyObject(ef_punch_0, F(6));
        yield return WaitFrame(40);

        yield return Finish();
    }

    void LaunchFist()
    {
        CreateEffect(ef_punch_0, oth_hand_base, "E092_0012", scale: V(-0.6f, 0.6f, 0.6f), loop: true, isBillboard: true);
        MoveToRelativePos(ef_punch_0, oth_target_center, V(0, 0.7f, 0), F(10), Down50);
        SetEffectSortingOrder(ef_punch_0, 1);
        ChangeEffectBlendType(ef_punch_0, BlendType.BLEND);
        Dye(ef_punch_0);
        CreateEffect(ef_aura_0, ef_punch_0, "E014_0012", V(-1, -0.1f, 0), scale: V(-1.5f, 0.6f, 1.5f), speed: 0.5f, loop: true, isBillboard: true,
            isParent: true);
        DestroyChildren(ef_aura_0, "E014_0012XYZ_beam_03_02");
        // Order -1 against the fist's 1 keeps the aura behind it.
        SetEffectSortingOrder(ef_aura_0, -1);
        CreateEffect(ef_boost_0, ef_punch_0, "E011_0005", speed: 2, isParent: true);
    }
}
