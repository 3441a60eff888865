/*
 * Opens the address in the field in one of three ways: within the page, full screen as in the
 * game, or in the browser. All three go through Open, which reads the field at the press and
 * refuses what WebAddress.IsSafe turns down.
 */
namespace Game.Tools;

/// <summary>Shows any web page as the game does, and the links to the publisher's pages where a setting names their service.</summary>
public sealed class WebPage() : ToolPage(ToolGroup.Server, "網頁")
{
    WebViewRange range = null!;

    protected override void Start()
    {
        var address = Form.Field("位址", WebServer.CreatePageUrl("info/events"));
        Form.Actions(("在這裡打開", () => Open(range.Show)),
            ("在遊戲中打開", () => Open(url => ShowAlone(WebViewCanvas.OpenAndLoadOnFullScreen("網頁", url)))),
            ("在瀏覽器打開", () => Open(url => Browser.Open(url))));
        // The first button reads this field only when pressed, so it may be created after the
        // button.
        range = Template.Create<WebViewRange>("UI/WebView/WebViewRange", Form.Space(500));
        // Without a named publisher the section with its links is left out.
        if (!Publisher.IsNamed)
            return;
        Form.Section("營運商的頁面");
        Form.Actions(("會員", () => Browser.Open(KestrowSystem.GetKestrowMemberURL())), ("綁定", () => Browser.Open(KestrowSystem.GetBindingUrl())),
            ("付款", () => Browser.Open(KestrowSystem.GetBillingUrl())));

        void Open(Action<string> show)
        {
            if (WebAddress.IsSafe(address.Value))
                show(address.Value);
            else
                Form.Tell("這不是網址。");
        }
    }
}
