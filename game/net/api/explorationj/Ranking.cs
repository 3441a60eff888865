/*
 * Gets the ranking, which comes in Extra and not as record changes. The response therefore
 * declares none, and registers the list in the player's own database itself once it is received.
 */
namespace Game.Net.Api.Explorationj;

/// <summary>Asks which players' explorers have come farthest.</summary>
public static class Ranking
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("explorationj/ranking", handling);
    }

    public sealed class Response() : ApiResponse<Extra>()
    {
        protected override void OnReceived() => DatabaseUser.CreateAsMyAccount().Register(extra.ranking);
    }

    public sealed class Extra
    {
        public List<ExplorationRanking> ranking = [];
    }
}
