/*
 * Holds one event stage as a flat record, which MasterData loads from data10.
 */
namespace Server.Master;

/// <summary>A stage of an event.</summary>
sealed class EventStage : IRecord
{
    /// <summary>
    /// Already text, so GetKey returns it unconverted.
    /// </summary>
    public string id = "";
    public string name = "";
    public string m_event_dungeon_id = "";
    public int no;
    public int m_speak_no_start;
    public int act;
    public int before_id;
    public int exp;
    public int battle_count;
    /// <summary>
    /// The waves have five numbered fields, not a list, so a sixth would need a field of its own.
    /// </summary>
    public long m_event_wave_map_id1;
    public long m_event_wave_map_id2;
    public long m_event_wave_map_id3;
    public long m_event_wave_map_id4;
    public long m_event_wave_map_id5;
    public int stage_clear_item_type;
    public int stage_clear_item_id;
    public int stage_clear_item_num;
    public string entry_attributes = "";
    public int is_skip;

    public string GetKey() => id;
}
