/*
 * Orders lists of equipment in place. Sort turns the condition's target into a numeric key and
 * applies the chosen direction to it, while SortBySoulEq goes by SortNum, upwards. Both hand ties
 * to a chain of comparisons that ends at the member id, which matters because List.Sort doesn't
 * keep equal elements in their old order.
 */
namespace Game.Data;

/// <summary>Sorts equipment lists as the player has chosen.</summary>
public static class EquipmentSortExtension
{
    public const int OrderByAsc = 1;
    public const int OrderByDesc = 2;

    public enum Target
    {
        Rarity = 1,
        Attribute = 2,
        Hp = 3,
        Atk = 4,
        Def = 5,
        Spd = 6,
        Date = 7,
    }

    /// <summary>Only the chosen value goes up or down; what decides between equal ones always goes up.</summary>
    public static void Sort(List<EquipData> pieces, Condition condition)
    {
        // Attribute has no key, so for it, as for a number outside the enum, the list stays in the
        // order it came in.
        if (KeyOf(condition.Target) is not { } key)
            return;
        // Asked only when the keys are equal, so Rarity needn't compare Rare again; Date leaves it
        // out, and the stats take it next.
        Comparison<EquipData> rest = condition.Target switch
        {
            Target.Rarity => CompareAmongOneRarity,
            Target.Date => CompareInBasic,
            _ => CompareInBasicPlusRare,
        };
        // Any order but 1 sorts downwards.
        var direction = condition.Order == OrderByAsc ? 1 : -1;
        // With rarities 4 and 3 going down, CompareTo gives 1 and the direction makes it -1, so
        // the 4 stands first. The key is worked out anew for both pieces at each comparison.
        pieces.Sort((x, y) => First(direction * key(x).CompareTo(key(y)), rest, x, y));
    }

    public static void SortBySoulEq(List<EquipData> pieces) =>
        pieces.Sort((x, y) => First(x.SortNum.CompareTo(y.SortNum), CompareInBasicPlusRare, x, y));

    static Func<EquipData, long>? KeyOf(Target target) => target switch
    {
        Target.Rarity => piece => piece.Rare,
        Target.Hp => piece => EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece).HP,
        Target.Atk => piece => EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece).Atk,
        Target.Def => piece => EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece).Def,
        Target.Spd => piece => EquipDataComputer.MakeStatusOfInitialPlusBuildUp(piece).Spd,
        Target.Date => piece => piece.CreationDateTime.Ticks,
        _ => null,
    };

    static int First(int result, Comparison<EquipData> rest, EquipData x, EquipData y) => result != 0 ? result : rest(x, y);

    static int CompareInBasicPlusRare(EquipData x, EquipData y) => First(x.Rare.CompareTo(y.Rare), CompareInBasic, x, y);

    /// <summary>
    /// Tuples compare from left to right, so BuildUpNum counts only where rank and base are equal.
    /// </summary>
    static int CompareInBasic(EquipData x, EquipData y) =>
        (x.Rank, BaseOf(x), x.BuildUpNum).CompareTo((y.Rank, BaseOf(y), y.BuildUpNum)) is not 0 and var order ? order : CompareInId(x, y);

    static int CompareAmongOneRarity(EquipData x, EquipData y) =>
        (x.Type, x.BuildUpNum, x.Rank, BaseOf(x)).CompareTo((y.Type, y.BuildUpNum, y.Rank, BaseOf(y))) is not 0 and var order
            ? order
            : CompareInId(x, y);

    // Kinds as texts: 10 comes before 9. Pieces that are quite alike stand as the player got them.
    static int CompareInId(EquipData x, EquipData y) =>
        string.CompareOrdinal(x.MasterId, y.MasterId) is not 0 and var order ? order : Ids.Number(x.MemberId).CompareTo(Ids.Number(y.MemberId));

    // Mana stones stand together, by what they raise.
    static int BaseOf(EquipData piece) => piece.IsManaStone ? piece.parameter.EnchantBase : 0;

    public sealed record Condition(Target Target = Target.Rarity, int Order = OrderByAsc);
}
