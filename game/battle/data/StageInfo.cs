namespace Game.Battle;

/// <summary>What a battle knows of its stage, whether it is one of the story, of an event or of the arena.</summary>
public sealed class StageInfo
{
    public StageInfo(Stage stage)
    {
        (stage_name, bgm_id, boss_bgm_id, cell_size) = (stage.name, stage.enemy_bgm_id, stage.boss_bgm_id, stage.cell_size);
        (wave_num, move_cnt_lose, move_cnt_mission) = (stage.GetWaveNum(), stage.move_cnt_lose, stage.move_cnt_mission);
        wave_map_ids = [stage.m_quest_wave_map_id1, stage.m_quest_wave_map_id2, stage.m_quest_wave_map_id3, stage.m_quest_wave_map_id4, stage.m_quest_wave_map_id5];
    }

    public StageInfo(EventStage stage)
    {
        (stage_name, bgm_id, boss_bgm_id, cell_size) = (stage.name, stage.enemy_bgm_id, stage.boss_bgm_id, stage.cell_size);
        (wave_num, move_cnt_lose) = (stage.GetWaveNum(), stage.move_cnt_lose);
        wave_map_ids = [stage.m_event_wave_map_id1, stage.m_event_wave_map_id2, stage.m_event_wave_map_id3, stage.m_event_wave_map_id4, stage.m_event_wave_map_id5];
    }

    public string stage_name { get; }

    public int bgm_id { get; }

    public int boss_bgm_id { get; }

    /// <summary>Rows and columns, joined by "_".</summary>
    public string cell_size { get; }

    public int wave_num { get; }

    public List<long> wave_map_ids { get; }

    /// <summary>Turns of the party after which a wave is lost.</summary>
    public int move_cnt_lose { get; }

    /// <summary>Turns of the party within which a mission is fulfilled.</summary>
    public int move_cnt_mission { get; }

    /// <summary>Whether the player has won here before.</summary>
    public bool isCleard { get; set; }

    public List<MissionInfo> missionInfoList { get; set; } = [];

    /// <param name="number">Stands before the text; null for a text that speaks for itself.</param>
    public sealed record MissionInfo(bool isComplete, TextId condition, int? number = null);
}
