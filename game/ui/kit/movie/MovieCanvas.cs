namespace Game.UI.Kit;

/// <summary>
/// Plays the opening film over everything that is there. Whoever opens it says what follows, and destroys it then.
/// </summary>
public sealed class MovieCanvas : BaseCanvas
{
    const string TemplatePath = "UI/Movie/MovieCanvas";
    const string FilmPath = "Movie/movie_0001";

    public Button m_endButton = null!;
    public FilmPlayer Player = null!;

    Action? m_actionOnFinished;
    MessageDialogCanvas? m_dialogCanvas;
    bool isOver;

    public static MovieCanvas Create() => Template.Create<MovieCanvas>(TemplatePath);

    public void SetActionOnFinished(Action action) => m_actionOnFinished = action;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_endButton.SetButtonOnClick(OnEndDialog, ButtonExtensions.NoSound);
        BackButtonControllerUtility.AddAction(OnEndDialog);
        Live.Stage.Paused += OnPaused;
        Player.Ended += OnEnd;
    }

    /// <summary>A film that can't be loaded is over at once: nobody waits before a black screen.</summary>
    protected override IEnumerator? StartSteps()
    {
        var film = Live.Resources.Request<Film>(FilmPath);
        yield return film;
        Player.Film = film.Result;
        Player.Volume = AudioManager.Instance?.VolumeBGM ?? 1;
        Player.Play();
        if (!Player.IsPlaying)
            OnEnd();
    }

    protected override void OnDestroyed()
    {
        BackButtonControllerUtility.RemoveAction(OnEndDialog);
        Live.Stage.Paused -= OnPaused;
        // Its pictures are many, and seen again only by who asks for them.
        Player.Film = null;
        Live.Resources.UnloadUnused();
    }

    /// <summary>Stops the film and asks whether to skip the rest.</summary>
    void OnEndDialog()
    {
        if (Player.Film == null || isOver || m_dialogCanvas != null)
            return;
        Player.Pause();
        m_dialogCanvas = MessageDialogCanvas.Create();
        m_dialogCanvas.ShowSelectDialog(TextManager.Get(TextId.TUTORIAL_MOVIE_SKIP), OnAnswer, isPause: true);
    }

    void OnAnswer(MessageDialogCanvas.Answer answer)
    {
        m_dialogCanvas = null;
        if (answer == MessageDialogCanvas.Answer.OK)
            OnEnd();
        else
            Player.Play();
    }

    void OnEnd()
    {
        if (isOver)
            return;
        isOver = true;
        Player.Stop();
        m_actionOnFinished?.Invoke();
    }

    /// <summary>Who comes back to the game finds the film where they left it.</summary>
    void OnPaused(bool isPaused)
    {
        if (isPaused)
            Player.Pause();
        else
            OnEndDialog();
    }
}
