/*
 * The counterpart of Follow, with the same changes: the relation is taken from the answer and not
 * worked out here.
 */
namespace Game.Net.Api.Friendj;

/// <summary>Follows a player no longer.</summary>
public static class Unfollow
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int targetId) =>
            Post("friendj/unfollow", handling, new { t_member_id = targetId });
    }

    public sealed class Response() : ApiResponse(Mine(Members), KnownFriends.TakeRelation, KnownFriends.RefreshHome);
}
