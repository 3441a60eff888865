using Game.Http;

namespace Game.Net;

/// <summary>Decides by the status of a failed request how it goes on.</summary>
static class StatusErrorHandler
{
    const int GatewayTimeout = 504;
    const int Unknown = -1;

    /// <summary>Returns true when the request is over, false when it waits to be sent again.</summary>
    delegate bool Handling(WebRequest request, HttpAnswer answer, string detail);

    static readonly Dictionary<int, Handling> Table = new()
    {
        [400] = Recovery.GoToTitle,
        [403] = Recovery.GoToTitle,
        [404] = Recovery.GoToTitle,
        [426] = Recovery.GoToTitle,
        [500] = Recovery.GoToTitle,
        [501] = Recovery.GoToTitle,
        [503] = Recovery.GoToMaintenance,
        [401] = Recovery.RetryAfterLogIn,
        [410] = Recovery.NotifyAccountBan,
        [409] = Recovery.Retry,
        [502] = Recovery.Retry,
        [GatewayTimeout] = Recovery.Retry,
        [507] = Recovery.RetryWithRoom,
    };

    public static bool Execute(WebRequest request, HttpAnswer answer, Failures failures)
    {
        if (answer.Status == 200)
            return Recovery.Retry(request, answer, $"client error\n{answer.Error}");
        // Nobody answered: as if a server on the way had waited too long.
        var code = answer.Status == 0 ? GatewayTimeout : answer.Status;
        if (!Table.TryGetValue(code, out var handling) || failures == Failures.AlwaysRetry && code is not (401 or 503 or 507))
            (code, handling) = (Unknown, Recovery.Retry);
        return handling(request, answer, Describe(answer.Status, code));
    }

    static string Describe(int received, int code) =>
        received == code ? $"status code {code}" : $"status code {received} | {code}";
}
