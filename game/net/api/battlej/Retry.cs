namespace Game.Network.Api.Battlej;

/// <summary>Goes on with a lost battle, for items.</summary>
public static class Retry
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, long battle_id) =>
            Post("battlej/retry", handling, new { battle_id });
    }

    public sealed class Response() : ApiResponse(Mine(Items));
}
