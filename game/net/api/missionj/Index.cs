/*
 * Sends a GET without parameters; the answer declares total missions and daily missions together
 * as its record changes.
 */
namespace Game.Net.Api.Missionj;

/// <summary>Asks for all missions.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("missionj/index/", handling);
    }

    public sealed class Response() : ApiResponse(Mine(TotalMissions, DailyMissions));
}
