/*
 * Posts useNum as the body's num; the response names items, world boss members and show items as
 * its records.
 */
namespace Game.Net.Api.Worldbossj;

/// <summary>Adds attacks, for keys.</summary>
public static class UseKey
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int useNum) =>
            Post("worldbossj/use_key", handling, new { num = useNum });
    }

    public sealed class Response() : ApiResponse(Items, WorldBossMembers, ShowItems);
}
