using Server.Store;

namespace Server.Master;

/// <summary>A lottery as its banner shows it.</summary>
public sealed class Lottery : IRecord
{
    public int id;
    public int pic_id;
    public int sort;
    public int gacha_type;
    public string name = "";
    public int m_info_id;
    public string description = "";
    public string start_date = "";
    public string end_date = "";

    /// <summary>With what it is paid; several currencies are joined by "#".</summary>
    public string m_item_id = "";

    public int m_item_num;
    public int gacha_num;
    public int m_item_nums;
    public int gacha_nums;
    public int limit_num;
    public int limit_cnt;

    public string GetKey() => id.ToString();
}
