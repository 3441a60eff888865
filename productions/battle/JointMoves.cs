/*
 * Plays the moves in which partners and leader strike one target. Strikers lists the partners
 * present with their numbers and puts the leader last, and the moves rely on that order. Charge
 * and breakthrough first let all leap out of the picture and then place them anew around the
 * target, while a phalanx stabs from where it stands. The single strikers run as sub-coroutines
 * side by side, so the fixed waits in the three moves must outlast them.
 */
using Game.Framework;
using static Game.Battle.ChainStatus;

namespace Productions;

/// <summary>The three moves in which a leader and his partners strike as one: they charge, break through, or stab.</summary>
public abstract class JointMoves : CommonAttackBase
{
    /// <summary>A pattern's partners stand in so many places, those of one pattern after those of another.</summary>
    const int PlacesOfPattern = 4;

    /// <summary>Every striker has a number, by which he has effects of his own. The leader's is the last.</summary>
    const int Leader = 4;

    /// <summary>From so far aside they come running.</summary>
    const float Aside = 8;

    /// <summary>The numbers of several strikers lie beside each other.</summary>
    const int Scatter = 20;

    /// <summary>
    /// The striker's number, 0 to 4, is added to these, so each needs five numbers free after it.
    /// </summary>
    readonly ObjectListID ef_smoke_0 = EFFECT + 20, ef_flash_0 = EFFECT + 30, ef_jump_impact_0 = EFFECT + 50, par_smoke_0 = PARTICLE + 20;

    /// <summary>
    /// Turns the pattern's value into its block of places: a pattern of value 2 has HELPER + 8 to
    /// HELPER + 11. Places where nobody stands are left out.
    /// </summary>
    protected IEnumerable<ObjectListID> Partners(ChainType type) =>
        Enumerable.Range((int)HELPER + PlacesOfPattern * (int)type, PlacesOfPattern).Select(place => (ObjectListID)place).Where(ObjectIsExist);

