using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// Which effects fire, and for whom.
public sealed partial class PassiveQueues
{
    const int FurtherTurnsInARow = 3;

    Dictionary<(Character Owner, PassiveSkill.Item Effect), PassiveVerdict>? verdicts;

    /// <summary>Remembers from now on what becomes of effects, for developers.</summary>
    public void NoteVerdicts() => verdicts ??= [];

    /// <summary>What became of an effect when it was last asked; null if its moment hasn't come since then.</summary>
    public PassiveVerdict? VerdictOf(Character owner, PassiveSkill.Item effect) =>
        verdicts?.TryGetValue((owner, effect), out var verdict) == true ? verdict : null;

    /// <summary>Queues the effects of a unit's passive skills that fire at this moment, and announces their skills.</summary>
    /// <param name="opponent">Whom the action concerns besides.</param>
    /// <param name="result">What the command does, as far as it is decided.</param>
    /// <param name="totalDamage">All that a chain attack deals; 0 otherwise.</param>
    /// <param name="accepts">Says no to effects that don't concern whoever asks.</param>
    public void Prepare(
        Character unit, EExecuteTiming timing, Character? opponent = null, Result.Command? result = null,
        EExecuteTimingOption option = EExecuteTimingOption.NONE, long totalDamage = 0, Func<PassiveSkill.Item, bool>? accepts = null)
    {
        if (opponent is { IsGimmick: true })
            return;
        var isFatalOnly = (timing, option) is (EExecuteTiming.DAMAGE_AFTER, EExecuteTimingOption.DAMAGE_AFTER_WITH_DEAD);
        var slot = -1;
        foreach (var skill in unit.PassiveSkills)
        {
            slot++;
            if ((IsChain && !skill.IsExecutableChainMode) || IsPushedAway(unit, skill, opponent))
            {
                foreach (var effect in skill.effects.Where(effect => effect.executeTiming == timing))
                    verdicts?[(unit, effect)] = PassiveVerdict.SkillRests;
                continue;
            }
            var level = Math.Max(0, unit.Status.commandLevel.PassiveLevelList.ElementAtOrDefault(slot) - 1);
            ECutinTiming? moment = null, start = null;
            foreach (var effect in skill.effects.Where(effect => !disabled.Contains(effect.effectType) && Concerns(unit, effect, opponent)))
            {
                if (effect.cutinTiming == ECutinTiming.BATTLE_START)
                    start = effect.cutinTiming;
                if (effect.executeTiming != timing || (isFatalOnly && !PassiveConditions.IsFatalResult(effect.commandResult)))
                    continue;
                var isDrawn = IsDrawn(effect, level);
                if (isDrawn && accepts?.Invoke(effect) == false)
                    continue;
                var fired = new ExecutePassiveData { Owner = unit, Opponent = opponent, Target = unit, Skill = skill, Effect = effect, Slot = slot, Level = level };
                var verdict = isDrawn ? Fire(fired, result, totalDamage) : PassiveVerdict.Unlucky;
                verdicts?[(unit, effect)] = verdict;
                if (verdict == PassiveVerdict.Acts && effect.cutinTiming != ECutinTiming.DEFAULT && effect.effectType != EEffectType.INVALID_FATAL_DAMAGE)
                    moment ??= effect.cutinTiming;
            }
            if ((moment ?? start) is { } announced)
                Announce(unit, skill, announced);
        }
    }

    // Nobody answers an ally, or treats him as an enemy while helping him, unless it is out of its mind who does it.
    static bool Concerns(Character unit, PassiveSkill.Item effect, Character? opponent)
    {
        if (opponent?.IsMyFaction(unit.Faction) != true)
            return true;
        if (IsReceiveTypeTbl[effect.executeTiming])
            return opponent.State.HasState(Group.Id.Confusion);
        var isAttack = effect.executeTiming is EExecuteTiming.ATTACK_BEFORE or EExecuteTiming.ATTACK_AFTER;
        var isAgainstOpponent = effect is { targetFaction: EEffectGroup.ENEMY, range: EEffectRange.DEFAULT };
        return !(isAttack && isAgainstOpponent) || unit.State.HasState(Group.Id.Confusion);
    }

    // A unit that is about to be pushed away from its neighbour doesn't strike back.
    bool IsPushedAway(Character unit, PassiveSkill skill, Character? opponent)
    {
        if (opponent?.Commands.getCommand() is not { } command
            || !skill.effects.Exists(effect => effect is { effectType: EEffectType.COUNTER_ATTACK, selfStatus: EStatusSelf.ADJACENT }))
            return false;
        if (KnockBack.GetMoves(opponent, command, [unit]).Count > 0)
            return true;
        var behind = unit.GetPosPoint() * 2 - opponent.GetPosPoint();
        return battle.GetChainManager().IsChainComplete(opponent, ChainStatus.ChainType.PHALANX)
            && battle.GetMapManager().IsCanMovePoint(behind);
    }

    // Further turns become rare, and there are never more than a few in a row.
    bool IsDrawn(PassiveSkill.Item effect, int level)
    {
        if (effect.TreatPercentAsOption())
            return true;
        var chance = effect.levelDependParams[level].m_percent;
        if (effect.effectType is EEffectType.GET_NEXT_TURN_PER_KEEP or EEffectType.GET_NEXT_TURN_PER_HALF && ContinueTurnCount >= FurtherTurnsInARow)
            chance = 0;
        if (effect.effectType == EEffectType.GET_NEXT_TURN_PER_HALF)
            chance >>= ContinueTurnCount;
        return battle.Dice.Random() < chance;
    }

    /// <summary>Queues an effect for each of its targets.</summary>
    PassiveVerdict Fire(ExecutePassiveData effect, Result.Command? result, long totalDamage)
    {
        var (owner, opponent, item) = (effect.Owner, effect.Opponent, effect.Effect);
        if (!owner.MayUsePassive(effect.Slot, effect.Skill.effects.IndexOf(item), item.countLimit))
            return PassiveVerdict.UsedUp;
        var verdict = PassiveVerdict.NobodyInReach;
        foreach (var target in FindTargets(effect, result))
        {
            var judged = PassiveConditions.Judge(item, owner, opponent, target, result, effect.ConditionOption, totalDamage);
            if (judged != PassiveVerdict.Acts)
            {
                verdict = verdict == PassiveVerdict.Acts ? verdict : judged;
                continue;
            }
            if (item.IsCanNotActionStateAdd())
                HushCounterAttacks(opponent);
            if (IsEffectDamageGroup(item.effectType) && (target.IsGimmick || target.IsMyFaction(owner.Faction)))
                continue;
            Add(effect.For(target, GetOption(effect, result)));
            verdict = PassiveVerdict.Acts;
        }

        // These two are used up when they save somebody.
        if (verdict == PassiveVerdict.Acts && item.effectType is not (EEffectType.ENDURE or EEffectType.INVALID_FATAL_DAMAGE))
            owner.CountPassive(effect.Slot, effect.Skill.effects.IndexOf(item));
        return verdict;
    }

    static long GetOption(ExecutePassiveData effect, Result.Command? result)
    {
        if (effect.Effect.effectType == EEffectType.RESURRECTION)
            effect.Owner.ReserveResurrection = true;
        return effect.Effect.effectType is EEffectType.CURE_DEPEND_SEND_DAMAGE or EEffectType.SHIELD_DEPEND_SEND_DAMAGE
            ? result?.Targets.Sum(status => status.Damage) ?? 0
            : 0;
    }
}
