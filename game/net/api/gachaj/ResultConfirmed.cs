namespace Game.Net.Api.Gachaj;

/// <summary>Tells that the player has seen what was drawn, or what another deed has brought. Until the server hears of it, it tells of that again at the next start.</summary>
public static class ResultConfirmed
{
    public sealed class Request : Endpoint<Response>
    {
        /// <param name="resultNumber">The last one that was seen; 0 stands for all that there is.</param>
        public static void Fetch(ResponseHandling<Response> handling, int resultNumber = 0) =>
            Get("gachaj/result_confirmed", handling, resultNumber > 0 ? [resultNumber] : []);

        /// <summary>For whoever shows an answer as soon as it is there; nobody waits for this one.</summary>
        public static void Report(ApiResponse seen)
        {
            if (seen.ResultNumber > 0)
                Get("gachaj/result_confirmed", ResponseHandling<Response>.CreateAsNoHandling(), Failures.Silent, seen.ResultNumber);
        }
    }

    public sealed class Response() : ApiResponse();
}
