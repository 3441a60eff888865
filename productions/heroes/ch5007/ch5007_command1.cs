/*
 * Plays one attack as a coroutine: the scene turns dark, a lantern visits the targets one by one,
 * then rises over their middle and lights them all for the hit. Action runs LookInto to its end
 * for each target, and both use Shine to throw the beam. There is one lantern and one beam, held
 * under fixed ids, so the old beam is destroyed before the lantern travels on.
 */
using Game.Framework;

namespace Productions;

/// <summary>Midnight. The watch holds her lantern into one face after another, and then into all of them at once. Sorry, wrong person.</summary>
public class ch5007_command1 : CommandProduction
{
    static readonly Color night = C(0.16f, 0.17f, 0.34f);

    /// <summary>
    /// The ids from ef_hit_0 upwards are handed out by target index, which is why it stands last
    /// among the effects, apart from the single ones.
    /// </summary>
    readonly ObjectListID ef_lantern_0 = EFFECT, ef_beam_0 = EFFECT + 1, ef_glare_0 = EFFECT + 2, ef_hit_0 = EFFECT + 10, oth_target_center = OTHER + 1;

    protected override void Preparation_Se() => LoadSE(57, 1009, 3015, 7005, 7021, 9038);

    protected override IEnumerator Action()
    {
        var load = Preload("E091_0033", "E091_0034", "E021_0008", "E012_0012");
        PutAnchorAmongTargets(oth_target_center);
        Approach(V(0, 0.5f, 0), 35, 6, F(20), Down30);
        PlaySkelAnime(attacker, "base-idling-attack", loop: true, mixDuration: F(5));
        yield return WaitFrame(16);

        yield return load;

        PlaySE(9038, 0.4f);
        SetMapColor(night, F(20));
        SetSkelColorTargetAll(night, F(20));
        CameraMovePivotAndCameraToRelativePos(oth_target_center, V(0.3f, 0.7f, 0), F(24), Down30);
        CreateEffect(ef_lantern_0, attacker, "E091_0033", V(-0.3f, 0.7f, -0.2f), scale: S(0.1f), isBillboard: true);
        SetEffectSortingOrder(ef_lantern_0, 2);
        ScaleAbs(ef_lantern_0, S(0.5f), F(20), Down30);
        yield return WaitFrame(22);

        // Each visit is waited for and takes 8 + 12 frames, so three targets need 60. Run side by
        // side, the visits would fight over the one lantern.
        foreach (var i in PresentTargets())
            yield return LookInto(target + i);

        // The beam of the last visit is still there and has to go before the lantern leaves that
        // face.
        DestroyObject(ef_beam_0);
        SetSkelColorTargetAll(night, F(4));
        MoveToRelativePos(ef_lantern_0, oth_target_center, V(1, 2, -0.1f), F(16), Down30);
        ScaleAbs(ef_lantern_0, S(1), F(16), Down50);
        // The lantern arrives after 16 frames and hangs still for 8 more before it flares up.
        yield return WaitFrame(24);

        PlaySE(7005);
        PlaySE(3015, pitch: 1.2f);
        CameraShake(0, 0.3f, F(30), F(1), ShakeLimitedDown);
        // The same beam as in the visits, but steeper and more than four times as large (1.9
        // against 0.42), since it has to cover the whole group.
        Shine(V(-0.1f, 0, 0.05f), 56, 1.9f);
        CreateEffect(ef_glare_0, ef_lantern_0, "E021_0008", V(0, 0, 0.1f), scale: S(1.5f), startColor: C(1, 0.9f, 0.6f, 0.8f), startTime: F(10), speed: 0, isBillboard: true);
        SetEffectGrayScale(ef_glare_0);
        ScaleAbs(ef_glare_0, S(4), F(8), Down50);
        SetSkelColorTargetAll(white);
        BlowTargetAll();
        ShowDamageTargetAll(100);
        foreach (var i in PresentTargets())
            CreateEffect(At(ef_hit_0, i, 10), target + i, "E012_0012", V(0, 0.5f, 0), scale: S(0.6f), speed: 2, isBillboard: true);
        yield return WaitFrame(10);

        // The glare has finished growing after 8 of the 10 frames waited, so it is at full size
        // when it begins to fade.
        SetEffectColorA(ef_glare_0, 0.25f, F(14));
        SetEffectColorA(ef_beam_0, 0.5f, F(14));
        yield return WaitFrame(24);

        PlaySE(1009, 0.4f, 1.5f);
        DestroyObject(ef_beam_0);
        SetEffectColorA(ef_glare_0, 0, F(6));
        // Offset and scale are those with which the lantern was created, so it ends where it came
        // from.
        MoveToRelativePos(ef_lantern_0, attacker, V(-0.3f, 0.7f, -0.2f), F(20), UpToDown);
        ScaleAbs(ef_lantern_0, S(0.1f), F(20), UpToDown);
        yield return WaitFrame(20);

        yield return Finish();
    }

    /// <summary>Only who is looked at is there. It is nobody whom she knows.</summary>
    IEnumerator LookInto(ObjectListID face)
    {
        // At the first face there is no beam yet; from the second on this puts out the one before.
        DestroyObject(ef_beam_0);
        MoveToRelativePos(ef_lantern_0, face, V(0.9f, 0.75f, -0.2f), F(8), Down30);
        // Darkens the previous face again. The 4 frames are over before the wait of 8 ends, so the
        // fade cannot work against the white that follows.
        SetSkelColorTargetAll(night, F(4));
        yield return WaitFrame(8);

        PlaySE(57, 0.7f);
        PlaySE(7021, 0.4f);
        Shine(V(-0.1f, 0, 0.05f), 14, 0.42f);
        SetSkelColor(face, white);
        // A move by nothing with a jump in it: the target starts up on the spot and lands after 10
        // of the 12 frames.
        Move(face, V(0, 0, 0), F(10), isJump: true, jumpHeight: 0.2f);
        yield return WaitFrame(12);
    }

    /// <summary>
    /// Places the beam at the lantern without tying it to it, so the callers first wait until the
    /// lantern has arrived. One order below the characters, the beam is drawn behind them.
    /// </summary>
    void Shine(Vector3 from, float turn, float size)
    {
        CreateEffect(ef_beam_0, ef_lantern_0, "E091_0034", from, V(0, 0, turn), S(size), isBillboard: true);
        SetEffectSortingOrder(ef_beam_0, SortingOrderList.SKEL_CHARA - 1);
        SetEffectZOffset(ef_beam_0, -3);
    }
}
