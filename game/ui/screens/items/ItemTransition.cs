/*
 * Shows an owned thing's icon, its name and its count before and after an operation. SetData takes
 * the count before from the member's item and the one after from the caller.
 */
using static Game.Data.ItemData;

namespace Game.UI.Screens.Items;

/// <summary>Something that the player owns, with its count before and after an operation.</summary>
public sealed class ItemTransition : Component
{
    public PictureSlot ItemIcon = null!;
    public Text NameText = null!;
    public DiffText CntText = null!;

    public void SetData(MemberItem targetData, string name, int nextCnt)
    {
        // Without an icon path the slot is left untouched, while name and counts are still
        // written.
        if (FindIcon(targetData.item_type, targetData.item_id) is { } icon)
            ItemIcon.Show(icon);
        NameText.Value = name;
        CntText.SetText(
            NumberText.Of(targetData.item_num),
            CountChange.WriteNext(targetData.item_num, nextCnt));
    }

    /// <summary>
    /// Equipment and units have tables of their own; any other type is looked up as an item. An id
    /// that its table lacks gives null.
    /// </summary>
    public static string? FindIcon(int type, int id) => (ItemType)type switch
    {
        ItemType.Equipment => DataBaseManagerUtility.GetData<Data.Model.Equipment>(id) is { } equipment ? PathUtility.GetEquipIconPath(equipment.pic_id) : null,
        ItemType.Unit => DataBaseManagerUtility.GetData<Unit>(id) is { } unit ? PathUtility.GetCharaIconTexturePath(unit.phylon, unit.version, unit.attribute) : null,
        _ => DataBaseManagerUtility.GetData<Item>(id) is { } item ? PathUtility.GetItemIconPath(item.pic_id) : null,
    };
}
