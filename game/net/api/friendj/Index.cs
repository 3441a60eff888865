namespace Game.Net.Api.Friendj;

/// <summary>Asks for the players whom the player follows.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("friendj/index", handling);
    }

    public sealed class Response() : LikeResponse<LikeExtra>(Mine(Members, ByOwner(Friends, Cards)));
}
