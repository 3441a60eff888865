/*
 * Gets the list without parameters, and takes in soul equipment and its rules along with it.
 */
namespace Game.Net.Api.Eqj;

/// <summary>Asks for all equipment.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("eqj/index", handling);
    }

    public sealed class Response() : ApiResponse(Mine(Equips, SoulEquips, SoulEquipRules));
}
