namespace Game.Net.Api.Battlej;

/// <summary>Goes on with a lost battle, for items.</summary>
public static class Retry
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="continued">How often it has gone on before: what was paid without the game having heard of it isn't paid again.</param>
        public static void Fetch(ResponseHandling<Response> handling, long battle_id, int continued) =>
            Post("battlej/retry", handling, new { battle_id, continued });
    }

    public sealed class Response() : ApiResponse(Mine(Items));
}
