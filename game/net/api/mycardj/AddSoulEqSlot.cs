/*
 * Posts the unit's id, as a string, under the key id; the answer declares changes to items and
 * cards.
 */
namespace Game.Net.Api.MyCardj;

/// <summary>Opens a unit's place for soul equipment.</summary>
public static class AddSoulEqSlot
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string cardId) =>
            Post("mycardj/add_soul_eq_slot", handling, new { id = cardId });
    }

    public sealed class Response() : ApiResponse(Items, Cards);
}
