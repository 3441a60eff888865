using Game.Http;

namespace Game.Net.Api;

/// <summary>
/// Downloads a file. But for an expired log-in, whoever asked gets every outcome, failures included, and looks at the
/// status.
/// </summary>
public class FileRequest(RequestSetting setting, Action<HttpAnswer> onEnded) : WebRequest(setting.Url, setting)
{
    /// <summary>Asks for a file below a base address that the server has named, or on the game server.</summary>
    public static void Fetch(string file, Action<HttpAnswer> onEnded, string baseUrl = "")
    {
        var setting = new RequestSetting(Verb.Get, ServerAt(baseUrl).CreateUrl(file)) { Header = WebServer.CreateHeader() };
        Http.Http.Instance!.Enqueue(new FileRequest(setting, onEnded));
    }

    /// <summary>The port is always the game server's own: one that the address names doesn't count, nor does what follows it.</summary>
    static ServerComposition ServerAt(string baseUrl)
    {
        var web = ServerCompositor.ComposeOfWeb;
        return baseUrl.Split(':') is [var scheme, var host, ..] ? new ServerComposition(scheme, host.Trim('/'), web.Port) : web;
    }

    protected override object Read(byte[] body) => body;

    protected override void HandleSuccess(HttpAnswer answer) => onEnded(answer);

    protected override bool HandleFailure(HttpAnswer answer)
    {
        if (answer.Status == 401)
            return base.HandleFailure(answer);
        onEnded(answer);
        return true;
    }
}
