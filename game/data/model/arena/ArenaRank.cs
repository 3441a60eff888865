namespace Game.Data.Model;

/// <summary>A rank of the arena: its three missions, their reward, and the wins in the one before that open it.</summary>
public sealed class ArenaRank : IModel
{
    public int id;
    public string name = "";
    public int m_item_id, item_num;
    public string mission_str1 = "";
    public int mission_max_num1;
    public string mission_str2 = "";
    public int mission_max_num2;
    public string mission_str3 = "";
    public int mission_max_num3;
    public int open_rank_win;

    public string GetKey() => id.ToString();
}
