/*
 * Hands the member's id to GetOf instead of using Get; cards, rebirths and rebirth rules come back
 * in one answer.
 */
namespace Game.Net.Api.MyCardj;

/// <summary>Asks for all units.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int memberId) => GetOf(memberId, "mycardj/index", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Cards, Rebirths, RebirthRules));
}
