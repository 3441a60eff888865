namespace Server.Master;

/// <summary>A rank of the arena with its three missions, of which each opponent counts for itself.</summary>
sealed class ArenaRank : IRecord
{
    public int id;
    public int m_item_id;
    public int item_num;
    public int mission_max_num1;
    public int mission_max_num2;
    public int mission_max_num3;

    /// <summary>Wins that open the next rank.</summary>
    public int open_rank_win;

    public string GetKey() => id.ToString();
}
