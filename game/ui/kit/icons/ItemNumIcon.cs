/*
 * Adds a count to the icon, written anew whenever SetItemData changes the thing.
 */
namespace Game.UI.Kit;

/// <summary>A thing, and how many of it there are.</summary>
public sealed class ItemNumIcon : ItemIcon
{
    public Text CntText = null!;

    /// <summary>
    /// An item_id without master data gives null, hence an empty icon with a count of 0.
    /// </summary>
    public void SetItemData(MemberItem item) =>
        SetItemData(DataBaseManagerUtility.GetData<Item>(item.item_id) is { } master ? new ItemData(master, item) : null);

    public override void SetItemData(ItemData? item)
    {
        base.SetItemData(item);
        CntText.Value = NumberText.Times(item?.GetHaveNum() ?? 0);
    }
}
