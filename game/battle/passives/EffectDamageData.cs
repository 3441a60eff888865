using static Game.Data.Model.PassiveSkill;

namespace Game.Battle;

/// <summary>The damage that one passive effect deals by itself, to all whom it reaches.</summary>
public sealed class EffectDamageData
{
    static readonly Dictionary<EEffectType, CommandEffectType> Types = new()
    {
        [EEffectType.EFFECT_DAMAGE_FIXED] = CommandEffectType.ATTACK_EFFECT_DAMAGE_FIXED,
        [EEffectType.EFFECT_DAMAGE_HP_RATIO] = CommandEffectType.ATTACK_EFFECT_DAMAGE_HP_RATIO,
        [EEffectType.EFFECT_DAMAGE_MHP_RATIO] = CommandEffectType.ATTACK_EFFECT_DAMAGE_MHP_RATIO,
    };

    public required Character Executor { get; init; }

    /// <summary>A unit that is hit twice stands here twice.</summary>
    public required List<Character> TargetList { get; init; }

    public required Character_command Command { get; init; }

    /// <summary>Says why; none if the skill announces itself.</summary>
    public Plate? Plate { get; init; }

    /// <summary>Puts together what the same effect of the same unit has to deal.</summary>
    public static List<EffectDamageData> Convert(IEnumerable<ExecutePassiveData> waiting) => waiting
        .GroupBy(one => (one.Owner, one.Slot, one.Effect.effectType))
        .Select(group => Create(group.First(), group.Select(one => one.Target).ToList()))
        .ToList();

    static EffectDamageData Create(ExecutePassiveData first, List<Character> targets) => new()
    {
        Executor = first.Owner,
        TargetList = targets,
        Command = new Character_command(new CharaCommand
        {
            name = first.Skill.name,
            m_command_range_id = $"{CharaCommand.ALL_RANGE_ID}",
            effect = [CharaCommand.Effect.Create(Types[first.Effect.effectType], CommandEffectTarget.TEKI, per: 0, turn: 0, first.Value)],
        }),
        Plate = first.Effect.cutinTiming == ECutinTiming.DEFAULT ? PassiveQueues.Describe(first.Owner, first.Skill) : null,
    };
}
