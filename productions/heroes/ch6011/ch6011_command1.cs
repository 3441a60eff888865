/*
 * Plays a spinning attack that strikes the targets in several sweeps and then whirls them all
 * through the air. Action calls Sweep once per turn and keeps the time itself, as Sweep only
 * starts effects and returns. CarryRound then hangs attacker and targets on the anchor
 * oth_attacker_rot and turns that, and Action detaches them and puts them back once the turn is
 * complete.
 */
namespace Productions;

/// <summary>He turns round once too often and forgets his tail. Everybody who stands around him goes round with it.</summary>
public class ch6011_command1 : CommandProduction
{
    /// <summary>
    /// Sets how the targets are shared out among the sweeps as well as the number of ids used from
    /// ef_slash_0. There is room for five before ef_slash_hit_0 begins.
    /// </summary>
    const int Turns = 4;

    readonly ObjectListID ef_slash_0 = EFFECT, ef_slash_hit_0 = EFFECT + 5, ef_catch_0 = EFFECT + 20, ef_rock_0 = EFFECT + 21, ef_impact_0 = EFFECT + 22,
        ef_smoke_0 = EFFECT + 23, oth_attacker_rot = OTHER + 2;

    protected override void Preparation_Se() => LoadSE(1004, 1009, 2003, 2012, 6003, 6008);

    protected override IEnumerator Action()
    {
        var load = Preload("E011_0009", "E012_0017", "E012_0009", "E051_0006", "E041_0003", "E013_0004");
        PutAnchor(oth_attacker_rot, attacker);
        yield return load;

        Approach(V(0, 0.5f, 0), 45, 6, F(24), Down30);
        yield return WaitFrame(12);

        CameraSetDistance(8, F(20), Down30);
        PlaySkelAnime(attacker, "base-run", loop: true, mixDuration: 0.2f);
        PlaySE(6008, 0.3f, 1.5f);
        MoveB_Sprine(attacker, attacker, V(2.5f, 4, 0), V(0, 0.4f, 0), F(40), DownToUp);
        yield return WaitFrame(20);

        CameraSetDistance(7, F(20), Up30);
        yield return WaitFrame(20);

        PlaySkelAnime(attacker, "attack-unique20", loop: true, mixDuration: F(3));
        for (var i = 0; i < Turns; i++)
        {
            Sweep(i);
            // Two flips of 7 frames make one turn of 14, as long as the shake in Sweep and longer
            // than the 12-frame hop of those struck. Flipping in pairs leaves the attacker facing
            // as he did before.
            for (var side = 0; side < 2; side++)
            {
                FlipObjectX(attacker);
                yield return WaitFrame(7);
            }
        }

        yield return CarryRound();

        PlaySE(1004);
        CameraShake(0, 0.5f, F(40), F(1), ShakeLimitedDown);
        CreateEffect(ef_rock_0, oth_attacker_rot, "E051_0006", scale: S(0.8f));
        SetEffectColorA(ef_rock_0, 0, F(50));
        CreateEffect(ef_smoke_0, oth_attacker_rot, "E041_0003", scale: S(2), speed: 2, isBillboard: true);
        CreateEffect(ef_impact_0, oth_attacker_rot, "E013_0004", speed: 2);
        ShowDamageTargetAll(100);
        RemoveParent(attacker);
        RemoveParentTargetAll();
        foreach (var i in PresentTargets())
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), isDefaultPos: true);
        MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(30), isDefaultPos: true, isJump: true, jumpHeight: 0.5f);
        PlaySkelAnime(attacker, "emo-amaze", mixDuration: F(10));
        yield return WaitFrame(60);

        yield return Finish();
    }

    /// <summary>One turn of the tail; each finds some of those around him.</summary>
    void Sweep(int turn)
    {
        PlaySE(2012, 0.7f, 1 + 0.1f * turn);
        CameraShake(0, 0.2f, F(14), F(1), ShakeLimitedDown);
        // Each slash is set a quarter further round than the last: 0, -90, -180 and -270 degrees.
        CreateEffect(ef_slash_0 + turn, oth_attacker_rot, "E011_0009", V(0, 0.5f, 0), V(90, 0, -90 * turn), S(0.8f), speed: 2);
        foreach (var i in StruckBy(turn, Turns))
        {
            // Ids from EFFECT + 5 up to ef_catch_0 at EFFECT + 20 leave 15 places for hits, the
            // number passed here.
            var ef_hit = At(ef_slash_hit_0, i, 15);
            PlaySE(1009, 0.7f);
            CreateEffect(ef_hit, target + i, "E012_0017", V(0, 0.5f, 0), scale: S(0.35f), speed: 1.5f, isBillboard: true);
            SetEffectZOffset(ef_hit, 3);
            MoveToRelativePos(target + i, target + i, V(0, 0, 0), F(12), isDefaultPos: true, isJump: true, jumpHeight: 0.4f);
        }
        // Gets the same turn and count as StruckBy above; the two must stay alike for hits and
        // hops to agree.
        StrikeInTurn(turn, Turns, percent: 40);
    }

    /// <summary>Now they are caught in it: up, once round, and down again.</summary>
    IEnumerator CarryRound()
    {
        PlaySE(6003, pitch: 1.2f);
        SetParent(attacker, oth_attacker_rot);
        SetParentTargetAll(oth_attacker_rot);
        CreateEffect(ef_catch_0, attacker, "E012_0009", V(0, 0.5f, 0), scale: S(0.7f), startTime: F(10), speed: 2);
        // A full circle in 40 frames brings the anchor back to its starting angle, while the jump
        // without any distance lifts and lowers it. The two waits of 20 see both through;
        // detaching sooner would leave everybody turned and in the air.
        RotateAdd(oth_attacker_rot, V(0, -360, 0), F(40), DownToUp);
        Move(oth_attacker_rot, V(0, 0, 0), F(40), DownToUp, isJump: true, jumpHeight: 2);
        CameraMovePivotAndCamera(V(0, 1, 0), F(20), Down30);
        yield return WaitFrame(20);

        CameraMovePivotAndCamera(V(0, -1, 0), F(20), Up30);
        yield return WaitFrame(20);
    }
}
