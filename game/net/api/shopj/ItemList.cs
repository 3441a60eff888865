/*
 * Posts one shop's id and declares no record changes: the products come in Extra, whereas Items,
 * which asks for all shops, declares them as changes.
 */
namespace Game.Net.Api.Shopj;

/// <summary>Asks for the products of one shop.</summary>
public static class ItemList
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int shopId) =>
            Post("shopj/item_list", handling, new { id = shopId });
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        public List<ShopItems> m_shop_items = [];
        public string campaign_limit = "";
    }
}
