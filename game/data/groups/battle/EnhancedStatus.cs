using Game.Data.Battle.Tactical;
using static Game.Data.Equip;

namespace Game.Data;

/// <summary>
/// What a unit's values come to in battle at the moment they are asked for: passive effects, equipment, the square and the
/// states, in this order. Some passive effects count only against a target.
/// </summary>
public sealed class EnhancedStatus(Character_status target, IStatusEnhancer enhancer)
{
    // No debuff slows a unit down to less than half its own speed.
    const float LeastSpeedRate = 0.5f;

    static readonly Rule Attack = new(
        Category.Attack, GimmickType.GEO_PANEL_ATK, status => status.atk, piece => piece.Atk,
        passive => passive.Atk, passive => passive.AtkRatio);

    static readonly Rule Defense = new(
        Category.Defense, GimmickType.GEO_PANEL_DEF, status => status.def, piece => piece.Def,
        passive => passive.Def, passive => passive.DefRatio);

    static readonly Rule Speed = new(
        Category.Speed, GimmickType.GEO_PANEL_SPD, status => status.spd, piece => piece.Spd,
        passive => passive.Spd, passive => passive.SpdRatio);

    List<EquipData>? worn;
    VariableParameter[] equipment = [];

    /// <summary>Reads the states anew: after a move, an action, and at the start of a turn.</summary>
    public void UpdateState() => enhancer.UpdateAll();

    public float TotalAttack(ICombatant executor, ICombatant? opponent = null) => Total(Attack, executor, opponent);

    public float TotalDefense(ICombatant unit) => Total(Defense, unit, null);

    public float TotalSpeed(ICombatant executor, ICombatant? opponent = null) =>
        Math.Max(Total(Speed, executor, opponent), (float)target.spd * LeastSpeedRate);

    /// <summary>A passive effect may fix the rate, whatever states say.</summary>
    public float TotalCriticalPercentage(ICombatant executor, ICombatant? opponent = null)
    {
        if (executor.GetPassiveEffect() is { CriPerFixed: >= 0 } own)
            return own.CriPerFixed;
        if (opponent != null && executor.GetPassiveEffect(opponent) is { CriPerFixed: >= 0 } against)
            return against.CriPerFixed;
        var value = target.criPer + SumEquipment(piece => piece.CriPer) + Sum(executor, opponent, passive => passive.CriPer);
        return Math.Max(0, ComputeStatus(Category.CriPer, value));
    }

    public float TotalCriticalDamage(ICombatant executor, ICombatant? opponent = null)
    {
        var value = (float)(target.criDmg + SumEquipment(piece => piece.CriDamage) + Sum(executor, opponent, passive => passive.CriDamage));
        value *= (float)SumRatio(executor, opponent, passive => passive.CriDamageRatio) / 100f;
        value *= executor.GetBonusFromGimmick(GimmickType.GEO_PANEL_CRID);
        return Math.Max(0, ComputeStatus(Category.CriDmg, value));
    }

    public float TotalHitRate() => Math.Max(0, ComputeStatus(Category.HitPer, target.hitPer));

    public int TotalMove(ICombatant executor, ICombatant? opponent = null)
    {
        var value = target.move + SumEquipment(piece => piece.Move) + Sum(executor, opponent, passive => passive.Move);
        return Math.Max(0, (int)ComputeStatus(Category.Move, value));
    }

    public long TotalHpMax()
    {
        var effects = enhancer.SelectEffect(Category.HpMax);
        return effects.Count == 0 ? target.maxHp : (long)((double)(target.maxHp + Numbers(effects)) * (Percentages(effects) + 1.0));
    }

    /// <summary>100 only for a unit that has lost nothing.</summary>
    public int TotalHpPercentage() => (int)LongValueStatus.CalcPercentage(target.HP, TotalHpMax());

    static int Sum(ICombatant executor, ICombatant? opponent, Func<IPassiveEffect, int> value)
    {
        var own = executor.GetPassiveEffect() is { } passive ? value(passive) : 0;
        return opponent != null && executor.GetPassiveEffect(opponent) is { } against ? own + value(against) : own;
    }

    // Two ratios are two changes of 100.
    static int SumRatio(ICombatant executor, ICombatant? opponent, Func<IPassiveEffect, int> ratio)
    {
        var own = executor.GetPassiveEffect() is { } passive ? ratio(passive) : 100;
        return opponent != null && executor.GetPassiveEffect(opponent) is { } against ? own + ratio(against) - 100 : own;
    }

    static long Numbers(List<EnhancementEffect> effects) => effects.Sum(effect => effect.GetNumber());

    static float Percentages(List<EnhancementEffect> effects)
    {
        var sum = 0f;
        foreach (var effect in effects)
            sum += effect.GetPercentage();
        return sum;
    }

    float Total(Rule rule, ICombatant executor, ICombatant? opponent)
    {
        var ratio = SumRatio(executor, opponent, rule.Ratio);
        var value = Math.Max(0, (float)(Sum(executor, opponent, rule.Passive) + rule.Base(target)) * (float)ratio / 100f);
        foreach (var bonus in Equipment())
            value += (float)rule.Equipment(bonus);
        value *= executor.GetBonusFromGimmick(rule.Panel);
        return Math.Max(0, ComputeStatus(rule.Category, value));
    }

    float ComputeStatus(Category category, float value)
    {
        var effects = enhancer.SelectEffect(category);
        return effects.Count == 0 ? value : ((float)Numbers(effects) + value) * (Percentages(effects) + 1f);
    }

    int SumEquipment(Func<VariableParameter, int> value) => Equipment().Sum(value);

    // Asked for at every turn, and the same until the unit takes up other pieces.
    VariableParameter[] Equipment()
    {
        if (target.characterData is { } unit && worn != target.equipDataList)
            (worn, equipment) = (target.equipDataList, [.. target.equipDataList.Select(piece => EquipDataComputer.MakeStatusOfTotalEnhancement(piece, unit.status))]);
        return equipment;
    }

    /// <summary>Where the parts of one value come from.</summary>
    sealed record Rule(
        Category Category,
        GimmickType Panel,
        Func<Character_status, int> Base,
        Func<VariableParameter, int> Equipment,
        Func<IPassiveEffect, int> Passive,
        Func<IPassiveEffect, int> Ratio);
}
