/*
 * Posts the stone's id alone, without a number to sell; items are the one change that the answer
 * declares.
 */
namespace Game.Net.Api.Stonej;

/// <summary>Sells a summon stone.</summary>
public static class Sell
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int sellStoneId) =>
            Post("stonej/sell", handling, new { id = sellStoneId });
    }

    public sealed class Response() : ApiResponse(Items);
}
