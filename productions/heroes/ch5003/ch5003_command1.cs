/*
 * Runs a healing move for the whole party on one timeline. Action lets a heart play over the
 * attacker and burst, then calls Bathe for each present target in turn, and shows the healing once
 * all of them sit in their tubs. Bathe starts a looped animation and bubbles that don't end by
 * themselves there, so Action goes through the present targets again to stop them before Finish.
 */
namespace Productions;

/// <summary>First a wash, then the bath: a warm heart bursts, and everybody sits in a tub.</summary>
public class ch5003_command1 : CommandProduction
{
    /// <summary>
    /// The tubs start at EFFECT + 5 and the healing effects at EFFECT + 50, which leaves the 45 ids
    /// that Bathe passes to At.
    /// </summary>
    readonly ObjectListID ef_heart_0 = EFFECT, ef_heart_1 = EFFECT + 1, ef_aura_0 = EFFECT + 2, ef_tub_0 = EFFECT + 5, ef_heal_0 = EFFECT + 50, par_heal_0 = PARTICLE, par_bubbles_0 = PARTICLE + 50;

    protected override void Preparation_Se() => LoadSE(4005, 7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        yield return Preload("E032_0002", "E005_0010", "E032_0001", "E031_0002", "E091_0049");

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        yield return WaitFrame(2);

        Approach(V(0, 0.5f, 0), 55, 7.88f, F(24), Down30);
        yield return WaitFrame(10);

        PlaySE(7004);
        PlaySE(7001, 0.5f, 1.8f);
        // The negative speed plays the effect backwards, from frame 130. In the 60 frames waited
        // it runs back by 72, to about frame 58, and then the burst takes over.
        CreateEffect(ef_heart_0, attacker, "E032_0002", V(0, 1, 0), startTime: F(130), speed: -1.2f, isBillboard: true);
        yield return WaitFrame(60);

        SetEffectColorA(ef_heart_0, 0, F(10));
        ScaleAbs(ef_heart_0, S(5), F(10));
        CreateEffect(ef_aura_0, attacker, "E005_0010", V(0, 1, 0), startColor: C(1, 0.6f, 0.6f), speed: 2);
        SetEffectGrayScale(ef_aura_0);
        CreateEffect(ef_heart_1, attacker, "E032_0001", V(0, 1, 0), scale: S(2.5f), speed: 1.6f, isBillboard: true);
        SetEffectSortingOrder(ef_heart_1, 1);
        SetEffectZOffset(ef_heart_1, 3);
        yield return WaitFrame(10);

        CameraMovePivotAndCameraToRelativePos(base_point, V(0, 0.5f, 0), F(24), Down30);
        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        // The time depends on the party: four targets take 12 frames, and none takes no time at
        // all. The 30 frames after the loop let the last one finish a hop of 14.
        foreach (var i in PresentTargets())
        {
            Bathe(i);
            yield return WaitFrame(3);
        }
        yield return WaitFrame(30);

        ShowHealing(ef_heal_0, par_heal_0);
        ShowDamageTargetAll(100);
        yield return WaitFrame(70);

        foreach (var i in PresentTargets())
        {
            EndEmission(par_bubbles_0 + i);
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: F(15));
        }
        yield return Finish();
    }

    void Bathe(int index)
    {
        var (tub, friend) = (At(ef_tub_0, index, 45), target + index);
        PlaySE(4005, 0.4f, 1.2f + 0.05f * index);
        CreateEffect(tub, friend, "E091_0049", V(0, 0.18f, 0), scale: S(0.75f), loop: true, isBillboard: true);
        SetEffectZOffset(tub, 0.4f);
        CreateParticle(par_bubbles_0 + index, friend, "ch5003/ch5003_1_bubbles", V(0, 0.6f, 0));
        PlaySkelAnime(friend, "emo-enjoy", loop: true, mixDuration: F(10));
        // A move by zero with a jump is a hop on the spot, so nobody's position has to be restored
        // afterwards.
        Move(friend, V(0, 0, 0), F(14), isJump: true, jumpHeight: 0.5f);
    }
}
