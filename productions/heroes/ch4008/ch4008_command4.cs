/*
 * Plays a healing scene: one big mug grows over the attacker, smaller ones fly to the present
 * targets, and then sound, healing and the happy motion start together. Action waits for HandOut
 * to end, so the healing does not begin before the last mug has landed. The two share no list of
 * mugs: both work out a mug's id from the target's index.
 */
namespace Productions;

/// <summary>An order is an order: everybody gets a mug of cocoa, and is glad at the same moment.</summary>
public class ch4008_command4 : CommandProduction
{
    /// <summary>
    /// Goes into At when a mug is made and again when it is faded; the two have to agree, or the
    /// fade would look for other ids.
    /// </summary>
    const int Room = 30;

    readonly ObjectListID ef_cocoa_0 = EFFECT, ef_heal_0 = EFFECT + 1, ef_mug_0 = EFFECT + 52, par_heal_0 = PARTICLE;

    protected override void Preparation_Se() => LoadSE(29, 57, 4005, 7001, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E031_0002", "E091_0028");
        yield return load;

        PlaySkelAnime(attacker, "emo-pride", loop: true, mixDuration: 0.2f);
        Approach(V(0, 0.5f, 0), 50, 6.5f, F(24), Down30);
        yield return WaitFrame(16);

        PlaySE(4005, 0.7f, 1.3f);
        CreateEffect(ef_cocoa_0, attacker, "E091_0028", V(0, 1.9f, 0), scale: S(0.1f), isBillboard: true);
        SetEffectZOffset(ef_cocoa_0, 5);
        ScaleAbs(ef_cocoa_0, S(2.4f), F(14), Down50);
        // The mug is full-sized after 14 frames and stands for 20 more before it fades.
        yield return WaitFrame(34);

        CameraSetDistance(10, F(20), Down30);
        SetEffectColorA(ef_cocoa_0, 0, F(8));
        yield return StartSubCoroutine(HandOut());

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        ShowHealing(ef_heal_0, par_heal_0);
        ShowDamageTargetAll(100);
        Salute();
        yield return WaitFrame(70);

        foreach (var i in PresentTargets())
            SetEffectColorA(At(ef_mug_0, i, Room), 0, F(10));

        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "base-idling", loop: true, mixDuration: 0.2f);
        yield return Finish();
    }

    /// <summary>A mug flies to each of them.</summary>
    IEnumerator HandOut()
    {
        foreach (var i in PresentTargets())
        {
            var mug = At(ef_mug_0, i, Room);
            // Every third index has a sound, and higher each time: 0 at pitch 1.3, 3 at 1.45, 6 at
            // 1.6.
            if (i % 3 == 0)
                PlaySE(29, 0.3f, 1.3f + 0.05f * i);
            CreateEffect(mug, attacker, "E091_0028", V(0, 1.9f, 0), scale: S(0.8f), isBillboard: true);
            SetEffectZOffset(mug, 4);
            MoveToRelativePos(mug, target + i, V(-0.3f, 0.35f, 0), F(20), isJump: true, jumpHeight: 0.8f);
            yield return WaitFrame(2);
        }
        // Mugs start two frames apart and fly for 20. With five targets the last starts at frame 8
        // and lands at 28, and this wait ends at 30.
        yield return WaitFrame(20);

        PlaySE(57, 0.5f, 1.4f);
    }

    void Salute()
    {
        foreach (var i in PresentTargets())
            PlaySkelAnime(target + i, "emo-happy", loop: true, mixDuration: 0.2f);
    }
}
