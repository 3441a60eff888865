using Game.Http;

namespace Game.Net.Api;

/// <summary>
/// Base of everything that the client can ask of the game server. An endpoint is an address, what it sends, and which
/// records its answer brings; the rest is here.
/// </summary>
public abstract class Endpoint<TResponse> where TResponse : ApiResponse, new()
{
    /// <summary>Whether no request of this kind is on its way.</summary>
    public static bool IsFinished => Http.Http.Instance!.IsRequestFinished(Identifier);

    static string Identifier => typeof(TResponse).FullName!;

    /// <summary>Asks; values become further parts of the address.</summary>
    protected static void Get(string path, ResponseHandling<TResponse> handling, params IEnumerable<object> values) =>
        Get(path, handling, Failures.Standard, values);

    protected static void Get(string path, ResponseHandling<TResponse> handling, Failures failures, params IEnumerable<object> values)
    {
        var setting = new RequestSetting(Verb.Get, WebServer.CreateUrl(path, values)) { Header = WebServer.CreateHeader() };
        Send(setting, handling, failures);
    }

    /// <summary>Asks for what a member has; the player's own needs no number.</summary>
    protected static void GetOf(int memberId, string path, ResponseHandling<TResponse> handling) =>
        Get(path, handling, memberId > 0 ? memberId : "");

    /// <summary>Sends a record's fields, or an anonymous object's, if there is one.</summary>
    protected static void Post(string path, ResponseHandling<TResponse> handling, object? payload = null,
        Failures failures = Failures.Standard, Dictionary<string, string>? header = null)
    {
        var setting = new RequestSetting(Verb.Post, WebServer.CreateUrl(path)) { Header = header ?? WebServer.CreateHeader() };
        if (payload is null)
            setting.FormParam["form"] = "nothing";
        else
            setting.FormParam["payload"] = RecordJson.Write(payload);
        Send(setting, handling, failures);
    }

    /// <summary>Sends something; nobody waits for the answer, and a failure ends in silence.</summary>
    protected static void PostSilently(string path, object payload) =>
        Post(path, ResponseHandling<TResponse>.CreateAsNoHandling(), payload, Failures.Silent);

    static void Send(RequestSetting setting, ResponseHandling<TResponse> handling, Failures failures)
    {
        // By this the server knows a request that is sent again, and does it once.
        setting.Header["X-REQUEST"] = Guid.NewGuid().ToString("N");
        Http.Http.Instance!.Enqueue(new ApiRequest<TResponse>(Identifier, setting, handling, failures));
    }
}
