namespace Game.UI.Kit;

/// <summary>Says something short. It goes by itself, at any touch, and with the back key.</summary>
public sealed class AutoDestroyWindow : BaseCanvas, IPending
{
    const string TemplatePath = "UI/Common/Prefabs/AutoDestroyWindow";
    const double FadeSeconds = 0.2;

    public Text Message = null!;
    public CanvasGroup WindowCanvasGroup = null!;

    /// <summary>Seconds of game time that it stays.</summary>
    public float WaitTime = 3;

    bool isClosing;

    bool IPending.IsDone => isClosing;

    /// <param name="waitTime">0 for as long as such messages usually stay.</param>
    public static AutoDestroyWindow Create(string message, float waitTime = 0, SceneNode? parent = null, int sortingOrder = SortingOrderList.SYSTEM_DIALOG)
    {
        var window = Template.Create<AutoDestroyWindow>(TemplatePath, parent);
        window.Message.Value = message;
        window.SetSortingOrder(sortingOrder);
        if (waitTime > 0)
            window.WaitTime = waitTime;
        BackButtonControllerUtility.AddAction(window.StartClose);
        return window;
    }

    /// <summary>For screens that answer the back key themselves while it is there.</summary>
    public void DisableBackButtonControl() => BackButtonControllerUtility.RemoveAction(StartClose);

    public void StartClose()
    {
        if (isClosing)
            return;
        isClosing = true;
        DisableBackButtonControl();
        WindowCanvasGroup.FadeTo(0, FadeSeconds).InRealTime().OnComplete(() => Node.Destroy());
    }

    protected override IEnumerator StartSteps()
    {
        yield return Delay.Seconds(WaitTime);
        StartClose();
    }

    protected override void FrameStep()
    {
        if (isClosing || !Live.Input.WentDown())
            return;
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        StartClose();
    }

    protected override void OnDestroyed()
    {
        isClosing = true;
        DisableBackButtonControl();
    }
}
