/*
 * Joins the fixed data of a story stage with the player's state, which other code sets after
 * construction: selectable, cleared and campaign cost through StageState, star missions through
 * SetClearMissionNoList. A new object is cleared and not selectable, so IsNew and IsFreeAp are
 * true only after SetSelectable(true) and SetCleared(false). QuestEpisode.StageInfo counts stages
 * by IsCleared and IsCompletedMission.
 */
namespace Game.Data.Model;

/// <summary>A stage of the story.</summary>
public sealed class Stage : StageState, IModel
{
    const int SubType = 2;
    const int NormalLevel = 1;
    const int HardLevel = 2;
    const int StarMissions = 3;

    public string id = "";
    public string m_quest_chapter_id = "";
    public string m_quest_episode_id = "";
    public int type;
    public int lv;
    public int no;
    public int m_speak_no_start, m_speak_no_end;    // stories before and after the battle, 0 for none
    public string name = "";
    public int act;
    public int grade;                               // recommended; below 1 hidden, 1000 shown as "???"
    public string before_id = "";
    public int next_id;
    public int exp;
    public string cell_size = "";
    public int battle_count;                        // waves
    public int effect;
    public int enemy_bgm_id, boss_bgm_id;
    public long m_quest_wave_map_id1, m_quest_wave_map_id2, m_quest_wave_map_id3, m_quest_wave_map_id4, m_quest_wave_map_id5;
    public int continue_limit;
    public int move_cnt_lose;
    public int move_cnt_mission;
    public int stage_clear_item_type, stage_clear_item_id, stage_clear_item_num;
    public int episode_clear_item_type, episode_clear_item_id, episode_clear_item_num;
    public int chapter_clear_item_type, chapter_clear_item_id, chapter_clear_item_num;
    public int m_release_id;
    public int is_skip;

    /// <summary>
    /// Numbers of the star missions cleared, such as [1, 3]; empty until set, so a stage without
    /// progress has no stars.
    /// </summary>
    List<int> clearNoList = [];

    // A stage counts as cleared until the player's progress is known.
    public Stage() => Cleared = true;

    public string GetKey() => id;

    public int GetWaveNum() => battle_count;

    public bool IsEqualId(string other) => id == other;

    public bool IsEqualBeforeId(string other) => before_id == other;

    public bool IsEqualChapter(string chapterId) => m_quest_chapter_id == chapterId;

    public bool IsEqualEpisode(string episodeId) => m_quest_episode_id == episodeId;

    public bool IsEqualNo(int other) => no == other;

    public bool IsEqualLevel(int other) => lv == other;

    public bool IsSub() => type == SubType;

    public bool IsHardMode() => lv == HardLevel;

    public bool IsNormalMode() => lv == NormalLevel;

    /// <summary>The first play of a normal main stage costs nothing.</summary>
    public bool IsFreeAp() => !IsHardMode() && !IsSub() && IsNew();

    /// <summary>
    /// The base for campaign prices, and what GetUseAp returns while no campaign is marked on the
    /// stage.
    /// </summary>
    public override int GetOriginAp() => act;

    /// <summary>
    /// A number of 0 or below becomes an empty string, so 12 gives "12" and 0 gives "".
    /// </summary>
    public string GetStoryNoOfStart() => StoryNo(m_speak_no_start);

    public string GetStoryNoOfEnd() => StoryNo(m_speak_no_end);

    public int GetClearMissionCount() => clearNoList.Count;

    /// <summary>
    /// Counts entries without looking at their numbers, so the list must hold each mission once:
    /// [1, 1, 2] would pass as complete.
    /// </summary>
    public bool IsCompletedMission() => clearNoList.Count >= StarMissions;

    /// <summary>
    /// Hands out the stage's own list, so a caller that changes it changes the star count too.
    /// </summary>
    public List<int> GetClearMissionNoList() => clearNoList;

    /// <summary>
    /// Copies the numbers, so later changes to the caller's list don't reach the stage.
    /// </summary>
    public void SetClearMissionNoList(List<int> numbers) => clearNoList = [.. numbers];

    public bool HasEpisodeClearReward() => episode_clear_item_id > 0;
}
