namespace Game.UI.Screens.Shops;

/// <summary>A strip of banners that goes round: the finger turns it, and its lamps.</summary>
public sealed class BannerController : Component
{
    List<MemberBannerBase> shown = [];
    Action? bought;

    public InfiniteScrollCustom Banners = null!;

    /// <param name="banners">In their order.</param>
    /// <param name="bought">Told when somebody has bought what a banner tells of.</param>
    public void SetupBannerList(List<MemberBannerBase> banners, Action? bought = null)
    {
        (shown, this.bought) = (banners, bought);
        Banners.Count = banners.Count;
        Banners.Reload(keepPosition: true);
    }

    protected override void OnCreated() => Banners.Bind<BannerPanelController>((index, panel) => panel.UpdatePanel(shown[index], bought));
}
