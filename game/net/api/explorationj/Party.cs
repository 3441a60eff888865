/*
 * Posts the deck's number under the parameter's own name, so renaming deck_no changes the request;
 * ExplorationResponse takes in the answer.
 */
namespace Game.Net.Api.Explorationj;

/// <summary>Chooses the deck that explores.</summary>
public static class Party
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, int deck_no) =>
            Post("explorationj/party", handling, new { deck_no });
    }

    public sealed class Response : ExplorationResponse;
}
