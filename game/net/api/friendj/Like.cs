namespace Game.Net.Api.Friendj;

/// <summary>Gives a player a like, which brings both of them something.</summary>
public static class Like
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string memberId) =>
            Post("friendj/like", handling, new { t_member_id = memberId });
    }

    public sealed class Response() : LikeResponse<LikeExtra>(Mine(Members, Items), KnownFriends.TakeLike, KnownFriends.RefreshHome);
}
