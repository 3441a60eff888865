namespace Game.Data.Model;

/// <summary>How a player has fared in a stage of an event, and how often it may still be played.</summary>
public sealed class MemberEventStage : IModel
{
    public string id = "";
    public string m_event_id = "";
    public string m_event_dungeon_id = "";
    public string m_event_stage_id = "";
    public int play_speak;
    public int is_cleared;
    public string count_date = "";
    public int daily_cnt;
    public int base_cnt;        // plays left of the stage's own
    public int append_cnt;      // plays left of those added by items

    public string GetKey() => id;

    public bool IsCleared() => is_cleared > 0;

    public int GetBasePlayCount() => Math.Max(0, base_cnt);

    public int GetAddedPlayCount() => Math.Max(0, append_cnt);

    public int GetRemainingPlayCount() => GetBasePlayCount() + GetAddedPlayCount();
}
