/*
 * Plays one command as a timed coroutine: the attacker closes in and charges, lands twenty quick
 * stabs, then draws back and ends with one blow on all present targets. Action holds the timeline
 * and waits on RapidStab, which runs beside the camera moves, so the closing blow can't start
 * before the last stab. StreamPast and Hit create and dress effects, while the damage calls stay
 * in Action and RapidStab.
 */
namespace Productions;

/// <summary>Twenty stabs that tickle, and then the one.</summary>
public class ch4005_command1 : CommandProduction
{
    const int Stabs = 20;

    /// <summary>
    /// Stabs and hits have twenty ids each, just as many as Stabs: a stab with index 20 would take
    /// EFFECT + 20, the id of the first hit.
    /// </summary>
    readonly ObjectListID ef_rapid_stab_0 = EFFECT, ef_rapid_stab_hit_0 = EFFECT + 20, ef_charge_0 = EFFECT + 40, ef_line_0 = EFFECT + 43,
        ef_line_1 = EFFECT + 44, ef_last_hit_0 = EFFECT + 45, oth_attack_center = OTHER;

    protected override void Preparation_Se() => LoadSE(2005, 2020, 6006, 7026);

    protected override IEnumerator Action()
    {
        var load = Preload("E022_0006", "E011_0004", "E012_0004", "E061_0002");
        PutAnchorOn(oth_attack_center, attacker, V(-0.2f, 0.5f, 0));
        yield return WaitFrame(1);

        yield return load;

        Approach(V(0, 0.5f, 0), 45, 4, F(24), Down30);
        PlaySE(7026);
        for (var k = 0; k < 3; k++)
        {
            CreateEffect(ef_charge_0 + k, oth_attack_center, "E022_0006", V(-0.5f, 0, 0), V(0, 120 * k, 0), S(0.5f), startTime: F(10 + 20 * k), speed: 2);
            Dye(ef_charge_0 + k);
            SetEffectZOffset(ef_charge_0 + k, 5);
        }
        PlaySkelAnime(attacker, "attack-unique22", mixDuration: 0.2f);
        yield return WaitFrame(40);

        StreamPast(ef_line_0, 0, 0);
        StreamPast(ef_line_1, -90, 20);
        CameraShake(0, 0.1f, F(60), F(1), NO_CURVE);
        PlaySkelAnime(attacker, "attack-unique21", loop: true, speed: 3, mixDuration: 0.1f);
        // Three frames for each of twenty stabs make 60, the length of the camera shake above;
        // whoever changes one should look at the other.
        var stabs = StartSubCoroutine(RapidStab());
        CameraMovePivotAndCamera(V(-1, 0, 0), F(3), Down30);
        CameraSetDistance(6, F(3), Down30);
        BlowTargetAll();
        yield return stabs;

        SetEffectColorA(ef_line_0, 0, F(10));
        SetEffectColorA(ef_line_1, 0, F(10));
        PlaySkelAnime(attacker, "attack-unique22", speed: 2.5f, mixDuration: 0.1f);
        Move(attacker, V(0.5f, 0, 0), F(15), Down30);
        CameraSetDistance(8, F(15), Down30);
        yield return WaitFrame(20);

        CameraSetDistance(5.5f, F(5), Down50);
        Move(attacker, V(-0.5f, 0, 0), F(5), Down50);
        PlaySE(2020, pitch: 1.5f);
        PlaySE(6006, pitch: 1.5f);
        CreateEffect(ef_rapid_stab_0, oth_attack_center, "E011_0004", V(0, -0.15f, 0), scale: V(1, 2, 1), isBillboard: true, isParent: true);
        foreach (var i in PresentTargets())
            Hit(ef_last_hit_0 + i, i, V(0, 0.6f, 0), 1, 1);
        yield return WaitFrame(2);

        CameraShake(0, 0.3f, F(10), F(1), NO_CURVE);
        ShowDamageTargetAll(100);
        yield return WaitFrame(28);

        yield return Finish();
    }

    void StreamPast(ObjectListID line, float turn, int start)
    {
        CreateEffect(line, attacker, "E061_0002", V(1, 0, 0), V(turn, 0, 0), V(-0.5f, 1.5f, 1.5f), C(1, 1, 1, 0.5f), startTime: F(start), speed: 2, loop: true);
    }

    /// <summary>Everybody in reach gets their share, in turn.</summary>
    IEnumerator RapidStab()
    {
        // The list is taken once, and the remainder deals the hits out in turn: with three
        // present, stabs 0 to 4 fall on entries 0, 1, 2, 0, 1.
        var present = PresentTargets().ToArray();
        for (var i = 0; i < Stabs; i++)
        {
            yield return WaitFrame(3);

            if (i % 2 == 0)
            {
                PlaySE(2005, pitch: 1.5f + Between(-0.1f, 0.1f));
                PlaySE(6006, pitch: 1.5f + Between(-0.1f, 0.1f));
            }
            // The tilt runs through -10, 10, -20, 0, 20 and repeats after five stabs, so that no
            // two neighbours look alike.
            CreateEffect(ef_rapid_stab_0 + i, oth_attack_center, "E011_0004", rotDeg: V(0, 0, -20 + 10 * ((2 * i + 1) % 5)), scale: V(1, 0.5f, 1),
                startTime: F(2), speed: 2, isBillboard: true, isParent: true);
            // With nobody present the remainder would divide by zero; the stab is still shown,
            // without a hit.
            if (present.Length > 0)
                Hit(ef_rapid_stab_hit_0 + i, present[i % present.Length], V(Between(-0.5f, 0.5f), 0.5f, 0), 0.8f, 3);
            ShowDamageTargetAll(1, isRandom: true);
        }
    }

    /// <summary>
    /// index is a target's offset from target, not its place in a list, which is why RapidStab
    /// passes an entry of present and not i.
    /// </summary>
    void Hit(ObjectListID hit, int index, Vector3 pos, float scale, float speed)
    {
        CreateEffect(hit, target + index, "E012_0004", pos, V(0, 0, Random.Shared.Next(360)), S(scale), C(1, 1, 1, 0.8f), startTime: F(2), speed: speed,
            isBillboard: true);
        SetEffectZOffset(hit, 6);
        SetEffectSortingOrder(hit, 1);
    }
}
