namespace Game.Net.Api;

/// <summary>Asks for the list of events; a tool measures how long that takes.</summary>
public static class Info
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("info/events", handling);
    }

    public sealed class Response() : ApiResponse();
}
