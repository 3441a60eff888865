/*
 * Chooses a square, a command slot and an aim for one unit at a time and leaves them in Result,
 * which the next Execute overwrites. A line of the script goes first; then DecideCommand tries the
 * slots in the order that AIMind gives, and only when none yields anything does DecideMove pick a
 * square. Try builds at most one candidate per square and lets AIEvaluate add points to it; Choose
 * takes the one with the most. Chance is drawn from the battle's dice, so changing the number or
 * order of draws changes how a battle replays from its seed.
 */
using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>Decides for the units that nobody leads.</summary>
public sealed partial class AIController(BattleController battle)
{
    // In the first lesson the party does as it is told, as long as it can.
    const int FirstLesson = 1;
    /// <summary>
    /// Each entry is square, command slot, aim: the first one sends a unit to square 14 to use slot
    /// 1 on square 15.
    /// </summary>
    static readonly AIResult[] Script = [new(14, 1, 15), new(27, 1, 27), new(9, 2, 9), new(2, 2, 8), new(21, 2, 21), new(15, 2, 15)];

    /// <summary>
    /// Counts script lines used up in this battle, whichever unit took them.
    /// </summary>
    int m_tutorialStep;

    public BattleController Battle => battle;

    /// <summary>What was decided last.</summary>
    public AIResult Result { get; private set; } = new();

    BattleData Data => battle.Data;

    /// <summary>Decides one turn of a unit from the square on which it stands. Who sleeps decides nothing.</summary>
    public void Execute(Character unit)
    {
        // Cleared before the check, so that a sleeper leaves an empty result instead of the
        // previous unit's. It also returns before ImActed is set.
        Result = new AIResult();
        var mind = new AIMind(unit);
        if (!mind.IsAwake())
            return;
        var squares = GetSquares(unit);
        if (!TakeScript(unit, squares))
            Result = DecideCommand(unit, mind, squares) ?? new AIResult(DecideMove(unit, mind, squares));
        unit.CharaSituation.Data |= CharaSituation.SituationType.ImActed;
    }

    // Its own square comes first.
    List<int> GetSquares(Character unit)
    {
        var map = battle.GetMapManager();
        map.ResetStatus();
        map.UpdateMoveRange(unit, unit.GetPosIndex());
        // Try cuts this list to its first entry for commands on oneself, and ties that aren't
        // drawn go to the earliest square, so the unit's own must stay in front.
        return [unit.GetPosIndex(), .. map.GetRange(MapStatusData.State.MoveRange).Where(square => square != unit.GetPosIndex())];
    }

    bool TakeScript(Character unit, List<int> squares)
    {
        if (Data.StageId != FirstLesson || m_tutorialStep >= Script.Length)
            return false;
        // The step advances even if the line can't be carried out: that line is then lost, the
        // unit decides for itself, and the next call reads the following line.
        var line = Script[m_tutorialStep++];
        if (!squares.Contains(line.DecisionPosIndex) || !unit.Commands.IsCommandOK(line.UseCommandIndex))
            return false;
        Result = line;
        return true;
    }

    AIResult? DecideCommand(Character unit, AIMind mind, List<int> squares)
    {
        var commands = unit.Commands;
        // A command in preparation is carried on from where the unit stands, with the slot and aim
        // stored earlier; nothing is weighed or rolled.
        if (commands.isPreparation())
            return new AIResult(unit.GetPosIndex(), commands.getCommandIndex(), commands.getBasePoint());
        // A confused unit has only slot 0, may strike things at once, and keeps that slot even
        // when no square offers a target.
        if (unit.State.HasState(Group.Id.Confusion))
            return Choose(unit, 0, Try(unit, 0, mind, squares, isGimmickAllowed: true)) ?? new AIResult(UseCommandIndex: 0);

        // Things that stand in the way are struck only by whoever has nothing better to do.
        var order = mind.GetOrder();
        // The first pass ignores things, the second repeats the slots with things allowed, for
        // attacks only. The attack check stands before the roll, so a slot it rules out costs no
        // draw; a slot tried in both passes is rolled for twice.
        foreach (var isGimmickAllowed in new[] { false, true })
            foreach (var (slot, chance) in order)
                if ((!isGimmickAllowed || commands.getCommand(slot)?.IsAttackEffect() == true) && IsTryCommand(chance)
                    && Choose(unit, slot, Try(unit, slot, mind, squares, isGimmickAllowed)) is { } decision)
                    return decision;
        return null;
    }

