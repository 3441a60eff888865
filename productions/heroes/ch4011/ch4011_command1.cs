/*
 * Plays a thrown-stone attack: a stone is raised overhead, grows, flies at the target and breaks.
 * Action runs the timeline; TakeStoneFromBack builds the stone on the anchor oth_stone, Action
 * throws that anchor, and Shatter destroys it, so the three have to run in that order. World scale
 * and time scale are both changed on the way and set back before Finish.
 */
namespace Productions;

/// <summary>A stone that has lain on his back for years goes to whoever wants it.</summary>
public class ch4011_command1 : CommandProduction
{
    const int Pieces = 3;

    /// <summary>
    /// ef_rock_0 is the first of Pieces IDs in a row. The next offset in use is 10, so more than 10
    /// pieces would run into ef_stone_0.
    /// </summary>
    readonly ObjectListID ef_rock_0 = EFFECT, ef_stone_0 = EFFECT + 10, ef_impact_0 = EFFECT + 11, ef_sand_smoke_0 = EFFECT + 12,
        ef_ground_break_0 = EFFECT + 13, par_charge_0 = PARTICLE, oth_stone = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1009, 3016, 3020, 6008, 7018);

    protected override IEnumerator Action()
    {
        var load = Preload("E051_0012", "E051_0006", "E013_0004", "E041_0012", "E051_0007");
        yield return WaitFrame(0);

        yield return load;

        Approach(V(-0.3f, 0.7f, 0), 25, 6, F(24), Down30);
        SetupWorldScale(F(24), Down30);
        yield return WaitFrame(12);

        PlaySkelAnime(attacker, "attack-unique20", mixDuration: F(10));
        CameraMovePivotAndCamera(V(0.1f, 1, 0), F(60), Down30);
        yield return WaitFrame(18);

        TakeStoneFromBack();
        yield return WaitFrame(50);

        PlaySE(3016);
        CameraSetDistance(7, F(5), Down50);
        CameraShake(0, 0.3f, F(20), F(1), ShakeLimitedDown);
        CreateEffect(ef_impact_0, oth_stone, "E013_0004", rotDeg: V(-90, 0, 0), scale: S(0.6f), speed: 2, isBillboard: true);
        yield return WaitFrame(30);

        // The camera needs 30 frames to reach the target. The stone leaves after 24 and arrives
        // after 32, so the view is at rest for the hit.
        CameraMovePivotAndCameraToRelativePos(target, V(0.4f, 0.6f, 0), F(30), Up75);
        CameraSetDistance(7, F(30), Up75);
        yield return WaitFrame(20);

        PlaySE(6008, pitch: 0.7f);
        PlaySkelAnime(attacker, "attack-unique22", startTime: F(10), speed: 2);
        yield return WaitFrame(4);

        EndEmission(par_charge_0);
        // Detached first, so that the flight to the target is not also carried along by a parent.
        RemoveParent(oth_stone);
        MoveToRelativePos(oth_stone, target, V(0, 0.4f, 0), F(8), Up30);
        yield return WaitFrame(8);

        Shatter();
        BlowTargetAll();
        ShowDamageTargetAll(100);
        yield return WaitFrame(0);

        SetTimeScale(0.5f);
        // Counted in unscaled frames: at half speed, 24 scaled frames would last twice as long.
        // The scale has to go back to 1 afterwards, or the rest would play slowly too.
        yield return WaitFrame(24, unscale: true);

        SetTimeScale(1);
        yield return WaitFrame(24);

        ResetWorldScale(F(30), Down20);
        yield return Finish();
    }

    /// <summary>It grows on its way up, as it weighs more and more.</summary>
    void TakeStoneFromBack()
    {
        PlaySE(7018, 0.8f, 0.7f);
        PutAnchorOn(oth_stone, attacker, V(0.5f, 0.7f, 0));
        CreateEffect(ef_stone_0, oth_stone, "E051_0012", scale: S(0.2f), startColor: C(0.75f, 0.7f, 0.6f), loop: true, isBillboard: true, isParent: true);
        SetEffectGrayScale(ef_stone_0);
        SetEffectZOffset(ef_stone_0, 2);
        // The anchor is scaled and not the effect, so stone and charge particles grow together.
        // The full turn below is given to the stone alone.
        ScaleAbs(oth_stone, S(3), F(50), Up40);
        CreateParticle(par_charge_0, oth_stone, "ch4011/ch4011_1_charge", scale: S(0.3f), isParent: true);
        MoveToRelativePos(oth_stone, attacker, V(-0.2f, 2.6f, 0), F(50), UpToDown);
        RotateAdd(ef_stone_0, V(0, 0, 360), F(50), UpToDown);
    }

    void Shatter()
    {
        PlaySE(3020, pitch: 0.8f);
        PlaySE(1009, pitch: 0.7f);
        CameraShake(0, 0.5f, F(30), F(1), ShakeLimitedDown);
        DestroyObject(oth_stone);
        // The angles come out as 40, 0 and -40 degrees, a fan around the upright piece.
        for (var k = 0; k < Pieces; k++)
            CreateEffect(ef_rock_0 + k, target, "E051_0006", V(0, 0.1f, 0), V(0, 0, 40 - 40 * k), V(0.8f, 0.6f, 0.8f), speed: 1.5f);
        CreateEffect(ef_sand_smoke_0, target, "E041_0012", scale: S(1.2f));
        CreateEffect(ef_ground_break_0, target, "E051_0007", speed: 2);
    }
}
