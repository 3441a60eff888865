/*
 * Shows the given banners in a scrolling list and hands the panels this window's Close, which they
 * call before a tap leads to another page.
 */
using Game.Data.Model;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

/// <summary>All banners below one another.</summary>
public sealed class BannerListController : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/HomeBannerListCanvas";

    List<MemberBannerBase> banners = [];

    public InfiniteScrollCustom infiniteScroll = null!;
    public Button CloseButton = null!;

    /// <summary>
    /// The banners are set once the window exists, so Start must run after this assignment to see
    /// them.
    /// </summary>
    public static void Open(List<MemberBannerBase> banners) => Open<BannerListController>(TemplatePath).banners = banners;

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        infiniteScroll.Bind<BannerPanelController>((index, panel) => panel.UpdatePanel(banners[index], leave: Close));
        infiniteScroll.Count = banners.Count;
        infiniteScroll.Reload(keepPosition: false);
    }
}
