namespace Game.UI.Screens.Offers;

/// <summary>A product: what it is, what it costs, and whether it can still be bought.</summary>
public sealed class ShopPanelController : Component
{
    const int ChargedDiamonds = 1301, Diamonds = 1300;

    /// <summary>Packs have none: their banner shows what is in them.</summary>
    public PictureSlot? m_iconImage;

    public Text TitleText = null!;
    public Text DescriptionText = null!;
    public Text PriceText = null!;

    /// <summary>In what one pays, unless it is money.</summary>
    public PictureSlot PriceIcon = null!;

    public Button ReceiveButton = null!;

    /// <summary>How often it can still be bought, where that is limited. Packs don't say.</summary>
    public Text? LeftText;

    /// <summary>Lies over what is sold out.</summary>
    public SceneNode DarkImage = null!;

    public void UpdatePanel(ShopItems product, Action<ShopItems> buy)
    {
        if (m_iconImage != null)
            m_iconImage.Show(product.shop_item_type == ShopItems.ITEM_TYPE_EQUIP ? PathUtility.GetEquipIconPath(product.pic_id) : PathUtility.GetItemIconPath(product.pic_id));
        (TitleText.Value, DescriptionText.Value) = (product.text1, product.text2);
        var isForMoney = product.m_item_id_money == ShopItems.CONST_ITEM_ID_MONEY;
        PriceText.Value = isForMoney ? TextManager.GetFormat(TextId.PRICE_ADDITION, product.m_item_num_money_str) : NumberText.Of(product.m_item_num_money);
        PriceIcon.Node.Active = !isForMoney;
        if (!isForMoney && DataBaseManagerUtility.GetData<Item>(product.m_item_id_money) is { } price)
            PriceIcon.Show(PathUtility.GetItemIconPath(price.pic_id == ChargedDiamonds ? Diamonds : price.pic_id));
        if (LeftText != null)
        {
            var left = product.GetCount();
            LeftText.Node.Parent!.Active = left is > 0 and < int.MaxValue;
            LeftText.Value = TextManager.GetFormat(TextId.SHOP_LEFT, left);
        }
        DarkImage.Active = !product.isBuyable();
        ReceiveButton.Interactable = product.isBuyable();
        ReceiveButton.SetButtonOnClick(() => buy(product));
    }
}
