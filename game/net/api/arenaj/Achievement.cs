/*
 * The results reach the caller only through the extra part, since the response names no record
 * kinds for the local database.
 */
namespace Game.Net.Api.Arenaj;

/// <summary>Asks how the player has fared in all arenas.</summary>
public static class Achievement
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string arenaId) =>
            Post("arenaj/achievement", handling, new { arena_id = arenaId });
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        /// <summary>
        /// Stays empty when the answer has no extra object.
        /// </summary>
        public List<MemberArenaResult> t_member_arena_results = [];
    }
}
