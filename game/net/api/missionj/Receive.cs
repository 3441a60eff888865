/*
 * Posts mission_type alone; the answer declares items, cards and equipment, and with them the same
 * two mission lists that the index request declares.
 */
namespace Game.Net.Api.Missionj;

/// <summary>Takes the reward of a mission.</summary>
public static class Receive
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int missionType) =>
            Post("missionj/receive", handling, new { mission_type = missionType });
    }

    public sealed class Response() : ApiResponse(Mine(Items, Cards, Equips, TotalMissions, DailyMissions, ShowItems));
}
