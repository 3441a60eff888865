/*
 * Works through the end of a turn in a fixed order, and runs again after each command that it has
 * interposed. Interpose pushes the acting unit and a type on two parallel stacks, and TakeTurnBack
 * pops both on the way back, so pushes and pops must stay paired. A step that starts a command
 * breaks off Run and leaves the later steps to the next pass. Param.Fallen and Param.Answered
 * remember across these passes which deaths have been dealt with.
 */
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>
/// Closes a turn: counter attacks, deaths, revivals and explosions, the end of the wave, the ground under the unit, and the
/// next in order. Whatever strikes back, rises, explodes or burns does so by a command of its own, which comes back here.
/// </summary>
sealed class TurnEndState : BattleState
{
    protected override IEnumerator Run()
    {
        Param.IsAutoTurn = false;
        Param.CommandTargetingGround = -1;
        Array.Clear(Param.CommandHelperListArray);
        Passives.IsChain = false;
        Battle.GetChainManager().ClearTypes();
        Stage.Say(PlateKind.Chain, []);
        UpdateUnits();
        if (StartCounterAttack())
            yield break;
        var type = TakeTurnBack();
        // A pass that starts a counter attack breaks off before this, so the action ends once,
        // after the last counter. Coming back from a revival, an explosion or the ground, it has
        // been ended already.
        if (type is Param.SpecialCommandType.NORMAL or Param.SpecialCommandType.COUNTER_ATTACK)
            EndAction();
        AnswerDeaths();
        yield return null;

        // Ordinary units fall first and bosses after them, each group with a pause of its own.
        foreach (var isBoss in new[] { false, true })
            if (LetFall(isBoss))
                yield return null;
        // Only one command starts per pass, and an explosion waits until nobody is left to rise.
        if (LetRise() || LetExplode())
            yield break;
        RemoveDead();
        if (IsDecided())
            yield break;
        // The pass that comes back from the ground doesn't ask it again; otherwise the same square
        // could act without end.
        if (type != Param.SpecialCommandType.GROUND && FindGround() is { } ground)
        {
            Interpose(Param.SpecialCommandType.GROUND);
            (Param.ExecutorGimmick, Param.CommandTargetList) = (ground, [Unit!]);
            GoOn(STATE.GIMMICK_COMMAND_SIMULATION);
            yield break;
        }

        AgePassives();
        // The wait is changed before the order is updated, so that a turn just won counts in it.
        GrantTurn();
        Battle.GetWaitManager().UpdateOrder();
        Stage.Say(PlateKind.Passive, []);
        yield return null;
        UpdateUnits();
        GoOn(STATE.TURN_START);
    }

    /// <summary>Whoever was hit may strike back, one after another.</summary>
    bool StartCounterAttack()
    {
        // Each call takes one skill out of the queue, so a counter that can't be struck is
        // dropped, not put off.
        while (Passives.Take(EEffectType.COUNTER_ATTACK) is { } fired)
        {
            if (!CanStrikeBack(fired))
                continue;
            var (attacker, target) = (fired.Owner, fired.Target);
            // Several counters in a row share one stack entry: the first pushes it, and each later
            // one only closes the counter of the unit before it.
            if (Processor.IsCounterAttack)
                Unit!.OnCounterAttackEndForPassive();
            else
                Interpose(Param.SpecialCommandType.COUNTER_ATTACK);
            attacker.OnCounterAttackStartForPassive();
            attacker.Commands.setCommandIndex(0);
            Battle.TurnTo(attacker, target.GetPosIndex());
            (Param.ControlChara, Param.CommandTargetList) = (attacker, [target]);
            Processor.IsCounterAttack = true;
            // While a counter runs, no other is roused by it. TakeTurnBack switches them on again.
            Passives.Enable(EEffectType.COUNTER_ATTACK, false);
            Request(STATE.COMMAND_SIMULATION);
            return true;
        }
        return false;
    }

    static bool CanStrikeBack(ExecutePassiveData fired)
    {
        if (fired.Target.IsDead || fired.Owner.IsDead || !fired.Owner.State.CanAction())
            return false;
        // ADJACENT means one step along a row or column: an offset of (0, 1) gives 1 and passes,
        // while the diagonal (1, 1) gives 2 and fails.
        var offset = fired.Owner.GetPosPoint() - fired.Target.GetPosPoint();
        return fired.Effect.selfStatus != EStatusSelf.ADJACENT || Math.Abs(offset.x) + Math.Abs(offset.y) == 1;
    }

