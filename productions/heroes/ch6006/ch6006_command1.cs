/*
 * Plays an attack of repeated cries, each stronger than the last. Action flies the attacker close
 * to the targets, yields Caw once for each cry and then returns him to his place. Caw swells him
 * up, shows the word, starts overlapping SendWave coroutines and deals the damage without waiting
 * for the last wave. The index passed down sets sizes, pitches and heights, and also picks the
 * effect slots, so cries and waves do not overwrite one another.
 */
namespace Productions;

/// <summary>Caw. Caw. CAW. He fills himself with air for each, and everybody within earshot leaves the ground.</summary>
public class ch6006_command1 : CommandProduction
{
    /// <summary>
    /// Waves are numbered through, so their product is the number of slots used from each of the
    /// shot, impact and ring ids. These lie ten apart: 3 * 3 = 9 fits, 11 would not.
    /// </summary>
    const int Caws = 3, WavesPerCaw = 3;

    readonly ObjectListID ef_word_0 = EFFECT, ef_shot_0 = EFFECT + 10, ef_shot_impact_0 = EFFECT + 20, ef_ring_0 = EFFECT + 30, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(27, 28, 131, 2005, 6001);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0042", "E011_0008", "E013_0001");
        PutAnchorAmongTargets(oth_target_center);
        yield return load;

        Approach(V(-0.5f, 0.5f, 0), 35, 6.5f, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "base-jump");
        yield return WaitFrame(12);

        PlaySE(27, pitch: 1.5f);
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.6f, 0.9f, 0), F(24), Down30);
        MoveToRelativePos(attacker, oth_target_center, V(1.7f, 1.2f, 0), F(24), Down30);
        yield return WaitFrame(24);

        // The tilt is held through all the cries and taken back only before the flight home.
        RotateAbs(attacker, V(0, 0, 12), F(4), Down30);
        for (var caw = 0; caw < Caws; caw++)
            yield return Caw(caw);
        yield return WaitFrame(35);

        RotateAbs(attacker, V(0, 0, 0), F(5), Down30);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(25), UpToDown, isDefaultPos: true);
        yield return WaitFrame(25);

        PlaySE(28, 0.3f, 1.5f);
        yield return Close();
    }

    /// <summary>Each is larger than the one before, and so is he.</summary>
    IEnumerator Caw(int index)
    {
        // 1.3, 1.55 and 1.8 for the three cries. He is later scaled by 1 / swollen, which restores
        // his size only if the first scaling has finished; its 14 frames stay below the wait of
        // 16, 20 or 24.
        var swollen = 1.3f + 0.25f * index;
        PlaySE(6001, 0.5f, 1.4f - 0.2f * index);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(3));
        ScaleMul(attacker, S(swollen), F(14), Down30);
        yield return WaitFrame(16 + 4 * index);

        var word = ef_word_0 + index;
        PlaySE(131, 1, 1.2f - 0.2f * index);
        PlaySkelAnime(attacker, "attack-unique20", speed: 2, mixDuration: F(2));
        ScaleMul(attacker, S(1 / swollen), F(8), Down30);
        CreateEffect(word, attacker, "E091_0042", V(-0.4f, 0.3f, 0), scale: Readable(0.08f), loop: true, isBillboard: true);
        SetEffectZOffset(word, 5);
        SetEffectSortingOrder(word, 1);
        ScaleAbs(word, Readable(0.3f + 0.14f * index), F(14), Down20);
        MoveToRelativePos(word, oth_target_center, V(0.4f - 0.2f * index, 1.3f + 0.15f * index, 0), F(14), Down20);
        for (var wave = 0; wave < WavesPerCaw; wave++)
        {
            // Numbered across the cries: the second wave of the third cry is 3 * 2 + 1 = 7. It is
            // not yielded, so waves leave every 5 frames although each flies for 15.
            StartSubCoroutine(SendWave(WavesPerCaw * index + wave));
            yield return WaitFrame(5);
        }
        yield return WaitFrame(6);

        // By now 21 frames have passed since the first wave left. The blow falls just after the
        // second arrives at frame 20 and before the third at 25.
        CameraShake(0, 0.15f + 0.15f * index, F(20), F(1), ShakeLimitedDown);
        BlowTargetAll();
        // 30 for each of the early cries and 100 for the last, whatever the number in Caws.
        ShowDamageTargetAll(index < Caws - 1 ? 30 : 100);
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(12), isDefaultPos: true, isJump: true, jumpHeight: (0.4f + 0.35f * index) * Between(0.8f, 1.2f));
        yield return WaitFrame(10);

        // The word loops, so it must be faded out by hand. The fade runs on into the next cry,
        // which has a slot of its own.
        SetEffectColorA(word, 0, F(10));
    }

    /// <summary>A wave of noise grows on its way.</summary>
    IEnumerator SendWave(int index)
    {
        var (ef_shot, ef_impact, ef_ring) = (ef_shot_0 + index, ef_shot_impact_0 + index, ef_ring_0 + index);
        CreateEffect(ef_ring, attacker, "E013_0001", V(-0.3f, 0.3f, 0), scale: S(0.12f), speed: 3, isBillboard: true);
        // Speed 0 holds the picture at its fifteenth frame; all growth and motion come from the
        // calls below, which last as long as the wait.
        CreateEffect(ef_shot, attacker, "E011_0008", V(-0.4f, 0.3f, 0), V(0, 0, 35), S(0.15f), C(1, 1, 1, 0.8f), startTime: F(15), speed: 0,
            isBillboard: true);
        SetEffectZOffset(ef_shot, 3);
        ScaleAbs(ef_shot, S(0.7f), F(15));
        MoveToRelativePos(ef_shot, oth_target_center, V(0, 0.4f, 0), F(15), Up10);
        yield return WaitFrame(15);

        PlaySE(2005, 0.3f, Between(0.8f, 1.2f));
        SetEffectColorA(ef_shot, 0, F(8));
        CreateEffect(ef_impact, oth_target_center, "E013_0001", V(0, 0.3f, 0), V(90, 0, 0), S(0.7f), C(1, 1, 1, 0.7f), speed: 2.5f);
    }
}
