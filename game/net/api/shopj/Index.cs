/*
 * Fetches the open shops and replaces the stored sales. Shops and their banners are declared as
 * record changes, while OnReceived handles the sales in Extra, which ToRecord turns into the
 * stored form.
 */
namespace Game.Net.Api.Shopj;

/// <summary>Asks which shops are open, and for their sales.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("shopj/index", handling);
    }

    public sealed class Response() : ApiResponse<Extra>(new Records<ShopBanner>("m_shops"), ShopBanners)
    {
        protected override void OnReceived()
        {
            // A sale that the answer doesn't name is over.
            var mine = DatabaseUser.CreateAsMyAccount();
            // Both kinds are cleared before anything is registered; the other way round, the new
            // sales would go too.
            mine.UnregisterAll<ShopCampaign>();
            mine.UnregisterAll<ShopCampaignList>();
            mine.Register(extra.campaign?.ToRecord());
            // Null registers no list; an empty one registers a list without entries.
            if (extra.campaign_shoplist is { } sales)
                mine.Register(new ShopCampaignList { list = sales.ConvertAll(sale => sale.ToRecord()) });
        }
    }

    public sealed class Extra
    {
        public Campaign? campaign;
        public List<Campaign>? campaign_shoplist;
    }

    public sealed class Campaign
    {
        public string pic_id = "";
        public string msg = "";
        public string m_shop_id = "";

        internal ShopCampaign ToRecord() => new() { imageId = pic_id, message = msg, shopId = m_shop_id };
    }
}
