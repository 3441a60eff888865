/*
 * Builds the list of offers for its base page: items for points, then diamonds, then boosts. Each
 * offer carries a function that starts the matching routine in ActPointCharge. When that has
 * worked, it calls Thank, which reloads the page and lets the guide speak.
 */
namespace Game.UI.Screens.ActPoints;

/// <summary>Everything that brings action points back, and what lets units learn faster for a while.</summary>
public sealed class ActPointChargePage : ChargePage
{
    const string TemplatePath = "UI/Common/Prefabs/ActPointChargeCanvas";
    const int DescriptionSize = 28;

    readonly GuideVoice guide = new();

    public Text NowAP = null!;

    public static ActPointChargePage Open() => Open<ActPointChargePage>(TemplatePath);

    protected override void OnDestroyed()
    {
        // The guide's voice mustn't outlast the page.
        guide.Stop();
        base.OnDestroyed();
    }

    /// <summary>
    /// The diamonds are listed whatever the player holds; the other rows depend on Held.
    /// </summary>
    private protected override IEnumerable<ActPointOffer> ListOffers() => [.. Sweets(), Diamonds(), .. Boosts()];

    protected override void ShowPoints(MemberData me)
    {
        // Brings the points up to date before they are written.
        me.ReloadActNow();
        NowAP.Value = TextManager.GetFormat(TextId.SLASH1, me.ActNow, me.ActMax);
    }

    IEnumerable<ActPointOffer> Sweets() => Held(ServerConst.ITEM_TYPE_ACTION_POINT).Select(item => new ActPointOffer(
        item, TextManager.GetFormat(TextId.AP_CHARGE_ITEM_DESC_F, item.GetValue()), TextId.ITEMLIST_PANEL_USE,
        () => ActPointCharge.UseItem(item, () => Thank(SorrelVoiceId.AP_RECOVERY))));

    ActPointOffer Diamonds() => OfferDiamonds(
        TextManager.GetFormat(TextId.AP_CHARGE_ITEM_DESC_F, ActPointCharge.PointsForMoney),
        ActPointChargeConfirmationByMoney.Open,
        () => ActPointCharge.UseMoney(() => Thank(SorrelVoiceId.AP_RECOVERY)));

    /// <summary>
    /// Both kinds of boost share the row's form and the thanks; UseBoost tells them apart by the
    /// item's type.
    /// </summary>
    IEnumerable<ActPointOffer> Boosts() => Held((int)ItemData.ItemType.ExpBoostTime).Concat(Held((int)ItemData.ItemType.EvoExpBoostTie)).Select(item => new ActPointOffer(
        item, TextManager.ChangeFontSizeText(DescriptionSize, item.mItem.description), TextId.ITEMLIST_PANEL_USE,
        () => ActPointCharge.UseBoost(item, () => Thank(SorrelVoiceId.EXP_BOOST))));

    /// <summary>
    /// Runs before the closing message of UseItem and UseBoost.
    /// </summary>
    void Thank(int line)
    {
        Reload();
        guide.Say(line);
    }

    /// <summary>
    /// An item that has run out gets no row the next time the offers are listed.
    /// </summary>
    static IEnumerable<ItemData> Held(int type) => Items.SelectByType(type).Values.Where(item => item.GetHaveNum() > 0);
}
