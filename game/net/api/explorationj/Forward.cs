namespace Game.Net.Api.Explorationj;

/// <summary>Sends the explorers on, over so many floors at once.</summary>
public static class Forward
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int deck_no, int skip_num) =>
            Post("explorationj/forward", handling, new { skip_num, deck_no });
    }

    public sealed class Response : ExplorationResponse;
}
