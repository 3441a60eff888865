/*
 * Lets the player choose pieces on the list and sells them together. StartSale gives the buttons
 * their work, OpenSale begins with a new EquipSale, and Sell asks for confirmation, sends the
 * request and brings storage, list and status panel up to date. A null sale field means that
 * nothing is being sold, which OnChangedLockStatus and the clear button go by.
 */
using Game.Net.Api.Eqj;

namespace Game.UI.Screens.Equipment;

// The sale: taps choose pieces in all categories, and one button sells them.
public sealed partial class EquipBasePage
{
    const string NoticePath = "UI/Equip/Prefabs/Parts/NoticeOfNoSaleTarget";

    EquipSale? sale;

    public Button SaleShiftButton = null!;
    public SceneNode SaleButtonObjs = null!;
    public Button ClearButton = null!;
    public Button SaleButton = null!;

    void StartSale()
    {
        SaleShiftButton.SetButtonOnClick(OpenSale);
        // Without a sale the comparison with null gives false, so the button is off.
        List.Counted.Add(() => ClearButton.Interactable = sale?.Pieces.Count > 0);
        ClearButton.SetButtonOnClick(() =>
        {
            sale!.Clear();
            List.Refill();
        });
        SaleButton.SetButtonOnClick(() => StartRoutine(Sell(sale!)));
    }

    void OpenSale()
    {
        Show(forge: null, new EquipSale(), TextId.EQUIPMENT_HEADER_TITLE_SALE);
        Status.SetData(null);
        List.Open(sale);
    }

    IEnumerator Sell(EquipSale sale)
    {
        if (sale.Pieces.Count == 0)
        {
            OneShotBanner.Create<OneShotBanner>(NoticePath, SaleButtonObjs).Play();
            yield break;
        }
        var question = EquipSaleConfirmationWindow.Open(sale.Pieces, Home.Item.SelectById(ServerConst.ITEM_ID_MANA)!.GetHaveNum());
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Ask<Sell.Response>(answer => Net.Api.Eqj.Sell.Request.Fetch(answer, IdsOf(isSoulEquip: false), IdsOf(isSoulEquip: true)), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        // List.Reload selects from the storages, so they must be read anew first; otherwise sold
        // pieces would come back on the list.
        Home.Equip.Reload();
        Home.SoulEquip.Reload();
        Home.Item.Reload();
        sale.Clear();
        Status.SetData(null);
        List.Reload();
        ShowQuantity();

        List<string> IdsOf(bool isSoulEquip) => [.. sale.Pieces.Where(piece => piece.IsSoulEquip == isSoulEquip).Select(piece => piece.MemberId)];
    }

    /// <summary>What is locked now isn't for sale any more.</summary>
    void OnChangedLockStatus(EquipData piece, bool isLocked)
    {
        if (sale == null)
        {
            List.Refill();
            return;
        }
        sale.Remove(piece);
        Status.SetData(null);
        // Refill would only redraw the rows; Reload asks again which pieces are offered.
        List.Reload();
    }
}
