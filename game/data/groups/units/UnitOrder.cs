/*
 * Sorts a mixed list of units for display by chains of keys, where a later key counts only if the
 * earlier ones tie. NoNPopupSort splits the list into owned and other units, sorts each part by
 * its own rule and joins them into a new list; the list passed in stays as it was.
 */
namespace Game.Data;

/// <summary>The order that all lists of units share.</summary>
public static class UnitOrder
{
    // What decides, the first that differs.
    static readonly Dictionary<SortType, Func<UICharacter, long>[]> Keys = new()
    {
        [SortType.Rare] = [Lv, Rare, Element, Number],
        [SortType.Elements] = [Element, Rare, Lv, Number],
        [SortType.Hp] = [unit => unit.StatusDataInEquip.hp, Lv, Element, Number],
        [SortType.Atk] = [unit => unit.StatusDataInEquip.atk, Lv, Element, Number],
        [SortType.Def] = [unit => unit.StatusDataInEquip.def, Lv, Element, Number],
        [SortType.Spd] = [unit => unit.StatusDataInEquip.spd, Lv, Element, Number],
        [SortType.GetTime] = [unit => unit.StatusDataInEquip.created.Ticks, Rare, Lv, Element, Number],
        [SortType.CharaNumber] = [Number],
    };

    public enum SortType
    {
        Rare = 0,
        Elements = 1,
        Hp = 2,
        Atk = 3,
        Def = 4,
        Spd = 5,
        GetTime = 6,
        CharaNumber = 7,
    }

    public enum OrderType
    {
        Desc = 0,
        Asc = 1,
    }

    /// <summary>
    /// The player's units as asked, then those that can be summoned, then all others. The pages leaf through the player's
    /// units in the order that was made last.
    /// </summary>
    public static List<UICharacter> NoNPopupSort(List<UICharacter> units, SortType sortType, OrderType orderType)
    {
        var direction = orderType == OrderType.Asc ? 1 : -1;
        var owned = units.Where(IsOwned).ToList();
        // The direction turns the whole chain, tie-breakers included. A sort type without keys
        // leaves the owned units in the order they came in.
        if (Keys.TryGetValue(sortType, out var keys))
            owned.Sort((x, y) => direction * Compare(x, y, keys));
        // Must follow the sort, since this order is the one that the pages leaf through. Without
        // the cache the step is skipped.
        DataStorageWhenChangeScenePrefab.Instance?.SetOrderOfUnitIdList(owned);

        var others = units.Where(unit => !IsOwned(unit)).ToList();
        // Only rarity follows the direction here: descending puts rarity 5 before 3, but within a
        // rarity element 1 still comes before 2.
        others.Sort((x, y) => direction * Rare(x).CompareTo(Rare(y)) is not 0 and var order ? order : Compare(x, y, [Element, Number]));
        // Where keeps the sorted order, so both groups of others stay sorted.
        return [.. owned, .. others.Where(unit => unit.IsSummonEx), .. others.Where(unit => !unit.IsSummonEx)];
    }

    static bool IsOwned(UICharacter unit) => unit.charaData.charaMember != null;

    static int Compare(UICharacter x, UICharacter y, Func<UICharacter, long>[] keys)
    {
        foreach (var key in keys)
            if (key(x).CompareTo(key(y)) is not 0 and var order)
                return order;
        return 0;
    }

    static long Lv(UICharacter unit) => unit.StatusDataInEquip.lv;

    static long Rare(UICharacter unit) => unit.StatusDataInEquip.rare;

    static long Element(UICharacter unit) => unit.StatusDataInEquip.attribute;

    static long Number(UICharacter unit) => unit.charaData.charaMaster.sort;
}
