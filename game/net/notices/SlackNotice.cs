using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using Game.Http;

namespace Game.Net;

/// <summary>Collects what has gone wrong, and posts it to the developers' channel that a setting names; nowhere without one.</summary>
public static class SlackNotice
{
    const int TextByteLimit = 1_000_000;
    const string Code = "```";

    // One a thread, as the game is.
    [ThreadStatic] static string? text, channel;

    /// <summary>Where posts arrive, "#all" or "@somebody"; whatever else it says, the setting decides.</summary>
    public static string Channel
    {
        get => channel ?? DefaultChannel;
        set => channel = value;
    }

    public static bool IsWanted => Address != "";

    public static string Text => text ?? "";

    static string Address => Environment.GetEnvironmentVariable("KORVID_NOTICE_URL") ?? "";

    static string DefaultChannel => Environment.GetEnvironmentVariable("KORVID_NOTICE_CHANNEL") ?? "";

    /// <summary>Begins anew where more has gathered than anybody reads.</summary>
    public static void AppendText(string line) => text = Encoding.UTF8.GetByteCount(Text) > TextByteLimit ? line + "\n" : Text + line + "\n";

    public static void ClearText() => text = null;

    /// <summary>Posts what was collected, if there is something. It stays until it is cleared.</summary>
    /// <param name="onFinished">Told why it failed; nothing where it worked.</param>
    public static void Post(Action<string> onFinished)
    {
        if (Text == "")
            return;
        if (!WebAddress.IsSafe(Address))
        {
            onFinished("KORVID_NOTICE_URL");
            return;
        }
        var payload = RecordJson.Write(new
        {
            text = Describe(Text),
            channel = Channel is ['#' or '@', ..] ? Channel : DefaultChannel,
            username = $"Korvid Tactics {WebServer.AppVersion}",
            icon_emoji = ":feet:",
        });
        Http.Http.Instance!.Enqueue(new Posting(new RequestSetting(Verb.Post, Address) { Json = payload }, onFinished));
    }

    static string Describe(string body)
    {
        var now = ServerSyncTime.Instance?.DateTimeNow.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture) ?? "unknown";
        return string.Join('\n', $"*server time* {now}", $"*os* {RuntimeInformation.OSDescription}", Code, body, Code);
    }

    sealed class Posting(RequestSetting setting, Action<string> onFinished) : Request(nameof(SlackNotice), setting)
    {
        public override bool IsAwaited => false;

        protected override bool Handle(HttpAnswer answer)
        {
            onFinished(answer switch { { Error: not "" } => answer.Error, { Status: 200 } => "", _ => $"{answer.Status}" });
            return true;
        }
    }
}
