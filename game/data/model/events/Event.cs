namespace Game.Data.Model;

/// <summary>An event: when it runs, where it shows, and how often it may be played.</summary>
public sealed class Event : IModel
{
    public string id = "";
    public int type;
    public int tab;
    public string name = "";
    public string m_event_dungeon_id = "";
    public int is_full_open;
    public string date_from = "";
    public string date_to = "";
    public int youbi;               // the day of the week
    public int num;                 // plays allowed, 0 for no limit
    public int num_recovery;        // plays that one recovery item adds
    public string message = "";
    public string info_url = "";
    public int m_shop_id;
    public int m_item_id;

    public string GetKey() => id;

    public DateTime GetStartDate() => date_from.ToFormattedTime();

    public DateTime GetEndDate() => date_to.ToFormattedTime();

    public bool IsLimited() => is_full_open == 0;

    public bool IsLimitedCountOfPlaying() => num > 0;

    public EventDungeon.Type GetDungeonType() => (EventDungeon.Type)type;

    public DisplayDivision GetDisplayDivision() => (DisplayDivision)tab;

    public bool IsEqualDisplayDivision(DisplayDivision division) => GetDisplayDivision() == division;

    public int GetIncrementByItem() => num_recovery;

    public bool IsEnabledCountIncreaseItem() => num >= 1 && num_recovery > 0;

    /// <summary>The tab that shows the event.</summary>
    public enum DisplayDivision
    {
        NotDisplay = 0,
        Equipment = 1,
        Enhancement = 2,
        CharaEpisode = 3,
        Event = 4,
        PastEvent = 5,
    }
}
