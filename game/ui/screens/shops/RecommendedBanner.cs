namespace Game.UI.Screens.Shops;

/// <summary>A banner of the shops, with how long or how often it can still be had.</summary>
public sealed class RecommendedBanner : BannerPanelController
{
    public SceneNode TextFrame = null!;
    public Text InfoText = null!;

    /// <summary>Lies over what is sold out, and takes its taps.</summary>
    public SceneNode SoldOut = null!;

    public override void UpdatePanel(MemberBannerBase banner, Action? bought = null, Action? leave = null)
    {
        base.UpdatePanel(banner, bought, leave);
        InfoText.Value = banner.limit_txt;
        TextFrame.Active = banner.limit_txt != "";
        SoldOut.Active = banner.limit_cnt == 0;
    }
}
