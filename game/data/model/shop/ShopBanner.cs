/*
 * Describes a shop by its banner, its opening period and the items it shows. The dates are kept as
 * text and interpreted on each call, so the answers follow the fields as they stand.
 */
namespace Game.Data.Model;

/// <summary>A shop, and how long it is open.</summary>
public sealed class ShopBanner : IModel
{
    public const string PERMANENT_FROM = "1000-01-01 00:00:00";
    public const string PERMANENT_TO = "9999-01-01 00:00:00";
    public const int SHOP_TYPE_UMBRA_PASSPORT = 9;
    public const int SHOP_TYPE_DIAMOND_SALE_CAMPAIGN = 10;
    public const int SHOP_TYPE_STARTER_PACK = 11;
    public const int SHOP_TYPE_UMBRA_PASSPORT_PREMIUM = 27;

    public int id;
    public int pic_id;
    public int sort;
    public string name = "";
    public string description = "";
    public string view_item_ids = "";       // items that its banner shows, joined by ","
    public string date_from = "";
    public string date_to = "";
    public int is_multi;

    public bool IsMulti => is_multi == 1;

    public string GetKey() => id.ToString();

    public bool CheckFromTo(DateTime now) => Period.Contains(date_from, date_to, now);

    /// <summary>
    /// Compares the text exactly and needs both ends to match; the same moment written in another
    /// format doesn't count as permanent.
    /// </summary>
    public bool CheckPermanent() => date_from == PERMANENT_FROM && date_to == PERMANENT_TO;

    public TimeSpan RemainDateFromNow() => TimeComputer.CalcTimeSpanNow(date_to.ToFormattedTime());

    /// <summary>
    /// Splitting an empty string would give one empty entry, hence the separate case. "101,102"
    /// gives two ids, in order and with any spaces kept.
    /// </summary>
    public List<string> GetItemIdList() => view_item_ids == "" ? [] : [.. view_item_ids.Split(',')];

    public enum Type
    {
        DIA = 1,
        COIN = 2,
        MANA = 3,
        GRID_RUNE = 4,
        MEDAL_TRADE = 5,
        HONOR_TRADE = 6,
        QUEST_KEY = 36,
        BATTLE_SKIP = 39,
        MONOLITH = 41,
        UMBRA_MEDAL_TRADE = 46,
    }
}
