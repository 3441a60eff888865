namespace Game.Data.Model;

/// <summary>A gacha on offer, with its two ways to draw.</summary>
public sealed class Gachas : IModel
{
    static readonly DateTime EndsNever = new(2100, 1, 1);

    public int id;
    public int pic_id;
    public int sort;
    public int gacha_type;
    public string name = "";
    public int m_info_id;
    public string description = "";
    public string start_date = "";
    public string end_date = "";
    public string m_item_id = "";               // items it takes, joined by "#"
    public int m_item_num, gacha_num;           // the price of the first way, and the units it gives
    public int m_item_nums, gacha_nums;         // the same of the second
    public int limit_num, limit_cnt;

    public string GetKey() => id.ToString();

    public List<int> GetItemIdList() => m_item_id == "" ? [] : m_item_id.Split('#').Select(int.Parse).ToList();

    /// <summary>What so many units cost, -1 if they can't be drawn at once.</summary>
    public int GetPrice(int count) => count == gacha_num ? m_item_num : count == gacha_nums ? m_item_nums : -1;

    /// <summary>What the cheapest way to draw costs.</summary>
    public int GetLeastPrice() => m_item_num > 0 ? m_item_num : m_item_nums;

    public bool IsFree() => GetItemIdList() is [] or [0, ..];

    /// <summary>Whether it takes both kinds of diamonds, which are one money then.</summary>
    public bool TakesAllDiamonds() => GetItemIdList().Count > 1;

    public bool IsUsedUp() => limit_num > 0 && limit_cnt >= limit_num;

    /// <summary>Whether it has a place on the lottery's page now.</summary>
    public bool IsOpen() => sort > 0 && TimeComputer.IsBetweenTargetNow(GetStaetTime(), GetEndTime());

    public DateTime GetStaetTime() => ToTime(start_date);

    public DateTime GetEndTime() => ToTime(end_date);

    public bool IsShowEndDate() => GetEndTime() < EndsNever;

    /// <summary>A date of a gacha. The server leaves some of them out, or all zeros.</summary>
    internal static DateTime ToTime(string date) =>
        date is "" or "0000-00-00 00:00:00" ? DateTime.UnixEpoch : date.ToFormattedTime();
}
