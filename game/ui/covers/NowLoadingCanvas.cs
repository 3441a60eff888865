using Korvid;

/// <summary>The picture that <see cref="NowLoading"/> covers the screen with.</summary>
public sealed class NowLoadingCanvas : BaseCanvas
{
    public const string TemplatePath = "Prefabs/UI/NowLoading/NowLoadingCanvas";
    const double FADE_TIME = 0.25;

    public CanvasGroup CanvasGroup = null!;

    public bool IsFadeEnd { get; private set; } = true;

    public static NowLoadingCanvas Create(SceneNode parent) => Template.Create<NowLoadingCanvas>(TemplatePath, parent);

    public void StartLoading(Action? onCovered, bool isNoFade)
    {
        if (!IsFadeEnd)
            return;
        BackButtonControllerUtility.Disable();
        Node.Active = true;
        if (isNoFade)
            CanvasGroup.Alpha = 1;
        StartRoutine(Fade(to: 1, onCovered));
    }

    public void EndLoading(Action? onFinished)
    {
        if (!IsFadeEnd)
            return;
        BackButtonControllerUtility.Enable();
        Node.Active = true;
        StartRoutine(Fade(to: 0, () =>
        {
            Node.Active = false;
            onFinished?.Invoke();
        }));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SetSortingOrder(SortingOrderList.UI_009);
        CanvasGroup.Alpha = 0;
        Node.Active = false;
    }

    /// <summary>A screen that is covered or uncovered already costs no frame.</summary>
    IEnumerator Fade(float to, Action? onEnd)
    {
        if (CanvasGroup.Alpha != to)
        {
            IsFadeEnd = false;
            CanvasGroup.Alpha = 1 - to;
            yield return Live.Tweens.To(this, () => CanvasGroup.Alpha, alpha => CanvasGroup.Alpha = alpha, to, FADE_TIME);
            IsFadeEnd = true;
        }
        onEnd?.Invoke();
    }
}
