namespace Game.Net.Api.Friendj;

/// <summary>Gives a like to all whom the player follows.</summary>
public static class LikeAll
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("friendj/like_all", handling);
    }

    public sealed class Response() : LikeResponse<LikeExtra>(Mine(Members, Items), KnownFriends.TakeLike, KnownFriends.RefreshHome);
}
