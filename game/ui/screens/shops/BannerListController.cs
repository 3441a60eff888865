/*
 * Shows banners in a scrolling window and leaves each tap to BannerPanelController. Open stores
 * the list, the look and the callback in fields, and Start relies on them when it binds the rows
 * and fills the list through Refresh. A caller that keeps the window can pass a new list to
 * Refresh later.
 */
namespace Game.UI.Screens.Shops;

/// <summary>All banners below one another, or what the shops recommend.</summary>
public sealed class BannerListController : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/HomeBannerListCanvas";

    List<MemberBannerBase> banners = [];
    bool isRecommended;
    Action? bought;

    public InfiniteScrollCustom infiniteScroll = null!;
    public SceneNode RecommendedPrefab = null!;
    public Button CloseButton = null!;

    public static BannerListController Open(List<MemberBannerBase> banners, bool isRecommended, Action? bought)
    {
        var window = Open<BannerListController>(TemplatePath);
        (window.banners, window.isRecommended, window.bought) = (banners, isRecommended, bought);
        return window;
    }

    public void Refresh(List<MemberBannerBase> changed)
    {
        banners = changed;
        infiniteScroll.Count = banners.Count;
        infiniteScroll.Reload(keepPosition: true);
    }

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        // The other cell is put in before Bind and the first fill, so that the rows are made from
        // it.
        if (isRecommended)
            infiniteScroll.Cell = RecommendedPrefab;
        // Close goes along as `leave`, so this window is gone before a banner opens another page.
        infiniteScroll.Bind<BannerPanelController>((index, panel) => panel.UpdatePanel(banners[index], bought, leave: Close));
        Refresh(banners);
    }
}
