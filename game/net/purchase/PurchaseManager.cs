using Game.Net.Api.App;
using Receipt = Game.Net.Api.App.Payment.Request.PostParameter;

namespace Game.Net;

/// <summary>
/// Has the server deliver what was paid for in the store, and tells the store when that is done. Until then the store
/// reports the payment again with every set-up.
/// </summary>
public sealed class PurchaseManager : SingletonBehaviour<PurchaseManager>
{
    IStore? store;
    Order? order;
    bool isProgressControl = true;

    /// <summary>Names the store; without a word it is the local one.</summary>
    public void Use(IStore chosen)
    {
        store = chosen;
        store.Paid += Deliver;
        store.Failed += OnPurchaseFailed;
    }

    /// <summary>Registers what the player's shops sell for money. Shops run this before they offer any of it.</summary>
    public IEnumerator Setup(bool isProgressControl)
    {
        this.isProgressControl = isProgressControl;
        // A page that still waited has gone: what it ordered is delivered in silence.
        order = null;
        if (isProgressControl)
            MinimumProgressDisplay.Show();
        try
        {
            if (store is null)
                Use(new LocalStore());
            var products = DataBaseManagerUtility.GetDBUser().GetAll<ShopItems>().Values.Select(product => product.store_id).Where(id => id != "");
            yield return store!.Open(products);
        }
        finally
        {
            HideProgress();
        }
    }

    /// <summary>Buys a product by the store's name for it. One purchase at a time: another one takes its place.</summary>
    public void BuyProductID(string productId, Action<Payment.Response>? onSucceeded, Action<Payment.Response>? onFailed)
    {
        if (isProgressControl)
            MinimumProgressDisplay.ShowAsConnection();
        order = new Order(productId, onSucceeded, onFailed);
        try
        {
            if (store is null)
                OnPurchaseFailed(productId, PurchaseFailureReason.ProductUnavailable);
            else
                store.Buy(productId);
        }
        catch (Exception error)
        {
            Log.Error($"The store can't sell {productId}: {error}");
            OnPurchaseFailed(productId, PurchaseFailureReason.Unknown);
        }
    }

    void Deliver(Receipt payment) => Payment.Request.Fetch(ResponseHandling<Payment.Response>.Create(
        response =>
        {
            Finish(payment.product_id);
            End(payment.product_id)?.OnSucceeded?.Invoke(response);
        },
        response =>
        {
            // The server has delivered this payment already.
            if (response.error_cd == ErrorCode.ERROR_CD_PAYMENT_DATA_CONFRICT)
                Finish(payment.product_id);
            End(payment.product_id)?.OnFailed?.Invoke(response);
        }), payment);

    void OnPurchaseFailed(string productId, PurchaseFailureReason reason)
    {
        if (reason == PurchaseFailureReason.DuplicateTransaction)
            Finish(productId);
        End(productId)?.OnFailed?.Invoke(new Payment.Response { StoreErrorCode = (int)reason });
    }

    /// <summary>Should the store fail now, it only reports the payment once more another time.</summary>
    void Finish(string productId) => Guard.Run(this, () => store!.Finish(productId));

    /// <summary>The player's own order, if this was it; other payments are delivered in silence.</summary>
    Order? End(string productId)
    {
        if (order is not { } ended || ended.ProductId != productId)
            return null;
        order = null;
        HideProgress();
        return ended;
    }

    void HideProgress()
    {
        if (isProgressControl)
            MinimumProgressDisplay.Hide();
    }

    sealed record Order(string ProductId, Action<Payment.Response>? OnSucceeded, Action<Payment.Response>? OnFailed);
}
