namespace Game.Battle;

/// <summary>One passive effect that has fired for one target.</summary>
public sealed class ExecutePassiveData
{
    /// <summary>Whose skill it is.</summary>
    public required Character Owner { get; init; }

    /// <summary>Whom the action concerned besides.</summary>
    public Character? Opponent { get; init; }

    public required Character Target { get; init; }

    public required PassiveSkill Skill { get; init; }

    public required PassiveSkill.Item Effect { get; init; }

    /// <summary>The skill's place on its owner, from 0.</summary>
    public int Slot { get; init; }

    /// <summary>The skill's level, from 0.</summary>
    public int Level { get; init; }

    /// <summary>What the effect goes by besides its value: the damage dealt.</summary>
    public long Option { get; init; }

    public int Value => Effect.levelDependParams[Level].m_value;

    /// <summary>What the owner's HP is compared with, for conditions that leave it to the level.</summary>
    public int ConditionOption => Effect.TreatPercentAsOption() ? Effect.levelDependParams[Level].m_percent : 0;

    /// <summary>It acts once, on the damage that it answers.</summary>
    public bool IsInstantEffectForDamageTiming => Effect is
    {
        executeTiming: PassiveSkill.EExecuteTiming.DAMAGE_AFTER or PassiveSkill.EExecuteTiming.DAMAGE_BEFORE,
        releaseTiming1: PassiveSkill.EReleaseTiming.DEFAULT,
        releaseTiming2: PassiveSkill.EReleaseTiming.DEFAULT,
    };

    /// <summary>The same for one of its targets.</summary>
    public ExecutePassiveData For(Character target, long option) =>
        new() { Owner = Owner, Opponent = Opponent, Target = target, Skill = Skill, Effect = Effect, Slot = Slot, Level = Level, Option = option };

    /// <summary>The same effect once more, at whatever level.</summary>
    public bool Repeats(ExecutePassiveData other) =>
        Owner == other.Owner && Opponent == other.Opponent && Target == other.Target && PassiveSkill.Item.equalValue(Effect, other.Effect);
}
