namespace Game.Data.Model;

/// <summary>What the client knows of the player's way through a stage, of the story or of an event.</summary>
public abstract class StageState
{
    bool selectable;
    bool apCampaignStatus;
    int campaignAp = -1;

    protected bool Cleared { get; set; }

    public bool CanSelect() => selectable;

    public void SetSelectable(bool value) => selectable = value;

    public bool IsCleared() => Cleared;

    public void SetCleared(bool value) => Cleared = value;

    public bool IsNew() => selectable && !Cleared;

    /// <summary>What the stage costs without a campaign.</summary>
    public abstract int GetOriginAp();

    public int GetUseAp() => apCampaignStatus ? campaignAp : GetOriginAp();

    public bool IsOpenedApCampaign() => apCampaignStatus;

    public void SetApCampaignStatus(bool value) => apCampaignStatus = value;

    public int GetCampaignAp() => campaignAp;

    public void SetCampaignAp(int value) => campaignAp = value;

    protected static string StoryNo(int number) => number > 0 ? number.ToString() : "";
}
