using Game.Data.Model;

namespace Game.TacticalState;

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
}
