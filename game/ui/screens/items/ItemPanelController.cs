namespace Game.UI.Screens.Items;

/// <summary>Something the player has: what it is good for, how many there are, and what can be done with it.</summary>
public sealed class ItemPanelController : Component
{
    /// <summary>How much room there is for words before a button, or before the edge.</summary>
    const float BeforeUse = 236, BeforeSale = 270, BeforeEdge = 320;

    public ItemIcon ItemIconObj = null!;
    public Text itemNameText = null!;
    public Text itemFlavorText = null!;
    public Text itemNumText = null!;
    public Button UseButton = null!;
    public Button SaleButton = null!;

    /// <param name="use">Told of a tap on either button.</param>
    public void UpdatePanel(ItemData item, Action<ItemData> use)
    {
        ItemIconObj.SetItemData(item);
        (itemNameText.Value, itemFlavorText.Value) = (item.GetName(), item.mItem.description);
        itemNumText.Value = TextManager.GetFormat(TextId.ITEMLIST_PANEL_ITEM_NUM, item.GetHaveNum());
        // Rainbow stones stand for those of any unit: nobody buys them.
        var isForSale = item.GetItemType() == ServerConst.ITEM_TYPE_SUMMONS_STONE
            && item.GetId() is not (ServerConst.ITEM_ID_RAINBOW_STONE_SMALL or ServerConst.ITEM_ID_RAINBOW_STONE_LARGE);
        var isForUse = !isForSale && item.mItem.use_flg == 1;
        (SaleButton.Node.Active, UseButton.Node.Active) = (isForSale, isForUse);
        var words = itemFlavorText.Node.AddRect();
        words.Size = words.Size with { X = isForSale ? BeforeSale : isForUse ? BeforeUse : BeforeEdge };
        SaleButton.SetButtonOnClick(() => use(item));
        UseButton.SetButtonOnClick(() => use(item));
    }
}
