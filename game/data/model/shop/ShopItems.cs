namespace Game.Data.Model;

/// <summary>A product of a shop, its price, and how often it may still be bought.</summary>
public sealed class ShopItems : IModel
{
    public const int ITEM_TYPE_ITEM = 1;
    public const int ITEM_TYPE_EQUIP = 2;
    public const int CONST_ITEM_ID_MONEY = 1001;

    const int PassportDaysMax = 150;

    public int id;
    public int pic_id;
    public int os_type;
    public int sort;
    public int m_shop_id;
    public int shop_item_type;
    public int eq_rank;
    public List<int> m_item_id_shop = [], m_item_num_shop = [];     // what it gives
    public int m_item_id_money, m_item_num_money;                   // what it costs
    public string m_item_num_money_str = "";
    public int buyable;
    public int week_no;
    public string date_start = "";
    public string date_end = "";
    public int total_max_count, daily_max_count, weekly_max_count;  // 0 for no limit
    public string store_id = "";
    public int total_count, daily_count, weekly_count;
    public string daily_count_limit = "";
    public string weekly_count_limit = "";
    public string text1 = "", text2 = "", text3 = "", text4 = "";
    public int passport_days;

    public string GetKey() => id.ToString();

    public bool isBuyable() =>
        IsWithin(total_count, total_max_count)
        && IsWithin(daily_count, daily_max_count)
        && IsWithin(weekly_count, weekly_max_count)
        && passport_days < PassportDaysMax;

    /// <summary>How often it can still be bought before a limit is reached; without limits, as often as one can count.</summary>
    public int GetCount()
    {
        (int Limit, int Count)[] limits = [(total_max_count, total_count), (daily_max_count, daily_count), (weekly_max_count, weekly_count)];
        return limits.Where(limit => limit.Limit > 0).Select(limit => limit.Limit - limit.Count).DefaultIfEmpty(int.MaxValue).Min();
    }

    static bool IsWithin(int count, int limit) => limit < 1 || count < limit;
}
