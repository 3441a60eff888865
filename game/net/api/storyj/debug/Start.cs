namespace Game.Network.Api.Storyj.Debug;

/// <summary>Asks for a story that is still being written. It is kept apart from the player's own ones.</summary>
public static class Start
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string url, string storyNo) => Get(url, handling, storyNo);
    }

    public sealed class Response() : ApiResponse(As("demo-tester", Stories));
}
