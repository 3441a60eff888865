/*
 * Puts the unit on a square, aims its command and hands over to TARGETTING. Run either lets Follow
 * carry out the AI's decision at once, or waits while Give feeds in orders until Decide sets
 * isFinal. Stand, UpdateRanges and AimAt keep the unit's square, the ranges on the map,
 * Param.CommandTargetingGround and the chain in step with each other. If automatic play is
 * switched on during the wait, Run leaves for AI_THINKING, which comes back here.
 */
using Game.Data.Battle.Tactical;
using static Game.Battle.CharaSituation;

namespace Game.Battle;

/// <summary>Lets the unit stand somewhere and aim: as somebody orders, or as its own mind has decided.</summary>
sealed class MoveState : BattleState
{
    /// <summary>
    /// Set by Decide and read by the waiting loop in Run. Init clears it, since a state that is
    /// entered again would otherwise leave the loop at once.
    /// </summary>
    bool isFinal;

    /// <summary>
    /// Orders count only while the question stands. Decide withdraws it, so a second order after
    /// the final one is refused.
    /// </summary>
    bool IsAsking => Param.Asks == Question.Turn;

    public override void Init(BattleController battle)
    {
        base.Init(battle);
        isFinal = false;
    }

    protected override IEnumerator Run()
    {
        var unit = Unit!;
        Passives.IsWaitCommand = false;
        Settle();
        LookAround(unit);
        Battle.UpdateMoveRange(unit, Param.MoveStartGround);
        if (unit.AI.IsActive || Param.IsAutoTurn || unit.State.HasState(Group.Id.Confusion))
        {
            Follow(unit, Battle.GetAIController().Result);
            yield return null;
        }
        else
        {
            UpdateRanges(null);
            Battle.GetChainManager().Say(unit);
            Param.Asks = Question.Turn;
            while (!isFinal)
            {
                yield return null;
                // A decision that has been made wins over automatic play that was switched on in
                // the same moment.
                if (isFinal || !Battle.GetBattleSettings().IsAuto)
                    continue;
                (Param.Asks, Param.IsAutoTurn) = (Question.None, true);
                Request(STATE.AI_THINKING);
                yield break;
            }
        }
        Stage.Say(PlateKind.Gimmick, []);
        Settle();
        Request(STATE.TARGETTING);
    }

    /// <summary>Whoever chooses sees all the time which chain would come of it.</summary>
    public override bool Give(Order order)
    {
        if (!IsAsking || !Obey(order))
            return false;
        Battle.GetChainManager().Say(Unit!);
        return true;
    }

    bool Obey(Order order)
    {
        var unit = Unit!;
        switch (order)
        {
            case Order.Place(var square) when IsOnField(square) && Map.IsState(square, MapStatusData.State.MoveRange):
                Stand(unit, square, null);
                return true;
            // If no square within the move range lets the command hit the target, FindPlace gives
            // null and the order falls through to the refusal at the end.
            case Order.Approach(var square) when Units.GetFromPosIndex(square) is { } target && FindPlace(unit, target) is { } place:
                Stand(unit, place, target);
                return true;
            // A command in preparation can't be exchanged. After a change the ranges are worked
            // out anew, because the old aim may be out of reach for the new command.
            case Order.Choose(var command) when !unit.Commands.isPreparation() && unit.Commands.IsCommandOK(command):
                Battle.Seed(BattleController.SeedFor.Choice);
                unit.Commands.setCommandIndex(command);
                UpdateRanges(null);
                return true;
            case Order.Preview(var square):
                return AimAt(unit, square);
            // The guard itself shifts the aim. If it fails, AimAt has already aimed back and the
            // order is refused.
            case Order.Aim(var square) when AimAt(unit, square):
                Param.CommandTargetingGround = square;
                if (!Battle.GetChainManager().IsChainComplete(unit))
                    Battle.TurnTo(unit, square);
                return Decide();
            case Order.Wait:
                // Decide returns true, so this both ends the wait and marks the turn as one
                // without a command, which TargettingState looks at.
                return Passives.IsWaitCommand = Decide();
            default:
                return false;
        }
    }

    /// <summary>
    /// Tells which order a bare square stands for: a target that is hit from here gives Aim, one
    /// that isn't yet gives Approach, and a free square within the move range gives Place.
    /// </summary>
    public override Order? OrderAt(int square)
    {
        if (!IsAsking || !IsOnField(square))
            return null;
        var canStand = Map.IsState(square, MapStatusData.State.MoveRange);
        var isTarget = Units.GetCommandTargetByFaction(Unit!, Unit!.Commands.getCommandIndex()).Exists(unit => unit.GetPosIndex() == square);
        // Whoever can help himself stands on his own target.
        if (isTarget && (!canStand || Map.IsState(square, MapStatusData.State.CommandRange)))
            return Map.IsState(square, MapStatusData.State.CommandEffectRangeTarget) ? new Order.Aim(square) : new Order.Approach(square);
        return canStand ? new Order.Place(square) : null;
    }

    bool IsOnField(int square) => square >= 0 && square < Map.Count;

    bool Decide()
    {
        Param.Asks = Question.None;
        return isFinal = true;
    }

    /// <summary>
    /// Whoever stands there, and everything that goes by it, is settled anew, always with the same luck: what somebody tries
    /// before he decides changes nothing.
    /// </summary>
    void Settle()
    {
        Battle.Seed(BattleController.SeedFor.Choice);
        UpdatePassives();
    }

