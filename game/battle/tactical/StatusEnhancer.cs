using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>What the states of a unit, and those that lie on its square, make of its values. It is read anew when somebody asks for that.</summary>
public sealed class StatusEnhancer(Character unit) : IStatusEnhancer
{
    static readonly Dictionary<Effect.Id, Category> CategoryTableByEffectId = new()
    {
        [Effect.Id.HPMax] = Category.HpMax,
        [Effect.Id.Attack] = Category.Attack,
        [Effect.Id.Defense] = Category.Defense,
        [Effect.Id.Speed] = Category.Speed,
        [Effect.Id.CriPer] = Category.CriPer,
        [Effect.Id.CriDmg] = Category.CriDmg,
        [Effect.Id.Move] = Category.Move,
        [Effect.Id.HitPer] = Category.HitPer,
    };

    readonly Dictionary<Category, List<EnhancementEffect>> effects = CategoryTableByEffectId.Values.ToDictionary(category => category, _ => new List<EnhancementEffect>());

    public List<EnhancementEffect> SelectEffect(Category category) => effects[category];

    /// <summary>Whoever stands off the field keeps the values it came with.</summary>
    public void UpdateAll()
    {
        if (unit.IsOutside)
            return;
        foreach (var list in effects.Values)
            list.Clear();
        foreach (var element in OwnElements().Concat(OfGround()))
            if (CategoryTableByEffectId.TryGetValue(element.effect, out var category))
                effects[category].Add(new EnhancementEffect(element.GetValue(), element.unit));
    }

    IEnumerable<Element> OwnElements() =>
        StateSelector.SelectEffectiveToSelfStatus(unit.State.GetController()).SelectMany(state => state.GetElementAll());

    IEnumerable<Element> OfGround() =>
        unit.Battle.GetTacticalStateManager().SelectEffectiveToSelfFactionFromGround(unit.Faction, unit.GetPosIndex());
}
