namespace Server.Records;

/// <summary>How the player has fared in a stage of an event, and how often they may still go.</summary>
sealed class EventStageProgress : IRecord
{
    public string id = "";
    public string m_event_id = "";
    public string m_event_dungeon_id = "";
    public string m_event_stage_id = "";
    public int play_speak;
    public int is_cleared;
    public string count_date = "";
    public int daily_cnt;
    public int base_cnt;
    public int append_cnt;

    public string GetKey() => id;
}
