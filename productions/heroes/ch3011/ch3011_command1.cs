/*
 * Plays a support action: an approach, a shield effect, a barrier that swells around the attacker,
 * and then a buff effect on the targets present, with no damage display. Action is one coroutine,
 * and its waits give each effect time to be seen before the next.
 */
namespace Productions;

/// <summary>A shield goes up before anybody has said a word.</summary>
public class ch3011_command1 : CommandProduction
{
    readonly ObjectListID ef_shield_0 = EFFECT, ef_barrier_0 = EFFECT + 1, ef_buff_0 = EFFECT + 10;

    protected override void Preparation_Se() => LoadSE(7015, 7026);

    protected override IEnumerator Action()
    {
        var load = Preload("E092_0005", "E032_0005", "E031_0013");
        Approach(V(0, 0.5f, 0), 45, 7, F(20), Down30);
        yield return WaitFrame(10);

        // Awaited ten frames into the F(20) approach, so a quick load costs no extra time.
        yield return load;

        PlaySkelAnime(attacker, "attack-unique20", speed: 2, mixDuration: F(5));
        yield return WaitFrame(20);

        PlaySE(7015);
        CreateEffect(ef_shield_0, attacker, "E092_0005", V(0, 2, 0), startColor: C(1, 1, 1, 0.7f), isBillboard: true);
        SetEffectZOffset(ef_shield_0, 2);
        Dye(ef_shield_0);
        yield return WaitFrame(20);

        CreateEffect(ef_barrier_0, attacker, "E032_0005", V(0, 0.5f, 0), scale: S(1.5f), startColor: C(1, 1, 1, 0.6f), isBillboard: true);
        SetEffectZOffset(ef_barrier_0, 2);
        Dye(ef_barrier_0);
        // Swells from 1.5 to 2.5 in just the 40 frames of the wait.
        ScaleAbs(ef_barrier_0, S(2.5f), F(40), Down50);
        yield return WaitFrame(40);

        PlaySE(7026);
        // The target number picks the slot; ef_buff_0 is the highest id here, so + i does not run
        // into the others.
        foreach (var i in PresentTargets())
            CreateEffect(ef_buff_0 + i, target + i, "E031_0013", scale: S(2.5f));
        yield return WaitFrame(90);

        ReturnBlowTargetAll();
        SetSkelColorTargetAll(white, F(30));
        PlaySkelAnime(attacker, "base-entry", startTime: F(60), mixDuration: F(5));
        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }
}
