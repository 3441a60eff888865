namespace Game.UI.Screens.Shops;

/// <summary>The market: what is offered just now, and below it every shop that is open.</summary>
public sealed class ShopEntranceListController : BasePagePrefab
{
    List<ShopBanner> shops = [];
    ShopListController? open;
    bool hasBought;

    public InfiniteScrollCustom infiniteScroll = null!;
    public BannerController m_bannerController = null!;

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    protected override IEnumerator? StartScene()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.TENKU);
        yield return Renew();
        Reload(keepPosition: false);
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start() => infiniteScroll.Bind<ShopEntrancePanelController>((index, stall) =>
        stall.UpdatePanel(index, shops[index], shop => StartRoutine(Enter(shop))));

    /// <summary>A shop may close while the player is in it.</summary>
    IEnumerator Enter(ShopBanner shop)
    {
        if (open != null && open.IsOpen)
            yield break;
        yield return open = ShopListController.Open(shop, () => hasBought = true);
        yield return Renew();
        Reload(keepPosition: true);
    }

    /// <summary>What was announced may be sold out now, and a shop that has closed may be open again with new goods.</summary>
    IEnumerator Renew()
    {
        var time = ServerSyncTime.Instance!;
        if (hasBought || time.HasSlept || Mine.GetAll<ShopBanner>().Values.Any(shop => !shop.CheckFromTo(time.DateTimeNow)))
            yield return Connection.Wait<Net.Api.Shopj.Index.Response>(Net.Api.Shopj.Index.Request.Fetch, out _);
        hasBought = false;
        ShowBanners();
    }

    void ShowBanners() => m_bannerController.SetupBannerList(
        [.. Mine.GetAll<MemberBannerShop>().Values.Where(banner => banner.IsOpened()).OrderBy(banner => banner.priority)], () =>
        {
            hasBought = true;
            StartRoutine(Renew());
        });

    void Reload(bool keepPosition)
    {
        var now = ServerSyncTime.Instance!.DateTimeNow;
        shops = [.. Mine.GetAll<ShopBanner>().Values.Where(shop => shop.CheckFromTo(now)).OrderBy(shop => shop.sort)];
        infiniteScroll.Count = shops.Count;
        infiniteScroll.Reload(keepPosition);
    }
}
