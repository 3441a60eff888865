namespace Game.Net.Api.App;

/// <summary>Hands over the receipt of what was bought in the store, and brings the goods.</summary>
public static class Payment
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class PostParameter
        {
            public string product_id = "";      // the store's
            public string product_name = "";    // the game's
            public string transaction_id = "";
            public string receipt = "";
        }

        public static void Fetch(ResponseHandling<Response> handling, PostParameter purchase) =>
            Post("payment/googleplay", handling, purchase, header: WebServer.CreateGatewayHeader());
    }

    public sealed class Response() : ApiResponse(
        Items, Products, LoginBonuses, Passports, PremiumPassports, HomeBanners, ShopBanners.Remove, HomeBanners.Remove, ShowItems)
    {
        /// <summary>Why the store itself has sold nothing; then there was no server to ask.</summary>
        public int? StoreErrorCode { get; init; }
    }
}
