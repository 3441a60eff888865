using Server.Store;

namespace Server.Master;

/// <summary>What a shop sells.</summary>
public sealed class Product : IRecord
{
    public int id;
    public int pic_id;
    public int os_type;
    public int sort;
    public int m_shop_id;
    public int shop_item_type;
    public int eq_rank;
    public List<int> m_item_id_shop = [];
    public List<int> m_item_num_shop = [];
    public int m_item_id_money;
    public int m_item_num_money;
    public string m_item_num_money_str = "";
    public int buyable;
    public int week_no;
    public string date_start = "";
    public string date_end = "";
    public int total_max_count;
    public int daily_max_count;
    public int weekly_max_count;
    public string store_id = "";
    public int total_count;
    public int daily_count;
    public int weekly_count;
    public string daily_count_limit = "";
    public string weekly_count_limit = "";
    public string text1 = "";
    public string text2 = "";
    public string text3 = "";
    public string text4 = "";
    public int passport_days;

    public string GetKey() => id.ToString();
}
