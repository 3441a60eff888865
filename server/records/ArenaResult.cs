namespace Server.Records;

/// <summary>How the player stands in the running arena.</summary>
sealed class ArenaResult : IRecord
{
    public int t_member_id;
    public int m_arena_id;
    public int point;
    public int num_battle;
    public int num_win;
    public int num_lose;
    public int open_rank = 1;
    public int rank;
    public int pic_id;
    public int mission_total;
    public int mission_num;
    public string arena_name = "";
    public int win;
    public int all_battle_num;

    /// <summary>Of the party that fought last.</summary>
    public int deck_no = 1;

    public string GetKey() => t_member_id.ToString();
}
