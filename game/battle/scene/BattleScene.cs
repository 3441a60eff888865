using Game.Production;

namespace Game.Battle.Scene;

/// <summary>
/// Where a battle is seen. It owns the rules, lets them go on sixty times a second of real time, and tells everybody who has
/// joined what happens. The rules stand still while one of these is busy with showing it.
/// </summary>
public sealed class BattleScene : SingletonBehaviour<BattleScene>, IBattleStage
{
    const double StepSeconds = 1.0 / 60;

    /// <summary>The battlefield's picture as a share of the screen, for whoever has chosen plain graphics.</summary>
    const float PlainGraphics = 0.5f;

    readonly List<BattleListener> listeners = [];
    readonly List<IPending> beforePlay = [];
    Outcome? nextPlay;
    double owed;
    CameraBlur? picture;
    bool hasField;
    bool isUncovered;

    public BattleField Field = null!;
    public BattleUnits Units = null!;

    /// <summary>What stands over heads: a canvas that lies under all others.</summary>
    public SceneNode Heads = null!;

    /// <summary>A share of a hit jumps out of somebody. What shows HP follows it, not the rules, which are ahead.</summary>
    public event Action<Hit>? HitShown;

    /// <summary>Null until the scene has found its battle, and when it has none.</summary>
    public BattleController? Battle { get; private set; }

    public bool IsBusy => nextPlay != null || hasField && NowLoading.Instance is { IsRunning: true } || listeners.Exists(static listener => listener.IsBusy);

    /// <summary>From now on the listener hears all that happens, after those who have joined before.</summary>
    /// <param name="waitsForPlayer">It may be busy for as long as the player likes. Nobody waits for others longer than a minute.</param>
    public void Join(IBattleStage listener, bool waitsForPlayer = false) => listeners.Add(new BattleListener(listener, waitsForPlayer));

    /// <summary>Called by whoever lets a number jump out of somebody.</summary>
    public void ShowHit(Hit share) => Guard.RunAll(HitShown, share);

    /// <summary>The next action is shown only when this has ended; all else goes on.</summary>
    public void HoldNextPlay(IPending until) => beforePlay.Add(until);

    void IBattleStage.Build(int wave)
    {
        Tell(listener => listener.Build(wave));
        hasField = true;
    }

    void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance) => Tell(listener => listener.Enter(units, entrance));

    void IBattleStage.Leave(IReadOnlyList<Character> party) => Tell(listener => listener.Leave(party));

    void IBattleStage.Announce(Notice notice) => Tell(listener => listener.Announce(notice));

    void IBattleStage.Turn(Character? unit, GimmickBase? gimmick) => Tell(listener => listener.Turn(unit, gimmick));

    void IBattleStage.Refresh(Shown what) => Tell(listener => listener.Refresh(what));

    void IBattleStage.Move(Character unit, int from) => Tell(listener => listener.Move(unit, from));

    void IBattleStage.Ail(Character unit, State state, Hit? hit) => Tell(listener => listener.Ail(unit, state, hit));

    void IBattleStage.Play(Outcome outcome)
    {
        nextPlay = outcome;
        PlayWhenFree();
    }

    void IBattleStage.Fall(IReadOnlyList<Character> units) => Tell(listener => listener.Fall(units));

    void IBattleStage.Act(GimmickBase gimmick, Character? thrown) => Tell(listener => listener.Act(gimmick, thrown));

    void IBattleStage.Say(PlateKind kind, IReadOnlyList<Plate> plates) => Tell(listener => listener.Say(kind, plates));

    void IBattleStage.Save() => Tell(static listener => listener.Save());

    void IBattleStage.End(BattleWinLose result) => Tell(listener => listener.End(result));

    protected override void OnCreated()
    {
        base.OnCreated();
        // Otherwise the interface would wipe out the field.
        UICamera.Instance?.setClearFlags(ClearMode.Nothing);
    }

    protected override void Start()
    {
        picture = Live.Find("CameraPivot")?.GetInTree<CameraBlur>();
        var settings = StoredSettings.Open();
        var productions = BattleProductions.Create(Node, Units, settings);
        productions.Shown += _ => Units.Refresh();
        Join(productions);
        Battle = BattleOpening.Open(settings, this);
        if (Battle == null)
            NowLoading.Instance!.LeaveFor(SceneList.HOME);
    }

    protected override void FrameStep()
    {
        if (picture != null)
            picture.Scale = MainLocalSaveData.Instance.option_etc_graphics ? 1 : PlainGraphics;
        if (Battle == null || Live.Clock.Scale <= 0)
            return;
        foreach (var listener in listeners)
            listener.Watch(Live.Clock.UnscaledDelta);
        PlayWhenFree();
        for (owed += Live.Clock.UnscaledDelta; owed + Clock.Tolerance >= StepSeconds && Battle != null; owed -= StepSeconds)
            Step(Battle);
        Uncover();
    }

    protected override void OnDestroyed()
    {
        UICamera.Instance?.restoreClearFlags();
        SoundPlayer.StopBGM();
        BattleHelper.ResetTimeScale();
        Live.Device.MaySleep = true;
        base.OnDestroyed();
    }

    void Tell(Action<IBattleStage> call)
    {
        listeners.RemoveAll(static listener => listener.IsGone);
        foreach (var listener in listeners.ToArray())
            listener.Hear(call);
    }

    /// <summary>Whoever led here has covered the screen. What is seen first is a field that is whole.</summary>
    void Uncover()
    {
        if (isUncovered || !hasField || listeners.Exists(static listener => listener.IsBusy))
            return;
        isUncovered = true;
        NowLoading.Instance?.EndLoading();
    }

    void PlayWhenFree()
    {
        beforePlay.RemoveAll(static held => held.IsDone);
        if (nextPlay != null && beforePlay.Count == 0)
            Play(nextPlay);
    }

    void Play(Outcome outcome)
    {
        nextPlay = null;
        Tell(listener => listener.Play(outcome));
    }

    void Step(BattleController battle)
    {
        try
        {
            battle.Update();
        }
        catch (Exception error)
        {
            // What is stored is the last turn's beginning: the title offers to go on from there.
            Guard.Report(this, error);
            Battle = null;
            Recovery.ToTitleAfter(TextManager.Get(TextId.ERROR_TEXT_DATA_RECEIVE_FAILED));
        }
    }
}