    protected IEnumerator EntireChage()
    {
        var strikers = Strikers(ChainType.ENTIRE_CHARGE);
        PlaceAnchor();
        yield return LeapAside(strikers);

        foreach (var (striker, _) in strikers)
            MoveToRelativePos(striker, target, V(Aside, 0, 0), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        foreach (var (striker, k) in strikers)
        {
            StartSubCoroutine(SingleCharge(striker, k, isFirst: striker == strikers[0].Place));
            yield return WaitFrame(k == Leader ? 30 : 10);
        }
        // The first striker has set the blow going for all, so it is taken back once, when the
        // leader's charge is 30 frames old. With the 45 after it this makes 75, enough for his 55
        // frames.
        ReturnBlowTargetAll();
        yield return WaitFrame(45);
    }

    protected IEnumerator FrontalBreakthrough()
    {
        var strikers = Strikers(ChainType.FRONTAL_BREAKTHROUGH);
        PlaceAnchor();
        yield return LeapAside(strikers);

        // Partners 0 to 3 get the depths 4, -4, 12 and -12, so they come in pairs from both sides,
        // with the leader in the middle at 0.
        foreach (var (striker, k) in strikers)
            MoveToRelativePos(striker, target, V(Aside, 0, k == Leader ? 0 : (k % 2 == 0 ? 4 : -4) * (k < 2 ? 1 : 3)), easingCurve: NO_CURVE);
        yield return WaitFrame(0);

        // The last striker is the leader, who is left out here and follows 30 frames later.
        // Partners run two tiles beyond the target, he only one.
        foreach (var (striker, k) in strikers.SkipLast(1))
            StartSubCoroutine(SingleBreakthrough(striker, k, panelCount: 2, isFirst: striker == strikers[0].Place));
        yield return WaitFrame(30);

        StartSubCoroutine(SingleBreakthrough(attacker, Leader, panelCount: 1, isFirst: false));
        yield return WaitFrame(30);

        ReturnBlowTargetAll();
        yield return WaitFrame(90);
    }

    protected IEnumerator Phalanx()
    {
        PlaceAnchor();
        foreach (var (striker, k) in Strikers(ChainType.PHALANX))
            StartSubCoroutine(SingleStab(striker, k));
        // A stab takes 102 frames with the leap back (20 + 2 + 40 + 40), and this wait covers it.
        yield return WaitFrame(140);

        ReturnBlowTargetAll();
        yield return null;
    }

    /// <summary>The partners of a pattern and their leader, who comes last.</summary>
    List<(ObjectListID Place, int Number)> Strikers(ChainType type) => [.. Partners(type).Select((place, k) => (place, k)), (attacker, Leader)];

    IEnumerator LeapAside(List<(ObjectListID, int)> strikers)
    {
        foreach (var (striker, k) in strikers)
        {
            StartSubCoroutine(JumpToOutside(striker, k));
            // A leap takes 48 frames, 18 to crouch and 30 in the air. The 60 after the leader make
            // sure that he too is outside before the strikers are placed anew.
            yield return WaitFrame(k == Leader ? 60 : 5);
        }
    }

    IEnumerator JumpToOutside(ObjectListID striker, int k)
    {
        PlaySkelAnime(striker, "base-jump", mixDuration: 0.2f);
        yield return WaitFrame(18);

        PlaySE(27, SE_VOLUME_MAX, 1.5f);
        MoveToRelativePos(striker, striker, V(7, 0, 0), F(30), Down10, isJump: true, jumpHeight: 2);
        CreateEffect(ef_jump_impact_0 + k, striker, "E011_0005", rotDeg: V(0, 0, 45), scale: S(0.2f), isBillboard: true);
        SetEffectZOffset(ef_jump_impact_0 + k, 0.1f);
    }

    IEnumerator SingleCharge(ObjectListID striker, int k, bool isFirst)
    {
        SetupElementParams(striker);
        PlaySkelAnime(striker, "base-run", loop: true, speed: 5);
        PlaySE(6013, SE_VOLUME_MAX);
        MoveToRelativePos(striker, target, V(0.3f, 0, 0), F(10));
        CreateParticle(par_smoke_0 + k, striker, "common_brake_smoke", isParent: true);
        yield return WaitFrame(10);

        EndEmission(par_smoke_0 + k);
        Strike(striker, isFirst);
        HitEffect(45 * k, k);
        yield return WaitFrame(5);

        // Only the leader moves the target, and only if the move is recorded for this pattern.
        if (k == Leader && IsMoved(ChainType.ENTIRE_CHARGE))
            PushTarget();
        yield return LeapBack(striker, k, smoke: 0.8f);

        PlaySkelAnime(striker, "base-idling", loop: true, mixDuration: F(5));
    }

    IEnumerator SingleBreakthrough(ObjectListID striker, int k, int panelCount, bool isFirst)
    {
        PlaySkelAnime(striker, "attack1", speed: 2);
        // The direction is found before the striker sets out, as both his run and the flash depend
        // on it.
        var way = FindDirection(striker);
        MoveToRelativePos(striker, target, panelCount * TILE_SPACE * way, F(30), Down50);
        CreateEffect(ef_flash_0 + k, striker, "E014_0008", V(0, 1, 0), scale: V(3, 0.25f, 1));
        RotateToPosition(ef_flash_0 + k, ef_flash_0 + k, -2 * way, easingCurve: NO_CURVE);
        yield return WaitFrame(5);

        Strike(striker, isFirst);
        SetupElementParams(striker);
        CutEffect(45 * k, k);
        yield return WaitFrame(65);

        // If the target is pushed, the leader stays where his run has ended. All others leap back
        // to their places.
        if (k != Leader || !IsMoved(ChainType.FRONTAL_BREAKTHROUGH))
            yield return LeapBack(striker, k, smoke: 0.5f);
        PlaySkelAnime(striker, "base-idling", loop: true, mixDuration: F(5));
    }

    IEnumerator SingleStab(ObjectListID striker, int k)
    {
        SetupElementParams(striker);
        PlaySkelAnime(striker, "attack1");
        // The striker draws back by half his distance, and the stab then covers 0.6 of the new
        // one. From 2 away he goes back to 3, then 1.8 forward, and stops 1.2 before the target.
        Move(striker, -0.5f * GetToTargetRelativePos(striker, target), F(15), Down30);
        yield return WaitFrame(20);

        Move(striker, 0.6f * GetToTargetRelativePos(striker, target), F(10), Down30);
        yield return WaitFrame(2);

        HitEffect(120 * k, k);
        ShowShareOf(striker);
        BlowTargetAll();
        if (k == Leader && IsMoved(ChainType.PHALANX))
            PushTarget();
        yield return WaitFrame(40);

        yield return LeapBack(striker, k, smoke: 0.5f);
        PlaySkelAnime(striker, "base-idling", loop: true, mixDuration: F(5));
    }

    /// <summary>
    /// Takes 40 frames: the flight ends after 30 (4 + 26), then dust rises where he lands. The
    /// moves count on this length in their own waits.
    /// </summary>
    IEnumerator LeapBack(ObjectListID striker, int k, float smoke)
    {
        MoveToRelativePos(striker, striker, V(0, 0, 0), F(30), isDefaultPos: true, isJump: true, jumpHeight: 2);
        yield return WaitFrame(4);

        PlaySkelAnime(striker, "base-jump", startTime: F(10), speed: 1.5f);
        yield return WaitFrame(26);

        CreateEffect(ef_smoke_0 + k, striker, "E041_0003", scale: S(smoke), speed: 4, isBillboard: true);
        yield return WaitFrame(10);
    }

    void Strike(ObjectListID striker, bool isFirst)
    {
        CameraShake(0, 0.5f, F(10), F(1), ShakeLimitedDown);
        ShowShareOf(striker);
        if (isFirst)
            BlowTargetAll();
    }

    void HitEffect(float rot, int k)
    {
        PlaySE(1020, SE_VOLUME_MAX);
        PlaySE(1009, SE_VOLUME_MAX, 1.5f);
        CameraShake(0, 0.3f, F(10), F(1), NO_CURVE);
        // The index is shared by all strikers. It is set and used without a yield between, so that
        // those running side by side cannot take each other's number.
        hitEffectIndex = k;
        CreateImpact(45, rot + 90);
        CreateEffect(ef_hit_0 + k, oth_hit_rot, "E012_0010", scale: S(0.7f), speed: 2, isBillboard: true);
        EndHit(rot);
    }

    void CutEffect(float rot, int k)
    {
        // The pitch rises with the number, from 0.9 for the first partner to 1.3 for the leader.
        PlaySE(2021, 0.7f * SE_VOLUME_MAX, 0.9f + 0.1f * k);
        if (k == Leader)
        {
            PlaySE(7018, 0.5f * SE_VOLUME_MAX, 2.2f);
            PlaySE(7025, 0.7f * SE_VOLUME_MAX, 1.2f);
        }
        CameraShake(0, 0.1f, F(10), F(1), NO_CURVE);
        hitEffectIndex = k;
        CreateImpact(45, rot + 90);
        EndHit(rot);
    }

    /// <summary>
    /// The pattern's own value serves as the place at which its move is recorded, so this does not
    /// ask about a figure.
    /// </summary>
    bool IsMoved(ChainType type) => GetObjectSpecialSkillInfoEnable((ObjectListID)type);

    void PushTarget() => Move(target, TILE_SPACE * FindDirection(attacker), F(15), Down30);

    void ShowShareOf(ObjectListID striker) => ShowDamage(striker, 0, 100, V(nsRandom.Range(-Scatter, Scatter), nsRandom.Range(-Scatter, Scatter), 0));
}
