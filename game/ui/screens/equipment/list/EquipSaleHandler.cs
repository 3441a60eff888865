/*
 * Runs a sale from the first choice to the server's answer. Open makes a new EquipSale and shares
 * it with the list, and the buttons work on that same object. Confirm asks the player, sends the
 * ids and, on success only, reloads the stored data, empties the choice and invokes Sold. A
 * refusal or a failed request leaves the choice as it was.
 */
using Game.Net.Api.Eqj;

namespace Game.UI.Screens.Equipment;

/// <summary>The sale: taps choose pieces in all categories, and one button sells them. It lasts as long as its buttons are there.</summary>
public sealed class EquipSaleHandler : Component
{
    const string NoticePath = "UI/Equip/Prefabs/Parts/NoticeOfNoSaleTarget";

    EquipSale sale = new();

    public EquipListPage List = null!;
    public EquipStatus Status = null!;
    public Button ClearButton = null!, SaleButton = null!;

    public bool IsOpen => Node.Active;

    public Signal Sold { get; } = new();

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>Begins with nothing chosen.</summary>
    public void Open()
    {
        // A new object also forgets the scroll positions, which Clear would keep.
        sale = new();
        Status.SetData(null);
        List.Open(sale);
    }

    /// <summary>What is locked now isn't for sale any more.</summary>
    public void Remove(EquipData piece)
    {
        sale.Remove(piece);
        Status.SetData(null);
        List.Reload();
    }

    protected override void OnCreated()
    {
        // Reads the field whenever the list has counted, so it follows the sale that Open put in
        // last.
        List.Counted.Add(() => ClearButton.Interactable = sale.Pieces.Count > 0);
        ClearButton.SetButtonOnClick(() =>
        {
            sale.Clear();
            List.Refill();
        });
        SaleButton.SetButtonOnClick(() => StartRoutine(Confirm()));
    }

    IEnumerator Confirm()
    {
        if (sale.Pieces.Count == 0)
        {
            OneShotBanner.Create<OneShotBanner>(NoticePath, Node).Play();
            yield break;
        }
        var question = EquipSaleConfirmationWindow.Open(sale.Pieces, Home.Item.SelectById(ServerConst.ITEM_ID_MANA)!.GetHaveNum());
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // Soul pieces travel in a list of their own: of three chosen pieces with one soul piece
        // among them, two ids go into the first list and one into the second.
        yield return Connection.Ask<Sell.Response>(answer => Sell.Request.Fetch(answer, IdsOf(isSoulEquip: false), IdsOf(isSoulEquip: true)), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        // The stored data and the choice are brought up to date before the list reloads, so that
        // no sold piece is still marked as chosen.
        Home.Equip.Reload();
        Home.SoulEquip.Reload();
        Home.Item.Reload();
        sale.Clear();
        Status.SetData(null);
        List.Reload();
        Sold.Invoke();

        List<string> IdsOf(bool isSoulEquip) => [.. sale.Pieces.Where(piece => piece.IsSoulEquip == isSoulEquip).Select(piece => piece.MemberId)];
    }
}
