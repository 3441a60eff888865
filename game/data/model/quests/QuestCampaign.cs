namespace Game.Data.Model;

/// <summary>A time in which some stages cost fewer action points.</summary>
public sealed class QuestCampaign : IModel
{
    public string id = "";
    public int type;
    public int rate;        // the cost in percent of the normal one
    public string date_from = "";
    public string date_to = "";

    public string GetKey() => id;

    public TargetType GetTargetType() => (TargetType)type;

    public DateTime GetStartDate() => date_from.ToFormattedTime();

    public DateTime GetEndDate() => date_to.ToFormattedTime();

    public bool IsOpened() => TimeComputer.IsBetweenTargetNow(GetStartDate(), GetEndDate());

    public enum TargetType
    {
        Story = 0,
        Equipment = 1,
        Enhancement = 2,
        CharaEpisode = 3,
        Event = 4,
        PastEvent = 5,
    }
}
