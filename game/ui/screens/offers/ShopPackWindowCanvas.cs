using Game.Net.Api.App;
using Game.Net.Api.Shopj;

namespace Game.UI.Screens.Offers;

/// <summary>One pack that is bought with money: what it looks like, what is in it, what it costs.</summary>
public sealed class ShopPackWindowCanvas : GameWindow
{
    const string TemplatePath = "UI/Shop/Prefabs/ShopPackWindowCanvas";
    const int GreetingLine = 73;

    MemberBannerShop banner = null!;
    Action? bought;
    bool isFollowed;
    SoundSource? voice;

    public Text TitleText = null!;
    public PictureSlot InfoPic = null!;
    public Text DiamondText = null!;
    public Text RubyText = null!;
    public ShopPanelController Panel = null!;
    public Button DetailButton = null!;
    public Button Cancel_Button = null!;

    static DataStorageWhenChangeScenePrefab Storage => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>What has been taken off the shelf since the game was started can't be bought any more; the title has the news.</summary>
    public static void ShowDialogOfCantBuy()
    {
        TextManager.Instance!.StartRoutine(Tell());

        static IEnumerator Tell()
        {
            yield return MessageDialogCanvas.Tell(TextManager.Get(TextId.SHOP_CANT_BUY_BACK_TITLE), TextManager.Get(TextId.SUCCESSION_GO_TO_TITLE));
            NowLoading.Instance!.LeaveFor(SceneList.TITLE);
        }
    }

    /// <param name="banner">Of the shop that sells the pack.</param>
    /// <param name="bought">Told when the player has bought it.</param>
    /// <param name="isFollowed">Whether what was bought is shown afterwards, so that nobody has to say so.</param>
    public static ShopPackWindowCanvas Open(MemberBannerShop banner, Action? bought = null, bool isFollowed = false)
    {
        var window = Open<ShopPackWindowCanvas>(TemplatePath);
        (window.banner, window.bought, window.isFollowed) = (banner, bought, isFollowed);
        return window;
    }

    protected override void Start()
    {
        InfoPic.Show($"Banner/Textures/info_pic{banner.pic_id:000000}");
        ShowMoney();
        Panel.Node.Active = false;
        DetailButton.Node.Active = banner.param2 != "";
        DetailButton.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TitleText.Value, banner.param2));
        Cancel_Button.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        StartRoutine(Load());
    }

    protected override void OnDestroyed()
    {
        SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);
        base.OnDestroyed();
    }

    IEnumerator Load()
    {
        yield return Connection.Ask<ItemList.Response>(answer => ItemList.Request.Fetch(answer, banner.id), out var asked, PurchaseRefusal.OfServer);
        if (asked.Response?.extra.m_shop_items is not [var pack, ..])
        {
            Close();
            yield break;
        }
        yield return PurchaseManager.Instance!.Setup(isProgressControl: true);
        TitleText.Value = pack.text1;
        Panel.UpdatePanel(pack, Buy);
        Panel.Node.Active = true;
        voice = SoundPlayer.PlayVoice(SorrelVoiceId.SORREL_PHYLON, GreetingLine);
    }

    void Buy(ShopItems pack)
    {
        if (banner.IsOpened())
            PurchaseManager.Instance!.BuyProductID(pack.store_id, OnBought, PurchaseRefusal.Tell);
        else
            ShowDialogOfCantBuy();
    }

    void OnBought(Payment.Response delivered)
    {
        Storage.Follow(delivered);
        ShowMoney();
        Close();
        if (!isFollowed)
            AutoDestroyWindow.Create(TextManager.Get(TextId.SHOP_BUY_SUCCESS));
        bought?.Invoke();
    }

    void ShowMoney() =>
        (DiamondText.Value, RubyText.Value) = (NumberText.Of(Storage.Item.SumChargedMoney()), NumberText.Of(Storage.Item.SumFreeMoney()));
}
