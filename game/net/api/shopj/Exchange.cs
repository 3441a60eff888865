/*
 * Posts a product's id and a number, one by default.
 */
namespace Game.Net.Api.Shopj;

/// <summary>Buys a product for items.</summary>
public static class Exchange
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int id, int num = 1) =>
            Post("shopj/exchange", handling, new { id, num });
    }

    /// <summary>
    /// HomeBanners is listed plain and as Remove, ShopBanners only as Remove.
    /// </summary>
    public sealed class Response() : ApiResponse(
        Members, Items, Products, Equips, HomeBanners, ShopBanners.Remove, HomeBanners.Remove);
}
