/*
 * Gets the state without parameters; ExplorationResponse alone decides which records are taken in.
 */
namespace Game.Net.Api.Explorationj;

/// <summary>Asks how the exploration goes.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("explorationj/index", handling);
    }

    public sealed class Response : ExplorationResponse;
}
