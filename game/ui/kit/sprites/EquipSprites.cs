namespace Game.UI.Kit;

/// <summary>What shows the kind and worth of equipment. Numbers that equipment shouldn't have get the plainest picture.</summary>
public static class EquipSprites
{
    const string Atlas = "UI/Equip/Atlas/EquipAtlas";
    const string EnchantAtlas = "UI/Equip/Atlas/EquipEnchantIconAtlas";

    public static readonly SpriteTable Ranks = new(Atlas, "rank1", "rank1", "rank2", "rank3", "rank4", "rank1");

    /// <summary>By rarity; 0 is an empty place.</summary>
    public static readonly SpriteTable Frames = new(
        "UI/Common/Atlas/CommonAtlas", "card-0", "card-1", "card-2", "card-2", "card-3", "card-3", "card-4", "card-5", "card-6", "card-0");

    /// <summary>0 is a mana stone that nobody has yet: how rare it is, chance decides.</summary>
    public static readonly SpriteTable Rarities = new(
        Atlas, "", "rare1", "rare2", "rare3", "rare4", "rare5", "rare6", "rare7", "rare8", "rare1");

    /// <summary>Grounds of the rows, by category; 0 is a row without anything.</summary>
    public static readonly SpriteTable Rows = new(Atlas, "row0", "row1", "row2", "row3", "row4", "row5", "row0");

    /// <summary>By what they raise; 0 is a slot that isn't open yet.</summary>
    public static readonly SpriteTable Enchants = new(
        EnchantAtlas, "enchantblank", "enchant01", "enchant02", "enchant03", "enchant04", "enchant05", "enchant06", "enchant07",
        "enchant08", "enchant09", "enchant10", "enchant11", "enchant12", "enchant13", "enchantblank");

    /// <summary>How often an enchantment was strengthened.</summary>
    public static readonly SpriteTable EnchantGrades = new(EnchantAtlas, ["", .. Enumerable.Range(1, 15).Select(number => $"enchant_stage{number:00}")]);

    /// <summary>The number that a success brings, from 1.</summary>
    public static readonly SpriteTable Successes = new(Atlas, ["", .. Enumerable.Range(1, 15).Select(number => $"equip_success{number}")]);
}
