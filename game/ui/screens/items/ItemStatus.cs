namespace Game.UI.Screens.Items;

/// <summary>A thing with its name and what it is good for.</summary>
public sealed class ItemStatus : Component
{
    public ItemNumIcon Icon = null!;
    public Text ItemName = null!;
    public Text Message = null!;

    public void SetData(ItemData item)
    {
        Icon.SetItemData(item);
        (ItemName.Value, Message.Value) = (item.GetName(), item.mItem.description);
    }
}
