using static Game.Data.BattleLocalSaveData;
using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

// The passive effects that lie on the unit, and what they come to.
public sealed partial class Character
{
    readonly List<EnchantedPassive> enchanted = [];
    readonly Dictionary<Character, PassiveEffect> against = [];

    /// <summary>The unit's own passive skills by slot.</summary>
    public IEnumerable<PassiveSkill> PassiveSkills => Status.characterData?.PassiveSkillList.Values.Select(passive => passive.passiveSkill) ?? [];

    public IReadOnlyList<EnchantedPassive> EnchantedPassives => enchanted;

    /// <summary>What passive effects come to for the unit, whoever it meets.</summary>
    public PassiveEffect PassiveEffect { get; } = new();

    /// <summary>The passive skill that acts in place of a command: a revival, an explosion, damage by an effect.</summary>
    public EEffectType PassiveProductionType { get; set; }

    /// <summary>What they come to against one opponent besides; null for nothing.</summary>
    public PassiveEffect? GetPassiveEffect(Character opponent) => against.GetValueOrDefault(opponent);

    IPassiveEffect? ICombatant.GetPassiveEffect(ICombatant? target) =>
        target is Character opponent ? GetPassiveEffect(opponent) : PassiveEffect;

    /// <summary>One of the sums that count from 0, as it holds against an opponent.</summary>
    public int SumPassive(PassiveEffect.Sum sum, Character opponent) => PassiveEffect[sum] + (GetPassiveEffect(opponent)?[sum] ?? 0);

    /// <summary>Lays an effect on the unit.</summary>
    public void Enchant(ExecutePassiveData effect)
    {
        AddPassiveData(effect, turns: 0);
        CalcPassiveEffect();
    }

    /// <summary>Some effects stack. Any other begins anew when it comes once more.</summary>
    public void AddPassiveData(ExecutePassiveData effect, int turns)
    {
        var isStacked = isAccumulateType(effect.Effect.effectType) && PassiveQueues.CanStack(effect, this);
        var same = isStacked ? [] : enchanted.FindAll(one => one.Effect.Repeats(effect));
        same.ForEach(one => one.Turns = 0);
        if (same.Count == 0)
            enchanted.Add(new EnchantedPassive(effect, turns));
    }

    /// <summary>Works out anew what all effects come to, and drops those that are over.</summary>
    public void CalcPassiveEffect()
    {
        PassiveEffect.Reset();
        foreach (var sums in against.Values)
            sums.Reset();
        enchanted.RemoveAll(one =>
        {
            if (!one.IsValid())
                return true;
            Accumulate(one.Effect);
            return one.IsSpentAtOnce;
        });
    }

    /// <summary>How often an owner's effect lies on the unit.</summary>
    public int CountEnchanted(PassiveSkill.Item effect, Character owner, Character target) =>
        enchanted.Count(one => one.Effect.Owner == owner && one.Effect.Target == target && PassiveSkill.Item.equalValue(one.Effect.Effect, effect));

    public void RemovePassiveData(EEffectType type) => enchanted.RemoveAll(one => one.Effect.Effect.effectType == type);

    /// <summary>A command is over: what weakened or strengthened its damage goes.</summary>
    public void RemovePassiveDataInstantReceiveDamageEffect() => enchanted.RemoveAll(one => one.Effect.IsInstantEffectForDamageTiming
        && one.Effect.Effect.effectType is EEffectType.RECEIVE_DAMAGE_DOWN or EEffectType.RECEIVE_DAMAGE_UP);

    public void ResetPassiveDataOnWaveChange() => RemovePassiveData(EReleaseTiming.WAVE_CHANGE);

    public void OnTurnEndForPassive() => enchanted.ForEach(one => one.Turns++);

    public void StorePassives(CharaInfo record) =>
        (record.passive, record.passiveUseCount) = (enchanted.ConvertAll(one => PassiveSaves.Store(one.Effect, one.Turns)), [.. uses.countArray]);

    /// <summary>To be called when all units are back. What the effects come to is worked out when all have theirs.</summary>
    public void RestorePassives(CharaInfo record)
    {
        record.passiveUseCount.CopyTo(uses.countArray, 0);
        foreach (var saved in record.passive)
            if (PassiveSaves.Restore(Battle, saved) is { } effect)
                enchanted.Add(new EnchantedPassive(effect, saved.m_elapsedTurn));
    }

    void RemovePassiveData(EReleaseTiming timing) => enchanted.RemoveAll(one => one.Effect.Effect.HasReleaseTiming(timing));

    // What is roused by the unit's own attack holds against that opponent alone. On the opponent itself it simply holds.
    void Accumulate(ExecutePassiveData effect)
    {
        if (effect.Opponent is { IsGimmick: true })
            return;
        var sums = PassiveEffect;
        if (effect is { Opponent: { } opponent, Effect.executeTiming: EExecuteTiming.ATTACK_BEFORE } && opponent != this && !against.TryGetValue(opponent, out sums))
            against[opponent] = sums = new PassiveEffect();
        PassiveSums.Add(sums, effect);
    }
}
