using Game.Net.Api.Shopj;
using Game.UI.Screens.Lottery.Show;
using Game.UI.Screens.Offers;

namespace Game.UI.Screens.Shops;

/// <summary>One shop over the whole page: who keeps it, what the player can pay with, and all that is sold.</summary>
public sealed class ShopListController : GameWindow
{
    const string TemplatePath = "UI/Shop/Prefabs/ShopListCanvas";
    const float RowHeight = 96, Frame = 32;

    /// <summary>What the guide says when the player comes in, when money was spent, and when something was traded.</summary>
    static readonly Dictionary<ShopBanner.Type, (int Greeting, int Sale, int Trade)> Lines = new()
    {
        [ShopBanner.Type.DIA] = (SorrelVoiceId.IN_DIA_SALE, SorrelVoiceId.DIA_SALE_COMPLETE, 0),
        [ShopBanner.Type.COIN] = (SorrelVoiceId.IN_COIN_SALE, 0, 0),
        [ShopBanner.Type.MANA] = (SorrelVoiceId.IN_MANA_SALE, 0, 0),
        [ShopBanner.Type.GRID_RUNE] = (SorrelVoiceId.IN_GRID_RUNE, 0, SorrelVoiceId.GRID_RUNE_COMPLETE),
        [ShopBanner.Type.MEDAL_TRADE] = (SorrelVoiceId.IN_MEDAL_EXCHANGE, 0, SorrelVoiceId.MEDAL_EXCHANGE_COMPLETE),
    };

    /// <summary>How a shop says that it is done, by the words in its name; the first that fits.</summary>
    static readonly (string[] Words, TextId Text)[] Thanks =
    [
        (["交換"], TextId.SHOP_EXCHANGE_SUCCESS),
        (["強化", "方陣符文"], TextId.SHOP_BUY_GEO_SUCCESS),
        (["強化", "Black"], TextId.SHOP_BUY_FLAG_SUCCESS),
        (["強化", "物品清單"], TextId.SHOP_BUY_MONOLITH_SUCCESS),
        ([], TextId.SHOP_BUY_SUCCESS),
    ];

    readonly GuideVoice guide = new();
    readonly List<ShopOtherItem> moneys = [];
    readonly ServerDay day = new();
    ShopBanner shop = null!;
    Action? bought;
    List<ShopItems> products = [];
    Routine? work;
    float room;

    public Text Title = null!;
    public Text DescriptionText = null!;
    public Button CloseButton = null!;
    public SceneNode MileageText = null!;
    public SceneNode FromToObj = null!;
    public Text FromToText = null!;

    /// <summary>Where what the player can pay with stands.</summary>
    public SceneNode OtherItemPos = null!;

    public SceneNode ShopOtherItemPrefab = null!;

    /// <summary>Ends below its last product.</summary>
    public SceneNode Panel = null!;

    public InfiniteScrollCustom infiniteScroll = null!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    (int Greeting, int Sale, int Trade) Voice => Lines.GetValueOrDefault((ShopBanner.Type)shop.id);

    /// <param name="bought">Told whenever the player has bought something.</param>
    public static ShopListController Open(ShopBanner shop, Action? bought = null)
    {
        var window = Open<ShopListController>(TemplatePath);
        (window.shop, window.bought) = (shop, bought);
        return window;
    }

