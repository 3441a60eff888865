/*
 * Turns a refused purchase into a dialog, by looking up the code of the store or of the server in
 * one of two tables.
 */
using Game.Net.Api.App;

namespace Game.UI.Screens.Offers;

/// <summary>Tells the player why something could not be bought.</summary>
public static class PurchaseRefusal
{
    public static readonly Dictionary<int, TextId> OfServer = new()
    {
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.SHOP_BUY_ERROR_NOT_ENOUGH_ITEM,
        [ErrorCode.ERROR_CD_EXCHANGE_LIMIT] = TextId.SHOP_BUY_ERROR_EXCHANGE_LIMIT,
        [ErrorCode.ERROR_CD_PAYMENT_DATA_CONFRICT] = TextId.SHOP_BUY_ERROR_PAYMENT_DATA_CONFRICT,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.SHOP_BUY_ERROR_PARAMS_INVALID,
    };

    /// <summary>
    /// Several reasons may share one text. A reason without an entry brings no dialog, which is how
    /// a purchase that the player cancelled stays silent; adding an entry for it would end that.
    /// </summary>
    static readonly Dictionary<PurchaseFailureReason, TextId> OfStore = new()
    {
        [PurchaseFailureReason.PurchasingUnavailable] = TextId.PURCHASE_ERROR_PURCHASING_UNAVAILABLE,
        [PurchaseFailureReason.ExistingPurchasePending] = TextId.PURCHASE_ERROR_EXISTING_PURCHASE_PENDING,
        [PurchaseFailureReason.ProductUnavailable] = TextId.PURCHASE_ERROR_UNKNOWN,
        [PurchaseFailureReason.SignatureInvalid] = TextId.PURCHASE_ERROR_UNKNOWN,
        [PurchaseFailureReason.PaymentDeclined] = TextId.PURCHASE_ERROR_UNKNOWN,
        [PurchaseFailureReason.DuplicateTransaction] = TextId.PURCHASE_ERROR_DUPLICATE_TRANSACTION,
        [PurchaseFailureReason.Unknown] = TextId.PURCHASE_ERROR_PROCESS_CANCEL,
    };

    /// <summary>Whoever has changed their mind isn't told so.</summary>
    public static void Tell(Payment.Response refused)
    {
        // A store code decides alone: if it is there but has no entry, the server's table isn't
        // tried. Only without one does error_cd count, and an unlisted error_cd is passed over
        // silently too.
        if (refused.StoreErrorCode is { } reason ? OfStore.TryGetValue((PurchaseFailureReason)reason, out var text) : OfServer.TryGetValue(refused.error_cd, out text))
            MessageDialogCanvas.Tell(text);
    }
}
