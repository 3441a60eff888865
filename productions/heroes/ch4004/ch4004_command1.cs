/*
 * Plays a healing under water: the map turns sea blue, waves and bubbles spread from the attacker,
 * and the targets drift up, are healed and come down again. Action calls Float, waits, and later
 * calls Sink, which undoes both the lift and the tilt. The waits between the two have to outlast
 * the slowest rise.
 */
using Game.Framework;

namespace Productions;

/// <summary>For a breath it is the sea: nobody weighs anything, and everybody turns a little as things do there.</summary>
public class ch4004_command1 : CommandProduction
{
    static readonly Color sea = C(0.35f, 0.62f, 0.85f);

    /// <summary>
    /// The waves and bubbles start at + 60, well away from the healing IDs, which ShowHealing is
    /// given as starting points.
    /// </summary>
    readonly ObjectListID ef_heal_0 = EFFECT + 2, ef_waves_0 = EFFECT + 60, par_heal_0 = PARTICLE, par_bubbles_0 = PARTICLE + 60, dmy_center = OTHER;

    protected override void Preparation_Se() => LoadSE(4005, 7001, 7004, 7009);

    protected override IEnumerator Action()
    {
        var load = Preload("E004_0003", "E031_0002");
        PutAnchor(dmy_center, attacker);
        yield return load;

        PlaySkelAnime(attacker, "attack7", speed: 2, mixDuration: 0.2f);
        Approach(V(0, 0.5f, 0), 50, 10.3f, F(24), Down30);
        yield return WaitFrame(12);

        PlaySE(7004);
        PlaySE(4005, 0.6f, 0.7f);
        SetMapColor(sea, F(24));
        CreateEffect(ef_waves_0, dmy_center, "E004_0003", scale: S(0.2f), startColor: C(1, 1, 1, 0), loop: true);
        SetEffectSortingOrder(ef_waves_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectColorA(ef_waves_0, 0.7f, F(12));
        ScaleAbs(ef_waves_0, S(2), F(40), Down30);
        CreateParticle(par_bubbles_0, dmy_center, "ch4004/ch4004_1_bubbles");
        yield return WaitFrame(12);

        Float(1, 44);
        yield return WaitFrame(30);

        PlaySE(7009);
        PlaySE(7001, 0.3f, 1.2f);
        ShowHealing(ef_heal_0, par_heal_0);
        yield return WaitFrame(20);

        foreach (var i in PresentTargets())
            ShowDamage(i, 100);
        yield return WaitFrame(30);

        EndEmission(par_bubbles_0);
        SetEffectColorA(ef_waves_0, 0, F(40));
        Sink(40);
        yield return WaitFrame(40);

        yield return Finish();
    }

    /// <summary>Up they go, no two of them alike.</summary>
    void Float(float height, int frames)
    {
        foreach (var i in PresentTargets())
        {
            // The index spreads them out: heights are 0.7, 0.9, 1.1, 0.8 and 1 times the given
            // one, and durations 44, 48, 52 and 56 frames for a call with 44. The pair repeats
            // only after 20 targets. Action leaves 80 frames before Sink, enough for the longest.
            Move(target + i, V(0, height * (0.7f + 0.1f * (i * 2 % 5)), 0), F(frames + 4 * (i % 4)), UpToDown);
            RotateAdd(target + i, V(0, 0, i % 2 == 0 ? 14 : -14), F(frames), UpToDown);
        }
    }

    void Sink(int frames)
    {
        foreach (var i in PresentTargets())
        {
            // Goes back to the default position and to angle 0, so it need not know how high or
            // which way Float sent each target. The caller waits the same 40 frames before Finish.
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(frames), UpToDown, isDefaultPos: true);
            RotateAbs(target + i, V(0, 0, 0), F(frames), UpToDown);
        }
    }
}