    void Interpose(Param.SpecialCommandType type)
    {
        Param.CharacterStack.Push(Unit);
        Param.SpecialCommandTypeStack.Push(type);
    }

    /// <summary>Gives the turn back to whose it was, and says what had taken it over.</summary>
    Param.SpecialCommandType TakeTurnBack()
    {
        if (!Param.SpecialCommandTypeStack.TryPop(out var type))
            return Param.SpecialCommandType.NORMAL;
        // The unit that acted is kept before control is handed back, because the marks cleared
        // below are its own and not those of the turn's owner.
        var (unit, original) = (Unit!, Param.CharacterStack.Pop());
        Param.ControlChara = original;
        switch (type)
        {
            case Param.SpecialCommandType.COUNTER_ATTACK:
                unit.OnCounterAttackEndForPassive();
                Processor.IsCounterAttack = false;
                Passives.Enable(EEffectType.COUNTER_ATTACK, true);
                break;
            case Param.SpecialCommandType.RESURRECTION:
                unit.IsResurrection = false;
                break;
            case Param.SpecialCommandType.EXPLOSION:
                unit.IsExplosion = false;
                break;
        }
        return type;
    }

    void EndAction()
    {
        Unit?.ControlEndAction();
        foreach (var unit in Units.GetAll())
            unit.OnTurnEnd();
        Battle.GetBehaviourCountController().Update(Unit);
        if (Unit != null)
            Passives.Prepare(Unit, EExecuteTiming.TURN_END);
    }

    /// <summary>Rouses the skills that wait for somebody's death. Those of a unit that explodes wait until it has.</summary>
    void AnswerDeaths()
    {
        foreach (var fired in Passives.Waiting(EEffectType.RESURRECTION))
            fired.Owner.IsResurrection = true;

        // Whoever has risen before it could explode doesn't.
        var exploding = Passives.Waiting(EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL).Select(fired => fired.Owner).Where(unit => unit.IsDead).ToList();
        exploding.ForEach(unit => unit.IsExplosion = true);
        // While somebody is about to explode, no death is answered or entered in Answered, so a
        // later pass still finds them all.
        if (exploding.Count == 0)
        {
            AnswerDeaths(FACTION.PLAYER);
            AnswerDeaths(FACTION.ENEMY);
            Passives.Execute(EEffectTypeListAtTurnEnd);
        }
        Passives.Say(ECutinTiming.KILL_ENEMY_BY_OTHER, ECutinTiming.KILL_ENEMY_BY_ME, ECutinTiming.KILL_ALLY, ECutinTiming.TURN_END);
    }

    void AnswerDeaths(FACTION side)
    {
        // Add is false for a unit that is in the set already, so each death rouses others once. It
        // stands last so that a unit which fails the other tests isn't marked.
        var dead = Units.IfDead().FindAll(unit => unit.IsMyFaction(side) && !unit.ReserveResurrection && Param.Answered.Add(unit));
        if (dead.Count == 0)
            return;
        var friends = (Side: side, Timings: new[] { EExecuteTiming.KILL_ALLY });
        // The exclusive or turns PLAYER into ENEMY and ENEMY into PLAYER.
        var enemies = (Side: side ^ (FACTION.PLAYER | FACTION.ENEMY), Timings: new[] { EExecuteTiming.KILL_ENEMY, EExecuteTiming.KILL_ENEMY_EVERYTIME, EExecuteTiming.KILL_ENEMY_BY_OTHER });
        // Whichever side the dead belong to, the player's side reacts first: as friends of its own
        // dead, or as enemies of the others.
        foreach (var (reacting, timings) in side == FACTION.PLAYER ? [friends, enemies] : new[] { enemies, friends })
            foreach (var timing in timings)
                foreach (var unit in Units.GetByFaction(reacting).Where(unit => Passives.HasTiming(unit, timing)))
                    foreach (var one in dead)
                        Passives.Prepare(unit, timing, one);
    }

    /// <summary>Shows who has fallen; false if nobody has. Whoever explodes does that first.</summary>
    bool LetFall(bool isBoss)
    {
        // A unit that is yet to explode isn't entered in Fallen, so it can still fall in a later
        // pass.
        var fallen = Units.IfDead().FindAll(unit => unit.IsBoss == isBoss && !unit.IsExplosion && Param.Fallen.Add(unit));
        if (fallen.Count == 0)
            return false;
        foreach (var unit in fallen.Where(unit => unit.IsGimmick))
            Map.BreakGimmick(unit.GetPosIndex());
        Map.UpdateCharaPosition();
        Stage.Fall(fallen);
        return true;
    }

