/*
 * Posts the mission's id as a string; the answer declares StageMissionRewards next to members,
 * items, cards and equipment.
 */
namespace Game.Net.Api.Questj;

/// <summary>Takes a reward for stars.</summary>
public static class Reward
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string missionId) =>
            Post("questj/reward", handling, new { id = missionId });
    }

    public sealed class Response() : ApiResponse(Members, Items, Cards, Equips, StageMissionRewards);
}
