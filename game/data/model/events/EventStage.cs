/*
 * Holds one stage of an event dungeon, along with private values that are handed in through
 * setters, such as the dungeon's type. AssignBannerParam takes the dungeon's banner text, lets
 * SplitBanner part it into an id and a number of patterns, and picks a pattern by the stage's no,
 * which must therefore be set beforehand. Until it has run, both banner getters return empty text.
 */
namespace Game.Data.Model;

/// <summary>A stage of an event dungeon.</summary>
public sealed class EventStage : StageState, IModel
{
    public string id = "";
    public string m_event_dungeon_id = "";
    public int no;
    public int sort;
    public int secen_id;
    public int m_speak_no_start, m_speak_no_end;    // stories before and after the battle, 0 for none
    public string name = "";
    public int act;
    public int grade;
    public int before_id;
    public int next_id;
    public int exp;
    public string cell_size = "";
    public int battle_count;                        // waves
    public int enemy_bgm_id, boss_bgm_id;
    public long m_event_wave_map_id1, m_event_wave_map_id2, m_event_wave_map_id3, m_event_wave_map_id4, m_event_wave_map_id5;
    public int move_cnt_lose;
    public long continue_limit;
    public int stage_clear_item_type, stage_clear_item_id, stage_clear_item_num;
    public string entry_attributes = "";            // elements that may enter, joined by ","; empty: all
    public int m_release_id;
    public int is_skip;

    string conditionStageName = "";
    int eventDungeonType;
    bool statusDisplayAvailability = true;
    string bannerId = "";
    string bannerPattern = "";

    public string GetKey() => id;

    public int GetWaveNum() => battle_count;

    public bool IsEqualId(string other) => id == other;

    public bool IsEqualDungeon(string dungeonId) => m_event_dungeon_id == dungeonId;

    public bool IsEqualNo(int other) => no == other;

    public string GetStoryNoOfStart() => StoryNo(m_speak_no_start);

    public string GetStoryNoOfEnd() => StoryNo(m_speak_no_end);

    public override int GetOriginAp() => act;

    public string GetConditionStageName() => conditionStageName;

    public void SetConditionStageName(string value) => conditionStageName = value;

    public int GetEventDungeonType() => eventDungeonType;

    public void SetEventDungeonType(int value) => eventDungeonType = value;

    public bool IsAvailableStatusDisplay() => statusDisplayAvailability;

    public void SetStatusDisplayAvailability(int value) => statusDisplayAvailability = value > 0;

    public string GetBannerId() => bannerId;

    public string GetBannerPattern() => bannerPattern;

    /// <summary>Takes the stage's banner from its dungeon's; the stages go through the patterns in turn.</summary>
    public void AssignBannerParam(string stageBanner)
    {
        var (id, patterns) = SplitBanner(stageBanner);
        // Leading zeros are dropped, so "0012" becomes "12"; an id made of zeros alone ends up
        // empty.
        bannerId = id.TrimStart('0');
        // Patterns count from 1, and a remainder of 0 stands for the last one. With 3 patterns,
        // stages 1 to 4 get 1, 2, 3 and 1; a no of 0 or less gets 3.
        var turn = no > 0 ? no % patterns : 0;
        bannerPattern = (turn > 0 ? turn : patterns).ToString();
    }

    static (string Id, int Patterns) SplitBanner(string text)
    {
        // The last two characters are the count: "1203" gives id "12" and 3 patterns. Text that is
        // shorter, or doesn't end in a number, is taken whole as the id with one pattern. The
        // count is raised to at least 1 because the caller divides by it, so "1200" gives 1.
        var end = text.Length - 2;
        return end >= 0 && int.TryParse(text.AsSpan(end), out var patterns)
            ? (text[..end], Math.Max(1, patterns))
            : (text, 1);
    }
}
