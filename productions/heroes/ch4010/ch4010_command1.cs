/*
 * Plays a strengthening scene: the map darkens, the targets vanish and the attacker stands black
 * before a moon, then this is undone and an effect appears on each present target. What the first
 * half changes, the second puts back: map colour, alpha, shadows and the attacker's colour. A
 * change added to one half needs its counterpart in the other.
 */
namespace Productions;

/// <summary>The lights go out; somebody with a fin stands before the moon.</summary>
public class ch4010_command1 : CommandProduction
{
    /// <summary>
    /// ef_buff_0 grows by the target's index, so it has to stay the last id; EFFECT + 3 already
    /// belongs to index 1.
    /// </summary>
    readonly ObjectListID ef_moon_0 = EFFECT, ef_ground_0 = EFFECT + 1, ef_buff_0 = EFFECT + 2;

    static readonly Color Night = C(0.14f, 0.1f, 0.28f);

    protected override void Preparation_Se() => LoadSE(7026, 9092);

    protected override IEnumerator Action()
    {
        var load = Preload("E062_0023", "E051_0005", "E031_0014");
        yield return WaitFrame(0);

        yield return load;

        Approach(V(0, 0.5f, 0), 55, 6, F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: 0.2f);
        SetMapColor(Night, F(20));
        FadeFriends(0);
        SetCharacterShasowVisibleTargetAll(false);
        // Set after FadeFriends, so that black has the last word should the attacker be among the
        // targets.
        SetSkelColor(attacker, black, F(20));
        // Speed 0 holds the picture at F(21), so the moon appears through its alpha alone.
        CreateEffect(ef_moon_0, attacker, "E062_0023", V(0, 1, 0), scale: S(0.6f), startColor: C(1, 1, 1, 0), startTime: F(21), speed: 0, isBillboard: true);
        SetEffectColorA(ef_moon_0, 1, F(30));
        SetEffectZOffset(ef_moon_0, -5);
        CreateEffect(ef_ground_0, attacker, "E051_0005", V(0, -8.9f, 0), scale: V(5, 10, 10), startColor: clear, speed: 0, isBillboard: true);
        SetEffectColorA(ef_ground_0, 1, F(30));
        SetEffectSortingOrder(ef_ground_0, 1);
        yield return WaitFrame(20);

        PlaySE(9092);
        yield return WaitFrame(24);

        PlaySkelAnime(attacker, "attack-unique21", mixDuration: 0.1f);
        yield return WaitFrame(32);

        // The map goes back to gray, while the figure goes back to white.
        SetMapColor(gray, F(20));
        CameraSetDistance(9.5f, F(20), Down30);
        SetEffectColorA(ef_moon_0, 0, F(10));
        SetEffectColorA(ef_ground_0, 0, F(10));
        FadeFriends(1);
        SetCharacterShasowVisibleTargetAll(true);
        SetSkelColor(attacker, white, F(10));
        PlaySkelAnime(attacker, "base-idling", loop: true, mixDuration: 0.4f);
        yield return WaitFrame(20);

        PlaySE(7026);
        // The figures needed 10 of the 20 frames waited to return, so the effect meets them fully
        // visible.
        foreach (var i in PresentTargets())
            CreateEffect(ef_buff_0 + i, target + i, "E031_0014", scale: S(1.5f));
        yield return WaitFrame(46);

        Retreat(F(30), Down20);
        yield return WaitFrame(30);

        End();
    }

    /// <summary>
    /// Alpha 0 hides them and 1 brings them back over F(10); a call with 0 needs a later one with
    /// 1, or they stay unseen.
    /// </summary>
    void FadeFriends(float alpha)
    {
        foreach (var i in PresentTargets())
            SetSkelColorA(target + i, alpha, F(10));
    }
}
