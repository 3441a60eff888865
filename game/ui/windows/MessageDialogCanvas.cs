namespace Game.UI;

/// <summary>
/// The one question box of the game: a message with one button or two. It answers once and goes. The back key answers it
/// too, as "cancel". Routines wait for it: <c>yield return MessageDialogCanvas.Tell(…);</c>
/// </summary>
public sealed class MessageDialogCanvas : GameWindow
{
    const string TemplatePath = "UI/Common/Prefabs/MessageDialogCanvas";
    const float MessageMargin = 16;
    const float ItemHeight = 52;

    public WindowFrameController Frame = null!;
    public SceneNode Ok = null!;
    public SceneNode OkCancel = null!;
    public Text Message = null!;
    public SceneNode ItemGrid = null!;
    public Button Ok_Button = null!;
    public Button OkCancel_Ok_Button = null!;
    public Button OkCancel_Cancel_Button = null!;
    public Text Ok_OkText = null!;
    public Text OkCancel_OkText = null!;
    public Text OkCancel_CancelText = null!;

    MessageType messageType;
    Action<Answer>? answerAction;
    bool m_isPause;
    bool holdsBackKey;
    float stoppedScale;
    double autoExitSeconds;

    public enum MessageType
    {
        OK,
        OK_CANCEL,
    }

    public enum Answer
    {
        OK,
        CANCEL,
    }

    /// <summary>Whether the player has agreed; false also while nothing is answered.</summary>
    public bool IsAccepted { get; private set; }

    public static MessageDialogCanvas Create(SceneNode? parent = null) => Open<MessageDialogCanvas>(TemplatePath, parent);

    /// <summary>A message to be read.</summary>
    /// <param name="button">The word on the button, if it is to be another one than usual.</param>
    public static MessageDialogCanvas Tell(string message, string button = "")
    {
        var dialog = Create();
        if (button != "")
            dialog.SetLabel(button, "");
        dialog.ShowSubmitDialog(message);
        return dialog;
    }

    public static MessageDialogCanvas Tell(TextId message) => Tell(TextManager.Get(message));

    /// <summary>A question; <see cref="IsAccepted"/> has the answer.</summary>
    public static MessageDialogCanvas Ask(string question, string yes = "", string no = "")
    {
        var dialog = Create();
        if (yes != "")
            dialog.SetLabel(yes, no);
        dialog.ShowSelectDialog(question, onAnswer: null);
        return dialog;
    }

    public static MessageDialogCanvas Ask(TextId question) => Ask(TextManager.Get(question));

    /// <summary>Shows a message with one button.</summary>
    /// <param name="isPause">Game time stands still until the answer.</param>
    /// <param name="autoExitSeconds">Above 0 there is no button: the dialog closes by itself.</param>
    public void ShowSubmitDialog(string message, Action<Answer>? onAnswer = null, bool isPause = false, double autoExitSeconds = 0, int sortingOrder = SortingOrderList.SYSTEM_DIALOG)
    {
        this.autoExitSeconds = autoExitSeconds;
        Show(MessageType.OK, message, onAnswer, isPause, sortingOrder);
    }

    /// <summary>Asks a question with two answers.</summary>
    public void ShowSelectDialog(string message, Action<Answer>? onAnswer, bool isPause = false, int sortingOrder = SortingOrderList.SYSTEM_DIALOG) =>
        Show(MessageType.OK_CANCEL, message, onAnswer, isPause, sortingOrder);

    /// <summary>Puts other words on the buttons.</summary>
    public void SetLabel(string ok, string cancel) =>
        (Ok_OkText.Value, OkCancel_OkText.Value, OkCancel_CancelText.Value) = (ok, ok, cancel);

    /// <summary>Shows below the message how many of an item there are, and would be.</summary>
    public void SetItemDataAndMessage(ItemData item, int nextCnt)
    {
        UsageItem.Create(ItemGrid).SetItemData(item, nextCnt);
        Frame.RectSize += new Vector2(0, ItemHeight);
    }

    public void OnOK() => Give(Answer.OK);

    public void OnCancel() => Give(Answer.CANCEL);

    /// <summary>The back key's way out, and that of screens which close while a question is open.</summary>
    public void OnClose() => Give(Answer.CANCEL);

    protected override void OnBack() => OnClose();

    protected override void Start()
    {
        if (m_isPause)
            StopTime();
        Ok_Button.SetButtonOnClick(OnOK);
        OkCancel_Ok_Button.SetButtonOnClick(OnOK);
        OkCancel_Cancel_Button.SetButtonOnClick(OnCancel);
        Ok.Active = messageType == MessageType.OK && autoExitSeconds <= 0;
        OkCancel.Active = messageType == MessageType.OK_CANCEL;
        // Whatever has switched input off: without an answer nothing goes on.
        nsEventSystem.Enable(isHighPriority: true);
    }

    protected override IEnumerator? StartSteps()
    {
        if (autoExitSeconds <= 0)
            yield break;
        yield return m_isPause ? Delay.RealSeconds(autoExitSeconds) : Delay.Seconds(autoExitSeconds);
        OnOK();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        ReleaseBackKey();
        LetTimeRun();
    }

    void Show(MessageType type, string message, Action<Answer>? onAnswer, bool isPause, int sortingOrder)
    {
        (messageType, answerAction, m_isPause) = (type, onAnswer, isPause);
        Message.Value = message;
        SetSortingOrder(sortingOrder);
        FitMessage();
    }

    /// <summary>A long message makes the box higher; a short one leaves it as it is.</summary>
    void FitMessage()
    {
        var box = Message.Node.AddRect();
        var more = RoundUp(Message.PreferredHeight) + MessageMargin - box.Height;
        if (more <= 0)
            return;
        box.Size += new Vector2(0, more);
        Frame.RectSize += new Vector2(0, more);
    }

    static float RoundUp(float length) => MathF.Ceiling(length / 10) * 10;

    void Give(Answer answer)
    {
        if (!IsOpen)
            return;
        IsAccepted = answer == Answer.OK;
        Close();
        HoldBackKey();
        Guard.Run(this, () => answerAction?.Invoke(answer));
        LetTimeRun();
    }

    /// <summary>For the frame of the answer, so that the press that gave it does nothing else.</summary>
    void HoldBackKey()
    {
        holdsBackKey = true;
        BackButtonControllerUtility.Disable();
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return null;
            ReleaseBackKey();
        }
    }

    /// <summary>Once: by the time the window has gone, somebody else may hold it.</summary>
    void ReleaseBackKey()
    {
        if (holdsBackKey)
            BackButtonControllerUtility.Enable();
        holdsBackKey = false;
    }

    /// <summary>Only who finds time running may stop it, and lets it run on again.</summary>
    void StopTime() => (stoppedScale, Live.Clock.Scale) = (Live.Clock.Scale, 0);

    void LetTimeRun()
    {
        if (stoppedScale > 0)
            Live.Clock.Scale = stoppedScale;
        stoppedScale = 0;
    }
}
