/*
 * Chooses how the leader and his partners strike, by asking which patterns have somebody standing
 * in their places. An entire charge goes before a frontal breakthrough, and both are played by
 * JointMoves inside Turned. Otherwise Waves starts the partners' own commands, with a phalanx in
 * place of the leader's normal attack if there is one, and waits until all have finished.
 */
using static Game.Battle.ChainStatus;

namespace Productions;

/// <summary>
/// Several strike together: each with his normal attack, one wave after another. Joint moves take the place of that.
/// </summary>
public class CommonChainAttack : JointMoves
{
    /// <summary>Those that follow the leader have the numbers after his.</summary>
    int chainIndex = 1;

    /// <summary>
    /// StartAttack fills this, and Waves asks until all in it are finished. An empty list counts as
    /// finished at once, so a phalanx without other attacks is waited for by its own routine.
    /// </summary>
    readonly List<SkillProductionBase> m_production = [];

    protected override IEnumerator Action()
    {
        if (Partners(ChainType.ENTIRE_CHARGE).Any())
            yield return Turned(EntireChage());
        else if (Partners(ChainType.FRONTAL_BREAKTHROUGH).Any())
            yield return Turned(FrontalBreakthrough());
        else
            yield return Waves();
        Exit();
    }

    /// <summary>Everybody looks at the target for as long as the move lasts.</summary>
    IEnumerator Turned(IEnumerator move)
    {
        // The list is fixed before the move, since the strikers change places during it and the
        // same ones must be flipped back.
        var turned = Enumerable.Range((int)HELPER, ObjectListIDBankMax.HELPER).Select(place => (ObjectListID)place).Where(IsTurnedAway).ToArray();
        foreach (var partner in turned)
            FlipObjectX(partner);
        yield return StartSubCoroutine(move);

        foreach (var partner in turned)
            FlipObjectX(partner);
    }

    bool IsTurnedAway(ObjectListID partner) => FindFigure(partner)?.Unit is { } unit && FindFigure(target)?.Unit is { } struck
        && WorldData.Create(null, unit, struck.GetPosIndex(), unit.Battle.GetMapManager()).ShouldReverseCharacterDirection();

    IEnumerator Waves()
    {
        Routine? phalanx = null;
        if (Partners(ChainType.PHALANX).Any())
            phalanx = StartSubCoroutine(Phalanx());
        else
            StartAttack(attacker, 0);
        // These patterns start together with the leader, the pincer attack 15 frames later, and
        // covering fire at frame 35.
        StartChainAttack(ChainType.TRIANGLE, ChainType.SIEGE_EXTERMINATION, ChainType.CROSS_FIRE, ChainType.SALVO);
        yield return WaitFrame(15);

        StartChainAttack(ChainType.PINCER_ATTACK);
        yield return WaitFrame(20);

        StartChainAttack(ChainType.COVERING_FIRE);
        yield return Delay.Until(() => m_production.TrueForAll(Manager.IsProductionFinished));
        if (phalanx is not null)
            yield return phalanx;
    }

    void StartChainAttack(params ChainType[] types)
    {
        foreach (var partner in types.SelectMany(Partners))
            StartAttack(partner, chainIndex++);
    }

    void StartAttack(ObjectListID place, int index)
    {
        // Without a figure or a command nothing is started, but the partner's number is used up
        // all the same.
        if (FindFigure(place) is not { Status: var status } || Manager.CreateUniqueCommand(status.phylon, 0, status.atktype) is not { } attack)
            return;
        m_production.Add(attack);
        PlayPartner(attack, place, index);
    }
}
