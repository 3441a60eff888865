using Game.Network.Http;
using Korvid.Network.Http;

namespace Game.Network.Api;

/// <summary>
/// Base of everything that the client can ask of the game server. An endpoint is an address, what it sends, and which
/// records its answer brings; the rest is here.
/// </summary>
public abstract class Endpoint<TResponse> where TResponse : Response, new()
{
    /// <summary>Whether no request of this kind is on its way.</summary>
    public static bool IsFinished => Korvid.Network.Http.Http.Instance!.IsRequestFinished(Identifier);

    static string Identifier => typeof(TResponse).FullName!;

    /// <summary>Asks; values become further parts of the address.</summary>
    protected static void Get(string path, ResponseHandling<TResponse> handling, params IEnumerable<object> values) =>
        Send(Verb.Get, ServerCompositor.ComposeOfWeb.CreateUrl(path, values), null, handling, Failures.Standard, WebServer.CreateHeader());

    /// <summary>Sends a record's fields, if there is one.</summary>
    protected static void Post(string path, object? payload, ResponseHandling<TResponse> handling, Failures failures = Failures.Standard) =>
        Post(path, payload, handling, WebServer.CreateHeader(), failures);

    protected static void Post(string path, object? payload, ResponseHandling<TResponse> handling, Dictionary<string, string> header,
        Failures failures = Failures.Standard) =>
        Send(Verb.Post, ServerCompositor.ComposeOfWeb.CreateUrl(path), payload, handling, failures, header);

    /// <summary>Sends a record's fields; nobody waits for the answer, and a failure ends in silence.</summary>
    protected static void PostSilently(string path, object? payload) =>
        Post(path, payload, ResponseHandling<TResponse>.CreateAsNoHandling(), Failures.Silent);

    static void Send(Verb verb, string url, object? payload, ResponseHandling<TResponse> handling, Failures failures,
        Dictionary<string, string> header)
    {
        var setting = new RequestSetting(verb, url) { Header = header };
        if (payload is not null)
            setting.FormParam["payload"] = RecordJson.Write(payload);
        else if (verb == Verb.Post)
            setting.FormParam["form"] = "nothing";
        Korvid.Network.Http.Http.Instance!.Enqueue(new ApiRequest<TResponse>(Identifier, setting, handling, failures));
    }
}