    bool LetRise()
    {
        if (TakeDead(EEffectType.RESURRECTION) is not { } fired)
            return false;
        var unit = fired.Owner;
        unit.SetDeadFlag(false);
        unit.ReserveResurrection = unit.IsExplosion = false;
        // Both sets forget the unit, so that a second death before the turn is over is shown and
        // answered again.
        Param.Fallen.Remove(unit);
        Param.Answered.Remove(unit);
        Interpose(Param.SpecialCommandType.RESURRECTION, fired);
        Request(STATE.RESURRECTION_COMMAND_SIMULATION);
        return true;
    }

    bool LetExplode()
    {
        if (TakeDead(EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL) is not { } fired)
            return false;
        Interpose(Param.SpecialCommandType.EXPLOSION, fired);
        // With nobody near, COMMAND runs with the null request that Interpose has left, and
        // nothing is simulated.
        Request(ExplosionCommandSimulation.FindTargets(fired.Owner).Count > 0 ? STATE.EXPLOSION_COMMAND_SIMULATION : STATE.COMMAND);
        return true;
    }

    /// <summary>The next skill of a type whose owner has really died.</summary>
    ExecutePassiveData? TakeDead(EEffectType type)
    {
        while (Passives.Take(type) is { } fired)
        {
            if (fired.Owner.IsDead)
                return fired;
            // The owner lives again by other means, so its marks go; with IsExplosion still set,
            // LetFall would pass over its next death.
            fired.Owner.IsResurrection = fired.Owner.IsExplosion = fired.Owner.ReserveResurrection = false;
        }
        return null;
    }

    void Interpose(Param.SpecialCommandType type, ExecutePassiveData fired)
    {
        Interpose(type);
        fired.Owner.Commands.setCommandIndex(0);
        fired.Owner.PassiveProductionType = fired.Effect.effectType;
        (Param.ControlChara, Param.CommandRequest, Param.InterposedValue) = (fired.Owner, null, fired.Value);
    }

    void RemoveDead()
    {
        var dead = Units.RemoveIfDead();
        Battle.GetResultDataManager().UpdateParam(dead);
        // The dead are gone from the field, so the notes about them are no longer needed in the
        // coming turn.
        Param.Fallen.Clear();
        Param.Answered.Clear();
        Map.UpdateCharaPosition();
    }

    void AgePassives()
    {
        Unit?.OnTurnEndForPassive();
        Unit?.CalcPassiveEffect();
    }

    /// <summary>When both sides are gone, the wave is won.</summary>
    bool IsDecided()
    {
        var missions = Battle.GetMissionController();
        var isWon = missions.IsWin(Param.CurrentWaveNum);
        if (!isWon && !missions.IsLose(Param.CurrentWaveNum))
            return false;
        (Passives.ContinueTurnFlag, Passives.ContinueTurnCount) = (false, 0);
        // Run stops after a decision and doesn't reach its own call, so the passives of the
        // winning turn are aged here.
        if (isWon)
            AgePassives();
        Passives.Accumulate();
        Passives.Hush(ECutinTiming.BATTLE_START);
        Request(isWon ? STATE.WAVE_WIN : STATE.WAVE_LOSE);
        return true;
    }

    /// <summary>A passive skill may have won the unit another turn.</summary>
    void GrantTurn()
    {
        // The count tells how many turns in a row were won: two grants make it 2, and the first
        // turn end without one sets it back to 0.
        if (!Passives.ContinueTurnFlag)
        {
            Passives.ContinueTurnCount = 0;
            return;
        }
        Unit?.Status.wait.Set(Unit.Status.wait.Get() + WaitManager.CONTINUE_TURN_WAIT);
        Passives.ContinueTurnFlag = false;
        Passives.ContinueTurnCount++;
    }

    /// <summary>
    /// The ground is asked last, and only about a living unit that isn't a gimmick itself and
    /// stands on one.
    /// </summary>
    GimmickBase? FindGround() =>
        Unit is { IsGimmick: false, IsDead: false } unit && Map.FindGimmick(unit.GetPosIndex()) is { } ground && ground.OnTurnEndSame(unit) ? ground : null;
}
