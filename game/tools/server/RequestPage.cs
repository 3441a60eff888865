/*
 * Sends requests to the game's server and tells how they went. The two downloads end in callbacks,
 * Keep for a file and Show for a picture, and both first tell the status, the size and the error.
 * Measure runs as a routine instead, since it has to wait for an API answer.
 */
using Game.Http;
using static System.Text.Encoding;
using AtPublisher = Game.Net.Api.Accountj.Kestrow;

namespace Game.Tools;

/// <summary>Gets a file or a picture from the server, and measures how long an answer takes.</summary>
public sealed class RequestPage() : ToolPage(ToolGroup.Server, "請求")
{
    /// <summary>
    /// One name for whatever is fetched, so each successful download replaces the one before.
    /// </summary>
    const string FileName = "temp1.bin";
    const int Shown = 120;

    SceneNode room = null!;

    protected override void Start()
    {
        var file = Form.Field("檔案", "master/data3.json");
        Form.Actions(("下載檔案", () => FileRequest.Fetch(file.Value, Keep)));
        var path = Form.Field("圖片", "info/img/banner1.png");
        room = Form.Space(150);
        Form.Actions(("下載圖片", () => TextureRequest.Fetch(new RequestSetting(Verb.Get, WebServer.CreateUrl(path.Value)) { Header = WebServer.CreateHeader() }, Show)));
        Form.Section("回應時間");
        Form.Actions(("info/events", () => StartRoutine(Measure<Info.Response>(Info.Request.Fetch))), ("accountj/Kestrow", () => StartRoutine(Measure<AtPublisher.Response>(AtPublisher.Request.Fetch))));
    }

    void Show(HttpAnswer answer)
    {
        Tell(answer);
        // An answer that gives no texture leaves only the line from Tell.
        if (TextureRequest.GetTexture(answer) is { } texture)
            ToolForm.Show(new Sprite(texture), room);
    }

    void Keep(HttpAnswer answer)
    {
        Tell(answer);
        // Any other status stops here, so an error's body never replaces the kept file.
        if (answer.Status != 200)
            return;
        File.WriteAllBytes(Path.Combine(Live.Device.DataFolder, FileName), answer.Body);
        var text = UTF8.GetString(answer.Body);
        // The smaller length keeps the range inside the text: 50 characters are shown whole, 5000
        // are cut to 120.
        Form.Tell($"{FileName}：{text[..Math.Min(Shown, text.Length)]}");
    }

    void Tell(HttpAnswer answer) => Form.Tell($"{answer.Status} {answer.Body.Length:N0} bytes {answer.Error}");

    /// <summary>
    /// Takes the difference in real time around the wait and drops the answer: 0.25 seconds are
    /// told as 250(ms).
    /// </summary>
    IEnumerator Measure<T>(Action<ResponseHandling<T>> fetch) where T : ApiResponse, new()
    {
        var start = Live.Clock.RealTime;
        yield return Connection.Wait(fetch, out _);
        Form.Tell($"{(Live.Clock.RealTime - start) * 1000:0.####}(ms)");
    }
}
