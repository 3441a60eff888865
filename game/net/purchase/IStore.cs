using Receipt = Game.Net.Api.App.Payment.Request.PostParameter;

namespace Game.Net;

/// <summary>
/// Where things are bought for money. What has been paid for is reported until it is finished, in later runs too: so
/// nothing gets lost when the game ends before the server has delivered.
/// </summary>
public interface IStore
{
    /// <summary>Something has been paid for, now or in an earlier run.</summary>
    event Action<Receipt>? Paid;

    /// <summary>Nothing was bought: the product, and why.</summary>
    event Action<string, PurchaseFailureReason>? Failed;

    /// <summary>Offers these products from now on, and reports what has been paid for but not finished.</summary>
    IPending Open(IEnumerable<string> products);

    void Buy(string product);

    /// <summary>The payment has been delivered, and is not reported again.</summary>
    void Finish(string product);
}

/// <summary>Why a store sells nothing, in the numbers that screens have texts for.</summary>
public enum PurchaseFailureReason
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    SignatureInvalid,
    UserCancelled,
    PaymentDeclined,
    DuplicateTransaction,
    Unknown,
}
