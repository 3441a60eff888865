using Game.Data.DataGroup;
using Game.UI.Extensions;
using static Game.UI.ActPointCharge;

namespace Game.UI;

/// <summary>Asks whether diamonds are to be spent on action points; who has too few of them can go and buy some.</summary>
public sealed class ActPointChargeConfirmationByMoney : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/ActPointChargeConfirmationByMoney";

    public Text Messsage = null!;
    public Text APNumText = null!;
    public Text ChargedItemNumText = null!;
    public Button CancelButton = null!;
    public Button OkButton = null!;
    public Button PurchaseButton = null!;

    public bool IsAccepted { get; private set; }

    public bool WantsToBuy { get; private set; }

    public static ActPointChargeConfirmationByMoney Open() => Open<ActPointChargeConfirmationByMoney>(TemplatePath);

    protected override void Start()
    {
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() => Answer(isAccepted: true, wantsToBuy: false));
        PurchaseButton.SetButtonOnClick(() => Answer(isAccepted: false, wantsToBuy: true));
        Show();
    }

    void Show()
    {
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        var (points, money) = (me.ActNow, DataStorageWhenChangeScenePrefab.Instance!.Item.SumMoney());
        var isTooMuch = points + PointsForMoney > MostByMoney;
        Messsage.Value = TextManager.GetFormat(TextId.AP_CHARGE_CONF_MSG_F, MoneyPrice, PointsForMoney);
        APNumText.Value = isTooMuch ? TextManager.Get(TextId.AP_CHARGE_LIMIT) : CountChange.WriteBoth(points, points + PointsForMoney);
        ChargedItemNumText.Value = CountChange.WriteBoth(money, isTooMuch ? money : money - MoneyPrice, (int)ItemData.ItemType.Coin);
        OkButton.Node.Active = !isTooMuch && money >= MoneyPrice;
        PurchaseButton.Node.Active = !isTooMuch && money < MoneyPrice;
        if (isTooMuch)
            CancelButton.Node.AddRect().Anchored *= new Vector2(0, 1);
    }

    void Answer(bool isAccepted, bool wantsToBuy)
    {
        (IsAccepted, WantsToBuy) = (isAccepted, wantsToBuy);
        Close();
    }
}
