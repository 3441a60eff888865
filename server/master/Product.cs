namespace Server.Master;

/// <summary>What a shop sells, for what, and how often.</summary>
sealed class Product : IRecord
{
    public int id;
    public int m_shop_id;
    public int shop_item_type;
    public List<int> m_item_id_shop = [];
    public List<int> m_item_num_shop = [];
    public int m_item_id_money;
    public int m_item_num_money;
    public string store_id = "";
    public string date_start = "";
    public string date_end = "";

    // 0 for no limit.
    public int total_max_count;
    public int daily_max_count;
    public int weekly_max_count;

    public string GetKey() => id.ToString();
}
