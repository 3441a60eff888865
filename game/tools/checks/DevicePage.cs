/*
 * Shows what the device reports and lets its clipboard and notices be tried. The button only
 * prepares a notice; OnPaused hands it to the device once the game is paused.
 */
namespace Game.Tools;

/// <summary>What the system around the game does for it, here and now: it differs from one to the next.</summary>
public sealed class DevicePage() : ToolPage(ToolGroup.Checks, "裝置")
{
    const double NoticeSeconds = 10;

    Notice? notice;

    public override bool NeedsPlayer => false;

    static IDevice Device => Live.Device;

    protected override void Start()
    {
        Form.Fact("資料夾", Device.DataFolder);
        Form.Fact("剩餘空間", $"{Device.FreeSpace / 1e9:0.0} GB");
        Form.Fact("推播位址", Device.PushToken is { Length: > 0 } token ? token : "-");
        var advertising = Form.Fact("廣告ID", "…");
        // The answer may come later: the field shows … until then, and - if the answer is empty.
        Device.AskAdvertisingId().Then(answer => advertising.Value = answer.Result is { Length: > 0 } id ? id : "-");
        var text = Form.Field("文字", "渡鴉公會");
        Form.Actions(("複製", () => Device.Clipboard = text.Value), ("貼上", () => Form.Tell(Device.Clipboard)));
        Form.Actions(("縮小後10秒通知", () =>
        {
            // Takes the text as it is at this press; a later edit needs another press.
            notice = new Notice("Korvid Tactics", text.Value, TimeSpan.FromSeconds(NoticeSeconds));
            Form.Tell("請把視窗縮小，等待通知。");
        }));
        Live.Stage.Paused += OnPaused;
    }

    /// <summary>
    /// The stage holds the handler, so the page must take it back when it goes.
    /// </summary>
    protected override void OnDestroyed() => Live.Stage.Paused -= OnPaused;

    /// <summary>In place of the game's own.</summary>
    void OnPaused(bool isPaused)
    {
        // The notice is kept, so each later pause hands it over again.
        if (isPaused && notice != null)
            Device.Notice = notice;
    }
}
