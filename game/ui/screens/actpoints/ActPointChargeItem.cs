/*
 * Fills one row from an offer and hands that offer back to the page's callback when the button is
 * tapped; the row itself doesn't carry it out.
 */
namespace Game.UI.Screens.ActPoints;

/// <summary>A line of the page that brings action points back.</summary>
public sealed class ActPointChargeItem : Component
{
    public CommonIcon Icon = null!;
    public Text TitleText = null!;
    public Text DescText = null!;
    public Text NumText = null!;
    public Button SelectButton = null!;
    public Text SelectButtonText = null!;

    internal void Setup(ActPointOffer offer, Action<ActPointOffer> use)
    {
        Icon.CreateIcon(offer.Item);
        // Emptied after the icon is created, since the number held is written in NumText.
        Icon.CntText.Value = "";
        (TitleText.Value, DescText.Value) = (offer.Item.GetName(), offer.Text);
        NumText.Value = TextManager.GetFormat(TextId.AP_CHARGE_ITEM_NUM_F, offer.Item.ConvertNumToString());
        SelectButtonText.Value = TextManager.Get(offer.Action);
        SelectButton.SetButtonOnClick(() => use(offer));
    }
}
