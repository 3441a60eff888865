namespace Game.Net.Api.Gachaj;

/// <summary>Tells that the player has seen what was drawn.</summary>
public static class ResultConfirmed
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("gachaj/result_confirmed", handling);
    }

    public sealed class Response() : ApiResponse();
}
