using Korvid.Network.Http;

namespace Game.Network.Http;

/// <summary>
/// Downloads a file. But for an expired log-in, whoever asked gets every outcome, failures included, and looks at the
/// status.
/// </summary>
public sealed class FileRequest(RequestSetting setting, Action<HttpAnswer> onEnded) : WebRequest(setting.Url, setting)
{
    /// <summary>Asks for a file below a base address that the server has named, or on the game server.</summary>
    public static void Fetch(string file, Action<HttpAnswer> onEnded, string baseUrl = "")
    {
        var server = baseUrl == "" ? ServerCompositor.ComposeOfWeb : ServerComposition.Of(new Uri(baseUrl));
        var setting = new RequestSetting(Verb.Get, server.CreateUrl(file)) { Header = WebServer.CreateHeader() };
        Korvid.Network.Http.Http.Instance!.Enqueue(new FileRequest(setting, onEnded));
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
