/*
 * Turns decided results into real changes to HP, cool times and states, and gathers in an Outcome
 * what there is to show. Apply works out facing and moves first, while units still have the HP and
 * states the decision was made with, then applies hits and last the states. Move is a separate,
 * later step that takes the same Outcome and puts units on their new squares.
 */
using static Game.Battle.Result;

namespace Game.Battle;

/// <summary>Makes true what was decided about a command.</summary>
public static class Outcomes
{
    /// <summary>Applies damage, cures, cool times and states, and turns a unit that acts on itself. What is left are the moves.</summary>
    /// <param name="requests">0: the executor's; 1 to 10: its partners'. None when a preparation begins or nobody is hit.</param>
    public static Outcome Apply(BattleController battle, IReadOnlyList<IReadOnlyList<Request>?>? requests)
    {
        var param = battle.Param;
        // A missing list becomes an empty one, so each index still stands for the same partner.
        // The first result of list 0 is the main one; without it nothing is applied.
        var results = (requests ?? []).Select(list => (list ?? []).Select(request => request.Result).ToList()).ToArray();
        var main = results.FirstOrDefault()?.FirstOrDefault();
        var executor = main?.Actor ?? param.ControlChara;
        var outcome = new Outcome
        {
            Executor = executor,
            Gimmick = main?.Executor.Gimmick ?? param.ControlGimmick,
            Command = main?.command ?? executor?.Commands.getCommand(),
            Results = results,
            Aim = param.CommandTargetingGround,
            IsChain = results.Skip(1).Any(list => list.Count > 0),
        };
        if (executor != null)
        {
            outcome.IsSpecial = outcome.Command is { } command && IsSpecial(battle, executor, command, outcome.IsChain);
            (outcome.Passive, executor.PassiveProductionType) = (executor.PassiveProductionType, PassiveSkill.EEffectType.DEFAULT);
            // Looks at the passive in the outcome, because the executor's own has just been reset
            // to DEFAULT. An announced passive therefore never counts as charging.
            outcome.IsCharging = main == null && outcome.Passive == PassiveSkill.EEffectType.DEFAULT
                && executor.Commands.isPreparation() && executor.Commands.getCommand()?.getNeedTurn() > 0;
        }
        if (main == null)
            return outcome;

        // The moves go by where everybody stands and whom the rules found; then the show may begin.
        var all = results.SelectMany(list => list).ToList();
        var targets = main.Targets.ConvertAll(status => status.Character!);
        TurnToMostEnemies(battle, executor, targets);
        // A chain takes its moves from the chain manager. Otherwise targets are pushed, except
        // those that any result marks as missed, even if another blow hit them.
        if (executor != null)
            outcome.Moves = outcome.IsChain
                ? battle.GetChainManager().GetMoves(executor, targets)
                : KnockBack.GetMoves(executor, main.command, targets, target => all.Exists(result => result.Targets.Exists(status => status.Character == target && status.IsJudgeMiss)));
        // ApplyHits is lazy and changes HP while it is enumerated. ToList runs it once, here; a
        // stored query would apply the damage again at each reading.
        outcome.Hits = all.SelectMany(ApplyHits).ToList();
        outcome.States = ApplyStates(main, all);
        return outcome;
    }

    /// <summary>Moves whoever is pushed or runs through, when the command has been shown.</summary>
    public static void Move(BattleController battle, Outcome outcome)
    {
        // The executor's own move is not a knock-back; that of any other unit is. The map is
        // updated once, after all have their new squares.
        foreach (var (unit, square) in outcome.Moves)
            unit.SetPosIndex(square, isKnockBack: unit != outcome.Executor);
        battle.GetMapManager().UpdateCharaPosition();
    }

