using Game.Data.Battle.Tactical;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// Whether an effect fires, and whether it goes on.
static partial class PassiveConditions
{
    // What the command must do to whoever is hit.
    static readonly Dictionary<ECommandResult, Func<Consequence, bool>> ResultTests = new()
    {
        [ECommandResult.HEAL] = hit => hit.Entry?.Changes(Result.ChangeType.Cure) == true,
        [ECommandResult.CRITICAL] = hit => hit.Entry?.IsJudgeCritical == true || (hit.Entry != null && IsAnswerToCritical(hit.Effect)),
        [ECommandResult.HIT] = hit => hit.Entry?.IsJudgeMiss == false,
        [ECommandResult.MISS] = hit => hit.Entry?.IsJudgeMiss == true,
        [ECommandResult.DEBUFF_ANY_OR_BAD_STATE_ANY] = hit => hit.Entry is { IsJudgeBadState: true } or { IsJudgeDebuffState: true },
        [ECommandResult.BAD_STATE_ANY] = hit => hit.Entry is { IsJudgeBadState: true },
        [ECommandResult.FATAL_DAMAGE_1] = IsFatal,
        [ECommandResult.FATAL_DAMAGE_2] = IsFatal,
        [ECommandResult.FATAL_DAMAGE_3] = IsFatal,
        [ECommandResult.DAMAGE] = hit => hit.Entry?.Damage > 0,
        [ECommandResult.COMBO] = hit => hit.Unit.Battle.Passives.IsChain,
    };

    /// <summary>Whether an effect acts on a target, or what is against it.</summary>
    /// <param name="opponent">Whom the action concerns besides.</param>
    /// <param name="percent">What the owner's HP is compared with, where the code leaves it to the skill.</param>
    /// <param name="totalDamage">All that a chain attack deals; 0 otherwise.</param>
    public static PassiveVerdict Judge(PassiveSkill.Item effect, Character owner, Character? opponent, Character target, Result.Command? result, int percent, long totalDamage)
    {
        var other = opponent ?? target;
        var isAnswer = IsReceiveTypeTbl[effect.executeTiming];
        return !CanAct(owner, effect.effectType, result) ? PassiveVerdict.OwnerCannotAct
            : !CheckCommand(effect.command, isAnswer ? other : owner) ? PassiveVerdict.OtherCommand
            : !CheckOwner(effect.selfStatus, owner, other, percent) ? PassiveVerdict.OwnerUnfit
            : !CheckOpponentStatus(owner, other, effect.opponentStatus) ? PassiveVerdict.OpponentUnfit
            : !CheckResult(effect, isAnswer ? owner : other, isAnswer, result, totalDamage) ? PassiveVerdict.OtherResult
            : PassiveVerdict.Acts;
    }

    /// <summary>Whether an effect goes on that has been laid on its target.</summary>
    public static bool GoesOn(ExecutePassiveData data) =>
        CheckRange(data.Owner, data.Effect.range, data.Target)
        && CheckOwner(data.Effect.selfStatus, data.Owner, data.Opponent ?? data.Target, data.ConditionOption);

    /// <summary>Whoever strikes back, or hurts by an effect, must be able to act when the command is over.</summary>
    public static bool CanAct(Character owner, EEffectType type, Result.Command? result)
    {
        var isCounter = type == EEffectType.COUNTER_ATTACK;
        if (!isCounter && !IsEffectDamageGroup(type))
            return true;
        var entry = result?.Targets.Find(status => status.Character == owner);
        if (isCounter ? entry == null : owner.Battle.GetBattleStateProcessor().IsCounterAttack)
            return false;
        return !Group.CanNotActionList.Any(group => entry?.Has(Result.OrderType.Addition, group) == true
            || (owner.State.HasState(group) && entry?.Has(Result.OrderType.Delete, group) != true));
    }

    static bool CheckCommand(ECommand command, Character unit) => command switch
    {
        ECommand.COMMAND_1 or ECommand.COMMAND_2 or ECommand.COMMAND_3 => unit.Commands.getCommandIndex() == command - ECommand.COMMAND_1,
        ECommand.WAIT => unit.Battle.Passives.IsWaitCommand,
        ECommand.COUNTER_ATTACK => unit.Battle.GetBattleStateProcessor().IsCounterAttack,
        _ => true,
    };

    static bool CheckResult(PassiveSkill.Item effect, Character unit, bool isAnswer, Result.Command? result, long totalDamage)
    {
        Result.CharaStatus? entry = null;
        long left = 0;
        if (result is { Targets.Count: > 0 })
        {
            entry = result.Targets.Find(status => status.Character == unit);
            left = unit.Status.hp;
            if (entry is { HpList.Count: > 0, IsJudgeMiss: false })
                left -= totalDamage > 0 ? totalDamage : entry.Damage;

            // Nobody answers the blow that kills, but by what that blow itself brings about.
            if (left <= 0 && isAnswer && !IsFatalResult(effect.commandResult))
                return false;
        }
        return !ResultTests.TryGetValue(effect.commandResult, out var test) || test(new Consequence(unit, entry, left, effect));
    }

    public static bool IsFatalResult(ECommandResult result) =>
        result is ECommandResult.FATAL_DAMAGE_1 or ECommandResult.FATAL_DAMAGE_2 or ECommandResult.FATAL_DAMAGE_3;

    static bool IsFatal(Consequence hit) => hit.HpLeft <= 0 && !hit.Unit.ReserveResurrection;

    // These count only in critical hits, which they ask about when the damage is worked out.
    static bool IsAnswerToCritical(PassiveSkill.Item effect) => effect.effectType is EEffectType.RECEIVE_DAMAGE_DOWN or EEffectType.RECEIVE_DAMAGE_UP;

    /// <summary>What the command does to one unit.</summary>
    readonly record struct Consequence(Character Unit, Result.CharaStatus? Entry, long HpLeft, PassiveSkill.Item Effect);
}
