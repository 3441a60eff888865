/*
 * Posts the target's id; the answer updates the player's own record and the relation of friends
 * already known, and makes the home screen ask anew.
 */
namespace Game.Net.Api.Friendj;

/// <summary>Begins to follow a player.</summary>
public static class Follow
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int targetId) =>
            Post("friendj/follow", handling, new { t_member_id = targetId });
    }

    public sealed class Response() : ApiResponse(Mine(Members), KnownFriends.TakeRelation, KnownFriends.RefreshHome);
}
