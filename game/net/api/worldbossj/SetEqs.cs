/*
 * Posts without parameters, so the caller doesn't send the equipment; the answer declares
 * WorldBossDeckEquips as its change.
 */
namespace Game.Net.Api.Worldbossj;

/// <summary>Saves what the attackers wear now.</summary>
public static class SetEqs
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Post("worldbossj/set_eqs", handling);
    }

    public sealed class Response() : ApiResponse(Mine(WorldBossDeckEquips));
}
