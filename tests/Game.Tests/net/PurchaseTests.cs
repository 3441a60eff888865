/*
 * Buys diamonds through PurchaseManager and checks that each payment is credited exactly once,
 * even if the game ends or the server fails in between. Payments wait in payments.json until they
 * are delivered; an empty list, "[]", means that none is open. Each test opens the shop, buys,
 * steps the game until the news or the empty file appears, and compares the diamonds with the
 * count before. The callbacks write their news to told.
 */
using Game.Net;
using Game.Net.Api.App;
using Game.UI;
using Server.Http;
using Itemj = Game.Net.Api.Itemj;
using Shopj = Game.Net.Api.Shopj;

namespace Tests;

public sealed class PurchaseTests : IDisposable
{
    const int PaidDiamonds = 1301;
    const string Small = "diamonds_60", Large = "diamonds_320";

    readonly TestGame game = new();
    readonly string file;
    readonly List<string> told = [];

    public PurchaseTests()
    {
        file = Path.Combine(game.Stage.Device.DataFolder, "payments.json");
        Assert.True(game.WaitFor<bool>(TemporaryRegistration.Execute));
        // Diamonds reads the client's own tables, so the items must be loaded before a test notes
        // its starting count.
        game.Ask<Itemj.Index.Response>(answer => Itemj.Index.Request.Fetch(answer, -1));
        game.Ask<Shopj.Items.Response>(Shopj.Items.Request.Fetch);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_was_paid_for_is_delivered()
    {
        var before = Diamonds;
        OpenShop();
        Buy(Small);
        Wait(Small);
        Assert.Equal((before + 60, "[]"), (Diamonds, File.ReadAllText(file)));
    }

    [Fact]
    public void The_game_may_be_killed_between_payment_and_delivery_and_after_it()
    {
        var before = Diamonds;
        var store = new LocalStore();       // nobody listens: the game ends with the payment
        store.Open([Small, Large]);
        store.Buy(Small);
        store.Buy(Large);
        // Both payments are in the file now and neither is delivered. The copy lets the test bring
        // back this state later.
        var paid = File.ReadAllBytes(file);

        OpenShop();
        WaitForDelivery();
        Assert.Equal(before + 60 + 320, Diamonds);

        File.WriteAllBytes(file, paid);     // delivered, but the store has not heard of it
        OpenShop();
        WaitForDelivery();
        // Still 380 more and not 760: a payment that is handed in again must not be credited
        // again.
        Assert.Equal(before + 60 + 320, Diamonds);
        Assert.Empty(told);
    }

    [Fact]
    public void A_page_that_has_gone_hears_nothing_of_what_it_ordered()
    {
        var before = Diamonds;
        OpenShop();
        // The payment goes through, but handing it to the server fails, so it stays in the file
        // for the next opening.
        game.Server.Faults.Set(Fault.Status(500), "payment/");
        Buy(Small);
        game.Answer(nameof(TextId.CONNECTION_TROUBLE_TO_TITLE));

        OpenShop();
        WaitForDelivery();
        Assert.Equal(before + 60, Diamonds);
        // The purchase was ordered before the shop was opened anew, so its callbacks must stay
        // silent although the diamonds arrive.
        Assert.Empty(told);
    }

    [Fact]
    public void A_store_that_sells_nothing_says_why()
    {
        Buy(Small);                         // before any shop was open
        OpenShop();
        Buy("castle");
        // Both Open and Buy of this store throw. The manager has to turn that into an ordinary
        // failure, here 7, and must not leave the progress display running.
        Manager.Use(new BrokenStore());
        OpenShop();
        Buy(Small);
        Assert.False(MinimumProgressDisplay.IsRunning);
        Assert.Equal(["diamonds_60 failed 2", "castle failed 2", "diamonds_60 failed 7"], told);
    }

    static PurchaseManager Manager => PurchaseManager.Instance!;

    /// <summary>
    /// A player without a row for this item has none, which counts as 0.
    /// </summary>
    static int Diamonds => DataBaseManagerUtility.GetData<MemberItem>(PaidDiamonds)?.item_num ?? 0;

    void OpenShop()
    {
        var isReady = game.Stage.Run(Manager.Setup(isProgressControl: true));
        game.Stage.StepUntil(() => isReady.IsDone);
    }

    void Buy(string product) => Manager.BuyProductID(product, _ => told.Add(product), response => told.Add($"{product} failed {response.StoreErrorCode}"));

    void Wait(string news) => game.Stage.StepUntil(() => told.Contains(news));

    /// <summary>
    /// The file must exist already, since ReadAllText throws if it does not.
    /// </summary>
    void WaitForDelivery() => game.Stage.StepUntil(() => File.ReadAllText(file) == "[]");

    sealed class BrokenStore : IStore
    {
        /// <summary>
        /// Empty accessors satisfy the interface without a field behind them; this store never
        /// raises the event.
        /// </summary>
        public event Action<Payment.Request.PostParameter>? Paid { add { } remove { } }

        public event Action<string, PurchaseFailureReason>? Failed { add { } remove { } }

        public Engine.IPending Open(IEnumerable<string> products) => throw new NotSupportedException();

        public void Buy(string product) => throw new IOException("the store is closed");

        public void Finish(string product) => throw new NotSupportedException();
    }
}
