using Game.Data.DataGroup;
using Game.UI.Extensions;

namespace Game.UI;

/// <summary>Everything that brings action points back, and what lets units learn faster for a while.</summary>
public sealed class ActPointChargePage : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/ActPointChargeCanvas";
    const int DescriptionSize = 28;

    readonly GuideVoice guide = new();
    List<ActPointOffer> offers = [];

    public Button CloseButton = null!;
    public Text NowAP = null!;
    public InfiniteScrollCustom Scroll = null!;

    static ItemDataStorage Items => DataStorageWhenChangeScenePrefab.Instance!.Item;

    public static ActPointChargePage Open(SceneNode? parent = null) => Open<ActPointChargePage>(TemplatePath, parent);

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        Scroll.Bind<ActPointChargeItem>((index, row) => row.Setup(offers[index], offer => StartRoutine(offer.Use())));
        Reload();
    }

    protected override void OnDestroyed()
    {
        guide.Stop();
        base.OnDestroyed();
    }

    void Reload()
    {
        offers = [.. Sweets(), Diamonds(), .. Boosts()];
        Scroll.Count = offers.Count;
        Scroll.Reload(keepPosition: true);
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        NowAP.Value = TextManager.GetFormat(TextId.SLASH1, me.ActNow, me.ActMax);
    }

    IEnumerable<ActPointOffer> Sweets() => Held(ServerConst.ITEM_TYPE_ACTION_POINT).Select(item => new ActPointOffer(
        item, TextManager.GetFormat(TextId.AP_CHARGE_ITEM_DESC_F, item.GetValue()), TextId.ITEMLIST_PANEL_USE,
        () => ActPointCharge.UseItem(item, () => Thank(SorrelVoiceId.AP_RECOVERY))));

    ActPointOffer Diamonds()
    {
        var diamonds = Items.SelectSumMoneyData()!;
        var text = TextManager.GetFormat(TextId.AP_CHARGE_ITEM_DESC_F, ActPointCharge.PointsForMoney);
        return diamonds.GetHaveNum() > 0
            ? new ActPointOffer(diamonds, text, TextId.ITEMLIST_PANEL_USE, UseMoney)
            : new ActPointOffer(diamonds, text, TextId.PURCHASE, GoShopping);
    }

    IEnumerable<ActPointOffer> Boosts() => Held((int)ItemData.ItemType.ExpBoostTime).Concat(Held((int)ItemData.ItemType.EvoExpBoostTie)).Select(item => new ActPointOffer(
        item, TextManager.ChangeFontSizeText(DescriptionSize, item.mItem.description), TextId.ITEMLIST_PANEL_USE,
        () => ActPointCharge.UseBoost(item, () => Thank(SorrelVoiceId.EXP_BOOST))));

    IEnumerator UseMoney()
    {
        var question = ActPointChargeConfirmationByMoney.Open();
        yield return question;
        if (question.WantsToBuy)
            yield return GoShopping();
        else if (question.IsAccepted)
            yield return ActPointCharge.UseMoney(() => Thank(SorrelVoiceId.AP_RECOVERY));
    }

    IEnumerator GoShopping()
    {
        Close();
        ChangeScenePrefabController.Instance!.ChangeScene(ChangeScenePrefabController.ScenePrefab.Shop);
        yield break;
    }

    void Thank(int line)
    {
        Reload();
        guide.Say(line);
    }

    static IEnumerable<ItemData> Held(int type) => Items.SelectByType(type).Values.Where(item => item.GetHaveNum() > 0);
}
