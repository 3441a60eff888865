namespace Game.UI.Kit;

/// <summary>
/// Shows the pages of the guild's server over everything else, as documents of the game itself. What they can't show opens
/// in the system's browser.
/// </summary>
public sealed class WebViewCanvas : GameWindow
{
    const string TemplatePath = "UI/WebView/WebViewCanvas";
    const int VoiceLines = 19;

    readonly Stack<Uri> history = [];
    Uri address = null!;
    SoundSource? voice;

    public Text PageTitle = null!;
    public Button BackButton = null!;
    public SceneNode Content = null!;

    /// <summary>Told how many notices are still unread, when the page says so.</summary>
    public Action<int>? InfoCntAction { get; set; }

    /// <param name="path">Of the page on the game's server, which is told who reads it.</param>
    /// <param name="addParameters">What the address ends with.</param>
    public static WebViewCanvas OpenAndLoadWithMemberData(string title, string path, params IEnumerable<object> addParameters) =>
        OpenAndLoadOnFullScreen(title, string.Join('/', addParameters.Prepend(WebServer.CreatePageUrl(path).TrimEnd('/'))));

    public static WebViewCanvas OpenAndLoadOnFullScreen(string title, string url)
    {
        var view = Open<WebViewCanvas>(TemplatePath);
        view.PageTitle.Value = title;
        view.address = new Uri(url);
        return view;
    }

    protected override void Start()
    {
        BackButton.SetButtonOnClick(OnBack, SoundPlayer.SE_CANCEL);
        StartRoutine(Load());
    }

    protected override void OnBack()
    {
        if (!history.TryPop(out var before))
        {
            Close();
            return;
        }
        address = before;
        StartRoutine(Load());
    }

    protected override void OnDestroyed()
    {
        SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);
        base.OnDestroyed();
    }

    IEnumerator Load()
    {
        var page = new PageRequest(address.AbsoluteUri);
        Http.Http.Instance!.SendNow(page);
        MinimumProgressDisplay.ShowAsConnection();
        try
        {
            yield return Delay.Until(() => page.IsFinish);
        }
        finally
        {
            MinimumProgressDisplay.Hide();
        }
        if (page.Text == null)
        {
            yield return MessageDialogCanvas.Tell(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED);
            Close();
            yield break;
        }
        foreach (var old in Content.Children.ToArray())
            old.DestroyNow();
        if (new DocumentWriter(Follow, text => Call(text, isTapped: true), text => Call(text, isTapped: false)).Write(page.Text, Content))
            yield break;
        var question = MessageDialogCanvas.Ask(TextId.OPEN_IN_BROWSER);
        yield return question;
        if (question.IsAccepted)
            Browser.Open(address.AbsoluteUri);
        Close();
    }

    /// <summary>Pages of the same server stay in the game.</summary>
    void Follow(string link)
    {
        if (!Uri.TryCreate(address, link, out var target))
            return;
        if (target.Scheme != address.Scheme || target.Authority != address.Authority)
        {
            Browser.Open(target.AbsoluteUri);
            return;
        }
        history.Push(address);
        address = target;
        StartRoutine(Load());
    }

    /// <param name="isTapped">Whether the player wanted it. No page opens another program by itself.</param>
    void Call(string text, bool isTapped)
    {
        if (PageCall.Parse(text) is not { } call)
            return;
        switch (call.Name)
        {
            case "close":
                Close();
                break;
            case "open_browser" when isTapped:
                Browser.Open(call.Arguments[0]);
                break;
            case "new_info_count" when call.Number(0) is { } count:
                InfoCntAction?.Invoke(count);
                break;
            case "load_voice" when call.Number(0) is { } series:
                for (var line = 1; line <= VoiceLines; line++)
                    SoundPlayer.LoadVoice(series, line);
                break;
            case "play_voice" when call.Number(0) is { } speaker && call.Number(1) is { } line:
                SoundPlayer.StopSE(voice);
                voice = SoundPlayer.PlayVoice(speaker, line);
                break;
            case "stop_voice":
                SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);
                voice = null;
                break;
        }
    }
}
