using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// How often the unit's own passive skills have acted, and what they do once.
public sealed partial class Character
{
    const int NoSlot = -1;

    // What each limit allows, and whether it begins anew with every wave.
    static readonly Dictionary<ECountLimit, (int Most, bool IsPerWave)> CountLimits = new()
    {
        [ECountLimit.BATTLE_IN_1] = (1, false),
        [ECountLimit.BATTLE_IN_2] = (2, false),
        [ECountLimit.BATTLE_IN_3] = (3, false),
        [ECountLimit.BATTLE_IN_5] = (5, false),
        [ECountLimit.BATTLE_IN_10] = (10, false),
        [ECountLimit.WAVE_IN_1] = (1, true),
        [ECountLimit.WAVE_IN_2] = (2, true),
        [ECountLimit.WAVE_IN_3] = (3, true),
        [ECountLimit.WAVE_IN_5] = (5, true),
        [ECountLimit.WAVE_IN_10] = (10, true),
    };

    readonly PassiveUseCount uses = new();
    int interruptedSlot = NoSlot;

    // What passive effects cure: some add up, of the others the largest counts.
    long sumOfCures, largestCure;

    /// <summary>What the unit's passive skills deal by themselves, until it is shown.</summary>
    public List<ExecutePassiveData> EffectDamages { get; } = [];

    /// <summary>Whether an effect of the unit's own may act once more.</summary>
    public bool MayUsePassive(int slot, int effect, ECountLimit limit) => !CountLimits.TryGetValue(limit, out var allowed)
        || (allowed.IsPerWave ? uses.InWave(slot, effect) : uses.InBattle(slot, effect)) < allowed.Most;

    public void CountPassive(int slot, int effect) => uses.Count(slot, effect);

    public void clearPassiveUseCountInWave() => uses.BeginWave();

    /// <summary>An effect that acts once has saved the unit.</summary>
    /// <param name="isAnnounced">Whether the skill says so; it counts as used then.</param>
    public void SpendPassive(EEffectType type, bool isAnnounced = true)
    {
        RemovePassiveData(type);
        PassiveSums.Clear(PassiveEffect, type);
        if (!isAnnounced)
            return;
        var (skill, slot) = PassiveSkills.Select((skill, slot) => (skill, slot)).LastOrDefault(own => own.skill.effects.Exists(effect => effect.effectType == type));
        if (skill == null)
            return;
        var index = skill.effects.FindIndex(effect => effect.effectType == type);
        Battle.Passives.Announce(this, skill, skill.effects[index].cutinTiming);
        CountPassive(slot, index);
    }

    public void CurePassiveAccumulate(long amount) => sumOfCures += amount;

    public void CurePassiveNoAccumulate(long amount) => largestCure = Math.Max(largestCure, amount);

    /// <summary>Cures the unit by what passive effects have given it together.</summary>
    public void TakePassiveCures()
    {
        var amount = sumOfCures + largestCure;
        (sumOfCures, largestCure) = (0, 0);
        if (amount > 0)
            CurePassive(amount);
    }

    /// <summary>A passive effect cures the unit now.</summary>
    public void CurePassive(long amount) => Battle.GetTacticalStateManager().Execute(StateFactory.CureState(this, amount), this);

    public void DamagePassive(long amount) => Battle.GetTacticalStateManager().Execute(StateFactory.DamageState(this, amount), this);

    /// <summary>A unit that prepares a command lets go of it to strike back.</summary>
    public void OnCounterAttackStartForPassive()
    {
        foreach (var (slot, command) in Commands.getCommandList().Index())
            if (command.isPreparation())
            {
                interruptedSlot = slot;
                command.setPreparation(false);
            }
    }

    /// <summary>It goes on with its preparation.</summary>
    public void OnCounterAttackEndForPassive()
    {
        RemovePassiveData(EReleaseTiming.ACTION_END);
        if (interruptedSlot == NoSlot)
            return;
        Commands.setCommandIndex(interruptedSlot);
        Commands.getCommand(interruptedSlot)?.setPreparation(true);
        interruptedSlot = NoSlot;
    }
}
