namespace Game.UI.Kit;

/// <summary>
/// Shows pages of the guild's server in its own place, as documents of the game itself. What they can't show opens in the
/// system's browser.
/// </summary>
public sealed class WebViewRange : BaseBehaviour
{
    const int VoiceLines = 19;

    readonly Stack<Uri> history = [];
    Uri address = null!;
    SoundSource? voice;

    public SceneNode Content = null!;

    /// <summary>Told when there is nothing to be seen here, or the page itself wants to go.</summary>
    public Action? Left { get; set; }

    /// <summary>Told how many notices are still unread, when the page says so.</summary>
    public Action<int>? InfoCntAction { get; set; }

    public void Show(string url) => Show(new Uri(url));

    /// <summary>Shows the page from which a link led here; false if there was none.</summary>
    public bool GoBack()
    {
        if (!history.TryPop(out var before))
            return false;
        Show(before);
        return true;
    }

    protected override void OnDestroyed() => SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);

    void Show(Uri page)
    {
        address = page;
        StartRoutine(Load());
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
            Left?.Invoke();
            yield break;
        }
        foreach (var old in Content.Children.ToArray())
            old.DestroyNow();
        GetComponent<ScrollView>()!.Scrolled = 0;
        if (new DocumentWriter(Follow, text => Call(text, isTapped: true), text => Call(text, isTapped: false)).Write(page.Text, Content))
            yield break;
        var question = MessageDialogCanvas.Ask(TextId.OPEN_IN_BROWSER);
        yield return question;
        if (question.IsAccepted)
            Browser.Open(address.AbsoluteUri);
        Left?.Invoke();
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
        Show(target);
    }

    /// <param name="isTapped">Whether the player wanted it. No page opens another program by itself.</param>
    void Call(string text, bool isTapped)
    {
        if (PageCall.Parse(text) is not { } call)
            return;
        switch (call.Name)
        {
            case "close":
                Left?.Invoke();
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
