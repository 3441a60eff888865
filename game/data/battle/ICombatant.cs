namespace Game.Data;

/// <summary>What a unit's totals ask of the unit on the field.</summary>
public interface ICombatant
{
    /// <summary>The passive effects on the unit itself, or those that count only against a target; null for none.</summary>
    IPassiveEffect? GetPassiveEffect(ICombatant? target = null);

    /// <summary>What a geo panel of a kind makes of a value while the unit stands on it: 1 on any other square.</summary>
    float GetBonusFromGimmick(GimmickType panel);
}
