/*
 * Asks for a count and shows what the trade would leave the player with. Open calls Show, which
 * loads the product, its price and the item it gives, and sets the limits of Number. Number then
 * calls ShowResult with each new count, and the OK button passes the chosen one to Accept.
 */
using Game.UI.Screens.Items;

namespace Game.UI.Screens.Shops;

/// <summary>Asks how many of a product the player takes, as far as money and limits allow.</summary>
public sealed class ExchangeWindow : PurchaseQuestion
{
    const string TemplatePath = "UI/Shop/Prefabs/ExchangeWindow";

    /// <summary>More are not traded at once.</summary>
    const int MostAtOnce = 9999;

    ShopItems product = null!;
    MemberItem target = null!;
    ItemData price = null!;

    public Text Title = null!;
    public Text MessageText = null!;
    public Text WarningText = null!;
    public CommonIcon Icon = null!;
    public ActPointNumberChanger Number = null!;

    /// <summary>What is taken, and what it costs, with their counts before and after.</summary>
    public ItemTransition GetItemCnt = null!, UseItemCnt = null!;

    public Button MaxBtn = null!, ResetBtn = null!;
    public Button OkBtn = null!, CancelBtn = null!;

    static ItemDataStorage Items => DataStorageWhenChangeScenePrefab.Instance!.Item;

    /// <summary>
    /// The smallest of three limits. With 1000 coins, a price of 300 and a product count of 5, it
    /// is min(9999, 5, 1000 / 300 = 3) = 3. A price of 0 sets no limit and must not reach the
    /// division. `product` and `price` have to be set first.
    /// </summary>
    int Most => new[] { MostAtOnce, product.GetCount(), product.m_item_num_money > 0 ? price.GetHaveNum() / product.m_item_num_money : MostAtOnce }.Min();

    public static ExchangeWindow Open(ShopItems product)
    {
        var window = Open<ExchangeWindow>(TemplatePath);
        window.Show(product);
        return window;
    }

    protected override void Start()
    {
        // These are steps, not targets. 9999 is at least as wide as the range given to Number in
        // Show, so one step is enough to reach either end.
        MaxBtn.SetButtonOnClick(() => Number.ChangeNum(MostAtOnce));
        ResetBtn.SetButtonOnClick(() => Number.ChangeNum(-MostAtOnce));
        OkBtn.SetButtonOnClick(() => Accept(Number.Num));
        CancelBtn.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
    }

    void Show(ShopItems product)
    {
        this.product = product;
        var (id, isPiece) = (product.m_item_id_shop[0], product.shop_item_type == ShopItems.ITEM_TYPE_EQUIP);
        price = Items.SelectForPayment(product.m_item_id_money)!;
        // A piece of equipment gets a fresh MemberItem, whose count starts at 0; other items use
        // the player's own entry, so their present count is shown.
        target = isPiece ? new MemberItem { item_id = id, item_type = ServerConst.ITEM_TYPE_EQ } : Items.SelectById(id)!.memberItem;
        Icon.CreateIcon(id, target.item_type, 0, product.eq_rank);
        (Title.Value, MessageText.Value) = (Icon.GetTargetName(), product.text2);
        // A negative limit becomes 0, so the test for 0 below covers it too: OK is off and the
        // warning is shown.
        var most = Math.Max(0, Most);
        (OkBtn.Interactable, WarningText.Node.Active) = (most > 0, most == 0);
        WarningText.Value = TextManager.GetFormat(TextId.EXCHANGE_WARNING, price.GetName());
        // The lower end is usually 1, but falls to 0 if nothing can be taken, so that it never
        // lies above the upper one.
        Number.Setup(1, min: Math.Min(1, most), most, ShowResult);
        ShowResult(Number.Num);
    }

    void ShowResult(int count)
    {
        (MaxBtn.Interactable, ResetBtn.Interactable) = (!Number.IsMax, !Number.IsMin);
        // One trade can give several: with 10 in hand, 5 per trade and a count of 3, the result is
        // 10 + 3 * 5 = 25.
        GetItemCnt.SetData(target, Icon.GetTargetName(), target.item_num + count * product.m_item_num_shop[0]);
        // Counts up to Most can't push this below zero: 1000 coins less 3 * 300 leave 100.
        UseItemCnt.SetData(price.memberItem, price.GetName(), price.GetHaveNum() - count * product.m_item_num_money);
    }
}
