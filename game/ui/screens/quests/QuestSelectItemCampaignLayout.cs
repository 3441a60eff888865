namespace Game.UI.Screens.Quests;

/// <summary>What a stage costs. While a campaign lowers it, the usual cost is struck out.</summary>
public sealed class QuestSelectItemCampaignLayout : Component
{
    public Text ApValue = null!;
    public Image ApDenyLine = null!;

    /// <summary>Holds the lowered cost, and what leads to it.</summary>
    public SceneNode Campaign = null!;

    public Text ApCampaignValue = null!;

    public void Show(int ap, int campaignAp, bool isCampaign)
    {
        (ApValue.Value, ApCampaignValue.Value) = (NumberText.Of(ap), NumberText.Of(campaignAp));
        (ApDenyLine.Enabled, Campaign.Active) = (isCampaign, isCampaign);
    }
}
