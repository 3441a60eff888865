namespace Game.Story;

/// <summary>Plays the pages of a story, and turns them as the player or the page itself wishes.</summary>
public sealed class Director : BaseBehaviour
{
    const float PauseMessageSeconds = 10;

    Staff[] staff = null!;
    List<Scenario> pages = [];
    IEnumerator? process;
    int index;
    double turnsAt;
    bool isOpen;
    bool completeFlag;

    /// <summary>How a page was left.</summary>
    public enum EventType
    {
        None = 0,
        SkipToLast = 1,
        SkipAnimation = 2,
        PlayPrevious = 3,
        PlayNext = 4,
        PlayNextInAuto = 5,
    }

    public UIHub Hub { get; private set; } = null!;

    public StoryResources Resources { get; } = new();

    public EventType LatestExecutedEvent { get; private set; }

    /// <summary>Called once, when the last page has been left.</summary>
    public Action? OnCompleted { get; set; }

    /// <summary>The page that is shown, from 0; the one that comes while pages change.</summary>
    public int PageIndex => index;

    /// <summary>Whether the page moves still: a tap then shows all of it, and the next one turns it.</summary>
    public bool IsDirecting
    {
        get
        {
            foreach (var member in staff)
                if (member.IsDirecting)
                    return true;
            return false;
        }
    }

    bool IsLast => index == pages.Count - 1;

    public static Director AddComponentTo(SceneNode node, UIHub hub)
    {
        var director = node.AddComponent<Director>();
        director.Init(hub);
        return director;
    }

    /// <summary>Loads what the pages need; what can't be had is done without.</summary>
    public IEnumerator Preload(List<Scenario> scenario)
    {
        pages = scenario;
        foreach (var page in pages)
            Direct(page, static (member, page) => member.Preload(page));
        yield return Delay.Until(() => Resources.IsLoadEnd);
    }

    /// <summary>Begins with the first page. A story without pages has ended.</summary>
    public void Play() => process = PlayPages();

    public void OnClickedNext()
    {
        if (isOpen && IsDirecting)
        {
            LatestExecutedEvent = EventType.SkipAnimation;
            foreach (var member in staff)
                Guard.Run(this, member.Skip);
        }
        else
            Turn(EventType.PlayNext, index + 1);
    }

    public void OnClickedPrevious()
    {
        if (index > 0)
            Turn(EventType.PlayPrevious, index - 1);
    }

    /// <summary>To the last page and, from there or on the way there, to the end.</summary>
    public void OnClickedSkip()
    {
        completeFlag = !isOpen && IsLast;
        Turn(EventType.SkipToLast, IsLast ? pages.Count : pages.Count - 1);
    }

    /// <summary>Holds the time of a page that has animated pictures, or lets it go on; false for all others.</summary>
    public bool ChangePauseState()
    {
        if (process is null || index >= pages.Count || pages[index].AnimEffectList.Count == 0)
            return false;
        var pauser = Pauser.Instance!;
        if (pauser.IsPause)
        {
            pauser.Resume();
            Hub.CloseInstantMessage();
        }
        else
        {
            StartRoutine(GoOnAfter(Hub.ShowInstantMessage("PAUSE", PauseMessageSeconds)));
            pauser.Pause();
        }
        return true;
    }

    /// <summary>Whoever taps the message away wants to see more.</summary>
    static IEnumerator GoOnAfter(AutoDestroyWindow message)
    {
        yield return message;
        if (Pauser.Instance is { IsPause: true } pauser)
            pauser.Resume();
    }

    protected override void FixedStep()
    {
        if (process is { } running && !running.MoveNext())
            process = null;
    }

    protected override void OnDestroyed()
    {
        Resources.UnLoadAll();
        if (Pauser.Instance is { IsPause: true } pauser)
            pauser.Resume();
    }

    void Init(UIHub hub)
    {
        Hub = hub;
        staff =
        [
            new SubtitleEffector(this), new CharacterEffector(this), new ScreenEffector(this), new SoundEffector(this),
            new BackgroundEffector(this), new AnimEffector(this), new StillImageEffector(this), new ShakeEffector(this),
        ];
        hub.NextButton.SetButtonOnClick(OnClickedNext);
        hub.BackButton.SetButtonOnClick(OnClickedPrevious);
        hub.SkipButton.SetButtonOnClick(OnClickedSkip);
        hub.ChangeControllerMode(ControlMode.Hidden);
    }

    // A step is 0.02 s of game time. Taps count while a page stands open.
    IEnumerator PlayPages()
    {
        while (!completeFlag && index < pages.Count)
        {
            var page = pages[index];
            Direct(page, static (member, page) => member.DirectSetup(page));
            yield return null;

            Hub.ChangeControllerMode(page.Control);
            Direct(page, static (member, page) => member.DirectStart(page));
            turnsAt = page.AutoInterval > 0 ? Live.Clock.Time + page.AutoInterval : double.PositiveInfinity;
            isOpen = !completeFlag;
            while (isOpen)
            {
                yield return null;
                if (Live.Clock.Time >= turnsAt)
                    Turn(EventType.PlayNextInAuto, index + 1);
            }

            Direct(page, static (member, page) => member.DirectFinish(page));
            while (Array.Exists(staff, static member => member.IsWaitingFinish))
                yield return null;
        }
        foreach (var member in staff)
            Guard.Run(this, member.Complete);
        Guard.RunAll(OnCompleted);
    }

    /// <summary>Leaves the page for another one; past the last one the story ends.</summary>
    void Turn(EventType wish, int target)
    {
        if (!isOpen)
            return;
        LatestExecutedEvent = wish;
        isOpen = false;
        completeFlag = target >= pages.Count;
        index = Math.Min(target, pages.Count - 1);
    }

    /// <summary>Lets everybody do their part. Where one fails, the others go on.</summary>
    void Direct(Scenario page, Action<Staff, Scenario> part)
    {
        foreach (var member in staff)
            Guard.Run(this, (member, page, part), static job => job.part(job.member, job.page));
    }
}