    // A special command is announced and has the whole field to itself.
    static bool IsSpecial(BattleController battle, Character executor, Character_command command, bool isChain)
    {
        // Without a special effect the cool time alone decides. With one, the command is special
        // unless it is a chain in which at least one of the three lines below is complete.
        if (command.GetSpecialEffect().Count == 0)
            return command.isSpecialCommand();
        ChainStatus.ChainType[] lines = [ChainStatus.ChainType.PHALANX, ChainStatus.ChainType.ENTIRE_CHARGE, ChainStatus.ChainType.FRONTAL_BREAKTHROUGH];
        return !isChain || !lines.Any(type => battle.GetChainManager().IsChainComplete(executor, type));
    }

    static void TurnToMostEnemies(BattleController battle, Character? executor, List<Character> targets)
    {
        // Goes on only if the executor is the single target; otherwise the facing stays.
        if (executor == null || targets is not [var only] || only != executor)
            return;
        // Each enemy counts as one, however far away: offsets of 3, 1 and -4 give 1 + 1 - 1 = 1,
        // so the unit faces right. A sum of 0 keeps the facing.
        var right = battle.GetCharaManager().GetAll()
            .Where(unit => unit.IsMyFaction(executor.GetEnemyFaction()))
            .Sum(enemy => Math.Sign(enemy.GetPosPoint().x - executor.GetPosPoint().x));
        if (right != 0)
            executor.FacesRight = right > 0;
    }

    /// <summary>
    /// The executor comes after the targets, with its own status, which holds what effects aimed at
    /// itself have noted. A gimmick without a body is skipped.
    /// </summary>
    static IEnumerable<Hit> ApplyHits(Result.Command result) => result.Targets.Append(result.Executor)
        .Where(status => status.Character != null)
        .SelectMany(status => ApplyHits(result, status, status.Character!));

    static IEnumerable<Hit> ApplyHits(Result.Command result, Result.CharaStatus status, Character unit)
    {
        // Asks whether there is an entry, not how large it is: a missed or blocked blow noted as 0
        // still gives a Hit to show.
        if (status.Changes(ChangeType.Damage))
        {
            unit.Damage(status.Damage);
            yield return DescribeDamage(result.Actor, status, unit);
        }
        if (status.Changes(ChangeType.Cure))
        {
            unit.Cure(status.Sum(ChangeType.Cure));
            yield return new Hit(result.Actor, unit, HitKind.Cure, status.Sum(ChangeType.Cure));
        }
        if (status.CoolTimeList.Count > 0)
        {
            // Several changes become one call and one Hit: 1 and 2 turns give 3.
            var turns = status.CoolTimeList.Sum(change => change.Value);
            unit.Commands.CureCoolTime(turns);
            yield return new Hit(result.Actor, unit, HitKind.CoolTime, turns);
        }
    }

    // What a thing does is only a number.
    static Hit DescribeDamage(Character? executor, Result.CharaStatus status, Character unit)
    {
        var hit = new Hit(executor, unit, HitKind.Damage, status.Damage);
        if (executor is null or { IsGimmick: true })
            return hit;
        // The caller has found damage, so the list is not empty. Its first entry speaks for the
        // whole sum; if elements don't count in it, the advantage is 0 and the hit is neither
        // strong nor weak.
        var advantage = status.HpList[0].IsAppliedAttribute ? Elements.Advantage(executor, unit) : 0;
        return hit with { IsCritical = status.IsJudgeCritical, IsMiss = status.IsJudgeMiss, IsStrong = advantage > 0, IsWeak = advantage < 0 };
    }

    // All go before the first comes: a command may renew what it takes away.
    static List<(Character On, State State)> ApplyStates(Result.Command main, List<Result.Command> all)
    {
        // Covers the main executor and the targets of all results, partners' included, so removals
        // from every result come before any addition.
        var changed = all.SelectMany(result => result.Targets).Prepend(main.Executor).Where(status => status.Character != null).ToList();
        foreach (var status in changed)
            foreach (var state in status.States(OrderType.Delete))
                status.Character!.State.Remove(state, isForceRemove: true);
        var added = changed.SelectMany(status => status.States(OrderType.Addition).Select(state => (On: status.Character!, State: state))).ToList();
        foreach (var (unit, state) in added)
            unit.State.Add(state);
        return added;
    }
}
