using Game.Data.Model;

namespace Game.Battle;

// What passive skills do to the unit.
public sealed partial class Character
{
    readonly Dictionary<Character, PassiveEffect> against = [];

    /// <summary>What passive effects come to for the unit, whoever it meets.</summary>
    public PassiveEffect PassiveEffect { get; } = new();

    /// <summary>The passive skill that acts in place of a command: a revival, an explosion, damage by an effect.</summary>
    public PassiveSkill.EEffectType PassiveProductionType { get; set; }

    /// <summary>What they come to against one opponent besides; null for nothing.</summary>
    public PassiveEffect? GetPassiveEffect(Character opponent) => against.GetValueOrDefault(opponent);

    IPassiveEffect? ICombatant.GetPassiveEffect(ICombatant? target) =>
        target is Character opponent ? GetPassiveEffect(opponent) : PassiveEffect;
}
