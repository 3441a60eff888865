namespace Game.UI;

/// <summary>The picture that <see cref="NowLoading"/> covers the screen with.</summary>
public sealed class NowLoadingCanvas : BaseCanvas
{
    public const string TemplatePath = "Prefabs/UI/NowLoading/NowLoadingCanvas";
    const double FADE_TIME = 0.25;

    LoadingPicture? picture;

    public CanvasGroup CanvasGroup = null!;

    /// <summary>The usual picture.</summary>
    public SceneNode BackGround = null!;

    public bool IsFadeEnd { get; private set; } = true;

    public static NowLoadingCanvas Create(SceneNode parent) => Template.Create<NowLoadingCanvas>(TemplatePath, parent);

    /// <summary>Shows another picture until the screen is uncovered.</summary>
    public void Hang(LoadingPicture picture)
    {
        this.picture = picture;
        BackGround.Active = false;
        picture.Node.SetParent(Node, keepWorld: false);
    }

    public void StartLoading(Action? onCovered, bool isNoFade)
    {
        if (!IsFadeEnd)
            return;
        BackButtonControllerUtility.Disable();
        BackButtonControllerUtility.RemoveAction(Rest);
        BackButtonControllerUtility.AddAction(Rest, isLocked: true);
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
        BackButtonControllerUtility.RemoveAction(Rest);
        Node.Active = true;
        StartRoutine(Fade(to: 0, () =>
        {
            Node.Active = false;
            TakeDown();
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

    /// <summary>A question or a request that ends switches the back key on, and it would leave the page that nobody sees.</summary>
    void Rest()
    {
    }

    void TakeDown()
    {
        BackGround.Active = true;
        if (picture != null)
            picture.Node.Destroy();
        picture = null;
    }

    /// <summary>A screen that is covered or uncovered already costs no frame.</summary>
    IEnumerator Fade(float to, Action? onEnd)
    {
        if (CanvasGroup.Alpha != to)
        {
            IsFadeEnd = false;
            CanvasGroup.Alpha = 1 - to;
            yield return Live.Tweens.To(this, () => CanvasGroup.Alpha, alpha => CanvasGroup.Alpha = alpha, to, FADE_TIME);
            yield return Delay.Until(() => picture == null || picture.HasArrived);
            IsFadeEnd = true;
        }
        onEnd?.Invoke();
    }
}
