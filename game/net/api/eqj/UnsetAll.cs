/*
 * Changes what units wear although it is sent as a Get; the answer brings both kinds of equipment
 * up to date.
 */
namespace Game.Net.Api.Eqj;

/// <summary>Takes all equipment off all units.</summary>
public static class UnsetAll
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("eqj/unset_all", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Equips, SoulEquips));
}
