namespace Game.Net.Api.Arenaj;

/// <summary>Tells that the player has seen how the last arenas have ended.</summary>
public static class ResultConfirmed
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch() => PostSilently("arenaj/result_confirmed", new { });
    }

    public sealed class Response() : ApiResponse();
}
