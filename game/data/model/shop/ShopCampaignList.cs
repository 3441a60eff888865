namespace Game.Data.Model;

/// <summary>The sales that run in the shop.</summary>
public sealed class ShopCampaignList : IModel
{
    public const string DataKey = "shop-campaign-list";

    public List<ShopCampaign> list = [];

    public string GetKey() => DataKey;

    public bool IsAvailable() => list.Count > 0;

    public ShopCampaign? FindCampaign(string shopId) => list.Find(campaign => campaign.shopId == shopId);
}

/// <summary>One sale: its picture, what it says, and the shop it leads to.</summary>
public sealed class ShopCampaign : IModel
{
    public const string DataKey = "shop-campaign";

    public string imageId = "";
    public string message = "";
    public string shopId = "";

    /// <summary>The one that the footer announces; those of the list have no place of their own.</summary>
    public string GetKey() => DataKey;
}
