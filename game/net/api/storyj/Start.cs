/*
 * Passes the story's number to Get as its last argument; the answer declares the stories as
 * changes.
 */
namespace Game.Net.Api.Storyj;

/// <summary>Asks for a story to play.</summary>
public static class Start
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string storyNo) => Get("storyj/start", handling, storyNo);
    }

    public sealed class Response() : ApiResponse(Stories);
}
