namespace Game.Net.Api.Friendj;

/// <summary>Asks for players who are worth following.</summary>
public static class Helpers
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("friendj/helpers", handling);
    }

    public sealed class Response() : ApiResponse(ByOwner(Friends, Cards));
}
