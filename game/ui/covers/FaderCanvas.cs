namespace Game.UI;

/// <summary>
/// Covers the whole screen with a colour, by and by, and uncovers it. A wish that comes while it fades is dropped, with
/// its callback; who must be heard calls <see cref="FadeStop"/> first.
/// </summary>
public sealed class FaderCanvas : BaseCanvas
{
    const string TemplatePath = "Prefabs/UI/Common/FaderCanvas";

    public Image BackGround = null!;
    public CanvasGroup CanvasGroup = null!;

    State m_state;
    Tween? tweener;
    bool m_chengedSortingOrder;

    enum State
    {
        NONE,
        FADE_IN,
        FADE_OUT,
        FADE_COLOR,
    }

    public bool IsFadeEnd => m_state == State.NONE;

    public override bool IsActive => base.IsActive && !IsFadeEnd;

    public static FaderCanvas Create(SceneNode? parent = null)
    {
        var fader = Template.Create<FaderCanvas>(TemplatePath, parent);
        fader.BackGround.Enabled = false;
        return fader;
    }

    /// <summary>Covers the screen, and leaves it covered.</summary>
    public void StartFade(double duration, Action? onEnd = null) => Begin(State.FADE_IN, () => Fade(from: 0, to: 1, duration, onEnd));

    /// <summary>Uncovers the screen.</summary>
    public void EndFade(double duration, Action? onEnd = null) => Begin(State.FADE_OUT, () => Fade(from: 1, to: 0, duration, onEnd));

    /// <summary>Changes the colour that covers the screen; without a duration the screen is uncovered at once.</summary>
    public void StartFadeColor(Color end, double duration, Ease ease, Action? onEnd = null) =>
        Begin(State.FADE_COLOR, () => FadeColor(BackGround.Color, end, duration, ease, onEnd));

    public void StartFadeColor(Color start, Color end, double duration, Ease ease, Action? onEnd = null) =>
        Begin(State.FADE_COLOR, () => FadeColor(start, end, duration, ease, onEnd));

    /// <summary>Uncovers the screen at once. The callback of a fade that ran follows in the next frame.</summary>
    public void FadeStop()
    {
        tweener?.Stop();
        BackGround.Enabled = false;
        m_state = State.NONE;
    }

    public void SetFadeColor(Color color) => BackGround.Color = color;

    public void ChangeSortingOrder(int order)
    {
        SetSortingOrder(order);
        m_chengedSortingOrder = true;
    }

    protected override void Start()
    {
        if (!m_chengedSortingOrder)
            SetSortingOrder(SortingOrderList.UI_010);
    }

    void Begin(State state, Func<IEnumerator> steps)
    {
        if (!IsFadeEnd)
            return;
        m_state = state;
        tweener?.Stop();
        tweener = null;
        BackGround.Enabled = true;
        Node.Active = true;
        StartRoutine(steps());
    }

    IEnumerator Fade(float from, float to, double duration, Action? onEnd)
    {
        CanvasGroup.Alpha = from;
        var fade = tweener = Live.Tweens.To(this, () => CanvasGroup.Alpha, alpha => CanvasGroup.Alpha = alpha, to, duration);
        yield return fade;
        // One that was stopped may have been followed by another.
        if (tweener == fade)
        {
            m_state = State.NONE;
            BackGround.Enabled = Node.Active = to > 0;
        }
        onEnd?.Invoke();
    }

    IEnumerator FadeColor(Color start, Color end, double duration, Ease ease, Action? onEnd)
    {
        CanvasGroup.Alpha = 1;
        BackGround.Color = start;
        Tween? fade = null;
        if (duration > 0)
            yield return fade = tweener = Live.Tweens.To(this, () => BackGround.Color, SetFadeColor, end, duration, ease);
        else
            (BackGround.Enabled, BackGround.Color) = (false, end);
        if (tweener == fade)
            m_state = State.NONE;
        onEnd?.Invoke();
    }
}
