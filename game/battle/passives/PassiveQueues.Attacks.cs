using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// What passive skills add to an attack.
public sealed partial class PassiveQueues
{
    // No resistance is high enough to keep it off.
    const int ForcedPercentage = 10_000;

    static readonly (EEffectType Passive, CommandEffectType Effect)[] AddedStates =
    [
        (EEffectType.POISON, CommandEffectType.POISON),
        (EEffectType.BLIND, CommandEffectType.BLIND),
        (EEffectType.CONFUSION, CommandEffectType.CONFUSION),
        (EEffectType.SLEEP, CommandEffectType.SLEEP),
        (EEffectType.PALSY, CommandEffectType.PALSY),
        (EEffectType.STUN, CommandEffectType.STUN),
        (EEffectType.BURN, CommandEffectType.BURN),
        (EEffectType.SLOW, CommandEffectType.SLOW),
    ];

    /// <summary>The bad states that wait, as effects of the attack that brings them. Whoever strikes first brings them all.</summary>
    public List<CharaCommand.Effect> TakeStatesOfAttack()
    {
        var effects = new List<CharaCommand.Effect>();
        foreach (var (passive, effect) in AddedStates)
            while (Take(passive) is { } fired)
                effects.Add(CharaCommand.Effect.Create(effect, CommandEffectTarget.TEKI, ForcedPercentage, turn: fired.Value, Math.Abs(CharaCommand.StateDefaults[effect].Value)));
        return effects;
    }
}
