/*
 * Fills a scroll list with the offers that a subclass supplies and runs the chosen one as a
 * routine. Start binds the rows and calls Reload, which asks ListOffers afresh, redraws the list
 * and has the subclass show the points. OfferDiamonds builds an offer for subclasses that asks the
 * player before it pays.
 */
namespace Game.UI.Screens.ActPoints;

/// <summary>Base of the windows with everything that brings points back.</summary>
public abstract class ChargePage : GameWindow
{
    List<ActPointOffer> offers = [];

    public Button CloseButton = null!;
    public InfiniteScrollCustom Scroll = null!;

    protected static ItemDataStorage Items => DataStorageWhenChangeScenePrefab.Instance!.Item;

    private protected abstract IEnumerable<ActPointOffer> ListOffers();

    protected abstract void ShowPoints(MemberData me);

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        // Looks into the field when a row is set up, so Reload can put a new list there without
        // binding again.
        Scroll.Bind<ActPointChargeItem>((index, row) => row.Setup(offers[index], offer => StartRoutine(offer.Use())));
        Reload();
    }

    protected void Reload()
    {
        // Has to come before the scroll is counted and reloaded, since its rows index into this
        // list.
        offers = [.. ListOffers()];
        Scroll.Count = offers.Count;
        Scroll.Reload(keepPosition: true);
        ShowPoints(MemberData.CreateMine());
    }

    /// <summary>Diamonds; who has none at all is led to the shop.</summary>
    /// <param name="ask">Opens the question whether they are to be spent.</param>
    private protected ActPointOffer OfferDiamonds(string text, Func<ChargeConfirmationByMoney> ask, Func<IEnumerator> pay)
    {
        var diamonds = Items.SelectSumMoneyData()!;
        return diamonds.GetHaveNum() > 0
            ? new ActPointOffer(diamonds, text, TextId.ITEMLIST_PANEL_USE, Use)
            : new ActPointOffer(diamonds, text, TextId.PURCHASE, GoShopping);

        // Goes on once the question is closed and then reads its flags. Cancelling leaves both
        // false, so nothing is paid.
        IEnumerator Use()
        {
            var question = ask();
            yield return question;
            if (question.WantsToBuy)
                yield return GoShopping();
            else if (question.IsAccepted)
                yield return pay();
        }
    }

    IEnumerator GoShopping()
    {
        Close();
        ChangeScenePrefabController.Instance!.ChangeScene(ChangeScenePrefabController.ScenePrefab.Shop);
        yield break;
    }
}
