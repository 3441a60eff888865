namespace Game.UI;

/// <summary>
/// How windows come and go: they grow a little into their place, and fade away. A window below another one steps back
/// until it is the foremost again. Also while the game is paused. From its opening on until it begins to close, a window
/// has the back key.
/// </summary>
public sealed class WindowMotion : Component
{
    const float SmallScale = 0.92f;
    const double OpenSeconds = 0.22;
    const double VeilSeconds = 0.15;
    const double CloseSeconds = 0.12;
    const float BackScale = 0.84f;

    // One list a thread, as the engine's stage is: tests run side by side.
    [ThreadStatic] static List<WindowMotion>? open;

    /// <summary>The window itself; what lies behind it only fades.</summary>
    public CanvasGroup Window = null!;

    public CanvasGroup? Veil;

    Action? back;
    bool holdsBackKey;
    Action? afterwards;

    /// <summary>What the back key does; without it, the key belongs to whatever lies behind.</summary>
    public Action? Back
    {
        get => back;
        set
        {
            back = value;
            HoldBackKey(back != null && open?.Contains(this) == true);
        }
    }

    /// <summary>Fades the window out; meanwhile touches and the back key reach what lies behind it.</summary>
    public IEnumerator Close()
    {
        Leave();
        foreach (var group in Groups)
            group.TakesTouches = false;
        foreach (var group in Groups)
            Fade(group, to: 0, CloseSeconds, Ease.InQuad);
        yield return Delay.RealSeconds(CloseSeconds);
    }

    /// <summary>For a window that comes again, as soon as its node is switched on.</summary>
    public void CloseAndHide() => CloseAnd(() => Node.Active = false);

    public void CloseAndDestroy() => CloseAnd(() => Node.Destroy());

    protected override void OnEnabled()
    {
        SoundPlayer.PlaySE(SoundPlayer.SE_WINDOW);
        foreach (var group in Groups)
            (group.Alpha, group.TakesTouches) = (0, true);
        Window.Transform.LocalScale = new Vector3(SmallScale);
        Window.Transform.ScaleTo(1, OpenSeconds, Ease.OutBack).InRealTime();
        Fade(Window, to: 1, OpenSeconds, Ease.OutQuad);
        if (Veil != null)
            Fade(Veil, to: 1, VeilSeconds, Ease.OutQuad);
        open ??= [];
        open.LastOrDefault()?.Step(BackScale);
        open.Add(this);
        HoldBackKey(back != null);
    }

    protected override void OnDisabled()
    {
        Leave();
        EndClosing();
    }

    IEnumerable<CanvasGroup> Groups => Veil == null ? [Window] : [Window, Veil];

    void CloseAnd(Action then)
    {
        afterwards = then;
        // What can't be seen needs no time to fade.
        if (Node.ActiveInHierarchy)
            StartRoutine(Steps());
        else
            EndClosing();

        IEnumerator Steps()
        {
            yield return Close();
            EndClosing();
        }
    }

    /// <summary>Also when the page behind is switched off in the middle of it: the window must not come back with the page.</summary>
    void EndClosing()
    {
        var then = afterwards;
        afterwards = null;
        then?.Invoke();
    }

    void Leave()
    {
        HoldBackKey(false);
        var isForemost = open?.LastOrDefault() == this;
        open?.Remove(this);
        if (isForemost)
            open?.LastOrDefault()?.Step(1);
    }

    void HoldBackKey(bool isHeld)
    {
        if (isHeld == holdsBackKey)
            return;
        holdsBackKey = isHeld;
        if (isHeld)
            BackButtonControllerUtility.AddAction(OnBackKey);
        else
            BackButtonControllerUtility.RemoveAction(OnBackKey);
    }

    void OnBackKey() => back?.Invoke();

    void Step(float scale) => Window.Transform.ScaleTo(scale, OpenSeconds, Ease.OutQuad).InRealTime();

    static void Fade(CanvasGroup group, float to, double seconds, Ease ease) =>
        Live.Tweens.To(group, () => group.Alpha, alpha => group.Alpha = alpha, to, seconds, ease).InRealTime();
}
