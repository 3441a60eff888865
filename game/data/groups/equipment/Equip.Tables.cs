/*
 * Holds the numbers, enums and lookup tables that the equipment code shares. The enums give names
 * to plain integers from the master and player records, which Equip casts without a check. The
 * tables tie types to categories and categories to the places on a unit, and HighestRarity is
 * worked out from the master data on each call.
 */
namespace Game.Data;

public sealed partial class Equip
{
    public const int Unlocked = 0;
    public const int Locked = 1;

    /// <summary>A mana stone that adds a number; others add percent of the unit's own value.</summary>
    public const int NumberUnit = 1;

    /// <summary>The highest build-up, and the highest level of soul equipment.</summary>
    public const int BuildUpMax = 15;

    /// <summary>
    /// MakeSetBonus walks the ManaStone list, so a stone type missing here never earns a set bonus.
    /// Soul equipment has an empty list rather than no entry, so that indexing by its category
    /// doesn't throw.
    /// </summary>
    public static readonly IReadOnlyDictionary<CATEGORY, List<TYPE>> CategorizedTypeTable = new Dictionary<CATEGORY, List<TYPE>>
    {
        [CATEGORY.Weapon] = [TYPE.Sword, TYPE.Spear, TYPE.Ax, TYPE.Fist, TYPE.Bow, TYPE.Gun, TYPE.Cane, TYPE.Book],
        [CATEGORY.Armor] = [TYPE.Armor, TYPE.Helmet, TYPE.Gloves, TYPE.Shoes],
        [CATEGORY.Accessory] = [TYPE.Muscle, TYPE.Ring, TYPE.Necklace, TYPE.Piercing, TYPE.Glasses, TYPE.Wing],
        [CATEGORY.ManaStone] =
        [
            TYPE.StonePinkHp, TYPE.StoneOrangeAtk, TYPE.StoneGreenDef, TYPE.StoneBlueSpd, TYPE.StonePurpleRes,
            TYPE.StoneRedCriPer, TYPE.StoneClearCriDmg,
        ],
        [CATEGORY.SoulEquip] = [],
    };

    /// <summary>What goes where, in the order in which the screens show the places.</summary>
    public static readonly IReadOnlyDictionary<EquipPosition, CATEGORY> CategoryTableByPosition = new Dictionary<EquipPosition, CATEGORY>
    {
        [EquipPosition.Weapon] = CATEGORY.Weapon,
        [EquipPosition.Armor] = CATEGORY.Armor,
        [EquipPosition.Accessory] = CATEGORY.Accessory,
        [EquipPosition.ManaStone1] = CATEGORY.ManaStone,
        [EquipPosition.ManaStone2] = CATEGORY.ManaStone,
        [EquipPosition.ManaStone3] = CATEGORY.ManaStone,
        [EquipPosition.SoulEquip] = CATEGORY.SoulEquip,
    };

    /// <summary>
    /// Must stay below CategoryTableByPosition: static fields are initialized in textual order, and
    /// above it this would read a null table.
    /// </summary>
    public static readonly EquipPosition[] EquipPositionList = [.. CategoryTableByPosition.Keys];

    /// <summary>Of all that is worn but soul equipment, which is as rare as its unit was.</summary>
    public static int HighestRarity => DatabaseUser.CreateAsMyAccount().GetAll<Equipment>().Values
        .Where(kind => kind.eq_category != (int)CATEGORY.SoulEquip).Select(kind => kind.rare).DefaultIfEmpty(1).Max();

    // By what they raise.
    static readonly IReadOnlyDictionary<int, TextId> ManaStoneNames = new Dictionary<int, TextId>
    {
        [1] = TextId.MANASTONE_HP,
        [2] = TextId.MANASTONE_HP_RATIO,
        [3] = TextId.MANASTONE_ATK,
        [4] = TextId.MANASTONE_ATK_RATIO,
        [5] = TextId.MANASTONE_DEF,
        [6] = TextId.MANASTONE_DEF_RATIO,
        [7] = TextId.MANASTONE_SPD,
        [8] = TextId.MANASTONE_CRI_PER,
        [9] = TextId.MANASTONE_CRI_DMG,
    };

    /// <summary>
    /// The numbers are those of eq_category in the records, so renumbering would misread the data.
    /// 0 stays free, as in a player's record it means that the master data decides.
    /// </summary>
    public enum CATEGORY
    {
        Weapon = 1,
        Armor = 2,
        Accessory = 3,
        ManaStone = 4,
        SoulEquip = 5,
    }

    /// <summary>
    /// The number also serves as the picture id of a piece whose master record has none, so it
    /// selects an icon as well.
    /// </summary>
    public enum TYPE
    {
        Sword = 1,
        Spear = 2,
        Ax = 3,
        Fist = 4,
        Bow = 5,
        Gun = 6,
        Cane = 7,
        Book = 8,
        Armor = 9,
        Helmet = 10,
        Gloves = 11,
        Shoes = 12,
        Muscle = 13,
        Ring = 14,
        Necklace = 15,
        Piercing = 16,
        Glasses = 17,
        Wing = 18,
        StonePinkHp = 51,
        StoneOrangeAtk = 52,
        StoneGreenDef = 53,
        StoneBlueSpd = 54,
        /// <summary>
        /// Its set bonus is found like the others but changes none of the seven values.
        /// </summary>
        StonePurpleRes = 55,
        StoneRedCriPer = 56,
        StoneClearCriDmg = 57,
    }

    public enum RANK
    {
        Common = 1,
        Rare = 2,
        Legend = 3,
        Unique = 4,
    }
}
