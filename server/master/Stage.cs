/*
 * Holds one story stage as plain fields, found by its text id. The hero pages search these rows: a
 * stage whose stage_clear_item_id equals the hero's number is listed with its name and
 * stage_clear_item_num.
 */
namespace Server.Master;

/// <summary>A stage of the story.</summary>
sealed class Stage : IRecord
{
    public string id = "";
    public string name = "";
    public string m_quest_chapter_id = "";
    public string m_quest_episode_id = "";
    public int type;
    public int lv;
    public int m_speak_no_start;
    public int act;
    public string before_id = "";
    public int exp;
    public int battle_count;
    public long m_quest_wave_map_id1;
    public long m_quest_wave_map_id2;
    public long m_quest_wave_map_id3;
    public long m_quest_wave_map_id4;
    public long m_quest_wave_map_id5;
    public int move_cnt_mission;
    public int stage_clear_item_type;
    public int stage_clear_item_id;
    public int stage_clear_item_num;
    public int episode_clear_item_type;
    public int episode_clear_item_id;
    public int episode_clear_item_num;
    public int chapter_clear_item_type;
    public int chapter_clear_item_id;
    public int chapter_clear_item_num;
    public int is_skip;

    /// <summary>
    /// Compared as text, so leading zeros count: "01" and "1" are two stages.
    /// </summary>
    public string GetKey() => id;
}
