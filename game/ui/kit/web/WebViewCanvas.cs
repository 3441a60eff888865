namespace Game.UI.Kit;

/// <summary>A page of the guild's server, over everything else.</summary>
public sealed class WebViewCanvas : GameWindow
{
    const string TemplatePath = "UI/WebView/WebViewCanvas";

    public Text PageTitle = null!;
    public Button BackButton = null!;
    public WebViewRange Page = null!;

    /// <param name="path">Of the page on the game's server, which is told who reads it.</param>
    /// <param name="addParameters">What the address ends with.</param>
    public static WebViewCanvas OpenAndLoadWithMemberData(string title, string path, params IEnumerable<object> addParameters) =>
        OpenAndLoadOnFullScreen(title, string.Join('/', addParameters.Prepend(WebServer.CreatePageUrl(path).TrimEnd('/'))));

    public static WebViewCanvas OpenAndLoadOnFullScreen(string title, string url)
    {
        var view = Open<WebViewCanvas>(TemplatePath);
        view.PageTitle.Value = title;
        view.Page.Left = view.Close;
        view.Page.Show(url);
        return view;
    }

    protected override void Start() => BackButton.SetButtonOnClick(OnBack, SoundPlayer.SE_CANCEL);

    protected override void OnBack()
    {
        if (!Page.GoBack())
            Close();
    }
}
