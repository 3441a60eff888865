namespace Game.UI.Screens.Shops;

/// <summary>A small word on a shop's button or poster: what is cheaper just now.</summary>
public sealed class ShopCampaignInfoMini : Component
{
    public PictureSlot Icon = null!;
    public Text Message = null!;

    /// <summary>Without a campaign nothing is seen.</summary>
    public void UpdateWithCampaignData(ShopCampaign? campaign)
    {
        Node.Active = campaign != null;
        Message.Value = campaign?.message ?? "";
        Icon.Show(int.TryParse(campaign?.imageId, out var picture) ? PathUtility.GetItemIconPath(picture) : "");
    }
}