    /// <summary>What enemies that wait for something go by.</summary>
    void LookAround(Character unit)
    {
        var situation = unit.CharaSituation;
        // Only this flag is worked out from nothing. The two about friends are set below but not
        // cleared here.
        situation.Data &= ~SituationType.InRangeTarget;
        if (Enumerable.Range(0, unit.Commands.getCommandNum()).Any(slot => ReachesEnemy(unit, slot)))
            situation.Data |= SituationType.InRangeTarget;
        foreach (var friend in Units.GetByFaction(unit.Faction).Where(friend => friend != unit))
        {
            if (friend.CharaSituation.Data.HasFlag(SituationType.ImRecieveAttacked))
                situation.Data |= SituationType.FriendRrecieveAttacked;
            if (friend.CharaSituation.Data.HasFlag(SituationType.ImActed))
                situation.Data |= SituationType.FriendActed;
        }
    }

    bool ReachesEnemy(Character unit, int slot) =>
        unit.Commands.getCommand(slot)!.initModel.GetMainEffect().Target == CommandEffectTarget.TEKI
        && Battle.TryInRangeCommand(unit, slot, unit.GetEnemyFaction());

    /// <summary>
    /// Negative numbers mean that nothing was decided: without a square the unit stays where it is,
    /// and without a command it may still walk but then waits.
    /// </summary>
    void Follow(Character unit, AIResult decision)
    {
        if (decision.UseCommandIndex >= 0)
            unit.Commands.setCommandIndex(decision.UseCommandIndex);
        if (decision.DecisionPosIndex >= 0 && Map.IsCanMovePoint(decision.DecisionPosIndex))
            Stand(unit, decision.DecisionPosIndex, null);
        if (decision.UseCommandIndex < 0)
        {
            Passives.IsWaitCommand = true;
            return;
        }
        // A prepared command keeps its aim, so the base point that the AI chose is used only when
        // nothing is in preparation.
        if (unit.Commands.isPreparation())
            Battle.UpdateRange(unit.GetPosIndex());
        else if (decision.basePointPosIndex >= 0)
            Battle.UpdateBaseRange(unit, unit.GetPosIndex(), decision.basePointPosIndex);
        Param.CommandTargetingGround = unit.Commands.getBasePoint();
        Battle.GetChainManager().Update(unit);
        // The unit turns only if somebody is hit; otherwise it keeps its facing.
        if (Param.CommandTargetingGround >= 0 && Units.GetCurrentCommandTarget(unit).Count > 0)
            Battle.TurnTo(unit, Param.CommandTargetingGround);
        Stage.Refresh(Shown.Ranges);
    }

    void Stand(Character unit, int square, Character? target)
    {
        var from = unit.GetPosIndex();
        if (square != from)
        {
            // The unit turns while it is still on the old square, as the direction can't be told
            // once it stands on the new one.
            Battle.TurnTo(unit, square);
            unit.SetPosIndex(square);
            Map.UpdateCharaPosition();
            Stage.Move(unit, from);
        }
        // This happens even if the unit stays on its square, because Approach may ask for a new
        // aim from the same place.
        unit.Enhanced.UpdateState();
        Battle.SaySquare(unit);
        Settle();
        UpdateRanges(target);
    }

    /// <summary>What the chosen command could hit from here; aimed at somebody if it is to be.</summary>
    void UpdateRanges(Character? target)
    {
        var unit = Unit!;
        Battle.UpdateRange(unit.GetPosIndex(), target);
        var targets = Units.GetCurrentCommandTarget(unit);
        // The old aim stays if it is still among the targets. Otherwise the first target is taken,
        // then the base point of a preparation, and -1 if there is neither.
        if (!targets.Exists(one => one.GetPosIndex() == Param.CommandTargetingGround))
            Param.CommandTargetingGround = targets.FirstOrDefault()?.GetPosIndex() ?? (unit.Commands.isPreparation() ? unit.Commands.getBasePoint() : -1);
        Battle.GetChainManager().Update(unit);
        Stage.Refresh(Shown.Ranges);
    }

    /// <summary>Aims the command at whoever stands on a square. If that is out of reach, it stays aimed where it was.</summary>
    bool AimAt(Character unit, int square)
    {
        if (IsTarget())
            return true;
        if (Units.GetFromPosIndex(square) is not { } target)
            return false;
        // This has to be read first, because UpdateRanges may overwrite the aim.
        var before = Units.GetFromPosIndex(Param.CommandTargetingGround);
        UpdateRanges(target);
        if (IsTarget())
            return true;
        UpdateRanges(before);
        return false;

        bool IsTarget() => Units.GetCurrentCommandTarget(unit).Exists(one => one.GetPosIndex() == square);
    }

    /// <summary>The nearest square from which the chosen command hits somebody; the unit's own if it does. What is being prepared can't be aimed anew.</summary>
    int? FindPlace(Character unit, Character target)
    {
        if (unit.Commands.isPreparation())
            return null;
        // Each square in the move range is tried with each possible aim, so the cost grows with
        // both.
        var places = Map.GetRange(MapStatusData.State.MoveRange).FindAll(square =>
            AimSearch.FindAll(unit, unit.Commands.getCommandIndex(), square).Exists(aim => aim.Hits.Contains(target)));
        var from = unit.GetPosPoint();
        // If the target can be hit from squares at distance 1 and 3, the one at 1 is taken. The
        // unit's own square has distance 0 and wins whenever it is in the list.
        return places.Count == 0 ? null : places.MinBy(square => Point.Distance(from, Map.GetCalcPointFromIndex(square)));
    }
}
