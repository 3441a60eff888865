using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>A passive effect that has been laid on a unit and lasts.</summary>
public sealed class EnchantedPassive(ExecutePassiveData effect, int turns)
{
    static readonly Dictionary<EReleaseTiming, int> TurnLimits = new()
    {
        [EReleaseTiming.ACTION_END] = 1,
        [EReleaseTiming.ONE_TURN_END] = 1,
        [EReleaseTiming.TWO_TURN_END] = 2,
        [EReleaseTiming.THREE_TURN_END] = 3,
        [EReleaseTiming.FIVE_TURN_END] = 5,
        [EReleaseTiming.TEN_TURN_END] = 10,
    };

    public ExecutePassiveData Effect => effect;

    /// <summary>The unit's turns since it came, or came again.</summary>
    public int Turns { get; set; } = turns;

    /// <summary>It counts for one damage only.</summary>
    public bool IsSpentAtOnce => effect.IsInstantEffectForDamageTiming
        && !isAccumulateType(effect.Effect.effectType)
        && effect.Effect.effectType is not (EEffectType.RECEIVE_DAMAGE_DOWN or EEffectType.RECEIVE_DAMAGE_UP);

    /// <summary>Whether it still lasts. Where turns are counted nothing else matters, not even its owner's death.</summary>
    public bool IsValid()
    {
        var item = effect.Effect;
        foreach (var timing in new[] { item.releaseTiming1, item.releaseTiming2 })
            if (TurnLimits.TryGetValue(timing, out var limit))
                return Turns < limit;
        var isUnlimited = item is { releaseTiming1: EReleaseTiming.DEFAULT, releaseTiming2: EReleaseTiming.DEFAULT };
        if (isUnlimited && Turns > 0 && item.executeTiming != EExecuteTiming.ALWAYS && !isAccumulateType(item.effectType))
            return false;
        if (item.HasReleaseTiming(EReleaseTiming.DEAD) && effect.Owner.IsDead)
            return false;
        if (item.HasReleaseTiming(EReleaseTiming.STATE_EMPTY) && !PassiveConditions.CheckStatus(item.targetStatus, effect.Target))
            return false;
        return PassiveConditions.GoesOn(effect);
    }
}
