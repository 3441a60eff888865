namespace Game.Net.Api.Friendj;

/// <summary>Looks for a player by id or name.</summary>
public static class Search
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="type">1 by id, 2 by name.</param>
        public static void Fetch(ResponseHandling<Response> handling, int type, string inputText) =>
            Post("friendj/search", handling, new { type, input = inputText });
    }

    public sealed class Response() : ApiResponse(Mine(ByOwner(Friends, Cards)));
}
