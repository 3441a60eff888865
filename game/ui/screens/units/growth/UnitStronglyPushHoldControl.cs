namespace Game.UI.Screens.Units;

/// <summary>
/// Buys one level after the other as long as it is held, faster and faster. Only whole levels are sold: who lets go in the
/// middle of one has not paid for it.
/// </summary>
public sealed class UnitStronglyPushHoldControl : Component, IPointerDown, IPointerUp, IPointerExit
{
    const int CountSound = 3;

    /// <summary>Seconds between a full gauge and its level, then to the next gauge; and for what is given back.</summary>
    const float ExpGaugeWait = 0.15f, LvUpWait = 0.35f;

    UnitStrongly board = null!;
    Routine? buying;
    bool isPressed;

    public Button button = null!;
    public Animator PushHoldAnim = null!;

    /// <summary>A level is being bought, and can't be given back any more.</summary>
    public bool GetNowLvUpFlg { get; private set; }

    /// <summary>Also while part of a level is on its way, or on its way back.</summary>
    public bool IsBuying => buying is { IsDone: false };

    bool IsHeld => isPressed && button.Interactable && Live.Input.Touches.Count < 2;

    public void Setup(UnitStrongly board) => this.board = board;

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (!button.Interactable || !IsBuying && !board.BeginHold())
            return;
        isPressed = true;
        if (!IsBuying)
            buying = StartRoutine(Buy());
    }

    void IPointerUp.OnPointerUp(PointerEvent pointer) => isPressed = false;

    void IPointerExit.OnPointerExit(PointerEvent pointer) => isPressed = false;

    /// <summary>Ends the hold, whether or not the finger is still there.</summary>
    public void LetGo() => isPressed = false;

    protected override void OnCreated() => Live.Stage.Paused += LookAway;

    protected override void OnDestroyed() => Live.Stage.Paused -= LookAway;

    void LookAway(bool isPaused) => LetGo();

    IEnumerator Buy()
    {
        PushHoldAnim.Trigger("BtnStart");
        for (var levels = 0; IsHeld && (levels == 0 || board.CanGoOn); levels++)
        {
            var seconds = HoldPace.Seconds(levels);
            var shown = 0;
            for (var elapsed = 0f; elapsed < seconds && IsHeld; elapsed += Live.Clock.Delta)
            {
                var points = (int)(board.PointsToNextLevel * (elapsed / seconds));
                if (points != shown)
                    SoundPlayer.PlaySE(CountSound);
                board.ShowPayment(shown = points);
                yield return null;
            }
            if (!IsHeld)
                break;
            GetNowLvUpFlg = true;
            board.ShowPayment(board.PointsToNextLevel);
            yield return Delay.Seconds(ExpGaugeWait);
            board.BuyLevel();
            yield return Delay.Seconds(LvUpWait);
            GetNowLvUpFlg = false;
            board.ShowGauges();
        }
        PushHoldAnim.Trigger("BtnEnd");
        board.GiveBack(ExpGaugeWait);
        isPressed = false;
    }
}
