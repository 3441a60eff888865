/*
 * Rebuilds the row of banners from a list: the old panels are destroyed, each banner gets a panel
 * one page further right, and the view learns how many pages there are.
 */
using Game.Data.Model;

namespace Game.UI;

/// <summary>The banners at home, side by side.</summary>
public sealed class BannerController : Component
{
    const string PanelPath = "UI/Common/Prefabs/BannerPanel";

    static readonly Vector2 PanelSize = new(320, 88);

    public PagedView View = null!;
    public SceneNode Content = null!;

    public void SetupBannerList(List<MemberBannerBase> banners)
    {
        // Copied first, because destroying a child changes the collection being walked.
        foreach (var old in Content.Children.ToArray())
            old.DestroyNow();
        var length = View.Node.AddRect().Width;
        foreach (var (index, banner) in banners.Index())
        {
            var panel = Korvid.Template.Create<BannerPanelController>(PanelPath, Content);
            panel.UpdatePanel(banner);
            // The strip is drawn at twice its place.
            panel.Node.AddRect().Size = PanelSize;
            // With a view 640 wide, the third banner stands at 1280.
            panel.Node.AddRect().Anchored = new Vector2(index * length, 0);
            panel.Transform.LocalScale = new Vector3(2);
        }
        View.SetPages(banners.Count, length);
    }
}
