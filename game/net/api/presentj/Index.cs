namespace Game.Net.Api.Presentj;

/// <summary>Asks for the presents in the player's box.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="state">0 for those that wait, 1 for those that were taken out.</param>
        public static void Fetch(ResponseHandling<Response> handling, int state) => Get("presentj/index", handling, state == 1 ? 1 : 0);
    }

    public sealed class Response() : ApiResponse(Mine(Presents));
}
