/*
 * Posts the id of a summon item; the answer declares cards and rebirths among its record changes,
 * while Extra carries the gacha results for the caller.
 */
namespace Game.Net.Api.MyCardj;

/// <summary>Summons a unit with its stones.</summary>
public static class Summon
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int summonItemId) =>
            Post("mycardj/summon", handling, new { item_id = summonItemId });
    }

    public sealed class Response() : ApiResponse<Extra>(Members, Items, Cards, Rebirths);

    public sealed class Extra
    {
        public List<GachaResults> gacha_results = [];
    }
}
