namespace Game.Data.Model;

/// <summary>A banner, and where a touch leads.</summary>
public abstract class MemberBannerBase : IModel
{
    public int id;                  // a shop banner's is the shop's
    public int pic_id;
    public int priority;
    public string date_from = "";
    public string date_to = "";
    public int type;
    public string param1 = "";
    public string param2 = "";
    public int list_category;
    public string limit_txt = "";
    public int limit_cnt = -1;

    public string GetKey() => id.ToString();

    public bool IsOpened() => TimeComputer.IsBetweenTargetNow(date_from.ToFormattedTime(), date_to.ToFormattedTime());

    public static MemberBannerShop? FindBannerData(int shopId) =>
        DatabaseUser.CreateAsMyAccount().GetOrNull<MemberBannerShop>(shopId);

    public enum BANNER_ACTION_TYPE
    {
        JAMP_SHOP = 1,
        JAMP_SHOP_LIST = 2,
        WEBVIEW = 3,
        BROWSER = 4,
        JAMP_GACHA = 5,
        JAMP_EVENT = 6,
    }

    public enum BANNER_LIST_CATEGORY
    {
        NORMAL = 1,
        RECOMMENDED = 2,
        ALL = 3,
    }
}

/// <summary>A banner of the home screen.</summary>
public sealed class MemberBannerHome : MemberBannerBase
{
    /// <summary>The open banners of a kind and those for all; what is sold out is only named among the recommended.</summary>
    public static List<MemberBannerBase> FindOpen(BANNER_LIST_CATEGORY kind) =>
    [
        .. DatabaseUser.CreateAsMyAccount().GetAll<MemberBannerHome>().Values
            .Where(banner => banner.IsOpened() && (banner.list_category == (int)kind || banner.list_category == (int)BANNER_LIST_CATEGORY.ALL))
            .Where(banner => banner.limit_cnt != 0 || banner.list_category == (int)BANNER_LIST_CATEGORY.RECOMMENDED)
            .OrderBy(banner => banner.priority),
    ];
}

/// <summary>A banner of the shop.</summary>
public sealed class MemberBannerShop : MemberBannerBase;
