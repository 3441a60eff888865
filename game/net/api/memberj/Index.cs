/*
 * Gets the record with the member's id as an argument, and takes it in as the player's own.
 */
namespace Game.Net.Api.Memberj;

/// <summary>Asks for the player's own record.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberId) => Get("memberj/index", handling, memberId);
    }

    public sealed class Response() : ApiResponse(Mine(Members));
}
