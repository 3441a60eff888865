/*
 * Plays an attack in which the attacker crosses the targets twice and the marks burst afterwards.
 * Action is a coroutine that paces everything by waiting frames: a step, a hop into slow motion,
 * then Cut(1), a turn, Cut(-1) and Burst. Cut leaves its marks standing frozen, and they stay
 * until Action clears the effects just before Burst. The two cuts show 25 apiece and the burst 50,
 * together 100.
 */
using Game.Framework;

namespace Productions;

/// <summary>He takes measure in the air, cuts there and back, and only then it falls apart.</summary>
public class ch4002_command1 : CommandProduction
{
    /// <summary>
    /// Cut takes three claw IDs per direction, so the claws fill EFFECT to EFFECT + 5 and the next
    /// effect starts at + 6. The hit impact likewise takes + 14 and + 15. A new effect has to keep
    /// clear of both ranges.
    /// </summary>
    readonly ObjectListID ef_claw_0 = EFFECT, ef_element_0 = EFFECT + 6, ef_element_1 = EFFECT + 7, ef_jump_0 = EFFECT + 11, ef_jump_1 = EFFECT + 12,
        ef_smoke_0 = EFFECT + 13, ef_hit_impact_0 = EFFECT + 14, par_element_0 = PARTICLE, oth_target_center = OTHER;

    protected override void Preparation_Se() => LoadSE(27, 28, 30, 2005, 3014, 3016);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0005", "E013_0001", "E011_0004", "E001_0007", "E021_0008_red", "E041_0003", "E013_0006");
        PutAnchorAmongTargets(oth_target_center);
        yield return WaitFrame(1);

        yield return load;

        Approach(V(0, 0.5f, 0), 45, 5.5f, F(10), Down30);
        PlaySkelAnime(attacker, "base-step-out", mixDuration: F(2));
        Move(attacker, V(1, 0, 0), F(10), isJump: true, jumpHeight: 0.25f);
        yield return WaitFrame(10);

        PlaySE(30, 0.5f);
        yield return WaitFrame(10);

        PlaySE(27);
        CameraMovePivotAndCameraToRelativePos(attacker, V(-1, 0.5f, 0), F(15), Down40);
        Move(attacker, V(-1, 0.5f, 0), F(15), Down40);
        PlaySkelAnime(attacker, "attack5", mixDuration: F(10));
        CreateEffect(ef_jump_0, attacker, "E011_0005", rotDeg: V(0, 0, 130), scale: V(0.2f, 0.6f, 0.6f), speed: 2, isBillboard: true);
        SetEffectSortingOrder(ef_jump_0, SortingOrderList.SKEL_CHARA - 1);
        CreateEffect(ef_jump_1, attacker, "E013_0001", V(0, 0.01f, 0), V(90, 0, 0), V(0.5f, 0.25f, 0.5f), speed: 2);
        yield return WaitFrame(10);

        SetTimeScale(0.1f);
        // Counted in unscaled time: at a scale of 0.1, a scaled wait of 30 frames would last ten
        // times as long.
        yield return WaitFrame(30, unscale: true);

