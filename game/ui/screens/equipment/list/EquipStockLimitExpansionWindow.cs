/*
 * Offers a higher stock limit and reports the choice through Answer; it neither pays nor raises
 * the limit itself. OnCreated compares the present limit and money with the constants and shows
 * the buttons that fit, and Give stores the answer and closes.
 */
namespace Game.UI.Screens.Equipment;

/// <summary>Offers room for more equipment, for diamonds. Who hasn't enough is shown the way to the shop.</summary>
public sealed class EquipStockLimitExpansionWindow : GameWindow
{
    const string TemplatePath = "UI/Equip/Prefabs/EquipStockLimitExpansionWindow";
    const int Cost = 100, Places = 25, StockLimitMax = 1000;

    public Text Messsage = null!;
    public SceneNode Attention = null!;
    public SceneNode StockLimitObj = null!;
    public Text LimitNumText = null!;
    public Text ChargedItemNumText = null!;
    public Button CancelButton = null!;
    public Button OkButton = null!;
    public Button PurchaseButton = null!;

    public enum Selection
    {
        Cancel = 1,
        Expansion = 2,
        Purchase = 3,
    }

    /// <summary>
    /// Begins as Cancel, so closing the window without one of the other two buttons counts as a
    /// refusal.
    /// </summary>
    public Selection Answer { get; private set; } = Selection.Cancel;

    public static EquipStockLimitExpansionWindow Open() => Open<EquipStockLimitExpansionWindow>(TemplatePath);

    protected override void OnCreated()
    {
        base.OnCreated();
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() => Give(Selection.Expansion));
        PurchaseButton.SetButtonOnClick(() => Give(Selection.Purchase));

        var stock = MemberData.CreateMine().EquipNumMax;
        var money = DataStorageWhenChangeScenePrefab.Instance!.Item.SumMoney();
        // With a limit of 975 and money of 100 both hold, and OK is shown. With money of 99 the
        // purchase button takes its place. At a limit of 1000 neither appears, whatever the money.
        var (isPossible, isPayable) = (stock < StockLimitMax, money >= Cost);
        Messsage.Value = isPossible
            ? TextManager.GetFormat(TextId.EQUIPMENT_STOCK_LIMIT_CONF_TEXT, Cost)
            : TextManager.Get(TextId.EQUIPMENT_STOCK_LIMIT_MAX_TEXT);
        // Each pair is the value now and after the expansion: a limit of 500 gives 500 and 525,
        // money of 250 gives 250 and 150.
        LimitNumText.Value = CountChange.WriteBoth(stock, stock + Places);
        ChargedItemNumText.Value = CountChange.WriteBoth(money, money - Cost);
        StockLimitObj.Active = Attention.Active = isPossible;
        OkButton.Node.Active = isPossible && isPayable;
        PurchaseButton.Node.Active = isPossible && !isPayable;
        // Cancel is then the only one of the three buttons left, so it moves to X = 0 and keeps
        // its height.
        if (!isPossible)
            CancelButton.Node.AddRect().Anchored = CancelButton.Node.AddRect().Anchored with { X = 0 };
    }

    void Give(Selection answer)
    {
        // Stored before closing, so that whoever waits for the window reads the new answer.
        Answer = answer;
        Close();
    }
}