    /// <summary>
    /// The roll runs from 0 to 99 and passes if it doesn't exceed the chance: 99 or more always
    /// passes, a negative chance never. A number is drawn in either case.
    /// </summary>
    bool IsTryCommand(int chance) => battle.Dice.Random() <= chance;

    /// <summary>The squares from which a command is of use, with their points.</summary>
    List<AICandidate> Try(Character unit, int slot, AIMind mind, List<int> squares, bool isGimmickAllowed)
    {
        if (!unit.Commands.IsCommandOK(slot) || (slot == 0 && IsUseWaitCure(unit, mind)))
            return [];
        // This changes the unit itself: the slot stays selected after the try, even if it brings
        // no candidate.
        unit.Commands.setCommandIndex(slot);
        var command = unit.Commands.getCommand(slot)!;
        var category = command.getEffectCategory();
        if (category == CommandEffectTypeCategory.ATTACK && mind.Weights.atk_damage == 0)
            return [];
        // Nobody runs anywhere to raise his own shield.
        if (command.IsOnlyForSelf())
            squares = squares[..1];
        var targets = battle.GetCharaManager().GetCommandTargetByFaction(unit, slot);
        // Worked out at most once per try, and only if an aim would really set off a bomb beside
        // the unit's own side, since it measures ways to all opponents.
        var canGoOn = new Lazy<bool>(() => CanGoOn(unit, squares));
        var candidates = squares.Select(square => FindBest(command, FindAims(square), square, isGimmickAllowed)).OfType<AICandidate>().ToList();
        if (candidates.Count == 0)
            return [];

        // The evaluator holds this very list. LeaveNeedy therefore has to remove entries in place;
        // a new list would leave the points on candidates that are no longer considered.
        var evaluate = new AIEvaluate(unit, candidates);
        switch (category)
        {
            case CommandEffectTypeCategory.ATTACK:
                WeighAttack(evaluate, mind.Weights);
                break;
            case CommandEffectTypeCategory.CURE:
                if (!LeaveNeedy(candidates, command, mind.Row.cure_use_hp))
                    return [];
                WeighCure(evaluate, mind.Weights);
                StayBack(evaluate, command);
                break;
            case CommandEffectTypeCategory.BUFF_DEBUFF:
                WeighChange(evaluate, mind.Weights, command);
                break;
            default:
                WeighState(evaluate, mind.Weights, command);
                break;
        }
        // Runs only if two or more share the top score. Its points go to every candidate that
        // qualifies, not just to the tied ones.
        if (candidates.Count(one => one.Points == candidates.Max(other => other.Points)) > 1)
            WeighPlace(evaluate, mind.Weights);
        return candidates;

        // Nobody sets off a bomb beside his own people for want of something better, as long as there is another way.
        List<Aim> FindAims(int square)
        {
            var aims = AimSearch.FindAll(unit, slot, square, targets);
            // Such aims are dropped only while the unit has another way forward; walled in, it may
            // use them. Confusion lifts the restraint.
            if (isGimmickAllowed && !unit.State.HasState(Group.Id.Confusion))
                aims.RemoveAll(aim => aim.Hits.Exists(hit => IsBombBesideOwn(hit, unit, square)) && canGoOn.Value);
            return aims;
        }
    }

    /// <param name="square">Where the unit itself would stand.</param>
    bool IsBombBesideOwn(Character thing, Character unit, int square)
    {
        if (battle.GetMapManager().FindGimmick(thing) is not { FuseLeft: not null })
            return false;
        // The blast is what the thing's own slot 0 would hit, aimed from its square at that same
        // square.
        var blast = AimSearch.Find(thing, 0, thing.GetPosIndex(), thing.GetPosIndex());
        // The unit is left out of the hits because they show where it stands now; the square it
        // would move to is checked instead.
        return blast.Squares.Contains(square) || blast.Hits.Exists(hit => hit != unit && hit.Faction == unit.Faction);
    }

