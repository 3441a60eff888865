using static Game.Data.Equip;
using Filter = Game.Data.EquipmentFilteringExtension.Condition;
using Order = Game.Data.EquipmentSortExtension.Condition;

namespace Game.UI.Screens.Equipment;

/// <summary>
/// Which equipment a list shows, and in which order. The order is kept, and is the same for all lists. What is left out is known
/// as long as the list is: kinds for each category alone, the rest for all of them but soul equipment.
/// </summary>
public sealed class EquipDisplayConditionManager
{
    static readonly Dictionary<EquipmentSortExtension.Target, TextId> TitleIdTableByTarget = new()
    {
        [EquipmentSortExtension.Target.Rarity] = TextId.SORT_RARE,
        [EquipmentSortExtension.Target.Hp] = TextId.SORT_HP,
        [EquipmentSortExtension.Target.Atk] = TextId.SORT_ATK,
        [EquipmentSortExtension.Target.Def] = TextId.SORT_DEF,
        [EquipmentSortExtension.Target.Spd] = TextId.SORT_SPD,
        [EquipmentSortExtension.Target.Date] = TextId.SORT_GETTIME,
    };

    readonly Dictionary<CATEGORY, Filter> filteringStorage =
        CategorizedTypeTable.Keys.ToDictionary(category => category, category => new Filter { CategoryList = [category] });

    /// <summary>The category that the list shows now.</summary>
    public CATEGORY Category { get; set; } = CATEGORY.Weapon;

    public Filter Filtering => filteringStorage[Category];

    public Order Sort
    {
        get
        {
            var choice = EquipDisplayConditionLocalSaveData.Instance;
            return new((EquipmentSortExtension.Target)choice.SortTarget, choice.SortOrder);
        }
    }

    /// <summary>Names the order, for the button that opens its window.</summary>
    public string SortTitle => TitleIdTableByTarget.TryGetValue(Sort.Target, out var title) ? TextManager.Get(title) : "";

    /// <summary>The pieces of the category that the player wants to see, in order. Soul equipment has an order of its own.</summary>
    public List<EquipData> Select(IEnumerable<EquipData> pieces)
    {
        var chosen = pieces.ToList();
        EquipmentFilteringExtension.FilterAND(chosen, Filtering);
        if (Category == CATEGORY.SoulEquip)
            EquipmentSortExtension.SortBySoulEq(chosen);
        else
            EquipmentSortExtension.Sort(chosen, Sort);
        return chosen;
    }

    public void Save(Filter filtering, Order sort)
    {
        var choice = EquipDisplayConditionLocalSaveData.Instance;
        (choice.SortTarget, choice.SortOrder) = ((int)sort.Target, sort.Order);
        EquipDisplayConditionLocalSaveData.Save();
        filteringStorage[Category] = filtering;
        if (Category == CATEGORY.SoulEquip)
            return;
        foreach (var (category, other) in filteringStorage.ToList())
            if (category != CATEGORY.SoulEquip)
                filteringStorage[category] = other with { RankList = filtering.RankList, RareList = filtering.RareList, BuildUpNumList = filtering.BuildUpNumList };
    }

    /// <summary>Leaves only some kinds of the category, as a unit can carry no others.</summary>
    public void SetTypes(CATEGORY category, params List<TYPE> types) => filteringStorage[category] = filteringStorage[category] with { TypeList = types };
}
