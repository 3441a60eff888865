namespace Game.UI.Screens.Shops;

/// <summary>
/// Asks before a product is bought: what it is, and what the player has before and after. Whoever can't pay is told what is
/// short.
/// </summary>
public sealed class ShopMessageDialogCanvas : PurchaseQuestion
{
    const string TemplatePath = "UI/Shop/Prefabs/ShopMessageDialogCanvas";

    public Text TitleText = null!;
    public Text MessageText = null!;
    public Text ErrorText = null!;

    /// <summary>Says which diamonds go first.</summary>
    public SceneNode AttentionText = null!;

    public SceneNode IconPos = null!;
    public CommonIcon Icon = null!;

    /// <summary>Coins and mana aren't shown as a thing: they only change their count.</summary>
    public ManaCoin manaAndCoin = null!;

    /// <summary>Rows with what the player has before and after.</summary>
    public SceneNode medalGrid = null!;

    /// <summary>What it brings to everybody, in a row and in a word.</summary>
    public SceneNode resultGrid1 = null!;

    public Text ResultText = null!;

    /// <summary>Two buttons, or one for whoever can't pay.</summary>
    public SceneNode OkCancel = null!, Cancel = null!;

    public Button OkCancel_Ok_Button = null!, OkCancel_Cancel_Button = null!;
    public Button Cancel_Button = null!;

    static ItemDataStorage Items => DataStorageWhenChangeScenePrefab.Instance!.Item;

    public static ShopMessageDialogCanvas Open(ShopItems product)
    {
        var window = Open<ShopMessageDialogCanvas>(TemplatePath);
        window.Show(product);
        return window;
    }

    protected override void Start()
    {
        OkCancel_Ok_Button.SetButtonOnClick(() => Accept(1));
        OkCancel_Cancel_Button.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        Cancel_Button.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
    }

    void Show(ShopItems product)
    {
        (TitleText.Value, MessageText.Value) = (product.text1, product.text2);
        var price = Items.SelectForPayment(product.m_item_id_money)!;
        var left = price.GetHaveNum() - product.m_item_num_money;
        if (price.GetId() == ServerConst.ITEM_ID_MEDAL)
            SoundPlayer.PlayVoice(SorrelVoiceId.SORREL_PHYLON, SorrelVoiceId.MEDAL_EXCHANGE_CHECK_WINDOW);

        var isShort = left < 0;
        (OkCancel.Active, Cancel.Active, ErrorText.Node.Active) = (!isShort, isShort, isShort);
        ErrorText.Value = TextManager.GetFormat(TextId.ITEM_NOTICE_SHORTAGE, price.GetName());
        AttentionText.Active = !isShort && price.GetId() == ItemData.DIA_RUBY_ITEM_ID;
        if (product.shop_item_type == ShopItems.ITEM_TYPE_EQUIP)
            ShowEquipment(product, price, left);
        else if (Items.SelectById(product.m_item_id_shop[0]) is { } item)
            ShowItem(product, item, price, left);
    }

    void ShowEquipment(ShopItems product, ItemData price, int left)
    {
        Icon.CreateIcon(product.m_item_id_shop[0], ServerConst.ITEM_TYPE_EQ, product.m_item_num_shop[0], product.eq_rank);
        Add(medalGrid).SetItemData(price, left);
    }

    void ShowItem(ShopItems product, ItemData item, ItemData price, int left)
    {
        var number = product.m_item_num_shop[0];
        var after = item.GetHaveNum() + number;
        if (item.GetId() is ServerConst.ITEM_ID_POINT or ServerConst.ITEM_ID_MANA)
        {
            (IconPos.Active, manaAndCoin.Node.Active) = (false, true);
            manaAndCoin.SetUseItem(price, left);
            manaAndCoin.SetGetItem(item, after);
            return;
        }
        // What strengthens everybody is no thing to look at.
        IconPos.Active = item.GetItemType() is < ServerConst.ITEM_TYPE_OBJECT or > ServerConst.ITEM_TYPE_MONOLITH;
        if (IconPos.Active)
        {
            Icon.CreateIcon(item.GetId(), item.GetItemType(), number);
            if (item.mItem.item_category != Data.Model.Item.CATEGORY_SUMMON)
                Add(medalGrid).SetItemData(item, after);
        }
        Add(medalGrid).SetItemData(price, left);
        if (product.text3 != "")
            Add(resultGrid1).SetItemData(item, product.text3);
        ResultText.Node.Active = product.text4 != "";
        ResultText.Value = product.text4;
    }

    static UsageItem Add(SceneNode grid)
    {
        grid.Active = true;
        return UsageItem.Create(grid);
    }
}
