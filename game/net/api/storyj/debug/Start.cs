namespace Game.Net.Api.Storyj.Debug;

/// <summary>Asks for a story that is still being written. It is kept apart from the player's own ones.</summary>
public static class Start
{
    /// <summary>Who has such stories.</summary>
    public const string Tester = "demo-tester";

    public sealed class Request : Endpoint<Response>
    {
        /// <summary>A mistyped address is nothing that the player could mend by trying again.</summary>
        public static void Fetch(ResponseHandling<Response> handling, string url, string storyNo) => Get(url, handling, Failures.Silent, storyNo);
    }

    public sealed class Response() : ApiResponse(As(Tester, Stories));
}
