/*
 * Hands the member's id to GetOf, and takes in the answer as the player's own Items records.
 */
namespace Game.Net.Api.Itemj;

/// <summary>Asks for all items.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int memberId) => GetOf(memberId, "itemj/index/", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Items));
}