    /// <summary>Things don't wall the unit in, and it can come nearer to its opponents.</summary>
    bool CanGoOn(Character unit, List<int> squares)
    {
        var (map, from) = (battle.GetMapManager(), unit.GetPosIndex());
        var opponents = battle.GetCharaManager().GetByFaction(unit.GetEnemyFaction()).ConvertAll(other => other.GetPosIndex());
        // Both must hold: a path to at least one opponent, and a reachable square whose distances
        // to all opponents add up to less than from here. With distances of 3 and 5 now, a square
        // with 2 and 5 will do.
        return opponents.Exists(opponent => map.IsConnected(from, opponent)) && squares.Exists(square => WayFrom(square) < WayFrom(from));

        int WayFrom(int square) => opponents.Sum(opponent => map.GetDistance(square, opponent));
    }

    // The aim that hits most, or cures whoever needs it most. Things count only where there is nobody else to hit.
    AICandidate? FindBest(Character_command command, List<Aim> aims, int square, bool isGimmickAllowed)
    {
        // MaxBy keeps the first of equals, so shuffling beforehand makes the choice between
        // equally good single targets a matter of chance.
        if (command.IsOneTargetCommand())
            battle.Dice.Shuffle(aims);
        foreach (var aim in aims)
        {
            if (command.IsCureCoolTimeEffect())
                CharaManager.RemoveNoneCureCoolTimeTarget(aim.Hits);
            else if (command.IsCureEffect())
                CharaManager.RemoveNoneCureHpTarget(aim.Hits, 100);
        }
        // Compared from left to right: units hit, then things if no unit is hit, then for cures
        // the lowest health. Between two aims at one unit each, at 40 and 70 percent, -40 beats
        // -70 and the weaker one is chosen.
        var best = aims.MaxBy(aim => (
            aim.Hits.Count(hit => !hit.IsGimmick),
            aim.Hits.Exists(hit => !hit.IsGimmick) ? 0 : aim.Hits.Count,
            command.IsCureEffect() ? -aim.Hits.Select(hit => hit.Enhanced.TotalHpPercentage()).DefaultIfEmpty(100).Min() : 0));
        if (best == null || best.Hits.Count == 0 || (!isGimmickAllowed && best.Hits.TrueForAll(hit => hit.IsGimmick)))
            return null;
        // Without things allowed, the list keeps units only and can't be empty, because aims that
        // hit nothing but things were turned down above.
        return new AICandidate(square, best.Square, isGimmickAllowed ? best.Hits : best.Hits.FindAll(hit => !hit.IsGimmick));
    }

    // Whoever has lost little doesn't count as cured. False: nobody is left.
    static bool LeaveNeedy(List<AICandidate> candidates, Character_command command, int percent)
    {
        // Cool time cures only ask whether anybody reached is needy and keep all their targets.
        // Others lose each target above the limit: with 50, one at 50 percent stays and one at 51
        // goes.
        if (command.IsCureCoolTimeEffect())
            return candidates.Exists(one => one.Targets.Exists(IsNeedy));
        candidates.ForEach(one => one.Targets.RemoveAll(target => !IsNeedy(target)));
        candidates.RemoveAll(one => one.Targets.Count == 0);
        return candidates.Count > 0;

        bool IsNeedy(Character target) => target.Enhanced.TotalHpPercentage() <= percent;
    }

    static void WeighAttack(AIEvaluate evaluate, Personal weights)
    {
        evaluate.LowHp(weights.atk_hp);
        evaluate.TargetNum(weights.atk_target_num);
        evaluate.GoodAttribute(weights.good_attribute);
        // Has to come last, as it looks only at squares that have earned points from the lines
        // above.
        evaluate.ShortWay(weights.atk_short);
    }

    static void WeighCure(AIEvaluate evaluate, Personal weights)
    {
        evaluate.WorstHurt(weights.cure_hp_low);
        evaluate.HurtNum(weights.cure_target_num);
        evaluate.AllHurt(weights.cure_per);
    }

    static void WeighChange(AIEvaluate evaluate, Personal weights, Character_command command)
    {
        if (command.IsBuffEffect())
        {
            evaluate.TargetNum(weights.buff_target_num);
            evaluate.Overlap(weights.buff_overlap, command.initModel.GetBuffEffect());
            StayBack(evaluate, command);
            return;
        }
        evaluate.TargetNum(weights.debuff_target_num);
        evaluate.Overlap(weights.debuff_overlap, command.initModel.GetDeBuffEffect());
        // Needs the points given above: squares without any are passed over, and just one square
        // gets the extra point.
        evaluate.FirstFar(1);
    }

