namespace Server.Records;

/// <summary>How the player has fared in a stage of the story.</summary>
sealed class StageProgress : IRecord
{
    public string id = "";
    public int type;
    public int lv;
    public string m_quest_chapter_id = "";
    public string m_quest_episode_id = "";
    public string m_quest_stage_id = "";
    public int play_speak;
    public int is_cleared;
    public int num_play;
    public int num_win;
    public int num_lose;

    public string GetKey() => id;
}
