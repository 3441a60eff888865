/*
 * Posts the player's id and leaves the answer in ProfileData for the caller; it declares no record
 * changes.
 */
namespace Game.Net.Api.Friendj;

/// <summary>Asks which units a player's profile shows.</summary>
public static class Profile
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberId) =>
            Post("friendj/profile", handling, new { t_member_id = memberId });
    }

    public sealed class Response() : ApiResponse<ProfileData>();
}