    static void WeighState(AIEvaluate evaluate, Personal weights, Character_command command)
    {
        if (command.IsRegeneEffect())
        {
            evaluate.TargetNum(weights.regene_target_num);
            evaluate.Overlap(weights.regene_overlap, command.initModel.effect.FindAll(effect => effect.Type == CommandEffectType.REGENE));
        }
        else if (command.IsStatusEffect())
        {
            evaluate.TargetNum(weights.status_atk_target_num);
            evaluate.Overlap(weights.status_atk_overlap, command.initModel.GetStateEffect());
        }
        // What protects is worth what strengthens.
        else
            evaluate.TargetNum(command.IsStatusResetEffect() ? weights.status_cure_target_num : weights.buff_target_num);
        if (command.IsAllTargetRange())
            evaluate.Wait(1);
    }

    // Between squares of equal worth.
    static void WeighPlace(AIEvaluate evaluate, Personal weights)
    {
        evaluate.InReachOfOpponents(weights.situation_aite_command_distance);
        evaluate.BesideFriend(weights.situation_nakama_rinsetu);
        evaluate.BesideFriendOnGoodGround(weights.situation_rinsetu_buff);
    }

    // Whoever helps needn't stand in front.
    static void StayBack(AIEvaluate evaluate, Character_command command)
    {
        if (command.IsAllTargetRange())
            evaluate.Wait(1);
        else
            evaluate.FarFromOpponents(1);
    }

    /// <summary>The party keeps its normal attack back while it hopes for a cure.</summary>
    bool IsUseWaitCure(Character unit, AIMind mind)
    {
        var own = battle.GetCharaManager().GetByFaction(unit.Faction);
        // A limit of 0 turns this off, and a unit alone doesn't wait. The share is taken over the
        // whole side: 300 of 800 hit points are 37.5 percent, so with a limit of 50 slot 0 is
        // withheld.
        return mind.Row.skill1_stand_by_pt_hp > 0 && own.Count > 1 && !unit.State.HasState(Group.Id.Confusion)
            && own.Sum(one => one.Status.hp) * 100.0 / own.Sum(one => one.Status.maxHp) < mind.Row.skill1_stand_by_pt_hp;
    }

    AIResult? Choose(Character unit, int slot, List<AICandidate> candidates)
    {
        if (candidates.Count == 0)
            return null;

        // A normal attack is made from as far away as possible.
        if (slot == 0 && unit.Commands.getCommand(0)!.IsAttackEffect())
        {
            // Distance is measured to everybody that any candidate could hit, not just to a
            // square's own targets. Things count only if there are no units among them.
            var targets = candidates.SelectMany(one => one.Targets).Distinct().ToList();
            new AIEvaluate(unit, candidates).FarFrom(99, targets.Exists(target => !target.IsGimmick) ? targets.FindAll(target => !target.IsGimmick) : targets);
        }
        // In a tutorial battle ties go to the first candidate without a draw, which makes the
        // choice repeatable.
        var best = PickBest(candidates, isRandom: !Data.IsTutorialBattle);
        return new AIResult(best.Square, slot, best.Aim);
    }

    int DecideMove(Character unit, AIMind mind, List<int> squares)
    {
        // Whoever stands best already stays.
        var candidates = squares.ConvertAll(square => new AICandidate(square, square, []) { Points = 1 });
        var evaluate = new AIEvaluate(unit, candidates);
        // The starting point lets every square take part, as both methods skip those at zero. A
        // weight for far overrides one for near. With near at 5 and no weight for waiting, the
        // nearest square has 6 and the rest 1; with all weights at zero, the unit goes to a random
        // square.
        if (mind.Weights.move_far != 0)
            evaluate.FirstFar(mind.Weights.move_far);
        else if (mind.Weights.move_near != 0)
            evaluate.FirstNear(mind.Weights.move_near);
        evaluate.Wait(mind.Weights.move_wait);
        return PickBest(candidates, isRandom: true).Square;
    }

    AICandidate PickBest(List<AICandidate> candidates, bool isRandom)
    {
        var most = candidates.Max(one => one.Points);
        var best = candidates.FindAll(one => one.Points == most);
        // Draws only when there is a tie to break; a single best candidate leaves the dice
        // untouched.
        return isRandom && best.Count > 1 ? best[battle.Dice.Range(0, best.Count)] : best[0];
    }
}