    /// <summary>Opens a shop by its number. One that has closed says so, and there is no window.</summary>
    public static ShopListController? Open(int id, Action? bought = null)
    {
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<ShopBanner>(id) is { } shop && shop.CheckFromTo(ServerSyncTime.Instance!.DateTimeNow))
            return Open(shop, bought);
        MessageDialogCanvas.Tell(TextId.QUEST_EVENT_REMINDER_FINISH);
        return null;
    }

    protected override void Start()
    {
        (Title.Value, DescriptionText.Value) = (shop.name, shop.description);
        CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        var ids = shop.GetItemIdList();
        MileageText.Active = ids.Contains($"{ServerConst.ITEM_ID_MILEAGE}");
        moneys.AddRange(ids.Select(_ => Live.Instantiate(ShopOtherItemPrefab, OtherItemPos)!.GetComponent<ShopOtherItem>()!));
        infiniteScroll.Bind<ShopPanelController>((index, row) => row.UpdatePanel(products[index], product => work = StartRoutine(Buy(product))));
        room = Panel.AddRect().Height;
        Panel.Active = false;
        ShowMoneys();
        ShowPeriod("");
        work = StartRoutine(Enter());
    }

    /// <summary>Limits begin anew with the day, also while the player looks at them.</summary>
    protected override void FrameStep()
    {
        if (day.IsOver && work is { IsDone: true })
            work = StartRoutine(Load());
    }

    protected override void OnDestroyed()
    {
        guide.Stop();
        base.OnDestroyed();
    }

    IEnumerator Enter()
    {
        yield return Load();
        guide.Say(Voice.Greeting);
    }

    /// <summary>What is sold, and how often it can still be bought.</summary>
    IEnumerator Load()
    {
        yield return Connection.Ask<ItemList.Response>(answer => ItemList.Request.Fetch(answer, shop.id), out var asked, PurchaseRefusal.OfServer);
        day.Begin();
        if (!asked.HasSucceeded)
            yield break;
        products = asked.Response!.extra.m_shop_items;
        ShowPeriod(asked.Response.extra.campaign_limit);
        ShowProducts();
        if (products.Exists(product => product.store_id != ""))
            yield return PurchaseManager.Instance!.Setup(isProgressControl: true);
        else if (!shop.CheckFromTo(ServerSyncTime.Instance!.DateTimeNow))
            Close();
    }

    IEnumerator Buy(ShopItems product)
    {
        if (product.m_item_id_money == ShopItems.CONST_ITEM_ID_MONEY)
        {
            PurchaseManager.Instance!.BuyProductID(product.store_id, paid => work = StartRoutine(End(paid, TextId.SHOP_BUY_SUCCESS, Voice.Sale)), PurchaseRefusal.Tell);
            yield break;
        }
        var question = shop.IsMulti ? (PurchaseQuestion)ExchangeWindow.Open(product) : ShopMessageDialogCanvas.Open(product);
        yield return question;
        if (question.Wanted == 0)
            yield break;
        yield return Connection.Ask<Exchange.Response>(answer => Exchange.Request.Fetch(answer, product.id, question.Wanted), out var traded, PurchaseRefusal.OfServer);
        if (traded.HasSucceeded)
            yield return End(traded.Response!, Thanks.First(thanks => thanks.Words.All(shop.name.Contains)).Text, Voice.Trade);
        else
            yield return Load();
    }

    /// <summary>It belongs to the player: it is shown, and all counts follow.</summary>
    IEnumerator End(ApiResponse answer, TextId thanks, int line)
    {
        Storage.Follow(answer);
        ShowMoneys();
        bought?.Invoke();
        guide.Say(line);
        yield return Present(answer) ?? MessageDialogCanvas.Tell(thanks);
        yield return Load();
    }

    /// <summary>A piece of equipment is looked at before anything else.</summary>
    static IPending? Present(ApiResponse answer) =>
        answer.Get(ApiResponse.Equips).FirstOrDefault() is { } piece && Storage.Equip.SelectById(piece.id) is { } own ? ItemGachaProductionManager.CreateForEquip(own) : null;

    void ShowMoneys()
    {
        foreach (var (money, id) in moneys.Zip(shop.GetItemIdList()))
            money.UpdateOtherItem(Storage.Item.SelectById(id));
    }

    /// <summary>How long it is open, or when its limits begin anew.</summary>
    void ShowPeriod(string limits)
    {
        FromToText.Value = limits != "" || shop.CheckPermanent() ? limits : TimeWords.Event.Write(shop.RemainDateFromNow());
        FromToObj.Active = FromToText.Value != "";
    }

    void ShowProducts()
    {
        var rect = Panel.AddRect();
        rect.OffsetMin += new Vector2(0, rect.Height - Math.Min(room, products.Count * RowHeight + Frame));
        Panel.Active = true;
        infiniteScroll.Count = products.Count;
        infiniteScroll.Reload(keepPosition: true);
    }
}
