using static Game.Data.Battle.Tactical.EnhancementEffect.Unit;

namespace Game.Data.Battle.Tactical;

/// <summary>Leads from what commands do to the states that come of it.</summary>
public static class CommandConverter
{
    /// <summary>The effect that brings a state.</summary>
    public static readonly IReadOnlyDictionary<Group.Id, CommandEffectType> GroupIdToEffectTypeTable = new Dictionary<Group.Id, CommandEffectType>
    {
        [Group.Id.Poison] = CommandEffectType.POISON,
        [Group.Id.Palsy] = CommandEffectType.PALSY,
        [Group.Id.Sleep] = CommandEffectType.SLEEP,
        [Group.Id.Stone] = CommandEffectType.STONE,
        [Group.Id.Seal] = CommandEffectType.SEAL,
        [Group.Id.Confusion] = CommandEffectType.CONFUSION,
        [Group.Id.OverHeat] = CommandEffectType.OVER_HEAT,
        [Group.Id.CureInhibition] = CommandEffectType.CURE_INHIBITION,
        [Group.Id.Shield] = CommandEffectType.SHIELD,
        [Group.Id.Barrier] = CommandEffectType.BARRIER,
        [Group.Id.Immunity] = CommandEffectType.IMMUNITY,
        [Group.Id.Blind] = CommandEffectType.BLIND,
        [Group.Id.Slow] = CommandEffectType.SLOW,
        [Group.Id.Burn] = CommandEffectType.BURN,
        [Group.Id.Stun] = CommandEffectType.STUN,
        [Group.Id.AutoHeal] = CommandEffectType.REGENE,
        [Group.Id.ATKUp] = CommandEffectType.BUFF_ATK,
        [Group.Id.DEFUp] = CommandEffectType.BUFF_DEF,
        [Group.Id.SPDUp] = CommandEffectType.BUFF_SPD,
        [Group.Id.CRIPUp] = CommandEffectType.BUFF_NUM_CRIPER,
        [Group.Id.CRIDUp] = CommandEffectType.BUFF_PER_CRIDMG,
        [Group.Id.MOVUp] = CommandEffectType.BUFF_MOVE,
        [Group.Id.ATKDown] = CommandEffectType.DEBUFF_ATK,
        [Group.Id.DEFDown] = CommandEffectType.DEBUFF_DEF,
        [Group.Id.SPDDown] = CommandEffectType.DEBUFF_SPD,
        [Group.Id.CRIPDown] = CommandEffectType.DEBUFF_PER_CRIPER,
        [Group.Id.CRIDDown] = CommandEffectType.DEBUFF_PER_CRIDMG,
        [Group.Id.MOVDown] = CommandEffectType.DEBUFF_MOVE,
    };

    /// <summary>The state that an effect brings. Effects without a row bring none.</summary>
    public static readonly IReadOnlyDictionary<CommandEffectType, ElementData> ElementDataTable = new Dictionary<CommandEffectType, ElementData>
    {
        [CommandEffectType.POISON] = new(Group.Id.Poison, Effect.Id.HPDamage, Percentage),
        [CommandEffectType.PALSY] = new(Group.Id.Palsy, Effect.Id.CanNotAction, Number),
        [CommandEffectType.SLEEP] = new(Group.Id.Sleep, Effect.Id.CanNotAction, Number),
        [CommandEffectType.STONE] = new(Group.Id.Stone, Effect.Id.CanNotAction, Number),
        [CommandEffectType.SEAL] = new(Group.Id.Seal, Effect.Id.CanNotUseCommand, Number),
        [CommandEffectType.CONFUSION] = new(Group.Id.Confusion, Effect.Id.ForcingAIPlay, Number),
        [CommandEffectType.OVER_HEAT] = new(Group.Id.OverHeat, Effect.Id.OverHeat, Number),
        [CommandEffectType.CURE_INHIBITION] = new(Group.Id.CureInhibition, Effect.Id.CureInhibition, Number),
        [CommandEffectType.SHIELD] = new(Group.Id.Shield, Effect.Id.Shield, Number),
        [CommandEffectType.BARRIER] = new(Group.Id.Barrier, Effect.Id.Barrier, Number),
        [CommandEffectType.IMMUNITY] = new(Group.Id.Immunity, Effect.Id.Immunity, Number),
        [CommandEffectType.BLIND] = new(Group.Id.Blind, Effect.Id.HitPer, Percentage, NegativeValue: true),
        [CommandEffectType.SLOW] = new(Group.Id.Slow, Effect.Id.Move, Number, NegativeValue: true),
        [CommandEffectType.BURN] = new(Group.Id.Burn, Effect.Id.HPDamage, Percentage),
        [CommandEffectType.STUN] = new(Group.Id.Stun, Effect.Id.CanNotAction, Number),
        [CommandEffectType.REGENE] = new(Group.Id.AutoHeal, Effect.Id.HPHealing, Percentage),

        [CommandEffectType.BUFF_ATK] = new(Group.Id.ATKUp, Effect.Id.Attack, Percentage),
        [CommandEffectType.BUFF_DEF] = new(Group.Id.DEFUp, Effect.Id.Defense, Percentage),
        [CommandEffectType.BUFF_SPD] = new(Group.Id.SPDUp, Effect.Id.Speed, Percentage),
        [CommandEffectType.BUFF_NUM_CRIPER] = new(Group.Id.CRIPUp, Effect.Id.CriPer, Number),
        [CommandEffectType.BUFF_PER_CRIPER] = new(Group.Id.CRIPUp, Effect.Id.CriPer, Percentage),
        [CommandEffectType.BUFF_NUM_CRIDMG] = new(Group.Id.CRIDUp, Effect.Id.CriDmg, Number),
        [CommandEffectType.BUFF_PER_CRIDMG] = new(Group.Id.CRIDUp, Effect.Id.CriDmg, Percentage),
        [CommandEffectType.BUFF_MOVE] = new(Group.Id.MOVUp, Effect.Id.Move, Number),

        [CommandEffectType.DEBUFF_ATK] = new(Group.Id.ATKDown, Effect.Id.Attack, Percentage, NegativeValue: true),
        [CommandEffectType.DEBUFF_DEF] = new(Group.Id.DEFDown, Effect.Id.Defense, Percentage, NegativeValue: true),
        [CommandEffectType.DEBUFF_SPD] = new(Group.Id.SPDDown, Effect.Id.Speed, Percentage, NegativeValue: true),
        [CommandEffectType.DEBUFF_NUM_CRIPER] = new(Group.Id.CRIPDown, Effect.Id.CriPer, Number, NegativeValue: true),
        [CommandEffectType.DEBUFF_PER_CRIPER] = new(Group.Id.CRIPDown, Effect.Id.CriPer, Percentage, NegativeValue: true),
        [CommandEffectType.DEBUFF_NUM_CRIDMG] = new(Group.Id.CRIDDown, Effect.Id.CriDmg, Number, NegativeValue: true),
        [CommandEffectType.DEBUFF_PER_CRIDMG] = new(Group.Id.CRIDDown, Effect.Id.CriDmg, Percentage, NegativeValue: true),
        [CommandEffectType.DEBUFF_MOVE] = new(Group.Id.MOVDown, Effect.Id.Move, Number, NegativeValue: true),
    };

    /// <summary>A state as its effect makes it.</summary>
    /// <param name="NegativeValue">The effect names how much the value falls.</param>
    public sealed record ElementData(Group.Id GroupId, Effect.Id EffectId, EnhancementEffect.Unit UnitId, bool NegativeValue = false);
}
