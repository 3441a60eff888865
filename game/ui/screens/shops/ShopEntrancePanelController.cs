namespace Game.UI.Screens.Shops;

/// <summary>A shop's place in the market: its sign, its name, a word about it, and what is cheaper there.</summary>
public sealed class ShopEntrancePanelController : Component
{
    public Button Button = null!;
    public PictureSlot m_iconImage = null!;

    /// <summary>The shop's name.</summary>
    public Text presentFrom = null!;

    /// <summary>What it says about itself.</summary>
    public Text presentName = null!;

    public ShopCampaignInfoMini shopCampaignInfo = null!;
    public Image Cloth = null!;

    /// <summary>Of the awnings, in turn.</summary>
    public List<Color> Colors = [];

    public void UpdatePanel(int index, ShopBanner shop, Action<ShopBanner> enter)
    {
        m_iconImage.Show(PathUtility.GetItemIconPath(shop.pic_id));
        (presentFrom.Value, presentName.Value) = (shop.name, shop.description);
        Cloth.Color = Colors[index % Colors.Count];
        shopCampaignInfo.UpdateWithCampaignData(DatabaseUser.CreateAsMyAccount().GetOrNull<ShopCampaignList>(ShopCampaignList.DataKey)?.FindCampaign(shop.GetKey()));
        Button.SetButtonOnClick(() => enter(shop));
    }
}
