namespace Game.Net.Api.Shopj;

/// <summary>Asks for the products of all shops.</summary>
public static class Items
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("shopj/items", handling);
    }

    public sealed class Response() : ApiResponse(ShopBanners, Products);
}
