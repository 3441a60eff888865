/*
 * Fills one row with a piece of equipment or with an empty place. SetEquipData stores the piece
 * and runs DataUpdate, which clears the row through ShowNothing or paints the category through
 * ShowKind and then the piece's own details. SetEquipBlankData goes through the same two helpers
 * without a piece. Rows are used again, so a path without a piece has to wipe what the last one
 * left.
 */
using static Game.Data.Equip;

namespace Game.UI.Screens.Equipment;

/// <summary>
/// One piece of equipment in a line: on the ground of its category, with its name in the colour of its rank. Lists fill it
/// again for every row that scrolls in.
/// </summary>
public class EquipItem : Component
{
    /// <summary>The colours that names have by rank, and the name and colour of each category.</summary>
    static readonly Dictionary<RANK, Color> ColorTableByRank = new()
    {
        [RANK.Rare] = Color.FromBytes(0x69, 0xFF, 0xF6),
        [RANK.Legend] = Color.FromBytes(0xFF, 0xE1, 0x20),
        [RANK.Unique] = Color.FromBytes(0xFF, 0x8D, 0xAD),
    };

    static readonly Dictionary<CATEGORY, (Color Color, TextId Text)> ColorTableByCategory = new()
    {
        [CATEGORY.Weapon] = (Color.FromBytes(0x77, 0x34, 0x9D), TextId.EQUIPMENT_CATEGORY_WEAPON),
        [CATEGORY.Armor] = (Color.FromBytes(0x37, 0x36, 0xA5), TextId.EQUIPMENT_CATEGORY_ARMOR),
        [CATEGORY.Accessory] = (Color.FromBytes(0x1C, 0x55, 0x88), TextId.EQUIPMENT_CATEGORY_ACCESSORY),
        [CATEGORY.ManaStone] = (Color.FromBytes(0x1B, 0x73, 0x3F), TextId.EQUIPMENT_CATEGORY_MANASTONE),
        [CATEGORY.SoulEquip] = (Color.FromBytes(0x9D, 0x8F, 0x34), TextId.SOUL_EQUIP),
    };

    /// <summary>
    /// Weapon labels indexed by the TYPE number itself, hence the length of Book + 1. An entry is
    /// null until ShowKind first needs it, and then serves every row.
    /// </summary>
    static readonly string?[] WeaponNames = new string?[(int)TYPE.Book + 1];

    public Image ItemBg = null!;
    public Text ItemBgTypeText = null!;
    public Image RareBase = null!;
    public Image LockStatusIcon = null!;
    public Text NameText = null!;
    public EquipEnchantIconDisplay EnchantDisplay = null!;
    public Button EquipIconBtn = null!;
    public Button EquipBtn = null!;
    public EquipIcon typeIcon = null!;

    public EquipData? EquipData { get; private set; }

    /// <summary>The row's place in its list.</summary>
    public int ItemCount { get; set; }

    /// <summary>A row without a piece is bare ground.</summary>
    public void SetEquipData(EquipData? data)
    {
        EquipData = data;
        DataUpdate();
    }

    /// <summary>Shows a place for equipment of this kind where nothing is worn.</summary>
    public void SetEquipBlankData(CATEGORY category, TYPE type)
    {
        // Cleared first, so that EquipData doesn't go on reporting the piece shown before.
        // ShowNothing has to come ahead of ShowKind, as it blanks the ground and the category text
        // that ShowKind sets.
        EquipData = null;
        ShowNothing();
        ShowKind(category, type);
        (NameText.Value, NameText.Color) = (TextManager.Get(TextId.EQUIPMENT_NO_EQUIPMENT), Color.White);
    }

    public void SetButtonCallback(Action? mainAction, Action? iconAction)
    {
        EquipBtn.SetButtonOnClick(mainAction);
        EquipIconBtn.SetButtonOnClick(iconAction);
    }

    public void SetButtonEnable(bool isEnabled) => (EquipBtn.Enabled, EquipIconBtn.Enabled) = (isEnabled, isEnabled);

    /// <summary>
    /// Runs after EquipData has been replaced, so an override reads the new piece.
    /// SetEquipBlankData doesn't come through here.
    /// </summary>
    protected virtual void DataUpdate()
    {
        if (EquipData is not { } piece)
        {
            ShowNothing();
            return;
        }
        ShowKind(piece.Category, piece.Type);
        typeIcon.SetEquipData(piece);
        NameText.Value = piece.FullName;
        NameText.Color = ColorTableByRank.GetValueOrDefault(piece.Rank, Color.White);
        LockStatusIcon.Enabled = piece.LockStatus != Unlocked;
        RaritySprites.Rows.Show(RareBase, piece.Rare);
        RareBase.SetNativeSize();
        // Both overloads clear the icons they don't fill, so no picture of an earlier piece stays
        // in the row.
        if (piece.IsSoulEquip)
            EnchantDisplay.Setup(piece.GetSkill());
        else
            EnchantDisplay.Setup(piece.EnchantList);
    }

    void ShowNothing()
    {
        EquipSprites.Rows.Show(ItemBg, 0);
        typeIcon.SetEquipData(null);
        EnchantDisplay.Hide();
        (ItemBgTypeText.Value, NameText.Value, RareBase.Enabled, LockStatusIcon.Enabled) = ("", "", false, false);
    }

    void ShowKind(CATEGORY category, TYPE type)
    {
        EquipSprites.Rows.Show(ItemBg, (int)category);
        var (color, text) = ColorTableByCategory.TryGetValue(category, out var kind) ? (kind.Color, TextManager.Get(kind.Text)) : (Color.White, "");
        ItemBgTypeText.Color = color;
        // The text ids must follow the order of TYPE: a weapon two places after Sword reads the id
        // two after EQUIPMENT_TYPE_SWORD. The range check also keeps the index inside WeaponNames;
        // other types show the category name alone.
        ItemBgTypeText.Value = category == CATEGORY.Weapon && type is >= TYPE.Sword and <= TYPE.Book
            ? WeaponNames[(int)type] ??= $"{text}：{TextManager.Get(TextId.EQUIPMENT_TYPE_SWORD + (int)(type - TYPE.Sword))}"
            : text;
    }
}
