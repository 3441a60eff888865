namespace Game.UI.Screens.Lottery;

/// <summary>Minds the lanterns: she greets whoever comes, finds something to do while nobody draws, and answers a tap.</summary>
public sealed class GachaHostess : Component
{
    const int HOSTESS_PHYLON = 3022;
    const int TRACK_BLEND = 0, TRACK_MOUTH = 1, TRACK_MAIN = 2;
    const string MOUTH_START = "blend-mouth-start", MOUTH_DEFAULT = "blend-mouth", MOUTH_CLOSE = "blend-mouth-close";
    const int EntryLine = 20, LastLine = 26, Actions = 3;
    const float MixSeconds = 0.1f;
    const double PauseSeconds = 8, FadeSeconds = 0.3;

    // What she says with each of her motions. Some are said with a closed mouth.
    static readonly int[] ActionLines = [22, 23, 21], TouchLines = [24, 25, 26];
    static readonly int[] SpokenLines = [23, 24, 25];

    Routine? life, speech;
    SoundSource? voice;

    public Button GachakoButton = null!;
    public SkeletonImage Gachako = null!;

    MotionTracks Tracks => Gachako.Tracks!;

    /// <summary>Greets the player.</summary>
    public void StartAnim()
    {
        Say(EntryLine, MOUTH_START);
        Begin(Act("start"));
    }

    /// <summary>Goes on with what she does while nobody draws. She may have been interrupted in the middle of something.</summary>
    public void StartDelayAnim()
    {
        Stand();
        Begin(null);
    }

    /// <summary>Is silent, and can't be tapped, until she goes on.</summary>
    public void Rest()
    {
        life?.Stop();
        GachakoButton.Interactable = false;
        SoundPlayer.SetVolumeSEFade(voice, 0, FadeSeconds);
        voice = null;
    }

    protected override void OnCreated()
    {
        for (var line = EntryLine; line <= LastLine; line++)
            SoundPlayer.LoadVoice(HOSTESS_PHYLON, line);
    }

    protected override void Start()
    {
        Tracks.Set(TRACK_BLEND, "blend", loops: true);
        GachakoButton.Clicked.Add(OnPushGachako);
    }

    protected override void OnDestroyed() => Rest();

    void OnPushGachako()
    {
        var touch = nsRandom.Range(0, Actions);
        Say(TouchLines[touch], MOUTH_DEFAULT);
        Begin(Act($"touch{touch + 1}"));
    }

    void Begin(IEnumerator? first)
    {
        life?.Stop();
        life = StartRoutine(Live(first));
    }

    IEnumerator Live(IEnumerator? first)
    {
        GachakoButton.Interactable = true;
        yield return first;
        for (; ; )
        {
            yield return Delay.Seconds(PauseSeconds * nsRandom.Range(1, 4));
            var action = nsRandom.Range(0, Actions);
            Say(ActionLines[action], MOUTH_DEFAULT);
            yield return Act($"action{action + 1}");
        }
    }

    /// <summary>Until its end she can't be disturbed.</summary>
    IEnumerator Act(string motion)
    {
        GachakoButton.Interactable = false;
        var played = Tracks.Set(TRACK_MAIN, motion);
        played.MixSeconds = MixSeconds;
        yield return Delay.Until(() => played.IsComplete);
        Stand();
        GachakoButton.Interactable = true;
    }

    void Stand() => Tracks.Set(TRACK_MAIN, "loop", loops: true).MixSeconds = 0;

    void Say(int line, string mouth)
    {
        voice?.Stop();
        voice = SoundPlayer.PlayVoice(HOSTESS_PHYLON, line);
        speech?.Stop();
        if (mouth == MOUTH_START || SpokenLines.Contains(line))
            speech = StartRoutine(MoveMouth(mouth));
    }

    IEnumerator MoveMouth(string motion)
    {
        Tracks.Set(TRACK_MOUTH, motion);
        yield return Delay.Until(() => !SoundPlayer.CheckPlaySound(voice));
        Tracks.Set(TRACK_MOUTH, MOUTH_CLOSE);
    }
}