        SetTimeScale(1);
        // The swing has run about 13 frames by now, 10 at full speed and 30 at a tenth, so this
        // skips ahead to frame 20.
        SetSkelPlayTime(attacker, F(20));
        SetSkelPlaySpeed(attacker, 2);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0, 0.5f, 0), F(15), Down40);
        MoveToRelativePos(attacker, oth_target_center, V(-1, 0, 0), F(10), Down40);
        yield return WaitFrame(3);

        // Falls 3 frames into a 10-frame dash, while he is still on his way through.
        Cut(1);
        yield return WaitFrame(12);

        MoveB_Sprine(attacker, attacker, V(-1, 0.25f, 0), V(0, 0.5f, 0), F(20), Down20);
        PlaySkelAnime(attacker, "attack3", mixDuration: F(10));
        yield return WaitFrame(10);

        // Turned for the way back, and once more before LeapBack. The two flips cancel out, so
        // keep them paired.
        FlipObjectX(attacker);
        yield return WaitFrame(10);

        MoveToRelativePos(attacker, oth_target_center, V(0.5f, 0, 0), F(10), Down40);
        yield return WaitFrame(3);

        Cut(-1);
        yield return WaitFrame(7);

        PlaySE(30, 0.5f);
        CreateEffect(ef_smoke_0, attacker, "E041_0003", scale: S(0.5f), speed: 1.6f, isBillboard: true);
        SetEffectZOffset(ef_smoke_0, 3);
        Move(ef_smoke_0, V(1, 0, 0), F(50), Up30);
        Move(attacker, V(0.25f, 0, 0), F(10), Down20);
        yield return WaitFrame(30);

        // Has to come before Burst, whose own effects it would otherwise remove as well. It also
        // ends the smoke 30 frames into its 50-frame drift.
        DeleteAllEffects();
        Burst();
        yield return WaitFrame(40);

        FlipObjectX(attacker);
        yield return LeapBack();
    }

    /// <summary>Three marks side by side.</summary>
    /// <param name="side">1, or -1 for the way back, on which they are mirrored.</param>
    void Cut(int side)
    {
        // Freeze captures this value, so each call stops its own three marks.
        var claws = side > 0 ? ef_claw_0 : ef_claw_0 + 3;
        ShowDamageTargetAll(25);
        CameraShake(0, 0.1f, F(5), F(1));
        for (var i = 0; i < 3; i++)
        {
            // The way there puts marks at 0, 0.2 and 0.4, the way back at -0.2, -0.4 and -0.6, so
            // all six stand evenly spaced and none covers another.
            CreateEffect(claws + i, oth_target_center, "E011_0004", V(side > 0 ? 0.2f * i : -0.2f * (i + 1), 2.5f, 0), V(0, 0, 80 * side),
                V(0.8f * side, 0.4f, 0.4f));
            SetEffectSortingOrder(claws + i, 1);
            SetEffectZOffset(claws + i, 20);
            PlaySE(2005, pitch: 1.2f);
        }
        CreateEffect(side > 0 ? ef_hit_impact_0 : ef_hit_impact_0 + 1, oth_target_center, "E013_0006", V(0, 0.7f, 0), V(90, 0, 0), S(0.25f), speed: 7, isBillboard: true);
        BlowTargetAll();
        StartSubCoroutine(Freeze());

        IEnumerator Freeze()
        {
            // Must stay shorter than the 35 frames between the cuts and the 37 from the second cut
            // to the clearing, or the marks would be gone before they freeze.
            yield return WaitFrame(15);
            for (var i = 0; i < 3; i++)
                SetEffectAnimeSpeed(claws + i, 0);
        }
    }

    /// <summary>What has been cut so far falls apart.</summary>
    void Burst()
    {
        ShowDamageTargetAll(50);
        PlaySE(3014, pitch: 1.2f);
        PlaySE(3016);
        FadeFlash(elementColor with { A = 0.5f }, F(2), F(4), F(2));
        CreateEffect(ef_element_0, oth_target_center, "E001_0007", scale: S(1.5f));
        SetEffectZOffset(ef_element_0, 2);
        SetEffectSortingOrder(ef_element_0, 1);
        // With speed 0 and a start time of 10 frames this is a still picture, which fades from 0.2
        // to nothing in 40 frames, as long as Action waits after Burst.
        CreateEffect(ef_element_1, oth_target_center, "E021_0008_red", V(0, 1, 0), scale: S(2), startColor: C(1, 1, 1, 0.2f), duration: F(60), startTime: F(10),
            speed: 0, isBillboard: true);
        SetEffectColorA(ef_element_1, 0, F(40));
        var hue = ByElement(0, 0.5f, 0.35f, 0.15f, 0.7f, 0);
        SetEffectHueOffset(ef_element_0, hue);
        SetEffectHueOffset(ef_element_1, hue);
        CreateParticle(par_element_0, oth_target_center,
            ByElement("ch4002/talvo2_fire", "ch4002/talvo2_water", "ch4002/talvo2_tree", "ch4002/talvo2_light", "ch4002/talvo2_dark", ""));
        BlowTargetAll();
        CameraShake(0, 0.5f, F(20), F(1), ShakeLimitedDown);
    }
}
