/*
 * Accepts orders without payment and keeps the unfinished ones in a JSON file. Open has to come
 * first, as it fills the offered products that Buy checks and loads the stored payments. Paid is
 * raised for a new order, and again by Open until Finish removes the payment.
 */
using System.Text.Json;
using Receipt = Game.Net.Api.App.Payment.Request.PostParameter;

namespace Game.Net;

/// <summary>
/// The store of a game that costs nothing: it takes every order and no money. Payments that are not finished lie in the
/// data folder.
/// </summary>
public sealed class LocalStore : IStore
{
    readonly string path = Path.Combine(Live.Device.DataFolder, "payments.json");
    readonly HashSet<string> offered = [];
    List<Receipt> payments = [];

    public event Action<Receipt>? Paid;

    public event Action<string, PurchaseFailureReason>? Failed;

    public IPending Open(IEnumerable<string> products)
    {
        offered.UnionWith(products);
        payments = Read();
        // Loops over a copy, because a Paid handler may call Finish, which changes the list.
        foreach (var payment in payments.ToArray())
            Paid?.Invoke(payment);
        return Pending<bool>.Of(true);
    }

    public void Buy(string product)
    {
        if (!offered.Contains(product))
            Failed?.Invoke(product, PurchaseFailureReason.ProductUnavailable);
        else if (payments.Exists(payment => payment.product_id == product))
            Failed?.Invoke(product, PurchaseFailureReason.ExistingPurchasePending);
        else
            Pay(product);
    }

    public void Finish(string product)
    {
        payments.RemoveAll(payment => payment.product_id == product);
        Save();
    }

    void Pay(string product)
    {
        var payment = new Receipt { product_id = product, product_name = product, transaction_id = Guid.NewGuid().ToString(), receipt = "paid" };
        payments.Add(payment);
        // Saved before Paid is raised, so a game that ends during delivery finds the payment at
        // the next Open.
        Save();
        Paid?.Invoke(payment);
    }

    void Save() => WholeFile.Write(path, file => file.Write(RecordJson.WriteUtf8(payments)));

    /// <summary>
    /// A missing file means no payments; damaged JSON also gives an empty list, which the next Save
    /// writes over it.
    /// </summary>
    List<Receipt> Read()
    {
        try
        {
            return File.Exists(path) ? RecordJson.Read<List<Receipt>>(File.ReadAllBytes(path)) : [];
        }
        catch (JsonException damage)
        {
            Log.Error($"{path} can't be read, and is begun anew: {damage.Message}");
            return [];
        }
    }
}
