/*
 * Puts a planned sale before the player and records the answer. Open fills a new window from the
 * chosen pieces and the mana at hand, then returns it; the caller yields on it and reads
 * IsAccepted afterwards. Nothing is sold here: EquipSaleHandler sends the request once the answer
 * is yes.
 */
namespace Game.UI.Screens.Equipment;

/// <summary>Asks before equipment is sold: how many pieces, what they bring, and whether something dear is among them.</summary>
public sealed class EquipSaleConfirmationWindow : GameWindow
{
    const string TemplatePath = "UI/Equip/Prefabs/EquipSaleConfirmationWindow";
    const int DearRarity = 7;

    public Text SelectSumTxt = null!;
    public Text SaleTitleTxt = null!;
    public Text ManaQuantity = null!;
    public Text WarningMessage = null!;
    public Button OkButton = null!;
    public Button CancelButton = null!;

    public bool IsAccepted { get; private set; }

    /// <param name="mana">How much there is before the sale.</param>
    public static EquipSaleConfirmationWindow Open(IReadOnlyCollection<EquipData> pieces, int mana)
    {
        var window = Open<EquipSaleConfirmationWindow>(TemplatePath);
        var gain = pieces.Sum(piece => piece.parameter.SalePrice);
        window.SelectSumTxt.Value = TextManager.GetFormat(TextId.EQUIPMENT_SALE_CONF_SELECT_CNT_TEXT, pieces.Count);
        window.SaleTitleTxt.Value = TextManager.GetFormat(TextId.EQUIPMENT_SALE_CONF_SUM_TEXT, gain);
        // Writes the mana before and after: with 500 at hand and two pieces that bring 30 and 20,
        // the pair is 500 and 550.
        window.ManaQuantity.Value = CountChange.WriteBoth(mana, mana + gain);
        window.WarningMessage.Value = string.Join("\n", Warnings(pieces));
        window.WarningMessage.Node.Active = window.WarningMessage.Value != "";
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CancelButton.SetButtonOnClick(Close);
        OkButton.SetButtonOnClick(() =>
        {
            // Set before Close, so that it already holds when the caller goes on; the cancel
            // button only closes and leaves it false.
            IsAccepted = true;
            Close();
        });
    }

    static IEnumerable<string> Warnings(IReadOnlyCollection<EquipData> pieces)
    {
        // As long as nothing is that rare, the rarest that there is are dear.
        var rarity = Math.Min(DearRarity, Equip.HighestRarity);
        // If the highest rarity is 5, the limit is 5 rather than 7; if it is 9, the limit stays 7.
        // A rare soul piece counts in both warnings.
        if (pieces.Count(piece => piece.Rare >= rarity) is > 0 and var dear)
            yield return TextManager.GetFormat(TextId.EQUIPMENT_SALE_CONF_WARNING_TEXT, dear, rarity);
        if (pieces.Count(piece => piece.IsSoulEquip) is > 0 and var souls)
            yield return TextManager.GetFormat(TextId.EQUIPMENT_SALE_CONF_SOUL_EQUIP_WARNING_TEXT, souls);
    }
}
