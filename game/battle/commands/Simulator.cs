using Game.Data.Battle.Tactical;
using static Game.Data.Model.CommandEffectType;

namespace Game.Battle;

/// <summary>
/// Decides what commands do before anything is applied or shown. HP and states stay as they are; but what protects a unit
/// is used up at once, so that the next blow of the same command finds it gone.
/// </summary>
public static class Simulator
{
    // A shield and a knock-back decide nothing here.
    static readonly Dictionary<CommandEffectType, Action<Result.Command, CharaCommand.Effect>> Processes = new()
    {
        [ATTACK] = (result, effect) => Blow.StrikeAll(result, effect, damage: null),
        [ATTACK_FIXED] = (result, effect) => Blow.StrikeAll(result, effect, target => effect.value),
        [ATTACK_HP_RATIO] = (result, effect) => Blow.StrikeAll(result, effect, target => target.Status.hp * effect.value / 100),
        [ATTACK_MHP_RATIO] = (result, effect) => Blow.StrikeAll(result, effect, target => target.Status.maxHp * effect.value / 100),

        [ATTACK_EFFECT_DAMAGE_FIXED] = (result, effect) => EffectDamage.HitAll(result, target => effect.value),
        [ATTACK_EFFECT_DAMAGE_HP_RATIO] = (result, effect) => EffectDamage.HitAll(result, target => target.Status.hp * effect.value / 100),
        [ATTACK_EFFECT_DAMAGE_MHP_RATIO] = (result, effect) => EffectDamage.HitAll(result, target => target.Status.maxHp * effect.value / 100),

        [CURE_TARGET_BASE] = (result, effect) => Cures.Cure(result, effect, ofExecutor: false),
        [CURE_EXECUTOR_BASE] = (result, effect) => Cures.Cure(result, effect, ofExecutor: true),
        [CURE_TARGET_BASE_PLUS_ATK] = (result, effect) => Cures.Cure(result, effect, ofExecutor: false, unit => unit.Enhanced.TotalAttack(unit)),
        [CURE_TARGET_BASE_PLUS_DEF] = (result, effect) => Cures.Cure(result, effect, ofExecutor: false, unit => unit.Enhanced.TotalDefense(unit)),
        [CURE_EXECUTOR_BASE_PLUS_ATK] = (result, effect) => Cures.Cure(result, effect, ofExecutor: true, unit => unit.Enhanced.TotalAttack(unit)),
        [CURE_EXECUTOR_BASE_PLUS_DEF] = (result, effect) => Cures.Cure(result, effect, ofExecutor: true, unit => unit.Enhanced.TotalDefense(unit)),
        [CURE_TARGET_COOLTIME] = Cures.CureCoolTime,

        [STATE_RESET] = (result, _) => StateChanges.Release(result, Group.BadStateList),
        [BUFF_RESET] = (result, _) => StateChanges.Release(result, Group.BuffList),
        [DEBUFF_RESET] = (result, _) => StateChanges.Release(result, Group.DebuffList),
    };

    /// <summary>Fills the results of these requests, one after another. A command that is still being prepared does nothing.</summary>
    public static void Run(IEnumerable<Request> requests)
    {
        foreach (var request in requests.Where(request => request.Command.getNeedTurn() == 0))
            Run(request);
    }

    static void Run(Request request)
    {
        foreach (var effect in InOrder(request.Command))
        {
            effect.IsActiveSkill = !effect.IsForcePassiveSkill;
            Run(request.Result, effect);
        }
        foreach (var effect in request.ExEffects ?? [])
        {
            effect.IsActiveSkill = false;
            Run(request.Result, effect);
        }
    }

    static void Run(Result.Command result, CharaCommand.Effect effect)
    {
        if (Processes.TryGetValue(effect.Type, out var process))
            process(result, effect);
        else if (CommandConverter.ElementDataTable.ContainsKey(effect.Type) && effect.Type != SHIELD)
            StateChanges.Add(result, effect);
    }

    // A cure that takes bad states away does that first: one of them keeps cures off.
    static IEnumerable<CharaCommand.Effect> InOrder(Character_command command)
    {
        var effects = command.GetEnhancedEffectList();
        return command.IsCureEffect() && effects.Find(effect => effect.Type == STATE_RESET) is { } reset
            ? effects.Where(effect => effect != reset).Prepend(reset)
            : effects;
    }
}
