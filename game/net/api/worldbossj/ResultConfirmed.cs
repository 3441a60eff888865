namespace Game.Net.Api.Worldbossj;

/// <summary>Tells that the player has seen what the last bosses were worth.</summary>
public static class ResultConfirmed
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch() => PostSilently("worldbossj/result_confirmed", new { });
    }

    public sealed class Response() : ApiResponse();
}
