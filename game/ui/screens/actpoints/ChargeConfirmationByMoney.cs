namespace Game.UI.Screens.ActPoints;

/// <summary>Base of the questions whether diamonds are to be spent on points; who has too few of them can go and buy some.</summary>
public abstract class ChargeConfirmationByMoney : GameWindow
{
    public Text Messsage = null!;
    public Text APNumText = null!;
    public Text ChargedItemNumText = null!;
    public Button CancelButton = null!;
    public Button OkButton = null!;
    public Button PurchaseButton = null!;

    public bool IsAccepted { get; private set; }

    public bool WantsToBuy { get; private set; }

    private protected abstract Trade Offer(MemberData me);

    protected override void Start()
    {
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() => Answer(isAccepted: true, wantsToBuy: false));
        PurchaseButton.SetButtonOnClick(() => Answer(isAccepted: false, wantsToBuy: true));
        Show(Offer(MemberData.CreateMine()), DataStorageWhenChangeScenePrefab.Instance!.Item.SumMoney());
    }

    void Show(Trade trade, int money)
    {
        var canTrade = trade.Refusal == null;
        Messsage.Value = trade.Question;
        APNumText.Value = trade.Refusal is { } refusal ? TextManager.Get(refusal) : CountChange.WriteBoth(trade.Points, trade.Next);
        ChargedItemNumText.Value = CountChange.WriteBoth(money, canTrade ? money - trade.Price : money);
        OkButton.Node.Active = canTrade && money >= trade.Price;
        PurchaseButton.Node.Active = canTrade && money < trade.Price;
        if (!canTrade)
            CancelButton.Node.AddRect().Anchored *= new Vector2(0, 1);
    }

    void Answer(bool isAccepted, bool wantsToBuy)
    {
        (IsAccepted, WantsToBuy) = (isAccepted, wantsToBuy);
        Close();
    }

    /// <param name="Refusal">Why there are no points for diamonds now; null if there are.</param>
    private protected sealed record Trade(string Question, int Price, int Points, int Next, TextId? Refusal);
}
